using GameEngine.Ui.Controls;
using GameEngine.Ui.Events;
using GameEngine.Ui.Widgets;
using Voxmoor.Module.Chat.Controller;
using Voxmoor.View;
using Zorv.View;

namespace Voxmoor.Module.Chat.View;

public sealed class MessageTemplate : BaseTemplate
{
    public Widget Widget { get; set; } = null!;
    public Label Text { get; set; } = null!;

    /// <summary>A dark strip as wide as the text, which keeps every colour readable over the world.</summary>
    public Widget Backing { get; set; } = null!;
    public BoxCollider Collider { get; set; } = null!;
}

/// <summary>A line of the chat, as high as its text needs.</summary>
public sealed class MessageListItemView : UIListItemView<MessageTemplate, MessageListItem>
{
    private const int BackingOverhang = 6;

    public MessageListItemView(MessageTemplate template, IChatController controller) : base(template) =>
        EventListener.Of(template.Collider.SceneObject).Clicked += _ =>
        {
            if (Model is { } line)
                controller.OnChatItemClicked(line);
        };

    public override void Show(string name, MessageListItem model)
    {
        base.Show(name, model);
        Template.Text.Text = model.Message;
    }

    public void SetMessageDimensions(ScrollView scrollView, float colliderWidth)
    {
        Template.Widget.LeftAnchor.Target = Template.Widget.RightAnchor.Target = scrollView.Transform;
        Template.Widget.ResetAndUpdateAnchors();
        Template.Text.ResetAndUpdateAnchors();
        // The size has to be known at once, since the list is laid out next.
        Template.Backing.RightAnchor.Absolute = Math.Min((int)Template.Text.PrintedSize.X + BackingOverhang, Template.Text.Width);
        Template.Backing.ResetAndUpdateAnchors();
        Template.Collider.Size = new Vector3(colliderWidth, Template.Text.Height, 0);
        Template.Collider.Center = new Vector3(colliderWidth * 0.5f, 0, 0);
    }
}

using GameEngine.Ui.Widgets;
using Voxmoor.Tools.UiExtensions;
using Voxmoor.View;

namespace Voxmoor.Templates.View;

/// <summary>The frame of a dialog in fine units: a slab in the middle of the screen with a title, and a button that closes it.</summary>
internal sealed class DialogCard<T> where T : BaseDialogTemplate, new()
{
    /// <summary>Interface units at the upper edge that belong to the title.</summary>
    public const float Head = 52;

    private DialogCard(Widget root, T template, Sprite card, Label title, UIButtonAdv close) =>
        (Root, Template, Card, Title, CloseButton) = (root, template, card, title, close);

    public Widget Root { get; }
    public T Template { get; }

    /// <summary>Everything of the dialog's own goes here.</summary>
    public Sprite Card { get; }

    public Label Title { get; }
    public UIButtonAdv CloseButton { get; }

    /// <param name="width">In interface units, like the height.</param>
    public static DialogCard<T> Make(string name, float width, float height)
    {
        var root = Theme.Root(name, TemplateUnits.Fine, 2048, 1536);
        int S(float units) => Theme.Scaled(root, units);
        var template = root.SceneObject.AddComponent<T>();
        template.FullScreenWidget = Theme.Backdrop(root, "Shade", ThemeColors.Shade);
        template.SafeAreaWidget = Theme.Area(root, "SafeArea");
        template.SafeAreaWidget.SetDimensions(2048, 1536);
        var card = Theme.Frame(template.SafeAreaWidget).RaisedTo(4).Pin(WidgetPivot.Center, S(width), S(height));
        // Clicks on the dialog aren't clicks beside it.
        Theme.MakeTappable(card);
        var title = Theme.Title(card, "Title");
        title.Transform.Parent!.GetComponent<Widget>()!.Top(S(36), S(10), S(10));
        title.LeftAnchor.Absolute = S(44);
        title.RightAnchor.Absolute = -S(44);
        var close = Theme.Button<UIButtonAdv>(card, "CloseButton", "", ThemeColors.Negative, "Close");
        close.GetComponent<Widget>()!.RaisedTo(card.Depth + 4).Pin(WidgetPivot.TopRight, S(34), S(30), S(13), S(13));
        return new DialogCard<T>(root, template, card, title, close);
    }
}

/*
 * Shows a chat as a list of rows, each with one label for the player's messages and one for the
 * friend's, of which one side is visible. FriendChatMessageWidget reads its messages through a
 * function given to SetModel, and Update rebuilds all rows from it. A message's position in the
 * list serves as its row id and name, so positions must be filled before rows are added.
 */
using GameEngine.Scene;
using GameEngine.Ui.Controls;
using GameEngine.Ui.Layout;
using GameEngine.Ui.Widgets;
using Testables.Interface;
using Voxmoor.Model.View.Friendship;
using Voxmoor.Tools.UiExtensions;
using Voxmoor.View;
using Voxmoor.View.Ui;

namespace Voxmoor.Module.Friendship.View;

public sealed class FriendChatItemTemplate : UIListItemTemplate
{
    /// <summary>
    /// AddSpace breaks before the 20th letter: a single word of 25 letters becomes 19 letters, a
    /// space and 6 letters.
    /// </summary>
    private const int LongestWord = 20;

    public Label MyMessage { get; set; } = null!;
    public Label YourMessage { get; set; } = null!;
    public SceneObject MyMessageContainer { get; set; } = null!;
    public SceneObject OpponentMessageContainer { get; set; } = null!;

    public void UpdateWidget(string text, bool isMyMessage)
    {
        // Both labels get the text, and the containers decide which one is seen.
        MyMessage.Text = YourMessage.Text = text.AddSpace(LongestWord);
        MyMessageContainer.SetActive(isMyMessage);
        OpponentMessageContainer.SetActive(!isMyMessage);
    }

    public override void UpdateAnchors()
    {
        base.UpdateAnchors();
        // Two thirds of the panel, so a width of 900 gives 600. Needs a parent panel.
        MyMessage.OverflowWidth = YourMessage.OverflowWidth = (int)(ParentPanel!.Width * 2 / 3);
    }
}

/// <summary>One private message.</summary>
public sealed class FriendChatListItemView(FriendChatItemTemplate template) : UIListItemView<FriendChatItemTemplate, ChatMessage>(template)
{
    public override void Show(string name, ChatMessage model)
    {
        base.Show(name, model);
        Template.UpdateWidget(model.Message, model.IsMine);
        // Here, so that the sizes are known when the list is laid out.
        Template.UpdateAnchors();
    }
}

/// <summary>What two friends wrote to each other, the newest at the bottom.</summary>
public sealed class FriendChatMessageWidget : UIListWidget<ChatMessage, FriendChatListItemView>
{
    /// <summary>
    /// Compares by reference, so that two messages with the same text keep separate positions.
    /// </summary>
    private readonly Dictionary<ChatMessage, int> _positions = new(ReferenceEqualityComparer.Instance);
    private readonly Table _container;
    /// <summary>
    /// Empty by default, so Update also works before SetModel.
    /// </summary>
    private Func<IEnumerable<ChatMessage>> _model = static () => [];

    public FriendChatMessageWidget(Table container, ScrollView chatScrollView, IGenericFactory<FriendChatListItemView> itemFactory)
        : base(container, itemFactory)
    {
        _container = container;
        // Each new layout resets the scroll position.
        _container.Repositioned += chatScrollView.ResetPosition;
    }

    public event Action? OnUpdated;

    public void SetModel(Func<IEnumerable<ChatMessage>> model)
    {
        _model = model;
        Update();
    }

    public void Update()
    {
        // A copy, so that positions and rows come from the same state of the chat.
        var messages = _model().ToList();
        // Has to come before the loop, as it empties the positions too.
        Clear();
        for (var i = 0; i < messages.Count; i++)
            _positions[messages[i]] = i;
        AddAll(messages);
        // Once more when the rows have got their widths.
        if (_container.SceneObject.ActiveInHierarchy)
            _container.StartRoutine(_container.Reposition, 1);
        OnUpdated?.Invoke();
    }

    public override void Clear()
    {
        _positions.Clear();
        base.Clear();
    }

    protected override long Id(ChatMessage model) => _positions[model];

    /// <summary>
    /// Padded with zeros so that order by name equals order by position: unpadded, "10" would sort
    /// before "2".
    /// </summary>
    protected override string GetListItemName(ChatMessage model) => $"{_positions[model]:D8}-chat";
}

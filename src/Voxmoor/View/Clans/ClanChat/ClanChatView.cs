/*
 * Shows a clan's chat above an input, and passes on what the player submits. The view stores the
 * model and whether chatting is allowed, and Refresh hands both to the list, which chooses its
 * label's text by them. SetModel must come before the window becomes visible, as OnVisible
 * refreshes from the stored model. Subscribe must be called too, or nothing typed here reaches
 * MessageInputSubmit.
 */
using GameEngine.Ui.Widgets;
using Testables;
using Testables.Impl;
using Testables.Module;
using Voxmoor.Model.View.Game.Windows.ListWindows.ChatListWindow;
using Voxmoor.Service.Localization;
using Voxmoor.Tools.UiExtensions;
using Voxmoor.View.Factory.ChatItemFactory;
using Voxmoor.View.Game.Windows.ListWindows.ItemsList;
using Voxmoor.View.Ui;

namespace Voxmoor.View.Clans.ClanChat;

public interface IClanChatItemsList : IChatItemsList<IChatListViewModel>;

public sealed class ClanChatItemsList(TestableSceneObject obj, IChatItemFactory listItemFactory, ITestableSceneObjectEventService eventService)
    : ChatItemsList<IChatListViewModel>(obj, listItemFactory, eventService), IClanChatItemsList
{
    public override void SetModel(IChatListViewModel viewModel, bool resetPosition, bool chatEnabled)
    {
        // The text is chosen on each call, so that a chat that has been switched off doesn't pass
        // for one where nobody has written yet.
        Label.Text = chatEnabled ? LangResources.Friendship.ChatIsEmpty : LangResources.Friendship.ChatDisabled;
        SetItemsWidth();
        base.SetModel(viewModel, resetPosition, chatEnabled);
    }
}

public interface IClanChatView : IView
{
    event Action<string>? MessageInputSubmit;

    void SetInputLengthRestrictions(int maxMessageLength);

    void AddLastChatMessage();

    void ClearMessageInput();

    void Refresh(bool chatEnabled);

    void SetModel(IChatListViewModel model);

    /// <summary>
    /// The handlers are added and not removed again here, so call this once for a view.
    /// </summary>
    void Subscribe();
}

/// <summary>What the members of a clan write to each other, on and off the maps.</summary>
public sealed class ClanChatView([Resource("View/Clans/ClanChat", ScenePath = "UIRoot")] TestableSceneObject obj, ILocalizationService localizationService)
    : ClanWindow(obj, localizationService), IClanChatView
{
    [Specify("SafeArea/Content/ChatList")] private readonly IClanChatItemsList _chatList = null!;
    [Specify("SafeArea/Content/MessageInput")] private readonly UIInputAdvanced _messageInput = null!;
    private IChatListViewModel _model = null!;
    /// <summary>
    /// Kept from the last Refresh, so that OnVisible can select the input and refresh with the same
    /// setting. It is false until the first Refresh.
    /// </summary>
    private bool _chatEnabled;

    public event Action<string>? MessageInputSubmit;

    public void SetInputLengthRestrictions(int maxMessageLength) => _messageInput.CharacterLimit = maxMessageLength;

    public void AddLastChatMessage()
    {
        _chatList.AddLastChatMessage();
        Invalidate();
    }

    public void ClearMessageInput() => _messageInput.ClearInput();

    public void Refresh(bool chatEnabled)
    {
        _chatEnabled = chatEnabled;
        // The list goes back to its starting position on each refresh; AddLastChatMessage is the
        // way to add a message without that.
        _chatList.SetModel(_model, true, chatEnabled);
        _messageInput.Active = chatEnabled;
        Invalidate();
    }

    public void SetModel(IChatListViewModel model) => _model = model;

    public void Subscribe()
    {
        _messageInput.Validator = MessageInputUtils.OnValidate;
        _messageInput.ChangeHandlers.Add(() =>
        {
            // Whatever a system calls a line break: it sends.
            if (_messageInput.Value.AsSpan().IndexOfAny('\r', '\n') >= 0)
                _messageInput.Submit();
        });
        _messageInput.SubmitHandlers.Add(() =>
        {
            // " a\nb " becomes "ab": the breaks inside the text go as well as the space around it.
            // Blank input becomes an empty text, which is still passed on, so listeners must
            // expect one.
            var text = _messageInput.Value.Trim().Replace("\r", "").Replace("\n", "");
            // The cleaned text stays in the input until ClearMessageInput is called, which leaves
            // it to the listener whether the player may go on editing it.
            _messageInput.Set(text, false);
            MessageInputSubmit?.Invoke(text);
        });
    }

    protected override void OnVisible()
    {
        base.OnVisible();
        // At once: some type as soon as they have clicked.
        _messageInput.IsSelected = _chatEnabled && !DeviceInfo.IsMobile;
        // Filling the list waits for the layout, while the selection above doesn't.
        WhenLaidOut(() => Refresh(_chatEnabled));
    }

    protected override void UpdateLocalization()
    {
        base.UpdateLocalization();
        Label.Text = LangResources.Clans.ClanChatWindowName;
        _messageInput.SetDefaultText(LangResources.Friendship.EnterMessage);
    }
}

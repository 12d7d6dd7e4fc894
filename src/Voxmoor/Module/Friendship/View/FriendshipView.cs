/*
 * Runs the friends window: the groups on the left, and chat or settings of the selected friend on
 * the right. Select is the centre of it, called for a new selection and also to refresh the
 * present one after a signal. It moves the mark in the list, then opens one side through
 * ShowChatWidget or ShowSettingsWidget. Signals update the rows first and select afterwards,
 * because the selection needs rows to mark. The selection is kept as an id and looked up in the
 * friends model on each use, so it may lead to nobody.
 */
using Testables.Interface;
using Voxmoor.Model.Core;
using Voxmoor.Model.Options;
using Voxmoor.Model.Persistence;
using Voxmoor.Module.Friendship.Controller;
using Voxmoor.Service.Clans;
using Voxmoor.Service.Localization;
using Voxmoor.Signals.Account.Model;
using Voxmoor.Signals.Friendship.Model;
using Voxmoor.Tools.UiExtensions;
using Voxmoor.View;
using Voxmoor.View.Ui;

namespace Voxmoor.Module.Friendship.View;

public interface IFriendshipView : IView
{
    bool IsChatWidgetVisible { get; }

    /// <param name="showInput">Lets the player write at once.</param>
    void Select(long userId, bool showInput, bool showSettings);

    void ShowChatWidget(bool resetMessageInput);

    void ShowSettingsWidget();

    void Reset();
}

/// <summary>On the left everybody the player knows, on the right what can be done with the one who is selected.</summary>
public sealed partial class FriendshipView : View<FriendshipTemplate>, IFriendshipView
{
    /// <summary>
    /// Negative, so that the checks for userId &gt;= 0 skip the work on rows, while 0 remains
    /// usable as an id.
    /// </summary>
    private const long Nobody = long.MinValue;

    /// <summary>A lost connection takes the window with it, but not what couldn't be sent.</summary>
    private static (long Account, long Friend, string? Text) _unsent;

    private readonly IFriendshipController _controller;
    private readonly IClansService _clansService;
    private readonly IAccount _account;
    private readonly IFriends _friends;
    private readonly FavoritesWidget _favoritesWidget;
    private readonly FriendsWidget _friendsWidget;
    private readonly SearchWidget _searchWidget;
    private readonly RequestsWidget _requestsWidget;
    private readonly FriendChatMessageWidget _chatWidget;
    /// <summary>
    /// Rows come and go with the groups, so the id is kept instead of a row or a friend.
    /// </summary>
    private long _selectedUserId = Nobody;

    public FriendshipView(
        FriendshipTemplate template, ILocalizationService localizationService, IFriendshipController controller, IClansService clansService,
        IAccount account, IFriends friends, IGenericFactory<FriendListItemView> friendFactory,
        IGenericFactory<FriendSearchResultListItemView> resultFactory, IGenericFactory<FriendChatListItemView> messageFactory)
        : base(template, localizationService)
    {
        (_controller, _clansService, _account, _friends) = (controller, clansService, account, friends);
        _friendsWidget = new FriendsWidget(template, friendFactory, friends);
        _favoritesWidget = new FavoritesWidget(template, friendFactory, friends);
        _requestsWidget = new RequestsWidget(template, friendFactory, friends);
        _searchWidget = new SearchWidget(template, resultFactory, friends);
        template.FriendList.Repositioned += Invalidate;
        // The selected friend's row is marked and scrolled to again when its group is folded or
        // unfolded.
        _friendsWidget.OnVisibilityChanged += () => SelectAgain(_friendsWidget);
        _favoritesWidget.OnVisibilityChanged += () => SelectAgain(_favoritesWidget);
        _chatWidget = new FriendChatMessageWidget(template.ChatMessagesContainer, template.ChatScrollView, messageFactory);
        _chatWidget.OnUpdated += Invalidate;
        // The limits come from the friends model, so the input stops where the model's own maximum
        // lies.
        template.MessageInput.CharacterLimit = friends.MaxMessageLength;
        template.MessageInput.Validator = MessageInputUtils.OnValidate;
        template.MessageInput.SubmitHandlers.Add(OnMessageSubmitted);
        template.SearchInput.CharacterLimit = friends.MaxNicknameLength;
        template.SearchInput.SubmitHandlers.Add(() => controller.OnFindUsersClicked(template.SearchInput.Value));
        template.Template.BackButton.Clicked += OnEscapePressed;
        WireSettings();
        AlternativeDesign.UpdateSpritesAndLabelColors(template.Transform, template.Template.Title);
    }

    public override Enum LoggerGroup => LogGroup.Friend;

    /// <summary>
    /// Read from the scene instead of a field. ShowChatPane switches it, and the rows use it to
    /// choose between their chat and settings buttons.
    /// </summary>
    public bool IsChatWidgetVisible => Template.ChatScrollView.SceneObject.ActiveSelf;

    /// <summary>
    /// Null for Nobody, and also when the selected friend has left the model.
    /// </summary>
    private IFriend? Selected => _friends.ById(_selectedUserId);

    public void Select(long userId, bool showInput, bool showSettings)
    {
        // An unchanged id means a refresh: the chat isn't emptied, a half-written message stays,
        // and open settings may stay open.
        var selectedChanged = userId != _selectedUserId;
        Log.Debug(() => $"FriendshipView.Select selectedChanged = {selectedChanged} userId: {userId}; showInput: {showInput}; showSettings:{showSettings}");
        var settingsWereOpen = Template.Settings.ActiveSelf;
        // Needs the old id, so it must come before the id is overwritten.
        RowOf(_selectedUserId)?.Deselect();
        _selectedUserId = userId;
        if (selectedChanged)
        {
            // Clears away what belonged to the previous friend, so that none of it shows next to
            // the new one, even if nobody is selected now.
            Template.Settings.SetActive(false);
            ShowChatPane(true);
            _chatWidget.Clear();
            Template.ChatHistoryEmptyLabel.Enabled = false;
        }

        if (userId >= 0)
        {
            var row = RowOf(userId);
            Log.Debug(() => $"FriendshipView.Select {row != null}");
            row?.Select();
        }

        var isApproved = _friends.IsFriend(userId);
        Log.Debug(() => $"FriendshipView.Select isApprovedFriend = {isApproved} showSettings: {showSettings}");
        // Settings need an approved friend. They open on request, or stay open when the same
        // friend is refreshed; selecting another friend without showSettings leads to the chat.
        if (isApproved && (showSettings || !selectedChanged && settingsWereOpen))
            ShowSettingsWidget();
        else
            ShowChatWidget(selectedChanged);
        // Requests and search results can't be written to, nor can anybody while chat is switched
        // off in the preferences.
        var canWrite = isApproved && Prefs.EnableChat.Value;
        Template.MessageInput.Active = canWrite;
        if (showInput && canWrite)
            Template.MessageInput.Select();
        // Brings the row of a request into view. For somebody without a row, ScrollToSelected
        // finds nothing to center.
        if (!isApproved && userId >= 0)
            ScrollToSelected();
        // What a row offers depends on which side is open.
        RowOf(userId)?.UpdateButtons();
    }

    public void ShowChatWidget(bool resetMessageInput)
    {
        if (resetMessageInput)
        {
            Template.MessageInput.ClearInput();
            // A message from account 3 to friend 7 that failed comes back when account 3 opens
            // friend 7 again, and for no other pair. The right side is evaluated first, so the
            // text is read before the store is emptied.
            if ((_unsent.Account, _unsent.Friend) == (_account.Id, _selectedUserId))
                (Template.MessageInput.Value, _unsent) = (_unsent.Text ?? "", default);
        }

        // The pane is opened before UpdateChat, which marks the messages as read.
        Template.Settings.SetActive(false);
        ShowChatPane(true);
        UpdateChat();
    }

    public void ShowSettingsWidget()
    {
        // Must come before UpdateSettings, which returns at once while the settings are inactive.
        Template.Settings.SetActive(true);
        ShowChatPane(false);
        if (Selected is { } friend)
            UpdateSettings(friend);
    }

    public void Reset()
    {
        // Cleared before it is submitted, so that the empty text is what gets submitted.
        Template.SearchInput.ClearInput();
        Template.SearchInput.SubmitInput();
        Select(Nobody, false, false);
    }

    protected override void InitSignals()
    {
        base.InitSignals();
        Subscribe<FriendListUpdatedSignal>(_ =>
        {
            // Rows have to be up to date before Select looks for the one to mark.
            UpdateList();
            // Selected anew, since a new friend can be written to.
            Select(Selected == null ? Nobody : _selectedUserId, false, false);
            ScrollToSelected();
        }, true);
        Subscribe<FindUsersResultUpdated>(_ =>
        {
            FadeListIn();
            // A search result touches neither the other groups nor the selection.
            _searchWidget.Update();
        }, true);
        Subscribe<FriendUpdatedSignal>(signal => OnFriendUpdated(signal.Friend), true);
        Subscribe<AccountUpdatedSignal>(_ =>
        {
            // What the account allows, such as inviting to play, decides which settings buttons
            // are active.
            if (Selected is { } friend)
                UpdateSettings(friend);
        }, true);
    }

    protected override void UpdateLocalization()
    {
        base.UpdateLocalization();
        Template.Template.Title.Text = LangResources.Friendship.WindowName;
        Template.SearchInput.SetDefaultText(LangResources.Friendship.EnterNickname);
        Template.MessageInput.SetDefaultText(LangResources.Friendship.EnterMessage);
        Template.SearchWidgetLabel.Text = LangResources.Friendship.Search;
        Template.FriendsWidgetLabel.Text = LangResources.Friendship.Friends;
        Template.FavoriteWidgetLabel.Text = LangResources.Friendship.Favorites;
        Template.RequestsWidgetLabel.Text = LangResources.Friendship.Request;
        Template.UserInfoButton.Text = LangResources.Friendship.UserInfoButton;
        Template.TeleportButton.Text = LangResources.Common.Teleport;
        Template.InviteToClanButton.Text = LangResources.Clans.InviteToClanButton;
        Template.InviteToPlay.Text = LangResources.Friendship.InviteToPlay;
        Template.CancelFriendshipButton.Text = LangResources.Friendship.CancelFriendship;
        Template.AllowTeleportButton.Text = LangResources.Friendship.AllowTeleport;
        Template.AllowEditChunksButton.Text = LangResources.Friendship.AllowEditPermission;
        Template.ChatHistoryEmptyLabel.Text = LangResources.Friendship.ChatIsEmpty;
    }

    protected override void OnVisible()
    {
        base.OnVisible();
        UpdateList();
        // Relies on UpdateList having refreshed the rows just before.
        SelectRow();
        Template.ChatHistoryEmptyLabel.Enabled = false;
        _chatWidget.Clear();
        Template.UserScrollView.ResetUpdateDelayed(2, true);
        // Behind another window, a selected friend's chat was emptied: fill it again.
        Template.UserScrollView.StartRoutine(() =>
        {
            if (IsChatWidgetVisible)
                UpdateChat();
        }, 1);
    }

    private void OnFriendUpdated(IFriend friend)
    {
        // A change can move a friend to another group, for instance from friends to favorites, so
        // all three are refreshed before the row is marked again.
        _friendsWidget.Update();
        _favoritesWidget.Update();
        _requestsWidget.Update();
        SelectRow();
        Log.Debug(() => $"FriendshipView.FriendUpdatedSignal {friend}");
        UpdateSettings(friend);
        // News about somebody else ends here and leaves the open chat or settings as they are.
        if (friend.Id != _selectedUserId)
            return;
        Log.Debug(static () => "FriendshipView Update selected friend");
        // Keeps open settings and a typed message, as the id is the same. If the friend is no
        // longer approved, the chat side opens and the input is made inactive.
        Select(friend.Id, false, false);
        ScrollToSelected();
    }

    private void OnMessageSubmitted()
    {
        // Line breaks are removed, not replaced by spaces: "hi", a line break and "you" are sent
        // as "hiyou".
        var text = Template.MessageInput.Value.Trim().Replace("\r", "").Replace("\n", "");
        Template.MessageInput.ClearInput();
        // An older failed text is given up with each new attempt; there is room for one.
        _unsent = default;
        if (_controller.OnSendChatClicked(Selected, text))
            return;
        // Put back for another try, and also remembered, since the input is lost with the window.
        Template.MessageInput.Value = text;
        _unsent = (_account.Id, _selectedUserId, text);
    }

    /// <summary>Reading is what marks messages as read.</summary>
    private void UpdateChat()
    {
        // Both callers make sure the chat pane is open, since this marks the messages as read. A
        // new caller must do the same.
        if (Selected is not { } friend)
            return;
        Template.ChatHistoryEmptyLabel.Enabled = friend.ChatMessages.Count == 0;
        _chatWidget.SetModel(() => friend.ChatMessages);
        _controller.MarkChatRead(friend);
    }

    private void ShowChatPane(bool isShown)
    {
        Template.ChatScrollView.SceneObject.SetActive(isShown);
        Template.MessageInput.Enabled = isShown;
        // The label is only hidden here. Showing it is left to UpdateChat, which knows whether
        // there are messages.
        if (!isShown)
            Template.ChatHistoryEmptyLabel.Enabled = false;
    }
}

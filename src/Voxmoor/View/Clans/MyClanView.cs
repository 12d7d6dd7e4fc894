/*
 * Shows the player's clan window and turns its clicks into events, leaving what they lead to,
 * sorting included, to whoever subscribes. The caller hands over a list model with SetModel and
 * then calls Refresh, which draws the members, the selection and the sort arrows from that model.
 * Becoming visible also refreshes, once at once and once through WhenLaidOut. Clan name, level and
 * size come separately through SetClanInfo, so neither path depends on the other.
 */
using GameEngine.Ui.Widgets;
using Testables;
using Testables.Impl;
using Testables.Module;
using Voxmoor.Enums.View;
using Voxmoor.Model.Core;
using Voxmoor.Model.Network.Multiplayer;
using Voxmoor.Model.View.Clans;
using Voxmoor.Service.Localization;
using Voxmoor.Tools.UiExtensions;

namespace Voxmoor.View.Clans;

public interface IMyClanView : IReturningView
{
    event Action<MyClanButtonType>? ButtonClicked;
    /// <summary>
    /// Tells which column was pressed and no more: the view changes neither the order nor the
    /// arrows until the model has changed and Refresh is called.
    /// </summary>
    event Action<ClanMembersSortingType>? SortingButtonClicked;
    event Action<User>? UserClicked;

    void EnableSettingsButtonNotification(bool isEnabled);

    void EnableUnreadChatMessagesNotification(bool isEnabled);

    /// <summary>
    /// Without a model this does nothing. Pass true when the rows themselves must be handed to the
    /// list again, false when a new selection or sorting mark is enough.
    /// </summary>
    void Refresh(bool initializeMembersList);

    void SetClanInfo(ClanInfo clanInfo);

    void SetInviteToClanButtonState(bool isActive);

    void SetModel(IMyClanWindowItemsListViewModel model);
}

/// <summary>The player's clan: who is in it, and the doors to all that members do.</summary>
public sealed class MyClanView : ClanWindow, IMyClanView
{
    [Specify("SafeArea/Content/List")] private readonly IClanMembersItemsList _membersList = null!;
    [Specify("SafeArea/Content/ChatButton")] private readonly UIButtonAdv _chatButton = null!;
    [Specify("SafeArea/Content/ChatButton/NotificationBadge")] private readonly Sprite _chatNotificationBadge = null!;
    [Specify("SafeArea/Content/SettingsButton")] private readonly UIButtonAdv _settingsButton = null!;
    [Specify("SafeArea/Content/SettingsButton/NotificationBadge")] private readonly Sprite _notificationBadge = null!;
    [Specify("SafeArea/Content/ClansRatingButton")] private readonly UIButtonAdv _clansRatingButton = null!;
    [Specify("SafeArea/Content/InviteToClanButton")] private readonly UIButtonAdv _inviteToClanButton = null!;
    [Specify("SafeArea/Content/SortByNicknameButton")] private readonly UIButtonAdv _sortByNicknameButton = null!;
    [Specify("SafeArea/Content/SortByRoleButton")] private readonly UIButtonAdv _sortByRoleButton = null!;
    [Specify("SafeArea/Content/SortByOnlineButton")] private readonly UIButtonAdv _sortByOnlineButton = null!;
    [Specify("SafeArea/Plank/ClanLevelSprite/Label")] private readonly Label _levelLabel = null!;
    [Specify("SafeArea/Plank/ClanMembersSprite/Label")] private readonly Label _clanMembersLabel = null!;
    /// <summary>
    /// Null until SetModel is called, and both Refresh and UpdateLocalization allow for that.
    /// </summary>
    private IMyClanWindowItemsListViewModel? _model;

    public MyClanView([Resource("View/Clans/MyClan", ScenePath = "UIRoot")] TestableSceneObject obj, ILocalizationService localizationService)
        : base(obj, localizationService)
    {
        _chatButton.Clicked += () => ButtonClicked?.Invoke(MyClanButtonType.Chat);
        _settingsButton.Clicked += () => ButtonClicked?.Invoke(MyClanButtonType.Settings);
        _clansRatingButton.Clicked += () => ButtonClicked?.Invoke(MyClanButtonType.ClansRating);
        _inviteToClanButton.Clicked += () => ButtonClicked?.Invoke(MyClanButtonType.InviteToClan);
        _sortByNicknameButton.Clicked += () => SortingButtonClicked?.Invoke(ClanMembersSortingType.Nickname);
        _sortByRoleButton.Clicked += () => SortingButtonClicked?.Invoke(ClanMembersSortingType.Role);
        _sortByOnlineButton.Clicked += () => SortingButtonClicked?.Invoke(ClanMembersSortingType.Online);
        // A click on a member raises two events, and the order matters: UserClicked names the user
        // first, so a subscriber can already know who is meant when ButtonClicked reports
        // UserInfo, which carries no user.
        _membersList.Clicked += item =>
        {
            // The null-forgiving mark checks nothing at run time; it relies on each row of the
            // list carrying a User.
            UserClicked?.Invoke(item.GetValue<User>()!);
            ButtonClicked?.Invoke(MyClanButtonType.UserInfo);
        };
    }

    public event Action<MyClanButtonType>? ButtonClicked;
    public event Action<ClanMembersSortingType>? SortingButtonClicked;
    public event Action<User>? UserClicked;

    /// <summary>
    /// Only stores the model; nothing on screen changes before the next Refresh.
    /// </summary>
    public void SetModel(IMyClanWindowItemsListViewModel model) => _model = model;

    public void SetClanInfo(ClanInfo clanInfo)
    {
        Label.Text = $"[{LangResources.Clans.YourClan} {clanInfo.Tag}] {clanInfo.Name}";
        _levelLabel.Text = $"{clanInfo.Level}";
        // A clan with 7 of 20 places taken reads [7/20].
        _clanMembersLabel.Text = $"[{clanInfo.Size}/{clanInfo.MaxSize}]";
    }

    public void SetInviteToClanButtonState(bool isActive) => _inviteToClanButton.IsActive = isActive;

    public void EnableSettingsButtonNotification(bool isEnabled) => _notificationBadge.SceneObject.SetActive(isEnabled);

    public void EnableUnreadChatMessagesNotification(bool isEnabled) => _chatNotificationBadge.SceneObject.SetActive(isEnabled);

    public void Refresh(bool initializeMembersList)
    {
        if (_model is not { } model)
            return;
        if (initializeMembersList)
            _membersList.SetModel(model, true);
        // With no selected user the list is not told anything here, so this call does not clear an
        // earlier selection.
        if (model.SelectedUser is { } selected)
            _membersList.SelectItemById(selected.Id);
        UpdateSortButtons(model);
        Invalidate();
    }

    protected override void UpdateLocalization()
    {
        base.UpdateLocalization();
        _chatButton.Text = LangResources.Clans.ChatButton;
        _settingsButton.Text = LangResources.Clans.SettingsButton;
        _clansRatingButton.Text = LangResources.Clans.ClansRatingButton;
        _inviteToClanButton.Text = LangResources.Clans.InviteToClanButton;
        // The captions of the sort buttons include the arrow, so they are built from the model as
        // well as from the language. Before there is a model, the first Refresh that has one
        // writes them.
        if (_model is { } model)
            UpdateSortButtons(model);
    }

    protected override void OnVisible()
    {
        base.OnVisible();
        // Empties the list before it is filled again, so that rows from the last showing are not
        // carried over.
        _membersList.Clear();
        Refresh(true);
        // Fills the list a second time through WhenLaidOut, because the first pass runs before
        // that callback and cannot count on the final layout.
        WhenLaidOut(() => Refresh(true));
    }

    private void UpdateSortButtons(IMyClanWindowItemsListViewModel model)
    {
        // Marks just the column in use. When sorting by Role with Reversed false, the Role caption
        // gets a down arrow and the other two stay bare; with Reversed true the arrow points up.
        string Text(string caption, ClanMembersSortingType type) => model.SortingType != type ? caption : caption + (model.Reversed ? " ↑" : " ↓");
        _sortByNicknameButton.Text = Text(LangResources.Clans.SortingByNicknameButton, ClanMembersSortingType.Nickname);
        _sortByRoleButton.Text = Text(LangResources.Clans.SortingByRoleButton, ClanMembersSortingType.Role);
        _sortByOnlineButton.Text = Text(LangResources.Clans.SortingByOnlineButton, ClanMembersSortingType.Online);
    }
}

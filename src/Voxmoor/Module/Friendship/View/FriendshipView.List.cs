/*
 * Keeps the friend list and the settings of the selected friend in step with the model. UpdateList
 * refreshes the groups, RowOf finds a row by user id, and the selection helpers mark that row
 * again and scroll to it. The settings buttons act on whoever is selected when they are clicked.
 * Both halves share _selectedUserId, which Select in the other half of the class changes.
 */
using Voxmoor.Model.Core;
using Voxmoor.Tools.UiExtensions;

namespace Voxmoor.Module.Friendship.View;

// The list on the left, and the buttons of the selected friend.
public sealed partial class FriendshipView
{
    private void UpdateList()
    {
        FadeListIn();
        _friendsWidget.Update();
        _favoritesWidget.Update();
        _requestsWidget.Update();
        _searchWidget.Update();
        // Without a selected friend there is nothing the settings could show.
        if (Selected is { } friend)
            UpdateSettings(friend);
    }

    private void FadeListIn()
    {
        if (IsShown)
            Template.FriendListPanel.FadeIn(0.7f, 0.3f, 0, 3);
    }

    /// <summary>
    /// Looks through friends, favorites and requests, but not search results. Somebody known from a
    /// search alone gives null, so callers must allow for a missing row.
    /// </summary>
    private FriendListItemView? RowOf(long userId) =>
        _friendsWidget.GetView(userId) ?? _favoritesWidget.GetView(userId) ?? _requestsWidget.GetView(userId);

    private void SelectRow() => RowOf(_selectedUserId)?.Select();

    private void SelectAgain(BaseFriendsWidget group)
    {
        // A group without the selected friend is left alone, so that folding or unfolding it
        // doesn't move the list.
        if (group.GetView(_selectedUserId) is not { } row)
            return;
        row.Select();
        ScrollToSelected();
    }

    /// <summary>
    /// The row is looked up inside the action, so the delayed run works with the row that exists by
    /// then. A row already in view isn't centered again.
    /// </summary>
    private void ScrollToSelected() => Template.UserScrollView.NowAndDelayed(() =>
    {
        if (RowOf(_selectedUserId) is { } row && !Template.UserScrollView.Panel.IsVisible(row.Template.Widget))
            Template.UserScrollView.Center(row.Template.Widget, true, true);
    }, 2);

    private void WireSettings()
    {
        // Wired directly, so the controller gets null when nobody is selected; the buttons wired
        // through Wire do nothing in that case.
        Template.UserInfoButton.Clicked += () => _controller.OnUserInfoClicked(Selected);
        Wire(Template.TeleportButton, _controller.OnTeleportClicked);
        Wire(Template.InviteToClanButton, _controller.OnInviteToClanClicked);
        Wire(Template.InviteToPlay, _controller.OnInviteToPlayClicked);
        Wire(Template.MakeFavorite, _controller.OnFavoriteToggleClicked);
        Wire(Template.AllowEditChunksButton, _controller.OnEditChunksPermissionClicked);
        Wire(Template.AllowTeleportButton, _controller.OnEditTeleportPermissionClicked);
        Wire(Template.CancelFriendshipButton, friend =>
        {
            _controller.OnCancelFriendshipClicked(friend);
            // Comes after the controller has been given the friend. It deselects the row, closes
            // the settings and empties the chat.
            Select(Nobody, false, false);
        });
    }

    private void Wire(UIButtonAdv button, Action<IFriend> action) => button.Clicked += () =>
    {
        // Looked up at each click, so one wiring in the constructor serves whoever is selected
        // later.
        if (Selected is { } friend)
            action(friend);
    };

    private void UpdateSettings(IFriend friend)
    {
        // Callers may pass any friend, for instance the one from an update signal. Anyone but the
        // selected, approved friend is ignored, and so is a call while the settings are closed.
        if (friend.Id != _selectedUserId || !_friends.IsFriend(friend.Id) || !Template.Settings.ActiveSelf)
            return;
        var isFavorite = friend.IsFavorite();
        Template.MakeFavorite.Text = isFavorite ? LangResources.Friendship.RemoveFromFavorites : LangResources.Friendship.MakeFavorite;
        Template.MakeFavoriteIcon.SpriteName = isFavorite ? "Friendship/RemoveFromFavorite" : "Friendship/AddToFavorite";
        Template.TeleportButton.IsActive = _friends.IsTeleportAllowed(friend.Id, true);
        Template.InviteToClanButton.IsActive = !friend.User.HasClan && _clansService.AllowToSendInviteToClan();
        Template.InviteToPlay.IsActive = _account.CanInviteToPlay();
        ShowPermission(friend, FriendPermissions.AllowChunkEdit, Template.AllowEditChunksIcon, Template.AllowEditOutline);
        ShowPermission(friend, FriendPermissions.AllowTeleport, Template.AllowTeleportButtonIcon, Template.AllowTeleportOutline);
    }

    /// <summary>A tick, an hour-glass while the friend thinks about it, or a sign for off.</summary>
    private static void ShowPermission(IFriend friend, FriendPermissions permission, GameEngine.Ui.Widgets.Sprite icon, GameEngine.Ui.Widgets.Sprite outline)
    {
        icon.Enabled = friend.Permissions.HasFlag(permission);
        // Exactly one of the two is visible. If the permission is granted, the outline is hidden
        // and the sprite name set below doesn't show.
        outline.Enabled = !icon.Enabled;
        outline.SpriteName = friend.MyPermissionsRequest.HasFlag(permission) ? "Friendship/HourGlass" : "Friendship/Off";
    }
}

/*
 * Holds the controls of the friends window, which FriendshipView fills and wires. They fall into
 * the friend list with its group headers and footers, the settings of the selected friend, and the
 * chat. Some controls also carry state: whether Settings and ChatScrollView are active tells the
 * view which side is open.
 */
using GameEngine.Scene;
using GameEngine.Ui.Controls;
using GameEngine.Ui.Layout;
using GameEngine.Ui.Widgets;
using Voxmoor.Tools.UiExtensions;
using Voxmoor.View;

namespace Voxmoor.Module.Friendship.View;

public sealed class FriendshipTemplate : BaseViewTemplate
{
    public UIInputAdvanced SearchInput { get; set; } = null!;

    /// <summary>One list for all groups, sorted by name.</summary>
    public Table FriendList { get; set; } = null!;

    /// <summary>
    /// Faded in by the view when the list or the search result changes while the window is shown.
    /// </summary>
    public Panel FriendListPanel { get; set; } = null!;

    // The headers fold their groups away.
    public UIButtonAdv SearchToggleButton { get; set; } = null!;
    public UIButtonAdv FavoritesToggleButton { get; set; } = null!;
    public UIButtonAdv RequestsToggleButton { get; set; } = null!;
    public UIButtonAdv FriendsToggleButton { get; set; } = null!;
    /// <summary>
    /// Each footer goes to the widget of its group together with the toggle button that serves as
    /// header.
    /// </summary>
    public SceneObject SearchFooter { get; set; } = null!;
    public SceneObject FavoritesFooter { get; set; } = null!;
    public SceneObject RequestsFooter { get; set; } = null!;
    public SceneObject FriendsFooter { get; set; } = null!;

    public UIButtonAdv MakeFavorite { get; set; } = null!;
    public Sprite MakeFavoriteIcon { get; set; } = null!;
    public UIButtonAdv AllowEditChunksButton { get; set; } = null!;
    public Sprite AllowEditChunksIcon { get; set; } = null!;
    /// <summary>
    /// Takes the place of AllowEditChunksIcon while the permission isn't granted, with a sprite
    /// that tells a pending request from a plain off.
    /// </summary>
    public Sprite AllowEditOutline { get; set; } = null!;
    public UIButtonAdv AllowTeleportButton { get; set; } = null!;
    public Sprite AllowTeleportButtonIcon { get; set; } = null!;
    public Sprite AllowTeleportOutline { get; set; } = null!;
    public UIButtonAdv UserInfoButton { get; set; } = null!;
    public UIButtonAdv CancelFriendshipButton { get; set; } = null!;
    public UIButtonAdv InviteToPlay { get; set; } = null!;
    public UIButtonAdv InviteToClanButton { get; set; } = null!;
    /// <summary>
    /// While this is inactive the view skips updates of the buttons in it, so it must be activated
    /// before they are filled.
    /// </summary>
    public SceneObject Settings { get; set; } = null!;
    public UIButtonAdv TeleportButton { get; set; } = null!;

    public ScrollView UserScrollView { get; set; } = null!;
    /// <summary>
    /// Enabled follows the chat pane, while Active follows whether the player may write to the
    /// selected friend.
    /// </summary>
    public UIInputAdvanced MessageInput { get; set; } = null!;
    public ScrollView ChatScrollView { get; set; } = null!;
    public Table ChatMessagesContainer { get; set; } = null!;
    public Label ChatHistoryEmptyLabel { get; set; } = null!;

    public Label SearchWidgetLabel { get; set; } = null!;
    public Label FriendsWidgetLabel { get; set; } = null!;
    public Label FavoriteWidgetLabel { get; set; } = null!;
    public Label RequestsWidgetLabel { get; set; } = null!;
    /// <summary>
    /// Turned on by the group's widget while it is folded and something in it waits. Search results
    /// have no such marker.
    /// </summary>
    public SceneObject FriendsWidgetUnreads { get; set; } = null!;
    public SceneObject FavoritesWidgetUnreads { get; set; } = null!;
    public SceneObject RequestsWidgetUnreads { get; set; } = null!;
}

/*
 * Builds the four foldable groups that share the one friend table: search results, requests,
 * favorites and the remaining friends. Each widget hands its base class a header button, a footer,
 * a function that fetches the models, an id selector and a function that names the row. Because
 * the table is shared, the place of a group rests on the prefix of its row names: 01 search, 11
 * requests, 21 favorites, 31 friends.
 */
using GameEngine.Scene;
using GameEngine.Ui.Layout;
using Testables.Interface;
using Voxmoor.Model.Core;
using Voxmoor.Tools.UiExtensions;
using Voxmoor.View.Ui;

namespace Voxmoor.Module.Friendship.View;

/// <summary>Names of rows, which bring all groups of one list into their order.</summary>
public static class FriendRowNames
{
    /// <summary>By group, then those who are there before the others, then by nickname.</summary>
    public static string Of(string group, User user) =>
        $"{group}-{(user.IsOnline ? 0 : user.IsAway ? 1 : 2)}-Friend-{user.Nickname}-{user.Id}";
}

/// <summary>A group of friends or of those who would like to be.</summary>
public abstract class BaseFriendsWidget(
    Table table, IGenericFactory<FriendListItemView> itemFactory, UIButtonAdv toggleButton, SceneObject footer, SceneObject unreads,
    Func<IEnumerable<IFriend>> model, string group)
    : FoldableWidget<IFriend, FriendListItemView>(
        table, itemFactory, toggleButton, toggleButton.SceneObject, footer, model, static friend => friend.Id,
        friend => FriendRowNames.Of(group, friend.User))
{
    /// <summary>A folded group tells that something in it waits.</summary>
    protected override void OnModelUpdated(List<IFriend> models)
    {
        base.OnModelUpdated(models);
        // Stays off while the group is open, where the rows show their own icons. One request or
        // unread friend in a folded group is enough to turn it on.
        unreads.SetActive(!IsVisible && models.Exists(static friend => friend.HasUnread || friend.IsRequest()));
    }
}

public sealed class RequestsWidget(FriendshipTemplate template, IGenericFactory<FriendListItemView> itemFactory, IFriends friends)
    : BaseFriendsWidget(template.FriendList, itemFactory, template.RequestsToggleButton, template.RequestsFooter, template.RequestsWidgetUnreads,
        friends.Requests, "11");

/// <summary>
/// An online favorite called Ann with id 7 gets the row name 21-0-Friend-Ann-7; once away she
/// becomes 21-1-Friend-Ann-7 and moves behind those who are online.
/// </summary>
public sealed class FavoritesWidget(FriendshipTemplate template, IGenericFactory<FriendListItemView> itemFactory, IFriends friends)
    : BaseFriendsWidget(template.FriendList, itemFactory, template.FavoritesToggleButton, template.FavoritesFooter, template.FavoritesWidgetUnreads,
        friends.Favorites, "21");

/// <summary>
/// Favorites are filtered out here, so that a friend marked as favorite doesn't get a row from this
/// group too.
/// </summary>
public sealed class FriendsWidget(FriendshipTemplate template, IGenericFactory<FriendListItemView> itemFactory, IFriends friends)
    : BaseFriendsWidget(template.FriendList, itemFactory, template.FriendsToggleButton, template.FriendsFooter, template.FriendsWidgetUnreads,
        () => friends.Approved().Where(static friend => !friend.IsFavorite()), "31");

/// <summary>Players that were searched for.</summary>
public sealed class SearchWidget(
    FriendshipTemplate template, IGenericFactory<FriendSearchResultListItemView> itemFactory, IFriends friends)
    : FoldableWidget<User, FriendSearchResultListItemView>(
        template.FriendList, itemFactory, template.SearchToggleButton, template.SearchToggleButton.SceneObject, template.SearchFooter,
        friends.SearchResults, static user => user.Id, static user => FriendRowNames.Of("01", user));

/*
 * Holds the friend list and the search hits, and applies what the server reports to them. A full
 * list replaces all Friend objects, while a single record updates one in place; both then publish
 * a signal, from which listeners know to read again. Message lists belong to the chat history and
 * are handed to each Friend by reference, so a recorded message shows up in the friend without
 * copying. The dictionary holds pending requests besides approved friends, hence the different
 * lookups.
 */
using Voxmoor.Model.Core;
using Voxmoor.Model.Options;
using Voxmoor.Model.Persistence;
using Voxmoor.Protocol;
using Voxmoor.Service.Network;
using Voxmoor.Signals.Friendship.Model;
using Zorv.Model;

namespace Voxmoor.Module.Friendship.Model;

/// <summary>The friend list as the server sent it last, with what only this client knows of friends.</summary>
public partial class Friends(
    IAccount account, IProcessActionService processActionService, ISetupProtocolSettings protocolSettings,
    IFriendsChatHistory chatHistory) : BaseModel, IFriends
{
    private readonly long _accountId = account.Id;
    /// <summary>
    /// Keeps the server's order for display and finds by id.
    /// </summary>
    private OrderedDictionary<long, Friend> _friends = [];
    private OrderedDictionary<long, User> _searchResults = [];

    public override Enum LoggerGroup => LogGroup.Friend;

    public int MaxMessageLength => protocolSettings.MaxChatMessageLength;
    public int MaxNicknameLength => protocolSettings.MaxNicknameLength;

    public FriendshipStatus GetStatus(long userId) => AnyById(userId)?.Status ?? FriendshipStatus.None;

    public bool IsFriend(long userId) => ById(userId) != null;

    /// <summary>
    /// Approved friends only; use AnyById for somebody whose request is pending.
    /// </summary>
    public IFriend? ById(long userId) => AnyById(userId) is { } friend && friend.IsApproved() ? friend : null;

    public bool HasUnread() => Requests().Any() || Approved().Any(friend => friend.HasUnread);

    public IEnumerable<IFriend> Approved() => _friends.Values.Where(friend => friend.IsApproved());

    public IEnumerable<IFriend> Favorites() => _friends.Values.Where(friend => friend.IsFavorite());

    public IEnumerable<IFriend> Requests() => _friends.Values.Where(friend => friend.IsRequest());

    public IEnumerable<User> SearchResults() => _searchResults.Values;

    public IEnumerable<Friend> All() => _friends.Values;

    /// <summary>Whatever its state.</summary>
    public Friend? AnyById(long userId) => _friends.GetValueOrDefault(userId);

    public bool IsTeleportAllowed(long toUserId, bool friendshipRequired)
    {
        var friend = ById(toUserId);
        var isReachable = friend is { User: { IsOnMap: true } user } && (user.IsOnline || user.IsAway);
        // Without the friendship rule a stranger passes, but a known friend must still be on the
        // map and online or away.
        if (!friendshipRequired)
            return friend == null || isReachable;
        // A reachable friend is never null, so the checks after it can rely on that. The room's
        // own rule is asked with our status towards its owner, who may be someone other than this
        // friend.
        return isReachable && friend!.AllowsTeleport
            && friend.User.Room!.AllowsTeleport(_accountId, GetStatus(friend.User.Room!.OwnerId));
    }

    // What the server tells.

    public void Update(IReadOnlyList<pFriend> list)
    {
        Log.Info(() => $"Update friendList: {string.Join(", ", list)}");
        var friends = new OrderedDictionary<long, Friend>();
        foreach (var record in list)
        {
            // The new object takes over the existing message list and the invitation, which the
            // record doesn't carry. AnyById still reads the old list here, as _friends is replaced
            // only after the loop.
            var friend = new Friend(record, chatHistory.Get(record.User.Id))
            {
                InviteToPlayMessage = AnyById(record.User.Id)?.InviteToPlayMessage,
            };
            friends[friend.Id] = friend;
        }

        _friends = friends;
        // The keys include pending requests, so the message that came with a request isn't
        // forgotten.
        chatHistory.Sync(_friends.Keys.ToHashSet());
        Publish<FriendListUpdatedSignal>();
        // Somebody among the hits may be a friend by now, so the hits are filtered again.
        if (_searchResults.Count > 0)
            SetSearchResults(_searchResults.Values);
    }

    public void Update(pFriend record)
    {
        var friend = RequireFriend(record.User.Id);
        friend.Update(record);
        Log.Info(() => $"ProcessEventServiceOnFriendUpdated {friend}");
        Publish(new FriendUpdatedSignal(friend));
    }

    public void OnChatMessage(string? message, long friendId, bool invitesToPlay, bool fromMe)
    {
        var friend = RequireFriend(friendId);
        AddMessage(friendId, message ?? "", fromMe);
        // With chat off the invitation stays but loses its text: "Come over" becomes "", which
        // still counts as an invitation because it isn't null.
        if (invitesToPlay)
            friend.InviteToPlayMessage = Prefs.EnableChat.Value ? message ?? "" : "";
        Publish(new FriendUpdatedSignal(friend));
    }

    /// <summary>The list brings the request itself.</summary>
    public void OnRequest(long sourceId, string? message)
    {
        if (string.IsNullOrWhiteSpace(message))
            return;
        // Recorded even if the list doesn't have the sender yet. A Friend created later by Update
        // gets this same message list.
        AddMessage(sourceId, message, fromMe: false);
        if (AnyById(sourceId) is { } friend)
            Publish(new FriendUpdatedSignal(friend));
    }

    public void UpdateSearchResults(IEnumerable<pUser> users) => SetSearchResults(users.Select(user => new User(user)));

    private void SetSearchResults(IEnumerable<User> users)
    {
        var results = new OrderedDictionary<long, User>();
        // A user who comes twice keeps the first place with the later data.
        foreach (var user in users.Where(user => !IsFriend(user.Id)))
            results[user.Id] = user;
        // Assigned before publishing, so that listeners read the new hits.
        _searchResults = results;
        Log.Info(() => $"UpdateSearchResults count: {results.Count}");
        Publish<FindUsersResultUpdated>();
    }

    /// <summary>Parents can switch private messages off.</summary>
    private void AddMessage(long friendId, string message, bool fromMe)
    {
        if (Prefs.EnableChat.Value)
            chatHistory.Record(friendId, message, fromMe);
    }

    private Friend RequireFriend(long userId) => ById(userId) as Friend
        ?? throw new InvalidOperationException($"User with id: {userId} isn't a friend");
}

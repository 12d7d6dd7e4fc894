/*
 * Serves the requests about friends: searching, asking, answering, cancelling, changing
 * permissions and chatting. A friendship is held as two records, one in each account under the
 * other's id, so whatever makes or ends one changes both sides. Request leaves a pending pair that
 * Reply turns into friends or removes; when the other has already asked, Request goes through
 * Agree to Reply instead. Request, Reply and Cancel finish with Tell, which sends the new lists
 * and then the news. All but Find need a session with an account.
 */
using Voxmoor.Data.Texts;
using Voxmoor.LocalServer.Accounts;
using Voxmoor.LocalServer.Play;
using Voxmoor.Protocol;
using Type = Voxmoor.Protocol.pMessage.Types.Type;

namespace Voxmoor.LocalServer.Requests;

internal static class FriendRequests
{
    /// <summary>
    /// Permissions is a mask of the two lowest bits: other bits from a client are dropped, so 7
    /// becomes 3.
    /// </summary>
    private const int MostFriends = 200, MostFound = 30, Permissions = 3;

    public static ActionError? Find(Session session, pFindUserAction request)
    {
        var realm = session.Realm;
        // Shortest first, so a nickname that matches whole comes before longer ones that contain
        // it, and the cap cuts off the longest.
        var found = realm.Accounts.All
            .Where(account => account != session.Account && account.Nickname.Contains(request.Nickname, StringComparison.OrdinalIgnoreCase))
            .OrderBy(account => account.Nickname.Length).Take(MostFound);
        session.Send(new pFindUserSucceededEvent { Result = { found.Select(account => realm.People.Describe(account, withRoom: true)) } });
        return null;
    }

    public static ActionError? Request(Session session, pFriendshipRequestAction request)
    {
        var realm = session.Realm;
        var me = session.Account!;
        if (realm.Accounts.Find(request.TargetUserId) is not { } other || other == me)
            return ActionError.UserNotFound;
        var hasAsked = me.Friends.TryGetValue(other.Id, out var known) && known.Status == pFriendStatus.Received;
        // An open request from the other side overrides both his refusal of friends and the
        // existing entry. Otherwise an entry of whatever status blocks a new request.
        if (!hasAsked && (other.RejectsFriends || known != null))
            return ActionError.StaleClientData;
        // Pending requests count too, as they lie in the same collection.
        if (me.Friends.Count >= MostFriends || other.Friends.Count >= MostFriends)
            return ActionError.AccountLimitReached;
        if (request.Message.Length > Settings.ChatLength)
            return ActionError.InvalidChatMessage;
        if (PlayerTexts.HasBadWord(request.Message))
            return ActionError.BadWord;
        if (hasAsked)
            return Agree(session, other, request);
        var permissions = request.Permissions & Permissions;
        me.Friends[other.Id] = new Friendship { Status = pFriendStatus.Sent, Permissions = permissions };
        other.Friends[me.Id] = new Friendship { Status = pFriendStatus.Received, Permissions = permissions };
        session.Send(new pActionSucceededEvent { ActionType = (int)Type.FriendshipRequestAction });
        Tell(realm, me, other, new pFriendshipRequestEvent
        {
            Source = realm.People.Describe(me),
            Message = request.Message,
            TargetId = other.Id,
            Permissions = permissions,
        });
        return null;
    }

    /// <summary>Each has asked the other: that makes them friends.</summary>
    private static ActionError? Agree(Session session, Account other, pFriendshipRequestAction request)
    {
        if (Reply(session, new pFriendshipReplyAction { TargetUserId = other.Id, IsAccepted = true, Permissions = request.Permissions }) is { } error)
            return error;
        // This client asked and didn't answer, so it gets the acceptance as if it came from the
        // other.
        session.Send(new pFriendshipReplyEvent { Source = session.Realm.People.Describe(other), IsAccepted = true, TargetId = session.Account!.Id });
        // Comes after Reply because Chat refuses those who aren't friends yet.
        return request.Message.Length == 0 ? null : Chat(session, new pFriendChatAction { FriendId = other.Id, Message = request.Message });
    }

    public static ActionError? Reply(Session session, pFriendshipReplyAction request)
    {
        var realm = session.Realm;
        var me = session.Account!;
        // The one who received a request may answer it, not the one who sent it.
        if (!me.Friends.TryGetValue(request.TargetUserId, out var mine) || mine.Status != pFriendStatus.Received
            || realm.Accounts.Find(request.TargetUserId) is not { } other)
        {
            return ActionError.StaleClientData;
        }

        if (request.IsAccepted)
        {
            // Only what both want.
            var permissions = mine.Permissions & request.Permissions & Permissions;
            // New records replace the pending ones on both sides. Asked with 3 and answered with
            // 1, both get 1.
            me.Friends[other.Id] = new Friendship { Permissions = permissions };
            other.Friends[me.Id] = new Friendship { Permissions = permissions };
        }
        else
        {
            me.Friends.Remove(other.Id);
            other.Friends.Remove(me.Id);
        }
        SendAccounts(realm, me, other);
        Tell(realm, me, other, new pFriendshipReplyEvent
        {
            Source = realm.People.Describe(me),
            IsAccepted = request.IsAccepted,
            TargetId = other.Id,
            Permissions = request.Permissions & Permissions,
        });
        return null;
    }

    /// <summary>
    /// The status isn't looked at, so this also withdraws or drops a request that is still open.
    /// </summary>
    public static ActionError? Cancel(Session session, pCancelFriendshipAction request)
    {
        var realm = session.Realm;
        var me = session.Account!;
        if (!me.Friends.Remove(request.FriendId) || realm.Accounts.Find(request.FriendId) is not { } other)
            return ActionError.StaleClientData;
        other.Friends.Remove(me.Id);
        // Done before Tell sends its letter under the same id, so the news of the cancellation
        // isn't among what is discarded.
        Letters.Discard(other, me.Id);
        // Both rooms are gone through after the records are removed, so the friendship no longer
        // counts there. Whoever is offline or has no player is passed over.
        foreach (var id in (ReadOnlySpan<long>)[me.Id, other.Id])
            realm.Online.GetValueOrDefault(id)?.Player?.Room.LeadOutStrangers();
        SendAccounts(realm, me, other);
        Tell(realm, me, other, new pFriendshipCancelledEvent { Source = realm.People.Describe(me), TargetId = other.Id });
        return null;
    }

    /// <summary>The number of friends is among an account's statistics.</summary>
    private static void SendAccounts(Realm realm, params Account[] accounts)
    {
        foreach (var session in accounts.Select(account => realm.Online.GetValueOrDefault(account.Id)).OfType<Session>())
            realm.People.SendAccount(session);
    }

    public static ActionError? Change(Session session, pChangeFriendshipAction request)
    {
        var realm = session.Realm;
        var me = session.Account!;
        if (!me.Friends.TryGetValue(request.FriendId, out var mine) || mine.Status != pFriendStatus.Approved
            || realm.Accounts.Find(request.FriendId) is not { } other || !other.Friends.TryGetValue(me.Id, out var his))
        {
            return ActionError.StaleClientData;
        }

        if (request.HasIsFavorite)
            mine.IsFavorite = request.IsFavorite;
        var refused = 0;
        if (request.HasPermissions)
        {
            var wanted = request.Permissions & Permissions;
            // Taking a permission back counts at once. A new one counts when both have asked for it.
            var agreed = (mine.Permissions & wanted) | (mine.Requested & wanted);
            refused = mine.Requested & ~mine.Permissions & ~agreed;
            mine.Permissions = his.Permissions = agreed;
            mine.Requested = 0;
            // Asks for all permissions, also those that hold already: the friend's answer replaces them all.
            his.Requested = wanted == agreed ? 0 : wanted;
        }
        // Each side gets the other described with its own record, since the two may differ, as in
        // IsFavorite.
        session.Send(new pFriendUpdatedEvent { TargetId = me.Id, Friend = realm.People.Describe(other, mine) });
        realm.Online.GetValueOrDefault(other.Id)?.Send(new pFriendUpdatedEvent { TargetId = other.Id, Friend = realm.People.Describe(me, his) });
        if (refused != 0)
            Refuse(realm, me, other);
        return null;
    }

    /// <summary>A client waits for the permissions that it has asked for until it gets the friends anew.</summary>
    private static void Refuse(Realm realm, Account me, Account other)
    {
        if (realm.Online.TryGetValue(other.Id, out var his))
            realm.People.SendFriends(his);
        // The friendship itself stays: the event here answers the request for permissions.
        realm.Letters.Send(other, me.Id, new pFriendshipReplyEvent { Source = realm.People.Describe(me), IsAccepted = false, TargetId = other.Id });
    }

    public static ActionError? Chat(Session session, pFriendChatAction request)
    {
        var me = session.Account!;
        if (string.IsNullOrWhiteSpace(request.Message) || request.Message.Length > Settings.ChatLength)
            return ActionError.InvalidChatMessage;
        if (PlayerTexts.HasBadWord(request.Message))
            return ActionError.BadWord;
        if (!me.IsFriendOf(request.FriendId))
            return ActionError.StaleClientData;
        if (session.Realm.Accounts.Find(request.FriendId) is not { } other)
            return ActionError.StaleClientData;
        session.Realm.Letters.Send(other, me.Id, new pFriendChatEvent
        {
            SourceUserId = me.Id,
            TargetId = request.FriendId,
            Message = request.Message,
            InvitesToPlay = request.InvitesToPlay,
            Source = session.Realm.People.Describe(me),
        });
        return null;
    }

    /// <summary>
    /// Callers change both records first, so that the lists show the new state. The lists go out
    /// before the news, which is sent whether or not the other is online.
    /// </summary>
    private static void Tell(Realm realm, Account me, Account other, Google.Protobuf.IMessage news)
    {
        if (realm.Online.TryGetValue(me.Id, out var mine))
            realm.People.SendFriends(mine);
        if (realm.Online.TryGetValue(other.Id, out var his))
            realm.People.SendFriends(his);
        realm.Letters.Send(other, me.Id, news);
    }
}

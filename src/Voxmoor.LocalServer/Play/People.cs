/*
 * Turns accounts, friendships and clans into protocol messages and pushes them to the players they
 * concern. The describing methods build on one another: an account's record holds its clan, and a
 * friend's record holds the friend's account. They read the realm's account book and its table of
 * online sessions afresh on each call and keep nothing here, so a change must be stored before the
 * telling methods run. Immediate updates go straight to a session and are skipped for whoever is
 * offline, while news goes through the realm's letters. Forget ties it all together when an
 * account goes.
 */
using Voxmoor.LocalServer.Accounts;
using Voxmoor.LocalServer.Common;
using Voxmoor.LocalServer.Play.Texts;
using Voxmoor.LocalServer.World;
using Voxmoor.Protocol;

namespace Voxmoor.LocalServer.Play;

/// <summary>Describes accounts, to their owners and to everybody else, and keeps friends and clans informed.</summary>
internal sealed class People(Realm realm)
{
    public pUser Name(Account account) => new() { Id = account.Id, Nickname = account.Nickname };

    /// <summary>
    /// The room is added only on request and only while the account has a player on a map.
    /// Describing the clan counts its members, so a call for a clan member walks through all
    /// accounts.
    /// </summary>
    public pUser Describe(Account account, bool withRoom = false)
    {
        var session = realm.Online.GetValueOrDefault(account.Id);
        var user = new pUser
        {
            Id = account.Id,
            Nickname = account.Nickname,
            Skin = account.Skin,
            ServerId = Realm.ServerId,
            Language = account.Language,
            LastLoginAt = account.LastLoginAt,
            Status = session == null ? pUserStatus.Offline : session.IsAway ? pUserStatus.Away : pUserStatus.Online,
            Stats = StatsOf(account),
            RejectsNewFriends = account.RejectsFriends,
            RejectsNewClans = account.RejectsClans,
            RejectsTrading = account.RejectsTrading,
        };
        // A clan id that is no longer in the book counts as no clan, and then the role stays unset
        // too.
        if (ClanOf(account) is { } clan)
        {
            user.Clan = Describe(clan);
            user.ClanRole = account.ClanRole;
        }
        if (withRoom && session?.Player is { } player)
            user.Room = player.Room.ToMessage();
        return user;
    }

    /// <summary>
    /// Only approved friends count, not open requests. The time of the current visit is added to
    /// what is stored: 3600 seconds stored and 120 uncounted give 3720. Without a player on a map
    /// nothing is added.
    /// </summary>
    public pUserStats StatsOf(Account account)
    {
        var stats = account.ReadStats();
        stats.Friends = account.Friends.Values.Count(friend => friend.Status == pFriendStatus.Approved);
        stats.SecondsPlayed += realm.Online.GetValueOrDefault(account.Id)?.Player?.UncountedSeconds ?? 0;
        return stats;
    }

    public pUserAccount DescribeToSelf(Account account)
    {
        // The clock is read once, so that all times left refer to the same moment. Each is the end
        // of its wait less now, and never below 0: a bonus taken a quarter of a day ago leaves
        // three quarters, one taken two days ago leaves 0.
        var now = Clock.Now;
        var record = new pUserAccount
        {
            Coins = account.Coins,
            Gems = account.Gems,
            Coupons = account.Coupons,
            User = Describe(account, withRoom: true),
            MaxOwnedRoomsCount = 1 + account.Purchases.GetValueOrDefault(Shops.RoomSlotProduct),
            FreeNicknameChangeTimeLeft = Math.Max(0, account.NicknameChangedAt + (Settings.FreeNicknameChangeDays * Clock.Day) - now),
            RegularBonusTimeLeft = Math.Max(0, account.BonusTakenAt + Clock.Day - now),
            RegularBonusProgress = account.LastBonusDay(now),
            IsPrivileged = realm.Privilege.IsHeldBy(account),
            NotificationBits = account.NotificationBits,
            FavoriteShopItemIds = { account.Favorites },
            RecentShopItemIds = { account.Recents },
            Purchases = { new pPurchase { ProductId = Shops.FirstSkin, Count = 1 } },
            PayableTasks = { LinkRewards.Offers(account, realm.Links) },
        };
        // Put at the front, so the video comes before the link rewards that are in the list
        // already.
        if (Videos.AreLeft(account, now))
            record.PayableTasks.Insert(0, new pPayableTask { Type = pPayableTaskType.SponsoredVideo, RewardCoins = Videos.Coins });
        // These follow the first skin, which the list holds even for an account that has bought
        // nothing.
        foreach (var (product, count) in account.Purchases)
            record.Purchases.Add(new pPurchase { ProductId = product, Count = count });
        return record;
    }

    public void SendAccount(Session session) => session.Send(new pUserAccountUpdatedEvent { UserAccount = DescribeToSelf(session.Account!) });

    /// <summary>What a client needs right after the login, in this order.</summary>
    public void Greet(Session session)
    {
        SendFriends(session);
        session.Send(realm.Shops.Catalogue);
        // It looks the session up among those online, so the session must be entered there before
        // the greeting, or no invitations arrive.
        SendInvitations(session.Account!);
        realm.AnnounceFestival(session);
        realm.Saver.Tell(session);
        realm.Leaderboards.TellPrizes(session.Account!);
        realm.Letters.Deliver(session);
        PresenceChanged(session.Account!, hasCome: true);
        realm.Rooms.Prepare();
    }

    /// <summary>Tells a player what has happened to him, unless he has switched such news off.</summary>
    /// <param name="from">The clan or the account that it comes from.</param>
    public void Notify(Account account, pNotification type, Line news, long from = 0)
    {
        // The type's number is the place of its bit, and a set bit means silence: with bits 8
        // (binary 1000), type 3 is held back and type 2 gets through.
        if ((account.NotificationBits >> (int)type & 1) == 0)
            realm.Letters.Send(account, from, new pNotificationEvent { Type = type, Body = news.For(account) });
    }

    /// <summary>Tells the members who are online. The others find their clan as it has become.</summary>
    public void NotifyClan(Clan clan, Account except, pNotification type, Line news, pClanRole from = pClanRole.Recruit)
    {
        // The lowest role to be told is compared by the order of the enum's values, so that order
        // matters.
        foreach (var member in MembersOf(clan).Where(member => member != except && member.ClanRole >= from && realm.Online.ContainsKey(member.Id)))
            Notify(member, type, news);
    }

    /// <summary>His name, his clan or his skin has changed: friends, the clan and whoever is on the same map see it.</summary>
    public void TellWhoHeIs(Account account)
    {
        realm.Online.GetValueOrDefault(account.Id)?.Player?.TellOthers(record => record.User = Describe(account));
        PresenceChanged(account);
    }

    /// <summary>The clans that would like to have the player, all of them anew.</summary>
    public void SendInvitations(Account account)
    {
        // Applicants holds those who asked as well as those who were invited, hence the check. An
        // empty list is sent too, as it is how a withdrawn invitation goes away.
        var clans = realm.Accounts.Book.Clans.Values.Where(clan => clan.Applicants.Exists(a => a.IsInvited && a.UserId == account.Id));
        realm.Online.GetValueOrDefault(account.Id)?.Send(new pClanInvitationsEvent { Clans = { clans.Select(Describe) } });
    }

    /// <summary>Nobody is left in it, so its invitations lead nowhere.</summary>
    public void Disband(Clan clan)
    {
        // The clan must leave the book before the invited are told, since SendInvitations reads
        // the book and would list it once more.
        realm.Accounts.Book.Clans.Remove(clan.Id);
        realm.Accounts.Book.Images.Remove(clan.ImageId);
        foreach (var applicant in clan.Applicants.Where(applicant => applicant.IsInvited))
        {
            if (realm.Accounts.Find(applicant.UserId) is { } invited)
                SendInvitations(invited);
        }
    }

    public void SendFriends(Session session)
    {
        var list = new pFriendListEvent();
        foreach (var (id, friendship) in session.Account!.Friends)
        {
            // A friend whose account can't be found is left out of the list, but his entry stays.
            if (realm.Accounts.Find(id) is { } friend)
                list.List.Add(Describe(friend, friendship));
        }
        session.Send(list);
    }

    /// <summary>
    /// The friendship is the receiver's own entry about the friend, not the friend's about him:
    /// status, permissions and favorite mark are told as the receiver holds them.
    /// </summary>
    public pFriend Describe(Account friend, Friendship friendship)
    {
        var record = new pFriend
        {
            User = Describe(friend, withRoom: true),
            Status = friendship.Status,
            Permissions = friendship.Permissions,
            IsFavorite = friendship.IsFavorite,
        };
        // Clients announce each change of this field as a new request, so it is sent only while a request is open.
        if (friendship.Requested != 0)
            record.RequestedPermissions = friendship.Requested;
        return record;
    }

    /// <summary>Somebody came, left or changed rooms: his friends and his clan see it.</summary>
    public void PresenceChanged(Account account, bool hasCome = false)
    {
        // Both sides must have an entry, and this account's must be approved. Each friend gets a
        // record made from his own entry, so it can't be built once for all.
        foreach (var (id, mine) in account.Friends)
        {
            if (mine.Status == pFriendStatus.Approved && realm.Online.TryGetValue(id, out var friend)
                && friend.Account!.Friends.TryGetValue(account.Id, out var his))
            {
                friend.Send(new pFriendUpdatedEvent { TargetId = id, ShowAlert = hasCome, Friend = Describe(account, his) });
            }
        }
        if (ClanOf(account) is not { } clan)
            return;
        // Clan mates all see the same, so one message serves them all.
        var mate = new pClanMateEvent { Mate = Describe(account, withRoom: true) };
        foreach (var member in MembersOf(clan).Where(member => member != account))
            realm.Online.GetValueOrDefault(member.Id)?.Send(mate);
    }

    public Clan? ClanOf(Account account) => realm.Accounts.Book.Clans.GetValueOrDefault(account.ClanId);

    /// <summary>
    /// A clan keeps no list of members; the accounts' clan ids decide. The query is lazy, and each
    /// pass over it goes through all accounts again.
    /// </summary>
    public IEnumerable<Account> MembersOf(Clan clan) => realm.Accounts.All.Where(account => account.ClanId == clan.Id);

    public pClan Describe(Clan clan)
    {
        var members = MembersOf(clan).ToList();
        return new pClan
        {
            Id = clan.Id,
            Name = clan.Name,
            Tag = clan.Tag,
            Level = clan.Level,
            Language = clan.Language,
            Description = clan.Description,
            ImageId = clan.ImageId,
            Size = members.Count,
            MaxSize = clan.MaxSize,
            CreatedAt = clan.CreatedAt,
            IsClosed = clan.IsClosed,
            IsAutoJoined = clan.IsAutoJoined,
            Fame = members.Sum(member => member.ReadStats().PveFrags),
        };
    }

    /// <summary>
    /// Everybody in the clan gets it, the sender included, whatever news he has switched off. Null
    /// means that it was sent.
    /// </summary>
    public ActionError? SendToClan(Account source, Google.Protobuf.IMessage message)
    {
        if (ClanOf(source) is not { } clan)
            return ActionError.PermissionDenied;
        foreach (var member in MembersOf(clan))
            realm.Letters.Send(member, clan.Id, message);
        return null;
    }

    /// <summary>Removes every trace of an account that is about to be deleted.</summary>
    public void Forget(Account account)
    {
        foreach (var other in realm.Accounts.All)
            Letters.Discard(other, account.Id);
        // The entry on the other side goes first, or the list sent to the friend would still show
        // the account.
        foreach (var id in account.Friends.Keys)
        {
            realm.Accounts.Find(id)?.Friends.Remove(account.Id);
            if (realm.Online.TryGetValue(id, out var friend))
                SendFriends(friend);
        }
        // The account still bears its clan id here, so it is left out by hand. MaxBy answers null
        // when nobody else is left, and the first found when several share the highest role.
        if (ClanOf(account) is { } clan)
        {
            // A clan is never without a leader: the highest of the others follows.
            if (MembersOf(clan).Where(member => member != account).MaxBy(member => member.ClanRole) is not { } next)
                Disband(clan);
            else if (account.ClanRole == pClanRole.Leader)
                Lead(clan, next);
        }
        foreach (var other in realm.Accounts.Book.Clans.Values)
            other.Applicants.RemoveAll(applicant => applicant.UserId == account.Id);
        // The list is made before the removal, as a lazy query would find nothing afterwards.
        // Rooms are told last, when the land is already free.
        var land = realm.Accounts.Book.Land.Where(land => land.Owner == account.Id).ToList();
        realm.Accounts.Book.Land.RemoveAll(land.Contains);
        foreach (var room in land.Select(land => land.Room).Distinct().SelectMany(realm.Rooms.Instances))
        {
            // Friends may have built there.
            land.ForEach(land => room.FreeLand?.Changed(new ChunkPos(land.X, land.Z)));
            // Room and both coordinates must match: his plot at 3, 5 on one map doesn't touch the
            // chunk at 3, 5 on another.
            room.TellChunks(chunk => land.Exists(land => (land.Room, land.X, land.Z) == (room.Id, chunk.X, chunk.Z)));
        }
        // Copied first, so that deleting rooms can't disturb the loop over them.
        foreach (var room in realm.Rooms.AllOwned.Where(room => room.OwnerId == account.Id).ToList())
            realm.Rooms.Delete(room.Id);
    }

    /// <summary>
    /// The role is set before the account is sent, since the record is read from it. The former
    /// leader's role is left alone: Forget calls this when his account is about to go.
    /// </summary>
    private void Lead(Clan clan, Account next)
    {
        next.ClanRole = pClanRole.Leader;
        if (realm.Online.TryGetValue(next.Id, out var session))
            SendAccount(session);
        var news = new Line("Server/ClanLeaderChanged", next.Nickname);
        Notify(next, pNotification.ClanLeaderChanged, news, clan.Id);
        NotifyClan(clan, next, pNotification.ClanLeaderChanged, news);
    }
}

/*
 * Handlers for the room menu and for going in and out of rooms. They look rooms up in the realm,
 * send their own success events and return null, or return an error for RequestTable to send.
 * Create and Edit share Settle, which copies the owner's choices onto the stored record, and both
 * save the record before they answer. Join and Leave change where the session is, so their tests
 * come before session.LeaveMap and a refused player stays where he was.
 */
using Voxmoor.Data;
using Voxmoor.Data.Texts;
using Voxmoor.LocalServer.Common;
using Voxmoor.LocalServer.Play;
using Voxmoor.LocalServer.Play.Rooms;
using Voxmoor.Protocol;
using Type = Voxmoor.Protocol.pMessage.Types.Type;

namespace Voxmoor.LocalServer.Requests;

/// <summary>Finding, entering, leaving and owning rooms.</summary>
internal static class RoomRequests
{
    /// <summary>
    /// Compared with &gt;=, so a room with 100 players takes no more.
    /// </summary>
    private const int MostPlayers = 100;

    public static ActionError? List(Session session, pListRoomsAction request)
    {
        session.Send(new pRoomListEvent { Type = request.Type, Rooms = { session.Realm.Rooms.List(session.Account!, request) } });
        return null;
    }

    public static ActionError? Find(Session session, pFindRoomsAction request)
    {
        // A request without a filter or name searches for the empty text.
        var name = request.Filter?.Name ?? "";
        if (PlayerTexts.HasBadWord(name))
            return ActionError.BadWord;
        session.Send(new pFoundRoomListEvent { Rooms = { session.Realm.Rooms.Search(name) } });
        return null;
    }

    public static ActionError? Join(Session session, pJoinMapAction request)
    {
        var account = session.Account!;
        if (session.Realm.Rooms.Find(request.RoomId) is not { } room || !room.Admits(account))
            return ActionError.RoomNotAccessible;
        if (room.Players.Count >= MostPlayers)
            return ActionError.PlayerLimitExceeded;
        // The session may still be on a map.
        session.LeaveMap();
        // Must follow LeaveMap, so that the session is off the old map before it enters the new
        // room.
        room.Join(session);
        // After a line that was lost in the menu he may choose another map, where he has never been.
        if (!(session.ComesBack && account.Players.ContainsKey(room.Id)) && session.Realm.Rooms.FindOwned(room.Id) is { } record)
        {
            /// <summary>
            /// Only rooms with an owner's record count visits. A player who returns after a lost
            /// connection to a room he has already played in isn't counted again.
            /// </summary>
            record.Visits++;
            session.Realm.Rooms.Count(record);
        }
        // The flag holds for one join only, so later visits count as usual.
        session.ComesBack = false;
        session.Realm.People.PresenceChanged(account);
        return null;
    }

    /// <summary>
    /// Refused only to a living player in battle outside a mini game. A dead player may go, and so
    /// may a session without a player.
    /// </summary>
    public static ActionError? Leave(Session session)
    {
        // All of a small game is a battle, and leaving it is giving up.
        if (session.Player is { Vitals: { IsInBattle: true, IsDead: false }, Room.Games.IsMiniGame: false })
            return ActionError.InBattleRestriction;
        // A player who stayed to watch hasn't collected his reward yet.
        if (session.GameReward != null)
            ShopRequests.Reward(session, new pRewardTaskAction { TaskType = pPayableTaskType.Minigame });
        // Comes after the reward, which belongs to the game that the player is about to leave.
        session.LeaveMap();
        session.Send(new pMapLeftEvent { IsRoomAccessible = true });
        // The menu shows the player's statistics, which have grown on the map.
        session.Realm.People.SendAccount(session);
        return null;
    }

    public static ActionError? Create(Session session, pRoom? request)
    {
        var realm = session.Realm;
        var account = session.Account!;
        // The pattern also refuses a missing room, so request isn't null from here on.
        if (request is not { GameMode: pGameMode.Creative or pGameMode.Survival })
            return ActionError.InvalidRequest;
        if (Check(request.Name) is { } error)
            return error;
        // The limit comes from the account's own description. With a limit of 3, a player who owns
        // 3 rooms is refused and one who owns 2 may add another.
        var most = realm.People.DescribeToSelf(account).MaxOwnedRoomsCount;
        if (realm.Rooms.AllOwned.Count(room => room.OwnerId == account.Id) >= most)
            return ActionError.RoomLimitExceeded;
        // Describe supplies a record with its defaults; what differs for this room is written over
        // them below, the game mode included.
        var record = realm.Rooms.Describe(new RoomKind(realm.Accounts.Book.NewId(), request.Name.Trim(), pGameMode.Creative));
        record.OwnerId = account.Id;
        // Only templates 1 and 2 can be chosen, and any other number, such as 0 or 7, becomes 1.
        record.TemplateId = request.TemplateId == 2 ? 2 : 1;
        record.GameMode = request.GameMode;
        // The form's first choice is sent as no value.
        record.PvpMode = request.PvpMode;
        record.CreatedAt = Clock.Now;
        record.DaysTillExpiration = 365;
        record.Likes = record.Visits = 0;
        // Comes after the fixed values, so the choices sent by the owner win over the defaults.
        Settle(record, request);
        realm.Rooms.Save(record);
        session.Send(new pRoomCreatedEvent { Room = record });
        return null;
    }

    public static ActionError? Edit(Session session, pRoom? request)
    {
        var realm = session.Realm;
        // An unknown room and somebody else's room get the same answer.
        if (request == null || realm.Rooms.FindOwned(request.Id) is not { } record || record.OwnerId != session.Account!.Id)
            return ActionError.PermissionDenied;
        if (request.HasName)
        {
            if (Check(request.Name) is { } error)
                return error;
            record.Name = request.Name.Trim();
        }
        // Sending the current mode again changes nothing and costs nothing, and a mode other than
        // these two is ignored without an error.
        if (request.HasGameMode && request.GameMode != record.GameMode && request.GameMode is pGameMode.Creative or pGameMode.Survival)
        {
            // The change to creative is free.
            if (request.GameMode == pGameMode.Survival && !realm.Shops.Pay(session, pProductType.RoomModeChange))
                return ActionError.InsufficientFunds;
            // TryAdd keeps the first entry: a room that goes from creative to survival and back
            // still has creative noted as its first mode.
            realm.Accounts.Book.FirstModes.TryAdd(record.Id, record.GameMode);
            record.GameMode = request.GameMode;
        }
        Settle(record, request);
        realm.Rooms.Save(record);
        session.Send(new pActionSucceededEvent { ActionType = (int)Type.EditRoomAction });
        return null;
    }

    /// <summary>Takes over what an owner may decide, and nothing else.</summary>
    private static void Settle(pRoom record, pRoom request)
    {
        // Each choice is copied only if the client sent it, so a missing field leaves the record
        // as it was. The fixed part of the day is the exception: leaving it out clears it.
        if (request.HasJoinPrivilege)
            record.JoinPrivilege = request.JoinPrivilege;
        if (request.HasEditPrivilege)
            record.EditPrivilege = request.EditPrivilege;
        if (request.HasCopyPrivilege)
            record.CopyPrivilege = request.CopyPrivilege;
        if (request.HasInstantBreak)
            record.InstantBreak = request.InstantBreak;
        if (request.HasPvpMode)
            record.PvpMode = request.PvpMode;
        if (request.HasMobsMode)
            record.MobsMode = request.MobsMode;
        if (request.HasAcceptsTeleport)
            record.AcceptsTeleport = request.AcceptsTeleport;
        // Without a fixed part of the day, time passes.
        if (request.HasFixedPartOfDay)
            record.FixedPartOfDay = request.FixedPartOfDay;
        else
            record.ClearFixedPartOfDay();
        // Held between 0 and 1, so 5 becomes 1 and -3 becomes 0.
        if (request.HasDifficulty)
            record.Difficulty = Math.Clamp(request.Difficulty, 0, 1);
    }

    private static ActionError? Check(string name) => Names.Check(name, Limits.MinRoomNameLength, Limits.MaxRoomNameLength, ActionError.InvalidRoomName);

    public static ActionError? Delete(Session session, pDeleteRoomAction request)
    {
        var rooms = session.Realm.Rooms;
        // Only the owner may delete; a room without a record gives the same error.
        if (rooms.FindOwned(request.RoomId) is not { } record || record.OwnerId != session.Account!.Id)
            return ActionError.PermissionDenied;
        rooms.Delete(request.RoomId);
        session.Send(new pActionSucceededEvent { ActionType = (int)Type.DeleteRoomAction });
        return null;
    }

    public static ActionError? Rate(Session session, pRateRoomAction request)
    {
        var rooms = session.Realm.Rooms;
        // The order matters: Add comes last, so a room is noted as liked only when the other tests
        // have passed. Add returns false for a room already in the set, which keeps one account
        // from raising the likes twice. Each of these cases ends quietly, without an error for the
        // client.
        if (rooms.FindOwned(request.RoomId) is not { } record || record.OwnerId == session.Account!.Id || request.Rating <= 0
            || !session.Account.LikedRooms.Add(record.Id))
        {
            return null;
        }

        record.Likes++;
        rooms.Save(record);
        return null;
    }

    public static ActionError? LeaderBoard(Session session, pGetLeaderBoardAction request)
    {
        session.Send(session.Realm.Leaderboards.Describe(request.RoomId, session.Account!));
        return null;
    }
}

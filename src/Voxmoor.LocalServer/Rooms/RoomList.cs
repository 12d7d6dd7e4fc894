/*
 * Keeps the server's rooms: shared ones are described from RoomKind.Shared, owned ones from
 * serialized records in the account book. Find turns an id into a running room, building it at the
 * first request and keeping it in _open until Delete takes it out. The listing methods work on
 * records alone, so browsing opens no room; they look up the online count in _open. Save and
 * Delete change the book first, then tell the accounts, then bring a running room in line. Tick
 * drives the open rooms.
 */
using Google.Protobuf;
using Voxmoor.LocalServer.Accounts;
using Voxmoor.LocalServer.Play;
using Voxmoor.LocalServer.Terrain;
using Voxmoor.LocalServer.World;
using Voxmoor.Protocol;

namespace Voxmoor.LocalServer.Rooms;

/// <summary>All rooms of the server, shared and owned. Their land is made when somebody first enters.</summary>
internal sealed class RoomList(Realm realm)
{
    private const int MostListed = 100;

    private readonly Dictionary<long, Room> _open = [];

    private Dictionary<long, byte[]> Owned => realm.Accounts.Book.Rooms;

    public int Online(long id) => _open.TryGetValue(id, out var room) ? room.Players.Count : 0;

    public Room? Find(long id)
    {
        if (_open.TryGetValue(id, out var room))
            return room;
        // Shared ids are tried before owned ones. The seed is shifted by the id, so that shared
        // rooms don't all get the same number: id 1 uses the server's seed itself, id 3 that seed
        // plus 15838.
        if (RoomKind.Shared.FirstOrDefault(kind => kind.Id == id) is { } shared)
            return _open[id] = new Room(realm, Describe(shared), LandOf(shared.Mode, realm.Options.Seed + ((id - 1) * 7919)));
        // The seed of owned land is the room's id, not the server's seed, so the room gets the
        // same one when it is opened again after a restart.
        if (FindOwned(id) is { } owned)
            return _open[id] = new Room(realm, owned, owned.TemplateId == 1 ? new Arena(pGameMode.Creative, id) : new Generator(id));
        return null;
    }

    private static IChunkSource LandOf(pGameMode mode, long seed) =>
        mode is pGameMode.Creative or pGameMode.Survival or pGameMode.HungerGames ? new Generator(seed) : new Arena(mode, seed);

    public pRoom? FindOwned(long id)
    {
        if (!Owned.TryGetValue(id, out var bytes))
            return null;
        // Each call parses a fresh copy, so changes to it reach the book only through Save. The
        // online count in the bytes is replaced by the present one.
        var record = pRoom.Parser.ParseFrom(bytes);
        record.Online = Online(id);
        return record;
    }

    public IEnumerable<pRoom> AllOwned => Owned.Keys.Select(id => FindOwned(id)!);

    public pRoom Describe(RoomKind kind)
    {
        var isCreative = kind.Mode == pGameMode.Creative;
        return new pRoom
        {
            Id = kind.Id,
            Name = kind.Name,
            ServerId = Realm.ServerId,
            GameMode = kind.Mode,
            ChunkHeight = Column.Height,
            JoinPrivilege = pMapPrivilege.All,
            EditPrivilege = pMapPrivilege.All,
            InstantBreak = pMapPrivilege.Owner,
            PvpMode = isCreative ? pPvpMode.PvpDisabled : pPvpMode.PvpEnabled,
            IsRentable = false,
            IsReady = true,
            AcceptsTeleport = true,
            PermitsInventoryShopping = kind.Mode is pGameMode.Creative or pGameMode.Survival,
            MoveActionsIntervalMs = 200,
            ShowSpawnBorder = false,
            ShopType = pShopType.GlobalShop,
            Online = Online(kind.Id),
        };
    }

    public IEnumerable<pRoom> List(Account account, pListRoomsAction request)
    {
        bool IsFriends(pRoom room) => account.Friends.TryGetValue(room.OwnerId, out var friend) && friend.Status == pFriendStatus.Approved;
        // For RoomsByIds the limit also applies before the lookup, so ids without a record use up
        // places. The sorted lists must be sorted before the last Take, or it would cut off the
        // top rooms.
        return (request.Type switch
        {
            pRoomListType.SharedRooms => RoomKind.Shared.Select(Describe),
            pRoomListType.UserRooms => AllOwned.Where(room => room.OwnerId == account.Id),
            pRoomListType.FriendsRooms => AllOwned.Where(IsFriends),
            pRoomListType.RoomsByIds => request.RoomIds.Take(MostListed).Select(FindOwned).OfType<pRoom>(),
            pRoomListType.RoomsByLikes => AllOwned.Where(IsOpen).OrderByDescending(room => room.Likes),
            pRoomListType.RoomsByOnline => AllOwned.Where(IsOpen).OrderByDescending(room => room.Online),
            _ => AllOwned.Where(IsOpen).OrderByDescending(room => room.CreatedAt),
        }).Take(MostListed);
    }

    public IEnumerable<pRoom> Search(string name) =>
        AllOwned.Where(room => IsOpen(room) && room.Name.Contains(name, StringComparison.OrdinalIgnoreCase)).Take(MostListed);

    private static bool IsOpen(pRoom room) => room.JoinPrivilege == pMapPrivilege.All;

    public void Save(pRoom record)
    {
        Owned[record.Id] = record.ToByteArray();
        realm.Accounts.Changed();
        // A room that isn't open needs nothing here, because Find reads the new record when it
        // opens.
        if (_open.TryGetValue(record.Id, out var room))
            room.Change(record);
    }

    public void Delete(long id)
    {
        Owned.Remove(id);
        realm.Accounts.Changed();
        if (!_open.Remove(id, out var room))
            return;
        // A copy, since leaving may change the dictionary under the loop.
        foreach (var player in room.Players.Values.ToArray())
        {
            player.Session.LeaveMap();
            player.Send(new pMapLeftEvent());
        }
    }

    public void Tick()
    {
        // A copy, so that rooms may be opened or deleted during a tick. A room opened meanwhile
        // waits for the next one.
        foreach (var room in _open.Values.ToArray())
            room.Tick();
    }
}

using Google.Protobuf;
using Voxmoor.LocalServer.Accounts;
using Voxmoor.LocalServer.Common;
using Voxmoor.LocalServer.Play.Rounds;
using Voxmoor.LocalServer.Terrain;
using Voxmoor.LocalServer.World;
using Voxmoor.Protocol;

namespace Voxmoor.LocalServer.Play.Rooms;

/// <summary>All rooms of the server, shared and owned. Their land is made when somebody first enters.</summary>
internal sealed class RoomList
{
    private const int MostListed = 100;
    private const int CloseEvery = 20 * 60;
    private const double Easy = 1 / 3.0;

    private readonly Realm _realm;
    private readonly List<Room> _open = [];
    private readonly Dictionary<long, Lazy<IChunkSource>> _lands;
    private int _ticks;

    public RoomList(Realm realm)
    {
        _realm = realm;
        _lands = RoomKind.Shared.ToDictionary(kind => kind.Id, kind => new Lazy<IChunkSource>(() => LandOf(kind)));
        // Finding the best view takes a moment: it is over before anybody asks.
        foreach (var id in (ReadOnlySpan<long>)[RoomKind.Creative, RoomKind.Survival])
            realm.Workers.Run(() => _ = _lands[id].Value);
    }

    private Dictionary<long, byte[]> Owned => _realm.Accounts.Book.Rooms;

    /// <summary>The open rooms with this number: one at most, except in games, where several rounds may run at a time.</summary>
    public IEnumerable<Room> Instances(long id) => _open.Where(room => room.Id == id);

    public int Online(long id) => Instances(id).Sum(room => room.Players.Count);

    /// <summary>The room that a newcomer enters; it is opened if need be.</summary>
    public Room? Find(long id)
    {
        if (Instances(id).FirstOrDefault(open => open.Games.TakesPlayers) is { } room)
            return room;
        if (RoomKind.Shared.FirstOrDefault(kind => kind.Id == id) is { } shared)
            room = new Room(_realm, Describe(shared), _lands[id].Value);
        else if (FindOwned(id) is { } owned)
            room = new Room(_realm, owned, Saved(owned.TemplateId == 1 ? FlatLand(owned) : new Generator(id, isOwned: true), FolderOf(id)));
        else
            return null;
        _open.Add(room);
        return room;
    }

    /// <summary>Somebody has logged in and looks at the menu: the land where he will arrive is made meanwhile.</summary>
    public void Prepare()
    {
        const int radius = 2;
        foreach (var id in (ReadOnlySpan<long>)[RoomKind.Creative, RoomKind.Survival])
        {
            var room = Find(id)!;
            var middle = room.SpawnPlace.Chunk;
            for (var x = -radius; x <= radius; x++)
            {
                for (var z = -radius; z <= radius; z++)
                    room.Chunks.Pack(new ChunkPos(middle.X + x, middle.Z + z), (_, _) => { });
            }
        }
    }

    /// <summary>Each shared room has a land of its own.</summary>
    public static long SeedOf(long id, long serverSeed) => serverSeed + ((id - 1) * 7919);

    private IChunkSource LandOf(RoomKind kind)
    {
        var seed = _realm.Options.Seed;
        var own = SeedOf(kind.Id, seed);
        return kind.Mode switch
        {
            pGameMode.Creative or pGameMode.Survival => Saved(new Generator(own, hasPortals: kind.Mode == pGameMode.Survival), $"shared-{kind.Id}-seed-{seed}"),
            pGameMode.HungerGames => new Generator(own, startsLevel: true),
            _ => new Arena(kind.Mode, own),
        };
    }

    private Arena FlatLand(pRoom owned) => new(_realm.Accounts.Book.FirstModes.GetValueOrDefault(owned.Id, owned.GameMode), owned.Id);

    private static string FolderOf(long ownedId) => $"owned-{ownedId}";

    private string PathOf(string folder) => Path.Combine(_realm.Options.DataFolder, "maps", folder);

    private SavedLand Saved(IChunkSource land, string folder) => new(land, PathOf(folder), _realm.Folder);

    public pRoom? FindOwned(long id)
    {
        if (!Owned.TryGetValue(id, out var bytes))
            return null;
        var record = pRoom.Parser.ParseFrom(bytes);
        record.Online = Online(id);
        // Older records may say otherwise, but an owner needn't rent his own land.
        record.IsRentable = false;
        record.PermitsInventoryShopping = SellsThings(record.GameMode);
        // The form's first choice is sent as no value.
        if (!record.HasDifficulty)
            record.Difficulty = Easy;
        return record;
    }

    public IEnumerable<pRoom> AllOwned => Owned.Keys.Select(id => FindOwned(id)!);

    public pRoom Describe(RoomKind kind)
    {
        var record = new pRoom
        {
            Id = kind.Id,
            Name = kind.Name,
            ServerId = Realm.ServerId,
            GameMode = kind.Mode,
            ChunkHeight = Column.Height,
            JoinPrivilege = pMapPrivilege.All,
            EditPrivilege = pMapPrivilege.All,
            InstantBreak = pMapPrivilege.Owner,
            CopyPrivilege = pMapPrivilege.Owner,
            PvpMode = kind.Mode switch
            {
                pGameMode.Survival => pPvpMode.PvpEnabled,
                pGameMode.HideAndSeek or pGameMode.HungerGames or pGameMode.SkyWars => pPvpMode.FriendlyFire,
                _ => pPvpMode.PvpDisabled,
            },
            IsRentable = kind.Id == RoomKind.Creative,
            CollidePlayers = kind.Mode is pGameMode.Creative or pGameMode.Survival,
            IsReady = true,
            AcceptsTeleport = !kind.HasRounds,
            PermitsInventoryShopping = SellsThings(kind.Mode),
            MoveActionsIntervalMs = kind.HasRounds ? 100 : 200,
            ShowSpawnBorder = kind.Mode == pGameMode.HungerGames,
            ShopType = kind switch
            {
                { Id: RoomKind.SurvivalPro } => pShopType.ProShop,
                { Mode: pGameMode.SkyWars } => pShopType.EggWarsShop,
                _ => pShopType.GlobalShop,
            },
            Online = Online(kind.Id),
        };
        if (kind.Id == RoomKind.SurvivalPro)
            record.Difficulty = 1;
        if (kind.HasRounds)
            record.FixedPartOfDay = pPartOfDay.Day;
        return record;
    }

    public IEnumerable<pRoom> List(Account account, pListRoomsAction request)
    {
        bool IsFriends(pRoom room) => account.IsFriendOf(room.OwnerId);
        return (request.Type switch
        {
            pRoomListType.SharedRooms => RoomKind.Shared.Select(Describe),
            pRoomListType.UserRooms => AllOwned.Where(room => room.OwnerId == account.Id),
            pRoomListType.FriendsRooms => AllOwned.Where(IsFriends),
            pRoomListType.RoomsByIds => request.RoomIds.Take(MostListed).Select(FindOwned).OfType<pRoom>(),
            pRoomListType.RoomsByLikes => AllOwned.Where(IsPublic).OrderByDescending(room => room.Likes),
            pRoomListType.RoomsByOnline => AllOwned.Where(IsPublic).OrderByDescending(room => room.Online).ThenByDescending(room => room.Visits),
            _ => AllOwned.Where(IsPublic).OrderByDescending(room => room.CreatedAt),
        }).Take(MostListed);
    }

    public IEnumerable<pRoom> Search(string name) =>
        AllOwned.Where(room => IsPublic(room) && room.Name.Contains(name, StringComparison.OrdinalIgnoreCase)).Take(MostListed);

    /// <summary>Creative has no use for armour and arms, and its catalogue gives the rest away.</summary>
    private static bool SellsThings(pGameMode mode) => mode is pGameMode.Survival or pGameMode.BossBeeQueen;

    private static bool IsPublic(pRoom room) => room.JoinPrivilege == pMapPrivilege.All;

    /// <summary>Keeps a record in which only numbers have changed that nobody on the map needs.</summary>
    public void Count(pRoom record) => Owned[record.Id] = record.ToByteArray();

    public void Save(pRoom record)
    {
        // The mode may be a new one.
        record.PermitsInventoryShopping = SellsThings(record.GameMode);
        Count(record);
        Instances(record.Id).FirstOrDefault()?.Change(record);
    }

    public void Delete(long id)
    {
        Owned.Remove(id);
        _realm.Accounts.Book.FirstModes.Remove(id);
        var room = Instances(id).FirstOrDefault();
        _open.RemoveAll(open => open == room);
        _realm.Saver.Writing.Wait();
        if (_realm.Folder.IsWritable && Directory.Exists(PathOf(FolderOf(id))))
            Directory.Delete(PathOf(FolderOf(id)), recursive: true);
        room?.LeadOutAll();
    }

    /// <summary>The maps' files that have changed. The players are written into the accounts' book, to be saved in the same step.</summary>
    public IEnumerable<SavedFile> Unsaved()
    {
        foreach (var player in _open.SelectMany(room => room.Players.Values))
            player.Save();
        return _open.SelectMany(room => room.Store?.Unsaved() ?? []);
    }

    public void BreakOffRounds()
    {
        foreach (var round in _open.Select(room => room.Games).OfType<Round>())
            round.End();
    }

    public void Tick()
    {
        foreach (var room in _open.ToArray())
            room.Tick();
        _open.RemoveAll(room => room.Games.IsMiniGame && IsEmpty(room));
        if (++_ticks % CloseEvery == 0)
            CloseEmpty();
    }

    /// <summary>Closes players' maps on which nobody is, once they are saved. Each would keep its land in memory.</summary>
    public void CloseEmpty() => _open.RemoveAll(room => room.Record.HasOwnerId && IsEmpty(room) && room.Store!.Unsaved().Count == 0);

    private bool IsEmpty(Room room) => room.Players.Count == 0 && !_realm.Absences.AnyIn(room);
}

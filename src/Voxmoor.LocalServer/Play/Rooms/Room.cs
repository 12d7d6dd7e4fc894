using Google.Protobuf;
using Voxmoor.Data.Blocks;
using Voxmoor.Data.Entities;
using Voxmoor.LocalServer.Accounts;
using Voxmoor.LocalServer.Common;
using Voxmoor.LocalServer.Net;
using Voxmoor.LocalServer.Play.Blocks;
using Voxmoor.LocalServer.Play.Items;
using Voxmoor.LocalServer.Play.Life;
using Voxmoor.LocalServer.Play.Players;
using Voxmoor.LocalServer.Play.Rounds;
using Voxmoor.LocalServer.Play.Texts;
using Voxmoor.LocalServer.World;
using Voxmoor.Protocol;

namespace Voxmoor.LocalServer.Play.Rooms;

/// <summary>One map with everybody and everything on it.</summary>
internal sealed class Room
{
    private const int MostChunks = 1600;
    private const int WeatherTicks = 20 * 60 * 8;

    /// <summary>From a player's feet: fire that is nearer touches him.</summary>
    private const double FireReach = 2;

    /// <summary>Whoever comes first has most of a day before the first night.</summary>
    private const int Morning = 1500;

    private readonly PriorityQueue<Action, int> _later = new();
    private long _weatherUntil;

    public Room(Realm realm, pRoom record, IChunkSource land)
    {
        Realm = realm;
        Random = new Random(realm.Random.Next());
        Record = record;
        Land = land;
        var sky = realm.Accounts.Book.Skies.GetValueOrDefault(record.Id, new Sky(Morning, pWeatherState.Clear, WeatherTicks));
        Clock = new Clock(realm.Options.TimeOfDay ?? sky.TimeOfDay);
        (Weather, _weatherUntil) = (sky.Weather, Clock.Ticks + sky.WeatherTicks);
        Chunks = new ChunkStore(land, realm.Workers, new ChunkPos(-32, -32), new ChunkPos(31, 31));
        Edits = new Edits(this);
        Switches = new Switches(this);
        Containers = new Containers(this);
        Explosions = new Explosions(this);
        Life = new Population(this);
        Riding = new Riding(this);
        Travel = new Travel(this);
        Nature = new Nature(this);
        Circuits = new Circuits(this);
        Progress = new Progress(this);
        Games = Rules.For(this);
        Rents = new Rents(this);
        SpawnZone = new SpawnZone(this);
        Beds = new Beds(this);
        StandingRoom = new StandingRoom(this);
        Treasure = new Treasure(this);
        Foliage = new Foliage(this);
        Features = [new FestiveBlocks(this), new VideoBlocks(this), new LuckyBlocks(this), Foliage, Treasure];
        if (land is SavedLand saved)
        {
            Store = new RoomStore(this, saved, realm.Folder);
            Store.Load();
            FreeLand = record.IsRentable ? new FreeLand(this, saved) : null;
        }
    }

    public Realm Realm { get; }

    /// <summary>All chance in this room. It follows from the seed.</summary>
    public Random Random { get; }

    public pRoom Record { get; private set; }
    public IChunkSource Land { get; }
    public ChunkStore Chunks { get; }
    public Edits Edits { get; }
    public Switches Switches { get; }
    public Containers Containers { get; }
    public Explosions Explosions { get; }
    public Population Life { get; }
    public Riding Riding { get; }
    public Travel Travel { get; }
    public Nature Nature { get; }
    public Circuits Circuits { get; }
    public Progress Progress { get; }
    public Rules Games { get; }
    public Rents Rents { get; }
    public SpawnZone SpawnZone { get; }
    public Beds Beds { get; }
    public StandingRoom StandingRoom { get; }
    public Treasure Treasure { get; }
    public Foliage Foliage { get; }
    public IReadOnlyList<IMapFeature> Features { get; }

    /// <summary>Nothing on maps where all changes stay.</summary>
    public FreeLand? FreeLand { get; }

    /// <summary>Nothing for maps that begin anew with every round.</summary>
    public RoomStore? Store { get; }

    public Dictionary<long, Player> Players { get; } = [];

    public int Ticks { get; private set; }
    public Clock Clock { get; }
    public pWeatherState Weather { get; private set; }
    public Sky Sky => new(Clock.TimeOfDay, Weather, _weatherUntil - Clock.Ticks);

    public long Id => Record.Id;
    public pGameMode Mode => Record.GameMode;
    public bool IsCreative => Mode == pGameMode.Creative;
    public bool HasVitals => !IsCreative;

    /// <summary>Whether blocks leave items on the ground.</summary>
    public bool DropsItems => !IsCreative && Games.DropsItems;

    /// <summary>On the harder survival map no potion saves a dead player's things, and nobody gets up where he fell.</summary>
    public bool IsPro => Id == RoomKind.SurvivalPro;

    public bool IsDay => Record.HasFixedPartOfDay ? Record.FixedPartOfDay != pPartOfDay.Night : !Clock.IsNight;

    /// <summary>How hard mobs hit; 1 is normal.</summary>
    public double Difficulty => Record.HasDifficulty ? 0.5 + (Record.Difficulty * 0.75) : 1;

    public Place SpawnPlace => Place.At(Land.Spawn);

    public void Join(Session session)
    {
        FreeLand?.Renew();
        var player = new Player(session, this);
        Games.Joined(player);
        Enter(session, player);
        session.Send(DescribeTo(player));
    }

    /// <summary>A player whose connection was lost goes on where he stood. The list of chunks tells his client to keep its map.</summary>
    public void Rejoin(Session session, Player player)
    {
        player.Resume(session);
        Riding.Resume(player);
        // Somebody may have built there. Whoever glides still has his wings open, and a swimmer needs no more than one cell.
        var lying = BodySizes.Player with { Height = BodySizes.Player.Width };
        if (player is { TransportId: 0, Vitals.IsDead: false } && (!player.IsLying || !StandingRoom.Holds(player.Place, lying)))
            player.Place = StandingRoom.FreePlace(player.Place);
        Enter(session, player);
        var data = DescribeTo(player);
        data.SubscribedChunks.Add(player.Feed.Subscribed.DefaultIfEmpty(player.Place.Chunk).Select(Positions.ToMessage));
        session.Send(data);
        // By a step or a gesture others tell that their map is there. Who is out makes none, and can't be hurt meanwhile.
        if (player.IsOut)
            Ready(player);
        Games.Returned(player);
    }

    private void Enter(Session session, Player player)
    {
        session.Player = Players[player.Id] = player;
        Clock.Start();
        Realm.LatestClock = Clock;
        session.TellTime();
    }

    private pRoomDataEvent DescribeTo(Player player)
    {
        var self = player.ToSelf();
        (self.User, self.Music) = (Realm.People.Describe(player.Account), Games.Music);
        Progress.Write(player, self);
        return new pRoomDataEvent
        {
            Room = DescribeFor(player),
            Weather = Weather,
            Player = self,
            MinChunk = Chunks.Min.ToMessage(),
            MaxChunk = Chunks.Max.ToMessage()
        };
    }

    /// <summary>The client has built the map: from now on the player sees the others, and they see him.</summary>
    public void Ready(Player player)
    {
        if (player.IsReady)
            return;
        player.IsReady = true;
        player.IsActive = true;
        foreach (var other in Players.Values)
            Introduce(other, player);
        // Who is out is unseen. But without his name, each later word of him would make a nameless figure.
        SendToOthers(player, new pPlayerUpdatedEvent { IsNew = true, Player = player.ToOthers() });
        if (!player.IsOut)
            player.TellOthers(record => record.Gesture = HandGesture.MapJoined);
        Games.Ready(player);
        Treasure.Announce(player);
        if (Record.IsRentable)
            Rents.SendList(player);
    }

    /// <summary>Sends a player's whole record. A client forgets him with the chunk that he stands in, and when its origin moves.</summary>
    public static void Introduce(Player player, Player watcher)
    {
        if (player == watcher || !watcher.IsReady || !player.CanBeSeen)
            return;
        watcher.Send(new pPlayerUpdatedEvent { IsNew = true, Player = player.ToOthers() });
        // The record doesn't tell whether he flies, and who hovers makes no move that would.
        watcher.Send(DescribeMove(player, player.MovedAt, duration: 0));
    }

    public void Leave(Player player)
    {
        Withdraw(player);
        GiveUp(player);
    }

    /// <summary>A player who was taken off the map won't come back: his seat and his place in the game are free.</summary>
    public void GiveUp(Player player)
    {
        Riding.Dismount(player);
        Games.Left(player);
    }

    /// <summary>Takes the player off the map, but not off his mount or out of the game: he may come back.</summary>
    public void Withdraw(Player player)
    {
        player.EndTrades();
        player.Save();
        if (player.IsReady)
            player.TellOthers(record => record.Gesture = HandGesture.MapLeft);
        player.IsGone = true;
        Players.Remove(player.Id);
        SendToAll(new pPlayerRemovedEvent { UserId = player.Id });
        if (Players.Count == 0)
        {
            Clock.Stop();
            foreach (var feature in Features)
                feature.Clear();
        }
    }

    public void Tick()
    {
        Ticks++;
        Progress.Tick();
        if (Players.Count == 0)
            return;
        while (_later.TryPeek(out var action, out var due) && due <= Ticks)
        {
            _later.Dequeue();
            action();
        }
        foreach (var player in Players.Values.ToArray())
        {
            player.Feed.Pump();
            if (player.IsReady)
                player.Vitals.Tick(Ticks);
            if (Ticks % 200 == 0)
                player.TellProgress();
        }
        Life.Tick(Ticks);
        Nature.Tick(Ticks);
        Circuits.Tick();
        if (Weather == pWeatherState.Thunder && Ticks % 20 == 0)
            Lightning.TryToStrike(this);
        Games.Tick();
        if (Ticks % 20 == 0)
        {
            Rents.Tick();
            Beds.Tick();
        }
        foreach (var feature in Features)
            feature.Tick(Ticks);
        if (Ticks % 10 == 0)
            Containers.Tick();
        if (Ticks % 200 == 0)
            Chunks.Trim(MostChunks, IsNear);
        if (Clock.Ticks >= _weatherUntil && Mode is pGameMode.Survival or pGameMode.Creative)
            ChangeWeather();
    }

    /// <summary>Does something that many ticks from now, or when the next player comes. It is forgotten when the server stops.</summary>
    public void After(int ticks, Action action) => _later.Enqueue(action, Ticks + ticks);

    private void ChangeWeather() =>
        SetWeather(Weather != pWeatherState.Clear ? pWeatherState.Clear : Random.Next(4) == 0 ? pWeatherState.Thunder : pWeatherState.Precipitation);

    public void SetWeather(pWeatherState weather)
    {
        Weather = weather;
        _weatherUntil = Clock.Ticks + (Weather == pWeatherState.Clear ? WeatherTicks + Random.Next(WeatherTicks) : WeatherTicks / 3);
        SendToAll(new pRoomDataEvent { Weather = Weather });
    }

    private bool IsNear(ChunkPos chunk) => Players.Values.Any(player =>
    {
        var here = player.Place.Chunk;
        return Math.Max(Math.Abs(here.X - chunk.X), Math.Abs(here.Z - chunk.Z)) <= 16;
    });

    public pRoom ToMessage()
    {
        var record = Record.Clone();
        record.Online = Players.Count;
        return record;
    }

    /// <summary>With the place of arrival, which the map's own window lists.</summary>
    private pRoom DescribeFor(Player reader)
    {
        var record = ToMessage();
        if (IsCreative)
            record.SpawnZones.Add(new pSpawnZone { Center = SpawnPlace.Chunk.ToMessage(), Name = new Line("Game/SpawnZone").For(reader.Account) });
        return record;
    }

    /// <summary>Takes over new settings. They may close the map to some who are on it.</summary>
    public void Change(pRoom record)
    {
        // Clients play by the rules of the kind that they have joined: whoever may stay joins anew.
        if (record.GameMode != Mode)
            LeadOutAll(record);
        Record = record;
        LeadOutStrangers();
        foreach (var player in Players.Values)
            player.Send(new pRoomDataEvent { Room = DescribeFor(player) });
    }

    public pInventory? FirstInventory() => FirstItems.For(Mode);

    public bool SeesSky(Place place)
    {
        if (Chunks.Peek(place.Chunk) is not { } column)
            return false;
        var block = place.Block;
        for (var y = Math.Max(0, block.Y + 1); y < Column.Height; y++)
        {
            int id = column.Ids[Column.IndexOf(block.X & 15, y, block.Z & 15)];
            if (id != 0 && id < LightTable.Size && LightTable.Opacity[id] > 0)
                return false;
        }
        return true;
    }

    /// <summary>Something about these chunks other than their cells has changed.</summary>
    public void TellChunks(Func<ChunkPos, bool> isChanged)
    {
        foreach (var chunk in Players.Values.SelectMany(player => player.Feed.Subscribed.Where(player.Feed.Holds)).Distinct().Where(isChanged))
            SendToHolders(chunk, Describe(chunk, packed: []));
    }

    /// <param name="packed">Empty tells a client to keep the cells that it has.</param>
    public pChunkDataEvent Describe(ChunkPos chunk, byte[] packed)
    {
        var column = Chunks.ColumnAt(chunk);
        var data = new pChunkDataEvent
        {
            ChunkPosition = chunk.ToMessage(),
            PackedTdls = UnsafeByteOperations.UnsafeWrap(packed),
            BiomeId = column.BiomeId,
            // The season's textures lay snow over all land: no rain falls on it.
            Temperature = Realm.Festival.Type == pFestType.Christmas ? 0 : column.Temperature,
            CanPrecipitate = column.CanPrecipitate,
            IsSpawn = IsSpawnZone(chunk),
            IsPopular = SpawnZone.Borders(chunk),
            IsMutableByPlayers = Games.PermitsEdits,
            PermitsPvp = Record.PvpMode != pPvpMode.PvpDisabled && !SpawnZone.Contains(chunk),
            PlayersCount = Players.Values.Count(player => player.Place.Chunk == chunk),
            OpenBlockEntities = { Containers.Visible(chunk) },
        };
        if (Games.LabelOf(chunk) is { } label)
            data.Label = label;
        Rents.Describe(chunk, data);
        return data;
    }

    /// <summary>Others near by see the step; whoever loses sight of the player sees where he went.</summary>
    public void Moved(Player player, Place from, pPlayerMoveAction move, bool isJump = false)
    {
        player.Movement = move.Type;
        Riding.Follow(player, rows: isJump || move.Type == pMovementType.Riding);
        ChunkPos before = from.Chunk, after = player.Place.Chunk;
        if (after != before && Mode == pGameMode.Survival)
            Regions.Discover(player);
        foreach (var other in Players.Values)
        {
            if (other.Feed.Holds(after) && !other.Feed.Holds(before))
                Introduce(player, other);
        }
        SendWhere(
            DescribeMove(player, move.MovedAt, isJump ? 0 : Math.Clamp(move.Duration, 2, 2000)),
            other => other != player && !player.IsOut && other.IsReady && (other.Feed.Holds(after) || other.Feed.Holds(before)));
        if (!isJump)
            Games.Moved(player, from);
    }

    private static pPlayerMoveEvent DescribeMove(Player player, long time, int duration) =>
        new() { UserId = player.Id, PlayerPosition = player.Place.ToMessage(), Type = player.Movement, Time = time, Duration = duration };

    /// <summary>Where all players of a round begin at one place, they could wall each other in: it is protected, too.</summary>
    public bool IsSpawnZone(ChunkPos chunk)
    {
        var middle = SpawnPlace.Chunk;
        return SpawnZone.Contains(chunk) || (Mode == pGameMode.HungerGames && Math.Max(Math.Abs(chunk.X - middle.X), Math.Abs(chunk.Z - middle.Z)) <= 1);
    }

    /// <summary>Who may be here.</summary>
    public bool Admits(Account account) => Permits(Record.JoinPrivilege, account);

    /// <summary>Also those whose connection is lost: they can only join anew.</summary>
    /// <param name="next">What the map is now, if there still is one.</param>
    public void LeadOutAll(pRoom? next = null)
    {
        foreach (var player in Players.Values.ToArray())
            player.Session.LeadOut(next != null && Permits(next.JoinPrivilege, player.Account) ? next : null);
        Realm.Absences.EndIn(this);
    }

    /// <summary>A right to be here may end while its holder is.</summary>
    public void LeadOutStrangers()
    {
        foreach (var player in Players.Values.Where(player => !Admits(player.Account)).ToList())
            player.Session.LeadOut();
    }

    private bool Permits(pMapPrivilege privilege, Account account) => !Record.HasOwnerId || Record.OwnerId == account.Id || privilege switch
    {
        pMapPrivilege.All => true,
        pMapPrivilege.Friends => account.IsFriendOf(Record.OwnerId),
        _ => false,
    };

    /// <summary>Who may change blocks here.</summary>
    public bool MayBuild(Player player, ChunkPos chunk) =>
        Games.PermitsEdits && !IsSpawnZone(chunk) && Permits(Record.EditPrivilege, player.Account);

    /// <summary>
    /// Whether what runs, grows or explodes in one chunk may change another: not where nobody builds, and not from outside where somebody
    /// has rented.
    /// </summary>
    public bool MayReach(ChunkPos from, ChunkPos to) => !IsSpawnZone(to) && (from == to || !Rents.IsForeign(Rents.Find(from)?.Owner, to));

    /// <summary>Who may let fire and monsters loose here: on other people's land only those who may build there.</summary>
    public bool MayRavage(Player player, ChunkPos chunk) =>
        !SpawnZone.Contains(chunk) && Rents.MayBuild(player, chunk) && (!Record.HasOwnerId || MayBuild(player, chunk));

    /// <summary>Whether a player can be in a fight, here and now.</summary>
    public bool MayBeFought(Player player) =>
        HasVitals && Record.PvpMode != pPvpMode.PvpDisabled && !player.IsNewbie && !SpawnZone.Contains(player.Place);

    public bool MayFight(Player attacker, Player target) => MayBeFought(attacker) && MayBeFought(target) && Games.PermitsFight(attacker, target)
        && (Record.PvpMode == pPvpMode.FriendlyFire || !attacker.Account.IsFriendOf(target.Id));

    /// <summary>Whether what somebody threw, lit or poured out may harm a player.</summary>
    /// <param name="cause">Nobody if a monster or the land did it.</param>
    public bool MayHarm(Player? cause, Player target) =>
        cause == null ? !SpawnZone.Contains(target.Place) : cause.Id == target.Id || MayFight(cause, target);

    /// <summary>Whether fire or lava in a cell would touch nobody whom it mustn't harm.</summary>
    public bool MayBurn(Player? cause, BlockPos at) =>
        !HasVitals || Players.Values.All(player => player.Place.DistanceTo(Place.On(at)) > FireReach || MayHarm(cause, player));

    /// <summary>A player has dug out a block: what it held and what it is worth fall to the ground.</summary>
    public void Dug(Player player, BlockPos at, int id)
    {
        var (_, data) = Chunks[at];
        Edits.Remove(at, player.Id);
        player.Account.CountStats(stats =>
        {
            stats.BlocksMined++;
            if (id == Voxmoor.Data.Ids.DiamondOreId)
                stats.DiamondsMined++;
        });
        if (!DropsItems)
            return;
        foreach (var feature in Features)
            feature.Dug(player, at, id);
        if (Harvest.Suits(id, player.Hand.Item.Type))
        {
            foreach (var drop in Harvest.Of(id, data, player.Hand.Item, Random))
                Edits.Leave(at, drop);
        }
        else if (Harvest.PickaxeFor(id) is { } pickaxe)
        {
            player.Inform(new Line("Server/ToolNeeded", Line.NameOf(pickaxe)));
        }
        Progress.Count(player, pTaskType.Dig, id);
        player.Vitals.Tire(0.005);
        if (BlockKinds.Find(id) is { Hardness: > 0.15f })
            player.WearHand();
    }

    public void Built(Player player, BlockPos at, int id)
    {
        Containers.Begin(at, id);
        if (id == Voxmoor.Data.Ids.LeavesId)
            Foliage.Keep(at);
        player.Account.CountStats(stats => stats.BlocksPut++);
        Progress.Count(player, pTaskType.PutBlock, id);
        Golems.Wake(player, at);
    }

    /// <summary>Whether such a block stands where a player at this place could have reached it.</summary>
    public bool IsNear(Place place, int id) => CountNear(place, id, (int)Settings.PutDistance + 2) > 0;

    public int CountNear(Place place, int id, int reach)
    {
        var count = 0;
        for (var dx = -reach; dx <= reach; dx++)
        {
            for (var dy = -reach; dy <= reach; dy++)
            {
                for (var dz = -reach; dz <= reach; dz++)
                {
                    if (Chunks[place.Block + (dx, dy, dz)].Id == id)
                        count++;
                }
            }
        }

        return count;
    }

    public void SendToAll(IMessage message) => SendWhere(message, _ => true);

    public void SendToOthers(Player except, IMessage message) => SendWhere(message, player => player != except && player.IsReady);

    public void SendToHolders(ChunkPos chunk, IMessage message) => SendWhere(message, player => player.Feed.Holds(chunk));

    public void SendWhere(IMessage message, Func<Player, bool> isMeant)
    {
        byte[]? frame = null;
        foreach (var player in Players.Values)
        {
            if (isMeant(player))
                player.Session.Connection.Send(frame ??= Envelope.Frame(message));
        }
    }
}

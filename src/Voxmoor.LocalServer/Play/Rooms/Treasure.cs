using Voxmoor.Data;
using Voxmoor.Data.Entities;
using Voxmoor.LocalServer.Play.Items;
using Voxmoor.LocalServer.Play.Life;
using Voxmoor.LocalServer.Play.Players;
using Voxmoor.LocalServer.Play.Texts;
using Voxmoor.LocalServer.World;
using Voxmoor.Protocol;
using static Voxmoor.Model.Map.Block.BlocksDataValue;

namespace Voxmoor.LocalServer.Play.Rooms;

/// <summary>
/// Now and then a marked chest turns up on the shared survival map, and a sign post tells everybody where. Robbers guard it;
/// the first player to open it gets gems on top of what it holds.
/// </summary>
internal sealed class Treasure(Room room) : IMapFeature
{
    public const int Gems = 3;

    public static readonly IReadOnlyList<pMapEntityType> Guards = [pMapEntityType.Vindicator, pMapEntityType.Evoker];

    private const int FirstTicks = 20 * 120, PauseTicks = 20 * 60 * 8, LifeTicks = 20 * 60 * 12, SignTicks = 20 * 20;

    /// <summary>The pause after a chest that nobody went for.</summary>
    private const int LongPauseTicks = 20 * 60 * 30;

    private const double Near = 56, Far = 112, GuardsWake = 40, GuardsDistance = 7;

    /// <summary>From so far a traveller sees the robbers before they see him, if the chest isn't much higher or lower.</summary>
    private const int LookoutFrom = 17, LookoutTo = 25, LookoutSlope = 5;

    /// <summary>The players who were told of the chest, and their distance from it then.</summary>
    private readonly Dictionary<long, double> _heard = [];

    private int _due = FirstTicks;
    private bool _isGuarded;

    /// <summary>The chest, as long as nobody has opened it.</summary>
    public BlockPos? At { get; private set; }

    public void Tick(int tick)
    {
        if (tick % 20 != 0 || room.Id != RoomKind.Survival || !room.Realm.Options.HasMobs)
            return;
        if (At is not { } at)
        {
            if (tick >= _due && room.Players.Values.Where(player => player.IsReady).MinBy(_ => room.Random.Next()) is { } player)
                TryToHide(player.Place);
        }
        else if (tick >= _due || room.Chunks[at].Id != Ids.ChestId)
        {
            Clear();
        }
        else
        {
            if (!_isGuarded && room.Players.Values.Any(player => player.Place.DistanceTo(Place.On(at)) < GuardsWake))
                PostGuards(Place.On(at));
            AnnounceToAll();
        }
    }

    /// <summary>Puts the chest on natural ground a short hike from a place, if the spot that it picks is fit.</summary>
    public bool TryToHide(Place from)
    {
        var (angle, distance) = (room.Random.NextDouble() * Math.Tau, Near + (room.Random.NextDouble() * (Far - Near)));
        var sky = new Place(from.X + (Math.Sin(angle) * distance), Column.Height - 1, from.Z + (Math.Cos(angle) * distance));
        if (!room.Chunks.Contains(sky.Chunk) || room.SpawnZone.Contains(sky))
            return false;
        room.Chunks.ColumnAt(sky.Chunk);
        if (Ground.OpenSpot(room.Chunks, sky) is not { } at || Lookout(at) == null)
            return false;
        Mow(at);
        room.Edits.Set(at, Ids.ChestId, 2 | GlowingChest);
        room.Containers.Begin(at, Ids.ChestId);
        Loot.FillTreasure(room.Containers.At(at)!.Slots, (ulong)room.Random.NextInt64());
        room.Travel.Offered.Add(at);
        (At, _due, _isGuarded) = (at, room.Ticks + LifeTicks, false);
        _heard.Clear();
        AnnounceToAll();
        return true;
    }

    private void AnnounceToAll()
    {
        foreach (var player in room.Players.Values.Where(player => player.IsReady))
            Announce(player);
    }

    /// <summary>Tells a player of the chest, once. Dead players have a window open, and newcomers have no weapons.</summary>
    public void Announce(Player player)
    {
        if (At is not { } at)
        {
            TellWhoHeard(player);
            return;
        }

        if (player.Vitals.IsDead || player.IsNewbie || !_heard.TryAdd(player.Id, player.Place.DistanceTo(Place.On(at))))
            return;
        player.Send(new pTextMessageEvent
        {
            Type = pTextMessageType.SignPost,
            Body = { new Line("Server/TreasureGuarded").For(player.Account) },
            Position = Place.On(at).ToMessage(),
            DisplayTimeout = SignTicks,
        });
    }

    /// <summary>Tells a player of the chest again who died on the way there: clients forget the way when he dies.</summary>
    public void Respawned(Player player, Place diedAt)
    {
        if (At is { } at && _heard.TryGetValue(player.Id, out var start) && diedAt.DistanceTo(Place.On(at)) < Math.Max(GuardsWake, start / 2))
            _heard.Remove(player.Id);
        Announce(player);
    }

    /// <summary>Where the sign post's teleport ends: in view of the chest, and not among its robbers.</summary>
    public Place? Lookout(BlockPos chest)
    {
        for (var distance = LookoutFrom; distance <= LookoutTo; distance++)
        {
            foreach (var side in (int[])[-1, 1])
            {
                foreach (var aside in (int[])[0, 4, -4, 8, -8])
                {
                    var sky = Place.On(chest + (aside, 0, side * distance)) with { Y = Column.Height - 1 };
                    if (!room.Chunks.Contains(sky.Chunk))
                        continue;
                    room.Chunks.ColumnAt(sky.Chunk);
                    if (Ground.OpenSpot(room.Chunks, sky) is { } spot && Math.Abs(spot.Y - chest.Y) <= LookoutSlope && IsInView(chest, spot))
                        return Place.On(spot).Facing(Math.Atan2(-aside, -side * distance) * 180 / Math.PI);
                }
            }
        }

        return null;
    }

    /// <summary>A player looks into a container. From then on the treasure is an ordinary chest.</summary>
    public void Opened(Player finder, BlockPos at)
    {
        // A chest that was saved before a crash is still a treasure, though no sign post leads there.
        if (room.Id != RoomKind.Survival || room.Chunks[at] is not (Ids.ChestId, >= GlowingChest and var data))
            return;
        room.Edits.Set(at, Ids.ChestId, data & ~GlowingChest);
        // Opening the chest ends the time in which the robbers overlook a new arrival.
        finder.SparedTill = room.Ticks;
        if (at == At)
            End(at);
        Shops.Grant(finder.Session, new pMoney { Amount = Gems, Currency = pCurrency.Gems });
        foreach (var player in room.Players.Values)
            TellOfEnd(player, new Line("Server/TreasureFound", finder.Account.Nickname, Gems));
    }

    /// <summary>Takes away a chest that nobody has found, and its robbers.</summary>
    public void Clear()
    {
        if (At is not { } at)
            return;
        if (room.Chunks[at] is (Ids.ChestId, >= GlowingChest))
        {
            room.Containers.Begin(at, Ids.ChestId);
            room.Edits.Remove(at);
            foreach (var robber in room.Life.Mobs.Where(mob => mob.Post == Place.On(at)).ToList())
                room.Life.Remove(robber);
            foreach (var player in room.Players.Values)
                TellWhoHeard(player);
        }
        End(at);
    }

    /// <summary>Clients still show the way to a chest that is gone. Absent players are told when they come back.</summary>
    private void TellWhoHeard(Player player)
    {
        if (_heard.ContainsKey(player.Id))
            TellOfEnd(player, new Line("Server/TreasureGone"));
    }

    /// <summary>A sign post that leads nowhere: with it clients take back the one before.</summary>
    private void TellOfEnd(Player player, Line line)
    {
        _heard.Remove(player.Id);
        player.Send(new pTextMessageEvent { Type = pTextMessageType.SignPost, Body = { line.For(player.Account) } });
    }

    private bool IsInView(BlockPos chest, BlockPos from) =>
        Ground.Reach(room.Chunks, Place.On(from) with { Y = from.Y + 1.6 }, Place.On(chest) with { Y = chest.Y + 0.8 }, chest) == 1;

    /// <summary>High grass would hide the chest.</summary>
    private void Mow(BlockPos middle)
    {
        for (var dx = -2; dx <= 2; dx++)
        {
            for (var dy = -1; dy <= 1; dy++)
            {
                for (var dz = -2; dz <= 2; dz++)
                {
                    if (room.Chunks[middle + (dx, dy, dz)].Id is Ids.GrassId or Ids.DoublePlantsId)
                        room.Edits.Remove(middle + (dx, dy, dz));
                }
            }
        }
    }

    private void End(BlockPos at)
    {
        room.Travel.Offered.Remove(at);
        (At, _due) = (null, room.Ticks + (_isGuarded ? PauseTicks : LongPauseTicks));
    }

    private void PostGuards(Place chest)
    {
        _isGuarded = true;
        foreach (var (i, type) in Guards.Index())
        {
            var beside = chest with { X = chest.X + (GuardsDistance * ((2 * i) - 1)), Y = chest.Y + 4 };
            var place = Ground.FloorAt(room.Chunks, beside, BodySizes.Of((int)type), 0, 10) is { } floor
                ? beside with { Y = floor }
                : chest with { Y = chest.Y + 1 };
            room.Life.Add(new Mob(room, MobKind.All[type], place, level: 1) { Post = chest });
        }
    }
}

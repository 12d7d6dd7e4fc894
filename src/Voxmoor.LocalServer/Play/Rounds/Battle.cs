using Voxmoor.Data;
using Voxmoor.LocalServer.Play.Items;
using Voxmoor.LocalServer.Play.Players;
using Voxmoor.LocalServer.Play.Rooms;
using Voxmoor.LocalServer.Play.Texts;
using Voxmoor.LocalServer.World;
using Voxmoor.Protocol;

namespace Voxmoor.LocalServer.Play.Rounds;

/// <summary>A fight of all against all, with weapons from chests. A danger zone closes in on the middle, so every round ends.</summary>
internal abstract class Battle(Room room) : Elimination(room)
{
    private const string Safe = "safe", Warning = "warning", Damage = "damage";
    private const int DamagePerSecond = 1;

    private static readonly (int Item, int Count)[] Plain =
    [
        (Ids.StoneSwordId, 1), (Ids.BreadId, 3), (Ids.AppleId, 3), (Ids.LeatherHelmet, 1), (Ids.LeatherChestPlate, 1), (Ids.LeatherLeggins, 1),
        (Ids.LeatherBoots, 1), (Ids.SnowBallId, 8), (Ids.ArrowId, 8),
    ];

    private static readonly (int Item, int Count)[] Best =
    [
        (Ids.IronSwordId, 1), (Ids.BowId, 1), (Ids.ArrowId, 16), (Ids.IronHelmet, 1), (Ids.IronChestPlate, 1), (Ids.IronLeggins, 1), (Ids.IronBoots, 1),
        (Ids.GoldAppleId, 1), (Ids.EnderPearlId, 2),
    ];

    public override bool PermitsEdits => Phase == Phase.Playing;

    protected override bool HasSpectators => true;

    /// <summary>The ring of chunks around the middle that is warned first.</summary>
    protected abstract int FirstRing { get; }

    /// <summary>Chunks on this ring are warned and those beyond it hurt. Below 0 the whole map hurts.</summary>
    private int Ring => Math.Max(-1, FirstRing - (SecondsPlayed / Times.ZoneStep));

    public override string LabelOf(ChunkPos chunk) => Phase == Phase.Waiting || RingOf(chunk) < Ring ? Safe : RingOf(chunk) == Ring ? Warning : Damage;

    protected override void PlaySecond()
    {
        if (SecondsPlayed % Times.ZoneStep == 0 && SecondsPlayed / Times.ZoneStep <= FirstRing + 1)
        {
            Room.TellChunks(chunk => RingOf(chunk) - Ring is 0 or 1);
            AlertAll(new Line("Server/ZoneCloses"), "seconds_left");
        }
        // Of two who would die in the same second, chance decides which one wins.
        foreach (var player in Standing.Where(player => LabelOf(player.Place.Chunk) == Damage).Shuffle().ToList())
            player.Vitals.Hurt(DamagePerSecond, pDamageType.Zone);
    }

    protected override IEnumerable<Line> Board(Player player) => Ring < 0
        ? base.Board(player)
        : [.. base.Board(player), new Line("Server/ZoneClosesIn", OnClock(Times.ZoneStep - (SecondsPlayed % Times.ZoneStep)))];

    /// <summary>Puts a chest there, with a few things to fight with.</summary>
    protected void PutChest(BlockPos at, bool isBest)
    {
        const int things = 5, facingWest = 4;
        Room.Edits.Set(at, Ids.ChestId, facingWest);
        Room.Containers.Begin(at, Ids.ChestId);
        var slots = Room.Containers.At(at)!.Slots;
        foreach (var (item, count) in (isBest ? Best : Plain).Shuffle().Take(things))
            slots.Add(Stacks.Make(item, count), 0, slots.Size);
        slots.Changed.Clear();
    }

    /// <summary>Counted from the middle of the arena, which can be the middle of a chunk or the corner of four.</summary>
    private int RingOf(ChunkPos chunk)
    {
        var middle = Room.SpawnPlace.Block;
        return Math.Max(Math.Abs(chunk.MinX + 8 - middle.X), Math.Abs(chunk.MinZ + 8 - middle.Z)) / 16;
    }
}

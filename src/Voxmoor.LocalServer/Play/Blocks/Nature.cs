/*
 * Runs the land's own changes in two ways. Changed cells pass through Disturb and Wake into a
 * queue, from which Tick lets liquids flow, loose blocks fall and unfed fire go out. Separately,
 * every tenth tick Grow picks random cells near players and GrowAt ages whatever stands there.
 * Fertilize speeds up some of that growth on demand, and trees are drawn through LiveCanvas, which
 * guards players and their buildings. While a queued cell is handled, _cause names the player
 * behind it, so that what follows from it is put down to him too.
 */
using Voxmoor.Data;
using Voxmoor.Data.Blocks;
using Voxmoor.Data.Entities;
using Voxmoor.LocalServer.Play.Life;
using Voxmoor.LocalServer.Play.Players;
using Voxmoor.LocalServer.Play.Rooms;
using Voxmoor.LocalServer.Terrain;
using Voxmoor.LocalServer.World;
using static Voxmoor.Model.Map.Block.BlocksDataValue;

namespace Voxmoor.LocalServer.Play.Blocks;

/// <summary>What the land does by itself: water runs, sand falls, things grow.</summary>
internal sealed class Nature(Room room)
{
    /// <summary>
    /// UpdatesPerTick caps the work of one tick; cells beyond it stay queued and are taken up in
    /// the next.
    /// </summary>
    private const int WaterTicks = 5, LavaTicks = 20, UpdatesPerTick = 250;
    private const int GrowEvery = 10, GrowTries = 100, GrowReach = 3;
    private const int WetSoil = 7, WaterReach = 4;
    private const int RoomForTree = 5;

    /// <summary>
    /// Holds the same cells as _queued: Wake adds to both and Tick removes from both. If they
    /// drifted apart, a cell could wait twice or never be woken again.
    /// </summary>
    private readonly PriorityQueue<BlockPos, int> _waiting = new();
    private readonly Liquids _liquids = new(room);

    /// <summary>The cells that wait, each with the player who set it going.</summary>
    private readonly Dictionary<BlockPos, Player?> _queued = [];

    /// <summary>Who set going what happens now.</summary>
    private Player? _cause;

    /// <summary>A cell has changed: whatever rests on it, flows beside it or could flow there must look around.</summary>
    public void Disturb(BlockPos at, (int Id, int Data) before, long userId)
    {
        // When the id belongs to nobody in the room, the change counts as a consequence of the
        // cell being handled now, if there is one.
        var cause = room.Players.GetValueOrDefault(userId) ?? _cause;
        // Snow may have come or gone in this cell, which shows on the grass below.
        MatchGrassToSnow(at.Down);
        Wake(at, cause);
        // What waited here until now may have been another's.
        if (_queued.ContainsKey(at))
            _queued[at] = cause;
        foreach (var side in BlockPos.Sides)
            Wake(at + side, cause);
        // Liquids look for a drop several cells away, so waking the direct neighbours alone would
        // miss some that should now turn.
        foreach (var liquid in _liquids.Concerned(at, before))
            Wake(liquid, cause);
    }

    /// <summary>Grass under snow has white sides.</summary>
    private void MatchGrassToSnow(BlockPos at)
    {
        var isSnowy = room.Chunks[at.Up].Id is Ids.SnowId or Ids.SnowBlockId;
        // Writes only when the grass's look and the snow above disagree.
        if (room.Chunks[at] is { Id: Ids.DirtWithGrassId } grass && grass.Data == SnowyGrass != isSnowy)
            room.Edits.Set(at, Ids.DirtWithGrassId, isSnowy ? SnowyGrass : 0);
    }

    /// <summary>Has a cell look around soon, if it can run, fall or go out.</summary>
    public void Wake(BlockPos at, Player? cause = null)
    {
        var id = room.Chunks[at].Id;
        // A cell that waits already keeps its first due tick and cause. Lava is tested before
        // fluids in general, or it would run at water's pace; sand and fire wait 2 ticks.
        if ((Cells.IsFluid(id) || FallingBlock.IsLoose(id) || id == Ids.FireId) && _queued.TryAdd(at, cause))
            _waiting.Enqueue(at, room.Ticks + (Cells.IsLava(id) ? LavaTicks : Cells.IsFluid(id) ? WaterTicks : 2));
    }

    public void Tick(int tick)
    {
        for (var i = 0; i < UpdatesPerTick && _waiting.TryPeek(out var at, out var due) && due <= tick; i++)
        {
            _waiting.Dequeue();
            // Leaves the queue before it is handled, so that its own changes can wake it again.
            // This also sets _cause for everything done below.
            _queued.Remove(at, out _cause);
            // Read now, not when queued: the block may have been replaced since, and then perhaps
            // nothing applies.
            var (id, data) = room.Chunks[at];
            if (Cells.IsFluid(id))
                _liquids.Flow(at, id, data, _cause);
            else if (id == Ids.FireId && !HasFuel(at))
                room.Edits.Remove(at);
            else if (FallingBlock.IsLoose(id) && at.Y > 0 && Cells.IsReplaceable(room.Chunks[at.Down].Id))
                Fall(at, id, data);
        }
        // Growth below and edits between ticks must not be blamed on the last cell's player.
        _cause = null;
        if (tick % GrowEvery == 0 && room.Realm.Options.HasGrowth)
            Grow();
    }

    private void Fall(BlockPos at, int id, int data)
    {
        room.Edits.Remove(at);
        room.Life.Add(new FallingBlock(room, Place.On(at), id, data, _cause));
    }

    /// <summary>Fire stands on firm ground or clings to something that burns. Clients draw no other.</summary>
    private bool HasFuel(BlockPos fire) => BlockKinds.Find(room.Chunks[fire.Down].Id) is { Shape: BlockShape.Cube, Material.IsOpaque: true }
        || Array.Exists(BlockPos.Sides, side => BlockKinds.Find(room.Chunks[fire + side].Id) is { Material.CanBurn: true });

    private void Grow()
    {
        // A set, so that chunks near several players get their tries only once. Each player brings
        // a square of 7 by 7 chunks.
        var chunks = new HashSet<ChunkPos>();
        foreach (var player in room.Players.Values)
        {
            var here = player.Place.Chunk;
            for (var dx = -GrowReach; dx <= GrowReach; dx++)
            {
                for (var dz = -GrowReach; dz <= GrowReach; dz++)
                    chunks.Add(new ChunkPos(here.X + dx, here.Z + dz));
            }
        }
        foreach (var chunk in chunks)
        {
            // Growth passes over chunks for which Peek has no column.
            if (room.Chunks.Peek(chunk) is not { } column)
                continue;
            for (var i = 0; i < GrowTries; i++)
            {
                var index = room.Random.Next(Column.CellCount);
                if (column.Ids[index] is > 1 and var id)
                    GrowAt(BlockPos.Of(chunk, index), id, column.Data[index]);
            }
        }
    }

    private void GrowAt(BlockPos at, int id, int data)
    {
        // The order of cases matters: stems below 7 ripen in the first one, and only at 7 do they
        // reach the next, where they bear fruit.
        switch (id)
        {
            case Ids.CropsBlockId or Ids.CarrotBlockId or Ids.PotatoBlockId or Ids.PumpkinStemId or Ids.MelonStemId when data < 7:
            case Ids.BeetrootStemId when data < 3:
                // Wet farmland doubles the chance per try, from one in six to one in three.
                var isWet = room.Chunks[at.Down] is (Ids.FarmlandId, > 0);
                if (room.Random.Next(isWet ? 3 : 6) == 0)
                    room.Edits.Set(at, id, data + 1);
                break;
            case Ids.PumpkinStemId or Ids.MelonStemId:
                // Only one random side is tried each time; if it is taken or lacks soil, the stem
                // waits for another try.
                var beside = at + BlockPos.Flat[room.Random.Next(4)];
                if (room.Chunks[beside].Id == 0 && room.Chunks[beside.Down].Id is Ids.DirtId or Ids.DirtWithGrassId or Ids.FarmlandId
                    && room.MayReach(at.Chunk, beside.Chunk))
                {
                    room.Edits.Set(beside, id == Ids.PumpkinStemId ? Ids.PumpkinId : Ids.MelonBlockId);
                }
                break;
            case Ids.SaplingId when room.Random.Next(7) == 0 && HasRoomForTree(at):
                GrowTree(at, data);
                break;
            case Ids.BambooId when room.Chunks[at.Up].Id == 0:
                Bamboo.Grow(room, at);
                break;
            // Soil is either fully wet or dry, without steps between, and is written only when
            // that changes.
            case Ids.FarmlandId when (IsNearWater(at) ? WetSoil : 0) is var wetness && wetness != data:
                room.Edits.Set(at, id, wetness);
                break;
            case Ids.SugarCaneBlockId or Ids.CactusId when room.Random.Next(5) == 0:
                // A cell with two of its kind below doesn't grow, so a plant stops at three high.
                if (at.Y < 120 && room.Chunks[at.Up].Id == 0 && !(room.Chunks[at.Down].Id == id && room.Chunks[at.Down.Down].Id == id))
                    room.Edits.Set(at.Up, id);
                break;
            case Ids.DirtWithGrassId when Cells.KeepsLightOut(room.Chunks[at.Up].Id):
                room.Edits.Set(at, Ids.DirtId);
                break;
            case Ids.DirtId when data == 0 && room.Chunks[at.Up].Id == 0 && IsBesideGrass(at):
                room.Edits.Set(at, Ids.DirtWithGrassId);
                break;
            // Fire goes out when a random try hits it, even if it still has fuel.
            case Ids.FireId:
                room.Edits.Remove(at);
                break;
        }
    }

    /// <summary>On a slope the meadow goes on one block higher or lower.</summary>
    private bool IsBesideGrass(BlockPos soil) => BlockPos.Flat.Any(side =>
        Enumerable.Range(-1, 3).Any(step => room.Chunks[soil + side + (0, step, 0)].Id == Ids.DirtWithGrassId));

    private bool IsNearWater(BlockPos soil)
    {
        for (var dx = -WaterReach; dx <= WaterReach; dx++)
        {
            for (var dz = -WaterReach; dz <= WaterReach; dz++)
            {
                // Looks only at the soil's own height, in a square of 9 by 9 cells.
                if (Cells.IsWater(room.Chunks[soil + (dx, 0, dz)].Id))
                    return true;
            }
        }

        return false;
    }

    private bool HasRoomForTree(BlockPos sapling)
    {
        // Asks the same canvas that will draw the tree, so natural leaves don't hinder it, but a
        // player standing above the sapling does. The sapling's own cell isn't tested.
        var canvas = new LiveCanvas(room, sapling.Chunk);
        return Enumerable.Range(1, RoomForTree).All(height => canvas.IsFree(sapling + (0, height, 0)));
    }

    public void GrowTree(BlockPos at, int data)
    {
        // The low three bits choose the kind, whatever is set above them: data 10 gives 2, a
        // birch.
        var kind = (data & 7) switch
        {
            1 => TreeKind.Spruce,
            2 => TreeKind.Birch,
            3 => TreeKind.Jungle,
            4 => TreeKind.Acacia,
            5 => TreeKind.DarkOak,
            6 => TreeKind.Crimson,
            7 => TreeKind.Warped,
            _ => TreeKind.Oak,
        };
        // The sapling goes first, so that it can't stand in the way when the canvas checks its
        // cell.
        room.Edits.Remove(at);
        Trees.Draw(new LiveCanvas(room, at.Chunk), kind, at.X, at.Y, at.Z, new SeededRandom((ulong)room.Random.NextInt64()));
    }

    /// <summary>Ages a plant at once; false when the meal would be wasted.</summary>
    public bool Fertilize(BlockPos at, int id, int data)
    {
        switch (id)
        {
            case Ids.CropsBlockId or Ids.CarrotBlockId or Ids.PotatoBlockId or Ids.PumpkinStemId or Ids.MelonStemId when data < 7:
                // Adds 2 to 4 stages but stops at 7, the ripe stage: 5 + 4 still gives 7.
                room.Edits.Set(at, id, Math.Min(7, data + room.Random.Next(2, 5)));
                return true;
            case Ids.BeetrootStemId when data < 3:
                room.Edits.Set(at, id, data + 1);
                return true;
            case Ids.SaplingId when HasRoomForTree(at):
                // The tree comes in one of three tries, but the meal counts as used each time.
                if (room.Random.Next(3) == 0)
                    GrowTree(at, data);
                return true;
            case Ids.DirtWithGrassId:
                var hasGrown = false;
                for (var i = 0; i < 24; i++)
                {
                    // Throws land within 3 cells each way, one above the fertilized block's
                    // height, so higher or lower ground gets nothing.
                    var near = at + (room.Random.Next(-3, 4), 1, room.Random.Next(-3, 4));
                    if (room.Chunks[near].Id == 0 && room.Chunks[near.Down].Id == Ids.DirtWithGrassId && room.MayReach(at.Chunk, near.Chunk))
                    {
                        room.Edits.Set(near, room.Random.Next(5) == 0 ? Ids.FlowersId : Ids.GrassId, room.Random.Next(5) == 0 ? 0 : 1);
                        hasGrown = true;
                    }
                }
                return hasGrown;
            // The upper half needs the cell above, so the grass stays short if that is taken.
            case Ids.GrassId when room.Chunks[at.Up].Id == 0:
                room.Edits.Put(at, Ids.DoublePlantsId, data == 2 ? 3 : 2, 0);
                return true;
            case Ids.BambooId:
                return Bamboo.Grow(room, at);
            case Ids.SugarCaneBlockId when room.Chunks[at.Up].Id == 0:
                room.Edits.Set(at.Up, id);
                return true;
            default:
                return false;
        }
    }

    /// <summary>A tree that grows among players and what they have built takes only the place that is left.</summary>
    private sealed class LiveCanvas(Room room, ChunkPos root) : ICanvas
    {
        public int this[int x, int y, int z] => room.Chunks[new BlockPos(x, y, z)].Id;

        public void Set(int x, int y, int z, int id, int data = 0)
        {
            var at = new BlockPos(x, y, z);
            // Dirt may replace even a firm block within reach; everything else needs a free cell
            // and is otherwise silently left out.
            if (!IsFree(at) && (id != Ids.DirtId || !room.MayReach(root, at.Chunk)))
                return;
            // Vines that grow over those of a felled tree take nothing away.
            if (room.Chunks[at].Id is var there && there != id && Cells.IsReplaceable(there))
                room.Edits.Break([at]);
            room.Edits.Set(at, id, data);
        }

        public bool IsFree(BlockPos at)
        {
            var (id, data) = room.Chunks[at];
            // Free means within reach of the root's chunk, holding natural leaves or something
            // replaceable, and touched by no player's body. Leaves that players have put count as
            // building and stay.
            return room.MayReach(root, at.Chunk) && (id == Ids.LeavesId ? (data & ChunkPacker.PutLeaf) == 0 : Cells.IsReplaceable(id))
                && !room.Players.Values.Any(player => Box.Of(player.Place, BodySizes.Player).Overlaps(new Box(at.X, at.Y, at.Z, at.X + 1, at.Y + 1, at.Z + 1)));
        }
    }
}

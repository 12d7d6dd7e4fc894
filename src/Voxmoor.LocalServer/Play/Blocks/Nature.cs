using Voxmoor.Data;
using Voxmoor.LocalServer.Play.Life;
using Voxmoor.LocalServer.Play.Rooms;
using Voxmoor.LocalServer.Terrain;
using Voxmoor.LocalServer.World;

namespace Voxmoor.LocalServer.Play.Blocks;

/// <summary>What the land does by itself: water runs, sand falls, things grow.</summary>
internal sealed class Nature(Room room)
{
    private const int WaterTicks = 5, LavaTicks = 20, UpdatesPerTick = 250;
    private const int GrowEvery = 10, GrowTries = 100, GrowReach = 3;
    private const int WetSoil = 7, WaterReach = 4;

    private readonly PriorityQueue<BlockPos, int> _waiting = new();
    private readonly HashSet<BlockPos> _queued = [];

    /// <summary>A cell has changed: whatever rests on it or flows beside it must look around.</summary>
    public void Disturb(BlockPos at)
    {
        MatchGrassToSnow(at.Down);
        Wake(at);
        Wake(at.Up);
        foreach (var side in BlockPos.Flat)
            Wake(at + side);
    }

    /// <summary>Grass under snow has white sides.</summary>
    private void MatchGrassToSnow(BlockPos at)
    {
        var isSnowy = room.Chunks[at.Up].Id is Ids.SnowId or Ids.SnowBlockId;
        if (room.Chunks[at] is { Id: Ids.DirtWithGrassId } grass && grass.Data == 1 != isSnowy)
            room.Edits.Set(at, Ids.DirtWithGrassId, isSnowy ? 1 : 0);
    }

    /// <summary>Has a cell look around soon, if it can run or fall.</summary>
    public void Wake(BlockPos at)
    {
        var id = room.Chunks[at].Id;
        if ((Cells.IsFluid(id) || FallingBlock.IsLoose(id)) && _queued.Add(at))
            _waiting.Enqueue(at, room.Ticks + (Cells.IsLava(id) ? LavaTicks : Cells.IsFluid(id) ? WaterTicks : 2));
    }

    public void Tick(int tick)
    {
        for (var i = 0; i < UpdatesPerTick && _waiting.TryPeek(out var at, out var due) && due <= tick; i++)
        {
            _waiting.Dequeue();
            _queued.Remove(at);
            var (id, data) = room.Chunks[at];
            if (Cells.IsFluid(id))
                Flow(at, id, data);
            else if (FallingBlock.IsLoose(id) && at.Y > 0 && Cells.IsReplaceable(room.Chunks[at.Down].Id))
                Fall(at, id, data);
        }
        if (tick % GrowEvery == 0 && room.Realm.Options.HasGrowth)
            Grow();
    }

    private void Fall(BlockPos at, int id, int data)
    {
        room.Edits.Remove(at);
        room.Life.Add(new FallingBlock(room, Place.On(at), id, data));
    }

    private void Flow(BlockPos at, int id, int data)
    {
        var isWater = Cells.IsWater(id);
        var running = isWater ? Ids.WaterId : Ids.LavaId;
        if (data != 0)
        {
            var level = LevelAt(at, isWater);
            if (level != data)
            {
                // What has lost its feed dries up at once. Sinking by steps, neighbours would keep each other wet in turns.
                var dries = level < 0 || (level > data && level != 8) || data >= 8;
                room.Edits.Set(at, dries ? 0 : running, dries ? 0 : level);
                return;
            }
        }
        if (at.Y > 0 && TryEnter(at.Down, running, 8, isWater))
            return;
        var below = room.Chunks[at.Down].Id;
        if (Cells.IsFluid(below) && data >= 8)
            return;
        var next = (data >= 8 ? 0 : data) + (isWater ? 1 : 2);
        if (next > 7 || (data != 0 && Cells.IsReplaceable(below) && !Cells.IsFluid(below)))
            return;
        foreach (var side in BlockPos.Flat)
            TryEnter(at + side, running, next, isWater);
    }

    /// <summary>The level that running water keeps from its neighbours; −1 when nothing feeds it, 0 between two springs.</summary>
    private int LevelAt(BlockPos at, bool isWater)
    {
        if (IsSame(room.Chunks[at.Up].Id, isWater))
            return 8;
        int best = 99, springs = 0;
        foreach (var side in BlockPos.Flat)
        {
            var (id, data) = room.Chunks[at + side];
            if (!IsSame(id, isWater))
                continue;
            if (data == 0)
                springs++;
            best = Math.Min(best, data >= 8 ? 0 : data);
        }
        if (isWater && springs >= 2 && !Cells.IsReplaceable(room.Chunks[at.Down].Id))
            return 0;
        var level = best + (isWater ? 1 : 2);
        return level > 7 ? -1 : level;
    }

    private static bool IsSame(int id, bool isWater) => isWater ? Cells.IsWater(id) : Cells.IsLava(id);

    private bool TryEnter(BlockPos to, int running, int level, bool isWater)
    {
        if (room.Chunks.Peek(to.Chunk) == null || room.SpawnZone.Contains(to.Chunk))
            return false;
        var (id, data) = room.Chunks[to];
        if (Cells.IsFluid(id))
        {
            if (IsSame(id, isWater))
            {
                if (data == 0 || data >= 8 || level >= data || level == 8)
                    return false;
                room.Edits.Set(to, running, level);
                return true;
            }
            // Fire and water make stone.
            room.Edits.Set(to, Cells.IsLava(id) && data == 0 ? Ids.ObsidianId : Ids.CobbleId);
            return true;
        }
        if (!Cells.IsReplaceable(id)
            && !(Cells.IsOpen(id) && id != 0 && !Halves.IsDoor(id) && id is not (Ids.LadderId or Ids.SignId or Ids.WallSignId or Ids.NetherPortalId)))
        {
            return false;
        }

        room.Edits.Set(to, running, level);
        return true;
    }

    private void Grow()
    {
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
        switch (id)
        {
            case Ids.CropsBlockId or Ids.CarrotBlockId or Ids.PotatoBlockId or Ids.PumpkinStemId or Ids.MelonStemId when data < 7:
            case Ids.BeetrootStemId when data < 3:
                var isWet = room.Chunks[at.Down] is (Ids.FarmlandId, > 0);
                if (room.Random.Next(isWet ? 3 : 6) == 0)
                    room.Edits.Set(at, id, data + 1);
                break;
            case Ids.PumpkinStemId or Ids.MelonStemId:
                var beside = at + BlockPos.Flat[room.Random.Next(4)];
                if (room.Chunks[beside].Id == 0 && room.Chunks[beside.Down].Id is Ids.DirtId or Ids.DirtWithGrassId or Ids.FarmlandId)
                    room.Edits.Set(beside, id == Ids.PumpkinStemId ? Ids.PumpkinId : Ids.MelonBlockId);
                break;
            case Ids.SaplingId when room.Random.Next(7) == 0:
                GrowTree(at, data);
                break;
            case Ids.BambooId when room.Chunks[at.Up].Id == 0:
                Bamboo.Grow(room, at);
                break;
            case Ids.FarmlandId when (IsNearWater(at) ? WetSoil : 0) is var wetness && wetness != data:
                room.Edits.Set(at, id, wetness);
                break;
            case Ids.SugarCaneBlockId or Ids.CactusId when room.Random.Next(5) == 0:
                if (at.Y < 120 && room.Chunks[at.Up].Id == 0 && !(room.Chunks[at.Down].Id == id && room.Chunks[at.Down.Down].Id == id))
                    room.Edits.Set(at.Up, id);
                break;
            case Ids.DirtWithGrassId when Cells.KeepsLightOut(room.Chunks[at.Up].Id):
                room.Edits.Set(at, Ids.DirtId);
                break;
            case Ids.DirtId when data == 0 && room.Chunks[at.Up].Id == 0 && BlockPos.Flat.Any(side => room.Chunks[at + side].Id == Ids.DirtWithGrassId):
                room.Edits.Set(at, Ids.DirtWithGrassId);
                break;
            case Ids.FireId:
                room.Edits.Remove(at);
                break;
        }
    }

    private bool IsNearWater(BlockPos soil)
    {
        for (var dx = -WaterReach; dx <= WaterReach; dx++)
        {
            for (var dz = -WaterReach; dz <= WaterReach; dz++)
            {
                if (Cells.IsWater(room.Chunks[soil + (dx, 0, dz)].Id))
                    return true;
            }
        }

        return false;
    }

    public void GrowTree(BlockPos at, int data)
    {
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
        room.Edits.Remove(at);
        Trees.Draw(new LiveCanvas(room), kind, at.X, at.Y, at.Z, new SeededRandom((ulong)room.Random.NextInt64()));
    }

    /// <summary>Ages a plant at once; false when the meal would be wasted.</summary>
    public bool Fertilize(BlockPos at, int id, int data)
    {
        switch (id)
        {
            case Ids.CropsBlockId or Ids.CarrotBlockId or Ids.PotatoBlockId or Ids.PumpkinStemId or Ids.MelonStemId when data < 7:
                room.Edits.Set(at, id, Math.Min(7, data + room.Random.Next(2, 5)));
                return true;
            case Ids.BeetrootStemId when data < 3:
                room.Edits.Set(at, id, data + 1);
                return true;
            case Ids.SaplingId:
                if (room.Random.Next(3) == 0)
                    GrowTree(at, data);
                return true;
            case Ids.DirtWithGrassId:
                for (var i = 0; i < 24; i++)
                {
                    var near = at + (room.Random.Next(-3, 4), 1, room.Random.Next(-3, 4));
                    if (room.Chunks[near].Id == 0 && room.Chunks[near.Down].Id == Ids.DirtWithGrassId)
                        room.Edits.Set(near, room.Random.Next(5) == 0 ? Ids.FlowersId : Ids.GrassId, room.Random.Next(5) == 0 ? 0 : 1);
                }
                return true;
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

    private sealed class LiveCanvas(Room room) : ICanvas
    {
        public int this[int x, int y, int z] => room.Chunks[new BlockPos(x, y, z)].Id;

        public void Set(int x, int y, int z, int id, int data = 0) => room.Edits.Set(new BlockPos(x, y, z), id, data);
    }
}

using Voxmoor.Data;
using Voxmoor.LocalServer.Play.Players;
using Voxmoor.LocalServer.Play.Rooms;
using Voxmoor.LocalServer.World;
using static Voxmoor.Model.Map.Block.BlocksDataValue;

namespace Voxmoor.LocalServer.Play.Blocks;

/// <summary>
/// How water and lava run. A spring, level 0, spreads over anything; what runs from it gets thinner up to level 7, falls where it can, and
/// spreads on firm ground only. So one spring never wets more than a brook.
/// </summary>
internal sealed class Liquids(Room room)
{
    private const int Thinnest = 7;

    /// <summary>A bit for each of the four sides.</summary>
    private const int AllWays = 15;

    private const int Reach = 7, Width = (2 * Reach) + 1;

    /// <summary>For the cells around the start of a search, how far each is and, as bits, through which sides of the start one gets there.</summary>
    private readonly (int Steps, int Sides)[] _found = new (int, int)[Width * Width];

    private readonly Queue<BlockPos> _open = [];

    public void Flow(BlockPos at, int id, int data, Player? cause)
    {
        var isWater = Cells.IsWater(id);
        if (data != 0 && LevelAt(at, isWater) is var level && level != data)
        {
            // What has lost its feed dries up at once. Sinking by steps, neighbours would keep each other wet in turns.
            var stays = level is 0 or FallingLiquid || (level > 0 && level < data && data < FallingLiquid);
            room.Edits.Set(at, stays ? Running(isWater) : 0, stays ? level : 0);
            return;
        }
        if (at.Y > 0 && TryEnter(at, at.Down, FallingLiquid, isWater, cause))
            return;
        if (data != 0 && !IsFirm(at.Down))
            return;
        var next = Thinner(data, isWater);
        var ways = next > Thinnest ? 0 : Ways(at, next, isWater);
        // A brook that parted at every step of a slope would cover the hillside.
        if (data != 0 && ways != AllWays)
            ways &= -ways;
        for (var side = 0; side < 4; side++)
        {
            var to = at + BlockPos.Flat[side];
            if ((ways & (1 << side)) != 0 || IsOther(room.Chunks[to].Id, isWater))
                TryEnter(at, to, next, isWater, cause);
        }
    }

    /// <summary>The level that running water keeps from its neighbours; −1 when nothing feeds it, 0 between two springs.</summary>
    private int LevelAt(BlockPos at, bool isWater)
    {
        int best = 99, springs = 0;
        foreach (var side in BlockPos.Flat)
        {
            var (id, data) = room.Chunks[at + side];
            if (!IsSame(id, isWater))
                continue;
            if (data == 0)
                springs++;
            best = Math.Min(best, Thinner(data, isWater));
        }
        if (isWater && springs >= 2 && (IsFirm(at.Down) || room.Chunks[at.Down] is (Ids.WaterId or Ids.StillWaterId, 0)))
            return 0;
        if (IsSame(room.Chunks[at.Up].Id, isWater))
            return FallingLiquid;
        return best > Thinnest ? -1 : best;
    }

    /// <summary>The liquids near a changed cell that may look for a drop through it, or find one there.</summary>
    public IEnumerable<BlockPos> Concerned(BlockPos changed, (int Id, int Data) before)
    {
        var now = room.Chunks[changed];
        bool concernsWater = RoleOf(now, true) != RoleOf(before, true), concernsLava = RoleOf(now, false) != RoleOf(before, false);
        if (!concernsWater && !concernsLava)
            yield break;
        for (var dx = -Reach; dx <= Reach; dx++)
        {
            var rest = Reach - Math.Abs(dx);
            for (var dz = -rest; dz <= rest; dz++)
            {
                var at = changed + (dx, 0, dz);
                if (room.Chunks.Peek(at.Chunk) is not { } column)
                    continue;
                // To those one level higher it was the floor.
                for (; at.Y <= changed.Y + 1 && at.Y < Column.Height; at = at.Up)
                {
                    int id = column.Ids[at.Index];
                    if (Cells.IsWater(id) ? concernsWater : concernsLava && Cells.IsLava(id))
                        yield return at;
                }
            }
        }
    }

    /// <summary>The sides, as bits, on the shortest ways to a drop that the liquid can still reach; all four when there is none.</summary>
    private int Ways(BlockPos at, int level, bool isWater)
    {
        if (!Array.Exists(BlockPos.Flat, side => CanEnter(at, at + side, level, isWater)))
            return 0;
        // A search costs time, and most have no choice.
        var open = 0;
        for (var side = 0; side < 4; side++)
            open |= CanPass(at, at + BlockPos.Flat[side], isWater) ? 1 << side : 0;
        if (int.PopCount(open) < 2)
            return open;
        Array.Clear(_found);
        _open.Clear();
        _open.Enqueue(at);
        var (ways, most) = (0, isWater ? Thinnest - level + 1 : (Thinnest - level + 2) / 2);
        while (_open.TryDequeue(out var from))
        {
            var (steps, sides) = _found[Index(from)];
            if (steps > most)
                break;
            if (from != at && !IsFirm(from.Down))
                (ways, most) = (ways | sides, steps);
            for (var side = 0; side < 4 && steps < most; side++)
            {
                var to = from + BlockPos.Flat[side];
                ref var there = ref _found[Index(to)];
                if (there.Steps == 0 && to != at && CanPass(from, to, isWater))
                {
                    there.Steps = steps + 1;
                    _open.Enqueue(to);
                }
                if (there.Steps == steps + 1)
                    there.Sides |= from == at ? 1 << side : sides;
            }
        }
        return ways == 0 ? AllWays : ways;

        int Index(BlockPos cell) => ((cell.X - at.X + Reach) * Width) + cell.Z - at.Z + Reach;
    }

    private bool TryEnter(BlockPos from, BlockPos to, int level, bool isWater, Player? cause)
    {
        if (!CanEnter(from, to, level, isWater))
            return false;
        var (id, data) = room.Chunks[to];
        if (IsOther(id, isWater))
        {
            // Fire and water make stone.
            room.Edits.Set(to, Cells.IsLava(id) && data == 0 ? Ids.ObsidianId : Ids.CobbleId);
            return true;
        }
        if (!isWater && !room.MayBurn(cause, to))
        {
            // It runs on once he has gone.
            room.Nature.Wake(from, cause);
            return true;
        }
        if (id != 0 && !Cells.IsFluid(id))
            room.Edits.Break([to]);
        room.Edits.Set(to, Running(isWater), level);
        return true;
    }

    /// <summary>Whether the liquid would change the cell.</summary>
    private bool CanEnter(BlockPos from, BlockPos to, int level, bool isWater)
    {
        var (id, data) = room.Chunks[to];
        return IsSame(id, isWater) ? level < data && data < FallingLiquid : !IsFirm(id) && IsOpenLand(from, to);
    }

    /// <summary>Whether the liquid could run through the cell, or does.</summary>
    private bool CanPass(BlockPos from, BlockPos to, bool isWater) => RoleOf(room.Chunks[to], isWater).IsWay && IsOpenLand(from, to);

    /// <summary>What a cell is to a liquid that looks for a drop.</summary>
    private static (bool IsFloor, bool IsWay) RoleOf((int Id, int Data) cell, bool isWater) =>
        IsFirm(cell.Id) ? (true, false) : (false, IsSame(cell.Id, isWater) ? cell.Data != 0 : !IsOther(cell.Id, isWater));

    private bool IsOpenLand(BlockPos from, BlockPos to) =>
        (from.Chunk == to.Chunk || room.Chunks.Peek(to.Chunk) != null) && room.MayReach(from.Chunk, to.Chunk);

    private bool IsFirm(BlockPos at) => IsFirm(room.Chunks[at].Id);

    /// <summary>Carries liquids. All else they fill or wash away.</summary>
    private static bool IsFirm(int id) => !Cells.IsReplaceable(id)
        && (!Cells.IsOpen(id) || Halves.IsDoor(id) || id is Ids.LadderId or Ids.SignId or Ids.WallSignId or Ids.NetherPortalId);

    private static int Thinner(int level, bool isWater) => (level >= FallingLiquid ? 0 : level) + (isWater ? 1 : 2);

    private static int Running(bool isWater) => isWater ? Ids.WaterId : Ids.LavaId;

    private static bool IsOther(int id, bool isWater) => IsSame(id, !isWater);

    private static bool IsSame(int id, bool isWater) => isWater ? Cells.IsWater(id) : Cells.IsLava(id);
}

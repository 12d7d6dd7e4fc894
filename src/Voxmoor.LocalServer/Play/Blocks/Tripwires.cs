using Voxmoor.Data;
using Voxmoor.Data.Blocks;
using Voxmoor.LocalServer.Play.Rooms;
using Voxmoor.LocalServer.World;
using static Voxmoor.Model.Map.Block.BlocksDataValue;

namespace Voxmoor.LocalServer.Play.Blocks;

/// <summary>A string between two hooks that face each other pulls both tight, and fires both while somebody stands in it.</summary>
internal static class Tripwires
{
    private const int LongestString = 40;

    /// <summary>Brings the hooks up to date whose string runs, or ran, through a cell.</summary>
    public static void Update(Room room, BlockPos changed)
    {
        UpdateHook(room, changed);
        foreach (var way in BlockPos.Flat)
            UpdateHook(room, Follow(room, changed, way).End);
    }

    private static void UpdateHook(Room room, BlockPos at)
    {
        var (id, data) = room.Chunks[at];
        if (id != Ids.TripwireHookId)
            return;
        // The string leads away from the wall that carries the hook.
        var side = data & 3;
        var (end, length, isTripped) = Follow(room, at, BlockDirections.StepOf(id, side ^ 2));
        var isAttached = length > 0 && room.Chunks[end] is { Id: Ids.TripwireHookId } other && (other.Data & 3) == (side ^ 2);
        var value = !isAttached ? side : side | HookAttached | (isTripped ? HookPowered : 0);
        if (value != data)
            room.Edits.Set(at, id, value);
    }

    /// <summary>The first cell behind the string that begins beside a cell.</summary>
    private static (BlockPos End, int Length, bool IsTripped) Follow(Room room, BlockPos from, (int X, int Y, int Z) way)
    {
        var (at, length, isTripped) = (from + way, 0, false);
        for (; length < LongestString && room.Chunks[at] is { Id: Ids.TripwireId } wire; length++, at += way)
            isTripped |= (wire.Data & Trodden) != 0;
        return (at, length, isTripped);
    }
}

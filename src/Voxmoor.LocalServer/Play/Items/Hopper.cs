/*
 * Moves items on each Tick, first out through the spout and then in from above, so what comes in
 * stays at least until the next Tick. An openable container above is the only source; without one,
 * dropped items are collected instead.
 */
using Voxmoor.Data;
using Voxmoor.Data.Blocks;
using Voxmoor.LocalServer.Play.Life;
using Voxmoor.LocalServer.Play.Rooms;
using Voxmoor.LocalServer.World;
using Voxmoor.Protocol;

namespace Voxmoor.LocalServer.Play.Items;

/// <summary>Takes in what lies or is stored above it and hands it on through the spout, one item at a time.</summary>
internal sealed class Hopper(Room room, BlockPos at) : Container(room, at, pBlockEntityType.Hopper, slots: 5)
{
    public override void Tick()
    {
        var spout = BlockDirections.StepOf(Ids.HopperBlockId, Room.Chunks[At].Data);
        // A spout pointing down counts as coming from above, so it feeds a furnace's raw slot; a
        // sideways one feeds its fuel slot.
        if (Room.Containers.At(At + spout) is { CanBeOpened: true } target)
            MoveOne(this, target, isFromAbove: spout.Y < 0);
        if (Room.Containers.At(At.Up) is { CanBeOpened: true } source)
        {
            if (MoveOne(source, this, isFromAbove: true))
                source.Tell();
        }
        else
        {
            Collect(At.Up);
        }
        if (Slots.Changed.Count > 0)
            Tell();
    }

    private static bool MoveOne(Container from, Container to, bool isFromAbove)
    {
        var (first, count) = from.Outlet;
        var (target, targets) = to.Inlet(isFromAbove);
        for (var slot = first; slot < first + count; slot++)
        {
            var stack = from.Slots[slot];
            // Add returns what did not fit, so the source is reduced only once the item has found
            // a place.
            if (stack.IsEmpty() || !to.Accepts(target, stack) || to.Slots.Add(stack.Of(1), target, targets) > 0)
                continue;
            from.Slots.Reduce(slot);
            to.Tell();
            return true;
        }
        return false;
    }

    private void Collect(BlockPos above)
    {
        // A dropped stack is taken whole or not at all, from the cell above or the hopper's own.
        var item = Room.Life.All.Values.OfType<DroppedItem>()
            .FirstOrDefault(item => !item.IsReserved && (item.Place.Block == above || item.Place.Block == above.Down)
                && Slots.Room(item.Stack, 0, Slots.Size) >= item.Stack.Size);
        if (item == null)
            return;
        Room.Life.Remove(item);
        Slots.Add(item.Stack, 0, Slots.Size);
    }
}

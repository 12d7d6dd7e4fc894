using Voxmoor.Data;
using Voxmoor.Data.Blocks;
using Voxmoor.LocalServer.Play.Life;
using Voxmoor.LocalServer.Play.Rooms;
using Voxmoor.LocalServer.World;
using Voxmoor.Protocol;

namespace Voxmoor.LocalServer.Play.Items;

/// <summary>Takes in what lies or is stored above a hopper and hands it on through the spout, one item at a time.</summary>
internal static class Hopper
{
    public static void Pass(Room room, Container hopper)
    {
        var slots = hopper.Slots!;
        var spout = BlockDirections.StepOf(Ids.HopperBlockId, room.Chunks[hopper.At].Data);
        if (room.Containers.At(hopper.At + spout) is { CanBeOpened: true } target)
            MoveOne(slots, 0, slots.Size, target, isFromAbove: spout.Y < 0);
        if (room.Containers.At(hopper.At.Up) is { CanBeOpened: true } source)
        {
            var (first, count) = source.Type switch
            {
                pBlockEntityType.Furnace => (2, 1),
                pBlockEntityType.BrewingStand => (0, 0),
                _ => (0, source.Slots!.Size),
            };
            if (MoveOne(source.Slots!, first, count, hopper, isFromAbove: true))
                source.Tell();
        }
        else
        {
            Collect(room, slots, hopper.At.Up);
        }
        if (slots.Changed.Count > 0)
            hopper.Tell();
    }

    private static bool MoveOne(Inventory from, int first, int count, Container to, bool isFromAbove)
    {
        var (target, targets) = (to.Type, isFromAbove) switch
        {
            (pBlockEntityType.Furnace or pBlockEntityType.BrewingStand, true) => (0, 1),
            (pBlockEntityType.Furnace, _) => (1, 1),
            (pBlockEntityType.BrewingStand, _) => (4, 1),
            _ => (0, to.Slots!.Size),
        };
        for (var slot = first; slot < first + count; slot++)
        {
            if (from[slot].IsEmpty() || !to.Accepts(target, from[slot]) || to.Slots!.Add(from[slot].Of(1), target, targets) > 0)
                continue;
            from.Reduce(slot);
            to.Tell();
            return true;
        }
        return false;
    }

    private static void Collect(Room room, Inventory slots, BlockPos above)
    {
        var item = room.Life.All.Values.OfType<DroppedItem>().FirstOrDefault(item => item.Place.Block == above || item.Place.Block == above.Down);
        if (item == null || slots.Room(item.Stack, 0, slots.Size) < item.Stack.Size)
            return;
        room.Life.Remove(item);
        slots.Add(item.Stack, 0, slots.Size);
    }
}

using Voxmoor.Data;
using Voxmoor.Data.Blocks;
using Voxmoor.LocalServer.Play.Rooms;
using Voxmoor.LocalServer.World;
using static Voxmoor.Model.Map.Block.BlocksDataValue;

namespace Voxmoor.LocalServer.Play.Blocks;

/// <summary>An observer gives a short pulse out of its back when the cell before its face changes.</summary>
internal sealed class Observers(Room room)
{
    /// <summary>The pulse is about to begin. Clients take no notice of this bit.</summary>
    private const int Alert = 16;

    private const int DelayTicks = 2, PulseTicks = 4;

    public static bool Gives(BlockPos observer, int data, BlockPos to) => (data & ObserverPowered) != 0 && to + FaceOf(data) == observer;

    /// <summary>A cell has changed.</summary>
    public void Notice(BlockPos changed)
    {
        foreach (var side in BlockPos.Sides)
        {
            var at = changed + side;
            if (room.Chunks[at] is not { Id: Ids.ObserverId } cell || at + FaceOf(cell.Data) != changed || (cell.Data & (Alert | ObserverPowered)) != 0)
                continue;
            room.Chunks.Set(at, Ids.ObserverId, cell.Data | Alert);
            Wake(at);
        }
    }

    /// <summary>Goes on with the pulse, if a cell is in one.</summary>
    public void Wake(BlockPos at)
    {
        if (room.Chunks[at] is not { Id: Ids.ObserverId } cell)
            return;
        if ((cell.Data & Alert) != 0)
            room.Circuits.After(DelayTicks, () => Switch(at, ObserverPowered));
        else if ((cell.Data & ObserverPowered) != 0)
            room.Circuits.After(PulseTicks, () => Switch(at, 0));
    }

    private static (int X, int Y, int Z) FaceOf(int data) => BlockDirections.StepOf(Ids.ObserverId, data);

    private void Switch(BlockPos at, int state)
    {
        if (room.Chunks[at] is not { Id: Ids.ObserverId } cell)
            return;
        room.Edits.Set(at, Ids.ObserverId, (cell.Data & ~(Alert | ObserverPowered)) | state);
        Wake(at);
    }
}

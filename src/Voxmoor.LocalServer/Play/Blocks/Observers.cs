using Voxmoor.Data;
using Voxmoor.Data.Blocks;
using Voxmoor.LocalServer.Play.Rooms;
using Voxmoor.LocalServer.World;

namespace Voxmoor.LocalServer.Play.Blocks;

/// <summary>An observer gives a short pulse out of its back when the cell before its face changes.</summary>
internal sealed class Observers(Room room)
{
    private const int Powered = 8, DelayTicks = 2, PulseTicks = 4;

    private readonly HashSet<BlockPos> _pulsing = [];

    public static bool Gives(BlockPos observer, int data, BlockPos to) => (data & Powered) != 0 && to + FaceOf(data) == observer;

    /// <summary>A cell has changed.</summary>
    public void Notice(BlockPos changed)
    {
        foreach (var side in BlockPos.Sides)
        {
            var at = changed + side;
            if (room.Chunks[at] is not { Id: Ids.ObserverId } cell || at + FaceOf(cell.Data) != changed || !_pulsing.Add(at))
                continue;
            room.After(DelayTicks, () => Switch(at, isOn: true));
            room.After(DelayTicks + PulseTicks, () =>
            {
                Switch(at, isOn: false);
                _pulsing.Remove(at);
            });
        }
    }

    private static (int X, int Y, int Z) FaceOf(int data) => BlockDirections.StepOf(Ids.ObserverId, data);

    private void Switch(BlockPos at, bool isOn)
    {
        if (room.Chunks[at] is { Id: Ids.ObserverId } cell)
            room.Edits.Set(at, Ids.ObserverId, isOn ? cell.Data | Powered : cell.Data & ~Powered);
    }
}

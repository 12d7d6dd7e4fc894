using Voxmoor.LocalServer.Play.Blocks;
using Voxmoor.LocalServer.Play.Rooms;
using Voxmoor.Protocol;

namespace Voxmoor.LocalServer.Play.Life;

/// <summary>A stack that lies on the ground until somebody takes it.</summary>
internal sealed class DroppedItem(Room room, Place place, pItemStack stack) : Being(room, pMapEntityType.ItemEntity, place)
{
    private const int LifeTicks = 5 * 60 * 20;

    private readonly int _start = room.Ticks;

    public pItemStack Stack { get; } = stack.Clone();

    public override pMapEntity Describe()
    {
        var record = base.Describe();
        record.ItemEntity = new pItemEntity { ItemStack = Stack.Clone() };
        return record;
    }

    public override void Tick(int tick)
    {
        if (tick - _start > LifeTicks || Place.Y < -8 || Cells.IsLava(Room.Chunks[Place.Block].Id))
        {
            Room.Life.Remove(this);
            return;
        }
        if (tick % 4 != 0)
            return;
        var floor = Ground.Below(Room.Chunks, Place);
        if (Place.Y - floor > 0.02)
            Place = Place with { Y = Math.Max(floor, Place.Y - 1.2) };
        TellMove();
    }
}

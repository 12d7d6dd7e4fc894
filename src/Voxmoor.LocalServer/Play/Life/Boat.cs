using Voxmoor.LocalServer.Play.Blocks;
using Voxmoor.LocalServer.Play.Rooms;
using Voxmoor.Protocol;

namespace Voxmoor.LocalServer.Play.Life;

/// <summary>Floats where it was put; whoever boards it steers it.</summary>
internal sealed class Boat(Room room, Place place) : Being(room, pMapEntityType.SmallBoat, place)
{
    public long DriverId { get; set; }

    public int Damage { get; set; }

    public override pMapEntity Describe()
    {
        var record = base.Describe();
        record.Color = 0;
        if (DriverId != 0)
            record.DriverId = DriverId;
        return record;
    }

    public override void Tick(int tick)
    {
        if (tick % 4 != 0 || DriverId != 0 || Room.Chunks.Peek(Place.Chunk) == null)
            return;
        var id = Room.Chunks[Place.Block].Id;
        if (Cells.IsWater(Room.Chunks[Place.Block.Up].Id))
            Place = Place with { Y = Place.Y + 0.3 };
        else if (!Cells.IsWater(id))
            Place = Place with { Y = Math.Max(Ground.Below(Room.Chunks, Place), Place.Y - 0.8) };
        TellMove();
    }
}

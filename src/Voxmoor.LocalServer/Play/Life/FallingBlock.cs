using Voxmoor.LocalServer.Play.Blocks;
using Voxmoor.LocalServer.Play.Items;
using Voxmoor.LocalServer.Play.Rooms;
using Voxmoor.Protocol;

namespace Voxmoor.LocalServer.Play.Life;

/// <summary>Sand or gravel that has lost its hold, on its way to the next floor.</summary>
internal sealed class FallingBlock(Room room, Place place, int id, int data) : Being(room, pMapEntityType.FallingBlock, place)
{
    private double _speed;

    public override pMapEntity Describe()
    {
        var record = base.Describe();
        record.Metadata = id | (data << 16);
        return record;
    }

    public override void Tick(int tick)
    {
        _speed = Math.Min(_speed + 0.08, 1.5);
        var floor = Ground.Below(Room.Chunks, Place);
        Place = Place with { Y = Math.Max(floor, Place.Y - _speed) };
        if (Place.Y > floor)
        {
            if (tick % 4 == 0)
                TellMove();
            return;
        }
        Room.Life.Remove(this);
        var at = (Place with { Y = Place.Y + 0.01 }).Block;
        if (at.Y >= 0 && Cells.IsReplaceable(Room.Chunks[at].Id))
            Room.Edits.Set(at, id, data);
        else if (at.Y >= 0)
            Room.Life.Drop(Stacks.Make(id, 1, data), Place);
    }
}

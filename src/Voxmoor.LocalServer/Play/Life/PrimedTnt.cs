using Voxmoor.LocalServer.Play.Players;
using Voxmoor.LocalServer.Play.Rooms;
using Voxmoor.Protocol;

namespace Voxmoor.LocalServer.Play.Life;

/// <summary>Lit explosive: four seconds to get away.</summary>
/// <param name="lighter">Who lit it, if that was a player: it harms nobody whom he mustn't fight.</param>
internal sealed class PrimedTnt(Room room, Place place, Player? lighter = null, int fuse = 80) : Being(room, pMapEntityType.PrimedTnt, place)
{
    private int _fuse = fuse;

    public override pMapEntity ToRecord()
    {
        var record = Describe();
        record.Metadata = _fuse;
        return record;
    }

    public override void Tick(int tick)
    {
        if (--_fuse > 0)
            return;
        Room.Life.Remove(this);
        Room.Explosions.Explode(Place with { Y = Place.Y + 0.5 }, 4, this, lighter);
    }
}

/*
 * Keeps the latest room and the configuration of its kind. Only an Update that goes from no room
 * to a room loads the configuration and remembers the kind in Prefs; later ones just replace the
 * room. Clear releases the configuration and forgets both.
 */
using Voxmoor.Config;
using Voxmoor.Model.Persistence;
using Voxmoor.Protocol;
using Zorv.Tools;

namespace Voxmoor.Model.Core;

public class CurrentRoom : ICurrentRoom
{
    private pRoom? _room;

    public RoomConfig? Config { get; private set; }

    /// <summary>The kind is taken from the first news of a room.</summary>
    public void Update(pRoom? room)
    {
        if (room != null && _room == null)
        {
            var type = room.ToRoomType();
            Prefs.LastRoomType.Value = type;
            Config = GlobalConfig.Instance.Room.Get(type);
        }

        _room = room;
    }

    public void Clear()
    {
        Config?.Release();
        Config = null;
        _room = null;
    }

    public pRoom? Get() => _room;

    public pRoom Require() => Objects.RequireNonNull(_room);
}

using Voxmoor.Config;
using Voxmoor.Protocol;

namespace Voxmoor.Model.Core;

/// <summary>The room that the player is in.</summary>
public interface ICurrentRoom
{
    void Update(pRoom? room);

    void Clear();

    pRoom? Get();

    /// <summary>For those who run only in a room.</summary>
    pRoom Require();

    /// <summary>The map picture of the room's kind.</summary>
    RoomConfig? Config { get; }
}

using Voxmoor.LocalServer.Play.Players;
using Voxmoor.LocalServer.World;

namespace Voxmoor.LocalServer.Play.Rooms;

/// <summary>Something that turns up on a map while players are there.</summary>
internal interface IMapFeature
{
    void Tick(int tick);

    /// <summary>The last player has left.</summary>
    void Clear()
    {
    }

    void Dug(Player player, BlockPos at, int id)
    {
    }
}

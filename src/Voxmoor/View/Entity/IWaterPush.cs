using Testables.Interface;
using Voxmoor.Model.Map;

namespace Voxmoor.View.Entity;

/// <summary>What flowing water does to those who stand in it.</summary>
public interface IWaterPush : IReleasable
{
    /// <summary>The push of the first cell that has one, from <paramref name="min"/> up to below <paramref name="max"/>.</summary>
    Vector2 TryToPushByWater(int min, int max, IMap map, Vector3i position, float rotation);

    /// <param name="rotation">The player's yaw in degrees.</param>
    /// <returns>Strafe (to the left) and forward, as the player feels it.</returns>
    Vector2 TryToPushByWater(IMap map, Vector3i position, float rotation);
}

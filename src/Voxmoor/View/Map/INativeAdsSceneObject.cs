using Testables.Interface;
using Voxmoor.Tools.Pool;

namespace Voxmoor.View.Map;

/// <summary>An advertising board in the world.</summary>
public interface INativeAdsSceneObject : ITestableComponent, IPoolable, IReleasable
{
    /// <param name="position">The middle of the floor under what the board marks.</param>
    void Init(Vector3 position, float yaw, NativeAdsPlacement placement);
}

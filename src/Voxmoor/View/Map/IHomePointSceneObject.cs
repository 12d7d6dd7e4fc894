using Testables.Interface;
using Voxmoor.Tools.Pool;

namespace Voxmoor.View.Map;

/// <summary>The mark over one of the player's home points.</summary>
public interface IHomePointSceneObject : ITestableComponent, IPoolable, IReleasable
{
    void Init(Vector3 point);
}

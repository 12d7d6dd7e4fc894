using GameEngine.Graphics;
using Testables.Interface;
using Voxmoor.Tools.Pool;

namespace Voxmoor.View.Map;

/// <summary>The name and the distance of a way point, on the screen where the point lies behind it.</summary>
public interface IWayPointSceneObject : ITestableComponent, IPoolable, IReleasable
{
    void Init(Camera camera, Vector3 point, Color color, string name);

    void UpdateAnchors();

    void UpdateDistance();
}

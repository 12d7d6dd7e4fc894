using GameEngine.Scene;
using Testables.Interface;
using Voxmoor.Tools.Pool;

namespace Voxmoor.View.Map;

/// <summary>The open book that floats over an enchanting table.</summary>
public interface IEnchantedTableBookSceneObject : ITestableComponent, IPoolable, IReleasable
{
    void Initialize(Vector3i position, Transform? cameraTransform);

    void Enable(bool enable, EnchantedBookSceneObjectState state);

    void SetCameraTransform(Transform? transform);
}

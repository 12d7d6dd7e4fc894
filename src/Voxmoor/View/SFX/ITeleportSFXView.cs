using Testables.Interface;
using Voxmoor.Protocol;
using Voxmoor.Tools.Pool;

namespace Voxmoor.View.SFX;

/// <summary>The rings around somebody who comes or goes.</summary>
public interface ITeleportSFXView : ITestableComponent, IPoolable, IReleasable
{
    void Initialize(Vector3 position, HandGesture handGesture);
}

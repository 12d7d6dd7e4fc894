using Testables.Interface;

namespace Voxmoor.View.Map;

/// <summary>The flag where the player has reached what the arrow pointed at.</summary>
public interface IDestinationReachSceneObject : IReleasable
{
    /// <summary>Without a position it goes; the same position again changes nothing.</summary>
    void UpdatePosition(Vector3? position);
}

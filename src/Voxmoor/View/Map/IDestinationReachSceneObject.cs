using Testables.Interface;

namespace Voxmoor.View.Map;

/// <summary>The flag where the player has reached what the arrow pointed at.</summary>
public interface IDestinationReachSceneObject : IReleasable
{
    /// <summary>Moves the mark; without a position it is removed.</summary>
    void UpdatePosition(Vector3? position);
}

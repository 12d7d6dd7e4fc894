using Voxmoor.Model.Common;
using Voxmoor.Model.Network.Multiplayer;

namespace Voxmoor.View.Entity.Interpolation;

/// <summary>Makes smooth ways of single moves.</summary>
public interface IEntityMovementInterpolator
{
    /// <returns>False for a move that leads nowhere new.</returns>
    bool TryAddMove(EntityMove move);

    /// <summary>Asked once a frame.</summary>
    /// <param name="nextMapPosition">In: where the entity is shown. Out: where to show it.</param>
    /// <returns>Whether it has moved.</returns>
    bool TryGetNextPosition(ref MapPosition nextMapPosition);

    /// <summary>Starts anew at a place.</summary>
    void Initialize(Vector3 worldPosition, Vector3 rotation, int moveIntervalMs);
}

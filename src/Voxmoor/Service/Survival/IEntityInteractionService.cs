using Testables.Interface;
using Voxmoor.Enums.View;
using Voxmoor.Model.Entity;
using Voxmoor.View.Entity;

namespace Voxmoor.Service.Survival;

/// <summary>Finds the creature in front of the player, and what can be done with it.</summary>
public interface IEntityInteractionService : IReleasable
{
    /// <summary>Also raised when the type stays the same.</summary>
    event Action<EntityInteractionType>? EntityInteractionTypeChanged;

    EntityInteractionType GetEntityInteractionType(out ILivingMapEntityView? mapEntity);

    /// <param name="distanceToEntity">To the nearest entity on the ray, whether it can be hit or not.</param>
    bool IsEntityHit(Vector2 fingerPosition, out ILivingMapEntity? livingMapEntity, out float distanceToEntity);

    /// <summary>Whether somebody stands where a block is to be built.</summary>
    bool AnyEntityStandsIn(Vector3 buildPosition);

    void SetEntityInteractionButtonEnabled(bool enabled);

    void UpdateEntityActionButton();
}

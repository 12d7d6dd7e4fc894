/*
 * Adds to a living entity's view its mob model, attack and death.
 */
using Voxmoor.Model.Entity;

namespace Voxmoor.View.Entity;

public interface IMobEntityView : ILivingMapEntityView
{
    IMobEntity Mob { get; }

    void AttackAnimation();

    void Die(Vector3 playerPosition);
}

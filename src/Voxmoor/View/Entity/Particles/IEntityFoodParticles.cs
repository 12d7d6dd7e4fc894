/*
 * Lets a caller set up releasable food particles on a target, with stack, light and offset.
 */
using Testables.Interface;
using Voxmoor.Model.Map.Item;

namespace Voxmoor.View.Entity.Particles;

/// <summary>The crumbs of a meal.</summary>
public interface IEntityFoodParticles : IReleasable
{
    void Initialize(ITransform targetTransform, ItemStack foodItemStack, Color particlesLight, Vector3 localOffset);
}

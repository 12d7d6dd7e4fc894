/*
 * Base for mob views that carry no items: the inventory update is overridden with an empty body,
 * so item stacks sent for such a mob change nothing, and subclasses get a shortcut to the model's
 * transform.
 */
using GameEngine.Scene;
using Testables;
using Testables.Impl;
using Voxmoor.Model.Entity;
using Voxmoor.Protocol;
using Voxmoor.View.Entity.Interpolation;
using Voxmoor.View.Materials;

namespace Voxmoor.View.Entity;

/// <remarks>Holds nothing.</remarks>
public abstract class NonArmedMobEntityView(
    TestableSceneObject obj, IMobEntity modelEntity, IEngineEventService eventService, IMaterialResources materialResources,
    IEntityMovementInterpolator movementInterpolator)
    : MobEntityView(obj, modelEntity, eventService, materialResources, movementInterpolator)
{
    protected Transform ModelTransform => ModelContainerGO.Transform;

    protected override void UpdateInventory(IList<pItemStack> itemStacks)
    {
    }
}

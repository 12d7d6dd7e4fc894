/*
 * Shows a thrown ender pearl through the shared throwable base class, adding just the scene object
 * and the texture name; unlike the egg view it takes the concrete model class and is sealed.
 */
using Testables;
using Testables.Impl;
using Testables.Module;
using Voxmoor.Model.Entity;
using Voxmoor.Service.EntityViewManager;
using Voxmoor.View.Entity.Interpolation;
using Voxmoor.View.Materials;

namespace Voxmoor.View.Entity;

public sealed class EnderPearlEntityView(
    [Resource("Entity/Throwable", Name = "EnderPearl", ScenePath = MapEntityViewManager.ThrowableItemsHolderName)] TestableSceneObject obj,
    EnderPearlEntity model, IEngineEventService eventService, IEntityMovementInterpolator movementInterpolator,
    IMaterialResources materialResources)
    : ThrowableEntityView(obj, model, eventService, movementInterpolator, materialResources)
{
    protected override string TextureName => "ender_pearl";
}

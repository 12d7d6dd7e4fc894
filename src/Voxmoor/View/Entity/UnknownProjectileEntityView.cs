/*
 * Shows a thrown projectile with the behaviour of ThrowableEntityView, and adds just the scene
 * object to load, its holder in the scene and the texture name. Model, events, movement and
 * materials pass straight through the constructor to the base.
 */
using Testables;
using Testables.Impl;
using Testables.Module;
using Voxmoor.Model.Entity;
using Voxmoor.Service.EntityViewManager;
using Voxmoor.View.Entity.Interpolation;
using Voxmoor.View.Materials;

namespace Voxmoor.View.Entity;

public sealed class UnknownProjectileEntityView(
    [Resource("Entity/Throwable", Name = "UnknownProjectile", ScenePath = MapEntityViewManager.ThrowableItemsHolderName)] TestableSceneObject obj,
    IUnknownProjectileEntity model, IEngineEventService eventService, IEntityMovementInterpolator movementInterpolator,
    IMaterialResources materialResources)
    : ThrowableEntityView(obj, model, eventService, movementInterpolator, materialResources), IUnknownProjectileEntityView
{
    protected override string TextureName => "unknown_projectile";
}

/*
 * Shows a thrown snowball: ThrowableEntityView does the work, while this type picks the "Snowball"
 * object from the throwables resource and names the texture, so a change to flight or drawing
 * belongs in the base class.
 */
using Testables;
using Testables.Impl;
using Testables.Module;
using Voxmoor.Model.Entity;
using Voxmoor.Service.EntityViewManager;
using Voxmoor.View.Entity.Interpolation;
using Voxmoor.View.Materials;

namespace Voxmoor.View.Entity;

public sealed class SnowballEntityView(
    [Resource("Entity/Throwable", Name = "Snowball", ScenePath = MapEntityViewManager.ThrowableItemsHolderName)] TestableSceneObject obj,
    ISnowballEntity model, IEngineEventService eventService, IEntityMovementInterpolator movementInterpolator,
    IMaterialResources materialResources)
    : ThrowableEntityView(obj, model, eventService, movementInterpolator, materialResources), ISnowballEntityView
{
    protected override string TextureName => "snowball";
}

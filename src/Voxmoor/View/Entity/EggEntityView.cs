/*
 * Shows a thrown egg: the throwable base class does the work, and this class supplies the scene
 * object, the egg model and the texture name, staying open to subclasses and exposing its own view
 * interface.
 */
using Testables;
using Testables.Impl;
using Testables.Module;
using Voxmoor.Model.Entity;
using Voxmoor.Service.EntityViewManager;
using Voxmoor.View.Entity.Interpolation;
using Voxmoor.View.Materials;

namespace Voxmoor.View.Entity;

public class EggEntityView(
    [Resource("Entity/Throwable", Name = "Egg", ScenePath = MapEntityViewManager.ThrowableItemsHolderName)] TestableSceneObject obj,
    IEggEntity model, IEngineEventService eventService, IEntityMovementInterpolator movementInterpolator, IMaterialResources materialResources)
    : ThrowableEntityView(obj, model, eventService, movementInterpolator, materialResources), IEggEntityView
{
    protected override string TextureName => "egg";
}

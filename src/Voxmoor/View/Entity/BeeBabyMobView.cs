/*
 * Shows a young bee with the behaviour it inherits from BeeMobView, differing from it in the scene
 * object it is built on and in the texture name that picks its skin.
 */
using Testables;
using Testables.Impl;
using Testables.Module;
using Voxmoor.Model.Entity;
using Voxmoor.Service.EntityViewManager;
using Voxmoor.View.Entity.Interpolation;
using Voxmoor.View.Materials;

namespace Voxmoor.View.Entity;

public sealed class BeeBabyMobView(
    [Resource("Entity/BeeBaby", ScenePath = MapEntityViewManager.MobsHolderName)] TestableSceneObject obj, IBeeBabyMob mob, IEngineEventService eventService,
    IMaterialResources materialResources, IEntityMovementInterpolator movementInterpolator)
    : BeeMobView(obj, mob, eventService, materialResources, movementInterpolator)
{
    protected override string TextureName => "BeeBaby";
}

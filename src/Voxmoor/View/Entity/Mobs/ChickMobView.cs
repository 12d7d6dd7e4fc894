/*
 * Gives ChickenMobView the scene object and texture name of a chick. It adds no behaviour, so a
 * change to how chicks act belongs in that base class and reaches ChickenAdultMobView too.
 */
using Testables;
using Testables.Impl;
using Testables.Module;
using Voxmoor.Model.Entity;
using Voxmoor.Service.EntityViewManager;
using Voxmoor.View.Entity.Interpolation;
using Voxmoor.View.Materials;

namespace Voxmoor.View.Entity.Mobs;

public sealed class ChickMobView(
    [Resource("Entity/Chick", ScenePath = MapEntityViewManager.MobsHolderName)] TestableSceneObject obj, IChickMob mob, IEngineEventService eventService,
    IMaterialResources materialResources, IEntityMovementInterpolator movementInterpolator)
    : ChickenMobView(obj, mob, eventService, materialResources, movementInterpolator), IChickMobView
{
    protected override string TextureName => "Chick";
}

/*
 * Gives ChickenMobView the scene object and texture name of the grown bird. Behaviour comes from
 * that base class, which it shares with ChickMobView, so changes there affect both.
 */
using Testables;
using Testables.Impl;
using Testables.Module;
using Voxmoor.Model.Entity;
using Voxmoor.Service.EntityViewManager;
using Voxmoor.View.Entity.Interpolation;
using Voxmoor.View.Materials;

namespace Voxmoor.View.Entity.Mobs;

public sealed class ChickenAdultMobView(
    [Resource("Entity/Chicken", ScenePath = MapEntityViewManager.MobsHolderName)] TestableSceneObject obj, IChickenMob mob, IEngineEventService eventService,
    IMaterialResources materialResources, IEntityMovementInterpolator movementInterpolator)
    : ChickenMobView(obj, mob, eventService, materialResources, movementInterpolator), IChickenAdultMobView
{
    protected override string TextureName => "Chicken";
}

/*
 * Shows a scorpion by reusing the spider's view with another scene resource, its own texture name
 * and a highest skin index of 3, so a change to SpiderMobView reaches the scorpion as well.
 */
using Testables;
using Testables.Impl;
using Testables.Module;
using Voxmoor.Model.Entity;
using Voxmoor.Service.EntityViewManager;
using Voxmoor.View.Entity.Interpolation;
using Voxmoor.View.Materials;

namespace Voxmoor.View.Entity;

public sealed class ScorpionMobView(
    [Resource("Entity/Scorpion", ScenePath = MapEntityViewManager.MobsHolderName)] TestableSceneObject obj, IScorpionMob mob, IEngineEventService eventService,
    IMaterialResources materialResources, IEntityMovementInterpolator movementInterpolator)
    : SpiderMobView(obj, mob, eventService, materialResources, movementInterpolator), IScorpionMobView
{
    protected override string TextureName => "Scorpion";
    protected override int MaxSkinIndex => 3;
}

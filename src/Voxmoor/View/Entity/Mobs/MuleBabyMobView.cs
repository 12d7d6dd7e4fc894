/*
 * Shows a baby mule as a DonkeyBabyMobView with its own scene object and texture name; the rest is
 * inherited, so changes to the baby donkey view apply here too.
 */
using Testables;
using Testables.Impl;
using Testables.Module;
using Voxmoor.Model.Entity;
using Voxmoor.Service.EntityViewManager;
using Voxmoor.View.Entity.Interpolation;
using Voxmoor.View.Materials;

namespace Voxmoor.View.Entity.Mobs;

public sealed class MuleBabyMobView(
    [Resource("Entity/MuleBaby", ScenePath = MapEntityViewManager.MobsHolderName)] TestableSceneObject obj, IMuleBabyMob mob, IEngineEventService eventService,
    IMaterialResources materialResources, IEntityMovementInterpolator movementInterpolator)
    : DonkeyBabyMobView(obj, mob, eventService, materialResources, movementInterpolator), IMuleBabyMobView
{
    protected override string TextureName => "MuleBaby";
}

/*
 * Shows a young wolf with its own scene object and texture name; collar, eyes, tail and taming
 * work as in WolfMobView, which takes the wolfling's model as its wolf.
 */
using Testables;
using Testables.Impl;
using Testables.Module;
using Voxmoor.Model.Entity;
using Voxmoor.Service.EntityViewManager;
using Voxmoor.View.Entity.Interpolation;
using Voxmoor.View.Materials;

namespace Voxmoor.View.Entity;

public sealed class WolflingMobView(
    [Resource("Entity/Wolfling", ScenePath = MapEntityViewManager.MobsHolderName)] TestableSceneObject obj, IWolflingMob mob, IEngineEventService eventService,
    IMaterialResources materialResources, IEntityMovementInterpolator movementInterpolator)
    : WolfMobView(obj, mob, eventService, materialResources, movementInterpolator), IWolflingMobView
{
    protected override string TextureName => "Wolfling";
}

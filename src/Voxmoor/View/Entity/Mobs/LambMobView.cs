/*
 * Shows a lamb as a SheepMobView with its own scene object and texture name; the rest is
 * inherited, so changes to the sheep view reach the lamb too.
 */
using Testables;
using Testables.Impl;
using Testables.Module;
using Voxmoor.Model.Entity;
using Voxmoor.Service.EntityViewManager;
using Voxmoor.View.Entity.Interpolation;
using Voxmoor.View.Materials;

namespace Voxmoor.View.Entity.Mobs;

public sealed class LambMobView(
    [Resource("Entity/Lamb", ScenePath = MapEntityViewManager.MobsHolderName)] TestableSceneObject obj, ILambMob mob,
    IEngineEventService eventService, IMaterialResources materialResources, IEntityMovementInterpolator movementInterpolator)
    : SheepMobView(obj, mob, eventService, materialResources, movementInterpolator), ILambMobView
{
    protected override string TextureName => "Lamb";
}

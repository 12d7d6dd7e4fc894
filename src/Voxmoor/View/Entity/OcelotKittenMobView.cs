/*
 * Shows an ocelot kitten as an OcelotMobView with its own scene object and texture name; the tamed
 * skin count of 5 is inherited, so a change to it applies to kittens too.
 */
using Testables;
using Testables.Impl;
using Testables.Module;
using Voxmoor.Model.Entity;
using Voxmoor.Service.EntityViewManager;
using Voxmoor.View.Entity.Interpolation;
using Voxmoor.View.Materials;

namespace Voxmoor.View.Entity;

public sealed class OcelotKittenMobView(
    [Resource("Entity/OcelotKitten", ScenePath = MapEntityViewManager.MobsHolderName)] TestableSceneObject obj, IOcelotKittenMob mob,
    IEngineEventService eventService,
    IMaterialResources materialResources, IEntityMovementInterpolator movementInterpolator)
    : OcelotMobView(obj, mob, eventService, materialResources, movementInterpolator), IOcelotKittenMobView
{
    protected override string TextureName => "Kitten";
}

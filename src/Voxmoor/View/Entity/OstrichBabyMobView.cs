/*
 * Shows a baby ostrich as an OstrichMobView with its own scene object and texture name; the
 * highest skin index, 2, is inherited, so a change to it applies to the baby too.
 */
using Testables;
using Testables.Impl;
using Testables.Module;
using Voxmoor.Model.Entity;
using Voxmoor.Service.EntityViewManager;
using Voxmoor.View.Entity.Interpolation;
using Voxmoor.View.Materials;

namespace Voxmoor.View.Entity;

public sealed class OstrichBabyMobView(
    [Resource("Entity/OstrichBaby", ScenePath = MapEntityViewManager.MobsHolderName)] TestableSceneObject obj, IOstrichBabyMob mob,
    IEngineEventService eventService,
    IMaterialResources materialResources, IEntityMovementInterpolator movementInterpolator)
    : OstrichMobView(obj, mob, eventService, materialResources, movementInterpolator), IOstrichBabyMobView
{
    protected override string TextureName => "OstrichBaby";
}

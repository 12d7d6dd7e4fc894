/*
 * Shows a mule as a DonkeyMobView with its own scene object and texture name; the constructor only
 * passes its services on, and the rest, inventory handling included, comes from the donkey view
 * and its bases.
 */
using Testables;
using Testables.Impl;
using Testables.Module;
using Voxmoor.Model.Entity;
using Voxmoor.Model.Map.Item;
using Voxmoor.Service.EntityViewManager;
using Voxmoor.View.Entity.Interpolation;
using Voxmoor.View.Materials;

namespace Voxmoor.View.Entity.Mobs;

public sealed class MuleMobView(
    [Resource("Entity/Mule", ScenePath = MapEntityViewManager.MobsHolderName)] TestableSceneObject obj, IMuleMob mob, IEngineEventService eventService,
    IMaterialResources materialResources, IEntityMovementInterpolator movementInterpolator, IItemStackFactory itemStackFactory)
    : DonkeyMobView(obj, mob, eventService, materialResources, movementInterpolator, itemStackFactory), IMuleMobView
{
    protected override string TextureName => "Mule";
}

/*
 * Shows a young camel with the eating, love and growing that it inherits from
 * BreedableMobEntityView, adding its own scene object, its texture name and a highest skin index
 * of 2.
 */
using Testables;
using Testables.Impl;
using Testables.Module;
using Voxmoor.Model.Entity;
using Voxmoor.Service.EntityViewManager;
using Voxmoor.View.Entity.Interpolation;
using Voxmoor.View.Materials;

namespace Voxmoor.View.Entity;

public sealed class CamelBabyMobView(
    [Resource("Entity/CamelBaby", ScenePath = MapEntityViewManager.MobsHolderName)] TestableSceneObject obj, ICamelBabyMob mob,
    IEngineEventService eventService,
    IMaterialResources materialResources, IEntityMovementInterpolator movementInterpolator)
    : BreedableMobEntityView(obj, mob, eventService, materialResources, movementInterpolator), ICamelBabyMobView
{
    protected override string TextureName => "CamelBaby";
    protected override int MaxSkinIndex => 2;
}

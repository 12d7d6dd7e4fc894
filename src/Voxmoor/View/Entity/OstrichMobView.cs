/*
 * Supplies the ostrich's scene object, texture name and highest skin index to
 * BreedableMobEntityView, which holds the behaviour; OstrichBabyMobView derives from it and
 * replaces only the scene object and the texture name.
 */
using Testables;
using Testables.Impl;
using Testables.Module;
using Voxmoor.Model.Entity;
using Voxmoor.Service.EntityViewManager;
using Voxmoor.View.Entity.Interpolation;
using Voxmoor.View.Materials;

namespace Voxmoor.View.Entity;

public class OstrichMobView(
    [Resource("Entity/Ostrich", ScenePath = MapEntityViewManager.MobsHolderName)] TestableSceneObject obj, IOstrichMob mob, IEngineEventService eventService,
    IMaterialResources materialResources, IEntityMovementInterpolator movementInterpolator)
    : BreedableMobEntityView(obj, mob, eventService, materialResources, movementInterpolator), IOstrichMobView
{
    protected override string TextureName => "Ostrich";
    protected override int MaxSkinIndex => 2;
}

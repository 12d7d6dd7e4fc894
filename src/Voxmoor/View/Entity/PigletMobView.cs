/*
 * Shows a piglet, with its behaviour taken from the breedable mob view; only the resource path,
 * the texture name and a maximum skin index of 2 are supplied here.
 */
using Testables;
using Testables.Impl;
using Testables.Module;
using Voxmoor.Model.Entity;
using Voxmoor.Service.EntityViewManager;
using Voxmoor.View.Entity.Interpolation;
using Voxmoor.View.Materials;

namespace Voxmoor.View.Entity;

public sealed class PigletMobView(
    [Resource("Entity/Piglet", ScenePath = MapEntityViewManager.MobsHolderName)] TestableSceneObject obj, IPigletMob mob, IEngineEventService eventService,
    IMaterialResources materialResources, IEntityMovementInterpolator movementInterpolator)
    : BreedableMobEntityView(obj, mob, eventService, materialResources, movementInterpolator), IPigletMobView
{
    protected override string TextureName => "Piglet";
    protected override int MaxSkinIndex => 2;
}

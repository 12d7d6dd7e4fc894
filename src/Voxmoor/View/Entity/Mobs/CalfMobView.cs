/*
 * Supplies the calf's scene object, texture name and MaxSkinIndex to the breedable mob view, which
 * does the rest. StopBreedingParticle is overridden with an empty body, so a call from the base
 * class changes nothing for this kind.
 */
using Testables;
using Testables.Impl;
using Testables.Module;
using Voxmoor.Model.Entity;
using Voxmoor.Service.EntityViewManager;
using Voxmoor.View.Entity.Interpolation;
using Voxmoor.View.Materials;

namespace Voxmoor.View.Entity.Mobs;

public sealed class CalfMobView(
    [Resource("Entity/Calf", ScenePath = MapEntityViewManager.MobsHolderName)] TestableSceneObject obj, ICalfMob mob,
    IEngineEventService eventService, IMaterialResources materialResources, IEntityMovementInterpolator movementInterpolator)
    : BreedableMobEntityView(obj, mob, eventService, materialResources, movementInterpolator), ICalfMobView
{
    protected override string TextureName => "Calf";
    protected override int MaxSkinIndex => 2;

    /// <summary>Its particles stay as long as it does.</summary>
    protected override void StopBreedingParticle()
    {
    }
}

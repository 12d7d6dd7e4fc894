/*
 * Binds the goat's scene object and model to the breedable mob base, and supplies by overrides the
 * texture name and skin limit that set a goat apart.
 */
using Testables;
using Testables.Impl;
using Testables.Module;
using Voxmoor.Model.Entity;
using Voxmoor.Service.EntityViewManager;
using Voxmoor.View.Entity.Interpolation;
using Voxmoor.View.Materials;

namespace Voxmoor.View.Entity;

public class GoatMobView(
    [Resource("Entity/Goat", ScenePath = MapEntityViewManager.MobsHolderName)] TestableSceneObject obj, IGoatMob mob, IEngineEventService eventService,
    IMaterialResources materialResources, IEntityMovementInterpolator movementInterpolator)
    : BreedableMobEntityView(obj, mob, eventService, materialResources, movementInterpolator), IGoatMobView
{
    protected override string TextureName => "Goat";
    /// <summary>
    /// Inherited by GoatlingMobView too, which overrides only the texture name.
    /// </summary>
    protected override int MaxSkinIndex => 2;
}

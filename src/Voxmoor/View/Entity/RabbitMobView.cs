/*
 * Shows a rabbit whose skin is picked by the entity's colour, on top of what breedable mobs share.
 */
using Testables;
using Testables.Impl;
using Testables.Module;
using Voxmoor.Model.Entity;
using Voxmoor.Service.EntityViewManager;
using Voxmoor.View.Entity.Interpolation;
using Voxmoor.View.Materials;

namespace Voxmoor.View.Entity;

public class RabbitMobView(
    [Resource("Entity/Rabbit", ScenePath = MapEntityViewManager.MobsHolderName)] TestableSceneObject obj, IRabbitMob mob,
    IEngineEventService eventService, IMaterialResources materialResources, IEntityMovementInterpolator movementInterpolator)
    : BreedableMobEntityView(obj, mob, eventService, materialResources, movementInterpolator), IRabbitMobView
{
    protected override string TextureName => "Rabbit";
    protected override int MaxSkinIndex => 6;

    /// <summary>
    /// The colour serves directly as the skin index, cut off at the last skin: 3 stays 3, 9 becomes
    /// 6.
    /// </summary>
    protected override int GetInitialSkinIndex() => Math.Min(EntityColor, MaxSkinIndex);
}

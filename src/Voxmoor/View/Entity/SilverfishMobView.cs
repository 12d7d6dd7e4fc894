/*
 * Binds the silverfish scene object to the behaviour that unarmed mobs share: the constructor
 * hands everything to NonArmedMobEntityView, and the two overrides tell that base class which
 * texture family and skin limit to use.
 */
using Testables;
using Testables.Impl;
using Testables.Module;
using Voxmoor.Model.Entity;
using Voxmoor.Service.EntityViewManager;
using Voxmoor.View.Entity.Interpolation;
using Voxmoor.View.Materials;

namespace Voxmoor.View.Entity;

public sealed class SilverfishMobView(
    [Resource("Entity/Silverfish", ScenePath = MapEntityViewManager.MobsHolderName)] TestableSceneObject obj, ISilverfishMob mob,
    IEngineEventService eventService,
    IMaterialResources materialResources, IEntityMovementInterpolator movementInterpolator)
    : NonArmedMobEntityView(obj, mob, eventService, materialResources, movementInterpolator), ISilverfishMobView
{
    protected override string TextureName => "Silverfish";
    protected override int MaxSkinIndex => 5;
}

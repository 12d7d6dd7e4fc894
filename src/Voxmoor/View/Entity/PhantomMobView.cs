/*
 * Shows a phantom on top of the unarmed mob view. Once the base is initialized, the smoke is
 * switched on, and later updates choose between two skins by the burning flag.
 */
using Testables;
using Testables.Impl;
using Testables.Module;
using Voxmoor.Model.Entity;
using Voxmoor.Protocol;
using Voxmoor.Service.Audio;
using Voxmoor.Service.EntityViewManager;
using Voxmoor.View.Entity.Interpolation;
using Voxmoor.View.Materials;

namespace Voxmoor.View.Entity;

/// <remarks>Trails smoke, and burns by day.</remarks>
public sealed class PhantomMobView(
    [Resource("Entity/Phantom", ScenePath = MapEntityViewManager.MobsHolderName)] TestableSceneObject obj, IPhantomMob mob,
    IEngineEventService eventService, IMaterialResources materialResources, IEntityMovementInterpolator movementInterpolator)
    : NonArmedMobEntityView(obj, mob, eventService, materialResources, movementInterpolator), IPhantomMobView
{
    protected override string TextureName => "Phantom";
    protected override int MaxSkinIndex => 1;

    public override void Initialize(pMapEntity mapEntity, int movesIntervalMs, ISoundPlayer soundPlayer)
    {
        base.Initialize(mapEntity, movesIntervalMs, soundPlayer);
        SetParticles(EntityParticleType.PhantomSmoke, true);
    }

    public override void UpdateEntityInfo(pMapEntity mapEntity)
    {
        base.UpdateEntityInfo(mapEntity);
        // An update without the flag leaves the skin as it was. With it, true gives skin 1 and
        // false brings back skin 0.
        if (mapEntity.HasIsBurning)
            SetSkin(mapEntity.IsBurning ? 1 : 0);
    }

    /// <summary>
    /// Empty on purpose of the override: the base animation does not run.
    /// </summary>
    public override void AttackAnimation()
    {
    }
}

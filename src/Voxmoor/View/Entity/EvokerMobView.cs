/*
 * Turns the animation value in an entity update into one of two spell casts. UpdateEntityInfo lets
 * the base take in the update first, then picks the animator state, and Cast adds the sound and
 * the particles that both spells share. Other animation values start no cast here.
 */
using GameEngine.Animation;
using Testables;
using Testables.Impl;
using Testables.Module;
using Voxmoor.Enums.Audio;
using Voxmoor.Model.Entity;
using Voxmoor.Protocol;
using Voxmoor.Service.EntityViewManager;
using Voxmoor.View.Entity.Interpolation;
using Voxmoor.View.Materials;

namespace Voxmoor.View.Entity;

/// <remarks>Casts two spells.</remarks>
public sealed class EvokerMobView(
    [Resource("Entity/Evoker", ScenePath = MapEntityViewManager.MobsHolderName)] TestableSceneObject obj, IEvokerMob mob,
    IEngineEventService eventService, IMaterialResources materialResources, IEntityMovementInterpolator movementInterpolator)
    : NonArmedMobEntityView(obj, mob, eventService, materialResources, movementInterpolator), IEvokerMobView
{
    private static readonly int CastFangs = Animator.HashOf("CastFangs");
    private static readonly int CastVex = Animator.HashOf("CastVex");

    protected override string TextureName => "Evoker";

    public override void UpdateEntityInfo(pMapEntity mapEntity)
    {
        // The check comes before the base call, so a dead mob takes in nothing from a late update
        // and can't start a cast.
        if (Mob.Dead)
            return;
        base.UpdateEntityInfo(mapEntity);
        if (mapEntity.MobAnimation == pMobAnimation.CastSpell2)
            Cast(CastVex);
        else if (mapEntity.MobAnimation == pMobAnimation.CastSpell1)
            Cast(CastFangs);
    }

    /// <summary>
    /// Left empty so that an attack call starts no motion; the casts are driven by
    /// UpdateEntityInfo.
    /// </summary>
    public override void AttackAnimation()
    {
    }

    private void Cast(int state)
    {
        PlaySound(MobSpecificAudioType.EvokerCastSpell);
        ShowParticles(EntityParticleType.EvokerCastSpell, EntityParticleType.EvokerCastSpell.DurationMs());
        PlayState(state);
    }
}

/*
 * Shows a witch that drinks from a bottle, throws and now and then gives off purple particles. Map
 * updates start the drinking animation, whose DrinkingEnd event hides the bottle again; throwing
 * is shown through the aiming flag. The event is subscribed in Initialize and dropped in
 * OnPutToPool, so these two must stay a pair.
 */
using GameEngine.Animation;
using GameEngine.Graphics;
using Testables;
using Testables.Impl;
using Testables.Module;
using Voxmoor.Enums.Audio;
using Voxmoor.Model.Entity;
using Voxmoor.Model.Map.Item;
using Voxmoor.Protocol;
using Voxmoor.Service.Audio;
using Voxmoor.Service.EntityViewManager;
using Voxmoor.View.Entity.Interpolation;
using Voxmoor.View.Materials;

namespace Voxmoor.View.Entity;

/// <remarks>Drinks her potions, and throws them.</remarks>
public sealed class WitchMobView(
    [Resource("Entity/Witch", ScenePath = MapEntityViewManager.MobsHolderName)] TestableSceneObject obj, IWitchMob mob,
    IEngineEventService eventService, IMaterialResources materialResources, IEntityMovementInterpolator movementInterpolator,
    IItemSet itemSet, IToolMeshFactory toolMeshFactory)
    : ArmedMobEntityView(obj, mob, eventService, materialResources, movementInterpolator, itemSet, toolMeshFactory), IWitchMobView
{
    private const string Bottle = "Model/root/spin/body/arm_tr/arm_cr/arm_br/hand_r/Bottle";

    /// <summary>In each frame of 1/60 s.</summary>
    private const float ChanceToEmitParticle = 0.0005f;

    private static readonly int Drinking = Animator.HashOf("Drinking");

    [Specify(Bottle)] private readonly MeshRenderer _toolRenderer = null!;

    protected override MeshRenderer ToolRenderer => _toolRenderer;
    protected override string TextureName => "Witch";
    protected override bool IsAbleToShoot => true;

    public override void Initialize(pMapEntity mapEntity, int movesIntervalMs, ISoundPlayer soundPlayer)
    {
        // A second call would subscribe HideBottle twice, while OnPutToPool removes it once.
        if (IsInitialized)
            return;
        base.Initialize(mapEntity, movesIntervalMs, soundPlayer);
        AnimationEventHandler.DrinkingEnd += HideBottle;
    }

    public override void UpdateEntityInfo(pMapEntity mapEntity)
    {
        base.UpdateEntityInfo(mapEntity);
        // The sound depends on PlayState returning true, so an update that does not start the
        // animation stays silent.
        if (mapEntity.MobAnimation == pMobAnimation.Eating && PlayState(Drinking))
            PlaySound(MobSpecificAudioType.WitchDrink);
    }

    /// <summary>
    /// Empty on purpose of the flow here: the throw and its sound come from StartAimingAnimation.
    /// </summary>
    public override void AttackAnimation()
    {
    }

    public override void StopAimingAnimation() => SetAnimationEnabled(IsAiming, false);

    public override void OnPutToPool()
    {
        base.OnPutToPool();
        AnimationEventHandler.DrinkingEnd -= HideBottle;
    }

    protected override void StartAimingAnimation()
    {
        // Plays the throwing sound once for each aim, however often the call repeats before
        // StopAimingAnimation.
        if (IsAnimationEnabled(IsAiming))
            return;
        SetAnimationEnabled(IsAiming, true);
        PlaySound(MobSpecificAudioType.WitchThrow);
    }

    protected override void PlayDieAnimation()
    {
        // Death can cut the drinking short before DrinkingEnd arrives, so the bottle is hidden
        // here too.
        HideBottle();
        base.PlayDieAnimation();
    }

    protected override void EngineEventServiceOnUpdate()
    {
        // The chance grows with the frames passed, which keeps the rate alike at different frame
        // rates: 1 frame gives 0.0005, 2 give 0.001. At 60 frames a second that is about once in
        // 33 seconds, counted while no purple particles are active.
        if (Enabled && !Mob.Dead && !ActiveParticles.HasFlag(EntityParticleType.PurpleMagic) &&
            Random.Shared.NextSingle() <= ChanceToEmitParticle * PerFrame.Frames)
        {
            ShowParticles(EntityParticleType.PurpleMagic, EntityParticleType.PurpleMagic.DurationMs());
            PlaySound(MobSpecificAudioType.WitchAmbient);
        }

        base.EngineEventServiceOnUpdate();
    }

    private void HideBottle() => ToolSceneObject.SetActive(false);
}

/*
 * Shows a bee whose sting, nectar and two pairs of eyes are separate renderers, switched on and
 * off as the server's updates arrive. Initialize puts them in their starting state, and
 * UpdateEntityInfo then reads the charge, the metadata and the animation, each on its own
 * condition. The last animation is remembered, because calming down is recognised by what came
 * before it. On death the parts are hidden before the base animation plays.
 */
using GameEngine.Animation;
using GameEngine.Graphics;
using Testables;
using Testables.Impl;
using Testables.Module;
using Voxmoor.Enums.Audio;
using Voxmoor.Model.Entity;
using Voxmoor.Protocol;
using Voxmoor.Service.Audio;
using Voxmoor.Service.EntityViewManager;
using Voxmoor.View.Entity.Interpolation;
using Voxmoor.View.Materials;

namespace Voxmoor.View.Entity;

/// <remarks>Loses its sting, carries pollen and has angry eyes.</remarks>
public class BeeMobView(
    [Resource("Entity/Bee", ScenePath = MapEntityViewManager.MobsHolderName)] TestableSceneObject obj, IBeeMob mob,
    IEngineEventService eventService, IMaterialResources materialResources, IEntityMovementInterpolator movementInterpolator)
    : BreedableMobEntityView(obj, mob, eventService, materialResources, movementInterpolator)
{
    private const string Body = "Model/BeeRoot/body/";
    private const int CarriesNectar = 1;
    private const int FertilizeMs = 2000;

    private static readonly int Pollinate = Animator.HashOf("Pollinate");

    [Specify(Body + "bodyBack/nectar")] private readonly Renderer _nectarRenderer = null!;
    [Specify(Body + "bodyBack/sting")] private readonly Renderer _stingRenderer = null!;
    [Specify(Body + "head/normalEyes")] private readonly Renderer _normalEyesRenderer = null!;
    [Specify(Body + "head/evilEyes")] private readonly Renderer _evilEyesRenderer = null!;

    private pMobAnimation _lastAnimationType = pMobAnimation.NoAnimation;

    protected override string TextureName => "Bee";
    protected override IReadOnlyList<Renderer> SkinParts => [_stingRenderer, _normalEyesRenderer, _nectarRenderer, _evilEyesRenderer];

    public override void Initialize(pMapEntity mapEntity, int movesIntervalMs, ISoundPlayer soundPlayer)
    {
        // A reused view may still have its parts hidden by PlayDieAnimation or its eyes angry, so
        // the starting state is set here. It comes before the base call so that it cannot undo
        // anything done there.
        _stingRenderer.Enabled = _normalEyesRenderer.Enabled = true;
        _nectarRenderer.Enabled = _evilEyesRenderer.Enabled = false;
        _lastAnimationType = pMobAnimation.NoAnimation;
        base.Initialize(mapEntity, movesIntervalMs, soundPlayer);
    }

    public override void UpdateEntityInfo(pMapEntity mapEntity)
    {
        base.UpdateEntityInfo(mapEntity);
        // The charged flag works in reverse here: a charged bee is drawn without its sting.
        if (mapEntity.HasIsCharged)
            _stingRenderer.Enabled = !mapEntity.IsCharged;
        if (mapEntity.HasMetadata)
        {
            // Metadata 1 shows the nectar and starts the pollen; any other value hides the one and
            // stops the other, so the two stay in step.
            _nectarRenderer.Enabled = mapEntity.Metadata == CarriesNectar;
            SetParticles(EntityParticleType.BeePollen, _nectarRenderer.Enabled);
        }

        if (!mapEntity.HasMobAnimation)
            return;
        switch (mapEntity.MobAnimation)
        {
            // No animation calms the bee when the one before it was Aiming; otherwise it matches
            // no case and changes nothing but the remembered value.
            case pMobAnimation.NoAnimation when _lastAnimationType == pMobAnimation.Aiming:
                LookAngry(false);
                break;
            case pMobAnimation.Aiming:
                LookAngry(true);
                PlaySound(MobSpecificAudioType.BeeAggressive);
                break;
            case pMobAnimation.Pollinate:
                PlayState(Pollinate);
                PlaySound(MobSpecificAudioType.BeePollinate);
                break;
            case pMobAnimation.Fertilize:
                ShowParticles(EntityParticleType.Grow, FertilizeMs);
                break;
            case pMobAnimation.BeehiveEnterExit:
                PlaySound(MobSpecificAudioType.BeehiveEnter);
                break;
        }

        // Reached only by updates that carry an animation. After Aiming, an update without one
        // returns earlier and keeps Aiming remembered, so a later NoAnimation still brings the
        // normal eyes back.
        _lastAnimationType = mapEntity.MobAnimation;
    }

    protected override void PlayDieAnimation()
    {
        foreach (var part in SkinParts)
            part.Enabled = false;
        base.PlayDieAnimation();
    }

    /// <summary>
    /// Both renderers are set from one flag, so exactly one pair of eyes is enabled after the call.
    /// </summary>
    private void LookAngry(bool state) => (_evilEyesRenderer.Enabled, _normalEyesRenderer.Enabled) = (state, !state);
}

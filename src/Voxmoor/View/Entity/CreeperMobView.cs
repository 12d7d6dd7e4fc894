/*
 * Shows a creeper that swells and blinks before exploding and may wear a glowing shell.
 * UpdateEntityInfo only notes that swelling has started or stopped and handles the hiss; the
 * engine update then changes the scale step by step through Swell until it reaches its limit.
 * Blinking swaps the skin for a white texture, so the real skin is remembered in Initialize and
 * put back afterwards. The shell is a second renderer with its own texture, which slides while the
 * shell is enabled.
 */
using GameEngine.Graphics;
using GameEngine.Timing;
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

/// <remarks>Swells, blinks and hisses before it explodes. Lightning charges it with a glowing shell.</remarks>
public sealed class CreeperMobView : NonArmedMobEntityView, ICreeperMobView
{
    private const float BlinkPeriod = 0.1f;
    private const float MaxSwellingValue = 1.3f;
    private const float MinSwellingValue = 1;
    private const float ShellAnimationSpeed = 0.005f;
    private const float SwellingTime = 1.5f;
    /// <summary>
    /// Comes to 0.3 / 1.5 = 0.2 a second, so a creeper swells from 1 to 1.3 in 1.5 seconds.
    /// </summary>
    private const float SwellingValuePerSecond = (MaxSwellingValue - MinSwellingValue) / SwellingTime;
    private const int ShellSkin = 2;

    [Specify("Model/ChargedShell")] private readonly SkinnedRenderer _shellRenderer = null!;

    /// <summary>
    /// The first two numbers are the texture's scale and stay 1; the last two are its offset, which
    /// AnimateChargedShell moves.
    /// </summary>
    private Vector4 _shellOffset = new(1, 1, 0, 0);
    private Texture? _skinTexture;
    /// <summary>
    /// True while the scale is still on its way to a limit. It is separate from _isSwelling, which
    /// gives the direction and stays true after full size is reached.
    /// </summary>
    private bool _change;
    private bool _isSwelling;
    private bool _isWhite;
    private float _lastBlinkingTime;

    public CreeperMobView(
        [Resource("Entity/Creeper", ScenePath = MapEntityViewManager.MobsHolderName)] TestableSceneObject obj, ICreeperMob mob,
        IEngineEventService eventService, IMaterialResources materialResources, IEntityMovementInterpolator movementInterpolator)
        : base(obj, mob, eventService, materialResources, movementInterpolator)
    {
        _shellRenderer.SharedMaterial = GetEntityMaterial(EntityMaterialType.TranslucentZPrePass);
        MaterialFeature |= MaterialFeature.AlphaTint;
    }

    protected override string TextureName => "Creeper";
    protected override int MaxSkinIndex => 1;
    protected override EntityMaterialType? InvisibilityMaterial => EntityMaterialType.Transparent;

    public override void Initialize(pMapEntity mapEntity, int movesIntervalMs, ISoundPlayer soundPlayer)
    {
        base.Initialize(mapEntity, movesIntervalMs, soundPlayer);
        // Taken after the base call and kept, since blinking replaces the texture on the renderer
        // itself.
        _skinTexture = SkinTexture;
        if (MaterialResources.GetMapEntitySkinTexture(TextureName, ShellSkin) is { } charge)
        {
            // The offset keeps sliding, so the texture has to repeat to cover the shell without a
            // gap.
            charge.Wrap = TextureWrap.Repeat;
            _shellRenderer.SetTexture(charge);
        }

        _shellRenderer.SetAddColor(Color.White.WithAlpha(0.6f));
    }

    public override void SetLight(Color color)
    {
        base.SetLight(color);
        // The shell takes the light's colour while the creeper's renderer is enabled and plain
        // white otherwise.
        _shellRenderer.SetColor(IsEnabledRenderer ? color : Color.White);
    }

    public override void UpdateEntityInfo(pMapEntity mapEntity)
    {
        base.UpdateEntityInfo(mapEntity);
        // Acts on the change and not on the state: a repeated Swelling update doesn't start the
        // hiss again.
        if (mapEntity.MobAnimation == pMobAnimation.Swelling && !_isSwelling)
        {
            PlaySound(MobSpecificAudioType.CreeperHisses);
            _isSwelling = _change = true;
        }
        else if (mapEntity.MobAnimation == pMobAnimation.NoAnimation && _isSwelling)
        {
            SoundPlayer?.Stop(MobSpecificAudioType.CreeperHisses);
            _isSwelling = false;
            _change = true;
        }

        if (mapEntity.HasIsCharged)
            _shellRenderer.Enabled = mapEntity.IsCharged;
    }

    /// <summary>
    /// Empty, so a call for an attack shows nothing on a creeper.
    /// </summary>
    public override void AttackAnimation()
    {
    }

    public override void OnPutToPool()
    {
        base.OnPutToPool();
        if (_isSwelling)
            SoundPlayer?.Stop(MobSpecificAudioType.CreeperHisses);
        // Clearing _change matters as much as the scale below; otherwise the next creeper would
        // begin by shrinking and blinking.
        _isSwelling = _change = _isWhite = false;
        SetLocalScale(MinSwellingValue);
        _shellRenderer.Enabled = false;
    }

    protected override void PlayDieAnimation()
    {
        _shellRenderer.Enabled = false;
        // Death may come during a white blink, so the skin is put back before the animation plays.
        Renderer.SetTexture(_skinTexture);
        base.PlayDieAnimation();
    }

    protected override void EngineEventServiceOnUpdate()
    {
        if (_change)
            Swell();
        AnimateChargedShell();
        base.EngineEventServiceOnUpdate();
    }

    private void Swell()
    {
        Blinking(true);
        var step = FrameTime.DeltaTime * SwellingValuePerSecond;
        // Shrinking runs at the same speed: a creeper stopped at 1.1 needs half a second to return
        // to 1. The clamp also keeps a long frame from passing the limit.
        var scale = MathU.Clamp(this.GetLocalScale().Y + (_isSwelling ? step : -step), MinSwellingValue, MaxSwellingValue);
        SetLocalScale(scale);
        // Comparing floats exactly works here because the clamp returns the limit itself once it
        // is reached.
        if (scale != (_isSwelling ? MaxSwellingValue : MinSwellingValue))
            return;
        _change = false;
        // Ends on the real skin, whichever colour the last blink left.
        Blinking(false);
    }

    private void Blinking(bool state)
    {
        // The period holds back only further blinks; a call with false goes through at once.
        // Texture changes while swelling are therefore at least 0.1 seconds apart.
        if (state && FrameTime.Time - _lastBlinkingTime < BlinkPeriod)
            return;
        _lastBlinkingTime = FrameTime.Time;
        _isWhite = state && !_isWhite;
        Renderer.SetTexture(_isWhite ? Texture2D.White : _skinTexture);
    }

    private void AnimateChargedShell()
    {
        if (!_shellRenderer.Enabled)
            return;
        var step = ShellAnimationSpeed * PerFrame.Frames;
        // The remainder keeps both offsets below 1, which looks the same on a repeating texture:
        // 0.998 plus a step of 0.005 becomes 0.003.
        _shellOffset = _shellOffset with { Z = (_shellOffset.Z + step) % 1, W = (_shellOffset.W + step) % 1 };
        _shellRenderer.SetTextureScaleOffset(_shellOffset);
    }
}

/*
 * Carries the player's state over to the body: animator values, pitch, held item, armor and
 * particle flags. SetPlayerBody must come before Init, which subscribes to the engine and the
 * body's animation events and leaves the model hidden. Setting Enabled to true shows it and brings
 * light, flight, gesture, riding and walking up to date. Particles are switched as flags on the
 * player, not on the body. Release ends the tweens, drops the subscriptions and forgets the body.
 */
using GameEngine.Animation;
using GameEngine.Graphics;
using GameEngine.Tweening;
using Testables.Impl;
using Testables.Interface;
using Voxmoor.Model.Common;
using Voxmoor.Model.Entity;
using Voxmoor.Model.Map.Item;
using Voxmoor.Protocol;
using Voxmoor.View.Entity.Particles;
using Voxmoor.View.Materials;

namespace Voxmoor.View.Entity;

/// <summary>Has the player's body do what the player does.</summary>
public partial class TpAnimationView(
    IMaterialResources materialResources, IPlayer player, IEngineEventService engineEventService,
    IEntityFoodParticles entityFoodParticles) : IAnimationView
{
    private const float PitchSeconds = 0.3f;

    private static readonly Log Log = LogGroup.Entity.GetLogger();

    /// <summary>Before the mouth.</summary>
    private static readonly Vector3 FoodOffset = new(0, 1.44f, 0.33f);

    private IPlayerBody? _playerBody;
    private ValueTween<float>? _bodyPitchTween;
    private Tween? _bubbles;
    /// <summary>
    /// The pitch last applied, from which the next tween starts.
    /// </summary>
    private float _currentBodyPitch;

    public event Action? AnimationHitTargetBlock;
    public event Action<float>? RangeWeaponCharged;

    public bool Enabled
    {
        // Reads the body but writes the model's active state, so without a body it stays false
        // whatever is set.
        get => _playerBody is { Enabled: true };
        set => SetVisionMode(value);
    }

    /// <summary>
    /// May be read only while a body is set, as nothing here checks for null.
    /// </summary>
    public ITransform ToolEndPoint => new EngineTransform(_playerBody!.ToolEndPoint.SceneObject);

    /// <summary>
    /// Null until the body's animator is initialised, so calls made through it before then are
    /// skipped. SetVisionMode sends the lasting values again when the model is shown.
    /// </summary>
    private Animator? Animator => _playerBody?.Animator is { IsInitialized: true } animator ? animator : null;

    public void SetPlayerBody(IPlayerBody playerBody) => _playerBody = playerBody;

    public void Init()
    {
        if (_playerBody is not { } body)
        {
            Log.Error("_playerBody is null!");
            return;
        }

        // The material is shared, so the shader changes for everything that uses it.
        if (Shader.Find("Entity/Opaque") is { } shader && body.BodyRenderer.SharedMaterial is { } material)
            material.Shader = shader;
        body.SetLocalPosition(Vector3.Zero);
        // Removing a handler that is not there does nothing, so this lets Init run twice on one
        // body without handling each event twice.
        Unsubscribe(body);
        engineEventService.Update += EngineEventServiceOnUpdate;
        body.AnimationEventHandler.HitTargetBlock += OnHitTargetBlock;
        body.AnimationEventHandler.Eat += OnEat;
        SetVisionMode(false);
        body.SetElytraMaterial(materialResources);
        UpdateSkin();
    }

    public void UpdateLightLevel() => _playerBody?.SetLight(player.LightColor);

    /// <summary>
    /// Invisibility turns off the body's renderer only; the held item is not touched here.
    /// </summary>
    public void UpdateSkin()
    {
        if (_playerBody != null)
            _playerBody.BodyRenderer.Enabled = !player.Invisibility;
    }

    /// <summary>
    /// The place in the array decides the armor type, so the order of the stacks matters.
    /// </summary>
    public void ChangeArmor(ItemStack[] armors)
    {
        for (var slot = 0; slot < armors.Length; slot++)
            _playerBody?.ChangeArmor(materialResources, ArmorTypeExtensions.ToArmorType(slot), armors[slot]);
    }

    public void UpdateHandItem()
    {
        var stack = player.CurrentItem;
        if (player.IsPipetteActivated)
            _playerBody?.ToolSceneObject.SetActive(false);
        else
            _playerBody?.SetHandItem(materialResources, stack.Item, stack.Metadata, stack.RGB, stack.HasEnchantments);
    }

    public void RotateElytra(float angle) => _playerBody?.RotateElytra(angle);

    public void SetModelPitchAngle(float angle)
    {
        // A running tween only gets a new end, so two tweens never pull at the pitch together.
        if (_bodyPitchTween is { IsPlaying: true } running)
        {
            running.ChangeEnd(angle);
            return;
        }

        // Goes evenly from the current pitch: from 10 to 40 it is at 25 after 0.15 seconds.
        _bodyPitchTween = Tweens.To(() => _currentBodyPitch, UpdateBodyPitch, angle, PitchSeconds).SetEase(Ease.Linear)
            .OnComplete(() => _bodyPitchTween = null);
    }

    public void UpdateHandGestureAnimation()
    {
        // The animator check holds for all five gestures, because && binds more loosely than the
        // whole pattern. Other gestures leave the hands as they are.
        if (player.CurrentHandGesture is HandGesture.StartDigging or HandGesture.NoGesture or HandGesture.StartAiming
            or HandGesture.StartEating or HandGesture.StartShielding && Animator != null)
        {
            _playerBody?.SetHandAnimation(player.CurrentHandGesture);
        }
    }

    public void PlayAttackAnimation() => Animator?.Play(AnimatorParams.Attack, AnimatorParams.HandsLayer);

    public void PlaySwordAttackAnimation() => Animator?.Play(AnimatorParams.SwordAttack, AnimatorParams.HandsLayer);

    public void PlayDigAnimation(bool once)
    {
        // Lasting digging is a gesture.
        if (once)
            Animator?.Play(AnimatorParams.Dig, AnimatorParams.HandsLayer);
    }

    public void PlayBuildAnimation() => PlayDigAnimation(true);

    public void PlayFlyingAnimation(bool state)
    {
        SetParticles(EntityParticleType.Flight, state);
        Animator?.SetBool(AnimatorParams.IsFlying, state);
    }

    /// <summary>
    /// One flag serves both hands: true is the left, false the right.
    /// </summary>
    public void StartLeftHandShieldBlocking() => Animator?.SetBool(AnimatorParams.HoldingLeftShield, true);

    public void StartRightHandShieldBlocking() => Animator?.SetBool(AnimatorParams.HoldingLeftShield, false);

    public void StopShieldBlockingAnimations()
    {
    }

    public void UpdateSittingAnimation()
    {
        Animator?.SetBool(AnimatorParams.IsSitting, player.RidingState.IsRidingMob());
        Animator?.SetBool(AnimatorParams.SitInBoat, player.RidingState == RidingState.ControlledBoat);
    }

    public void UpdateForwardAndStrafing()
    {
        Animator?.SetFloat(AnimatorParams.Forward, player.MoveForward);
        // The animator's sideways axis runs opposite to the player's, hence the minus.
        Animator?.SetFloat(AnimatorParams.Strafe, -player.MoveStrafing);
    }

    public void PlayWalkAnimation()
    {
        if (Animator is not { } animator)
            return;
        // Standing or riding gives 0, so the legs rest. A multiplier of -1.5 counts as 1.5, and
        // becomes -1.5 again only when the player moves backward.
        var speed = player is { IsMoving: true, RidingState: RidingState.None } ? MathU.Abs(player.SpeedMultiplier) : 0;
        animator.SetFloat(AnimatorParams.MovementSpeedMultiplier, player.IsMoveBackward ? -speed : speed);
        animator.SetBool(AnimatorParams.IsSwimming, player is { IsSwimming: true, IsMoving: true });
        animator.SetBool(AnimatorParams.IsSprinting, player.IsSprinting);
    }

    public void SetBurningParticle(bool isBurning) => SetParticles(EntityParticleType.Fire, isBurning);

    public void PlayStatusEffectWithColor(Color color)
    {
        // Off and on again makes this a fresh start even if an effect was showing, and the new
        // color is in place before the flag returns.
        SetParticles(EntityParticleType.StatusEffect, false);
        player.StatusEffectColor = color;
        SetParticles(EntityParticleType.StatusEffect, true);
    }

    public void StopStatusEffect() => SetParticles(EntityParticleType.StatusEffect, false);

    public void PlayBubblesParticle()
    {
        // The old timer would end the new bubbles too early: if they last 1000 ms and start again
        // after 600, it would stop them 400 ms later.
        _bubbles?.Kill();
        SetParticles(EntityParticleType.Bubble, true);
        _bubbles = Tweens.Call(EntityParticleType.Bubble.DurationMs() / 1000f, StopBubblesParticle);
    }

    public void StopBubblesParticle() => SetParticles(EntityParticleType.Bubble, false);

    /// <summary>
    /// The tweens are killed first so that their callbacks do not run afterwards. The food
    /// particles are handed back for the caller to release.
    /// </summary>
    public IList<IReleasable> Release()
    {
        _bodyPitchTween?.Kill();
        _bubbles?.Kill();
        AnimationHitTargetBlock = null;
        RangeWeaponCharged = null;
        // Needs the body, so it comes before the field is cleared.
        if (_playerBody is { } body)
            Unsubscribe(body);
        _playerBody = null;
        return [entityFoodParticles];
    }

    private void Unsubscribe(IPlayerBody body)
    {
        engineEventService.Update -= EngineEventServiceOnUpdate;
        body.AnimationEventHandler.HitTargetBlock -= OnHitTargetBlock;
        body.AnimationEventHandler.Eat -= OnEat;
    }

    private void SetVisionMode(bool isVisible)
    {
        _playerBody?.PlayerModel.SetActive(isVisible);
        if (!isVisible)
            return;
        UpdateLightLevel();
        // Having no gravity is what counts as flying.
        PlayFlyingAnimation(!player.IsGravity);
        UpdateHandGestureAnimation();
        UpdateSittingAnimation();
        UpdateForwardAndStrafing();
        PlayWalkAnimation();
    }

    private void UpdateBodyPitch(float pitch)
    {
        _currentBodyPitch = pitch;
        _playerBody?.SetBodyPitch(pitch);
    }

    /// <summary>
    /// Changes one bit and keeps the rest: turning Fire off leaves Bubble on.
    /// </summary>
    private void SetParticles(EntityParticleType type, bool isOn) =>
        player.ActiveParticles = isOn ? player.ActiveParticles | type : player.ActiveParticles & ~type;

    private void OnHitTargetBlock() => AnimationHitTargetBlock?.Invoke();

    /// <summary>
    /// Called by the eating animation, so the item is checked again: crumbs appear only for food,
    /// and only if the player has a body transform.
    /// </summary>
    private void OnEat()
    {
        if (player.CurrentItem.Item.IsFood && player.BodyTransform is { } body)
            entityFoodParticles.Initialize(body, player.CurrentItem, player.LightColor, FoodOffset);
    }
}

/*
 * Joins a player model to its scene object, camera view and animation view, and turns their events
 * into events of its own. Initialize attaches the handlers, prepares the camera view before the
 * animation view, and subscribes to status effect changes; after that the engine's late update
 * drives the camera. Unsubscribe detaches the handlers, and Release also drops the listeners and
 * disposes the signals. Two flags hold this life cycle together: _isSubscribed keeps handlers from
 * being attached or removed twice, and _isInitialized guards the signal subscription. Most other
 * methods hand the call to one of the views, and the virtual ones let subclasses add to it.
 */
using GameEngine.Audio;
using GameEngine.Graphics;
using GameEngine.Scene;
using GameEngine.Tweening;
using Testables.Impl;
using Testables.Interface;
using Voxmoor.Controller.Environment;
using Voxmoor.Enums.View;
using Voxmoor.Model.Entity;
using Voxmoor.Model.Options;
using Voxmoor.Protocol;
using Voxmoor.Service.Tools;
using Voxmoor.Signals.Map.Player.Model;
using Zorv.Signal;

namespace Voxmoor.View.Entity;

/// <remarks>Owns the camera view and the animation view of its mode, and passes on to them what concerns them alone.</remarks>
public abstract partial class PlayerView : IPlayerView
{
    /// <summary>
    /// Lowest size of SpeedMultiplier at which the camera sways while walking. The limit itself
    /// counts: 0.5 and -0.5 sway, 0.3 does not.
    /// </summary>
    private const float SlowestBobbing = 0.5f;

    private readonly IEngineEventService _engineEventService;
    private readonly IToolsService _toolsService;
    private readonly ISetupProtocolSettings _protocolSettings;
    private readonly MySignals _signals;
    /// <summary>
    /// Kept so that a later change of the field of view, or Release, can stop a tween that is still
    /// running.
    /// </summary>
    private ValueTween<float>? _cameraFOVTweener;
    /// <summary>
    /// True between Subscribe and Unsubscribe. Late update reads it too, to notice that the view
    /// was detached during the current round of calls.
    /// </summary>
    private bool _isSubscribed;
    /// <summary>
    /// Set by Initialize and cleared when the entity view is destroyed or on Release. While it is
    /// set, a repeated Initialize does not add a second signal handler.
    /// </summary>
    private bool _isInitialized;

    protected PlayerView(
        IPlayer player, IPlayerEntityView playerEntityView, IEngineEventService engineEventService,
        IPlayerCameraView playerCameraView, IAnimationView playerRendererView, IToolsService toolsService,
        IWaterPush waterPush, MySignals signals)
    {
        Player = player;
        PlayerEntityView = playerEntityView;
        _engineEventService = engineEventService;
        PlayerCameraView = playerCameraView;
        PlayerRendererView = playerRendererView;
        _toolsService = toolsService;
        _protocolSettings = toolsService.SetupProtocolSettings;
        _waterPush = waterPush;
        _signals = signals;
        CameraContainer = new EngineTransform(playerEntityView.CameraObj);
        Head = CameraContainer;
    }

    public event Action? AnimationBlockHit;
    public event Action? CameraPositionChange;
    public event Action? Jumped;
    public event Action? Grounded;
    public event Action<BlockMaterial>? PlayStepSound;
    public event Action<PlayerMove>? TransformChanged;
    public event Action<float>? RangeWeaponCharged;

    public ITransform CameraContainer { get; }
    /// <summary>
    /// Starts as the same object as CameraContainer, so turning one turns the other until a
    /// subclass assigns a different transform.
    /// </summary>
    public ITransform Head { get; protected set; }
    public Vector3i KillerPosition { get; set; }

    public AudioListener AudioListener => PlayerEntityView.AudioListener;
    public Vector3 GetAimingDirection => PlayerCameraView.GetAimingDirection;
    public Quaternion GetCameraContainerRotation => PlayerCameraView.CameraContainerRotation;
    public Vector3[] CameraFrustumCorners => PlayerCameraView.CameraFrustumCorners;
    public float InteractionLength => PlayerCameraView.InteractionLength;
    public CameraMode PlayerCameraMode => PlayerCameraView.ViewMode;
    public float DistanceToCamera => PlayerCameraView.DistanceToCamera;
    public ITransform ToolEndPoint => PlayerRendererView.ToolEndPoint;

    public Vector3 LocalPosition
    {
        get => PlayerEntityView.GetLocalPosition();
        set => PlayerEntityView.SetLocalPosition(value);
    }

    public virtual bool Enabled
    {
        set => PlayerRendererView.Enabled = value;
    }

    protected IPlayer Player { get; }
    protected IPlayerEntityView PlayerEntityView { get; }
    protected IPlayerCameraView PlayerCameraView { get; }
    protected IAnimationView PlayerRendererView { get; }

    public void PlayAttackAnimation() => PlayerRendererView.PlayAttackAnimation();

    public void PlayBuildAnimation() => PlayerRendererView.PlayBuildAnimation();

    public void CancelShooting() => PlayerRendererView.StopRangeWeaponAnimation();

    public bool CanInteract(Vector3 position) => PlayerCameraView.CanInteract(position);

    /// <summary>
    /// Stops the walking sway of the camera while the weapon is drawn. A later PlayWalkAnimation
    /// decides on the sway afresh and can start it again.
    /// </summary>
    public virtual void ChargingRangeWeapon()
    {
        PlayerRendererView.PlayChargeRangeWeaponAnimation();
        PlayerCameraView.PlayCameraWalkAnimation(false);
    }

    public void UpdateHandGestureAnimation() => PlayerRendererView.UpdateHandGestureAnimation();

    public void PlayBubblesParticle() => PlayerRendererView.PlayBubblesParticle();

    public void PlayDigAnimation(bool once) => PlayerRendererView.PlayDigAnimation(once);

    public void PlayFlyingAnimation(bool state) => PlayerRendererView.PlayFlyingAnimation(state);

    public void StartLeftHandShieldBlocking() => PlayerRendererView.StartLeftHandShieldBlocking();

    public void StartRightHandShieldBlocking() => PlayerRendererView.StartRightHandShieldBlocking();

    public void UpdateSittingAnimation() => PlayerRendererView.UpdateSittingAnimation();

    public void RotateElytra(float angle) => PlayerRendererView.RotateElytra(angle);

    public Ray ScreenPointToRay(Vector2 screenPoint) => PlayerCameraView.GetRayFromHead(screenPoint);

    public void SetBurningParticle(bool isBurning) => PlayerRendererView.SetBurningParticle(isBurning);

    public virtual void SetCurrentItem() => PlayerRendererView.UpdateHandItem();

    public void SetModelPitchAngle(float angle) => PlayerRendererView.SetModelPitchAngle(angle);

    public void StopBubblesParticle() => PlayerRendererView.StopBubblesParticle();

    public void StopShieldBlockingAnimations() => PlayerRendererView.StopShieldBlockingAnimations();

    public void PlaySwordAttackAnimation() => PlayerRendererView.PlaySwordAttackAnimation();

    public void TryToLaunchArrow() => PlayerRendererView.TryToLaunchArrow();

    public void TwitchCamera() => PlayerCameraView.TwitchCamera();

    public void UpdateForwardAndStrafing() => PlayerRendererView.UpdateForwardAndStrafing();

    public virtual void UpdateLightLevel() => PlayerRendererView.UpdateLightLevel();

    public void UpdateSkin() => PlayerRendererView.UpdateSkin();

    public virtual void SetLocalScale(float scale) => PlayerEntityView.SetLocalScale(scale);

    /// <summary>
    /// Attaches the player to a new parent, or to none for null, and lines it up with it: scale 1,
    /// no offset, no turn of its own. The resets come after SetParent because local values are
    /// relative to the parent in force.
    /// </summary>
    public void SetParentTransform(ITransform? parent)
    {
        PlayerEntityView.SetParent(parent);
        PlayerEntityView.SetLocalScale(1);
        PlayerEntityView.SetLocalPosition(Vector3.Zero);
        PlayerEntityView.SetLocalRotation(Quaternion.Identity);
        // Comes last, since the new parent and the cleared rotation can change where the camera
        // points; the rotation held by the camera view is applied again.
        CameraContainer.Rotation = GetCameraContainerRotation;
    }

    public void SetParentTransform(SceneObject parent) => SetParentTransform(new EngineTransform(parent));

    // What only a body can show.
    public virtual void SetBodyParentTransform(SceneObject parent)
    {
    }

    public virtual void SetPlayerModelSkin(Texture? texture)
    {
    }

    public virtual void StartDieAnimation()
    {
    }

    public virtual void VisualizeDamage()
    {
    }

    public virtual void Resurrect()
    {
    }

    public virtual void UpdateVisibility()
    {
    }

    /// <summary>
    /// May be called again on a view that is already initialized: the handlers and the signal
    /// subscription are guarded, while the camera, the animation view, the killer position and the
    /// effects are set up anew.
    /// </summary>
    public void Initialize(IEnvironmentController environmentController)
    {
        Subscribe();
        PlayerCameraView.Init(
            PlayerEntityView.Camera, CameraContainer, PlayerEntityView.TweenPositionCamera, PlayerEntityView.TweenRotationCamera);
        environmentController.SetFollowCamera(CameraContainer);
        PlayerRendererView.Init();
        KillerPosition = Vector3i.Zero;
        StartReporting();
        // Adds one step of gravity to the vertical motion and leaves X and Z alone. No flag guards
        // this, so it is added on each call for a player under gravity.
        if (Player.IsGravity)
            Player.Motion = Player.Motion with { Y = Player.Motion.Y + _protocolSettings.GravityAcceleration };
        // The handler is a lambda without a stored reference, so it cannot be removed one by one;
        // disposing _signals in Release is what ends it.
        if (!_isInitialized)
        {
            _signals.Subscribe<StatusEffectsUpdatedSignal>(_ =>
            {
                UpdateStatusEffectParticle();
                UpdateVisibility();
            });
        }

        _isInitialized = true;
        PlayerCameraView.Reset();
        // The signal reports only later changes, so effects the player already has must be shown
        // here.
        UpdateStatusEffectParticle();
    }

    /// <summary>
    /// Must mirror Subscribe line for line: a handler added there and not removed here would keep
    /// this view alive and called. A second call does nothing.
    /// </summary>
    public void Unsubscribe()
    {
        if (!_isSubscribed)
            return;
        _isSubscribed = false;
        PlayerEntityView.Destroyed -= PlayerEntityViewOnDestroy;
        PlayerEntityView.Grounded -= PlayerEntityViewOnGrounded;
        _toolsService.TimeController.PlayerPhysicsTick -= TimeControllerOnPlayerPhysicsTick;
        _engineEventService.Update -= EngineEventServiceOnUpdate;
        _engineEventService.LateUpdate -= EngineEventServiceOnLateUpdate;
        PlayerRendererView.AnimationHitTargetBlock -= PlayerRendererViewOnHitTargetBlock;
        PlayerRendererView.RangeWeaponCharged -= PlayerRendererViewOnRangeWeaponCharged;
    }

    /// <summary>
    /// Turns the effects off in the animation view only. The player's own state is untouched, so
    /// the next status effect signal can start the particles again.
    /// </summary>
    public void ResetEffects()
    {
        SetBurningParticle(false);
        PlayerRendererView.StopStatusEffect();
        StopBubblesParticle();
        PlayFlyingAnimation(false);
    }

    public void ResetSceneObjectPosition() => PlayerEntityView.SetPosition(Player.Position);

    /// <summary>
    /// Puts the head back at the origin of its parent with no turn, then resets the camera view,
    /// which follows the head when Head is still CameraContainer.
    /// </summary>
    public void RestoreCameraPosition()
    {
        Head.LocalRotation = Quaternion.Identity;
        Head.LocalPosition = Vector3.Zero;
        PlayerCameraView.Reset();
    }

    public void PlayWalkAnimation()
    {
        PlayerRendererView.PlayWalkAnimation();
        // The camera sways only for a player who walks under its own power: moving under gravity,
        // fast enough, not steering a boat, and not in water, in lava, or on a ladder or vines.
        // IsInit is tested first, so nothing sways before the camera view is ready. False is
        // passed on as well, which stops a sway already running.
        PlayerCameraView.PlayCameraWalkAnimation(
            PlayerCameraView.IsInit && Player.RidingState != RidingState.ControlledBoat && Player is { IsMoving: true, IsGravity: true } &&
            MathU.Abs(Player.SpeedMultiplier) >= SlowestBobbing &&
            Player is { IsInWater: false, IsInLava: false, IsOnLadderOrOnVines: false });
        // The walk animation was just requested above, so a player who stands still and digs needs
        // the repeating dig animation requested again after it.
        if (!Player.IsMoving && Player.CurrentHandGesture == HandGesture.StartDigging)
            PlayDigAnimation(false);
    }

    /// <summary>
    /// Reads the Depth Strider level from the boots before passing the armor on. A missing boots
    /// slot, no enchantments, or an array too short to hold that index gives 0; otherwise the level
    /// is kept between 0 and MaxDepthStriderLevel.
    /// </summary>
    public virtual void UpdateArmor()
    {
        var armor = Player.Inventory.ArmorInventory;
        var boots = ArmorType.Boots.ToArmorSlot();
        _depthStriderLevel = boots < armor.Length && armor[boots].Enchantments is { Length: > DepthStrider } levels
            ? MathU.Clamp(levels[DepthStrider], 0, MaxDepthStriderLevel)
            : 0;
        PlayerRendererView.ChangeArmor(armor);
    }

    public void SetFieldOfView(int value)
    {
        // A running tween would overwrite the new value on its next step, so it is stopped first.
        _cameraFOVTweener?.Kill();
        PlayerEntityView.Camera.FieldOfView = ClampFieldOfView(value);
    }

    /// <summary>
    /// Moves from the present field of view to the clamped value over tweenDuration. The old tween
    /// is killed first, or both would write to the same camera; the new one starts from wherever
    /// the old one stopped.
    /// </summary>
    public void SetFieldOfView(int value, float tweenDuration)
    {
        var camera = PlayerEntityView.Camera;
        _cameraFOVTweener?.Kill();
        _cameraFOVTweener = Tweens
            .To(() => camera.FieldOfView, fov => camera.FieldOfView = fov, ClampFieldOfView(value), tweenDuration)
            .SetEase(Ease.InSine);
    }

    /// <summary>
    /// C# lets an event be raised only inside the class that declares it, so the public On methods
    /// let other objects raise these events. With no listeners the call does nothing.
    /// </summary>
    public void OnCameraPositionChanged() => CameraPositionChange?.Invoke();

    public void OnJumped() => Jumped?.Invoke();

    public void OnPlayStepSound(BlockMaterial material) => PlayStepSound?.Invoke(material);

    public void OnTransformChanged(PlayerMove move) => TransformChanged?.Invoke(move);

    /// <summary>
    /// Takes the view out of use: listeners are cleared, the tween is stopped and the handlers are
    /// detached. It does not release the animation and camera views itself but returns them to the
    /// caller; an override has to keep them in its list.
    /// </summary>
    public virtual IList<IReleasable> Release()
    {
        Player.Enabled = false;
        AnimationBlockHit = null;
        CameraPositionChange = null;
        Jumped = null;
        Grounded = null;
        PlayStepSound = null;
        TransformChanged = null;
        RangeWeaponCharged = null;
        _cameraFOVTweener?.Kill();
        Unsubscribe();
        _isInitialized = false;
        _signals.Dispose();
        return [PlayerRendererView, PlayerCameraView];
    }

    /// <summary>
    /// Both limits are allowed values; anything beyond them becomes the nearer limit.
    /// </summary>
    private static int ClampFieldOfView(int value) => MathU.Clamp(value, GameConstants.MinFieldOfView, GameConstants.MaxFieldOfView);

    private void Subscribe()
    {
        if (_isSubscribed)
            return;
        // Set before the handlers are attached, so a nested or repeated call returns at the check
        // above.
        _isSubscribed = true;
        PlayerEntityView.Destroyed += PlayerEntityViewOnDestroy;
        PlayerEntityView.Grounded += PlayerEntityViewOnGrounded;
        _toolsService.TimeController.PlayerPhysicsTick += TimeControllerOnPlayerPhysicsTick;
        _engineEventService.Update += EngineEventServiceOnUpdate;
        _engineEventService.LateUpdate += EngineEventServiceOnLateUpdate;
        PlayerRendererView.AnimationHitTargetBlock += PlayerRendererViewOnHitTargetBlock;
        PlayerRendererView.RangeWeaponCharged += PlayerRendererViewOnRangeWeaponCharged;
    }

    /// <summary>
    /// The entity view is gone, so its handlers are detached, and clearing the flag lets a later
    /// Initialize subscribe to the signal again. The signals are not disposed here.
    /// </summary>
    private void PlayerEntityViewOnDestroy()
    {
        Unsubscribe();
        _isInitialized = false;
    }

    private void PlayerEntityViewOnGrounded() => Grounded?.Invoke();

    private void PlayerRendererViewOnHitTargetBlock() => AnimationBlockHit?.Invoke();

    private void PlayerRendererViewOnRangeWeaponCharged(float strength) => RangeWeaponCharged?.Invoke(strength);

    private void EngineEventServiceOnLateUpdate()
    {
        // A view that is replaced in the middle of a round still has its turn.
        if (!_isSubscribed || !Player.IsAlive && !Player.SpectatorModeEnabled || !Player.Enabled || !CameraContainer.Transform.IsAlive)
            return;
        // The turn with the seat comes before the camera update, so the camera uses this frame's
        // direction, and listeners are told only once the camera has its new place.
        Player.TurnWithSeat();
        PlayerCameraView.UpdateCamera();
        OnCameraPositionChanged();
    }

    /// <summary>
    /// Mixes one colour from all active effects, using a table from effect to level. If the map
    /// does not support the display or no effect is left, the particles are stopped, which also
    /// ends those of an effect that ran out.
    /// </summary>
    private void UpdateStatusEffectParticle()
    {
        if (Player.Map.SupportsStatusEffectVisualization && Player.HasAnyStatusEffect)
        {
            PlayerRendererView.PlayStatusEffectWithColor(PlayerEntityView.CalcPotionLiquidColor(
                Player.StatusEffects.ToDictionary(effect => effect.Key, effect => effect.Value.Level)));
        }
        else
        {
            PlayerRendererView.StopStatusEffect();
        }
    }
}

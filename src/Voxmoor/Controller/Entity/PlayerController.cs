/*
 * Holds the player controller's dependencies, modifiers, events and lifetime. The constructor
 * subscribes to the model and the tools service, copies the protocol limits and sets up the
 * camera; Release undoes the subscriptions and gives up the view. Events of the model are passed
 * on as the controller's own, so listeners needn't know Player. Speed and field of view aren't
 * recomputed by themselves: code that changes a modifier field has to call UpdateSpeed or
 * SetFOVWithDuration afterwards.
 */
using GameEngine.Scene;
using GameEngine.Tweening;
using Testables.Impl;
using Testables.Interface;
using Voxmoor.Controller.Environment;
using Voxmoor.Controller.SFX.TeleportSFX;
using Voxmoor.Enums.Audio;
using Voxmoor.Model.Entity;
using Voxmoor.Model.Options;
using Voxmoor.Model.Persistence;
using Voxmoor.Service.Network;
using Voxmoor.Service.Tools;
using Voxmoor.Signals.Sound;
using Voxmoor.View.Entity;
using Zorv.Controller;
using Zorv.Signal;

namespace Voxmoor.Controller.Entity;

/// <remarks>
/// Speed and field of view are products and sums of what sneaking, sprinting, eating, drawing a bow and effects contribute:
/// each action changes its own share only.
/// </remarks>
public partial class PlayerController : BaseController, IPlayerController, ILookTarget
{
    public const float DefaultPlayerSpeed = 6.28f;
    public const float CreativeSpeedMultiplier = 2;
    public const float DefaultSpeedMultiplier = 1;
    /// <summary>
    /// The lowest value that still allows a sprint; UpdateFoodPoints stops it below this.
    /// </summary>
    public const int MinFoodPointsForSprinting = 7;

    private const float SpectatorSpeed = 2.5f;
    private const float SlowedSpeed = 0.5f;

    private readonly Player _player;
    private readonly IGenericFactory<IPlayerView> _playerViewFactory;
    private readonly IOptions _options;
    private readonly IEnvironmentController _environmentController;
    private readonly IPlayerEntityView _playerEntityView;
    private readonly IToolsService _toolsService;
    private readonly IProcessActionService _actionService;
    private ITeleportSFXController? _teleportSFXController;
    private IPlayerView? _playerView;

    private float _movementSpeed = DefaultPlayerSpeed;
    private float _movementSpeedMultiplier = 1;
    /// <summary>
    /// The speed factors start at 1, which leaves a product unchanged, and the field of view shares
    /// below start at 0, which leaves a sum unchanged. Resetting an action means going back to
    /// these values.
    /// </summary>
    private float _bowModifierMovementSpeed = 1;
    private float _sneakModifierMovementSpeed = 1;
    private float _eatingModifierMovementSpeed = 1;
    private float _sprintedModifierMovementSpeed = 1;
    private float _bowModifierFOV;
    private float _sprintedModifierFOV;
    private float _statusEffectFovModifier;
    /// <summary>
    /// Squared, like the next one, to be compared with Vector3.DistanceSquared in IsWithinReach.
    /// </summary>
    private float _interactionDistanceSqr;
    private float _maxHitDistanceSqr;
    private bool _activated;

    public PlayerController(
        Player player, IGenericFactory<IPlayerView> playerViewFactory, IOptions options,
        IEnvironmentController environmentController, IPlayerEntityView playerEntityView, IToolsService toolsService,
        ITeleportSFXController teleportSFXController, IProcessActionService actionService)
    {
        _player = player;
        _playerViewFactory = playerViewFactory;
        _options = options;
        _environmentController = environmentController;
        _playerEntityView = playerEntityView;
        _toolsService = toolsService;
        _teleportSFXController = teleportSFXController;
        _actionService = actionService;
        toolsService.ProtocolSettingsInitialized += ToolsServiceOnProtocolSettingsInitialized;
        // The settings may change later, so the event above calls this again; this first call
        // gives the limits a value from the start.
        TakeRules();
        player.HealthsChanged += PlayerOnHealthsChanged;
        player.CollidedWithInteractiveBlock += PlayerOnCollidedWithInteractiveBlock;
        player.ActiveParticlesUpdated += PlayerOnActiveParticlesUpdated;
        player.Enabled = false;
        // Comes before SetCameraMode, so that the container exists when the camera mode is
        // applied.
        CameraContainer = new EngineTransform(playerEntityView.CameraObj);
        SetCameraMode(Prefs.CameraMode.Value);
        player.IsGravity = !Prefs.IsFlying.Value;
        // View throws while _playerView is null, and the constructor doesn't assign it itself, so
        // SetCameraMode has to have done so by here.
        View.PlayBuildAnimation();
        UpdateSpeed();
    }

    public override Enum LoggerGroup => LogGroup.Player;

    public event Action? ActiveParticlesUpdated;
    public event Action<Transform>? CameraModeChanged;
    public event Action<Vector3i>? CollidedWithInteractiveBlock;
    public event Action? CurrentItemUpdated;
    public event Action? HandGestureChanged;
    public event Action<int>? HealthChanged;
    public event Action? HitTargetBlock;
    public event Action<float>? RangeWeaponCharged;
    public event Action<int, int>? RidingMobHealthChanged;
    public event Action<PlayerMove>? TransformChanged;

    /// <summary>
    /// Gives a clear exception instead of a null reference when the controller is used after
    /// Release. Code that may run that late checks _playerView itself, as EatingStop does.
    /// </summary>
    private IPlayerView View => _playerView ?? throw new ObjectDisposedException(nameof(PlayerController));

    /// <summary>
    /// C# lets only the declaring class raise an event, so this and the following On methods let
    /// other classes trigger it.
    /// </summary>
    public void OnActiveParticlesUpdated() => ActiveParticlesUpdated?.Invoke();

    public void OnCollidedWithInteractiveBlock(Vector3i position) => CollidedWithInteractiveBlock?.Invoke(position);

    public void OnHealthChanged(int health) => HealthChanged?.Invoke(health);

    public void OnTransformChanged(PlayerMove move) => TransformChanged?.Invoke(move);

    public void OnCurrentItemUpdated() => CurrentItemUpdated?.Invoke();

    /// <summary>
    /// Gives back the view, detaches from the model and services, and returns the objects the
    /// caller has to release next. From the moment _playerView is null, View throws, so the steps
    /// after it must not touch the view.
    /// </summary>
    public override IList<IReleasable> Release()
    {
        // Goes first, so that a change of the protocol settings no longer leads to
        // UpdateHitDistanceFromCamera, which needs the view.
        Initialized = false;
        Tweens.Kill(this);
        _playerViewFactory.Release(_playerView);
        _playerView = null;
        var released = base.Release();
        released.Add(_player);
        released.Add(_playerEntityView);
        if (_teleportSFXController != null)
            released.Add(_teleportSFXController);
        UnsubscribeFromMount();
        _player.HealthsChanged -= PlayerOnHealthsChanged;
        _player.CollidedWithInteractiveBlock -= PlayerOnCollidedWithInteractiveBlock;
        _player.ActiveParticlesUpdated -= PlayerOnActiveParticlesUpdated;
        HealthChanged = null;
        HitTargetBlock = null;
        RangeWeaponCharged = null;
        TransformChanged = null;
        CollidedWithInteractiveBlock = null;
        ActiveParticlesUpdated = null;
        HandGestureChanged = null;
        _toolsService.ProtocolSettingsInitialized -= ToolsServiceOnProtocolSettingsInitialized;
        // Needed when a pause between meals is still running; removing a handler that isn't
        // attached does nothing.
        _toolsService.TimeController.Tick -= TimeControllerOnTick;
        _teleportSFXController = null;
        _player.EntitiesWithinAttackingRange.Clear();
        _player.EntitiesWithinInteractionRange.Clear();
        return released;
    }

    protected override void InitSignals()
    {
        base.InitSignals();
        Subscribe<AppFocusChangedSignal>(signal =>
        {
            // Input released while the window is out of focus might go unnoticed, so movement ends
            // here.
            if (!signal.InFocus)
                Stop();
        });
    }

    /// <summary>
    /// Multiplies the factors, so slowdowns add up: drawing a bow while eating gives 0.5 * 0.5 =
    /// 0.25 of the speed. Spectator mode multiplies that by 2.5.
    /// </summary>
    private void UpdateSpeed() => _player.SpeedMultiplier =
        _movementSpeedMultiplier * _bowModifierMovementSpeed * _sneakModifierMovementSpeed * _eatingModifierMovementSpeed *
        _sprintedModifierMovementSpeed * (_player.SpectatorModeEnabled ? SpectatorSpeed : 1);

    /// <summary>
    /// A dead player gets the plain preference without modifiers. Otherwise the sum loses its
    /// fraction in the cast: 70 with a drawn bow gives 60, and 60.7 would give 60 too.
    /// </summary>
    private void SetFOVWithDuration(float seconds) => View.SetFieldOfView(
        IsAlive
            ? (int)(_statusEffectFovModifier + Prefs.FieldOfView.Value + _bowModifierFOV + _sprintedModifierFOV)
            : Prefs.FieldOfView.Value,
        seconds);

    /// <summary>
    /// Copies the limits and squares the distances once, so a distance of 5 is stored as 25. A
    /// change of the settings has no effect on reach until this runs again.
    /// </summary>
    private void TakeRules()
    {
        var rules = _toolsService.SetupProtocolSettings;
        _interactionDistanceSqr = rules.InteractionDistance * rules.InteractionDistance;
        _maxHitDistanceSqr = rules.MaxHitDistance * rules.MaxHitDistance;
        MinTicksBetweenHits = rules.MinTicksBetweenHits;
    }

    /// <summary>
    /// With the camera 4 away from the player and a hit limit of 3, a ray from the camera has to be
    /// 7 long.
    /// </summary>
    private void UpdateHitDistanceFromCamera() =>
        HitDistanceFromCamera = View.DistanceToCamera + _toolsService.SetupProtocolSettings.MaxHitDistance;

    private void Sound(PlayerAudioType type, bool loop = false, bool enqueue = true) =>
        Publish(new PlayPlayerSoundSignal(type, loop, enqueue));

    private void Silence(PlayerAudioType type) => Publish(new StopPlayerSoundSignal(type));

    /// <summary>
    /// Before initialization only the limits are taken, since the camera distance comes from the
    /// view.
    /// </summary>
    private void ToolsServiceOnProtocolSettingsInitialized()
    {
        TakeRules();
        if (Initialized)
            UpdateHitDistanceFromCamera();
    }

    private void PlayerOnHealthsChanged(int health) => HealthChanged?.Invoke(health);

    /// <summary>
    /// Drops the id, as listeners get the position alone.
    /// </summary>
    private void PlayerOnCollidedWithInteractiveBlock(long id, Vector3i position) =>
        CollidedWithInteractiveBlock?.Invoke(position);

    private void PlayerOnActiveParticlesUpdated() => ActiveParticlesUpdated?.Invoke();
}

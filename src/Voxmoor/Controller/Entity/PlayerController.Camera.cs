/*
 * Brings the player into a map, switches the body on and off, and swaps the view when the camera
 * mode changes. Initialize applies settings and player state and picks the mode; Activate and
 * Deactivate then toggle physics and report it to the action service. SetCameraMode creates or
 * replaces _playerView, and ReplaceView copies onto the new view what the old one showed.
 * Subscribe comes last, so the handlers hear a view only once it is set up.
 */
using Voxmoor.Enums.View;
using Voxmoor.Model.Persistence;
using Voxmoor.Tools.Performance;
using Voxmoor.View.Entity;

namespace Voxmoor.Controller.Entity;

// Entering maps, and the view of each camera mode.
public partial class PlayerController
{
    public void Initialize(bool increasedSpeed)
    {
        KillerId = 0;
        _player.GameModeSpeedMultiplier = increasedSpeed ? CreativeSpeedMultiplier : DefaultSpeedMultiplier;
        SetHorizontalMovementMode();
        View.Initialize(_environmentController);
        View.UpdateLightLevel();
        SetPlayerModelSkin();
        SelectInventoryItem(CurrentSlot, false);
        // Spectators get the first person whatever their preference says.
        SetCameraMode(_player.SpectatorModeEnabled ? CameraMode.FirstPerson : Prefs.CameraMode.Value);
        View.UpdateArmor();
        UpdateHitDistanceFromCamera();
        _player.ResetHealthBeforeBattleMode();
        Initialized = true;
    }

    /// <summary>
    /// force repeats the activation of an active player, but doesn't get past a respawn in
    /// progress.
    /// </summary>
    public void Activate(bool sendAction, bool force)
    {
        if (RespawnState == RespawnState.Respawning || _activated && !force)
            return;
        _activated = true;
        if (sendAction)
            _actionService.PlayerActivatedAction();
        SetPhysicsEnabled(true);
        // A hidden body forgets which hand holds the shield.
        UpdateShieldAnimations();
        if (IsAlive)
            _actionService.HandAction(CurrentHandGesture);
    }

    /// <summary>
    /// force doesn't override the checks: in battle, or when already inactive, nothing happens. It
    /// is only passed on to the action service.
    /// </summary>
    public void Deactivate(bool force)
    {
        if (InBattle || !_activated)
            return;
        SetPhysicsEnabled(false);
        _activated = false;
        _actionService.PlayerDeactivatedAction(force);
    }

    public void SetPhysicsEnabled(bool isEnabled)
    {
        Enabled = isEnabled;
        _player.CheckCollisionWithBlocks();
    }

    public void SetCameraMode(CameraMode mode)
    {
        if (_playerView is not { } old)
        {
            _playerView = CreateView(mode);
        }
        else if (old.PlayerCameraMode == mode)
        {
            // The view stays, and so do its listeners: going on to Subscribe would add each
            // handler a second time, and a step would sound twice.
            ResetFOV();
            return;
        }
        else
        {
            ReplaceView(old, mode);
        }

        ResetFOV();
        CameraModeChanged?.Invoke(Camera.Transform);
        Subscribe(View);
    }

    public void SetCameraEnabled(bool isEnabled) => Camera.Enabled = isEnabled;

    public void RestoreCameraPosition() => View.RestoreCameraPosition();

    public void TwitchCamera() => _playerView?.TwitchCamera();

    /// <summary>
    /// Passes the bare preference, without the modifiers for sprinting and status effects.
    /// </summary>
    public void ResetFOV() => View.SetFieldOfView(Prefs.FieldOfView.Value);

    public Ray ScreenPointToRay(Vector2 fingerPosition) => View.ScreenPointToRay(fingerPosition);

    public Vector2 ViewportToScreenPoint(Vector2 viewportPoint)
    {
        var point = Camera.ViewportToScreenPoint(new Vector3(viewportPoint, 0));
        return new Vector2(point.X, point.Y);
    }

    /// <summary>
    /// The factory finds the view by the name of the enum member, so renaming a CameraMode changes
    /// the key it is asked for.
    /// </summary>
    private IPlayerView CreateView(CameraMode mode)
    {
        IPlayerView? view = null;
        FrameProfiler.Invoke(
            () => view = _playerViewFactory.Create(mode.ToString()),
            () => $"SetCameraMode _playerViewFactory.Create {mode}", null);
        return view!;
    }

    /// <summary>
    /// Everything the player's look depends on has to be applied again here, as the new view knows
    /// nothing of the old one. State added to a view elsewhere needs a line here, or it is lost
    /// when the camera mode changes.
    /// </summary>
    private void ReplaceView(IPlayerView old, CameraMode mode)
    {
        Enabled = false;
        old.ResetEffects();
        old.Unsubscribe();
        // Read before the release, after which the old view belongs to the factory again.
        var killerPosition = old.KillerPosition;
        _playerViewFactory.Release(old);
        _playerView = CreateView(mode);
        View.Initialize(_environmentController);
        View.ResetSceneObjectPosition();
        View.PlayWalkAnimation();
        // The view can't be asked whether it burned, so the flag kept by SetBurningParticle is
        // used.
        SetBurningParticle(_isBurning);
        UpdateSkin();
        // UpdateSkin does nothing for spectators, so the light is updated separately.
        View.UpdateLightLevel();
        Enabled = true;
        if (RidingState != RidingState.None)
        {
            UpdateRidingTransform();
            View.UpdateSittingAnimation();
        }

        UpdateArmor();
        DisplayCurrentItem();
        UpdatePigForwardAndStrafing();
        UpdateHitDistanceFromCamera();
        _player.InitializeInterpolator();
        View.UpdateVisibility();
        View.KillerPosition = killerPosition;
    }

    /// <summary>A view drops its listeners when it is released.</summary>
    private void Subscribe(IPlayerView view)
    {
        view.TransformChanged += PlayerViewOnTransformChanged;
        view.CameraPositionChange += PlayerViewOnCameraPositionChange;
        view.AnimationBlockHit += PlayerViewOnAnimationBlockHit;
        view.PlayStepSound += PlayerViewOnPlayStepSound;
        view.Jumped += PlayerViewOnJumped;
        view.Grounded += PlayerViewOnGrounded;
        view.RangeWeaponCharged += PlayerViewOnRangeWeaponCharged;
    }

    private void PlayerViewOnCameraPositionChange() => _environmentController.ChangeEnvironment(false);

    private void PlayerViewOnAnimationBlockHit() => HitTargetBlock?.Invoke();

    private void PlayerViewOnRangeWeaponCharged(float strength) => RangeWeaponCharged?.Invoke(strength);
}

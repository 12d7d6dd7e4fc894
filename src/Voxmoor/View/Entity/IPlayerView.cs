/*
 * Contract through which other code drives the local player: it starts animations, refreshes
 * armour, skin and light, steers the camera and asks where the player looks. Commands go in as
 * methods, and news such as jumps, steps and moves comes back as events. Many members share their
 * names with those of IAnimationView and IPlayerCameraView, so a signature changed there may have
 * a counterpart to change here.
 */
using GameEngine.Audio;
using GameEngine.Graphics;
using GameEngine.Scene;
using Testables.Interface;
using Voxmoor.Controller.Environment;
using Voxmoor.Enums.View;

namespace Voxmoor.View.Entity;

/// <summary>The local player as one of the cameras shows it. Also moves the player, tick by tick.</summary>
public interface IPlayerView : IReleasable
{
    AudioListener AudioListener { get; }
    Vector3 GetAimingDirection { get; }
    Quaternion GetCameraContainerRotation { get; }
    Vector3[] CameraFrustumCorners { get; }
    /// <summary>
    /// Has no getter, so callers can switch the view but can't ask for its state.
    /// </summary>
    bool Enabled { set; }

    /// <summary>What the cameras take for the head.</summary>
    ITransform Head { get; }

    float InteractionLength { get; }

    /// <summary>Zero when nobody did it.</summary>
    Vector3i KillerPosition { get; set; }

    Vector3 LocalPosition { get; set; }
    /// <summary>
    /// The same type as ViewMode in IPlayerCameraView, under another name.
    /// </summary>
    CameraMode PlayerCameraMode { get; }
    float DistanceToCamera { get; }

    void PlayAttackAnimation();

    void PlayBuildAnimation();

    void CancelShooting();

    bool CanInteract(Vector3 position);

    void ChargingRangeWeapon();

    void Initialize(IEnvironmentController environmentController);

    void UpdateHandGestureAnimation();

    void PlayBubblesParticle();

    void PlayDigAnimation(bool once);

    void PlayFlyingAnimation(bool state);

    void StartLeftHandShieldBlocking();

    void StartRightHandShieldBlocking();

    void UpdateSittingAnimation();

    void PlayWalkAnimation();

    void ResetEffects();

    /// <summary>The next jump needn't wait.</summary>
    void ResetJumpTicks();

    /// <summary>Shows the player where the model is.</summary>
    void ResetSceneObjectPosition();

    void RestoreCameraPosition();

    void Resurrect();

    void RotateElytra(float angle);

    Ray ScreenPointToRay(Vector2 screenPoint);

    void SetBodyParentTransform(SceneObject parent);

    void SetBurningParticle(bool isBurning);

    /// <summary>
    /// Takes no item, so the implementation has to find the current one itself.
    /// </summary>
    void SetCurrentItem();

    void SetFieldOfView(int value);

    /// <summary>
    /// Takes a duration for the change, which the overload above doesn't.
    /// </summary>
    void SetFieldOfView(int value, float tweenDuration);

    void SetLocalScale(float scale);

    void SetModelPitchAngle(float angle);

    /// <summary>
    /// Accepts null, for no parent; the SceneObject overload doesn't.
    /// </summary>
    void SetParentTransform(ITransform? parent);

    void SetParentTransform(SceneObject parent);

    void SetPlayerModelSkin(Texture? texture);

    void StartDieAnimation();

    void StopBubblesParticle();

    void StopShieldBlockingAnimations();

    void PlaySwordAttackAnimation();

    void TryToLaunchArrow();

    void TwitchCamera();

    void Unsubscribe();

    /// <summary>
    /// Takes no stacks, unlike ChangeArmor in IAnimationView, so the implementation has to get the
    /// armour itself.
    /// </summary>
    void UpdateArmor();

    void UpdateForwardAndStrafing();

    void UpdateLightLevel();

    void UpdateSkin();

    void UpdateVisibility();

    void VisualizeDamage();

    event Action? AnimationBlockHit;
    event Action? CameraPositionChange;
    event Action? Jumped;
    event Action? Grounded;
    event Action<BlockMaterial>? PlayStepSound;
    event Action<PlayerMove>? TransformChanged;
    /// <summary>
    /// Has the same signature as the event in IAnimationView, where the number is a shot's
    /// strength.
    /// </summary>
    event Action<float>? RangeWeaponCharged;
}

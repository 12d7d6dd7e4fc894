using GameEngine.Audio;
using GameEngine.Graphics;
using GameEngine.Scene;
using Testables.Interface;
using Voxmoor.Enums.View;
using Voxmoor.Model.Core;
using Voxmoor.Model.Entity;
using Voxmoor.Model.Map.Block;
using Voxmoor.Model.Map.Item;
using Voxmoor.Model.View.HomePoints;
using Voxmoor.Model.View.WayPoints;
using Voxmoor.Protocol;
using Voxmoor.View.Entity;

namespace Voxmoor.Controller.Entity;

/// <summary>
/// The local player, as the rest of the game sees and steers it. Positions are the client's. Belongs to the main thread.
/// </summary>
public interface IPlayerController : IReleasable
{
    event Action? ActiveParticlesUpdated;

    /// <summary>Carries the camera's transform.</summary>
    event Action<Transform>? CameraModeChanged;

    event Action<Vector3i>? CollidedWithInteractiveBlock;

    /// <summary>Another item is shown in hand.</summary>
    event Action? CurrentItemUpdated;

    event Action? HandGestureChanged;
    event Action<int>? HealthChanged;

    /// <summary>A swing has reached its mark.</summary>
    event Action? HitTargetBlock;

    /// <summary>With the strength of the shot.</summary>
    event Action<float>? RangeWeaponCharged;

    /// <summary>Health and greatest health.</summary>
    event Action<int, int>? RidingMobHealthChanged;

    event Action<PlayerMove>? TransformChanged;

    IPlayerInventory Inventory { get; }
    int Absorption { get; set; }

    /// <summary>May hit again.</summary>
    bool AttackTickElapsed { get; }

    AudioListener AudioListener { get; }
    Bounds BoundingBox { get; }
    Camera Camera { get; }

    /// <summary>Turned as the player looks.</summary>
    ITransform CameraContainer { get; }

    /// <summary>Pitch and yaw in 0..360.</summary>
    Vector2 CameraRotation { get; }

    bool CanInteractWithTileEntity { get; }
    bool IsCameraCollidingWithSurroundingBlocks { get; }
    Vector2i ChunkPosition { get; }
    HandGesture CurrentHandGesture { get; }
    ItemStack CurrentItem { get; }
    float CurrentRotationY { get; }
    int CurrentSlot { get; }
    bool Enabled { get; set; }
    HashSet<ILivingMapEntityView> EntitiesWithinAttackingRange { get; }
    HashSet<ILivingMapEntityView> EntitiesWithinInteractionRange { get; }
    int FoodPoints { get; }
    Vector3 GetAimingDirection { get; }
    ITransform Head { get; }
    Vector3i HeadPosition3I { get; }
    int Health { get; set; }

    /// <summary>How far from the camera the player can hit.</summary>
    float HitDistanceFromCamera { get; }

    float HitSpeed { get; set; }
    bool HoldingChargedCrossbow { get; }
    Dictionary<long, IPoint> HomePoints { get; }
    long Id { get; }
    bool InBattle { get; set; }
    bool Initialized { get; }
    float InteractionLength { get; }
    bool IsAlive { get; }
    bool IsArrowInInventory { get; }
    bool IsEating { get; }
    bool IsElytraActivated { get; }
    bool IsFoodPoisoned { get; }
    bool IsHeadInWater { get; }
    bool IsInWater { get; }
    bool IsHoldingRangeWeapon { get; }
    bool IsHungry { get; }
    bool IsInPortal { get; }
    bool IsInventoryProtected { get; }
    bool SpectatorModeEnabled { get; set; }
    bool IsPipetteActivated { get; set; }
    bool IsPoisoned { get; }
    bool IsSneaking { get; }
    bool IsThrowableItemInHand { get; }
    bool ItemCanBeEaten { get; }

    /// <summary>0 when nobody did it.</summary>
    long KillerId { get; set; }

    /// <summary>Zero when unknown.</summary>
    Vector3i KillerPosition { get; set; }

    pDamageType LethalDamageType { get; set; }

    /// <summary>Of length 1.</summary>
    Vector3 LookDirection { get; }

    int MinTicksBetweenHits { get; set; }

    /// <summary>As the server counts it; 6.28 is usual.</summary>
    float MovementSpeed { get; set; }

    string Name { get; }
    bool NeedShowCross { get; }
    int OxygenValue { get; set; }
    CameraMode PlayerCameraMode { get; }
    Vector3 Position { get; }

    /// <summary>The block that the feet are in.</summary>
    Vector3i Position3I { get; }

    bool RangeWeaponIsCharging { get; }
    RespawnState RespawnState { get; set; }
    float RidingEntityRotationYaw { get; }
    Vector2i RidingEntityServerChunkPosition { get; }
    RidingState RidingState { get; }

    /// <summary>The middle of the body where the server has seen it last.</summary>
    Vector3 ServerPosition { get; }

    int TileEntityInteractionDelayInTicks { get; set; }

    /// <summary>The id of what the player sits on; 0 for nothing.</summary>
    long TransportId { get; }

    bool TryingToShootWithCrossbow { get; set; }
    Dictionary<long, WayPoint> WayPoints { get; }

    void SetShouldPushOutOfBlocks(bool should);

    void ActivateElytra();

    bool BoundingBoxIntersectsWith(IReadOnlyList<Bounds> boxes);

    void CancelShooting();

    /// <summary>Whether one of the boxes is within reach.</summary>
    bool CanInteractWithBlock(IReadOnlyList<Bounds> boxes);

    bool CanInteractWithEntity(Bounds box);

    void ChargingRangeWeapon();

    void CheckCollisionWithBlocks();

    /// <summary>A boat that moves takes along who stands in it.</summary>
    void CollideWithBoat(Vector3? lastServerPosition, IMapEntity boat);

    void CollideWithEntity(IEntity entity);

    void DeactivateElytra();

    void Die();

    void DigStart();

    void DigStop();

    void EatingStart();

    void EatingStop();

    /// <summary>Call it once for each move that is sent.</summary>
    ushort EncodeCurrentBodyContactsData();

    void FlyDown(bool state);

    void FlyUp(bool state);

    /// <summary>For one that doesn't go on: it would hurt where the player stands next.</summary>
    void ForgetFall();

    /// <summary>The id of the block that the camera is in; 0 for none.</summary>
    short GetCollisionBlock();

    float GetCurrentToolDigTime(Block block);

    /// <summary>The horizontal direction that the player looks in.</summary>
    CardinalDirections GetPlayerDirection();

    /// <param name="increasedSpeed">Flight is twice as fast.</param>
    void Initialize(bool increasedSpeed);

    void InitializeJumpParameters(float maxJumpHeight, float gravity);

    bool IsHolding(short itemId);

    /// <summary>Pitch, yaw and roll in degrees.</summary>
    void Look(Vector3 rotation);

    /// <summary>Gives a push towards a point.</summary>
    void MoveTo(Vector3 target);

    void PlayAttackAnimation();

    void PlayBubblesParticle();

    void PlayBuildAnimation();

    void PlayLavaFlowSound(bool isInLava);

    void PlaySwingHandSound();

    void PlayTeleportSFX(HandGesture gesture);

    void ResetAttackTicks();

    void ResetFOV();

    void ResetRidingMobRotation();

    void ResetTileEntityInteractionDelay();

    void RestoreCameraPosition();

    void Resurrect();

    /// <param name="fingerPosition">Pixels from the lower left corner.</param>
    Ray ScreenPointToRay(Vector2 fingerPosition);

    void SelectInventoryItem(int slot, bool force);

    void SetBurningParticle(bool isBurning);

    void SetCameraEnabled(bool isEnabled);

    void SetCameraMode(CameraMode mode);

    void SetCurrentItemSlot(int slot);

    /// <summary>Throws the player so that an upward direction reaches a height.</summary>
    void SetEntityImpulse(Vector3 direction, float distance);

    void SetFlyMode(bool isFlying);

    /// <param name="joystick">x to the right, y forward.</param>
    void SetForwardAndStrafing(Vector2 joystick);

    void SetHorizontalMovementMode();

    void SetPhysicsEnabled(bool isEnabled);

    void SetPosition(Vector3 position);

    void SetRidingEntity(IRidingEntityView? view);

    void SetRotation(int pitch, int yaw);

    void SetSneakMode(bool isSneaking);

    void StartSprinting();

    void Stop();

    void StopBubblesParticle();

    void ThrowAnimation();

    bool TryActivateFireworkRocket();

    /// <param name="slot">Where the item lies that pays for the jump; −1 when there is none.</param>
    void TryDoubleJump(ItemStack stack, out int slot);

    void TrySetEmptySlot();

    void TryToLaunchArrow();

    void TwitchCamera();

    void UpdateArmor();

    void UpdateFoodPoints(int value);

    void UpdateHandItemLightLevel();

    void UpdatePigForwardAndStrafing();

    void UpdateSkin();

    /// <param name="viewportPoint">0 to 1 across the screen.</param>
    Vector2 ViewportToScreenPoint(Vector2 viewportPoint);

    void VisualizeDamage();

    void UpdatePlayerInfo(pPlayer playerInfo);

    /// <summary>The player takes part from now on.</summary>
    void Activate(bool sendAction, bool force);

    void Deactivate(bool force);
}

using GameEngine.Graphics;
using Testables.Interface;
using Voxmoor.Enums.View;
using Voxmoor.Model.Core;
using Voxmoor.Model.Map.Block;
using Voxmoor.Model.Map.Item;
using Voxmoor.Model.StatusEffects;
using Voxmoor.Model.View.HomePoints;
using Voxmoor.Model.View.WayPoints;
using Voxmoor.Protocol;
using Voxmoor.View.Entity;

namespace Voxmoor.Model.Entity;

/// <summary>The local player: the one entity that this client moves itself.</summary>
public interface IPlayer : IEntity, IEntityParticleProvider, IReleasable
{
    event Action? ActiveParticlesUpdated;
    event Action<int>? HealthsChanged;

    /// <summary>Has the new pitch and yaw of the look.</summary>
    event Action<Vector2>? Turned;

    /// <summary>The head is inside a wall.</summary>
    event Action? WalledUpdated;

    // Vital numbers
    int Health { get; set; }
    bool IsAlive { get; }
    int FoodPoints { get; set; }
    bool IsHungry { get; }
    int ArmorPoints { get; set; }
    bool CanRespawn { get; set; }
    bool InBattle { get; set; }
    int HealthBeforeBattleMode { get; set; }

    void ResetHealthBeforeBattleMode();

    // What the player wants to do
    float MoveForward { get; set; }

    /// <summary>Positive is left.</summary>
    float MoveStrafing { get; set; }

    bool IsJumping { get; set; }
    bool IsDoubleJumping { get; set; }
    bool IsMoveDown { get; set; }
    bool IsMoving { get; }
    bool IsMoveBackward { get; }
    bool IsSprinting { get; set; }

    // How fast and how high
    float SpeedMultiplier { get; set; }

    /// <summary>Only counts in flight.</summary>
    float GameModeSpeedMultiplier { get; set; }

    float LandMovementFactor { get; }
    float JumpVelocity { get; set; }
    float MaxJumpHeight { get; set; }

    /// <summary>Flight keeps its height, wherever the player looks.</summary>
    bool HorizontalMovementMode { get; set; }

    void InitializeJumpParameters(float maxJumpHeight, float gravity);

    // Poses and states
    float HeadHeight { get; }
    Vector3i HeadPosition3I { get; }
    bool IsSwimming { get; }
    bool IsHeadInWater { get; }
    bool IsWalled { get; }
    bool IsOnLadderOrOnVines { get; }
    bool IsElytraActivated { get; set; }
    bool IsFireworkRocketActivated { get; set; }
    bool SpectatorModeEnabled { get; set; }
    bool Invisibility { get; set; }

    /// <summary>Lies between the full height, 1, and as flat as wide.</summary>
    void SetNormalizedHeight(float value);

    // Hands
    ItemStack CurrentItem { get; set; }
    HandGesture CurrentHandGesture { get; set; }
    bool RangeWeaponIsCharging { get; set; }
    bool TryingToShootWithCrossbow { get; set; }
    bool IsPipetteActivated { get; set; }
    int CurrentAttackTicks { get; set; }
    int TileEntityInteractionDelayInTicks { get; set; }

    /// <summary>Seconds.</summary>
    float GetCurrentToolDigTime(Block block);

    // Riding
    IRidingEntityView? RidingEntityView { get; set; }
    RidingState RidingState { get; }

    /// <summary>The look, as seen from the seat.</summary>
    Quaternion CameraTargetRotation { get; }

    /// <summary>What turns under the player without being steered by his look takes it along. Once a frame.</summary>
    void TurnWithSeat();

    SurvivalInventoryArmorButtonType GetArmorInventoryType();

    // Effects
    Dictionary<pStatusEffectType, StatusEffect> StatusEffects { get; }

    /// <summary>Those that end first come first.</summary>
    List<StatusEffect> StatusEffectsList { get; }

    IEnumerable<StatusEffect> PositiveEffects { get; }
    IEnumerable<StatusEffect> NegativeEffects { get; }
    bool HasAnyStatusEffect { get; }
    bool IsFoodPoisoned { get; }
    bool IsPoisoned { get; }
    bool IsInventoryProtected { get; }

    bool HasStatusEffect(pStatusEffectType type);

    StatusEffect? Get(pStatusEffectType type);

    // Possessions and surroundings
    IPlayerInventory Inventory { get; }
    int CurrentSlot { get; }
    Dictionary<long, IPoint> HomePoints { get; }
    Dictionary<long, WayPoint> WayPoints { get; }
    HashSet<ILivingMapEntityView> EntitiesWithinAttackingRange { get; }
    HashSet<ILivingMapEntityView> EntitiesWithinInteractionRange { get; }
    Vector2i ChunkPosition { get; set; }

    // What is shown
    ITransform? BodyTransform { get; set; }
    Color LightColor { get; set; }
    Material? SkinMaterial { get; set; }

    /// <summary>The way of the shown position in the last frame.</summary>
    float HorizontalVelocity { get; set; }

    void InitializeInterpolator();

    /// <summary>Once a frame.</summary>
    /// <returns>Whether the shown position has changed.</returns>
    bool MoveNext();

    // What the server learns
    Vector3 LastSentPosition { get; set; }
    float LastSentYaw { get; set; }
    int MinTimeBetweenMoveActionMilliseconds { get; }
    bool IsBodyContactsChanged { get; }

    ushort EncodeCurrentBodyContactsData();

    void ResetBodyContacts();

    // Blocks around
    bool ShouldPushOutOfBlocks { get; set; }
    bool IsCameraCollidingWithSurroundingBlocks { get; }

    void CheckCollisionWithBlocks();

    BlockData GetBlockStandingOn();

    void Update(pPlayer playerInfo);
}

/*
 * Exposes the player's state to other classes, mostly by passing reads and writes on to _player,
 * View or Inventory. Setters that influence speed do more: they store the value first and then
 * call UpdateSpeed, which reads it. Members that go through View throw ObjectDisposedException
 * once Release has dropped the view, so callers must not use them after that.
 */
using GameEngine.Audio;
using GameEngine.Graphics;
using Testables.Interface;
using Voxmoor.Data;
using Voxmoor.Enums.View;
using Voxmoor.Model.Core;
using Voxmoor.Model.Map.Block;
using Voxmoor.Model.Map.Item;
using Voxmoor.Model.Persistence;
using Voxmoor.Model.View.HomePoints;
using Voxmoor.Model.View.WayPoints;
using Voxmoor.Protocol;
using Voxmoor.View.Entity;

namespace Voxmoor.Controller.Entity;

// What others may know and set.
public partial class PlayerController
{
    public IPlayerInventory Inventory => _player.Inventory;
    public int Absorption { get; set; }
    /// <summary>
    /// True only at exactly 0. ResetAttackTicks sets the counter to MinTicksBetweenHits, so with 10
    /// there this stays false until the counter is back at 0.
    /// </summary>
    public bool AttackTickElapsed => _player.CurrentAttackTicks == 0;
    public AudioListener AudioListener => View.AudioListener;
    public Bounds BoundingBox => _player.BoundingBox;
    public Camera Camera => _playerEntityView.Camera;
    public ITransform CameraContainer { get; }

    /// <summary>
    /// Takes the X and Y Euler angles of the camera container and drops the Z angle.
    /// </summary>
    public Vector2 CameraRotation
    {
        get
        {
            var angles = Rotations.ToEuler(CameraContainer.Rotation);
            return new Vector2(angles.X, angles.Y);
        }
    }

    /// <summary>
    /// The same pattern as AttackTickElapsed: ResetTileEntityInteractionDelay starts the wait, and
    /// interaction is allowed again at 0.
    /// </summary>
    public bool CanInteractWithTileEntity => _player.TileEntityInteractionDelayInTicks == 0;
    public bool IsCameraCollidingWithSurroundingBlocks => _player.IsCameraCollidingWithSurroundingBlocks;
    public Vector2i ChunkPosition => _player.ChunkPosition;
    public HandGesture CurrentHandGesture => _player.CurrentHandGesture;
    public ItemStack CurrentItem => Inventory.CurrentItem;
    public float CurrentRotationY => _player.Rotation.Y;
    public int CurrentSlot => Inventory.CurrentSlot;

    /// <summary>
    /// Keeps model and view in step. The setter needs a live view, whereas the constructor switches
    /// off only the model by writing to player.Enabled directly.
    /// </summary>
    public bool Enabled
    {
        get => _player.Enabled;
        set
        {
            _player.Enabled = value;
            View.Enabled = value;
        }
    }

    /// <summary>
    /// Release empties this set and the one for interaction, so don't rely on their contents after
    /// it.
    /// </summary>
    public HashSet<ILivingMapEntityView> EntitiesWithinAttackingRange => _player.EntitiesWithinAttackingRange;
    public HashSet<ILivingMapEntityView> EntitiesWithinInteractionRange => _player.EntitiesWithinInteractionRange;
    public int FoodPoints => _player.FoodPoints;
    public Vector3 GetAimingDirection => View.GetAimingDirection;
    public ITransform Head => View.Head;
    public Vector3i HeadPosition3I => _player.HeadPosition3I;

    public int Health
    {
        get => _player.Health;
        set => _player.Health = value;
    }

    /// <summary>
    /// Set by UpdateHitDistanceFromCamera: the hit limit measured from the camera instead of from
    /// the player.
    /// </summary>
    public float HitDistanceFromCamera { get; private set; }
    public float HitSpeed { get; set; }

    /// <summary>A loaded crossbow keeps its bolt where others have their colour.</summary>
    public bool HoldingChargedCrossbow => IsHolding(Ids.CrossbowId) && CurrentItem.RGB.HasValue;

    public Dictionary<long, IPoint> HomePoints => _player.HomePoints;
    public long Id => _player.Id;

    public bool InBattle
    {
        get => _player.InBattle;
        set => _player.InBattle = value;
    }

    public bool Initialized { get; private set; }
    public float InteractionLength => View.InteractionLength;
    public bool IsAlive => _player.IsAlive;
    public bool IsArrowInInventory => Inventory.IsArrowInInventory;
    /// <summary>
    /// Derived from the gesture alone, so setting any other gesture ends it. EatingStart relies on
    /// this to ignore a second start.
    /// </summary>
    public bool IsEating => CurrentHandGesture == HandGesture.StartEating;
    public bool IsElytraActivated => _player.IsElytraActivated;
    public bool IsFoodPoisoned => _player.IsFoodPoisoned;
    public bool IsHeadInWater => _player.IsHeadInWater;
    public bool IsInWater => _player.IsInWater;
    public bool IsHoldingRangeWeapon => IsHolding(Ids.BowId) || IsHolding(Ids.CrossbowId);
    public bool IsHungry => _player.IsHungry;
    public bool IsInPortal => _player.IsInPortal;
    public bool IsInventoryProtected => _player.IsInventoryProtected;

    /// <summary>
    /// _player has to take the value first, because UpdateSpeed reads the mode from there to decide
    /// on SpectatorSpeed.
    /// </summary>
    public bool SpectatorModeEnabled
    {
        get => _player.SpectatorModeEnabled;
        set
        {
            _player.SpectatorModeEnabled = value;
            UpdateSpeed();
            View.UpdateVisibility();
        }
    }

    public bool IsPipetteActivated
    {
        get => _player.IsPipetteActivated;
        set => _player.IsPipetteActivated = value;
    }

    public bool IsPoisoned => _player.IsPoisoned;
    public bool IsSneaking => _player.IsSneaking;
    public bool IsThrowableItemInHand => BlockFactory.ThrowableItems.Contains(CurrentItem.Item.Id);

    /// <summary>
    /// An empty hand is ruled out before the item is looked at. Items in HungerIndependentItems
    /// skip both the hunger check and the pause between meals; others must be food, with the player
    /// hungry and _eatDelay run down to 0 or below.
    /// </summary>
    public bool ItemCanBeEaten
    {
        get
        {
            if (CurrentItem.IsEmpty)
                return false;
            if (BlockFactory.HungerIndependentItems.Contains(CurrentItem.Item.Id))
                return true;
            return _eatDelay <= 0 && CurrentItem.Item.IsFood && IsHungry;
        }
    }

    public long KillerId { get; set; }

    /// <summary>
    /// Kept in the view, unlike KillerId, so both reading and writing need a live view.
    /// </summary>
    public Vector3i KillerPosition
    {
        get => View.KillerPosition;
        set => View.KillerPosition = value;
    }

    public pDamageType LethalDamageType { get; set; }
    public Vector3 LookDirection { get; private set; }
    public int MinTicksBetweenHits { get; set; }

    /// <summary>
    /// The speed reaches _player as a ratio to DefaultPlayerSpeed: 12.56 gives a multiplier of 2,
    /// which UpdateSpeed then combines with the other factors.
    /// </summary>
    public float MovementSpeed
    {
        get => _movementSpeed;
        set
        {
            _movementSpeed = value;
            _movementSpeedMultiplier = value / DefaultPlayerSpeed;
            UpdateSpeed();
        }
    }

    public string Name => Prefs.Nickname.Value;

    /// <summary>
    /// The &amp;&amp; binds tighter than the ||, so the arrow is demanded of the bow only. A
    /// crossbow counts when it is loaded, whatever the inventory holds, and a dead player gets no
    /// cross.
    /// </summary>
    public bool NeedShowCross =>
        IsAlive && (IsThrowableItemInHand || HoldingChargedCrossbow || IsHolding(Ids.BowId) && IsArrowInInventory);

    public int OxygenValue { get; set; }
    public CameraMode PlayerCameraMode => View.PlayerCameraMode;
    public Vector3 Position => _player.Position;
    public Vector3i Position3I => _player.Position3I;
    public bool RangeWeaponIsCharging => _player.RangeWeaponIsCharging;
    public RespawnState RespawnState { get; set; }
    public float RidingEntityRotationYaw => _player.SeatYaw;
    /// <summary>
    /// Falls back to the player's own chunk when there is no mount, so callers needn't ask whether
    /// the player rides.
    /// </summary>
    public Vector2i RidingEntityServerChunkPosition => Mount?.RidingEntity.ServerChunkPosition ?? ChunkPosition;
    public RidingState RidingState => _player.RidingState;
    /// <summary>
    /// The centre of the server box, not a corner or its base.
    /// </summary>
    public Vector3 ServerPosition => _player.ServerPositionBoundingBox.Center;

    public int TileEntityInteractionDelayInTicks
    {
        get => _player.TileEntityInteractionDelayInTicks;
        set => _player.TileEntityInteractionDelayInTicks = value;
    }

    /// <summary>
    /// 0 means that the player rides nothing.
    /// </summary>
    public long TransportId => Mount?.RidingEntity.Id ?? 0;
    public Dictionary<long, WayPoint> WayPoints => _player.WayPoints;

    /// <summary>
    /// Follows the head of the current view, so the target moves with the view's head and is gone
    /// after Release.
    /// </summary>
    public Vector3 LookTargetPosition => View.Head.Position;
    public Quaternion LookTargetRotation => View.Head.Rotation;

    public bool IsHolding(short itemId) => CurrentItem.Item.Id == itemId;

    /// <summary>
    /// Only a drop below the limit interferes: 6 points end a sprint, 7 let it go on. Rising points
    /// don't start one.
    /// </summary>
    public void UpdateFoodPoints(int value)
    {
        _player.FoodPoints = value;
        if (value < MinFoodPointsForSprinting)
            StopSprinting();
    }

    public void ResetAttackTicks() => _player.CurrentAttackTicks = MinTicksBetweenHits;

    public void ResetTileEntityInteractionDelay() => _player.TileEntityInteractionDelayInTicks = GameConstants.TileEntityInteractionDelayInTicks;

    public void InitializeJumpParameters(float maxJumpHeight, float gravity) =>
        _player.InitializeJumpParameters(maxJumpHeight, gravity);

    public float GetCurrentToolDigTime(Block block) => _player.GetCurrentToolDigTime(block);

    public CardinalDirections GetPlayerDirection() =>
        CardinalDirectionsExtensions.GetCardinalDirectionByRotation(CurrentRotationY);
}

/*
 * Holds the state of the account's own player, such as look, health, input flags, body size and
 * jump values, for other code to read and set. Several setters have side effects: Rotation, Health
 * and ActiveParticles raise events, InBattle records the health, and IsDoubleJumping switches the
 * jump values. InitializeJumpParameters works out the take-off speed from a height and the gravity
 * that the constructor takes from the protocol settings. Release leaves the seat, drops
 * subscribers and disposes the signals last.
 */
using GameEngine.Graphics;
using Testables.Interface;
using Voxmoor.Data;
using Voxmoor.Data.Entities;
using Voxmoor.Model.Common;
using Voxmoor.Model.Core;
using Voxmoor.Model.Map;
using Voxmoor.Model.Options;
using Voxmoor.Model.View.HomePoints;
using Voxmoor.Model.View.WayPoints;
using Voxmoor.Protocol;
using Voxmoor.Service.Tools;
using Voxmoor.View.Entity;
using Voxmoor.View.Entity.Interpolation;
using Zorv.Signal;

namespace Voxmoor.Model.Entity;

public partial class Player : Entity, IPlayer
{
    public const int MaxHealth = Limits.MaxHealth;
    public const int MaxFoodPoints = 20;

    /// <summary>
    /// Limits the fall time that CanJump accepts, and with it the turns of the loop in
    /// InitializeJumpParameters. CanJump compares squares, as 2 * height / -gravity is the square
    /// of the ticks that a fall takes.
    /// </summary>
    private const int MaxJumpTicks = 1000;

    /// <summary>How far the eyes are below the top of the head.</summary>
    public const float EyeOffset = BodySizes.EyeOffset;

    public const float MaxWalkSpeedMultiplier = 1;

    /// <summary>
    /// Height takes this off while the player steers a boat.
    /// </summary>
    private const float BoatDepth = 0.75f;
    /// <summary>
    /// Input counts as moving from this value on, on either axis: 0.0005 is rest, 0.001 is not.
    /// </summary>
    private const float SmallestInput = 0.001f;

    private readonly IAccount _account;
    private readonly IToolsService _toolsService;
    private readonly IEntityMovementInterpolator _movementInterpolator;
    private readonly MySignals _signals;
    /// <summary>
    /// The height without the boat's deduction; SetNormalizedHeight keeps it from falling below
    /// Width.
    /// </summary>
    private float _bodyHeight = GameConstants.PlayerHeight;
    private int _health = MaxHealth;
    private bool _inBattle;
    private bool _isDoubleJumping;
    private EntityParticleType _activeParticles;
    private MapPosition _nextMapPosition;

    public Player(
        IMap map, IAccount account, IToolsService toolsService, IEntityMovementInterpolator movementInterpolator,
        IPlayerInventory inventory, MySignals signals) : base(map)
    {
        _account = account;
        _toolsService = toolsService;
        _movementInterpolator = movementInterpolator;
        _signals = signals;
        Inventory = inventory;
        // Must be set before the jump values, which are worked out from it.
        GravityAcceleration = toolsService.SetupProtocolSettings.GravityAcceleration;
        ApplyDefaultJumpParameters();
    }

    public event Action? ActiveParticlesUpdated;
    public event Action<int>? HealthsChanged;
    public event Action<Vector2>? Turned;

    public override long Id
    {
        // Read from the account on each call, so there is no second copy to keep in step.
        get => _account.Id;
        set => throw new NotSupportedException("The player's id is the account's.");
    }

    /// <summary>Where the player looks: pitch and yaw in the world, in a seat too. Whatever else shows or knows a look follows it.</summary>
    public override Vector3 Rotation
    {
        get => base.Rotation;
        set
        {
            // Stored first, so that handlers of Turned already read the new look. They are called
            // even when the value is the same.
            base.Rotation = value;
            Turned?.Invoke(new Vector2(value.X, value.Y));
        }
    }

    public long ProviderId => Id;
    public float ParticlesHeight => Height;
    public float ParticlesWidth => Width;

    public int Health
    {
        get => _health;
        set
        {
            // Setting an equal value raises nothing. A new one is stored before the event, so
            // handlers can read it from Health.
            if (_health == value)
                return;
            _health = value;
            OnHealthsChanged(value);
        }
    }

    public bool IsAlive => Health > 0;
    public int FoodPoints { get; set; } = MaxFoodPoints;
    public bool IsHungry => FoodPoints < MaxFoodPoints;
    public int ArmorPoints { get; set; }
    public bool CanRespawn { get; set; }
    public int HealthBeforeBattleMode { get; set; }

    public bool InBattle
    {
        get => _inBattle;
        set
        {
            // Only the step from false to true records the health. Entering with 14 and dropping
            // to 9 leaves 14 on record, even if true is set again meanwhile.
            if (value && !_inBattle)
                ResetHealthBeforeBattleMode();
            _inBattle = value;
        }
    }

    public float MoveForward { get; set; }
    public float MoveStrafing { get; set; }
    public bool IsJumping { get; set; }

    /// <summary>Reads the flag alone; setting it also holds or releases the jump.</summary>
    public bool IsDoubleJumping
    {
        get => _isDoubleJumping;
        set
        {
            // Both flags change together here, but setting IsJumping alone leaves this flag and
            // the jump values as they are.
            IsJumping = _isDoubleJumping = value;
            if (value)
                ApplyDoubleJumpParameters();
            else
                ApplyDefaultJumpParameters();
        }
    }

    public bool IsMoveDown { get; set; }
    public bool IsMoving => MathU.Abs(MoveStrafing) >= SmallestInput || MathU.Abs(MoveForward) >= SmallestInput;
    public bool IsSprinting { get; set; }

    /// <summary>
    /// Compares the motion with the quarter that the player looks into. DeltaAngle brings the yaw
    /// to between -180 and 180, where 0 looks along +Z and 90 along +X. A yaw of 450 becomes 90, so
    /// a Motion.X of -0.2 is backward. Motion across the look isn't considered, and standing still
    /// gives false.
    /// </summary>
    public bool IsMoveBackward => MathU.DeltaAngle(0, Rotation.Y) switch
    {
        > -45 and < 45 => Motion.Z < 0,
        >= 45 and < 135 => Motion.X < 0,
        > -135 and <= -45 => Motion.X > 0,
        _ => Motion.Z > 0,
    };

    public float SpeedMultiplier { get; set; } = 1;
    public float GameModeSpeedMultiplier { get; set; } = 1;
    /// <summary>
    /// The game mode's factor counts only without gravity: with a SpeedMultiplier of 1 and a
    /// GameModeSpeedMultiplier of 2 this is 0.1 with gravity and 0.2 without.
    /// </summary>
    public float LandMovementFactor => SpeedMultiplier * 0.1f * (IsGravity ? 1 : GameModeSpeedMultiplier);
    public float JumpVelocity { get; set; }
    public float MaxJumpHeight { get; set; }
    public bool HorizontalMovementMode { get; set; }

    public override float Width => BodySizes.Player.Width;
    /// <summary>
    /// Depends on the riding state at the time of the call, so HeadHeight and ParticlesHeight sink
    /// in a steered boat too.
    /// </summary>
    public override float Height => RidingState == RidingState.ControlledBoat ? _bodyHeight - BoatDepth : _bodyHeight;
    public float HeadHeight => Height - EyeOffset;

    /// <summary>Steps aren't climbed while jumping, swimming or gliding.</summary>
    public override bool CanBeMovedInHorizontalPlane => !IsJumping && !IsSwimming && !IsElytraActivated;

    public bool IsElytraActivated { get; set; }
    public bool IsFireworkRocketActivated { get; set; }
    public bool SpectatorModeEnabled { get; set; }
    public bool Invisibility { get; set; }

    public HandGesture CurrentHandGesture { get; set; } = HandGesture.NoGesture;
    public bool RangeWeaponIsCharging { get; set; }
    public bool TryingToShootWithCrossbow { get; set; }
    public bool IsPipetteActivated { get; set; }
    public int CurrentAttackTicks { get; set; }
    public int TileEntityInteractionDelayInTicks { get; set; }

    public IPlayerInventory Inventory { get; }
    public int CurrentSlot => Inventory.CurrentSlot;
    public Dictionary<long, IPoint> HomePoints { get; } = [];
    public Dictionary<long, WayPoint> WayPoints { get; } = [];
    public HashSet<ILivingMapEntityView> EntitiesWithinAttackingRange { get; } = [];
    public HashSet<ILivingMapEntityView> EntitiesWithinInteractionRange { get; } = [];
    public Vector2i ChunkPosition { get; set; }

    public ITransform? BodyTransform { get; set; }
    public Material? SkinMaterial { get; set; }
    public float HorizontalVelocity { get; set; }

    public Vector3 LastSentPosition { get; set; }
    public float LastSentYaw { get; set; }
    public int MinTimeBetweenMoveActionMilliseconds => Map.MoveActionsIntervalMs;

    public override EntityParticleType ActiveParticles
    {
        get => _activeParticles;
        set
        {
            if (_activeParticles == value)
                return;
            _activeParticles = value;
            OnActiveParticlesUpdated();
        }
    }

    public void ResetHealthBeforeBattleMode() => HealthBeforeBattleMode = Health;

    /// <summary>
    /// Raises the event without comparing, so a direct call reaches the handlers even if the health
    /// hasn't changed.
    /// </summary>
    public void OnHealthsChanged(int health) => HealthsChanged?.Invoke(health);

    public void OnActiveParticlesUpdated() => ActiveParticlesUpdated?.Invoke();

    public void ApplyDefaultJumpParameters() => InitializeJumpParameters(GameConstants.DefaultMaxJumpHeight, GravityAcceleration);

    public void ApplyDoubleJumpParameters() => InitializeJumpParameters(2, GravityAcceleration);

    /// <summary>Finds the speed that just reaches a height. Values from which nobody could come down again are refused.</summary>
    public void InitializeJumpParameters(float maxJumpHeight, float gravity)
    {
        // A refused pair leaves the earlier MaxJumpHeight and JumpVelocity in place. Without the
        // check, a gravity of zero or more would keep the loop below from ending.
        if (!CanJump(maxJumpHeight, gravity))
        {
            Log.Warn($"No jump of {maxJumpHeight} is possible with a gravity of {gravity}");
            return;
        }

        MaxJumpHeight = maxJumpHeight;
        // A height of zero or less means no jump. Returning early also matters because the loop
        // wouldn't run, and the last line would divide by a speed of 0.
        JumpVelocity = 0;
        if (maxJumpHeight <= 0)
            return;
        // Plays the fall from the highest point, tick by tick. With a height of 4 and a gravity of
        // -1 the height goes to 3, 1 and -2, and the speed ends at -3.
        var (speed, height) = (0f, maxJumpHeight);
        while (height > 0)
        {
            speed += gravity;
            height += speed;
        }

        // The last tick falls too far, so only the needed share of it counts. In the example 1 of
        // its 3 was left, which makes the speed 3 1/3. If gravity is taken off before each move,
        // the jump rises by 2 1/3, 1 1/3 and 1/3, together 4.
        JumpVelocity = -(speed - (height - speed) / speed * gravity);
    }

    /// <summary>A fall from that height ends within a minute.</summary>
    private static bool CanJump(float height, float gravity) =>
        gravity < 0 && float.IsFinite(gravity) && float.IsFinite(height) && 2 * height / -gravity <= MaxJumpTicks * MaxJumpTicks;

    /// <summary>The feet stay where they are.</summary>
    public void SetNormalizedHeight(float value)
    {
        // The body is never lower than it is wide, however small the value.
        _bodyHeight = MathU.Max(Width, value * GameConstants.PlayerHeight);
        var (min, max) = (BoundingBox.Min, BoundingBox.Max);
        // Takes Height, not _bodyHeight, so that the box loses the boat's depth as well.
        SetBounds(min, max with { Y = min.Y + Height });
    }

    public IList<IReleasable> Release()
    {
        CollisionInfos.Clear();
        // Must come before the signals are disposed, since the setter publishes one if the player
        // was sitting.
        RidingEntityView = null;
        HealthsChanged = null;
        ActiveParticlesUpdated = null;
        _toolsService.TimeController.Tick -= TimeControllerOnTick;
        StatusEffects.Clear();
        _signals.Dispose();
        // The inventory isn't released here but handed to the caller.
        return [Inventory];
    }
}

/*
 * Moves a projectile along a curve worked out from its start, velocity and acceleration, with time
 * counted in ticks since the shot. Two clocks run over the same curve: TickUpdate advances
 * ElapsedTicks from server time and moves the model, while the frame update advances
 * _interpolatedTime and moves the visible object. A hit time stops the tick clock at once, but the
 * drawn projectile flies on until it reaches that time and then settles. SetGravityAcceleration
 * has to precede Initialize, which reads the value, and SetServerTimeMilliseconds has to precede
 * the first TickUpdate, which measures its step from it.
 */
using GameEngine.Timing;
using Testables;
using Testables.Impl;
using Voxmoor.Controller;
using Voxmoor.Model.Entity;
using Voxmoor.Model.Map;
using Voxmoor.Model.Network.Multiplayer;
using Voxmoor.Protocol;
using Voxmoor.Service.Audio;
using Voxmoor.View.Entity.Interpolation;
using Voxmoor.View.Materials;

namespace Voxmoor.View.Entity;

/// <remarks>Flies along a curve that the client computes from the shot; the server only says where it ends.</remarks>
public abstract class ProjectileEntityView(
    TestableSceneObject obj, IMapEntity modelEntity, IEngineEventService eventService, IEntityMovementInterpolator movementInterpolator,
    IMaterialResources materialResources)
    : MapEntityView(obj, modelEntity, eventService, movementInterpolator, materialResources), IProjectileEntityView
{
    /// <summary>
    /// A squared distance, which saves a square root: 256 is 16 times 16, so a jump of 16 blocks
    /// passes and one of 17 (289) does not.
    /// </summary>
    private const int MaxAllowedSqrDistancePerTick = 256;
    private const float MillisecondsPerTick = TimeController.MillisecondsPerTick;
    private const float SmallestStep = 0.001f;

    private float _gravityAcceleration;
    private Vector3 _initVelocity;
    private Vector3 _initWorldPosition;
    private float _interpolatedTime;
    private long _lastTickMilliseconds;

    public float ElapsedTicks { get; private set; }
    public bool NeedsCollisionCheck { get; private set; }
    public HashSet<long> PiercingIds { get; } = [];
    public int PiercingLevel { get; private set; }
    public long ShooterId { get; private set; }
    /// <summary>
    /// The time up to which the path has been dealt with. It trails ElapsedTicks while a collision
    /// check is due, and UpdateServerPositionAndTicksSinceShot brings it level.
    /// </summary>
    public float TicksSinceShot { get; private set; }

    protected Vector3 AccelerationPerTick { get; private set; }
    protected float? HitTime { get; private set; }
    protected virtual bool IsStuck { get; set; }
    protected Vector3 NextPosition { get; private set; }
    protected bool ShouldBeHidden { get; private set; }

    /// <summary>
    /// Start plus velocity times t plus acceleration times t squared over 2. With velocity (1, 0,
    /// 0), acceleration (0, -0.1, 0) and t = 2, the offset is (2, -0.2, 0).
    /// </summary>
    public Vector3 CalculatePosition(float elapsedTime) =>
        _initWorldPosition + _initVelocity * elapsedTime + AccelerationPerTick * (elapsedTime * elapsedTime / 2);

    public void SetGravityAcceleration(float value) => _gravityAcceleration = value;

    public void SetServerTimeMilliseconds(long value) => _lastTickMilliseconds = value;

    public virtual void SetHitTime(float hitTime, bool shouldBeHidden) => (HitTime, ShouldBeHidden) = (hitTime, shouldBeHidden);

    public void UpdateServerPositionAndTicksSinceShot()
    {
        MapEntity.SetPositionAndBounds(NextPosition);
        TicksSinceShot = ElapsedTicks;
    }

    public override void CheckVisibility()
    {
        if (!IsInitialized)
            return;
        // Comparing with a null HitTime yields false, so a projectile is hidden here only after
        // the drawn flight has reached its hit. One still in flight depends just on whether its
        // chunk is loaded.
        if (ShouldBeHidden && _interpolatedTime >= HitTime)
            Enabled = false;
        else if (IsStuck || HitTime.HasValue)
            base.CheckVisibility();
        else
            Enabled = IsLoaded(MapEntity.Map.GetChunk(MapEntity.ServerChunkPosition));
    }

    public override void Initialize(pMapEntity mapEntity, int movesIntervalMs, ISoundPlayer soundPlayer)
    {
        // Without shot data the entity's own position serves as the start.
        var shot = mapEntity.ProjectileEntity ?? new pProjectileEntity { InitialPosition = mapEntity.Position };
        PiercingIds.Clear();
        NeedsCollisionCheck = false;
        (HitTime, ShouldBeHidden, IsStuck) = (null, false, false);
        base.Initialize(mapEntity, movesIntervalMs, soundPlayer);
        NextPosition = _initWorldPosition = Chunk.ToWorldPosition(shot.InitialPosition ?? mapEntity.Position);
        _initVelocity = ToVector(shot.InitialVelocity);
        ShooterId = shot.ShooterId;
        TicksSinceShot = _interpolatedTime = ElapsedTicks = Finite((float)shot.TicksSinceShot);
        PiercingLevel = shot.PiercingLevel;
        AccelerationPerTick = shot.Acceleration is { } acceleration ? ToVector(acceleration) : new Vector3(0, _gravityAcceleration, 0);
        // Comes last because it needs the curve and clocks set above. A projectile that arrives
        // already stuck has equal clocks, so it is placed and settled at once.
        UpdateEntityInfo(mapEntity);
    }

    public override void UpdateEntityInfo(pMapEntity mapEntity)
    {
        if (mapEntity.ProjectileEntity is not { } shot)
            return;
        IsStuck = shot.IsStuck;
        if (!IsStuck)
            return;
        var wasHit = HitTime.HasValue;
        TicksSinceShot = Finite((float)shot.TicksSinceShot);
        SetHitTime(TicksSinceShot, false);
        // If the local flight is behind, say at tick 8 with a hit at 10, the frame update is left
        // to fly it there. If it is level, past that time or was already hit, it jumps to the
        // server's position.
        if ((!wasHit && ElapsedTicks < TicksSinceShot) || mapEntity.Position is not { } position)
            return;
        SetRotation(new Vector3(position.Pitch, position.Yaw, 0));
        Place(Chunk.ToWorldPosition(position));
        MapEntity.SetServerPosition(position);
        Settle();
    }

    /// <summary>
    /// Only records the server's position; the curve, not the move, decides where the projectile is
    /// drawn.
    /// </summary>
    public override bool MoveTo(EntityMove move)
    {
        MapEntity.SetServerPosition(move.WorldPosition);
        return true;
    }

    public override void TryToRemoveEntity() => OnReadyToRemove();

    public override void TickUpdate(long serverTimeMilliseconds)
    {
        NeedsCollisionCheck = false;
        if (IsStuck || HitTime.HasValue)
            return;
        // The same server time twice gives a step of 0 and returns before anything changes.
        var step = (serverTimeMilliseconds - _lastTickMilliseconds) / MillisecondsPerTick;
        if (MathU.Abs(step) < SmallestStep)
            return;
        _lastTickMilliseconds = serverTimeMilliseconds;
        ElapsedTicks += step;
        NextPosition = CalculatePosition(ElapsedTicks);
        // A hidden projectile still advances its clock and NextPosition, but neither moves the
        // model nor asks for a collision check.
        if (!Enabled)
            return;
        // Shifting by 4 divides by 16 and rounds down, also below zero: cell 35 lies in chunk 2,
        // cell -1 in chunk -1.
        var cell = Vector3i.Engine2MapPosition(NextPosition);
        Enabled = NeedsCollisionCheck =
            Vector3.DistanceSquared(NextPosition, MapEntity.Position) <= MaxAllowedSqrDistancePerTick &&
            IsLoaded(MapEntity.Map.GetChunk(new Vector2i(cell.X >> 4, cell.Z >> 4)));
        // No check will follow, so this stretch of the path counts as done.
        if (!NeedsCollisionCheck)
            TicksSinceShot = ElapsedTicks;
        MapEntity.SetPositionAndBounds(NextPosition);
    }

    protected override void EngineEventServiceOnUpdate()
    {
        _interpolatedTime += FrameTime.DeltaTime * TimeController.TickPerSecond;
        if (HitTime is { } hitTime && _interpolatedTime >= hitTime)
        {
            // A frame can overshoot the hit, so the time is set back to it and the projectile ends
            // exactly at that point of the curve.
            _interpolatedTime = hitTime;
            Place(CalculatePosition(hitTime));
            CheckPosition3IChange();
            Settle();
            return;
        }

        var position = CalculatePosition(_interpolatedTime);
        // Measured before the move, so it points along the flight. A way of almost no length has
        // no usable direction, and the old rotation stays.
        var way = position - this.GetPosition();
        if (way.Length() > 0.00001f)
            SetRotation(Rotations.ToEuler(Rotations.Look(way, Vector3.UnitY)));
        this.SetPosition(position);
        CheckPosition3IChange();
    }

    private static bool IsLoaded(IChunk chunk) => !chunk.IsDisposed && !chunk.IsStub;

    private static Vector3 ToVector(pVector? vector) =>
        vector == null ? Vector3.Zero : new Vector3(Finite((float)vector.X), Finite((float)vector.Y), Finite((float)vector.Z));

    /// <summary>
    /// One NaN or infinity would spread through each position computed from it. The test follows
    /// the cast, so a number too large for a float also becomes 0.
    /// </summary>
    private static float Finite(float value) => float.IsFinite(value) ? value : 0;

    private void Place(Vector3 position)
    {
        this.SetPosition(position);
        MapEntity.SetPositionAndBounds(position);
    }

    /// <summary>
    /// Ends the per-frame updates, so the projectile stays where it was placed.
    /// </summary>
    private void Settle()
    {
        UnsubscribeEventsService();
        // Updates the light, which belonged to a place further on.
        OnPositionChanged(true);
        OnMovementCompleted();
    }
}

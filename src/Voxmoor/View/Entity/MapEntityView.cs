/*
 * Base for views that follow an entity on the server. Initialize places the view, resets the
 * interpolator and subscribes to engine updates. MoveTo hands over moves, and
 * EngineEventServiceOnUpdate asks in each frame for the next place and passes it to model, scene
 * object and listeners. Removal waits: TryToRemoveEntity sets a flag, and ReadyToRemove is raised
 * once the entity stands still. OnPutToPool clears state and most listeners, so each new entity
 * needs Initialize and fresh subscriptions.
 */
using System.Collections;
using GameEngine.Graphics;
using GameEngine.Timing;
using Testables;
using Testables.Impl;
using Voxmoor.Enums.Audio;
using Voxmoor.Model.Common;
using Voxmoor.Model.Entity;
using Voxmoor.Model.Map;
using Voxmoor.Model.Network.Multiplayer;
using Voxmoor.Protocol;
using Voxmoor.Service.Audio;
using Voxmoor.Tools.Pool;
using Voxmoor.View.Entity.Interpolation;
using Voxmoor.View.Materials;

namespace Voxmoor.View.Entity;

/// <remarks>Follows the server's moves. One view serves many entities in turn.</remarks>
public abstract class MapEntityView : EntityView, IMapEntityView, IPoolable
{
    protected const float VelocityThreshold = 0.1f;

    /// <summary>Animated steps for each block a second.</summary>
    private const float WalkAnimSpeedModifier = 0.5f;

    /// <summary>
    /// Walking animation that is faster than the real speed by more than this fades out step by
    /// step, see CalcVelocity.
    /// </summary>
    private const float GreatestSlowDown = 0.3f;
    private const float SlowDown = 0.7f;

    protected readonly IEntityMovementInterpolator _movementInterpolator;
    private bool _tryToRemove;
    private float _lastTimeCalcVelocity;

    protected MapEntityView(
        TestableSceneObject obj, IMapEntity modelEntity, IEngineEventService eventService,
        IEntityMovementInterpolator movementInterpolator, IMaterialResources materialResources)
        : base(obj, modelEntity, eventService)
    {
        MapEntity = modelEntity;
        _movementInterpolator = movementInterpolator;
        MaterialResources = materialResources;
    }

    public event Action<IMapEntityView>? ActiveParticlesUpdated;
    public event Action<IMapEntityView>? MovementCompleted;
    public event Action<IMapEntityView, bool>? PositionChanged;
    public event Action<IMapEntityView>? PutToPoolRequest;
    public event Action<IMapEntityView>? ReadyToRemove;

    public virtual int DelayTimeBeforeRemoval => 0;
    public bool IsInitialized { get; protected set; }
    public bool IsMoving { get; private set; }
    public Vector3i LastBlockPosition { get; protected set; }
    public IMapEntity MapEntity { get; }

    /// <summary>
    /// The height is floored and divided by 16 to get the chunklet: 35.7 gives 2, and -0.5 gives
    /// -1, not 0.
    /// </summary>
    public bool IsNearPlayer => MapEntity.Map.NearChunklets.Contains(new Vector3i(
        MapEntity.ServerChunkPosition.X, MathU.FloorToInt(MapEntity.ServerLocalPosition.Y) >> 4, MapEntity.ServerChunkPosition.Z));

    protected IMaterialResources MaterialResources { get; }

    /// <summary>The light on the entity.</summary>
    protected Color Light { get; private set; } = Color.White;

    protected MaterialFeature MaterialFeature { get; set; }

    /// <summary>Blocks a second.</summary>
    protected Vector3 Velocity { get; private set; }

    protected int MovesIntervalMs { get; set; }

    /// <summary>In the view of a camera.</summary>
    public virtual bool IsVisible { get; protected set; }

    protected Renderer Renderer { get; set; } = null!;

    /// <summary>Below 0 while it walks backwards.</summary>
    protected float WalkAnimationSpeed { get; set; }

    protected ISoundPlayer? SoundPlayer { get; private set; }

    protected virtual MapPosition MapPosition => new(MapEntity.Position, MapEntity.Rotation);

    public virtual bool CheckPosition3IChange()
    {
        var position = MapEntity.Position3I;
        if (position == LastBlockPosition)
            return false;
        // Raised before LastBlockPosition is updated, so listeners can still read the block the
        // entity came from.
        OnPositionChanged(true);
        // Not the local: to keep it for the line would cost memory in every frame.
        Log.Info(() => $"MapEntity Position changed - LastBlockPosition: {LastBlockPosition}; CurrentPosition: {MapEntity.Position3I}");
        LastBlockPosition = position;
        return true;
    }

    public virtual void CheckVisibility()
    {
        // An entity is shown only where its chunklet has been built, or it would hang in empty
        // space.
        if (IsInitialized)
            Enabled = MapEntity.Map.GetChunkletData(Chunklet.ToChunkletPosition(MapEntity.Position3I)).IsBuilt;
    }

    public virtual IEnumerator? GetInitializer() => null;

    public virtual void Initialize(pMapEntity mapEntity, int movesIntervalMs, ISoundPlayer soundPlayer)
    {
        SoundPlayer = soundPlayer;
        // Must be set before InitializeMovement passes it on; EntityMovementInterpolator throws
        // for an interval below 1.
        MovesIntervalMs = movesIntervalMs;
        MapEntity.Id = mapEntity.EntityId;
        var place = new MapPosition(mapEntity.Position);
        this.SetPosition(place.WorldPosition);
        MapEntity.SetPositionAndBounds(place.WorldPosition);
        SetRotation(place.Rotation);
        OnMovementCompleted();
        MapEntity.SetServerPosition(mapEntity.Position);
        // Set directly, without an event: the first place isn't a change.
        LastBlockPosition = MapEntity.Position3I;
        InitializeMovement(MapEntity.Position, MapEntity.Rotation);
        IsInitialized = true;
        _tryToRemove = false;
        // Comes last, so that no update meets a half-prepared view.
        SubscribeEventsService();
    }

    public virtual bool MoveTo(EntityMove move)
    {
        // The order matters: a view that isn't ready or is about to go must not put the move into
        // the interpolator.
        if (!IsInitialized || _tryToRemove || !_movementInterpolator.TryAddMove(move))
            return false;
        // The server position jumps to the move's end at once, while Position follows over the
        // next frames.
        MapEntity.SetServerPosition(move.WorldPosition);
        return true;
    }

    public void PutToPool()
    {
        // Emptied before the call, so a second PutToPool asks nobody again.
        var request = PutToPoolRequest;
        PutToPoolRequest = null;
        request?.Invoke(this);
    }

    public virtual void SetLight(Color color)
    {
        Light = color;
        Renderer.SetColor(color);
    }

    public virtual void SetRotation(Vector3 eulerAngles)
    {
        MapEntity.Rotation = eulerAngles;
        this.SetRotation(Rotations.FromEuler(eulerAngles));
    }

    public virtual void TickUpdate(long serverTimeMilliseconds)
    {
    }

    /// <summary>
    /// Only a wish. Moves already accepted are still played before ReadyToRemove is raised.
    /// </summary>
    public virtual void TryToRemoveEntity() => _tryToRemove = true;

    public virtual void UpdateEntityInfo(pMapEntity mapEntity)
    {
    }

    public virtual void VisualizeDamage(Color light)
    {
    }

    public virtual void UpdatePositionAndRotation(MapPosition mapPosition)
    {
        // Must run first, because it measures from the old MapEntity.Position, which the next line
        // overwrites.
        CalcVelocity(mapPosition.WorldPosition);
        MapEntity.SetPositionAndBounds(mapPosition.WorldPosition);
        this.SetPosition(mapPosition.WorldPosition);
        SetRotation(mapPosition.Rotation);
        // Needs the new position in the model, so it follows the steps above.
        CheckPosition3IChange();
    }

    public virtual void OnGetFromPool()
    {
    }

    public virtual void OnPutToPool()
    {
        _tryToRemove = IsMoving = false;
        Velocity = Vector3.Zero;
        Enabled = false;
        IsInitialized = false;
        // The listeners belong to the entity that is leaving; kept, they would hear of the next
        // one.
        PositionChanged = null;
        MovementCompleted = null;
        ReadyToRemove = null;
        ActiveParticlesUpdated = null;
        UnsubscribeEventsService();
    }

    public void OnPositionChanged(bool blockChanged) => PositionChanged?.Invoke(this, blockChanged);

    public void OnActiveParticlesUpdated() => ActiveParticlesUpdated?.Invoke(this);

    protected void OnReadyToRemove() => ReadyToRemove?.Invoke(this);

    /// <summary>Plays a sound where the entity is.</summary>
    protected void PlaySound(MobSpecificAudioType type) => SoundPlayer?.Play(type, MapEntity.Position, false);

    protected Material GetEntityMaterial(EntityMaterialType type) => MaterialResources.GetEntityMaterial(type, MaterialFeature);

    protected void InitializeMovement(Vector3 position, Vector3 rotation)
    {
        WalkAnimationSpeed = 0;
        _movementInterpolator.Initialize(position, rotation, MovesIntervalMs);
    }

    protected virtual void OnMovementStarted()
    {
    }

    protected virtual void OnMovementCompleted() => MovementCompleted?.Invoke(this);

    protected virtual void VisibilityCheckerOnVisible() => IsVisible = true;

    protected void VisibilityCheckerOnInvisible() => IsVisible = false;

    protected override void EngineEventServiceOnUpdate()
    {
        // Start and end of a movement are found by comparing this frame with the last one.
        var wasMoving = IsMoving;
        // Goes in as the place shown now, which the interpolator may compare with the end of the
        // move.
        var next = MapPosition;
        IsMoving = _movementInterpolator.TryGetNextPosition(ref next);
        if (IsMoving)
        {
            UpdatePositionAndRotation(next);
            if (!wasMoving)
                OnMovementStarted();
        }
        else if (wasMoving)
        {
            // Both are zeroed before OnMovementCompleted, so overrides find the entity standing.
            WalkAnimationSpeed = 0;
            Velocity = Vector3.Zero;
            OnMovementCompleted();
        }

        if (IsMoving || !_tryToRemove)
            return;
        // Cleared before the event, so that it is raised once for each request.
        _tryToRemove = false;
        OnReadyToRemove();
    }

    /// <summary>Goes where its driver has moved it, who turns it as well.</summary>
    protected void FollowDriver(Vector3 position)
    {
        // Measured before the position changes, as in UpdatePositionAndRotation.
        CalcVelocity(position);
        // The box is where the player's physics has put it.
        MapEntity.Position = position;
        this.SetPosition(position);
        CheckPosition3IChange();
        // The driver's place counts as the server's too, since this way goes past MoveTo.
        MapEntity.SetServerPosition(position);
    }

    private void CalcVelocity(Vector3 newPosition)
    {
        var now = FrameTime.Time;
        var seconds = now - _lastTimeCalcVelocity;
        _lastTimeCalcVelocity = now;
        // A step of 0.1 blocks in 0.02 s gives 5 blocks a second and a walking speed of 2.5. A
        // second call at the same time has no duration and gives zero instead of dividing by it.
        Velocity = seconds > 0 ? (newPosition - MapEntity.Position) / seconds : Vector3.Zero;
        var speed = Velocity.Length() * WalkAnimSpeedModifier;
        // Only a drop is softened. From 2 with the entity nearly still it goes to 1.4, then 0.98,
        // until the gap is 0.3 or less; a rise is taken at once.
        if (MathU.Abs(WalkAnimationSpeed) - speed > GreatestSlowDown)
            WalkAnimationSpeed *= SlowDown;
        else
            WalkAnimationSpeed = IsMoveBackward(Velocity) ? -speed : speed;
    }

    private bool IsMoveBackward(Vector3 velocity)
    {
        var yaw = MapPosition.Rotation.Y * MathU.Deg2Rad;
        // Projects the velocity on the direction the entity faces. At a yaw of 90 degrees it faces
        // +X, so a velocity of -1 along X gives -1 and counts as backwards. Height plays no part,
        // and standing still counts as forwards.
        return velocity.X * MathU.Sin(yaw) + velocity.Z * MathU.Cos(yaw) < 0;
    }
}

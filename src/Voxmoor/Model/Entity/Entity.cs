/*
 * Holds the state that moving bodies share: the box that blocks meet, the cell of its feet, the
 * flags and lists left by collisions, and the server's last word on the place.
 * SetPositionAndBounds sets Position and builds the box around it; the box then gives Position3I,
 * which the fluid, cobweb and portal checks look up in Map. The server's place is kept apart as
 * chunk and local part, so storing it moves neither Position nor the box. Kinds mostly adapt the
 * body by overriding BoxSize.
 */
using GameEngine.Graphics;
using Voxmoor.Data;
using Voxmoor.Data.Entities;
using Voxmoor.Model.Map;
using Voxmoor.Model.Map.Item;
using Voxmoor.Protocol;

namespace Voxmoor.Model.Entity;

/// <summary>
/// The base of everything that moves: a place, a box and what the box touches. Its owner keeps the position and the box
/// together; <see cref="MoveEntity"/> moves only the box.
/// </summary>
public partial class Entity : IEntity
{
    protected readonly Log Log;
    protected readonly Random Random = new();

    /// <summary>
    /// Kept until read: after SetLastFallDistance(5) the first read of LastFallDistanceOneTimeValue
    /// gives 5, the next 0.
    /// </summary>
    private float _lastFallDistance;

    public Entity()
    {
        Log = LogGroup.Entity.GetLogger(this);
        // Whoever uses this constructor must set Map before any block check and HalfWidth before
        // SetPositionAndBounds, or the box gets no width.
        Map = null!;
    }

    public Entity(IMap map) : this()
    {
        Map = map;
        // Width is virtual and runs here before the body of a derived constructor, so an override
        // mustn't rely on what that body sets. Later changes of Width don't reach HalfWidth by
        // themselves.
        HalfWidth = Width * 0.5f;
    }

    public event Action<long, Vector3i>? CollidedWithInteractiveBlock;
    public event Action<long>? Grounded;

    public Bounds BoundingBox { get; private set; }

    /// <summary>The change of the vertical speed in a tick; negative.</summary>
    public float GravityAcceleration { get; set; }

    /// <summary>Kinds that change their size set it.</summary>
    public float HalfWidth { get; protected set; }

    /// <summary>Moves through everything.</summary>
    public bool CollisionsDisabled { get; set; }

    /// <summary>
    /// UpdateCollisionBlockInfo swaps this list with the previous one and clears it. A reference
    /// kept from here holds the previous touches after one update and is refilled at the second.
    /// </summary>
    public List<Vector3i> CurrentInteractiveBlocksCollisions { get; private set; } = [];

    /// <summary>Makes the entity easier to hit than it is wide.</summary>
    public Vector3 HitBoxExpansion { get; set; }

    public List<Vector3i> PreviousInteractiveBlocksCollisions { get; private set; } = [];
    /// <summary>
    /// Cleared and refilled in place, so copy what must outlast the next update.
    /// </summary>
    public List<CollisionBlockInfo> CollisionInfos { get; } = [];
    public bool Enabled { get; set; }
    public float FallDistance { get; set; }
    public virtual EntityParticleType ActiveParticles { get; set; }
    public virtual Color StatusEffectColor { get; set; }
    public virtual Texture? Skin { get; set; }
    public virtual long Id { get; set; }
    public bool IsCollidedHorizontally { get; set; }
    public bool IsCollidedVertically { get; set; }
    public virtual ItemStack CurrentItem { get; set; } = ItemStack.Empty;
    public bool IsGravity { get; set; }
    public bool IsGrounded { get; set; }
    public bool IsSneaking { get; set; }
    public virtual Color LightColor { get; set; }
    public IMap Map { get; set; }
    public Vector3 Motion { get; set; }
    public virtual Vector3 Position { get; set; }
    /// <summary>
    /// Follows the box, not Position: assigning Position alone leaves this cell as it was.
    /// </summary>
    public Vector3i Position3I { get; protected set; }
    public virtual Vector3 Rotation { get; set; }
    public Vector2i ServerChunkPosition { get; private set; }
    public Vector3 ServerLocalPosition { get; private set; }

    public virtual bool CanBeMovedInHorizontalPlane => true;

    /// <summary>How high a ledge it climbs without jumping.</summary>
    public virtual float StepHeight => 1;

    public virtual bool CanCollideWithPlayer => true;
    public virtual BodySize BoxSize => BodySizes.Default;
    public virtual float Height => BoxSize.Height;
    public virtual float Width => BoxSize.Width;

    /// <summary>
    /// Looks at one cell only, that of the feet; lava that reaches just another part of the body
    /// doesn't count.
    /// </summary>
    public virtual bool IsInLava => Map.GetBlockMaterial(Position3I) == BlockMaterial.Lava;
    public virtual bool IsInWater => Map.GetBlockMaterial(Position3I) == BlockMaterial.Water;
    public bool IsInCobweb => Map.GetBlockMaterial(Position3I) == BlockMaterial.Web;
    public bool IsInPortal => Map.GetBlockData(Position3I).Id == Ids.NetherPortalId;

    /// <summary>
    /// Chunks are 16 blocks wide: chunk X -1 with local X 15.5 gives -0.5. Y isn't split.
    /// </summary>
    public Vector3 ServerPosition => new(
        ServerLocalPosition.X + 16 * ServerChunkPosition.X, ServerLocalPosition.Y, ServerLocalPosition.Z + 16 * ServerChunkPosition.Z);

    public virtual Bounds ServerPositionBoundingBox => new(
        ServerPosition + new Vector3(0, Height * 0.5f, 0), new Vector3(HalfWidth, Height * 0.5f, HalfWidth));

    public float LastFallDistanceOneTimeValue
    {
        get
        {
            var distance = _lastFallDistance;
            _lastFallDistance = 0;
            return distance;
        }
    }

    /// <summary>The middle of the box's bottom.</summary>
    protected Vector3 Feet => BoundingBox.Center with { Y = BoundingBox.Center.Y - BoundingBox.Extents.Y };

    public void SetLastFallDistance(float distance) => _lastFallDistance = distance;

    public void SetBounds(Vector3 min, Vector3 max) => SetBounds(Bounds.FromMinMax(min, max));

    public virtual void SetPositionAndBounds(Vector3 position)
    {
        Position = position;
        // The position is the middle of the bottom, so only the top gets Height. With HalfWidth
        // 0.3 and Height 1.8, (10, 64, 10) gives a box from (9.7, 64, 9.7) to (10.3, 65.8, 10.3).
        SetBounds(position - new Vector3(HalfWidth, 0, HalfWidth), position + new Vector3(HalfWidth, Height, HalfWidth));
    }

    /// <summary>Moves the box, which ends on a grid of 1/10,000.</summary>
    public void ShiftBounds(float x, float y, float z) => SetBounds(BoundingBox.Offset(x, y, z));

    public virtual void UpdatePosition3I() => Position3I = Vector3i.Engine2MapPosition(Feet);

    /// <summary>
    /// The expansion counts for the whole width, so half goes to each side: 0.2 adds 0.1 left and
    /// right. BoundingBox itself stays, so blocks don't feel it.
    /// </summary>
    public virtual void GetHitBoxInto(ref Bounds box) =>
        box = new Bounds(BoundingBox.Center, BoundingBox.Extents + HitBoxExpansion * 0.5f);

    public void SetServerPosition(pMapPosition mapPosition)
    {
        // The message comes already split; without a chunk position it counts as chunk (0, 0).
        ServerChunkPosition = new Vector2i(mapPosition.ChunkPosition?.X ?? 0, mapPosition.ChunkPosition?.Z ?? 0);
        ServerLocalPosition = new Vector3(mapPosition.X, mapPosition.Y, mapPosition.Z);
    }

    public void SetServerPosition(Vector3 mapPosition)
    {
        var cell = Vector3i.Engine2MapPosition(mapPosition);
        // Shift and mask round down below zero, where division would round towards it. X -0.5 in
        // cell -1 gives chunk -1 and local -0.5 + 1 + 15 = 15.5, which ServerPosition joins to
        // -0.5 again.
        ServerChunkPosition = new Vector2i(cell.X >> 4, cell.Z >> 4);
        ServerLocalPosition = new Vector3(
            mapPosition.X - cell.X + (cell.X & 15), mapPosition.Y, mapPosition.Z - cell.Z + (cell.Z & 15));
    }

    public void OnGrounded() => Grounded?.Invoke(Id);

    public void OnCollidedWithInteractiveBlock(long id, Vector3i blockPosition) =>
        CollidedWithInteractiveBlock?.Invoke(id, blockPosition);

    private void SetBounds(Bounds box)
    {
        // The box must come first: UpdatePosition3I reads the feet from it and would otherwise
        // give the cell of the old box.
        BoundingBox = box;
        UpdatePosition3I();
    }
}

using Voxmoor.Model.Map;
using Voxmoor.Protocol;

namespace Voxmoor.Model.Entity;

/// <summary>Whatever moves on a map. Belongs to the main thread; lengths are blocks, speeds blocks per tick.</summary>
public interface IEntity
{
    /// <summary>The entity's id and the position of a block that it has begun to touch.</summary>
    event Action<long, Vector3i>? CollidedWithInteractiveBlock;

    event Action<long>? Grounded;

    /// <summary>The body as blocks meet it.</summary>
    Bounds BoundingBox { get; }

    bool CanCollideWithPlayer { get; }

    /// <summary>What the body touched in its last move.</summary>
    List<CollisionBlockInfo> CollisionInfos { get; }

    bool Enabled { get; set; }

    /// <summary>Since the last landing.</summary>
    float FallDistance { get; set; }

    float Height { get; }
    long Id { get; set; }
    bool IsCollidedHorizontally { get; set; }
    bool IsCollidedVertically { get; set; }

    /// <summary>False for those that fly.</summary>
    bool IsGravity { get; set; }

    bool IsGrounded { get; }
    bool IsInLava { get; }
    bool IsInPortal { get; }
    bool IsInWater { get; }
    bool IsSneaking { get; set; }

    /// <summary>How far the last fall went; reading it sets it to 0.</summary>
    float LastFallDistanceOneTimeValue { get; }

    IMap Map { get; set; }
    Vector3 Motion { get; set; }

    /// <summary>The feet. What is shown may trail the body by a tick.</summary>
    Vector3 Position { get; set; }

    /// <summary>The cell of the feet.</summary>
    Vector3i Position3I { get; }

    /// <summary>Pitch, yaw and roll in degrees; looking down is positive.</summary>
    Vector3 Rotation { get; set; }

    // Where the server has seen it last.
    /// <summary>The chunk of the server's last word on the entity, counted from the client's origin like every position here.</summary>
    Vector2i ServerChunkPosition { get; }
    Vector3 ServerLocalPosition { get; }
    Vector3 ServerPosition { get; }
    Bounds ServerPositionBoundingBox { get; }

    float Width { get; }

    /// <summary>The box that hits count against.</summary>
    void GetHitBoxInto(ref Bounds box);

    /// <summary>Moves the body as far as blocks let it.</summary>
    void MoveEntity(Vector3 motion);

    void SetBounds(Vector3 min, Vector3 max);

    void SetLastFallDistance(float distance);

    void SetPositionAndBounds(Vector3 position);

    void SetServerPosition(Vector3 mapPosition);

    void SetServerPosition(pMapPosition mapPosition);
}

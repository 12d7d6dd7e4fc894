using Voxmoor.Protocol;

namespace Voxmoor.View.Entity;

/// <summary>One movement step of the local player, in the client's coordinates until it is sent.</summary>
public record struct PlayerMoveActionData
{
    public Vector2i ChunkPosition { get; set; }

    /// <summary>Inside the chunk column.</summary>
    public Vector3 BlockPosition { get; set; }

    public float Yaw { get; set; }
    public float Pitch { get; set; }

    /// <summary>Relative to <see cref="Yaw"/>.</summary>
    public int HeadYaw { get; set; }

    /// <summary>Server time.</summary>
    public long MoveTimestampMs { get; set; }

    public int DurationMs { get; set; }
    public float FallHeight { get; set; }
    public pMovementType? MovementType { get; set; }
    public ushort BodyContactsData { get; set; }
}

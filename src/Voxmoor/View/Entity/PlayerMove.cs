using Voxmoor.Model.Map;
using Voxmoor.Model.Network.Multiplayer;
using Voxmoor.Protocol;

namespace Voxmoor.View.Entity;

/// <summary>A move of the local player that the server should hear of.</summary>
public record struct PlayerMove
{
    public EntityMove MoveData { get; set; }
    public bool ChangedBlock { get; set; }
    public bool ChangedChunklet { get; set; }

    /// <summary>Above 0 when the move ends a fall.</summary>
    public float FallHeight { get; set; }

    public pMovementType? MovementType { get; set; }

    /// <summary>Without the body contacts, which the sender adds.</summary>
    public static explicit operator PlayerMoveActionData(PlayerMove move)
    {
        var position = move.MoveData.WorldPosition;
        var cell = Vector3i.Engine2MapPosition(position);
        return new PlayerMoveActionData
        {
            ChunkPosition = new Vector2i(cell.X >> 4, cell.Z >> 4),
            BlockPosition = Chunk.ToLocalPosition(position),
            Yaw = move.MoveData.Yaw,
            Pitch = move.MoveData.Pitch,
            HeadYaw = move.MoveData.HeadYaw,
            MoveTimestampMs = move.MoveData.TimestampMs,
            DurationMs = move.MoveData.DurationMs,
            FallHeight = move.FallHeight,
            MovementType = move.MovementType,
        };
    }
}

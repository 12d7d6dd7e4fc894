using Voxmoor.Model.Map;
using Voxmoor.Model.Network.Protobuf.Elements;
using Voxmoor.Protocol;

namespace Voxmoor.Tools.Extensions;

// Blocks, items and their timers.
public static partial class ProtoExtensions
{
    /// <summary>Whether the record is about the block at a place in the world.</summary>
    public static bool IsPositionsEqual(this pBlockEntity blockEntity, Vector3i worldPosition) =>
        blockEntity.ChunkPosition is { } chunk && (Vector2i)chunk == Chunk.ToChunkPosition(worldPosition)
        && blockEntity.BlockIndex == TDLBlockParser.PackPos(Chunk.ToLocalPosition(worldPosition));

    /// <summary>How far a timer has come, 0 to 1; 0 once it is over, 1 when it has no length.</summary>
    public static float GetProgress(this pTimer timer, long currentTicks)
    {
        if (timer.EndTime < currentTicks)
            return 0;
        if (timer.EndTime == timer.StartTime)
            return 1;
        return MathU.Clamp01((float)(currentTicks - timer.StartTime) / (timer.EndTime - timer.StartTime));
    }

    /// <summary>As "[3,0,1]".</summary>
    public static string ConvertToString(this byte[] bytes) => $"[{string.Join(",", bytes)}]";
}

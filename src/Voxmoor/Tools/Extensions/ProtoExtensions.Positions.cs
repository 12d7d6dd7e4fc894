/*
 * Converts positions between the protocol's messages and the game's vectors, and compares them.
 * Chunk does the arithmetic between chunk and world coordinates, and TDLBlockParser unpacks a
 * block's index within its chunk.
 */
using Voxmoor.Model.Common;
using Voxmoor.Model.Map;
using Voxmoor.Model.Network.Protobuf.Elements;
using Voxmoor.Protocol;

namespace Voxmoor.Tools.Extensions;

// Positions.
public static partial class ProtoExtensions
{
    /// <summary>
    /// The square of about 0.00001, because IsEqualTo compares squared distances and so needs no
    /// root.
    /// </summary>
    private const float SmallestSqrDifference = 9.9999994e-11f;

    public static Vector3 ToVector3(this pMapPosition mapPosition) => Chunk.ToWorldPosition(mapPosition);

    /// <summary>The block that contains the position.</summary>
    public static Vector3i ToVector3I(this pMapPosition mapPosition) =>
        Vector3i.Engine2MapPosition(mapPosition.ToVector3());

    public static Vector3i ToVector3I(this pBlockPosition blockPosition) => Chunk.ToWorldPosition(
        (Vector2i)blockPosition.ChunkPosition, TDLBlockParser.ExtractPosition(blockPosition.BlockIndex));

    /// <summary>With the angles in whole degrees.</summary>
    public static pMapPosition ToPMapPosition(this MapPosition mapPosition)
    {
        var position = Chunk.ToMapPosition(mapPosition.WorldPosition);
        // The cast cuts towards zero and doesn't round: 89.7 becomes 89 and -0.5 becomes 0.
        position.Pitch = (int)mapPosition.Pitch;
        position.Yaw = (int)mapPosition.Yaw;
        return position;
    }

    /// <summary>Heading doesn't count.</summary>
    public static bool IsEqualTo(this pMapPosition a, pMapPosition b) =>
        Equals(a.ChunkPosition, b.ChunkPosition) && a.Yaw == b.Yaw && a.Pitch == b.Pitch &&
        Vector3.DistanceSquared(new Vector3(a.X, a.Y, a.Z), new Vector3(b.X, b.Y, b.Z)) < SmallestSqrDifference;

    public static bool IsEqualTo(this pChunkPosition a, Vector2i b) => a.X == b.X && a.Z == b.Z;
}

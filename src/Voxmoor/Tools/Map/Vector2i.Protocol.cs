/*
 * Casts between Vector2i and the protocol's pChunkPosition, copying X and Z each way.
 */
using Voxmoor.Protocol;

namespace Voxmoor.Tools.Map;

public readonly partial struct Vector2i
{
    public static explicit operator Vector2i(pChunkPosition position) => new(position.X, position.Z);
    public static explicit operator pChunkPosition(Vector2i v) => new() { X = v.X, Z = v.Z };
}

using Voxmoor.Model.Map;

namespace Voxmoor.Model.Network.Protobuf.Elements;

/// <summary>
/// The two numbers that stand for a block on the wire: its value (type, data and light in 32 bits) and the index of its
/// cell in the column. The server's cell order differs from that of the client's own arrays.
/// </summary>
public static class TDLBlockParser
{
    public const int BlockDataOffset = 16;
    public const int BlockLightOffset = 24;

    public static int PackTDL(short type, byte data, byte light) =>
        (type & 0xFFFF) | data << BlockDataOffset | light << BlockLightOffset;

    public static short ExtractType(int tdl) => unchecked((short)tdl);

    public static byte ExtractData(int tdl) => unchecked((byte)(tdl >> BlockDataOffset));

    public static byte ExtractLight(int tdl) => unchecked((byte)(tdl >> BlockLightOffset));

    /// <param name="localPosition">Inside the column.</param>
    public static int PackPos(Vector3i localPosition) =>
        localPosition.Y + (localPosition.Z << Chunk.SIZE_Y_BITS) + (localPosition.X << Chunk.SIZE_YZ_BITS);

    public static Vector3i ExtractPosition(int blockIndex)
    {
        var (x, rest) = Math.DivRem(blockIndex, Chunk.SIZE_Y * Chunk.SIZE_Z);
        var (z, y) = Math.DivRem(rest, Chunk.SIZE_Y);
        return new Vector3i(x, y, z);
    }
}

/*
 * Defines the size of columns and converts between world, column and local positions. The width
 * and depth are fixed, while InitHeight derives all height values together. The conversions rely
 * on sizes that are powers of two, so shifts and masks give the right column for negative
 * coordinates as well. Y is the same in the world and in a column and passes through unchanged.
 */
using Voxmoor.Model.Network.Protobuf;
using Voxmoor.Protocol;

namespace Voxmoor.Model.Map;

// Where things are in chunk columns. The height is the same for all columns of a map and is set before its first one.
public partial class Chunk
{
    /// <summary>
    /// Size and bits belong together: 16 is 1 &lt;&lt; 4, and the masks below need a power of two.
    /// </summary>
    public const byte SIZE_X = 16;
    public const byte SIZE_X_BITS = 4;
    public const byte SIZE_Z = 16;
    public const byte SIZE_Z_BITS = 4;

    private const int DefaultHeight = 128;

    /// <summary>
    /// Gives the height values a usable state before their first use; a later InitHeight replaces
    /// them all.
    /// </summary>
    static Chunk() => InitHeight(DefaultHeight);

    public static byte SIZE_Y_BITS { get; private set; }
    public static short SIZE_Y { get; private set; }
    public static int BLOCKS_COUNT { get; private set; }

    /// <summary>Players may change the cells below this height.</summary>
    public static int MaxModifiableY { get; private set; }

    public static byte SIZE_YZ_BITS { get; private set; }

    /// <param name="worldHeight">In blocks; only the highest power of two in it counts, at least one chunklet.</param>
    public static void InitHeight(int worldHeight)
    {
        // A height of 200 gives 7 bits and so 128 blocks. The upper clamp leads to 14 bits at
        // most, and 16384 still fits a short.
        SIZE_Y_BITS = (byte)BitOperations.Log2((uint)MathU.Clamp(worldHeight, Chunklet.SizeY, short.MaxValue));
        SIZE_Y = (short)(1 << SIZE_Y_BITS);
        BLOCKS_COUNT = SIZE_Y * SIZE_X * SIZE_Z;
        // The cast cuts off the fraction: 128 - 1.8 is 126.2 and becomes 126.
        MaxModifiableY = (int)(SIZE_Y - 1.8f);
        SIZE_YZ_BITS = (byte)(SIZE_Y_BITS + SIZE_Z_BITS);
    }

    public static Vector2i ToChunkPosition(Vector3i worldPos) => ToChunkPosition(worldPos.X, worldPos.Z);

    public static Vector2i ToChunkPosition(Vector2i worldPos) => ToChunkPosition(worldPos.X, worldPos.Z);

    /// <summary>
    /// The shift rounds down, so x = -1 lies in column -1; a division would give 0 and put it in
    /// the wrong column.
    /// </summary>
    public static Vector2i ToChunkPosition(int x, int z) => new(x >> SIZE_X_BITS, z >> SIZE_Z_BITS);

    public static Vector3i ToLocalPosition(Vector3i worldPos) => ToLocalPosition(worldPos.X, worldPos.Y, worldPos.Z);

    /// <summary>
    /// The mask wraps into 0 to 15, also below zero: 17 becomes 1 and -1 becomes 15.
    /// </summary>
    public static Vector3i ToLocalPosition(int x, int y, int z) => new(x & (SIZE_X - 1), y, z & (SIZE_Z - 1));

    public static Vector3 ToLocalPosition(Vector3 worldPos) => ToLocalPosition(worldPos.X, worldPos.Y, worldPos.Z);

    public static Vector3 ToLocalPosition(float x, float y, float z) => new(ToLocal(x), y, ToLocal(z));

    /// <summary>
    /// Measured from the corner of the given column and not wrapped, so a position outside it gives
    /// values below 0 or from 16 up.
    /// </summary>
    public static Vector3 ToLocalPosition(Vector2i chunkPosition, Vector3 worldPos) =>
        worldPos - ToWorldPosition(chunkPosition, Vector3.Zero);

    public static Vector3i ToWorldPosition(Vector2i chunkPosition, Vector3i localPosition) =>
        ToWorldPosition(chunkPosition, localPosition.X, localPosition.Y, localPosition.Z);

    /// <summary>
    /// Undoes the split: column -1 with local 15 gives -1 again.
    /// </summary>
    public static Vector3i ToWorldPosition(Vector2i chunkPosition, int localX, int localY, int localZ) =>
        new(localX + chunkPosition.X * SIZE_X, localY, localZ + chunkPosition.Z * SIZE_Z);

    public static Vector3 ToWorldPosition(Vector2i chunkPosition, Vector3 localPosition) => new(
        localPosition.X + chunkPosition.X * SIZE_X, localPosition.Y, localPosition.Z + chunkPosition.Z * SIZE_Z);

    /// <summary>
    /// The coordinates of a map position are local to its column; its angles are dropped.
    /// </summary>
    public static Vector3 ToWorldPosition(pMapPosition mapPosition) => ToWorldPosition(
        ProtoFactory.ToVector2i(mapPosition.ChunkPosition), new Vector3(mapPosition.X, mapPosition.Y, mapPosition.Z));

    /// <summary>With all angles 0.</summary>
    public static pMapPosition ToMapPosition(Vector3 worldPosition) => ProtoFactory.NewPMapPosition(
        ToChunkPosition(Vector3i.Engine2MapPosition(worldPosition)), ToLocalPosition(worldPosition), 0, 0, 0);

    public static pMapPosition ToMapPosition(Vector3i worldPosition) =>
        ToMapPosition(new Vector3(worldPosition.X, worldPosition.Y, worldPosition.Z));

    // The fraction survives exactly: only whole blocks are taken away.
    private static float ToLocal(float coordinate)
    {
        // Floor, not a cast, which would round towards zero. For -0.25 the block is -1, the
        // fraction 0.75 and the masked block 15, together 15.75.
        var block = MathF.Floor(coordinate);
        return coordinate - block + ((int)block & (SIZE_X - 1));
    }
}

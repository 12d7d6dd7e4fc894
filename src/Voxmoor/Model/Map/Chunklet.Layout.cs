/*
 * Converts between world, chunklet and local positions and walks over chunklets. An edge is 16
 * cells, a power of two, so a shift and a mask replace division and remainder and hold below zero
 * too: -1 lies in chunklet -1 at local 15, and ToWorldPosition leads back with -16 + 15. Sizes,
 * bits and vectors depend on one another and have to change together.
 */
namespace Voxmoor.Model.Map;

// Where things are in chunklets.
public partial class Chunklet
{
    public const int SizeX = 16;
    public const int SizeY = 16;
    public const int SizeZ = 16;
    public const int SizeXBits = 4;
    public const int SizeYBits = 4;
    public const int SizeZBits = 4;
    public const int SizeYZBits = 8;
    public const int BlocksCount = SizeX * SizeY * SizeZ;

    public static readonly Vector3i MaxPositionVector = new(15, 15, 15);
    public static readonly Vector3i ChunkletCenter = new(8, 8, 8);
    public static readonly Vector3 ChunkletSize = new(16, 16, 16);

    /// <summary>
    /// SizeX serves for all three axes, which holds only while the three sizes are equal.
    /// </summary>
    public static Vector3i ToWorldPosition(Vector3i chunkletPosition, Vector3i localPosition) =>
        localPosition + chunkletPosition * SizeX;

    public static Vector3i ToChunkletPosition(Vector3i point) => ToChunkletPosition(point.X, point.Y, point.Z);

    public static Vector3i ToChunkletPosition(int pointX, int pointY, int pointZ) =>
        new(pointX >> SizeXBits, pointY >> SizeYBits, pointZ >> SizeZBits);

    /// <summary>
    /// The column already fixes x and z, so only y is worked out. It is floored before the shift:
    /// -0.5 becomes -1 and so chunklet -1, where cutting off the fraction would give 0.
    /// </summary>
    public static Vector3i ToChunkletPosition(Vector2i chunkPosition, Vector3 localPosition) =>
        new(chunkPosition.X, MathU.FloorToInt(localPosition.Y) >> SizeYBits, chunkPosition.Z);

    public static Vector3i ToLocalPosition(Vector3i point) => ToLocalPosition(point.X, point.Y, point.Z);

    public static Vector3i ToLocalPosition(int pointX, int pointY, int pointZ) =>
        new(pointX & (SizeX - 1), pointY & (SizeY - 1), pointZ & (SizeZ - 1));

    /// <summary>
    /// Both ends are cells of the chunklet: position 1 on an axis gives 16 to 31.
    /// </summary>
    public static Bounds3i ToChunkletBounds(Vector3i chunkletPosition) => new(
        ToWorldPosition(chunkletPosition, Vector3i.Zero), ToWorldPosition(chunkletPosition, MaxPositionVector));

    /// <summary>The centre included, beyond the world's borders too; x outermost, z innermost.</summary>
    public static IEnumerable<Vector3i> IterateChunkletsAround(Vector3i centralChunklet, int radius) =>
        new Bounds3i(centralChunklet, radius).IterateVectors;

    /// <summary>The chunklets that a box touches, column by column, without those that the validator refuses.</summary>
    public static IEnumerable<Vector3i> IterateChunkletsInBounds(Bounds box, Func<int, int, bool> isChunkPresentInMapValidator)
    {
        var min = ToChunkletPosition(Vector3i.Engine2MapPosition(box.Min));
        var max = ToChunkletPosition(Vector3i.Engine2MapPosition(box.Max));
        for (var x = min.X; x <= max.X; x++)
        {
            for (var z = min.Z; z <= max.Z; z++)
            {
                if (isChunkPresentInMapValidator(x, z))
                {
                    // Both ends count: map y from 10 to 20 gives chunklets 0 and 1. The validator
                    // sees only x and z, so a tall box also yields positions above or below the
                    // world.
                    for (var y = min.Y; y <= max.Y; y++)
                        yield return new Vector3i(x, y, z);
                }
            }
        }
    }
}

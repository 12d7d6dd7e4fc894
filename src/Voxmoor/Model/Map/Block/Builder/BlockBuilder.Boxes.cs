namespace Voxmoor.Model.Map.Block.Builder;

// The corners of boxes, four for each face.
public partial class BlockBuilder
{
    /// <summary>Front, back, right, left, top and bottom of a whole cell; clockwise as seen from outside.</summary>
    public static readonly Vector3[][] SimpleCubeVertices = Box(0, 0, 0, 16, 16, 16);

    /// <summary>A box of this size in the lower corner of the cell.</summary>
    public static Vector3[][] Bounds2Vertices(float x, float y, float z) => Box(0, 0, 0, x * 16, y * 16, z * 16);

    /// <summary>The faces of a box by two corners, in sixteenths of a cell.</summary>
    protected static Vector3[][] Box(float x0, float y0, float z0, float x1, float y1, float z1) =>
    [
        Quad(x0, y0, z1, x0, y1, z1, x1, y1, z1, x1, y0, z1),
        Quad(x1, y0, z0, x1, y1, z0, x0, y1, z0, x0, y0, z0),
        Quad(x1, y0, z1, x1, y1, z1, x1, y1, z0, x1, y0, z0),
        Quad(x0, y0, z0, x0, y1, z0, x0, y1, z1, x0, y0, z1),
        Quad(x1, y1, z0, x1, y1, z1, x0, y1, z1, x0, y1, z0),
        Quad(x0, y0, z0, x0, y0, z1, x1, y0, z1, x1, y0, z0),
    ];

    /// <summary>Four corners in sixteenths of a cell. The picture's lower right corner lies on the first, its upper right on the second.</summary>
    protected static Vector3[] Quad(
        float ax, float ay, float az, float bx, float by, float bz, float cx, float cy, float cz, float dx, float dy, float dz) =>
        [new Vector3(ax, ay, az) / 16, new Vector3(bx, by, bz) / 16, new Vector3(cx, cy, cz) / 16, new Vector3(dx, dy, dz) / 16];
}

namespace Voxmoor.Model.Map.Block.Builder;

// The corners of boxes, four for each face.
public partial class BlockBuilder
{
    /// <summary>Front, back, right, left, top and bottom of a whole cell; clockwise as seen from outside.</summary>
    public static readonly Vector3[][] SimpleCubeVertices =
    [
        [new(0, 0, 1), new(0, 1, 1), new(1, 1, 1), new(1, 0, 1)],
        [new(1, 0, 0), new(1, 1, 0), new(0, 1, 0), new(0, 0, 0)],
        [new(1, 0, 1), new(1, 1, 1), new(1, 1, 0), new(1, 0, 0)],
        [new(0, 0, 0), new(0, 1, 0), new(0, 1, 1), new(0, 0, 1)],
        [new(1, 1, 0), new(1, 1, 1), new(0, 1, 1), new(0, 1, 0)],
        [new(0, 0, 0), new(0, 0, 1), new(1, 0, 1), new(1, 0, 0)],
    ];

    /// <summary>A box of this size in the lower corner of the cell.</summary>
    public static Vector3[][] Bounds2Vertices(float x, float y, float z)
    {
        var size = new Vector3(x, y, z);
        return [.. SimpleCubeVertices.Select(face => face.Select(corner => corner * size).ToArray())];
    }
}

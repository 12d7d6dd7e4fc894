using System.Numerics;

namespace GameEngine.Maths;

/// <summary>The six planes of a camera's view, pointing inwards: left, right, bottom, top, near, far.</summary>
public readonly struct Frustum
{
    private readonly Planes _planes;

    /// <param name="viewProjection">World to clip space, for row vectors; clip z from -w to w.</param>
    public Frustum(in Matrix4x4 viewProjection)
    {
        var m = Matrix4x4.Transpose(viewProjection);
        var (x, y, z, w) = (Row(m, 0), Row(m, 1), Row(m, 2), Row(m, 3));
        _planes[0] = Normalize(w + x);
        _planes[1] = Normalize(w - x);
        _planes[2] = Normalize(w + y);
        _planes[3] = Normalize(w - y);
        _planes[4] = Normalize(w + z);
        _planes[5] = Normalize(w - z);
    }

    public Plane this[int index] => _planes[index];

    public bool Intersects(in Bounds box)
    {
        for (var i = 0; i < 6; i++)
        {
            var plane = _planes[i];
            var reach = Vector3.Dot(box.Extents, Vector3.Abs(plane.Normal));
            if (Plane.DotCoordinate(plane, box.Center) < -reach)
                return false;
        }

        return true;
    }

    private static Vector4 Row(in Matrix4x4 m, int row) => new(m[row, 0], m[row, 1], m[row, 2], m[row, 3]);

    private static Plane Normalize(Vector4 v) => Plane.Normalize(new Plane(v));

    [System.Runtime.CompilerServices.InlineArray(6)]
    private struct Planes
    {
        private Plane _first;
    }
}

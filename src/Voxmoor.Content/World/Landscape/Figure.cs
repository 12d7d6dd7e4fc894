using System.Numerics;
using Voxmoor.Content.Drawing;

namespace Voxmoor.Content.World.Landscape;

internal enum Side { Front, Back, Left, Right, Top, Bottom }

/// <summary>Gives the colour of a side at a place on it: from its left edge and from its lower one, 0 to 1.</summary>
internal delegate Rgba Paint(Side side, float u, float v);

/// <summary>
/// Somebody in a scene: boxes that may swing on their joints. Lengths are in sixteenths of a block, the front looks
/// towards smaller z until the figure is turned (degrees, to its left).
/// </summary>
internal sealed class Figure(Vector3 foot, float turn, float size = 1)
{
    private const float Unit = 1 / 16f;

    private readonly List<(Vector3 Low, Vector3 High, Vector3 Joint, Matrix4x4 Swing, Matrix4x4 Back, Paint Paint)> _parts = [];
    private readonly Matrix4x4 _turn = Matrix4x4.CreateRotationY(turn * MathF.PI / 180);
    private readonly Matrix4x4 _back = Matrix4x4.CreateRotationY(-turn * MathF.PI / 180);
    private float _reach;

    /// <param name="swing">Forward and upward, in degrees, about the joint.</param>
    /// <param name="roll">To the side.</param>
    public Figure Add(float x, float y, float z, float width, float height, float depth, Paint paint, Vector3 joint = default, float swing = 0, float roll = 0)
    {
        Matrix4x4 pose = Matrix4x4.CreateRotationX(swing * MathF.PI / 180) * Matrix4x4.CreateRotationZ(roll * MathF.PI / 180);
        Matrix4x4.Invert(pose, out Matrix4x4 back);
        Vector3 low = new(x, y, z), high = new(x + width, y + height, z + depth);
        _parts.Add((low, high, joint, pose, back, paint));
        _reach = MathF.Max(_reach, MathF.Max(low.Length(), high.Length()) + joint.Length());
        return this;
    }

    public Ray.Hit? Meet(Vector3 from, Vector3 way)
    {
        Vector3 centre = foot - from;
        float near = MathF.Max(0, Vector3.Dot(centre, way));
        if ((centre - way * near).Length() > _reach * Unit * size)
            return null;

        Vector3 start = Vector3.Transform(-centre, _back) / (Unit * size), line = Vector3.Transform(way, _back) / (Unit * size);
        Ray.Hit? best = null;
        foreach ((Vector3 low, Vector3 high, Vector3 joint, Matrix4x4 swing, Matrix4x4 back, Paint paint) in _parts)
        {
            Vector3 p = Vector3.Transform(start - joint, back) + joint, d = Vector3.Transform(line, back);
            (float enter, float leave, int axis) = (float.MinValue, float.MaxValue, 0);
            for (int i = 0; i < 3; i++)
            {
                float a = (low[i] - p[i]) / d[i], b = (high[i] - p[i]) / d[i];
                if (MathF.Min(a, b) > enter)
                    (enter, axis) = (MathF.Min(a, b), i);
                leave = MathF.Min(leave, MathF.Max(a, b));
            }
            if (!(enter > 0.001f && enter < leave) || best?.Distance < enter)
                continue;
            Vector3 at = (p + d * enter - low) / (high - low), normal = default;
            bool towards = d[axis] > 0;
            normal[axis] = towards ? -1 : 1;
            // Seen from the front, the figure's right side is on the left.
            (Side side, float u, float v) = (axis, towards) switch
            {
                (2, true) => (Side.Front, at.X, at.Y),
                (2, false) => (Side.Back, 1 - at.X, at.Y),
                (0, true) => (Side.Right, 1 - at.Z, at.Y),
                (0, false) => (Side.Left, at.Z, at.Y),
                (_, false) => (Side.Top, at.X, at.Z),
                _ => (Side.Bottom, at.X, at.Z),
            };
            Rgba color = paint(side, Math.Clamp(u, 0, 0.999f), Math.Clamp(v, 0, 0.999f));
            if (color.A < 128)
                continue;
            normal = Vector3.Transform(Vector3.TransformNormal(normal, swing), _turn);
            best = new Ray.Hit(VoxelShape.Body, color.A < 255, color, from + way * enter, normal, enter);
        }
        return best;
    }
}

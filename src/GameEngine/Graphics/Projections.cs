using System.Numerics;
using GameEngine.Maths;

namespace GameEngine.Graphics;

/// <summary>
/// The one place where the left-handed world (x right, y up, z forward) meets the device, whose depth runs from -1 to 1.
/// Nothing is mirrored on the way, so front faces stay clockwise on the screen. Matrices are for row vectors.
/// </summary>
public static class Projections
{
    public static Matrix4x4 View(Vector3 position, Quaternion rotation) =>
        Matrix4x4.CreateTranslation(-position) * Matrix4x4.CreateFromQuaternion(Quaternion.Inverse(rotation));

    /// <param name="fieldOfView">From the lower to the upper edge, in degrees.</param>
    public static Matrix4x4 Perspective(float fieldOfView, float aspect, float near, float far)
    {
        var scale = 1 / MathF.Tan(fieldOfView * Rotations.ToRadians / 2);
        return new Matrix4x4(
            scale / aspect, 0, 0, 0,
            0, scale, 0, 0,
            0, 0, (far + near) / (far - near), 1,
            0, 0, -2 * far * near / (far - near), 0);
    }

    /// <param name="size">Half the visible height.</param>
    public static Matrix4x4 Orthographic(float size, float aspect, float near, float far) => new(
        1 / (size * aspect), 0, 0, 0,
        0, 1 / size, 0, 0,
        0, 0, 2 / (far - near), 0,
        0, 0, -(far + near) / (far - near), 1);
}

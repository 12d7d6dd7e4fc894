/*
 * Casts a ray against a box by narrowing the stretch near..far axis by axis; once that is empty,
 * the ray misses. Distances count in lengths of Direction, so they are world units only if it is
 * normalised.
 */
using System.Numerics;

namespace GameEngine.Maths;

public readonly record struct Ray(Vector3 Origin, Vector3 Direction)
{
    public Vector3 At(float distance) => Origin + Direction * distance;

    /// <summary>Distance at which the ray enters the box; 0 from inside, <see cref="float.MaxValue"/> for a miss.</summary>
    public float Enter(in Bounds box)
    {
        var (min, max) = (box.Min, box.Max);
        float near = 0, far = float.MaxValue;
        for (var axis = 0; axis < 3; axis++)
        {
            var (o, d) = (Origin[axis], Direction[axis]);
            // Parallel to this pair of faces, where dividing by zero would give infinity or NaN;
            // the origin alone decides.
            if (MathF.Abs(d) < 1e-9f)
            {
                if (o < min[axis] || o > max[axis])
                    return float.MaxValue;
                continue;
            }

            var a = (min[axis] - o) / d;
            var b = (max[axis] - o) / d;
            if (a > b)
                (a, b) = (b, a);
            // As near starts at 0, a box wholly behind the origin gives a negative far and misses.
            near = Math.Max(near, a);
            far = Math.Min(far, b);
            if (near > far)
                return float.MaxValue;
        }

        return near;
    }
}

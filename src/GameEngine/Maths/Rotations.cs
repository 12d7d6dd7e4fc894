/*
 * Builds quaternions from Euler angles, axes and directions, turns them back into angles, and
 * blends plain angles the short way round. Degrees go in and out; radians appear only inside the
 * calls to the maths library. Directions and axes need not be normalised, and those of almost no
 * length give the identity instead of NaN.
 */
using System.Numerics;

namespace GameEngine.Maths;

/// <summary>Rotations of the left-handed world, in degrees. One Euler order for the whole program: z, then x, then y.</summary>
public static class Rotations
{
    public const float ToRadians = MathF.PI / 180f;
    public const float ToDegrees = 180f / MathF.PI;

    public static Quaternion FromEuler(Vector3 degrees) => FromEuler(degrees.X, degrees.Y, degrees.Z);

    public static Quaternion FromEuler(float x, float y, float z) =>
        Quaternion.CreateFromYawPitchRoll(y * ToRadians, x * ToRadians, z * ToRadians);

    /// <summary>Euler degrees in 0..360.</summary>
    public static Vector3 ToEuler(Quaternion q)
    {
        q = Quaternion.Normalize(q);
        // The sine of the x angle. Asin yields only -90..90, so other angles come back in an equal
        // form: (120, 0, 0) returns as (60, 180, 180).
        var sinX = 2 * (q.W * q.X - q.Y * q.Z);
        float x, y, z;
        if (MathF.Abs(sinX) > 0.99999f)
        {
            // Within about 0.26 degrees of straight up or down, y and z turn about the same line
            // and can't be told apart, so y takes the whole turn and z is 0.
            x = MathF.CopySign(90, sinX);
            y = MathF.Atan2(2 * (q.W * q.Y - q.X * q.Z), 1 - 2 * (q.Y * q.Y + q.Z * q.Z)) * ToDegrees;
            z = 0;
        }
        else
        {
            x = MathF.Asin(sinX) * ToDegrees;
            y = MathF.Atan2(2 * (q.W * q.Y + q.X * q.Z), 1 - 2 * (q.X * q.X + q.Y * q.Y)) * ToDegrees;
            z = MathF.Atan2(2 * (q.W * q.Z + q.X * q.Y), 1 - 2 * (q.X * q.X + q.Z * q.Z)) * ToDegrees;
        }

        return new Vector3(Wrap(x), Wrap(y), Wrap(z));
    }

    public static Quaternion AngleAxis(float degrees, Vector3 axis) =>
        axis.LengthSquared() < 1e-12f ? Quaternion.Identity : Quaternion.CreateFromAxisAngle(Vector3.Normalize(axis), degrees * ToRadians);

    /// <summary>The rotation whose forward axis is the direction and whose up axis leans towards the given one.</summary>
    public static Quaternion Look(Vector3 forward, Vector3 up)
    {
        if (forward.LengthSquared() < 1e-12f)
            return Quaternion.Identity;
        forward = Vector3.Normalize(forward);
        var right = Vector3.Cross(up, forward);
        // Forward runs along up, or up is zero, so there is no sideways axis to build on; up is
        // then ignored.
        if (right.LengthSquared() < 1e-10f)
            return FromTo(Vector3.UnitZ, forward);
        right = Vector3.Normalize(right);
        // Computed anew because the given up need not be at right angles to forward, and the
        // matrix must hold a pure rotation in its rows.
        up = Vector3.Cross(forward, right);
        return Quaternion.CreateFromRotationMatrix(new Matrix4x4(
            right.X, right.Y, right.Z, 0, up.X, up.Y, up.Z, 0, forward.X, forward.Y, forward.Z, 0, 0, 0, 0, 1));
    }

    /// <summary>The shortest turn from one direction to another.</summary>
    public static Quaternion FromTo(Vector3 from, Vector3 to)
    {
        if (from.LengthSquared() < 1e-12f || to.LengthSquared() < 1e-12f)
            return Quaternion.Identity;
        from = Vector3.Normalize(from);
        to = Vector3.Normalize(to);
        var dot = Vector3.Dot(from, to);
        // For opposite directions both the cross product and 1 + dot vanish, so a half turn about
        // some perpendicular axis is built instead. UnitY steps in when from lies along x.
        if (dot < -0.99999f)
        {
            var axis = Vector3.Cross(Vector3.UnitX, from);
            if (axis.LengthSquared() < 1e-6f)
                axis = Vector3.Cross(Vector3.UnitY, from);
            return AngleAxis(180, axis);
        }

        var cross = Vector3.Cross(from, to);
        // Sine and 1 + cosine of the angle stand in the ratio of the half angle's sine and cosine,
        // so normalising suffices: at 90 degrees, 1 and 1 become 0.707 each.
        return Quaternion.Normalize(new Quaternion(cross, 1 + dot));
    }

    /// <summary>The angle between two rotations in degrees.</summary>
    public static float Angle(Quaternion a, Quaternion b) =>
        2 * MathF.Acos(Math.Min(1, MathF.Abs(Quaternion.Dot(a, b)))) * ToDegrees;

    /// <summary>The signed way from one angle to another, in (-180, 180].</summary>
    public static float DeltaAngle(float from, float to)
    {
        // The remainder keeps its sign and lies within -360..360, so one correction is enough:
        // from 350 to 10 gives -340, then 20.
        var delta = (to - from) % 360;
        if (delta > 180)
            delta -= 360;
        else if (delta <= -180)
            delta += 360;
        return delta;
    }

    /// <summary>
    /// The result is not wrapped: halfway from 350 to 10 is 360.
    /// </summary>
    public static float LerpAngle(float from, float to, float t) => from + DeltaAngle(from, to) * Math.Clamp(t, 0, 1);

    private static float Wrap(float degrees)
    {
        var wrapped = degrees % 360;
        if (wrapped < 0)
            wrapped += 360;
        // A tiny negative angle plus 360 can round to 360 itself, which must become 0.
        return wrapped >= 360 ? 0 : wrapped;
    }
}

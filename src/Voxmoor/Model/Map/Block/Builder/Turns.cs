namespace Voxmoor.Model.Map.Block.Builder;

/// <summary>Turns of shapes about a point of their cell. Steps are put together from left to right.</summary>
internal static class Turns
{
    public static readonly Vector3 Middle = new(0.5f, 0.5f, 0.5f);

    /// <summary>A quarter turn clockwise, seen from above, for 90 degrees.</summary>
    public static Matrix4x4 Yaw(float degrees) => Yaw(degrees, Middle);

    public static Matrix4x4 Yaw(float degrees, Vector3 pivot) => About(Rotations.FromEuler(0, degrees, 0), pivot);

    /// <summary>What stands upright leans north for 90 degrees.</summary>
    public static Matrix4x4 Pitch(float degrees, Vector3 pivot) => About(Rotations.FromEuler(degrees, 0, 0), pivot);

    public static Matrix4x4 About(Quaternion rotation, Vector3 pivot) =>
        Matrix4x4.CreateTranslation(-pivot) * Matrix4x4.CreateFromQuaternion(rotation) * Matrix4x4.CreateTranslation(pivot);

    public static Matrix4x4 Shift(float x, float y, float z) => Matrix4x4.CreateTranslation(x, y, z);
}

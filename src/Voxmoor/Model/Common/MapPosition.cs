using Voxmoor.Data;
using Voxmoor.Model.Map;
using Voxmoor.Protocol;

namespace Voxmoor.Model.Common;

/// <summary>Where something is and where it looks: a world position in blocks, and (pitch, yaw, roll) in degrees.</summary>
public readonly record struct MapPosition(Vector3 WorldPosition, Vector3 Rotation)
{
    private const float YawPrecision = 0.000001f;
    private const float DegreesPerByte = 1.4055399f;

    /// <summary>The record's angles must be degrees already.</summary>
    public MapPosition(pMapPosition position)
        : this(Chunk.ToWorldPosition(position), new Vector3(position.Pitch, position.Yaw, 0))
    {
    }

    public float Pitch => Rotation.X;

    public float Yaw => Rotation.Y;

    public bool EqualsIgnoringPitch(MapPosition other) =>
        WorldPosition == other.WorldPosition && Math.Abs(Yaw - other.Yaw) < YawPrecision;

    public bool EqualToWithPrecision(MapPosition other, float precision, float rotationPrecision)
    {
        var distance = Vector3.Abs(WorldPosition - other.WorldPosition);
        return distance.X < precision && distance.Y < precision && distance.Z < precision &&
               Math.Abs(Yaw - other.Yaw) < rotationPrecision;
    }

    /// <summary>The byte that stands for an angle on the wire; a full turn is 256.</summary>
    public static byte CompressAngle(float angleDegrees) =>
        unchecked((byte)MathU.RoundToInt(angleDegrees % 360 * Angles.BytesPerDegree));

    /// <summary>Whole degrees. Not the exact inverse: 64 gives 89.</summary>
    public static int DecompressAngle(int compressedAngleDegrees) => (int)(compressedAngleDegrees * DegreesPerByte);
}

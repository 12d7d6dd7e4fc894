namespace Voxmoor.Data;

/// <summary>In messages, an angle is one byte.</summary>
public static class Angles
{
    public const float BytesPerDegree = 0.71147174f;
}

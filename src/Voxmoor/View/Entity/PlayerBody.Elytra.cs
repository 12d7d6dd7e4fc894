namespace Voxmoor.View.Entity;

// Wings.
public partial class PlayerBody
{
    /// <summary>The right wing, wide open.</summary>
    private static readonly Quaternion OpenWing = Rotations.FromEuler(5, 15, 55);

    public static readonly float ElytraMaxRotationAngle = AngleOf(OpenWing);

    private static float AngleOf(Quaternion rotation) => 2 * MathF.Acos(MathU.Clamp(rotation.W, -1, 1)) * Rotations.ToDegrees;
}

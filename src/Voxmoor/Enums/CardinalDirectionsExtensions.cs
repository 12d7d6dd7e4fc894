using static Voxmoor.Enums.CardinalDirections;

namespace Voxmoor.Enums;

public static class CardinalDirectionsExtensions
{
    public static CardinalDirections Inverse(this CardinalDirections dir) => dir switch
    {
        North => South,
        South => North,
        East => West,
        West => East,
        Top => Bottom,
        Bottom => Top,
        _ => None
    };

    public static bool IsHorizontal(this CardinalDirections dir) => dir is North or South or East or West;

    /// <summary>A quarter turn clockwise, seen from above.</summary>
    public static CardinalDirections RotateY(this CardinalDirections dir) => dir switch
    {
        North => East,
        East => South,
        South => West,
        West => North,
        _ => None
    };

    public static CardinalDirections Perpendicular(this CardinalDirections dir) => dir.RotateY();

    public static CardinalDirections RotateYCCW(this CardinalDirections dir) => dir.RotateY().Inverse();

    public static float GetRotationByCardinalDirection(this CardinalDirections dir) => dir switch
    {
        South => 180,
        East => 90,
        West => -90,
        _ => 0
    };

    public static CardinalDirections GetCardinalDirectionByRotation(float rotY) => MathU.DeltaAngle(0, rotY) switch
    {
        > -45 and < 45 => North,
        >= 45 and < 135 => East,
        > -135 and <= -45 => West,
        _ => South
    };
}

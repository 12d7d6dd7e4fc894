namespace Voxmoor.Enums;

/// <summary>Directions in the world; 0 to 5 are indices into <c>Vector3i.Directions</c>.</summary>
public enum CardinalDirections
{
    North = 0,
    South = 1,
    East = 2,
    West = 3,
    Top = 4,
    Bottom = 5,
    None = 6,
}

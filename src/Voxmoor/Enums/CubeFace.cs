namespace Voxmoor.Enums;

/// <summary>The faces of a block; a value is an index into <c>Vector3i.Directions</c>.</summary>
public enum CubeFace
{
    Front = 0,
    Back = 1,
    Right = 2,
    Left = 3,
    Top = 4,
    Bottom = 5,
}

namespace Voxmoor.Enums;

/// <summary>The half of a block's side that was hit.</summary>
public enum EnumBlockHalf
{
    Bottom = 0,
    Top = 1,
}

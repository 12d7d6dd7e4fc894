namespace Voxmoor.Ads;

/// <summary>The side of the screen that a banner takes.</summary>
public enum OffsetDirection
{
    None = 0,
    Top = 1,
    Bottom = 2,
}

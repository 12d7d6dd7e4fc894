namespace Voxmoor.Enums;

/// <summary>The colour look-up pictures; the names are their resource names.</summary>
public enum TextureMapType
{
    DayLight = 0,
    NightLight = 1,
    Grass = 2,
    Foliage = 3,
}

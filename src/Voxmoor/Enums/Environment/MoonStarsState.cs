namespace Voxmoor.Enums.Environment;

/// <summary>The night sky's course.</summary>
public enum MoonStarsState
{
    WaitDay = 0,
    Appear = 1,
    Show = 2,
    Disappear = 3,
}

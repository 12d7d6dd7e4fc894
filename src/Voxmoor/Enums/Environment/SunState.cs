namespace Voxmoor.Enums.Environment;

/// <summary>The sun's course.</summary>
public enum SunState
{
    Sleep = 0,
    Rise = 1,
    Walk = 2,
    Set = 3,
}

namespace Voxmoor.Enums.Environment;

/// <summary>What the camera is in.</summary>
public enum EnvironmentType
{
    Air = 0,
    Water = 1,
    Lava = 2,
    Unknown = 3,
}

namespace Voxmoor.Enums;

/// <summary>Where the game configuration in force came from.</summary>
public enum GameConfigurationOrigin
{
    None = 0,
    Downloaded = 1,
    Cached = 2,
    Assets = 3,
    CodedDefaults = 4,
}

namespace Voxmoor.Enums.View.GameConfiguration;

/// <summary>What kinds of game a configuration holds.</summary>
[Flags]
public enum GameConfigurationType
{
    None = 0,
    Creative = 1,
    Survival = 2,
    Rentable = 4,
    Renewable = 8,
    OwnedRooms = 32,
    HideAndSeek = 64,
    Spleef = 128,
}

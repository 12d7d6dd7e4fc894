namespace Voxmoor.Model.Core;

/// <summary>The editions of the game.</summary>
public enum AppType
{
    VoxmoorForge = 0,
    Stonebloom = 1,
    Tinkerdell = 2,
    Farreach = 3,
}

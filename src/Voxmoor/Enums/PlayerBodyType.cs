namespace Voxmoor.Enums;

/// <summary>The figures that a player can have.</summary>
public enum PlayerBodyType
{
    Humanoid = 0,
    Block = 1,
}

namespace Voxmoor.Enums.View;

/// <summary>The small signs beside the player's stats.</summary>
[Flags]
public enum MiscStatsType
{
    None = 0,
    BattleMode = 1,
    Lock = 2,
}

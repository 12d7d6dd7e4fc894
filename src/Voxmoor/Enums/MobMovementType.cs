namespace Voxmoor.Enums;

/// <summary>How a mob moves, for its animator.</summary>
[Flags]
public enum MobMovementType
{
    Stop = 0,
    Walk = 1,
    Run = 2,
    Fall = 4,
    Jump = 8,
}

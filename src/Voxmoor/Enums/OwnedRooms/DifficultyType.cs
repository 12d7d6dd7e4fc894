namespace Voxmoor.Enums.OwnedRooms;

/// <summary>How hard an owned room is.</summary>
public enum DifficultyType
{
    Easy = 0,
    Normal = 1,
    Hard = 2,
}

namespace Voxmoor.Enums.OwnedRooms;

/// <summary>Which mobs live in an owned room.</summary>
public enum MobsMode
{
    AllEnabled = 0,
    PassiveOnly = 1,
    AllDisabled = 2,
}

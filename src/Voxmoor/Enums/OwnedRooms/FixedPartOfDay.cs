namespace Voxmoor.Enums.OwnedRooms;

/// <summary>The time of day at which an owned room stands still.</summary>
public enum FixedPartOfDay
{
    Disabled = 0,
    Day = 1,
    Evening = 2,
    Night = 3,
    Morning = 4,
}

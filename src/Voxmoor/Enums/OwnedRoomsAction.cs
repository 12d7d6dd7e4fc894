namespace Voxmoor.Enums;

/// <summary>What can be done with a room of the list.</summary>
public enum OwnedRoomsAction
{
    Join = 0,
    Edit = 1,
    Delete = 2,
    Info = 3,
}

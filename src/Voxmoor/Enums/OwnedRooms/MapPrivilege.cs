namespace Voxmoor.Enums.OwnedRooms;

/// <summary>Who may use or change an owned room.</summary>
public enum MapPrivilege
{
    Private = 0,
    Friends = 1,
    All = 2,
}

namespace Voxmoor.Enums.View;

/// <summary>Why the room form is open.</summary>
public enum OwnedRoomsEditType
{
    Create = 0,
    Edit = 1,
    Upload = 2,
}

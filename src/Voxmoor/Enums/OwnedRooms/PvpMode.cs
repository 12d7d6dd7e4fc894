namespace Voxmoor.Enums.OwnedRooms;

/// <summary>Who may fight whom in an owned room.</summary>
public enum PvpMode
{
    PvpEnabled = 0,
    FriendlyFire = 1,
    PvpDisabled = 2,
}

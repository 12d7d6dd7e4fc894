#pragma warning disable CA1050
/// <summary>The pages of the window with players' rooms.</summary>
public enum OwnedRoomWindowState
{
    Creative = 0,
    Survival = 1,

    /// <summary>The form for a room; not a tab.</summary>
    Create = 2,

    OwnMaps = 3,
    FriendsRooms = 4,
    Find = 5,
    RecentRooms = 6,
}

namespace Voxmoor.Enums;

/// <summary>The lists of owned rooms; from 0 on they equal the server's.</summary>
public enum OwnedRoomsFilter
{
    Unknown = -2,
    Found = -1,
    OwnMaps = 0,
    Friends = 1,
    ByLikes = 2,
    ByOnline = 3,
    Newest = 4,
    Recent = 5,
    Shared = 6,
}

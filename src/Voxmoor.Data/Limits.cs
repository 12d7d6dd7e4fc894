namespace Voxmoor.Data;

/// <summary>Sizes that no message carries, so that client and server must both know them.</summary>
public static class Limits
{
    public const int MinPasswordLength = 4;
    public const int MinClanNameLength = 5, MaxClanNameLength = 20, ClanTagLength = 4, MaxClanDescriptionLength = 128;
    public const int MaxClanLogoSide = 512;
    public const int MinChunkTitleLength = 1, MaxChunkTitleLength = 50;
    public const int MinRoomNameLength = 3, MaxRoomNameLength = 50;
    public const int MaxSignLength = 64;

    /// <summary>When the leader has been away for longer, an officer may name another.</summary>
    public const int DaysOfflineToLoseLeaderRole = 15;

    public const int MaxWayPoints = 200;

    /// <summary>Of all lists in one request together.</summary>
    public const int MaxRequestEntries = 1000;
    public const int HotbarSlots = 9, EquipmentSlots = 5, FreePrivateChestSlots = 27, TradeSlots = 16;
    public const int MaxHealth = 20;

    /// <summary>How many members a clan of this level has room for.</summary>
    public static int ClanMembers(int level) => 10 + (5 * level);
}

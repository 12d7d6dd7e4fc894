namespace Voxmoor.Data;

/// <summary>What owners pay for their rooms. The amounts come from the server's shop.</summary>
public static class RoomPrices
{
    /// <summary>Only the change to survival costs the shop's price; the change to creative is free.</summary>
    public static bool IsModeChangePaid(bool toSurvival) => toSurvival;
}

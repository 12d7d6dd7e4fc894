using Voxmoor.LocalServer.Common;
using Voxmoor.Protocol;

namespace Voxmoor.LocalServer.Accounts;

/// <summary>Everything that outlives a run: accounts, clans, their pictures and the rooms that players own.</summary>
internal sealed class Book
{
    private const long LongestAbsence = 7 * Clock.Day;

    public long LastId { get; set; } = 1000;
    public Dictionary<long, Account> Accounts { get; init; } = [];
    public Dictionary<long, Clan> Clans { get; init; } = [];
    public Dictionary<long, byte[]> Images { get; init; } = [];

    /// <summary>Serialized room records, by id.</summary>
    public Dictionary<long, byte[]> Rooms { get; init; } = [];

    /// <summary>The first mode of each room whose mode has changed since. Flat land was made for that one.</summary>
    public Dictionary<long, pGameMode> FirstModes { get; init; } = [];

    public List<RentedLand> Land { get; init; } = [];

    /// <summary>When players last changed each chunk of the map with land for rent, by "x z".</summary>
    public Dictionary<string, long> FreeLandChanges { get; init; } = [];

    /// <summary>By room.</summary>
    public Dictionary<long, Sky> Skies { get; init; } = [];

    public long WrittenAt { get; set; } = Clock.Now;

    /// <summary>How far the computer's date has jumped back. To jump forward again by as much is no absence.</summary>
    public long JumpedBack { get; set; }

    public long NewId() => ++LastId;

    /// <summary>
    /// Moves the dates when the book is opened again much later, or even earlier, than it was written: the computer's date was
    /// wrong then or is now, and that must cost nobody his land or his next bonus.
    /// </summary>
    public void Reopen()
    {
        var away = Clock.Now - WrittenAt;
        var isDateRestored = away >= JumpedBack;
        var error = away - Math.Clamp(isDateRestored ? away - JumpedBack : away, 0, LongestAbsence);
        JumpedBack = isDateRestored ? 0 : JumpedBack - Math.Min(error, 0);
        Land.ForEach(land => land.Until += error);
        foreach (var chunk in FreeLandChanges.Keys)
            FreeLandChanges[chunk] += error;
        foreach (var account in Accounts.Values)
        {
            account.BonusTakenAt += error;
            account.PageVisitedAt += error;
            account.NicknameChangedAt += error;
            account.LastLoginAt += error;
        }
    }
}

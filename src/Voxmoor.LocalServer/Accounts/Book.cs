namespace Voxmoor.LocalServer.Accounts;

/// <summary>Everything that outlives a run: accounts, clans, their pictures and the rooms that players own.</summary>
internal sealed class Book
{
    public long LastId { get; set; } = 1000;
    public Dictionary<long, Account> Accounts { get; init; } = [];
    public Dictionary<long, Clan> Clans { get; init; } = [];
    public Dictionary<long, byte[]> Images { get; init; } = [];

    /// <summary>Serialized room records, by id.</summary>
    public Dictionary<long, byte[]> Rooms { get; init; } = [];

    public List<RentedLand> Land { get; init; } = [];

    /// <summary>When players last changed each chunk of the map with land for rent, by "x z".</summary>
    public Dictionary<string, long> FreeLandChanges { get; init; } = [];

    /// <summary>By room.</summary>
    public Dictionary<long, Sky> Skies { get; init; } = [];

    public long NewId() => ++LastId;
}

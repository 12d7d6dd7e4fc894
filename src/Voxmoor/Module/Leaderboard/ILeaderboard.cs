namespace Voxmoor.Module.Leaderboard;

/// <summary>The best players of one room in this season.</summary>
public interface ILeaderboard
{
    /// <summary>Answers for other rooms are ignored.</summary>
    long RoomId { get; set; }

    /// <summary>The player's own row comes first.</summary>
    IReadOnlyList<LeaderboardStatItems> Stats { get; }

    TimeSpan TimeToNewSeason { get; }
}

/*
 * Counts one account's results in a room for a seven-day season. Nothing is cleared when a season
 * ends: Account.FindScore ignores a score with another Since, and ScoreIn replaces it.
 */
using Voxmoor.LocalServer.Common;
using Voxmoor.Protocol;

namespace Voxmoor.LocalServer.Accounts;

/// <summary>What an account has achieved in one room since the season began.</summary>
internal sealed class Score
{
    private const long SeasonLength = 7 * Clock.Day;

    public static long Season => Clock.Now / SeasonLength;

    /// <summary>
    /// Rounds down: 1,500 ms before the end gives 1.
    /// </summary>
    public static long SecondsTillReset => (SeasonLength - (Clock.Now % SeasonLength)) / 1000;

    public long Since { get; init; }
    public int Games { get; set; }
    public int Wins { get; set; }
    public int Kills { get; set; }
    public int Deaths { get; set; }
    public long Coins { get; set; }

    public pPlayerStats Describe() => new() { Games = Games, Wins = Wins, Kills = Kills, Deaths = Deaths, Coins = Coins };
}

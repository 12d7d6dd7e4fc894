namespace Voxmoor.LocalServer.Accounts;

/// <summary>What a place on a leaderboard has brought at the end of a season.</summary>
internal readonly record struct Prize(int Place, long Coins);

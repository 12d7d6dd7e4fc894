using Voxmoor.Protocol;

namespace Voxmoor.Module.Leaderboard;

/// <param name="Index">The place; 0 for the player's own row.</param>
public readonly record struct LeaderboardStatItems(long Index, pPlayerStats PlayerStats);

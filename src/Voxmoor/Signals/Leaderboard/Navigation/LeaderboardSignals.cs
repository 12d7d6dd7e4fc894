/*
 * Asks for the leaderboard of the room with the given id.
 */
using Zorv.Signal;

namespace Voxmoor.Signals.Leaderboard.Navigation;

public sealed record ShowLeaderboardSignal(long RoomId) : INavigationSignal;

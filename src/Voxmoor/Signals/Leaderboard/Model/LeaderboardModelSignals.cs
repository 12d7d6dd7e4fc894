/*
 * Reports a changed leaderboard without its entries, which receivers must read elsewhere.
 */
using Zorv.Signal;

namespace Voxmoor.Signals.Leaderboard.Model;

public sealed record LeaderboardUpdatedSignal : IModelUpdatedSignal;

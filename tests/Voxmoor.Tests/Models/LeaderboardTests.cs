/*
 * Checks that neighbouring places with equal rewards fold into one group, which carries its first
 * and last place, counted from 1, and its own running number.
 */
using Voxmoor.Model.Core.Sales;
using Voxmoor.Module.Leaderboard.View;
using Xunit;

namespace Voxmoor.Tests.Models;

public sealed class LeaderboardTests
{
    [Fact]
    public void PlacesWithTheSameRewardStandTogether()
    {
        // Place 2 has no reward but lies between two of 100, so the first group spans 1 to 3.
        // Place 7 has none either and ends up in no group.
        long?[] prices = [100, null, 100, 50, 50, 20, null];
        var groups = RewardItemViewModel.Group(prices.Select(price => price is { } amount ? Money.Coins(amount) : (Money?)null));
        Assert.Equal([(1, 3, 1, 100L), (4, 5, 2, 50L), (6, 6, 3, 20L)],
            groups.Select(group => (group.MinGroupIndex, group.MaxGroupIndex, group.GroupNumber, group.Money.Amount)));
    }
}

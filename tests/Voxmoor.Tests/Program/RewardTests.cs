/*
 * Earns and spends rewards in a running survival map and checks both ends: progress is made on the
 * server, the reward is claimed by clicks in the client's windows. Achieve is the shortcut that
 * fulfils goals without playing them. The tests note the balance before a click and wait until the
 * client's account shows the change. The fixture owns one game per test, since xUnit makes a new
 * instance for each.
 */
using System.Numerics;
using GameEngine.Input;
using Voxmoor.Data;
using Voxmoor.Enums;
using Voxmoor.LocalServer.Play.Players;
using Voxmoor.Model.Options;
using Voxmoor.Signals.Achievements.Navigation;
using Voxmoor.Signals.DailyQuests.Navigation;
using Voxmoor.Signals.Sales.Navigation;
using Xunit;
using Zorv.Signal;
using Player = Voxmoor.LocalServer.Play.Players.Player;

namespace Voxmoor.Tests.Program;

/// <summary>What players get for what they did, and what they buy for it, through their windows.</summary>
public sealed class RewardTests : IDisposable
{
    private readonly WholeGame _game = new();

    private IAccount Account => _game.Get<IAccount>();

    private Robot Robot => _game.Robot;

    public void Dispose() => _game.Dispose();

    [Fact]
    public void AQuestIsPlayedAndPaid()
    {
        _game.Enter(MenuCard.Survival);
        _game.Get<MySignals>().Publish(new ShowDailyQuestsSignal(true));
        Robot.Wait(0.5);
        Robot.Click("GoButton");
        _game.Until(() => Robot.Sees("SkipButton"), "the quest's begin");
        Achieve(Goals.Daily);
        // Noted after the goals are fulfilled and before the click, so that only the collected
        // reward can raise it.
        var coins = Account.Coins;
        Robot.Click("CollectButton");
        _game.Until(() => Account.Coins > coins && _game.Reads(LangResources.Windows.QuestDone), "the quest's reward");
    }

    [Fact]
    public void TheRewardsOfAGroupLeadToItsSkin()
    {
        _game.Enter(MenuCard.Survival);
        var mining = Goals.Achievements.Where(goal => goal.Parent == "mining").ToList();
        _game.OnServer(player =>
        {
            // Marks the later goals as already rewarded, which leaves just the first four to
            // claim.
            mining[4..].ForEach(goal => Progress.Set(player, goal, Protocol.pTaskState.Rewarded, goal.Count));
            return true;
        });
        Achieve(mining[..4]);
        // The window chooses its group and the order of its rows when it opens.
        _game.Until(() => mining[..4].All(goal => Module.Achievements.Model.Achievements.ById(goal.Id)?.State == Protocol.pTaskState.Done), "the news");
        _game.Get<MySignals>().Publish(new ShowAchievementViewSignal());
        Robot.Wait(0.5);
        for (var i = 1; i <= 4; i++)
        {
            // Coins and gems are added up, so it doesn't matter in which of them a goal pays.
            var money = Account.Coins + Account.Gems;
            Claim();
            // The total has one more than the goals, for the group's own reward. With 10 goals the
            // label goes from 7/11 to 10/11.
            _game.Until(() => Account.Coins + Account.Gems > money && _game.Reads($"{mining.Count - 4 + i}/{mining.Count + 1}"), "the achievement's reward");
        }

        // The group's own reward is the last row, below the edge.
        _game.Until(() =>
        {
            InputQueue.TurnWheel(new Vector2(0, -1));
            Robot.Wait(0.3);
            return Robot.Sees("Ground/ClaimButton");
        }, "the group's row");
        Claim();
        _game.Until(() => _game.OnServer(player => player.Account.Purchases.ContainsKey(LocalServer.Play.Shops.SkinFor("mining")!.Value)), "the skin");

        // Claiming takes two clicks, first in the row and then on the card that it opens.
        void Claim()
        {
            _game.Until(() => Robot.Sees("Ground/ClaimButton"), "a reward to claim");
            Robot.Click("Ground/ClaimButton");
            Robot.Wait(0.3);
            Robot.Click("Card/ClaimButton");
        }
    }

    [Fact]
    public void CouponsBuyWhatAFestivalSells()
    {
        _game.Enter(MenuCard.Survival);
        _game.OnServer(player =>
        {
            player.Account.Coupons = 12;
            player.Room.Realm.People.SendAccount(player.Session);
            return true;
        });
        _game.Until(() => Account.Coupons == 12, "the coupons");
        _game.Get<MySignals>().Publish(new ShowShopSignal());
        Robot.Click("FestButton");
        Robot.Click("FestDialog/Card/Button");
        Robot.Click("ShowContentButton");
        Robot.Click("BuyShopItemDialog/Card/BuyButton");
        // From 12 coupons to 7: the cake costs 5.
        _game.Until(() => Account.Coupons == 7, "the purchase");
        Assert.Equal(1, _game.OnServer(player => player.Inventory.Count(Ids.CakeItemId, null, 0, Player.MainSlots)));
    }

    /// <summary>
    /// Reports the full count of each goal to the room's progress, as if the player had done it all
    /// at once.
    /// </summary>
    private void Achieve(IEnumerable<Goal> goals) => _game.OnServer(player =>
    {
        foreach (var goal in goals)
            player.Room.Progress.Count(player, goal.Type, goal.Target, goal.Count);
        return true;
    });
}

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
public sealed class RewardTests
{
    [Fact]
    public void RewardsAreCollectedAndSpent()
    {
        using var game = new WholeGame();
        game.Enter(MenuCard.Survival);
        var (robot, account, signals) = (game.Robot, game.Get<IAccount>(), game.Get<MySignals>());

        // A quest, and from there back into the game.
        signals.Publish(new ShowDailyQuestsSignal(true));
        robot.Wait(0.5);
        robot.Click("GoButton");
        game.Until(() => robot.Sees("SkipButton"), "the quest's begin");
        Achieve(Goals.Daily);
        var coins = account.Coins;
        robot.Click("CollectButton");
        game.Until(() => account.Coins > coins && game.Reads(LangResources.Windows.QuestDone), "the quest's reward");
        robot.Press(Key.Escape);

        // The last reward of a group opens the way to its skin.
        var mining = Goals.Achievements.Where(goal => goal.Parent == "mining").ToList();
        game.OnServer(player =>
        {
            mining[4..].ForEach(goal => Progress.Set(player, goal, Protocol.pTaskState.Rewarded, goal.Count));
            return true;
        });
        Achieve(mining[..4]);
        // The window chooses its group and the order of its rows when it opens.
        game.Until(() => mining[..4].All(goal => Module.Achievements.Model.Achievements.ById(goal.Id)?.State == Protocol.pTaskState.Done), "the news");
        signals.Publish(new ShowAchievementViewSignal());
        robot.Wait(0.5);
        for (var i = 1; i <= 4; i++)
        {
            var money = account.Coins + account.Gems;
            Claim();
            game.Until(() => account.Coins + account.Gems > money && game.Reads($"{mining.Count - 4 + i}/{mining.Count + 1}"), "the achievement's reward");
        }

        // The group's own reward is the last row, below the edge.
        game.Until(() =>
        {
            InputQueue.TurnWheel(new Vector2(0, -1));
            robot.Wait(0.3);
            return robot.Sees("Ground/ClaimButton");
        }, "the group's row");
        Claim();
        game.Until(() => game.OnServer(player => player.Account.Purchases.ContainsKey(LocalServer.Play.Shops.SkinFor("mining")!.Value)), "the skin");
        robot.Press(Key.Escape);

        game.OnServer(player =>
        {
            player.Account.Coupons = 12;
            player.Room.Realm.People.SendAccount(player.Session);
            return true;
        });
        game.Until(() => account.Coupons == 12, "the coupons");
        signals.Publish(new ShowShopSignal());
        robot.Click("FestButton");
        robot.Click("FestDialog/Card/Button");
        robot.Click("ShowContentButton");
        robot.Click("BuyShopItemDialog/Card/BuyButton");
        game.Until(() => account.Coupons == 7, "the purchase");
        Assert.Equal(1, game.OnServer(player => player.Inventory.Count(Ids.CakeItemId, null, 0, Player.MainSlots)));

        void Claim()
        {
            game.Until(() => robot.Sees("Ground/ClaimButton"), "a reward to claim");
            robot.Click("Ground/ClaimButton");
            robot.Wait(0.3);
            robot.Click("Card/ClaimButton");
        }

        void Achieve(IEnumerable<Goal> goals) => game.OnServer(player =>
        {
            foreach (var goal in goals)
                player.Room.Progress.Count(player, goal.Type, goal.Target, goal.Count);
            return true;
        });
    }
}

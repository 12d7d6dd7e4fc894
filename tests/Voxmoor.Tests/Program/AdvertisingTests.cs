/*
 * Checks where advertising appears in the game and that the server pays exactly what a video
 * promises. Each test notes the account's coins, lets the robot start or watch a video, waits
 * until the coins change, and compares the difference with the server's own figures. The tests
 * reach into the server through OnServer to set up what would take long to play, such as a
 * finished quest or a death. The last test adds banners and full-screen cards to the served
 * configuration and checks that they come and go without blocking the game.
 */
using System.Xml.Linq;
using GameEngine.Input;
using GameEngine.Scene;
using Voxmoor.Ads;
using Voxmoor.Controller.Entity;
using Voxmoor.Data;
using Voxmoor.Enums;
using Voxmoor.LocalServer.Play;
using Voxmoor.LocalServer.Play.Players;
using Voxmoor.LocalServer.Web;
using Voxmoor.Model.Map;
using Voxmoor.Model.Options;
using Voxmoor.Protocol;
using Voxmoor.Tests.Layout;
using Voxmoor.View.Map;
using Xunit;

namespace Voxmoor.Tests.Program;

/// <summary>Videos, banners, cards and boards in the whole game, and what the server pays.</summary>
public sealed class AdvertisingTests : IDisposable
{
    /// <summary>
    /// The test framework makes a new instance for each test, so each has its own game and server,
    /// and no coins carry over.
    /// </summary>
    private readonly WholeGame _game = new();

    private long Coins => _game.Get<IAccount>().Coins;

    /// <summary>
    /// The mouse has to be locked as well, since a window above the map frees it while the player
    /// lives on.
    /// </summary>
    private bool IsPlaying => _game.Get<IPlayerController>() is { IsAlive: true, Enabled: true } && Mouse.Locked;

    public void Dispose() => _game.Dispose();

    [Fact]
    public void AVideoDoublesTheDailyBonusOnlyWhenWatchedToItsEnd()
    {
        _game.ToMenu();
        _game.Until(() => _game.Get<IAdsManager>().IsRewardedAdReady, "the login");
        Assert.False(_game.Robot.Sees("PosterBanner"));
        // Read before the claim, since every later check is a difference to this.
        var coins = Coins;
        _game.Robot.Click("BonusButton");
        _game.Robot.Click("DoubleClaim");
        _game.Until(() => _game.Robot.Sees("PosterScreen"), "the video");

        // The key ends the video and leaves the window below open.
        _game.Robot.Press(Key.Escape);
        _game.Until(() => !_game.Robot.Sees("PosterScreen"), "the end of the video");
        // This time nothing skips the video, so the claim goes through. Right after the click the
        // coins are still the old ones; they change only when the video has been watched to its
        // end.
        _game.Robot.Click("DoubleClaim");
        Assert.Equal(coins, Coins);
        _game.Until(() => Coins != coins, "the bonus");
        // Bonus and doubling come in one payment: with a bonus of 50, 200 coins become 300.
        Assert.Equal(coins + 2 * _game.Server.Realm.Shops.DailyBonusOf(0).Amount, Coins);

        coins = Coins;
        _game.Robot.Press(Key.Escape);
        _game.Robot.Click("RewardedVideoButton");
        _game.Robot.Click("Claim");
        _game.Until(() => Coins != coins, "the free coins");
        // Free coins are a fixed sum for each video, with no doubling.
        Assert.Equal(coins + Videos.Coins, Coins);
    }

    [Fact]
    public void BoardsOnAMapShowWhatTheyAdvertise()
    {
        _game.Enter(MenuCard.Survival);
        _game.Until(() => SceneRoots.All.SelectMany(root => root.GetComponentsInChildren<AdPlane>()).Any(plane => plane.Caption.Text != ""), "a board");
    }

    [Fact]
    public void AVideoBlockPaysForItsVideo()
    {
        _game.Enter(MenuCard.Survival);
        var coins = Coins;
        // The same cell is named twice: here as the client counts, and in the next line by the
        // server's own position of the player. The wait after that shows that both mean one block.
        var ground = _game.Get<IPlayerController>().Position3I + Tools.Map.Vector3i.Down;
        _game.OnServer(player => player.Room.Edits.Set(player.Place.Block.Down, Ids.TvBlockId));
        _game.Until(() => _game.Get<IMap>().GetBlockData(ground).Id == Ids.TvBlockId, "the video block");
        // Far more than needed to look straight down, so the aim ends on the block under the feet.
        _game.Robot.Look(0, -2000);
        InputQueue.Press(MouseButton.Left);
        _game.Until(() => _game.Reads(LangResources.Get("FreeCoinsBuyDescription", "Store")), "the offer");
        InputQueue.Release(MouseButton.Left);
        _game.ClickText(LangResources.Common.Yes);
        // Waits for both, as the coins alone don't show that the window has closed and the player
        // can move again.
        _game.Until(() => Coins == coins + Videos.Coins && IsPlaying, "the coins for the block");
    }

    [Fact]
    public void AVideoDoublesAQuestsReward()
    {
        _game.Enter(MenuCard.Survival);
        var coins = Coins;
        InputQueue.Press(Key.LeftControl);
        _game.Robot.Click("RightButtons/DailyQuestsButton");
        InputQueue.Release(Key.LeftControl);
        _game.Robot.Click("GoButton");
        _game.Until(() => _game.Robot.Sees("SkipButton"), "the quest");
        var reward = _game.OnServer(player =>
        {
            // Single throws unless exactly one daily goal is active, so a click that started none
            // or several shows here.
            var quest = Goals.Daily.Single(goal => player.Account.Tasks.GetValueOrDefault(goal.Id)?.State == pTaskState.Active);
            // Counts the whole target in one stroke, which finishes the quest without playing it.
            player.Room.Progress.Count(player, quest.Type, quest.Target, quest.Count);
            return quest.Reward;
        });
        _game.Robot.Click("DoubleRewardButton");
        _game.Until(() => Coins != coins, "the reward of the quest");
        // The quest's own reward and the same again for the video: 30 becomes 60.
        Assert.Equal(coins + 2 * reward, Coins);
        Assert.False(Mouse.Locked);
        _game.Robot.Press(Key.Escape);
        _game.Until(() => IsPlaying, "the way back into the game");
    }

    [Fact]
    public void AVideoBringsTheDeadBackForFree()
    {
        _game.Enter(MenuCard.Survival);
        var coins = Coins;
        // Kept from before the death, to show that the new life begins in the same block.
        var place = _game.OnServer(player => player.Place);
        _game.OnServer(player => player.Vitals.Hurt(100, pDamageType.Fall));
        _game.Robot.Click("RespawnOptionsButton");
        _game.Robot.Click("RespawnForAdsButton");
        _game.Until(() => IsPlaying, "a new life");
        Assert.Equal((place.Block, coins), _game.OnServer(player => (player.Place.Block, player.Account.Coins)));
    }

    [Fact]
    public void AConfigurationBringsBannersAndCardsAndTheGameGoesOnAfterThem()
    {
        var configuration = ServedConfiguration.BuiltIn();
        configuration.Element("ads")!.Add(Ad(AdsType.Banner), Ad(AdsType.Fullscreen));
        // Saved before the game goes to the menu, where the banner is expected.
        configuration.Save(Path.Combine(_game.Folder, "server", ServedConfiguration.FileName));
        _game.ToMenu();
        _game.Until(() => _game.Robot.Sees("PosterBanner"), "the banner");
        LayoutCheck.AssertTopViewIsWhole(_game);
        _game.Robot.Click("StoreButton");
        _game.Until(() => !_game.Robot.Sees("PosterBanner"), "the shop without a banner");
        _game.Robot.Press(Key.Escape);
        _game.Until(() => _game.Robot.Sees("PosterBanner"), "the banner again");

        _game.Choose(MenuCard.Survival);
        _game.Until(() => _game.Robot.Sees("PosterScreen"), "the card before the game");
        _game.Robot.Click("Head/CloseButton");
        _game.UntilOnMap();

        _game.Robot.Press(Key.Escape);
        _game.Robot.Click("QuitButton");
        _game.Until(() => _game.Robot.Sees("PosterScreen"), "the card after the game");
        _game.Robot.Click("Head/CloseButton");
        _game.ToMenu();
        _game.Robot.Click("StoreButton");
        _game.Until(() => _game.Robot.Sees("ShopView"), "a menu that takes clicks");

        // Writes an entry such as enabled="true" type="Banner", with the name and weight as child
        // elements.
        static XElement Ad(AdsType type) =>
            new("ad", new XAttribute("enabled", true), new XAttribute("type", type), new XElement("name", "mediation"), new XElement("weight", 1));
    }
}

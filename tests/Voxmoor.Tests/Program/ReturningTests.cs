/*
 * Plays a whole game, client and server together, through some detour and checks that the player
 * finds things as they were: a map left and entered again, a load called off, a window covered by
 * another. The window tests share one chain. Visit opens a window over the one on top,
 * LostUnderCover reads it with Look before and after UnderCover lays a full-screen substitute view
 * over it, and AssertNothingIn reports the difference. State is changed on the server through
 * OnServer and reaches the client later, so the tests wait for it before they look.
 */
using GameEngine.Input;
using GameEngine.Scene;
using GameEngine.Ui.Controls;
using GameEngine.Ui.Widgets;
using Voxmoor.Controller;
using Voxmoor.Controller.Clans;
using Voxmoor.Controller.Entity;
using Voxmoor.Controller.Game.Windows.UserInfoWindow;
using Voxmoor.Controller.ProgressBar;
using Voxmoor.Data;
using Voxmoor.LocalServer.Play.Items;
using Voxmoor.LocalServer.Play.Players;
using Voxmoor.LocalServer.Requests;
using Voxmoor.Model.Core;
using Voxmoor.Model.Map;
using Voxmoor.Model.Options;
using Voxmoor.Module.Map.Inventory.Model;
using Voxmoor.Module.Map.Inventory.View;
using Voxmoor.Module.Minimap.View;
using Voxmoor.Protocol;
using Voxmoor.Service;
using Voxmoor.Service.Clans;
using Voxmoor.Service.Network;
using Voxmoor.Service.Tools;
using Voxmoor.Signals.Map.Navigation;
using Voxmoor.Tools.Map;
using Xunit;
using Zorv.Signal;
using Zorv.View;

namespace Voxmoor.Tests.Program;

/// <summary>What the player comes back to is as he left it: the menu, a map, a window that was covered.</summary>
public sealed class ReturningTests
{
    /// <summary>
    /// Goes to Edits.Set as third argument beside the torch's id; the barrier one block lower in X
    /// is set before the torch, so that the wall is there when the torch comes.
    /// </summary>
    private const int TorchOnAWall = 1;

    [Fact]
    public void TheMenuWorksAgainAndAMapKeepsItsParticles()
    {
        using var game = new WholeGame();
        game.Enter(MenuCard.Creative);
        var shown = 0;
        // Counted, not just noted, because the test waits for the menu twice: 1 after
        // LeaveMapSignal, 2 after QuitToMainMenuSignal. The subscription comes after the first
        // Enter, so nothing shown before it counts.
        game.Get<IMainMenuController>().Shown += () => shown++;
        // This is a place in the server's coordinates. Cell() turns it into the client's each time
        // it is needed.
        var at = game.OnServer(player => player.Place.Block + (2, 5, 2));
        game.OnServer(player =>
        {
            player.Room.Edits.Set(at + (-1, 0, 0), Ids.BarrierId);
            player.Room.Edits.Set(at, Ids.TorchId, TorchOnAWall);
        });
        game.Until(() => game.Get<IMap>().GetBlockData(Cell()).Id == Ids.TorchId, "the torch");
        var flame = Flame();

        game.Get<MySignals>().Publish(new LeaveMapSignal());
        game.Until(() => shown == 1, "the menu's work");
        game.Enter(MenuCard.Creative);
        Assert.Equal(flame, Flame());

        // The wall of the torch goes while the client is on the map, and the wait makes sure that
        // the client has taken the edit in before the map is quit.
        game.OnServer(player => player.Room.Edits.Set(at + (-1, 0, 0), Ids.AirId));
        game.Until(() => game.Get<IMap>().GetBlockData(Cell() + new Vector3i(-1, 0, 0)).IsEmpty, "the barrier to go");

        // As after a cancelled spinner.
        game.Get<MySignals>().Publish(new Signals.Map.Navigation.QuitToMainMenuSignal());
        // The menu alone is not enough here: the connection must be up and the account logged in
        // again too.
        game.Until(() => shown == 2 && game.Get<IProcessActionService>().IsOnline && game.Get<IAccount>().IsLoggedIn, "a new connection");

        // The client's zero is the world's place that RemoveOffset gives for zero. If that is
        // (160, 0, 0), a torch at (163, 70, 5) has the cell (3, 70, 5). It is worked out anew at
        // each call, because the offset may differ after the map is entered again.
        Vector3i Cell() => new Vector3i(at.X, at.Y, at.Z) - game.Get<IToolsService>().CoordinatesOffsetService.RemoveOffsetForWorldPosition(Vector3i.Zero);

        // Taking the cell away leaves the place of the flame within its block, which can be
        // compared between two visits even if the client's coordinates have shifted.
        System.Numerics.Vector3 Flame() =>
            game.Get<IMap>().GetChunkletData(Chunklet.ToChunkletPosition(Cell())).ParticleBlocks[Chunk.ToLocalPosition(Cell())].Position
            - (System.Numerics.Vector3)Cell();
    }

    [Fact]
    public void AMapThatWasCalledOffWhileItLoadedLeavesTheNextOneWhole()
    {
        using var game = new WholeGame();
        game.ToMenu();
        game.Robot.Click("List/Container/2");
        game.Until(() => game.Reads("Most liked"), "the players' maps");
        game.Get<IProcessActionService>().CreateRoomAction(new pRoom
        {
            Name = "My land",
            TemplateId = 2,
            GameMode = pGameMode.Creative,
            JoinPrivilege = pMapPrivilege.All,
            EditPrivilege = pMapPrivilege.All,
        });
        // The load must have got as far as building the HUD, but not to its end, or there would be
        // nothing half made to leave behind.
        game.Until(() => SceneRoots.Find("UIRoot/GameView/Game/HUD/PositionInfo") is not null, "the first parts of the HUD");
        game.Get<IProgressBarController>().EnableBackButton(true);
        game.Until(() => game.Reads("Cancel"), "the way back");

        // On a slow computer the bar can be gone before the HUD lets go of it.
        SceneRoots.Find("UIRoot/GameView/Game/HUD/PositionInfo")!.DestroyNow();
        game.ClickText("Cancel");
        // A busy computer can miss the server's answer, and then the game leads past the list of maps, straight to the menu.
        game.Until(() => SharedMapContext.Instance == null && !game.Robot.Sees("ProgressBarView"), "the way out");
        if (game.Robot.Sees("OwnedRoomsView"))
            game.Robot.Press(Key.Escape);

        game.Enter(MenuCard.Creative);
        // The same object was destroyed by hand during the broken load, so seeing it proves that
        // the second map built its HUD anew.
        Assert.True(game.Robot.Sees("PositionInfo"));
    }

    [Fact]
    public void AThingIsPickedUpAwayFromTheOriginAndNamedInItsWindow()
    {
        using var game = new WholeGame();
        game.Enter(MenuCard.Survival);
        // A precondition of the test: near the origin both coordinate systems would nearly agree,
        // and mixing them up would go unnoticed.
        Assert.True(Vector2i.RoughDistance(game.Get<IToolsService>().CoordinatesOffsetService.RemoveOffset(Vector2i.Zero), Vector2i.Zero) > 1);
        // Dropped where the player stands, so it is picked up without a step.
        game.OnServer(player => player.Room.Life.Drop(Stacks.Make(Ids.DiamondId), player.Place));
        game.Until(() => game.Get<IPlayerController>().Inventory.MainInventory.Any(stack => stack.Item.Id == Ids.DiamondId), "the diamond");

        game.Robot.Press(Key.E);
        game.Until(() => game.Robot.Sees("SurvivalInventoryView"), "the inventory");
        game.Robot.Wait(0.5);
        var window = game.Get<ViewStack>().Peek().RootSceneObject;
        // The slot is found by its item, not by a number, so it doesn't matter where the diamond
        // landed. The frames that follow let the window notice the mouse before the click.
        InputQueue.MoveMouse(Sight.PlaceOf(
            window.GetComponentsInChildren<InventorySlotTemplate>().First(slot => slot.Stack.Item.Id == Ids.DiamondId).SceneObject));
        game.Robot.Frames(2);
        game.Robot.Hold(0, MouseButton.Left);
        game.Until(() => Sight.Labels.Any(label => label.Text == "Diamond"), "its name");
    }

    [Fact]
    public void WindowsOfTheMenuLookAsBeforeTheyWereCovered()
    {
        using var game = new WholeGame();
        game.ToMenu();
        string[] buttons = ["PlayerProfile", "Friendship", "Clans", "DailyQuests", "Store", "RewardedVideo", "Bonus", "KnowledgeBase", "Options"];
        // The menu itself is covered first, then the window behind each button. Visit closes its
        // window again, so the next button is there to be clicked.
        AssertNothingIn([LostUnderCover(game), .. buttons.Select(button => Visit(game, () => game.Robot.Click($"SafeArea/Container/{button}Button")))]);
    }

    [Fact]
    public void WindowsOfAMapLookAsBeforeTheyWereCovered()
    {
        using var game = new WholeGame();
        game.Enter(MenuCard.Creative);
        var signals = game.Get<MySignals>();
        // Opened by signals and not by clicks, so no window depends on a button of the HUD. Select
        // is lazy: each window opens, is checked and closes before the next one, while
        // AssertNothingIn joins the results.
        Action[] windows =
        [
            () => signals.Publish(new ShowMinimapSignal()),
            () => signals.Publish(new Signals.Map.Inventory.Navigation.ShowPlayerInventoryViewSignal()),
            () => signals.Publish(new Signals.Map.PlayerList.ShowPlayersListViewSignal(true)),
            () => signals.Publish(new Signals.RentChunk.Navigation.ShowRentChunkSignal()),
            () => signals.Publish(new Signals.Account.Navigation.ShowPlayerProfileSignal(true)),
            () => signals.Publish(new Signals.Options.Navigation.ShowOptionsViewSignal(Enums.View.OptionsGroupType.Controls)),
            () => signals.Publish(new Signals.Sales.Navigation.ShowBuyItemSignal(Ids.HomePointId)),
        ];
        AssertNothingIn(windows.Select(open => Visit(game, open)));
    }

    [Fact]
    public void WindowsThatWereCoveredShowWhatHasChangedMeanwhile()
    {
        using var game = new WholeGame();
        game.Enter(MenuCard.Survival);
        // Bob is a second player on the same server, whose session later asks to join the clan and
        // to be a friend.
        var (signals, stack, bob) = (game.Get<MySignals>(), game.Get<ViewStack>(), game.Join("bob"));
        var furnace = game.OnServer(player =>
        {
            ClanRequests.Create(player.Session, new pClan { Name = "Moles", Tag = "MOLE" });
            var place = player.Place.Block + (0, 0, 2);
            player.Room.Edits.Set(place, Ids.FurnaceId);
            // The furnace's contents are begun here, because the change made under cover fetches
            // them with At and counts on finding them.
            player.Room.Containers.Begin(place, Ids.FurnaceId);
            return place;
        });
        game.Until(() => !game.Get<IClansService>().MyClanInfo.IsEmpty, "the clan");
        (Action Open, Action<Player> Change)[] windows =
        [
            (() => signals.Publish(new Signals.Map.HomePoints.Navigation.ShowHomePointsListSignal()), player =>
            {
                player.HomePoints.HomePoints.Add(new pHomePoint { Name = "Hut", Position = new pBlockPosition { ChunkPosition = new pChunkPosition() } });
                player.Vitals.Tell(record => record.HomePoints = player.HomePoints.Clone());
            }),
            (() => signals.Publish(new Signals.Map.WayPoints.Navigation.ShowWayPointsView()), player =>
            {
                player.WayPoints.WayPoints.Add(new pWayPoint { Name = "Hill", Position = new pBlockPosition { ChunkPosition = new pChunkPosition() } });
                player.Vitals.Tell(record => record.WayPoints = player.WayPoints.Clone());
            }),
            (game.Get<IEditClanController>().ShowMyClanInfo, player =>
            {
                player.Account.Coins += 1234;
                // Changing the account touches only the server's copy; the client learns of the
                // coins by this message.
                player.Session.Realm.People.SendAccount(player.Session);
            }),
            (game.Get<IUpgradeClanController>().Show, player =>
                ClanRequests.Update(player.Session, new pClan { Id = player.Account.ClanId, Level = 2 })),
            (() => signals.Publish(new Signals.Clan.Navigation.ShowClanApplicantsSignal()), player =>
                ClanRequests.Ask(player.Room.Players[bob.Id].Session, new pJoinClanAction { ClanId = player.Account.ClanId })),
            (() => signals.Publish(new Signals.UserInfo.Navigation.ShowUserInfoViewSignal(
                UserInfoWindowModel.CreateFrom(new pUser { Id = bob.Id }, SharedLoggedInContext.Instance.Friends.GetStatus(bob.Id)),
                default, default)), player =>
                FriendRequests.Request(player.Room.Players[bob.Id].Session, new pFriendshipRequestAction { TargetUserId = player.Id })),
            (() => signals.Publish(new Signals.Map.BlockEntity.Navigation.ShowBlockEntityViewSignal(Ids.FurnaceId, FarLand.OnClient(game, furnace))), player =>
            {
                var inside = player.Room.Containers.At(furnace)!;
                inside.Slots[0] = Stacks.Make(Ids.IronOreId);
                inside.Tell();
            }),
            (() => signals.Publish(new Signals.Achievements.Navigation.ShowAchievementViewSignal()), player =>
                Progress.Set(player, Goals.Achievements[0], pTaskState.Done, 1)),
            (() => signals.Publish(new Signals.Sales.Navigation.ShowShopSignal()), RaisePrices),
            (() => game.Get<IViewControllerManager>().ShowDailyBonusWindow(false), RaisePrices),
        ];
        var below = stack.Peek();
        // Three readings are compared: freshly opened, uncovered after the change, and opened
        // anew. A price of 10 reads 10 first, then 17 twice. The first pair must differ, or the
        // change never arrived; the second must agree, or the covered window missed something.
        foreach (var (open, change) in windows)
        {
            var before = Open();
            UnderCover(game, () =>
            {
                game.OnServer(change);
                // Gives the news time to arrive while the window is still covered. If it came
                // later, an open window would take it in and the test would prove nothing.
                game.Robot.Wait(0.5);
            });
            game.Robot.Wait(1);
            var after = Look(stack.Peek().RootSceneObject, withDigits: true);
            // The stack has to be back at the starting view, because Open waits until that view is
            // no longer on top.
            stack.CloseOtherToMakeVisible(below);
            Assert.NotEqual(before, after);
            Assert.Equal(Open(), after);
            stack.CloseOtherToMakeVisible(below);

            List<string> Open()
            {
                open();
                game.Until(() => !stack.IsOnTop(below), "a window");
                game.Robot.Wait(1);
                return Look(stack.Peek().RootSceneObject, withDigits: true);
            }
        }

        // What flew between the slots of one window doesn't fly again in the next.
        signals.Publish(new Signals.Map.Inventory.Navigation.ShowPlayerInventoryViewSignal());
        game.Until(() => !stack.IsOnTop(below), "the inventory");
        var slot = new InventorySlot(20, Enums.InventoryType.Player);
        UnderCover(game, () =>
        {
            // The movement starts under the cover and has only three frames, so it can be caught
            // unfinished when the window returns.
            signals.Publish(new InventoryItemMoved(slot, slot));
            game.Robot.Frames(3);
        });
        game.Robot.Frames(3);
        Assert.DoesNotContain(SharedMapContext.Instance!.Resolve<SlotAnimationFactory>(), item => item.Enabled);
        game.Meanwhile(async () => await bob.DisposeAsync());

        // Adds 7 to the offers and to one level of their subitems, and passes over those without a
        // price. The catalogue belongs to the realm, so the raise stays: the second window that
        // uses it goes from 17 to 24.
        static void RaisePrices(Player player)
        {
            var catalogue = player.Session.Realm.Shops.Catalogue;
            foreach (var offer in catalogue.Shops.SelectMany(shop => shop.Items.Concat(shop.Items.SelectMany(item => item.Subitems))))
                offer.Price?.Amount += 7;
            player.Send(catalogue);
        }
    }

    [Fact]
    public void UnderCoverTheCatalogueStaysScrolledAndTheMapsPinWhereItWasPut()
    {
        using var game = new WholeGame();
        game.Enter(MenuCard.Creative);
        var (signals, stack) = (game.Get<MySignals>(), game.Get<ViewStack>());
        var below = stack.Peek();
        // On a slow machine the model's news come a frame after the window.
        game.Get<SignalBus>().Subscribe<Signals.Map.Inventory.Navigation.ShowPlayerInventoryViewSignal>(static _ => Thread.Sleep(50));
        signals.Publish(new Signals.Map.Inventory.Navigation.ShowPlayerInventoryViewSignal());
        game.Robot.Wait(1);
        var list = Sight.Find("CatalogPalette").First().GetComponentsInChildren<ScrollView>().First();
        var start = list.Transform.LocalPosition;
        // Scrolls down to the very end, which gives a place clearly different from the one at
        // opening.
        list.SetDragAmount(0, 1);
        var place = list.Transform.LocalPosition;
        CoverAndWait();
        // The list is looked up once and read again even after its window was closed and reopened,
        // so these checks rest on the window keeping its objects.
        Assert.Equal(place.Y, list.Transform.LocalPosition.Y, 1f);
        stack.CloseOtherToMakeVisible(below);
        signals.Publish(new Signals.Map.Inventory.Navigation.ShowPlayerInventoryViewSignal());
        game.Robot.Wait(0.5);
        // Guards the checks around it: had the list hardly moved, staying scrolled under cover and
        // starting from the top after reopening would look the same.
        Assert.True(start.Y < place.Y - 100);
        Assert.Equal(start.Y, list.Transform.LocalPosition.Y, 1f);
        stack.CloseOtherToMakeVisible(below);

        signals.Publish(new ShowMinimapSignal());
        game.Robot.Wait(1);
        var minimap = stack.Peek().RootSceneObject.GetComponentInChildren<MinimapTemplate>()!;
        game.Until(() => minimap.MapTexture.MainTexture is not null, "the map's picture");
        var pin = minimap.CoordinatesInput;
        // The value at opening, before anything is typed, is what the pin must go back to when the
        // map is opened anew.
        var player = pin.Value;
        // The row at the southern border.
        pin.Value = "3:-32";
        pin.Submit();
        CoverAndWait();
        Assert.Equal("3:-32", pin.Value);
        stack.CloseOtherToMakeVisible(below);
        signals.Publish(new ShowMinimapSignal());
        game.Robot.Wait(1);
        Assert.Equal(player, pin.Value);

        void CoverAndWait()
        {
            UnderCover(game, () => game.Robot.Frames(3));
            game.Robot.Wait(1);
        }
    }

    /// <summary>
    /// Joins the losses of all windows before it judges, so the failure names them together. A
    /// window without losses adds an empty text.
    /// </summary>
    private static void AssertNothingIn(IEnumerable<string> losses)
    {
        var lost = string.Concat(losses);
        Assert.True(lost.Length == 0, lost);
    }

    private static string Visit(WholeGame game, Action open)
    {
        var stack = game.Get<ViewStack>();
        var below = stack.Peek();
        open();
        // A window that still shows a spinner would be compared half filled, so both conditions
        // must hold.
        game.Until(() => !stack.IsOnTop(below) && !game.Robot.Sees("SpinnerView"), "a window");
        game.Robot.Wait(1);
        var lost = LostUnderCover(game);
        stack.CloseOtherToMakeVisible(below);
        return lost;
    }

    /// <summary>The texts and pictures that the top window no longer shows after a window that fills the screen came and went.</summary>
    private static string LostUnderCover(WholeGame game)
    {
        var stack = game.Get<ViewStack>();
        var window = stack.Peek();
        var before = Look(window.RootSceneObject);
        UnderCover(game, () => game.Robot.Frames(3));
        // Texts and pictures may come back late, so it looks again up to 30 times, 0.1 apart, and
        // stops as soon as nothing is missing.
        for (var waits = 0; waits < 30 && Lost().Any(); waits++)
            game.Robot.Wait(0.1);
        return string.Concat(Lost().Take(5).Select(part => $"{window.GetType().Name}: {part}\n"));

        // A comparison of sets: order doesn't matter, additions don't count, and a text shown
        // twice is not lost while one of the two remains.
        IEnumerable<string> Lost() => before.Except(Look(window.RootSceneObject));
    }

    /// <summary>
    /// The substitute says that it fills the screen, so the stack treats the window below as
    /// hidden. It has a real scene object as its root, and closing down to the former top window
    /// takes it away again.
    /// </summary>
    private static void UnderCover(WholeGame game, Action meanwhile)
    {
        var stack = game.Get<ViewStack>();
        var window = stack.Peek();
        var cover = Substitute.For<IView>();
        cover.RootSceneObject.Returns(new SceneObject("Cover"));
        cover.IsFullScreen().Returns(true);
        stack.Show(cover);
        meanwhile();
        stack.CloseOtherToMakeVisible(window);
    }

    /// <param name="withDigits">Clocks run on.</param>
    private static List<string> Look(SceneObject window, bool withDigits = false) =>
    [
        .. window.GetComponentsInChildren<Widget>().Where(Sight.IsDrawn).Select(widget => widget switch
        {
            Label { Name: "FestTimer" } => "",
            Label label => $"\"{string.Concat(label.Text.Where(letter => withDigits || !char.IsDigit(letter)))}\"",
            TextureWidget picture when picture.MainTexture.Exists() => $"the picture {picture.SceneObject.Name}",
            Sprite sprite => $"the sprite {sprite.SpriteName}",
            _ => "",
        }),
    ];
}

/*
 * Runs the real game against a local server in this process and saves a picture of each chosen
 * window. All starts the game with StartGame, goes through the windows of the main menu, then
 * enters each needed game once and goes through the windows that need a map. An entry opens its
 * window by publishing signals, clicking buttons or changing the server's room, while Run steps
 * the game loop so that both sides can react. Entries share one running game, so what one changes,
 * such as the language, is still there for the next.
 */
using System.Numerics;
using GameEngine.Graphics;
using GameEngine.Input;
using GameEngine.Loop;
using GameEngine.Maths;
using GameEngine.Platform;
using GameEngine.Scene;
using GameEngine.Ui;
using GameEngine.Ui.Widgets;
using Voxmoor;
using Voxmoor.Config;
using Voxmoor.Controller.Game.Windows.UserInfoWindow;
using Voxmoor.DI;
using Voxmoor.Enums;
using Voxmoor.Enums.View;
using Voxmoor.LocalServer;
using Voxmoor.LocalServer.Common;
using Voxmoor.LocalServer.Play.Players;
using Voxmoor.LocalServer.Play.Rooms;
using Voxmoor.Model.Core;
using Voxmoor.Model.Entity;
using Voxmoor.Model.Network.Protobuf;
using Voxmoor.Model.Persistence;
using Voxmoor.Model.View.WayPoints;
using Voxmoor.Module.Achievements.Model;
using Voxmoor.Protocol;
using Voxmoor.Service;
using Voxmoor.Service.Tools;
using Voxmoor.Signals.Account.Navigation;
using Voxmoor.Signals.Achievements.Navigation;
using Voxmoor.Signals.DailyQuests.Navigation;
using Voxmoor.Signals.Death.Navigation;
using Voxmoor.Signals.Fest.Navigation;
using Voxmoor.Signals.KnowledgeBase.Navigation;
using Voxmoor.Signals.Map.Armor.Navigation;
using Voxmoor.Signals.Map.HomePoints.Navigation;
using Voxmoor.Signals.Map.Inventory.Navigation;
using Voxmoor.Signals.Map.Navigation;
using Voxmoor.Signals.Map.PlayerList;
using Voxmoor.Signals.Map.Sign;
using Voxmoor.Signals.Map.WayPoints.Navigation;
using Voxmoor.Signals.RentChunk.Navigation;
using Voxmoor.Signals.Sales.Navigation;
using Voxmoor.Signals.UserInfo.Navigation;
using Voxmoor.Tools;
using Voxmoor.Tools.Map;
using Voxmoor.Tools.UiExtensions;
using Voxmoor.View.MainMenu.MainMenuView;
using Zorv.Signal;
using Zorv.View;
using Mob = Voxmoor.LocalServer.Play.Life.Mob;
using Player = Voxmoor.LocalServer.Play.Players.Player;

namespace Showcase.Pages;

/// <summary>
/// Windows as the running game shows them, over a local server. `WINDOWS=Shop,Fest` chooses some, `OUT` is the folder for their
/// pictures.
/// </summary>
internal static class GamePages
{
    /// <summary>
    /// Shown in this order in one session. The two language entries leave their language set, and
    /// MenuFest switches to English; if a run chooses MenuInGerman but not MenuFest, the later
    /// windows stay German.
    /// </summary>
    private static readonly (string Name, Action<MySignals> Show)[] Windows =
    [
        ("Menu", _ => { }),
        ("MenuLanguages", _ => Click("LanguageDropDown")),
        ("MenuInChinese", signals => signals.Publish(new ChangeLanguageSignal("zh"))),
        ("MenuInGerman", signals => signals.Publish(new ChangeLanguageSignal("de"))),
        ("MenuFest", signals =>
        {
            signals.Publish(new ChangeLanguageSignal("en"));
            // The fest is made on the client and announced by signal, so the server takes no part
            // in it.
            var fest = new Voxmoor.Module.Fest.Fest(AppInstaller.Main!.Container.Resolve<IToolsService>());
            fest.Update(new pFest
            {
                Name = "Night of lanterns",
                Info = "Pumpkins in the world are worth coupons.",
                Type = pFestType.Halloween,
                TimeLeft = 3_600_000
            });
            signals.Publish(new FestUpdatedSignal(null, fest));
            // The menu needs a few frames to react to the fest before its button is clicked.
            Run(5);
            Click("InfoButton");
            var menu = AppInstaller.Main.Container.Resolve<IMainMenuView>();
            menu.SetClansNotificationActive(true);
            // Written before UpdateInfo, which has to find the new state when it refreshes the
            // menu.
            Prefs.DailyQuestsNotificationState.Value = DailyQuestsNotificationType.MainMenu;
            menu.UpdateInfo();
        }),
        ("MenuPointedAt", _ => InputQueue.MoveMouse(new Vector2(Screen.Size.X / 2f, Screen.Size.Y / 2f))),
        ("Shop", signals => signals.Publish(new ShowShopSignal())),
        ("ShopColumn", signals =>
        {
            signals.Publish(new ShowShopSignal());
            // The shop's buttons must exist before they are searched; a search that comes too
            // early throws and the picture shows an unfinished state.
            Run(40);
            Click("MenuButton");
        }),
        ("ShopBlocks", signals =>
        {
            signals.Publish(new ShowShopSignal());
            Run(40);
            // Takes the sixth button of that name, counted from 0 in the order of the hierarchy.
            // The shop's buttons share one name, so a button added before it shifts the choice.
            Clickable().Where(button => button.Name == "Button").ElementAt(5).SimulateClick();
        }),
        ("ShopTools", signals =>
        {
            signals.Publish(new ShowShopSignal());
            Run(40);
            // Index 7 is the eighth button of the shared name, two places after the one used by
            // ShopBlocks.
            Clickable().Where(button => button.Name == "Button").ElementAt(7).SimulateClick();
        }),
        ("ShopSearch", signals =>
        {
            signals.Publish(new ShowShopSignal());
            Run(40);
            // The third button leads to the search; its input is looked up 20 frames later.
            Clickable().Where(button => button.Name == "Button").ElementAt(2).SimulateClick();
            Run(20);
            var input = UiRoot.Active!.SceneObject.GetComponentsInChildren<UIInputAdvanced>().First(field => field.Name == "SearchInput");
            input.Value = "st";
            // The value is set first, so the submit searches for the new text.
            input.SubmitInput();
        }),
        ("BuyItem", signals => signals.Publish(new ShowBuyItemSignal(5))),
        ("BuySkin", signals =>
        {
            signals.Publish(new ShowShopSignal());
            Run(40);
            Click("ShowContentButton");
        }),
        ("FreeCoins", signals => signals.Publish(new ShowFreeCoinsSignal())),
        ("QuestsInMenu", signals => signals.Publish(new ShowDailyQuestsSignal(false))),
        ("KnowledgeBase", signals => signals.Publish(new ShowKnowledgeBaseSignal())),
        ("Tutorial", signals => signals.Publish(new ShowTutorialSignal())),
        ("Tips", signals =>
        {
            signals.Publish(new ShowKnowledgeBaseSignal());
            Run(20);
            Click("TipsButton");
        }),
        ("Fest", signals => signals.Publish(new ShowFestPopupSignal())),
    ];

    /// <summary>
    /// Set by All before the first window is shown and read by OnServer, which has no null check.
    /// It is a field because the entries of the table are static and get only the signals.
    /// </summary>
    private static LocalGameServer? _server;

    /// <summary>Windows that need a map, with the game that has it.</summary>
    private static readonly (string Name, GameType Game, Action<MySignals> Show)[] MapWindows =
    [
        ("Quests", GameType.Survival, signals => signals.Publish(new ShowDailyQuestsSignal(true))),
        ("QuestsDone", GameType.Survival, signals =>
        {
            signals.Publish(new ShowDailyQuestsSignal(true));
            Run(20);
            // Inactive buttons may be among those found, so the first one that is really on screen
            // is taken.
            Clickable().First(button => button.Name == "GoButton" && button.SceneObject.ActiveInHierarchy).SimulateClick();
            OnServer((room, player) =>
            {
                // Adds 100 to the progress of every daily goal and achievement while the window is
                // already open, so the picture shows it after the change has come from the server.
                foreach (var goal in Goals.Daily.Concat(Goals.Achievements))
                    room.Progress.Count(player, goal.Type, goal.Target, 100);
            });
        }),
        ("Achievements", GameType.Survival, signals => signals.Publish(new ShowAchievementViewSignal())),
        ("Bosses", GameType.Survival, signals => signals.Publish(new ShowAchievementViewSignal("bee_queen", null, AchievementsType.Bosses))),
        ("AchievementDetails", GameType.Survival, signals =>
        {
            signals.Publish(new ShowAchievementViewSignal());
            Run(30);
            Clickable().First(button => button.Name == "Ground").SimulateClick();
        }),
        ("Reward", GameType.Survival, signals => signals.Publish(new ShowClaimRewardDialogSignal("wheat"))),
        ("RewardSkin", GameType.Survival, signals => signals.Publish(new ShowClaimRewardDialogSignal("mining"))),
        ("StatusEffects", GameType.Survival, signals =>
        {
            // The effects are given on the server before the window opens, and OnServer returns
            // only after a wait, so the client can know them by then.
            OnServer((_, player) =>
            {
                foreach (var (type, level, ticks) in new[]
                         {
                             (pStatusEffectType.MovementSpeed, 1, 12000), (pStatusEffectType.Regeneration, 0, 19000), (pStatusEffectType.Strength, 2, 14000),
                             (pStatusEffectType.Poison, 0, 11000), (pStatusEffectType.Slowness, 0, 13000),
                         })
                {
                    player.Vitals.Effects.Add(type, level, ticks);
                }
            });
            signals.Publish(new ShowStatusEffectsViewSignal());
        }),
        ("Armor", GameType.Survival, signals => signals.Publish(new ShowArmorViewSignal(SurvivalInventoryArmorButtonType.Default))),
        ("HorseInventory", GameType.Survival, signals => ShowAnimal(signals, pMapEntityType.Horse, SurvivalInventoryArmorButtonType.Horse, 418)),
        ("DonkeyInventory", GameType.Survival, signals => ShowAnimal(signals, pMapEntityType.Donkey, SurvivalInventoryArmorButtonType.Donkey, 54)),
        ("Players", GameType.Survival, signals => signals.Publish(new ShowPlayersListViewSignal(true))),
        ("WayPoints", GameType.Survival, signals =>
        {
            // The map context exists only inside a game, which is why this entry belongs to the
            // map windows.
            var points = SharedMapContext.Instance!.Resolve<IPlayer>().WayPoints;
            foreach (var (name, color, enabled) in new[]
            {
                ("Home", Color.White, true),
                ("The old mine", new Color(0.9f, 0.5f, 0.2f), false),
                ("Village by the lake", new Color(0.3f, 0.6f, 1), true)
            })
            {
                var point = new WayPoint
                {
                    Name = name, Color = color, Enabled = enabled, Position = ProtoFactory.ToPBlockPosition(new Vector3i(120, 64, -35))
                };
                // Stored under the point's own id. The three points share a position and differ in
                // name, colour and whether they are enabled.
                points[point.Id] = point;
            }

            signals.Publish(new ShowWayPointsView());
        }),
        ("WayPointNew", GameType.Survival, signals =>
        {
            signals.Publish(new ShowWayPointsView());
            Run(20);
            Click("PositiveButton");
        }),
        ("HomePoints", GameType.Survival, signals => signals.Publish(new ShowHomePointsListSignal())),
        ("HomePointName", GameType.Survival, signals => signals.Publish(new PutHomePointSignal(new Vector3i(3, 60, 5)))),
        ("Sign", GameType.Survival, signals =>
        {
            signals.Publish(new ShowSignViewSignal(default));
            Run(20);
            // The window may hold inputs that are not shown, so the text goes into the first
            // active one. The line break shows more than one row of the sign.
            UiRoot.Active!.SceneObject.GetComponentsInChildren<UIInputAdvanced>()
                .First(input => input.SceneObject.ActiveInHierarchy).Value = "Welcome to\nmy garden!";
        }),
        ("Card", GameType.Survival, signals => signals.Publish(new ShowUserInfoViewSignal(UserInfoWindowModel.CreateFrom(
            new pUser { Id = 7, Nickname = "Somebody", Stats = new pUserStats { BlocksPut = 1234, BlocksMined = 987, SecondsPlayed = 86_400 } },
            FriendshipStatus.None),
            UserInfoShowSource.Chat, UserInfoTeleportButtonStatus.Enabled))),
        ("Profile", GameType.Survival, signals => signals.Publish(new ShowPlayerProfileSignal(true))),
        ("ProfileStats", GameType.Survival, signals =>
        {
            signals.Publish(new ShowPlayerProfileSignal(true));
            Run(20);
            Click("StatsButton");
        }),
        ("Death", GameType.Survival, signals => signals.Publish(new ShowDeathViewSignal("You fell from a high place", "12 : -4", RespawnSettings.All))),
        ("Minimap", GameType.Creative, signals =>
        {
            signals.Publish(new ShowMinimapSignal());
            var picture = UiRoot.Active!.SceneObject.GetComponentsInChildren<TextureWidget>().First(widget => widget.Name == "MapTexture");
            // The map picture is made over many frames, so this waits until it is there. After
            // 5000 frames it gives up and the window is captured as it is.
            for (var i = 0; i < 5000 && picture.MainTexture == null; i++)
                Run(1);
        }),
        ("Rent", GameType.Creative, signals =>
        {
            signals.Publish(new ShowRentChunkSignal());
            Run(20);
        }),
        ("RentPeriod", GameType.Creative, signals => signals.Publish(new ShowRentPeriodSelectionSignal([new Vector2i(1, 1)], 20))),
        ("RentDone", GameType.Creative, signals =>
        {
            signals.Publish(new ShowRentPeriodSelectionSignal([new Vector2i(1, 1), new Vector2i(0, 1)], 40));
            // Lets the period window appear before its button is clicked.
            Run(10);
            Click("PositiveButton");
            // The confirmed rent goes to the server and back; the rent window is opened again only
            // after this time, to show the result.
            Run(60);
            signals.Publish(new ShowRentChunkSignal());
        }),
        ("RentList", GameType.Creative, signals => signals.Publish(new ShowChunkListSignal())),
    ];

    [ShowcasePage("game-windows")]
    public static void All(Stage stage)
    {
        // Null when the variable is not set, and then all windows are shown. Names must match an
        // entry exactly, case and spaces included: `Shop, Fest` chooses only Shop.
        var chosen = Environment.GetEnvironmentVariable("WINDOWS")?.Split(',');
        var folder = Directory.CreateDirectory(Environment.GetEnvironmentVariable("OUT") ?? ".").FullName;
        // A new folder for each run keeps preferences and worlds of earlier runs out of the
        // pictures. It is deleted at the end.
        var data = Directory.CreateTempSubdirectory("voxmoor").FullName;
        // The game brings its own scenes, so the camera of the stage is removed before they open.
        stage.Camera.SceneObject.Destroy();
        // Read before StartGame, which replaces the preference store with an empty one; the signal
        // below then carries the language over into the new store's session.
        var language = Prefs.Account.CurrentLanguage.Value;
        var server = _server = StartGame(data);
        var signals = AppInstaller.Main!.Container.Resolve<MySignals>();
        signals.Publish(new ChangeLanguageSignal(language));
        var stack = AppInstaller.Main.Container.Resolve<IViewStack>();
        foreach (var (name, show) in Windows.Where(window => chosen == null || chosen.Contains(window.Name)))
            TakePicture(name, show);
        // Grouping keeps the table's order of first appearance and enters each game once.
        // WINDOWS=Rent,Armor still visits Survival before Creative, and without a chosen map
        // window no game is started.
        foreach (var game in MapWindows.Where(window => chosen == null || chosen.Contains(window.Name)).GroupBy(window => window.Game))
        {
            // A visible HUD means that an earlier group's game is still running. It is left with a
            // signal that carries the next game's type; only from the menu is StartGameSignal
            // used.
            if (IsShown("HUD"))
            {
                // The map's last pictures are taken.
                signals.Publish(new LeaveMapSignal(game.Key));
                // The old HUD has to vanish first, or the wait below would take it for the new one
                // and end at once.
                for (var i = 0; i < 20_000 && IsShown("HUD"); i++)
                    Run(1);
            }
            else
            {
                signals.Publish(new StartGameSignal(game.Key));
            }

            // The limit of 20,000 frames keeps a game that does not start from blocking the run
            // forever; the pictures are then taken of whatever is on screen.
            for (var i = 0; i < 20_000 && !IsShown("HUD"); i++)
                Run(1);
            Run(40);
            // Takes the game without any window, for example Survival.png, even if WINDOWS does
            // not name it.
            TakePicture($"{game.Key}", _ => { });
            foreach (var (name, _, show) in game)
                TakePicture(name, show);
        }

        // Disposal runs on the thread pool, so that waiting here cannot block a continuation meant
        // for this thread. It must end before the folder is deleted, because the server keeps its
        // data in there.
        Task.Run(async () => await server.DisposeAsync()).Wait();
        Directory.Delete(data, true);
        // Ends the process here, so control does not return to the stage, whose camera is gone.
        Environment.Exit(0);

        void TakePicture(string name, Action<MySignals> show)
        {
            try
            {
                // A failing window is printed and its picture is taken anyway; the remaining
                // windows still get their turn.
                show(signals);
            }
            catch (Exception e)
            {
                Console.WriteLine($"{name}: {e}");
            }

            // Gives the window 60 frames to load and finish its opening before the capture.
            Run(60);
            File.WriteAllBytes(Path.Combine(folder, $"{name}.png"), Screen.Capture().EncodePng());
            // Closes views from the top down until the main menu or the game view is on top, or
            // nothing is left. An entry may have opened several windows, and the next one needs a
            // clean start.
            while (stack.VisibleViews().LastOrDefault() is { } top && top.GetType().Name is not ("MainMenuView" or "GameView"))
            {
                stack.Close(top);
                Run(5);
            }
        }
    }

    /// <summary>The player sits on a tame animal that carries things.</summary>
    private static void ShowAnimal(MySignals signals, pMapEntityType type, SurvivalInventoryArmorButtonType button, int equipment)
    {
        OnServer((room, player) =>
        {
            // The horse entry leaves the player mounted, so the player gets off before the next
            // animal is made.
            room.Riding.Dismount(player);
            // The first two of the 17 sample stacks are replaced below: slot 0 gets item 329 and
            // slot 1 the given equipment. The others stay as the animal's load.
            var things = GameWindowPages.Things(17);
            (things.ItemStacks[0], things.ItemStacks[1]) = (GameWindowPages.Stack(329, 1), GameWindowPages.Stack(equipment, 1));
            // The animal belongs to the player and stands at the player's place.
            var animal = Mob.Of(room, new pMapEntity
            {
                Type = type,
                Position = player.Place.ToMessage(),
                OwnerId = player.Id,
                Health = 20,
                Inventory = things
            })!;
            // The animal is part of the room before the player is put on it.
            room.Life.Add(animal);
            room.Riding.Change(player, animal);
        });
        // Published after OnServer has waited, so the client has had time to learn about the ride
        // before the window opens.
        signals.Publish(new ShowArmorViewSignal(button));
    }

    /// <summary>
    /// Changes the server's room from a window entry. The change is posted to the server's loop, so
    /// it runs there and not on the calling thread, and an exception in it does not reach
    /// TakePicture.
    /// </summary>
    private static void OnServer(Action<Room, Player> change)
    {
        _server!.Realm.Loop.Post(() =>
        {
            // Looks only for the Survival room, so entries that call this must belong to that
            // game. The first player in the room is the one changed.
            var room = _server.Realm.Rooms.Find(RoomKind.Survival)!;
            change(room, room.Players.Values.First());
        });
        // The news need time, not pictures.
        for (var i = 0; i < 10; i++)
        {
            // Each round is one frame and a pause, so ten rounds give the server about 0.6 seconds
            // to run the change and the client ten frames to receive it.
            Run(1);
            Thread.Sleep(60);
        }
    }

    /// <summary>
    /// The order matters: storage first, then preferences, then the server and its settings, and
    /// the first scene last, since the game reads all of them when it starts.
    /// </summary>
    private static LocalGameServer StartGame(string folder)
    {
        DeviceInfo.PersistentDataPath = folder;
        // From here on preferences go to the temporary folder, so the writes below do not touch
        // those of the stage.
        Preferences.Store = new PreferencesInFiles(folder, SecretPrefs.IsSecret);
        Prefs.TermsOfServiceAccepted.Value = true;
        // Windows are looked at here, not the land behind them.
        Prefs.ChunkletLookRadius.Value = 1;
        // Blocks until the server runs, on the thread pool for the same reason as its disposal.
        // The fixed date and the missing mobs keep pictures alike from run to run.
        var server = Task.Run(() =>
            LocalGameServer.StartAsync(new LocalServerOptions { DataFolder = Path.Combine(folder, "server"), HasMobs = false, Date = new(2026, 6, 1) })).Result;
        // The client takes its settings from the file the server offers, before the first scene
        // can use them.
        SettingsFile.Parse(server.ClientSettings, server.ClientSettingsPath).Apply();
        EntryPoint.LogsToConsole = true;
        EntryPoint.OpenFirstScene();
        // The menu counts as ready when its view is in a scene; 60 more frames let it settle.
        for (var i = 0; i < 20_000 && !IsShown("MainMenuView"); i++)
            Run(1);
        Run(60);
        return server;
    }

    /// <summary>
    /// Advances the game by whole frames. The short sleep leaves time to the threads of the server,
    /// so Run(60) lasts at least about 60 milliseconds.
    /// </summary>
    private static void Run(int frames)
    {
        for (var i = 0; i < frames; i++)
        {
            GameLoop.Step();
            Thread.Sleep(1);
        }
    }

    /// <summary>
    /// Clicks the first button of that name and throws if there is none. It does not check whether
    /// the button is active.
    /// </summary>
    private static void Click(string name) => Clickable().First(button => button.Name == name).SimulateClick();

    /// <summary>
    /// Searches the active UI root anew on each call, so buttons made since the last click are
    /// found.
    /// </summary>
    private static IEnumerable<UIButtonAdv> Clickable() => UiRoot.Active!.SceneObject.GetComponentsInChildren<UIButtonAdv>();

    /// <summary>
    /// True as soon as any object in any scene root has the name. It looks at existence only, not
    /// at whether the object is active.
    /// </summary>
    private static bool IsShown(string name) =>
        SceneRoots.All.Any(root => root.GetComponentsInChildren<Transform>().Exists(transform => transform.Name == name));
}

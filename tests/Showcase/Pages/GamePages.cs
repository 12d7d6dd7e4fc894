using System.Numerics;
using GameEngine.Graphics;
using GameEngine.Input;
using GameEngine.Loop;
using GameEngine.Platform;
using GameEngine.Scene;
using GameEngine.Ui;
using Voxmoor;
using Voxmoor.Config;
using Voxmoor.DI;
using Voxmoor.LocalServer;
using Voxmoor.Model.Persistence;
using Voxmoor.Enums;
using Voxmoor.Model.Core;
using Voxmoor.Module.Achievements.Model;
using Voxmoor.Protocol;
using Voxmoor.Signals.Achievements.Navigation;
using Voxmoor.Signals.Account.Navigation;
using Voxmoor.Signals.DailyQuests.Navigation;
using Voxmoor.Signals.KnowledgeBase.Navigation;
using Voxmoor.Signals.Fest.Navigation;
using Voxmoor.Signals.RentChunk.Navigation;
using Voxmoor.Tools.Map;
using Voxmoor.Signals.Sales.Navigation;
using Voxmoor.Service.Tools;
using Voxmoor.Tools;
using Voxmoor.Tools.UiExtensions;
using Voxmoor.View.MainMenu.MainMenuView;
using Zorv.Signal;
using Zorv.View;

namespace Showcase.Pages;

/// <summary>
/// Windows as the running game shows them, over a local server. `WINDOWS=Shop,Fest` chooses some, `OUT` is the folder for their
/// pictures.
/// </summary>
internal static class GamePages
{
    private static readonly (string Name, Action<MySignals> Show)[] Windows =
    [
        ("Menu", _ => { }),
        ("MenuLanguages", _ => Click("LanguageDropDown")),
        ("MenuInChinese", signals => signals.Publish(new ChangeLanguageSignal("zh"))),
        ("MenuInGerman", signals => signals.Publish(new ChangeLanguageSignal("de"))),
        ("MenuFest", signals =>
        {
            signals.Publish(new ChangeLanguageSignal("en"));
            var fest = new Voxmoor.Module.Fest.Fest(AppInstaller.Main!.Container.Resolve<IToolsService>());
            fest.Update(new pFest { Name = "Night of lanterns", Info = "Pumpkins in the world are worth coupons.", Type = pFestType.Halloween, TimeLeft = 3_600_000 });
            signals.Publish(new FestUpdatedSignal(null, fest));
            Run(5);
            Click("InfoButton");
            var menu = AppInstaller.Main.Container.Resolve<IMainMenuView>();
            menu.SetClansNotificationActive(true);
            menu.EnableDailyQuestsAvailableBadge(true);
        }),
        ("MenuPointedAt", _ => InputQueue.MoveMouse(new Vector2(Screen.Size.X / 2f, Screen.Size.Y / 2f))),
        ("Shop", signals => signals.Publish(new ShowShopSignal())),
        ("ShopColumn", signals =>
        {
            signals.Publish(new ShowShopSignal());
            Run(40);
            Click("MenuButton");
        }),
        ("ShopBlocks", signals =>
        {
            signals.Publish(new ShowShopSignal());
            Run(40);
            Clickable().Where(button => button.Name == "Button").ElementAt(5).SimulateClick();
        }),
        ("ShopSearch", signals =>
        {
            signals.Publish(new ShowShopSignal());
            Run(40);
            Clickable().Where(button => button.Name == "Button").ElementAt(2).SimulateClick();
            Run(20);
            var input = UiRoot.Active!.SceneObject.GetComponentsInChildren<UIInputAdvanced>().First(field => field.Name == "SearchInput");
            input.Value = "st";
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

    /// <summary>Windows that need a map, with the game that has it.</summary>
    private static readonly (string Name, GameType Game, Action<MySignals> Show)[] MapWindows =
    [
        ("Quests", GameType.Survival, signals => signals.Publish(new ShowDailyQuestsSignal(true))),
        ("Achievements", GameType.Survival, signals => signals.Publish(new ShowAchievementViewSignal())),
        ("Bosses", GameType.Survival, signals => signals.Publish(new ShowAchievementViewSignal("bee_queen", null, AchievementsType.Bosses))),
        ("AchievementDetails", GameType.Survival, signals =>
        {
            signals.Publish(new ShowAchievementViewSignal());
            Run(30);
            Clickable().First(button => button.Name == "Ground").SimulateClick();
        }),
        ("Reward", GameType.Survival, signals => signals.Publish(new ShowClaimRewardDialogSignal("wheat"))),
        ("Rent", GameType.Creative, signals =>
        {
            signals.Publish(new ShowRentChunkSignal());
            Run(20);
        }),
        ("RentPeriod", GameType.Creative, signals => signals.Publish(new ShowRentPeriodSelectionSignal([new Vector2i(1, 1)], 20))),
        ("RentDone", GameType.Creative, signals =>
        {
            signals.Publish(new ShowRentPeriodSelectionSignal([new Vector2i(1, 1), new Vector2i(0, 1)], 40));
            Run(10);
            Click("PositiveButton");
            Run(60);
            signals.Publish(new ShowRentChunkSignal());
        }),
        ("RentList", GameType.Creative, signals => signals.Publish(new ShowChunkListSignal())),
    ];

    [ShowcasePage("game-windows")]
    private static void All(Stage stage)
    {
        var chosen = Environment.GetEnvironmentVariable("WINDOWS")?.Split(',');
        var folder = Directory.CreateDirectory(Environment.GetEnvironmentVariable("OUT") ?? ".").FullName;
        var data = Directory.CreateTempSubdirectory("voxmoor").FullName;
        stage.Camera.SceneObject.Destroy();
        var server = StartGame(data);
        var signals = AppInstaller.Main!.Container.Resolve<MySignals>();
        var stack = AppInstaller.Main.Container.Resolve<IViewStack>();
        foreach (var (name, show) in Windows.Where(window => chosen == null || chosen.Contains(window.Name)))
            TakePicture(name, show);
        foreach (var game in MapWindows.Where(window => chosen == null || chosen.Contains(window.Name)).GroupBy(window => window.Game))
        {
            signals.Publish(new StartGameSignal(game.Key));
            for (var i = 0; i < 20_000 && !IsShown("HUD"); i++)
                Run(1);
            Run(40);
            TakePicture($"{game.Key}", _ => { });
            foreach (var (name, _, show) in game)
                TakePicture(name, show);
        }

        Task.Run(async () => await server.DisposeAsync()).Wait();
        Directory.Delete(data, true);
        Environment.Exit(0);

        void TakePicture(string name, Action<MySignals> show)
        {
            try
            {
                show(signals);
            }
            catch (Exception e)
            {
                Console.WriteLine($"{name}: {e}");
            }

            Run(60);
            File.WriteAllBytes(Path.Combine(folder, $"{name}.png"), Screen.Capture().EncodePng());
            while (stack.VisibleViews().LastOrDefault() is { } top && top.GetType().Name is not ("MainMenuView" or "GameView"))
            {
                stack.Close(top);
                Run(5);
            }
        }
    }

    private static LocalGameServer StartGame(string folder)
    {
        DeviceInfo.PersistentDataPath = folder;
        Preferences.Store = new PreferencesInFiles(folder, SecretPrefs.IsSecret);
        Prefs.TermsOfServiceAccepted.Value = true;
        var server = Task.Run(() => LocalGameServer.StartAsync(new LocalServerOptions { DataFolder = Path.Combine(folder, "server"), HasMobs = false })).Result;
        DeploymentSettings.GameServerOverride = new Couple<string, int>(server.Host, server.Port);
        DeploymentSettings.TrustedRootFile = server.RootCertificatePath;
        EntryPoint.LogsToConsole = true;
        EntryPoint.OpenFirstScene();
        for (var i = 0; i < 20_000 && !IsShown("MainMenuView"); i++)
            Run(1);
        Run(60);
        return server;
    }

    private static void Run(int frames)
    {
        for (var i = 0; i < frames; i++)
        {
            GameLoop.Step();
            Thread.Sleep(1);
        }
    }

    private static void Click(string name) => Clickable().First(button => button.Name == name).SimulateClick();

    private static IEnumerable<UIButtonAdv> Clickable() => UiRoot.Active!.SceneObject.GetComponentsInChildren<UIButtonAdv>();

    private static bool IsShown(string name) => SceneRoots.All.Any(root => root.GetComponentsInChildren<Transform>().Exists(transform => transform.Name == name));
}

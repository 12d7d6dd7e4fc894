/*
 * Runs whole games against a local server and checks that what its configuration says shows up in
 * menus, notices, settings and counts. Most tests write a configuration with HandOut into the
 * server's folder, start a WholeGame on the same folder, drive it with the robot and wait with
 * Until for the effect. The file has to be written before the game starts, because the first
 * download happens on the way to the menu. The temporary folder is the state that starts within
 * one test share: settings, the kept download and the server's files live in it.
 */
using System.Xml.Linq;
using GameEngine.Input;
using GameEngine.Loop;
using GameEngine.Scene;
using GameEngine.Ui.Widgets;
using Voxmoor.Enums;
using Voxmoor.LocalServer.Web;
using Voxmoor.Model.Options;
using Voxmoor.Model.Persistence;
using Voxmoor.Model.View.GameConfiguration;
using Voxmoor.Protocol;
using Voxmoor.Service;
using Voxmoor.Service.Configuration;
using Voxmoor.Service.Network;
using Voxmoor.Tools;
using Voxmoor.Tools.Performance;
using Xunit;
using Tasks = Voxmoor.Core.Tasks.Tasks;

namespace Voxmoor.Tests.Program;

/// <summary>What the local server hands out reaches the player.</summary>
public sealed class ConfigurationTests : IDisposable
{
    /// <summary>
    /// A single playable mode that names room 2 and server 1, so it is of use only together with a
    /// server element of id 1.
    /// </summary>
    private const string Mode = """<mode id="1" type="Survival" roomId="2" serverId="1"/>""";
    /// <summary>
    /// Left open on purpose: a user appends further attributes or the closing bracket. Repair and
    /// Update finish it into whole elements, and one test below leaves it unfinished to get XML
    /// that cannot be parsed.
    /// </summary>
    private const string Server = """<server id="1" address="localhost" port="1" """;
    private const string Repair = $"{Server}><maintenance enabled=\"true\"/></server>";
    private const string Update = $"{Server} criticalVersion=\"999\"/>";

    /// <summary>
    /// xUnit creates a new instance for each test case, so no case sees files of another, while
    /// several games within one test do see the same folder.
    /// </summary>
    private readonly string _folder = Directory.CreateTempSubdirectory("voxmoor").FullName;

    /// <summary>
    /// Runs after the test method has returned, when the games declared with using are already
    /// closed and no longer write here.
    /// </summary>
    public void Dispose() => Directory.Delete(_folder, true);

    [Fact]
    public void TheSeasonOfTheDateIsDownloadedAndKeptButNotForOtherServers()
    {
        using (var game = new WholeGame(_folder, arguments: ["--date", "2026-10-31"]))
        {
            game.Until(() => Sight.Find("MainMenuView/TopDecoration/Picture").Any(Shows), "the garland");
            Assert.Equal(GameConfigurationOrigin.Downloaded, ConfigurationOf(game).GameConfigurationOrigin);
            game.Until(() => Prefs.TexturePack.Value == TexturePack.Halloween, "the season's blocks");
        }

        // The second start finds Halloween kept from the first one in the same folder. Reaching
        // Christmas proves that a kept season does not block a newer one.
        using (var game = new WholeGame(_folder, arguments: ["--date", "2026-12-24"]))
            game.Until(() => ConfigurationOf(game).SeasonalResourcesName == "Christmas", "the next season");

        // No date is given and the server is stopped, so Christmas can only come from what the
        // previous start stored.
        using (var game = new WholeGame(_folder))
        {
            // The pattern names log lines this test provokes itself; losing the server is
            // reported, and that must not count as a failure.
            game.Expect("Failed to SendData|onnect");
            game.StopServer();
            game.Until(() => game.Reads("No connection"), "the message");
            Assert.Equal("Christmas", ConfigurationOf(game).SeasonalResourcesName);
        }

        // With this setting the game uses the configuration from its assets, although the folder
        // still holds the downloaded one. The texture pack must then fall back to Classic instead
        // of staying with the season's.
        File.WriteAllText(Path.Combine(_folder, "my.ini"), "ConfigurationServer =");
        using (var game = new WholeGame(_folder, arguments: ["--settings", Path.Combine(_folder, "my.ini")]))
        {
            game.ToMenu();
            Assert.Equal(GameConfigurationOrigin.Assets, ConfigurationOf(game).GameConfigurationOrigin);
            Assert.Equal(TexturePack.Classic, Prefs.TexturePack.Value);
        }

        static bool Shows(SceneObject picture) => picture.GetComponent<TextureWidget>()!.MainTexture is not null;
    }

    [Theory]
    [InlineData(Repair, "Under repair", "VisitForumButton", "/forum")]
    [InlineData(Repair, "Under repair", "GotItButton", null)]
    [InlineData(Update, "Update needed", "LaterButton", null)]
    public void ANoticeIsToldAndTheMenuFollows(string server, string message, string button, string? page)
    {
        HandOut($"<configuration>{Mode}{server}</configuration>");
        var settings = Path.Combine(_folder, "my.ini");
        // A null page stands for a game without a forum address. The same notice then offers
        // GotItButton, and no link may be opened.
        File.WriteAllText(settings, page == null ? "Forum =" : "");
        using var game = new WholeGame(_folder, arguments: ["--settings", settings]);
        game.Until(() => game.Reads(message), message);
        game.Robot.Click(button);
        game.ToMenu();
        // Nothing lies over it.
        game.ClickText("Options");
        // SingleOrDefault gives null when no link was opened and throws when there were several,
        // so this also checks that one click opens one page at most.
        Assert.Equal(page == null ? null : game.Server.PagesAddress + page, game.OpenedLinks.SingleOrDefault());
    }

    /// <summary>The start goes by the last download, and the fresh one knows better.</summary>
    [Theory]
    [InlineData(Repair, "Under repair", null)]
    [InlineData(Update, "Update needed", "LaterButton")]
    public void ANoticeThatIsOutOfDateHoldsUpNoSession(string server, string message, string? button)
    {
        HandOut($"<configuration>{Mode}{server}</configuration>");
        using var game = new WholeGame(_folder);
        game.Until(() => game.Reads(message), message);
        // Without this file the server no longer hands out the notice, so the next download
        // differs from the one the game started with.
        File.Delete(Path.Combine(_folder, "server", ServedConfiguration.FileName));
        var service = game.Get<IGameConfigurationService>();
        service.DownloadConfiguration();
        // A property pattern does not match null, so the wait also covers the time in which no
        // server entry is known.
        game.Until(() => service.Server is { UpdateUrgency: ClientUpdateUrgency.None, ServerMaintenance.Enabled: false }, "the fresh configuration");
        // The repair notice gets no click: the menu has to be reached without one once the fresh
        // configuration is there. The update notice is still dismissed by hand.
        if (button != null)
            game.Robot.Click(button);
        game.ToMenu();
        game.Until(() => game.Get<IApplicationStateManager>().IsLoggedIn, "the login");
    }

    [Fact]
    public void ARecommendedUpdateIsOfferedBeforeAGameAndCanWait()
    {
        HandOut($"<configuration>{Mode}{Server} recommendedVersion=\"999\"/></configuration>");
        using var game = new WholeGame(_folder);
        // Unlike the critical version in the other tests, a recommended one is waited for only
        // after a card is chosen.
        game.Choose(MenuCard.Survival);
        game.Until(() => game.Reads("New version"), "the notice");
        game.Robot.Click("LaterButton");
        game.Until(() => SharedMapContext.Instance is not null, "the map");
    }

    [Fact]
    public void ARequiredUpdateLeadsToTheStoreAndEndsTheGame()
    {
        HandOut($"<configuration>{Mode}{Server} criticalVersion=\"999\"/></configuration>");
        using var game = new WholeGame(_folder);
        game.Robot.Click("UpdateButton");
        game.Until(() => Application.QuitRequested, "the end");
        // Assert.Single demands exactly one opened link. Only its beginning is compared, so the
        // details that follow may vary.
        Assert.StartsWith($"{game.Server.PagesAddress}/store/details", Assert.Single(game.OpenedLinks));
    }

    /// <summary>A group opens with cards of its own, and the others are made anew on the way back.</summary>
    [Fact]
    public void NewCardsTellHowManyPlayAfterANewConfigurationToo()
    {
        // Modes 1 and 3 both point to room 2. One player there must therefore show as 1 on the
        // Survival card and on the card inside the group.
        HandOut($"""
            <configuration>{Mode}
            <mode id="2" type="MiniGames"><mode id="3" type="CreativeRentable" roomId="2" serverId="1"/></mode>{Server}/></configuration>
            """);
        using var game = new WholeGame(_folder);
        game.ToMenu();
        // A second client joins room 2 and stays until the end of the test; it is the one player
        // that the counts below are about.
        var other = game.Meanwhile(async () =>
        {
            var client = await RawClient.LogInAsync(game.Server, "other");
            await client.JoinAsync(2);
            return client;
        });
        var service = game.Get<IGameConfigurationService>();
        // The configuration is replaced before the rooms are asked for, so the count has to arrive
        // at the new mode objects and not at those the menu was first built from.
        Renew();
        game.Get<IProcessActionService>().ListRoomsRequestAction(pRoomListType.SharedRooms);
        game.Until(() => service.GetModeById(1)!.PlayersCount == 1, "the count");
        game.Robot.Click("List/Container/1");
        game.Until(() => game.Reads("Rent land") && game.Reads("1"), "the group's count");
        // Replaced again while the group is open, and this time without another request for rooms.
        // The cards made on the way back must show the count known from before.
        Renew();
        game.Robot.Click("BackButton");
        game.Until(() => game.Reads("Gather") && game.Reads("1"), "the count of before");
        game.Meanwhile(async () => await other.DisposeAsync());

        void Renew()
        {
            // The old object is remembered before the download starts; a different reference then
            // shows that the new configuration has taken its place.
            var before = service.Configuration;
            Constants.CachedGameConfig.Delete();
            service.DownloadConfiguration();
            game.Until(() => service.Configuration != before, "the new configuration");
        }
    }

    [Fact]
    public void TextsOverridesAndTheProfilerAreDelivered()
    {
        var configuration = ServedConfiguration.BuiltIn();
        // The same word for twelve languages, so the button can be found whichever of them the
        // game runs in.
        var texts = "en uk de es fr zh sv ja ko it pt ru".Split(' ').Select(code => new XElement("translate", new XAttribute("language", code), "Stay"));
        configuration.Element("server")!.Add(
            new XElement("dynamicLocalization", new XElement("localization", new XAttribute("term", "Windows/Cancel"), texts)));
        // The base value is 3 and the override says 9. The assertion below expects 9, which shows
        // that the override was applied.
        configuration.Element("optionsSettings")!.Add(XElement.Parse(
            """<minFogDistanceInMeters value="3"><settingOverride BN="164">9</settingOverride></minFogDistanceInMeters>"""));
        configuration.Add(XElement.Parse("""<profiler enabled="true" slowFrameDurationMillis="500"/>"""));
        HandOut(configuration.ToString());

        using var game = new WholeGame(_folder);
        game.Expect("SLOW|ANR");
        game.ToMenu();
        // Escape in the main menu brings up a question whose cancel button carries the delivered
        // text.
        game.Robot.Press(Key.Escape);
        game.ClickText("Stay");
        Assert.Equal(9, ConfigurationOf(game).GlobalSettings.MinFogDistanceInMeters.Value);

        // Lines up to here are skipped below, so a slow frame during the start cannot pass for the
        // one provoked next.
        var lines = game.Lines.Count;
        // Blocks the main thread for 600 ms, longer than the 500 ms the configuration sets as the
        // limit for a slow frame.
        Tasks.Root.ExecInMain(static () => Thread.Sleep(600));
        game.Until(() =>
        {
            lock (game.Lines)
                return game.Lines.Skip(lines).Any(line => line.Text.Contains("SLOW"));
        }, "the profiler's line");
        // The profiler is switched through a static method, so it is turned off again before other
        // tests run in the same process.
        FrameProfiler.UpdateProfiler(false);
    }

    /// <summary>
    /// Three ways to be useless: XML that breaks off inside a tag, a mode whose server 1 is
    /// missing, and a group without modes in it.
    /// </summary>
    [Theory]
    [InlineData($"<configuration>{Mode}{Server}")]
    [InlineData($"<configuration>{Mode}</configuration>")]
    [InlineData($"<configuration><mode id=\"1\" type=\"MiniGames\" serverId=\"1\"/>{Server}/></configuration>")]
    public void AUselessConfigurationGivesWayToTheNext(string configuration)
    {
        HandOut(configuration);
        using var game = new WholeGame(_folder);
        game.Expect(@"\|\|Conf\|\||has been disabled|disabling mode");
        game.ToMenu();
        Assert.True(game.Reads("Creative"));
        // A kept copy would be read at the next start, so the useless configuration must not
        // remain in the cache.
        Assert.False(Constants.CachedGameConfig.Exists);
    }

    [Fact]
    public void ThePasswordOfTheSettingsOpensTheDebugMode()
    {
        var settings = Path.Combine(_folder, "my.ini");
        // The setting holds a digest, while the player types the word itself further down.
        // Changing one of them means changing the other.
        File.WriteAllText(settings, "DebugModeDigest = 78ea41cfad19c210be3fca3fff07863e");
        using var game = new WholeGame(_folder, arguments: ["--settings", settings]);
        game.Expect("Enter to debug mode");
        game.ToMenu();
        game.ClickText("Options");
        game.Robot.Click("GraphicsAndSound");
        game.Until(() => game.Reads("Show FPS"), "the page");
        // A busy machine may stretch a pause between two clicks, and the count begins anew.
        for (var i = 0; i < 100 && !game.Reads("Password"); i++)
        {
            // The pointer is aimed anew in each round, the button goes down only briefly, and
            // three frames pass before the loop looks for the prompt. After 100 rounds it gives
            // up, and typing below fails.
            InputQueue.MoveMouse(game.Robot.PlaceOf("EnableFPS/Icon"));
            game.Robot.Hold(0, MouseButton.Left);
            game.Robot.Frames(3);
        }

        game.Type("TextInput", "sesame");
        game.ClickText("OK");
        game.Until(() => DeviceInfo.IsDebugBuild, "the debug mode");
    }

    private static IGameConfiguration ConfigurationOf(WholeGame game) => game.Get<IGameConfigurationService>().Configuration;

    /// <summary>
    /// Creates the server's folder if it is missing and replaces an earlier configuration.
    /// CreateDirectory returns the folder as well when it already exists.
    /// </summary>
    private void HandOut(string configuration) =>
        File.WriteAllText(Path.Combine(Directory.CreateDirectory(Path.Combine(_folder, "server")).FullName, ServedConfiguration.FileName), configuration);
}

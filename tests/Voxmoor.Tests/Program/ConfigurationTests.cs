using System.Xml.Linq;
using GameEngine.Loop;
using GameEngine.Ui.Widgets;
using Voxmoor.Desktop.Tour;
using Voxmoor.Enums;
using Voxmoor.LocalServer.Web;
using Voxmoor.Model.Options;
using Voxmoor.Model.Persistence;
using Voxmoor.Model.View.GameConfiguration;
using Voxmoor.Service.Configuration;
using Voxmoor.Tools.Performance;
using Xunit;

namespace Voxmoor.Tests.Program;

/// <summary>What the local server hands out reaches the player.</summary>
public sealed class ConfigurationTests : IDisposable
{
    private const string Mode = """<mode id="1" type="Survival" roomId="2" serverId="1"/>""";
    private const string Server = """<server id="1" address="localhost" port="1" """;

    private readonly string _folder = Directory.CreateTempSubdirectory("voxmoor").FullName;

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

        using (var game = new WholeGame(_folder))
        {
            game.Expect(".");
            game.StopServer();
            game.Until(() => game.Reads("No connection"), "the message");
            Assert.Equal("Halloween", ConfigurationOf(game).SeasonalResourcesName);
        }

        File.WriteAllText(Path.Combine(_folder, "my.ini"), "ConfigurationServer =");
        using (var game = new WholeGame(_folder, arguments: ["--settings", Path.Combine(_folder, "my.ini")]))
        {
            game.ToMenu();
            Assert.Equal(GameConfigurationOrigin.Assets, ConfigurationOf(game).GameConfigurationOrigin);
            Assert.Equal(TexturePack.Classic, Prefs.TexturePack.Value);
        }

        static bool Shows(GameEngine.Scene.SceneObject picture) => picture.GetComponent<TextureWidget>()!.MainTexture is not null;
    }

    [Theory]
    [InlineData($"{Server}><maintenance enabled=\"true\"/></server>", "Under repair", "VisitForumButton", "/forum")]
    [InlineData($"{Server} criticalVersion=\"999\"/>", "Update needed", "LaterButton", null)]
    [InlineData($"{Server} recommendedVersion=\"999\"/>", "New version", "LaterButton", null)]
    public void ANoticeIsToldAndTheMenuFollows(string server, string message, string button, string? page)
    {
        HandOut($"<configuration>{Mode}{server}</configuration>");
        using var game = new WholeGame(_folder);
        game.Until(() => game.Reads(message), message);
        game.Robot.Click(button);
        game.ToMenu();
        Assert.Equal(page is null ? null : game.Server.PagesAddress + page, game.OpenedLinks.SingleOrDefault());
    }

    [Fact]
    public void ARequiredUpdateLeadsToTheStoreAndEndsTheGame()
    {
        HandOut($"<configuration>{Mode}{Server} criticalVersion=\"999\"/></configuration>");
        using var game = new WholeGame(_folder);
        game.Robot.Click("UpdateButton");
        game.Until(() => Application.QuitRequested, "the end");
        Assert.StartsWith($"{game.Server.PagesAddress}/store/details", Assert.Single(game.OpenedLinks));
    }

    [Fact]
    public void TextsOverridesAndTheProfilerAreDelivered()
    {
        var configuration = ServedConfiguration.BuiltIn();
        configuration.Element("server")!.Add(XElement.Parse(
            """<dynamicLocalization><localization term="Windows/Cancel"><translate language="en">Stay</translate></localization></dynamicLocalization>"""));
        configuration.Element("optionsSettings")!.Add(XElement.Parse(
            """<minFogDistanceInMeters value="3"><settingOverride BN="164">9</settingOverride></minFogDistanceInMeters>"""));
        configuration.Add(XElement.Parse("""<profiler enabled="true" slowFrameDurationMillis="100" anrFrameDurationMillis="600000"/>"""));
        HandOut(configuration.ToString());

        using var game = new WholeGame(_folder);
        game.ToMenu();
        game.Robot.Press(GameEngine.Input.Key.Escape);
        game.ClickText("Stay");
        Assert.Equal(9, ConfigurationOf(game).GlobalSettings.MinFogDistanceInMeters.Value);
        Assert.True(FrameProfiler.ProfilerEnabled);
        FrameProfiler.UpdateProfiler(false);
    }

    [Theory]
    [InlineData($"<configuration>{Mode}{Server}")]
    [InlineData($"<configuration>{Mode}</configuration>")]
    [InlineData($"<configuration><mode id=\"1\" type=\"MiniGames\" serverId=\"1\"/>{Server}/></configuration>")]
    public void AUselessConfigurationGivesWayToTheNext(string configuration)
    {
        HandOut(configuration);
        using var game = new WholeGame(_folder);
        game.Expect(@"\|\|Conf\|\|");
        game.ToMenu();
        Assert.True(game.Reads("Creative"));
        Assert.False(Constants.CachedGameConfig.Exists);
    }

    private static IGameConfiguration ConfigurationOf(WholeGame game) => game.Get<IGameConfigurationService>().Configuration;

    private void HandOut(string configuration) =>
        File.WriteAllText(Path.Combine(Directory.CreateDirectory(Path.Combine(_folder, "server")).FullName, ServedConfiguration.FileName), configuration);
}

/*
 * Follows links, reports and the map picture from a click to the place where they arrive. Opened
 * links are compared with the server's page addresses, reports are read as text files from the
 * server's data folder, and the picture is looked for among the widgets on the screen. ReportOf
 * serves the tests that send a report: it waits for a file of the wanted type and returns its
 * text.
 */
using GameEngine.Input;
using GameEngine.Platform;
using GameEngine.Scene;
using GameEngine.Ui.Widgets;
using Voxmoor.LocalServer.Terrain;
using Voxmoor.LocalServer.Web;
using Voxmoor.Tools;
using Xunit;

namespace Voxmoor.Tests.Program;

/// <summary>Links, problem reports and pictures: all of them lead to the local server's web side.</summary>
public sealed class HelpTests
{
    [Fact]
    public void TheTermsCanBeReadBeforeTheyAreAcceptedAndAMissingBrowserIsTold()
    {
        using var game = new WholeGame(acceptsTerms: false);
        game.ClickText("Terms of service");
        Assert.Equal([game.Server.PagesAddress + Pages.Terms], game.OpenedLinks);

        // An opener that returns false plays the missing browser. The client must then show the
        // address as text, for the player to read.
        Links.Opener = static _ => false;
        game.ClickText("Privacy");
        game.Until(() => game.Reads(game.Server.PagesAddress + Pages.Privacy), "the address");
        game.ClickText("OK");
        game.ClickText("Accept");
        game.ToMenu();
    }

    [Fact]
    public void AWrittenReportAndAnAutomaticOneArrive()
    {
        using var game = new WholeGame();
        game.ToMenu();
        game.Robot.Click("QuestionMarkButton");
        game.ClickText("Report a problem");
        game.Type("MessageInput", "The sheep are square");
        game.Robot.Click("PositiveButton");
        game.ClickText("Contact support");
        Assert.Equal([game.Server.PagesAddress + Pages.Help], game.OpenedLinks);

        var report = ReportOf(game, "manual");
        Assert.Contains("message: The sheep are square", report);
        Assert.Contains("Build: 164, revision", report);
        Assert.Contains("IP = 127.0.0.1", report);
        Assert.Contains("StartApplication", report);
        // The report carries the build, the address and the log, but the device id must not be in
        // it.
        Assert.DoesNotContain(game.Get<IDeviceIdProvider>().DeviceId, report);

        game.Expect("A wheel fell off");
        // Logging the error is enough to send a report. No window is used, and the file is of type
        // auto, not manual.
        Zorv.Log.Error("A wheel fell off");
        Assert.Contains("message:  Error: A wheel fell off", ReportOf(game, "auto"));
    }

    [Fact]
    public void AReportOfAPlaceArrives()
    {
        using var game = new WholeGame();
        game.Enter(MenuCard.Creative);
        game.Robot.Look(0, -2000);
        game.Robot.Press(Key.Escape);
        game.ClickText("Report a place");
        game.Until(() => game.Reads("a block of the place"), "the hint");
        // The look was turned down before the menu opened, so the right button has ground to point
        // at when the hint asks for a block.
        game.Robot.Hold(0, MouseButton.Right);
        game.Robot.Click("PositiveButton");
        Assert.Contains("message: Chunk: ", ReportOf(game, "manual"));
    }

    [Fact]
    public void TheMinimapGetsItsPictureFromTheServer()
    {
        using var game = new WholeGame();
        game.Enter(MenuCard.Creative);
        game.Robot.Press(Key.Escape);
        game.Robot.Click("MapButton");
        // A widget counts only with the right name, the right width and a place on the screen, so
        // a picture that is loaded but not drawn does not end the wait.
        game.Until(() => SceneRoots.All.SelectMany(root => root.GetComponentsInChildren<TextureWidget>())
            .Any(picture => picture.MainTexture is { Name: "Creative", Width: MapPicture.Size } && Sight.IsDrawn(picture)), "the land from above");
    }

    private static string ReportOf(WholeGame game, string type)
    {
        // Makes the folder if it is not there yet, since GetFiles would throw on a missing one
        // while no report has come.
        var folder = Directory.CreateDirectory(Path.Combine(game.Server.Realm.Options.DataFolder, ReportInbox.FolderName));
        game.Until(() => folder.GetFiles($"*-{type}.txt").Length > 0, $"the {type} report");
        // Takes the first match, which is clear as long as a test makes one report of a type.
        return File.ReadAllText(folder.GetFiles($"*-{type}.txt")[0].FullName);
    }
}

using Voxmoor.Protocol;
using Xunit;
using Zorv.Signal;
using Type = Voxmoor.Protocol.pMessage.Types.Type;

namespace Voxmoor.Tests.Program;

/// <summary>Whatever goes wrong ends in the game or in a message with a way on, never in a logo that stands still.</summary>
public sealed class FailureTests
{
    private const string Mode = """<mode id="1" type="Survival" roomId="2" serverId="1"/>""";
    private const string Server = """<server id="1" address="localhost" port="1" """;

    [Fact]
    public void Without_a_server_the_player_can_try_again()
    {
        using var game = new WholeGame();
        var port = game.Server.Port;
        game.StopServer();
        game.Until(() => game.Reads("No connection"), "the message");

        game.StartServer(port);
        game.Robot.Click("Buttons2/Button1");
        game.ToMenu();
    }

    [Fact]
    public void After_a_game_that_was_quit_a_missing_server_is_told_as_at_the_first_start()
    {
        using (var game = new WholeGame())
        {
            game.ToMenu();
            // Says goodbye to the server first, which takes a moment.
            game.Get<MySignals>().Publish(new AppQuitSignal());
            game.Robot.Wait(0.5);
        }

        using var next = new WholeGame();
        next.StopServer();
        next.Until(() => next.Reads("No connection"), "the message");
    }

    [Theory]
    [InlineData(Type.SetupProtocolAction, ActionError.UpdateRequired, "Update needed")]
    [InlineData(Type.SetupProtocolAction, null, "No connection")]
    [InlineData(Type.RegisterAction, ActionError.InternalServer, "Something went wrong on the server")]
    public void A_refusal_is_told(Type refused, ActionError? error, string message)
    {
        using var game = new WholeGame();
        using var server = new ServerStandIn(Path.Combine(game.Folder, "server"), request => request.Type switch
        {
            Type.SetupProtocolAction when refused != Type.SetupProtocolAction =>
                new pSetupProtocolSucceededEvent { ProtocolSettings = new pProtocolSettings() },
            Type.SetupProtocolAction when error is { } code => new pSetupProtocolFailedEvent { ErrorCode = code },
            Type.RegisterAction when error is { } code => new pRegisterFailedEvent { ErrorCode = code },
            _ => null,
        });
        game.Until(() => game.Reads(message), message);
    }

    [Theory]
    [InlineData($"<configuration>{Mode}{Server}><maintenance enabled=\"true\"/></server></configuration>", "Under repair", "GotItButton")]
    [InlineData($"<configuration>{Mode}{Server} criticalVersion=\"999\"/></configuration>", "Update needed", "LaterButton")]
    public void A_closed_server_is_told_and_the_menu_follows(string configuration, string message, string button)
    {
        using var game = new WholeGame();
        using var server = new ConfigurationStandIn(configuration);
        game.Until(() => game.Reads(message), message);
        game.Robot.Click(button);
        game.ToMenu();
    }

    [Theory]
    [InlineData($"<configuration>{Mode}{Server}")]
    [InlineData($"<configuration>{Mode}</configuration>")]
    [InlineData($"<configuration><mode id=\"1\" type=\"MiniGames\" serverId=\"1\"/>{Server}/></configuration>")]
    public void A_useless_configuration_gives_way_to_the_next(string configuration)
    {
        using var game = new WholeGame();
        using var server = new ConfigurationStandIn(configuration);
        game.ToMenu();
        Assert.True(game.Reads("Creative"));
    }

    [Fact]
    public void Damaged_files_are_no_obstacle()
    {
        var folder = Directory.CreateTempSubdirectory("voxmoor").FullName;
        File.WriteAllText(Path.Combine(folder, "preferences.json"), "{\"a\": [1,");
        File.WriteAllText(Path.Combine(folder, "secrets.json"), "\0\0\0");
        File.WriteAllText(Path.Combine(folder, "DefaultGameConfiguration.xml"), "<configu");
        using (var game = new WholeGame(folder))
            game.ToMenu();
        Directory.Delete(folder, true);
    }
}

/*
 * Ends sessions in several ways, among them a second login, a stopped server and a deleted
 * account, and checks what the player is told and what the client keeps. The tests reach the menu
 * or a map, cause the end from the server or through a client service, and wait for a text or a
 * state. What must outlast the break, or must not, is noted beforehand: a key, an account id, some
 * diamonds or a half-written chat line.
 */
using GameEngine.Input;
using GameEngine.Ui.Controls;
using Voxmoor.Controller.Entity;
using Voxmoor.Controller.Shared.Options;
using Voxmoor.Data;
using Voxmoor.Enums;
using Voxmoor.LocalServer.Play.Items;
using Voxmoor.Model.Options;
using Voxmoor.Model.Persistence;
using Voxmoor.Service;
using Voxmoor.Service.Network;
using Voxmoor.Signals.Map.Navigation;
using Voxmoor.Tools;
using Xunit;
using Zorv.Signal;

namespace Voxmoor.Tests.Program;

/// <summary>How a session ends, and what is left of the account then.</summary>
public sealed class LastWordsTests
{
    [Theory]
    [InlineData(false)]
    [InlineData(true)]
    public void ALoginElsewhereIsToldAndNotFoughtBack(bool isOnMap)
    {
        using var game = new WholeGame();
        if (isOnMap)
            game.Enter(MenuCard.Creative);
        else
            game.ToMenu();
        var device = game.Get<IDeviceIdProvider>().DeviceId;
        // No frame runs until the server has hung up: its reason and the end of the stream wait together.
        var other = WholeGame.WhileFrozen(async () =>
        {
            // The same device id makes this the same account, so the server gives up the game's
            // own session.
            var client = await RawClient.LogInAsync(game.Server, device);
            await Task.Delay(600);
            return client;
        });

        game.Until(() => game.Reads("You signed in on another device"), "the reason");
        // Gives a reconnect the time to show itself. The message must still stand after it, with
        // the session neither online nor connecting.
        game.Robot.Wait(2.5);
        Assert.True(game.Reads("You signed in on another device"));
        Assert.False(game.Get<IProcessActionService>() is { IsOnline: true } or { IsConnecting: true });
        Assert.Equal((null, ""), (SharedMapContext.Instance, Prefs.UserAuthKey.Value));

        game.ClickText("OK");
        game.Until(() => game.Get<IAccount>().IsLoggedIn, "the next login");
        game.ToMenu();
        // The other client is held open until here, so the game's next login has to succeed
        // against a connection that still exists.
        game.Meanwhile(async () => await other.DisposeAsync());
    }

    [Fact]
    public void WhenTheServerHasForgottenTheConnectionThePlayerGoesOnWithANewOne()
    {
        using var game = new WholeGame();
        game.Expect("ProtocolSetupRequired");
        game.Enter(MenuCard.Creative);
        var state = game.Get<IApplicationStateManager>();
        game.OnServer(player => player.Session.IsSetUp = false);
        // Leaving the map is awaited first, since the old map would otherwise meet part of the
        // next wait at once.
        game.Until(() => !state.IsOnMap, "the refusal");
        game.Until(() => state.IsOnMap && game.Get<IPlayerController>().Enabled && !game.Robot.Sees("SpinnerView"), "the map");
    }

    [Fact]
    public void AServerThatEndsIsToldOnTheMapAndComesBackWithWhatThePlayerHad()
    {
        using var game = new WholeGame();
        game.Expect("Failed to SendData");
        game.Enter(MenuCard.Survival);
        game.OnServer(player => player.Inventory[5] = Stacks.Make(Ids.DiamondId, 7));
        OpenChat(game);
        InputQueue.Enter("half a li");
        // Typed text is taken up by frames, so a few must run before the server stops.
        game.Robot.Frames(3);
        game.StopServer();
        game.Until(() => game.Reads("No connection"), "the message");

        // A lone brace cannot be read as JSON, so the server must fall back on its spare copy. It
        // is written while the server is down, before the new start reads the file.
        File.WriteAllText(Path.Combine(game.Folder, "server", "accounts.json"), "{");
        game.StartServer();
        game.ClickText("Reconnect");
        game.Until(() => game.Reads("Its spare copy was taken"), "the notice");
        game.Until(() => game.Get<IApplicationStateManager>().IsOnMap && game.Get<IPlayerController>().Enabled, "the map");
        Assert.Equal(7, game.Get<IPlayerController>().Inventory[5].StackSize);
        OpenChat(game);
        Assert.Equal("half a li", InputField.Selection!.Value);
    }

    [Fact]
    public void OfflineAnAccountIsNotDeletedAndThePlayerIsTold()
    {
        using var game = new WholeGame();
        game.ToMenu();
        var key = Prefs.UserAuthKey.Value;
        game.Get<IOptionsController>().ShowAndOpenClickableItem(false, Enums.View.OptionsItemType.DeleteAccount);
        game.Until(() => game.Reads("gone for good"), "the warning");
        // Closed between the warning and the Yes, so the player confirms while there is no
        // connection.
        game.Get<IProcessActionService>().CloseSession(false);
        game.ClickText("Yes");
        game.Until(() => game.Reads("your account was not deleted"), "the message");
        // The same key shows that a deletion which failed has not thrown away the stored login.
        Assert.Equal(key, Prefs.UserAuthKey.Value);
    }

    [Fact]
    public void WhoPlaysOnAsANewGuestHearsOfHisGiftAndFindsNoWordsOfTheLastOne()
    {
        using var game = new WholeGame();
        game.Enter(MenuCard.Creative);
        OpenChat(game);
        InputQueue.Enter("half a li");
        game.Robot.Frames(3);
        // Leaves the line unsent, so it could turn up as a draft in the next guest's chat.
        game.Robot.Press(Key.Escape);
        // The id is copied now because the account object stays in use: later its Id is compared
        // with this one to tell the new guest from the old.
        var (account, gone) = (game.Get<IAccount>(), game.Get<IAccount>().Id);
        game.Get<MySignals>().Publish(new LeaveMapSignal());
        game.ToMenu();
        game.Get<IOptionsController>().ShowAndOpenClickableItem(false, Enums.View.OptionsItemType.DeleteAccount);
        game.ClickText("Yes");
        game.Until(() => game.Reads("Play as a guest"), "the end of the account");
        game.Robot.Wait(1);
        game.ClickText("Play as a guest");
        game.Until(() => account.IsLoggedIn && account.Id != gone && game.Reads(LangResources.Messages.RegularBonusNotification), "the gift");
        game.Enter(MenuCard.Creative);
        OpenChat(game);
        Assert.Equal("", InputField.Selection!.Value);
    }

    [Fact]
    public void TheGuestOutlivesHisSettingsAndNoSecretIsLogged()
    {
        var folder = Directory.CreateTempSubdirectory("voxmoor").FullName;
        var ids = new List<long>();
        // Both starts share one folder. The first leaves damaged settings behind, and the second
        // must still log in as the same account.
        for (var start = 0; start < 2; start++)
        {
            string[] secrets;
            using (var game = new WholeGame(folder, arguments: ["--log", "trace"]))
            {
                // Loggers that an earlier game has made keep their level.
                Loggers.Actions.MinLevel = Zorv.Log.Level.Info;
                game.Expect("Damaged preferences|Failed to SendData");
                game.ToMenu();
                ids.Add(game.Get<IAccount>().Id);
                secrets = [game.Get<IDeviceIdProvider>().DeviceId, Prefs.UserAuthKey.Value];
                // Log lines may come from other threads, and a list must not grow while it is
                // searched.
                lock (game.Lines)
                {
                    // Proves that the login was logged at all. Without this, the search for
                    // secrets would also pass on a log that says nothing.
                    Assert.Contains(game.Lines, line => line.Text.Contains("loginCredentials"));
                    Assert.DoesNotContain(game.Lines, line => secrets.Any(line.Text.Contains));
                }
            }

            var settings = Path.Combine(folder, "preferences.json");
            Assert.DoesNotContain(secrets, File.ReadAllText(settings).Contains);
            // Breaks off inside a name, so the next start finds settings that it cannot parse.
            File.WriteAllText(settings, "{\"Integers");
        }

        Directory.Delete(folder, true);
        Assert.Equal(ids[0], ids[1]);
    }

    private static void OpenChat(WholeGame game)
    {
        // A selected input field is the sign of an open chat, so no other field may be selected
        // before, or the wait would end too early.
        game.Robot.Press(Key.T);
        game.Until(() => InputField.Selection != null, "the chat");
    }
}

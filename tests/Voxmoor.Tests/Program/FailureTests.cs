using GameEngine.Input;
using GameEngine.Loop;
using Voxmoor.Controller.Account;
using Voxmoor.Controller.Game;
using Voxmoor.Model.Options;
using Voxmoor.Model.Persistence;
using Voxmoor.Protocol;
using Voxmoor.Service;
using Voxmoor.Service.Network;
using Voxmoor.Tools;
using Xunit;
using Zorv.Signal;
using Type = Voxmoor.Protocol.pMessage.Types.Type;

namespace Voxmoor.Tests.Program;

/// <summary>Whatever goes wrong ends in the game or in a message with a way on, never in a logo that stands still.</summary>
public sealed class FailureTests
{
    [Fact]
    public void WithoutAServerThePlayerCanTryAgain()
    {
        using var game = new WholeGame();
        game.StopServer();
        game.Until(() => game.Reads("No connection"), "the message");

        // The server has to be back before the click, since Reconnect is expected to succeed at
        // the first try.
        game.StartServer();
        game.ClickText("Reconnect");
        game.ToMenu();
    }

    [Fact]
    public void AfterAGameThatWasQuitAMissingServerIsToldAsAtTheFirstStart()
    {
        using (var game = new WholeGame())
        {
            game.ToMenu();
            // Says goodbye to the server first, which takes a moment.
            game.Get<MySignals>().Publish(new AppQuitSignal());
            // Gives the goodbye time to go out before the game is closed at the end of the block.
            game.Robot.Wait(0.5);
        }

        // Runs in the same process as the game that quit, so static state left by quitting would
        // show here as a missing message.
        using var next = new WholeGame();
        next.StopServer();
        next.Until(() => next.Reads("No connection"), "the message");
    }

    /// <summary>
    /// A null error means something different for each request: the setup gets no answer, which
    /// ends in "No connection", while the login gets a success that lacks the account.
    /// </summary>
    [Theory]
    [InlineData(Type.SetupProtocolAction, ActionError.UpdateRequired, "Update needed")]
    [InlineData(Type.SetupProtocolAction, ActionError.InvalidBundle, "Update needed")]
    [InlineData(Type.SetupProtocolAction, ActionError.InternalServer, "Something went wrong on the server")]
    [InlineData(Type.LoginAction, null, "Something went wrong on the server")]
    [InlineData(Type.SetupProtocolAction, null, "No connection")]
    [InlineData(Type.RegisterAction, ActionError.InternalServer, "Something went wrong on the server")]
    [InlineData(Type.LoginAction, ActionError.BannedUser, "This account is banned")]
    public void ARefusalIsTold(Type refused, ActionError? error, string message)
    {
        using var game = new WholeGame();
        // Steps before the refused one succeed. For a refused login, the setup and the
        // registration are answered normally and only then comes the failure; for a refused
        // registration, the setup alone succeeds.
        using var server = new ServerStandIn(Path.Combine(game.Folder, "server"), request => request.Type switch
        {
            Type.SetupProtocolAction when refused != Type.SetupProtocolAction =>
                new pSetupProtocolSucceededEvent { ProtocolSettings = new pProtocolSettings() },
            Type.SetupProtocolAction when error is { } code => new pSetupProtocolFailedEvent { ErrorCode = code },
            Type.RegisterAction when refused == Type.LoginAction =>
                new pRegisterSucceededEvent { LoginCredentials = new pLoginCredentials { Type = pCredentialsType.Guest, Id = 1, AuthKey = "key" } },
            Type.RegisterAction when error is { } code => new pRegisterFailedEvent { ErrorCode = code },
            Type.LoginAction when error is { } code => new pLoginFailedEvent { ErrorCode = code },
            // An answer without an account.
            Type.LoginAction => new pLoginSucceededEvent(),
            _ => null,
        });
        game.Expect("SetupProtocolFailed|different update urgencies");
        game.Until(() => game.Reads(message), message);
        // The message alone is not enough: a spinner left over it would block the player, and a
        // connection still open or being made would mean that the game has not given up.
        Assert.False(game.Robot.Sees("SpinnerView"));
        Assert.False(game.Get<IProcessActionService>() is { IsOnline: true } or { IsConnecting: true });
    }

    /// <summary>The server takes this version no more. Every click that needs a login asks it again, and what it says stays to be read.</summary>
    [Fact]
    public void WhatNeedsALoginTellsWhyThereIsNone()
    {
        using var game = new WholeGame();
        using var server = new ServerStandIn(Path.Combine(game.Folder, "server"), static request =>
            request.Type == Type.SetupProtocolAction ? new pSetupProtocolFailedEvent { ErrorCode = ActionError.UpdateRequired } : null);
        game.Expect("different update urgencies|without connection");
        // LaterButton closes the notice of the start in the first round and the one called up by
        // the previous button in the second. The notice of the last round stays open for the check
        // below.
        foreach (var button in new[] { "KnowledgeBaseButton", "RewardedVideoButton" })
        {
            game.Robot.Click("LaterButton");
            game.ToMenu();
            game.Robot.Click(button);
            game.Until(() => game.Reads("Update needed"), "the answer to the click");
        }

        // Waits one second longer than the game waits for a login, so that running out of patience
        // would have replaced the message by now.
        game.Robot.Wait(ApplicationManager.LoginPatience.TotalSeconds + 1);
        Assert.True(game.Reads("Update needed"));
        game.Robot.Click("LaterButton");
        game.ClickText("Options");
        // Without a connection the profile cannot be opened, and the click must say so instead of
        // doing nothing.
        game.Robot.Click("UserProfile/Collider");
        game.Until(() => game.Reads("No connection"), "the reason");
    }

    /// <summary>The request for a map stays unanswered, or the player's place is missing, or the land.</summary>
    [Theory]
    [InlineData(false, false)]
    [InlineData(true, false)]
    [InlineData(true, true)]
    public void FromAMapThatDoesNotComeThePlayerCanGoBack(bool hasRoom, bool hasPlayer)
    {
        using var game = new WholeGame();
        // Pings are answered with the client's own time, so the connection stays up and only the
        // map is missing. Without hasRoom the join gets no answer, without hasPlayer the position
        // is missing, and with both no land is ever sent.
        using var server = new ServerStandIn(Path.Combine(game.Folder, "server"), request => request.Type switch
        {
            Type.SetupProtocolAction => new pSetupProtocolSucceededEvent { ProtocolSettings = new pProtocolSettings { PingIntervalSec = 5 } },
            Type.PingAction => new pPingEvent { ClientTime = request.PingAction.Time, ServerTime = request.PingAction.Time },
            Type.RegisterAction =>
                new pRegisterSucceededEvent { LoginCredentials = new pLoginCredentials { Type = pCredentialsType.Guest, Id = 1, AuthKey = "key" } },
            Type.LoginAction => new pLoginSucceededEvent
            {
                UserAccount = new pUserAccount { User = new pUser { Id = 1, Nickname = "Eve" } },
                SessionSecret = 1
            },
            Type.JoinMapAction when hasRoom => new pRoomDataEvent
            {
                Room = new pRoom { Id = request.JoinMapAction.RoomId, GameMode = pGameMode.Creative, ServerId = 1, ChunkHeight = 128 },
                Player = hasPlayer ? new pPlayer { Position = new pMapPosition { ChunkPosition = new pChunkPosition(), Y = 60 } } : null,
                MinChunk = new pChunkPosition { X = -9, Z = -9 },
                MaxChunk = new pChunkPosition { X = 9, Z = 9 },
            },
            _ => null,
        });
        game.ToMenu();
        game.Until(() => game.Get<IAccount>().IsLoggedIn, "the login");
        game.Choose(MenuCard.Creative);
        // Cancel has to be within reach while the map is still loading.
        game.ClickText("Cancel");
        // All three conditions are needed: the map is gone, the menu is there, and no progress bar
        // is left over it.
        game.Until(() => SharedMapContext.Instance == null && game.Robot.Sees("MainMenuView") && !game.Robot.Sees("ProgressBarView"), "the menu");
    }

    /// <summary>The server has forgotten the session, and refuses the first login after that.</summary>
    [Fact]
    public void AfterARefusedLoginReconnectingLeadsBackIntoTheGame()
    {
        var (logins, joins) = (0, 0);
        using var game = new WholeGame();
        using var server = new ServerStandIn(Path.Combine(game.Folder, "server"), request => request.Type switch
        {
            Type.SetupProtocolAction => new pSetupProtocolSucceededEvent { ProtocolSettings = new pProtocolSettings() },
            Type.RegisterAction =>
                new pRegisterSucceededEvent { LoginCredentials = new pLoginCredentials { Type = pCredentialsType.Guest, Id = 1, AuthKey = "key" } },
            Type.LoginAction when ++logins == 2 => new pLoginFailedEvent { ErrorCode = ActionError.InternalServer },
            Type.LoginAction => new pLoginSucceededEvent { UserAccount = new pUserAccount { User = new pUser { Id = 1 } }, SessionSecret = 1 },
            Type.RestoreUserSessionAction => new pRestoreUserSessionFailedEvent { ErrorCode = ActionError.UserNotLoggedIn },
            Type.JoinMapAction when ++joins == 1 => new pRoomDataEvent
            {
                Room = new pRoom { Id = request.JoinMapAction.RoomId, GameMode = pGameMode.Creative, ServerId = 1 },
                Player = new pPlayer { Position = new pMapPosition { ChunkPosition = new pChunkPosition(), Y = 60 } },
                MinChunk = new pChunkPosition { X = -9, Z = -9 },
                MaxChunk = new pChunkPosition { X = 9, Z = 9 },
            },
            _ => null,
        });
        game.ToMenu();
        game.Choose(MenuCard.Creative);
        game.Until(() => SharedMapContext.Instance != null, "the map");
        // Cuts the connection while on the map. The game tries to restore its session, is told
        // that it is not logged in, and so sends the second login, which is the refused one.
        game.Get<IProcessActionService>().CloseSession(true);
        game.Until(() => game.Reads("Something went wrong on the server"), "the refusal");
        game.ClickText("Reconnect");
        // The second join is not answered, so the request itself is the proof that reconnecting
        // leads back to the map and not just to the menu.
        game.Until(() => joins == 2, "the way back");
    }

    [Fact]
    public void WhomTheServerHasForgottenBecomesANewGuest()
    {
        // A folder of the test's own, because the player's files must outlast the first game while
        // the server's are deleted.
        var folder = Directory.CreateTempSubdirectory("voxmoor").FullName;
        for (var start = 0; start < 2; start++)
        {
            using (var game = new WholeGame(folder))
            {
                game.ToMenu();
                Assert.True(game.Get<IAccount>().IsLoggedIn);
            }

            // Only after the game is closed. The second start then presents credentials that the
            // new, empty server does not know, and must still end logged in.
            Directory.Delete(Path.Combine(folder, "server"), true);
        }

        Directory.Delete(folder, true);
    }

    [Fact]
    public void AfterAWrongPasswordTheGuestIsBack()
    {
        using var game = new WholeGame();
        game.ToMenu();
        var account = game.Get<IAccount>();
        // With a nickname this creates the account; the later call without one tries to log in to
        // it with a different password.
        LogIn("password", "Evelina");
        game.Until(() => account.IsLoggedIn && account.PlayerName == "Evelina", "the new account");
        game.Get<IAccountController>().ProcessLogout();
        game.Until(() => account.IsLoggedIn && account.PlayerName != "Evelina", "the guest");

        LogIn("another", null);
        game.Until(() => game.Reads("Wrong password. Try again"), "the message");
        // While the message is open nobody is logged in. Closing it with Escape is what brings the
        // guest back.
        Assert.False(account.IsLoggedIn);
        game.Robot.Press(Key.Escape);
        game.Until(() => account.IsLoggedIn, "the guest");
        game.ToMenu();

        void LogIn(string password, string? nickname)
        {
            // The address and the password are read from the preferences and the account, so they
            // must be set before the login is started.
            Prefs.UserAuthEmail.Value = "eve@example.com";
            (account.AuthPassword, account.AuthNickname) = (password, nickname);
            game.Get<IAccountController>().ProcessEmailLogin();
        }
    }

    [Fact]
    public void ASessionOutOfStepEndsInTheMenuAndTheNextOnePlays()
    {
        using var game = new WholeGame();
        game.Expect("is required: SetupProtocolConfirmed");
        game.Expect("RequiredGameStateProblem");
        // The second round shows that a session ended this way leaves nothing behind that keeps
        // the next one from entering a map.
        for (var i = 0; i < 2; i++)
        {
            game.Enter(MenuCard.Survival);
            // A login in the middle of a running session is out of step with the protocol and
            // makes the session end.
            game.Get<IProcessActionService>().LoginAction(pCredentialsType.Guest, 1, "", "", null);
            game.Until(() => !game.Get<IAccount>().IsLoggedIn && SharedMapContext.Instance == null, "the end of the session");
            game.ToMenu();
        }
    }

    [Fact]
    public void AnswersToNothingCostOnlyThemselves()
    {
        using var game = new WholeGame();
        game.Enter(MenuCard.Survival);
        var map = SharedMapContext.Instance;
        // Three failures for requests that were not made, followed by a chat message. Once the
        // chat is readable, the three before it have been handled.
        game.OnServer(player =>
        {
            player.Send(new pRegisterFailedEvent());
            player.Send(new pSetupProtocolFailedEvent());
            player.Send(new pJoinMapFailedEvent());
            player.Send(new pMapChatEvent { Message = "still here" });
        });
        game.Until(() => game.Reads("still here"), "the next event");
        // The same object, not merely some map: the player must not have been thrown out and let
        // in again.
        Assert.Same(map, SharedMapContext.Instance);
        Assert.True(game.Get<IApplicationStateManager>().IsOnMap);
    }

    /// <summary>
    /// The delays hit different stages of the start: right after the first frame, shortly after it,
    /// and two seconds in.
    /// </summary>
    [Theory]
    [InlineData(0)]
    [InlineData(0.3)]
    [InlineData(2)]
    public void TheWindowCanBeClosedWhileTheGameStarts(double seconds)
    {
        using var game = new WholeGame();
        game.Robot.Frames(1);
        game.Robot.Wait(seconds);
        Application.ReportQuit();
        // Three frames in which the game handles the request to quit, then it is closed; the test
        // passes if none of this throws.
        game.Robot.Frames(3);
    }

    [Fact]
    public void DamagedFilesAreNoObstacle()
    {
        var folder = Directory.CreateTempSubdirectory("voxmoor").FullName;
        // JSON that breaks off, a file of zero characters and XML cut short, all written before
        // the start so that the game reads them.
        File.WriteAllText(Path.Combine(folder, "preferences.json"), "{\"a\": [1,");
        File.WriteAllText(Path.Combine(folder, "secrets.json"), "\0\0\0");
        File.WriteAllText(Path.Combine(folder, "DefaultGameConfiguration.xml"), "<configu");
        using (var game = new WholeGame(folder))
        {
            game.Expect("Damaged preferences");
            game.ToMenu();
        }

        Directory.Delete(folder, true);
    }
}

/*
 * Connects, logs in, and leads the player back into a game after a reconnect. The menu or
 * StartSession opens the connection, and the server's answers arrive as events for the setup
 * protocol, the login or a restored session. A successful answer sets the state, hands the account
 * on and builds a new _loggedInContext before a waiting game is started.
 * _callbackAfterReconnectToOtherServer holds that waiting game, and _staysOffline keeps the menu
 * from connecting until the state becomes Connected.
 */
using Voxmoor.Model.Common;
using Voxmoor.Model.Persistence;
using Voxmoor.Module.EntryPointLogo;
using Voxmoor.Protocol;
using Voxmoor.Scripts.Enums.View;
using Voxmoor.Signals.Dialogs.Navigation;
using Voxmoor.Signals.LatestUpdate.Navigation;
using Zorv.View;
using Tasks = Voxmoor.Core.Tasks.Tasks;

namespace Voxmoor.Controller.Game;

/// <summary>Connecting, logging in, and coming back after a lost connection.</summary>
public sealed partial class ApplicationManager
{
    private const int SpinnerCancelSeconds = 3;
    private const int LogoMs = 1000;

    public void StartSession()
    {
        // A recommended update doesn't hold the session back here; maintenance or a more urgent
        // update does.
        if (!IsUpdateOrMaintenanceNeeded(Server.Id, true))
            _processActionService.StartSession(out _);
    }

    private bool HasConnection => _processActionService.IsOnline || _processActionService.IsConnecting;

    /// <summary>The account counts as logged in until the old connection has closed, when nothing reaches the server any more.</summary>
    private bool IsLoggedIn => _processActionService.IsOnline && _account.IsLoggedIn;

    /// <summary>
    /// Whatever closes over the logo, the player gets to the menu. Not at once: the message of a refusal may be about to follow.
    /// </summary>
    private void LeadOnFromLogo(IViewStack viewStack) => viewStack.TopViewUpdated += top =>
    {
        if (top is not EntryPointLogoView)
            return;
        Tasks.NonCancellable.Schedule(() =>
        {
            // Looked at again after the 1000 ms, because by then another view may cover the logo
            // or a connection may be on its way. In both cases the menu isn't forced on the
            // player.
            if (viewStack.IsOnTop(top) && !HasConnection)
                ShowMainMenu(false);
        }, LogoMs);
    };

    private void ShowConnecting() => _spinnerController.Show(WaitingType.Connecting, SpinnerCancelSeconds, SpinnerPriority.None);

    /// <summary>Shows why the server can't be used, if it can't.</summary>
    private bool IsUpdateOrMaintenanceNeeded(long serverId, bool skipRecommendedUpdateCheck)
    {
        // A server that isn't configured doesn't block anything: there is no maintenance or
        // urgency to go by.
        if (_gameConfigurationService.GetServerById(serverId) is not { } server)
        {
            ConfLog.Warn($"No server {serverId} is configured");
            return false;
        }

        // Maintenance comes before the update check, since updating wouldn't help while the server
        // is closed.
        if (server.ServerMaintenance.Enabled)
        {
            _spinnerController.Close(SpinnerPriority.High);
            Publish(new ShowServerMaintenanceSignal());
            return true;
        }

        var urgency = server.UpdateUrgency;
        // && binds more tightly than ||: None passes in any case, Recommended passes if its check
        // is skipped, and Critical shows its window either way.
        if (urgency == ClientUpdateUrgency.None || urgency == ClientUpdateUrgency.Recommended && skipRecommendedUpdateCheck)
            return false;
        ProcessApplicationUpdateNeeded(urgency);
        return true;
    }

    private void ProcessApplicationUpdateNeeded(ClientUpdateUrgency urgency)
    {
        ConfLog.Info(() => $"{urgency} update from Main Menu");
        _spinnerController.Close(SpinnerPriority.High);
        if (urgency == ClientUpdateUrgency.Critical)
            Publish(new ShowCriticalUpdateSignal());
        else
            Publish(new ShowRecommendedUpdateSignal());
    }

    private void OnUpdateLaterClicked()
    {
        // After a failed setup protocol the client can't use the server, whatever urgency the
        // configuration gives, so Later is treated as for a critical update and leads to the menu.
        switch (_staysOffline ? ClientUpdateUrgency.Critical : Server.UpdateUrgency)
        {
            case ClientUpdateUrgency.Critical:
                _processActionService.CloseSession(false);
                QuitToMainMenu();
                break;
            // The update window interrupted the start of a game, and Later goes on with it.
            case ClientUpdateUrgency.Recommended when _startGameParams != null:
                Play(_startGameParams, true);
                break;
            case ClientUpdateUrgency.Recommended:
                Log.Error("_startGameParams == null selecting Later on Recommended Update Window");
                break;
        }
    }

    /// <summary>Comes on the thread that changed the state.</summary>
    private void ApplicationStateManagerOnStateChanged(ApplicationState state)
    {
        // Connected clears the flag, and other states leave it as it was, so reaching a server
        // ends the offline stay.
        _staysOffline &= state != ApplicationState.Connected;
        _processActionService.ProcessChangeApplicationState(state);
        // Entering a map doesn't change the login, so the value is left alone then. In the other
        // states it follows the state: LoggedIn gives true, Offline gives false.
        if (state != ApplicationState.OnMap)
            _account.IsLoggedIn = state == ApplicationState.LoggedIn;
        Log.Info(() => $"Account.IsLoggedIn: {_account.IsLoggedIn}; state: {state}");
    }

    private void ProcessEventServiceOnSetupProtocolFailed(ActionError error, string marketLink)
    {
        if (error != ActionError.UpdateRequired)
            Log.Error($"SetupProtocolFailed: {error}");
        else if (Server.UpdateUrgency != ClientUpdateUrgency.Critical)
            ConfLog.Error("Mode in configuration and server have different update urgencies");
        // Other errors may pass, so they end in the dialog that offers to reconnect. These two
        // mean that this client doesn't fit the server, and trying again wouldn't change that.
        if (error is not (ActionError.UpdateRequired or ActionError.InvalidBundle))
        {
            EndSession(LangResources.ActionErrors.InternalServer);
            return;
        }

        _processActionService.CloseSession(false);
        // Comes before the update window, so that the game is told to quit and the menu has
        // stopped waiting for player counts when it appears.
        StayOffline();
        ProcessApplicationUpdateNeeded(ClientUpdateUrgency.Critical);
    }

    private void ProcessEventServiceOnLoginSucceeded(pUserAccount userAccountInfo, long sessionSecret)
    {
        // A player who has just had a crash isn't met with an ad the next time one would be due.
        if (_crashWatcherService.CrashedLastTime)
            _adsManager.SkipDisplayingFullscreenAdOnce = true;
        State.SetState(ApplicationState.LoggedIn);
        TryRequestOwnedRoomsList(userAccountInfo.User);
        _accountController.ProcessLoginSucceeded(userAccountInfo, sessionSecret);
        InitLoggedInContext(userAccountInfo);
        MainMenu.Update();
        RequestPlayersCounts();
        // A game that was waiting for this login goes before both the menu and the automatic start
        // below.
        if (StartGameAfterLoginSucceeded(false))
            return;
        // Skipping the menu needs both the setting and a mode that was played before. If either is
        // missing, the menu is shown.
        if (!_gameConfigurationService.SkipMainMenu || _gameConfigurationService.LastPlayedMode is not { } mode)
        {
            ClearViewStacksAndShowMainMenu();
            return;
        }

        ConfLog.Info(() => $"Skipping MainMenu and playing {mode.CurrentCaptions.Top}");
        // The local copy is what the queued call plays, even if the field is changed or cleared
        // before its turn comes.
        var start = _startGameParams = new StartGameParams(mode);
        Tasks.Account.ExecInMain(() => Play(start, true));
    }

    private void RequestPlayersCounts()
    {
        _processActionService.ListRoomsRequestAction(pRoomListType.SharedRooms);
        MainMenu.ShowGameModesPlayersCountSpinner();
    }

    private void TryRequestOwnedRoomsList(pUser? user)
    {
        // The list is asked for if the user is on the server that the owned rooms' mode belongs
        // to.
        if (user != null && _gameConfigurationService.GetModeForGlobalGameType(GlobalGameType.OwnedRooms) is { } mode &&
            user.ServerId == mode.ServerId)
        {
            _processActionService.ListRoomsRequestAction(pRoomListType.UserRooms);
        }
    }

    private void InitLoggedInContext(pUserAccount userAccountInfo)
    {
        if (_loggedInContext != null)
        {
            // Released before the old login's context, so that a map context doesn't outlive the
            // login it was made under.
            ReleaseMapContext();
            _loggedInFactory.Dispose(_loggedInContext);
        }

        _loggedInContext = _loggedInFactory.Create(userAccountInfo);
    }

    /// <summary>Starts the game that waited for the login on its server.</summary>
    private bool StartGameAfterLoginSucceeded(bool isOnMap)
    {
        // If the player is on a map the callback stays pending; it isn't dropped.
        if (isOnMap || _callbackAfterReconnectToOtherServer is not { } pending)
            return false;
        _spinnerController.Close(SpinnerPriority.High);
        // Forgotten before it runs: the callback may have to set another one.
        _callbackAfterReconnectToOtherServer = null;
        pending.Second();
        Log.Info(() => $"Callback is invoked for mode: {pending.First}. Current Server {Server}");
        return true;
    }

    private void ProcessEventServiceOnRestoreSessionSucceeded(pUserAccount userAccountInfo, bool isOnMap, long sessionSecret)
    {
        State.SetState(ApplicationState.LoggedIn);
        TryRequestOwnedRoomsList(userAccountInfo.User);
        _accountController.ProcessRestoreSessionSucceeded(userAccountInfo, isOnMap, sessionSecret);
        InitLoggedInContext(userAccountInfo);
        var room = userAccountInfo.User?.Room;
        // The server still has the player on a map, but there is no game here, and either another
        // room was asked for or the menu is in use. If room 7 was asked for and the server says 5,
        // room 5 is left first, and ProcessEventServiceOnMapLeft then plays the open request.
        if (_gameProcessController == null && isOnMap &&
            (_startGameParams != null && _startGameParams.Room?.Id != room?.Id || IsMenuInUse))
        {
            _processActionService.LeaveMapActionIgnoringAppState();
            return;
        }

        if (StartGameAfterLoginSucceeded(isOnMap))
            return;
        if (isOnMap && room != null)
        {
            // With no request of its own the client takes the server's room as one, so that
            // EnterRoom finds matching ids when the room's data arrives.
            _startGameParams ??= new StartGameParams(room);
            Prefs.LastGameType.Value = room.GameMode.ToGameType();
        }

        MainMenu.Update();
        // If both sides have the player on the map, the game goes on; if just the client does, it
        // quits. If neither does, the menu is shown. If just the server does, nothing is done
        // here, as the room event is still to come.
        if (State.PlayerOnMap && _gameProcessController != null)
        {
            if (isOnMap)
                _gameProcessController.ProcessRestoreSessionSucceeded();
            else
                _gameProcessController.QuitGame(false);
        }
        else if (!State.PlayerOnMap && !isOnMap)
        {
            ClearViewStacksAndShowMainMenu();
        }
    }

    private bool IsMenuInUse => _viewControllerManager.IsDisplayingConnectionRequiringView || _isWaitingToShowConnectionRequiringView;

    /// <summary>After the login that follows, the player comes back into the same game.</summary>
    private void OnRestoreSessionFailed(ActionError error)
    {
        Log.Warn($"Restore Session Failed. Error: {error}");
        // The connection is good though the old session isn't, so the state goes back to the point
        // where a login can follow.
        State.SetState(ApplicationState.SetupProtocolConfirmed);
        if (_gameProcessController != null)
        {
            _adsManager.SkipDisplayingFullscreenAdOnce = true;
            // Quitting can run GameProcessControllerOnGameQuit, which clears _startGameParams, so
            // the request is put back afterwards. The callback is also set after the quit, because
            // ReleaseGPC clears that too.
            var start = _startGameParams;
            _gameProcessController.QuitGame(false);
            _startGameParams = start;
            if (_gameConfigurationService.LastPlayedMode is { } mode)
                _callbackAfterReconnectToOtherServer = new(mode, () => ValidateAndStartMultiplayerGame(start));
        }

        // Comes last, so the waiting game is already in place when a login succeeds.
        _accountController.ProcessRestoreSessionFailed();
    }

    private void ProcessEventServiceOnLoginFailed(ActionError error)
    {
        _gameProcessController?.QuitGame(false);
        if (error == ActionError.EmailNotConfirmed)
            AccountControllerOnEmailNotConfirmed();
    }

    private void AccountControllerOnEmailNotConfirmed() =>
        Publish(new ShowDialogSignal(LangResources.Messages.EmailRegistrationCompletedMessage).OnOk(() => ShowEmailLoginWindow(null)));

    private void StayOffline()
    {
        // Set before the game quits: that may bring up the menu, and MainMenuControllerOnShown
        // would otherwise connect again.
        _staysOffline = true;
        _callbackAfterReconnectToOtherServer = null;
        MainMenu.HideGameModesPlayersCountSpinner();
        if (_gameProcessController != null)
            _gameProcessController.QuitGame(true);
        else
            _viewControllerManager.CloseProgressBar();
    }

    private void MainMenuControllerOnShown()
    {
        if (_staysOffline)
        {
            MainMenu.HideGameModesPlayersCountSpinner();
            return;
        }

        // The spinner is left out if the connection is there already, as there is nothing to wait
        // for.
        if (!_processActionService.IsOnline)
            ShowConnecting();
        _processActionService.StartSession(out _);
        // Counts can be asked for once logged in. Before that the menu shows no waiting for them,
        // and ProcessEventServiceOnLoginSucceeded asks later.
        if (_account.IsLoggedIn)
            RequestPlayersCounts();
        else
            MainMenu.HideGameModesPlayersCountSpinner();
    }

    private void ProcessEventServiceOnRoomList(pRoomListType type, IReadOnlyList<pRoom> rooms)
    {
        switch (type)
        {
            case pRoomListType.SharedRooms:
                // The shared rooms carry the player counts, so the modes are updated first and the
                // menu then shows the new numbers.
                _gameConfigurationService.UpdateModesPlayersCount([.. rooms]);
                MainMenu.UpdateGameModesOnlineCount();
                break;
            case pRoomListType.UserRooms:
                // Of the player's own rooms just the number is kept here.
                _account.OwnedRoomsCount = rooms.Count;
                break;
        }
    }

    private void ProcessEventServiceOnActionFailed(ActionError error, pMessage.Types.Type type)
    {
        // After a failed request no room list may come to update the menu, so it is updated from
        // here with the counts already known.
        if (type == pMessage.Types.Type.ListRoomsAction)
            MainMenu.UpdateGameModesOnlineCount();
    }
}

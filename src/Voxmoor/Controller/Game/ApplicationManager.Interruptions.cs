/*
 * Turns lost connections, cancelled waits, pauses and quitting into dialogs, menu changes or calls
 * on the running game. An interrupted session first tells the game and then arms a one-time
 * Disconnected handler, which shows the dialog with its report and reconnect buttons. EndSession
 * shows the same dialog directly. Several paths split on _gameProcessController: if there is a
 * game, it is told to stop or to wait, and if there is none, the player ends up in the main menu.
 */
using Voxmoor.Enums.View;
using Voxmoor.Model.Common;
using Voxmoor.Scripts.Enums.View;
using Voxmoor.Service.CrashWatcher;
using Voxmoor.Service.Network;
using Voxmoor.Signals.Dialogs.Navigation;
using Voxmoor.Tools.Utils.Tasks;
using Tasks = Voxmoor.Core.Tasks.Tasks;

namespace Voxmoor.Controller.Game;

/// <summary>Lost connections, cancelled waits, pauses, and the end of the program.</summary>
public sealed partial class ApplicationManager
{
    /// <summary>May come from a network thread.</summary>
    private void ProcessActionServiceOnSessionInterrupted() => Tasks.Root.ExecInMain(() =>
    {
        Log.Info(static () => "ProcessActionServiceOnSessionInterrupted");
        if (CancellableTaskProvider.IsInitialized)
            CancellableTaskProvider.CancelTasks();
        if (_gameProcessController != null)
        {
            // The start parameters themselves are kept for coming back to the map; just the
            // friend's id is taken out of them.
            _startGameParams?.ResetFriendId();
            _gameProcessController.OnConnectionLost();
        }

        TellWhenDisconnected();
        // A game that waited for the login on another server is given up, so that the next login
        // doesn't start it out of nowhere.
        _callbackAfterReconnectToOtherServer = null;
    }, immediate: true);

    /// <summary>Two reasons for one disconnect must not give two dialogs.</summary>
    private void TellWhenDisconnected()
    {
        // Removing a handler that isn't subscribed does nothing, so removing and then adding
        // leaves one subscription, however many times this is called before the disconnect.
        _processActionService.Disconnected -= ProcessActionServiceOnDisconnected;
        _processActionService.Disconnected += ProcessActionServiceOnDisconnected;
    }

    private void ProcessActionServiceOnDisconnected()
    {
        // Serves one disconnect; the next one is reported if TellWhenDisconnected has been called
        // again.
        _processActionService.Disconnected -= ProcessActionServiceOnDisconnected;
        ProcessConnectionLost();
    }

    private void ProcessConnectionLost() => Tasks.Socket.ExecInMain(() => ShowConnectionLostDialog(LangResources.Errors.ErrorConnection), immediate: true);

    /// <summary>The server is there, but the session can't go on. A map stands still until the player reconnects.</summary>
    private void EndSession(string errorMessage)
    {
        _processActionService.CloseSession(false);
        if (!State.IsOffline)
            State.SetState(ApplicationState.Offline);
        // Comes after the state is Offline, so the game learns of the loss when the state already
        // shows it.
        _gameProcessController?.OnConnectionLost();
        ShowConnectionLostDialog(errorMessage);
    }

    private void ShowConnectionLostDialog(string errorMessage)
    {
        // Lets the device's screen go dark while the dialog waits for an answer.
        GameEngine.Loop.Application.AllowScreenSleep = true;
        _spinnerController.Close(SpinnerPriority.High);
        // Reconnect is the escape button too, so leaving the dialog that way also tries to
        // connect.
        Publish(new ShowDialogSignal(errorMessage).Error()
            .On(LangResources.Messages.ReportTheProblem, ReportLostConnection)
            .On(LangResources.Common.Reconnect, OnReconnectClicked, isEscapeButton: true));
        _viewControllerManager.CloseProgressBar();
    }

    private void ReportLostConnection()
    {
        // Closing the report quits the game, and that path asks for a fullscreen ad in
        // ProcessQuitGameParams. The flag leaves that ad out once.
        if (_gameProcessController != null)
            _adsManager.SkipDisplayingFullscreenAdOnce = true;
        _spinnerController.Close(SpinnerPriority.None);
        _reportProblemDialogController.ShowProblemReport(null, true);
        _reportProblemDialogController.Closed += ReportProblemDialogControllerOnClosed;
    }

    private void ReportProblemDialogControllerOnClosed()
    {
        _reportProblemDialogController.Closed -= ReportProblemDialogControllerOnClosed;
        QuitToMainMenu();
    }

    private void OnReconnectClicked()
    {
        // There are three cases: already online, the player leaves the game or goes to the menu;
        // still connecting, the attempt under way is left alone; otherwise a new session starts.
        if (_processActionService.IsOnline)
        {
            Log.Error("Trying to reconnect from LostConnectionDialog while being Online");
            if (_gameProcessController != null)
                _gameProcessController.QuitGame(false);
            else
                ClearViewStacksAndShowMainMenu();
        }
        else if (!_processActionService.IsConnecting)
        {
            ShowConnecting();
            _processActionService.StartSession(out _);
        }

        // Runs in each of the cases above, since the configuration may have changed while the
        // player was away.
        if (!DeviceInfo.IsDebugBuild)
            _gameConfigurationService.DownloadConfiguration();
    }

    private void SpinnerControllerOnInterrupted(WaitingType waitingType)
    {
        // The trade handles its own interruption.
        if (waitingType == WaitingType.Trading)
            return;
        // The player has stopped waiting, so a game that was to start after the wait must not
        // start later.
        _callbackAfterReconnectToOtherServer = null;
        if (_gameProcessController != null)
        {
            ProcessSpinnerInterruption(waitingType);
            return;
        }

        ClearViewStacksAndShowMainMenu();
        _startGameParams = null;
        _processActionService.CloseSession(true);
        // Has to come last, because ClearViewStacksAndShowMainMenu closes the spinner that this
        // opens.
        ShowConnecting();
    }

    /// <summary>On a map the player either gives the map up or drops the connection.</summary>
    private void ProcessSpinnerInterruption(WaitingType waitingType)
    {
        // The waits listed here end the game and leave the connection alone: Teleporting calls
        // ForceQuit(true), LeavingGame calls ForceQuit(false). Another type, such as Connecting,
        // goes on to close the session.
        var givesUp = waitingType is WaitingType.Teleporting or WaitingType.Restoration or WaitingType.Respawning or WaitingType.LeavingGame;
        Log.Info(() => $"ProcessSpinnerInterruption [waitingType: {waitingType}; shouldRemainConnected: {givesUp}]");
        if (givesUp)
        {
            _gameProcessController!.ForceQuit(waitingType != WaitingType.LeavingGame);
            return;
        }

        // Armed before the session is closed, so that a Disconnected raised by the closing already
        // finds its handler.
        TellWhenDisconnected();
        _processActionService.CloseSession(false);
        _startGameParams?.ResetFriendId();
    }

    /// <summary>The answer may still come, and would pull the player out of the menu: only a new session is safe from it.</summary>
    private void ProgressBarControllerOnCancelButtonClicked()
    {
        // Once there is a game, it looks after its own end.
        if (_gameProcessController != null)
            return;
        // Without start parameters EnterRoom has nothing to compare a late room with and could
        // accept it, so clearing them isn't enough and the session has to go as well.
        _startGameParams = null;
        _processActionService.CloseSession(false);
        _account.ClearSession();
        ClearViewStacksAndShowMainMenu();
    }

    public void ProcessApplicationPause(bool isPaused)
    {
        Log.Info(static () => $"Tasks: {Tasks.Describe()}");
        PlayTimeReporter.IsPaused = isPaused;
        if (isPaused)
            Service.Audio.BgMusic.Instance?.Pause();
        else
            Service.Audio.BgMusic.Instance?.UnPause();
        // IsLoggedIn also asks for an open connection, so nothing is sent while the account still
        // counts as logged in over a lost one.
        if (IsLoggedIn)
            _processActionService.UpdateUserAccountAction(new UpdateUserModel { IsAway = isPaused });
        if (State.IsOnMap)
            _gameProcessController?.PauseGame(isPaused);
    }

    public void ProcessRequiredGameStateProblem() => _gameProcessController?.QuitGame(false);

    private void OnQuitApplication()
    {
        // Comes before the event, so that the account can finish its work while the program is
        // still running.
        _accountController.PrepareToQuit();
        QuitApplication?.Invoke();
    }

    private void CrashWatcherServiceOnCrashDialogClosed(CrashWatcherService.CheckCrashDialogResult result)
    {
        switch (result)
        {
            case CrashWatcherService.CheckCrashDialogResult.NoAction:
                break;
            case CrashWatcherService.CheckCrashDialogResult.ChangeViewDistance:
                _viewControllerManager.ShowOptionsWindowAndHighlightItem(OptionsItemType.ViewDistance, false);
                break;
            // Needs a mode that was played before. Without one the next case takes the result and
            // does nothing.
            case CrashWatcherService.CheckCrashDialogResult.Reconnect when _gameConfigurationService.LastPlayedMode is { } mode:
                Play(_startGameParams = new StartGameParams(mode), Server.UpdateUrgency != ClientUpdateUrgency.Critical);
                break;
            case CrashWatcherService.CheckCrashDialogResult.Reconnect:
                break;
            // A result added to the enum without a case here fails at once instead of being
            // ignored.
            default:
                throw new ArgumentOutOfRangeException(nameof(result), result, null);
        }
    }
}

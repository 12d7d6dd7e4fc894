/*
 * Takes the running game down when the connection drops, brings it back when the session is
 * restored, and ends it when the player leaves. A restored session resumes only once the map
 * controller reports its chunks loaded, in
 * MapControllerOnAllRequestedChunksLoadedAfterRestoreSession. Leaving has two steps: LeaveMap only
 * sends the request, and ProcessMapLeft fills QuitGameParameters from the answer and calls
 * QuitGame, which clears the map and raises GameQuit. GiveUp and ForceQuit reach QuitGame without
 * needing that answer. Release sets _released, and from then on QuitGame does no more than close
 * views and log.
 */
using GameEngine.Loop;
using Testables.Interface;
using Voxmoor.Model.Network.Protobuf.Event;
using Voxmoor.Model.Persistence;
using Voxmoor.Protocol;
using Voxmoor.Scripts.Enums.View;
using Voxmoor.Signals.Map.Navigation;
using Voxmoor.Signals.Options.Navigation;
using Voxmoor.Signals.Popup.Navigation;
using Voxmoor.Signals.Sound;
using Voxmoor.Tools.Utils.Tasks;
using Tasks = Voxmoor.Core.Tasks.Tasks;

namespace Voxmoor.Controller.Game;

// Lost connections, restored sessions, and all ways out of a map.
public abstract partial class GameProcessController
{
    private const int LeaveMapDelayMilliseconds = 2000;
    private const int LoggedStackLength = 500;

    public virtual void OnConnectionLost()
    {
        // Set again once the session is restored, either in OnRestoreSessionFinished or in the
        // branch that goes on loading.
        _enabled = false;
        CloseTillGameViewIsVisible();
        Publish(new SetEnableAudioSignal(false));
        EntityViewService.ClearEntities();
        MapController.ProcessConnectionLost();
        Services.ParticleGeneratorService.Deactivate();
        Player.Enabled = false;
        Player.Stop();
        IsLoadingFinished = false;
        ForgetWhatFollows();
        if (!Services.TeleportService.IsTeleporting)
            return;
        // The answer may be lost, and the player arrives wherever the restored session says. The whole land is asked for there.
        Services.TeleportService.FinishTeleport();
        // While this is not 0, CurrentLookRadius starts from 2 chunks instead of the player's own
        // choice.
        TeleportToFriendId = 0;
    }

    public virtual void ProcessRestoreSessionSucceeded()
    {
        Publish(new SetEnableAudioSignal(true));
        Application.AllowScreenSleep = false;
        Services.ParticleGeneratorService.Activate();
        MapController.RestoreSessionProcess();
        // Removing a handler that is not there does nothing. If a second restoration begins before
        // the chunks of the first have come, this keeps the handler from being attached twice and
        // run twice.
        MapController.AllRequestedChunksLoaded -= MapControllerOnAllRequestedChunksLoadedAfterRestoreSession;
        MapController.AllRequestedChunksLoaded += MapControllerOnAllRequestedChunksLoadedAfterRestoreSession;
        ShowSpinner(WaitingType.Restoration);
    }

    /// <summary>
    /// Only asks. The player stays disabled until the answer: ProcessMapLeft quits the game,
    /// ProcessEventServiceOnLeaveMapFailed enables him again.
    /// </summary>
    public void LeaveMap()
    {
        Actions.LeaveMapAction();
        ShowSpinner(WaitingType.LeavingGame);
        Player.Enabled = false;
    }

    /// <remarks>The tasks of the map are cancelled already.</remarks>
    public void ProcessMapLeft(MapLeftEvent protoEvent)
    {
        QuitGameParameters.NextRoom = protoEvent.NextRoom;
        QuitGameParameters.IsRoomAccessible = protoEvent.IsRoomAccessible;
        // Read while the map still knows its room, for Release clears the room data.
        if (Map.IsOwnedRoom)
            QuitGameParameters.RoomToRate = new pRoom { Id = Map.RoomId, OwnerId = Map.RoomOwnerId };
        // QuitGame closes views next, and PlayerOnMap is still set at that time. With the handler
        // attached, a change of the view stack could activate the player again in the middle of
        // leaving.
        Services.ViewStack.OnUpdated -= OnViewStackUpdated;
        QuitGame(false);
    }

    public void QuitGame(bool closeSocket)
    {
        CloseTillGameViewIsVisible();
        CloseView();
        Log.Info(() =>
        {
            var stack = System.Environment.StackTrace;
            // The stack is cut to its first 500 characters; a shorter one, say of 300, is logged
            // whole, since a range past its end would throw.
            return $"Quit game: [released: {_released}; \n {stack[..Math.Min(stack.Length, LoggedStackLength)]}]";
        });
        // Views are closed and the call is logged even after Release; everything below would work
        // on services that have been handed over for release.
        if (_released)
            return;
        Publish(new UpdateOptionsSignal(true, false));
        if (closeSocket)
            Actions.CloseSession(false);
        QuitGameParameters.ForcedSocketClosure = closeSocket;
        Services.BlockInteractionController.HideBlockBackgroundTexture();
        EntityViewService.ClearEntities();
        MapController.Destroy();
        Publish(new SetEnableAudioSignal(true));
        SetRidingEntity(0);
        Player.Enabled = false;
        Services.EntityInteractionService.UpdateEntityActionButton();
        Services.ProgressBarController.CloseView();
        Services.EnvironmentController.Disable();
        Services.AudioListenerService.SwitchToMenuListener();
        var state = Services.ToolsService.AppStateManager;
        // A state other than being on the map has been set by someone else and is kept.
        if (state.IsOnMap)
            state.SetState(Actions.IsOnline ? ApplicationState.LoggedIn : ApplicationState.Offline);
        state.PlayerOnMap = false;
        Application.AllowScreenSleep = true;
        Prefs.Save();
        Offset.Reset();
        Services.MaterialResources.UnloadSkinTextures();
        // Last, so that subscribers find the map destroyed, the offset reset and the application
        // state already changed.
        GameQuit?.Invoke();
    }

    public void GiveUp()
    {
        // OnConnectionLost sets IsLoadingFinished back to false, so the text depends on whether
        // loading has finished since then, not on whether it ever did.
        QuitGameParameters.ErrorMessage = IsLoadingFinished ? LangResources.Errors.ErrorConnection : LangResources.Errors.EnterRoomFailed;
        ForceQuit(true);
    }

    /// <summary>
    /// Nobody can await an async void method, and an exception that escaped it could not be caught
    /// by the caller. That is why it is logged here.
    /// </summary>
    public async void ForceQuit(bool sendLeaveMap)
    {
        try
        {
            // Before the spinner: with this false, OnViewStackUpdated no longer activates or
            // deactivates the player while the request is under way.
            Services.ToolsService.AppStateManager.PlayerOnMap = false;
            ShowSpinner(WaitingType.Connecting);
            // Without a working connection there is nothing to send and no reason to wait, so the
            // game is quit at once. Otherwise the request gets two seconds before QuitGame closes
            // the session, whether or not an answer has come.
            if (sendLeaveMap && Actions is { IsOnline: true, IsConnecting: false })
            {
                Actions.LeaveMapActionIgnoringAppState();
                await Task.Delay(LeaveMapDelayMilliseconds);
            }

            QuitGame(true);
        }
        catch (Exception e)
        {
            Log.Error("The map could not be left", e);
        }
    }

    /// <summary>
    /// Stops what runs by itself and returns what the caller has to release: the objects of the
    /// base class first, then those of the game. The chat bubbles are added only if their
    /// controller has a value.
    /// </summary>
    public override IList<IReleasable> Release()
    {
        if (CancellableTaskProvider.IsInitialized)
            CancellableTaskProvider.CancelTasks();
        GameQuit = null;
        Publish(new StopSoundsSignal(true));
        Services.ToolsService.TimeController.SetPaused(true);
        // The same condition by which OnOptionsUpdated starts the recording.
        if (Prefs.AverageFPSInterval.Value > 0)
        {
            Services.AverageFps.Value.StopRecord();
            Services.AverageFps.Value.Show();
        }

        Publish(new DismissAllPopupsSignal());
        Services.PlayerInputService.Unregister();
        LastTeleportAction = null;
        Map.ClearRoomData();
        Unsubscribe();
        _released = true;
        IList<IReleasable> owned =
        [
            HUDController, MapController, Services.ParticleGeneratorService, Services.EntitySFXController,
            Services.BlocksProcessService, Services.BlockInteractionController, Services.TeleportService, EntityViewService,
            Services.EnvironmentController, Services.AnimateTexturesService, Player, Services.EntityInteractionService,
        ];
        return
        [
            .. base.Release(), .. owned,
            .. Services.ChatBubblesController.HasValue ? [Services.ChatBubblesController.Value] : Array.Empty<IReleasable>(),
        ];
    }

    protected virtual void ProcessLeaveMapSignal(LeaveMapSignal signal)
    {
        LeaveMap();
        // Set after the request; if the server refuses, ForgetWhatFollows clears it.
        QuitGameParameters.StartGameType = signal.StartGameType;
    }

    protected virtual void ProcessEventServiceOnLeaveMapFailed(ActionError actionError)
    {
        Services.SpinnerController.Close(WaitingType.LeavingGame);
        Player.Enabled = true;
        ForgetWhatFollows();
    }

    protected virtual void MapControllerOnAllRequestedChunksLoadedAfterRestoreSession(TeleportChunkLoadState state)
    {
        // Any other state leaves the handler attached, so it waits for the next report.
        if (state != TeleportChunkLoadState.AllChunkLoaded)
            return;
        MapController.AllRequestedChunksLoaded -= MapControllerOnAllRequestedChunksLoadedAfterRestoreSession;
        Tasks.Map.ExecInMain(() =>
        {
            MapController.RebuildChunklets();
            Services.SpinnerController.Close(WaitingType.Restoration);
            if (Player.IsAlive)
                Actions.HandAction(Player.CurrentHandGesture);
            // With all chunks built the game goes on at once. Otherwise the progress bar comes
            // back, and the rest is left to the loading that was interrupted.
            if (MapController.IsAllChunksBuilt)
            {
                Services.ToolsService.TimeController.SetPaused(false);
                OnRestoreSessionFinished();
                return;
            }

            // The connection was lost while the map was loading: that goes on now.
            _enabled = true;
            Services.ProgressBarController.Show();
            Services.ProgressBarController.EnableBackButton(true);
            Services.ProgressBarController.SetProgress(95);
        });
    }

    protected virtual void OnRestoreSessionFinished()
    {
        _enabled = true;
        OnLoadingFinished();
        // A spectator is only enabled. While the game over window is shown, even he goes through
        // Activate.
        if (!IsGameOverWindowShown && Player.SpectatorModeEnabled)
            Player.Enabled = true;
        else
            Player.Activate(GameInitializer.CanDeactivateIdlePlayer, true);
        // Whoever stands in front may have come while the player was disabled.
        Services.EntityInteractionService.UpdateEntityActionButton();
    }

    protected void ShowSpinner(WaitingType waitingType, MessageType? request = null) =>
        Services.SpinnerController.Show(waitingType, SpinnerCancelSeconds, SpinnerPriority.None, request);

    protected void CloseSpinner() => Services.SpinnerController.Close(SpinnerPriority.None);

    /// <summary>The player stays: what he wanted to leave for must not come when he leaves later.</summary>
    private void ForgetWhatFollows() =>
        (QuitGameParameters.User, QuitGameParameters.AchievementCategory, QuitGameParameters.StartGameType) = (null, null, null);
}

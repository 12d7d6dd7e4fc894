/*
 * Takes a player through the life of a map, from the room event that lets them in to quitting and
 * what comes next. A room event either updates the running game or creates one, and then puts the
 * player on the map. When the game raises GameQuit, its results are saved, the game is released,
 * and the next game or the menu is chosen. _startGameParams holds what was asked for and is
 * compared with the room that arrives. _quitGameParams holds the results until TryJoinNextGame
 * takes them, which may have to wait for an ad to be dismissed.
 */
using GameEngine.Graphics;
using Voxmoor.Ads;
using Voxmoor.Model.Common;
using Voxmoor.Model.Network.Protobuf.Checks;
using Voxmoor.Model.Network.Protobuf.Event;
using Voxmoor.Model.Persistence;
using Voxmoor.Protocol;
using Voxmoor.Scripts.Enums.View;
using Voxmoor.Signals.Dialogs.Navigation;
using Voxmoor.Signals.Popup.Navigation;
using Voxmoor.Tools.Performance;
using Voxmoor.Tools.UiExtensions;
using Tasks = Voxmoor.Core.Tasks.Tasks;

namespace Voxmoor.Controller.Game;

/// <summary>Entering maps, leaving them, and what follows.</summary>
public sealed partial class ApplicationManager
{
    /// <summary>Comes when a join is accepted, after a reconnect into a map, and whenever the room changes.</summary>
    private void ProcessEventServiceOnRoomDataEvent(RoomDataEvent e)
    {
        // With a game the room updates it, without one the room tries to start it. If either
        // returns false, the rest of the event is dropped too, including the player, the time of
        // day and the weather. An event without a room goes straight on.
        if (e.Room is { } room && !(_gameProcessController != null ? UpdateRoom(room) : EnterRoom(room, e)))
            return;
        // The player's record may follow the room in an event of its own.
        if (e.Player != null && _gameProcessController != null && !State.IsOnMap)
            PutPlayerOnMap(e);
        // Absent fields leave the game as it is; a default value must not be taken for a change.
        if (e.IsPartOfDaySpecified)
            _gameProcessController?.SetPartOfDay(e.PartOfDay);
        if (e.IsWeatherSpecified)
            _gameProcessController?.SetWeather(e.WeatherState);
    }

    private bool UpdateRoom(pRoom room)
    {
        var game = _gameProcessController!;
        // A room without an id is taken as a partial update of the current one.
        if (!room.HasId || room.Id == game.RoomId)
        {
            // The columns that are there can't change their height.
            if (room.HasChunkHeight && room.ChunkHeight != Model.Map.Chunk.SIZE_Y)
                room.ClearChunkHeight();
            game.ProcessRoomUpdate(room);
            return true;
        }

        // The server has the player in another room than this game shows. If the game is in room 5
        // and room 7 arrives, the game leaves its map and the event is dropped.
        Log.Error($"RoomDataEvent RoomId [{room.Id}] does not match current RoomId {game.RoomId}");
        // None means that the game hasn't got a room yet, so there is nothing to leave.
        if (game.RoomId != None)
            game.LeaveMap();
        return false;
    }

    /// <returns>Whether there is a game now; events that nobody waits for are passed over.</returns>
    private bool EnterRoom(pRoom room, RoomDataEvent e)
    {
        if (_viewControllerManager.DailyBonusWindowControllerInitialized)
            _viewControllerManager.DailyBonusDialogController.CloseView();
        // The player has opened something in the menu that needs the connection, and a room
        // arriving now must not pull them out of it.
        if (IsMenuInUse)
            return false;
        // What was asked for goes before the room's own mode: a request for OwnedRooms stays one,
        // whatever GameMode the room carries.
        var gameType = _startGameParams?.GameType ?? room.GameMode.ToGameType();
        if (_startGameParams is { } start)
        {
            // An OwnedRooms request whose room id is None is open: whichever room comes is the
            // right one and becomes the request. Otherwise the ids must match, so a request for
            // room 5 passes over room 7.
            var isOpen = start.GameType == GameType.OwnedRooms && start.Room?.Id == None;
            if (!isOpen && start.Room?.Id != room.Id)
                return false;
            if (isOpen)
                _startGameParams = new StartGameParams(room);
        }

        // The game can't be initialized without bounds. The server already counts the player as
        // inside, so the room is refused rather than just ignored.
        if (!e.HasMapBounds)
        {
            RefuseRoom("The map has no bounds");
            return false;
        }

        // Stored once the room has passed the checks; ReleaseGPC reads it to report the play time
        // under this type.
        Prefs.LastGameType.Value = gameType;
        return CreateGameProcessController(room, gameType, e.MapBounds);
    }

    private void PutPlayerOnMap(RoomDataEvent e)
    {
        var game = _gameProcessController!;
        // The old context goes before the new one is made from this game's initializer, so two
        // don't exist side by side.
        ReleaseMapContext();
        _mapContext = _mapContextFactory.Create(game.GameInitializer, game.Room!.GameMode.ToGameType());
        // Subscribed chunks mean that the server still had the player on the map, so the game is
        // restored with that list. An empty list means a fresh join.
        if (e.SubscribedChunks.Count == 0)
            game.ProcessJoinMapSucceeded(e.Player!, _mapjoinAd == MapjoinAdType.After);
        else
            ProcessMapRejoinedEvent(e.Player!, [.. e.SubscribedChunks]);
    }

    private bool CreateGameProcessController(pRoom room, GameType gameType, Bounds2i mapBounds)
    {
        // OwnedRooms says how the player got in, not which rules hold inside, so the rules come
        // from the room's mode. The play time further down is still recorded under gameType.
        var played = gameType == GameType.OwnedRooms ? room.GameMode.ToGameType() : gameType;
        MainMenu.MarkAsLeft();
        SetWSATouchOrClassicalControlAndInstallBindings(true);
        IGameInitializer? rules = null;
        // Looked up before the view and the controller are created, so a refusal leaves neither of
        // them behind.
        Step("CreateGameProcessController _gameInitializerFactory.GetGameInitializer", () => rules = _gameInitializerFactory.GetGameInitializer(played, room));
        if (rules == null)
        {
            RefuseRoom($"There are no rules for {played}");
            return false;
        }

        Step("ReleaseMapContext and create gameview", () =>
        {
            ReleaseMapContext();
            _gameView = _gameViewFactory.Create();
        });
        // The view from the step before is needed here, as it is given its controller as soon as
        // there is one.
        Step($"_gameProcessControllerFactory.Create({played})", () =>
        {
            _gameProcessController = _gameProcessControllerFactory.Create(played);
            _gameView!.SetController(_gameProcessController);
        });
        var game = _gameProcessController!;
        StartGameParams start = null!;
        // A room that nobody asked for gets parameters made on the spot. The field
        // _startGameParams stays null in that case.
        Step("CreateGameProcessController 2", () => start = _startGameParams ?? new StartGameParams(played, None));
        // Subscribed before the room update and the initialization, so a game that quits during
        // either of them is still released.
        Step("CreateGameProcessController 3", () => game.GameQuit += GameProcessControllerOnGameQuit);
        Step("CreateGameProcessController ProcessRoomUpdate", () => game.ProcessRoomUpdate(room));
        Step("_gameProcessController.Initialize", () => game.Initialize(rules, start, mapBounds));
        Service.Audio.BgMusic.Instance?.Stop();

        PlayTimeReporter.StartRecordingPlayTime(gameType);
        PlayTimeReporter.StartRecordingInitialMapBuilding(Prefs.ChunkletLookRadius.Value, DeviceInfo.HardwareLevel);
        return true;
    }

    /// <summary>The server has let the player in, but this client can't build the map.</summary>
    private void RefuseRoom(string reason)
    {
        Log.Error(reason);
        _processActionService.LeaveMapActionIgnoringAppState();
        // Cleared because a map left event may follow from the action above, and
        // ProcessEventServiceOnMapLeft would play a remaining request again, running into the same
        // refusal.
        _startGameParams = null;
        ShowMainMenu(false);
        ShowEnterRoomFailed();
    }

    /// <summary>
    /// Callers read what a step has assigned right after the call, so the step must have finished
    /// by the time Invoke returns.
    /// </summary>
    private static void Step(string label, Action step) => FrameProfiler.Invoke(step, () => label, null);

    private void ProcessMapRejoinedEvent(pPlayer player, IList<pChunkPosition> chunks)
    {
        _viewControllerManager.CloseOtherViewsUntilMainMenuIsVisible();
        // With the player still on the map a spinner over it is enough. Otherwise there is no map
        // to look at yet, and the progress bar takes the spinner's place.
        if (State.PlayerOnMap)
        {
            _spinnerController.Show(WaitingType.Restoration, SpinnerCancelSeconds, SpinnerPriority.None);
        }
        else
        {
            _viewControllerManager.ShowProgressBarWithLabel(LangResources.Common.Restoring);
            _spinnerController.Close(SpinnerPriority.High);
        }

        _gameProcessController!.ProcessMapRejoined(player, chunks);
    }

    private void ProcessEventServiceOnJoinMapFailed(ActionError error)
    {
        // With a game running the player is where they wanted to be. Without one the error goes on
        // to the ordinary failure below.
        if (error == ActionError.DoubleJoinMap)
        {
            Log.Error("Player already on map");
            if (_gameProcessController != null)
                return;
        }

        // The server's data arrived but can't be used. A running game gives up, a room still asked
        // for is refused, and with neither there is nothing to end.
        if (error == EventCheck.Unusable)
        {
            if (_gameProcessController != null)
                _gameProcessController.GiveUp();
            else if (_startGameParams != null)
                RefuseRoom("The map's data can't be used");
            return;
        }

        State.PlayerOnMap = false;
        // A closed room is an ordinary event and gets a plain message; other errors are shown as
        // errors.
        var isClosed = error == ActionError.RoomNotAccessible;
        var dialog = isClosed
            ? new ShowDialogSignal(LangResources.Messages.RoomNotAccessible, LangResources.Common.Map)
            : new ShowDialogSignal(LangResources.Errors.EnterRoomFailed).Error();
        // The menu comes back when the player has confirmed, not before. The window for the closed
        // owned room follows the menu, because it opens on top of it.
        Publish(dialog.OnOk(() =>
        {
            _viewControllerManager.CloseProgressBar();
            ShowMainMenu(false);
            if (isClosed && _gameConfigurationService.LastPlayedMode is { Type: GlobalGameType.OwnedRooms })
                _viewControllerManager.ProcessOwnedRoomNotAccessible();
        }));
    }

    /// <summary>Comes off the main thread.</summary>
    private void ProcessEventServiceOnMapLeft(MapLeftEvent e)
    {
        // This and the cancelling happen at once on the calling thread, so work for the old map is
        // stopped before the queued part gets its turn.
        State.PlayerOnMap = false;
        Tasks.Map.Cancel();
        Tasks.Root.ExecInMain(() =>
        {
            // A running game deals with it itself. Without one, a game that waited for a login
            // comes first, then a request that is still open. The second happens when
            // ProcessEventServiceOnRestoreSessionSucceeded left a different room to get to the one
            // asked for.
            if (_gameProcessController != null)
                _gameProcessController.ProcessMapLeft(e);
            else if (!StartGameAfterLoginSucceeded(false) && _startGameParams != null)
                Play(_startGameParams, false);
        }, immediate: true);
    }

    private void GameProcessControllerOnGameQuit()
    {
        _startGameParams = null;
        _spinnerController.Close(SpinnerPriority.None);
        // Read before the release, which sets _gameProcessController to null.
        _quitGameParams = _gameProcessController!.QuitGameParameters;
        // The old game has to be gone before the next is chosen: JoinNextRoom doesn't start
        // anything while there is a controller, and ShowMainMenu reports one as an error.
        Step("release gpc", ReleaseGPC);
        if (_quitGameParams.ErrorMessage is { } error)
            Publish(new ShowPopupSignal(error));
        // The connection is closed, so no next game can be joined. The parameters are dropped,
        // otherwise an ad dismissed later would still act on them.
        if (_quitGameParams.ForcedSocketClosure)
        {
            _quitGameParams = null;
            ClearViewStacksAndShowMainMenu();
            return;
        }

        if (!_quitGameParams.IsRoomAccessible)
        {
            Publish(new ShowDialogSignal(LangResources.Messages.IsRoomAccessibleMessage, LangResources.Common.Map)
                .On(LangResources.Windows.Ok, null, isEscapeButton: true));
        }

        // From here the next game or the menu follows, at once or after an ad.
        ProcessQuitGameParams(FullscreenAdLocation.MainMenu);
    }

    private void ReleaseGPC()
    {
        _callbackAfterReconnectToOtherServer = null;
        // Work for the map and the game is cancelled before they are released, so that it doesn't
        // run on against objects that are gone. This and the callback are done even if there is no
        // game.
        Tasks.Map.Cancel();
        Tasks.Game.Cancel();
        if (_gameProcessController is not { } game)
            return;
        // Set to null before the release, so code that asks during the release already sees that
        // there is no game.
        _gameProcessController = null;
        Step("ReleaseGPC 2", () => _gameProcessControllerFactory.Release(game));
        Step("ReleaseGPC 2.1", () =>
        {
            if (_gameView != null)
                _gameViewFactory.Release(_gameView);
            _gameView = null;
            ReleaseMapContext();
        });
        // Runs after the view and the map context have been let go, so their memory can be taken
        // back before the next map needs it.
        Step("ReleaseGPC 3", GC.Collect);
        Step("ReleaseGPC 4", () => PlayTimeReporter.ReportPlayTime(Prefs.LastGameType.Value));
    }

    private void ReleaseMapContext()
    {
        // Makes a second call harmless, which matters because joining, creating a game, releasing
        // one and a new login can all call this.
        if (_mapContext == null)
            return;
        _mapContextFactory.Dispose(_mapContext);
        _mapContext = null;
    }

    private void ProcessQuitGameParams(FullscreenAdLocation location)
    {
        // If an ad is shown, nothing more happens here: _quitGameParams stays set, and
        // AdsManagerOnFullscreenAdDismissed goes on from there.
        if (_quitGameParams == null)
        {
            Log.Error("Trying to call ProcessJoinNextRoom when _quitGameParams == null");
            ShowMainMenu(true);
        }
        else if (!_adsManager.ShowFullscreenAd(location, false))
        {
            TryJoinNextGame();
        }
    }

    private void AdsManagerOnFullscreenAdDismissed()
    {
        // Ads shown elsewhere end here too, and they have no parameters waiting. The login is
        // checked because it may have been lost while the ad ran.
        if (_quitGameParams != null && State.IsLoggedIn)
            TryJoinNextGame();
    }

    private void TryJoinNextGame()
    {
        var quit = _quitGameParams!;
        // Cleared before acting, so that a second dismissal doesn't join twice.
        _quitGameParams = null;
        // The first match wins: a given room, then a game type, then achievements, which are
        // played in Survival, then the room that a user is in if a mode is configured for it. If
        // nothing fits, the menu is shown.
        if (quit.NextRoom != null)
        {
            JoinNextRoom(quit, quit.NextRoom);
        }
        else if (quit.StartGameType is { } gameType)
        {
            PlayGameType(_startGameParams = new StartGameParams(gameType, quit));
        }
        else if (quit.AchievementCategory != null)
        {
            PlayGameType(_startGameParams = new StartGameParams(GameType.Survival, quit));
        }
        else if (quit.User?.Room is { } room && _gameConfigurationService.GetModeForRoom(room) is { } mode)
        {
            Play(_startGameParams = new StartGameParams(mode.GameType, room, quit.User.Id), true);
        }
        else
        {
            ShowMainMenu(true);
            // The question about the room is left out if the player quit because of another user.
            if (quit.User == null)
                RateLastOwnedRoom(quit);
        }
    }

    private void JoinNextRoom(QuitGameParams quit, pRoom room)
    {
        // An owner makes it an owned room even if it also has a mode. Without an owner the room's
        // mode counts, and without that the type from the quit parameters.
        var next = room.HasOwnerId ? GameType.OwnedRooms : room.HasGameMode ? room.GameMode.ToGameType() : quit.StartGameType;
        if (next is not { } gameType)
        {
            Log.Error("Could not get GameType in TryJoinNextGame");
            ShowMainMenu(false);
            return;
        }

        _startGameParams = new StartGameParams(gameType, quit);
        // The request is kept, but it isn't started while a game is running.
        if (_gameProcessController != null)
            return;
        // With neither a friend nor a room there is nothing to join yet, so the player chooses
        // from the list.
        if (gameType == GameType.OwnedRooms && _startGameParams.FriendId == None && _startGameParams.Room?.Id == None)
            _viewControllerManager.ShowOwnedRoomsWindow(false);
        else
            ValidateAndStartMultiplayerGame(_startGameParams);
    }

    private void RateLastOwnedRoom(QuitGameParams quit)
    {
        // Nobody is asked about their own room, or a second time about the same one.
        if (quit.RoomToRate is not { } room || room.OwnerId == _account.Id || _accountController.IsRoomRated(room.Id))
            return;
        Publish(new ShowPopupSignal(LangResources.OwnedRooms.Like, "Like", "Dislike",
            positiveAction: () => Rate(true), negativeAction: () => Rate(false)));

        void Rate(bool isLiked)
        {
            // Marked as rated if the action was accepted; otherwise the question may come again
            // another time.
            if (_processActionService.RateRoomAction(room.Id, isLiked ? 1 : -1))
                _accountController.MarkRoomAsRated(room.Id, isLiked);
        }
    }

    private void QuitToMainMenu()
    {
        if (_gameProcessController != null)
            _gameProcessController.QuitGame(false);
        else
            ShowMainMenu(false);
    }

    private void ClearViewStacksAndShowMainMenu()
    {
        Log.Info(static () => "ApplicationManager.ClearViewStacksAndShowMainMenu");
        _viewControllerManager.CloseOtherViewsUntilMainMenuIsVisible();
        _spinnerController.Close(SpinnerPriority.High);
        ShowMainMenu(false);
    }

    private void ShowMainMenu(bool goingToMainMenuFromGame)
    {
        Service.Audio.BgMusic.Instance?.Play("MAIN_MENU");
        _viewControllerManager.CloseProgressBar();
        // A game should have been released before the menu comes. One that is left is released
        // here, so that it doesn't run on behind the menu.
        if (HasGameProcessController)
        {
            Log.Error("In ShowMainMenu HasGameProcessController is still true");
            ReleaseGPC();
        }

        // There is no world any more to clear the screen behind the menu.
        SetCamerasClearFlags(CameraClear.SolidColor);
        MainMenu.ShowView();
        _serverNotificationListenerService.ShowQueuedWindow();
        _crashWatcherService.CheckCrash(false);
        SetWSATouchOrClassicalControlAndInstallBindings(false);
        // Coming out of an owned room, the player gets the list of them back on top of the menu.
        if (goingToMainMenuFromGame && _gameConfigurationService.LastPlayedMode is { Type: GlobalGameType.OwnedRooms })
            _viewControllerManager.ShowOwnedRoomsWindow(true);
    }

    /// <summary>A player who has both a touch screen and keys is asked once which to play with.</summary>
    private void SetWSATouchOrClassicalControlAndInstallBindings(bool skipDialog)
    {
        // Set on the way into a map, where a question would get in the way; the menu asks it
        // later.
        if (skipDialog)
            return;
        if (!DeviceInfo.WSAHasTouchCapability)
        {
            // The option is hidden without a touch screen, so an earlier choice couldn't be taken back.
            if (Prefs.WSATouchControl.Value)
                _optionsService.SetWSATouchControl(false);
            return;
        }

        // A stored value means that the choice has been made, by the player or by the lines below.
        if (Prefs.WSATouchControl.Exists())
            return;
        if (!DeviceInfo.WSAHasKeyboardCapability)
        {
            // With touch alone there is nothing to choose, and storing the value also keeps the
            // question from coming later.
            Prefs.WSATouchControl.Value = true;
            return;
        }

        Publish(new ShowDialogSignal(LangResources.MainMenu.WindowsStoreInputType, LangResources.MainMenu.TouchSurface)
            .On(LangResources.MainMenu.TouchSurface, () => _optionsService.SetWSATouchControl(true))
            .On(LangResources.MainMenu.ClassicalPC, () => _optionsService.SetWSATouchControl(false)));
    }

    private void SetCamerasClearFlags(CameraClear flags)
    {
        if (UiExtensions.UIRoot.Camera is { } camera)
            camera.Clear = flags;
        _spinnerController.SetClearFlags(flags);
    }
}

/*
 * Carries a player's choice, made in the menu or arriving as a signal, to the request to join a
 * room. Play finds the room's mode and builds a start action, ReconnectToServer runs that action
 * at once or stores it until a login, ValidateAndStartMultiplayerGame checks the room, and
 * StartGame sends the join. Choices that need an account but no room go through
 * EnsureLoggedInAndExecute instead. _startGameParams remembers what was asked for,
 * _callbackAfterReconnectToOtherServer holds a start that waits for a session, and _quitGameParams
 * holds a start that waits for an ad.
 */
using Voxmoor.Enums.View;
using Voxmoor.Model.Common;
using Voxmoor.Model.Core;
using Voxmoor.Model.Core.Sales;
using Voxmoor.Model.Persistence;
using Voxmoor.Model.View.GameConfiguration;
using Voxmoor.Protocol;
using Voxmoor.Scripts.Enums.View;
using Voxmoor.Service;
using Voxmoor.Signals.Account.Navigation;
using Voxmoor.Signals.Achievements.Navigation;
using Voxmoor.Signals.Clan.Navigation;
using Voxmoor.Signals.ControlsHelp;
using Voxmoor.Signals.DailyQuests.Navigation;
using Voxmoor.Signals.Dialogs.Navigation;
using Voxmoor.Signals.Friendship.Navigation;
using Voxmoor.Signals.KnowledgeBase.Navigation;
using Voxmoor.Signals.Leaderboard.Navigation;
using Voxmoor.Signals.Popup.Navigation;
using Voxmoor.Signals.Sales.Navigation;
using Voxmoor.Tools.Utils.Tasks;
using Zorv.Tools;

namespace Voxmoor.Controller.Game;

/// <summary>From a choice in the menu to the request to join a room.</summary>
public sealed partial class ApplicationManager
{
    /// <summary>How long what needs an account waits for the login before the menu comes back.</summary>
    public static TimeSpan LoginPatience { get; set; } = TimeSpan.FromSeconds(5);

    /// <summary>
    /// Entries that need an account are wrapped in EnsureLoggedInAndExecute, so their signal or
    /// window comes after the login. Help, options, the controls view, the change of server and the
    /// community links run at once, with or without a session.
    /// </summary>
    private void MainMenuControllerOnMainMenuButtonClicked(MainMenuActionType action)
    {
        switch (action)
        {
            case MainMenuActionType.Help:
                _viewControllerManager.ShowOnlineHelp();
                break;
            case MainMenuActionType.Options:
                AnalyticsWrapper.LogEventWithParameters("OptionsShown", ("Source", "MainMenu"));
                _viewControllerManager.ShowOptionsWindow(false);
                break;
            // The guarded case has to stand before the plain LogOut below, as the first match
            // wins. A player whose last session was not an email one is offered the email login
            // here; an email session falls through to the real logout.
            case MainMenuActionType.LogOut when Prefs.LastSessionType.Value != SessionType.Email:
                ShowEmailLoginWindow(null);
                break;
            case MainMenuActionType.LogOut:
                EnsureLoggedInAndExecute(_accountController.ProcessLogout);
                break;
            case MainMenuActionType.Invite:
                EnsureLoggedInAndExecute(InviteUserRequest);
                break;
            case MainMenuActionType.Store:
                EnsureLoggedInAndExecute(() => Publish(new ShowShopSignal(null, static () => false)));
                break;
            case MainMenuActionType.ControlsHelp:
                Publish(new ShowControlsHelpViewSignal());
                break;
            case MainMenuActionType.ChangeServer:
                _viewControllerManager.CloseMainMenuToChangeServer();
                break;
            case MainMenuActionType.Friendship:
                EnsureLoggedInAndExecute(() => Publish(new ShowFriendsViewSignal()));
                break;
            case MainMenuActionType.KnowledgeBase:
                EnsureLoggedInAndExecute(() =>
                {
                    // Set inside the action, so a click that never gets as far as a login does not
                    // count as having seen the knowledge base.
                    Prefs.KnowledgeBaseFromMainMenuWasShown.Value = true;
                    Publish(new ShowKnowledgeBaseSignal());
                });
                break;
            case MainMenuActionType.MoreCoins:
                EnsureLoggedInAndExecute(() => Publish(new ShowAddCurrencySignal(Currency.Coins)));
                break;
            case MainMenuActionType.MoreGems:
                EnsureLoggedInAndExecute(() => Publish(new ShowAddCurrencySignal(Currency.Gems)));
                break;
            case MainMenuActionType.Bonus:
                EnsureLoggedInAndExecute(() => _viewControllerManager.ShowDailyBonusWindow(_adsManager.IsRewardedAdReady));
                break;
            case MainMenuActionType.Forum:
                App.OpenUrl(CommunityLinks.Forum);
                break;
            case MainMenuActionType.Clans:
                EnsureLoggedInAndExecute(() => Publish(new ShowClanViewSignal()));
                break;
            case MainMenuActionType.Discord:
                App.OpenUrl(CommunityLinks.Discord);
                break;
            case MainMenuActionType.Profile:
                EnsureLoggedInAndExecute(() => Publish(new ShowPlayerProfileSignal(false)));
                break;
            case MainMenuActionType.RewardedVideo:
                EnsureLoggedInAndExecute(() => Publish(new ShowFreeCoinsSignal()));
                break;
            case MainMenuActionType.DailyQuests:
                EnsureLoggedInAndExecute(() => Publish(new ShowDailyQuestsSignal(false)));
                break;
            default:
                // A new menu action without a case of its own ends here at the first click.
                throw new ArgumentOutOfRangeException("mainMenuActionType", action, null);
        }
    }

    private void MainMenuControllerOnGameConfigurationModeSelected(GameConfigurationMode mode) =>
        Play(_startGameParams = new StartGameParams(mode), false);

    private void MainMenuControllerOnLeaderboardClicked(long roomId) => EnsureLoggedInAndExecute(() =>
    {
        AnalyticsWrapper.LogEvent("LeaderboardFromGameMode");
        Publish(new ShowLeaderboardSignal(roomId));
    });

    /// <summary>
    /// Without a subscriber to SelectServer the click does nothing.
    /// </summary>
    private void MainMenuControllerOnSelectServer() => SelectServer?.Invoke();

    private void ViewControllerManagerOnStartGameSelected(StartGameParams? p)
    {
        // A null choice is stored too: it wipes the earlier request and starts nothing.
        _startGameParams = p;
        if (p != null)
            PlayGameType(p);
    }

    /// <summary>
    /// Starts from a game type alone: the configured mode of that type completes the parameters,
    /// and Play then skips the update check unless the update is critical.
    /// </summary>
    private void PlayGameType(StartGameParams p)
    {
        if (_gameConfigurationService.GetModeByGameType(p.GameType) is not { } mode)
        {
            ConfLog.Warn($"No mode of type {p.GameType} is configured");
            ShowEnterRoomFailed();
            return;
        }

        // Has to come before Play, which reads the room from p without a null check.
        p.Update(mode);
        Play(p, true);
    }

    /// <summary>
    /// Goes straight to the validation without Play, so there is no update check on this path. A
    /// room on another server than its mode is still caught by CheckGame.
    /// </summary>
    private void StartOwnedRoomGame(pRoom room)
    {
        if (MainMenu.SelectedItem == null)
        {
            ConfLog.Error("_selectedItem == null in OwnedRoomsControllerOnClosed");
            return;
        }

        ValidateAndStartMultiplayerGame(_startGameParams = new StartGameParams(GameType.OwnedRooms, room, None));
    }

    /// <summary>
    /// Has three outcomes: with no map joined it starts a Survival game that carries the category,
    /// inside a Survival game it shows the achievements at once, and inside a game of another type
    /// it leaves the map first.
    /// </summary>
    private void StartAchievementGame(string category)
    {
        if (_gameProcessController == null)
        {
            PlayGameType(_startGameParams = new StartGameParams(GameType.Survival, None) { AchievementCategory = category });
            return;
        }

        // A map that was entered without having been asked for has no parameters, but its type was stored.
        if ((_startGameParams?.GameType ?? Prefs.LastGameType.Value) == GameType.Survival)
        {
            Publish(new ShowAchievementViewSignal(category, null, Module.Achievements.Model.AchievementsType.Survival));
            return;
        }

        // Set before the map is left, so that the quit parameters already carry the category when
        // the leaving is dealt with.
        _gameProcessController.QuitGameParameters.AchievementCategory = category;
        _gameProcessController.LeaveMap();
    }

    /// <summary>Runs the action at once, or when the login that is under way has succeeded.</summary>
    private async void EnsureLoggedInAndExecute(Action action)
    {
        // The method is async void, so no caller can catch what it throws. The try therefore
        // covers the wait as well as the action itself.
        try
        {
            _isWaitingToShowConnectionRequiringView = true;
            if (!_processActionService.IsOnline)
            {
                Log.Error($"Try to invoke {action.Method.Name} without connection");
                RequireConnection();
            }

            // The wait can end because the login came, because the connection went, or because
            // LoginPatience (five seconds by default) ran out. The state is therefore read afresh
            // below to tell these cases apart.
            await TaskUtils.WaitUntilWithTimeout(() => IsLoggedIn || !HasConnection, LoginPatience);
            _isWaitingToShowConnectionRequiringView = false;
            _spinnerController.Close(SpinnerPriority.None);
            if (IsLoggedIn)
            {
                action();
            }
            else if (_gameProcessController != null)
            {
                // Inside a game the failure is handled as an interrupted connection, and the
                // session is not closed from here.
                ProcessSpinnerInterruption(WaitingType.Connecting);
            }
            // Otherwise the session was refused, and the player reads why.
            else if (HasConnection)
            {
                // Reached while connected but still not logged in, for example when the patience
                // has run out. If the connection is gone as well and no game is running, none of
                // the branches applies and the action is simply dropped.
                _processActionService.CloseSession(false);
                ClearViewStacksAndShowMainMenu();
            }
        }
        catch (Exception e)
        {
            // An exception during the wait skips the reset above, and the flag would otherwise
            // stay set.
            _isWaitingToShowConnectionRequiringView = false;
            Log.Error("EnsureLoggedInAndExecute", e);
        }
    }

    private void RequireConnection()
    {
        // StartSession reports through its out parameter whether the server will change, and the
        // connecting view is shown in that case alone.
        _processActionService.StartSession(out var willChangeServer);
        if (willChangeServer)
            ShowConnecting();
    }

    /// <summary>
    /// Nothing is joined here directly: the start is packed into an action and handed to
    /// ReconnectToServer. The caller must have filled in p.Room.
    /// </summary>
    private void Play(StartGameParams p, bool skipUpdateCheck)
    {
        var room = p.Room!;
        Log.Info(() => $"Play [room: {room.Id}; server: {room.ServerId}; skipUpdateCheck {skipUpdateCheck}; userId: {p.FriendId}]");
        if (_gameConfigurationService.GetModeForRoom(room) is not { } mode)
        {
            // Without a mode the configuration is requested again, but this start is given up; the
            // player has to choose once more.
            _gameConfigurationService.DownloadConfiguration();
            Log.Error("Play (mode == null)");
            return;
        }

        if (mode.IsContainer)
        {
            Log.Error($"Attempt to call a Play method for container [mode id: {mode.Id}; This should not happen]");
            return;
        }

        var isCritical = Server.UpdateUrgency == ClientUpdateUrgency.Critical;
        // A critical update makes the check run in every case, even offline or with
        // skipUpdateCheck set. Otherwise it runs when the client is online and the caller did not
        // ask to skip it. For example, online, not critical and skipUpdateCheck true gives true &&
        // !(true && true), which is false, so the game goes on unchecked.
        if ((isCritical || _processActionService.IsOnline) && !(skipUpdateCheck && !isCritical) &&
            IsUpdateOrMaintenanceNeeded(room.ServerId, false))
        {
            return;
        }

        ReconnectToServer(mode, StartActionOf(mode, p));
    }

    /// <summary>
    /// Builds the start without running it, since a login on another server may have to come first.
    /// </summary>
    private Action StartActionOf(GameConfigurationMode mode, StartGameParams p)
    {
        var gameType = mode.GameType;
        if (gameType == GameType.OwnedRooms)
        {
            return () =>
            {
                // Without a friend to follow, an owned room still has to be picked in the window,
                // whose choice comes back through StartOwnedRoomGame. With a friend the room is
                // already known and is joined directly.
                if (p.FriendId == None)
                    _viewControllerManager.ShowOwnedRoomsWindow(false);
                else
                    ValidateAndStartMultiplayerGame(p);
                _gameConfigurationService.SetLastPlayedMode(mode);
            };
        }

        // Checked while the action is being built, so an undefined type throws before
        // ReconnectToServer has touched the preferences or the session.
        if (!Enum.IsDefined(gameType))
            throw new ArgumentOutOfRangeException(nameof(mode), gameType, null);
        return () =>
        {
            // Written into the room before the validation, which logs it, and before the join.
            p.Room!.GameMode = gameType.ToProtoGameMode();
            ValidateAndStartMultiplayerGame(p);
            _gameConfigurationService.SetLastPlayedMode(mode);
        };
    }

    /// <summary>Runs the callback now, or after the login on the mode's server.</summary>
    private void ReconnectToServer(GameConfigurationMode mode, Action callback)
    {
        Log.Info(() => $"ReconnectToServer: {mode}");
        // The mode and its type are stored before StartSession, so they already describe the new
        // choice while the session is being started.
        _gameConfigurationService.SetLastPlayedMode(mode);
        Prefs.LastGameType.Value = mode.GameType;
        _processActionService.StartSession(out var willChangeServer);
        if (willChangeServer)
            _account.ClearSession();
        // Being logged in is not enough, as that login belongs to the old server when a change is
        // due. With no change but no login either, the callback waits just the same.
        if (_account.IsLoggedIn && !willChangeServer)
        {
            callback();
            return;
        }

        Log.Info(() => $"Reconnecting callback is set for mode: {mode}");
        // There is one slot, so a later choice replaces a start that is still waiting.
        _callbackAfterReconnectToOtherServer = new(mode, callback);
        Prefs.LastConnectionGameType.Value = mode.GameType;
        _spinnerController.Show(WaitingType.None, SpinnerCancelSeconds, SpinnerPriority.None);
    }

    /// <summary>
    /// Validation comes first, so a refused start neither closes the open views nor switches the
    /// time sync on.
    /// </summary>
    private void ValidateAndStartMultiplayerGame(StartGameParams? p)
    {
        if (!IsGameValid(p))
            return;
        _toolsService.EnableTimeSync();
        _viewControllerManager.CloseOtherViewsUntilMainMenuIsVisible();
        StartGame(p!);
    }

    /// <summary>
    /// Turns an exception during the check into a refusal, so the callers need to handle just true
    /// or false.
    /// </summary>
    private bool IsGameValid(StartGameParams? p)
    {
        try
        {
            return CheckGame(p);
        }
        catch (Exception e)
        {
            ConfLog.Error("IsGameValid caught exception", e);
            return false;
        }
    }

    /// <summary>
    /// More than a test: on a refusal it may also open the main menu, show a popup or begin the
    /// move to another server. A result of true guarantees that p and its room are not null, which
    /// StartGame relies on.
    /// </summary>
    private bool CheckGame(StartGameParams? p)
    {
        if (p?.Room is not { } room)
        {
            Log.Error("IsGameValid [startGameParam is null]");
            return false;
        }

        var mode = _gameConfigurationService.GetModeForRoom(room);
        Log.Info(() => $"ValidateAndStartMultiplayerGame: {mode}; room.game_mode: {room.GameMode}; room.id: {room.Id}; userId: {p.FriendId}");
        if (mode == null)
        {
            Log.Error($"Could not find Configuration mode for Room [id: {room.Id}, serverId: {room.ServerId}, gameMode:{room.GameMode}]");
            ShowMainMenu(false);
            return false;
        }

        // An owned room must not carry the id of a room that a configured mode leads to. One such
        // mode is enough to refuse the join.
        if (mode.Type == GlobalGameType.OwnedRooms && _gameConfigurationService.GetModesByRoomId(room.Id) is { Count: > 0 } modes)
        {
            Log.Warn($"Trying to join a room in OwnedRooms mode with id: {room.Id}\r\n{string.Concat(modes.Select(m => $"{m} || "))}" +
                     $"\n with ownerID: {room.OwnerId} ownerSpecified: {room.HasOwnerId}");
            return false;
        }

        // The pattern takes in all four types before && applies, so for each of them the room id
        // must be known to at least one mode of the same type. Other types pass without this test.
        if (mode.Type is GlobalGameType.Survival or GlobalGameType.CreativeRentable or GlobalGameType.CreativeRenewable
                or GlobalGameType.SurvivalPro && _gameConfigurationService.GetModesByRoomId(room.Id, mode.Type).Count == 0)
        {
            Log.Error($"Trying to join a room in non-OwnedRooms mode with id: {room.Id}");
            return false;
        }

        return room.ServerId == mode.ServerId || MoveToServerOf(room, mode, p);
    }

    /// <summary>The room lies on another server than its mode: goes there and tries again.</summary>
    private bool MoveToServerOf(pRoom room, GameConfigurationMode mode, StartGameParams p)
    {
        ConfLog.Error($"room.server_id {room.ServerId} != mode.ServerId {mode}");
        if (_gameConfigurationService.GetModesByServerId((int)room.ServerId) is [var first, ..])
        {
            // False is returned even if ReconnectToServer has run the callback at once. The retry
            // does its own StartGame, and true would make the outer call start the game a second
            // time.
            ReconnectToServer(first, () => ValidateAndStartMultiplayerGame(p));
            return false;
        }

        ConfLog.Error($"Can't find a mode with serverId: {room.ServerId} from pRoom.server_id");
        ShowEnterRoomFailed();
        return false;
    }

    private void ShowEnterRoomFailed() => Publish(new ShowPopupSignal(LangResources.Errors.EnterRoomFailed));

    /// <summary>
    /// Expects parameters that CheckGame has accepted. It ends in one of three ways: with an ad
    /// before the game, back in the main menu, or with the join request.
    /// </summary>
    private void StartGame(StartGameParams p)
    {
        Prefs.GamesStarted.Value++;
        _quitGameParams = null;
        var (room, gameType) = (p.Room!, p.GameType);
        var mode = _gameConfigurationService.GetModeByRoomId(room.Id, gameType);
        // IsStartGameAfterAdParams marks a start that has had its ad, which keeps the second pass
        // from showing another one.
        if (mode is { MapjoinAd: MapjoinAdType.Before } && !p.IsStartGameAfterAdParams)
        {
            Log.Info(() => $"Calling fullscreen ad BEFORE game start. gameType: {gameType}; room.Id: {room.Id}; friendId: {p.FriendId}");
            // The start is kept inside the quit parameters, and the return below holds back the
            // join while the ad step is dealt with.
            _quitGameParams = new QuitGameParams(p, true) { StartGameType = gameType };
            ProcessQuitGameParams(Ads.FullscreenAdLocation.Loading);
            return;
        }

        Log.Info(() => $"gameType: {gameType}; room.Id: {room.Id}; friendId: {p.FriendId}");
        // Both 0 and None, which is long.MinValue, count as having no room, so no join is sent for
        // them.
        if (room.Id is 0 or None)
        {
            Log.Error($"room.id: {room.Id} for GameType: {gameType} with friendId: {p.FriendId}");
            ShowMainMenu(false);
            return;
        }

        MainMenu.MarkAsLeft();
        // The room id itself is read as a RoomType; an id that the enum does not define is stored
        // as Unknown.
        Prefs.LastRoomType.Value = ToRoomType(room);
        Prefs.LastGameType.Value = Prefs.LastConnectionGameType.Value = gameType;
        _spinnerController.Close(SpinnerPriority.High);
        // The mode can be null here, because this lookup goes by room id and game type, unlike the
        // one in CheckGame. The ad then falls back to After.
        _mapjoinAd = mode?.MapjoinAd ?? MapjoinAdType.After;
        if (mode != null)
            _gameConfigurationService.SetLastPlayedMode(mode);
        var friend = p.FriendId == None ? "" : $" [friendId: {p.FriendId}]";
        Log.Info(() => $"Start game mode: {gameType}{friend}");
        AnalyticsWrapper.LogEventWithParameters("Game started", ("Type", gameType.ToString()));
        // The world is drawn behind the interface from now on.
        SetCamerasClearFlags(GameEngine.Graphics.CameraClear.DepthOnly);
        _viewControllerManager.ShowProgressBarWithLabel(_gameConfigurationService.GetGameModeTitle(gameType, room));
        // Sent last, when the preferences and the progress view are ready. A refusal comes back
        // later through the JoinMapFailed event.
        _processActionService.JoinMapAction(room.Id);
    }

    private void TeleportToUser(User user)
    {
        var friend = SharedLoggedInContext.Instance.Friends.ById(user.Id);
        // The friend list's room is preferred over the one in the signal's user. If both are
        // missing, the room of the running game is taken, so inside a game a user without a known
        // room is looked for there.
        var room = friend?.User.Room ?? user.Room ?? _gameProcessController?.Room;
        var mode = room == null ? null : _gameConfigurationService.GetModeForRoom(room);
        // In a room that no mode leads to there is nothing to join.
        if (room == null || mode == null && _gameProcessController == null)
        {
            ShowUnableToTeleport();
            return;
        }

        // A null mode, possible while a game is running, fails the pattern and so asks for no
        // friendship.
        var needsFriendship = mode is { IsContainer: false, GameType: GameType.Survival };
        if (SharedLoggedInContext.Instance.Friends.IsTeleportAllowed(user.Id, needsFriendship) &&
            _gameConfigurationService.HasServer((int)room.ServerId))
        {
            // A running game handles the teleport itself. From the menu it becomes a normal start
            // with the user's id as FriendId, and the mode cannot be null there because the check
            // above has returned in that case.
            if (_gameProcessController != null)
                _gameProcessController.TeleportToPlayer(user);
            else
                Play(_startGameParams = new StartGameParams(mode!.GameType, room, user.Id), false);
        }
        else if (needsFriendship && friend is { AllowsTeleport: false })
        {
            // Shown when the friend's own setting is what stands in the way; agreeing opens the
            // friends view at that friend's settings. Other refusals get the general message
            // below.
            Publish(new ShowPopupSignal(string.Format(LangResources.Friendship.UserDoesNotAllowTeleports, friend.Nickname),
                LangResources.Common.Yes, LangResources.Windows.Cancel,
                positiveAction: () => Publish(new ShowFriendsViewSignal(friend.Id, ShowSettings: true))));
        }
        else
        {
            ShowUnableToTeleport();
        }
    }

    private void ShowUnableToTeleport() => Publish(new ShowPopupSignal(LangResources.Friendship.UnableToTeleport, enqueue: false));

    /// <summary>Public rooms are numbered by their kind.</summary>
    private static RoomType ToRoomType(pRoom room) => Enum.IsDefined((RoomType)room.Id) ? (RoomType)room.Id : RoomType.Unknown;

    /// <summary>
    /// Called after a login, so a player who picks the login option is first sent through the
    /// logout of the present account.
    /// </summary>
    private void InviteUserRequest() => Publish(
        new ShowDialogSignal(LangResources.Messages.InviteFriendsWithoutLoginMessage, LangResources.Messages.FacebookLogin)
            .On(LangResources.Messages.Login, _accountController.ProcessLogout)
            .OnCancel());
}

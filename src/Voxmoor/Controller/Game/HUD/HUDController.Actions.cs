/*
 * Turns button clicks, keys and outside requests into navigation signals, camera changes and
 * messages. Top buttons come in through OnTopButtonClick and HUD keys through OnHudKeyPressed; the
 * store and the daily quests first wait in IsLoginMissing for an account. It also manages the life
 * of the direction arrow, which is made on demand and released when it disappears. Waits are
 * asynchronous, so callers get control back before the result is known.
 */
using GameEngine.Input;
using Voxmoor.Controller.Game.Windows.UserInfoWindow;
using Voxmoor.Enums.View;
using Voxmoor.Model.Network.Multiplayer;
using Voxmoor.Model.Persistence;
using Voxmoor.Protocol;
using Voxmoor.Scripts.Enums.View;
using Voxmoor.Service;
using Voxmoor.Signals.Chat.Navigation;
using Voxmoor.Signals.Clan.Navigation;
using Voxmoor.Signals.ControlsHelp;
using Voxmoor.Signals.DailyQuests.Navigation;
using Voxmoor.Signals.Map.GameMenu;
using Voxmoor.Signals.Map.Navigation;
using Voxmoor.Signals.Map.PlayerList;
using Voxmoor.Signals.Sales.Navigation;
using Voxmoor.Signals.UserInfo.Navigation;
using Tasks = Voxmoor.Core.Tasks.Tasks;

namespace Voxmoor.Controller.Game.HUD;

// What the buttons do.
public abstract partial class HUDController
{
    /// <summary>
    /// Used both for the spinner and for the waiting loop in IsLoginMissing, which keeps the two in
    /// step.
    /// </summary>
    private const int LoginTimeoutSeconds = 5;
    private const int CursorFreeMilliseconds = 50;

    public void ReleaseDirectionArrow()
    {
        if (_directionArrowController is not { } arrow)
            return;
        // Cleared before the release, so if the arrow reports Disappeared while being released,
        // the nested call finds null and returns.
        _directionArrowController = null;
        ReleaseAll(arrow);
    }

    public void ShowDirectionArrow(DirectionArrowType directionArrowType, Vector3? worldPosition)
    {
        // Takes the lowest choice that exists: the privilege label if enabled, else the position
        // label, else the whole widget. Reading DirectionArrowController below creates the arrow
        // when there is none.
        var anchor = PositionInfoController.PrivilegeLabelEnabled ? PositionInfoController.PrivilegeLabelTransform
            : PositionInfoController.PositionLabelEnabled ? PositionInfoController.PositionLabelTransform
            : PositionInfoController.Widget.Transform;
        DirectionArrowController.Show(anchor, directionArrowType, worldPosition);
    }

    public virtual async void ShowStore(pShopType? shopType, int? itemId)
    {
        if (await IsLoginMissing())
            return;
        // An item id wins over the shop type, which is then ignored. The function passed with the
        // shop reads the room when it is called, and gives false when there is no room.
        if (itemId is { } id)
            Publish(new ShowBuyItemSignal(id));
        else
            Publish(new ShowShopSignal(shopType, static () => SharedLoggedInContext.Instance.CurrentRoom.Get() is { PermitsInventoryShopping: true }));
    }

    public async void ShowTileEntityInteractionDelayed(long endTimeInTicks)
    {
        if (!_isTileEntityInteractionDelayEnabled)
            return;
        // The lock stays in the stats until the loop ends. At least one tick is waited even if the
        // delay is 0, since Math.Max raises it to 1; then the wait repeats until the player can
        // interact. Cancellation skips the removal.
        MiscStatsController.Add(MiscStatsType.Lock, endTimeInTicks);
        try
        {
            // The player's ticks may be a little behind, and another hit begins the wait anew.
            do
                await Task.Delay(Math.Max(1, PlayerController.TileEntityInteractionDelayInTicks) * TimeController.MillisecondsPerTick, Tasks.Game.Token);
            while (!PlayerController.CanInteractWithTileEntity);
            MiscStatsController.Remove(MiscStatsType.Lock);
        }
        catch (OperationCanceledException)
        {
            // The map is over.
        }
    }

    public void ShowUserInfoWindow(EnemyInfo? enemyInfo, UserInfoShowSource showSource, Action? onTerminalAction)
    {
        if (enemyInfo == null)
        {
            Log.Error("Trying to show new UserInfoWindowController with enemyInfo == null || enemyInfo.Id == _account.PlayerId");
            return;
        }

        // The player's own id opens nothing and logs nothing. The entities in range are passed
        // only where trade is available, otherwise null.
        if (enemyInfo.Id != _services.Account.Id)
        {
            Publish(new ShowUserInfoViewSignal(UserInfoWindowModel.CreateFrom(enemyInfo), showSource, _userInfoTeleportButtonStatus,
                _isTradeAvailable ? PlayerController.EntitiesWithinInteractionRange : null, onTerminalAction));
        }
    }

    public void ToggleCursorLockState()
    {
        if (TouchMode.IsOn)
            return;
        // Frees the cursor at once, then decides again after the delay: it is locked if the input
        // is enabled by then, and stays free if not.
        SetCursorFree(true);
        // A window that came over the game needs it free.
        Tasks.Game.Schedule(() => SetCursorFree(!PlayerInputService.Enabled), CursorFreeMilliseconds);
    }

    private static void SetCursorFree(bool isFree) => (Mouse.Locked, Mouse.Visible) = (!isFree, isFree);

    private IDirectionArrowController CreateDirectionArrow()
    {
        var arrow = _services.DirectionArrowControllerFactory.Create();
        arrow.Clicked += chunk => DirectionArrowControllerClicked?.Invoke(chunk);
        // Once it has disappeared the arrow is released and forgotten, so the next request builds
        // a new one.
        arrow.Disappeared += ReleaseDirectionArrow;
        return arrow;
    }

    private static void ReleaseAll(Testables.Interface.IReleasable releasable)
    {
        // Release returns what must be released next, so this goes down the whole tree, parent
        // before children. It ends only if no part hands back itself or one of its parents.
        foreach (var next in releasable.Release())
            ReleaseAll(next);
    }

    private void OnTopButtonClick(TopButtonsButtonType buttonType)
    {
        switch (buttonType)
        {
            case TopButtonsButtonType.Menu:
                Publish(new ShowGameMenuSignal());
                break;
            case TopButtonsButtonType.Chat:
                if (!PlayerController.SpectatorModeEnabled)
                    Publish(new ShowChatViewSignal());
                break;
            // Has its own empty case so that it doesn't fall into the default, which logs an
            // error.
            case TopButtonsButtonType.DropDown:
                break;
            case TopButtonsButtonType.Store:
            case TopButtonsButtonType.StoreStand:
                ShowStore(null, null);
                break;
            case TopButtonsButtonType.PlayersList:
                AnalyticsWrapper.LogEventWithParameters("PositionInfoView", "click", "TeleportButton");
                Publish(new ShowPlayersListViewSignal(true));
                break;
            case TopButtonsButtonType.Help:
                Publish(new ShowControlsHelpViewSignal());
                break;
            case TopButtonsButtonType.Camera:
                ChangeCameraMode();
                break;
            case TopButtonsButtonType.Clans:
                Publish(new ShowClanViewSignal());
                break;
            case TopButtonsButtonType.DailyQuests:
                ShowDailyQuests();
                break;
            default:
                Log.Error("TopButtonsViewOnButtonClick", new ArgumentOutOfRangeException(nameof(buttonType), buttonType, null));
                break;
        }
    }

    /// <summary>Spectators have no buttons, so their keys do nothing.</summary>
    private void OnHudKeyPressed(Key key)
    {
        if (PlayerController.SpectatorModeEnabled)
            return;
        if (key == Key.F5)
            ChangeCameraMode();
        else
            _services.HotbarController.OnKeyPressed(key);
    }

    private void ChangeCameraMode()
    {
        HideDropDowns();
        // Steps through the modes and wraps: 0 gives 1, 1 gives 2, and 2 gives 3 % 3 = 0. This
        // relies on three enum values numbered from 0; another mode needs another divisor and its
        // own message below.
        var mode = Prefs.CameraMode.Value = (CameraMode)(((int)Prefs.CameraMode.Value + 1) % 3);
        AddSystemMessage(mode switch
        {
            CameraMode.FirstPerson => LangResources.Options.FirstPersonNotification,
            CameraMode.ThirdPerson => LangResources.Options.ThirdPersonNotification,
            _ => LangResources.Options.SecondPersonNotification,
        }, SystemMessagesType.Message, FontType.Ui);
        Publish(new ChangeCameraModeSignal(mode));
    }

    private async void ShowDailyQuests()
    {
        if (!await IsLoginMissing())
            Publish(new ShowDailyQuestsSignal(true));
    }

    /// <summary>Waits a moment for a login that is just being restored.</summary>
    private async Task<bool> IsLoginMissing()
    {
        var account = _services.Account;
        // An account already logged in skips the spinner and the wait, so the caller goes on
        // without delay.
        if (!account.IsLoggedIn)
        {
            _services.SpinnerController.Show(WaitingType.Connecting, LoginTimeoutSeconds, SpinnerPriority.None);
            // With 5 seconds the end lies 5000 milliseconds ahead. The loop looks once per tick
            // and stops early when the login arrives.
            var end = System.Environment.TickCount64 + LoginTimeoutSeconds * 1000;
            while (!account.IsLoggedIn && System.Environment.TickCount64 < end)
                await Task.Delay(TimeController.MillisecondsPerTick);
            _services.SpinnerController.Close(WaitingType.Connecting);
        }

        // Asked again after the loop, so a login that came during the last delay still counts.
        // True means the caller must give up; the player has then been told.
        if (account.IsLoggedIn)
            return false;
        const string message = "Could not establish connection when opening store";
        Log.Warn(message);
        AddSystemMessage(message, SystemMessagesType.Error, FontType.Ui);
        return true;
    }
}

using Voxmoor.Controller.ProgressBar;
using Voxmoor.Controller.Shared.Windows.DailyBonusWindow;
using Voxmoor.Enums.View;
using Voxmoor.Model.Common;

namespace Voxmoor.Controller;

/// <summary>Leads to the windows outside of maps, which are built when they are first needed.</summary>
public interface IViewControllerManager
{
    event Action<ClaimState>? ClaimButtonClicked;
    event Action<StartGameParams>? StartGameSelected;

    IDailyBonusDialogController DailyBonusDialogController { get; }
    bool DailyBonusWindowControllerInitialized { get; }

    /// <summary>Whether a window is open that talks to the server.</summary>
    bool IsDisplayingConnectionRequiringView { get; }
    IMainMenuController MainMenuController { get; }
    IProgressBarController ProgressBarController { get; }

    void CloseOtherViewsUntilMainMenuIsVisible();
    void CloseMainMenuToChangeServer();
    void CloseProgressBar();

    /// <summary>Back to the players' rooms, listed anew, if they were ever shown.</summary>
    void ProcessOwnedRoomNotAccessible();
    void ShowDailyBonusWindow(bool rewardedAdsReady);
    void ShowOnlineHelp();
    void ShowOptionsWindow(bool inGame);
    void ShowOptionsWindowAndHighlightItem(OptionsItemType itemType, bool inGame);
    void ShowOwnedRoomsViewAndHighlightRoom(long roomId);

    /// <param name="saveViewCurrentState">Comes back as it was when it was left.</param>
    void ShowOwnedRoomsWindow(bool saveViewCurrentState);
    void ShowProgressBarWithLabel(string label);
}

using Voxmoor.Enums.View;
using Voxmoor.Model.View.GameConfiguration;
using Voxmoor.Protocol;
using Voxmoor.View.MainMenu.GameModeSelect.GameModeListItem;

namespace Voxmoor.Controller;

public interface IMainMenuController : IViewController
{
    event Action<GameConfigurationMode>? GameConfigurationModeSelected;
    event Action<MainMenuActionType>? MainMenuButtonClicked;
    event Action? SelectServer;

    /// <summary>Raised each time the menu comes on the screen.</summary>
    event Action? Shown;

    /// <summary>With the room of the mode.</summary>
    event Action<long>? LeaderboardClicked;

    /// <summary>The selected mode of the carousel; none without modes.</summary>
    IGameModeListItem? SelectedItem { get; }

    /// <summary>
    /// The player goes to a map. The menu stays in the stack below it and may be uncovered at any time; the next
    /// <see cref="IUIElementController.ShowView"/> counts as a new showing all the same.
    /// </summary>
    void MarkAsLeft();

    void CloseToChangeServer();
    void EnableDailyBonusAvailableBadge(bool isEnabled);
    void HideGameModesPlayersCountSpinner();
    void ShowGameModesPlayersCountSpinner();
    void ProcessTaskRewardedEvent(pTaskRewardedEvent e);

    /// <summary>Chooses the players' own maps, as a tap on their card would.</summary>
    void SelectOwnedRoomsItem();
    void SetFriendshipButtonNotificationState(bool isEnabled);

    /// <summary>Refreshes the account line and the badges.</summary>
    void Update();
    void UpdateGameModesOnlineCount();
    void UpdateChangeServerButton();

    /// <summary>Closes everything above the menu.</summary>
    void CloseViewStackUntilVisible();
}

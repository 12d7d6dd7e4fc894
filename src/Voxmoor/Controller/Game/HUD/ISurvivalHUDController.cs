/*
 * Extends the common HUD contract with what survival play puts on the screen: vital values, battle
 * state, alerts, dialogs and the map regions window. The methods push state from the game to the
 * HUD, while the event tells how the regions window was closed.
 */
using Voxmoor.Enums.View;
using Voxmoor.Protocol;

namespace Voxmoor.Controller.Game.HUD;

public partial interface ISurvivalHUDController : IHUDController
{
    event Action<WindowButtonType, pMapRegion?>? MapRegionsWindowClosed;

    void CheckAndShowHaveNotInventoryProtectionPotionDialog();

    void ClearSystemMessages();

    void DisplayMoveInventoryItemFailedError(ActionError error);

    void HideAllMiscStats();

    void PlayHungerStatsAnimation();

    void PlayLivesStatsAnimation();

    void SetAbsorption(int absorption);

    void SetAchievementsButtonState(bool isEnabled);

    /// <summary>
    /// MiniGameHUDController overrides this with an empty body, so a caller can't count on a
    /// visible change.
    /// </summary>
    void SetBattleMode(bool inBattle, long tillTick);

    void SetHealth(int health, bool isPoisoned);

    void SetHunger(int foodPoints, bool isPoisoned);

    void SetOxygen(int oxygen);

    void ShowAllItemsSavedAfterFirstDeathMessage();

    void ShowBuyInvPrPotionPopup();

    void ShowCenterAlertMessage(string message, float seconds);

    void ShowMapRegionsWindow(IReadOnlyList<pMapRegion> regions);

    void ShowOxygenStats(bool isShown);

    void UpdateStatsWidget(IReadOnlyList<string> lines);
}

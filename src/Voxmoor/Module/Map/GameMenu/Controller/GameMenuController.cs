/*
 * Runs the menu opened during a game. ShowGameMenuSignal shows the view, and Init passes it the
 * buttons that the HUD initializer allows. Each click handler goes through Leave, which logs the
 * button and closes the view, and then publishes signals through which the wanted feature is
 * reached. Quitting is the exception with conditions: it can be refused or need a confirmation.
 */
using Voxmoor.Controller;
using Voxmoor.Controller.Game;
using Voxmoor.Enums.View;
using Voxmoor.Model.Entity;
using Voxmoor.Model.Persistence;
using Voxmoor.Module.Map.GameMenu.View;
using Voxmoor.Service;
using Voxmoor.Service.EntityViewManager;
using Voxmoor.Signals.Dialogs.Navigation;
using Voxmoor.Signals.KnowledgeBase.Navigation;
using Voxmoor.Signals.Leaderboard.Navigation;
using Voxmoor.Signals.Map.GameMenu;
using Voxmoor.Signals.Map.Navigation;
using Voxmoor.Signals.Options.Navigation;
using Voxmoor.Signals.Popup.Navigation;

namespace Voxmoor.Module.Map.GameMenu.Controller;

/// <summary>Every button closes the menu first and then asks for its feature.</summary>
public sealed class GameMenuController(IHUDInitializer hudInitializer, IPlayer player, IEntityViewService entityViewService)
    : ViewController<GameMenuView>
{
    /// <summary>Leaving a fight against a boss loses things, so it is confirmed first.</summary>
    private bool NeedConfirmationToLeaveMap =>
        SharedLoggedInContext.Instance.CurrentRoom.Get()?.GameMode.ToGameType() == GameType.BossBeeQueen && !player.IsInventoryProtected &&
        entityViewService.HasAliveBoss;

    public void OnBackGameClicked() => Leave(GameMenuButtonType.Back);

    public void OnReportClicked()
    {
        Leave(GameMenuButtonType.ReportChunk);
        // The report needs a block chosen in the world, so the player is told to pick one as the
        // report mode is started.
        Publish(new ShowPopupSignal(LangResources.Messages.SelectBlockForReportChunk, priority: true));
        Publish(new InitiateReportChunkSignal());
    }

    public void OnLeaderboardClicked()
    {
        // An event of its own, in addition to the general one that Leave logs for every button.
        AnalyticsWrapper.LogEvent("LeaderboardFromGameMenu");
        Leave(GameMenuButtonType.Leaderboard);
        // A current room is required here, as its id says whose leaderboard to show.
        // NeedConfirmationToLeaveMap, by contrast, allows for there being none.
        Publish(new ShowLeaderboardSignal(SharedLoggedInContext.Instance.CurrentRoom.Require().Id));
    }

    public void OnMapClicked()
    {
        Leave(GameMenuButtonType.Map);
        Publish(new ShowMinimapSignal());
    }

    public void OnOptionsClicked()
    {
        AnalyticsWrapper.LogEventWithParameters("OptionsShown", "Source", "GameMenu");
        Leave(GameMenuButtonType.Options);
        Publish(new ShowOptionsViewSignal());
    }

    public void OnRespawnClicked()
    {
        Leave(GameMenuButtonType.Respawn);
        Publish(new RespawnPlayerSignal());
    }

    public void OnKnowledgeBaseClicked()
    {
        Leave(GameMenuButtonType.KnowledgeBase);
        // Remembered so that GameMenuView ends the bulb animation the next time the menu becomes
        // visible.
        Prefs.KnowledgeBaseFromGameMenuWasShown.Value = true;
        Publish(new ShowKnowledgeBaseSignal());
    }

    public void OnQuitClicked()
    {
        Leave(GameMenuButtonType.Quit);
        // A battle is checked first and refuses leaving outright, so the question about the boss
        // is not even asked then. Outside battle, a living boss in the bee queen mode with an
        // unprotected inventory brings up the dialog, and only Yes publishes LeaveMapSignal. The
        // menu is already closed in all three cases.
        if (player.InBattle)
            Publish(new ShowPopupSignal(LangResources.ActionErrors.CantLeaveMapInBattle));
        else if (NeedConfirmationToLeaveMap)
            Publish(new ShowDialogSignal(LangResources.Messages.LeaveMapConfirmation).Warning().OnYes(() => Publish(new LeaveMapSignal())).OnNo());
        else
            Publish(new LeaveMapSignal());
    }

    protected override void Init(GameMenuView view)
    {
        base.Init(view);
        var buttons = hudInitializer.EnabledGameMenuButtons;
        // The mask clears the knowledge base bit and leaves the others as they are, so the
        // alternative design lacks just that button.
        view.Init(Constants.IsAlternativeDesign ? buttons & ~GameMenuButtonType.KnowledgeBase : buttons);
    }

    protected override void InitSignals()
    {
        base.InitSignals();
        Subscribe<ShowGameMenuSignal>(_ => ShowView());
    }

    /// <summary>
    /// Keep this call first in a new handler, so that the click is logged and the menu is gone
    /// before another window or popup is asked for.
    /// </summary>
    private void Leave(GameMenuButtonType button)
    {
        AnalyticsWrapper.LogEventWithParameters("GameMenuView", "button", button);
        CloseView();
    }
}

/*
 * Specialises the survival HUD for mini-games by adding notifications, a block of statistics lines
 * and a button to leave spectating. The constructor anchors and opens the notifications, and
 * Initialize later attaches the statistics to the status effects. After that, alerts and lines are
 * passed straight to their controllers. The leave button is fetched at the first signal that
 * spectating starts, and Release hands on whatever was added here.
 */
using GameEngine.Injection;
using Testables.Interface;
using Voxmoor.Controller.Game.HUD.LeaveSpectate;
using Voxmoor.Controller.Game.HUD.MiniGameStatsWidget;
using Voxmoor.Controller.Game.HUD.Notifications;
using Voxmoor.Controller.Game.HUD.PositionInfo;
using Voxmoor.Signals.Map.Navigation;
using Voxmoor.Tools.UiExtensions;

namespace Voxmoor.Controller.Game.HUD;

/// <summary>Adds alerts, the game's own numbers and the way out for spectators.</summary>
public sealed class MiniGameHUDController : SurvivalHUDController
{
    private readonly INotificationsController _notificationsController;
    /// <summary>
    /// Lazy, because a player who never spectates needs no button.
    /// </summary>
    private readonly LazyInject<ILeaveSpectateButtonController> _leaveSpectateButton;
    private readonly IMiniGameStatsWidgetController _statsWidgetController;

    public MiniGameHUDController(IPositionInfoController positionInfoController, HUDServices services, SurvivalHUDServices survivalServices,
        IMiniGameStatsWidgetController statsWidgetController, INotificationsController notificationsController,
        LazyInject<ILeaveSpectateButtonController> leaveSpectateButton) : base(positionInfoController, services, survivalServices)
    {
        (_statsWidgetController, _notificationsController, _leaveSpectateButton) = (statsWidgetController, notificationsController, leaveSpectateButton);
        // Both come from the base class, whose constructor has already run here.
        var (root, buttons) = (UIRootInheritor.Transform, TopButtonsBackground.Transform);
        // The layouts differ in the third target: standalone devices use the button bar with an
        // offset of -150 and a factor of 1, others the root with no offset and 0.5. The fourth
        // target is the button bar in both.
        _notificationsController.Initialize(DeviceInfo.IsStandalone
            ? new AnchorAdvanced(root, root, buttons, buttons, [0, 0, -150, 0], [0, 1, 1, 0])
            : new AnchorAdvanced(root, root, root, buttons, [0, 0, 0, 0], [0, 1, 0.5f, 0]));
    }

    public override void Initialize(IHUDInitializer hudInitializer)
    {
        base.Initialize(hudInitializer);
        // The base call comes first, as the status effects that serve as anchor belong to the base
        // class.
        _statsWidgetController.SetAnchor(StatusEffects.Widget);
        // Starts closed; the widget's own Update opens it when there are lines to show.
        _statsWidgetController.CloseView();
    }

    public override void ShowCenterAlertMessage(string message, float seconds) => _notificationsController.ShowCenterAlertMessage(message, seconds);

    public override void UpdateStatsWidget(IReadOnlyList<string> lines) => _statsWidgetController.Update(lines);

    /// <summary>All of a small game is a battle.</summary>
    public override void SetBattleMode(bool inBattle, long tillTick)
    {
    }

    public override IList<IReleasable> Release()
    {
        var next = base.Release();
        next.Add(_notificationsController);
        next.Add(_statsWidgetController);
        // Asking for Value without this test could create a button just to release it.
        if (_leaveSpectateButton.HasValue)
            next.Add(_leaveSpectateButton.Value);
        return next;
    }

    protected override void InitSignals()
    {
        base.InitSignals();
        // The button closes itself when it is clicked, so a later signal has to show it again.
        Subscribe<StartSpectateSignal>(_ => _leaveSpectateButton.Value.ShowView());
    }

    protected override void ShowMainViews()
    {
        base.ShowMainViews();
        // Initialize has already opened the notifications once; this makes them come back together
        // with the main views.
        _notificationsController.ShowView();
    }
}

/*
 * Shows a button at the top centre of its parent and hands its clicks to the controller, which
 * decides what follows. The widget itself only places the button and writes its caption.
 */
using Testables;
using Testables.Impl;
using Testables.Module;
using Voxmoor.Controller.Game.HUD.LeaveSpectate;
using Voxmoor.Service.Localization;
using Voxmoor.Tools.UiExtensions;
using UIWidget = GameEngine.Ui.Widgets.Widget;

namespace Voxmoor.View.Game.HUD.LeaveSpectate;

public interface ILeaveSpectateButtonWidget : IWidget;

public sealed class LeaveSpectateButtonWidget : Widget, ILeaveSpectateButtonWidget
{
    [Specify] private readonly UIWidget _mainWidget = null!;
    [Specify("Button")] private readonly UIButtonAdv _button = null!;

    public LeaveSpectateButtonWidget([Resource("View/Game/HUD/LeaveButton", ScenePath = HudPaths.Game)] TestableSceneObject obj,
        ILocalizationService localizationService, ILeaveSpectateButtonController controller) : base(obj, localizationService)
    {
        SetAnchorNull = false;
        _button.Clicked += controller.OnLeaveButtonClicked;
    }

    protected override bool HasLegacyAlignment => false;

    /// <summary>
    /// Both sides are tied to the parent's middle and both heights to its top edge. The offsets
    /// make the button 512 wide and 92 high, 6 below that edge.
    /// </summary>
    public override void SetAnchor(UIWidget parent) => _mainWidget.SetUnifiedAnchor(parent.Transform, [-256, 256, -98, -6], [0.5f, 0.5f, 1, 1]);

    /// <summary>
    /// The caption is read from the resources at each call, so a call after a change of language
    /// renews it.
    /// </summary>
    protected override void UpdateLocalization()
    {
        base.UpdateLocalization();
        _button.Text = LangResources.Messages.LeaveButton;
    }
}

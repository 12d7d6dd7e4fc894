/*
 * Places a widget over the whole UI root, once, in the constructor; whatever else it does comes
 * from BaseWidget.
 */
using Testables;
using Testables.Impl;
using Testables.Module;
using Voxmoor.Service.Localization;
using Voxmoor.View.UIRootInheritor;
using UIWidget = GameEngine.Ui.Widgets.Widget;

namespace Voxmoor.View.Game.Survival;

public interface IPumpkinBlurView : IBaseWidget;

/// <summary>The dark around the holes of a pumpkin.</summary>
public sealed class PumpkinBlurView : BaseWidget, IPumpkinBlurView
{
    [Specify] private readonly UIWidget _widget = null!;

    public PumpkinBlurView([Resource("View/Game/Survival/PumpkinBlur", ScenePath = HudPaths.Game)] TestableSceneObject obj, IUIRootInheritor uiRoot,
        ILocalizationService localizationService) : base(obj, localizationService)
    {
        _widget.SetAnchor(uiRoot.Transform, 0, 0, 0, 0);
        // The same depth as in BlockBackgroundView, which is laid over the screen in the same way.
        SetLocalPosition(0, 0, 250);
    }
}

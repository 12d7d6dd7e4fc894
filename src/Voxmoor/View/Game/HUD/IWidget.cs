/*
 * Adds the engine's widget, anchoring and scaling to what IBaseWidget offers HUD elements.
 */
using Voxmoor.Tools.UiExtensions;
using UIWidget = GameEngine.Ui.Widgets.Widget;

namespace Voxmoor.View.Game.HUD;

public interface IWidget : IBaseWidget
{
    UIWidget UiWidget { get; }

    void SetAnchor(AnchorAdvanced anchor);

    void SetScale(float scale);
}

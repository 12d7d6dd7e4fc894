/*
 * Shows a sign for a bad connection and places it under a widget of the caller's choice.
 */
using GameEngine.Ui.Widgets;
using Voxmoor.Tools.UiExtensions;
using Voxmoor.View.Shared.SpriteDisplayer;

namespace Voxmoor.Controller.Shared.SpriteDisplayer;

public interface ISpriteDisplayerController : IUIElementController
{
    /// <summary>Hangs the sign below the other widget.</summary>
    void SetAnchor(Widget parent);

    void ShowBadConnectionSprite();
}

public sealed class SpriteDisplayerController : BaseWidgetController<ISpriteDisplayerWidget>, ISpriteDisplayerController
{
    public void ShowBadConnectionSprite()
    {
        if (IsShown)
            return;
        View.SetSprite("BadConnection");
        ShowView();
    }

    public void SetAnchor(Widget parent)
    {
        // A sign of 100 by 40 gets the offsets -50, 50, -40 and 0: centred on the parent's bottom
        // edge and reaching 40 down from it.
        var (width, height) = (View.UiWidget.Width, View.UiWidget.Height);
        View.SetAnchor(new AnchorAdvanced(null, null, parent.Transform, parent.Transform,
            [-width / 2, width / 2, -height, 0], UiExtensions.AnchorRelative.Bottom));
    }
}

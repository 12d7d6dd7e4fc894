/*
 * Hands the window code a dialog's full-screen and safe-area widgets, which have to be assigned
 * before use.
 */
using GameEngine.Ui.Widgets;

namespace Voxmoor.View;

public class BaseDialogTemplate : BaseVxmrTemplate
{
    public Widget FullScreenWidget { get; set; } = null!;
    public Widget SafeAreaWidget { get; set; } = null!;

    public override Widget? GetFullscreenBackground() => FullScreenWidget;

    public override Widget? GetSafeArea() => SafeAreaWidget;
}

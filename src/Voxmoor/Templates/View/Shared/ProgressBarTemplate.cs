/*
 * Builds the widget tree of a progress screen in one pass. A backdrop covers the screen, a picture
 * and two seasonal corner pictures go over it, and a separate safe area holds the plank, tip, bar
 * and cancel button. Depth is counted from the root's own, and the safe area comes last at four
 * above it.
 */
using GameEngine.Resources;
using GameEngine.Scene;
using GameEngine.Ui.Widgets;

namespace Voxmoor.Templates.View.Shared;

internal static class ProgressBarTemplate
{
    [Template("View/Shared/ProgressBarView")]
    public static SceneObject Build()
    {
        var root = Theme.Root("ProgressBarView");
        // Of all these only the backdrop is tied to the screen.
        var screen = Theme.Backdrop(root, "FullscreenBackground").Depth(root.Depth);
        Theme.Texture(root, "BackgroundPicture").Depth(root.Depth + 1).FillOf(screen);
        SeasonalPicture.Add(root, screen, WidgetPivot.BottomLeft, root.Depth + 3);
        SeasonalPicture.Add(root, screen, WidgetPivot.BottomRight, root.Depth + 3);
        var safe = Theme.Area(root, "SafeArea").Depth(root.Depth + 4);
        Theme.Title(Theme.Plank(safe, "GameModePlank").Pin(WidgetPivot.Top, 300, Heights.Plank, 0, Gaps.Wide), "GameMode", "").Inside(3, left: 8, right: 8);
        var tip = Theme.Frame(safe, "Tip").Pin(WidgetPivot.Center, 460, 318, 0, 14);
        Theme.Texture(tip, "Picture").Top(238, Gaps.Margin, Gaps.Margin);
        Theme.Text(tip, "Message", "", 17).Bottom(56, Gaps.Wide, Gaps.Medium);
        // The button below starts 14 up and is 36 high, so it ends at 50; starting at 62 leaves 12
        // clear.
        Theme.ProgressBar(safe, "ProgressBar").Pin(WidgetPivot.Bottom, 460, 20, 0, 62);
        Theme.Button(safe, "BackButton", "Cancel").Pin(WidgetPivot.Bottom, 130, 36, 0, 14);
        return root.SceneObject;
    }
}

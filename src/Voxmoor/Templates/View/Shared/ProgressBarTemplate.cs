using GameEngine.Resources;
using GameEngine.Scene;
using GameEngine.Ui.Widgets;
using Voxmoor.Tools.UiExtensions;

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
        Theme.Texture(root, "TipPicture").Depth(root.Depth + 2).FillOf(screen);
        SeasonalPicture.Add(root, screen, WidgetPivot.BottomLeft, root.Depth + 3);
        SeasonalPicture.Add(root, screen, WidgetPivot.BottomRight, root.Depth + 3);
        var safe = Theme.Area(root, "SafeArea").Depth(root.Depth + 4);
        Theme.Title(Theme.Plank(safe, "GameModePlank").Pin(WidgetPivot.Top, 300, Heights.Plank, 0, Gaps.Wide), "GameMode", "").Inside(3, left: 8, right: 8);
        var tip = Theme.Picture(safe, "Tip", "Frame").Pin(WidgetPivot.Bottom, 560, 64, 0, 92);
        Theme.Text(tip, "Message", "", 17).Inside(Gaps.Wide, bottom: 8, top: 8);
        Theme.ProgressBar(safe, "ProgressBar").Pin(WidgetPivot.Bottom, 560, 20, 0, 62);
        Theme.Button(safe, "BackButton", "Cancel").Pin(WidgetPivot.Bottom, 130, 36, 0, 14);
        return root.SceneObject;
    }
}

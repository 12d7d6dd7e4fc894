using GameEngine.Resources;
using GameEngine.Scene;
using GameEngine.Ui;
using Voxmoor.Tools.UiExtensions;

namespace Voxmoor.Templates.View.Shared;

internal static class ProgressBarTemplate
{
    [Template("View/Shared/ProgressBarView")]
    private static SceneObject Build()
    {
        var root = Theme.Root("ProgressBarView");
        Theme.Backdrop(root, "FullscreenBackground");
        Theme.Texture(root, "BackgroundPicture").Fill();
        Theme.Texture(root, "TipPicture").Fill();
        Theme.Texture(root, "BottomLeftDecoration").Pin(WidgetPivot.BottomLeft, 0, 0);
        Theme.Texture(root, "BottomRightDecoration").Pin(WidgetPivot.BottomRight, 0, 0);
        var safe = Theme.Area(root, "SafeArea");
        Theme.Title(safe, "GameMode", "").SceneObject.Parent!.GetComponent<Widget>()!.Pin(WidgetPivot.Top, 300, 40, 0, 16);
        var tip = Theme.Picture(safe, "Tip", "Frame").Pin(WidgetPivot.Bottom, 560, 64, 0, 92);
        Theme.Text(tip, "Message", "", 17).Fill(16, 16, 8, 8);
        Theme.ProgressBar(safe, "ProgressBar").GetComponent<Widget>()!.Pin(WidgetPivot.Bottom, 560, 20, 0, 62);
        Theme.Button<UIButtonAdv>(safe, "BackButton", "Cancel").GetComponent<Widget>()!.Pin(WidgetPivot.Bottom, 130, 36, 0, 14);
        return root.SceneObject;
    }
}

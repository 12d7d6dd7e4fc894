/*
 * Builds the log overlay, a panel with one label stretched over the interface root, and hands the
 * label to the Reporter component.
 */
using GameEngine.Resources;
using GameEngine.Scene;
using GameEngine.Ui;
using GameEngine.Ui.Widgets;
using Voxmoor.Tools.Plugins;

namespace Voxmoor.Templates;

/// <summary>The log over the game. It lies above all windows and takes no taps.</summary>
internal static class ReporterTemplate
{
    /// <summary>
    /// Far above the banners of the interface root, which lie at 9200.
    /// </summary>
    private const int Depth = 30_000;

    [Template("Reporter")]
    public static SceneObject Reporter()
    {
        var obj = new SceneObject("Reporter") { Layer = Layers.Ui };
        var panel = obj.AddComponent<Panel>();
        panel.Depth = Depth;
        // Throws if no interface root exists yet, so that must be created first.
        var root = UiRoot.All[0];
        var text = Theme.Text(panel, "Text", "", 9, null, WidgetPivot.TopLeft);
        (text.MultiLine, text.SupportsMarkup, text.Overflow) = (true, false, LabelOverflow.ClampContent);
        // Leaves 6 units free on all four sides; right and top are negative because offsets count
        // right and up.
        text.SetAnchor(root.Transform, 6, -6, 6, -6);
        obj.AddComponent<Reporter>().Text = text;
        return obj;
    }
}

using GameEngine.Tweening;
using GameEngine.Ui;
using GameEngine.Ui.Widgets;

namespace Voxmoor.Templates.View.Shared;

internal static class SeasonalPicture
{
    /// <summary>
    /// Holds a season's picture at an edge of the screen. The picture lets go of its own anchors when it starts to move; what
    /// holds it follows the edge.
    /// </summary>
    public static void Add(Widget root, Widget screen, WidgetPivot edge, int depth)
    {
        var holder = Theme.Area(root, $"{edge}Decoration").Pin(edge, 0, 0);
        holder.SetAnchor(screen.Transform);
        var picture = Theme.Texture(holder, "Picture").Pin(edge, 0, 0).Depth(depth);
        picture.Pivot = edge;
        var breath = picture.SceneObject.AddComponent<TweenScale>();
        breath.Enabled = false;
        breath.Style = TweenStyle.PingPong;
        breath.Easing = Ease.InOutSine;
    }
}

using GameEngine.Scene;
using GameEngine.Ui;
using GameEngine.Ui.Widgets;

namespace Voxmoor.Templates;

/// <summary>
/// Puts widgets in their places while a template is built. All of them hang on the widget above, so that a window fits every
/// screen. Measures are template units; distances count inwards.
/// </summary>
public static class Placement
{
    /// <summary>At a distance from the middle of the object above, with a fixed size.</summary>
    public static T At<T>(this T widget, float x, float y, int width, int height) where T : Widget
    {
        widget.SetDimensions(width, height);
        widget.Transform.LocalPosition = new Vector3(x, y, 0);
        return widget;
    }

    /// <summary>Covers the widget above, less the distances.</summary>
    public static T Fill<T>(this T rect, int left = 0, int right = 0, int bottom = 0, int top = 0) where T : UiRect =>
        rect.FillOf(Above(rect), left, right, bottom, top);

    public static T FillOf<T>(this T rect, Transform target, int left = 0, int right = 0, int bottom = 0, int top = 0) where T : UiRect
    {
        rect.LeftAnchor.Set(target, 0, left);
        rect.RightAnchor.Set(target, 1, -right);
        rect.BottomAnchor.Set(target, 0, bottom);
        rect.TopAnchor.Set(target, 1, -top);
        return rect;
    }

    /// <summary>A strip along the upper edge.</summary>
    public static T Top<T>(this T rect, int height, int inset = 0, int from = 0) where T : UiRect
    {
        rect.Fill(inset, inset, 0, from);
        rect.BottomAnchor.Set(1, -from - height);
        return rect;
    }

    public static T Bottom<T>(this T rect, int height, int inset = 0, int from = 0) where T : UiRect
    {
        rect.Fill(inset, inset, from);
        rect.TopAnchor.Set(0, from + height);
        return rect;
    }

    public static T Left<T>(this T rect, int width, int inset = 0, int from = 0) where T : UiRect
    {
        rect.Fill(from, 0, inset, inset);
        rect.RightAnchor.Set(0, from + width);
        return rect;
    }

    public static T Right<T>(this T rect, int width, int inset = 0, int from = 0) where T : UiRect
    {
        rect.Fill(0, from, inset, inset);
        rect.LeftAnchor.Set(1, -from - width);
        return rect;
    }

    /// <summary>
    /// A fixed size at one of nine points of the widget above: its own point of that name lies there, moved inwards (in the
    /// middle: right and up) by the distances.
    /// </summary>
    public static T Pin<T>(this T rect, WidgetPivot point, int width, int height, int x = 0, int y = 0) where T : UiRect
    {
        var target = Above(rect);
        var at = point.ToOffset();
        var left = (int)MathF.Round(-width * at.X) + (at.X > 0.5f ? -x : x);
        var bottom = (int)MathF.Round(-height * at.Y) + (at.Y > 0.5f ? -y : y);
        rect.LeftAnchor.Set(target, at.X, left);
        rect.RightAnchor.Set(target, at.X, left + width);
        rect.BottomAnchor.Set(target, at.Y, bottom);
        rect.TopAnchor.Set(target, at.Y, bottom + height);
        return rect;
    }

    /// <summary>Moves a widget into another depth, within the window's 0 to 99.</summary>
    public static T Depth<T>(this T widget, int depth) where T : Widget
    {
        widget.Depth = depth;
        return widget;
    }

    /// <summary>Moves a widget with all that is in it.</summary>
    public static T RaisedTo<T>(this T widget, int depth) where T : Widget
    {
        var by = depth - widget.Depth;
        foreach (var panel in widget.SceneObject.GetComponentsInChildren<Panel>(true)) panel.Depth += by;
        foreach (var part in widget.SceneObject.GetComponentsInChildren<Widget>(true)) part.Depth += by;
        return widget;
    }

    public static T Hidden<T>(this T component) where T : Component
    {
        component.SceneObject.SetActive(false);
        return component;
    }

    private static Transform Above(UiRect rect)
    {
        for (var above = rect.SceneObject.Parent; above is not null; above = above.Parent)
            if (above.GetComponent<UiRect>() is not null || above.GetComponent<UiRoot>() is not null)
                return above.Transform;
        throw new InvalidOperationException($"{rect.SceneObject.Path} has no widget above it to hang on.");
    }
}

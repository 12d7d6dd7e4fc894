using System.Numerics;

namespace GameEngine.Ui.Widgets;

/// <summary>Which point of a widget its transform stands for.</summary>
public enum WidgetPivot
{
    TopLeft,
    Top,
    TopRight,
    Left,
    Center,
    Right,
    BottomLeft,
    Bottom,
    BottomRight,
}

public static class WidgetPivots
{
    /// <summary>The pivot as parts of the width and height, from the lower left corner.</summary>
    public static Vector2 ToOffset(this WidgetPivot pivot)
    {
        var i = (int)pivot;
        return new Vector2(i % 3 * 0.5f, 1 - i / 3 * 0.5f);
    }
}

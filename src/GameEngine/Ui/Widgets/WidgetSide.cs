namespace GameEngine.Ui.Widgets;

/// <summary>Sides and corners of a widget, clockwise from the lower left corner.</summary>
public enum WidgetSide
{
    BottomLeft,
    Left,
    TopLeft,
    Top,
    TopRight,
    Right,
    BottomRight,
    Bottom,
    Center,
}

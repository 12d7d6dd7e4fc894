using GameEngine.Scene;
using GameEngine.Ui.Controls;
using GameEngine.Ui.Layout;
using GameEngine.Ui.Widgets;

namespace Voxmoor.Templates;

public static partial class Theme
{
    /// <summary>A button with a caption, an icon, or both.</summary>
    public static Button Button(Component parent, string name, string text = "", Color? color = null, string icon = "", float size = TextSize) =>
        Button<Button>(parent, name, text, color, icon, size);

    public static TButton Button<TButton>(Component parent, string name, string text = "", Color? color = null, string icon = "",
        float size = TextSize) where TButton : Button, new()
    {
        var dye = color ?? ThemeColors.Button;
        var ground = Picture(parent, name, "Button", dye);
        ground.SetDimensions(Scaled(parent, 120), Scaled(parent, 36));
        MakeTappable(ground);
        var button = ground.SceneObject.AddComponent<TButton>();
        button.HoverColor = dye.Lighter();
        button.PressedColor = dye.Darker();
        button.DisabledColor = ThemeColors.Disabled;
        button.PressedSprite = "ButtonPressed";
        var (edge, lip) = (Scaled(parent, 5), Scaled(parent, 5));
        if (icon.Length > 0)
        {
            var side = Scaled(parent, 14 * Texel);
            var sprite = Icon(ground, "Icon", icon);
            if (text.Length == 0) sprite.Pin(WidgetPivot.Center, side, side, 0, lip / 4);
            else sprite.Pin(WidgetPivot.Left, side, side, edge * 2, lip / 4);
        }

        if (text.Length == 0 && icon.Length > 0) return button;
        var label = Text(ground, "Label", text, size);
        label.MaxLineCount = 1;
        label.Fill(icon.Length > 0 ? edge * 3 + Scaled(parent, 14 * Texel) : edge, edge, lip, Scaled(parent, 3));
        return button;
    }

    /// <summary>A field to type into, with a hint while it is empty.</summary>
    public static InputField Input(Component parent, string name, string hint = "", bool multiLine = false) =>
        Input<InputField>(parent, name, hint, multiLine);

    public static TInput Input<TInput>(Component parent, string name, string hint = "", bool multiLine = false) where TInput : InputField, new()
    {
        var ground = Inset(parent, name);
        ground.SetDimensions(Scaled(parent, 180), Scaled(parent, 32));
        MakeTappable(ground);
        var label = Text(ground, "Label", "", TextSize, null, multiLine ? WidgetPivot.TopLeft : WidgetPivot.Left)
            .Fill(Scaled(parent, 8), Scaled(parent, 8), Scaled(parent, 4), Scaled(parent, 4));
        label.MultiLine = multiLine;
        label.Overflow = LabelOverflow.ClampContent;
        var input = ground.SceneObject.AddComponent<TInput>();
        input.Label = label;
        input.DefaultText = hint;
        ground.SceneObject.AddComponent<KeyNavigation>();
        return input;
    }

    /// <summary>A box to tick, with its caption on the right.</summary>
    public static Toggle Toggle(Component parent, string name, string text = "")
    {
        var area = Area(parent, name, tappable: true);
        area.SetDimensions(Scaled(parent, 180), Scaled(parent, 28));
        var side = Scaled(parent, 24);
        var box = Inset(area, "Box").Pin(WidgetPivot.Left, side, side);
        var mark = Icon(box, "Mark", "Check", ThemeColors.Positive.Lighter(1.4f))
            .Pin(WidgetPivot.Center, Scaled(parent, 14 * Texel), Scaled(parent, 14 * Texel));
        var label = Text(area, "Label", text, TextSize, null, WidgetPivot.Left).Fill(side + Scaled(parent, 8));
        label.MaxLineCount = 1;
        var toggle = area.SceneObject.AddComponent<Toggle>();
        toggle.ActiveWidget = mark;
        return toggle;
    }

    /// <summary>A line with a knob to pull.</summary>
    public static Slider Slider(Component parent, string name)
    {
        var area = Area(parent, name, tappable: true);
        area.SetDimensions(Scaled(parent, 200), Scaled(parent, 28));
        var track = Picture(area, "Background", "Track");
        track.Fill(Scaled(parent, 6), Scaled(parent, 6), Scaled(parent, 9), Scaled(parent, 9));
        var bar = Picture(track, "Foreground", "Bar", ThemeColors.Selection).Fill(Scaled(parent, 2), Scaled(parent, 2), Scaled(parent, 2), Scaled(parent, 2));
        var knob = Picture(bar, "Thumb", "Knob", ThemeColors.FaintText);
        knob.SetDimensions(Scaled(parent, 16), Scaled(parent, 26));
        var slider = area.SceneObject.AddComponent<Slider>();
        slider.BackgroundWidget = track;
        slider.ForegroundWidget = bar;
        slider.Thumb = knob.Transform;
        return slider;
    }

    public static ProgressBar ProgressBar(Component parent, string name, Color? color = null)
    {
        var track = Picture(parent, name, "Track");
        track.SetDimensions(Scaled(parent, 200), Scaled(parent, 14));
        var inset = Scaled(parent, 2);
        var bar = track.SceneObject.AddComponent<ProgressBar>();
        bar.BackgroundWidget = track;
        bar.ForegroundWidget = Picture(track, "Foreground", "Bar", color ?? ThemeColors.Positive).Fill(inset, inset, inset, inset);
        return bar;
    }

    /// <summary>
    /// A view that scrolls what is put into its "Container", with a bar that shows when it is needed. It fills the widget that it
    /// is put into, less the bar.
    /// </summary>
    public static ScrollView Scroll(Component parent, string name = "ScrollView", ScrollMovement movement = ScrollMovement.Vertical) =>
        Scroll<ScrollView>(parent, name, movement);

    public static TScroll Scroll<TScroll>(Component parent, string name = "ScrollView", ScrollMovement movement = ScrollMovement.Vertical)
        where TScroll : ScrollView, new()
    {
        var (edge, thickness) = (Scaled(parent, 4), Scaled(parent, 12));
        var isVertical = movement != ScrollMovement.Horizontal;
        var ground = Area(parent, $"{name}Area", tappable: true).Fill();
        var obj = new SceneObject(name, parent.SceneObject);
        var panel = obj.AddComponent<Panel>();
        panel.Clipping = PanelClipping.Clip;
        panel.Depth = 1;
        panel.Fill(edge, isVertical ? edge + thickness : edge, isVertical ? edge : edge + thickness, edge);
        var view = obj.AddComponent<TScroll>();
        view.Movement = movement;
        ground.SceneObject.AddComponent<DragScroll>().ScrollView = view;
        _ = new SceneObject("Container", obj);
        var bar = ScrollBar(parent, $"{name}Bar", isVertical);
        if (isVertical) bar.GetComponent<Widget>()!.Right(thickness - edge / 2, edge, edge / 2);
        else bar.GetComponent<Widget>()!.Bottom(thickness - edge / 2, edge, edge / 2);
        if (isVertical) view.VerticalScrollBar = bar;
        else view.HorizontalScrollBar = bar;
        return view;
    }

    public static ScrollBar ScrollBar(Component parent, string name = "ScrollBar", bool vertical = true)
    {
        var track = Picture(parent, name, "Track");
        MakeTappable(track);
        var inset = Scaled(parent, 1);
        var bar = track.SceneObject.AddComponent<ScrollBar>();
        bar.Direction = vertical ? BarDirection.TopToBottom : BarDirection.LeftToRight;
        bar.BackgroundWidget = track;
        bar.ForegroundWidget = Picture(track, "Foreground", "Bar", ThemeColors.SelectedRow).Fill(inset, inset, inset, inset);
        return bar;
    }

    public static Grid Grid(Component parent, string name, float cellWidth, float cellHeight, int perLine = 0)
    {
        var grid = new SceneObject(name, parent.SceneObject).AddComponent<Grid>();
        grid.CellWidth = cellWidth;
        grid.CellHeight = cellHeight;
        grid.MaxPerLine = perLine;
        return grid;
    }

    public static Table Table(Component parent, string name, int columns = 1)
    {
        var table = new SceneObject(name, parent.SceneObject).AddComponent<Table>();
        table.Columns = columns;
        return table;
    }
}

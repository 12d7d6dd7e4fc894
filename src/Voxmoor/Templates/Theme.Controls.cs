using GameEngine.Scene;
using GameEngine.Ui.Controls;
using GameEngine.Ui.Layout;
using GameEngine.Ui.Widgets;
using Voxmoor.Tools.UiExtensions;

namespace Voxmoor.Templates;

public static partial class Theme
{
    /// <summary>A button's face lies this much above the middle of its picture.</summary>
    private const float Lip = 1;

    /// <summary>A button with a caption, an icon, or both.</summary>
    public static UIButtonAdv Button(Component parent, string name, string text = "", Color? color = null, string icon = "", float size = TextSize) =>
        Button<UIButtonAdv>(parent, name, text, color, icon, size);

    public static TButton Button<TButton>(Component parent, string name, string text = "", Color? color = null, string icon = "",
        float size = TextSize) where TButton : Button, new() =>
        Button<TButton, Label>(parent, name, text, color, icon, size);

    public static TButton Button<TButton, TLabel>(Component parent, string name, string text = "", Color? color = null, string icon = "",
        float size = TextSize) where TButton : Button, new() where TLabel : Label, new()
    {
        var dye = color ?? ThemeColors.Button;
        var ground = Picture(parent, name, "Button", dye).Sized(120, 36);
        MakeTappable(ground);
        var button = ground.SceneObject.AddComponent<TButton>();
        button.HoverColor = dye.Lighter();
        button.PressedColor = dye.Darker();
        button.DisabledColor = ThemeColors.Disabled;
        button.PressedSprite = "ButtonPressed";
        if (text.Length == 0 && icon.Length > 0)
        {
            Icon(ground, "Icon", icon);
            return button.IconSized(IconSize);
        }

        if (icon.Length > 0)
            Icon(ground, "Icon", icon).Pin(WidgetPivot.Left, IconSize, IconSize, Gaps.Margin, Lip);
        Text<TLabel>(ground, "Label", text, size).Inside(5, left: icon.Length > 0 ? 15 + IconSize : null, top: 3).MaxLineCount = 1;
        return button;
    }

    /// <summary>Gives the icon of a button without a caption another size.</summary>
    public static T IconSized<T>(this T button, float side) where T : Button
    {
        button.Part("Icon").Pin(WidgetPivot.Center, side, side, 0, Lip);
        return button;
    }

    /// <summary>Makes a button without a caption a square that its icon fills.</summary>
    public static T Square<T>(this T button, float side) where T : Button => button.Sized(side, side).IconSized(side * 0.62f);

    /// <summary>A field with the frame that marks a wrong text.</summary>
    public static UIInputAdvanced CheckedInput(Component parent, string name, bool multiLine = false)
    {
        var input = Input(parent, name, "", multiLine);
        input.ValidationFrameSprite = Picture(input, "ValidationFrame", "Outline", ThemeColors.Negative.Lighter(1.3f)).Fill();
        input.ValidationFrameSprite.Enabled = false;
        return input;
    }

    /// <summary>A field to type into, with a hint while it is empty.</summary>
    public static UIInputAdvanced Input(Component parent, string name, string hint = "", bool multiLine = false) =>
        Input<UIInputAdvanced>(parent, name, hint, multiLine);

    public static TInput Input<TInput>(Component parent, string name, string hint = "", bool multiLine = false) where TInput : InputField, new()
    {
        var ground = Inset(parent, name).Sized(180, 32);
        MakeTappable(ground);
        var label = Text(ground, "Label", "", TextSize, null, multiLine ? WidgetPivot.TopLeft : WidgetPivot.Left)
            .Inside(Gaps.Medium, bottom: 4, top: 4);
        label.MultiLine = multiLine;
        label.Overflow = LabelOverflow.ClampContent;
        var input = ground.SceneObject.AddComponent<TInput>();
        input.Label = label;
        input.DefaultText = hint;
        ground.SceneObject.AddComponent<KeyNavigation>();
        return input;
    }

    /// <summary>An icon at the right end of a field; a click on it submits the text.</summary>
    public static UIInputAdvanced WithAction(this UIInputAdvanced input, string icon, Color? color = null)
    {
        const float side = 22;
        input.Label!.FromRight(side + 2 * Gaps.Medium);
        input.ActionButton = Icon(input, "ActionButton", icon, color).Pin(WidgetPivot.Right, side, side, Gaps.Medium, Lip);
        MakeTappable(input.ActionButton);
        return input;
    }

    /// <summary>A field for names, with a lens that starts the search and then turns into a cross that clears it.</summary>
    public static UIInputAdvanced SearchField(Component parent)
    {
        var input = Input(parent, "SearchInput").WithAction("Search");
        input.CancelIcon = "Icon/Close";
        return input;
    }

    /// <summary>Lets the text of a field with several lines grow beyond the field and scroll, with its end in view.</summary>
    /// <param name="start">Where a short text lies: at the top left, or at the left in the middle.</param>
    public static UIInputAdvanced Scrolling(this UIInputAdvanced input, WidgetPivot start = WidgetPivot.TopLeft)
    {
        var label = input.Label!;
        // A view that isn't scrolled lies at its parent's origin.
        var origin = Area(input, "Origin").Pin(start, 0, 0, 0, start == WidgetPivot.TopLeft ? Gaps.Small : 0);
        var panel = Group(origin, "ScrollView").AddComponent<Panel>().FillOf(input, 2, 2, 3, 3);
        (panel.Clipping, panel.Depth) = (PanelClipping.Clip, 1);
        input.ScrollView = panel.SceneObject.AddComponent<ScrollView>();
        (input.ScrollView.Movement, input.ScrollView.ContentPivot) = (ScrollMovement.Vertical, WidgetPivot.Bottom);
        input.ScrollView.RestrictWithinPanel = false;
        label.TopAnchor.Target = label.BottomAnchor.Target = null;
        label.Transform.SetParent(panel.Transform);
        (label.Pivot, label.Overflow) = (start, LabelOverflow.ResizeHeight);
        MakeTappable(label.MovedTo(0, 0));
        label.SceneObject.AddComponent<DragScroll>();
        return input;
    }

    /// <summary>A box to tick, with its caption on the right.</summary>
    public static Toggle Toggle(Component parent, string name, string text = "")
    {
        var area = Area(parent, name, tappable: true).Sized(180, Heights.Toggle);
        const float side = 24;
        var box = Inset(area, "Box").Pin(WidgetPivot.Left, side, side);
        var mark = Icon(box, "Mark", "Check", ThemeColors.Positive.Lighter(1.4f)).Pin(WidgetPivot.Center, IconSize, IconSize);
        var label = Text(area, "Label", text, TextSize, null, WidgetPivot.Left).Fill(left: side + Gaps.Medium);
        label.MaxLineCount = 1;
        var toggle = area.SceneObject.AddComponent<Toggle>();
        toggle.ActiveWidget = mark;
        return toggle;
    }

    /// <summary>A line with a knob to pull.</summary>
    public static Slider Slider(Component parent, string name)
    {
        var area = Area(parent, name, tappable: true).Sized(200, 28);
        var track = Picture(area, "Background", "Track");
        track.Inside(Gaps.Small, bottom: 9, top: 9);
        var bar = Picture(track, "Foreground", "Bar", ThemeColors.Selection).Inside(2);
        var knob = Picture(bar, "Thumb", "Knob", ThemeColors.FaintText).Sized(16, 26);
        var slider = area.SceneObject.AddComponent<Slider>();
        slider.BackgroundWidget = track;
        slider.ForegroundWidget = bar;
        slider.Thumb = knob.Transform;
        return slider;
    }

    public static ProgressBar ProgressBar(Component parent, string name, Color? color = null)
    {
        var track = Picture(parent, name, "Track").Sized(200, 14);
        var bar = track.SceneObject.AddComponent<ProgressBar>();
        bar.BackgroundWidget = track;
        bar.ForegroundWidget = Picture(track, "Foreground", "Bar", color ?? ThemeColors.Positive).Inside(2);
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
        const float edge = Gaps.Tight, thickness = 12;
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
        if (isVertical)
            bar.Right(thickness - edge / 2, edge, edge / 2);
        else
            bar.Bottom(thickness - edge / 2, edge, edge / 2);
        if (isVertical)
            view.VerticalScrollBar = bar;
        else
            view.HorizontalScrollBar = bar;
        return view;
    }

    public static ScrollBar ScrollBar(Component parent, string name = "ScrollBar", bool vertical = true)
    {
        var track = Picture(parent, name, "Track");
        MakeTappable(track);
        var bar = track.SceneObject.AddComponent<ScrollBar>();
        bar.IsVertical = vertical;
        bar.BackgroundWidget = track;
        bar.ForegroundWidget = Picture(track, "Foreground", "Bar", ThemeColors.SelectedRow).Inside(1);
        return bar;
    }

    public static Grid Grid(Component parent, string name, float cellWidth, float cellHeight, int perLine = 0)
    {
        var grid = new SceneObject(name, parent.SceneObject).AddComponent<Grid>().Cells(cellWidth, cellHeight);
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

using GameEngine.Scene;
using GameEngine.Ui.Layout;
using GameEngine.Ui.Widgets;
using Voxmoor.Module.Map.Inventory.View;
using Voxmoor.Tools.UiExtensions;

namespace Voxmoor.Templates.View.Game;

/// <summary>
/// What windows of items are made of. The player's things lie the same in all of them: nine to a line, the hotbar last and apart.
/// </summary>
internal static class SlotPanels
{
    public const int Columns = 9;

    /// <summary>Of the slots in a window that shows more than the player's things.</summary>
    public const float Scale = 1.05f;

    /// <summary>Of the buttons or the hint beside a grid.</summary>
    public const float SideWidth = 176;

    /// <summary>What the player's things take at the bottom of a window, with the gaps around them.</summary>
    public const float OwnHeight = 4 * Slots.Side * Scale + Edges + 2 * Gaps.Medium;

    /// <summary>Of a slot that stands alone.</summary>
    public const float LargeSlot = 56.25f;

    private const float HotbarGap = 7;
    private const float Edges = 2 * Gaps.Tight + HotbarGap * Scale + 3;

    /// <summary>The place of the player's things along the lower edge of a window.</summary>
    /// <param name="side">The room beside it.</param>
    public static Widget Own(Widget content, out Widget side, float scale = Scale)
    {
        var height = HeightOfBag(scale);
        side = Theme.Area(content, "OwnSide").Pin(WidgetPivot.BottomRight, SideWidth, height, Gaps.Medium, Gaps.Medium);
        return Theme.Area(content, "Own").Bottom(height, Gaps.Medium, Gaps.Medium).FromRight(SideWidth + 2 * Gaps.Medium);
    }

    public static float HeightOfBag(float scale) => 4 * Slots.Side * scale + Edges + MathF.Max(0, scale - Scale) * HotbarGap;

    /// <summary>All of the player's slots in one grid, with a word beside it on how things are moved.</summary>
    public static PaletteTemplate OwnWithHint(Widget content)
    {
        var own = Own(content, out var side);
        Hint(side, LangResources.Survival.MoveHint).Inside(Gaps.Small);
        return Bag(own);
    }

    /// <summary>All of the player's slots in one grid.</summary>
    public static PaletteTemplate Bag(Widget place)
    {
        var palette = Palette(place, "Palette", Columns, Scale);
        ((SlotGrid)palette.Grid).HotbarGap = Theme.Scaled(place, HotbarGap);
        return palette;
    }

    /// <summary>Looks the same, for views that fill the hotbar by itself.</summary>
    public static (PaletteTemplate Main, Grid Hotbar) SplitBag(Widget place, float scale = Scale)
    {
        var main = Palette(place, "Palette", Columns, scale);
        var line = Theme.Area(place, "HotbarLine").Bottom(scale * Slots.Side, from: Gaps.Tight + 1);
        var hotbar = MakeGrid(line, "HotbarGrid", Columns, scale);
        // The slots bring the depths of their template, and lie above the ground.
        hotbar.SceneObject.AddComponent<Panel>().Depth = 40;
        return (main, hotbar);
    }

    /// <summary>A grid of slots that scrolls and fills its parent.</summary>
    /// <param name="perLine">At most; fewer where there is no room.</param>
    public static PaletteTemplate Palette(Widget parent, string name, int perLine, float scale = 1)
    {
        var area = Theme.Area(parent, name, tappable: true).Fill();
        var scroll = Theme.Scroll(Theme.Inset(area, "Ground").Fill());
        // The panel gets as wide as its lines, around the middle.
        scroll.Panel.LeftAt(0.5f, -scale * 160).RightAt(0.5f, scale * 160);
        var template = area.SceneObject.AddComponent<PaletteTemplate>();
        template.Container = Theme.Area(area, "Room").Fill(left: Gaps.Wide, right: Gaps.Wide);
        (template.ScrollView, template.MaxCellsPerLine) = (scroll, perLine);
        template.Grid = MakeGrid(scroll.SceneObject.Find("Container")!.Transform, "Grid", perLine, scale);
        return template;
    }

    /// <summary>The hollow above the player's things.</summary>
    public static Widget Workplace(Widget content) => Theme.Inset(content, "Workplace").Inside(Gaps.Medium, bottom: OwnHeight);

    /// <summary>A slot at a distance from the middle of its parent.</summary>
    /// <param name="ghost">The picture of what belongs into it.</param>
    public static IconSlotTemplate Slot(Widget parent, string name, float x, float y, string? ghost = null, float side = LargeSlot)
    {
        var slot = Slots.Make<IconSlotTemplate>(parent, name, side);
        slot.Background.Pin(WidgetPivot.Center, side, side, x, y).RaisedTo(parent.Depth + 3);
        slot.Icon.Sized(side * 0.7f, side * 0.7f);
        (slot.Icon.SpriteName, slot.Icon.Color) = ghost == null ? (slot.Icon.SpriteName, Color.Clear) : ($"Inventory/{ghost}", Color.White);
        return slot;
    }

    /// <summary>Says what a slot is for, below it or on its left.</summary>
    public static IconSlotTemplate Captioned(this IconSlotTemplate slot, string text, bool isBeside = false)
    {
        var label = Hint(slot.Transform.Parent!, text, $"{slot.SceneObject.Name}Caption").FillOf(slot.Background);
        if (isBeside)
            label.LeftAt(0, -140).RightAt(0, -Gaps.Medium).Pivot = WidgetPivot.Right;
        else
            label.LeftAt(0.5f, -62).RightAt(0.5f, 62).BottomAt(0, -Heights.Caption - 2).TopAt(0, -2);
        return slot;
    }

    public static Label Hint(Component parent, string text, string name = "Hint") => Theme.Text(parent, name, text, 13, ThemeColors.FaintText);

    public static Label Heading(Widget parent, string name) =>
        Theme.Text(parent, name, name, 15, ThemeColors.TitleText, WidgetPivot.Left).Top(Heights.Caption, Gaps.Tight);

    /// <summary>Deletes the chosen item, or lights up and deletes the one that is chosen next.</summary>
    public static UIButtonAdv Trash(Widget parent, string name, string text)
    {
        var button = Theme.Button(parent, name, text, ThemeColors.Negative, "Trash", 13);
        (button.Selectable, button.SelectedColor) = (true, ThemeColors.Selection);
        return button;
    }

    /// <summary>A tab that its view dyes white when it is chosen. Its icon lies on a plate of its own, so the white becomes a rim.</summary>
    public static UIButtonAdv Tab(Component parent, string name, string icon)
    {
        var tab = Theme.Button(parent, name, "", Color.White, icon).IconSized(27);
        (tab.Selectable, tab.SelectedColor) = (true, Color.White);
        var plate = Theme.Picture(tab, "Plate", "White", Color.FromBytes(84, 94, 102)).Inside(4, bottom: 7);
        tab.Part("Icon").Depth(plate.Depth + 1);
        return tab;
    }

    private static SlotGrid MakeGrid(Component parent, string name, int perLine, float scale)
    {
        var grid = new SceneObject(name, parent.SceneObject).AddComponent<SlotGrid>();
        grid.Cells(Slots.Side, Slots.Side);
        (grid.MaxPerLine, grid.Order) = (perLine, ChildOrder.Alphabetic);
        grid.Transform.LocalScale *= scale;
        return grid;
    }
}

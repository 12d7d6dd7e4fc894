/*
 * Fills the sprite it is given with the parts of the form and returns nothing; the caller keeps
 * the form. Build makes the landscape list, the settings table, the save button with its price and
 * finally a shade over the list. The shade comes last because its panel takes its depth from the
 * scroll made earlier.
 */
using GameEngine.Ui.Layout;
using GameEngine.Ui.Widgets;
using Voxmoor.Templates.View.Shared;

namespace Voxmoor.Templates.View.OwnedRooms;

/// <summary>The form for a room: landscapes on the left, two columns of settings on the right, and the way on below them.</summary>
internal static class RoomFormTemplate
{
    private const int SettingWidth = 222;
    private const int SettingHeight = 60;
    /// <summary>
    /// Each column is a cell of 222 with the table's padding of 4 on either side: 2 * (222 + 8) =
    /// 460.
    /// </summary>
    private const int SettingsWidth = 2 * SettingWidth + 16;

    public static void Build(Sprite form)
    {
        Theme.MakeTappable(form);
        // The list stops 472 from the right edge: the settings' 460, their margin of 6 and a gap
        // of 6.
        var list = Theme.Inset(form, "Templates").Inside(Gaps.Medium, right: SettingsWidth + 12);
        var scroll = Theme.Scroll(list);
        scroll.ContentPivot = WidgetPivot.Top;
        // The cells are 8 larger each way than the 104 by 126 of TemplateListItem, which leaves
        // room for the selection outline that reaches 2 beyond a tile.
        var grid = scroll.SceneObject.Find("Container")!.AddComponent<Grid>();
        (grid.CellWidth, grid.CellHeight, grid.Pivot) = (112, 134, WidgetPivot.Top);

        var settings = Theme.Area(form, "Settings").Pin(WidgetPivot.TopRight, SettingsWidth, 4 * SettingHeight, 6, 6);
        settings.Pivot = WidgetPivot.TopLeft;
        var table = settings.SceneObject.AddComponent<Table>();
        (table.Columns, table.Padding) = (2, new Vector2(4, 2));
        var input = Theme.Input(Setting("Name"), "Input");
        input.CharacterLimit = GameConstants.MaxRoomNameLength;
        var field = input.Widget().Bottom(34);
        input.ValidationFrameSprite = Theme.Picture(field, "ValidationFrame", "Outline", ThemeColors.Negative.Lighter(1.3f)).Fill();
        foreach (var name in new[] { "Access", "GameType", "Modify", "Difficulty", "Pvp", "InstantBreak", "FixedPartOfDay", "MobsMode" })
            DropDowns.Make(Setting(name), "DropDown", 200).Bottom(34);

        var save = Theme.Button(form, "PositiveButton", "Create", ThemeColors.Positive).Widget();
        save.Pin(WidgetPivot.BottomRight, 230, 42, 10, 10);
        var price = Theme.Picture(save, "Price", "Track").Pin(WidgetPivot.Right, 82, 28, 6, 1);
        Theme.Icon(price, "Icon", "Coin").Pin(WidgetPivot.Right, 18, 18, 6);
        // The right 28 belong to the coin: its margin of 6, its width of 18 and a gap of 4.
        Theme.Text(price, "Label", "0", 14, ThemeColors.Accent, WidgetPivot.Right).Inside(2, left: 4, right: 28).MaxLineCount = 1;

        // In front of the landscapes, which have a panel of their own.
        var blocking = Theme.Group(form, "BlockingPanel").AddComponent<Panel>();
        blocking.Depth = scroll.Panel.Depth + 1;
        // The shade covers the list only, so the settings and the save button stay within reach
        // while it is up.
        Theme.MakeTappable(Theme.Picture(blocking, "Shade", "White", ThemeColors.Shade).FillOf(list));

        Widget Setting(string name)
        {
            var cell = Theme.Area(settings, name).Sized(SettingWidth, SettingHeight - 4);
            Theme.Text(cell, "Label", name, 13, ThemeColors.FaintText, WidgetPivot.Left).Top(18, Gaps.Tight).MaxLineCount = 1;
            return cell;
        }
    }
}

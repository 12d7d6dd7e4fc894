/*
 * Builds the options window. Options makes a column of group buttons on the left, then a page for
 * each group in the scrolled container on the right, and one more page, ParentalControl, that has
 * no button in the column. A page is a table whose rows are given as a name and a method; Page
 * makes the icon, and the method, such as Value or Slider, adds the texts and controls beside it.
 * Row texts start empty and the pages are left active, so filling them and choosing between them
 * is up to other code.
 */
using GameEngine.Resources;
using GameEngine.Scene;
using GameEngine.Ui.Controls;
using GameEngine.Ui.Events;
using GameEngine.Ui.Layout;
using GameEngine.Ui.Widgets;
using Voxmoor.Tools.UiExtensions;
using Voxmoor.View.Materials;

namespace Voxmoor.Templates.View.Options;

/// <summary>The options: their groups on the left, two columns of rows on the right.</summary>
internal static class OptionsTemplates
{
    private const int ColumnWidth = 78;
    private const int RowHeight = 52;
    private const int IconSize = 38;
    /// <summary>
    /// Where the texts of a row begin: the icon starts at 4 and is 38 wide, which leaves a gap of 8
    /// before 50.
    /// </summary>
    private const int TextLeft = IconSize + 12;

    [Template("View/Options/OptionsView")]
    public static SceneObject Options()
    {
        var window = new WindowFrame("OptionsView");
        // The blue design gives grounds their colour by this name.
        window.Backdrop.SceneObject.Name = "Background";
        var safe = window.SafeArea;
        var column = Theme.Area(safe, "Groups").Left(ColumnWidth, from: Gaps.Medium).BottomAt(0, Gaps.Medium).TopAt(1, -WindowFrame.Head);
        var buttons = Theme.Area(column, "Buttons").Fill();
        var table = buttons.SceneObject.AddComponent<Table>();
        (table.Columns, table.Padding, table.Pivot) = (1, new System.Numerics.Vector2(0, 3), WidgetPivot.Top);
        buttons.Pivot = WidgetPivot.Top;
        // These names come back as the names of pages below and, behind OptGroup_, as the names of
        // the buttons' icons, so a new group needs both.
        foreach (var group in new[] { "Profile", "GraphicsAndSound", "Controls", "TexturePack", "RentChunk" })
            GroupButton(buttons, group);

        var page = window.Content.FromLeft(Gaps.Medium + ColumnWidth + Gaps.Small);
        var name = Theme.Text(Theme.Area(page, "GroupPlank").Top(30, Gaps.Margin, Gaps.Tight), "Group", "Group", 18, ThemeColors.TitleText, WidgetPivot.Left)
            .Fill(left: Gaps.Small, right: Gaps.Small);
        (name.Bold, name.MaxLineCount) = (true, 1);
        var scroll = Theme.Scroll(Theme.Inset(page, "List").Inside(Gaps.Small, bottom: 8, top: 36));
        scroll.ContentPivot = WidgetPivot.Top;
        var container = scroll.SceneObject.Find("Container")!.Transform;

        Page(container, "Profile", ("UserProfile", Value), ("UserAuthPassword", Value), ("EnableNotifications", Value), ("ParentalControl", Clickable),
            ("RestoreDefaults", Clickable), ("CopyDeviceId", Clickable), ("DeleteAccount", Clickable));
        Page(container, "GraphicsAndSound", ("SoundVolume", Slider), ("MusicVolume", Slider), ("ViewDistance", Slider), ("FieldOfView", Slider),
            ("EnableClouds", Value), ("FancyGraphics", Value), ("Shadows", Value), ("DisableNight", Value), ("EnableFPS", Value), ("AverageFPSInterval",
                Value));
        Page(container, "Controls", ("Sensitivity", Slider), ("InvertYAxis", Value), ("HorizontalMovementMode", Value), ("ShowInfoButtonOnPlayers", Value),
            ("SplitControlMode", Value), ("HideMovePad", Value), ("WSATouchOrClassical", Value));
        // Gives rows such as ClassicTexture, whose icon is then OptItem_ClassicTexture. The cast
        // gives the tuple the type that Page takes.
        Page(container, "TexturePack", [.. new[] { "Classic", "Medieval", "Modern", "Technology", "Renovation", "Halloween", "Christmas" }
            .Select(pack => ($"{pack}Texture", (Action<Widget>)Selectable))]);
        Page(container, "RentChunk", ("HighlightRentedChunks", Slider), ("EnableAutoHighlightMyChunks", Value));
        Page(container, "ParentalControl", ("EnableChat", Value), ("ParentalControlPassword", Value));
        return window.SceneObject;
    }

    private static void GroupButton(Widget column, string name)
    {
        var button = Theme.Button(column, name, icon: "Gear");
        button.Selectable = true;
        button.SelectedColor = ThemeColors.Selection;
        var ground = button.GetComponent<Sprite>()!;
        ground.Sized(ColumnWidth, 76);
        Show(ground.SceneObject.Find("Icon")!.GetComponent<Sprite>()!, $"OptGroup_{name}").Pin(WidgetPivot.Center, 44, 44, 0, 2);
    }

    private static void Page(Transform container, string name, params (string Name, Action<Widget> Fill)[] rows)
    {
        var page = new SceneObject(name, container.SceneObject);
        var table = page.AddComponent<Table>();
        // A page of few rows gives each the whole width.
        var columns = rows.Length > 2 ? 2 : 1;
        (table.Columns, table.Padding, table.Pivot) = (columns, new System.Numerics.Vector2(4, 3), WidgetPivot.Top);
        foreach (var (row, fill) in rows)
        {
            var area = Theme.Area(table, row).Sized(250, RowHeight);
            var icon = Theme.Icon(area, "Icon", "Gear").Pin(WidgetPivot.Left, IconSize, IconSize, 4);
            // The icon's name is the row's name behind OptItem_, with this one exception, so a new
            // row needs a sprite of that name in the shared atlas.
            Show(icon, row == "ParentalControl" ? "OptItem_ParentalControlUnlock" : $"OptItem_{row}");
            fill(area);
        }
    }

    private static void Clickable(Widget row)
    {
        Name(row).Inside(Gaps.Tight, left: TextLeft).MaxLineCount = 2;
        Collider(row);
    }

    private static void Value(Widget row)
    {
        TwoLines(row, "Value");
        Collider(row);
    }

    private static void Selectable(Widget row)
    {
        TwoLines(row, "Status");
        // The pack in use has a tick. On those that can be picked, the view shows an empty box over it.
        var box = Theme.Picture(row, "Box", "Row", ThemeColors.Positive).Pin(WidgetPivot.BottomLeft, 18, 18, TextLeft, 6);
        Theme.Icon(box, "Tick", "Check").Inside(2);
        // Tied to the box on all sides, so it covers the tick completely; its depth has to stay
        // above the tick's.
        Theme.Picture(row, "Selection", "Row", ThemeColors.Row).Depth(box.Depth + 2).FillOf(box);
        // Replaces the left edge that TwoLines has set: 50 + 24 = 74, clear of the box, which
        // spans 50 to 68.
        row.Part("Status").FromLeft(TextLeft + 24);
        Collider(row);
    }

    private static void Slider(Widget row)
    {
        // Name and number share the upper line and meet at 76 percent of the width, so a long name
        // can't run into the number.
        Name(row).Top(22, from: 2).FromLeft(TextLeft).RightAt(0.76f).MaxLineCount = 1;
        Theme.Text(row, "Number", "", 14, align: WidgetPivot.Right).Top(22, Gaps.Small, 2).LeftAt(0.76f).MaxLineCount = 1;
        var slider = Theme.Slider(row, "Slider").Widget().Bottom(26, from: 1).LeftAt(0, TextLeft - 4);
        // Rows of this kind get no Collider, so the thumb takes the touch itself. The path has to
        // match the parts that Theme.Slider makes.
        Theme.MakeTappable(slider.Part("Background/Foreground/Thumb"));
    }

    private static void TwoLines(Widget row, string second)
    {
        // Fits a row 52 high: the first line spans 3 to 27 from the top, and the second, 20 high
        // and 5 from the bottom, begins at 27 too.
        Name(row).Top(24, from: 3).Beside(4).MaxLineCount = 1;
        Theme.Text(row, second, "", 13, align: WidgetPivot.Left).Bottom(20, from: 5).Beside(4).MaxLineCount = 1;
    }

    /// <summary>
    /// Sets no limit on lines; the callers do, two for Clickable and one for the others.
    /// </summary>
    private static Label Name(Widget row)
    {
        var label = Theme.Text(row, "Label", "", 15, align: WidgetPivot.Left);
        label.Bold = true;
        return label;
    }

    private static Label Beside(this Label label, int right)
    {
        label.LeftAt(0, TextLeft).RightAt(1, -right);
        return label;
    }

    /// <summary>Lies on the icon; the view makes it as wide as the texts.</summary>
    private static void Collider(Widget row)
    {
        // Has the same place and size as the icon made in Page, so the two have to change
        // together.
        var area = Theme.Area(row, "Collider").Pin(WidgetPivot.Left, IconSize, IconSize, 4);
        area.SceneObject.AddComponent<BoxCollider>().Size = new System.Numerics.Vector3(IconSize, IconSize, 0);
        area.SceneObject.AddComponent<DragScroll>();
    }

    private static Sprite Show(Sprite icon, string name)
    {
        // The sprite name below belongs to the shared atlas, so the atlas has to change with it.
        // White then removes the tint the icon was made with, and the picture shows its own
        // colours.
        icon.Atlas = AtlasResources.SharedAtlas;
        icon.SpriteName = $"OptionsIcons/{name}";
        icon.Color = Color.White;
        return icon;
    }
}

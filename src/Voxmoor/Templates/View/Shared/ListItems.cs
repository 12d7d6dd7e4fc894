/*
 * Builds the row templates for paged lists: textures, icons with names, chat messages, home points
 * and way points. Row supplies the picture, drag handling and button colours, and Point adds to it
 * what both kinds of point show. ChatItem instead puts its own root together and draws a bubble
 * around its text. The drop-down items are built on Row as well, so a change there reaches them
 * too.
 */
using GameEngine.Resources;
using GameEngine.Scene;
using GameEngine.Ui.Controls;
using GameEngine.Ui.Widgets;
using Voxmoor.Tools.UiExtensions;
using Voxmoor.View.Materials;

namespace Voxmoor.Templates.View.Shared;

/// <summary>The rows of paged lists. Their list gives them their width.</summary>
internal static class ListItems
{
    [Template("View/Shared/ListItems/TextureListItem")]
    public static SceneObject TextureListItem()
    {
        var root = Row("TextureListItem", 64, 64);
        // The code gives both their sizes.
        Theme.Texture(root, "Background").Sized(56, 56).MainTexture = GameEngine.Graphics.Texture2D.White;
        // Raised two above the row's depth so that it shows over the white background, which has
        // the same size.
        Theme.Texture(root, "MainTexture").RaisedTo(root.Depth + 2).Sized(56, 56);
        return root.SceneObject;
    }

    [Template("View/Shared/ListItems/IconListItem")]
    public static SceneObject IconListItem()
    {
        // Dark enough for the green in which friends are written.
        var root = Row("IconListItem", 300, 36, color: ThemeColors.Row.Darker(0.28f));
        // The icon ends at 6 + 26 = 32, so the name, which starts at 40, keeps 8 clear of it.
        var icon = Theme.Picture(root, "Icon", "White", type: PictureType.Simple).Pin(WidgetPivot.Left, 26, 26, 6, 1);
        (icon.Atlas, icon.SpriteName) = (AtlasResources.SkinIcons, "skin_0");
        // Friends are written in a dark green.
        Name(root, 40, 10).Effect = LabelEffect.Outline;
        return root.SceneObject;
    }

    /// <summary>A bubble around a text; the distances between them count into the row's size.</summary>
    [Template("View/Shared/ListItems/ChatItem")]
    public static SceneObject ChatItem()
    {
        var root = Theme.Root("ChatItem").Sized(300, 24);
        root.SceneObject.AddComponent<UIButtonAdv>();
        root.SceneObject.AddComponent<DragScroll>();
        Theme.MakeTappable(root);
        var bubble = Theme.Row(root, "Background");
        var label = Theme.Text(root, "Label", "Message", 14, new Color(0.1f, 0.13f, 0.16f), WidgetPivot.Left).Depth(root.Depth + 2);
        label.Overflow = LabelOverflow.ResizeHeight;
        label.Width = 240;
        // The label grows in height with its text; with the pivot in its middle and no offset, it
        // grows evenly up and down from the root's centre.
        label.Pivot = WidgetPivot.Center;
        label.Transform.LocalPosition = System.Numerics.Vector3.Zero;
        label.Alignment = TextAlignment.Left;
        // Tied to the label's edges, the bubble follows the text as it wraps: 240 + 8 + 8 = 256
        // wide, and 6 + 5 = 11 higher than the text.
        bubble.LeftAt(label, 0, -8).RightAt(label, 1, 8).BottomAt(label, 0, -6).TopAt(label, 1, 5);
        return root.SceneObject;
    }

    [Template("View/Shared/ListItems/HomePointListItem")]
    public static SceneObject HomePointListItem() => Point("HomePointListItem", 0).SceneObject;

    [Template("View/Shared/ListItems/WayPointListItem")]
    public static SceneObject WayPointListItem()
    {
        var root = Point("WayPointListItem", 42);
        Theme.Picture(root, "Color", "Bar").Pin(WidgetPivot.Left, 14, 26, 9, 1);
        // Point starts the name at 12, where the colour bar now stands; the bar ends at 9 + 14 =
        // 23.
        root.Part("Label").FromLeft(32);
        // Fills the room of 42 asked of Point: it spans 88 to 124 from the right, and the
        // coordinates then begin at 132.
        var button = Theme.Button<UIStateButton>(root, "VisibilityButton", "", null, "EyeOff").Pin(WidgetPivot.Right, 36, 34, 88);
        // Relies on the button having a child called "Icon"; without one this throws while the
        // template is built.
        button.Icon = button.SceneObject.Find("Icon")!.GetComponent<Sprite>()!;
        button.IconActive = Theme.Icon(button, "IconActive", "Eye").Pin(WidgetPivot.Center, 17, 17, 0, 1);
        return root.SceneObject;
    }

    /// <summary>
    /// The room is extra space left of the edit button, which ends at 47 + 36 = 83. It moves the
    /// coordinates and shortens the name by the same amount, so the gap between them stays 200 -
    /// (90 + 102) = 8.
    /// </summary>
    private static Widget Point(string name, int room)
    {
        var root = Row(name, 420, 44);
        Theme.Button(root, "RemoveButton", "", ThemeColors.Negative, "Trash").Pin(WidgetPivot.Right, 36, 34, 6);
        Theme.Button(root, "EditButton", "", null, "Edit").Pin(WidgetPivot.Right, 36, 34, 47);
        Name(root, 12, 200 + room);
        var coordinates = Theme.Inset(root, "Coordinates").Pin(WidgetPivot.Right, 102, 26, 90 + room);
        // There the numbers are dark.
        if (Constants.IsAlternativeDesign)
            coordinates.SpriteName = "Row";
        Theme.Text(coordinates, "Label", "0:0", 14, ThemeColors.FaintText).Inside(Gaps.Tight, bottom: 2, top: 2).MaxLineCount = 1;
        return root;
    }

    internal static Label Name(Widget row, float left, float right)
    {
        var label = Theme.Text(row, "Label", "Name", align: WidgetPivot.Left).Fill(left: left, right: right, bottom: Gaps.Small, top: 5);
        label.MaxLineCount = 1;
        return label;
    }

    /// <summary>The list gives it its width and place.</summary>
    internal static Widget Row(string name, int width, int height, float units = TemplateUnits.Plain, Color? color = null)
    {
        var row = Theme.RootPicture(name, "Row", color ?? ThemeColors.Row, units);
        row.SceneObject.AddComponent<DragScroll>();
        row.Sized(width, height);
        Theme.MakeTappable(row);
        // The colour passed in sets only the picture; the selected, hover and pressed colours come
        // from the theme for every row.
        var button = row.SceneObject.AddComponent<UIButtonAdv>();
        button.Selectable = true;
        button.SelectedColor = ThemeColors.Active.Lighter(1.3f);
        button.HoverColor = ThemeColors.SelectedRow;
        button.PressedColor = ThemeColors.Row.Darker();
        return row;
    }
}

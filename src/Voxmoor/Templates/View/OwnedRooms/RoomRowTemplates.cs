/*
 * Builds the two kinds of room row and the tile for a landscape, each returned as a separate root
 * object. Both rows start from Row, which makes the tappable ground, and take their picture, texts
 * and signs from the same helpers. The wide row then moves some of those parts to its second
 * column, so a change to a helper shows in both. Depths are counted from the row's own, which
 * keeps texts and signs in front of the ground.
 */
using GameEngine.Resources;
using GameEngine.Scene;
using GameEngine.Ui.Controls;
using GameEngine.Ui.Widgets;
using Voxmoor.Tools.UiExtensions;
using Voxmoor.View.Materials;

namespace Voxmoor.Templates.View.OwnedRooms;

/// <summary>Rows for rooms, and the pictures of landscapes. Numbers on them are dark, so the rows are light.</summary>
internal static class RoomRowTemplates
{
    /// <summary>
    /// Text relies on this too: the picture covers 7 to 59 from the left, and texts begin at 52 +
    /// 13 = 65.
    /// </summary>
    private const int PictureSize = 52;

    /// <summary>Where the second column of the wide rows begins.</summary>
    private const float Middle = 0.47f;

    private static readonly Color Light = Color.FromHex("B9C4CC");
    private static readonly Color Ink = Color.FromHex("2B3640");

    [Template("View/OwnedRooms/OwnedRoomsListItem")]
    public static SceneObject ListItem()
    {
        var row = Row("OwnedRoomsListItem", 190, 66);
        Picture(row);
        Text(row, "Label", 13, 20, 3, 0);
        // The players' number stands on the picture, so that the name has a whole line.
        Theme.Icon(row, "OnlineIcon", "Person").RaisedTo(row.Depth + 4).Pin(WidgetPivot.BottomLeft, 14, 14, 9, 9);
        // Icon and number stay within the picture, which ends at 59: the icon takes 9 to 23, the
        // number 24 to 58. Depth + 4 puts them before the picture at + 2.
        var online = Theme.Text(row, "OnlineLabel", "(0)", 12, align: WidgetPivot.Left).RaisedTo(row.Depth + 4).Pin(WidgetPivot.BottomLeft, 34, 16, 24, 8);
        (online.Effect, online.MaxLineCount) = (LabelEffect.Outline, 1);
        Text(row, "EntriesLabel", 11, 17, 24, 20);
        Text(row, "LikesLabel", 11, 17, 42, 24);
        Theme.Icon(row, "LikeSprite", "ThumbUp").Pin(WidgetPivot.BottomRight, 17, 17, 5, 6);
        Signs(row, 5, 24);
        return row.SceneObject;
    }

    [Template("View/OwnedRooms/OwnedRoomsExtendedListItem")]
    public static SceneObject ExtendedListItem()
    {
        var row = Row("OwnedRoomsExtendedListItem", 560, 66);
        // The right 96 are for the owner's part: two buttons of 38 at 6 and 48 from the edge, and
        // the delimiter at 90.
        var inner = Theme.Picture(row, "Inner", "Row", Light.Lighter(1.08f)).Inside(5, left: 4, right: 96);
        Picture(row);
        // Ends 50 before the middle because the number of players begins 48 before it.
        Text(row, "Label", 15, 20, 5, 0).RightAt(Middle, -50);
        Text(row, "EntriesLabel", 12, 17, 26, 0).RightAt(Middle);
        Text(row, "LikesLabel", 12, 17, 44, 0).RightAt(Middle);
        Beside("TypeLabel", 26);
        Beside("ExpiresLabel", 44);
        Hang(Theme.Text(row, "OnlineLabel", "(0)", 13, Ink, WidgetPivot.Right), -48, -16, 5, 20);
        Hang(Theme.Icon(row, "OnlineIcon", "Person", Ink), -15, -1, 8, 14);
        Hang(Theme.Icon(row, "LikeSprite", "ThumbUp"), 6, 23, 7, 17);
        // The zeros do not matter here. Signs is called to make the two icons, and the next lines
        // find them by name and place them anew, so it has to run first.
        Signs(row, 0, 0);
        Hang(row.SceneObject.Find("ReadOnlySprite")!.GetComponent<Sprite>()!, 28, 45, 7, 17);
        Hang(row.SceneObject.Find("UploadedMapSprite")!.GetComponent<Sprite>()!, 50, 67, 7, 17);
        // The panel ends where the owner's buttons begin, or at the row's edge.
        var info = Theme.Button(row, "InfoButton", icon: "Info").Widget();
        info.RaisedTo(row.Depth + 3).Top(36, from: 14);
        // Both edges are measured from the right side of the inner panel, not of the row, so the
        // button keeps its width of 36 and moves along when the panel's end is moved.
        info.LeftAt(inner, 1, -44).RightAt(inner, 1, -8);
        Theme.Button(row, "EditButton", icon: "Edit").Pin(WidgetPivot.Right, 38, 38, 48);
        Theme.Button(row, "DeleteButton", "", ThemeColors.Negative, "Trash").Pin(WidgetPivot.Right, 38, 38, 6);
        Theme.Picture(row, "Delimiter", "White", Ink).Pin(WidgetPivot.Right, 2, 46, 90);
        Theme.Picture(row, "Highlight", "Outline", ThemeColors.Selection).Inside(-1);
        return row.SceneObject;

        void Beside(string name, int from)
        {
            var label = Theme.Text(row, name, "", 12, Ink, WidgetPivot.Left);
            label.MaxLineCount = 1;
            Hang(label, 6, 0, from, 17);
            // Replaces the right edge that Hang has just set at the middle line. The text now ends
            // 48 before the panel's end, 4 short of the info button, which begins at 44.
            label.RightAt(inner, 1, -48);
        }

        // Left and right are both offsets from the middle line, negative to the left of it, so
        // their difference is the width: 6 and 23 give an icon of 17.
        static void Hang(Widget part, int left, int right, int from, int height)
        {
            part.Top(height, from: from).LeftAt(Middle, left).RightAt(Middle, right);
        }
    }

    [Template("View/OwnedRooms/TemplateListItem")]
    public static SceneObject TemplateListItem()
    {
        var root = Theme.RootPicture("TemplateListItem", "Button", ThemeColors.Button).Sized(104, 126);
        Theme.MakeTappable(root);
        root.SceneObject.AddComponent<DragScroll>();
        var button = root.SceneObject.AddComponent<UIButtonAdv>();
        (button.HoverColor, button.PressedColor) = (ThemeColors.Button.Lighter(), ThemeColors.Button.Darker());
        // The 28 below the picture hold the label, which is 20 high and stands 7 above the edge.
        Landscape(root, "Icon").Inside(Gaps.Small, bottom: 28);
        Theme.Text(root, "Label", "Land", 14).Bottom(20, Gaps.Small, 7).MaxLineCount = 1;
        Theme.Picture(root, "Selection", "Outline", ThemeColors.Selection.Lighter(1.2f)).Inside(-2);
        return root.SceneObject;
    }

    private static Sprite Row(string name, int width, int height)
    {
        var row = Theme.RootPicture(name, "Row", Light).Sized(width, height);
        Theme.MakeTappable(row);
        row.SceneObject.AddComponent<DragScroll>();
        var button = row.SceneObject.AddComponent<UIButtonAdv>();
        (button.HoverColor, button.PressedColor) = (Light.Lighter(1.12f), Light.Darker());
        return row;
    }

    private static void Picture(Widget row) => Landscape(row, "TemplateSprite").RaisedTo(row.Depth + 2).Pin(WidgetPivot.Left, PictureSize, PictureSize, 7, 1);

    private static Sprite Landscape(Widget parent, string name)
    {
        var picture = Theme.Picture(parent, name, "White", Color.White, PictureType.Simple);
        // Without an atlas the picture stays a plain white square. With one it shows "Unknown"
        // until another sprite name is set.
        if (AtlasResources.TemplateAtlas is { } atlas)
            (picture.Atlas, picture.SpriteName) = (atlas, "Unknown");
        return picture;
    }

    private static Label Text(Widget row, string name, float size, int height, int from, int right)
    {
        // The value of right is what other parts need at that edge, and 4 more are added as a gap.
        // With 20, as for the entries beside the lock, the text ends 24 before the edge.
        var label = Theme.Text(row, name, "", size, Ink, WidgetPivot.Left)
            .Depth(row.Depth + 2).Top(height, from: from).LeftAt(0, PictureSize + 13).RightAt(1, -right - 4);
        label.MaxLineCount = 1;
        if (name == "Label")
            label.Overflow = LabelOverflow.ClampContent;
        return label;
    }

    /// <summary>May only be looked at; was brought along by its owner.</summary>
    private static void Signs(Widget row, int x, int y)
    {
        Theme.Icon(row, "ReadOnlySprite", "Lock", ThemeColors.Negative).Pin(WidgetPivot.TopRight, 15, 15, x, y);
        Theme.Icon(row, "UploadedMapSprite", "Up").Pin(WidgetPivot.TopLeft, 15, 15, 8, 8).Depth(row.Depth + 4);
    }
}

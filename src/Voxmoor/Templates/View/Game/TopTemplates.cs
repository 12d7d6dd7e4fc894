/*
 * Builds the button rows, the position bar, the TTL display, the leave button, the status effects,
 * the quest bar and the FPS text, which stands in the lower left corner. Each method returns the
 * root of its tree and sets no template component, so the parts are reached by their object names.
 * Places are mostly given as anchors, as a fraction of the target's side plus a distance, and
 * HudParts adds lists and badges to buttons.
 */
using GameEngine.Resources;
using GameEngine.Scene;
using GameEngine.Ui.Widgets;
using Voxmoor.Tools.UiExtensions;

namespace Voxmoor.Templates.View.Game;

/// <summary>What stands along the upper edge of the screen.</summary>
internal static class TopTemplates
{
    private const float ButtonSide = 36;

    [Template("View/Game/HUD/TopButtons")]
    public static SceneObject TopButtons()
    {
        var root = Theme.ScreenRoot("TopButtons", TemplateUnits.Fine);
        var area = Theme.Area(root, "RootWidget").Fill();

        var left = Theme.Area(root, "LeftButtons").FillOf(area, left: 3, right: 3, bottom: 3, top: 3);
        // The places follow each other without a gap, 36 apart, so place 3 begins at 108. Two
        // buttons must not get the same number.
        var chat = Left(Theme.Button(left, "ChatButton", "", ThemeColors.Sheer, "Chat").Square(ButtonSide), 0);
        Theme.Icon(chat, "FilterIcon", "Filter").Pin(WidgetPivot.BottomRight, 13, 13, 1, 4);
        var list = Left(Theme.Button(left, "DropDownButton", "", ThemeColors.Sheer, "Down").Square(ButtonSide), 1);
        // The list is a child of its button and starts inactive. It opens below the button and to
        // the right, so it needs 190 of free room on that side.
        HudParts.FancyList(list, 190, 260);
        HudParts.Badge(list);
        Left(Theme.Button(left, "PlayerTeleport", "", ThemeColors.Sheer, "People").Square(ButtonSide), 2);
        HudParts.Badge(Left(Theme.Button(left, "Bosses", "", ThemeColors.Sheer, "Skull").Square(ButtonSide), 3));
        HudParts.Badge(Left(Theme.Button(left, "Clans", "", ThemeColors.Sheer, "Shield").Square(ButtonSide), 4));

        var right = Theme.Area(root, "RightButtons").FillOf(area, left: 3, right: 3, bottom: 3, top: 3);
        // MenuButton and HelpButton share the corner, and both store buttons the place beside it;
        // of each pair, only one can show without covering the other. The chain starts here, so
        // the menu must be made before the buttons that hang on it.
        var menu = Right(Theme.Button(right, "MenuButton", "", ThemeColors.Sheer, "Menu").Square(ButtonSide), null);
        Right(Theme.Button(right, "HelpButton", "", ThemeColors.Sheer, "Help").Square(ButtonSide), null);
        var store = Right(Theme.Button(right, "StoreButton", "", ThemeColors.Sheer, "Shop").Square(ButtonSide), menu);
        HudParts.Badge(store);
        HudParts.Badge(Right(Theme.Button(right, "StoreStandButton", "", ThemeColors.Sheer, "Shop").Square(ButtonSide), menu));
        var camera = Right(Theme.Button(right, "CameraButton", "", ThemeColors.Sheer, "Eye").Square(ButtonSide), store);
        HudParts.Badge(Right(Theme.Button(right, "DailyQuestsButton", "", ThemeColors.Sheer, "Scroll").Square(ButtonSide), camera));
        return root.SceneObject;

        Widget Left(UIButtonAdv button, int place) => button.Widget().Pin(WidgetPivot.TopLeft, ButtonSide, ButtonSide, place * ButtonSide);

        // Every button hangs on the one to its right, so that they close up when one moves.
        UIButtonAdv Right(UIButtonAdv button, Component? neighbour)
        {
            if (neighbour == null)
                return button.Pin(WidgetPivot.TopRight, ButtonSide, ButtonSide);
            // The right edge sits on the neighbour's left one, and the height is taken from the
            // neighbour. Counted from the corner, the store begins at 72, the camera at 108 and
            // the daily quests at 144.
            button.LeftAt(neighbour, 0, -ButtonSide).RightAt(neighbour, 0).BottomAt(neighbour, 0).TopAt(neighbour, 1);
            return button;
        }
    }

    [Template("View/Game/HUD/PositionInfo")]
    public static SceneObject PositionInfo()
    {
        var root = Theme.Root("PositionInfo", TemplateUnits.Fine).Sized(640, 34.7f);
        var position = Theme.Button(root, "Position", "0:0", HudParts.Chip, size: 17).Widget();
        position.Hang(0.5f, -79.4f, 0.5f, 79.4f, 1, -34.7f, 1, 0);
        // Theme.Button has already made this label, so it is fetched by name to move it aside. It
        // is taken before the direction gets a child that is called Label, too.
        var coordinates = position.SceneObject.Find("Label")!.GetComponent<Label>()!;
        // The bar is 158.8 wide. The coordinates begin at 68 and the direction ends at 158.8 - 92
        // = 66.8, so the two texts stay 1.2 apart. Change both insets together.
        coordinates.Fill(left: 68, right: Gaps.Small, bottom: Gaps.Tight, top: 3);
        var direction = Theme.Area(position, "Direction").Fill(left: Gaps.Small, right: 92, bottom: Gaps.Tight, top: 3);
        var name = Theme.Text(direction, "Label", "North", 14).Fill();
        name.MaxLineCount = 1;
        Theme.Picture(root, "Frame", "Outline").FillOf(position);
        Below("PositionLabel", 12, 0);
        var privilege = Below("Privilege", 12, 25);
        privilege.Color = ThemeColors.Accent;
        privilege.Text = "VIP";
        // The text is complete but hidden; enabling the label is enough to show it.
        privilege.Enabled = false;
        return root.SceneObject;

        Label Below(string label, float size, float from)
        {
            var text = Theme.Text(root, label, "", size);
            text.Effect = LabelEffect.Shadow;
            text.LeftAt(position, 0.5f, -160).RightAt(position, 0.5f, 160).TopAt(position, 0, -(from + 2)).BottomAt(position, 0, -(from + 17));
            return text;
        }
    }

    /// <summary>Hangs from a line along the upper edge.</summary>
    [Template("View/Game/HUD/TTL")]
    public static SceneObject Ttl()
    {
        var root = Theme.Root("TTL", TemplateUnits.Fine).Sized(Theme.ScreenWidth, 0.5f);
        // 98 wide and a little right of the middle; the list button follows after a gap of 2 at
        // the same height.
        var ground = Theme.Picture(root, "Ground", "White", HudParts.Chip).Hang(0.5f, -31, 0.5f, 67, 1, -80, 1, -48);
        Theme.Picture(root, "Frame", "Outline").FillOf(ground);
        Theme.Text(root, "Label", "0", 17).FillOf(ground, left: Gaps.Small, right: Gaps.Small, bottom: 3, top: 3).MaxLineCount = 1;
        var list = Theme.Button(root, "Button", "", ThemeColors.Sheer, "Down").Square(32).Hang(0.5f, 69, 0.5f, 101, 1, -80, 1, -48);
        HudParts.FancyList(list, 260, 220);
        // A square of 16 around the point 100, -50, which is almost the upper right corner of the
        // list button at 101, -48.
        var badge = Theme.Picture(root, "Notification", "Dot", ThemeColors.Negative.Lighter(1.4f), PictureType.Simple)
            .Hang(0.5f, 92, 0.5f, 108, 1, -58, 1, -42).RaisedTo(20);
        Theme.Text(badge, "Label", "1", 10).Fill();
        return root.SceneObject;
    }

    [Template("View/Game/HUD/LeaveButton")]
    public static SceneObject LeaveButton()
    {
        var root = Theme.Root("LeaveButton", TemplateUnits.Fine).Sized(160, 29);
        // Pinned to the root's middle with a size of its own, so it may be wider than the root and
        // does not stretch with it.
        Theme.Button(root, "Button", "Leave", ThemeColors.Negative).Pin(WidgetPivot.Center, 190, Heights.Button, 0, 30);
        return root.SceneObject;
    }

    /// <summary>
    /// Lies 4 below the parent's lower edge, flush with its right one. The 60 in height are two
    /// rows of 30, the side of a status effect sign.
    /// </summary>
    [Template("View/Game/HUD/StatusEffects")]
    public static SceneObject StatusEffects()
    {
        // Room for two rows; the first stands in its upper half.
        var root = Theme.Root("StatusEffects", TemplateUnits.Fine).Sized(30, 60).Hang(1, -30, 1, 0, 0, -64, 0, -4);
        Theme.Group(root, "Items").Transform.LocalPosition = new(0, 48, 0);
        return root.SceneObject;
    }

    [Template("View/Game/HUD/QuestProgressBar")]
    public static SceneObject QuestProgressBar()
    {
        // The anchors leave 34 in height. The text takes 2 to 19 from the top and the bar 20 to
        // 31, so only 1 lies between them; a larger text needs a taller root.
        var root = Theme.Root("QuestProgressBar", TemplateUnits.Fine).Sized(170, 31).Hang(1, -170, 1, 0, 0, -38, 0, -4);
        Theme.Picture(root, "Ground", "White", HudParts.Glass).Fill();
        Theme.Text(root, "QuestInfo", "Quest 0/1", 12).Top(17, 5, 2).MaxLineCount = 1;
        var bar = Theme.ProgressBar(root, "ProgressBar", ThemeColors.Selection).Widget().Bottom(11, 5, 3);
        // Fills the bar as its child and is raised over it, so the marks stay visible on the
        // filled part.
        var marks = Theme.Picture(bar, "Separator", "White", ThemeColors.FaintText, PictureType.Tiled).Fill();
        // The bar counts on marks four units wide, as many as the picture has texels.
        marks.RaisedTo(6).TexelSize = 1;
        return root.SceneObject;
    }

    [Template("View/Game/HUD/FPS")]
    public static SceneObject Fps()
    {
        var root = Theme.ScreenRoot("FPS", TemplateUnits.Fine);
        var label = Theme.Text(root, "Label", "FPS 60", 12, align: WidgetPivot.BottomLeft).Pin(WidgetPivot.BottomLeft, 70, 18, Gaps.Small, 2);
        label.Effect = LabelEffect.Outline;
        return root.SceneObject;
    }
}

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
        var root = Theme.Root("TopButtons", TemplateUnits.Fine, 2048, 1536);
        int S(float units) => Theme.Scaled(root, units);
        var area = Theme.Area(root, "RootWidget").Fill();

        var left = Theme.Area(root, "LeftButtons").FillOf(area.Transform, S(3), S(3), S(3), S(3));
        var chat = Left(HudParts.Button<UIButtonAdv>(left, "ChatButton", "Chat", ButtonSide), 0);
        Theme.Icon(chat, "FilterIcon", "Filter").Pin(WidgetPivot.BottomRight, S(13), S(13), S(1), S(4));
        var list = Left(HudParts.Button<UIButtonAdv>(left, "DropDownButton", "Down", ButtonSide), 1);
        HudParts.FancyList(list, 190, 260);
        HudParts.Badge(list);
        Left(HudParts.Button<UIButtonAdv>(left, "PlayerTeleport", "People", ButtonSide), 2);
        HudParts.Badge(Left(HudParts.Button<UIButtonAdv>(left, "Bosses", "Skull", ButtonSide), 3));
        HudParts.Badge(Left(HudParts.Button<UIButtonAdv>(left, "Clans", "Shield", ButtonSide), 4));

        var right = Theme.Area(root, "RightButtons").FillOf(area.Transform, S(3), S(3), S(3), S(3));
        var menu = Right(HudParts.Button<UIButtonAdv>(right, "MenuButton", "Menu", ButtonSide), null);
        Right(HudParts.Button<UIButtonAdv>(right, "HelpButton", "Help", ButtonSide), null);
        var store = Right(HudParts.Button<UIButtonAdv>(right, "StoreButton", "Bag", ButtonSide), menu);
        HudParts.Badge(store);
        HudParts.Badge(Right(HudParts.Button<UIButtonAdv>(right, "StoreStandButton", "Bag", ButtonSide), menu));
        var camera = Right(HudParts.Button<UIButtonAdv>(right, "CameraButton", "Camera", ButtonSide), store);
        HudParts.Badge(Right(HudParts.Button<UIButtonAdv>(right, "DailyQuestsButton", "Book", ButtonSide), camera));
        return root.SceneObject;

        Widget Left(Widget button, int place) => button.Pin(WidgetPivot.TopLeft, S(ButtonSide), S(ButtonSide), S(place * ButtonSide), 0);

        // Every button hangs on the one to its right, so that they close up when one moves.
        Widget Right(Widget button, Widget? neighbour)
        {
            if (neighbour == null)
                return button.Pin(WidgetPivot.TopRight, S(ButtonSide), S(ButtonSide));
            button.LeftAnchor.Set(neighbour.Transform, 0, -S(ButtonSide));
            button.RightAnchor.Set(neighbour.Transform, 0, 0);
            button.BottomAnchor.Set(neighbour.Transform, 0, 0);
            button.TopAnchor.Set(neighbour.Transform, 1, 0);
            return button;
        }
    }

    [Template("View/Game/HUD/PositionInfo")]
    public static SceneObject PositionInfo()
    {
        var root = Theme.Root("PositionInfo", TemplateUnits.Fine, 2048, 111);
        int S(float units) => Theme.Scaled(root, units);
        var position = Theme.Button<UIButtonAdv>(root, "Position", "0:0", HudParts.Chip, size: 17).GetComponent<Widget>()!;
        position.Hang(0.5f, -254, 0.5f, 254, 1, -111, 1, 0);
        var coordinates = position.SceneObject.Find("Label")!.GetComponent<Label>()!;
        coordinates.Fill(S(68), S(6), S(4), S(3));
        var direction = Theme.Area(root, "Direction").FillOf(position.Transform, S(6), S(92), S(4), S(3));
        var name = Theme.Text(direction, "Label", "North", 14).Fill();
        name.MaxLineCount = 1;
        Theme.Picture(root, "Frame", "Outline").FillOf(position.Transform);
        Below("PositionLabel", 12, 0);
        var privilege = Below("Privilege", 12, 15);
        privilege.Color = ThemeColors.Accent;
        privilege.Text = "VIP";
        privilege.Enabled = false;
        return root.SceneObject;

        Label Below(string label, float size, float from)
        {
            var text = Theme.Text(root, label, "", size);
            text.Effect = LabelEffect.Shadow;
            text.LeftAnchor.Set(position.Transform, 0.5f, -S(160));
            text.RightAnchor.Set(position.Transform, 0.5f, S(160));
            text.TopAnchor.Set(position.Transform, 0, -S(from + 2));
            text.BottomAnchor.Set(position.Transform, 0, -S(from + 17));
            return text;
        }
    }

    /// <summary>Hangs from a line along the upper edge.</summary>
    [Template("View/Game/HUD/TTL")]
    public static SceneObject Ttl()
    {
        var root = Theme.Root("TTL", TemplateUnits.Fine, 2048, 2);
        int S(float units) => Theme.Scaled(root, units);
        var ground = Theme.Picture(root, "Ground", "White", HudParts.Glass).Hang(0.5f, -S(79), 0.5f, S(51), 1, -S(64), 1, -S(38));
        Theme.Picture(root, "Frame", "Outline").FillOf(ground.Transform);
        Theme.Text(root, "Label", "0", 14).FillOf(ground.Transform, S(6), S(6), S(3), S(3)).MaxLineCount = 1;
        var list = HudParts.Button<UIButtonAdv>(root, "Button", "Down", 26).Hang(0.5f, S(53), 0.5f, S(79), 1, -S(64), 1, -S(38));
        HudParts.FancyList(list, 300, 220);
        var badge = Theme.Picture(root, "Notification", "Dot", ThemeColors.Negative.Lighter(1.4f), PictureType.Simple)
            .Hang(0.5f, S(70), 0.5f, S(86), 1, -S(48), 1, -S(32)).RaisedTo(20);
        Theme.Text(badge, "Label", "1", 10).Fill();
        return root.SceneObject;
    }

    [Template("View/Game/HUD/LeaveButton")]
    public static SceneObject LeaveButton()
    {
        var root = Theme.Root("LeaveButton", TemplateUnits.Fine, 512, 92);
        int S(float units) => Theme.Scaled(root, units);
        Theme.Button<UIButtonAdv>(root, "Button", "Leave", ThemeColors.Negative).GetComponent<Widget>()!.Pin(WidgetPivot.Center, S(190), S(38), 0, -S(8));
        return root.SceneObject;
    }

    [Template("View/Game/HUD/StatusEffects")]
    public static SceneObject StatusEffects()
    {
        // Room for two rows; the first stands in its upper half.
        var root = Theme.Root("StatusEffects", TemplateUnits.Fine, 96, 192).Hang(1, -30, 1, 0, 0, -64, 0, -4);
        Theme.Group(root, "Items").Transform.LocalPosition = new(0, 48, 0);
        return root.SceneObject;
    }

    [Template("View/Game/HUD/QuestProgressBar")]
    public static SceneObject QuestProgressBar()
    {
        var root = Theme.Root("QuestProgressBar", TemplateUnits.Fine, 544, 100).Hang(1, -170, 1, 0, 0, -38, 0, -4);
        int S(float units) => Theme.Scaled(root, units);
        Theme.Picture(root, "Ground", "White", HudParts.Glass).Fill();
        Theme.Text(root, "QuestInfo", "Quest 0/1", 12).Top(S(17), S(5), S(2)).MaxLineCount = 1;
        var bar = Theme.ProgressBar(root, "ProgressBar", ThemeColors.Selection).GetComponent<Widget>()!.Bottom(S(11), S(5), S(3));
        var marks = Theme.Picture(bar, "Separator", "White", ThemeColors.Backdrop, PictureType.Tiled).Fill();
        marks.RaisedTo(6);
        return root.SceneObject;
    }

    [Template("View/Game/HUD/FPS")]
    public static SceneObject Fps()
    {
        var root = Theme.Root("FPS", TemplateUnits.Fine, 2048, 1536);
        int S(float units) => Theme.Scaled(root, units);
        var label = Theme.Text(root, "Label", "FPS 60", 12, align: WidgetPivot.TopLeft).Pin(WidgetPivot.TopLeft, S(80), S(18), S(6), S(42));
        label.Effect = LabelEffect.Outline;
        return root.SceneObject;
    }
}

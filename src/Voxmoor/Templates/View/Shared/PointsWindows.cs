using GameEngine.Resources;
using GameEngine.Scene;
using GameEngine.Ui.Widgets;
using Voxmoor.Tools.UiExtensions;
using Voxmoor.View.Game.Shared.Button;
using Voxmoor.View.Ui;

namespace Voxmoor.Templates.View.Shared;

/// <summary>The windows with the player's home points and way points.</summary>
internal static class PointsWindows
{
    [Template("View/Shared/Windows/HomePointsWindow")]
    public static SceneObject HomePoints() => Window("HomePointsWindow");

    [Template("View/Shared/Windows/WayPointsWindow")]
    public static SceneObject WayPoints() => Window("WayPointsWindow");

    private static SceneObject Window(string name)
    {
        var root = Theme.RootPicture(name, "White", ThemeColors.Backdrop);
        Theme.MakeTappable(root);
        var inner = Theme.Area(root, "BackgroundInner");
        var frame = Theme.Frame(inner, "Slab").Fill(60, 60, 14, 14);
        var strip = Theme.Picture(inner, "TopStrip", "Wood").Depth(frame.Depth + 1).Top(38, 72, 26);
        Theme.Text(strip, "Label", "Title", Theme.TitleSize, ThemeColors.TitleText).Fill(10, 10, 4, 4).MaxLineCount = 1;
        ListParts.WaitingList(inner, "List").RaisedTo(frame.Depth + 1).Fill(72, 72, 78, 72);

        var back = Theme.Button<UIButtonAdv>(inner, "BackButton", LangResources.Windows.Back, null, "Back").GetComponent<Widget>()!;
        Place(back, 0.1f, 8, 0.45f, 0);
        var add = Theme.Button<UIButtonAdv>(inner, "PositiveButton", "", ThemeColors.Positive, "Plus").GetComponent<Widget>()!;
        Place(add, 0.55f, 0, 0.9f, -8);
        add.SceneObject.Find("Icon")!.GetComponent<Widget>()!.Pin(WidgetPivot.Left, 17, 17, 12, 1);
        Price(add);
        return root.SceneObject;

        void Place(Widget button, float left, int leftOffset, float right, int rightOffset)
        {
            button.RaisedTo(frame.Depth + 1).Bottom(40, 0, 26);
            button.LeftAnchor.Set(left, leftOffset);
            button.RightAnchor.Set(right, rightOffset);
        }
    }

    /// <summary>A caption with a price, side by side in the middle of a button.</summary>
    internal static PriceButton Price(Widget button)
    {
        var holder = Theme.Area(button, "PriceButton").Fill(34, 8, 5, 3);
        var table = holder.SceneObject.AddComponent<UITablePositioned>();
        table.Columns = 3;
        table.Pivot = UITablePositioned.PivotPosition.Center;
        table.VerticalPivot = UITablePositioned.VerticalPivotPosition.Center;
        table.Padding = new Vector2(3, 0);
        var price = holder.SceneObject.AddComponent<PriceButton>();
        price.Label = Text("Label", ThemeColors.Text);
        price.Icon = Theme.Icon(holder, "Icon", "Coin");
        price.PriceLabel = Text("PriceLabel", ThemeColors.Accent);
        return price;

        Label Text(string name, GameEngine.Maths.Color color)
        {
            var label = Theme.Text(holder, name, name, Theme.TextSize, color);
            label.Overflow = LabelOverflow.ResizeFreely;
            label.MaxLineCount = 1;
            return label;
        }
    }
}

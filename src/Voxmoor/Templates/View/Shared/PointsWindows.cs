/*
 * Builds the home point and way point windows, which differ only in their name and hint. Window
 * lays out the hint, the waiting list and a footer with a way back and an add button, and then has
 * Price fill the add button. Price works on any button widget and returns the component that holds
 * the caption, icon and price label.
 */
using GameEngine.Resources;
using GameEngine.Scene;
using GameEngine.Ui.Widgets;
using Voxmoor.View.Game.Shared.Button;
using Voxmoor.View.Ui;

namespace Voxmoor.Templates.View.Shared;

/// <summary>The windows with the player's home points and way points.</summary>
internal static class PointsWindows
{
    [Template("View/Shared/Windows/HomePointsWindow")]
    public static SceneObject HomePoints() => Window("HomePointsWindow", LangResources.Messages.HomePointsHint);

    [Template("View/Shared/Windows/WayPointsWindow")]
    public static SceneObject WayPoints() => Window("WayPointsWindow", LangResources.Messages.WayPointsHint);

    private static SceneObject Window(string name, string hint)
    {
        var window = new WindowFrame(name);
        // The way back stands in the footer.
        window.BackButton.Hidden();
        Theme.Text(window.Content, "Hint", hint, 13, ThemeColors.FaintText).Top(Heights.Caption, Gaps.Margin, Gaps.Medium);
        // The top adds up the hint's height and the gaps around it, and the bottom keeps the
        // footer free, so a change to the hint's place must be repeated here.
        ListParts.WaitingList(window.Content, "List").Inside(Gaps.Margin, bottom: Heights.Footer, top: Heights.Caption + Gaps.Medium + Gaps.Tight);
        Theme.Button(window.Content, "BackButton", LangResources.Windows.Back, icon: "Back").InFooter().LeftAt(0.1f, Gaps.Medium).RightAt(0.45f);
        // Its own caption is empty because Price adds the label. The two buttons leave the middle
        // tenth of the footer, 0.45 to 0.55, between them.
        var add = Theme.Button(window.Content, "PositiveButton", "", ThemeColors.Positive, "Plus").InFooter().LeftAt(0.55f).RightAt(0.9f, -Gaps.Medium);
        add.Part("Icon").Pin(WidgetPivot.Left, 17, 17, 12, 1);
        Price(add.Widget());
        return window.SceneObject;
    }

    /// <summary>A caption with a price, side by side in the middle of a button.</summary>
    internal static PriceButton Price(Widget button)
    {
        // Starts at 34 to clear the plus icon, which ends at 12 + 17 = 29.
        var holder = Theme.Area(button, "PriceButton").Fill(left: 34, right: Gaps.Medium, bottom: 5, top: 3);
        var table = holder.SceneObject.AddComponent<UITablePositioned>();
        // One column each for the caption, the coin and the price, which keeps them in one line.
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
            // The label takes the size of its text, so the table can set the three parts close
            // together whatever the caption's length.
            label.Overflow = LabelOverflow.ResizeFreely;
            label.MaxLineCount = 1;
            return label;
        }
    }
}

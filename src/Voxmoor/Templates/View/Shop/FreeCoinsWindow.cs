/*
 * Builds the free coins window and, as a separate template, one row of its list. The window
 * supplies the scroll view and the container for rows; both methods hand their parts over through
 * template fields.
 */
using GameEngine.Resources;
using GameEngine.Scene;
using GameEngine.Ui.Widgets;
using Voxmoor.Module.FreeCoins;

namespace Voxmoor.Templates.View.Shop;

internal static class FreeCoinsWindow
{
    [Template("View/Shop/FreeCoins")]
    public static SceneObject Window()
    {
        var window = WindowFrame.Typed("FreeCoins", out FreeCoinsTemplate template);
        (template.ScrollView, template.Container) = FineRows.List(Theme.Inset(window.Content, "List").Inside(Gaps.Margin));
        return window.SceneObject;
    }

    [Template("View/Shop/FreeCoinsItem")]
    public static SceneObject Item()
    {
        var (template, root, ground) = FineRows.Make<FreeCoinsItemTemplate>("FreeCoinsItem", 64);
        template.Icon = Theme.Picture(ground, "Icon", "Reward/Community", type: PictureType.Simple).Pin(WidgetPivot.Left, 48, 48, 10);
        // Counted from the right edge, the button takes 10 to 132, the value 142 to 202 and the
        // coin 208 to 232, so the name stops at 240. On the left the icon ends at 58 and the name
        // starts at 72.
        template.Name = Theme.Text(ground, "Name", "Name", 17, align: WidgetPivot.Left).Inside(Gaps.Tight, left: 72, right: 240);
        template.Currency = Theme.Picture(ground, "Currency", "Store/CoinIcon", type: PictureType.Simple).Pin(WidgetPivot.Right, 24, 24, 208);
        template.Value = Theme.Text(ground, "Value", "0", 18, ThemeColors.Accent, WidgetPivot.Left).Pin(WidgetPivot.Right, 60, 30, 142);
        template.Claim = Theme.Button(ground, "Claim", LangResources.Achievements.Claim, ThemeColors.Positive, size: 15)
            .RaisedTo(10).Pin(WidgetPivot.Right, 122, 42, 10);
        return root.SceneObject;
    }
}

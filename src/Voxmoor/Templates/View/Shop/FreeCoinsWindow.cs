using GameEngine.Resources;
using GameEngine.Scene;
using GameEngine.Ui.Widgets;
using Voxmoor.Module.FreeCoins;
using Voxmoor.Tools.UiExtensions;

namespace Voxmoor.Templates.View.Shop;

internal static class FreeCoinsWindow
{
    [Template("View/Shop/FreeCoins")]
    public static SceneObject Window()
    {
        var window = WindowLayout.Make("FreeCoins");
        var template = window.Root.SceneObject.AddComponent<FreeCoinsTemplate>();
        template.Template = window.Layout;
        var gap = Theme.Scaled(window.Content, 10);
        (template.ScrollView, template.Container) = FineRows.List(Theme.Inset(window.Content, "List").Fill(gap, gap, gap, gap));
        return window.Root.SceneObject;
    }

    [Template("View/Shop/FreeCoinsItem")]
    public static SceneObject Item()
    {
        var (template, root, ground) = FineRows.Make<FreeCoinsItemTemplate>("FreeCoinsItem", 64);
        int S(float units) => Theme.Scaled(root, units);
        template.Icon = Theme.Picture(ground, "Icon", "Reward/Community", type: PictureType.Simple).Pin(WidgetPivot.Left, S(48), S(48), S(10));
        template.Name = Theme.Text(ground, "Name", "Name", 17, align: WidgetPivot.Left).Fill(S(72), S(240), S(4), S(4));
        template.Currency = Theme.Picture(ground, "Currency", "Store/CoinIcon", type: PictureType.Simple).Pin(WidgetPivot.Right, S(24), S(24), S(208));
        template.Value = Theme.Text(ground, "Value", "0", 18, ThemeColors.Accent, WidgetPivot.Left).Pin(WidgetPivot.Right, S(60), S(30), S(142));
        template.Claim = Theme.Button<UIButtonAdv>(ground, "Claim", LangResources.Achievements.Claim, ThemeColors.Positive, size: 15);
        template.Claim.GetComponent<Widget>()!.RaisedTo(10).Pin(WidgetPivot.Right, S(122), S(42), S(10));
        return root.SceneObject;
    }
}

using GameEngine.Resources;
using GameEngine.Scene;
using GameEngine.Ui.Widgets;
using Voxmoor.Module.Fest;
using Voxmoor.Module.Sales.View;
using Voxmoor.Tools.UiExtensions;

namespace Voxmoor.Templates.View.Shop;

/// <summary>The dialogs of the shop.</summary>
internal static class ShopDialogs
{
    /// <summary>Bodies stand before the stage's ground.</summary>
    private const int StageZ = -150;

    [Template("View/Shop/BuyShopItemDialog")]
    public static SceneObject BuyShopItemDialog()
    {
        var (root, card) = FineDialog.Make("BuyShopItemDialog", 420, 404);
        int S(float units) => Theme.Scaled(root, units);
        var template = root.SceneObject.AddComponent<BuyShopItemDialogTemplate>();
        FineDialog.Bind(template, root);
        template.Name = (UILabelAdvanced)FineDialog.Title(card, "Name");

        var stage = Theme.Inset(card, "Stage").Fill(S(12), S(12), S(108), S(52));
        template.Simple = Theme.Group(stage, "Simple");
        Theme.Icon(template.Simple.Transform, "Icon", "Gift").At(0, 0, 320, 320);
        template.Item = Theme.Group(stage, "Item");
        template.Pack = Theme.Group(stage, "Pack");
        template.PackIcon = Theme.Picture(template.Pack.Transform, "PackIcon", "Categories/DEFAULT", type: PictureType.Simple).At(0, 40, 400, 400);
        template.Description = ShopWindow.Label(template.Pack.Transform, "Description", 15, ThemeColors.FaintText);
        template.Description.Bottom(S(34), S(10), S(6)).RaisedTo(30);
        template.Skin = Theme.Group(stage, "Skin");
        template.Skin.Transform.LocalPosition = new Vector3(0, 0, StageZ);
        template.PrevSkin = Arrow("PrevSkin", "Back", WidgetPivot.Left);
        template.NextSkin = Arrow("NextSkin", "Next", WidgetPivot.Right);
        template.AddToFavoritesButton = Star("AddToFavoritesButton", ThemeColors.Button);
        template.AddToFavoritesButton.SceneObject.Find("Icon")!.GetComponent<Sprite>()!.Color = new GameEngine.Maths.Color(0.55f, 0.55f, 0.6f);
        template.RemoveFromFavoritesButton = Star("RemoveFromFavoritesButton", ThemeColors.Active);

        MakeQuantity(template, card);
        var price = Theme.Area(card, "PriceLine").Bottom(S(36), 0, S(62));
        price.LeftAnchor.Set(0.5f, S(6));
        price.RightAnchor.Set(1, -S(14));
        template.Price = ShopWindow.Label(price, "Price", 20, ThemeColors.Accent, WidgetPivot.Left);
        template.Price.Fill(S(82), 0);
        template.CoinIcon = Currency("CoinIcon", "Store/CoinIcon");
        template.GemIcon = Currency("GemIcon", "Store/GemIcon");
        template.CouponIcon = Currency("CouponIcon", "Store/Sun");

        template.CloseButton = FineDialog.Button(card, "CloseButton", 0, 0.5f);
        template.BuyButton = FineDialog.Button(card, "BuyButton", 0.5f, 1, ThemeColors.Positive);
        template.EquipButton = FineDialog.Button(card, "EquipButton", 0.5f, 1, ThemeColors.Positive);
        return root.SceneObject;

        UIButtonAdv Arrow(string name, string icon, WidgetPivot side)
        {
            var button = Theme.Button<UIButtonAdv>(template.Skin.Transform, name, icon: icon);
            button.GetComponent<Widget>()!.RaisedTo(30).Pin(side, S(40), S(60), S(8));
            return button;
        }

        UIButtonAdv Star(string name, GameEngine.Maths.Color color)
        {
            var button = Theme.Button<UIButtonAdv>(stage, name, "", color, "Star");
            button.GetComponent<Widget>()!.RaisedTo(30).Pin(WidgetPivot.TopRight, S(38), S(34), S(8), S(8));
            return button;
        }

        Sprite Currency(string name, string picture) =>
            Theme.Picture(price, name, picture, type: PictureType.Simple).Pin(WidgetPivot.Left, S(26), S(26), S(50));
    }

    [Template("View/Shop/FestDialog")]
    public static SceneObject FestDialog()
    {
        var (root, card) = FineDialog.Make("FestDialog", 400, 250);
        int S(float units) => Theme.Scaled(root, units);
        var template = root.SceneObject.AddComponent<FestDialogTemplate>();
        FineDialog.Bind(template, root);
        template.Title = FineDialog.Title(card, "Title");
        template.Icon = Theme.Picture(card, "Icon", "Store/Sun", type: PictureType.Simple).Pin(WidgetPivot.Left, S(72), S(72), S(22), S(4));
        template.Description = Theme.Text(card, "Description", "Description", 15, align: WidgetPivot.Left).Fill(S(112), S(18), S(62), S(54));
        template.Button = FineDialog.Button(card, "Button", 0.25f, 0.75f, ThemeColors.Positive);
        return root.SceneObject;
    }

    private static void MakeQuantity(BuyShopItemDialogTemplate template, Widget card)
    {
        int S(float units) => Theme.Scaled(card, units);
        var line = Theme.Area(card, "QuantityWidget").Bottom(S(36), 0, S(62));
        line.LeftAnchor.Set(0, S(14));
        line.RightAnchor.Set(0.5f, -S(6));
        template.QuantityWidget = line.SceneObject;
        template.ReduceQuantityButton = Theme.Button<UIButtonAdv>(line, "ReduceQuantityButton", icon: "Minus");
        template.ReduceQuantityButton.GetComponent<Widget>()!.Pin(WidgetPivot.Left, S(42), S(36));
        template.AddQuantityButton = Theme.Button<UIButtonAdv>(line, "AddQuantityButton", icon: "Plus");
        template.AddQuantityButton.GetComponent<Widget>()!.Pin(WidgetPivot.Right, S(42), S(36));
        template.Quantity = Theme.Input<UIInputAdvanced>(line, "Quantity");
        template.Quantity.GetComponent<Widget>()!.Fill(S(46), S(46));
        template.Quantity.CharacterLimit = 9;
        template.Quantity.Label!.Alignment = TextAlignment.Center;
    }
}

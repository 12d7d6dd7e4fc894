/*
 * Builds the tile of one offer, with separate groups for a simple item, a pack and a skin on a
 * common root. The background, the name and the price line belong to the root, so they stay when a
 * group is hidden. Depths carry the layering: pictures lie at the bottom, the fades over them and
 * the prices and buttons over the fades. A skin is drawn by a camera of its own, set up in
 * MakeSkin.
 */
using GameEngine.Graphics;
using GameEngine.Resources;
using GameEngine.Scene;
using GameEngine.Ui.Widgets;
using Voxmoor.Module.Sales.View;

namespace Voxmoor.Templates.View.Shop;

/// <summary>One offer of the shop: name, picture, price.</summary>
internal static class ShopItemTile
{
    private static readonly Color Fade = new(0.09f, 0.11f, 0.13f, 0.6f);

    // A tool's icon has the depth 10.
    private const int FadeDepth = 20;

    [Template("View/Shop/ShopItem")]
    public static SceneObject ShopItem()
    {
        // The shop's grid has cells of 187.5 by 206.25, so a tile of this size leaves 3.75 between
        // neighbours both ways. Change the two together.
        var root = Theme.Root("ShopItem", TemplateUnits.Fine).Sized(183.75f, 202.5f);
        var template = root.SceneObject.AddComponent<ShopItemTemplate>();
        (template.Widget, template.StretchType) = (root, Voxmoor.View.Ui.StretchType.Simple);
        template.BackgroundFill = Theme.Picture(root, "BackgroundFill", "Row").Fill();
        // At depth 2 this lies under the fade's own tap area at 21, which therefore gets the tap
        // where both are active.
        template.ShowContentButton = FineRows.TapArea(root, "ShowContentButton", 2);
        template.Name = ShopWindow.Label(root, "Name", 15);
        template.Name.Top(40, Gaps.Medium, 5).RaisedTo(4);
        template.Name.MaxLineCount = 2;

        template.Simple = Theme.Group(root, "Simple");
        template.SimpleIcon = Theme.Picture(template.Simple.Transform, "SimpleIcon", "Categories/DEFAULT", type: PictureType.Simple)
            .Sized(150, 150).RaisedTo(5);
        template.ItemFade = Theme.Picture(template.Simple.Transform, "ItemFade", "White", Fade).RaisedTo(FadeDepth).Inside(2);
        template.ItemFadeButton = FineRows.TapArea(template.ItemFade, "ItemFadeButton", FadeDepth + 1);

        template.Pack = Theme.Group(root, "Pack");
        template.PackIcon = Theme.Picture(template.Pack.Transform, "PackIcon", "Categories/DEFAULT", type: PictureType.Simple)
            .Sized(90, 90).MovedTo(0, -11).RaisedTo(5);
        template.PackItemFade = Theme.Picture(template.Pack.Transform, "PackItemFade", "White", Fade).RaisedTo(FadeDepth).Inside(2);
        template.PackDiscountLabel = ShopWindow.Label(template.Pack.Transform, "PackDiscountLabel", 18, ThemeColors.Accent);
        // Tools lie from the lower left to the upper right.
        template.PackDiscountLabel.Pin(WidgetPivot.TopLeft, 60, 26, 8, 40).RaisedTo(FadeDepth + 2);
        // The button, the price tag and the pack's item hang under this one object, so hiding it
        // removes all that belongs to buying, while the pack's icon, fade and discount stay.
        template.BuyContainer = Theme.Group(template.Pack.Transform, "Buy");
        template.BuyPackButton = Theme.Button(template.BuyContainer.Transform, "BuyPackButton", "Buy", ThemeColors.Positive, size: 14)
            .RaisedTo(FadeDepth + 2).Bottom(34, Gaps.Margin, Gaps.Medium);
        // The tag takes 8 to 96 from the right and the discount 8 to 68 from the left; on a tile
        // 183.75 wide that leaves 19.75 between them.
        var tag = Theme.Picture(template.BuyContainer.Transform, "PackPrice", "Track").RaisedTo(FadeDepth + 2).Pin(WidgetPivot.TopRight, 88, 26, 8, 40);
        template.PackPrice = ShopWindow.Label(tag, "Amount", 16, ThemeColors.Accent).Inside(1, left: 28, right: 6);
        // Smaller than alone, it fits between the price and the button.
        template.PackItem = Theme.Group(template.BuyContainer.Transform, "Item");
        template.PackItem.Transform.MovedTo(0, -10).LocalScale = new Vector3(0.8f);
        template.PackCurrency = Theme.Picture(tag, "Currency", "Store/CoinIcon", type: PictureType.Simple).Pin(WidgetPivot.Left, 20, 20, 6);

        MakeSkin(template, root);
        template.PriceContainer = Theme.Group(root, "Price");
        var line = Theme.Picture(template.PriceContainer.Transform, "Line", "Track").RaisedTo(FadeDepth + 2).Pin(WidgetPivot.Bottom, 110, 28, 0, 8);
        template.Price = ShopWindow.Label(line, "Amount", 16, ThemeColors.Accent);
        template.Price.Inside(1, left: 30, right: 8);
        // The three currency pictures lie on the same spot, from 7 to 27, and the amount starts at
        // 30. With more than one visible they would cover each other.
        template.Coin = Currency("Coin", "Store/CoinIcon");
        template.Gem = Currency("Gem", "Store/GemIcon");
        template.Coupon = Currency("Coupon", "Store/Sun");
        return root.SceneObject;

        Sprite Currency(string name, string picture) =>
            Theme.Picture(line, name, picture, type: PictureType.Simple).Pin(WidgetPivot.Left, 20, 20, 7);
    }

    private static void MakeSkin(ShopItemTemplate template, Widget root)
    {
        template.Skin = Theme.Group(root, "Skin");
        template.SkinTexture = Theme.Texture(template.Skin.Transform, "SkinTexture").Sized(137.5f, 137.5f).MovedTo(0, 1.25f).RaisedTo(5);
        var camera = template.SkinCamera = Theme.Group(template.Skin.Transform, "SkinCamera").AddComponent<Camera>();
        // It only draws when it's told to.
        camera.Enabled = false;
        camera.Transform.LocalPosition = new Vector3(0, 8, -400);
        camera.Orthographic = true;
        (camera.Near, camera.Far) = (0.01f, 3);
        (camera.Clear, camera.BackgroundColor) = (CameraClear.SolidColor, new Color(0, 0, 0, 0));
        // Only objects on the skin layer are drawn, so a figure left on another layer stays out of
        // the picture. The background colour has zero alpha, which keeps the space around the
        // figure clear.
        camera.CullingMask = Layers.Mask(Layers.Skin);
        camera.ShowsFog = false;
        // The lock's right edge comes to 59.5 + 12.5 = 72 from the middle, within the tile's half
        // width of 91.875.
        template.Lock = Theme.Icon(template.Skin.Transform, "Lock", "Lock").RaisedTo(FadeDepth).Sized(25, 25).MovedTo(59.5f, 37.5f);
    }
}

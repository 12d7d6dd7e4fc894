/*
 * Builds the purchase dialog and the fest dialog, each on a card from DialogFrame, and stores
 * their parts in the typed template. The purchase dialog stacks alternative contents in one stage,
 * with a line for quantity and price under it and the footer buttons below that. Several parts
 * share one place on purpose, so whoever fills the template has to choose which of them show.
 */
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
        var dialog = DialogFrame.Typed("BuyShopItemDialog", 420, 404, out BuyShopItemDialogTemplate template);
        var card = dialog.Card;
        template.Name = dialog.Title;

        // The line below starts at 62 and is 36 high, so it ends at 98; 108 leaves 10 clear under
        // the stage.
        var stage = Theme.Inset(card, "Stage").Inside(Gaps.Margin, bottom: 108, top: Heights.Head);
        // Simple, Item, Pack and Skin are groups on the same stage and lie over one another. Each
        // has its own object, so one can be switched with everything under it.
        template.Simple = Theme.Group(stage, "Simple");
        template.SimpleIcon = Theme.Picture(template.Simple.Transform, "Icon", "Categories/DEFAULT", type: PictureType.Simple).Sized(200, 200);
        template.Item = Theme.Group(stage, "Item");
        template.Pack = Theme.Group(stage, "Pack");
        template.PackIcon = Theme.Picture(template.Pack.Transform, "PackIcon", "Categories/DEFAULT", type: PictureType.Simple)
            .Sized(125, 125).MovedTo(0, 12.5f);
        template.Description = ShopWindow.Label(template.Pack.Transform, "Description", 15, ThemeColors.FaintText);
        template.Description.Bottom(34, Gaps.Margin, Gaps.Small).RaisedTo(30);
        template.Skin = Theme.Group(stage, "Skin");
        template.Skin.Transform.LocalPosition = new Vector3(0, 0, StageZ);
        // Arrow reads template.Skin when it's called, so the group must be assigned before this.
        // The arrows hang under it and move and hide with it.
        template.PrevSkin = Arrow("PrevSkin", "Back", WidgetPivot.Left);
        template.NextSkin = Arrow("NextSkin", "Next", WidgetPivot.Right);
        // Both stars take the same corner and differ in colour. They hang on the stage and not on
        // the skin's group, so hiding that group leaves them alone.
        template.AddToFavoritesButton = Star("AddToFavoritesButton", ThemeColors.Button);
        template.AddToFavoritesButton.SceneObject.Find("Icon")!.GetComponent<Sprite>()!.Color = new GameEngine.Maths.Color(0.55f, 0.55f, 0.6f);
        template.RemoveFromFavoritesButton = Star("RemoveFromFavoritesButton", ThemeColors.Active);

        MakeQuantity(template, card);
        // The line is shared with the quantity, split at the card's middle. On a card 420 wide the
        // quantity runs from 14 to 204 and the price from 216 to 406.
        var price = Theme.Area(card, "PriceLine").Bottom(36, from: 62).LeftAt(0.5f, 6).RightAt(1, -14);
        template.Price = ShopWindow.Label(price, "Price", 20, ThemeColors.Accent, WidgetPivot.Left);
        // A currency icon starts at 50 and is 26 wide, so it ends at 76; the amount follows 6
        // later.
        template.Price.Fill(left: 82);
        template.CoinIcon = Currency("CoinIcon", "Store/CoinIcon");
        template.GemIcon = Currency("GemIcon", "Store/GemIcon");
        template.CouponIcon = Currency("CouponIcon", "Store/Sun");

        template.CloseButton = Theme.Button(card, "CloseButton", "Close").InFooter(0, 0.5f);
        template.BuyButton = Theme.Button(card, "BuyButton", "Buy", ThemeColors.Positive).InFooter(0.5f, 1);
        // Takes the same half of the footer as the buy button, so the two would cover each other
        // if both showed.
        template.EquipButton = Theme.Button(card, "EquipButton", "Equip", ThemeColors.Positive).InFooter(0.5f, 1);
        return dialog.SceneObject;

        UIButtonAdv Arrow(string name, string icon, WidgetPivot side) =>
            Theme.Button(template.Skin.Transform, name, icon: icon).RaisedTo(30).Pin(side, 40, 60, 8);

        UIButtonAdv Star(string name, GameEngine.Maths.Color color) =>
            Theme.Button(stage, name, "", color, "Star").RaisedTo(30).Pin(WidgetPivot.TopRight, 38, 34, 8, 8);

        Sprite Currency(string name, string picture) =>
            Theme.Picture(price, name, picture, type: PictureType.Simple).Pin(WidgetPivot.Left, 26, 26, 50);
    }

    [Template("View/Shop/FestDialog")]
    public static SceneObject FestDialog()
    {
        var dialog = DialogFrame.Typed("FestDialog", 400, 250, out FestDialogTemplate template);
        var card = dialog.Card;
        template.Title = dialog.Title;
        template.Icon = Theme.Picture(card, "Icon", "Store/Sun", type: PictureType.Simple).Pin(WidgetPivot.Left, 72, 72, 22, 4);
        // The icon ends at 22 + 72 = 94, which leaves 18 before the text.
        template.Description = Theme.Text(card, "Description", "Description", 15, align: WidgetPivot.Left)
            .Fill(left: 112, right: 18, bottom: 62, top: Heights.Head);
        template.Button = Theme.Button(card, "Button", "", ThemeColors.Positive).InFooter(0.25f, 0.75f);
        return dialog.SceneObject;
    }

    private static void MakeQuantity(BuyShopItemDialogTemplate template, Widget card)
    {
        var line = Theme.Area(card, "QuantityWidget").Bottom(36, from: 62).LeftAt(0, 14).RightAt(0.5f, -6);
        template.QuantityWidget = line.SceneObject;
        template.ReduceQuantityButton = Theme.Button(line, "ReduceQuantityButton", icon: "Minus").Pin(WidgetPivot.Left, 42, 36);
        template.AddQuantityButton = Theme.Button(line, "AddQuantityButton", icon: "Plus").Pin(WidgetPivot.Right, 42, 36);
        template.Quantity = Theme.Input(line, "Quantity").Fill(left: 46, right: 46);
        // Nine digits reach at most 999,999,999, which still fits a 32-bit integer; ten might not.
        template.Quantity.CharacterLimit = 9;
        template.Quantity.Label!.Alignment = TextAlignment.Center;
    }
}

using Testables.Interface;
using Voxmoor.Model.Core;
using Voxmoor.Model.Core.Sales;
using Voxmoor.Model.Options;
using Voxmoor.Module.Sales.Controller;
using Voxmoor.Tools.UiExtensions;
using Voxmoor.View;
using Voxmoor.View.Entity;
using Voxmoor.View.Materials;
using Voxmoor.View.Shared.ToolButton;

namespace Voxmoor.Module.Sales.View;

/// <summary>An offer as a tile.</summary>
public sealed partial class ShopItemListView : UIListItemView<ShopItemTemplate, ShopItemViewModel>
{
    public const string SpritePrefix = "ShopItem/";
    public const string SkinPackSpritePrefix = "ShopItem/SkinPack";

    /// <summary>Words of names that are written in capitals.</summary>
    public static readonly string[] Capitals = ["ii", "(i)", "(ii)", "(iii)"];

    private const int IconDepth = 10;
    private static readonly Color EquippedColor = Color.FromBytes(37, 88, 19);
    private static readonly Color MainColor = Color.FromBytes(54, 63, 69);

    private readonly OfferIcon _icon;
    private readonly IAccount _account;
    private readonly IFest _fest;
    private readonly int _initialPackSpriteHeight;

    public ShopItemListView(ShopItemTemplate template, IShopController controller, IGenericFactory<IToolIcon> toolIconFactory,
        IGenericFactory<IPlayerBody> playerBodyFactory, IMaterialResources materialResources, IAccount account, IFest fest) : base(template)
    {
        _icon = new OfferIcon(toolIconFactory, IconDepth, 6, 0);
        (_playerBodyFactory, _materialResources) = (playerBodyFactory, materialResources);
        (_account, _fest) = (account, fest);
        _initialPackSpriteHeight = template.PackIcon.Height;
        template.ShowContentButton.Clicked += ShowContent;
        template.ItemFadeButton.Clicked += ShowContent;
        template.BuyPackButton.Clicked += () =>
        {
            if (Model is { } model)
                controller.OnBuyPackButtonClicked(model.ShopItem);
        };

        void ShowContent()
        {
            if (Model is { } model)
                controller.OnShopItemClicked(model.ShopItem, null);
        }
    }

    /// <summary>Follows the shape of the screen.</summary>
    public static Vector2 TileSize { get; set; } = new(588, 648);

    private bool IsFaded => !(_account.Room?.PermitsInventoryShopping ?? false);

    public override void Show(string name, ShopItemViewModel model)
    {
        base.Show(name, model);
        Clear();
        var offer = Template.ShopItem = model.ShopItem;
        Template.Widget.SetDimensions((int)TileSize.X, (int)TileSize.Y);
        Template.Widget.Alpha = Template.IsVisible() ? 1 : 0;
        if (!Template.IsVisible())
            return;

        Template.Simple.SetActive(offer is { IsPack: false, IsSkin: false });
        Template.Pack.SetActive(offer.IsPack);
        Template.Skin.SetActive(offer.IsSkin);
        Template.Name.Text = offer.LocalizedName().CapitalizeEachFirstLetter(Capitals) ?? "";
        var isOwned = _account.OwnsMaxAmount(offer);
        ShowPrice(offer.Price, isOwned);
        Template.BackgroundFill.Color = offer is { ProductId: not null, IsNonConsumable: true, IsPack: false } && isOwned ? EquippedColor : MainColor;
        Template.Lock.SceneObject.SetActive(offer is { Parent.Name: Constants.SurvivalSkinPackKey, IsNonConsumable: true } && !isOwned);
        Template.ItemFade.SceneObject.SetActive(offer.IsInventory && IsFaded);
        Template.SimpleIcon.SceneObject.SetActive(!offer.IsInventory);
        if (offer is { IsPack: false, IsSkin: false, IsInventory: false })
            Template.SimpleIcon.SetSpriteOrDefault(SpritePrefix + offer.Name, ShopCategoryButton.DefaultSpriteName);
        else if (offer.IsPack)
            SetupPackContainer(offer);
        else if (offer.IsInventory)
            _icon.Show(offer, Template.Simple);
        else if (offer.IsSkin)
            SetupSkinContainer(offer);
    }

    public override void Hide()
    {
        Clear();
        Template.PackIcon.KeepAspectRatio = false;
        Template.ShopItem = null;
        base.Hide();
    }

    private void Clear()
    {
        DestroyBody();
        _icon.Clear();
    }

    private void ShowPrice(Money? price, bool isOwned)
    {
        Template.PriceContainer.SetActive(!isOwned && price != null);
        if (price is { } value)
            Template.Price.Text = $"{value.Amount}";
        Template.Coin.SceneObject.SetActive(price?.Currency == Currency.Coins);
        Template.Gem.SceneObject.SetActive(price?.Currency == Currency.Gems);
        Template.Coupon.SceneObject.SetActive(price?.Currency == Currency.Coupons);
        Template.Coupon.SpriteName = _fest.GetSpriteName();
    }

    private void SetupPackContainer(ShopItem pack)
    {
        var isOwned = _account.OwnsMaxAmount(pack) || pack.Children().All(_account.OwnsMaxAmount);
        Template.BuyContainer.SetActive(pack.Price != null && !isOwned);
        Template.PriceContainer.SetActive(false);
        if (pack.Price is { } price)
            (Template.PackPrice.Text, Template.PackCurrency.SpriteName) = ($"{price.Amount}", price.GetSpriteName());
        var hasItem = pack.ChildrenCount > 0 && !pack.IsSkinPack && pack.FirstChildWithItem().IsInventory;
        Template.PackIcon.SceneObject.SetActive(!hasItem);
        Template.PackItemFade.SceneObject.SetActive(!pack.IsSkinPack && IsFaded);
        Template.PackDiscountLabel.Text = $"-{pack.SavePercentage}%";
        Template.PackDiscountLabel.SceneObject.SetActive(pack is { Price: not null, SavePercentage: > 0 });
        if (hasItem)
        {
            _icon.Show(pack, Template.BuyContainer.ActiveSelf ? Template.PackItem : Template.Pack);
            return;
        }

        Template.PackIcon.SetSpriteOrDefault(SkinPackSpritePrefix + pack.Name, ShopCategoryButton.DefaultSpriteName);
        Template.PackIcon.MakePixelPerfect();
        Template.PackIcon.KeepAspectRatio = true;
        Template.PackIcon.Height = _initialPackSpriteHeight;
    }
}

/*
 * Shows one offer with its icon, price, quantity and favourite state, and passes the player's
 * decisions to the controller. SetShopItem fills everything and is called by the controller, by
 * the previous and next buttons, and again when the catalogue changes. The current item and the
 * quantity field are the state behind all buttons. Each change of the field runs through
 * CorrectQuantity, which keeps it in range and updates the price. Hiding keeps the item but marks
 * the widgets as unfilled, so OnVisible can fill them again.
 */
using System.Globalization;
using Testables.Interface;
using Voxmoor.Model.Core;
using Voxmoor.Model.Core.Sales;
using Voxmoor.Model.Options;
using Voxmoor.Module.Sales.Controller;
using Voxmoor.Service.Localization;
using Voxmoor.Signals.Sales.Model;
using Voxmoor.Tools.UiExtensions;
using Voxmoor.View;
using Voxmoor.View.Entity;
using Voxmoor.View.Materials;
using Voxmoor.View.Shared.ToolButton;
using Zorv.Logger;

namespace Voxmoor.Module.Sales.View;

/// <summary>One offer, looked at closely before it's bought.</summary>
public sealed partial class BuyShopItemDialog : Dialog<BuyShopItemDialogTemplate>
{
    private const int IconDepth = 20;

    private readonly IBuyShopItemDialogController _controller;
    private readonly OfferIcon _icon;
    private readonly IGenericFactory<IPlayerBody> _playerBodyFactory;
    private readonly IMaterialResources _materialResources;
    private readonly IAccount _account;
    private readonly IFest _fest;
    private ShopItem? _item;
    /// <summary>
    /// True while the widgets show _item; hiding clears it but keeps the item.
    /// </summary>
    private bool _isFilled;
    /// <summary>
    /// Set while CorrectQuantity writes to the field, as that write can call it again through the
    /// change handler.
    /// </summary>
    private bool _isCorrecting;

    public BuyShopItemDialog(BuyShopItemDialogTemplate template, IBuyShopItemDialogController controller,
        ILocalizationService localizationService, IGenericFactory<IToolIcon> toolIconFactory, IGenericFactory<IPlayerBody> playerBodyFactory,
        IMaterialResources materialResources, IAccount account, IFest fest) : base(template, localizationService)
    {
        (_controller, _playerBodyFactory) = (controller, playerBodyFactory);
        _icon = new OfferIcon(toolIconFactory, IconDepth, 7, -100);
        (_materialResources, _account, _fest) = (materialResources, account, fest);
        template.CloseButton.Clicked += OnEscapePressed;
        template.BuyButton.Clicked += () => WithItem(item => _controller.OnBuyShopItemClicked(item, Quantity));
        template.EquipButton.Clicked += () => WithItem(_controller.OnEquipShopItemClicked);
        // May step outside the range; the change handler brings the number back.
        template.AddQuantityButton.Clicked += () => SetQuantity(Quantity + 1);
        template.ReduceQuantityButton.Clicked += () => SetQuantity(Quantity - 1);
        template.AddToFavoritesButton.Clicked += () => WithItem(item => _controller.UpdateFavorites(item, true));
        template.RemoveFromFavoritesButton.Clicked += () => WithItem(item => _controller.UpdateFavorites(item, false));
        // Goes to the neighbour without asking ShopController, which is why Buy checks again for
        // skins that must be earned.
        template.PrevSkin.Clicked += () => WithItem(item => SetShopItem(item.Prev(), 1));
        template.NextSkin.Clicked += () => WithItem(item => SetShopItem(item.Next(), 1));
        template.Updated += RotateSkin;
        // Returning '\0' rejects the character, so neither a sign nor a decimal point can be
        // typed.
        template.Quantity.Validator = static (_, _, typed) => char.IsAsciiDigit(typed) ? typed : '\0';
        template.Quantity.ChangeHandlers.Add(CorrectQuantity);
    }

    public override Enum LoggerGroup => ZorvLogGroup.Shop;

    public override bool SupportsBanner => false;

    /// <summary>How many the player wants.</summary>
    public int Quantity
    {
        get
        {
            var text = Template.Quantity.Value;
            // An empty field, or an offer that isn't sold in bulk, means one.
            if (text.Length == 0 || !Template.QuantityWidget.ActiveSelf)
                return 1;
            // More digits than a number holds: more than anyone can buy.
            return int.TryParse(text, CultureInfo.InvariantCulture, out var quantity) ? quantity : int.MaxValue;
        }
    }

    /// <summary>
    /// Order matters here: the item is set before the quantity, because the limit comes from it,
    /// and the quantity widget is switched before that, because Quantity reads 1 while it is
    /// hidden. The containers come last, since a skin changes the buttons set above.
    /// </summary>
    public void SetShopItem(ShopItem item, int quantity)
    {
        Log.Debug(() => $"BuyShopItemDialog.SetShopItem {item}; quantity: {quantity}");
        _icon.Clear();
        (_item, _isFilled) = (item, true);
        Template.QuantityWidget.SetActive(item.SupportsBulkPurchase);
        SetQuantity(quantity);
        // Called outright, so that the price fits the new item even if the text in the field
        // stayed the same.
        CorrectQuantity();
        var isOwned = _account.OwnsMaxAmount(item);
        Template.AddToFavoritesButton.Enabled = item.SupportsFavorites && !item.IsFavorite();
        Template.RemoveFromFavoritesButton.Enabled = item.IsFavorite();
        Template.Name.Text = item.LocalizedName().CapitalizeEachFirstLetter(ShopItemListView.Capitals) ?? "";
        // Brings the buttons back to normal, since an owned skin shown before may have swapped
        // them.
        Template.BuyButton.Enabled = true;
        Template.EquipButton.Enabled = false;
        Template.BuyButton.SetClickable(!isOwned);
        // What the account can't own more of has no price to show.
        ShowPrice(isOwned ? null : item.Price);
        Template.Simple.SetActive(item is { IsPack: false, IsSkin: false, IsInventory: false });
        Template.Item.SetActive(item.IsInventory);
        Template.Pack.SetActive(item.IsPack);
        Template.Skin.SetActive(item.IsSkin);
        // Inventory items and packs may use the tool icon, skins the player body, and everything
        // else a sprite named after the offer.
        if (item.IsInventory)
            _icon.Show(item, Template.Item);
        else if (item.IsSkin)
            SetupSkinContainer(item, isOwned);
        else if (item.IsPack)
            SetupPackContainer(item);
        else
            Template.SimpleIcon.SetSpriteOrDefault(ShopItemListView.SpritePrefix + item.Name, ShopCategoryButton.DefaultSpriteName);
        Invalidate();
    }

    protected override void InitSignals()
    {
        base.InitSignals();
        Subscribe<ShopsUpdatedSignal>(_ => Refresh(), true);
    }

    protected override void OnVisible()
    {
        base.OnVisible();
        // Runs when the dialog reappears without a new item, for the controller fills it before
        // showing it. The old node serves if the catalogue no longer has the offer.
        if (!_isFilled && _item != null)
            SetShopItem(_item.Refreshed() ?? _item, Quantity);
    }

    protected override void OnHidden()
    {
        base.OnHidden();
        _icon.Clear();
        _isFilled = false;
    }

    /// <summary>
    /// Nodes are replaced with each catalogue, so the item is looked up anew and the player's
    /// quantity is kept. If the offer is gone, the dialog closes as if Escape had been pressed.
    /// </summary>
    private void Refresh()
    {
        if (_item == null)
            return;
        if (_item.Refreshed() is { } present)
            SetShopItem(present, Quantity);
        else
            OnEscapePressed();
    }

    /// <summary>
    /// Until the first item is set, the buttons do nothing.
    /// </summary>
    private void WithItem(Action<ShopItem> action)
    {
        if (_item is { } item)
            action(item);
    }

    private void SetQuantity(int quantity) => Template.Quantity.Value = quantity.ToString(CultureInfo.InvariantCulture);

    private void CorrectQuantity()
    {
        // The inner call ends here, and the outer one writes the price once the number is final.
        if (_isCorrecting)
            return;
        // An empty field is left alone so that the player can clear it and type anew. Quantity
        // reads it as 1, and the price follows that.
        if (Template.Quantity.Value.Length > 0)
        {
            _isCorrecting = true;
            // With a maximum of 64, 100 becomes 64 and 0 becomes 1. The inner Max keeps the upper
            // limit at 1 or more, as Clamp throws if it lies below the lower one.
            SetQuantity(Math.Clamp(Quantity, 1, Math.Max(1, _item?.MaxQuantity ?? 1)));
            _isCorrecting = false;
        }

        if (_item?.Price is { } price)
            Template.Price.Text = $"{price.Amount * Quantity}";
    }

    /// <summary>
    /// Null hides the amount and all three currency icons, because a missing currency equals none
    /// of them.
    /// </summary>
    private void ShowPrice(Money? price)
    {
        Template.Price.SceneObject.SetActive(price != null);
        Template.CoinIcon.SceneObject.SetActive(price?.Currency == Currency.Coins);
        Template.GemIcon.SceneObject.SetActive(price?.Currency == Currency.Gems);
        Template.CouponIcon.SceneObject.SetActive(price?.Currency == Currency.Coupons);
        Template.CouponIcon.SpriteName = _fest.GetSpriteName();
    }

    private void SetupPackContainer(ShopItem pack)
    {
        Template.Description.Text = string.Format(LangResources.Shop.PackItemsContains, pack.ChildrenCount);
        // FirstChildWithItem throws for an empty pack, so null stands for that case and leads to
        // the sprite below.
        var first = pack.ChildrenCount > 0 ? pack.FirstChildWithItem() : null;
        Template.PackIcon.SceneObject.SetActive(first is not { IsInventory: true });
        // The first item inside decides how the pack looks: with an inventory item the pack gets
        // the tool icon, otherwise a sprite found by the pack's name or the default one.
        if (first is { IsInventory: true })
            _icon.Show(pack, Template.Pack);
        else
            Template.PackIcon.SetSpriteOrDefault(ShopItemListView.SkinPackSpritePrefix + pack.Name, ShopCategoryButton.DefaultSpriteName);
    }
}

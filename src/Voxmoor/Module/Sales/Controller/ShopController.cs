/*
 * Opens the shop window on request, moves the player through its categories and packs, and sends
 * purchases and favourites to the server through Shops. A purchase takes a round trip:
 * OnBuyButtonClicked publishes ShowBuyShopItemSignal, the dialog answers with BuyShopItemSignal,
 * and Buy sends the request. The result comes back through the Process methods, because the
 * constructor registers this object as the listener for shop events. Inventory items can be bought
 * from this window only while the current room permits it.
 */
using Voxmoor.Controller;
using Voxmoor.Model.Core.Sales;
using Voxmoor.Model.Options;
using Voxmoor.Module.Sales.Model;
using Voxmoor.Module.Sales.View;
using Voxmoor.Protocol;
using Voxmoor.Service.Network;
using Voxmoor.Signals.Account.Model;
using Voxmoor.Signals.Achievements.Navigation;
using Voxmoor.Signals.Fest.Navigation;
using Voxmoor.Signals.Popup.Navigation;
using Voxmoor.Signals.Sales.Navigation;
using Voxmoor.View.Materials;
using Zorv.Logger;

namespace Voxmoor.Module.Sales.Controller;

/// <summary>
/// Leads through the shop, and is the one place where purchases begin and where the server's answers become messages.
/// </summary>
public sealed partial class ShopController : ViewController<IShopView>, IShopController, IShopEventListener
{
    private const string FestCategory = "EVENTSYSTEM";

    /// <summary>
    /// Names of the root categories that sell each currency. A currency missing here still opens
    /// the room's shop, but no category in it.
    /// </summary>
    private static readonly Dictionary<Currency, string> CurrencyCategory = new()
    {
        [Currency.Coins] = "COINS",
        [Currency.Gems] = "GEMS",
    };

    private readonly Shops _shops;
    private readonly IProcessEventService _processEventService;
    private readonly IAccount _account;

    public ShopController(Shops shops, IProcessEventService processEventService, IAccount account)
    {
        (_shops, _processEventService, _account) = (shops, processEventService, account);
        // From here on the server's shop events reach this object; Dispose takes the registration
        // back.
        processEventService.ShopEventListener = this;
    }

    public override Enum LoggerGroup => ZorvLogGroup.Shop;

    /// <summary>
    /// Without a room the answer is no.
    /// </summary>
    private bool PermitsInventoryShopping => _account.Room?.PermitsInventoryShopping ?? false;

    /// <summary>
    /// Categories are packs too, so this one method opens categories, opens packs and starts the
    /// purchase of a single thing. The inventory check comes first and stops such an item before
    /// any dialog appears.
    /// </summary>
    public void OnShopItemClicked(ShopItem shopItem, ShopItem? scrollTo)
    {
        if (shopItem.IsInventory && !PermitsInventoryShopping)
        {
            ShowRequiresMapToPurchasePopup();
        }
        else if (shopItem.IsPack)
        {
            View.ShowPackContent(shopItem, scrollTo, true);
            AnalyticsWrapper.LogEventWithParameters("ShopPackShown", "name", shopItem.Name);
        }
        else
        {
            OnBuyButtonClicked(shopItem, 1);
        }
    }

    public void OnBuyPackButtonClicked(ShopItem shopItem)
    {
        // A pack is bought whole, so one inventory item among its children is enough to refuse it
        // outside a room that permits them.
        if (!PermitsInventoryShopping && shopItem.Children().Any(static child => child.IsInventory))
            ShowRequiresMapToPurchasePopup();
        else
            OnBuyButtonClicked(shopItem, 1);
    }

    public void OnExitButtonClicked() => CloseView();

    /// <summary>
    /// The shop type comes from the caller, so the search runs in the shop that is shown, which
    /// need not be the room's.
    /// </summary>
    public void OnSearchSubmitted(pShopType shopType, string value) => _shops.Get(shopType).UpdateSearchResults(value);

    public void OnFestButtonClicked()
    {
        // Only the room's own shop has that category. In others, only the dialog appears.
        if (View.ShownShop == _shops.GetRoomShop() && FindCategory(FestCategory) is { } category)
            OnShopItemClicked(category, null);
        Publish<ShowFestPopupSignal>();
    }

    public override void CloseView()
    {
        base.CloseView();
        // View is touched only once it exists, as closing may be asked for before the window was
        // ever made.
        if (IsViewInitialized())
            View.Reset();
    }

    public override void Dispose()
    {
        base.Dispose();
        // Another controller may have registered in the meantime, and its registration must
        // survive this one's disposal.
        if (_processEventService.ShopEventListener == this)
            _processEventService.ShopEventListener = null;
    }

    protected override void InitSignals()
    {
        base.InitSignals();
        // Recent purchases and favourites live in the account, so each change of it refills those
        // categories in all shops.
        Subscribe<AccountUpdatedSignal>(_ => _shops.OnAccountUpdated());
        Subscribe<ShowShopSignal>(signal =>
        {
            // Opens the first category that still has something this player can buy. If there is
            // none, the shop stays without an opened category.
            if (Show(signal.Type).GetFirstActiveCategory() is { } category)
                OnShopItemClicked(category, null);
        });
        Subscribe<ShowAddCurrencySignal>(signal => ShowAddCurrency(signal.Currency));
        Subscribe<ShowInsufficientFundsSignal>(signal =>
        {
            // The shop opens first, so that the popup is published when the category with the
            // missing currency is already chosen.
            ShowAddCurrency(signal.Currency);
            Publish(new ShowPopupSignal(LangResources.ActionErrors.InsufficientFunds));
        });
        Subscribe<ShowEditSkinSignal>(_ => ShowSkin());
        Subscribe<ShowBuyItemSignal>(OnShowBuyItem);
        Subscribe<BuyShopItemSignal>(signal => Buy(signal.Item, signal.Quantity));
        Subscribe<UpdateShopFavoritesSignal>(signal => UpdateFavorite(signal.Item, signal.IsFavorite));
    }

    /// <summary>
    /// Goes up one level at a time: from a pack to its parent, and from a root category, which has
    /// no parent, to the base behaviour.
    /// </summary>
    protected override void OnEscapePressed()
    {
        if (View.VisiblePack?.Parent is { } parent)
            View.ShowPackContent(parent, null, false);
        else
            base.OnEscapePressed();
    }

    /// <summary>
    /// Null stands for the room's own shop. The shop is returned so that callers can look for a
    /// category or an item in the same catalogue that the view was given. An empty one is shown as
    /// well, with a popup that says it isn't ready.
    /// </summary>
    private IShop Show(pShopType? type)
    {
        var shop = type is { } wanted ? _shops.Get(wanted) : _shops.GetRoomShop();
        AnalyticsWrapper.LogEventWithParameters("ShowShop", "type", shop.Type);
        ShowView();
        View.SetShop(shop);
        if (shop.IsEmpty())
            Publish(new ShowPopupSignal(LangResources.Shop.NotInitialized));
        return shop;
    }

    private void ShowAddCurrency(Currency currency)
    {
        Show(null);
        if (CurrencyCategory.TryGetValue(currency, out var name) && FindCategory(name) is { } category)
            OnShopItemClicked(category, null);
    }

    /// <summary>
    /// Opens the pack that holds the skin the account wears and scrolls to it. If the room's shop
    /// doesn't have that skin, or has it at the root, the shop just opens.
    /// </summary>
    private void ShowSkin()
    {
        if (Show(null).GetByProductId(_account.Skin.ProductId) is { Parent: { } parent } skin)
            OnShopItemClicked(parent, skin);
    }

    /// <summary>
    /// Goes straight to the dialog without opening the shop window. The item is looked up by id and
    /// metadata in the room's shop; the quantity is limited later by the dialog.
    /// </summary>
    private void OnShowBuyItem(ShowBuyItemSignal signal)
    {
        if (_shops.GetRoomShop().GetByItem(signal.ItemId, signal.Metadata) is { } offer)
            Publish(new ShowBuyShopItemSignal(offer, signal.Quantity));
        else
            Log.Error($"Failed to ShowBuyItemSignal. ShopItem not found in global shop for item {signal.ItemId}:{signal.Metadata}");
    }

    /// <summary>
    /// Opens the dialog and buys nothing yet. A skin that must be earned gets its own popup
    /// instead.
    /// </summary>
    private void OnBuyButtonClicked(ShopItem shopItem, int quantity)
    {
        if (!IsAchievementItem(shopItem))
            Publish(new ShowBuyShopItemSignal(shopItem, quantity));
    }

    private void Buy(ShopItem item, int quantity)
    {
        // Checked again although OnBuyButtonClicked did so: the dialog's previous and next buttons
        // can reach a skin that never passed through there.
        if (IsAchievementItem(item))
            return;
        _shops.Buy(item, quantity);
        // Logged when the request is sent, not when the server agrees. Offers without a price
        // aren't logged.
        if (item.Price is { } price)
        {
            AnalyticsWrapper.LogEventWithParameters("ShopItemBought",
                ("item", $"{item.Name} {item.ProductId ?? item.Id}"), ("Shop", item.ShopType()), ("currency", price.Currency));
        }
    }

    private void UpdateFavorite(ShopItem item, bool isFavorite)
    {
        // Only asks the server. The favourites category changes when the updated account arrives.
        _shops.UpdateFavorite(item, isFavorite);
        AnalyticsWrapper.LogEventWithParameters("EditFavorites",
            ("ShopItemId", item.Name), ("IsFavorite", isFavorite), ("Shop", item.ShopType()));
    }

    private ShopItem? FindCategory(string name) => _shops.GetRoomShop().Categories().FirstOrDefault(category => category.Name == name);

    private void ShowRequiresMapToPurchasePopup() => Publish(new ShowPopupSignal(
        LangResources.Shop.AvailableToBuyOnlyOnMap, atlas: AtlasResources.SharedAtlas, iconPath: "Popup/Exclamation"));

    /// <summary>Some skins can't be bought, only earned: the player hears how.</summary>
    private bool IsAchievementItem(ShopItem offer)
    {
        // Such a skin has no price and isn't owned yet. An owned one returns false, so that its
        // dialog opens and it can be equipped. When the answer is true the popup has already been
        // published, so callers just stop and must not ask merely to test.
        if (!offer.IsSkin || offer.Price != null || _account.Owns(offer))
            return false;
        // The category is what remains of the name: "AchieverManBuilder" gives "builder". It
        // serves both to find the title, with the general sheet title as the fallback, and to
        // start the game for that category.
        var category = offer.Name.Replace("AchieverMan", "").Replace("AchieverWoman", "").ToLowerInvariant();
        var title = LangResources.Get($"{category.ToCamelCase()}Group", LangResources.Achievements.SheetTitle);
        Publish(new ShowPopupSignal(
            string.Format(LangResources.Achievements.MustCompleteCategory, $"[00ff00]{title}[-]"),
            LangResources.Common.Yes, LangResources.Windows.Cancel,
            positiveAction: () => Publish(new StartAchievementGameSignal(category))));
        return true;
    }
}

/*
 * Keeps one catalogue as a tree of root nodes, with indexes by id, product id and map item for
 * quick lookup. Update replaces the tree and its indexes; UpdateCategory then fills favourites and
 * recent purchases with nodes found through the id index. That order matters, because a new
 * catalogue brings new nodes. Each kind of shop derives from this class and chooses its type and
 * whether everything must lie under a category.
 */
using Voxmoor.Model.Core.Sales;
using Voxmoor.Model.Map;
using Voxmoor.Model.Options;
using Voxmoor.Protocol;
using Zorv.Model;

namespace Voxmoor.Module.Sales.Model;

/// <remarks>The server also sends the categories that the client fills: favourites, recent purchases and search results.</remarks>
public partial class Shop(pShopType type, bool requiresItemsUnderCategory, IServicesShop? services, IAccount account)
    : BaseModel, IShop
{
    public const string FavoriteCategory = "FAVORITE";
    public const string RecentCategory = "RECENT";
    public const string LeaderboardCategoryName = "LEADER_BOARD";

    private readonly Dictionary<long, MutableShopItem> _byId = [];
    /// <summary>
    /// Several offers may share a product or map item. The one indexed last wins, hence the names.
    /// </summary>
    private readonly Dictionary<long, MutableShopItem> _lastByProductId = [];
    private readonly Dictionary<string, MutableShopItem> _lastByItemString = [];
    private List<MutableShopItem> _categories = [];

    public int Version { get; private set; }

    public pShopType Type { get; } = type;

    public int Id => (int)Type;

    protected IReadOnlyList<MutableShopItem> Roots => _categories;

    public IReadOnlyList<ShopItem> Categories() => _categories;

    public ShopItem? GetByShopItemId(long shopItemId) => _byId.GetValueOrDefault(shopItemId);

    public ShopItem? GetByProductId(long productId) => _lastByProductId.GetValueOrDefault(productId);

    public ShopItem? GetByItem(int itemId, int itemMetadata) =>
        _lastByItemString.GetValueOrDefault(MapItem.ToIdMetadataString(itemId, itemMetadata));

    /// <summary>
    /// A category counts as active if anything in it, at any depth, can still be bought. An empty
    /// one doesn't.
    /// </summary>
    public ShopItem? GetFirstActiveCategory() => _categories.Find(category => HasPurchasableItems(category.SubItems()));

    public bool IsEmpty() => _categories.Count == 0;

    /// <summary>
    /// The services shop is the one that passes null for services, and it overrides this method.
    /// </summary>
    public virtual Money ConvertToCoins(Money p) => services!.ConvertToCoins(p);

    public MutableShopItem? GetCategory(string categoryName) => _categories.Find(category => category.Name == categoryName);

    /// <summary>
    /// Compares ids, since the item asked about may come from an earlier catalogue. Without a
    /// favourites category the answer is false.
    /// </summary>
    public bool IsFavorite(ShopItem shopItem) =>
        GetCategory(FavoriteCategory)?.SubItems().Any(item => item.Id == shopItem.Id) ?? false;

    public IEnumerable<MutableShopItem> Filter(Func<MutableShopItem, bool> filter) => _byId.Values.Where(filter);

    /// <summary>Takes over a new catalogue.</summary>
    public virtual void Update(pShop pShop)
    {
        Version = pShop.Version;
        // Splits the roots into accepted and refused. Where a category is required, only packs are
        // accepted; elsewhere the key is true for every item.
        var roots = pShop.Items.ToLookup(item => item.Type == pProductType.Pack || !requiresItemsUnderCategory);
        // Only the first is told: a thousand lines would stop the picture for seconds.
        if (roots[false].FirstOrDefault() is { } item)
            Log.Error($"Non pack shopItem detected on root level of {Type} id:{item.Id} Name:{item.Name}. Skipping it");
        // The whole tree is built before the old indexes are cleared, so a node that fails to
        // build doesn't leave them empty.
        _categories = [.. roots[true].Select(root => new MutableShopItem(root, this, null))];
        _byId.Clear();
        _lastByProductId.Clear();
        _lastByItemString.Clear();
        Index(_categories);
    }

    /// <summary>Fills a category anew. What the shop doesn't have is left out.</summary>
    public void UpdateCategory(string categoryName, IEnumerable<long> shopItemIds)
    {
        // Not every catalogue needs to contain the category, and then there is nothing to fill.
        if (GetCategory(categoryName) is not { } category)
            return;
        // Keeps the order of the ids. The same list goes to every shop, so ids that belong to
        // another shop are normal here and OfType drops their nulls.
        var items = shopItemIds.Select(id => _byId.GetValueOrDefault(id)).OfType<MutableShopItem>().ToArray();
        category.ClearSubItems();
        category.AddSubItems(items);
    }

    /// <summary>
    /// A pack counts if something inside it does. A single item counts if the account can own more
    /// of it and, for inventory items, if the room permits buying them.
    /// </summary>
    public bool HasPurchasableItems(IEnumerable<MutableShopItem> items)
    {
        var permitsInventory = PermitsInventoryShopping;
        return items.Any(item => item.IsPack
            ? HasPurchasableItems(item.SubItems())
            : !account.OwnsMaxAmount(item) && (!item.IsInventory || permitsInventory));
    }

    private bool PermitsInventoryShopping => account.Room?.PermitsInventoryShopping ?? false;

    /// <summary>
    /// Walks down depth first, a node before its children. It descends only into packs, so children
    /// of other nodes can't be found by any index.
    /// </summary>
    private void Index(IEnumerable<MutableShopItem> items)
    {
        foreach (var item in items)
        {
            _byId[item.Id] = item;
            if (item.ProductId is { } productId)
                _lastByProductId[productId] = item;
            if (item.Item is { } mapItem)
                _lastByItemString[mapItem.ToIdMetadataString()] = item;
            if (item.IsPack)
                Index(item.SubItems());
        }
    }
}

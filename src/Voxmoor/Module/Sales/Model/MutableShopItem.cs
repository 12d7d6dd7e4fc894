/*
 * Turns the server's tree of shop items into nodes that know their shop and parent. The
 * constructor builds all children at once, so a node is complete when Shop indexes it. Favourites,
 * recent purchases and search results are filled later with nodes that also stay in their own
 * category. Questions about version, favourites and refreshed data go to the shop and follow its
 * current state.
 */
using Voxmoor.Model.Core.Sales;
using Voxmoor.Model.Map;
using Voxmoor.Protocol;

namespace Voxmoor.Module.Sales.Model;

/// <summary>A node of a shop's catalogue. Two nodes are never equal unless one is a copy of the other: compare ids.</summary>
public record MutableShopItem(
    long Id, string Name, pProductType Type, int Quantity, long? ProductId, MapItem? Item, Money? Price, Shop Shop,
    ShopItem? Parent, int MaxQuantity) : ShopItem(Id, Name, Type, Quantity, ProductId, Item, Price, Parent, MaxQuantity)
{
    private readonly List<MutableShopItem> _subItems = [];

    /// <summary>
    /// Optional fields keep their absence: no product id gives null, not 0. The maximum quantity is
    /// the server's number, else the stack size of the map item, else 1.
    /// </summary>
    private MutableShopItem(pShopItem i, MapItem? item, Shop shop, ShopItem? parent) : this(
        i.Id, i.Name ?? "", i.Type, i.Quantity, i.HasProductId ? i.ProductId : null, item,
        i.Price == null ? null : Money.Create(i.Price), shop, parent,
        i.HasMaxProductQuantity ? i.MaxProductQuantity : item?.Item.MaxStackSize ?? 1) =>
        _subItems.AddRange(i.Subitems.Select(child => new MutableShopItem(child, shop, this)));

    public MutableShopItem(pShopItem i, Shop shop, ShopItem? parent) : this(
        i, i.Item == null ? null : new MapItem(i.Item), shop, parent)
    {
    }

    public override int ChildrenCount => _subItems.Count;
    public override bool IsPack => Type == pProductType.Pack;
    /// <summary>
    /// A pack without children counts as well, since TrueForAll holds for an empty list.
    /// </summary>
    public override bool IsSkinPack => IsPack && _subItems.TrueForAll(child => child.IsSkin);

    /// <summary>
    /// Says how much more the parts cost than the pack, in percent of the pack's price, rounded up
    /// and kept within 0 to 99. Parts for 1125 coins in a pack for 1000 give 12.5, so 13; parts for
    /// 900 give 0. Parts without a price add nothing, and a pack worth 0 coins gives 0 rather than
    /// a division by zero.
    /// </summary>
    public override int SavePercentage
    {
        get
        {
            if (!IsPack || Price is not { } price)
                return 0;
            var parts = _subItems.Where(child => child.Price is { Amount: > 0 })
                .Sum(child => Shop.ConvertToCoins(child.Price!.Value).Amount);
            var whole = Shop.ConvertToCoins(price).Amount;
            return whole <= 0 ? 0 : (int)Math.Clamp(MathF.Ceiling(((float)parts / whole - 1) * 100), 0, 99);
        }
    }

    public override string LocalizedName()
    {
        if (Item is { } item)
            return item.Item.GetName(item.Metadata, item.RGB);
        // A missing translation is logged and the raw name is shown.
        return LangResources.TryGet(out var name, Name, "StoreProducts", logErrorWhenMissing: true) ? name : Name;
    }

    public override IEnumerable<ShopItem> Children() => _subItems;

    public override ShopItem GetChild(int index) => _subItems[index];

    /// <summary>
    /// Uses record equality, so a node of an earlier catalogue isn't found even if its id is the
    /// same; the result is then -1.
    /// </summary>
    public override int IndexOf(ShopItem child) => _subItems.FindIndex(child.Equals);

    public override pShopType ShopType() => Shop.Type;

    public override int ShopVersion() => Shop.Version;

    public override bool IsFavorite() => Shop.IsFavorite(this);

    /// <summary>
    /// Looks this id up in the current catalogue; null means that it is no longer sold.
    /// </summary>
    public override ShopItem? Refreshed() => Shop.GetByShopItemId(Id);

    /// <summary>
    /// Follows the first child that has children, level by level, and returns the first child found
    /// at the bottom. With a leaf A and a pack B holding C and D, the result is C, not A. Check
    /// ChildrenCount before the call, as a node without children throws.
    /// </summary>
    public override ShopItem FirstChildWithItem()
    {
        var node = this;
        while (node._subItems.Find(child => child.ChildrenCount > 0) is { } inner)
            node = inner;
        return node._subItems.Count > 0 ? node._subItems[0] : throw new InvalidOperationException($"{this} has no children");
    }

    public IReadOnlyList<MutableShopItem> SubItems() => _subItems;

    // Only the shop fills categories anew.
    public void ClearSubItems() => _subItems.Clear();

    /// <summary>
    /// Parent isn't changed, so an item shown among favourites still leads back to its real
    /// category.
    /// </summary>
    public void AddSubItems(IEnumerable<MutableShopItem> items) => _subItems.AddRange(items);
}

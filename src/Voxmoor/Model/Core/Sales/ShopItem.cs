using Voxmoor.Model.Map;
using Voxmoor.Protocol;

namespace Voxmoor.Model.Core.Sales;

/// <summary>A category, a pack, a product or a service that a shop offers.</summary>
/// <param name="Name">Key of its text.</param>
/// <param name="Quantity">What one purchase gives; for services what the offer stands for, as a clan's level.</param>
/// <param name="ProductId">What the player owns after the purchase.</param>
/// <param name="Parent">The category or pack that holds it.</param>
/// <param name="MaxQuantity">How many a player can own, and buy at once.</param>
public abstract record ShopItem(
    long Id, string Name, pProductType Type, int Quantity, long? ProductId, MapItem? Item, Money? Price, ShopItem? Parent,
    int MaxQuantity)
{
    public const string SearchCategory = "SEARCH";

    public bool SupportsBulkPurchase => MaxQuantity > 1;
    public bool SupportsFavorites => MaxQuantity > 1 || Item != null;
    public bool IsInventory => Item != null;
    public bool IsConsumable => IsInventory || (IsPack && Children().Any(child => child.IsInventory));
    public bool IsNonConsumable => !IsConsumable;
    public bool IsSkin => Type == pProductType.Skin;
    public bool IsSearchCategory => Name == SearchCategory;

    /// <summary>What has no price costs nothing. To fail here would leave a window half built.</summary>
    public Money RequirePrice => Price ?? Money.Coins(0);

    public abstract string LocalizedName();

    /// <summary>How much cheaper a pack is than its parts, 0 to 99.</summary>
    public virtual int SavePercentage => 0;

    public virtual int ChildrenCount => 0;
    public virtual bool IsPack => false;
    public virtual bool IsSkinPack => false;

    public abstract IEnumerable<ShopItem> Children();

    public abstract pShopType ShopType();

    public abstract int ShopVersion();

    public abstract bool IsFavorite();

    /// <summary>Its picture stands for a pack's.</summary>
    public abstract ShopItem FirstChildWithItem();

    public abstract ShopItem GetChild(int index);

    /// <returns>−1 when it isn't there.</returns>
    public abstract int IndexOf(ShopItem child);

    /// <summary>The same offer in the shop's present catalogue.</summary>
    public abstract ShopItem? Refreshed();

    public ShopItem RootCategory()
    {
        var item = this;
        while (item.Parent is { } parent)
            item = parent;
        return item;
    }

    /// <summary>The one before it in its category; before the first comes the last.</summary>
    public ShopItem Prev()
    {
        if (Parent is not { } parent)
            return this;
        var index = parent.IndexOf(this);
        return parent.GetChild(index < 1 ? parent.ChildrenCount - 1 : index - 1);
    }

    public ShopItem Next()
    {
        if (Parent is not { } parent)
            return this;
        var index = parent.IndexOf(this) + 1;
        return parent.GetChild(index == parent.ChildrenCount ? 0 : index);
    }

    public sealed override string ToString() => $"{Name}({Id})";
}

/*
 * Fills the shop's search category with the items whose names match the player's query. The
 * matches come from the id index, so each id appears once however many categories show it. The
 * found nodes are put into the category without being copied, and ShopsUpdatedSignal then tells
 * the views to draw it again.
 */
using Voxmoor.Model.Core.Sales;
using Voxmoor.Signals.Sales.Model;

namespace Voxmoor.Module.Sales.Model;

public partial class Shop
{
    private const int MaxSearchResults = 81;

    private string? _searchQuery;

    /// <summary>Finds what has a word in its name that begins like the query.</summary>
    public void UpdateSearchResults(string? searchQuery)
    {
        // An unchanged query does nothing, and neither does a shop without a search category. In
        // the second case the query isn't remembered.
        if (searchQuery == _searchQuery || GetCategory(ShopItem.SearchCategory) is not { } category)
            return;
        _searchQuery = searchQuery;
        var found = Find(searchQuery?.Trim() ?? "").ToArray();
        category.ClearSubItems();
        category.AddSubItems(found);
        Publish<ShopsUpdatedSignal>();
    }

    private IEnumerable<MutableShopItem> Find(string word)
    {
        if (word.Length == 0)
            return [];
        // The space in front ties the match to the start of a word, and the name gets one too so
        // that its first word counts. "sto" finds "Red Stone" but not "Sandstone".
        var sought = " " + word.ToLower();
        var permitsInventory = PermitsInventoryShopping;
        // Root categories have no parent and are left out.
        return Filter(item => item.Parent != null)
            .Select(item => (Item: item, Name: item.LocalizedName()))
            .Where(entry => (" " + entry.Name.ToLower()).Contains(sought, StringComparison.Ordinal))
            .OrderBy(entry => !permitsInventory && entry.Item.IsInventory)
            .ThenBy(entry => entry.Name, LangResources.NameOrder)
            .Take(MaxSearchResults)
            .Select(entry => entry.Item);
    }
}

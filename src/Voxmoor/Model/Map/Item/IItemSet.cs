namespace Voxmoor.Model.Map.Item;

/// <summary>All kinds of items.</summary>
public interface IItemSet
{
    /// <summary>Never fails: an unknown id gets an item of its own.</summary>
    Item this[int id] { get; }

    /// <summary>Ids by group, ascending.</summary>
    IReadOnlyDictionary<ItemGroup, List<int>> ItemsByCategories { get; }
}

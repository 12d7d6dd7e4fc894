namespace Voxmoor.Data.Recipes;

/// <summary>An amount of one item; without metadata any variant will do.</summary>
public readonly record struct Ingredient(short ItemId, int Count = 1, int? Metadata = null)
{
    public static implicit operator Ingredient(short itemId) => new(itemId);

    public static implicit operator Ingredient((short ItemId, int Count) pair) => new(pair.ItemId, pair.Count);

    public static implicit operator Ingredient((short ItemId, int Count, int Metadata) triple) =>
        new(triple.ItemId, triple.Count, triple.Metadata);
}

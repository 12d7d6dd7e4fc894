/*
 * Keeps the raw fish as variants of one item, and lets a subclass bring its own list through the
 * protected constructor. The list decides the count and the valid metadata.
 */
using Keys = Voxmoor.Enums.LangResources.Items;

namespace Voxmoor.Model.Map.Item.Data;

public class ItemFish : ItemWithVariants
{
    public ItemFish(short id) : base(
        id, new(Keys.RawFish, "fish"), new(Keys.RawSalmon, "salmon"), new(Keys.Clownfish, "clownfish"),
        new(Keys.Pufferfish, "pufferfish"))
    {
    }

    protected ItemFish(short id, params ItemVariant[] variants) : base(id, variants)
    {
    }

    public virtual int DefaultFishMetadata => (int)FishMetadata.Pufferfish;

    public override int SubItemsCount => Variants.Count;

    protected override int DefaultMetadata => DefaultFishMetadata;

    /// <summary>
    /// Compares only the number, so a subclass with other variants inherits the same answer.
    /// </summary>
    public override bool IsPotionIngredient(int metadata) => metadata == (int)FishMetadata.Pufferfish;

    public override bool IsValidInventoryMetadata(short metadata) => HasVariant(metadata);
}

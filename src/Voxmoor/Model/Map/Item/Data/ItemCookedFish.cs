/*
 * Replaces the raw variants with the two cooked ones and makes salmon the default metadata.
 */
using Keys = Voxmoor.Enums.LangResources.Items;

namespace Voxmoor.Model.Map.Item.Data;

public class ItemCookedFish(short id)
    : ItemFish(id, new ItemVariant(Keys.CookedFish, "cooked_fish"), new ItemVariant(Keys.CookedSalmon, "cooked_salmon"))
{
    public override int DefaultFishMetadata => (int)CookedFishMetadata.CookedSalmon;
}

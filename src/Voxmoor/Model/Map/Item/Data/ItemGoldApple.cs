/*
 * Gives the two apples their variants, and shows the unknown picture and name for metadata that
 * has none. RegisterTexture has to run before GetFace.
 */
using Voxmoor.View.Materials;
using Keys = Voxmoor.Enums.LangResources.Items;

namespace Voxmoor.Model.Map.Item.Data;

/// <summary>Golden and enchanted.</summary>
public class ItemGoldApple(short id) : ItemWithVariants(
    id, new(Keys.GoldenApple, "golden_apple"), new(Keys.EnchantedGoldenApple, "enchanted_golden_apple"))
{
    private Rect _missingTexture;

    public override int SubItemsCount => Variants.Count;

    public override bool IsValidInventoryMetadata(short metadata) => HasVariant(metadata);

    public override Rect GetFace(short metadata, int? rgb) => HasVariant(metadata) ? base.GetFace(metadata, rgb) : _missingTexture;

    public override string GetName(short metadata) => HasVariant(metadata) ? base.GetName(metadata) : Keys.Unknown;

    public override void RegisterTexture(IMaterialResources materialResources)
    {
        // Loads the variants' pictures; without it only the fallback would be set.
        base.RegisterTexture(materialResources);
        _missingTexture = materialResources.GetBlockTextureRect("unknown_item");
    }
}

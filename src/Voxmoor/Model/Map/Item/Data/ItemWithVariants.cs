/*
 * Serves items whose metadata is an index into Variants. Names and pictures live in the variants,
 * which are filled by UpdateLocalization and RegisterTexture before the getters can return them.
 */
using Voxmoor.View.Materials;

namespace Voxmoor.Model.Map.Item.Data;

/// <summary>Its metadata counts variants with names and pictures of their own.</summary>
public abstract class ItemWithVariants(short id, params ItemVariant[] variants) : Item(id)
{
    protected IReadOnlyList<ItemVariant> Variants { get; } = variants;

    /// <summary>Stands for variants that don't exist.</summary>
    protected virtual int DefaultMetadata => 0;

    public override Rect GetFace(short metadata, int? rgb) => VariantOf(metadata).Texture;

    public override string GetName(short metadata) => VariantOf(metadata).Name;

    public override void RegisterTexture(IMaterialResources materialResources)
    {
        foreach (var variant in Variants)
            variant.RegisterTexture(materialResources);
    }

    public override void UpdateLocalization()
    {
        foreach (var variant in Variants)
            variant.UpdateLocalization();
    }

    protected bool HasVariant(short metadata) => metadata >= 0 && metadata < Variants.Count;

    /// <summary>
    /// With three variants, 2 gives the last, while 3 and -1 give DefaultMetadata. That default
    /// isn't checked, so it must be a valid index and the list can't be empty.
    /// </summary>
    private ItemVariant VariantOf(short metadata) => Variants[HasVariant(metadata) ? metadata : DefaultMetadata];
}

/*
 * Describes slabs of eight woods by a table that the base class turns into variants. A derived
 * slab can reuse the textures under its own names by passing the result of Renamed to the
 * protected constructor.
 */
namespace Voxmoor.Model.Map.Block.Data;

public class WoodSlabBlock : VariantSlabBlock
{
    /// <summary>
    /// Kept in the order of WoodSlabMetadata: JungleWoodSlab is 3 and stands at index 3. Renamed
    /// pairs its keys by position as well.
    /// </summary>
    private static readonly (string, string, string)[] Variants =
    [
        (nameof(WoodSlabMetadata.OakWoodSlab), "wood", "wood"),
        (nameof(WoodSlabMetadata.SpruceWoodSlab), "wood_spruce", "wood_spruce"),
        (nameof(WoodSlabMetadata.BirchWoodSlab), "wood_birch", "wood_birch"),
        (nameof(WoodSlabMetadata.JungleWoodSlab), "wood_jungle", "wood_jungle"),
        (nameof(WoodSlabMetadata.AcaciaWoodSlab), "wood_acacia", "wood_acacia"),
        (nameof(WoodSlabMetadata.DarkOakWoodSlab), "wood_darkoak", "wood_darkoak"),
        (nameof(WoodSlabMetadata.CrimsonWoodSlab), "wood_crimson", "wood_crimson"),
        (nameof(WoodSlabMetadata.WarpedWoodSlab), "wood_warped", "wood_warped"),
    ];

    public WoodSlabBlock(short id) : this(id, Variants)
    {
    }

    /// <summary>
    /// Zip in Renamed stops at the shorter list, so six keys would give only the first six woods.
    /// </summary>
    protected WoodSlabBlock(short id, (string, string, string)[] variants) : base(id, BlockMaterial.Wood, variants)
    {
    }

    public enum WoodSlabMetadata
    {
        OakWoodSlab,
        SpruceWoodSlab,
        BirchWoodSlab,
        JungleWoodSlab,
        AcaciaWoodSlab,
        DarkOakWoodSlab,
        CrimsonWoodSlab,
        WarpedWoodSlab,
    }

    /// <summary>The same woods under other names.</summary>
    protected static (string, string, string)[] Renamed(params string[] keys) =>
        [.. Variants.Zip(keys, (variant, key) => (key, variant.Item2, variant.Item3))];
}

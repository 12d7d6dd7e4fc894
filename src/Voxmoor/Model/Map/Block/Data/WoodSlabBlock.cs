namespace Voxmoor.Model.Map.Block.Data;

public class WoodSlabBlock : VariantSlabBlock
{
    private static readonly (string, string, string)[] Variants =
    [
        ("OakWoodSlab", "wood", "wood"),
        ("SpruceWoodSlab", "wood_spruce", "wood_spruce"),
        ("BirchWoodSlab", "wood_birch", "wood_birch"),
        ("JungleWoodSlab", "wood_jungle", "wood_jungle"),
        ("AcaciaWoodSlab", "wood_acacia", "wood_acacia"),
        ("DarkOakWoodSlab", "wood_darkoak", "wood_darkoak"),
        ("CrimsonWoodSlab", "wood_crimson", "wood_crimson"),
        ("WarpedWoodSlab", "wood_warped", "wood_warped"),
    ];

    public WoodSlabBlock(short id) : this(id, Variants)
    {
    }

    protected WoodSlabBlock(short id, (string, string, string)[] variants) : base(id, BlockMaterial.Wood, variants)
    {
    }

    /// <summary>The same woods under other names.</summary>
    protected static (string, string, string)[] Renamed(params string[] keys) =>
        [.. Variants.Zip(keys, (variant, key) => (key, variant.Item2, variant.Item3))];
}

namespace Voxmoor.Model.Map.Block.Data;

public class StoneSlabBlock : VariantSlabBlock
{
    private const byte LowerSandstone = 1;

    private static readonly (string, string, string)[] Variants =
    [
        ("StoneSlab", "stoneslab_side", "stoneslab_top"),
        ("SandstoneSlab", "sandstone_smooth", "sandstone_smooth"),
        ("StoneWoodenSlab", "wood", "wood"),
        ("CobblestoneSlab", "cobble", "cobble"),
        ("BricksSlab", "brick", "brick"),
        ("StoneBrickSlab", "stone_brick", "stone_brick"),
        ("NetherBrickSlab", "nether_brick", "nether_brick"),
        ("QuartzSlab", "quartz", "quartz"),
    ];

    public StoneSlabBlock(short id) : this(id, Variants)
    {
    }

    protected StoneSlabBlock(short id, (string, string, string)[] variants) : base(id, BlockMaterial.Stone, variants)
    {
    }

    public override Rect GetFace(CubeFace face, CardinalDirections dir, byte metadata) =>
        face == CubeFace.Bottom && metadata == LowerSandstone
            ? SideTextures[LowerSandstone]
            : base.GetFace(face, dir, metadata);

    /// <summary>The same materials under other names.</summary>
    protected static (string, string, string)[] Renamed(params string[] keys) =>
        [.. Variants.Zip(keys, (variant, key) => (key, variant.Item2, variant.Item3))];
}

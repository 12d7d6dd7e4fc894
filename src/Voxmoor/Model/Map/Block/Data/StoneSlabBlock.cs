/*
 * Stone slabs in eight materials, where the metadata without the half bit is an index into
 * Variants. The base class loads the tiles and names from that table, and the protected
 * constructor lets a subclass pass a table of its own, which Renamed can build from new name keys.
 */
namespace Voxmoor.Model.Map.Block.Data;

public class StoneSlabBlock : VariantSlabBlock
{
    private const byte LowerSandstone = (byte)StoneSlabMetadata.SandstoneSlab;

    private static readonly (string, string, string)[] Variants =
    [
        (nameof(StoneSlabMetadata.StoneSlab), "stoneslab_side", "stoneslab_top"),
        (nameof(StoneSlabMetadata.SandstoneSlab), "sandstone_smooth", "sandstone_smooth"),
        (nameof(StoneSlabMetadata.StoneWoodenSlab), "wood", "wood"),
        (nameof(StoneSlabMetadata.CobblestoneSlab), "cobble", "cobble"),
        (nameof(StoneSlabMetadata.BricksSlab), "brick", "brick"),
        (nameof(StoneSlabMetadata.StoneBrickSlab), "stone_brick", "stone_brick"),
        (nameof(StoneSlabMetadata.NetherBrickSlab), "nether_brick", "nether_brick"),
        (nameof(StoneSlabMetadata.QuartzSlab), "quartz", "quartz"),
    ];

    public StoneSlabBlock(short id) : this(id, Variants)
    {
    }

    protected StoneSlabBlock(short id, (string, string, string)[] variants) : base(id, BlockMaterial.Stone, variants)
    {
    }

    /// <summary>
    /// The numeric values are positions in Variants, so both lists must keep the same order.
    /// </summary>
    public enum StoneSlabMetadata
    {
        StoneSlab,
        SandstoneSlab,
        StoneWoodenSlab,
        CobblestoneSlab,
        BricksSlab,
        StoneBrickSlab,
        NetherBrickSlab,
        QuartzSlab,
    }

    /// <summary>
    /// The match is exact, so only sandstone in the lower half shows its side tile underneath; with
    /// the UpperHalf bit set the base picks the top tile.
    /// </summary>
    public override Rect GetFace(CubeFace face, CardinalDirections dir, byte metadata) =>
        face == CubeFace.Bottom && metadata == LowerSandstone
            ? SideTextures[LowerSandstone]
            : base.GetFace(face, dir, metadata);

    /// <summary>The same materials under other names.</summary>
    protected static (string, string, string)[] Renamed(params string[] keys) =>
        [.. Variants.Zip(keys, (variant, key) => (key, variant.Item2, variant.Item3))];
}

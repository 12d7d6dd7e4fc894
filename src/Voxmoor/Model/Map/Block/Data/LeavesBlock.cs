/*
 * Sets up eight kinds of leaves, each a name key with its tile, and lets light through with an
 * opacity of 1. The tint is the service's default foliage colour for every kind, since GetColor
 * ignores the metadata.
 */
using Voxmoor.Model.Map.Block.Builder;

namespace Voxmoor.Model.Map.Block.Data;

/// <summary>Eight kinds of trees, tinted by the biome.</summary>
public class LeavesBlock : VariantBlock
{
    private readonly IBiomeColorService _biomeColorService;

    public LeavesBlock(short id, IBiomeColorService biomeColorService) : base(
        id, BlockMaterial.Leaves, ("LEAVES", "leaves"), ("SPRUCE_LEAVES", "leaves_spruce"), ("BIRCH_LEAVES", "leaves_birch"),
        ("JUNGLE_LEAVES", "leaves_jungle"), ("ACACIA_LEAVES", "leaves_acacia"), ("DARK_OAK_LEAVES", "leaves_dark_oak"),
        ("CRIMSON_LEAVES", "leaves_crimson"), ("WARPED_LEAVES", "leaves_warped"))
    {
        _biomeColorService = biomeColorService;
        LightOpacity = 1;
    }

    public override Color GetColor(byte metadata) => _biomeColorService.GetDefaultFoliageColor();

    /// <summary>
    /// Bits 0 to 2 hold the kind, and higher bits are dropped: 11 becomes 3, jungle leaves.
    /// </summary>
    public override short GetSubBlockMetadata(short blockMetadata) => (short)(blockMetadata & 7);

    public override void InitBuilder(IBlockBuilderFactory blockBuilderFactory) =>
        UseBuilder(blockBuilderFactory.CreateLeavesBuilder());
}

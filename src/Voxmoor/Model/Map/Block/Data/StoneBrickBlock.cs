/*
 * Metadata 0 to 3 picks a brick by its place in this list; higher values show the first.
 */
namespace Voxmoor.Model.Map.Block.Data;

public class StoneBrickBlock(short id) : VariantBlock(
    id, BlockMaterial.Stone, ("STONE_BRICK", "stone_brick"), ("STONEBRICKMOSSY", "mossystone_brick"),
    ("CRACKED_STONE_BRICK", "crackedstone_brick"), ("CHISELED_STONE_BRICK", "chiseledstone_brick"));

/*
 * Hands VariantBlock three pairs of name key and tile.
 */
namespace Voxmoor.Model.Map.Block.Data;

public class PrismarineBlock(short id, BlockMaterial material) : VariantBlock(
    id, material, ("PRISMARINE", "prismarine"), ("PRISMARINE_BRICKS", "prismarine_bricks"),
    ("PRISMARINE_DARK", "prismarine_dark"));

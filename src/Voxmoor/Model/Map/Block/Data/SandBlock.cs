/*
 * Declares sand as one block with two variants, plain and red.
 */
namespace Voxmoor.Model.Map.Block.Data;

public class SandBlock(short id) : VariantBlock(id, BlockMaterial.Sand, ("SAND", "sand"), ("RED_SAND", "red_sand"));

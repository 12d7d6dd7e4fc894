/*
 * Adds nothing to Block, which supplies all the behaviour.
 */
namespace Voxmoor.Model.Map.Block.Data;

public class GlowStoneBlock(short id, BlockMaterial material) : Block(id, material);

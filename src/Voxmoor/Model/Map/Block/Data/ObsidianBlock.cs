/*
 * Adds nothing to Block but the choice of stone.
 */
namespace Voxmoor.Model.Map.Block.Data;

public class ObsidianBlock(short id) : Block(id, BlockMaterial.Stone);

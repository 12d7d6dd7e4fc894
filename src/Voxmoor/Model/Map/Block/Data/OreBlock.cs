/*
 * Is a plain Block with stone as its material.
 */
namespace Voxmoor.Model.Map.Block.Data;

public class OreBlock(short id) : Block(id, BlockMaterial.Stone);

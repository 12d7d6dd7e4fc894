/*
 * Only ties the id to the stone material; Block does the rest.
 */
namespace Voxmoor.Model.Map.Block.Data;

public class HardenedClayBlock(short id) : Block(id, BlockMaterial.Stone);

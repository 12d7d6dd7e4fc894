/*
 * Only ties the id to the sand material; Block does the rest.
 */
namespace Voxmoor.Model.Map.Block.Data;

public class GravelBlock(short id) : Block(id, BlockMaterial.Sand);

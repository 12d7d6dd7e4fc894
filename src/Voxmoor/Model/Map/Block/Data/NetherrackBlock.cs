/*
 * Adds nothing to the base block except the stone material.
 */
namespace Voxmoor.Model.Map.Block.Data;

public class NetherrackBlock(short id) : Block(id, BlockMaterial.Stone);

/*
 * Clay is a plain block with its own material.
 */
namespace Voxmoor.Model.Map.Block.Data;

public class ClayBlock(short id) : Block(id, BlockMaterial.Clay);

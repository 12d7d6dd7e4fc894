/*
 * Defines a plain block of sand material without behaviour of its own.
 */
namespace Voxmoor.Model.Map.Block.Data;

public class SoulSandBlock(short id) : Block(id, BlockMaterial.Sand);

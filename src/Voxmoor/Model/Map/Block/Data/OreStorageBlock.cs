/*
 * Is a plain Block with iron as its material.
 */
namespace Voxmoor.Model.Map.Block.Data;

public class OreStorageBlock(short id) : Block(id, BlockMaterial.Iron);

/*
 * Gives a beehive the tiles whose names start with BeeNest.
 */
namespace Voxmoor.Model.Map.Block.Data;

public class BeeNestBlock(short id, BlockMaterial material) : BeehiveBlock(id, material)
{
    protected override string Tiles => "BeeNest";
}

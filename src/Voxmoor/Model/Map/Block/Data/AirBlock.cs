/*
 * Stands for an empty cell: it isn't a cube and its InitBuilder deliberately sets no builder.
 */
using Voxmoor.Model.Map.Block.Builder;

namespace Voxmoor.Model.Map.Block.Data;

public class AirBlock : Block
{
    public AirBlock(short id) : base(id, BlockMaterial.Air) => IsCube = false;

    public override bool IsEmpty => true;

    public override void InitBuilder(IBlockBuilderFactory blockBuilderFactory)
    {
    }
}

using Voxmoor.Model.Map.Block.Builder;

namespace Voxmoor.Model.Map.Block.Data;

public class AirBlock : Block
{
    public AirBlock(short id) : base(id, BlockMaterial.Air) => IsCube = false;

    public override bool IsEmpty => true;

    public override Bounds[] GetCollisionBoundingBoxes(Vector3i position, byte metadata) => EmptyBoundsList;

    public override Bounds[] GetSelectedBoundingBoxes(Vector3i position, byte metadata) => EmptyBoundsList;

    public override void InitBuilder(IBlockBuilderFactory blockBuilderFactory)
    {
    }
}

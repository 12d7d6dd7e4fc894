using Voxmoor.Model.Map.Block.Builder;

namespace Voxmoor.Model.Map.Block.Data;

public class HoneyBlock(short id, BlockMaterial material) : SlimeBlock(id, material)
{
    private const float Gap = 0.0625f;

    public override Bounds[] GetCollisionBoundingBoxes(Vector3i position, byte metadata) =>
        [BoxInCell(position, Gap, Gap, Gap, 1 - Gap, 1 - Gap, 1 - Gap)];

    public override string GetName(byte metadata) => Name;

    public override void InitBuilder(IBlockBuilderFactory blockBuilderFactory) =>
        UseBuilder(blockBuilderFactory.CreateHoneyBlockBuilder());
}

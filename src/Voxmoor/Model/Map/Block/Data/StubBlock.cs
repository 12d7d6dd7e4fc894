/*
 * Counts as solid and marks itself as a stub, which neighbours can test; its InitBuilder sets no
 * builder.
 */
using Voxmoor.Model.Map.Block.Builder;

namespace Voxmoor.Model.Map.Block.Data;

/// <summary>Stands where nothing is loaded.</summary>
public class StubBlock(short id, BlockMaterial material) : Block(id, material)
{
    public override bool IsSolid => true;

    public override bool IsStub => true;

    public override void InitBuilder(IBlockBuilderFactory blockBuilderFactory)
    {
    }
}

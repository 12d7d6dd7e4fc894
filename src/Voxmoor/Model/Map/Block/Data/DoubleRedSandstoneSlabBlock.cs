/*
 * Turns the red sandstone slab into a full cube: size, icon and opacity are raised to those of a
 * whole block, and a simple builder draws it.
 */
using Voxmoor.Model.Map.Block.Builder;

namespace Voxmoor.Model.Map.Block.Data;

public class DoubleRedSandstoneSlabBlock : RedSandstoneSlabBlock
{
    private const byte Smooth = 7;

    public DoubleRedSandstoneSlabBlock(short id) : base(id)
    {
        IconLocalYScale = 1;
        IsCube = true;
    }

    public override Vector3 Size => Vector3.One;

    public override bool IsFullyOpaque => true;

    /// <summary>
    /// Only the plain and the smooth kind exist, so 1 to 6 are refused.
    /// </summary>
    public override bool IsAllowedMetadata(byte metadata) => metadata is 0 or Smooth;

    public override void InitBuilder(IBlockBuilderFactory blockBuilderFactory) =>
        UseBuilder(blockBuilderFactory.CreateSimpleBlockBuilder());

    public override void UpdateLocalization()
    {
        // The plain name also serves as the block's general name.
        Name = BlockStepNames[0] = LangResources.Get("DoubleRedSandstoneSlab", "Blocks");
        BlockStepNames[Smooth] = LangResources.Get("SmoothDoubleRedSandstoneSlab", "Blocks");
    }
}

/*
 * Turns the stone slab into a full, opaque cube and gives its variants names of their own.
 */
using Voxmoor.Model.Map.Block.Builder;

namespace Voxmoor.Model.Map.Block.Data;

public class DoubleStoneSlabBlock : StoneSlabBlock
{
    /// <summary>
    /// Nothing but its place ties a key to its variant, so the order must match the base's.
    /// </summary>
    public DoubleStoneSlabBlock(short id) : base(id, Renamed(
        "DoubleStoneSlab", "DoubleSandstoneSlab", "DoubleStoneWoodenSlab", "DoubleCobblestoneSlab", "DoubleBricksSlab",
        "DoubleStoneBrickSlab", "DoubleNetherBrickSlab", "DoubleQuartzSlab"))
    {
        IconLocalYScale = 1;
        IsCube = true;
    }

    public override Vector3 Size => Vector3.One;

    public override bool IsFullyOpaque => true;

    public override void InitBuilder(IBlockBuilderFactory blockBuilderFactory) =>
        UseBuilder(blockBuilderFactory.CreateSimpleBlockBuilder());
}

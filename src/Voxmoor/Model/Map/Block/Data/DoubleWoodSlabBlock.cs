/*
 * Turns the wooden slab into a full, opaque cube and gives its variants names of their own.
 */
using Voxmoor.Model.Map.Block.Builder;

namespace Voxmoor.Model.Map.Block.Data;

public class DoubleWoodSlabBlock : WoodSlabBlock
{
    /// <summary>
    /// The keys are told apart by place alone, so they must follow the base's order of woods.
    /// </summary>
    public DoubleWoodSlabBlock(short id) : base(id, Renamed(
        "DoubleOakWoodSlab", "DoubleSpruceWoodSlab", "DoubleBirchWoodSlab", "DoubleJungleWoodSlab",
        "DoubleAcaciaWoodSlab", "DoubleDarkOakWoodSlab", "DoubleCrimsonWoodSlab", "DoubleWarpedWoodSlab"))
    {
        IconLocalYScale = 1;
        IsCube = true;
    }

    public override Vector3 Size => Vector3.One;

    public override bool IsFullyOpaque => true;

    public override void InitBuilder(IBlockBuilderFactory blockBuilderFactory) =>
        UseBuilder(blockBuilderFactory.CreateSimpleBlockBuilder());
}

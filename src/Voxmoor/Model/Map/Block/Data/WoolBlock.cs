/*
 * Supplies a cloth block with sixteen colour names and has it built by the builder for coloured
 * blocks.
 */
using Voxmoor.Model.Map.Block.Builder;

namespace Voxmoor.Model.Map.Block.Data;

public class WoolBlock(short id) : ColoredBlock(id, BlockMaterial.Cloth, WoolTypes)
{
    /// <summary>
    /// Has to be static, because the base constructor receives it before instance members can be
    /// used.
    /// </summary>
    private static readonly string[] WoolTypes =
    [
        "WOOL", "WOOL_ORANGE", "WOOL_MAGENTA", "WOOL_LIGHT_BLUE", "WOOL_YELLOW", "WOOL_LIME", "WOOL_PINK", "WOOL_GREY",
        "WOOL_LIGHT_GREY", "WOOL_CYAN", "WOOL_PURPLE", "WOOL_BLUE", "WOOL_BROWN", "WOOL_GREEN", "WOOL_RED", "WOOL_BLACK",
    ];

    public override void InitBuilder(IBlockBuilderFactory blockBuilderFactory) =>
        UseBuilder(blockBuilderFactory.CreateColoredBlockBuilder());
}

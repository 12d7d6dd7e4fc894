/*
 * Declares stained clay in sixteen colours; ColoredBlock gets the names, and this class adds only
 * the choice of builder.
 */
using Voxmoor.Model.Map.Block.Builder;

namespace Voxmoor.Model.Map.Block.Data;

public class StainedClayBlock(short id) : ColoredBlock(id, BlockMaterial.Stone, ClayTypes)
{
    /// <summary>
    /// Static because it is passed to the base constructor, where instance fields cannot be used.
    /// The first key has no colour suffix.
    /// </summary>
    private static readonly string[] ClayTypes =
    [
        "STAINED_CLAY", "STAINED_CLAY_ORANGE", "STAINED_CLAY_MAGENTA", "STAINED_CLAY_LIGHT_BLUE", "STAINED_CLAY_YELLOW",
        "STAINED_CLAY_LIME", "STAINED_CLAY_PINK", "STAINED_CLAY_GREY", "STAINED_CLAY_LIGHT_GREY", "STAINED_CLAY_CYAN",
        "STAINED_CLAY_PURPLE", "STAINED_CLAY_BLUE", "STAINED_CLAY_BROWN", "STAINED_CLAY_GREEN", "STAINED_CLAY_RED",
        "STAINED_CLAY_BLACK",
    ];

    public override void InitBuilder(IBlockBuilderFactory blockBuilderFactory) =>
        UseBuilder(blockBuilderFactory.CreateColoredBlockBuilder());
}

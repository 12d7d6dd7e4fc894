/*
 * Declares stained glass in sixteen colours on top of ColoredBlock, marking it transparent and
 * choosing its own builder.
 */
using Voxmoor.Model.Map.Block.Builder;

namespace Voxmoor.Model.Map.Block.Data;

public class StainedGlassBlock : ColoredBlock
{
    /// <summary>
    /// The colours run in the same order as in StainedGlassPane; keep the two lists in step.
    /// </summary>
    private static readonly string[] StainedGlassTypes =
    [
        "STAINED_GLASS_WHITE", "STAINED_GLASS_ORANGE", "STAINED_GLASS_MAGENTA", "STAINED_GLASS_LIGHT_BLUE",
        "STAINED_GLASS_YELLOW", "STAINED_GLASS_LIME", "STAINED_GLASS_PINK", "STAINED_GLASS_GRAY",
        "STAINED_GLASS_LIGHT_GRAY", "STAINED_GLASS_CYAN", "STAINED_GLASS_PURPLE", "STAINED_GLASS_BLUE",
        "STAINED_GLASS_BROWN", "STAINED_GLASS_GREEN", "STAINED_GLASS_RED", "STAINED_GLASS_BLACK",
    ];

    /// <summary>
    /// Runs after the base constructor, so this value replaces whatever was set there.
    /// </summary>
    public StainedGlassBlock(short id) : base(id, BlockMaterial.Glass, StainedGlassTypes) => IsTransparent = true;

    public override void InitBuilder(IBlockBuilderFactory blockBuilderFactory) =>
        UseBuilder(blockBuilderFactory.CreateStainedGlassBlockBuilder());
}

/*
 * Declares stained glass panes in sixteen colours; ColoredCrossPaneBlock gets the names, and this
 * class adds only the builder for crossed panes.
 */
using Voxmoor.Model.Map.Block.Builder;

namespace Voxmoor.Model.Map.Block.Data;

public class StainedGlassPane(short id) : ColoredCrossPaneBlock(id, BlockMaterial.Glass, StainedGlassTypes)
{
    /// <summary>
    /// Separate keys from those of the full glass block, though the colours follow the same order.
    /// Static, as the base constructor takes it.
    /// </summary>
    private static readonly string[] StainedGlassTypes =
    [
        "STAINED_GLASS_PANE_WHITE", "STAINED_GLASS_PANE_ORANGE", "STAINED_GLASS_PANE_MAGENTA",
        "STAINED_GLASS_PANE_LIGHT_BLUE", "STAINED_GLASS_PANE_YELLOW", "STAINED_GLASS_PANE_LIME",
        "STAINED_GLASS_PANE_PINK", "STAINED_GLASS_PANE_GRAY", "STAINED_GLASS_PANE_LIGHT_GRAY", "STAINED_GLASS_PANE_CYAN",
        "STAINED_GLASS_PANE_PURPLE", "STAINED_GLASS_PANE_BLUE", "STAINED_GLASS_PANE_BROWN", "STAINED_GLASS_PANE_GREEN",
        "STAINED_GLASS_PANE_RED", "STAINED_GLASS_PANE_BLACK",
    ];

    public override void InitBuilder(IBlockBuilderFactory blockBuilderFactory) =>
        UseBuilder(blockBuilderFactory.CreateColoredCrossPaneBuilder());
}

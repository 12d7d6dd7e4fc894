/*
 * Sets up a translucent block with four named variants and a builder of its own; the rest comes
 * from Block.
 */
using Voxmoor.Model.Map.Block.Builder;

namespace Voxmoor.Model.Map.Block.Data;

/// <summary>Bodies pass, and nobody can aim at it.</summary>
public class PortalBlock : Block
{
    private static readonly string[] Portals = ["NORTH", "WEST", "SOUTH", "EAST"];

    public PortalBlock(short id) : base(id, BlockMaterial.Portal) => IsTranslucent = true;

    public override int SubBlocksCount => Portals.Length;

    /// <summary>
    /// These names are fixed and not localized; metadata of 4 or more gives "NORTH".
    /// </summary>
    public override string GetName(byte metadata) => Portals[metadata < Portals.Length ? metadata : 0];

    public override void InitBuilder(IBlockBuilderFactory blockBuilderFactory) =>
        UseBuilder(blockBuilderFactory.CreatePortalBuilder());
}

/*
 * Places vines on the tapped side and keeps those already in the cell.
 */
using Voxmoor.Controller.Game;
using Voxmoor.Model.Map.Block;

namespace Voxmoor.Model.Map.Item.Data;

/// <summary>Several walls around one cell can carry them.</summary>
public class ItemVines(short id, IBlockSet blockSet) : ItemBlock(id, blockSet)
{
    protected override bool Use(in ItemUsage usage, out InteractionResult result)
    {
        if (!Block.CanBePlaced(usage.Side, usage.HitPosition, out result))
            return false;
        var metadata = Block.GetMetadata(usage.Side.Inverse(), usage.HitPosition, usage.Variant).DataLo;
        var cell = usage.Map.GetBlockData(usage.BuildPosition);
        // Sides are bits, so OR adds the new one to the old: 1 joined to 4 gives 5. Without it the
        // earlier sides would be lost.
        if (cell.Id == Id)
            metadata |= cell.Metadata;
        usage.Put(Block, metadata, usage.BuildPosition);
        return true;
    }
}

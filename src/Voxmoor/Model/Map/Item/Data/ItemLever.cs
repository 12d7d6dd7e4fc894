using Voxmoor.Controller.Game;
using Voxmoor.Model.Map.Block;

namespace Voxmoor.Model.Map.Item.Data;

public class ItemLever(short id, IBlockSet blockSet) : ItemBlock(id, blockSet)
{
    public override Vector3 HandViewItemCorrectionRotate => new(25, 0, 45);

    /// <summary>On floors and ceilings it turns with the player: the block learns the direction instead of the place.</summary>
    protected override bool Use(in ItemUsage usage, out InteractionResult result)
    {
        if (!Block.CanBePlaced(usage.Side, usage.HitPosition, out result))
            return false;
        usage.Put(Block, Block.GetMetadata(usage.Side, usage.PlayerDirection, usage.Variant).DataLo, usage.BuildPosition);
        return true;
    }
}

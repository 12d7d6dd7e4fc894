using Voxmoor.Controller.Game;

namespace Voxmoor.Model.Map.Item.Data;

/// <summary>Puts a block that has another number.</summary>
public class ItemBlockProducer(short id, short blockId) : Item(id, blockId)
{
    protected override bool Use(in ItemUsage usage, out InteractionResult result) =>
        Placing.Place(usage.Map.GetBlock(BlockId), usage, out result);
}

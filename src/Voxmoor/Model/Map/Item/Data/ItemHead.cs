using Voxmoor.Controller.Game;
using Voxmoor.Model.Map.Block;

namespace Voxmoor.Model.Map.Item.Data;

/// <summary>Is put on the player's own head where it can't be placed.</summary>
public class ItemHead(short id, short blockId, IBlockSet blockSet) : ItemBlock(id, blockId, blockSet), IItemArmor
{
    public ArmorType ArmorSlotType => ArmorType.Helmet;

    public override int SubItemsCount => 3;

    protected override bool Use(in ItemUsage usage, out InteractionResult result)
    {
        base.Use(usage, out result);
        if (result != InteractionResult.Success)
            result = InteractionResult.EquipItem;
        return false;
    }
}

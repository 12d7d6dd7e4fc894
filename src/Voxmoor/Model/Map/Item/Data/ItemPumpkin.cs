using Voxmoor.Controller.Game;
using Voxmoor.Model.Map.Block;

namespace Voxmoor.Model.Map.Item.Data;

/// <summary>Is put on the player's own head where it can't be placed.</summary>
public class ItemPumpkin(short id, IBlockSet blockSet) : ItemBlock(id, blockSet), IItemArmor
{
    public ArmorType ArmorSlotType => ArmorType.Helmet;

    protected override bool Use(in ItemUsage usage, out InteractionResult result)
    {
        base.Use(usage, out result);
        if (result != InteractionResult.Success)
            result = InteractionResult.EquipItem;
        return false;
    }
}

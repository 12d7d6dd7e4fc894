/*
 * Gives tools a stack size of one, an inventory group and the durability of their material.
 * Subclass constructors run later and may replace these.
 */
namespace Voxmoor.Model.Map.Item.Data;

/// <summary>Wears off with use, as fast as its material says.</summary>
public abstract class ItemTool : Item
{
    protected ItemTool(short id, ToolMaterial toolMaterial) : base(id)
    {
        ToolMaterial = toolMaterial;
        MaxDurability = toolMaterial.MaxDurability;
        MaxStackSize = 1;
        InventoryItemGroup = InventoryItemGroup.Equipment;
    }

    public ToolMaterial ToolMaterial { get; }

    public override Vector3 DroppableItemScale => new(0.5f, 0.5f, 0.5f);

    /// <summary>
    /// The material's own repair item is accepted first, and the base rule can still allow others.
    /// </summary>
    public override bool IsRepairable(ItemStack toRepair, ItemStack repair) =>
        repair.Item.Id == ToolMaterial.GetRepairItemId() || base.IsRepairable(toRepair, repair);
}

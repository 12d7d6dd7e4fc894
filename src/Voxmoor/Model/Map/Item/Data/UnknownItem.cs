namespace Voxmoor.Model.Map.Item.Data;

/// <summary>Stands for an id that a newer server has and this client doesn't.</summary>
public class UnknownItem(short id) : Item(id)
{
    public override bool IsUnknown => true;

    public override InventoryBlockType InventoryBlockType => InventoryBlockType.Flat;
}

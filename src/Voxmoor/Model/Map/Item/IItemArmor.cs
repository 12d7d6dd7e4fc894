namespace Voxmoor.Model.Map.Item;

/// <summary>Can be worn.</summary>
public interface IItemArmor
{
    ArmorType ArmorSlotType { get; }
}

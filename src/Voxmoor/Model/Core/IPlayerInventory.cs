using Testables.Interface;
using Voxmoor.Model.Inventories;
using Voxmoor.Model.Map.Item;
using Voxmoor.Protocol;

namespace Voxmoor.Model.Core;

/// <summary>What the local player carries and wears: first the main slots, of which the hotbar is the beginning, then the armour.</summary>
public interface IPlayerInventory : IInventory, IReleasable
{
    /// <summary>Shield, helmet, chest plate, leggings, boots.</summary>
    ItemStack[] ArmorInventory { get; }

    /// <summary>In hand.</summary>
    ItemStack CurrentItem { get; }

    int CurrentSlot { get; }

    /// <summary>−1 when there is none.</summary>
    int FirstEmptySlotIndex { get; }

    bool HasEmptySlot { get; }
    bool HasInventoryProtectionPotion { get; }
    bool IsArrowInInventory { get; }
    bool IsUnbrokenElytraEquipped { get; }
    ItemStack[] MainInventory { get; }

    /// <summary>Armour included.</summary>
    IEnumerable<ItemStack> NonEmptySlots { get; }

    void Initialize(pInventory inventory);

    void UpdateInventorySlot(int slot, pItemStack itemStack);

    void SetCurrentInventorySlot(int value);

    bool IsMainInventorySlot(int slot);

    bool CanPickupItemStack(ItemStack stack);

    bool CanBeStackedInOccupiedSlot(ItemStack stack);

    bool CanPutToInventory(ItemStack stack);

    /// <summary>The first slot that takes the whole stack on top of its own; −1 when there is none.</summary>
    int GetFirstAvailableStackIndex(ItemStack stack);

    int FirstSuitableStackIndex(ItemStack stack);

    int GetFirstStackIndex(ItemStack stack, bool checkMetadata);

    /// <summary>Where an item is worn, counted among the armour; <see cref="int.MinValue"/> when it isn't.</summary>
    int GetArmorSlotByItemStack(ItemStack stack);

    int GetItemEnchantmentLevelBySlot(pEnchantment type, ArmorType armorType);

    /// <param name="result">Stacks like this one don't count.</param>
    /// <param name="rgb">Without one, only undyed items count.</param>
    int GetMainInventoryItemCount(short id, short itemDamage, bool checkMetadata, ItemStack? result, int? rgb = null);
}

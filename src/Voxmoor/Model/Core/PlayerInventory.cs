/*
 * Keeps the local player's slots in one array, main slots first and armour in the last
 * ArmorInventorySize places. Initialize fills it, sets the static MainInventorySize and publishes
 * signals for the size and each slot; UpdateInventorySlot does so for a single slot. The searches
 * go through IndexOf, which sees main slots only, while worn items are reached through Worn.
 */
using Testables.Interface;
using Voxmoor.Data;
using Voxmoor.Model.Map.Item;
using Voxmoor.Protocol;
using Voxmoor.Service.Network;
using Voxmoor.Signals.Map.Inventory.Model;

namespace Voxmoor.Model.Core;

using Inventory = Voxmoor.Model.Inventories.Inventory;

public class PlayerInventory(IProcessActionService actionService) : Inventory(InventoryType.Player, actionService), IPlayerInventory
{
    /// <summary>Of the inventory that came last.</summary>
    public static int MainInventorySize { get; private set; }

    public int CurrentSlot { get; private set; }

    /// <summary>
    /// Slicing an array copies it: each call makes a new array, and assigning to its elements
    /// doesn't change the inventory.
    /// </summary>
    public ItemStack[] MainInventory => Slots[..Main.Length];

    public ItemStack[] ArmorInventory => Slots[Main.Length..];

    /// <summary>
    /// CurrentSlot is stored unchecked and MainInventorySize is static, so it needn't fit this
    /// instance; hence the check against Size as well.
    /// </summary>
    public ItemStack CurrentItem =>
        CurrentSlot >= 0 && CurrentSlot < MainInventorySize && CurrentSlot < Size ? Slots[CurrentSlot] : ItemStack.Empty;

    public IEnumerable<ItemStack> NonEmptySlots => Slots.Where(stack => !stack.IsEmpty);

    public int FirstEmptySlotIndex => IndexOf(static stack => stack.IsEmpty);

    public bool HasEmptySlot => FirstEmptySlotIndex >= 0;

    public bool HasInventoryProtectionPotion => IndexOf(static stack => stack.Item.Id == Ids.InventoryProtectionPotionId) >= 0;

    public bool IsArrowInInventory => IndexOf(static stack => stack.Item.Id is Ids.ArrowId or Ids.TippedArrowId) >= 0;

    /// <summary>
    /// An elytra counts as broken one point before its limit: with a MaxDurability of 100, Metadata
    /// 98 still passes and 99 doesn't.
    /// </summary>
    public bool IsUnbrokenElytraEquipped =>
        Worn(ArmorType.ChestPlate) is { Item.Id: Ids.ElytraId } elytra && elytra.Metadata < elytra.MaxDurability - 1;

    /// <summary>
    /// Counts from this instance's own Size; Math.Max keeps the length from going negative, which
    /// AsSpan would reject.
    /// </summary>
    private ReadOnlySpan<ItemStack> Main => Slots.AsSpan(0, Math.Max(0, Size - GameConstants.ArmorInventorySize));

    /// <summary>
    /// While MainInventorySize is 0, before Initialize and after Release, any slot from 0 up counts
    /// as armour.
    /// </summary>
    public static bool IsArmorSlot(int slot) => slot >= MainInventorySize;

    public static int ToArmorSlot(int slot) => slot - MainInventorySize;

    public void Initialize(pInventory inventory)
    {
        Initialize(inventory, null);
        // Set before the signals go out, so that listeners asking IsArmorSlot get an answer for
        // the new inventory.
        MainInventorySize = Math.Max(0, Size - GameConstants.ArmorInventorySize);
        Publish(new MyInventorySizeUpdatedSignal(Size));
        for (var i = 0; i < Size; i++)
            Publish(new MyInventorySlotUpdatedSignal(i, Slots[i]));
    }

    public void UpdateInventorySlot(int slot, pItemStack itemStack)
    {
        UpdateInventorySlot(slot, itemStack, true);
        // A slot out of bounds publishes nothing, since reading it would throw.
        if (Slots.InBounds(slot))
            Publish(new MyInventorySlotUpdatedSignal(slot, Slots[slot]));
    }

    public void SetCurrentInventorySlot(int value) => CurrentSlot = value;

    public bool IsMainInventorySlot(int slot) => slot < MainInventorySize;

    /// <summary>
    /// Less strict than CanPutToInventory, which needs an empty slot or room for the whole stack in
    /// one slot.
    /// </summary>
    public bool CanPickupItemStack(ItemStack stack) => HasEmptySlot || CanBeStackedInOccupiedSlot(stack);

    public bool CanBeStackedInOccupiedSlot(ItemStack stack) =>
        !stack.IsEmpty && IndexOf(other => other.CanStackWithAtLeastOne(stack)) >= 0;

    public bool CanPutToInventory(ItemStack stack) => HasEmptySlot || GetFirstAvailableStackIndex(stack) >= 0;

    /// <summary>
    /// The whole stack must fit in one slot: with a maximum of 64, a slot holding 60 takes 4 more
    /// but not 5.
    /// </summary>
    public int GetFirstAvailableStackIndex(ItemStack stack) => IndexOf(other =>
        other.IsStackable && other.IsItemEqual(stack, true) && other.StackSize + stack.StackSize <= stack.MaxStackSize);

    /// <summary>
    /// Tops up an occupied slot before using an empty one; −1 when there is neither.
    /// </summary>
    public int FirstSuitableStackIndex(ItemStack stack) =>
        GetFirstAvailableStackIndex(stack) is >= 0 and var index ? index : FirstEmptySlotIndex;

    public int GetFirstStackIndex(ItemStack stack, bool checkMetadata) => IndexOf(other => other.IsItemEqual(stack, checkMetadata));

    /// <summary>
    /// The result counts from the first armour slot and isn't an index into Slots. The first
    /// matching arm wins, so the shield is tested before armour in general.
    /// </summary>
    public int GetArmorSlotByItemStack(ItemStack stack) => stack.Item switch
    {
        { Id: Ids.ShieldId } => ArmorType.Shield.ToArmorSlot(),
        IItemArmor armor => armor.ArmorSlotType.ToArmorSlot(),
        { Id: Ids.PumpkinId or Ids.HeadItemId } => ArmorType.Helmet.ToArmorSlot(),
        { Id: Ids.ElytraId } => ArmorType.ChestPlate.ToArmorSlot(),
        _ => int.MinValue,
    };

    /// <summary>
    /// The levels are indexed by the enchantment's number; nothing worn, no array or one too short
    /// for that number all give 0.
    /// </summary>
    public int GetItemEnchantmentLevelBySlot(pEnchantment type, ArmorType armorType) =>
        Worn(armorType)?.Enchantments is { } levels && levels.Length > (int)type ? levels[(int)type] : 0;

    public int GetMainInventoryItemCount(short id, short itemDamage, bool checkMetadata, ItemStack? result, int? rgb = null)
    {
        var count = 0;
        foreach (var stack in Main)
        {
            if (stack.Item.Id != id || stack.RGBValue != (rgb ?? 0) || result != null && stack.IsItemEqual(result, true))
                continue;
            // Metadata only tells items with subtypes apart; others count whatever theirs is, even
            // with checkMetadata.
            if (!checkMetadata || !stack.HasSubtypes || stack.Metadata == itemDamage)
                count += stack.StackSize;
        }

        return count;
    }

    public IList<IReleasable> Release()
    {
        MainInventorySize = 0;
        Array.Fill(Slots, ItemStack.Empty);
        return [];
    }

    /// <summary>
    /// Counts from the end of the array: with 41 slots, 5 of them armour, armour slot 2 is at 41 −
    /// 5 + 2 = 38. Null when there are too few slots for armour.
    /// </summary>
    private ItemStack? Worn(ArmorType type) =>
        Size >= GameConstants.ArmorInventorySize ? Slots[Size - GameConstants.ArmorInventorySize + type.ToArmorSlot()] : null;

    /// <summary>
    /// Armour is left out, so an empty armour slot is not a free slot and a worn item is not found.
    /// </summary>
    private int IndexOf(Func<ItemStack, bool> condition)
    {
        var main = Main;
        for (var i = 0; i < main.Length; i++)
        {
            if (condition(main[i]))
                return i;
        }

        return -1;
    }
}

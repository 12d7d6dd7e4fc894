/*
 * Holds the ridden animal's slots next to the player's own inventory and sets the rules for moving
 * items between them. UpdateMobInventory copies the animal's stacks into _mobSlots and publishes a
 * signal for each slot, which the window can redraw. The first two slots are restricted: they take
 * certain items, one at a time. The overrides add these rules and slots to what InventoryPalette
 * does, and moves are sent with the animal's id and chunk position.
 */
using Voxmoor.Data;
using Voxmoor.Enums.View;
using Voxmoor.Model.Common;
using Voxmoor.Model.Core;
using Voxmoor.Model.Entity;
using Voxmoor.Model.Map.Item;
using Voxmoor.Model.Map.Item.Data;
using Voxmoor.Module.Map.Inventory.Model;
using Voxmoor.Service.Network;
using Voxmoor.Signals.Map.Inventory.Model;
using Voxmoor.View.Entity;

namespace Voxmoor.Module.Map.MobInventory.Model;

public interface IMobInventory : IInventoryPalette
{
    IEnumerable<InventorySlot> HotbarSlots { get; }

    /// <summary>The saddle, and armour or a chest.</summary>
    IEnumerable<InventorySlot> MobIconSlots { get; }

    /// <summary>What the chest holds.</summary>
    IEnumerable<InventorySlot> MobPaletteSlots { get; }
    bool HasArmorSlot { get; }
    string Title { get; }

    void UpdateMobInventory();
}

/// <summary>What the animal carries that the player rides.</summary>
public sealed class MobInventory(IProcessActionService processActionService, IPlayer player) : InventoryPalette(processActionService), IMobInventory
{
    private const int IconSlots = 2;
    private const int SlotsWithChest = 17;

    /// <summary>
    /// The place in the array equals the slot's Index: 0 is the saddle, 1 the armour or chest, and
    /// the chest's contents start at 2. The array is replaced when its size changes, so take the
    /// slots from the properties again instead of keeping them.
    /// </summary>
    private InventorySlot[] _mobSlots = Create(IconSlots);

    /// <summary>
    /// The hotbar is left out because HotbarSlots gives it separately; otherwise its slots would
    /// appear twice.
    /// </summary>
    public override IEnumerable<InventorySlot> MainSlots => base.MainSlots.Skip(GameConstants.HotBarSize);
    public IEnumerable<InventorySlot> HotbarSlots => Slots.Take(GameConstants.HotBarSize);
    public IEnumerable<InventorySlot> MobIconSlots => _mobSlots.Take(IconSlots);
    public IEnumerable<InventorySlot> MobPaletteSlots => _mobSlots.Skip(IconSlots);
    public bool HasArmorSlot => player.GetArmorInventoryType() == SurvivalInventoryArmorButtonType.Horse;

    public string Title => player.GetArmorInventoryType().GetButtonLabel();

    public void UpdateMobInventory()
    {
        // Without a ridden animal the slots keep their last contents, and no signals are sent.
        if (player.RidingState == RidingState.None || player.RidingEntityView is not IRidingMobView { RidingMob: var mob })
            return;
        // With a chest there are 17 slots, 2 for the icons and 15 for the contents. Without one,
        // MobPaletteSlots is empty.
        var size = mob.HasChest ? SlotsWithChest : IconSlots;
        if (_mobSlots.Length != size)
            _mobSlots = Create(size);
        foreach (var slot in _mobSlots)
        {
            // The animal's inventory may be shorter than the slots: if it has 2 stacks and there
            // are 17 slots, slots 2 to 16 are emptied.
            Refill(slot, slot.Index < mob.Inventory.Length ? mob.Inventory[slot.Index] : ItemStack.Empty);
            UpdateShadingState(slot);
            OnSlotUpdated(slot);
        }
    }

    /// <summary>
    /// The type is tested along with the index, so that slot 0 or 1 of another inventory isn't
    /// taken for the saddle or armour slot.
    /// </summary>
    public override bool IsRestrictedSlot(InventorySlot? slot) => slot is { InventoryType: InventoryType.Chunk, Index: < IconSlots };

    public override void Clear()
    {
        foreach (var slot in _mobSlots)
            ResetSlot(slot, true);
        base.Clear();
    }

    public override void ResetInventory()
    {
        foreach (var slot in _mobSlots)
            ResetSlot(slot, false);
        base.ResetInventory();
    }

    /// <summary>
    /// An empty stack is accepted for the saddle and for armour, so these slots can be emptied.
    /// What slot 1 takes depends on HasArmorSlot, and indexes from 2 up are refused.
    /// </summary>
    protected override bool CanItemStackMoveToRestrictedSlot(ItemStack stack, int slotIndex) => slotIndex switch
    {
        0 => stack.IsEmpty || stack.Item.Id == Ids.SaddleId,
        1 when HasArmorSlot => stack.IsEmpty || stack.Item is ItemHorseArmor,
        // A chest can be put on, but not replaced.
        1 => stack.Item.Id == Ids.ChestId && _mobSlots[1].ItemStack.IsEmpty,
        _ => false,
    };

    /// <summary>
    /// A move into or out of a restricted slot carries one item: from a stack of 16 chests, a
    /// single chest goes onto the animal.
    /// </summary>
    protected override int CalcMoveItemsCount() => IsRestrictedSlot(SourceSlot) || IsRestrictedSlot(TargetSlot) ? 1 : base.CalcMoveItemsCount();

    /// <summary>
    /// Keeps a move from starting at an empty saddle, armour or chest slot.
    /// </summary>
    protected override bool IsReadyToMove() => base.IsReadyToMove() && (!IsRestrictedSlot(SourceSlot) || !SourceSlot!.ItemStack.IsEmpty);

    protected override void UpdateShadingStateForAllInventory()
    {
        base.UpdateShadingStateForAllInventory();
        // The chest's contents and the hotbar aren't part of MainSlots, so they are shaded here.
        foreach (var slot in MobPaletteSlots.Concat(HotbarSlots))
            UpdateShadingState(slot);
    }

    /// <summary>
    /// Adds the animal's id and chunk position, which tell whose slots are meant, and leaves the
    /// move unchanged when nothing is ridden.
    /// </summary>
    protected override void SendMoveItemStackAction(MoveItemsStack move) => base.SendMoveItemStackAction(player.RidingEntityView is { RidingEntity: var mob }
        ? new MoveItemsStack(move, mob.Id, mob.ServerChunkPosition)
        : move);

    protected override void OnSlotUpdated(InventorySlot slot) => Publish(new SlotUpdatedSignal<MobInventory>(slot));

    private static InventorySlot[] Create(int size) => [.. Enumerable.Range(0, size).Select(static i => new InventorySlot(i, InventoryType.Chunk))];
}

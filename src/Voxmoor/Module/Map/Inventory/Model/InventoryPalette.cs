/*
 * Turns touches on slots into move requests and keeps the pick under way. The first touch sets
 * SourceSlot, the second TargetSlot; if the pair is allowed, TryMove sends a MoveItemsStack and
 * forgets both. The player's stacks change when UpdatePlayerInventorySlot brings the answer, and
 * ResetInventory only takes the marks away. Subclasses add slots and rules by overriding the
 * checks and the sending, and announce changed slots in OnSlotUpdated.
 */
using Voxmoor.Data;
using Voxmoor.Model.Common;
using Voxmoor.Model.Core;
using Voxmoor.Model.Map.Item;
using Voxmoor.Service.Network;
using Voxmoor.Signals.Map.Inventory.Model;
using Zorv.Model;

namespace Voxmoor.Module.Map.Inventory.Model;

public interface IInventoryPalette
{
    /// <summary>What the main grid shows.</summary>
    IEnumerable<InventorySlot> MainSlots { get; }

    /// <summary>The window closes.</summary>
    void Clear();

    /// <summary>Gathers equal items in one slot.</summary>
    void GroupSimilar(InventorySlot slot);

    void Initialize(int size);

    /// <summary>The slot takes only certain items.</summary>
    bool IsRestrictedSlot(InventorySlot? slot);

    void ResetInventory();

    void ResetTrashButtons();

    void SetSlotProgress(InventorySlot slot, float progress);

    void Sort(InventoryType type);

    /// <summary>A slot was touched: the first one is picked, the second one gets its items.</summary>
    void TryMove(InventorySlot slot);

    void UpdatePlayerInventorySlot(int slot, ItemStack stack);
}

/// <summary>
/// The player's inventory in a window. Slots never change by themselves: every move is asked of the server, whose answer
/// changes them.
/// </summary>
public abstract class InventoryPalette(IProcessActionService processActionService) : BaseModel, IInventoryPalette
{
    private const int EquipmentSlots = Limits.EquipmentSlots;

    /// <summary>
    /// The equipment slots are the last ones in the array and stay out of the grid. Before
    /// Initialize the count is negative, for which Take gives an empty sequence.
    /// </summary>
    public virtual IEnumerable<InventorySlot> MainSlots => Slots.Take(Slots.Length - EquipmentSlots);

    /// <summary>
    /// Null when no pick is open. It may be a slot of any inventory in the window, not only one
    /// from Slots.
    /// </summary>
    protected InventorySlot? SourceSlot { get; set; }

    protected InventorySlot? TargetSlot { get; set; }

    /// <summary>
    /// A slot's place here equals its Index; UpdatePlayerInventorySlot relies on that.
    /// </summary>
    protected InventorySlot[] Slots { get; private set; } = [];

    protected IProcessActionService ProcessActionService { get; } = processActionService;

    public void Initialize(int size)
    {
        // The same size keeps the slots with their stacks and marks. Another size replaces them
        // all with new ones, which have to be filled again.
        if (size != Slots.Length)
            Slots = [.. Enumerable.Range(0, size).Select(static i => new InventorySlot(i, InventoryType.Player))];
    }

    public void UpdatePlayerInventorySlot(int slot, ItemStack stack)
    {
        // A bad index is logged and dropped, so that it doesn't throw in the signal handler.
        if (!Slots.InBounds(slot))
        {
            Log.Error($"Index {slot} was outside the bounds of the array. Slots.Length: {Slots.Length}");
            return;
        }

        // The refill comes before the shading, which is judged by the stack now in the slot.
        Refill(Slots[slot], stack);
        UpdateShadingState(Slots[slot]);
        OnSlotUpdated(Slots[slot]);
    }

    public void TryMove(InventorySlot slot)
    {
        ToggleSelectionState(slot);
        // False after a first touch, after a touch that ended the pick, and for a pair that isn't
        // allowed.
        if (!TryGetMoveItemStack(out var move))
            return;
        if (!SourceSlot!.Equals(TargetSlot))
            Publish(new InventoryItemMoved(SourceSlot.Clone(), TargetSlot!.Clone()));
        SendMoveItemStackAction(move);
        // The pair is forgotten without waiting for the answer, so the next touch starts a new
        // pick. It has to come after the request and the signal, which still need both slots.
        DeselectSlots();
    }

    public void Sort(InventoryType type)
    {
        ResetTrashButtons();
        // The same type on both sides with -1 for the indexes asks for a sort of that inventory,
        // not for a move between slots.
        SendMoveItemStackAction(new MoveItemsStack(type, -1, type, -1, ItemStack.Empty));
    }

    public virtual void GroupSimilar(InventorySlot slot)
    {
        var stack = slot.ItemStack;
        // Source and target are the same slot, which sets this request apart from a move. Empty,
        // unstackable and full stacks can gain nothing, so nothing is sent for them.
        if (!stack.IsEmpty && stack.IsStackable && !stack.IsFull)
            SendMoveItemStackAction(new MoveItemsStack(slot.InventoryType, slot.Index, slot.InventoryType, slot.Index, stack.Clone()));
    }

    /// <summary>
    /// Rounds the chosen part up to whole items: 5 items at progress 0.3 give 1.5, rounded to 2, so
    /// Progress becomes 0.4. A single item can't be split, and a slot that isn't selected has no
    /// part to choose.
    /// </summary>
    public virtual void SetSlotProgress(InventorySlot slot, float progress)
    {
        int size = slot.ItemStack.StackSize;
        if (size < 2 || !slot.Selected)
            return;
        // Whole items only.
        slot.Progress = MathF.Ceiling(size * progress) / size;
        OnSlotUpdated(slot);
    }

    public virtual void ResetInventory()
    {
        foreach (var slot in Slots)
            ResetSlot(slot, false);
    }

    public virtual void Clear()
    {
        ResetTrashButtons();
        ResetInventory();
        // Also ends a pick whose slot isn't in Slots and which the reset above didn't meet.
        DeselectSlots();
    }

    public virtual void ResetTrashButtons()
    {
    }

    /// <summary>
    /// No slot is restricted unless a subclass says so; until then nothing is shaded by the rule in
    /// IsShaded either.
    /// </summary>
    public virtual bool IsRestrictedSlot(InventorySlot? slot) => false;

    protected abstract void OnSlotUpdated(InventorySlot slot);

    protected bool TryRemoveSelectedItem(InventoryType type)
    {
        // Needs a picked slot with items in the inventory asked for. Otherwise the pick is left
        // alone, and the caller decides what becomes of it.
        if (SourceSlot is not { ItemStack.IsEmpty: false } source || source.InventoryType != type)
            return false;
        SendMoveItemStackAction(new MoveItemsStack(type, source.Index, InventoryType.Remove, -1, Selected(source)));
        DeselectSlots();
        return true;
    }

    protected static ItemStack Selected(InventorySlot slot) => ItemStack.CloneAndSetSize(slot.ItemStack, slot.SelectedStackSize);

    protected void ResetSlot(InventorySlot slot, bool clearItemStack)
    {
        Reinitialize(slot, clearItemStack ? ItemStack.Empty : slot.ItemStack, true);
        OnSlotUpdated(slot);
    }

    /// <summary>New content ends the selection of a slot. Otherwise the next touch would move something that wasn't chosen.</summary>
    protected void Refill(InventorySlot slot, ItemStack stack, bool resetParent = true)
    {
        // When the server repeats the stack a picked slot already holds, the slot is left alone,
        // so the player doesn't lose the pick for nothing.
        if (!ReferenceEquals(slot, SourceSlot) || !stack.Equals(slot.ItemStack))
            Reinitialize(slot, stack, resetParent);
    }

    protected virtual void SendMoveItemStackAction(MoveItemsStack move)
    {
        if (move.ItemStack is { } stack)
        {
            // Removing and dropping are announced as the request goes out, before the server has
            // answered.
            if (move.To == InventoryType.Remove)
                Publish(new InventoryItemStackRemoved(stack));
            else if (move.To == InventoryType.Drop)
                Publish(new InventoryItemStackDropped(stack));
        }

        ProcessActionService.MoveInventoryItemsAction(move);
    }

    protected virtual bool IsReadyToMove()
    {
        // Both slots must be chosen, and at least one must hold something. An empty source with a
        // full target is allowed.
        if (SourceSlot is not { } source || TargetSlot is not { } target || source.ItemStack.IsEmpty && target.ItemStack.IsEmpty)
            return false;
        // What would land in the restricted slot decides. If only the source is restricted, that
        // is the target's stack, since the two may change places.
        return (IsRestrictedSlot(source), IsRestrictedSlot(target)) switch
        {
            (false, false) => true,
            (true, true) => false,
            (true, false) => CanItemStackMoveToRestrictedSlot(target.ItemStack, source.Index),
            (false, true) => CanItemStackMoveToRestrictedSlot(source.ItemStack, target.Index),
        };
    }

    /// <summary>
    /// Only an empty stack passes by default, so a restricted slot can give its items away but
    /// takes none.
    /// </summary>
    protected virtual bool CanItemStackMoveToRestrictedSlot(ItemStack stack, int slotIndex) => stack.IsEmpty;

    protected virtual int CalcMoveItemsCount()
    {
        var (source, target) = (SourceSlot!.ItemStack, TargetSlot!.ItemStack);
        // Only what still fits is moved: with 10 chosen and a target of 60 out of 64, Math.Min(10,
        // 4) gives 4.
        if (target.CanStackWithAtLeastOne(source))
            return Math.Min(SourceSlot.SelectedStackSize, target.MaxStackSize - target.StackSize);
        // An empty target gets the chosen part and an empty source asks for the target's whole
        // stack. Two stacks that can't be joined use the source's full size, whatever part was
        // chosen.
        return target.IsEmpty ? SourceSlot.SelectedStackSize : source.IsEmpty ? target.StackSize : source.StackSize;
    }

    /// <summary>The chosen slot stays marked until the server's answer changes it.</summary>
    protected virtual void DeselectSlots()
    {
        if (SourceSlot is { Progress: > 0 } source)
            source.Progress = 0;
        (SourceSlot, TargetSlot) = (null, null);
    }

    protected virtual void ToggleSelectionState(InventorySlot slot)
    {
        var wasSelected = slot.Selected;
        slot.Selected = !wasSelected;
        // A slot still marked from an earlier move counts as selected too, so touching it only
        // takes the mark away and ends any open pick.
        if (wasSelected)
        {
            DeselectSlots();
        }
        else if (SourceSlot is { } source)
        {
            // The mark passes from the source to the touched slot. Two empty slots make no pair;
            // the second then becomes the source in place of the first.
            source.Selected = false;
            OnSlotUpdated(source);
            if (source.ItemStack.IsEmpty && slot.ItemStack.IsEmpty)
                SourceSlot = slot;
            else
                TargetSlot = slot;
        }
        else
        {
            SourceSlot = slot;
        }

        OnSlotUpdated(slot);
        // Shading depends on SourceSlot, so it is worked out after the pick has settled.
        UpdateShadingStateForAllInventory();
    }

    protected virtual void UpdateShadingStateForAllInventory()
    {
        // Only MainSlots are gone through; slots that a subclass keeps elsewhere need a pass of
        // their own.
        foreach (var slot in MainSlots)
            UpdateShadingState(slot);
    }

    /// <summary>What doesn't fit into the picked slot is dark.</summary>
    protected virtual bool IsShaded(InventorySlot slot) => SourceSlot is { Selected: true } source && IsRestrictedSlot(source) &&
        !IsRestrictedSlot(slot) && !CanItemStackMoveToRestrictedSlot(slot.ItemStack, source.Index);

    protected void UpdateShadingState(InventorySlot slot)
    {
        var isShaded = IsShaded(slot);
        // Announces a slot only if its shading changed, so a pass over the whole grid doesn't
        // redraw all of it.
        if (slot.IsShaded == isShaded)
            return;
        slot.IsShaded = isShaded;
        OnSlotUpdated(slot);
    }

    private void Reinitialize(InventorySlot slot, ItemStack stack, bool resetParent)
    {
        // New content for the picked slot ends the pick first, and slots that were dark because of
        // it become bright again.
        if (ReferenceEquals(slot, SourceSlot))
        {
            DeselectSlots();
            UpdateShadingStateForAllInventory();
        }

        slot.Reinitialize(stack, resetParent);
    }

    private bool TryGetMoveItemStack(out MoveItemsStack move)
    {
        move = default;
        if (IsReadyToMove())
        {
            // The stack takes its kind from the source and its size from CalcMoveItemsCount, even
            // when the source is empty.
            move = new MoveItemsStack(SourceSlot!.InventoryType, SourceSlot.Index, TargetSlot!.InventoryType, TargetSlot.Index,
                ItemStack.CloneAndSetSize(SourceSlot.ItemStack, CalcMoveItemsCount()));
            return true;
        }

        // Without a target there is nothing to undo: the pick has just begun or just ended.
        if (TargetSlot is not { } target)
            return false;
        // The pair was refused. The old source loses its mark but keeps its stack, and the second
        // slot, already marked, becomes the source, so the player needn't touch it again.
        if (SourceSlot is { } source)
        {
            // Goes straight to the slot, because this class's own Reinitialize would run
            // DeselectSlots, which in CreativeInventory can unmark the new choice as well.
            source.Reinitialize(source.ItemStack, false);
            OnSlotUpdated(source);
        }

        (SourceSlot, TargetSlot) = (target, null);
        return false;
    }
}

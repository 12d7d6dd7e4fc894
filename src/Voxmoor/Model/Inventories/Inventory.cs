/*
 * Holds a local copy of slots and turns the player's moves into requests to the server. Initialize
 * and UpdateInventorySlot write what the server sends and publish signals for listeners. A drag is
 * checked by ValidateMovement, which may swap and trim it, while TryMove only sends the request
 * and leaves the slots as they are. The owner given to Initialize goes along with requests, so
 * that they name the block concerned.
 */
using Voxmoor.Model.Common;
using Voxmoor.Model.Map.Item;
using Voxmoor.Module.Map.Inventories;
using Voxmoor.Protocol;
using Voxmoor.Service.Network;
using Voxmoor.Signals.Map.Inventory.Model;
using Zorv.Model;

namespace Voxmoor.Model.Inventories;

/// <summary>Never changes a slot by itself: it asks the server, and takes what the server answers.</summary>
public class Inventory(InventoryType type, IProcessActionService actionService) : BaseModel, IInventory
{
    private IReadOnlyDictionary<int, Predicate<ItemStack>> _constraints = new Dictionary<int, Predicate<ItemStack>>();
    private IInventoryOwner? _owner;

    protected ItemStack[] Slots { get; private set; } = [];

    public override Enum LoggerGroup => LogGroup.Items;

    public virtual bool IsInited => Size > 0;

    public virtual int Size => Slots.Length;

    public virtual InventoryType Type { get; } = type;

    public virtual ItemStack this[int index]
    {
        get => Slots[index];
        // Null is stored as the empty stack, so readers needn't test for it.
        set => Slots[index] = value ?? ItemStack.Empty;
    }

    /// <summary>What single slots accept; all others take anything.</summary>
    public void SetConstraints(IReadOnlyDictionary<int, Predicate<ItemStack>> constraints) => _constraints = constraints;

    public void Initialize(pInventory inventory, IInventoryOwner? owner)
    {
        _owner = owner;
        var stacks = inventory.ItemStacks;
        // The array is replaced only when the number of slots changes; otherwise each slot is
        // overwritten in place.
        if (stacks.Count != Size)
            Slots = [.. Enumerable.Repeat(ItemStack.Empty, stacks.Count)];
        // Slots are filled silently, so that listeners get one signal after all of them are set
        // and don't see a half-filled inventory.
        for (var i = 0; i < stacks.Count; i++)
            UpdateInventorySlot(i, stacks[i], notify: false);
        Publish(new InventoryUpdatedSignal(this));
    }

    public void UpdateInventorySlot(int slot, pItemStack pItemStack, bool notify)
    {
        if (!Slots.InBounds(slot))
        {
            Log.Warn($"There is no slot {slot} among {Size}");
            return;
        }

        this[slot] = ItemStack.Of(pItemStack);
        if (notify)
            Publish(new InventorySlotUpdatedSignal(this, slot));
    }

    public void Clear()
    {
        if (Size == 0)
            return;
        // The slots are emptied but their number stays, so IsInited remains true after this.
        Array.Fill(Slots, ItemStack.Empty);
        _owner = null;
        Publish(new InventoryUpdatedSignal(this));
    }

    /// <summary>A slot takes more of what it holds without being asked.</summary>
    public bool CanContain(int inSlot, ItemStack stack)
    {
        if (stack.IsEmpty)
            return true;
        var current = this[inSlot];
        if (current.IsItemEqual(stack, true) && current.MaxStackSize >= current.StackSize + stack.StackSize)
            return true;
        // Room isn't checked on this path. ValidateMovement trims equal stacks to the free room
        // before it asks.
        return !_constraints.TryGetValue(inSlot, out var accepts) || accepts(stack);
    }

    /// <summary>
    /// Both movements are passed by reference and may come back swapped or trimmed, even when the
    /// result is false. Callers should go on with validSrc and validTarget, which are set only on
    /// success.
    /// </summary>
    public virtual bool ValidateMovement(
        ref InventoryMovement source, ref InventoryMovement target, out InventoryMovement validSrc,
        out InventoryMovement validTarget)
    {
        validSrc = validTarget = default;
        if (!target.IsValid(source))
            return false;

        var equal = source.Stack.IsItemEqual(target.Stack, true);
        // What moves is the stack that has something, or room on the other side.
        if (source.Stack.IsEmpty || (equal && target.Stack.IsFull))
            (source, target) = (target, source);
        // Equal stacks merge as far as there is room: 40 onto 30 with a maximum of 64 moves 34.
        // Dragging 10 onto a full 64 was swapped above, so 54 move the other way.
        if (equal)
            source = source.WithSize(MathU.Min(source.Stack.StackSize, target.Stack.MaxStackSize - target.Stack.StackSize));

        // Different items trade places, so each slot must accept the other's stack. A merge leaves
        // nothing new in the source slot, and only the target is asked.
        if (!((Inventory)target.Inventory!).CanContain(target.Slot, source.Stack)
            || (!equal && !((Inventory)source.Inventory!).CanContain(source.Slot, target.Stack)))
        {
            return false;
        }

        validSrc = source.WithSize(source.Stack.StackSize);
        validTarget = target.WithSize(target.Stack.StackSize);
        return true;
    }

    public bool TryMove(InventoryMovement source, InventoryMovement target)
    {
        Publish(new InventoryMovementSignal(source.Stack, target.Stack, source.Position, target.Position));
        // A block's inventory as the source supplies its own owner, even if the call is made on
        // another inventory. In other cases the owner is that of this inventory.
        var owner = source.Inventory is Inventory { Type: InventoryType.Chunk } inventory ? inventory._owner : _owner;
        SendMoveItemStackAction(
            source.Inventory!.Type, source.Slot, target.Inventory!.Type, target.Slot, source.Stack, owner);
        // True means that the request was sent, not that the server agreed.
        return true;
    }

    /// <summary>Gathers equal items onto a slot.</summary>
    public void GroupSimilar(int slot)
    {
        var stack = this[slot];
        // The same slot as source and target makes up the grouping request. Empty, unstackable and
        // full stacks send nothing.
        if (!stack.IsEmpty && stack.IsStackable && !stack.IsFull)
            SendMoveItemStackAction(Type, slot, Type, slot, stack, _owner);
    }

    public void SendMoveItemStackAction(
        InventoryType from, int sourceSlot, InventoryType to, int targetSlot, ItemStack itemStack, IInventoryOwner? owner) =>
        actionService.MoveInventoryItemsAction(
            new MoveItemsStack(from, sourceSlot, to, targetSlot, itemStack, owner?.Id, owner?.ChunkPosition));
}

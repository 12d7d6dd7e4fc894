/*
 * Keeps a fixed number of slots in an array in which a free slot holds an empty stack, not null.
 * Once the constructor has filled the array, writes go through the indexer, which turns worthless
 * stacks into empty ones and notes the slot in Changed; Add, Take and Reduce rely on it for both.
 * Room and Count only read, and let a caller check before it adds or takes. Changed grows until
 * somebody clears it.
 */
using Voxmoor.Data.Items;
using Voxmoor.Protocol;

namespace Voxmoor.LocalServer.Play.Items;

/// <summary>Slots with stacks. Stacks are never shared between slots or with messages from clients.</summary>
internal sealed class Inventory
{
    private readonly pItemStack[] _slots;

    public Inventory(int size)
    {
        _slots = new pItemStack[size];
        for (var i = 0; i < size; i++)
            _slots[i] = Stacks.Empty();
    }

    public int Size => _slots.Length;

    public bool IsEmpty => Array.TrueForAll(_slots, stack => stack.IsEmpty());

    /// <summary>Slots that changed since somebody last asked.</summary>
    public SortedSet<int> Changed { get; } = [];

    public pItemStack this[int slot]
    {
        // This is the stored stack itself, not a copy: altering it in place would leave no trace
        // in Changed.
        get => _slots[slot];
        set
        {
            // The stack is stored without cloning, so the caller must hand over one that nobody
            // else holds.
            _slots[slot] = value.Size > 0 && value.Item is { Type: not 0 } ? value : Stacks.Empty();
            Changed.Add(slot);
        }
    }

    public static Inventory Of(pInventory? record, int size)
    {
        var inventory = new Inventory(size);
        // A longer record is cut at the size, a shorter or missing one leaves the remaining slots
        // empty.
        for (var i = 0; i < Math.Min(size, record?.ItemStacks.Count ?? 0); i++)
            inventory[i] = record!.ItemStacks[i].Clone();
        // Loading went through the indexer and marked slots, but it is no change to report.
        inventory.Changed.Clear();
        return inventory;
    }

    /// <summary>
    /// Empty slots are included, so that a stack's position in the message is its slot number.
    /// </summary>
    public pInventory ToMessage() => new() { ItemStacks = { _slots.Select(stack => stack.Clone()) } };

    /// <summary>Puts in as much as fits, first onto equal stacks, then into free slots; answers what is left.</summary>
    public int Add(pItemStack stack, int first, int count)
    {
        var left = stack.Size;
        var limit = BlockItems.StackLimit(stack.Item.Type);
        for (var pass = 0; pass < 2 && left > 0; pass++)
        {
            // With a limit of 64, ten pieces and a slot that holds 60 equal ones, the first pass
            // puts 4 there and the second puts 6 into the first free slot.
            for (var slot = first; slot < first + count && left > 0; slot++)
            {
                var there = _slots[slot];
                if (pass == 0 ? !there.StacksWith(stack) : !there.IsEmpty())
                    continue;
                var fits = Math.Min(left, limit - (pass == 0 ? there.Size : 0));
                if (fits <= 0)
                    continue;
                // Of clones the item, so the given stack keeps its size and isn't shared with the
                // slot.
                this[slot] = stack.Of((pass == 0 ? there.Size : 0) + fits);
                left -= fits;
            }
        }
        return left;
    }

    /// <summary>
    /// Follows the rules of Add without writing. The answer may exceed the size of the given stack,
    /// since it is the room for its kind.
    /// </summary>
    public int Room(pItemStack stack, int first, int count)
    {
        var limit = BlockItems.StackLimit(stack.Item.Type);
        var room = 0;
        for (var slot = first; slot < first + count; slot++)
            room += _slots[slot].IsEmpty() ? limit : _slots[slot].StacksWith(stack) ? Math.Max(0, limit - _slots[slot].Size) : 0;
        return room;
    }

    public int Count(int itemId, int? metadata, int first, int count)
    {
        var sum = 0;
        for (var slot = first; slot < first + count; slot++)
        {
            if (_slots[slot].Holds(itemId, metadata))
                sum += _slots[slot].Size;
        }
        return sum;
    }

    /// <summary>Takes away that many, enchanted ones last; the caller has counted them before.</summary>
    public void Take(int itemId, int? metadata, int amount, int first, int count)
    {
        // False sorts before true, and equal keys keep their slot order. The sort reads its keys
        // before the loop changes the first slot.
        foreach (var slot in Enumerable.Range(first, count).OrderBy(slot => _slots[slot].Item.Enchantments.Length > 0))
        {
            if (amount <= 0)
                break;
            if (!_slots[slot].Holds(itemId, metadata))
                continue;
            var taken = Math.Min(amount, _slots[slot].Size);
            Reduce(slot, taken);
            amount -= taken;
        }
    }

    /// <summary>
    /// Taking the whole size or more leaves an empty stack, never a negative size.
    /// </summary>
    public void Reduce(int slot, int amount = 1) => this[slot] = _slots[slot].Of(_slots[slot].Size - amount);
}

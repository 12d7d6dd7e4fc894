/*
 * Keeps a block's slots beside the player's and adds taking everything and a trash button for each
 * inventory. Update writes the server's stacks into BlockSlots, while moves and removals only go
 * out as requests. A trash button works in either order: it removes what is already picked, or
 * stays on until TryRemoveSelected removes what is touched next. At most one of the two buttons is
 * on at a time.
 */
using Voxmoor.Data;
using Voxmoor.Model.Common;
using Voxmoor.Model.Core;
using Voxmoor.Model.Map.Item;
using Voxmoor.Protocol;
using Voxmoor.Service.Network;

namespace Voxmoor.Module.Map.Inventory.Model;

public interface IDoublePalettes : IInventoryPalette
{
    short BlockId { get; }
    int MaxCellsPerLine { get; }
    string BlockName { get; }
    IEnumerable<InventorySlot> BlockInventorySlots { get; }
    InventoryType InventoryType { get; }

    void Reinitialize(short blockId);

    void Update(pInventory? blockInventory);

    void TakeAll();

    /// <summary>Destroys what is picked in that inventory, or what is touched next.</summary>
    void Trash(InventoryType type);

    void TryRemoveSelected(InventoryType type);
}

/// <summary>The player's inventory beside that of a block.</summary>
public abstract class DoublePalettes : InventoryPalette, IDoublePalettes
{
    private readonly IItemStackFactory _itemStackFactory;
    private readonly Dictionary<InventoryType, bool> _trashButtonSelectedState = [];

    protected DoublePalettes(IProcessActionService processActionService, IItemStackFactory itemStackFactory) : base(processActionService)
    {
        _itemStackFactory = itemStackFactory;
        // InventoryType is virtual and is read here during construction, so an override must not
        // rely on anything its own constructor sets. These two entries are the only types whose
        // button state is stored.
        _trashButtonSelectedState[InventoryType.Player] = _trashButtonSelectedState[InventoryType] = false;
    }

    public short BlockId { get; protected set; }

    /// <summary>
    /// An override changes the type of new block slots, of the requests and of the second trash
    /// button alike.
    /// </summary>
    public virtual InventoryType InventoryType => InventoryType.Chunk;

    public IEnumerable<InventorySlot> BlockInventorySlots => BlockSlots.Values;

    public int MaxCellsPerLine => BlockId switch
    {
        Ids.DispenserId or Ids.DropperId => 3,
        Ids.HopperBlockId => 1,
        _ => 10,
    };

    public string BlockName => BlockId switch
    {
        Ids.DispenserId => LangResources.Get(LangResources.Blocks.Dispenser, "Blocks"),
        Ids.ChestId or Ids.TrappedChestId => LangResources.Survival.Chest,
        Ids.FurnaceId or Ids.FurnaceActiveId => LangResources.Survival.Furnace,
        Ids.BrewingStandId => LangResources.Windows.Brewing,
        Ids.EnderChestId => LangResources.Survival.PrivateChest,
        Ids.HopperBlockId => LangResources.Get(LangResources.Blocks.Hopper, "Blocks"),
        Ids.DropperId => LangResources.Blocks.DropperWindowLabel,
        _ => LangResources.Game.Inventory,
    };

    /// <summary>In the order in which the server named them first.</summary>
    protected OrderedDictionary<int, InventorySlot> BlockSlots { get; } = [];

    public virtual void Reinitialize(short blockId)
    {
        BlockId = blockId;
        ResetTrashButtons();
        Publish(new PaletteBlockEntityUpdatedSignal());
    }

    public void Update(pInventory? blockInventory)
    {
        // Null means no news: the slots stay, and no signal goes out.
        if (blockInventory == null)
            return;
        // The place in the message is the slot index. Slots beyond its end aren't touched: if 27
        // are known and 3 stacks arrive, only 0 to 2 are refilled.
        for (var i = 0; i < blockInventory.ItemStacks.Count; i++)
            UpdateBlockSlot(i, blockInventory.ItemStacks[i]);
        Publish(new PaletteBlockEntityUpdatedSignal());
    }

    public void TakeAll()
    {
        ResetTrashButtons();
        // An index of -1 on both sides names no single slot, as the whole inventory is meant.
        SendMoveItemStackAction(new MoveItemsStack(InventoryType, -1, InventoryType.Player, -1, null));
    }

    public void Trash(InventoryType type)
    {
        // Read before the reset, which would wipe it. A second touch on the same button therefore
        // turns it off instead of on again.
        var wasSelected = IsTrashButtonSelected(type);
        if (!wasSelected)
            ResetTrashButtons();
        SetTrashButtonSelectedState(!wasSelected, type);
        // If something was removed, the button has done its work and goes off. If the picked slot
        // is empty or in the other inventory, the pick is dropped instead, so that the next touch
        // starts afresh for the button.
        if (TryRemoveSelectedItem(type))
            SetTrashButtonSelectedState(false, type);
        else if (SourceSlot is { Selected: true } source)
            ToggleSelectionState(source);
    }

    public void TryRemoveSelected(InventoryType type)
    {
        if (!IsTrashButtonSelected(type))
            return;
        // The result doesn't matter: touching an empty slot removes nothing but still uses up the
        // button.
        TryRemoveSelectedItem(type);
        SetTrashButtonSelectedState(false, type);
    }

    public override void ResetTrashButtons()
    {
        SetTrashButtonSelectedState(false, InventoryType.Player);
        SetTrashButtonSelectedState(false, InventoryType);
    }

    /// <summary>
    /// Takes the place of the base version. The block's slots lose their stacks, so the next block
    /// doesn't show them, while the player's slots keep theirs.
    /// </summary>
    public override void Clear()
    {
        ClearBlockSlots();
        DeselectSlots();
        ResetInventory();
    }

    public override void ResetInventory()
    {
        foreach (var slot in BlockSlots.Values)
            ResetSlot(slot, false);
        base.ResetInventory();
    }

    protected virtual void ClearBlockSlots()
    {
        // Unlike ResetInventory, this empties the slots as well as unmarking them. The slot
        // objects stay in BlockSlots for the next update.
        foreach (var slot in BlockSlots.Values)
            ResetSlot(slot, true);
    }

    /// <summary>
    /// Creates the slot when its index is first seen. The callback runs after the refill, so it
    /// sees the new stack.
    /// </summary>
    protected void UpdateBlockSlot(int index, pItemStack stack, Action<InventorySlot>? updated = null)
    {
        if (!BlockSlots.TryGetValue(index, out var slot))
            BlockSlots.Add(index, slot = new InventorySlot(index, InventoryType));
        Refill(slot, _itemStackFactory.CreateItemStack(stack));
        updated?.Invoke(slot);
    }

    private bool IsTrashButtonSelected(InventoryType type) => _trashButtonSelectedState.GetValueOrDefault(type);

    private void SetTrashButtonSelectedState(bool selected, InventoryType type)
    {
        if (_trashButtonSelectedState.ContainsKey(type))
            _trashButtonSelectedState[type] = selected;
        // Published even if nothing changed, and also for a type without a stored state.
        Publish(new TrashButtonUpdatedSignal(selected, type));
    }
}

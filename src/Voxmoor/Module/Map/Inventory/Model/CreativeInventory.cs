/*
 * Offers a catalogue of items beside the player's slots, filtered by group or by name. InitCatalog
 * has to run first: it builds the full list that the filter and the pipette search. The filtered
 * list holds the same slot objects, so a mark made through one list shows in the other. Moves go
 * to the server through the base class, but catalogue slots get no answer and are unmarked here.
 */
using Voxmoor.Model.Common;
using Voxmoor.Model.Core;
using Voxmoor.Model.Map.Block;
using Voxmoor.Model.Map.Item;
using Voxmoor.Service.Network;
using Voxmoor.Signals.Map.Inventory.Model;
using Voxmoor.Signals.Map.Player.Model;

namespace Voxmoor.Module.Map.Inventory.Model;

public interface ICreativeInventory : IInventoryPalette
{
    /// <summary>What the catalogue shows now.</summary>
    IReadOnlyList<InventorySlot> FilteredSlots { get; }

    IEnumerable<InventorySlot> HotbarSlots { get; }

    InventoryItemGroup SelectedItemGroup { get; }

    void InitCatalog();

    /// <param name="group">None for all items.</param>
    /// <param name="searchText">Counts only among all items.</param>
    void SetCatalogFilter(InventoryItemGroup group, string? searchText);

    /// <summary>Puts the item of a block into the player's hand.</summary>
    void TryApplyPipette(Block block, short metadata, int currentSlot);
}

/// <summary>A catalogue of every item there is, beside the player's own slots.</summary>
public sealed class CreativeInventory(IProcessActionService processActionService, IItemSet itemSet, IItemStackFactory itemStackFactory)
    : InventoryPalette(processActionService), ICreativeInventory
{
    /// <summary>
    /// The list object stays the same for life, so a reader who keeps FilteredSlots sees each new
    /// filter.
    /// </summary>
    private readonly List<InventorySlot> _filteredSlots = [];
    private InventorySlot[] _catalog = [];

    public InventoryItemGroup SelectedItemGroup { get; private set; }

    public IReadOnlyList<InventorySlot> FilteredSlots => _filteredSlots;

    public IEnumerable<InventorySlot> HotbarSlots => Slots.Take(GameConstants.HotBarSize);

    /// <summary>
    /// The hotbar comes first in Slots and has its own property; without the skip it would appear
    /// twice.
    /// </summary>
    public override IEnumerable<InventorySlot> MainSlots => base.MainSlots.Skip(GameConstants.HotBarSize);

    public void InitCatalog()
    {
        // The list is the workspace for building, and its count numbers the new slots. It must
        // start empty so that a slot's index equals its place in the catalogue.
        _filteredSlots.Clear();
        foreach (var group in Enum.GetValues<ItemGroup>().Order())
        {
            if (itemSet.ItemsByCategories.TryGetValue(group, out var ids))
            {
                foreach (var id in ids)
                    AddToCatalog(itemSet[id]);
            }
        }

        // A copy is needed, since SetCatalogFilter clears the list and would empty the catalogue
        // with it.
        _catalog = [.. _filteredSlots];
        Publish(new CatalogUpdatedSignal());
    }

    public void SetCatalogFilter(InventoryItemGroup group, string? searchText)
    {
        SelectedItemGroup = group;
        _filteredSlots.Clear();
        // With None, "stone" finds each item whose name contains it in any case, and an empty text
        // finds all. With Natural, the same text is ignored.
        _filteredSlots.AddRange(_catalog.Where(slot => group != InventoryItemGroup.None
            ? slot.ItemStack.Item.InventoryItemGroup == group
            : string.IsNullOrEmpty(searchText) || slot.ItemStack.ItemName.Contains(searchText, StringComparison.OrdinalIgnoreCase)));
        Publish(new CatalogUpdatedSignal());
    }

    public void TryApplyPipette(Block block, short metadata, int currentSlot)
    {
        if (GetCatalogSlotByBlock(block, metadata) is not { } slot)
            return;
        // Sent without TryMove, so a pick under way in the window isn't disturbed.
        SendMoveItemStackAction(new MoveItemsStack(InventoryType.Catalog, slot.Index, InventoryType.Player, currentSlot, slot.ItemStack.Clone()));
        Publish(new PipetteSuccessfullyAppliedSignal());
    }

    public override void ResetInventory()
    {
        // Walks the full catalogue, because a marked slot may be hidden by the filter.
        foreach (var slot in _catalog)
            ResetSlot(slot, false);
        base.ResetInventory();
    }

    protected override void OnSlotUpdated(InventorySlot slot) => Publish(new SlotUpdatedSignal<CreativeInventory>(slot));

    /// <summary>
    /// A move within the catalogue is refused. The base class then makes the second slot the new
    /// source, so touching another item just changes the choice.
    /// </summary>
    protected override bool IsReadyToMove() =>
        !(SourceSlot is { InventoryType: InventoryType.Catalog } && TargetSlot is { InventoryType: InventoryType.Catalog }) && base.IsReadyToMove();

    protected override void DeselectSlots()
    {
        // The server never answers for the catalogue.
        foreach (var slot in new[] { SourceSlot, TargetSlot })
        {
            if (slot is { InventoryType: InventoryType.Catalog })
            {
                slot.Selected = false;
                OnSlotUpdated(slot);
            }
        }

        // Comes last, because it sets both slots to null.
        base.DeselectSlots();
    }

    private void AddToCatalog(Item item)
    {
        if (item.DontAddToPalette || !item.IsValid)
            return;
        // Each valid metadata gets its own slot. With a SubItemsCount of 4 and metadata 2 invalid,
        // there are slots for 0, 1 and 3, and their indexes run on without a gap.
        for (short metadata = 0; metadata < item.SubItemsCount; metadata++)
        {
            if (item.IsValidInventoryMetadata(metadata))
            {
                _filteredSlots.Add(new InventorySlot(_filteredSlots.Count, InventoryType.Catalog)
                {
                    ItemStack = itemStackFactory.CreateItemStack(item.Id, 1, metadata),
                });
            }
        }
    }

    /// <summary>
    /// Takes the first match in catalogue order, or null. Items without subtypes match by block id
    /// alone; for the others the block first turns its metadata into that of the item.
    /// </summary>
    private InventorySlot? GetCatalogSlotByBlock(Block block, short metadata) => _catalog.FirstOrDefault(slot =>
        slot.ItemStack.Item.BlockId == block.Id &&
        (!slot.ItemStack.HasSubtypes || slot.ItemStack.Metadata == block.GetSubBlockMetadata(metadata)));
}

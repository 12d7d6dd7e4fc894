/*
 * Fills the shared table Item.Items and answers lookups by id from it. The constructor makes block
 * items, the head and the kinds of the item factory, which enter the table through the constructor
 * of Item. Textures, mesh builders, names, groups and validity come after that, since those steps
 * walk the filled table. An id without a kind goes through Item.Default to CreateUnknownItem. A
 * new language or new server settings later rerun only the names or the valid flags.
 */
using Voxmoor.Data;
using Voxmoor.Data.Items;
using Voxmoor.Model.Map.Block;
using Voxmoor.Model.Map.Block.Builder;
using Voxmoor.Model.Map.Item.Data;
using Zorv.Signal;

namespace Voxmoor.Model.Map.Item;

/// <remarks>There is one for the whole run, since all kinds of items stand in one table.</remarks>
public partial class ItemSet : IItemSet
{
    private static readonly Log Log = LogGroup.Items.GetLogger();

    private readonly IBlockSet _blockSet;
    private readonly IItemMeshBuilder _itemMeshBuilder;
    private readonly IItemBlockValidator _itemBlockValidator;

    public ItemSet(
        IItemFactory itemFactory, IBlockSet blockSet, IItemMeshBuilder itemMeshBuilder, MySignals signals,
        IItemBlockValidator itemBlockValidator)
    {
        _blockSet = blockSet;
        _itemMeshBuilder = itemMeshBuilder;
        _itemBlockValidator = itemBlockValidator;
        itemBlockValidator.Reinitialized += UpdateValidState;
        signals.Subscribe<LanguageChangedSignal>(_ =>
        {
            blockSet.UpdateLocalization();
            UpdateLocalization();
        });

        // The game may be started anew in the same process.
        Array.Clear(Item.Items);
        // A second known kind for a taken id throws, so block items, the head and the factory's
        // kinds must not overlap.
        foreach (var id in BlockItems.All)
            CreateBlockItem(id);
        new ItemHead(Ids.HeadItemId, Ids.HeadId, blockSet)
            .SetIsArmor().SetItemCategory(ItemGroup.Head).SetInventoryItemGroup(BlockItems.Section(Ids.HeadItemId))
            .SetDontAddToPalette();
        // Reflection calls what IItemFactory declares, in no promised order, and drops the
        // results. A method there must take no parameters and make an item, whose constructor
        // registers it.
        foreach (var create in typeof(IItemFactory).GetMethods())
            create.Invoke(itemFactory, null);

        foreach (var item in Items)
        {
            if (item is not ItemBlock)
                item.RegisterTexture(blockSet.MaterialResources);
            item.InitBuilder(itemMeshBuilder);
        }

        // Has to stand before the lookups below: Item.GetOrDefault calls this delegate for an id
        // missing from the table, without a null check.
        Item.Default = CreateUnknownItem;
        // Flowing water and lava have no item of their own, but a section like all nature.
        foreach (var id in (short[])[Ids.WaterId, Ids.LavaId])
            this[id].SetInventoryItemGroup(InventoryItemGroup.Natural);
        UpdateLocalization();
        LogNonImplemented();
        // A snapshot, so unknown items made later are not in it. The lists ascend because the
        // table is walked by index, and a group without items gets an empty list.
        ItemsByCategories = Enum.GetValues<ItemGroup>().ToDictionary(
            group => group, group => Items.Where(item => item.ItemGroup == group).Select(item => (int)item.Id).ToList());
        UpdateValidState();
    }

    public IReadOnlyDictionary<ItemGroup, List<int>> ItemsByCategories { get; }

    public static IEnumerable<Item> Items => Item.Items.Where(item => item != null)!;

    public Item this[int id] => Item.GetOrDefault(id);

    private static void UpdateLocalization()
    {
        foreach (var item in Items)
            item.UpdateLocalization();
    }

    /// <summary>
    /// Also runs whenever the validator has new server settings. While no item types are listed, it
    /// marks all items invalid.
    /// </summary>
    private void UpdateValidState()
    {
        foreach (var item in Items)
            item.IsValid = _itemBlockValidator.IsItemValid(item);
    }

    private void CreateBlockItem(short id)
    {
        // Named ids are matched first, and only the rest are chosen by the group of their block.
        ItemBlock item = id switch
        {
            Ids.DispenserId or Ids.DropperId or Ids.ObserverId => new DirectionalItemBlock(id, _blockSet),
            Ids.SlabId => new ItemSlab(id, Ids.DoubleSlabId, _blockSet),
            Ids.WoodSlabId => new ItemSlab(id, Ids.DoubleWoodSlabId, _blockSet),
            Ids.RedSandstoneSlabId => new ItemSlab(id, Ids.DoubleRedSandstoneSlabId, _blockSet),
            Ids.LeverId => new ItemLever(id, _blockSet),
            Ids.SnowId => new ItemSnowPlate(id, _blockSet),
            Ids.CactusId => new ItemCactus(id, _blockSet),
            Ids.PumpkinId => new ItemPumpkin(id, _blockSet) { IsArmor = true },
            Ids.VinesId => new ItemVines(id, _blockSet),
            Ids.AnvilId => new ItemAnvil(id, _blockSet),
            Ids.DaylightDetectorId => new ItemDaylightDetector(id, _blockSet),
            _ => _blockSet[id].ItemGroup switch
            {
                ItemGroup.Stairs => new ItemStairs(id, _blockSet),
                ItemGroup.TrapDoor => new ItemTrapDoor(id, _blockSet),
                _ => new ItemBlock(id, _blockSet),
            },
        };
        item.KeyName = _blockSet[id].KeyName ?? "";
        item.DontAddToPalette = id == Ids.FestId;
        item.SetFuelTime(BlockItems.FuelTime(id)).SetInventoryItemGroup(BlockItems.Section(id));
    }

    /// <summary>
    /// Keeps the low 16 bits of the id: 70000 becomes 4464. The constructor of Item stores the
    /// result if its slot is free, so an id from 1 to 6022 is made once and then found; an id
    /// outside the table gets a new item at each lookup.
    /// </summary>
    private Item CreateUnknownItem(long id)
    {
        var item = new UnknownItem((short)id)
        {
            DontAddToPalette = true,
            KeyName = LangResources.Items.Unknown,
            TextureName = "unknown_item",
            ItemMeshBuilder = _itemMeshBuilder,
        };
        // Items made after the constructor's walks miss them, so texture and name are set here.
        item.SetItemCategory(ItemGroup.Unknown);
        item.RegisterTexture(_blockSet.MaterialResources);
        item.UpdateLocalization();
        return item;
    }

    /// <summary>Which items only the server or only the client knows, once a server has told.</summary>
    private void LogNonImplemented()
    {
        var valid = _itemBlockValidator.ValidItemTypes;
        if (valid.Count == 0)
            return;
        var missing = string.Concat(valid.Where(id => Item.GetById(id) == null).Select(id => $"{id};"));
        var unlisted = string.Concat(Items.Where(item => !item.IsUnknown && !valid.Contains(item.Id)).Select(item => $"{item.Id};"));
        var report = missing.Length == 0 ? "" : "Items with next ids are not implemented: " + missing;
        if (unlisted.Length > 0)
            report += (report.Length > 0 ? "\r\n" : "") + "Items with next ids are not contained in ValidItemTypes: " + unlisted;
        if (report.Length > 0)
            Log.Warn(report);
    }
}

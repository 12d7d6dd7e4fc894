/*
 * Checks the item table against the lists it has to agree with, and how items read their variant
 * and colour arguments. Each case gets a new TestWorld and the items made from it. Several methods
 * take a look packed into an int, where a known top byte picks a skin or a name and the lower
 * three bytes hold a colour.
 */
using Voxmoor.Data;
using Voxmoor.Data.Blocks;
using Voxmoor.Data.Items;
using Voxmoor.Enums;
using Voxmoor.Model.Map.Item;
using Voxmoor.Model.Map.Item.Data;
using Xunit;

namespace Voxmoor.Tests.World;

/// <summary>The table of items, and what kinds make of colours and variants.</summary>
public class ItemKindsTests
{
    private readonly TestWorld _world = new();
    private readonly ItemSet _items;

    public ItemKindsTests() => _items = TestItems.Create(_world);

    [Fact]
    public void EveryItemHasItsNumbersAndPictures()
    {
        Assert.Empty(_world.MissingTiles);
        // Just the expected ids are sorted here, so the table itself has to be in ascending order.
        Assert.Equal(BlockItems.AllItemIds.Order(), ItemSet.Items.Where(item => !item.IsUnknown).Select(item => item.Id));
        // An item that cannot be damaged has to be listed with durability 0, whatever its
        // MaxDurability says.
        Assert.All(ItemKinds.All, kind => Assert.Equal(
            (kind.Durability, kind.StackLimit, kind.Section, kind.FuelTime),
            (_items[kind.Id].IsItemDamageable ? _items[kind.Id].MaxDurability : (short)0, _items[kind.Id].MaxStackSize,
                _items[kind.Id].InventoryItemGroup, _items[kind.Id].FuelTime)));
        Assert.Equal([267, 268, 272, 276, 283, 2003], _items.ItemsByCategories[ItemGroup.Swords]);
        Assert.Equal(
            [InventoryItemGroup.Constructions, InventoryItemGroup.Items, InventoryItemGroup.Natural],
            new[] { Ids.BirchDoorItemId, Ids.BucketLavaId, Ids.SugarCaneId }.Select(id => _items[id].InventoryItemGroup));
    }

    /// <summary>
    /// Harvest and speed are separate answers: the gold pickaxe works iron ore at 12 against the
    /// stone one's 4, yet cannot harvest it.
    /// </summary>
    [Theory]
    [InlineData(Ids.DiamondPickId, Ids.ObsidianId, true, 8)]
    [InlineData(Ids.IronPickId, Ids.ObsidianId, false, 6)]
    [InlineData(Ids.StonePickId, Ids.IronOreId, true, 4)]
    [InlineData(Ids.GoldPickId, Ids.IronOreId, false, 12)]
    [InlineData(Ids.WoodAxeId, Ids.BookshelfId, true, 2)]
    [InlineData(Ids.WoodSwordId, Ids.WebId, true, 15)]
    [InlineData(Ids.ShearsId, Ids.LeavesId, true, 15)]
    [InlineData(Ids.ShearsId, Ids.WoolId, false, 5)]
    [InlineData(Ids.DiamondHoeId, Ids.DirtId, false, 1)]
    public void ToolsSuitTheirBlocks(short tool, short block, bool canHarvest, float strength)
    {
        Assert.Equal(canHarvest, _items[tool].CanHarvestBlock(_world.Blocks[block]));
        Assert.Equal(strength, _items[tool].GetStrengthVsBlock(_world.Blocks[block]));
    }

    /// <summary>
    /// Top byte 2 gives a skin and no tint. With 9 or 0xFF the skin is Default and the whole int,
    /// top byte included, comes back as the tint. Without a value the tint is -1.
    /// </summary>
    [Theory]
    [InlineData(null, ArmorSkinType.Default, -1)]
    [InlineData(0x02FF0000, ArmorSkinType.Quant, null)]
    [InlineData(0x09FF0000, ArmorSkinType.Default, 0x09FF0000)]
    [InlineData(unchecked((int)0xFFCC2F2F), ArmorSkinType.Default, unchecked((int)0xFFCC2F2F))]
    public void ColoursHoldTheLookOfArmour(int? rgb, ArmorSkinType skin, int? tint)
    {
        var helmet = (ItemArmor)_items[Ids.IronHelmet];
        Assert.Equal(skin, helmet.GetSkinTypeFromRGB(rgb));
        Assert.Equal(tint, helmet.GetColorOrDefaultValue(rgb, null));
    }

    [Fact]
    public void UnknownLooksAndVariantsAreShownAsThePlainOnes()
    {
        Assert.Equal(ShieldType.DeepSea, ItemShield.GetSkinTypeFromRGB(3 << 24));
        // The shift binds before the |, so 3 is the top byte over the colour 0xCC2F2F; the colour
        // must not come through as a tint.
        Assert.Equal(0, _items[Ids.ShieldId].GetColorOrDefaultValue(3 << 24 | 0xCC2F2F, null));
        Assert.Equal("Shield", ItemShield.GetTextureName(null));
        Assert.Equal("ColoredShield", ItemShield.GetTextureName(0x63 << 24));
        Assert.Equal(SwordSkinType.BeeQueen, ((ItemSword)_items[Ids.BeeQueenSwordId]).GetSkinTypeFromRGB(7 << 24));
        Assert.Equal("unknown_item", _items[Ids.PotionId].GetName(8199));
        // Fish variant 9 has to show the same face as 3, and banner variant -1 the same name as 0.
        Assert.Equal(_items[Ids.Fish].GetFace(3, null), _items[Ids.Fish].GetFace(9, null));
        Assert.Equal(_items[Ids.BannerItemId].GetName(0), _items[Ids.BannerItemId].GetName(-1));
    }

    [Fact]
    public void DugBlocksLeaveVariantsThatItemsHave()
    {
        // Runs each allowed metadata of each block kind through its drops and keeps those whose
        // variant the dropped item refuses, so a failure names block, metadata and drop. Random is
        // made anew with seed 1 for each state, which makes the result repeatable but tries a
        // single roll.
        var unknown =
            from kind in BlockKinds.All
            from metadata in Enumerable.Range(0, kind.MaxMetadata + 1)
            where _world.Blocks[kind.Id].IsAllowedMetadata((byte)metadata)
            from drop in BlockDrops.Of(kind.Id, metadata, new Random(1))
            where !_items[drop.ItemId].IsValidInventoryMetadata((short)drop.Metadata)
            select (kind.Id, metadata, drop);
        Assert.Empty(unknown);
        // The dropped variant is not the block's own data: 11 has to come out as 2.
        Assert.Equal(2, BlockDrops.Of(Ids.AnvilId, 11, new Random(1)).Single().Metadata);
    }

    [Fact]
    public void NamesTellVariantsApart()
    {
        Assert.Equal("Potion of Slowness IV", _items[Ids.PotionId].GetName(PotionHelper.Slowness2));
        Assert.Contains("Iron Golem", _items[Ids.SpawnEggId].GetName(23));
        // The same sword with the same variant must change its name through the top byte alone.
        Assert.NotEqual(_items[Ids.WoodSwordId].GetName(0, null), _items[Ids.WoodSwordId].GetName(0, 2 << 24));
    }

    [Theory]
    [InlineData("en", "Hunter's Leather Cap")]
    [InlineData("de", "Lederkappe des Jägers")]
    [InlineData("zh", "猎人皮革帽子")]
    public void ArmourOfASetIsNamedAsItsLanguageDoes(string language, string name)
    {
        var cap = _items[Ids.LeatherHelmet];
        try
        {
            LangResources.SwitchLanguage(language);
            cap.UpdateLocalization();
            Assert.Equal(name, cap.GetName(0, 3 << 24));
        }
        finally
        {
            // The language is static state, so it is set back even when the assertion fails; other
            // tests here compare English names.
            LangResources.SwitchLanguage("en");
        }
    }
}

/*
 * Checks that the tables of blocks, items, drops and pictures agree with each other, and that some
 * materials keep the traits they are known by.
 */
using Voxmoor.Data.Blocks;
using Voxmoor.Data.Items;
using Voxmoor.Data.Pictures;
using Voxmoor.Model.Map.Block.Material;
using Xunit;

namespace Voxmoor.Data.Tests;

public class TablesTests
{
    [Fact]
    public void KindsAreUniqueAndTheirPicturesExist()
    {
        Assert.Distinct(BlockKinds.All.Select(kind => kind.Id));
        Assert.Distinct(BlockItems.AllItemIds);

        // These two name their tiles by other means.
        short[] named = [Ids.BedBlockId, Ids.HayBale];
        // A tile counts as found under its own name, under that name with "_upper", or among the
        // item pictures. Kinds without a tile are passed over, and the last argument names the
        // tile in a failure.
        Assert.All(BlockKinds.All.Where(kind => !string.IsNullOrEmpty(kind.Tile) && !named.Contains(kind.Id)), kind =>
            Assert.True(AtlasLayout.Tiles.ContainsKey(kind.Tile!) || AtlasLayout.Tiles.ContainsKey(kind.Tile + "_upper")
                || ItemPictures.All.Contains(kind.Tile), kind.Tile));
    }

    [Fact]
    public void EveryBlockDropsItemsThatExist()
    {
        var items = BlockItems.AllItemIds.ToHashSet();
        // The fixed seed gives the same drops in each run, so a failure can be repeated.
        var random = new Random(1);
        foreach (var kind in BlockKinds.All.Where(kind => kind.IsBreakable))
        {
            // MaxMetadata itself is included, so a kind with 0 is still tried once. A block that
            // drops nothing passes.
            for (var metadata = 0; metadata <= kind.MaxMetadata; metadata++)
            {
                Assert.All(BlockDrops.Of(kind.Id, metadata, random), drop =>
                {
                    Assert.Contains(drop.ItemId, items);
                    Assert.InRange(drop.Count, 1, 64);
                });
            }
        }
    }

    [Fact]
    public void MaterialsKeepTheirTraits()
    {
        Assert.False(BlockMaterial.Air.IsOpaque);
        Assert.False(BlockMaterial.Glass.IsOpaque);
        // Traits don't follow from each other: this one is opaque but not solid, and the web is
        // solid but doesn't block movement.
        Assert.True(BlockMaterial.EnchantmentTable is { IsOpaque: true, IsSolid: false });
        Assert.True(BlockMaterial.Web is { IsSolid: true, BlocksMovement: false, RequiresTool: true, MobilityFlag: 1 });
        Assert.True(BlockMaterial.Water is { IsLiquid: true, Replaceable: true, IsSolid: false, BlocksMovement: false });
        Assert.True(BlockMaterial.Unused is { IsTransparent: true, Replaceable: false });
    }
}

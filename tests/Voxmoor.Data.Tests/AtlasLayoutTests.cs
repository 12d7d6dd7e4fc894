/*
 * Checks that each item picture and block tile has a place in the atlas, that no two names share
 * one, and that the top row holds nothing but item pictures.
 */
using Voxmoor.Data.Pictures;
using Xunit;

namespace Voxmoor.Data.Tests;

public class AtlasLayoutTests
{
    [Fact]
    public void EveryPictureHasItsOwnPlaceInsideTheAtlas()
    {
        var names = ItemPictures.All.Concat(BlockTiles.All).ToList();
        Assert.All(names, name => Assert.Contains(name, AtlasLayout.Tiles));
        Assert.Equal(AtlasLayout.Tiles.Count, AtlasLayout.Tiles.Values.Distinct().Count());
        Assert.All(AtlasLayout.Tiles, tile =>
        {
            Assert.InRange(tile.Value.Column, 0, AtlasLayout.Columns - 1);
            Assert.InRange(tile.Value.Row, 0, AtlasLayout.Rows - 1);
            if (tile.Value.Row == 0)
                Assert.Contains(tile.Key, ItemPictures.All);
        });
    }
}

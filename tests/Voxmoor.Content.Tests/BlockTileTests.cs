/*
 * Checks the game's drawn tiles: that each name has a visible drawing unlike the others, that
 * drawing is repeatable, that surfaces repeat without seams, that alpha marks what is tinted and
 * that cut-out pieces have no holes. The tests read one shared Book and don't draw into its tiles.
 * Those that search through names pass the offenders to None, so a failure lists them.
 */
using Voxmoor.Content.Blocks;
using Voxmoor.Content.Drawing;
using Voxmoor.Data.Pictures;
using Xunit;

namespace Voxmoor.Content.Tests;

public sealed class BlockTileTests
{
    private static readonly PictureBook Book = AllContent.Pictures();

    [Fact]
    public void EveryBlockAndItemHasADrawingOfItsOwn()
    {
        // Distinct matters: a name found in two of the lists would otherwise be reported as its
        // own twin.
        string[] names = [.. BlockTiles.All.Concat(ItemPictures.All).Concat(AtlasLayout.Cracks).Append(AtlasLayout.Flame).Distinct()];
        None(names.Where(n => !Book.Has(n)));

        // Arrays as keys would be compared by reference, so the bytes become a hex string, which
        // is compared by content.
        var twins = names.GroupBy(n => Convert.ToHexString(Bytes(Book[n]))).Where(g => g.Count() > 1).Select(g => string.Join(" = ", g));
        None(twins);
        None(names.Where(n => n != AtlasLayout.Empty && !Book[n].Pixels.ToArray().Any(c => c.A > 0)));
    }

    [Fact]
    public void DrawingAgainGivesTheSamePixels()
    {
        // A second, independent book: a drawing that depends on unseeded chance or on what was
        // drawn earlier would differ here.
        PictureBook again = AllContent.Pictures();
        again.DrawAll();
        None(Book.Names.Where(n => !Book[n].Pixels.SequenceEqual(again[n].Pixels)));
    }

    /// <summary>Across the edge a grown surface changes no more than inside.</summary>
    [Theory]
    [InlineData("Stone")]
    [InlineData("cobble")]
    [InlineData("gravel")]
    [InlineData("dirt")]
    [InlineData("sand")]
    [InlineData("red_sand")]
    [InlineData("grass_top")]
    [InlineData("snow")]
    [InlineData("podzol_top")]
    [InlineData("mycelium_top")]
    [InlineData("netherrack")]
    [InlineData("obsidian")]
    [InlineData("bedrock")]
    [InlineData("glowstone")]
    [InlineData("clay")]
    [InlineData("ice")]
    [InlineData("soulsand")]
    [InlineData("Granite")]
    [InlineData("Diorite")]
    [InlineData("Andesite")]
    [InlineData("prismarine")]
    [InlineData("coal_ore")]
    [InlineData("leaves")]
    [InlineData("tree_clean")]
    [InlineData("tree_side")]
    public void GrownSurfacesShowNoSeams(string name)
    {
        Tile tile = Book[name];
        // Brightness is weighted by alpha, so the hidden colour of a fully transparent pixel
        // doesn't count.
        float Step(Rgba a, Rgba b) => MathF.Abs(a.Luma * a.A - b.Luma * b.A) / 255;
        // Column(31) compares x = 31 with x = 32, which stands for column 0 of the next copy; the
        // test relies on the tile's indexer wrapping round.
        float Column(int x) => Enumerable.Range(0, 32).Sum(y => Step(tile[x, y], tile[x + 1, y]));
        float Row(int y) => Enumerable.Range(0, 32).Sum(x => Step(tile[x, y], tile[x, y + 1]));
        // The edge may exceed the strongest step inside by a tenth: with an inner maximum of 4.0,
        // an edge of 4.4 still passes.
        Assert.True(Column(31) <= Enumerable.Range(0, 31).Max(Column) * 1.1f, "a seam between left and right");
        Assert.True(Row(31) <= Enumerable.Range(0, 31).Max(Row) * 1.1f, "a seam between top and bottom");
    }

    [Fact]
    public void OnlyTheGrassOfAGrassBlockTakesTheTint()
    {
        // Alpha serves as a mask here: a row keeps its own colour if all 32 pixels have the
        // Untinted value, while 255 marks the grass. On grass_side the top row is therefore 255
        // and the bottom row Untinted.
        bool Keeps(string name, int y) => Enumerable.Range(0, 32).All(x => Book[name][x, y].A == EarthTiles.Untinted);
        Assert.True(Keeps("dirt", 0) && Keeps("dirt", 31) && Keeps("snow_grass_side", 0));
        Assert.True(Keeps("grass_side", 31));
        Assert.All(Enumerable.Range(0, 32), x => Assert.Equal(255, Book["grass_side"][x, 0].A));
        Assert.All(Book["grass_top"].Pixels.ToArray(), c => Assert.Equal(255, c.A));
    }

    /// <summary>The game cuts these pieces out of the tiles; x and y count from the lower left corner.</summary>
    [Theory]
    [InlineData("doorwood_lower", 0, 0, 4, 32)]
    [InlineData("doorwood_lower", 0, 0, 32, 4)]
    [InlineData("trapdoor_iron", 0, 0, 6, 32)]
    [InlineData("ladder", 0, 0, 4, 32)]
    [InlineData("lever", 14, 0, 4, 20)]
    [InlineData("BambooTrunk", 13, 0, 6, 32)]
    [InlineData("comparator_torch_on", 14, 6, 4, 4)]
    [InlineData("TripwireHook", 14, 0, 4, 14)]
    [InlineData("brewing_stand_block", 14, 0, 4, 28)]
    [InlineData("Banner", 0, 0, 4, 28)]
    [InlineData("Banner", 3, 28, 26, 4)]
    [InlineData("flower_pot", 10, 0, 12, 12)]
    [InlineData("flower_pot", 12, 24, 8, 8)]
    [InlineData("bed_side_1", 0, 6, 32, 12)]
    public void PiecesThatAreCutOutAreWhole(string name, int left, int bottom, int width, int height)
    {
        Tile tile = Book[name];
        for (int y = bottom; y < bottom + height; y++)
        {
            // Tile rows count from the top, hence 31 - y: the Banner piece with bottom 28 and
            // height 4 reads rows 3 down to 0.
            for (int x = left; x < left + width; x++)
                Assert.True(tile[x, 31 - y].A > 0, $"a hole at {x}, {y}");
        }
    }

    /// <summary>Fails with the names in question.</summary>
    private static void None(IEnumerable<string> names) => Assert.Equal("", string.Join(", ", names));

    /// <summary>
    /// Alpha is included, so two tiles that differ only in transparency or tint mask aren't twins.
    /// </summary>
    private static byte[] Bytes(Tile tile) => [.. tile.Pixels.ToArray().SelectMany(c => new[] { c.R, c.G, c.B, c.A })];
}

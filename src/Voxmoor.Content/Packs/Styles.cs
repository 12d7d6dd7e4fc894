using Voxmoor.Content.Blocks;
using Voxmoor.Content.Drawing;

namespace Voxmoor.Content.Packs;

/// <summary>What the styles of all packs share.</summary>
internal static class Styles
{
    private static readonly (string Name, int Grey)[] Crowns =
        [("leaves", 206), ("leaves_birch", 222), ("leaves_spruce", 172), ("leaves_jungle", 210), ("leaves_acacia", 214), ("leaves_dark_oak", 182)];

    public static void Planks(PictureBook book, Func<WoodTiles.Wood, Tile> draw)
    {
        foreach (WoodTiles.Wood wood in WoodTiles.All)
            book.Replace("wood" + wood.Suffix, () => draw(wood));
    }

    public static void Bark(PictureBook book, Func<WoodTiles.Wood, Tile> draw)
    {
        foreach (WoodTiles.Wood wood in WoodTiles.All)
            book.Replace($"tree{wood.Suffix}_side", () => draw(wood));
    }

    /// <param name="draw">Gets the greys of a kind of tree, and a seed.</param>
    public static void Leaves(PictureBook book, Func<Ramp, int, Tile> draw)
    {
        foreach ((string name, int grey) in Crowns)
            book.Replace(name, () => draw(Ramp.Grey(grey, 18), grey));
    }

    /// <summary>The side of a grass block, from the pack's own soil and turf.</summary>
    /// <param name="depth">How far the turf hangs down in a column.</param>
    public static void Turf(PictureBook book, Func<int, int> depth) => book.Replace("grass_side", () =>
    {
        Tile turf = book["grass_top"];
        return book["dirt"].Each((x, y, soil) => (y - depth(x)) switch
        {
            < 0 => turf[x, y],
            0 => EarthTiles.Grass[1],
            1 or 2 => soil.Times(0.75f),
            _ => soil,
        });
    });

    /// <summary>A tile from the tone of each pixel.</summary>
    public static Tile Toned(Ramp ramp, Func<int, int, float> tone) => new Tile().Each((x, y, _) => ramp[tone(x, y)]);

    /// <summary>A gap in a crown. It holds a dark colour, since far crowns are drawn without gaps.</summary>
    public static Rgba Gap(Ramp ramp) => ramp[0].WithAlpha(0);
}

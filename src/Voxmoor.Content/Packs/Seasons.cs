/*
 * Redraws single tiles by name for the packs that follow a season. Pack.Draw calls Autumn or
 * Winter in place of reading the book, and recolours the result. Names without a case come back as
 * the book has them. New colours are marked with the Untinted alpha, so the climate leaves them
 * alone.
 */
using Voxmoor.Content.Blocks;
using Voxmoor.Content.Drawing;

namespace Voxmoor.Content.Packs;

/// <summary>What seasons do to the land: coloured leaves and withered grass, or snow on everything that grows.</summary>
public static class Seasons
{
    /// <summary>
    /// Spruce has no case and so stays green. In grass_side, pixels already marked Untinted keep
    /// their colour.
    /// </summary>
    public static Tile Autumn(PictureBook book, string name) => name switch
    {
        "leaves" or "leaves_acacia" => Dyed(book[name], 0xF09A34),
        "leaves_birch" => Dyed(book[name], 0xF4C84A),
        "leaves_dark_oak" or "leaves_jungle" => Dyed(book[name], 0xCE5434),
        "grass_top" or "grass_side" or "grass" or "vines" => Dyed(book[name], 0xA2AC5E),
        _ when name.StartsWith("double_plant_grass") => Dyed(book[name], 0xA2AC5E),
        _ => book[name],
    };

    /// <summary>
    /// The crimson and warped leaves must come before the test for "leaves", or they would be
    /// dusted too.
    /// </summary>
    public static Tile Winter(PictureBook book, string name) => name switch
    {
        "grass_top" => EarthTiles.Keep(book["snow"]),
        "grass_side" => book["snow_grass_side"],
        "leaves_crimson" or "leaves_warped" => book[name],
        "grass" or "fern" or "vines" => Dusted(book[name]),
        _ when name.StartsWith("leaves") || name.StartsWith("double_plant_grass") || name.StartsWith("double_plant_fern") => Dusted(book[name]),
        _ => book[name],
    };

    /// <summary>Gives grey art a colour that the climate doesn't change.</summary>
    private static Tile Dyed(Tile tile, int color) =>
        tile.Each((_, _, c) => c.A == EarthTiles.Untinted ? c : c.Times(Rgba.Hex(color)).WithAlpha(c.A == 255 ? EarthTiles.Untinted : c.A));

    /// <summary>Snow lies where light falls.</summary>
    private static Tile Dusted(Tile tile)
    {
        // The average needs at least one opaque pixel; on none it throws.
        float limit = tile.Pixels.ToArray().Where(c => c.A == 255).Average(c => c.Luma) + 0.02f;
        // At a limit of 0.5, a luma of 0.6 is mixed half way to white and 0.7 is fully white.
        return tile.Map(c => c.Luma > limit ? Rgba.Hex(0xDCE8F0).Mix(Rgba.Hex(0xFFFFFF), (c.Luma - limit) * 5).WithAlpha(EarthTiles.Untinted) : c);
    }
}

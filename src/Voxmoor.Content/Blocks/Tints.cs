using Voxmoor.Content.Drawing;
using Voxmoor.Content.World;

namespace Voxmoor.Content.Blocks;

/// <summary>
/// Which drawings the game tints, and with what it does so in mild climates. They are drawn in greys;
/// here their colour is known only to sheets and to packs that the game leaves untinted.
/// </summary>
public static class Tints
{
    public static readonly Rgba Grass = ColourMaps.GrassAt(0.2f, 0.32f);
    public static readonly Rgba Foliage = ColourMaps.FoliageAt(0.25f, 0.5f);
    private static readonly Rgba Water = Rgba.Hex(0x3F76E4);
    private static readonly Rgba Power = Rgba.Hex(0xE02010);
    private static readonly Rgba Stem = Rgba.Hex(0x9CC044);

    public static Rgba? Of(string name) => name switch
    {
        "grass_top" or "grass_side" or "grass" or "fern" => Grass,
        "vines" or "lily_pad" => Foliage,
        "fluid" => Water,
        "leaves_crimson" or "leaves_warped" => null,
        _ when name.StartsWith("leaves") => Foliage,
        _ when name.StartsWith("double_plant_grass") || name.StartsWith("double_plant_fern") => Grass,
        _ when name.StartsWith("redstone_wire") => Power,
        _ when name.StartsWith("stem_") => Stem,
        _ => null,
    };

    /// <summary>The drawing as it looks in the world.</summary>
    public static Tile Apply(string name, Tile tile) => Of(name) is not { } tint
        ? tile
        : tile.Map(c => c.A == EarthTiles.Untinted ? c : c.Times(tint));
}

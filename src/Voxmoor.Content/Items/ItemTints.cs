using Voxmoor.Content.Drawing;

namespace Voxmoor.Content.Items;

/// <summary>
/// Items that players dye: their pictures are grey and the game multiplies a colour in. These are the colours they
/// have when nobody dyed them, for sheets.
/// </summary>
internal static class ItemTints
{
    public static Rgba? Of(string name) => name switch
    {
        "HorseArmorLeather" => Rgba.Hex(0xC36C49),
        "HorseArmorIron" => Rgba.Hex(0xFFFFFF),
        "HorseArmorGold" => Rgba.Hex(0xFFB600),
        "HorseArmorDiamond" => Rgba.Hex(0x00CBFF),
        "elytra" or "elytra_broken" => Rgba.Hex(0x00C8FF),
        "ColoredShield" => Rgba.Hex(0xC03830),
        "BannerItem" => Rgba.Hex(0xE8E8E8),
        _ when !name.StartsWith("Default") || !(name.EndsWith("Helmet") || name.EndsWith("Plate") || name.EndsWith("Leggins") || name.EndsWith("Boots")) =>
            null,
        _ when name.Contains("Leather") => Rgba.Hex(0xC36C49),
        _ when name.Contains("Chain") => Rgba.Hex(0xCAE5D9),
        _ when name.Contains("Gold") => Rgba.Hex(0xFFB600),
        _ when name.Contains("Diamond") => Rgba.Hex(0x00CBFF),
        _ => Rgba.Hex(0xFFFFFF),
    };

    public static Tile Apply(string name, Tile tile) => Of(name) is { } tint ? tile.Map(c => c.Times(tint)) : tile;
}

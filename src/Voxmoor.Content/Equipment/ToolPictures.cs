/*
 * Paints a tool or weapon from the boxes of its ToolShape. Draw reads the name to choose a shape
 * and four ramps, for grip, head, trim and gem, and Paint turns the boxes into shaded pixels. Bows
 * and crossbows pass through Swatches afterwards, which sets four fixed colours over the finished
 * picture. Shields are handed on to ShieldPictures.
 */
using Voxmoor.Content.Drawing;
using Voxmoor.Data.Pictures.Tools;

namespace Voxmoor.Content.Equipment;

/// <summary>Tools and weapons, upright, as their meshes unfold them: each box of a shape is shaded like a small chisel cut.</summary>
public static class ToolPictures
{
    private static readonly Ramp Wood = Ramp.Of(0x8A5E36), DarkWood = Ramp.Of(0x5E3E26), Leather = Ramp.Of(0x6E3B2A);

    /// <summary>
    /// Keys are written with a capital because they are looked for inside names such as
    /// "DefaultIronSword"; the lower-case tier of a plain tool is capitalised before the lookup.
    /// </summary>
    private static readonly Dictionary<string, Ramp> Materials = new()
    {
        ["Wood"] = Ramp.Of(0xA97B48), ["Stone"] = Ramp.Of(0x8F9296), ["Iron"] = Ramp.Of(0xD3D9DE), ["Gold"] = Ramp.Of(0xF5C33B),
        ["Diamond"] = Ramp.Of(0x4FD8D2), ["BeeQueen"] = Ramp.Of(0xF5B82E),
    };

    /// <summary>The special looks have colours of their own: blade, trim and gem.</summary>
    private static readonly Dictionary<string, (int Head, int Trim, int Gem)> Looks = new()
    {
        ["Gleam"] = (0xC9E38B, 0x6FA84A, 0xF7F2B0), ["SilentWhisper"] = (0x7FB8A4, 0x3E6E62, 0xCFF5E4), ["EclipseRequiem"] = (0x4B7A3A, 0x2B3A28, 0xB8FF6A),
        ["Rift"] = (0x7A86A8, 0x4A5270, 0xE0708A), ["NightsEdge"] = (0x43425E, 0x8A86B8, 0x9C7CFF), ["StormWraith"] = (0x6A8FD8, 0x34466E, 0xF6F3A0),
        ["Cleave"] = (0xC7CCD2, 0x8C3A34, 0xE8C65A), ["CrimsonSwift"] = (0xD8484A, 0xF0E2D2, 0x7A1E2A), ["CelestialVanguard"] = (0xF4F0DC, 0xE8B84A, 0x6FC8F0),
        ["Blaze"] = (0xF58A2E, 0xB83A20, 0xFFE36A), ["RoyalGuard"] = (0xF2D98A, 0x7C3FA0, 0xE83C5A), ["InfernalGenesis"] = (0x5A2A2A, 0xF0542E, 0xFFC23A),
        ["Spark"] = (0x9BF0FF, 0x4A78C8, 0xFFF59A), ["EchoStrike"] = (0x5AB8E8, 0xE8EEF4, 0x3A5AA8), ["PhantomDevastator"] = (0x7A4AC8, 0x2E2450, 0xE88AFF),
        ["BeeQueen"] = (0xF5B82E, 0x3A2A1E, 0xFFE9A0),
        ["TimberCleaver"] = (0xB8C46A, 0x6B4A2A, 0xE8F0A0), ["WoodlandSlayer"] = (0x6FA85A, 0x4A3422, 0xD8F08A), ["ElderwoodCutter"] = (0x3F7A5A, 0x2A3A2A, 0x8AF0B8),
        ["RockSplitter"] = (0xB09A84, 0x6A5A4C, 0xF0D8A8), ["Earthshatter"] = (0x8A5A3C, 0x4A3A34, 0xF08A3C), ["ColossusBreaker"] = (0x5E6A78, 0x2E3640, 0xA8C8E8),
        ["Ironbane"] = (0xB8C8DC, 0x5A6A84, 0xE8504A), ["SentinelsReaver"] = (0x8AA0C0, 0xE8E0C8, 0x3C8AE0), ["TitansBane"] = (0xE0E8F0, 0x3A6A9A, 0x7FE0FF),
        ["GildedBlade"] = (0xFFD86A, 0x8A5A2E, 0xE8483C), ["SovereignsReaver"] = (0xF0B83A, 0x6A2E7A, 0x8AE0F0), ["SolsticeReaper"] = (0xF59A3A, 0x5A2A2A, 0xFFF08A),
        ["CrystalChopper"] = (0x9AF0F0, 0x5A7AB0, 0xFFFFFF), ["RadiantReaver"] = (0x6FE8C0, 0xF0F0E0, 0xF5D84A), ["EternitysEdge"] = (0x3AB8C8, 0x2A3A5E, 0xF07AE0),
    };

    /// <summary>
    /// The tests run from special to general: the shield ending, the two exact names, names of two
    /// parts around an underscore, and at last axes and swords. A name that fits no shape or no
    /// material throws.
    /// </summary>
    public static Tile Draw(string name)
    {
        if (name.EndsWith("Shield", StringComparison.Ordinal)) return ShieldPictures.Draw(name);
        if (name == "bow") return Swatches(Paint(ToolShapes.Bow, Wood, Ramp.Of(0xB5793F), Leather, Leather));
        if (name == "crossbow") return Swatches(Paint(ToolShapes.Crossbow, DarkWood, Ramp.Of(0xA7B0B8), Ramp.Of(0xC8A24A), Leather));
        if (name.Split('_') is [var tier, var tool])
        {
            // "iron_pickaxe" splits into "iron" and "pickaxe", and the tier becomes the key
            // "Iron".
            Ramp head = Materials[char.ToUpperInvariant(tier[0]) + tier[1..]];
            // Any second part other than pickaxe or shovel gets the shape of a hoe.
            ToolShape shape = tool switch { "pickaxe" => ToolShapes.Pickaxe, "shovel" => ToolShapes.Shovel, _ => ToolShapes.Hoe };
            return Paint(shape, Wood, head, DarkWood, head);
        }

        bool isAxe = name.EndsWith("Axe", StringComparison.Ordinal);
        IReadOnlyDictionary<string, ToolShape> shapes = isAxe ? ToolShapes.Axes : ToolShapes.Swords;
        // The shape is found by how the name begins, so a key that is the beginning of another key
        // could take its names.
        string look = shapes.Keys.First(key => name.StartsWith(key, StringComparison.Ordinal));
        // This search also runs for looks with colours of their own, so their names must contain a
        // material key as well.
        Ramp material = Materials[Materials.Keys.First(key => name.Contains(key, StringComparison.Ordinal))];
        // Without an entry in Looks the material colours the head, and its shifted ramps serve as
        // gem and, on swords, as trim.
        return Looks.TryGetValue(look, out (int Head, int Trim, int Gem) colors)
            ? Paint(shapes[look], Leather, Ramp.Of(colors.Head), Ramp.Of(colors.Trim), Ramp.Of(colors.Gem))
            : Paint(shapes[look], isAxe ? Wood : Leather, material, isAxe ? DarkWood : material.Shift(-2), material.Shift(1));
    }

    private static Tile Paint(ToolShape shape, Ramp grip, Ramp head, Ramp trim, Ramp gem)
    {
        Tile tile = Tile.Sprite();
        // Boxes are painted in list order and a later one replaces the pixels of an earlier one,
        // so their order decides what lies in front.
        foreach (ToolBox box in shape.Boxes)
        {
            Ramp ramp = box.Part switch { ToolPart.Grip => grip, ToolPart.Trim => trim, ToolPart.Gem => gem, _ => head };
            // A cutting edge uses the head ramp, two tones up.
            int lift = box.Part == ToolPart.Edge ? 2 : 0;
            // Rounded outwards, so a box covers every pixel it touches: X 7.25 with width 1.5
            // gives columns 7 and 8.
            int left = (int)MathF.Floor(box.X), right = (int)MathF.Ceiling(box.X + box.Width);
            int bottom = (int)MathF.Floor(box.Y), top = (int)MathF.Ceiling(box.Y + box.Height);
            for (int y = bottom; y < top; y++)
                for (int x = left; x < right; x++)
                {
                    float tone = Ramp.Middle + lift + (Dice.At(41, x, y) - 0.5f) * 1.4f;
                    // A box one pixel wide has no sides to tell apart and keeps its plain tone.
                    // Three columns get +0.9, 0 and -0.9.
                    if (right - left > 1) tone += x == left ? 0.9f : x == right - 1 ? -0.9f : 0;
                    // The top and bottom rows are set off only from three rows upwards.
                    if (top - bottom > 2) tone += y == top - 1 ? 0.6f : y == bottom ? -0.8f : 0;
                    // The grip is wound with a strap.
                    if (box.Part == ToolPart.Grip && (x + y) % 4 == 0) tone -= 1;
                    // Boxes count y upwards and the tile counts it downwards, so row 0 of a shape
                    // lands on row Size - 1.
                    tile[x, ToolShape.Size - 1 - y] = ramp[tone];
                }
        }

        return tile;
    }

    /// <summary>
    /// Overwrites the first four pixels of the lowest shape row, so it has to run after Paint. The
    /// order of the colours fixes their columns.
    /// </summary>
    private static Tile Swatches(Tile tile)
    {
        Rgba[] colors = [Rgba.Hex(0xF0EAD8), Rgba.Hex(0x9A6E42), Rgba.Hex(0xC4CCD4), Rgba.Hex(0xF4F4F0)];
        for (int i = 0; i < colors.Length; i++) tile[i, ToolShape.Size - 1] = colors[i];
        return tile;
    }
}

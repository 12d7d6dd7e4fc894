/*
 * Paints the tools and weapons that EquipmentAtlas places on its sheet. Draw picks a ToolShape by
 * name and gathers four ramps for it; for axes and swords these come from AxePictures and
 * SwordPictures, so a change of colour there shows here too. Paint then shades the shape box by
 * box, and Swatches adds fixed colours for bow and crossbow. Shields go to ShieldSkins.
 */
using Voxmoor.Content.Drawing;
using Voxmoor.Content.Items;
using Voxmoor.Data.Pictures.Tools;

namespace Voxmoor.Content.Equipment;

/// <summary>Tools and weapons, upright, as their meshes unfold them: each box of a shape is shaded like a small chisel cut.</summary>
public static class ToolSkins
{
    private static readonly Ramp Wood = Ramp.Of(0x8A5E36), DarkWood = Ramp.Of(0x5E3E26), Leather = Ramp.Of(0x6E3B2A);

    /// <summary>
    /// Serves only the names with an underscore, such as "stone_shovel"; axes and swords bring
    /// their own ramps.
    /// </summary>
    private static readonly Dictionary<string, Ramp> Materials = new()
    {
        ["Wood"] = Ramp.Of(0xA97B48),
        ["Stone"] = Ramp.Of(0x8F9296),
        ["Iron"] = Ramp.Of(0xD3D9DE),
        ["Gold"] = Ramp.Of(0xF5C33B),
        ["Diamond"] = Ramp.Of(0x4FD8D2),
        ["BeeQueen"] = Ramp.Of(0xF5B82E),
    };

    public static Tile Draw(string name)
    {
        if (name.EndsWith("Shield", StringComparison.Ordinal))
            return ShieldSkins.Draw(name);
        if (name == "bow")
            return Swatches(Paint(ToolShapes.Bow, Wood, Ramp.Of(0xB5793F), Leather, Leather));
        if (name == "crossbow")
            return Swatches(Paint(ToolShapes.Crossbow, DarkWood, Ramp.Of(0xA7B0B8), Ramp.Of(0xC8A24A), Leather));
        // The pattern matches exactly two parts. A name without an underscore, or with two of
        // them, falls through to the axes and swords.
        if (name.Split('_') is [var tier, var tool])
        {
            Ramp head = Materials[char.ToUpperInvariant(tier[0]) + tier[1..]];
            ToolShape shape = tool switch { "pickaxe" => ToolShapes.Pickaxe, "shovel" => ToolShapes.Shovel, _ => ToolShapes.Hoe };
            return Paint(shape, Wood, head, DarkWood, head);
        }

        bool isAxe = name.EndsWith("Axe", StringComparison.Ordinal);
        IReadOnlyDictionary<string, ToolShape> shapes = isAxe ? ToolShapes.Axes : ToolShapes.Swords;
        // Two keys are at work from here: the beginning of the name finds the shape, while the
        // whole name finds the colours. A new weapon needs both.
        string look = shapes.Keys.First(key => name.StartsWith(key, StringComparison.Ordinal));
        // In the hand it has the colours of its picture in the hotbar.
        if (isAxe)
        {
            AxePictures.Look axe = AxePictures.All[name];
            // An axe without a band takes its shaft, one step down, as trim. The gem colour is the
            // first one present of gem, edge and crack, and failing all three the shifted head.
            return Paint(shapes[look], axe.Shaft, axe.Head, axe.Band ?? axe.Shaft.Shift(-1), Glow(axe.Gem ?? axe.Edge ?? axe.Crack) ?? axe.Head.Shift(1));
        }
        SwordPictures.Look sword = SwordPictures.All[name];
        // Swords follow the same rule with gem, core and crack, and fall back on the shifted
        // blade.
        return Paint(shapes[look], sword.Grip, sword.Blade, sword.Guard, Glow(sword.Gem ?? sword.Core ?? sword.Crack) ?? sword.Blade.Shift(1));

        // Packs the three channels into one number, so 0x12, 0x34 and 0x56 become 0x123456. Null
        // passes through and lets the caller's fallback step in.
        static Ramp? Glow(Rgba? color) => color is { } c ? Ramp.Of(c.R << 16 | c.G << 8 | c.B, 0.7f) : null;
    }

    /// <summary>
    /// Later boxes cover earlier ones. Parts without a ramp of their own, the edge among them, use
    /// the head ramp.
    /// </summary>
    private static Tile Paint(ToolShape shape, Ramp grip, Ramp head, Ramp trim, Ramp gem)
    {
        Tile tile = Tile.Sprite();
        foreach (ToolBox box in shape.Boxes)
        {
            Ramp ramp = box.Part switch { ToolPart.Grip => grip, ToolPart.Trim => trim, ToolPart.Gem => gem, _ => head };
            int lift = box.Part == ToolPart.Edge ? 2 : 0;
            // Floor and ceiling widen a box to whole pixels, so even a sliver narrower than a
            // pixel is drawn.
            int left = (int)MathF.Floor(box.X), right = (int)MathF.Ceiling(box.X + box.Width);
            int bottom = (int)MathF.Floor(box.Y), top = (int)MathF.Ceiling(box.Y + box.Height);
            for (int y = bottom; y < top; y++)
            {
                for (int x = left; x < right; x++)
                {
                    float tone = Ramp.Middle + lift + (Dice.At(41, x, y) - 0.5f) * 1.4f;
                    if (right - left > 1)
                        tone += x == left ? 0.9f : x == right - 1 ? -0.9f : 0;
                    if (top - bottom > 2)
                        tone += y == top - 1 ? 0.6f : y == bottom ? -0.8f : 0;
                    // The grip is wound with a strap.
                    if (box.Part == ToolPart.Grip && (x + y) % 4 == 0)
                        tone -= 1;
                    // Flips the picture, as shapes are measured from the bottom and tiles from the
                    // top.
                    tile[x, ToolShape.Size - 1 - y] = ramp[tone];
                }
            }
        }

        return tile;
    }

    /// <summary>
    /// Changes the tile it is given and returns the same one, so the call can wrap Paint.
    /// </summary>
    private static Tile Swatches(Tile tile)
    {
        Rgba[] colors = [Rgba.Hex(0xF0EAD8), Rgba.Hex(0x9A6E42), Rgba.Hex(0xC4CCD4), Rgba.Hex(0xF4F4F0)];
        for (int i = 0; i < colors.Length; i++)
            tile[i, ToolShape.Size - 1] = colors[i];
        return tile;
    }
}

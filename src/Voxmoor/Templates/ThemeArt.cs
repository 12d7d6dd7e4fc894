/*
 * Paints the theme's pictures into small textures and packs them, together with the drawn icons
 * and the sprites of the shipped interface atlas, into the one atlas that Theme hands to its
 * sprites. The first read of Atlas runs Make, which asks a painter for the colour of each pixel of
 * each entry in Pictures; later reads get the stored result. Other names and the two halves of the
 * dot are added after packing, since they reuse regions whose place is known only then. The
 * painters keep no state: they work from the pixel's position, mostly its distance to the edge.
 */
using GameEngine.Graphics;
using GameEngine.Resources;
using GameEngine.Scene;
using GameEngine.Ui.Widgets;

namespace Voxmoor.Templates;

/// <summary>
/// The pictures that windows are made of, drawn pixel by pixel. Those that get their colour from code are shades of grey.
/// </summary>
public static class ThemeArt
{
    private static Atlas? _atlas;

    /// <summary>A picture's colour at a pixel, counted from the lower left one, of a picture of the given side.</summary>
    private delegate Color32 Painter(int x, int y, int side);

    /// <summary>
    /// Sprites refer to these entries by Name, so a renamed entry needs its users changed too.
    /// Border is the width in pixels that slicing keeps unstretched, so it must cover the outlines:
    /// Frame's rings end at pixel 3 and its border is 6, which leaves a plain middle of 4 by 4 to
    /// stretch. The design is asked for while painting, so the wood keeps the look it had when the
    /// atlas was made.
    /// </summary>
    private static readonly (string Name, int Side, int Border, Painter Paint)[] Pictures =
    [
        ("Frame", 16, 6, Frame),
        ("BlueBackgroundWithWhiteBorder", 16, 6, static (x, y, side) => Bordered(x, y, side, Hex(0x2F6FA6))),
        ("BlackWithFrame", 16, 6, static (x, y, side) => Bordered(x, y, side, Hex(0x12161A))),
        ("BlueGradient", 64, 6, static (x, y, side) => Bordered(x, y, side, (Color32)Color.Lerp(Hex(0x303954), Hex(0x3D7CB2), (float)y / side))),
        ("Inset", 12, 4, Inset),
        ("Wood", 16, 5, static (x, y, side) => Constants.IsAlternativeDesign ? PaintedBlue(Wood(x, y, side)) : Wood(x, y, side)),
        ("Button", 14, 5, static (x, y, side) => Button(x, y, side, 3)),
        ("ButtonPressed", 14, 5, static (x, y, side) => Button(x, y, side, 1)),
        ("Row", 10, 3, Row),
        ("Slot", 12, 4, Slot),
        ("SlotFrame", 14, 5, SlotFrame),
        ("Track", 8, 3, static (x, y, side) => IsCorner(x, y, side) ? Color32.Clear : Gray(Edge(x, y, side) == 0 ? 18 : 34)),
        ("Bar", 8, 3, static (x, y, side) => Gray(y == 0 ? 170 : y >= side - 2 ? 255 : 220)),
        ("Knob", 12, 4, static (x, y, side) => Button(x, y, side, 2)),
        ("Dot", 10, 0, Dot),
        ("White", 4, 1, static (_, _, _) => Color32.White),
        ("Glass", 8, 3, static (x, y, side) => Edge(x, y, side) == 0 ? new Color32(130, 140, 150, 50) : new Color32(26, 32, 38, 26)),
        ("Outline", 12, 4, static (x, y, side) => Edge(x, y, side) < 2 && !IsCorner(x, y, side) ? Color32.White : new Color32(255, 255, 255, 0)),
        ("Shadow", 16, 7, Shadow),
        ("Cross", 14, 0, Cross),
        ("PumpkinHoles", 64, 0, PumpkinHoles),
    ];

    /// <summary>What the game's code calls some of them, where no such picture is shipped.</summary>
    private static readonly (string Name, string Picture)[] OtherNames =
    [
        ("Store/CoinIcon", "Icon/Coin"),
        ("Store/GemIcon", "Icon/Gem"),
        ("Store/Sun", "Icon/Star"),
        ("BadConnection", "Icon/NoSignal"),
        ("DotTranslucent", "Dot"),
    ];

    /// <summary>
    /// Whatever OrNull turns into null leads to a new atlas, which is stored for later reads. If
    /// Make throws, nothing is stored and the next read tries again.
    /// </summary>
    public static Atlas Atlas => _atlas.OrNull() ?? (_atlas = Make());

    private static Atlas Make()
    {
        var pictures = new List<(string, Texture2D, SpriteBorder)>();
        foreach (var (name, side, border, paint) in Pictures)
        {
            var picture = new Texture2D(side, side);
            for (var y = 0; y < side; y++)
            {
                for (var x = 0; x < side; x++)
                    picture.SetPixel(x, y, paint(x, y, side));
            }

            pictures.Add((name, picture, new SpriteBorder(border)));
        }

        pictures.AddRange(ThemeIcons.Draw());
        pictures.AddRange(Shipped());
        var atlas = Atlas.Pack("Theme", pictures);
        foreach (var (name, picture) in OtherNames)
        {
            // A shipped sprite that already bears the name wins. Otherwise the copy differs only
            // in its name and shares the picture's region, so it takes no more room in the
            // texture. The picture must be in the atlas by now, or the copy fails.
            if (!atlas.Has(name))
                atlas.Add(atlas.Find(picture)! with { Name = name });
        }

        // The halves are cut from the packed region: a dot 10 wide at X = 20 gives a left half
        // from 20 and a right half from 25, each 5 wide. An odd side in Pictures would no longer
        // split into whole pixels.
        var dot = atlas.Find("Dot")!.Pixels;
        atlas.Add(new AtlasSprite("DotLeft", new Rect(dot.X, dot.Y, dot.Width / 2, dot.Height)));
        atlas.Add(new AtlasSprite("DotRight", new Rect(dot.Center.X, dot.Y, dot.Width / 2, dot.Height)));
        return atlas;
    }

    /// <summary>The sprites that come with the game's content, so that everything in a window lies in one texture.</summary>
    private static IEnumerable<(string, Texture2D, SpriteBorder)> Shipped()
    {
        // Without the atlas, or if its texture isn't a Texture2D whose pixels can be read, the
        // sequence is empty and the theme consists of drawn pictures only.
        if (ResourceLibrary.Load<Atlas>("Atlases/Interface/Interface") is not { Texture: Texture2D texture } shipped)
            yield break;
        foreach (var sprite in shipped.Sprites)
        {
            var picture = new Texture2D(sprite.Width, sprite.Height);
            for (var y = 0; y < sprite.Height; y++)
            {
                // Pixels is the sprite's region in the shipped texture, so its corner is added to
                // reach the source pixel, while the copy starts at 0.
                for (var x = 0; x < sprite.Width; x++)
                    picture.SetPixel(x, y, texture.GetPixel((int)sprite.Pixels.X + x, (int)sprite.Pixels.Y + y));
            }

            yield return (sprite.Name, picture, sprite.Border);
        }
    }

    /// <summary>Where the player aims: white with a dark edge, so that it's seen on everything.</summary>
    private static Color32 Cross(int x, int y, int side)
    {
        // Distances are taken from the middle, which for side 14 is 6.5 and lies between two
        // pixels, so the arms are two pixels wide.
        var (dx, dy) = (Math.Abs(x - (side - 1) / 2f), Math.Abs(y - (side - 1) / 2f));
        var (across, along) = (Math.Min(dx, dy), Math.Max(dx, dy));
        // With side 14 the limit for along is 6: pixels up to 5.5 from the middle are white, and
        // the last one at 6.5 is left for the dark tip.
        if (across < 1 && along < side / 2 - 1)
            return Color32.White;
        return across < 2 ? new Color32(16, 18, 20, 220) : Color32.Clear;
    }

    /// <summary>Two eyes and a mouth to look through.</summary>
    private static Color32 PumpkinHoles(int x, int y, int side)
    {
        // Pixel centres are mapped to -1 to 1 in both directions, with v growing upwards.
        var (u, v) = ((x + 0.5f) / side * 2 - 1, (y + 0.5f) / side * 2 - 1);
        // A distance scaled so that 1 is the rim of a box. Taking the absolute value of u first
        // mirrors one eye to both sides.
        var eye = MathF.Max(MathF.Abs(MathF.Abs(u) - 0.48f) / 0.36f, MathF.Abs(v - 0.25f) / 0.4f);
        // The term with u squared lifts the mouth's ends by up to 0.06 at its rim, where u is
        // 0.72, so it smiles.
        var mouth = MathF.Max(MathF.Abs(u) / 0.72f, MathF.Abs(v + 0.55f - 0.12f * u * u) / 0.2f);
        // The nearer hole counts. Up to 0.75 the pixel is fully clear, from about 1.08 fully dark,
        // and between them the rim fades.
        var dark = Math.Clamp((MathF.Min(eye, mouth) - 0.75f) * 3, 0, 1);
        return new Color32(26, 14, 4, (byte)(dark * 240));
    }

    /// <summary>A slab of slate with a worked stone edge.</summary>
    private static Color32 Frame(int x, int y, int side)
    {
        var edge = Edge(x, y, side);
        if (IsCorner(x, y, side))
            return Color32.Clear;
        if (edge == 0)
            return Hex(0x14191E);
        // True on and above the diagonal from the upper left to the lower right corner, so the
        // light seems to come from the upper right.
        var lit = x + y >= side - 1;
        if (edge == 1)
            return lit ? Hex(0x93A1AC) : Hex(0x66737E);
        if (edge == 2)
            return lit ? Hex(0x74828E) : Hex(0x55616B);
        if (edge == 3)
            return Hex(0x232A31);
        return Hex(0x37424C);
    }

    /// <summary>A slab of the alternative design: flat, with a white border.</summary>
    private static Color32 Bordered(int x, int y, int side, Color32 fill) =>
        IsCorner(x, y, side) ? Color32.Clear : Edge(x, y, side) switch { 0 => Hex(0x14191E), 1 or 2 => Hex(0xF2F8FC), _ => fill };

    /// <summary>A hollow in a slab, for lists and inputs.</summary>
    private static Color32 Inset(int x, int y, int side)
    {
        if (IsCorner(x, y, side))
            return Color32.Clear;
        // The bottom line is the light one and the others are dark, the reverse of a raised block,
        // which makes the surface look sunken.
        if (Edge(x, y, side) == 0)
            return y == 0 ? Hex(0x55626D) : Hex(0x181D22);
        return y == side - 2 ? Hex(0x1D2328) : Hex(0x262E35);
    }

    /// <summary>A plank, its grain running along.</summary>
    private static Color32 Wood(int x, int y, int side)
    {
        if (IsCorner(x, y, side))
            return Color32.Clear;
        var edge = Edge(x, y, side);
        if (edge == 0)
            return Hex(0x2A1B10);
        // Tested before the sides, so the highlight runs from outline to outline. Its red, 0xC0 or
        // 192, is the wood's highest value: PaintedBlue multiplies it by 1.3 to 249, and anything
        // above 196 would overflow the byte.
        if (y == side - 2)
            return Hex(0xC08A52);
        if (y == 1)
            return Hex(0x6B4526);
        if (edge == 1)
            return Hex(0x9C6B3C);
        return y % 4 == 2 ? Hex(0x86592F) : y % 4 == 0 ? Hex(0x9A6A3B) : Hex(0x91623A);
    }

    /// <summary>The alternative design tints windows blue, which would make bare wood muddy.</summary>
    private static Color32 PaintedBlue(Color32 wood) => new((byte)(wood.B * 1.2f), (byte)(wood.G * 1.25f), (byte)(wood.R * 1.3f), wood.A);

    /// <summary>A block with a lip below, which a press takes away.</summary>
    private static Color32 Button(int x, int y, int side, int lip)
    {
        // The highest row of the block. For side 14 it is 13 with a lip of 3 and 11 with a lip of
        // 1, so a pressed button sinks by two pixels and leaves the rows above it clear.
        var top = side - 4 + lip;
        if (y > top || (y == top || y == 0) && (x == 0 || x == side - 1))
            return Color32.Clear;
        if (x == 0 || x == side - 1 || y == 0 || y == top)
            return new Color32(16, 20, 24);
        // Row 0 has already gone to the outline, so a lip of 3 shows two dark rows and a lip of 1
        // shows none.
        if (y < lip)
            return Gray(128);
        if (y == top - 1)
            return Gray(255);
        if (x == 1 || x == side - 2)
            return Gray(214);
        return y == lip ? Gray(188) : Gray(226);
    }

    private static Color32 Row(int x, int y, int side) =>
        IsCorner(x, y, side) ? Color32.Clear : Gray(y == 0 ? 150 : y == side - 1 ? 255 : x == 0 || x == side - 1 ? 205 : 226);

    private static Color32 Slot(int x, int y, int side)
    {
        // Light below and at the right, dark above and at the left, so the slot looks pressed in.
        if (Edge(x, y, side) == 0)
            return Gray(y == 0 || x == side - 1 ? 255 : 70);
        return Edge(x, y, side) == 1 ? Gray(150) : Gray(170);
    }

    private static Color32 SlotFrame(int x, int y, int side)
    {
        var edge = Edge(x, y, side);
        // Leaves a white line between two dark ones, at distances 0 to 2, around an open middle.
        if (IsCorner(x, y, side) || edge > 2)
            return new Color32(255, 255, 255, 0);
        return edge == 1 ? Color32.White : new Color32(20, 24, 28);
    }

    private static Color32 Dot(int x, int y, int side)
    {
        var (dx, dy) = (x + 0.5f - side / 2f, y + 0.5f - side / 2f);
        var away = MathF.Sqrt(dx * dx + dy * dy);
        if (away > side / 2f)
            return Color32.Clear;
        // For side 10 the dark ring lies between 3.8 and 5 from the centre, about one pixel wide.
        // The brighter spot is at the upper left.
        return away > side / 2f - 1.2f ? new Color32(20, 24, 28) : Gray(dy > 1.5f && dx < 0 ? 255 : 232);
    }

    /// <summary>
    /// Opacity climbs by 14 per pixel from 0 at the rim to 84 at the sixth. The border of 7 holds
    /// the whole climb, so stretching affects only the even middle.
    /// </summary>
    private static Color32 Shadow(int x, int y, int side) => new(0, 0, 0, (byte)(Math.Min(Edge(x, y, side), 6) * 14));

    /// <summary>Pixels to the nearest edge.</summary>
    private static int Edge(int x, int y, int side) => Math.Min(Math.Min(x, side - 1 - x), Math.Min(y, side - 1 - y));

    private static bool IsCorner(int x, int y, int side) => (x == 0 || x == side - 1) && (y == 0 || y == side - 1);

    private static Color32 Gray(int value) => new((byte)value, (byte)value, (byte)value);

    /// <summary>
    /// Takes 0xRRGGBB; each cast keeps the lowest eight bits, so 0x2F6FA6 becomes 47, 111, 166.
    /// </summary>
    private static Color32 Hex(int value) => new((byte)(value >> 16), (byte)(value >> 8), (byte)value);
}

/*
 * Paints axes from a table that pairs a picture name with colours, a head shape and optional
 * ornaments. Shapes are written for an upright axe, with x across the shaft and y along it, and
 * Held turns them into the slanted pose. Add registers a callback per table entry, and Axe builds
 * the picture in layers: shaft, bands, head, edge, crack, gem, outline. Ornaments left null are
 * skipped.
 */
using Voxmoor.Content.Drawing;
using static Voxmoor.Content.Drawing.Shapes;

namespace Voxmoor.Content.Items;

/// <summary>Axes: a shaft from the lower left to the upper right, the head round its upper end.</summary>
internal static class AxePictures
{
    /// <summary>
    /// Heads share one frame: the shaft lies around x 0, single blades reach towards negative x,
    /// and Axe shifts them all down by 4. A new head should overlap the shaft near y 27 to 34 or it
    /// will float free.
    /// </summary>
    private static readonly Shape Hatchet = Poly(4, 27, 4, 34, -3, 33.6f, -10, 38.6f, -12.6f, 34, -13, 28.5f, -12, 23, -9.6f, 19.5f, -3, 27);
    private static readonly Shape Bearded = Poly(2, 28, 2, 35, -4, 35, -9.4f, 37, -10, 28, -7.6f, 19.5f, -4.6f, 24, -3, 28);
    /// <summary>
    /// Symmetrical about x 0, so an edge colour shows on both blades.
    /// </summary>
    private static readonly Shape Twin = Poly(-2, 27.5f, -7, 22.5f, -9, 29.5f, -7, 36.5f, -2, 32.5f, 2, 32.5f, 7, 36.5f, 9, 29.5f, 7, 22.5f, 2, 27.5f);
    /// <summary>
    /// Cutting one disc out of another leaves a crescent; the box bridges the gap between it and
    /// the shaft.
    /// </summary>
    private static readonly Shape Moon = Disc(-2.5f, 29.5f, 7.6f).Without(Disc(3.4f, 29.5f, 6.2f)).Or(Box(-5, 27.9f, 7.4f, 3.2f));
    private static readonly Shape Hammer = Poly(-2, 27, -8.5f, 23.5f, -9.5f, 30, -8, 36, -2, 33, 7, 33.8f, 7, 26.2f);
    private static readonly Shape Spiked = Poly(-2, 27, -8, 22, -7, 27, -10.5f, 29.5f, -7, 32, -8, 37.5f, -2, 33, 2, 33, 8.5f, 30, 2, 27);
    private static readonly Shape Crystal = Poly(2, 27, 2, 33, -2, 34, -5, 38, -9.5f, 31.5f, -8.5f, 24, -3, 25);
    private static readonly Shape Scythe = Poly(3, 29, 3, 34.5f, -4, 36, -10, 31, -11.5f, 20, -8, 26, -3, 29);

    /// <summary>
    /// Static fields are set in the order they are written, and All reads these ramps and the head
    /// shapes while it is being built. They must stay above it, or the table would pick up values
    /// not yet set.
    /// </summary>
    private static readonly Ramp Moss = Ramp.Of(0x6E9A3C, 1.2f), Elder = Ramp.Of(0x7C5A8C, 1.1f), Earth = Ramp.Of(0x8E6A4A, 1.15f),
        Basalt = Ramp.Of(0x50505E, 1.25f);

    /// <param name="Edge">The colour of a ground edge.</param>
    /// <param name="Band">Rings round the shaft.</param>
    /// <param name="Crack">A bolt that runs through the head.</param>
    public sealed record Look(Ramp Head, Shape Form, Ramp Shaft, Rgba? Edge = null, Ramp? Band = null, Rgba? Gem = null, Rgba? Crack = null);

    /// <summary>Axes by the names of their pictures; the ones in hands are painted in the same colours.</summary>
    public static readonly Dictionary<string, Look> All = new()
    {
        ["DefaultWoodAxe"] = new(Stuff.Wood, Hatchet, Stuff.DarkWood, Edge: Stuff.Wood[6]),
        ["TimberCleaverWoodAxe"] = new(Ramp.Of(0xC89858, 1.2f), Bearded, Stuff.DarkWood, Edge: Stuff.Cream[5], Band: Stuff.Red),
        ["WoodlandSlayerWoodAxe"] = new(Moss, Twin, Stuff.Wood, Band: Stuff.Green, Gem: Stuff.Yellow[5]),
        ["ElderwoodCutterWoodAxe"] = new(Elder, Moon, Stuff.DarkWood, Edge: Stuff.Teal[6], Gem: Stuff.Teal[6]),
        ["DefaultStoneAxe"] = new(Stuff.Stone, Hatchet, Stuff.Wood, Edge: Stuff.Stone[6]),
        ["RockSplitterStoneAxe"] = new(Stuff.Stone, Hammer, Stuff.Leather, Band: Stuff.Orange),
        ["EarthshatterStoneAxe"] = new(Earth, Spiked, Stuff.DarkWood, Crack: Stuff.Orange[5]),
        ["ColossusBreakerStoneAxe"] = new(Basalt, Twin, Stuff.Steel, Gem: Stuff.Sky[6], Edge: Stuff.Sky[5]),
        ["DefaultIronAxe"] = new(Stuff.Iron, Hatchet, Stuff.Wood, Edge: Stuff.Iron[6]),
        ["IronbaneIronAxe"] = new(Stuff.Steel, Bearded, Stuff.Black, Edge: Stuff.White[6], Band: Stuff.Steel),
        ["SentinelsReaverIronAxe"] = new(Stuff.Iron, Moon, Stuff.Blue, Band: Stuff.Gold, Gem: Stuff.Blue[4]),
        ["TitansBaneIronAxe"] = new(Stuff.Iron, Spiked, Stuff.DarkWood, Band: Stuff.Red, Gem: Stuff.Red[4], Edge: Stuff.Red[5]),
        ["DefaultDiamondAxe"] = new(Stuff.Diamond, Hatchet, Stuff.Wood, Edge: Stuff.Diamond[6]),
        ["CrystalChopperDiamondAxe"] = new(Stuff.Diamond, Crystal, Stuff.Steel, Crack: Stuff.White[6]),
        ["RadiantReaverDiamondAxe"] = new(Ramp.Of(0x78E0E8, 1.2f), Scythe, Stuff.Gold, Edge: Stuff.Yellow[6], Gem: Stuff.Yellow[5]),
        ["EternitysEdgeDiamondAxe"] = new(Ramp.Of(0x5C74E8, 1.3f), Twin, Stuff.Violet, Edge: Stuff.Diamond[6], Gem: Stuff.Pink[5]),
        ["DefaultGoldAxe"] = new(Stuff.Gold, Hatchet, Stuff.Wood, Edge: Stuff.Gold[6]),
        ["GildedBladeGoldAxe"] = new(Stuff.Gold, Moon, Stuff.White, Band: Stuff.Gold, Edge: Stuff.White[6]),
        ["SovereignsReaverGoldAxe"] = new(Stuff.Gold, Bearded, Stuff.Red, Band: Stuff.Violet, Gem: Stuff.Violet[4]),
        ["SolsticeReaperGoldAxe"] = new(Stuff.Orange, Scythe, Stuff.DarkWood, Edge: Stuff.Yellow[6], Band: Stuff.Gold),
    };

    public static void Add(PictureBook book)
    {
        foreach ((string name, Look look) in All)
            book.Add(name, () => Axe(look));
    }

    private static Tile Axe(Look look)
    {
        // The shift applied to the head. Crack and gem add the same value, so they stay in place
        // on it: the gem, written at y 30, lands at 26.
        const float low = -4;
        // Kept upright on purpose: the edge below measures distances in this frame and only then
        // applies Held.
        Shape form = look.Form.Moved(0, low);
        Tile tile = Tile.Sprite().Form(look.Shaft, Box(-1.45f, 0, 2.9f, 34, 0.5f).Held(), 1, 1.5f);
        if (look.Band is { } band)
        {
            // Bands are given in shaft positions and do not take the head's shift. They are
            // painted before the head, which covers whatever part of them it overlaps.
            foreach (float y in new[] { 3f, 10f, 20f })
                tile.Form(band, Box(-1.5f, y, 3, 2.6f).Held(), 1, 1.4f, apart: false);
        }

        // A groove parallel to the shaft, in the strip 3.4 to 4.8 out on the negative side.
        tile.Form(look.Head, form.Held(), 2.6f, 2.2f, grain: (x, y) => Across(x, y) is > -4.8f and < -3.4f ? -0.8f : 0);
        // Shapes are distances, negative inside. The inner maximum keeps a rim up to 1.2 deep
        // within the head, and the last term drops whatever is closer than 4.5 to the shaft. At x
        // -8, a distance of -0.5 gives max(-0.5, -0.7) = -0.5, so it is painted; a distance of -3
        // gives 1.8 and is not. Using the absolute x lets double-headed axes have two edges.
        if (look.Edge is { } ground)
            tile.Flat(ground, ((Shape)((x, y) => MathF.Max(MathF.Max(form(x, y), -form(x, y) - 1.2f), MathF.Abs(x) < 4.5f ? 1 : -1))).Held());
        // Three rods joined end to end make the zigzag. Its position is fixed and does not follow
        // the chosen head's outline.
        if (look.Crack is { } bolt)
            tile.Flat(bolt, Rod(-8, 31, -5, 29, 0.5f).Or(Rod(-5, 29, -3.5f, 31.5f, 0.5f), Rod(-3.5f, 31.5f, 0, 29.5f, 0.5f)).Moved(0, low).Held());
        if (look.Gem is { } stone)
        {
            // The wider ink disc leaves a dark setting 0.8 wide around the stone.
            tile.Flat(Forms.Ink(stone), Disc(0, 30 + low, 2.3f).Held()).Flat(stone, Disc(0, 30 + low, 1.5f).Held());
            tile.Flat(stone.Mix(Rgba.Grey(255), 0.6f), Disc(-0.6f, 30.7f + low, 0.6f).Held());
        }
        return tile.Outlined();
    }
}

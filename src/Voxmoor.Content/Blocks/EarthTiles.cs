/*
 * Paints dirt, sand, grass, snow, podzol and mycelium, tops as well as sides. Most tops start as
 * noise that Paint turns into ramp tones, then get small stamps scattered by a seeded Dice. Sides
 * come from Overgrown, which hangs a finished top over the dirt, so Add fetches both from the
 * book. Alpha carries meaning here: Keep marks opaque texels so that a block's tint passes them
 * by, and later steps have to preserve or reset that mark.
 */
using Voxmoor.Content.Drawing;
using static Voxmoor.Content.Blocks.StoneTiles;

namespace Voxmoor.Content.Blocks;

/// <summary>Soils, sand and what grows over them.</summary>
public static class EarthTiles
{
    public static readonly Ramp Dirt = Ramp.Of(0x906947, 0.8f);
    private static readonly Ramp Sand = Ramp.Of(0xE0CE9A, 0.62f);
    private static readonly Ramp RedSand = Ramp.Of(0xBE6A34, 0.7f);
    private static readonly Ramp Needles = Ramp.Of(0x7A5230, 1f);
    private static readonly Ramp Mycelium = Ramp.Of(0x857580, 0.9f);
    private static readonly Ramp Snow = Ramp.Of(0xE9F1F5, 0.45f);

    /// <summary>Code tints grass by the climate, so it is drawn in greys.</summary>
    public static readonly Ramp Grass = Ramp.Grey(188, 17);

    public static void Add(PictureBook book)
    {
        // Dirt is marked here, before grass_side uses it, so the soil of that tile keeps its brown
        // while the unmarked grey grass above takes the tint.
        book.Add("dirt", () => Keep(Soil(Dirt, 41)));
        book.Add("coarse_dirt", () => Keep(Coarse(book["dirt"])));
        book.Add("sand", () => Dunes(Sand, 51));
        book.Add("red_sand", () => Dunes(RedSand, 57));
        book.Add("grass_top", () => Meadow(Grass, 61));
        book.Add("grass_side", () => Overgrown(book["dirt"], book["grass_top"], Grass, 71));
        book.Add("snow", () => Drifts(Snow));
        book.Add("snow_grass_side", () => Keep(Overgrown(book["dirt"], book["snow"], Snow, 73)));
        book.Add("podzol_top", () => Litter(book["dirt"]));
        book.Add("podzol_side", () => Keep(Overgrown(book["dirt"], book["podzol_top"], Needles, 75)));
        book.Add("mycelium_top", () => Threads());
        book.Add("mycelium_side", () => Keep(Overgrown(book["dirt"], book["mycelium_top"], Mycelium, 77)));
    }

    /// <summary>Marks a tile as keeping its own colours on blocks that are tinted.</summary>
    public static Tile Keep(Tile tile) => tile.Map(c => c.A == 255 ? c.WithAlpha(Untinted) : c);

    /// <summary>The alpha of texels that no tint touches. Every other texel of a tinted block takes the tint.</summary>
    public const byte Untinted = 252;

    private static Tile Soil(Ramp ramp, int seed)
    {
        Field tones = Field.Noise(seed, 7, 7).Plus(Field.Noise(seed + 1, 13, 13), 0.9f).Even().Map(v => 3 + v * 1.15f).Steps(2);
        Tile tile = Paint(tones, ramp);
        // One Dice serves both the places and the shapes. Adding a shape or another roll therefore
        // changes the scatter that follows, not just one stamp.
        var dice = new Dice(seed);
        foreach ((int x, int y) in Spread(dice, 4, 4, 4))
            tile.Stamp(x, y, ramp, dice.Of("55\n43\n11", "5\n1", "11\n.1", "554\n443\n111", "1", "11"));
        return tile;
    }

    private static Tile Coarse(Tile dirt)
    {
        Ramp pebble = Ramp.Of(0xA08C78, 0.9f);
        var dice = new Dice(4);
        foreach ((int x, int y) in Spread(dice, 4, 4, 3))
            dirt.Stamp(x, y, pebble, dice.Of(".54.\n5443\n3320\n.00.", "54\n43\n00", "554\n4432\n.000", "54\n32\n00"));
        return dirt;
    }

    /// <summary>Wind ripples: short soft waves, one light and one dark line each.</summary>
    private static Tile Dunes(Ramp ramp, int seed)
    {
        Field bend = Field.Noise(seed, 2, 4), soft = Field.Noise(seed + 1, 5, 8), grain = Field.Noise(seed + 2, 16, 16);
        return Paint(Field.Of((x, y) =>
        {
            // A wave spans eight rows, so four fit the tile and meet at its edge. Without noise,
            // row 2 is a crest with tone 3.55 and row 6 a trough with 2.45.
            float wave = MathF.Sin((y + bend[x, y] * 3.2f) * MathF.PI / 4);
            return 3 + wave * (0.55f + soft[x, y] * 0.7f) + grain[x, y] * 0.75f;
        }).Steps(1), ramp);
    }

    /// <summary>Blades seen from above: every tuft is two or three strokes, light on the left.</summary>
    public static Tile Meadow(Ramp ramp, int seed)
    {
        Tile tile = Paint(Field.Noise(seed, 6, 6).Plus(Field.Noise(seed + 1, 12, 12), 0.5f).Even().Map(v => 2.6f + v).Steps(2), ramp);
        var dice = new Dice(seed);
        // The Dice runs on between the rounds, so the second lays different tufts over the first.
        for (int round = 0; round < 2; round++)
        {
            foreach ((int x, int y) in Spread(dice, 7, 7, 4))
                tile.Stamp(x, y, ramp, dice.Of("5\n4\n1", "4.5\n434\n.1", ".5\n54\n41", "5.\n45\n.1", "1\n0", "4\n3\n1", "11\n.0"));
        }

        return tile;
    }

    /// <summary>A cover that hangs over the upper edge in tongues and throws a shadow on the soil.</summary>
    public static Tile Overgrown(Tile soil, Tile cover, Ramp ramp, int seed)
    {
        var depth = new int[Tile.Size];
        var dice = new Dice(seed);
        // The loop head has no step: the inner loop moves x on as it fills the columns of a
        // tongue, and cuts the last one off at the edge.
        for (int x = 0; x < Tile.Size;)
        {
            int wide = dice.Int(2, 3), deep = dice.Int(6, 11);
            // Neighbouring tongues must differ by two rows or more, or the hem would look flat.
            // After a depth of 9, a roll of 10 becomes 7; after 8, a roll of 8 becomes 11.
            if (x > 0 && Math.Abs(deep - depth[x - 1]) < 2)
                deep = depth[x - 1] > 8 ? deep - 3 : deep + 3;
            for (int i = 0; i < wide && x < Tile.Size; i++)
                depth[x++] = deep;
        }
        return soil.Each((x, y, c) =>
        {
            // Column 0 takes column 31 as its left neighbour, so the light on the tongues carries
            // on from one block to the next.
            int d = depth[x], left = depth[(x + 31) % 32];
            if (y > d + 2)
                return c;
            // Two rows of soil below the hem are shaded, the nearer one more strongly. The soil's
            // alpha is put back afterwards, since losing the mark would let the tint colour the
            // shadow.
            if (y > d)
                return c.Times(y == d + 1 ? 0.66f : 0.84f) with { A = c.A };
            if (y == d)
                return ramp[1];
            // Below the end of the tongue to the left this column's side lies open, so it catches
            // the light.
            if (y > left && y > 4)
                return ramp[5];
            return y < 2 ? cover[x, y] : ramp[4].Mix(cover[x, y], 0.55f).Times(1 - 0.022f * (y - 2));
        });
    }

    private static Tile Drifts(Ramp ramp)
    {
        Tile tile = Paint(Field.Noise(81, 4, 5).Plus(Field.Noise(82, 8, 8), 0.6f).Map(v => 3.4f + v * 0.9f).Steps(3), ramp);
        var dice = new Dice(8);
        foreach ((int x, int y) in Spread(dice, 3, 3, 5))
            tile.Stamp(x, y, ramp, dice.Of("6", "66", "1.\n.6", "22"));
        return tile;
    }

    private static Tile Litter(Tile dirt)
    {
        // The dirt arrives with the alpha of untinted texels; full alpha makes the litter an
        // ordinary opaque picture again.
        Tile tile = dirt.Each((x, y, c) => c.Mix(Needles[2], 0.6f).WithAlpha(255));
        var dice = new Dice(91);
        Ramp warm = Ramp.Of(0x9A6A30, 1f);
        for (int round = 0; round < 2; round++)
        {
            foreach ((int x, int y) in Spread(dice, 6, 6, 4))
                tile.Stamp(x, y, dice.Chance(0.4f) ? warm : Needles, dice.Of("5..\n.4.\n..3", "..5\n.4.\n3..", "544", "4\n3\n1", ".55\n44.\n1..", "11"));
        }

        return tile;
    }

    private static Tile Threads()
    {
        Tile tile = Paint(Field.Noise(95, 6, 6).Plus(Field.Noise(96, 12, 12), 0.7f).Even().Map(v => 2.6f + v * 1.1f).Steps(2), Mycelium);
        var dice = new Dice(97);
        foreach ((int x, int y) in Spread(dice, 5, 5, 4))
            tile.Stamp(x, y, Mycelium, dice.Of("65\n54\n11", "6\n1", ".5.\n565\n.1.", "5\n5\n1", "11"));
        return tile;
    }
}

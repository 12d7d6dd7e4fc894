/*
 * Draws the 32 by 32 pictures of ores and mineral blocks. Add gives the book a name and a lambda
 * for each picture, so drawing waits until the book runs the lambda. Ores go through Vein, which
 * stamps small text pictures on the rock stored as "Stone"; the solid blocks go through Ingots,
 * Facets, Pressed or Lamp, which turn geometry and noise into steps of a Ramp. Seeds are fixed
 * numbers, so a picture depends on its ramp, its seed and its text art.
 */
using Voxmoor.Content.Drawing;
using static Voxmoor.Content.Blocks.StoneTiles;

namespace Voxmoor.Content.Blocks;

/// <summary>What miners look for: ores in the rock, and the blocks they are melted or pressed into.</summary>
public static class MineralTiles
{
    public static readonly Ramp Gold = Ramp.Of(0xF0C23C, 1.1f);
    public static readonly Ramp Iron = Ramp.Of(0xD3CFC9, 0.8f);
    private static readonly Ramp RawIron = Ramp.Of(0xCFA285, 1.1f);
    private static readonly Ramp Coal = Ramp.Of(0x38373B, 0.9f, 0);
    public static readonly Ramp Diamond = Ramp.Of(0x62D4D4, 1.1f);
    private static readonly Ramp Emerald = Ramp.Of(0x2EBE5E, 1.2f);
    private static readonly Ramp Lapis = Ramp.Of(0x2C55BE, 1.1f);
    public static readonly Ramp Redstone = Ramp.Of(0xC42420, 1.1f);
    private static readonly Ramp Lit = Ramp.Of(0xF2523A, 1.1f);

    /// <summary>
    /// In these text pictures a digit picks a step of the ramp given to Stamp, and a dot leaves the
    /// pixel as it was. Vein relies on the dots: it stamps on an empty tile and takes a pixel with
    /// alpha for ore.
    /// </summary>
    private const string Lump = """
        ..000..
        .05441.
        0544331
        0443321
        .132210
        ..0110.
        """;

    private const string Chunk = """
        ..0000..
        .0554430
        05544320
        0443221.
        .022110.
        """;

    private const string Chip = """
        ..0..
        .060.
        06530
        .030.
        ..0..
        """;

    private const string Nugget = """
        .000.
        05540
        04430
        .0210
        """;

    private const string Crystal = """
        ...0...
        ..060..
        .06540.
        0655430
        0554320
        .04320.
        ..020..
        """;

    private const string Gem = """
        .0000.
        066540
        065430
        055430
        054320
        .0000.
        """;

    private const string Dots = """
        .55..
        5430.
        .30.5
        ..543
        ...3.
        """;

    private const string Drop = """
        .55.
        5643
        5432
        .32.
        """;

    public static void Add(PictureBook book)
    {
        // The rock is looked up inside the lambda, so "Stone" has to be available when the ore is
        // drawn, not when it is registered. At least one lump is needed, since Vein divides by
        // their number.
        void Ore(string name, Ramp ramp, params string[] lumps) => book.Add(name, () => Vein(book["Stone"], ramp, lumps));
        Ore("coal_ore", Coal, Lump, Nugget, Chunk);
        Ore("iron_ore", RawIron, Chunk, Nugget, Lump);
        Ore("gold_ore", Gold, Nugget, Drop);
        // Naming Crystal twice sets the mix: over the eight places of Vein the cycle gives five
        // crystals and three chips.
        Ore("diamond_ore", Diamond, Crystal, Chip, Crystal);
        Ore("emerald_ore", Emerald, Gem, Chip, Gem);
        Ore("lapiz_lazuli_ore", Lapis, Dots, Drop);
        Ore("redstone_ore", Redstone, Drop, Dots);
        // The lumps come in the same order as for redstone_ore, so both pictures have their ore in
        // the same spots; change the two together. Only the rock is tinted, because Glow runs
        // before Vein.
        book.Add("redstone_ore_glowing", () => Vein(Glow(book["Stone"], Lit[3]), Lit, [Drop, Dots]));
        book.Add("iron_block", () => Ingots(Iron, 1));
        book.Add("gold_block", () => Ingots(Gold, 2));
        book.Add("diamond_block", () => Facets(Diamond));
        book.Add("emerald_block", () => Facets(Emerald));
        book.Add("lapiz_lazuli_block", () => Pressed(Lapis, 5));
        book.Add("CoalBlock", () => Pressed(Coal, 6));
        book.Add("redstone", () => Pressed(Redstone, 7));
        book.Add("redstone_lamp_off", () => Lamp(Ramp.Of(0x7A4A2C, 1f), Ramp.Of(0x4A2E22, 0.9f)));
        book.Add("redstone_lamp_on", () => Lamp(Ramp.Of(0xF4C36A, 1f), Ramp.Of(0xA8642C, 1f)));
    }

    /// <summary>Lumps at steady distances, each in a shallow bed of darker rock.</summary>
    private static Tile Vein(Tile rock, Ramp ramp, string[] lumps)
    {
        (int X, int Y)[] places = [(2, 3), (14, 2), (24, 7), (6, 13), (17, 13), (27, 18), (2, 23), (13, 22)];
        // Ore is gathered on its own empty tile first, so that the pass below can tell ore from
        // rock by alpha alone.
        var ore = new Tile();
        // Lumps are dealt out in turn: with three, place 5 at (27, 18) gets the third. A Chunk
        // there covers columns 27 to 34, so Stamp has to cope with columns past 31.
        for (int i = 0; i < places.Length; i++)
            ore.Stamp(places[i].X, places[i].Y, ramp, lumps[i % lumps.Length]);
        Tile bed = rock.Copy();
        // Rock below or right of ore is darkened to 0.78, rock above or left of it to 0.88; the
        // first test wins where both hold. Neighbours are read from -1 to 32, so the indexer must
        // accept coordinates just outside the picture.
        return rock.Each((x, y, c) => ore[x, y].A != 0 ? ore[x, y]
            : ore[x, y - 1].A != 0 || ore[x - 1, y].A != 0 ? bed[x, y].Times(0.78f)
            : ore[x, y + 1].A != 0 || ore[x + 1, y].A != 0 ? bed[x, y].Times(0.88f) : c);
    }

    private static Tile Glow(Tile rock, Rgba light) => rock.Map(c => c.Mix(light, 0.18f));

    /// <summary>A polished plate in a raised frame, with a slanting gleam.</summary>
    private static Tile Ingots(Ramp ramp, int seed)
    {
        Field soft = Field.Noise(seed * 5, 3, 9);
        var tile = new Tile().Each((x, y, _) =>
        {
            // x + y runs from 0 to 62, so the remainder repeats the gleam: one broad and one
            // narrow stripe at sums 6 to 9 and 12 to 13, then again at 38 to 41 and 44 to 45.
            int slant = (x + y) % 32;
            float gleam = slant is >= 6 and < 10 or >= 12 and < 14 ? 1.2f : 0;
            return ramp[3.2f + gleam + soft[x, y] * 0.5f];
        });
        // The result is dropped, so this counts on Bevel changing the tile it is given. It comes
        // before the two frames, which must lie on top.
        MasonryTiles.Bevel(tile, ramp, 6, 0);
        // Light on top and left, dark on bottom and right makes the outer frame stand out. At
        // corners (30, 1) and (1, 30) the light step is written last and stays.
        for (int i = 1; i < 31; i++)
        {
            tile[i, 1] = tile[1, i] = ramp[4];
            tile[i, 30] = tile[30, i] = ramp[2];
        }
        // Steps are swapped against the outer frame, dark on top and left, so the plate inside
        // looks sunk.
        for (int i = 3; i < 29; i++)
        {
            tile[i, 3] = tile[3, i] = ramp[1];
            tile[i, 28] = tile[28, i] = ramp[5];
        }
        return tile;
    }

    /// <summary>One great cut stone: four slanting planes round a table.</summary>
    private static Tile Facets(Ramp ramp)
    {
        var tile = new Tile().Each((x, y, _) =>
        {
            int left = x, right = 31 - x, top = y, bottom = 31 - y;
            // Distance to the nearest side, 0 at the border and 15 in the middle; below 7 a pixel
            // belongs to a slanting plane, otherwise to the table.
            int edge = Math.Min(Math.Min(left, right), Math.Min(top, bottom));
            if (edge < 7)
            {
                // On a diagonal two distances are equal and the earlier test wins: top, then left,
                // then right. The tones 5 to 1 leave room for the shift on the next line, which
                // reaches 0 at the bottom border and 6 at the inner end of the top plane.
                int tone = edge == top ? 5 : edge == left ? 4 : edge == right ? 2 : 1;
                return ramp[edge == 0 ? tone - 1 : edge == 6 ? tone + 1 : tone];
            }
            // On the table x - y goes from -17 to 17; adding 32 keeps the value positive, as %
            // would give negative remainders otherwise.
            int slant = x - y + 32;
            return ramp[slant % 16 is >= 5 and < 8 ? 5 : slant % 16 == 10 ? 5 : 3];
        });
        // Drawn after the planes to cover their seams with clean diagonals, brightest at the upper
        // left and darkest at the lower right.
        for (int i = 1; i < 7; i++)
        {
            tile[i, i] = ramp[6];
            tile[31 - i, 31 - i] = ramp[0];
            tile[31 - i, i] = tile[i, 31 - i] = ramp[3];
        }
        return tile;
    }

    /// <summary>Grains pressed into a solid mass.</summary>
    private static Tile Pressed(Ramp ramp, int seed)
    {
        Pieces grains = Pieces.Stones(seed * 13, 4, 4, 0.6f, 0.6f, 1.1f);
        return MasonryTiles.Bevel(Lay(grains, ramp, 1f, seed * 3, 1), ramp, 5, 0);
    }

    /// <summary>A round glass in a metal cross.</summary>
    private static Tile Lamp(Ramp glass, Ramp frame)
    {
        var tile = new Tile().Each((x, y, _) =>
        {
            // 15.5 is the middle of pixels 0 to 31, so the circle is symmetrical.
            float dx = x - 15.5f, dy = y - 15.5f, d = MathF.Sqrt(dx * dx + dy * dy);
            float facet = (Math.Abs((int)(x - y)) % 8 == 0 || (x + y + 1) % 8 == 0) ? -1 : 0;
            // The ring between 13 and 14.5 is dark at the upper left and light at the lower right,
            // which sinks the glass into the frame. Glass dims outwards and to the lower right: at
            // (24, 24), on a facet line, 5.5 - 2.40 - 0.85 - 1 gives about step 1.25.
            return d > 14.5f ? frame[3] : d > 13 ? frame[dx + dy < 0 ? 1 : 5] : glass[5.5f - d * 0.2f - (dx + dy) * 0.05f + facet];
        });
        return MasonryTiles.Bevel(tile, frame, 5, 1);
    }
}

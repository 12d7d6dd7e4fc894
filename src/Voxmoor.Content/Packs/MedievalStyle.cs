/*
 * Gives a PictureBook its hand-made look by replacing drawings under their names. Pack runs Apply
 * on a book of its own, then reads the tiles from it and recolours them. Apply hands over
 * callbacks, some written in place and some being the methods below, which share the ramps.
 * Randomness starts from fixed numbers or from the seed of the wood or tree.
 */
using Voxmoor.Content.Blocks;
using Voxmoor.Content.Drawing;
using static Voxmoor.Content.Blocks.StoneTiles;

namespace Voxmoor.Content.Packs;

/// <summary>Made by hand and weathered: slate, rubble walls, herringbone brick, studded boards, leaded glass and long grass.</summary>
internal static class MedievalStyle
{
    private static readonly Ramp Slate = Ramp.Of(0x7C7A76, 1.15f);
    private static readonly Ramp Iron = Ramp.Of(0x4A4A50, 1.2f);
    private static readonly Ramp Loam = Ramp.Of(0x765638, 1f);
    /// <summary>
    /// Greys, since grass is grey art that gets its colour later.
    /// </summary>
    private static readonly Ramp Sward = Ramp.Grey(160, 22);

    public static void Apply(PictureBook book)
    {
        book.Replace("Stone", () => Lay(Pieces.Stones(31, 2, 6, 0.7f, 0.8f, 3), Slate, 0.9f, 32, 1));
        book.Replace("cobble", () => Rubble(Pieces.Stones(33, 3, 3, 2.4f, 0.7f, 1.2f)));
        book.Replace("stone_brick", () => Lay(Pieces.Rows(8, 16, [0, 6, 13, 4], 1), Slate, 1.4f, 35, 0));
        book.Replace("brick", Herringbone);
        book.Replace("dirt", StonySoil);
        book.Replace("sand", () => Lay(Pieces.Stones(37, 4, 4, 0.8f, 0.7f), Ramp.Of(0xD2BC88, 0.6f), 0.6f, 38, 1));
        book.Replace("grass_top", LongGrass);
        book.Replace("glass", LeadedGlass);
        // Each column starts from 9 pixels and adds its own random bit. Columns 1, 6, 11 and so on
        // hang 6 deeper, like single long blades.
        Styles.Turf(book, x => 9 + (int)(Dice.At(39, x, 0) * 5) + (x % 5 == 1 ? 6 : 0));
        Styles.Planks(book, StuddedBoards);
        Styles.Bark(book, wood => Lay(Pieces.Stones(wood.Seed, 5, 2, 1.6f, 0.8f, 0.3f), wood.Bark, 1, wood.Seed, 0));
        Styles.Leaves(book, Ivy);
    }

    private static Tile Rubble(Pieces stones)
    {
        // Lay colours the stones, then the joints (piece 0) are painted over as mortar. A joint
        // pixel right below a stone gets tone 0 as its shadow, the others tone 3. In row 0 this
        // asks for row -1, so Pieces must answer beyond the edge.
        Ramp mortar = Ramp.Of(0xA89C84, 0.7f);
        return Lay(stones, Slate, 1.5f, 34, 0).Each((x, y, c) => stones[x, y] != 0 ? c : mortar[stones[x, y - 1] != 0 ? 0 : 3]);
    }

    private static Tile Herringbone()
    {
        Pieces bricks = Pieces.Of(8, (x, y) =>
        {
            // The right half mirrors the left, so the slanted courses meet in the middle: x = 15
            // and x = 16 both add 15. The remainder by 32 lets them run on from the bottom edge to
            // the top.
            int along = (y + (x < 16 ? x : 31 - x)) % 32;
            // Zero is a joint; bricks are 1 to 4 on the left and 5 to 8 on the right, which is the
            // 8 given to Pieces.Of. At x = 20, y = 10, along is 21 and the brick is 1 + 2 + 4 = 7.
            return x % 16 == 15 || along % 8 == 7 ? 0 : 1 + along / 8 + x / 16 * 4;
        });
        Ramp mortar = Ramp.Of(0xB0A597, 0.7f);
        return Lay(bricks, Ramp.Of(0xA4553A, 0.9f), 1.3f, 36, 0).Each((x, y, c) => bricks[x, y] != 0 ? c : mortar[2]);
    }

    private static Tile StonySoil()
    {
        Tile soil = Rock(Loam, 41, 1.3f);
        var dice = new Dice(42);
        // Places and shapes come from the same dice, so one more draw changes the stones that
        // follow.
        foreach ((int x, int y) in Spread(dice, 2, 3, 7))
            soil.Stamp(x, y, Slate, dice.Of(".554.\n54432\n.100.", "54\n32\n00", ".55\n543\n00."));
        return EarthTiles.Keep(soil);
    }

    /// <summary>Combed by the wind.</summary>
    private static Tile LongGrass()
    {
        Tile tile = Paint(Field.Noise(43, 6, 6).Even().Map(v => 2 + v).Steps(), Sward);
        var dice = new Dice(44);
        // The second round goes on with the same dice, so its tufts fall elsewhere and overlap the
        // first.
        for (int round = 0; round < 2; round++)
        {
            foreach ((int x, int y) in Spread(dice, 6, 5, 5))
                tile.Stamp(x, y, Sward, dice.Of("...5\n..54\n.54\n.41\n31\n1", "..6\n.5\n.4\n41\n30", "5..5\n4.41\n341\n.1"));
        }

        return tile;
    }

    /// <summary>
    /// Lead runs round the edge and along both diagonals, lighter above the middle. Panes have
    /// alpha 0 except for short glints, such as x = 6, y = 5.
    /// </summary>
    private static Tile LeadedGlass() => new Tile().Each((x, y, _) =>
        x is 0 or 31 || y is 0 or 31 || (x + y) % 16 == 15 || (x - y + 32) % 16 == 0 ? Iron[x + y < 31 ? 4 : 2]
        : Rgba.Hex(0xD8ECE0).WithAlpha(x % 16 is 6 or 7 && (x + y) % 16 == 11 ? 255 : 0));

    /// <summary>Upright boards, held by a strap of iron.</summary>
    private static Tile StuddedBoards(WoodTiles.Wood wood)
    {
        Field grain = Field.Noise(wood.Seed, 16, 3).Plus(Field.Noise(wood.Seed + 9, 32, 5), 0.7f);
        // Boards are 8 pixels wide: x / 8 picks one tone for a whole board, column 7 is the dark
        // gap and column 0 the lit edge.
        Tile boards = Styles.Toned(wood.Plank, (x, y) => x % 8 == 7 ? -1 : 2.4f + Dice.At(wood.Seed, x / 8, 0) + grain[x, y] * 1.3f + (x % 8 == 0 ? 1 : 0));
        boards.Rect(0, 22, 32, 1, Iron[4]).Rect(0, 23, 32, 3, Iron[2]).Rect(0, 26, 32, 1, wood.Plank[0]);
        // Studs come after the strap, or it would cover the row that sits on it.
        for (int x = 2; x < 32; x += 8)
            boards.Stamp(x, 23, Iron, "65\n40").Stamp(x, 6, Iron, "53\n20");
        return boards;
    }

    private static Tile Ivy(Ramp ramp, int seed)
    {
        Tile tile = new Tile().Fill(Styles.Gap(ramp));
        var dice = new Dice(seed);
        // Layers go from dark to light (shifts -3, -2, -1), so that the leaves on top look
        // nearest. What no leaf covers stays a gap.
        for (int layer = 0; layer < 3; layer++)
        {
            foreach ((int x, int y) in Spread(dice, 4, 4, 4))
                tile.Stamp(x + layer * 3, y + layer * 2, ramp.Shift(layer - 3), ".55.44.\n5545432\n5445321\n.44521.\n..431..\n...1...");
        }

        return tile;
    }
}

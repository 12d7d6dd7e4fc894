/*
 * Registers six pictures for each of three monster heads, handed to the PictureBook as painter
 * functions under names such as zombie_head_left. The public Add calls the private one once per
 * head, and its local function Skin paints the ground of a side from noise, with a fringe where
 * the head has hair. The front then gets the face stamped on it and both flanks go through Ear,
 * while the back is bare Skin. The skin ramp doubles as the switch that tells the heads apart,
 * both for roughness and for ears.
 */
using Voxmoor.Content.Drawing;

namespace Voxmoor.Content.Blocks;

/// <summary>Heads of monsters as blocks: one skin all round, a face in front, hair or seams above.</summary>
public static class HeadTiles
{
    private static readonly Ramp Rotten = Ramp.Of(0x6C9454, 0.9f);
    private static readonly Ramp Bone = Ramp.Of(0xCFCBBE, 0.75f);
    private static readonly Ramp Toadstool = Ramp.Of(0xB8482E, 1f);
    private static readonly Ramp Dark = Ramp.Of(0x23261E, 0.8f);
    private static readonly Ramp Hair = Ramp.Of(0x3E5236, 0.8f);

    /// <summary>
    /// Digits pick shades of the Dark ramp, letters pick shades of the skin ramp moved two steps
    /// down. The map is 28 wide and 12 high, so at (2, 11) it fills columns 2 to 29 and rows 11 to
    /// 22.
    /// </summary>
    private const string ZombieFace = """
        ..aaaaaa............aaaaaa..
        .aa0000aa..........aa0000aa.
        .a002200a..........a002200a.
        .a002200a..........a002200a.
        .aa0000aa....aa....aa0000aa.
        ..aaaaaa....abba....aaaaaa..
        ............abba............
        .............aa.............
        .....aaaaaaaaaaaaaaaaaa.....
        ....aa1551111551111551aa....
        .....a1111111111111111a.....
        ......aaaaaaaaaaaaaaaa......
        """;

    private const string SkeletonFace = """
        ..000000............000000..
        .00000000..........00000000.
        .00000000..........00000000.
        .00000000....00....00000000.
        .00000000...0000...00000000.
        ..000000....0..0....000000..
        ............................
        ............................
        ....00000000000000000000....
        ....0gg0gg0gg0gg0gg0gg0.....
        ....0gg0gg0gg0gg0gg0gg0.....
        .....000000000000000000.....
        """;

    private const string CreeperFace = """
        .0000..................0000.
        .000000..............000000.
        ..0000000..........0000000..
        ...0011000........0001100...
        ....000000........000000....
        .......00..........00.......
        ............................
        .....00....00..00....00.....
        .....000..00000000..000.....
        ......0000001111000000......
        .......00011..110000........
        .........000..000...........
        """;

    public static void Add(PictureBook book)
    {
        // Skin uses seed and seed + 1, so heads lie two apart and sides ten: 341 takes 341 and
        // 342, then 351 and 352 for the next side.
        Add(book, "zombie", Rotten, 341, ZombieFace, Hair);
        Add(book, "skeleton", Bone, 343, SkeletonFace, null);
        Add(book, "creeper", Toadstool, 345, CreeperFace, null);
    }

    private static void Add(PictureBook book, string mob, Ramp skin, int seed, string face, Ramp? hair)
    {
        Tile Skin(int side)
        {
            float rough = skin == Toadstool ? 1.5f : 0.9f;
            Tile tile = StoneTiles.Paint(Field.Noise(seed + side * 10, 7, 7)
                .Plus(Field.Noise(seed + side * 10 + 1, 11, 11), 0.7f)
                .Map(v => 3.1f + v * rough)
                .Steps(2),
                skin);
            if (hair == null || side == 5)
                return tile;
            // Three columns share one roll, so the hair hangs in strands: a roll of 0.5 gives 5 +
            // 2 = 7 rows.
            return tile.Each((x, y, c) => y < 5 + (int)(Dice.At(seed, x / 3, side) * 5) ? hair[3 + Dice.At(seed, x / 2, y / 3) * 2 - 1] : c);
        }
        book.Add(mob + "_head_face", () => Skin(0).Stamp(2, 11, Dark, face, skin.Shift(-2)));
        book.Add(mob + "_head_left", () => Ear(Skin(1), skin));
        book.Add(mob + "_head_right", () => Ear(Skin(2), skin));
        book.Add(mob + "_head_back", () => Skin(3));
        // A head with hair never uses Skin(4); its top is hair throughout, in cells 2 wide and 4
        // high.
        book.Add(mob + "_head_top", () => hair == null ? Skin(4) : new Tile().Each((x, y, _) => hair[3 + Dice.At(seed, x / 2, y / 4) * 2.4f - 1.2f]));
        book.Add(mob + "_head_bottom", () => Skin(5).Map(c => c.Times(0.8f)));
    }

    /// <summary>
    /// The Toadstool skin gets no ear, Bone a small hole and a dark line along row 26, and the
    /// remaining skin a full ear.
    /// </summary>
    private static Tile Ear(Tile tile, Ramp skin) => skin == Toadstool ? tile : skin == Bone
        ? tile.Stamp(13, 15, skin, ".000.\n00000\n00001\n.555.").Rect(4, 26, 24, 1, skin[1])
        : tile.Stamp(13, 13, skin, ".5554.\n554443\n541143\n541143\n.54432\n..321.");
}

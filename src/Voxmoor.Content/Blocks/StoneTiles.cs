/*
 * Draws rock, cobble, gravel and bricks, and offers the same tools to other tile classes. A
 * surface begins as a field of tones, shaped by noise or by a layout of pieces, and Paint turns
 * each tone into a step of a ramp. Mossy grows moss over a finished tile, which Add takes from the
 * book by name.
 */
using Voxmoor.Content.Drawing;

namespace Voxmoor.Content.Blocks;

/// <summary>Natural rock, and what masons make of it.</summary>
public static class StoneTiles
{
    public static readonly Ramp Grey = Ramp.Of(0x85837F, 0.85f);
    private static readonly Ramp Moss = Ramp.Of(0x6C7F3C, 0.9f);
    public static void Add(PictureBook book)
    {
        book.Add("Stone", () => Rock(Grey, 11));
        book.Add("cobble", () => Cobble(Grey));
        book.Add("moss_stone", () => Mossy(book["cobble"], 5));
        book.Add("gravel", Gravel);
        book.Add("stone_brick", () => Bricks(Grey, 31));
        book.Add("mossystone_brick", () => Mossy(book["stone_brick"], 9));
    }

    /// <summary>Grown rock: flat lying patches in close tones, with a few chipped edges.</summary>
    public static Tile Rock(Ramp ramp, int seed, float rough = 1)
    {
        Field tones = Field.Noise(seed, 5, 9)
            .Plus(Field.Noise(seed + 1, 9, 16), 0.8f)
            .Even(0.6f)
            .Map(v => v * rough)
            .Map(v => 3 + Math.Clamp(v, -1.2f, 1.2f))
            .Steps(3);
        var tile = Paint(tones, ramp);
        var dice = new Dice(seed + 2);
        // Spread and the choice of chip share these dice and take turns, so the order of the rolls
        // is part of the picture.
        foreach ((int x, int y) in Spread(dice, 3, 3, 3))
            tile.Stamp(x, y, ramp, dice.Of("111\n.444", ".111\n444.", "11\n.111\n..44", "44\n.11"));
        return tile;
    }

    public static Tile Cobble(Ramp ramp)
    {
        Pieces stones = Pieces.Stones(12, 3, 4, 1.2f, 0.5f, 1.2f);
        return Lay(stones, ramp, 0.9f, 21, 0);
    }

    private static Tile Gravel()
    {
        Pieces pebbles = Pieces.Stones(7, 5, 6, 0.2f, 0.6f, 1.2f);
        Ramp warm = Ramp.Of(0x8C7F75, 0.9f);
        return new Tile().Each((x, y, _) =>
        {
            // Number 0 marks the gaps between pebbles. It also passes the test for warm, so the
            // gaps are the dark step of the warm ramp.
            int id = pebbles[x, y];
            Ramp ramp = id % 3 == 0 ? warm : Grey;
            return id == 0 ? ramp[1] : ramp[3 + pebbles.Tone(id, 3) * 1.4f + pebbles.Rim(x, y) * 0.8f];
        });
    }

    private static Tile Bricks(Ramp ramp, int seed) => Lay(Pieces.Rows(16, 32, [0, 16], 2), ramp, 0.5f, seed, 0);

    /// <summary>Paints a laid surface: a tone for each piece, a lit and a shaded rim, some grain, dark joints.</summary>
    public static Tile Lay(Pieces pieces, Ramp ramp, float variety, int seed, int joint)
    {
        Field grain = Field.Noise(seed, 8, 8).Plus(Field.Noise(seed + 1, 16, 16), 0.5f).Map(v => v * 0.75f);
        Field tones = Field.Of((x, y) =>
        {
            // Piece 0 is the joint and takes the flat tone given; it gets no grain and no rim.
            int id = pieces[x, y];
            return id == 0 ? joint : 3.2f + pieces.Tone(id, seed) * variety + grain[x, y] * 0.8f + pieces.Rim(x, y) * 1.3f;
        });
        return Paint(tones.Steps(1), ramp);
    }

    /// <summary>Moss that has settled in the joints and creeps over the stones.</summary>
    public static Tile Mossy(Tile tile, int seed)
    {
        Field growth = Field.Noise(seed, 5, 5).Plus(Field.Noise(seed + 1, 9, 9), 0.9f);
        Field leaf = Field.Noise(seed + 2, 16, 16);
        // Moss is judged on this copy, so nothing written to the tile can sway the test for a
        // later pixel or its neighbours.
        Tile under = tile.Copy();
        float dark = under.Pixels.ToArray().Average(c => c.Luma) - 0.09f;
        // Pixels clearly darker than the average, such as joints, need a growth of only 0.05;
        // others need 0.5.
        bool Grows(int x, int y) => growth[x, y] + (under[x, y].Luma < dark ? 0.45f : 0) > 0.5f;
        // Moss is lighter where none grows above it and darker where none grows below. Bare stone
        // under its lower edge is dimmed to 0.8 as a shadow.
        return tile.Each((x, y, c) => !Grows(x, y)
            ? Grows(x, y - 1) && Grows(x - 1, y - 1) ? c.Times(0.8f) : c
            : Moss[2.8f + leaf[x, y] * 1.3f + (Grows(x, y - 1) ? 0 : 1) - (Grows(x, y + 1) ? 0 : 1)]);
    }

    public static Tile Paint(Field tones, Ramp ramp) => new Tile().Each((x, y, _) => ramp[tones[x, y]]);

    /// <summary>Points spread evenly over a tile, so that no spot of it stands out when it is repeated.</summary>
    public static IEnumerable<(int X, int Y)> Spread(Dice dice, int columns, int rows, int jitter)
    {
        // Odd rows shift by half a column. With 3 columns on 32 pixels, row 0 starts at 0, 10 and
        // 21 and row 1 at 5, 16 and 26, before jitter. Points are rolled only as the caller asks
        // for them.
        for (int j = 0; j < rows; j++)
        {
            for (int i = 0; i < columns; i++)
            {
                yield return ((i * Tile.Size + (j % 2) * Tile.Size / 2) / columns + dice.Int(0, jitter),
                    j * Tile.Size / rows + dice.Int(0, jitter));
            }
        }
    }
}

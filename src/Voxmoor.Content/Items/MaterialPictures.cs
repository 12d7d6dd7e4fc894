/*
 * Registers painters for raw materials: ingots, gems, powders, seeds, hides and plants. Add names
 * them, and small helpers draw the forms that several share, with a ramp and sometimes a shape or
 * size to tell them apart. The helpers here return outlined tiles, so what a caller adds
 * afterwards should stay inside the silhouette or be followed by another Outlined. Long things are
 * written about an upright axis and placed with Held; their grain uses Along and Across to follow
 * that axis.
 */
using Voxmoor.Content.Drawing;
using static Voxmoor.Content.Drawing.Shapes;
using static Voxmoor.Content.Items.DyePictures;

namespace Voxmoor.Content.Items;

/// <summary>What one digs, hunts, grows and smelts.</summary>
internal static class MaterialPictures
{
    public static void Add(PictureBook book)
    {
        book.Add("iron_ingot", () => Ingot(Stuff.Iron));
        book.Add("gold_ingot", () => Ingot(Stuff.Gold));
        // The girdle of 12 matches the row where the polygon is widest, from x = 3 to 29. If the
        // polygon changes, the girdle should move with it, or the facets will break at the wrong
        // height.
        book.Add("diamond_ingot", () => Gem(Stuff.Diamond, Poly(9, 5, 23, 5, 29, 12, 16, 28.5f, 3, 12), 12));
        book.Add("emerald", () => Gem(Ramp.Of(0x30C058, 1.35f), Poly(12, 3, 20, 3, 26, 10, 26, 22, 20, 29, 12, 29, 6, 22, 6, 10), 11));
        // The grain changes sign at the column of a crystal's tip, x = 13 for the first, which
        // gives it two faces with a ridge between them. The second splits at 22, close to its tip
        // at 23.
        book.Add("NetherQuartz",
            () => Tile.Sprite().Form(Stuff.White, Poly(12, 28, 9, 14, 13, 4, 18, 12, 18, 28), 2, 2.2f, grain: (x, _) => x < 13 ? 0.8f : -0.8f)
            .Form(Ramp.Of(0xE0CCC8, 1), Poly(17, 28, 18, 16, 23, 10, 26, 18, 24, 28), 2, 2, grain: (x, _) => x < 22 ? 0.6f : -0.8f)
            .Form(Stuff.White, Poly(4, 28, 4, 22, 7.5f, 16, 11, 23, 11, 28), 2, 2).Outlined());
        book.Add("coal",
            () => Tile.Sprite()
                .Form(Ramp.Of(0x3A3A42, 1.35f), Poly(6, 13, 12, 6, 21, 5, 27, 12, 27, 22, 20, 28, 10, 27, 4, 20), 4, 2.4f, 3.4f, grain: Facet)
                .Flat(Stuff.Steel[4], Rod(11, 11, 15, 9, 0.6f))
                .Outlined());
        // The two faces meet along a slanting line: at y = 10 it crosses x = 15, at y = 20 it
        // crosses x = 12.
        book.Add("flint",
            () => Tile.Sprite()
                .Form(Ramp.Of(0x4C4A50, 1.35f), Poly(13, 4, 20, 7, 25, 17, 21, 28, 12, 26, 7, 17), 3, 2.4f, 3.4f,
                    grain: (x, y) => x + y * 0.3f < 18 ? 0.9f : -0.6f)
                .Outlined());
        // The boundary climbs to the right like the brick itself, from y = 18 at x = 6 to y = 14
        // at x = 26, and parts the top from the front.
        book.Add("brick_item",
            () => Tile.Sprite()
                .Form(Ramp.Of(0xB05840, 1.2f), Poly(3, 15, 19, 8, 29, 13, 29, 19, 13, 27, 3, 21), 1.4f, 1.8f,
                    grain: (x, y) => y < 16 + (x - 16) * -0.2f ? 1 : -0.6f)
                .Outlined());
        book.Add("clay_item",
            () => Tile.Sprite().Form(Ramp.Of(0x9CA4B4, 1.1f), Disc(13, 17, 8.4f).Or(Disc(20, 19, 7.6f), Disc(17, 12, 6)), 6, 2.4f).Outlined());
        book.Add("gold_nugget",
            () => Tile.Sprite()
                .Form(Stuff.Gold, Poly(10, 13, 16, 9, 22, 12, 23, 19, 18, 23, 11, 22, 8, 18), 4, 2.8f, grain: Facet)
                .Spark(20, 9, Stuff.White[6])
                .Outlined());

        book.Add("gunpowder", () => Heap(Ramp.Of(0x6C6C72, 1.2f)).Outlined());
        book.Add("redstone_dust", () => Heap(Ramp.Of(0xC01C14, 1.3f)).Spark(14, 19, Stuff.Red[6]).Spark(21, 24, Stuff.Red[6]).Outlined());
        book.Add("glowstone_dust",
            () => Heap(Stuff.Yellow)
                .Spark(12, 22, Stuff.White[6])
                .Spark(19, 18, Stuff.White[6])
                .Spark(8, 12, Stuff.Yellow[6])
                .Spark(23, 11, Stuff.Yellow[6])
                .Outlined());
        book.Add("sugar", () => Heap(Stuff.White).Outlined());
        book.Add("blaze_powder", () => Heap(Stuff.Orange).Form(Stuff.Yellow, Signs.Flame.At(16, 10, 6), 2, 2).Outlined());

        // The grain is measured along the stick and not by row, so the marks, 7 apart, run across
        // it however it lies.
        book.Add("stick",
            () => Tile.Sprite()
                .Form(Stuff.DarkWood, Box(-1.6f, 4, 3.2f, 30, 1).Held(), 1.3f, 1.8f, 3.6f, grain: (x, y) => (int)Along(x, y) % 7 == 0 ? -1 : 0)
                .Outlined());
        // The shaft and its knobs are placed one by one and joined with Or into a single shape, so
        // that no seams show between them.
        book.Add("bone",
            () => Tile.Sprite()
                .Form(Stuff.Bone,
                    Box(-1.9f, 6, 3.8f, 26).Held().Or(Disc(-2.6f, 5, 3).Held(), Disc(2.6f, 5, 3).Held(), Disc(-2.6f, 33, 3).Held(), Disc(2.6f, 33, 3).Held()),
                    2, 2.2f)
                .Outlined());
        book.Add("blaze_rod",
            () => Tile.Sprite()
                .Form(Stuff.Orange, Box(-2, 4, 4, 30, 1).Held(), 1.6f, 1.6f, 3.6f, grain: (x, y) => (int)Along(x, y) % 6 < 2 ? 1.6f : 0)
                .Spark(10, 10, Stuff.Yellow[6])
                .Spark(22, 22, Stuff.Yellow[6])
                .Outlined());
        // Adding the distance from the quill, whatever its side, to the length along it bends the
        // lines into chevrons, 5 apart. The quill is painted last, over the point where they meet.
        book.Add("feather",
            () => Tile.Sprite()
                .Form(Stuff.White, Poly(0, 37, -5, 29, -5.4f, 18, -3, 10, 0.5f, 9, 4, 14, 4.6f, 26).Held(), 1.6f, 1.6f,
                    grain: (x, y) => (int)(Along(x, y) + MathF.Abs(Across(x, y))) % 5 == 0 ? -1.2f : 0.3f)
            .Flat(Stuff.Steel[5], Box(-0.5f, 2, 1, 32).Held()).Outlined());
        book.Add("string",
            () => Tile.Sprite()
                .Flat(Stuff.White[5],
                    Arc(12, 11, 6, 1.5f, 0, 300).Or(Arc(20, 20, 6.4f, 1.5f, -160, 150), Rod(15, 16.2f, 18, 11, 0.8f), Rod(12.8f, 23, 6, 27, 0.8f)))
                .Outlined());
        book.Add("leather", () => Hide(Stuff.Leather));
        book.Add("rabbit_hide", () => Hide(Ramp.Of(0xC8A47C, 1.1f)).Form(Stuff.Cream, Oval(16, 17, 4, 6), 1.6f, 1));
        // Darkens pixels near either of two lines, x = 16 and one that falls half a pixel per
        // column, so the ribs cross at (16, 16). At x = 20 the second rib lies at y = 18.
        book.Add("phantom_membrane", () => Tile.Sprite().Form(Ramp.Of(0xA8B4D8, 1.1f), Poly(4, 6, 16, 9, 28, 4, 26, 16, 28, 27, 18, 23, 8, 28, 9, 17), 2, 2,
            grain: (x, y) => MathF.Abs(y - 16 - (x - 16) * 0.5f) < 0.8f || MathF.Abs(x - 16) < 0.8f ? -1.6f : 0.2f).Outlined());
        book.Add("slimeball", () => Ball(Ramp.Of(0x74C858, 1.2f)));
        book.Add("snowball", () => Ball(Ramp.Of(0xDCE8F0, 0.9f)));
        book.Add("unknown_projectile", () => Ball(Stuff.Violet).Flat(Rgba.Grey(255), Signs.Question.At(16, 16.4f, 6)));
        // The cracks stay inside the ball's radius of 10.4, so the outline that Ball has already
        // drawn remains right.
        book.Add("magma_cream",
            () => Ball(Ramp.Of(0xC87824, 1.25f))
                .Flat(Stuff.Yellow[5], Rod(9, 20, 14, 17, 0.8f).Or(Rod(14, 17, 18, 22, 0.8f), Rod(18, 22, 24, 18, 0.8f), Rod(14, 17, 17, 11, 0.7f))));
        book.Add("fire_charge",
            () => Ball(Stuff.Black)
                .Flat(Stuff.Orange[4], Rod(8, 18, 14, 16, 1).Or(Rod(14, 16, 19, 21, 1), Rod(19, 21, 24, 17, 1), Rod(14, 16, 16, 9, 1)))
                .Flat(Stuff.Yellow[6], Disc(14, 16, 1.5f).Or(Disc(19, 21, 1.2f))));
        book.Add("ender_pearl",
            () => Ball(Ramp.Of(0x1E7468, 1.3f)).Flat(Ramp.Of(0x0C3430)[2], Disc(16, 17, 5)).Flat(Rgba.Hex(0x8CF0C8), Oval(16, 17, 1.4f, 4)));
        book.Add("ghast_tear",
            () => Tile.Sprite().Form(Ramp.Of(0xC4DCE8, 1f), Signs.Drop.At(16, 17, 11), 7, 2.4f).Flat(Rgba.Grey(255), Oval(12.6f, 19, 1.3f, 2.6f)).Outlined());
        book.Add("rabbit_foot",
            () => Tile.Sprite()
                .Form(Ramp.Of(0xC8A47C, 1.15f), Rod(20, 5, 17, 17, 3.6f, 4.4f).Or(Rod(17, 20, 9, 24, 4.8f, 4.2f)), 4, 2.3f)
                .Form(Stuff.Gold, Box(15.6f, 3.4f, 9, 3.2f, 1), 1.3f, 2)
                .Flat(Stuff.Leather[1], Disc(6, 24.6f, 0.9f).Or(Disc(8, 27, 0.9f)))
                .Outlined());
        book.Add("HoneycombItem", () =>
        {
            Tile tile = Tile.Sprite().Form(Ramp.Of(0xE89820, 1.2f), Poly(16, 2.6f, 28, 9, 28, 23, 16, 29.6f, 4, 23, 4, 9), 2, 2);
            // A star of three points has six corners, and with radii as close as 2.9 and 2.6 it
            // comes out nearly as a hexagon. The honey is set slightly down and to the right,
            // which leaves more of the dark wall on the upper left.
            foreach ((float x, float y) in new[] { (16f, 9f), (10f, 14f), (22f, 14f), (16f, 18.6f), (10f, 23f), (22f, 23f) })
                tile.Flat(Ramp.Of(0xA05C10)[3], Star(x, y, 2.9f, 2.6f, 3)).Flat(Stuff.Yellow[4], Disc(x + 0.3f, y + 0.4f, 1.5f));
            return tile.Outlined();
        });

        book.Add("seeds", () => Seeds(Ramp.Of(0x7CB43C, 1.2f), 1));
        book.Add("pumpkin_seeds", () => Seeds(Stuff.Cream, 1.35f));
        book.Add("melon_seeds", () => Seeds(Ramp.Of(0x54402C, 1.25f), 1.2f));
        book.Add("beetroot_seed", () => Seeds(Ramp.Of(0xA86050, 1.2f), 0.95f));
        book.Add("wheat", () =>
        {
            Tile tile = Tile.Sprite();
            // The upright ear comes last so that it stands in front of the two leaning ones.
            foreach (float lean in new[] { -7f, 7, 0 })
            {
                tile.Flat(Stuff.Gold[2], Rod(16 + lean * 0.35f, 29, 16 + lean, 12, 0.75f));
                for (int i = 0; i < 4; i++)
                {
                    // Grains sit in pairs 1.9 to either side of the stalk, and the shrinking
                    // factor follows it inwards. For lean = -7 the pair centres on x = 8.86 at the
                    // top (i = 0) and on 10.12 at i = 3.
                    foreach (int side in new[] { -1, 1 })
                        tile.Form(Stuff.Yellow, Oval(16 + lean * (1.02f - i * 0.06f) + side * 1.9f, 5.5f + i * 3.3f, 1.7f, 2.3f), 1.4f, 2, 2.6f);
                }
            }
            // The band goes on after the stalks and covers the place where they draw together.
            return tile.Form(Stuff.Red, Box(11.6f, 21.4f, 8.8f, 2.6f, 0.8f), 1.2f, 1.8f).Outlined();
        });
        book.Add("sugar_cane_item", () =>
        {
            Tile tile = Tile.Sprite();
            // The tallest cane is last and therefore in front. The grain depends on y alone, so
            // the joints, at rows 10 and 11, 17 and 18 and so on, line up across the canes.
            foreach ((float x, float top) in new[] { (10f, 9f), (21f, 6f), (15.5f, 3f) })
                tile.Form(Ramp.Of(0x8CC45C, 1.2f), Rod(x, top + 2, x - 1, 28, 2), 2, 2, grain: (_, y) => (int)y % 7 == 3 ? -2 : (int)y % 7 == 4 ? 1 : 0);
            return tile.Form(Stuff.Green, Poly(22, 12, 29, 7, 28, 11, 23, 17), 1.4f, 2)
                .Form(Stuff.Green, Poly(9, 17, 3, 13, 3.6f, 17, 8, 22), 1.4f, 2).Outlined();
        });
        // Stems first, then the outer bulbs, then the large middle one, so that bulbs hide the
        // stem ends and the middle one overlaps its neighbours.
        book.Add("nether_wart",
            () => Tile.Sprite().Form(Ramp.Of(0x5C2028, 1.1f), Rod(16, 28, 16, 18, 2).Or(Rod(12, 26, 9, 18, 1.4f), Rod(20, 26, 23, 18, 1.4f)), 1.6f, 2)
            .Form(Stuff.Red, Disc(9, 14.6f, 4.6f), 3.6f, 2.4f)
            .Form(Stuff.Red, Disc(23, 15, 4.6f), 3.6f, 2.4f)
            .Form(Stuff.Red, Disc(16, 10.4f, 6), 4.6f, 2.4f)
            .Flat(Stuff.Red[6], Disc(14, 8, 1.2f))
            .Outlined());
        // Two discs about (16, 8) with radii 18.6 and 15 leave a golden rind of 3.6 pixels along
        // the lower curve.
        book.Add("melon_glistering", () => Tile.Sprite().Form(Stuff.Gold, Disc(16, 8, 18.6f).And(Poly(3, 14, 16, 2, 29, 14, 27, 29, 5, 29)), 2, 2)
            .Form(Stuff.Red, Disc(16, 8, 15).And(Poly(5, 14, 16, 4.6f, 27, 14, 27, 29, 5, 29)), 3, 1.8f)
            .Flat(Stuff.Yellow[5], Box(12, 12, 2, 2).Or(Box(19, 12, 2, 2), Box(15.2f, 17, 2, 2), Box(9.4f, 16, 1, 2), Box(21.4f, 17, 1, 2)))
            .Spark(25, 6, Stuff.White[6], 2)
            .Outlined());
    }

    /// <summary>
    /// The whole bar is painted first and the top face over it, so that its sides stay visible
    /// below; the bright streak lies on the top face.
    /// </summary>
    private static Tile Ingot(Ramp metal) => Tile.Sprite()
        .Form(metal, Poly(2.6f, 20, 8, 11, 23, 7, 29.4f, 14, 29.4f, 19, 10, 26.5f, 2.6f, 24), 1.2f, 1.4f, 2)
        .Form(metal, Poly(8, 11, 23, 7, 27, 12, 11.6f, 17), 1.3f, 1.6f, 4.6f, false).Flat(metal[6], Rod(11, 13, 19, 10.8f, 0.6f)).Outlined();

    /// <summary>
    /// Shades a flat shape as cut facets. The girdle is the row that parts the upper facets from
    /// the lower ones, and the form may be any outline centred near x = 16.
    /// </summary>
    private static Tile Gem(Ramp ramp, Shape form, float girdle) => Tile.Sprite()
        .Form(ramp, form, 1.4f, 1.6f, grain: (x, y) =>
        {
            // Runs from -1 at x = 3 to 1 at x = 29. The middle facet is tested first, since lean <
            // 0 would also take its left half. On the diamond, (22, 20) has a lean of 0.46 and
            // lies below the girdle, so it gets -1.5, while (6, 9) gets 1.2.
            float lean = (x - 16) / 13;
            if (y < girdle)
                return MathF.Abs(lean) < 0.35f ? 2 : lean < 0 ? 1.2f : 0;
            return MathF.Abs(lean) < 0.36f ? 0.4f : lean < 0 ? 1 : -1.5f;
        }).Flat(Rgba.Grey(255), Rod(11, 9, 13, 7, 0.7f)).Outlined();

    /// <summary>
    /// The highlight takes the ramp's index 6 mixed with white, so it keeps a trace of the ball's
    /// own colour.
    /// </summary>
    private static Tile Ball(Ramp ramp) =>
        Tile.Sprite().Form(ramp, Disc(16, 16.4f, 10.4f), 8, 2.6f).Flat(ramp[6].Mix(Rgba.Grey(255), 0.6f), Oval(11.4f, 11.6f, 2, 1.5f)).Outlined();

    /// <summary>
    /// The casts come before the divisions, so these are whole-number divisions and a block 3 wide
    /// and 2 high shares one dice value. The hide thus gets blotches and not single specks.
    /// </summary>
    private static Tile Hide(Ramp ramp) => Tile.Sprite()
        .Form(ramp,
            Poly(9, 4, 13, 7, 19, 7, 23, 4, 28, 7, 25, 13, 25, 20, 28.6f, 26, 23, 28.6f, 19, 26, 13, 26, 9, 28.6f, 3.4f, 26, 7, 20, 7, 13, 4, 7),
            2.4f, 2, grain: (x, y) => Dice.At(91, (int)x / 3, (int)y / 2) > 0.8f ? -0.8f : 0)
        .Outlined();

    /// <summary>
    /// Size scales the seeds and not their places: 1.35 gives radii of about 3.4 and 4.9 around the
    /// same centres, so a much larger value would make them run together.
    /// </summary>
    private static Tile Seeds(Ramp ramp, float size)
    {
        Tile tile = Tile.Sprite();
        foreach ((float x, float y, float turn) in new[]
        {
            (9f, 9f, 30f), (20f, 8f, -40f), (14.5f, 16f, 70f), (24f, 17f, 10f), (8f, 22f, -30f), (18.5f, 24.5f, 20f)
        })
        {
            // Turned about the seed's own centre, so that the angle does not move it.
            tile.Form(ramp, Oval(x, y, 2.5f * size, 3.6f * size).Turned(turn, x, y), 2.4f, 2.2f, 3.4f);
        }

        return tile.Outlined();
    }
}

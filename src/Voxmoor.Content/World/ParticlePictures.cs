/*
 * Lists the particle pictures, and two for spawn zones, as paths paired with functions that draw
 * them. Files is the only way in, and a picture is drawn and turned into PNG only when its
 * function is called. Small specks are stamped from text art in the colours of a ramp, while the
 * larger pictures are computed pixel by pixel from distances, waves and noise. The seeds are fixed
 * numbers, and Lightning creates its own Dice, so no picture depends on another having been drawn
 * first.
 */
using Voxmoor.Content.Drawing;

namespace Voxmoor.Content.World;

/// <summary>
/// Specks for particles under "Images/Particles/". Those that games colour (smoke, magic, notes, sparks) are white or grey.
/// </summary>
public static class ParticlePictures
{
    /// <summary>
    /// Explosion also uses this ramp, shifted darker, for its smoke.
    /// </summary>
    private static readonly Ramp White = Ramp.Grey(222, 14);
    /// <summary>
    /// Runs from dark red to nearly white, so a higher index looks hotter; Explosion relies on that
    /// order.
    /// </summary>
    private static readonly Ramp Flame = new(Rgba.Hex(0xC2421A), Rgba.Hex(0xE2661C), Rgba.Hex(0xF48C26), Rgba.Hex(0xFDB43C), Rgba.Hex(0xFFD666),
        Rgba.Hex(0xFFEEA4), Rgba.Hex(0xFFFBE4));
    private static readonly Ramp Water = Ramp.Of(0x7DB2F2, 0.9f);
    private static readonly Ramp Honey = Ramp.Of(0xF2A428, 1f);
    private static readonly Ramp Pollen = Ramp.Of(0xF2D25A, 0.9f);
    private static readonly Ramp Green = Ramp.Of(0x5CC84A, 1f);
    private static readonly Ramp Red = Ramp.Of(0xE2384A, 1f);

    /// <summary>
    /// Each art has eight rows of eight characters, to match the 8 by 8 sprite that Files stamps it
    /// on.
    /// </summary>
    private static readonly (string Name, Ramp Ramp, string Art)[] Specks =
    [
        ("Flame", Flame, "...3....\n...43...\n..254...\n..3553..\n.245653.\n.356664.\n.246653.\n..2442.."),
        ("Ember", Flame, "........\n........\n...34...\n..3664..\n..2553..\n...22...\n........\n........"),
        ("Lava", Flame, "........\n..2333..\n.235543.\n.356653.\n.346643.\n.234432.\n..1221..\n........"),
        ("Smoke", White, "..2334..\n.2344543\n.3445554\n23345543\n12334432\n.1223321\n..112211\n...11..."),
        ("Puff", White, "...45...\n..4555..\n.345665.\n.3456653\n.2345543\n..23443.\n...233..\n........"),
        ("Spark", White, "........\n...5....\n...5....\n.556655.\n...66...\n...5....\n...5....\n........"),
        ("Magic", White, "...55...\n..5..5..\n.5.55.5.\n5..5.5.5\n5.5..5.4\n.5.55.4.\n..4..4..\n...44..."),
        ("Glint", White, "...5....\n...6....\n..565...\n5666665.\n..565...\n...6....\n...5....\n........"),
        ("Note", White, "....55..\n....555.\n....5.55\n....5..5\n....5...\n.5555...\n55554...\n.444...."),
        ("Heart", Red, ".55..44.\n56554443\n55554443\n55444433\n.544433.\n..4433..\n...33...\n........"),
        ("Grow", Green, "...6....\n...5....\n...5....\n.655554.\n...5....\n...4....\n...4....\n........"),
        ("Bubble", Water, "..4555..\n.4....5.\n4.66...5\n4.6....5\n3......4\n3......4\n.3....3.\n..2333.."),
        ("Splash", Water, "........\n...5....\n...54...\n..5543..\n..5543..\n..4432..\n...32...\n........"),
        ("Drop", Honey, "...5....\n...54...\n..5543..\n.556443.\n.554443.\n.544433.\n..4332..\n........"),
        ("Pollen", Pollen, "........\n..455...\n.456654.\n.4566543\n.345543.\n..3443..\n...32...\n........"),
        ("Snow", White, "...5....\n.5.5.5..\n..565...\n5566655.\n..565...\n.5.5.5..\n...5....\n........"),
        ("Dust", White, "........\n........\n..4455..\n..4555..\n..3445..\n..2334..\n........\n........"),
    ];

    public static IEnumerable<ContentFile> Files() =>
    [
        .. Specks.Select(s => new ContentFile($"Images/Particles/{s.Name}.png", () => Tile.Sprite(8, 8).Stamp(0, 0, s.Ramp, s.Art).ToPng())),
        new("Images/Particles/Rain.png", () => Rain().ToPng()),
        new("Images/Particles/RainSplash.png", () => Tile.Sprite(8, 8).Stamp(0, 3, Water, "4..5...4\n.4.5..4.\n..444...\n.333333.\n........").ToPng()),
        new("Images/Particles/Explosion.png", () => Explosion().ToPng()),
        new("Images/Particles/Ring.png", () => Ring().ToPng()),
        new("Images/Particles/Ray.png", () => Ray().ToPng()),
        new("Images/Particles/Lightning.png", () => Lightning().ToPng()),
        new("Images/Particles/Energy.png", () => Energy().ToPng()),
        new("Images/SpawnZoneHighlighter.png", () => Fence(Rgba.Hex(0x58C8F0)).ToPng()),
        new("Images/SpawnZoneHighlighterNoBuild.png", () => Fence(Rgba.Hex(0xF0564A)).ToPng()),
    ];

    /// <summary>Several fine threads that fall together.</summary>
    private static Tile Rain()
    {
        Tile tile = Tile.Sprite(128, 64);
        // Top plus length has to stay within the 64 rows; the lowest thread ends at 34 + 24 = 58.
        foreach ((int x, int top, int length) in new[] { (8, 27, 22), (26, 4, 26), (43, 38, 19), (60, 13, 25), (79, 34, 24), (94, 1, 20), (115, 20, 27) })
        {
            // A thread gets denser as it goes down: with a length of 22 its alpha climbs from 30
            // to 154.
            for (int y = 0; y < length; y++)
                tile[x, top + y] = new Rgba(190, 208, 232).WithAlpha(30 + 130 * y / length);
        }

        return tile;
    }

    /// <summary>Four pictures in two rows: the flash, the ball, the smoke, the last wisps.</summary>
    private static Tile Explosion()
    {
        Tile sheet = Tile.Sprite(64, 64);
        // Frames fill the sheet row by row, so frame 2 begins at (0, 32).
        for (int frame = 0; frame < 4; frame++)
        {
            // Coarse noise makes the lumps and finer noise frays them; other numbers for each
            // frame keep the shapes from repeating.
            Field rough = Field.Noise(601 + frame, 5, 5).Plus(Field.Noise(611 + frame, 9, 9), 0.6f);
            for (int y = 0; y < 32; y++)
            {
                for (int x = 0; x < 32; x++)
                {
                    // The middle of a 32 pixel frame lies between pixels 15 and 16.
                    float d = MathF.Sqrt((x - 15.5f) * (x - 15.5f) + (y - 15.5f) * (y - 15.5f));
                    // Without noise, frame 0 at distance 4 has a heat of (10 - 4) / 3 = 2. Noise
                    // counts for more in later frames, and past distance 10 a growing penalty
                    // pulls the value down, which helps the cloud thin out before the frame's
                    // border.
                    float heat = (new[] { 10f, 14, 15, 15 }[frame] - d) / 3 + rough[x, y] * (1.5f + frame) - MathF.Max(0, d - 10) * (0.4f + 0.3f * frame);
                    // The threshold rises for the two smoke frames, so that of the last only the
                    // densest lumps remain.
                    if (heat < (frame == 3 ? 1.9f : frame == 2 ? 0.5f : 0))
                        continue;
                    // The fire frames index Flame by heat, the second one step cooler than the
                    // first; the smoke frames are see-through, the last one more so.
                    sheet[frame % 2 * 32 + x, frame / 2 * 32 + y] = frame < 2
                        ? Flame[heat + 2.4f - frame]
                        : White.Shift(-2)[heat].WithAlpha(frame == 2 ? 230 : 170);
                }
            }
        }
        return sheet;
    }

    private static Tile Ring() => Tile.Sprite(64, 64).Each((x, y, _) =>
    {
        float d = MathF.Sqrt((x - 31.5f) * (x - 31.5f) + (y - 31.5f) * (y - 31.5f));
        // Brightness falls off over 5 pixels on either side of radius 26, so the ring ends at 31,
        // inside the picture. Dividing and multiplying by 51 as whole numbers makes steps:
        // distance 28.5 gives 127, which becomes 102.
        int glow = (int)(255 * MathF.Max(0, 1 - MathF.Abs(d - 26) / 5)) / 51 * 51;
        return glow == 0 ? Rgba.Clear : new Rgba(255, 255, 255, (byte)glow);
    });

    /// <summary>A shaft of light: bright at its foot, gone at its upper end and at its sides.</summary>
    private static Tile Ray() => Tile.Sprite(16, 64).Each((x, y, _) =>
    {
        // Zero in the top row and in the outermost columns, so the shaft has no hard edge there.
        float glow = y / 63f * MathF.Max(0, 1 - MathF.Abs(x - 7.5f) / 7.5f);
        // Rounds to eighths for visible steps; a glow of 0.5 gives an alpha of 110.
        return new Rgba(255, 255, 255, Rgba.Byte(MathF.Round(glow * 8) / 8 * 220));
    });

    /// <summary>Eight bolts: four rows of strikes, in two halves that take turns.</summary>
    private static Tile Lightning()
    {
        const int width = 64, height = 128;
        Tile sheet = Tile.Sprite(width * 2, height * 4);
        // One Dice serves all the bolts in turn, so a change to one bolt alters those after it.
        var dice = new Dice(621);
        for (int bolt = 0; bolt < 8; bolt++)
        {
            // Bolt 5, for example, is in the right half of the third row, at (64, 256).
            int left = bolt % 2 * width, top = bolt / 2 * height;
            // Draws a jagged line from row y to end in short straight pieces, each starting where
            // the last one stopped. A thick strike may send out thin ones; those have a thick of 0
            // and can't fork again, so the recursion goes one level deep.
            void Strike(float x, int y, int end, float lean, int thick)
            {
                while (y < end)
                {
                    int next = Math.Min(end, y + dice.Int(5, 11));
                    // Between 5 and 58 even the widest line, two pixels to each side, stays inside
                    // its own half of the sheet.
                    float to = Math.Clamp(x + dice.Float(-7, 7) + lean, 5, width - 6);
                    for (int j = y; j < next; j++)
                    {
                        // Moves evenly from x to the piece's end. The divisor is at least 1,
                        // because y is below end here.
                        int at = left + (int)(x + (to - x) * (j - y) / (next - y));
                        for (int k = -thick - 1; k <= thick + 1; k++)
                        {
                            // The outermost pixel on each side is a faint blue glow around the
                            // bright core.
                            Rgba light = Math.Abs(k) > thick ? new Rgba(160, 190, 255, 120) : new Rgba(245, 250, 255);
                            // Only a stronger pixel replaces a weaker one, so the glow of a later
                            // piece or fork can't dim a core already drawn.
                            if (sheet[at + k, top + j].A < light.A)
                                sheet[at + k, top + j] = light;
                        }
                    }
                    (x, y) = (to, next);
                    // Forks end at row 120 at the latest; one that would start at or below that
                    // row draws nothing.
                    if (thick > 0 && dice.Chance(0.3f))
                        Strike(x, y, Math.Min(height - 8, y + dice.Int(16, 40)), dice.Of(-4f, 4f), 0);
                }
            }
            Strike(dice.Int(24, 40), 0, height, 0, 1);
        }
        return sheet;
    }

    /// <summary>Slanting waves of light without an edge, to run over blades and chests.</summary>
    private static Tile Energy()
    {
        Field bend = Field.Noise(631, 3, 3, 64), fine = Field.Noise(633, 8, 8, 64);
        return new Tile(64, 64).Each((x, y, _) =>
        {
            // A whole wave takes 32 pixels of x + y, which makes diagonal bands, and two waves fit
            // the picture, so the sine itself meets at opposite edges. The noise bends the bands
            // and roughens them.
            float wave = MathF.Sin((x + y + bend[x, y] * 9) * MathF.PI / 16) * 0.7f + fine[x, y] * 0.4f;
            // The negative half of the wave becomes black gaps, and the rest is rounded to sixths,
            // which gives seven greys at most.
            return Rgba.Grey((int)(MathF.Round(Math.Clamp(wave, 0, 1) * 6) / 6 * 255));
        });
    }

    /// <summary>The border of a spawn area: a see-through lattice that repeats every two blocks.</summary>
    private static Tile Fence(Rgba color) => new Tile(64, 64).Each((x, y, _) =>
    {
        // Adding 64 keeps the difference from going negative, since % would keep the minus sign
        // and break the pattern: -3 becomes 61 and then 29.
        int a = (x + y) % 32, b = (x - y + 64) % 32;
        // Lines are three pixels wide with a fainter pixel on either side; 31 is the neighbour of
        // 0 because the pattern wraps around.
        return color.WithAlpha(a < 3 || b < 3 ? 150 : a is 3 or 31 || b is 3 or 31 ? 80 : 26);
    });
}

using Voxmoor.Content.Drawing;

namespace Voxmoor.Content.World;

/// <summary>Sun, moon and star, and the noise that glints on enchanted things.</summary>
public static class SkyPictures
{
    private const int Moon = 32;

    public static IEnumerable<ContentFile> Files() =>
    [
        new("Images/Environment/Sun.png", () => Sun().ToPng()),
        new("Images/Environment/MoonPhases.png", () => MoonPhases().ToPng()),
        new("Images/Environment/Star.png", () => Star().ToPng()),
        new("Images/PerlinNoise.png", () => Glint().ToPng()),
    ];

    /// <summary>A square sun with a soft halo in steps; white, since it is coloured as it rises and sets.</summary>
    public static Tile Sun() => Tile.Sprite(64, 64).Each((x, y, _) =>
    {
        float dx = MathF.Abs(x - 31.5f), dy = MathF.Abs(y - 31.5f), d = MathF.Max(dx, dy);
        if (d < 14)
            return d < 11 ? Rgba.Hex(0xFFFFF4) : Rgba.Hex(0xFFF6C8);
        float glow = 1 - (MathF.Pow(dx * dx * dx + dy * dy * dy, 1 / 3f) - 14) / 17;
        int step = (int)MathF.Ceiling(glow * 6);
        return step <= 0 ? Rgba.Clear : Rgba.Hex(0xFFEFB0).WithAlpha(step * step * 4);
    });

    /// <summary>Eight phases in two rows of four, the full moon first.</summary>
    public static Tile MoonPhases()
    {
        var sheet = Tile.Sprite(Moon * 4, Moon * 2);
        Ramp ramp = Ramp.Of(0xCDD3DE, 0.9f);
        (int X, int Y, int R)[] craters = [(11, 11, 3), (19, 9, 2), (20, 18, 4), (12, 20, 2), (15, 14, 1), (9, 16, 1), (17, 23, 1)];
        for (int phase = 0; phase < 8; phase++)
        {
            for (int y = 0; y < Moon; y++)
            {
                for (int x = 0; x < Moon; x++)
                {
                    float dx = x - 15.5f, dy = y - 15.5f;
                    if (MathF.Abs(dx) > 10 || MathF.Abs(dy) > 10 || MathF.Abs(dx) > 8 && MathF.Abs(dy) > 8)
                        continue;
                    // The shadow wanes over it from the right and leaves it to the right; its edge is round, as on a ball.
                    float edge = MathF.Sqrt(110 - dy * dy) * MathF.Cos(phase * MathF.PI / 4);
                    if (phase != 0 && (phase == 4 || (phase < 4 ? dx >= edge : dx <= -edge)))
                        continue;
                    int tone = 4 + (dx + dy < -8 ? 1 : dx + dy > 10 ? -1 : 0);
                    foreach ((int cx, int cy, int r) in craters)
                    {
                        int d = Math.Max(Math.Abs(x - cx), Math.Abs(y - cy));
                        if (d < r)
                            tone = 2;
                        else if (d == r && x + y > cx + cy)
                            tone = 5;
                    }
                    sheet[phase % 4 * Moon + x, phase / 4 * Moon + y] = ramp[tone];
                }
            }
        }

        return sheet;
    }

    public static Tile Star()
    {
        var white = new Rgba(255, 255, 255);
        return Tile.Sprite(8, 8).Rect(3, 3, 2, 2, white).Rect(3, 1, 2, 2, white.WithAlpha(110)).Rect(3, 5, 2, 2, white.WithAlpha(110))
            .Rect(1, 3, 2, 2, white.WithAlpha(110)).Rect(5, 3, 2, 2, white.WithAlpha(110));
    }

    private static Tile Glint()
    {
        const int size = 128;
        Field noise = Field.Noise(551, 4, 4, size).Plus(Field.Noise(552, 9, 9, size), 0.5f).Plus(Field.Noise(553, 19, 19, size), 0.25f);
        return new Tile(size, size).Each((x, y, _) => Rgba.Grey((int)(128 + noise[x, y] * 90)));
    }
}

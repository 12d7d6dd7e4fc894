using Voxmoor.Content.Drawing;

namespace Voxmoor.Content.World;

/// <summary>
/// The pictures that the game reads colours from: the light of day and night by light level (to the right) and share of
/// sky light (upwards), and the tints of grass and leaves by cold (to the right) and damp (upwards).
/// </summary>
public static class ColourMaps
{
    private const int Size = 256;

    /// <summary>What the game adds to every light, so that nothing is ever black.</summary>
    private const float Ambient = 0.15f;

    public static IEnumerable<ContentFile> Files() =>
    [
        Map("DayLight", (level, sky) => Light(level, sky, 0)),
        Map("NightLight", (level, sky) => Light(level, sky, 1)),
        Map("Grass", GrassAt),
        Map("Foliage", FoliageAt),
    ];

    public static Rgba GrassAt(float cold, float damp) => Climate(cold, damp, 0xC6C256, 0x86C28E, 0x72D24A);

    /// <summary>Close together: a tree takes the tint of its chunk, so that two may meet along a line.</summary>
    public static Rgba FoliageAt(float cold, float damp) => Climate(cold, damp, 0x98C656, 0x86C664, 0x80CA56);

    private static ContentFile Map(string name, Func<float, float, Rgba> color) => new($"Images/TextureMaps/{name}.png",
        () => Tile.Sprite(Size, Size).Each((x, y, _) => color(x / (Size - 1f), 1 - y / (Size - 1f))).ToPng());

    /// <summary>
    /// Light that comes from lamps, where little sky is seen, is warm. At night, what only the sky lights is blue,
    /// and on the way there it passes through a rosy dusk.
    /// </summary>
    private static Rgba Light(float level, float sky, float night)
    {
        float brightness = level / ((1 - level) * 1.5f + 1);
        float lamp = Math.Clamp((level - sky) * 1.3f, 0, 1) * (1.15f - level * 0.45f);
        float moon = night * sky * MathF.Pow(1 - level, 1.4f);
        float dusk = night * sky * MathF.Max(0, 1 - MathF.Abs(level - 0.62f) / 0.35f);
        float red = brightness * (1 + 0.06f * lamp + 0.08f * dusk) + moon * 0.21f;
        float green = brightness * (1 - 0.16f * lamp - 0.04f * dusk) + moon * 0.28f;
        float blue = brightness * (1 - 0.42f * lamp - 0.03f * dusk) + moon * 0.46f;
        return new Rgba(Channel(red), Channel(green), Channel(blue));
    }

    private static byte Channel(float light) => Rgba.Byte(255 * light * (1 - Ambient * 0.6f));

    private static Rgba Climate(float cold, float damp, int hotAndDry, int icy, int hotAndWet)
    {
        damp = MathF.Min(damp, 1 - cold);
        float dry = 1 - cold - damp;
        Rgba a = Rgba.Hex(hotAndDry), b = Rgba.Hex(icy), c = Rgba.Hex(hotAndWet);
        return new Rgba(Rgba.Byte(a.R * dry + b.R * cold + c.R * damp), Rgba.Byte(a.G * dry + b.G * cold + c.G * damp),
            Rgba.Byte(a.B * dry + b.B * cold + c.B * damp));
    }
}

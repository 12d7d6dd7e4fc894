/*
 * Converts colours between RGB bytes and the polar form of Oklab, so that lightness and hue can be
 * changed separately. From decodes to linear light, mixes, takes cube roots and turns a and b into
 * chroma and hue; ToRgba undoes those steps in reverse order, so their constants must change
 * together.
 */
namespace Voxmoor.Content.Drawing;

/// <summary>A colour as lightness (0..1), chroma and hue (degrees): equal steps look equal.</summary>
public readonly record struct Lch(float L, float C, float H)
{
    /// <summary>
    /// Alpha is dropped here, so a caller that needs it must hand it to ToRgba. Hue comes out in
    /// -180..180 and means little for greys, whose chroma is near 0.
    /// </summary>
    public static Lch From(Rgba c)
    {
        float r = Linear(c.R), g = Linear(c.G), b = Linear(c.B);
        float l = MathF.Cbrt(0.4122214708f * r + 0.5363325363f * g + 0.0514459929f * b);
        float m = MathF.Cbrt(0.2119034982f * r + 0.6806995451f * g + 0.1073969566f * b);
        float s = MathF.Cbrt(0.0883024619f * r + 0.2817188376f * g + 0.6299787005f * b);
        float a = 1.9779984951f * l - 2.4285922050f * m + 0.4505937099f * s;
        float bb = 0.0259040371f * l + 0.7827717662f * m - 0.8086757660f * s;
        return new Lch(0.2104542553f * l + 0.7936177850f * m - 0.0040720468f * s,
            MathF.Sqrt(a * a + bb * bb), MathF.Atan2(bb, a) * 180 / MathF.PI);
    }

    public Rgba ToRgba(byte alpha = 255)
    {
        float a = C * MathF.Cos(H * MathF.PI / 180), b = C * MathF.Sin(H * MathF.PI / 180);
        float l = Cube(L + 0.3963377774f * a + 0.2158037573f * b);
        float m = Cube(L - 0.1055613458f * a - 0.0638541728f * b);
        float s = Cube(L - 0.0894841775f * a - 1.2914855480f * b);
        return new Rgba(
            Encoded(4.0767416621f * l - 3.3077115913f * m + 0.2309699292f * s),
            Encoded(-1.2684380046f * l + 2.6097574011f * m - 0.3413193965f * s),
            Encoded(-0.0041960863f * l - 0.7034186147f * m + 1.7076147010f * s), alpha);
    }

    /// <summary>Turns the hue by a share of the short way towards another hue.</summary>
    public Lch Towards(float hue, float degrees)
    {
        // The remainder can lie beyond half a turn either way: from 40 to 300 it is 260, which
        // becomes -100, and a limit of 18 then gives hue 22. The limit must not be negative, or
        // Clamp throws.
        float way = (hue - H) % 360;
        if (way > 180)
            way -= 360;
        if (way < -180)
            way += 360;
        return this with { H = H + Math.Clamp(way, -degrees, degrees) };
    }

    private static float Cube(float v) => v * v * v;

    private static float Linear(byte v)
    {
        float c = v / 255f;
        return c <= 0.04045f ? c / 12.92f : MathF.Pow((c + 0.055f) / 1.055f, 2.4f);
    }

    /// <summary>
    /// Negative light takes the straight branch, which keeps Pow from returning NaN.
    /// </summary>
    private static byte Encoded(float v) =>
        Rgba.Byte(255 * (v <= 0.0031308f ? v * 12.92f : 1.055f * MathF.Pow(v, 1 / 2.4f) - 0.055f));
}

/*
 * Carries colours as floats for arithmetic in which alpha is treated like the other channels. They
 * come from bytes, hex text, vectors or, implicitly, Color32; the operators let channels leave
 * 0..1, and the explicit conversion to Color32 clamps them.
 */
using System.Globalization;
using System.Numerics;

namespace GameEngine.Maths;

/// <summary>A colour of four floats; not clamped, so that tweens may pass through values beyond 0..1.</summary>
public readonly record struct Color(float R, float G, float B, float A = 1)
{
    public static readonly Color White = new(1, 1, 1);
    public static readonly Color Black = new(0, 0, 0);
    public static readonly Color Clear = new(0, 0, 0, 0);
    public static readonly Color Red = new(1, 0, 0);
    public static readonly Color Green = new(0, 1, 0);
    public static readonly Color Gray = new(0.5f, 0.5f, 0.5f);

    public static Color FromBytes(int r, int g, int b, int a = 255) => new(r / 255f, g / 255f, b / 255f, a / 255f);

    /// <summary>Reads "RRGGBB" or "RRGGBBAA", with or without a leading "#".</summary>
    public static Color FromHex(string hex)
    {
        var digits = hex.AsSpan().TrimStart('#');
        // Throws on text that is empty or not hexadecimal, and on a value beyond 32 bits.
        var value = uint.Parse(digits, NumberStyles.HexNumber, CultureInfo.InvariantCulture);
        // Six digits carry no alpha, so an opaque one is shifted in: FF8000 becomes FF8000FF,
        // which splits into 255, 128, 0 and 255.
        if (digits.Length == 6)
            value = (value << 8) | 255;
        return FromBytes((int)(value >> 24), (int)(value >> 16 & 255), (int)(value >> 8 & 255), (int)(value & 255));
    }

    public Color WithAlpha(float alpha) => this with { A = alpha };

    public Vector4 ToVector4() => new(R, G, B, A);

    public static Color FromVector4(Vector4 v) => new(v.X, v.Y, v.Z, v.W);

    /// <summary>
    /// Relies on the operators not clamping, since b - a may be negative: from 1 to 0 at 0.25 gives
    /// 1 + (-1) * 0.25 = 0.75.
    /// </summary>
    public static Color Lerp(Color a, Color b, float t) => a + (b - a) * Math.Clamp(t, 0, 1);

    public static Color operator +(Color a, Color b) => new(a.R + b.R, a.G + b.G, a.B + b.B, a.A + b.A);

    public static Color operator -(Color a, Color b) => new(a.R - b.R, a.G - b.G, a.B - b.B, a.A - b.A);

    public static Color operator *(Color a, Color b) => new(a.R * b.R, a.G * b.G, a.B * b.B, a.A * b.A);

    public static Color operator *(Color a, float f) => new(a.R * f, a.G * f, a.B * f, a.A * f);

    public static implicit operator Color(Color32 c) => FromBytes(c.R, c.G, c.B, c.A);
}

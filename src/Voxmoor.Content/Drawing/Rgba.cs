/*
 * Holds a pixel colour and the arithmetic on it; mixing, scaling and greys pass through Byte,
 * which rounds and clamps, so results saturate instead of wrapping.
 */
namespace Voxmoor.Content.Drawing;

/// <summary>One colour of eight bits a channel, not multiplied by its alpha.</summary>
public readonly record struct Rgba(byte R, byte G, byte B, byte A = 255)
{
    public static readonly Rgba Clear = default;

    public static Rgba Hex(int rgb) => new((byte)(rgb >> 16), (byte)(rgb >> 8), (byte)rgb);

    public static Rgba Grey(int value) => new(Byte(value), Byte(value), Byte(value));

    public Rgba WithAlpha(int alpha) => this with { A = Byte(alpha) };

    /// <summary>
    /// Alpha is mixed like the other channels, so going halfway to Clear halves the colour as well
    /// as the opacity.
    /// </summary>
    public Rgba Mix(Rgba other, float share) => new(
        Byte(R + (other.R - R) * share), Byte(G + (other.G - G) * share),
        Byte(B + (other.B - B) * share), Byte(A + (other.A - A) * share));

    public Rgba Times(float factor) => new(Byte(R * factor), Byte(G * factor), Byte(B * factor), A);

    public Rgba Times(Rgba tint) => new(Byte(R * tint.R / 255f), Byte(G * tint.G / 255f), Byte(B * tint.B / 255f), A);

    public float Luma => (0.299f * R + 0.587f * G + 0.114f * B) / 255f;

    /// <summary>
    /// Halves round to the even number: 2.5 gives 2, 3.5 gives 4.
    /// </summary>
    public static byte Byte(float value) => (byte)Math.Clamp(MathF.Round(value), 0, 255);
}

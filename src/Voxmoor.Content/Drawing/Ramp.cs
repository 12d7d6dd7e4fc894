namespace Voxmoor.Content.Drawing;

/// <summary>
/// The tones of one material, dark to light. Seven tones, the material's own colour in the middle (3);
/// shadows turn towards violet and lights towards yellow, as under a sun.
/// </summary>
public sealed class Ramp(params Rgba[] tones)
{
    public const int Middle = 3;

    public Rgba this[int tone] => tones[Math.Clamp(tone, 0, tones.Length - 1)];

    public Rgba this[float tone] => this[(int)MathF.Round(tone)];

    public static Ramp Of(int rgb, float contrast = 1, float turn = 1)
    {
        Lch middle = Lch.From(Rgba.Hex(rgb));
        var tones = new Rgba[7];
        for (int i = 0; i < tones.Length; i++)
        {
            int step = i - Middle;
            Lch c = middle with
            {
                L = middle.L + step * 0.05f * contrast,
                C = middle.C * (1 - 0.05f * Math.Abs(step)),
            };
            c = step < 0 ? c.Towards(300, -step * 5f * turn) : c.Towards(95, step * 5f * turn);
            tones[i] = c.ToRgba();
        }
        return new Ramp(tones);
    }

    /// <summary>Neutral tones for art that code tints: the lightest stay below white so that tints keep their depth.</summary>
    public static Ramp Grey(int middle, int step = 16) =>
        new([.. Enumerable.Range(-3, 7).Select(i => Rgba.Grey(middle + i * step))]);

    public Ramp Shift(int by) => new([.. Enumerable.Range(0, 7).Select(i => this[i + by])]);

    public Ramp WithAlpha(int alpha) => new([.. tones.Select(tone => tone.WithAlpha(alpha))]);

    public Ramp Mix(Ramp other, float share) => new([.. Enumerable.Range(0, 7).Select(i => this[i].Mix(other[i], share))]);
}

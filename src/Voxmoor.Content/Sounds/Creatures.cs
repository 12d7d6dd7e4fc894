/*
 * Builds calls and movements that don't belong to a single creature, from noise, tones and the
 * struck, wet and dull sounds of Matter. The methods don't depend on one another and keep no
 * state: each makes a new Wave, and those that vary take their chance from the Dice passed in.
 * Together lays finished waves over each other at given times.
 */
using Voxmoor.Content.Drawing;
using static Voxmoor.Content.Sounds.Matter;

namespace Voxmoor.Content.Sounds;

/// <summary>Calls that several kinds of creatures share.</summary>
public static class Creatures
{
    /// <summary>Wings: a saw that wavers.</summary>
    public static Wave Buzz(float seconds, Dice d, float hertz, float wobble = 0.3f)
    {
        // A random angle, almost a full circle, so that two buzzes don't waver in step.
        float start = d.Float() * 6;
        var wave = new Wave(seconds);
        double phase = 0;
        for (int i = 0; i < wave.Samples.Length; i++)
        {
            float t = (float)i / Wave.Rate;
            // Sums up the pitch sample by sample, as multiplying time by a changing pitch would
            // make the saw jump. With a wobble of 0.5 the pitch strays by at most 8.5 percent: 175
            // hertz moves between about 160 and 190.
            phase += hertz * (1 + wobble * 0.12f * MathF.Sin(start + t * 11) + wobble * 0.05f * MathF.Sin(t * 37)) / Wave.Rate;
            float saw = (float)(phase % 1) * 2 - 1;
            wave.Samples[i] = saw * (0.75f + 0.25f * MathF.Sin(t * 19 + start)) + d.Float(-0.12f, 0.12f);
        }
        return wave.Low(2600).Band(hertz * 3.2f, 0.5f);
    }

    /// <summary>Air between teeth.</summary>
    public static Wave Hiss(float seconds, Dice d, float hertz = 5200, float flutter = 0) =>
        Wave.Noise(seconds, d).Band(u => hertz * (0.85f + 0.3f * u), 0.8f).Swell(0.35f, 1)
            .Each((x, u) => x * (1 - flutter * (0.5f + 0.5f * MathF.Sin(u * seconds * 190))));

    /// <summary>Small hard legs or bones.</summary>
    public static Wave Rattle(float seconds, Dice d, float perSecond, float hertz)
    {
        var all = new Wave(seconds);
        // Gaps vary by 40 percent around the mean: at 20 a second they last 0.03 to 0.07 s. The
        // rate must be above zero, or time never moves forward.
        for (float at = 0.003f; at < seconds - 0.05f; at += d.Float(0.6f, 1.4f) / perSecond)
        {
            float pitch = hertz * d.Float(0.75f, 1.35f);
            all.Add(Strike(0.07f, d, 0.85f, new(pitch, 0.045f, 1), new(pitch * 2.42f, 0.025f, 0.6f)), at, d.Float(0.4f, 1));
        }
        return all;
    }

    /// <summary>A peep that runs up or down.</summary>
    public static Wave Peep(float seconds, float from, float to) =>
        Wave.Tone(seconds, u => from + (to - from) * u, u => MathF.Sin(MathF.PI * MathF.Sqrt(u)))
            .Add(Wave.Tone(seconds, u => 2 * (from + (to - from) * u), u => 0.18f * MathF.Sin(MathF.PI * u)));

    /// <summary>Wet and heavy: slime that lands.</summary>
    public static Wave Squelch(float seconds, Dice d, float size = 1) =>
        Bubbles(seconds, d, (int)(16 * seconds / 0.4f), 130 / size, 620 / size).Add(Thud(seconds * 0.7f, d, 88 / size), 0, 0.7f)
            .Add(Wave.Noise(seconds, d).Band(u => (500 + 900 * u) / size, 2.4f).Swell(0.25f, 1.5f), 0, 0.8f);

    public static Wave Wings(float seconds, Dice d, float perSecond, float hertz = 700)
    {
        var all = new Wave(seconds);
        // Beats come evenly and only their loudness varies. Above about 11 a second the 0.09 s
        // beats overlap. The loop stops early enough for the last beat to fit, and the rate must
        // be positive.
        for (float at = 0; at < seconds - 0.09f; at += 1 / perSecond)
            all.Add(Wave.Noise(0.09f, d).Band(hertz, 0.8f).Swell(0.3f, 1.5f), at, d.Float(0.7f, 1));
        return all;
    }

    public static Wave Together(params ReadOnlySpan<(float At, float Gain, Wave Wave)> parts)
    {
        // Starts short and relies on Add to lengthen it as parts come in; with no parts, 0.05 s of
        // silence is left.
        var all = new Wave(0.05f);
        foreach ((float at, float gain, Wave wave) in parts)
            all.Add(wave, at, gain);
        return all;
    }
}

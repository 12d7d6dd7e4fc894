using Voxmoor.Content.Drawing;

namespace Voxmoor.Content.Sounds;

/// <summary>How things sound when they are struck, broken or poured.</summary>
public static class Matter
{
    /// <summary>One way in which a body rings.</summary>
    /// <param name="Hertz">Its pitch.</param>
    /// <param name="Seconds">How long until a thousandth of it is left.</param>
    /// <param name="Gain">How much of it is heard.</param>
    public readonly record struct Mode(float Hertz, float Seconds, float Gain);

    /// <summary>A body that is struck: a short tap, and all its modes ringing after it.</summary>
    /// <param name="hardness">From a fist to a hammer: 0 to 1.</param>
    public static Wave Strike(float seconds, Dice dice, float hardness, params ReadOnlySpan<Mode> modes)
    {
        Wave tap = Wave.Noise(0.002f + (1 - hardness) * 0.008f, dice).Decay(0.012f, 0.0003f).Low(800 + hardness * 12000);
        var ring = new Wave(seconds);
        float[] output = ring.Samples;
        foreach (Mode mode in modes)
        {
            float hertz = MathF.Min(mode.Hertz * dice.Float(0.97f, 1.03f), Wave.Rate * 0.45f), radius = MathF.Exp(-6.9f / (mode.Seconds * Wave.Rate));
            float a = 2 * radius * MathF.Cos(MathF.Tau * hertz / Wave.Rate), b = -radius * radius, y1 = 0, y2 = 0;
            float gain = mode.Gain * dice.Float(0.75f, 1.25f) * MathF.Sin(MathF.Tau * hertz / Wave.Rate);
            for (int i = 0; i < output.Length; i++)
            {
                float y = a * y1 + b * y2 + (i < tap.Samples.Length ? tap.Samples[i] * gain : 0);
                (y2, y1) = (y1, y);
                output[i] += y;
            }
        }
        return ring.Add(tap, 0, 0.12f + hardness * 0.2f);
    }

    /// <summary>Many small pieces that rub and fall: gravel, sand, leaves, snow.</summary>
    /// <param name="when">Where in time most of them are: 0 all at the beginning, 1 spread evenly.</param>
    public static Wave Grains(float seconds, Dice dice, int count, float lowest, float highest, float grainSeconds, float when = 0.5f)
    {
        var all = new Wave(seconds);
        for (int i = 0; i < count; i++)
        {
            float at = MathF.Pow(dice.Float(), 2.2f - when * 1.2f) * (seconds - grainSeconds * 1.5f);
            float hertz = lowest * MathF.Pow(highest / lowest, dice.Float()), size = dice.Float();
            Wave grain = Wave.Noise(grainSeconds * dice.Float(0.5f, 1.5f), dice).Decay(grainSeconds, 0.0006f).Band(hertz, 1.4f);
            all.Add(grain, MathF.Max(0, at), (0.15f + size * size) * (1 - 0.6f * at / seconds));
        }
        return all;
    }

    /// <summary>Air and cloth: noise in a band that moves.</summary>
    public static Wave Whoosh(float seconds, Dice dice, Func<float, float> hertz, float q = 1.2f, float peak = 0.4f) =>
        Wave.Noise(seconds, dice).Band(hertz, q).Swell(peak, 1.5f);

    /// <summary>Bubbles of air that rise in water; small ones are high.</summary>
    public static Wave Bubbles(float seconds, Dice dice, int count, float lowest = 350, float highest = 1500)
    {
        var all = new Wave(seconds);
        for (int i = 0; i < count; i++)
        {
            float hertz = lowest * MathF.Pow(highest / lowest, dice.Float()), length = 14 / hertz + dice.Float(0.01f, 0.04f), rise = dice.Float(0.2f, 1.1f);
            Wave bubble = Wave.Tone(length, u => hertz * (1 + rise * u * u), u => MathF.Exp(-4 * u) * MathF.Min(1, u * 12));
            all.Add(bubble, dice.Float() * MathF.Max(0, seconds - length), dice.Float(0.25f, 1));
        }
        return all;
    }

    /// <summary>Water that is hit or poured.</summary>
    public static Wave Splash(float seconds, Dice dice, float size = 1) =>
        Wave.Noise(seconds, dice).Band(u => (2600 - 1500 * u) / size, 0.6f).Decay(seconds * 0.9f, 0.012f * size)
            .Add(Bubbles(seconds, dice, (int)(22 * seconds / 0.5f), 380 / size, 1700 / size), 0, 0.5f)
            .Add(Wave.Noise(0.12f, dice).Low(420 / size).Decay(0.12f, 0.004f), 0, 1.2f);

    /// <summary>A dull blow, as of a foot on soil.</summary>
    public static Wave Thud(float seconds, Dice dice, float hertz) =>
        Wave.Tone(seconds, u => hertz * (1.5f - 0.8f * MathF.Sqrt(u)), u => MathF.Exp(-7 * u) * MathF.Min(1, u * 60))
            .Add(Wave.Noise(seconds * 0.6f, dice).Low(hertz * 4).Decay(seconds * 0.5f), 0, 0.7f);

    /// <summary>A dull blow with a knock in it, which small loudspeakers can play too.</summary>
    public static Wave Blow(float seconds, Dice dice, float hertz) => Thud(seconds, dice, hertz).Add(Thud(0.1f, dice, 240), 0, 1.2f);

    /// <summary>Wood or a hinge that gives way by small jerks.</summary>
    public static Wave Creak(float seconds, Dice dice, float from, float to, float body = 700)
    {
        var wave = new Wave(seconds);
        float at = 0.004f;
        while (at < seconds - 0.02f)
        {
            Wave jerk = Strike(0.03f, dice, 0.6f, new Mode(body, 0.02f, 1), new Mode(body * 1.9f, 0.014f, 0.7f), new Mode(body * 3.1f, 0.01f, 0.4f));
            wave.Add(jerk, at, dice.Float(0.5f, 1));
            at += 1 / (from + (to - from) * at / seconds) * dice.Float(0.85f, 1.15f);
        }
        return new Wave(wave.Samples[..(int)(seconds * Wave.Rate)]).Swell(0.4f, 0.6f);
    }

    /// <summary>A burning or falling rumble.</summary>
    public static Wave Rumble(float seconds, Dice dice, float hertz) =>
        Wave.Noise(seconds, dice).Low(hertz).Low(hertz * 1.5f).Gain(6).Drive(1.2f);
}

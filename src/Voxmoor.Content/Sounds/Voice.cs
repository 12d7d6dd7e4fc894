using Voxmoor.Content.Drawing;

namespace Voxmoor.Content.Sounds;

/// <summary>
/// A throat: pulses of air through a mouth that changes its shape. The mouth's ways are letters: "a e i o u", "m" with closed
/// lips, "r" far back. What differs from animal to animal is written down here once.
/// </summary>
/// <param name="Pitch">In hertz.</param>
/// <param name="Size">Of the head: 1 is a man's, smaller heads sound brighter.</param>
/// <param name="Rough">0 sings, 1 growls.</param>
/// <param name="Breath">0 to 1: how much is air.</param>
/// <param name="Bleat">Tremblings in a second.</param>
/// <param name="BleatDepth">0 to 1.</param>
public sealed record Voice(float Pitch, float Size, float Rough = 0.15f, float Breath = 0.1f, float Bleat = 0, float BleatDepth = 0)
{
    /// <summary>The hertz of three resonances for each letter, and their strengths.</summary>
    private static readonly Dictionary<char, (float[] Hertz, float[] Gain)> Mouths = new()
    {
        ['a'] = ([760, 1250, 2600], [1, 0.6f, 0.25f]),
        ['e'] = ([520, 1800, 2550], [1, 0.45f, 0.3f]),
        ['i'] = ([310, 2250, 3000], [1, 0.4f, 0.3f]),
        ['o'] = ([450, 820, 2500], [1, 0.5f, 0.08f]),
        ['u'] = ([320, 720, 2300], [1, 0.3f, 0.05f]),
        ['m'] = ([240, 900, 2100], [0.55f, 0.05f, 0.03f]),
        ['r'] = ([560, 1150, 1900], [1, 0.7f, 0.5f]),
    };

    /// <summary>One call.</summary>
    /// <param name="mouth">The letters that it passes through.</param>
    /// <param name="tune">From the part of its time to a factor of the pitch; a gentle arch when missing.</param>
    /// <param name="peak">When it is loudest.</param>
    public Wave Say(float seconds, string mouth, Dice dice, Func<float, float>? tune = null, float peak = 0.25f)
    {
        tune ??= static u => 0.94f + 0.12f * MathF.Sin(u * MathF.PI);
        var throat = new Wave(seconds);
        float[] air = throat.Samples;
        float phase = 0, shake = 0, growl = 0, tremble = dice.Float() * 6;
        for (int i = 0; i < air.Length; i++)
        {
            float u = (float)i / air.Length;
            shake += (dice.Float(-1, 1) - shake) * 0.006f;
            tremble += Bleat * MathF.Tau / Wave.Rate;
            float wave = MathF.Sin(tremble);
            phase += Pitch * tune(u) * (1 + shake * (0.12f + Rough * 1.6f) + wave * BleatDepth * 0.06f) / Wave.Rate;
            if (phase >= 1)
            {
                phase--;
                // Rough voices leave out or weaken every other pulse.
                growl = Rough * dice.Float();
            }
            // Opens slowly, shuts at once.
            float pulse = phase < 0.62f ? MathF.Sin(phase / 0.62f * MathF.PI * 0.5f) * phase / 0.62f : MathF.Max(0, 1 - (phase - 0.62f) / 0.1f);
            float puff = dice.Float(-1, 1) * (Breath * 1.3f + Rough * 0.12f) * (0.35f + pulse);
            air[i] = ((pulse - 0.32f) * (1 - growl) * (1 - Breath * 0.75f) + puff) * (1 - BleatDepth * 0.5f * (1 + wave) * 0.9f);
        }
        var voice = new Wave(seconds);
        for (int formant = 0; formant < 3; formant++)
        {
            int f = formant;
            voice.Add(throat.Copy().Band(u => At(mouth, u, m => m.Hertz[f]) / Size, f == 0 ? 4 : 7)
                .Each((x, u) => x * At(mouth, u, m => m.Gain[f])));
        }
        return voice.Add(throat.High(3000 / Size), 0, 0.05f).Swell(peak, 0.7f);
    }

    private static float At(string mouth, float u, Func<(float[] Hertz, float[] Gain), float> value)
    {
        if (mouth.Length == 1)
            return value(Mouths[mouth[0]]);
        float at = u * (mouth.Length - 1);
        int i = Math.Min((int)at, mouth.Length - 2);
        float part = at - i, a = value(Mouths[mouth[i]]), b = value(Mouths[mouth[i + 1]]);
        part = part * part * (3 - 2 * part);
        return a + (b - a) * part;
    }
}

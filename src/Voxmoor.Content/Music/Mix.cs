/*
 * Collects waves into two channels, then adds the echo of a hall, brings the piece to a common
 * loudness and rounds off its peaks. Add may be called any number of times, in any order. Finish
 * comes once, after the last Add, because it replaces the channels with their processed form and a
 * second call would put a hall on the hall. Whether the piece loops decides how tails, echo and
 * ending are treated.
 */
using Voxmoor.Content.Sounds;

namespace Voxmoor.Content.Music;

/// <summary>Two channels in one hall. In a loop, what rings past the end goes on at the beginning.</summary>
public sealed class Mix(float seconds, bool loops)
{
    /// <summary>The mean power that all pieces have. Players start with a tenth of it, below steps and clicks.</summary>
    public const float Loudness = 0.18f;

    /// <summary>
    /// Delays in samples of different lengths, so that their echoes do not fall together into one
    /// audible beat.
    /// </summary>
    private static readonly int[] Combs = [1214, 1293, 1390, 1476, 1548, 1623];
    private static readonly int[] Smears = [403, 320, 247];

    public float[] Left { get; private set; } = new float[(int)(seconds * Wave.Rate)];

    public float[] Right { get; private set; } = new float[(int)(seconds * Wave.Rate)];

    public void Add(Wave wave, float at, float gain, float side)
    {
        // The squares of both gains add up to the square of gain, so a sound keeps its power
        // wherever it stands. At side 1 the left still gets 0.32 of it and the right 0.95. The
        // time must not be negative, as places wrap at the end alone.
        float left = gain * MathF.Sqrt(0.5f - side * 0.5f * 0.8f), right = gain * MathF.Sqrt(0.5f + side * 0.5f * 0.8f);
        int start = (int)(at * Wave.Rate), length = Left.Length;
        for (int i = 0; i < wave.Samples.Length; i++)
        {
            int place = start + i;
            if (place >= length)
            {
                if (!loops)
                    return;
                place %= length;
            }
            Left[place] += wave.Samples[i] * left;
            Right[place] += wave.Samples[i] * right;
        }
    }

    public Mix Finish()
    {
        Left = Hall(Left, 0);
        // Longer delays on the right make the two channels ring differently, which gives the hall
        // its width.
        Right = Hall(Right, 23);
        double power = 0;
        for (int i = 0; i < Left.Length; i++)
            power += Left[i] * Left[i] + Right[i] * Right[i];
        // One gain for both channels, from the root of their mean square, keeps the balance
        // between them.
        float gain = Loudness / (float)Math.Sqrt(power / (2 * Left.Length));
        int fade = loops ? 0 : Wave.Rate * 4;
        foreach (float[] channel in new[] { Left, Right })
        {
            for (int i = 0; i < channel.Length; i++)
            {
                float x = channel[i] * gain * (i < channel.Length - fade ? 1 : (float)(channel.Length - i) / fade), size = MathF.Abs(x);
                // Up to 0.5 nothing changes; above that the curve bends and stays under 0.9, so
                // 0.9 itself becomes about 0.8.
                channel[i] = size <= 0.5f ? x : MathF.CopySign(0.5f + 0.4f * MathF.Tanh((size - 0.5f) / 0.4f), x);
            }
        }

        return this;
    }

    /// <summary>Loops run through it twice, so that the hall already rings when they begin.</summary>
    private float[] Hall(float[] dry, int spread)
    {
        float[] wet = new float[dry.Length];
        foreach (int comb in Combs)
        {
            float[] line = new float[comb + spread];
            float dull = 0;
            int at = 0;
            // A loop's first round just fills the delay line, and the second writes what is heard.
            // Other pieces start at the second with a silent line.
            for (int round = loops ? 0 : 1; round < 2; round++)
            {
                for (int i = 0; i < dry.Length; i++)
                {
                    float old = line[at];
                    // Smooths what goes back into the line, so each echo comes back duller as well
                    // as weaker.
                    dull += (old - dull) * 0.55f;
                    line[at] = dry[i] + dull * 0.84f;
                    if (round == 1)
                        wet[i] += old;
                    if (++at == line.Length)
                        at = 0;
                }
            }
        }
        foreach (int smear in Smears)
        {
            float[] line = new float[smear + spread];
            int at = 0;
            for (int round = loops ? 0 : 1; round < 2; round++)
            {
                for (int i = 0; i < wet.Length; i++)
                {
                    float old = line[at], x = wet[i];
                    line[at] = x + old * 0.5f;
                    // Written in the last round alone, so a loop's first round still reads the
                    // input unchanged. Each smear works on the result of the one before.
                    if (round == 1)
                        wet[i] = old - x * 0.5f;
                    if (++at == line.Length)
                        at = 0;
                }
            }
        }
        for (int i = 0; i < wet.Length; i++)
            wet[i] = dry[i] + wet[i] * 0.055f;
        return wet;
    }
}

using Voxmoor.Content.Drawing;

namespace Voxmoor.Content.Sounds;

/// <summary>A piece of sound with one channel. Changes happen in place and give the wave back, so that they can be chained.</summary>
public sealed class Wave(float[] samples)
{
    public const int Rate = 32000;

    public Wave(float seconds) : this(new float[Math.Max(1, (int)(seconds * Rate))])
    {
    }

    public float[] Samples { get; private set; } = samples;

    public float Seconds => (float)Samples.Length / Rate;

    public static Wave Noise(float seconds, Dice dice)
    {
        var wave = new Wave(seconds);
        for (int i = 0; i < wave.Samples.Length; i++)
            wave.Samples[i] = dice.Float(-1, 1);
        return wave;
    }

    /// <summary>A tone whose pitch and loudness follow the part of its time that has passed.</summary>
    public static Wave Tone(float seconds, Func<float, float> pitch, Func<float, float> loudness)
    {
        var wave = new Wave(seconds);
        double phase = 0;
        for (int i = 0; i < wave.Samples.Length; i++)
        {
            float part = (float)i / wave.Samples.Length;
            phase += pitch(part) / Rate;
            wave.Samples[i] = MathF.Sin((float)(phase % 1) * MathF.Tau) * loudness(part);
        }
        return wave;
    }

    public Wave Copy() => new((float[])Samples.Clone());

    /// <summary>Lays another wave over this one, which grows when the other ends later.</summary>
    public Wave Add(Wave other, float at = 0, float gain = 1)
    {
        int start = (int)(at * Rate);
        if (start + other.Samples.Length > Samples.Length)
        {
            float[] longer = new float[start + other.Samples.Length];
            Samples.CopyTo(longer, 0);
            Samples = longer;
        }
        for (int i = 0; i < other.Samples.Length; i++)
            Samples[start + i] += other.Samples[i] * gain;
        return this;
    }

    public Wave Gain(float gain) => Each((x, _) => x * gain);

    /// <summary>Changes each sample; the second number is the part of the time that has passed.</summary>
    public Wave Each(Func<float, float, float> change)
    {
        for (int i = 0; i < Samples.Length; i++)
            Samples[i] = change(Samples[i], (float)i / Samples.Length);
        return this;
    }

    /// <summary>Dies away: after so many seconds a thousandth is left.</summary>
    public Wave Decay(float seconds, float attack = 0.001f)
    {
        for (int i = 0; i < Samples.Length; i++)
        {
            float t = (float)i / Rate;
            Samples[i] *= MathF.Exp(-6.9f * t / seconds) * MathF.Min(1, t / attack);
        }
        return this;
    }

    /// <summary>Rises and falls like one breath; the peak lies at a part of the time.</summary>
    public Wave Swell(float peak = 0.3f, float power = 1) => Each((x, u) =>
        x * MathF.Pow(u < peak ? MathF.Sin(u / peak * MathF.PI / 2) : MathF.Cos((u - peak) / (1 - peak) * MathF.PI / 2), power));

    public Wave Low(float hertz, float q = 0.7f) => Filter(0, _ => hertz, q);

    public Wave High(float hertz, float q = 0.7f) => Filter(2, _ => hertz, q);

    public Wave Band(float hertz, float q = 1) => Filter(1, _ => hertz, q);

    public Wave Low(Func<float, float> hertz, float q = 0.7f) => Filter(0, hertz, q);

    public Wave Band(Func<float, float> hertz, float q = 1) => Filter(1, hertz, q);

    public Wave Drive(float amount) => Each((x, _) => MathF.Tanh(x * amount));

    /// <summary>A small room: a few early echoes and a soft tail.</summary>
    public Wave Room(float seconds, float mix)
    {
        int[] delays = [1116, 1356, 1422, 1617];
        Wave dry = Copy(), wet = new(Seconds + seconds * 0.8f);
        foreach (int delay in delays)
        {
            float back = MathF.Pow(0.001f, (float)delay / Rate / seconds), dull = 0;
            float[] line = new float[delay];
            for (int i = 0; i < wet.Samples.Length; i++)
            {
                float old = line[i % delay];
                dull += (old - dull) * 0.5f;
                line[i % delay] = (i < dry.Samples.Length ? dry.Samples[i] : 0) + dull * back;
                wet.Samples[i] += old * 0.25f;
            }
        }
        return Gain(1 - mix * 0.5f).Add(wet, 0, mix);
    }

    /// <summary>Makes the end flow into the beginning; the wave gets shorter by the time that they share.</summary>
    public Wave Seamless(float shared)
    {
        int cross = (int)(shared * Rate), length = Samples.Length - cross;
        float[] loop = Samples[..length];
        for (int i = 0; i < cross; i++)
        {
            float u = (float)i / cross * MathF.PI / 2;
            loop[i] = Samples[i] * MathF.Sin(u) + Samples[length + i] * MathF.Cos(u);
        }
        Samples = loop;
        return this;
    }

    /// <summary>
    /// Ready for a file: centred, without clicks at its ends, and as loud as all others. Loudness is that of the loudest tenth
    /// of a second; peaks are bent down softly, never cut.
    /// </summary>
    public Wave Finish(float loudness, bool loops = false)
    {
        if (!loops)
        {
            High(35);
            int fade = Math.Min(Samples.Length / 3, 320), rise = Math.Min(Samples.Length / 4, 24);
            for (int i = 0; i < fade; i++)
                Samples[^(i + 1)] *= (float)i / fade;
            for (int i = 0; i < rise; i++)
                Samples[i] *= (float)i / rise;
        }
        float mean = Samples.Average(), now = Loudness();
        float gain = now > 0 ? loudness / now : 0;
        return Each((x, _) =>
        {
            float y = (x - mean) * gain, size = MathF.Abs(y);
            return size <= 0.6f ? y : MathF.CopySign(0.6f + 0.3f * MathF.Tanh((size - 0.6f) / 0.3f), y);
        });
    }

    /// <summary>The mean power of the loudest so many seconds.</summary>
    public float Loudness(float seconds = 0.1f)
    {
        int window = Math.Min(Samples.Length, (int)(seconds * Rate)), step = Math.Max(1, window / 4);
        double best = 0;
        for (int start = 0; start + window <= Samples.Length; start += step)
        {
            double sum = 0;
            for (int i = 0; i < window; i++)
                sum += Samples[start + i] * (double)Samples[start + i];
            best = Math.Max(best, sum / window);
        }
        return (float)Math.Sqrt(best);
    }

    /// <summary>Kinds: 0 lets lows pass, 1 a band, 2 highs. Its pitch may move with the part of the time that has passed.</summary>
    private Wave Filter(int kind, Func<float, float> hertz, float q)
    {
        float k = 1 / q, low = 0, band = 0, a1 = 0, a2 = 0, a3 = 0;
        for (int i = 0; i < Samples.Length; i++)
        {
            if (i % 32 == 0)
            {
                float g = MathF.Tan(MathF.PI * Math.Clamp(hertz((float)i / Samples.Length), 15, Rate * 0.45f) / Rate);
                a1 = 1 / (1 + g * (g + k));
                a2 = g * a1;
                a3 = g * a2;
            }
            float v3 = Samples[i] - low, v1 = a1 * band + a2 * v3, v2 = low + a2 * band + a3 * v3;
            band = 2 * v1 - band;
            low = 2 * v2 - low;
            Samples[i] = kind switch { 0 => v2, 1 => k * v1, _ => Samples[i] - k * v1 - v2 };
        }
        return this;
    }
}

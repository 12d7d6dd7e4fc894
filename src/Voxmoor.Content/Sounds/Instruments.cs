/*
 * Makes single notes, given a length and a pitch or, for the drums, with both fixed. String
 * simulates a plucked string in a loop of delayed samples, the bars and bells are struck modes
 * from Matter, and the piano and flute are sums of sine tones with a little noise. AddNoteBlocks
 * registers the note blocks from these, or from recipes of its own.
 */
using Voxmoor.Content.Drawing;
using static Voxmoor.Content.Sounds.Matter;

namespace Voxmoor.Content.Sounds;

/// <summary>What the music and the note blocks are played on. Each gives one note.</summary>
public static class Instruments
{
    /// <summary>A string: a burst of noise that runs round and loses its highs.</summary>
    /// <param name="bright">0 felt, 1 steel.</param>
    public static Wave String(float seconds, float hertz, Dice d, float bright = 0.5f, float ring = 3)
    {
        var wave = new Wave(seconds);
        float[] output = wave.Samples;
        // Samples in one round, less the roughly half a sample by which the averaging below delays
        // it. The whole part becomes the length of the line and the rest goes to the tuning
        // filter: 118.7 gives a length of 118, a part of 0.7 and a factor of 0.3 / 1.7 = 0.18.
        float period = Wave.Rate / hertz - 0.5f;
        int length = Math.Max(2, (int)period);
        float part = period - length, all = (1 - part) / (1 + part), old = 0, past = 0, low = 0;
        float[] line = new float[length];
        for (int i = 0; i < length; i++)
        {
            // Smooths the noise before it enters the string: a step of 0.12 at bright 0 dulls it,
            // 0.92 at bright 1 leaves it nearly raw.
            low += (d.Float(-1, 1) - low) * (0.12f + 0.8f * bright);
            line[i] = low;
        }
        // Plucked near its end, which leaves some overtones out.
        float[] pluck = (float[])line.Clone();
        // Reads from the copy because the index wraps round to entries that this loop has already
        // changed. A shift of a sixth weakens every sixth overtone.
        for (int i = 0; i < length; i++)
            line[i] = pluck[i] - 0.8f * pluck[(i + length / 6) % length];
        // The loss for one round, chosen so that a thousandth is left after hertz times ring
        // rounds, which is ring seconds. For 370 hertz and 3 s it is about 0.994. High overtones
        // die sooner through the averaging.
        float keep = MathF.Pow(0.001f, 1 / (hertz * ring)), last = 0;
        for (int i = 0; i < output.Length; i++)
        {
            // The slot is read here and refilled below, so the new value is heard one round later.
            int at = i % length;
            // The two weights add up to 1, so only keep drains the lowest tones. More brightness
            // favours the newest sample and spares the highs.
            float now = line[at], mean = keep * (now * (0.5f + bright * 0.18f) + last * (0.5f - bright * 0.18f));
            last = now;
            // Tunes it by parts of a sample.
            float tuned = all * mean + old - all * past;
            (old, past) = (mean, tuned);
            line[at] = tuned;
            output[i] = now;
        }
        // Takes out what lies well below the note, then fades the last twelfth to zero so the cut
        // makes no click.
        return wave.High(hertz * 0.5f).Each((x, u) => x * MathF.Min(1, (1 - u) * 12));
    }

    /// <summary>A wooden bar over a tube.</summary>
    public static Wave Marimba(float seconds, float hertz, Dice d) =>
        Strike(seconds, d, 0.25f, new(hertz, 0.9f, 1), new(hertz * 3.93f, 0.16f, 0.28f), new(hertz * 9.2f, 0.05f, 0.08f));

    /// <summary>
    /// Ring times grow with the length. The main mode outlasts the note and still has about half a
    /// percent at the end.
    /// </summary>
    public static Wave Bell(float seconds, float hertz, Dice d) =>
        Strike(seconds, d, 0.6f, new(hertz, seconds * 1.3f, 1), new(hertz * 2.76f, seconds * 0.6f, 0.35f), new(hertz * 5.4f, seconds * 0.25f, 0.15f));

    /// <summary>A soft piano: the hammer, and partials that are a little too wide.</summary>
    public static Wave Piano(float seconds, float hertz, Dice d)
    {
        var wave = new Wave(seconds);
        // High notes die sooner: 4.5 s up to 150 hertz, 3.8 s at 370, and 1.2 s from 1140 on.
        float life = Math.Clamp(5 - hertz / 300, 1.2f, 4.5f);
        for (int n = 1; n <= 7 && hertz * n < 9000; n++)
        {
            // Partials stretch with their number, the seventh by 0.85 percent, and higher ones are
            // weaker and fade faster.
            float pitch = hertz * n * MathF.Sqrt(1 + 0.00035f * n * n), gain = MathF.Pow(n, -1.55f) * d.Float(0.8f, 1.2f), fast = life / (0.6f + n * 0.5f);
            wave.Add(Wave.Tone(seconds, _ => pitch, u => gain * MathF.Exp(-6.9f * u * seconds / fast * 0.55f) * MathF.Min(1, u * seconds * 260)));
        }
        return wave.Add(Wave.Noise(0.03f, d).Band(900, 0.8f).Decay(0.025f), 0, 0.06f).Each((x, u) => x * MathF.Min(1, (1 - u) * 9));
    }

    /// <summary>
    /// Sway and Blow are shared by the harmonics, which makes them heard as one pipe. The breath
    /// takes 0.07 s to rise and 0.11 s to fall, so a note under about 0.18 s never reaches full
    /// strength.
    /// </summary>
    public static Wave Flute(float seconds, float hertz, Dice d)
    {
        // About five sways a second, 0.6 percent wide, which grow to that width over the first
        // 0.45 s.
        float Sway(float u) => 1 + 0.006f * MathF.Sin(u * seconds * 32) * MathF.Min(1, u * seconds * 2.2f);
        float Blow(float u) => MathF.Min(1, u * seconds * 14) * MathF.Min(1, (1 - u) * seconds * 9);
        return Wave.Tone(seconds, u => hertz * Sway(u), Blow)
            .Add(Wave.Tone(seconds, u => hertz * 2 * Sway(u), u => 0.24f * Blow(u))).Add(Wave.Tone(seconds, u => hertz * 3 * Sway(u), u => 0.08f * Blow(u)))
            .Add(Wave.Noise(seconds, d).Band(hertz * 1.02f, 5).Each((x, u) => x * Blow(u)), 0, 0.28f)
            .Add(Wave.Noise(0.05f, d).Band(hertz * 3, 1).Decay(0.05f, 0.006f), 0, 0.18f);
    }

    /// <summary>
    /// The pitch drops from 176 hertz to about 48 within the first 0.1 s, which gives the punch;
    /// the noise is the beater.
    /// </summary>
    public static Wave Kick(Dice d) =>
        Wave.Tone(0.4f, u => 46 + 130 * MathF.Exp(-16 * u), u => MathF.Exp(-6 * u) * MathF.Min(1, u * 200))
            .Add(Wave.Noise(0.01f, d).Low(3500).Decay(0.008f), 0, 0.3f);

    public static Wave Snare(Dice d) =>
        Wave.Noise(0.26f, d).Band(3200, 0.45f).Decay(0.2f).Add(Strike(0.2f, d, 0.8f, new(188, 0.12f, 1), new(331, 0.09f, 0.6f)), 0, 1.1f);

    public static Wave Stick(Dice d) => Strike(0.12f, d, 0.9f, new(2350, 0.045f, 1), new(3720, 0.03f, 0.6f), new(1180, 0.03f, 0.4f));

    public static Wave Shaker(Dice d) => Wave.Noise(0.09f, d).High(5200).Swell(0.25f, 2);

    /// <summary>The note blocks. All play the same note; the game tunes them by their speed.</summary>
    public static void AddNoteBlocks(SoundBook book)
    {
        // The common pitch. Recipes that use f / 4 or f * 4 play the same note in another octave,
        // so changing the factor by anything but a power of two puts a block out of tune with the
        // others.
        const float f = 369.99f;
        void Note(string name, Func<Dice, Wave> play) => book.Add($"Blocks/Note/{name}", play, 0.2f);

        Note("Harp", d => Piano(1.3f, f, d).Add(String(1.2f, f, d, 0.3f), 0, 0.3f));
        Note("Bass", d => String(1, f / 4, d, 0.25f, 2).Gain(1.6f));
        Note("SnareDrum", Snare);
        Note("ClicksAndSticks", Stick);
        Note("BassDrum", Kick);
        Note("Bells", d => Bell(1.8f, f * 4, d));
        Note("Flute", d => Flute(0.9f, f * 2, d));
        // The later bells stand at 1.19 and 1.5 times the first, a minor chord spread over 0.06 s.
        Note("Chimes", d => Bell(2, f * 4, d).Add(Bell(1.8f, f * 4.76f, d), 0.03f, 0.5f).Add(Bell(1.6f, f * 6, d), 0.06f, 0.35f));
        Note("Guitar", d => String(1.4f, f / 2, d, 0.6f));
        Note("Xylophone", d => Strike(0.7f, d, 0.8f, new(f * 4, 0.28f, 1), new(f * 12, 0.07f, 0.45f)));
        Note("IronXylophone", d => Strike(1.5f, d, 0.5f, new(f, 1.3f, 1), new(f * 4, 0.6f, 0.4f), new(f * 10.1f, 0.15f, 0.15f)));
        Note("CowBell", d => Strike(0.45f, d, 0.9f, new(f * 1.5f, 0.24f, 1), new(f * 2.23f, 0.2f, 0.9f), new(f * 4.1f, 0.08f, 0.4f)));
        Note("Didgeridoo", d => new Voice(f / 4, 0.8f, 0.12f, 0.06f, 5, 0.2f).Say(1.1f, "uoiou", d, _ => 1, 0.15f));
        // Sign turns the sine into a square wave and drops its level, so the fade must be applied
        // in the same step.
        Note("Bit", _ => Wave.Tone(0.5f, _ => f, _ => 1).Each((x, u) => MathF.Sign(x) * MathF.Exp(-3 * u)).Low(7000));
        Note("Banjo", d => String(0.8f, f, d, 0.95f, 1.1f).Add(Strike(0.1f, d, 0.7f, new Mode(520, 0.05f, 1)), 0, 0.3f));
        Note("Pling", d => Wave.Tone(1.1f, _ => f, u => MathF.Exp(-4 * u)).Add(Wave.Tone(1.1f, _ => f * 2, u => 0.5f * MathF.Exp(-6 * u)))
            .Add(Wave.Tone(0.5f, _ => f * 7, u => 0.25f * MathF.Exp(-10 * u))).Add(Stick(d), 0, 0.05f));
    }
}

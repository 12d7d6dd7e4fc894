/*
 * Turns notes, chords and drum strokes into waves and lays them into a Mix. Add, Pad and Hit look
 * for the sound in their own store, make it on first use, and pass it on with its time, force and
 * side. Even brings new sounds to a like loudness, so that force alone sets the balance between
 * players. The dice shape a sound when it is made and also vary the start and force of notes and
 * strokes, so the order of calls affects the result. Finish is called after the last of them.
 */
using Voxmoor.Content.Drawing;
using Voxmoor.Content.Sounds;

namespace Voxmoor.Content.Music;

public enum Drum
{
    Kick,
    Snare,
    Stick,
    Shaker,
}

/// <summary>Plays notes into a mix. Each note of each instrument is made once and then used again.</summary>
public sealed class Orchestra(float seconds, bool loops, Dice dice)
{
    /// <summary>
    /// A stored sound keeps the chance details it was made with, and Mix.Add only reads its
    /// samples, so one wave can serve many notes.
    /// </summary>
    private readonly Dictionary<(Player, int, int), Wave> _notes = [];
    private readonly Dictionary<(int, int), Wave> _pads = [];
    private readonly Dictionary<Drum, Wave> _drums = [];
    private readonly Mix _mix = new(seconds, loops);

    /// <param name="side">-1 left, 1 right.</param>
    public void Add(Player player, int key, float at, float length, float force, float side)
    {
        if (player == Player.None)
            return;
        // A few lengths are enough: what rings, rings.
        int size = length < 0.6f ? 1 : length < 1.3f ? 2 : length < 2.6f ? 4 : 6;
        if (!_notes.TryGetValue((player, key, size), out Wave? note))
            _notes[(player, key, size)] = note = Make(player, key, size * 0.62f);
        // A slightly late start and uneven force keep repeats of one stored wave from sounding the
        // same.
        _mix.Add(note, at + dice.Float(0, 0.012f), force * dice.Float(0.88f, 1.08f), side);
    }

    /// <summary>Soft long chords in the background.</summary>
    public void Pad(int[] keys, float at, float length, float force)
    {
        for (int i = 0; i < keys.Length; i++)
        {
            // Length counts in hundredths of a second, so chords of equal length share their keys'
            // waves. Neighbouring notes go to opposite sides.
            var name = (keys[i], (int)(length * 100));
            if (!_pads.TryGetValue(name, out Wave? pad))
                _pads[name] = pad = MakePad(keys[i], length * 1.25f);
            _mix.Add(pad, at, force * 0.2f, i % 2 == 0 ? -0.6f : 0.6f);
        }
    }

    public void Hit(Drum drum, float at, float force)
    {
        if (!_drums.TryGetValue(drum, out Wave? hit))
        {
            // Drums are measured over a tenth of a second, because over the usual 1.2 such short
            // sounds would count as faint and be raised too far.
            _drums[drum] = hit = Even(drum switch
            {
                Drum.Kick => Instruments.Kick(dice),
                Drum.Snare => Instruments.Snare(dice),
                Drum.Stick => Instruments.Stick(dice),
                _ => Instruments.Shaker(dice),
            }, 0.1f);
        }

        _mix.Add(hit, at + dice.Float(0, 0.006f), force * dice.Float(0.85f, 1.1f), drum == Drum.Shaker ? 0.4f : 0);
    }

    public Mix Finish() => _mix.Finish();

    /// <summary>
    /// Key 69 is 440 hertz and twelve keys double it, so 57 gives 220.
    /// </summary>
    private static float Hertz(int key) => 440 * MathF.Pow(2, (key - 69) / 12f);

    /// <param name="seconds">What counts is all that is heard in that time: a string dies away, and a flute goes on.</param>
    private static Wave Even(Wave note, float seconds = 1.2f) => note.Gain(0.2f / MathF.Max(0.0001f, note.Loudness(seconds)));

    private Wave Make(Player player, int key, float length)
    {
        float hertz = Hertz(key);
        // Struck and plucked players get time to ring beyond the note or a fixed length of their
        // own. Bells sound an octave above the written key, and a player without a case is bowed.
        return Even(player switch
        {
            Player.Piano => Instruments.Piano(length + 1.2f, hertz, dice).Low(3400),
            Player.Harp => Instruments.String(length + 1.6f, hertz, dice, 0.3f, 4),
            Player.Guitar => Instruments.String(length + 1, hertz, dice, 0.5f, 2.6f).Low(4200),
            Player.Pizzicato => Instruments.String(0.45f, hertz, dice, 0.3f, 0.35f),
            Player.Flute => Instruments.Flute(length, hertz, dice),
            Player.Marimba => Instruments.Marimba(1.2f, hertz, dice),
            Player.Bells => Instruments.Bell(2.4f, hertz * 2, dice).Low(6000),
            Player.Horn => Brass(length, hertz),
            _ => Bowed(length, hertz),
        });
    }

    private Wave Bowed(float length, float hertz)
    {
        var strings = new Wave(length + 0.25f);
        for (int i = 0; i < 3; i++)
            strings.Add(Saw(length + 0.25f, hertz * dice.Float(0.9965f, 1.0035f), 5.2f + i * 0.4f));
        // The note swells in over about a seventh of a second and dies away over the last quarter,
        // which also avoids clicks at its ends.
        return strings.Low(1100 + hertz * 1.8f).High(hertz * 0.7f).Each((x, u) => x * MathF.Min(1, u * length * 7) * MathF.Min(1, (1 - u) * length * 4));
    }

    /// <summary>
    /// The filter opens with the attack, from 1.2 towards 5.4 times the pitch, and closes slowly to
    /// about 3.7, so the tone brightens as it is blown.
    /// </summary>
    private static Wave Brass(float length, float hertz) =>
        Saw(length + 0.2f, hertz, 4.6f).Low(u => hertz * (1.2f + 4.2f * MathF.Min(1, u * length * 6) * (1 - 0.4f * u)), 0.8f)
            .Each((x, u) => x * MathF.Min(1, u * length * 14) * MathF.Min(1, (1 - u) * length * 5));

    private static Wave Saw(float length, float hertz, float sway)
    {
        var wave = new Wave(length);
        double phase = 0;
        for (int i = 0; i < wave.Samples.Length; i++)
        {
            // The step is the share of a cycle that passes in one sample. The sway grows over the
            // first half second, so a note starts steady.
            float t = (float)i / Wave.Rate, step = hertz * (1 + 0.0035f * MathF.Sin(t * sway * MathF.Tau) * MathF.Min(1, t * 2)) / Wave.Rate;
            phase = (phase + step) % 1;
            float p = (float)phase, saw = 2 * p - 1;
            // Rounds the jump, which would mirror highs back as noise.
            if (p < step)
                saw -= 2 * (p / step) - p / step * (p / step) - 1;
            else if (p > 1 - step)
                saw -= (p - 1) / step * ((p - 1) / step) + 2 * ((p - 1) / step) + 1;
            wave.Samples[i] = saw;
        }
        return wave;
    }

    private Wave MakePad(int key, float length)
    {
        float hertz = Hertz(key);
        var pad = new Wave(length);
        for (int i = 0; i < 3; i++)
        {
            // The outer two voices lie 0.32 percent to either side, about 1.4 hertz at key 69, and
            // beat slowly against the middle one.
            float tuned = hertz * (1 + (i - 1) * 0.0032f) * dice.Float(0.9995f, 1.0005f);
            pad.Add(Saw(length, tuned, 0.3f));
        }
        // The filter opens from 420 to 940 hertz by the middle and closes again. The bound of
        // 0.999 below keeps the sine above zero, since a negative number raised to 0.7 is not a
        // number.
        return Even(pad.Low(u => 420 + 520 * MathF.Sin(u * MathF.PI), 0.6f).Low(1800)
            .Each((x, u) => x * MathF.Pow(MathF.Sin(MathF.PI * MathF.Min(0.999f, u * 1.02f)), 0.7f)));
    }
}

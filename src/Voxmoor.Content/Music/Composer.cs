/*
 * Turns a Song into a finished Mix: the constructor writes the whole piece into an Orchestra and
 * Play then has it finished. Section writes eight bars of tune and calls Accompany for what lies
 * beneath, which lays pad, bass, broken chords and drums bar by bar. Accompany alone moves _bar,
 * the place in the piece, so sections must be written in the order they are heard. Composer and
 * Orchestra draw from the same dice, so an added or moved draw shifts the ones after it. Pitches
 * are counted in scale steps until Key turns them into semitones.
 */
using Voxmoor.Content.Drawing;

namespace Voxmoor.Content.Music;

/// <summary>
/// Writes a piece out: an opening, the verse twice, a bridge, the verse once more and a close. A melody is one short idea that
/// comes back over changing chords and ends on a note of rest; the other parts lean on the same chords.
/// </summary>
public sealed class Composer
{
    /// <summary>How eight eighths of a bar can be shared out.</summary>
    private static readonly int[][] Rhythms = [[4, 4], [2, 2, 4], [3, 3, 2], [6, 2], [4, 2, 2], [3, 1, 4], [2, 4, 2], [2, 2, 2, 2], [3, 1, 2, 2]];

    /// <summary>
    /// Semitones above the root for the seven steps of an octave. Key and Nearest both count on
    /// there being seven.
    /// </summary>
    private static readonly Dictionary<Scale, int[]> Steps = new()
    {
        [Scale.Major] = [0, 2, 4, 5, 7, 9, 11],
        [Scale.Minor] = [0, 2, 3, 5, 7, 8, 10],
        [Scale.Dorian] = [0, 2, 3, 5, 7, 9, 10],
        [Scale.Lydian] = [0, 2, 4, 6, 7, 9, 11],
    };

    /// <summary>
    /// Shared by all parts, with times in seconds: an eighth is 30 divided by the tempo, so 0.25 at
    /// 120.
    /// </summary>
    private readonly Song _song;
    private readonly Dice _dice;
    private readonly Orchestra _orchestra;
    private readonly float _eighth;
    private int _bar;

    private Composer(Song song)
    {
        _song = song;
        _dice = new Dice(song.Seed);
        _eighth = 30 / song.Tempo;
        // Fast pieces have more bars, so that all last about two minutes.
        int verses = song.Tempo > 100 ? 4 : 2;
        // Must equal the bars written below, since the mix gets its length from it. A slow loop
        // has 4 + 8 * 4 = 36 bars, a fast one 4 + 8 * 6 + 8 = 60; a piece that ends has two more
        // for its close.
        int bars = 4 + 8 * (verses + 2) + (song.Tempo > 100 ? 8 : 0) + (song.Loops ? 0 : 2);
        // The four seconds added to a piece that ends give the last notes room to ring, and
        // Mix.Finish fades over just that time.
        _orchestra = new Orchestra(bars * 8 * _eighth + (song.Loops ? 0 : 4), song.Loops, _dice);
        (int[] Rhythm, int[] Way)[] idea = Idea(), other = Idea();
        Accompany(song.Verse[..4], 0.6f, false);
        for (int i = 0; i < verses; i++)
            Section(song.Verse, song.Parts.Lead, idea, 0.8f + 0.1f * i, i > 0);
        Section(song.Bridge, song.Parts.Answer, other, 0.9f, true);
        if (song.Tempo > 100)
            Section(song.Bridge, song.Parts.Lead, other, 1, true);
        Section(song.Verse, song.Parts.Lead, idea, 1, true, song.Parts.Answer);
        if (!song.Loops)
            Accompany("11", 0.5f, false);
    }

    public static Mix Play(Song song) => new Composer(song)._orchestra.Finish();

    /// <summary>Two bars: when notes come, and how the tune moves between them.</summary>
    private (int[] Rhythm, int[] Way)[] Idea() =>
    [
        .. Enumerable.Range(0, 2).Select(_ =>
        {
            // Each row of Rhythms adds up to 8, or the notes would not fill the bar. Moves of one
            // step stand twice in the list below, so the tune favours them over leaps.
            int[] rhythm = Rhythms[_dice.Int(0, Rhythms.Length - 1)];
            return (rhythm, rhythm.Select(_ => _dice.Of(-2, -1, -1, 0, 1, 1, 2, 3)).ToArray());
        }),
    ];

    /// <summary>
    /// Needs exactly eight chords, written as digits from '1': fewer would throw, and more would
    /// move _bar on past the tune.
    /// </summary>
    private void Section(string chords, Player lead, (int[] Rhythm, int[] Way)[] idea, float force, bool full, Player second = Player.None)
    {
        // The start is kept because Accompany moves _bar eight bars on before the tune is written.
        int start = _bar, step = 7 + _dice.Int(0, 4);
        Accompany(chords, force, full);
        for (int bar = 0; bar < 8; bar++)
        {
            int chord = chords[bar] - '1';
            // Every fourth bar leaves the idea and comes to rest on two long notes, the eighth bar
            // on a single one.
            bool ends = bar % 4 == 3;
            (int[] rhythm, int[] way) = ends ? (bar == 7 ? [8] : [4, 4], [0, -1]) : idea[bar % 2];
            int at = 0;
            for (int i = 0; i < rhythm.Length; i++)
            {
                step += way[i];
                // Strong beats belong to the chord; the tune stays within reach of a voice.
                if (at % 4 == 0 || ends)
                    step = Nearest(step, chord, ends && bar == 7);
                // One correction is enough. From a step between 5 and 15 a move and Nearest reach
                // 19 at most, which becomes 14, or 2 at least, which becomes 6.
                if (step > 15)
                    step -= 5;
                if (step < 5)
                    step += 4;
                // The first note of a bar and the closing bars are never left out. The step has
                // moved already, so the tune goes on beneath a rest.
                bool rests = !ends && i > 0 && _dice.Chance(_song.Calm);
                if (!rests)
                {
                    float time = ((start + bar) * 8 + at) * _eighth, length = rhythm[i] * _eighth * 1.15f;
                    _orchestra.Add(lead, Key(step), time, length, force * (at == 0 ? 1 : 0.8f), -0.15f);
                    // The second player joins on the first note of a bar, two scale steps lower,
                    // softer and on the other side.
                    if (second != Player.None && at == 0)
                        _orchestra.Add(second, Key(step - 2), time, length * 1.3f, force * 0.45f, 0.35f);
                }
                at += rhythm[i];
            }
        }
    }

    private void Accompany(string chords, float force, bool full)
    {
        foreach (char letter in chords)
        {
            int chord = letter - '1';
            float time = _bar * 8 * _eighth, bar = 8 * _eighth;
            // Lasts a little longer than the bar, so that one chord melts into the next.
            _orchestra.Pad(Chord(chord), time, bar * 1.12f, 0.5f * _song.Parts.Pad * force);
            // Keeps the bass low whatever the chord: a key of 62 becomes 50, while 64 drops two
            // octaves to 40.
            int ground = Key(chord) - 12 - (Key(chord) > 62 ? 12 : 0);
            if (full || _song.Parts.Ground == Player.Strings)
            {
                _orchestra.Add(_song.Parts.Ground, ground, time, bar * 0.6f, 0.45f * force, 0);
                // Comes on the sixth eighth, since 0.625 of a bar is five eighths, and lies a
                // fifth higher in even bars.
                if (full)
                    _orchestra.Add(_song.Parts.Ground, ground + (_bar % 2 == 0 ? 7 : 0), time + bar * 0.625f, bar * 0.35f, 0.34f * force, 0);
            }
            Figure(chord, time, force, full);
            Beat(time, force, full);
            // Goes last, because the bass and Figure pick their pattern by the bar being written.
            _bar++;
        }
    }

    /// <summary>The chord note by note, up and back.</summary>
    private void Figure(int chord, float time, float force, bool full)
    {
        int[] up = [0, 4, 7, 9, 11, 9, 7, 4], wide = [0, 4, 7, 4, 9, 7, 4, 7];
        int[] figure = _bar % 4 < 2 ? up : wide;
        // Quick pieces play every second eighth until the section is full: the rising figure then
        // gives 0, 7, 11, 7. Slow ones play all eight but may drop those off the beat.
        int every = full || _song.Tempo < 90 ? 1 : 2;
        for (int i = 0; i < 8; i += every)
        {
            if (_song.Tempo < 90 && i % 2 == 1 && _dice.Chance(_song.Calm))
                continue;
            _orchestra.Add(_song.Parts.Chords, Key(chord + figure[i]) - 12, time + i * _eighth, _eighth * 3, force * (i == 0 ? 0.55f : 0.38f), 0.3f);
        }
    }

    private void Beat(float time, float force, bool full)
    {
        // A kind of drums without a case stays silent, and so does the shaker outside full
        // sections.
        for (int i = 0; i < 8; i++)
        {
            float at = time + i * _eighth;
            switch (_song.Parts.Drums)
            {
                case Drums.Shaker when full:
                    _orchestra.Hit(Drum.Shaker, at, (i % 2 == 0 ? 0.2f : 0.11f) * force);
                    break;
                case Drums.Hands:
                    if (i is 0 or 5)
                        _orchestra.Hit(Drum.Kick, at, 0.4f * force);
                    if (i is 2 or 6)
                        _orchestra.Hit(Drum.Stick, at, 0.2f * force);
                    if (full)
                        _orchestra.Hit(Drum.Shaker, at, 0.11f * force);
                    break;
                case Drums.War:
                    if (i is 0 or 3 or 6)
                        _orchestra.Hit(Drum.Kick, at, (i == 0 ? 0.95f : 0.65f) * force);
                    if (full && i is 4 or 7)
                        _orchestra.Hit(Drum.Snare, at, (i == 4 ? 0.34f : 0.15f) * force);
                    if (full)
                        _orchestra.Hit(Drum.Shaker, at, 0.12f * force);
                    break;
            }
        }
    }

    /// <summary>The nearest step of the scale that belongs to a chord; at the very end its ground note.</summary>
    private static int Nearest(int step, int chord, bool ground)
    {
        // Always ends, as a ground note comes round every seven steps. The lower candidate is
        // tried first and wins a tie: over chord 0, step 3 goes to 2, while step 6 goes to 7.
        for (int away = 0; ; away++)
        {
            foreach (int candidate in new[] { step - away, step + away })
            {
                if (((candidate - chord) % 7 + 7) % 7 is var place && (place == 0 || !ground && place is 2 or 4))
                    return candidate;
            }
        }
    }

    /// <summary>Close together and around the same height, whatever the chord, so that it changes softly.</summary>
    private int[] Chord(int chord) =>
    [
        .. new[] { 0, 2, 4, 8 }.Select(part =>
        {
            // Folded by octaves into 55 to 69. With root 60 in major, the first chord gives 60,
            // 64, 67 and 74, and the last becomes 62.
            int key = Key(chord + part);
            while (key > 69)
                key -= 12;
            while (key < 55)
                key += 12;
            return key;
        }).Distinct(),
    ];

    private int Key(int step)
    {
        // Rounds down rather than towards zero, so steps below the root work: -1 gives octave -1
        // and place 6, a semitone under the root in major.
        int octave = (int)MathF.Floor(step / 7f);
        return _song.Root + octave * 12 + Steps[_song.Scale][step - octave * 7];
    }
}

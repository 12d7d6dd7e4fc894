/*
 * Registers the sounds of the menus and mini games in the book. Most are short tunes from named
 * notes, played by Tune on marimba and bell, by Fanfare on Horn and bell, or by Whistle on the
 * flute; the rest mix clicks, coins, blows and air. Looped calls pass through Rest, which sets the
 * pause before they repeat.
 */
using Voxmoor.Content.Drawing;
using static Voxmoor.Content.Sounds.BlockSounds;
using static Voxmoor.Content.Sounds.Matter;
using static Voxmoor.Content.Sounds.StepSounds;

namespace Voxmoor.Content.Sounds;

/// <summary>Buttons, coins and news, and the calls of the mini games: small wooden and metal notes of one key.</summary>
public static class InterfaceSounds
{
    /// <summary>
    /// Notes in hertz, which recipes shift by factors: 2 is an octave, 0.944 a half step down and
    /// 0.84 three half steps down.
    /// </summary>
    private const float C = 523.25f;
    private const float D = 587.33f;
    private const float E = 659.26f;
    private const float G = 783.99f;
    private const float A = 880;
    /// <summary>
    /// Twice C, so tunes that end on it close an octave above their first note.
    /// </summary>
    private const float High = 1046.5f;

    /// <summary>As loud as a file can be: the game plays them very softly.</summary>
    private const float TauntLoudness = 0.7f;

    public static void Add(SoundBook book)
    {
        // Tunes are finished before Room is called, so their notes share one echo. In
        // TradeComplete the coin is part of that mix too.
        book.Add("GUI/Button", d => Wood(0.12f, d, 0.5f).Add(Click(d, 1250), 0, 0.6f), 0.12f)
            .Add("GUI/Coins", d => Coin(d, 2600).Add(Coin(d, 3150), 0.07f, 0.8f).Add(Coin(d, 2850), 0.15f, 0.7f), 0.13f)
            .Add("GUI/Bonus", d => Tune(d, 0.09f, C, E, G, High).Room(0.7f, 0.3f), 0.16f)
            .Add("GUI/Notification", d => Tune(d, 0.12f, G, High).Room(0.5f, 0.25f), 0.14f)
            .Add("GUI/Warning", d => Tune(d, 0.16f, D, D * 0.84f).Add(Thud(0.2f, d, 95), 0, 0.5f), 0.16f)
            .Add("GUI/Photoshoot", d => Click(d, 2400).Add(Whoosh(0.12f, d, _ => 3000, 1), 0.02f, 0.4f).Add(Click(d, 1500), 0.11f, 1.1f), 0.14f)
            .Add("GUI/SignPostPopup", d => Wood(0.25f, d, 0.6f).Add(Cloth(0.2f, d, 0.2f), 0.02f, 0.5f), 0.13f)
            .Add("GUI/DestinationReached", d => Tune(d, 0.13f, C, G, E, High).Room(0.9f, 0.35f), 0.16f)
            .Add("GUI/TradeComplete", d => Coin(d, 2700).Gain(0.6f).Add(Tune(d, 0.1f, E, G, High), 0.08f).Room(0.6f, 0.25f), 0.16f);

        // The heartbeat is two blows 0.2 s apart, the second slightly lower. Losing steps down
        // from G to 261.6 hertz, through D * 0.944 = 554 instead of D, which darkens it.
        book.Add("HideAndSeek/HSChooseBlock", d => Tune(d, 0.1f, G, A, G, E), 0.16f)
            .Add("HideAndSeek/HSHeartbeat", d => Blow(0.24f, d, 62).Gain(1.3f).Add(Blow(0.25f, d, 56), 0.2f), 0.2f)
            .Add("HideAndSeek/HSHiderHidden", d => Whoosh(0.5f, d, u => 2300 - 1800 * u, 2.5f, 0.3f).Add(Tune(d, 0.1f, High, G, C), 0.05f, 0.6f), 0.15f)
            .Add("HideAndSeek/HSHiderInvalidPlace",
                d => Wood(0.2f, d, 0.8f).Add(Wood(0.25f, d, 0.8f), 0.13f).Add(Wave.Tone(0.3f, _ => 155, u => 1 - u), 0, 0.5f), 0.16f)
            .Add("HideAndSeek/HSHiderVisible", d => Whoosh(0.4f, d, u => 600 + 2400 * u, 2.5f, 0.6f).Add(Tune(d, 0.08f, C, G, High), 0.1f, 0.7f), 0.15f)
            .Add("HideAndSeek/HSLost", d => Tune(d, 0.24f, G, E, D * 0.944f, C / 2).Room(0.9f, 0.3f))
            .Add("HideAndSeek/HSSecondsLeft", d => Instruments.Marimba(0.35f, A, d).Add(Click(d, 1800), 0, 0.3f), 0.16f)
            .Add("HideAndSeek/HSWin", Fanfare);
        // They go on and on: what hides behind a block can't keep quiet.
        book.AddLoop("HideAndSeek/HSTaunt0", d => Whistle(d, 1.4f, C, E, G, E), TauntLoudness)
            .AddLoop("HideAndSeek/HSTaunt1", d => Whistle(d, 1.6f, G, G, A, High), TauntLoudness)
            .AddLoop("HideAndSeek/HSTaunt2", d => Laugh(d, 480), TauntLoudness)
            .AddLoop("HideAndSeek/HSTaunt3", d => Laugh(d, 640), TauntLoudness)
            .AddLoop("HideAndSeek/HSTaunt4",
                d => Rest(Knock(d, 0.8f).Add(Knock(d, 0.8f), 0.2f).Add(Knock(d, 1), 0.4f).Add(Knock(d, 0.8f), 0.7f), 1.6f),
                TauntLoudness);

        // On the win screen the second fanfare enters at 0.9 s, while the last horn of the first
        // still sounds until 1.36 s.
        book.Add("HungerGames/Start", d => Horn(d, 1.5f, 196).Add(Instruments.Kick(d), 0, 0.9f).Add(Instruments.Kick(d), 0.5f, 0.7f).Room(1.4f, 0.35f))
            .Add("HungerGames/GrayZone", d => Horn(d, 1.8f, 110).Add(Rumble(1.8f, d, 80).Swell(), 0, 0.4f))
            .Add("HungerGames/WinScreen", d => Fanfare(d).Add(Fanfare(d), 0.9f, 0.8f))
            .Add("HungerGames/LoseScreen", d => Tune(d, 0.3f, E, D, C * 0.944f, G / 2).Add(Horn(d, 1.6f, 98), 0.3f, 0.4f).Room(1.3f, 0.4f));
    }

    /// <summary>
    /// The upper modes at 1.51 and 2.4 times the pitch are no whole multiples, which gives the ring
    /// of metal.
    /// </summary>
    private static Wave Coin(Dice d, float hertz) =>
        Strike(0.4f, d, 1, new(hertz, 0.25f, 1), new(hertz * 1.51f, 0.2f, 0.8f), new(hertz * 2.4f, 0.12f, 0.5f));

    /// <summary>
    /// Starts the notes a step apart while each lasts 0.8 s, so they ring into one another. Four
    /// notes at 0.09 s start at 0, 0.09, 0.18 and 0.27 s and end at 1.07 s; the wave grows to hold
    /// them. The last is the loudest, to mark the close.
    /// </summary>
    private static Wave Tune(Dice d, float step, params ReadOnlySpan<float> notes)
    {
        var all = new Wave(0.1f);
        for (int i = 0; i < notes.Length; i++)
            all.Add(Instruments.Marimba(0.8f, notes[i], d).Add(Instruments.Bell(0.8f, notes[i], d), 0, 0.35f), i * step, i == notes.Length - 1 ? 1 : 0.8f);
        return all;
    }

    private static Wave Fanfare(Dice d)
    {
        var all = new Wave(0.1f);
        // Start, pitch and length of the notes. The horn plays 0.15 s longer than listed, so notes
        // 0.17 s apart join without a gap, and the bell doubles them an octave higher.
        foreach ((float at, float note, float length) in new[] { (0, C / 2, 0.16f), (0.17f, E / 2, 0.16f), (0.34f, G / 2, 0.16f), (0.51f, C, 0.7f) })
            all.Add(Horn(d, length + 0.15f, note), at, 0.8f).Add(Instruments.Bell(0.9f, note * 2, d), at, 0.4f);
        return all.Room(1, 0.3f);
    }

    /// <summary>Soft brass: many harmonics that open with the breath.</summary>
    private static Wave Horn(Dice d, float seconds, float hertz)
    {
        var horn = new Wave(seconds);
        for (int n = 1; n < 12; n++)
        {
            // A for loop has one n for all its rounds; the copy gives each tone function its own
            // harmonic, whenever it runs.
            int harmonic = n;
            float detune = d.Float(0.998f, 1.002f);
            // The exponent grows with the harmonic, so high ones need more breath. At half breath
            // the first keeps 55 percent of its level and the eleventh only 10, which makes the
            // tone brighten as it swells.
            horn.Add(Wave.Tone(seconds, _ => hertz * harmonic * detune, u =>
                MathF.Pow(harmonic, -0.9f) * MathF.Pow(MathF.Min(1, u * seconds * 9) * MathF.Min(1, (1 - u) * seconds * 6), 0.6f + harmonic * 0.25f)));
        }
        return horn;
    }

    /// <summary>
    /// Plays the notes an octave up, 0.22 s apart. Four end at 0.9 s, so a length of 1.4 leaves
    /// half a second of silence in the loop.
    /// </summary>
    private static Wave Whistle(Dice d, float seconds, params ReadOnlySpan<float> notes)
    {
        var all = new Wave(0.1f);
        for (int i = 0; i < notes.Length; i++)
            all.Add(Instruments.Flute(0.24f, notes[i] * 2, d), i * 0.22f);
        return Rest(all, seconds);
    }

    /// <summary>
    /// Five syllables that sink in pitch from 1.15 to 0.95 times hertz and in gain from 1 to 0.6.
    /// They end at 0.82 s and silence fills the rest of 1.7 s.
    /// </summary>
    private static Wave Laugh(Dice d, float hertz)
    {
        var all = new Wave(0.1f);
        for (int i = 0; i < 5; i++)
            all.Add(new Voice(hertz * (1.15f - i * 0.05f), 2, 0.05f, 0.2f).Say(0.14f, "ei", d).High(1500), i * 0.17f, 1 - i * 0.1f);
        return Rest(all, 1.7f);
    }

    /// <summary>
    /// Force acts as the hardness of the strike: more of it gives a shorter, brighter and stronger
    /// tap, while the gains of the modes stay as listed.
    /// </summary>
    private static Wave Knock(Dice d, float force) => Strike(0.3f, d, force, new(1450, 0.3f, 1), new(2210, 0.2f, 0.7f));

    /// <summary>Silence up to the full time.</summary>
    private static Wave Rest(Wave wave, float seconds) => new Wave(seconds).Add(wave);
}

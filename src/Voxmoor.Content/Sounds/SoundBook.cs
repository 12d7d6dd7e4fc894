using Voxmoor.Content.Drawing;

namespace Voxmoor.Content.Sounds;

/// <summary>All sound effects by path. Each is made from dice of its own, so that a change to one leaves the others as they are.</summary>
public sealed class SoundBook
{
    private readonly List<(string Path, Func<Dice, Wave> Make, float Loudness, bool Loops, float Slowest)> _sounds = [];

    /// <summary>
    /// How slowly the game may play what is added from now on. It gives a slow sound no more time, so that one ends in silence.
    /// </summary>
    public float Slowest { get; set; } = 1;

    public IEnumerable<string> Paths => _sounds.Select(sound => sound.Path);

    /// <param name="loudness">0.2 is usual, 0.1 soft.</param>
    public SoundBook Add(string path, Func<Dice, Wave> make, float loudness = 0.2f)
    {
        _sounds.Add((path, make, loudness, false, Slowest));
        return this;
    }

    /// <summary>Several takes, numbered from 1.</summary>
    public SoundBook Add(string path, int count, Func<Dice, Wave> make, float loudness = 0.2f)
    {
        for (int i = 1; i <= count; i++)
            Add($"{path}{i}", make, loudness);
        return this;
    }

    /// <summary>A sound that goes on and on without a seam.</summary>
    public SoundBook AddLoop(string path, Func<Dice, Wave> make, float loudness = 0.15f)
    {
        _sounds.Add((path, make, loudness, true, 1));
        return this;
    }

    public IEnumerable<ContentFile> Files() => _sounds.Select(sound => new ContentFile($"Audio/{sound.Path}.ogg", () =>
    {
        // Two equal channels cost no more than one, and all readers know them.
        float[] samples = Render(sound.Path).Samples;
        return Ogg.Encode(0.25f, Wave.Rate, sound.Loops, samples, samples);
    }));

    public Wave Render(string path)
    {
        var sound = _sounds.Find(s => s.Path == path);
        Wave wave = sound.Make(new Dice(SeedOf(path))).Finish(sound.Loudness, sound.Loops);
        return new Wave(wave.Seconds / sound.Slowest).Add(wave);
    }

    private static int SeedOf(string path)
    {
        uint hash = 2166136261;
        foreach (char letter in path)
            hash = (hash ^ letter) * 16777619;
        return (int)hash;
    }
}

namespace Voxmoor.Content.Music;

/// <summary>
/// What makes one piece of music different from all others. The rest follows from its dice: see <see cref="Composer"/>.
/// </summary>
/// <param name="Path">Below "Music/".</param>
/// <param name="Tempo">Quarter notes in a minute.</param>
/// <param name="Root">The key's ground note, as on a keyboard: 60 is the middle C.</param>
/// <param name="Verse">The steps of the scale on which the chords of eight bars stand.</param>
/// <param name="Bridge">The same for the middle part.</param>
/// <param name="Parts">Who plays.</param>
public sealed record Song(string Path, int Seed, float Tempo, int Root, Scale Scale, string Verse, string Bridge, Band Parts)
{
    /// <summary>It has no end: its last notes ring on over its beginning.</summary>
    public bool Loops { get; init; }

    /// <summary>How many eighths a melody leaves out: 0 lively, 1 hardly a note.</summary>
    public float Calm { get; init; } = 0.3f;
}

/// <summary>Seven steps of an octave.</summary>
public enum Scale
{
    Major,
    Minor,
    Dorian,
    Lydian,
}

/// <summary>Who plays what. None of the drums or the bass: they are silent.</summary>
public sealed record Band(Player Lead, Player Answer, Player Chords, Player Ground, float Pad = 1, Drums Drums = Drums.None);

public enum Player
{
    None,
    Piano,
    Harp,
    Guitar,
    Flute,
    Marimba,
    Bells,
    Strings,
    Horn,
    Pizzicato,
}

public enum Drums
{
    None,
    Shaker,
    Hands,
    War,
}

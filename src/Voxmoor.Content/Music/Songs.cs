/*
 * Lists the pieces of music as data and offers each as an Ogg file. Files pairs each song's path
 * with a callback, so nothing is composed while the list is being walked. When the callback runs,
 * Composer turns the song into a mix of two channels and the encoder makes the bytes.
 */
using static Voxmoor.Content.Music.Player;

namespace Voxmoor.Content.Music;

/// <summary>All music of the game: warm and calm for building, wider and lonelier for surviving, driven for fights.</summary>
public static class Songs
{
    /// <summary>
    /// Each verse and bridge has eight digits from 1 to 7, one step of the scale for each bar. Rows
    /// that leave out Calm get 0.3, a Pad left out is 1, and Drums left out are None. Each row has
    /// a seed of its own.
    /// </summary>
    public static readonly Song[] All =
    [
        new("MainMenu", 11, 76, 60, Scale.Major, "16451645", "42635415", new(Piano, Flute, Harp, Strings)) { Loops = true, Calm = 0.25f },

        new("Game1", 21, 70, 62, Scale.Major, "14151465", "64153425", new(Piano, Bells, Harp, None)),
        new("Game2", 22, 78, 55, Scale.Lydian, "12161265", "63416245", new(Guitar, Flute, Guitar, None, 0.8f)),
        new("Game3", 23, 66, 65, Scale.Major, "63416341", "25163425", new(Flute, Piano, Harp, Strings)),
        new("Game4", 24, 84, 57, Scale.Major, "15641564", "46354125", new(Marimba, Bells, Guitar, Guitar, 0.7f, Drums.Shaker)),
        new("Game5", 25, 62, 58, Scale.Lydian, "13421342", "62156215", new(Bells, Piano, Piano, None, 1.2f)) { Calm = 0.45f },

        new("SurvivalMultiplayer/Game1", 31, 68, 57, Scale.Dorian, "14171467", "37143714", new(Guitar, Flute, Guitar, None)) { Calm = 0.4f },
        new("SurvivalMultiplayer/Game2", 32, 60, 52, Scale.Minor, "16371637", "46514657", new(Piano, Strings, Piano, Strings, 1.2f)) { Calm = 0.45f },
        new("SurvivalMultiplayer/Game3", 33, 80, 50, Scale.Dorian, "17141741", "34173417", new(Flute, Guitar, Harp, Guitar, 0.8f, Drums.Hands)),
        new("SurvivalMultiplayer/Game4", 34, 72, 59, Scale.Minor, "13671367", "64136457", new(Harp, Flute, Harp, None, 1.1f)) { Calm = 0.35f },
        new("SurvivalMultiplayer/Game5", 35, 64, 53, Scale.Major, "61426142", "35413541", new(Horn, Piano, Piano, Strings, 1.1f)) { Calm = 0.4f },

        new("MiniGame/EpicMinigame", 41, 124, 50, Scale.Minor, "16371637", "46574657", new(Horn, Strings, Pizzicato, Strings, 0.8f, Drums.War)) { Calm = 0.1f },
        new("MiniGame/WaitingRoomMinigame", 42, 104, 60, Scale.Major, "14251425", "63256325",
            new(Marimba, Flute, Pizzicato, Guitar, 0.4f, Drums.Hands)) { Calm = 0.15f },
        new("Bosses/BeeQueenEpic", 43, 138, 52, Scale.Minor, "11671154", "66775511", new(Strings, Horn, Pizzicato, Strings, 0.9f, Drums.War)) { Calm = 0.05f },
    ];

    /// <summary>
    /// A stroke in a song's path becomes a folder, as in "Music/Bosses/BeeQueenEpic.ogg".
    /// </summary>
    public static IEnumerable<ContentFile> Files() => All.Select(song => new ContentFile($"Music/{song.Path}.ogg", () =>
    {
        // This is the slow part. Program calls Make for several files at once, so these callbacks
        // can run side by side.
        Mix mix = Composer.Play(song);
        return Sounds.Ogg.Encode(0.2f, Sounds.Wave.Rate, song.Loops, mix.Left, mix.Right);
    }));
}

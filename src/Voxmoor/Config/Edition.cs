using Voxmoor.Model.Core;

namespace Voxmoor.Config;

/// <summary>Which member of the game's family a build is, and how it is varied.</summary>
public sealed record Edition(AppType Type, EditionFlags Flags = EditionFlags.None)
{
    private const GlobalGameType BuildingModes =
        GlobalGameType.CreativeRentable | GlobalGameType.CreativeRenewable | GlobalGameType.CreativeEarth | GlobalGameType.OwnedRooms;

    /// <summary>As the build wrote it into the program's runtime configuration. Change it only before anything is shown.</summary>
    public static Edition Current { get; set; } = Parse(AppContext.GetData("Voxmoor.Edition") as string ?? "");

    /// <param name="words">The name of an edition and the names of flags, in any order, separated by spaces or commas.</param>
    /// <exception cref="FormatException">A word is neither.</exception>
    public static Edition Parse(string words)
    {
        var edition = new Edition(AppType.VoxmoorForge);
        foreach (var word in words.Split([' ', ','], StringSplitOptions.RemoveEmptyEntries))
        {
            edition = Enum.TryParse<AppType>(word, true, out var type) ? edition with { Type = type }
                : Enum.TryParse<EditionFlags>(word, true, out var flag) ? edition with { Flags = edition.Flags | flag }
                : throw new FormatException($"There is no edition or flag \"{word}\".");
        }

        return edition;
    }

    public bool Has(EditionFlags flag) => Flags.HasFlag(flag);

    /// <summary>Whether the menu may show a mode, whatever the configuration names.</summary>
    public bool Offers(GlobalGameType mode) => !Has((BuildingModes & mode) != 0 ? EditionFlags.SurvivalOnly : EditionFlags.CreativeOnly);
}

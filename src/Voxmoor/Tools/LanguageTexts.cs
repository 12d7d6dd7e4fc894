using System.Text.RegularExpressions;
using GameEngine.Resources;
using GameEngine.Scene;
using Voxmoor.Data.Texts;

namespace Voxmoor.Tools;

/// <summary>The texts of one language, from the content folder.</summary>
internal sealed partial class LanguageTexts : EngineObject
{
    static LanguageTexts() => ResourceLibrary.Register([".json"], Read);

    public required IReadOnlyList<(string Term, string Text)> Texts { get; init; }

    /// <summary>
    /// Whether a text from elsewhere can take the place of the game's own: it gets the same values, and a place without one, or half
    /// a place, is an exception wherever the text is used. Long formats could ask for a text of any length.
    /// </summary>
    public static bool CanStandFor(string? ownText, string text) =>
        ownText == null || !Place().Replace(text, place => ownText.Contains($"{{{place.Groups[1]}}}") ? "" : "{").AsSpan().ContainsAny('{', '}');

    private static LanguageTexts Read(string path, string file)
    {
        var texts = LanguageFile.Read(File.ReadAllText(file)).ToList();
        // The game's own file comes after those that a player put there.
        var own = ResourceLibrary.Index.Find(path, [".json"]).Last();
        if (own != file)
        {
            var ownTexts = LanguageFile.Read(File.ReadAllText(own)).ToDictionary();
            if (texts.Find(entry => !CanStandFor(ownTexts.GetValueOrDefault(entry.Term), entry.Text)) is { Term: { } term })
                throw new InvalidDataException($"{term} has places for values that it won't get");
        }

        return new LanguageTexts { Texts = texts };
    }

    [GeneratedRegex(@"\{(\d)(:[DFN]\d?)?\}")]
    private static partial Regex Place();
}

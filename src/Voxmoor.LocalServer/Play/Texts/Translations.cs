using Voxmoor.Data.Texts;

namespace Voxmoor.LocalServer.Play.Texts;

/// <summary>The language files, which the game reads too.</summary>
internal static class Translations
{
    private const string Folder = "Texts/";

    private static readonly Dictionary<string, Lazy<Dictionary<string, string>>> Languages = typeof(Translations).Assembly.GetManifestResourceNames()
        .Where(name => name.StartsWith(Folder, StringComparison.Ordinal))
        .ToDictionary(name => name[Folder.Length..], name => new Lazy<Dictionary<string, string>>(() => Read(name)));

    /// <param name="language">A code such as "de" or "zh-CN". Languages that the game doesn't speak get English.</param>
    public static string Of(string term, string language) =>
        Languages.GetValueOrDefault(language.Split('-')[0].ToLowerInvariant())?.Value.GetValueOrDefault(term)
        ?? Languages["en"].Value.GetValueOrDefault(term, term);

    private static Dictionary<string, string> Read(string name)
    {
        using var file = new StreamReader(typeof(Translations).Assembly.GetManifestResourceStream(name)!);
        return LanguageFile.Read(file.ReadToEnd()).ToDictionary();
    }
}

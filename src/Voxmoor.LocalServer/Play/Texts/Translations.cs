namespace Voxmoor.LocalServer.Play.Texts;

/// <summary>
/// The server's lines in every language of the game, from the text files beside this one. A file is a series of blocks with an
/// empty line between them: first the English text, then a line "code text" for each other language.
/// </summary>
internal static class Translations
{
    /// <summary>By English text, then by language.</summary>
    public static readonly IReadOnlyDictionary<string, Dictionary<string, string>> All = Read();

    /// <param name="language">A code such as "de" or "zh-CN". Languages that the game doesn't speak get English.</param>
    public static string Of(string english, string language) =>
        (All.GetValueOrDefault(english) ?? GameNames.All.GetValueOrDefault(english))?.GetValueOrDefault(language.Split('-')[0].ToLowerInvariant()) ?? english;

    private static Dictionary<string, Dictionary<string, string>> Read()
    {
        var all = new Dictionary<string, Dictionary<string, string>>();
        var assembly = typeof(Translations).Assembly;
        foreach (var name in assembly.GetManifestResourceNames().Where(name => name.StartsWith("Texts/", StringComparison.Ordinal)))
        {
            using var file = new StreamReader(assembly.GetManifestResourceStream(name)!);
            foreach (var block in file.ReadToEnd().ReplaceLineEndings("\n").Split("\n\n", StringSplitOptions.RemoveEmptyEntries))
            {
                var lines = block.Split('\n', StringSplitOptions.RemoveEmptyEntries);
                all[lines[0]] = lines.Skip(1).Select(line => line.Split(' ', 2)).ToDictionary(parts => parts[0], parts => parts[1]);
            }
        }
        return all;
    }
}

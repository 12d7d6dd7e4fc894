using System.Text;
using Voxmoor.Data.Texts;

namespace Voxmoor.Content.Texts;

/// <summary>
/// All texts of the game. The files beside this one are the sheets: a line "Key | English | Ukrainian | German" for each
/// text. Where the English column is empty, the shared tables of names have it. Names.txt translates whatever reads the same in
/// English: "English | Ukrainian | German". What a language lacks is shown in English.
/// </summary>
public static class TextTables
{
    public static readonly IReadOnlyList<string> Languages = ["en", "uk", "de"];

    private const string NamesSheet = "Names";

    /// <summary>A file for each language, with a line "Sheet/Key=Text" for each text.</summary>
    public static IEnumerable<ContentFile> Files()
    {
        var terms = Read();
        return Languages.Select((language, i) => new ContentFile($"Localization/{language}.txt", () => Write(terms, i)));
    }

    /// <summary>The texts of each term in the order of the languages; empty where there is none.</summary>
    public static SortedDictionary<string, string[]> Read()
    {
        var terms = new SortedDictionary<string, string[]>(StringComparer.Ordinal);
        foreach (var sheet in EnglishTexts.Sheets)
            foreach (var (key, text) in sheet.Texts)
                terms[$"{sheet.Name}/{key}"] = [text, "", ""];
        var assembly = typeof(TextTables).Assembly;
        var names = new Dictionary<string, string[]>();
        foreach (var name in assembly.GetManifestResourceNames().Where(n => n.StartsWith("Texts/", StringComparison.Ordinal)))
        {
            using var reader = new StreamReader(assembly.GetManifestResourceStream(name)!);
            var sheet = Path.GetFileNameWithoutExtension(name);
            while (reader.ReadLine() is { } line)
                if (sheet == NamesSheet)
                    names.Add(line[..line.IndexOf(" |", StringComparison.Ordinal)], line.Split('|', StringSplitOptions.TrimEntries));
                else if (line.Length > 0)
                    Add(terms, sheet, line);
        }
        foreach (var texts in terms.Values)
            if (names.TryGetValue(texts[0], out var translated))
                for (var i = 1; i < texts.Length; i++)
                    if (string.IsNullOrEmpty(texts[i]))
                        texts[i] = translated[i];
        return terms;
    }

    private static void Add(SortedDictionary<string, string[]> terms, string sheet, string line)
    {
        var parts = line.Split('|', StringSplitOptions.TrimEntries);
        if (parts.Length != Languages.Count + 1)
            throw new FormatException($"{sheet}: \"{line}\" needs a key and {Languages.Count} texts");
        var term = $"{sheet}/{parts[0]}";
        if (!terms.TryGetValue(term, out var texts))
            terms[term] = texts = new string[Languages.Count];
        for (var i = 0; i < texts.Length; i++)
            if (parts[i + 1].Length > 0)
                texts[i] = parts[i + 1];
        if (string.IsNullOrEmpty(texts[0]))
            throw new FormatException($"{term} has no English text");
    }

    private static byte[] Write(SortedDictionary<string, string[]> terms, int language)
    {
        var file = new StringBuilder();
        foreach (var (term, texts) in terms)
            if (!string.IsNullOrEmpty(texts[language]))
                file.Append(term).Append('=').Append(texts[language]).Append('\n');
        return Encoding.UTF8.GetBytes(file.ToString());
    }
}

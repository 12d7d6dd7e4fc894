using System.Text;
using Voxmoor.Data.Texts;

namespace Voxmoor.Content.Texts;

/// <summary>
/// All texts of the game. The files beside this one are the sheets: a line "Key | English | Ukrainian | German" for each
/// text. Where the English column is empty, the shared tables of names have it. Names.txt translates whatever reads the same in
/// English: "English | Ukrainian | German". Each file in Languages is one further language, named by its code: a line
/// "Sheet/Key | Text" for each text, "=English | Text" for whatever reads the same in English. What a language lacks is shown
/// in English.
/// </summary>
public static class TextTables
{
    private const string SheetsFolder = "Texts/";
    private const string LanguagesFolder = "Languages/";
    private const string NamesSheet = "Names";

    private static readonly string[] SheetLanguages = ["en", "uk", "de"];

    public static readonly IReadOnlyList<string> Languages =
        [.. SheetLanguages, .. FilesIn(LanguagesFolder).Select(Path.GetFileNameWithoutExtension).Order()!];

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
                TextsOf(terms, $"{sheet.Name}/{key}")[0] = text;
        var names = new Dictionary<string, string[]>();
        foreach (var name in FilesIn(SheetsFolder))
        {
            var sheet = Path.GetFileNameWithoutExtension(name);
            foreach (var line in Lines(name))
                if (sheet == NamesSheet)
                    names.Add(line[..line.IndexOf(" |", StringComparison.Ordinal)], line.Split('|', StringSplitOptions.TrimEntries));
                else
                    Add(terms, sheet, line);
        }
        foreach (var texts in terms.Values)
            if (names.TryGetValue(texts[0], out var translated))
                for (var i = 1; i < translated.Length; i++)
                    if (texts[i].Length == 0)
                        texts[i] = translated[i];
        for (var i = SheetLanguages.Length; i < Languages.Count; i++)
        {
            var translated = ReadLanguage(Languages[i]);
            foreach (var (term, texts) in terms)
                texts[i] = translated.GetValueOrDefault(term) ?? translated.GetValueOrDefault($"={texts[0]}") ?? "";
        }
        return terms;
    }

    /// <summary>The lines of a further language's file: what stands before the bar, and the text behind it.</summary>
    public static Dictionary<string, string> ReadLanguage(string language)
    {
        var texts = new Dictionary<string, string>();
        foreach (var parts in Lines($"{LanguagesFolder}{language}.txt").Select(line => line.Split('|', 2, StringSplitOptions.TrimEntries)))
            if (parts.Length == 2)
                texts[parts[0]] = parts[1];
        return texts;
    }

    private static IEnumerable<string> FilesIn(string folder) =>
        typeof(TextTables).Assembly.GetManifestResourceNames().Where(n => n.StartsWith(folder, StringComparison.Ordinal));

    private static IEnumerable<string> Lines(string file)
    {
        using var reader = new StreamReader(typeof(TextTables).Assembly.GetManifestResourceStream(file)!);
        while (reader.ReadLine() is { } line)
            if (line.Length > 0)
                yield return line;
    }

    private static string[] TextsOf(SortedDictionary<string, string[]> terms, string term)
    {
        if (!terms.TryGetValue(term, out var texts))
            terms[term] = texts = [.. Enumerable.Repeat("", Languages.Count)];
        return texts;
    }

    private static void Add(SortedDictionary<string, string[]> terms, string sheet, string line)
    {
        var parts = line.Split('|', StringSplitOptions.TrimEntries);
        if (parts.Length != SheetLanguages.Length + 1)
            throw new FormatException($"{sheet}: \"{line}\" needs a key and {SheetLanguages.Length} texts");
        var term = $"{sheet}/{parts[0]}";
        var texts = TextsOf(terms, term);
        for (var i = 0; i < SheetLanguages.Length; i++)
            if (parts[i + 1].Length > 0)
                texts[i] = parts[i + 1];
        if (texts[0].Length == 0)
            throw new FormatException($"{term} has no English text");
    }

    private static byte[] Write(SortedDictionary<string, string[]> terms, int language)
    {
        var file = new StringBuilder();
        foreach (var (term, texts) in terms)
            if (texts[language].Length > 0)
                file.Append(term).Append('=').Append(texts[language]).Append('\n');
        return Encoding.UTF8.GetBytes(file.ToString());
    }
}

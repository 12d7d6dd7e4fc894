/*
 * Writes the English sheets as UTF-8 lines of "Sheet/Key=text", in the order in which the sheets
 * give them.
 */
using System.Text;
using Voxmoor.Data.Texts;

namespace Voxmoor.Content.Texts;

/// <summary>The texts that players read, a file for each language.</summary>
public static class TextFiles
{
    public static IEnumerable<ContentFile> Files() => [new("Localization/en.txt", () => Write(EnglishTexts.Sheets))];

    private static byte[] Write(IEnumerable<TextSheet> sheets)
    {
        var lines = new StringBuilder();
        // A line break inside a text becomes a backslash and an n, since a real one would end the
        // entry.
        foreach (var sheet in sheets)
            foreach (var (key, text) in sheet.Texts)
                lines.Append($"{sheet.Name}/{key}={text.Replace("\n", "\\n")}\n");
        return Encoding.UTF8.GetBytes(lines.ToString());
    }
}

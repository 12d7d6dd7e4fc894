using System.Text.Json;

namespace Voxmoor.Data.Texts;

/// <summary>The texts of one language: a JSON object of sheets, and in each sheet a text for each key.</summary>
public static class LanguageFile
{
    /// <summary>Each text with its term, "Sheet/Key".</summary>
    public static IEnumerable<(string Term, string Text)> Read(string json)
    {
        using var file = JsonDocument.Parse(json);
        foreach (var sheet in file.RootElement.EnumerateObject())
        {
            foreach (var text in sheet.Value.EnumerateObject())
                yield return ($"{sheet.Name}/{text.Name}", text.Value.GetString()!);
        }
    }
}

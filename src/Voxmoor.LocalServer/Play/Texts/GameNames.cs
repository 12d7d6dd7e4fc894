/*
 * Builds one table when the class is initialised, by matching the terms of the three English
 * sheets with the lines of each embedded language file.
 */
using Voxmoor.Data.Texts;

namespace Voxmoor.LocalServer.Play.Texts;

/// <summary>The names of blocks, items and mobs, from the same language files that the game reads.</summary>
internal static class GameNames
{
    private const string Folder = "Localization/";

    /// <summary>By English name, then by language.</summary>
    public static readonly IReadOnlyDictionary<string, Dictionary<string, string>> All = Read();

    private static Dictionary<string, Dictionary<string, string>> Read()
    {
        // The English name becomes a key, so it must be unique. When sheets share one, the first
        // in the order blocks, items, mobs supplies the term, and translations under the other
        // terms are passed over.
        var english = new[] { BlockNames.Sheet, ItemNames.Sheet, MobNames.Sheet }
            .SelectMany(sheet => sheet.Texts.Select(text => (Term: $"{sheet.Name}/{text.Key}", Name: text.Value)))
            .DistinctBy(text => text.Name).ToDictionary(text => text.Term, text => text.Name);
        var all = english.Values.ToDictionary(name => name, _ => new Dictionary<string, string>());
        var assembly = typeof(GameNames).Assembly;
        foreach (var resource in assembly.GetManifestResourceNames().Where(name => name.StartsWith(Folder, StringComparison.Ordinal)))
        {
            using var file = new StreamReader(assembly.GetManifestResourceStream(resource)!);
            while (file.ReadLine() is { } line)
            {
                // Splits at the first equals sign only, so a text may contain more. Lines without
                // one are skipped.
                if (line.Split('=', 2) is [var term, var text] && english.TryGetValue(term, out var name))
                    all[name][resource[Folder.Length..]] = text;
            }
        }
        return all;
    }
}

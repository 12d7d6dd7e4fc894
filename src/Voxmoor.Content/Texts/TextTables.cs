using System.Text;
using Voxmoor.Data.Texts;

namespace Voxmoor.Content.Texts;

/// <summary>
/// All texts of game and server: the files beside this one, one for each language, with the same keys in the same order. What a
/// language lacks is shown in English.
/// </summary>
public static class TextTables
{
    private const string Folder = "Texts/";

    /// <summary>The texts of each language by "Sheet/Key".</summary>
    public static readonly IReadOnlyDictionary<string, OrderedDictionary<string, string>> Languages = Names()
        .ToDictionary(name => Path.GetFileNameWithoutExtension(name), name => new OrderedDictionary<string, string>(
            LanguageFile.Read(Encoding.UTF8.GetString(Bytes(name))).Select(text => KeyValuePair.Create(text.Term, text.Text))));

    public static IEnumerable<ContentFile> Files() => Names().Select(name => new ContentFile(name, () => Bytes(name)));

    private static IEnumerable<string> Names() =>
        typeof(TextTables).Assembly.GetManifestResourceNames().Where(name => name.StartsWith(Folder, StringComparison.Ordinal)).Order();

    private static byte[] Bytes(string name)
    {
        using var stream = typeof(TextTables).Assembly.GetManifestResourceStream(name)!;
        var bytes = new byte[stream.Length];
        stream.ReadExactly(bytes);
        return bytes;
    }
}

using System.Globalization;
using Voxmoor.Data.Blocks;
using Voxmoor.Data.Items;
using Voxmoor.LocalServer.Accounts;

namespace Voxmoor.LocalServer.Play.Texts;

/// <summary>Something that the server says, found in the language of each reader when it is sent.</summary>
/// <param name="term">Sheet and key in the language files.</param>
/// <param name="values">What stands for {0}, {1} in the text. A value may be a line too.</param>
internal sealed class Line(string term, params object[] values)
{
    public string Term => term;

    public static Line NameOf(int itemId) =>
        new(ItemKinds.Find(itemId) is { } item ? $"Items/{item.Key}" : $"Blocks/{BlockKinds.Find(itemId)?.Key}");

    public string For(Account reader) => In(reader.Language);

    public string In(string language) => string.Format(
        CultureInfo.InvariantCulture, Translations.Of(term, language), [.. values.Select(value => value is Line line ? line.In(language) : value)]);
}

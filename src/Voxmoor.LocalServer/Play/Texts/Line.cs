using System.Globalization;
using Voxmoor.LocalServer.Accounts;

namespace Voxmoor.LocalServer.Play.Texts;

/// <summary>Something that the server says: written in English in the code, and translated for each reader when it is sent.</summary>
internal sealed class Line
{
    private readonly string _english;
    private readonly object?[] _values;

    private Line(string english, object?[] values) => (_english, _values) = (english, values);

    /// <summary>An interpolated text, found in <see cref="Translations"/> with {0}, {1} in place of its values. A value may be a line too.</summary>
    public static Line Of(FormattableString text) => new(text.Format, text.GetArguments());

    /// <summary>A text without values, such as one from a table.</summary>
    public static Line Plain(string english) => new(english, []);

    public string For(Account reader) => In(reader.Language);

    public string In(string language) => string.Format(
        CultureInfo.InvariantCulture, Translations.Of(_english, language), [.. _values.Select(value => value is Line line ? line.In(language) : value)]);
}

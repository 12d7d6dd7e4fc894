/*
 * Turns a rule into one line of text and back, which is how LogsConfig stores its list.
 */
using System.Globalization;

namespace Zorv.Logger;

public partial class LogConfiguration
{
    private const char PersistenceStringDelimiter = '|';

    /// <returns>None for a damaged text.</returns>
    public static LogConfiguration? FromPersistenceString(string persistenceString)
    {
        var parts = persistenceString.Split(PersistenceStringDelimiter);
        // Further parts are ignored and the constructor clamps the level: "Shop*|9|" gives Error
        // with no group filter.
        return parts.Length >= 3 && int.TryParse(parts[1], NumberStyles.Integer, CultureInfo.InvariantCulture, out var level)
            ? new LogConfiguration(parts[0], level, parts[2])
            : null;
    }

    /// <summary>
    /// A null pattern is written as empty text, which reads back as no filter either.
    /// </summary>
    public string ToPersistenceString() => $"{NameSearchPattern}|{(int)LogLevel}|{GroupSearchPattern}";
}

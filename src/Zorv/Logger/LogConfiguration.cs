/*
 * Decides whether a logger falls under a level rule, by its name, its group or both. The
 * constructor lowers both patterns and turns each into a Filter; Matches lowers the logger's texts
 * the same way, so case doesn't count. LogsConfig asks its rules in order and takes the first that
 * matches.
 */
namespace Zorv.Logger;

/// <summary>One level rule: loggers whose name and group match its patterns take its level.</summary>
public partial class LogConfiguration
{
    private readonly Filter? _nameFilter;
    private readonly Filter? _groupFilter;

    public LogConfiguration(string? nameSearchPattern, int? logLevel, string? groupSearchPattern)
    {
        LogLevel = logLevel is { } level ? ParseLogLevel(level) : Log.Level.Info;
        NameSearchPattern = nameSearchPattern;
        GroupSearchPattern = groupSearchPattern;
        _nameFilter = ParseFilter(nameSearchPattern?.ToLowerInvariant());
        _groupFilter = ParseFilter(groupSearchPattern?.ToLowerInvariant());
    }

    public Log.Level LogLevel { get; }
    public string? NameSearchPattern { get; }
    public string? GroupSearchPattern { get; }

    /// <summary>
    /// Keeps a stored number within the enum: 7 becomes Error, -1 becomes Trace.
    /// </summary>
    public static Log.Level ParseLogLevel(int logLevel) => (Log.Level)Math.Clamp(logLevel, 0, 4);

    /// <summary>A star at either end of a pattern stands for any text.</summary>
    public static Filter? ParseFilter(string? pattern)
    {
        if (string.IsNullOrEmpty(pattern))
            return null;
        // Only the ends are looked at: "*shop" matches "myshop", while the star in "a*b" is
        // compared as a plain character. A lone "*" counts as both ends and matches every name.
        Func<string, string, bool> matcher = (pattern.StartsWith('*'), pattern.EndsWith('*')) switch
        {
            (true, true) => static (name, search) => name.Contains(search, StringComparison.Ordinal),
            (true, false) => static (name, search) => name.EndsWith(search, StringComparison.Ordinal),
            (false, true) => static (name, search) => name.StartsWith(search, StringComparison.Ordinal),
            _ => static (name, search) => name == search,
        };
        return new Filter(matcher, pattern.Trim('*'));
    }

    /// <summary>A pattern that is missing is no condition; a rule without any pattern that applies never matches.</summary>
    public bool Matches(string? loggerName, string? groupName)
    {
        // A logger without a name is judged by group alone, even if the rule has a name pattern,
        // and the other way round.
        var byName = string.IsNullOrEmpty(loggerName) ? null : _nameFilter;
        var byGroup = string.IsNullOrEmpty(groupName) ? null : _groupFilter;
        // An absent filter yields null, and null != false holds, so it passes. The first test
        // stops a rule with two absent filters from matching everything.
        return (byName != null || byGroup != null) &&
               byName?.Matches(loggerName!.ToLowerInvariant()) != false &&
               byGroup?.Matches(groupName!.ToLowerInvariant()) != false;
    }

    public class Filter(Func<string, string, bool> matcher, string search)
    {
        private readonly Func<string, string, bool> _matcher = matcher;
        private readonly string _search = search;

        public bool Matches(string loggerName) => _matcher(loggerName, _search);
    }
}

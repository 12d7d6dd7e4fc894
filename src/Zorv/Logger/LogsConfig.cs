namespace Zorv.Logger;

/// <summary>The level rules in force. A change installs a new list as a whole, so readers on any thread see a complete one.</summary>
public static partial class LogsConfig
{
    private static volatile IReadOnlyList<LogConfiguration> _list = [];
    private static volatile int _version;

    /// <summary>Changes with every replacement of the list; written after it.</summary>
    public static int Version => _version;

    public static void Update(IEnumerable<LogConfiguration>? config) => Install([.. config ?? []]);

    /// <returns>The first rule that matches.</returns>
    public static LogConfiguration? Get(string? logger, string? group)
    {
        foreach (var rule in _list)
            if (rule.Matches(logger, group))
                return rule;
        return null;
    }

    private static void Install(IReadOnlyList<LogConfiguration> list)
    {
        _list = list;
        _version++;
    }
}

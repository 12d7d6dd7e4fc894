using Zorv.Persistence;

namespace Zorv.Logger;

/// <summary>
/// The level rules in force, kept across restarts. A change installs a new list as a whole, so readers on any thread see
/// a complete one.
/// </summary>
public static class LogsConfig
{
    private const char PrefConfigSeparator = '\n';

    private static volatile IReadOnlyList<LogConfiguration> _list = [];
    private static volatile int _version;

    /// <summary>The stored list.</summary>
    public static Pref<string> Config => Stored.Config;

    /// <summary>Changes with every replacement of the list; written after it.</summary>
    public static int Version => _version;

    /// <summary>The first call of the program: loads the stored rules.</summary>
    public static void Init(bool isDebugBuild)
    {
        LoadFromPrefs();
        Log.EngineLogEnabled = isDebugBuild;
    }

    public static void LoadFromPrefs()
    {
        if (Config.Value.Length > 0)
            UpdateList([.. Config.Value.Split(PrefConfigSeparator).Select(LogConfiguration.FromPersistenceString).OfType<LogConfiguration>()], false);
    }

    public static void UpdateList(IReadOnlyList<LogConfiguration> newConfig, bool persist)
    {
        _list = newConfig;
        _version++;
        if (persist)
            Config.Value = ToPersistenceString();
    }

    /// <summary>Replaces and stores all rules.</summary>
    public static void Update(IEnumerable<LogConfiguration>? config) => UpdateList([.. config ?? []], true);

    /// <summary>Replaces the rules that match a logger's name and group by one at the end of the list.</summary>
    public static void Update(string? loggerName, string? groupName, int logLevel, bool persist) => UpdateList(
        [.. _list.Where(rule => !rule.Matches(loggerName, groupName)), new LogConfiguration(loggerName, logLevel, groupName)], persist);

    /// <returns>The first rule that matches.</returns>
    public static LogConfiguration? Get(string? logger, string? group)
    {
        foreach (var rule in _list)
        {
            if (rule.Matches(logger, group))
                return rule;
        }

        return null;
    }

    public static string ToPersistenceString() => string.Join(PrefConfigSeparator, _list.Select(rule => rule.ToPersistenceString()));

    // Apart, so that the first log line doesn't read preferences before the program has opened their store.
    private static class Stored
    {
        public static readonly Pref<string> Config = Pref.Create("LogConfig", "");
    }
}

using System.Runtime.CompilerServices;
using GameEngine.Diagnostics;
using Zorv.Logger;

namespace Zorv;

/// <summary>
/// A named logger. Lines below its level are dropped; a message function is only called when its line passes.
/// Static writing forms use <see cref="Default"/>.
/// </summary>
public class Log
{
    public enum Level
    {
        Trace = 0,
        Debug = 1,
        Info = 2,
        Warn = 3,
        Error = 4,
    }

    public delegate void LogHandler(Level level, string formattedLog, string rawLog);

    public const string Separator = "||";
    public const int NameMaxLength = 20;
    public const int GroupMaxLength = 4;

    private readonly string _name;
    private readonly string _group;
    private int _configVersion;

    public Log(string name, string? group)
    {
        _name = name;
        _group = string.IsNullOrEmpty(group) ? nameof(ZorvLogGroup.Default) : group;
        MinLevel = DefaultLogLevel;
    }

    /// <summary>Receives every line that passes, on the thread that writes it.</summary>
    public static LogHandler? OnLog { get; set; } = KeepInHistory;

    public static Level DefaultLogLevel { get; set; } = Level.Warn;

    public static Log Default { get; } = new("Default", "Default");

    /// <summary>Whether an Error line was written before error capture took over.</summary>
    public static bool HadInitializationError { get; set; }

    /// <summary>Whether lines also go to the platform console.</summary>
    public static bool EngineLogEnabled { get; set; } = true;

    public Level MinLevel { get; set; }

    public static Log Get(string name, object? group = null) => new(name, group?.ToString() ?? "");

    public static Log Get(Type type, object? group = null) => Get(SimpleName(type), group);

    public static Log Get(object owner, object? group = null) => Get(owner.GetType(), group);

    /// <summary>A logger named after the class in whose file the call stands.</summary>
    public static Log Get(Enum group, [CallerFilePath] string callerFile = "") => Get(ClassOfFile(callerFile), (object)group);

    /// <summary>Whether a line of this level would be written; for busy places that don't want to make a message function.</summary>
    public bool Passes(Level level)
    {
        RefreshConfig();
        return level >= MinLevel;
    }

    public void Trace(Func<string> message) => Write(Level.Trace, message, null);
    public void Debug(Func<string> message) => Write(Level.Debug, message, null);
    public void Info(Func<string> message) => Write(Level.Info, message, null);
    public void Warn(string message) => Write(Level.Warn, message, null);
    public void Warn(string message, Exception? e) => Write(Level.Warn, message, e);
    public void Error(string message) => Write(Level.Error, message, null);
    public void Error(string message, Exception? e) => Write(Level.Error, message, e);
    public void ErrOrWarn(bool isError, string message) => ErrOrWarn(isError, message, null);

    public void ErrOrWarn(bool isError, string message, Exception? e) =>
        Write(isError ? Level.Error : Level.Warn, message, e);

    public void Write(Level logLevel, Func<string> message) => Write(logLevel, message, null);

    public void Write(Level logLevel, Func<string> message, Exception? e)
    {
        if (!Passes(logLevel))
            return;
        try
        {
            Write(logLevel, message(), e);
        }
        catch (Exception failure)
        {
            Write(Level.Warn, "!!!Failed to evaluate log message", failure);
        }
    }

    public void Write(Level logLevel, string message, Exception? e)
    {
        if (!Passes(logLevel))
            return;
        if (EngineLogEnabled)
            WriteToConsole(logLevel, Format(logLevel, _name, _group, message, e, true));
        if (OnLog is { } onLog)
            onLog(logLevel, Format(logLevel, _name, _group, message, e, false), message);
    }

    // The static forms differ from the instance forms by an unused last parameter: C# tells them apart by it.
    public static void Trace(Func<string> message, [CallerMemberName] string? _ = null) => Default.Trace(message);
    public static void Debug(Func<string> message, [CallerMemberName] string? _ = null) => Default.Debug(message);
    public static void Info(Func<string> message, [CallerMemberName] string? _ = null) => Default.Info(message);
    public static void Warn(string message, Exception? e = null, [CallerMemberName] string? _ = null) => Default.Warn(message, e);
    public static void Error(string message, Exception? e = null, [CallerMemberName] string? _ = null) => Default.Error(message, e);

    public static void ErrOrWarn(bool isError, string message, Exception? e = null, [CallerMemberName] string? _ = null) =>
        Default.ErrOrWarn(isError, message, e);

    public static void Write(Level logLevel, Func<string> message, Exception? e = null, [CallerMemberName] string? _ = null) =>
        Default.Write(logLevel, message, e);

    public static void Write(Level logLevel, string message, Exception? e, [CallerMemberName] string? _ = null) =>
        Default.Write(logLevel, message, e);

    /// <summary>Takes the level of the first matching rule when the rules have changed; keeps its own when none matches.</summary>
    public void RefreshConfig()
    {
        var version = LogsConfig.Version;
        if (_configVersion == version)
            return;
        _configVersion = version;
        if (LogsConfig.Get(_name, _group) is { } rule)
            MinLevel = rule.LogLevel;
    }

    /// <summary>Whether the logger itself wrote a console message.</summary>
    public static bool IsMine(string log) => log.Contains(Separator, StringComparison.Ordinal);

    /// <param name="forEditor">The shorter console form instead of the history form.</param>
    public static string Format(Level level, string name, string? group, string msg, Exception? exception, bool forEditor)
    {
        var now = DateTime.Now;
        var time = forEditor ? $".{now:fff}" : $"{now:HH':'mm':'ss'.'fff}";
        var shownName = Cut(name, NameMaxLength, forEditor);
        var shownGroup = string.IsNullOrEmpty(group) ? "" : $"||{Cut(group, GroupMaxLength, forEditor)}||";
        var error = exception == null
            ? ""
            : $": {exception.Message.Replace("\r", "").Replace("\n", "")}||{exception.GetType().Name} \n {exception}";
        return $"{time}||{level.ToString()[0]}||{shownName}{shownGroup}{msg}{error}\n";
    }

    private static string Cut(string text, int length, bool forEditor)
    {
        var cut = text.Length > length ? text[..length] : text;
        return forEditor ? cut : cut.PadLeft(length);
    }

    private static void WriteToConsole(Level level, string line)
    {
        if (level == Level.Error)
            EngineConsole.Error(line);
        else if (level == Level.Warn)
            EngineConsole.Warn(line);
        else
            EngineConsole.Info(line);
    }

    private static void KeepInHistory(Level level, string formattedLog, string rawLog)
    {
        LogContainer.Enqueue(formattedLog);
        if (level == Level.Error)
            HadInitializationError = true;
    }

    private static string SimpleName(Type type)
    {
        var arity = type.Name.IndexOf('`');
        return arity < 0 ? type.Name : type.Name[..arity];
    }

    internal static string ClassOfFile(string path)
    {
        var file = path[(path.LastIndexOfAny(['/', '\\']) + 1)..];
        var dot = file.IndexOf('.');
        return dot < 0 ? file : file[..dot];
    }
}

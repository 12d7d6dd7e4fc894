using System.Globalization;
using GameEngine.Diagnostics;

namespace GameEngine.Platform;

/// <summary>Keeps the events of the latest session in a file, one a line: time, name and value. Nothing leaves the computer.</summary>
public sealed class AnalyticsFile(string path) : IAnalytics, IDisposable
{
    private StreamWriter? _writer;

    public void StartSession() => Try(() => _writer ??= new StreamWriter(path) { AutoFlush = true });

    public void SendDesignEvent(string name, float? value) =>
        Try(() => _writer?.WriteLine(string.Create(CultureInfo.InvariantCulture, $"{DateTime.Now:s}\t{name.ReplaceLineEndings(" ")}\t{value}")));

    public void Dispose()
    {
        Try(() => _writer?.Dispose());
        _writer = null;
    }

    /// <summary>Statistics are never worth an interruption: a file that can't be written is given up.</summary>
    private void Try(Action write)
    {
        try
        {
            write();
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            _writer = null;
            EngineConsole.Warn($"{path} can't be written: {e.Message}");
        }
    }
}

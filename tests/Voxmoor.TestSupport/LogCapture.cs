/*
 * Swaps the global log handler for one that adds to Lines and sets the console output to null,
 * until Dispose puts both back.
 */
using GameEngine.Diagnostics;
using Zorv;

namespace Voxmoor.TestSupport;

/// <summary>Catches all log lines while it lives and keeps the console silent.</summary>
public sealed class LogCapture : IDisposable
{
    /// <summary>
    /// Field initializers run before the constructor body, so these hold the values from before the
    /// swap.
    /// </summary>
    private readonly Log.LogHandler? _before = Log.OnLog;
    private readonly TextWriter? _console = EngineConsole.Output;

    public LogCapture()
    {
        EngineConsole.Output = null;
        Log.OnLog = (level, line, text) =>
        {
            // Log calls may come from several threads, and List doesn't support concurrent adds.
            lock (Lines)
                Lines.Add((level, line, text));
        };
    }

    public List<(Log.Level Level, string Line, string Text)> Lines { get; } = [];

    public IEnumerable<string> Errors => Lines.Where(l => l.Level == Log.Level.Error).Select(l => l.Text);

    public IEnumerable<string> Warnings => Lines.Where(l => l.Level == Log.Level.Warn).Select(l => l.Text);

    public void Dispose()
    {
        Log.OnLog = _before;
        EngineConsole.Output = _console;
    }
}

using GameEngine.Diagnostics;

namespace GameEngine.Platform;

/// <summary>A file that exists while the program runs: one that is left over tells that the last run broke off.</summary>
public sealed class RunMark : IDisposable
{
    private readonly string _file;

    public RunMark(string folder)
    {
        _file = Path.Combine(folder, "running");
        CrashedLastTime = File.Exists(_file);
        Try(() =>
        {
            Directory.CreateDirectory(folder);
            File.WriteAllText(_file, "");
        });
    }

    public bool CrashedLastTime { get; }

    /// <summary>The program ends as it should.</summary>
    public void Dispose() => Try(() => File.Delete(_file));

    private static void Try(Action write)
    {
        try
        {
            write();
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            EngineConsole.Warn($"The run can't be marked: {e.Message}");
        }
    }
}

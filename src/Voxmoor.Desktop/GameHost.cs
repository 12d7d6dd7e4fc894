using System.Net.Sockets;
using System.Security.Cryptography;
using GameEngine.Diagnostics;
using GameEngine.Loop;
using GameEngine.Platform;
using Voxmoor.LocalServer;
using Voxmoor.LocalServer.Common;
using Voxmoor.Model.Persistence;
using Voxmoor.Tools;
using Log = Zorv.Log;

namespace Voxmoor.Desktop;

/// <summary>
/// All that the client needs around it, apart from a window: its folder, its preferences, and a local server when no other is named.
/// The program, the whole-game tests and the benchmarks all start through here.
/// </summary>
public sealed class GameHost : IDisposable
{
    private readonly CommandLine _commandLine;
    private readonly Func<LocalServerOptions, LocalServerOptions> _adjustServer;
    private readonly SpareTimeCollector _collector = new();
    private FolderLock? _files;
    private PreferencesInFiles? _preferences;
    private AnalyticsFile? _analytics;

    /// <param name="adjustServer">Changes what the command line can't, such as a land without mobs.</param>
    /// <exception cref="StartRefusedException">The folder is taken or can't be used.</exception>
    public GameHost(CommandLine commandLine, Func<LocalServerOptions, LocalServerOptions>? adjustServer = null)
    {
        _commandLine = commandLine;
        _adjustServer = adjustServer ?? (options => options);
        try
        {
            Attempt(Open);
        }
        catch (StartRefusedException)
        {
            Dispose();
            throw;
        }
    }

    /// <summary>None while the game plays on somebody else's server, or can't play at all.</summary>
    public LocalGameServer? Server { get; private set; }

    /// <summary>Leads the client to the server that the command line names, else to a local one.</summary>
    /// <exception cref="StartRefusedException">The local server can't start.</exception>
    public void StartServer()
    {
        if (_commandLine.NamesServer)
        {
            _commandLine.Apply(null);
            return;
        }

        // On a full disk the game explains itself and ends.
        if (!EntryPoint.HasEnoughFreeSpace())
            return;
        var options = _commandLine.LocalServer;
        options = _adjustServer(options with
        {
            Log = static line => EngineConsole.Warn($"Local server: {line}"),
            DataFolder = _commandLine.Data is { } folder ? Path.Combine(folder, "server") : options.DataFolder,
        });
        Attempt(() => Server = Task.Run(() => LocalGameServer.StartAsync(options)).GetAwaiter().GetResult());
        _commandLine.Apply(Server);
    }

    /// <summary>Waits until the last map is saved.</summary>
    public void StopServer()
    {
        if (Server is not { } server)
            return;
        Server = null;
        Task.Run(async () => await server.DisposeAsync()).Wait();
    }

    public void Dispose()
    {
        StopServer();
        _preferences?.Dispose();
        _analytics?.Dispose();
        _files?.Dispose();
        _collector.Dispose();
    }

    private static void Attempt(Action step)
    {
        try
        {
            step();
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException or SocketException or CryptographicException)
        {
            throw new StartRefusedException($"The game can't start: {e.Message}", e);
        }
    }

    private void Open()
    {
        EntryPoint.LogsToConsole = _commandLine.Log is not null;
        Log.Default.MinLevel = Log.DefaultLogLevel = _commandLine.Log ?? Log.Level.Warn;
        if (_commandLine.Data is { } folder)
            DeviceInfo.PersistentDataPath = folder;
        _files = FolderLock.TryTake(DeviceInfo.PersistentDataPath) ?? throw new StartRefusedException(
            "The game is already running. To play twice at a time, give the second one a folder of its own: --data FOLDER");
        Preferences.Store = _preferences = new PreferencesInFiles(DeviceInfo.PersistentDataPath, SecretPrefs.IsSecret);
        AnalyticsWrapper.Service = _analytics = new AnalyticsFile(Path.Combine(DeviceInfo.PersistentDataPath, "statistics.tsv"));
    }
}

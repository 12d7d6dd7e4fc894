using System.Net.Sockets;
using System.Runtime.InteropServices;
using GameEngine.Audio;
using GameEngine.Loop;
using GameEngine.Platform;
using Voxmoor.Desktop.Tour;
using Voxmoor.LocalServer;
using Voxmoor.LocalServer.Common;
using Voxmoor.Model.Persistence;
using Voxmoor.Tools;
using Voxmoor.View.Game.Shared;
using Zorv;
using Zorv.Tools;

namespace Voxmoor.Desktop;

/// <summary>Opens the window and runs the client in it, beside a local server when no other is named.</summary>
internal static class Game
{
    /// <summary>Whoever arrives has most of a day before the first night.</summary>
    private const int Morning = 1500;

    /// <remarks>Not asynchronous: windows belong to the thread that the program starts with.</remarks>
    public static int Run(CommandLine commandLine)
    {
        EntryPoint.LogsToConsole = commandLine.Log is not null || commandLine.Tour is not null;
        Log.Default.MinLevel = Log.DefaultLogLevel = commandLine.Log ?? Log.Level.Warn;
        // Nobody is there to close a message.
        if (commandLine.Tour is not null) MessageBox.Handler = static (title, text) => Console.Error.WriteLine($"{title}: {text}");
        if (commandLine.Data is { } folder)
            DeviceInfo.PersistentDataPath = folder;
        LocalGameServer? server = null;
        FolderLock? files;
        try
        {
            files = FolderLock.TryTake(DeviceInfo.PersistentDataPath);
            if (files is null)
                return Refuse("The game is already running. To play twice at a time, give the second one a folder of its own: --data FOLDER");
            if (!EntryPoint.HasEnoughFreeSpace())
                return Refuse(NotEnoughSpaceDialog.GetNotEnoughFreeSpaceAlertText());
            if (!commandLine.NamesServer)
                server = Task.Run(() => StartServerAsync(commandLine)).GetAwaiter().GetResult();
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException or SocketException)
        {
            return Refuse($"The game can't start: {e.Message}");
        }

        using (files)
        using (var preferences = new PreferencesInFiles(DeviceInfo.PersistentDataPath, SecretPrefs.IsSecret))
        {
            Preferences.Store = preferences;
            return Run(commandLine, server);
        }
    }

    private static int Run(CommandLine commandLine, LocalGameServer? server)
    {
        commandLine.Apply(server);
        try
        {
            return Play(commandLine, server);
        }
        finally
        {
            // Waits for the last map to be saved.
            if (server is not null)
                Task.Run(async () => await server.DisposeAsync()).Wait();
        }
    }

    private static int Refuse(string reason)
    {
        MessageBox.Show(Enums.PlatformDependentConstants.GameName, reason);
        return 1;
    }

    private static Task<LocalGameServer> StartServerAsync(CommandLine commandLine)
    {
        var options = new LocalServerOptions();
        if (commandLine.Data is { } folder)
            options = options with { DataFolder = Path.Combine(folder, "server") };
        return LocalGameServer.StartAsync(options with
        {
            Seed = commandLine.Seed ?? options.Seed,
            Date = commandLine.Date,
            TimeOfDay = commandLine.Time ?? Morning,
        });
    }

    private static int Play(CommandLine commandLine, LocalGameServer? server)
    {
        Window window;
        try
        {
            window = new Window(Enums.PlatformDependentConstants.GameName, commandLine.Size.Width, commandLine.Size.Height,
                visible: commandLine.Tour is null || Window.HasDisplay);
        }
        catch (InvalidOperationException e)
        {
            Console.Error.WriteLine($"{e.Message}\nWithout a display, the game can play by itself and leave pictures: ./run --tour FOLDER");
            return 1;
        }

        using (window)
        // A tour runs faster than its sounds.
        using (commandLine.Tour is null ? SdlAudioOutput.TryOpen() : null)
        {
            EntryPoint.OpenFirstScene();
            var result = commandLine.Tour is { } folder ? new GameTour(window.RunFrame, folder, server).Run() : 0;
            if (commandLine.Tour is not null) App.Quit();
            using var interrupt = PosixSignalRegistration.Create(PosixSignal.SIGINT, Close);
            using var end = PosixSignalRegistration.Create(PosixSignal.SIGTERM, Close);
            using var lostTerminal = PosixSignalRegistration.Create(PosixSignal.SIGHUP, Close);
            window.Run();
            return result;
        }
    }

    /// <summary>Ctrl+C in the terminal and the end of the system's session save the game as closing its window does.</summary>
    private static void Close(PosixSignalContext signal)
    {
        // Who asks twice doesn't want to wait.
        signal.Cancel = !Application.QuitRequested;
        Application.Quit();
    }
}

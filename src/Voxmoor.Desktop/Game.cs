using System.Runtime.InteropServices;
using GameEngine.Audio;
using GameEngine.Loop;
using GameEngine.Platform;
using Voxmoor.Desktop.Tour;
using Voxmoor.LocalServer;
using Zorv;
using Zorv.Tools;

namespace Voxmoor.Desktop;

/// <summary>Opens the window and runs the client in it.</summary>
internal static class Game
{
    /// <remarks>Not asynchronous: windows belong to the thread that the program starts with.</remarks>
    public static int Run(CommandLine commandLine)
    {
        // Nobody is there to close a message.
        if (commandLine.Tour is not null) MessageBox.Handler = static (title, text) => Console.Error.WriteLine($"{title}: {text}");
        try
        {
            using var host = new GameHost(commandLine);
            return Play(commandLine, host.Server);
        }
        catch (StartRefusedException e)
        {
            MessageBox.Show(Enums.PlatformDependentConstants.GameName, e.Message);
            return 1;
        }
    }

    private static int Play(CommandLine commandLine, LocalGameServer? server)
    {
        Window window;
        try
        {
            window = new Window(Enums.PlatformDependentConstants.GameName, commandLine.Size.Width, commandLine.Size.Height,
                visible: commandLine.Tour is null || Window.HasDisplay);
            if (commandLine.MouseIsFinger)
                window.ImitateTouchScreen();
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
            CodeWarmUp.Start();
            var result = commandLine.Tour is { } folder ? new GameTour(window.RunFrame, folder, server).Run() : 0;
            if (commandLine.Tour is not null) App.Quit();
            using var interrupt = PosixSignalRegistration.Create(PosixSignal.SIGINT, Close);
            using var end = PosixSignalRegistration.Create(PosixSignal.SIGTERM, Close);
            using var lostTerminal = PosixSignalRegistration.Create(PosixSignal.SIGHUP, Close);
            window.Run();
            Log.Info(() => $"Sound was played for {SdlAudioOutput.TimePlayed.TotalMilliseconds:0} ms");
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

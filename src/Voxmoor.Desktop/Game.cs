using System.Runtime.InteropServices;
using GameEngine.Audio;
using GameEngine.Loop;
using GameEngine.Platform;
using Zorv;

namespace Voxmoor.Desktop;

/// <summary>Opens the window and runs the client in it.</summary>
internal static class Game
{
    /// <remarks>Not asynchronous: windows belong to the thread that the program starts with.</remarks>
    public static int Run(CommandLine commandLine)
    {
        try
        {
            using var host = new GameHost(commandLine);
            return Play(host, commandLine);
        }
        catch (StartRefusedException e)
        {
            Tell(e.Message);
            return 1;
        }
    }

    /// <summary>Published for Windows, the game has no console to write to.</summary>
    public static void Tell(string problem) => MessageBox.Show(Enums.PlatformDependentConstants.GameName, problem);

    private static int Play(GameHost host, CommandLine commandLine)
    {
        // Beside the window and the first scene: a player waits for all of them.
        var server = Task.Run(host.StartServer);
        Window window;
        try
        {
            window = new Window(Enums.PlatformDependentConstants.GameName, commandLine.Size.Width, commandLine.Size.Height);
            if (commandLine.MouseIsFinger)
                window.ImitateTouchScreen();
        }
        catch (InvalidOperationException e)
        {
            // What has begun to start can only be ended when it runs.
            Task.WaitAny(server);
            Tell(e.Message);
            return 1;
        }

        using (window)
        using (SdlAudioOutput.TryOpen())
        {
            EntryPoint.OpenFirstScene();
            server.GetAwaiter().GetResult();
            CodeWarmUp.Start();
            using var interrupt = PosixSignalRegistration.Create(PosixSignal.SIGINT, Close);
            using var end = PosixSignalRegistration.Create(PosixSignal.SIGTERM, Close);
            using var lostTerminal = PosixSignalRegistration.Create(PosixSignal.SIGHUP, Close);
            window.Run();
            Log.Info(() => $"Sound was played for {SdlAudioOutput.TimePlayed.TotalMilliseconds:0} ms");
            return 0;
        }
    }

    /// <summary>Ctrl+C in the terminal and the end of the system's session save the game as closing its window does.</summary>
    private static void Close(PosixSignalContext signal)
    {
        // A second signal ends the program at once.
        signal.Cancel = !Application.QuitRequested;
        Application.Quit();
    }
}

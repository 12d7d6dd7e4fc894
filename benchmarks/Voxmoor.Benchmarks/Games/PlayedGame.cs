using GameEngine.Graphics;
using GameEngine.Loop;
using GameEngine.Platform;
using Voxmoor.Config;
using Voxmoor.Desktop;
using Voxmoor.Desktop.Tour;
using Voxmoor.DI;
using Voxmoor.LocalServer;
using Voxmoor.LocalServer.Common;
using Voxmoor.Model.Persistence;
using Voxmoor.Service;
using Voxmoor.Tools;

namespace Voxmoor.Benchmarks.Games;

/// <summary>
/// The whole client against a local server of its own, in a hidden window or without any: then nothing is drawn, and a busy
/// machine plays it, too. Leaves nothing behind.
/// </summary>
internal sealed class PlayedGame : IDisposable
{
    // All cards of the menu lie within such a screen.
    private const int MenuWidth = 1280, MenuHeight = 720;
    private const int Noon = 6000;

    private readonly string _folder = Directory.CreateTempSubdirectory("voxmoor").FullName;
    private readonly GameHost _host;
    private readonly Window? _window;

    public PlayedGame(bool isDrawn = true)
    {
        _host = new GameHost(new Desktop.CommandLine { Data = _folder, Time = Noon }, options => options with { HasMobs = false });
        Prefs.TermsOfServiceAccepted.Value = true;
        Prefs.ChunkletLookRadius.Value = 4;
        if (isDrawn)
            _window = new Window("Benchmark", MenuWidth, MenuHeight, visible: false) { VSync = false };
        Screen.SetSize(MenuWidth, MenuHeight);
        EntryPoint.OpenFirstScene();
        // The server needs its share of the processor, too.
        Robot = new Robot(static () =>
        {
            GameLoop.Step();
            Thread.Sleep(1);
        });
    }

    public Robot Robot { get; }

    public static T Get<T>() where T : class => AppInstaller.Main!.Container.Resolve<T>();

    public void ToMenu()
    {
        Robot.Until(() => Robot.Sees("MainMenuView") && !Robot.Sees("EntryPointLogoView"), "the main menu", 300);
        Robot.Wait(1);
    }

    public void Join()
    {
        Robot.Click("List/Container/1", 300);
        Robot.Until(() => SharedMapContext.Instance is not null && !Robot.Sees("ProgressBarView"), "the map", 300);
        Robot.Wait(5);
    }

    public void Dispose()
    {
        _window?.Dispose();
        _host.Dispose();
        Directory.Delete(_folder, true);
    }
}

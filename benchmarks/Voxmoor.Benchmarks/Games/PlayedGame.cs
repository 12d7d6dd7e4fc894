using GameEngine.Graphics;
using GameEngine.Loop;
using GameEngine.Platform;
using Voxmoor.Desktop;
using Voxmoor.DI;
using Voxmoor.Model.Persistence;
using Voxmoor.Service;
using Voxmoor.Signals.Map.Navigation;
using Zorv.Signal;

namespace Voxmoor.Benchmarks.Games;

/// <summary>
/// The whole client against a local server of its own, in a hidden window or without any: then nothing is drawn, and a busy
/// machine plays it, too. Leaves nothing behind.
/// </summary>
internal sealed class PlayedGame : IDisposable
{
    /// <summary>Cards of the menu.</summary>
    public const int Survival = 0, Creative = 1;

    // All cards of the menu lie within such a screen.
    public const int MenuWidth = 1280, MenuHeight = 720;
    private const int Noon = 6000;

    private readonly string _folder = Directory.CreateTempSubdirectory("voxmoor").FullName;
    private readonly GameHost _host;
    private readonly Thread _warmUp;
    private readonly Window? _window;

    public PlayedGame(bool isDrawn = true)
    {
        _host = new GameHost(new Desktop.CommandLine { Data = _folder, LocalServer = new() { TimeOfDay = Noon, HasMobs = false } });
        _host.StartServer();
        Prefs.TermsOfServiceAccepted.Value = true;
        Prefs.ChunkletLookRadius.Value = 4;
        if (isDrawn)
            _window = new Window("Benchmark", MenuWidth, MenuHeight, visible: false) { VSync = false };
        Screen.SetSize(MenuWidth, MenuHeight);
        EntryPoint.OpenFirstScene();
        _warmUp = CodeWarmUp.Start();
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
        Robot.Until(() => !_warmUp.IsAlive, "compiled code", 300);
        Robot.Wait(1);
    }

    public void Join(int card = Creative)
    {
        Robot.Click($"List/Container/{card}", 300);
        Robot.Until(() => SharedMapContext.Instance is not null && !Robot.Sees("ProgressBarView"), "the map", 300);
        Robot.Wait(5);
    }

    public void Leave()
    {
        Get<MySignals>().Publish(new LeaveMapSignal());
        Robot.Until(() => SharedMapContext.Instance == null && Robot.Sees("MainMenuView"), "the menu", 120);
        Robot.Wait(3);
    }

    public void OnServer(Action<LocalServer.Play.Players.Player> action)
    {
        var realm = _host.Server!.Realm;
        _ = realm.Loop.Ask(() =>
        {
            action(realm.Online.Values.First().Player!);
            return true;
        });
    }

    public void Dispose()
    {
        _window?.Dispose();
        _host.Dispose();
        Directory.Delete(_folder, true);
    }
}

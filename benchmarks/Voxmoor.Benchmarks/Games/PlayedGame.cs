using GameEngine.Graphics;
using GameEngine.Loop;
using GameEngine.Platform;
using Voxmoor.Config;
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

    private readonly string _folder = Directory.CreateTempSubdirectory("voxmoor").FullName;
    private readonly PreferencesInFiles _preferences;
    private readonly LocalGameServer _server;
    private readonly Window? _window;

    public PlayedGame(bool isDrawn = true)
    {
        DeviceInfo.PersistentDataPath = _folder;
        Preferences.Store = _preferences = new PreferencesInFiles(_folder, SecretPrefs.IsSecret);
        Prefs.TermsOfServiceAccepted.Value = true;
        Prefs.ChunkletLookRadius.Value = 4;
        var options = new LocalServerOptions { DataFolder = Path.Combine(_folder, "server"), HasMobs = false };
        _server = Task.Run(() => LocalGameServer.StartAsync(options)).Result;
        DeploymentSettings.GameServerOverride = new Couple<string, int>(_server.Host, _server.Port);
        DeploymentSettings.TrustedRootFile = _server.RootCertificatePath;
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
        Task.Run(async () => await _server.DisposeAsync()).Wait();
        _window?.Dispose();
        _preferences.Dispose();
        Directory.Delete(_folder, true);
    }
}

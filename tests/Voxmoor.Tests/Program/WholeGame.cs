using System.Numerics;
using GameEngine;
using GameEngine.Diagnostics;
using GameEngine.Injection;
using GameEngine.Input;
using GameEngine.Loop;
using GameEngine.Platform;
using GameEngine.Scene;
using GameEngine.Ui;
using GameEngine.Ui.Events;
using GameEngine.Ui.Widgets;
using Voxmoor.Config;
using Voxmoor.Core.Tasks;
using Voxmoor.Desktop.Tour;
using Voxmoor.DI;
using Voxmoor.LocalServer;
using Voxmoor.LocalServer.Common;
using Voxmoor.Model.Persistence;
using Voxmoor.Service;
using Voxmoor.Service.Network;
using Voxmoor.Tools;
using Voxmoor.Tools.Performance;
using Xunit;
using Player = Voxmoor.LocalServer.Play.Players.Player;
using Tasks = Voxmoor.Core.Tasks.Tasks;

namespace Voxmoor.Tests.Program;

/// <summary>
/// The whole client as the player starts it, without a window, against a local server of its own. <see cref="Robot"/> plays it.
/// What it wrote stays in its folder, so that a second one with the same folder is the next start of the same player.
/// </summary>
public sealed class WholeGame : IDisposable
{
    private readonly string? _ownFolder;
    private readonly TextWriter? _console = EngineConsole.Output;
    private readonly PreferencesInFiles _preferences;
    private readonly IPreferenceStore _storeBefore = Preferences.Store;
    private readonly string _folderBefore = DeviceInfo.PersistentDataPath;

    public WholeGame(string? folder = null, bool acceptsTerms = true)
    {
        Folder = folder ?? (_ownFolder = Directory.CreateTempSubdirectory("voxmoor").FullName);
        DeviceInfo.PersistentDataPath = Folder;
        Preferences.Store = _preferences = new PreferencesInFiles(Folder, SecretPrefs.IsSecret);
        Prefs.TermsOfServiceAccepted.Value |= acceptsTerms;
        StartServer();
        EngineConsole.Output = null;
        EngineConsole.MessageReceived += Write;
        EntryPoint.LogsToConsole = true;
        EngineSystems.Reset();
        GameEngine.Loop.Application.Reset();
        // Tests of layouts leave other sizes behind, in which not all cards of the menu lie on the screen.
        GameEngine.Graphics.Screen.SetSize(1280, 720);
        // A test that ended on a map leaves it behind, and a locked mouse, whose clicks all go to the middle.
        SharedMapContext.Instance = null;
        GameEngine.Input.Mouse.Locked = false;
        Executor.IsTerminated = false;
        // Errors that other tests provoked are none of this start.
        Zorv.Log.HadInitializationError = false;
        EntryPoint.OpenFirstScene();
        Robot = new Robot(static () =>
        {
            GameLoop.Step();
            Thread.Sleep(1);
        });
    }

    public string Folder { get; }

    public Robot Robot { get; }

    public LocalGameServer Server { get; private set; } = null!;

    /// <summary>What the game wrote into its log, and the engine about it.</summary>
    public List<(ConsoleMessageKind Kind, string Text)> Lines { get; } = [];

    /// <summary>The errors among them.</summary>
    public string Problems
    {
        get
        {
            lock (Lines)
                return string.Join('\n', Lines.Where(line => line.Kind is ConsoleMessageKind.Error or ConsoleMessageKind.Exception).Select(line => line.Text));
        }
    }

    /// <summary>The main container. There is one as soon as the first frame has run.</summary>
    public Container Container => AppInstaller.Main!.Container;

    public T Get<T>() where T : class => Container.Resolve<T>();

    public void ToMenu() => Until(() => Robot.Sees("MainMenuView") && !Robot.Sees("EntryPointLogoView"), "the main menu");

    /// <summary>Plays until the condition holds; fails with the last lines of the game's log when it doesn't.</summary>
    public void Until(Func<bool> condition, string what, int seconds = 30)
    {
        try
        {
            Robot.Until(condition, what, seconds);
        }
        catch (TimeoutException e)
        {
            lock (Lines)
                Assert.Fail($"{e.Message}\n{string.Concat(Lines.TakeLast(30).Select(line => line.Text.Split("\n   at ")[0] + "\n"))}");
        }
    }

    /// <summary>Plays on while another one, such as a second player, does something.</summary>
    public T Meanwhile<T>(Func<Task<T>> work)
    {
        var task = Task.Run(work);
        Until(() => task.IsCompleted, "what happens meanwhile");
        return task.GetAwaiter().GetResult();
    }

    public void Meanwhile(Func<Task> work) => Meanwhile(async () =>
    {
        await work();
        return true;
    });

    /// <summary>Does something with the player where the server knows him, while the game stands still.</summary>
    internal T OnServer<T>(Func<Player, T> action) => Server.Realm.Loop.Ask(() => action(Server.Realm.Online.Values.First().Player!)).Result;

    internal void OnServer(Action<Player> action) => OnServer(player =>
    {
        action(player);
        return true;
    });

    public void StopServer() => Task.Run(async () => await Server.DisposeAsync()).Wait();

    public void StartServer(int port = 0)
    {
        Server = Task.Run(() => LocalGameServer.StartAsync(new LocalServerOptions
        {
            DataFolder = Path.Combine(Folder, "server"),
            HasMobs = false, Date = new DateOnly(2026, 6, 1),
            Port = port,
        })).Result;
        SettingsFile.Parse(Server.ClientSettings, Server.ClientSettingsPath).Apply();
        // The error capture of an earlier game in this process would send to a server that is gone.
        DeploymentSettings.ProblemReportServer = "";
    }

    public void Dispose()
    {
        AppInstaller.Main?.Container.TryResolve<IProcessActionService>()?.CloseSession(false);
        Tasks.Clear();
        EngineSystems.Reset();
        CurrentFrame.OnEndFrame();
        SynchronizationContext.SetSynchronizationContext(null);
        StopServer();
        _preferences.Dispose();
        Preferences.Store = _storeBefore;
        DeviceInfo.PersistentDataPath = _folderBefore;
        DeploymentSettings.GameServerOverride = null;
        DeploymentSettings.TrustedRootFile = null;
        DeploymentSettings.ConfigurationServer = DeploymentSettings.ProblemReportServer = DeploymentSettings.AddressEchoPage = "";
        EngineConsole.MessageReceived -= Write;
        EngineConsole.Output = _console;
        if (_ownFolder is not null) Directory.Delete(_ownFolder, true);
    }

    /// <summary>What stands on the screen, for a look at what the player is told.</summary>
    public bool Reads(string text) => Texts.Contains(text);

    public string Texts => string.Join('\n', SceneRoots.All.SelectMany(root => root.GetComponentsInChildren<Label>())
        .Select(label => label.Text));

    /// <summary>Clicks the button or row that shows a text.</summary>
    public void ClickText(string text)
    {
        Vector2 place = default;
        Until(() => SceneRoots.All.SelectMany(root => root.GetComponentsInChildren<Label>()).Any(label =>
        {
            if (label.Text != text) return false;
            place = UiRoot.Active!.WorldToScreen(label.Transform.TransformPoint(UiTools.CalculateRelativeWidgetBounds(label.Transform).Center));
            return UiHits.ObjectAt(place) is { } hit && Robot.IsInside(label.Transform, hit.Transform);
        }), $"a click on \"{text}\"");
        InputQueue.MoveMouse(place);
        Robot.Frames(2);
        Robot.Hold(0, MouseButton.Left);
    }

    /// <summary>Types into a field.</summary>
    public void Type(string field, string text)
    {
        Robot.Click(field);
        InputQueue.Enter(text);
        Robot.Frames(3);
    }

    private void Write(string text, string stackTrace, ConsoleMessageKind kind)
    {
        lock (Lines)
            Lines.Add((kind, text));
    }
}

using System.Diagnostics.CodeAnalysis;
using System.Text.RegularExpressions;
using GameEngine;
using GameEngine.Diagnostics;
using GameEngine.Graphics;
using GameEngine.Injection;
using GameEngine.Input;
using GameEngine.Loop;
using GameEngine.Platform;
using GameEngine.Timing;
using Voxmoor.Config;
using Voxmoor.Controller;
using Voxmoor.Controller.Entity;
using Voxmoor.Core.Tasks;
using Voxmoor.Desktop;
using Voxmoor.DI;
using Voxmoor.LocalServer;
using Voxmoor.LocalServer.Common;
using Voxmoor.Model.Map;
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
/// The whole client, started and ended as the program does it, in real time, but without a window. <see cref="Robot"/> plays it.
/// What it wrote stays in its folder, so that a second one with the same folder is the next start of the same player.
/// An error in its log fails the test, unless the test calls <see cref="Expect"/>.
/// </summary>
public sealed class WholeGame : IDisposable
{
    /// <summary>Seconds. Only a test that fails waits so long; a busy machine can take a good part of it.</summary>
    private const int Patience = 90;

    /// <summary>No festival and no season.</summary>
    private const string OrdinaryDay = "2026-06-01";

    private readonly string? _ownFolder;
    private readonly GameHost _host;
    private readonly List<string> _expected = [];
    private readonly TextWriter? _console = EngineConsole.Output;
    private readonly IPreferenceStore _storeBefore = Preferences.Store;
    private readonly string _folderBefore = DeviceInfo.PersistentDataPath;

    /// <param name="arguments">Further options, as on the command line.</param>
    /// <param name="server">Changes the local server's options. It starts without mobs, which would get in the robot's way.</param>
    public WholeGame(string? folder = null, bool acceptsTerms = true, string[]? arguments = null, Func<LocalServerOptions, LocalServerOptions>? server = null)
    {
        CleanLogAttribute.Watch(this);
        Folder = folder ?? (_ownFolder = Directory.CreateTempSubdirectory("voxmoor").FullName);
        string[] words = ["--data", Folder, "--log", "warn", "--date", OrdinaryDay, .. arguments ?? []];
        var commandLine = CommandLine.Read(CommandLine.Parse(words));
        ForgetEarlierGames();
        Links.Opener = url =>
        {
            OpenedLinks.Add(url);
            return true;
        };
        FrameBudget.Impose();
        EngineConsole.Output = null;
        EngineConsole.MessageReceived += Write;
        _host = new GameHost(commandLine, options => (server ?? (same => same))(options with { HasMobs = false, FirstCoins = 2500 }));
        StartServer();
        Prefs.TermsOfServiceAccepted.Value |= acceptsTerms;
        Screen.SetSize(commandLine.Size.Width, commandLine.Size.Height);
        EntryPoint.OpenFirstScene();
    }

    public string Folder { get; }

    public Robot Robot { get; } = new(new FramePacer().RunFrame);

    /// <summary>The server that runs, or the last one that did.</summary>
    public LocalGameServer Server { get; private set; }

    /// <summary>What a browser would have shown.</summary>
    public List<string> OpenedLinks { get; } = [];

    /// <summary>What the game wrote into its log, and the engine about it.</summary>
    public List<(ConsoleMessageKind Kind, string Text)> Lines { get; } = [];

    /// <summary>The errors among those lines that the test doesn't expect.</summary>
    public string Problems
    {
        get
        {
            lock (Lines)
            {
                return string.Join('\n', Lines.Where(line => line.Kind is ConsoleMessageKind.Error or ConsoleMessageKind.Exception)
                    .Select(line => line.Text)
                    .Where(text => !_expected.Any(pattern => Regex.IsMatch(text, pattern))));
            }
        }
    }

    /// <summary>The main container. There is one as soon as the first frame has run.</summary>
    public Container Container => AppInstaller.Main!.Container;

    /// <summary>What stands on the screen, for a look at what the player is told.</summary>
    public string Texts => string.Join('\n', Sight.Labels.Select(label => label.Text));

    public T Get<T>() where T : class => Container.Resolve<T>();

    /// <summary>Marks where a line may break aren't seen.</summary>
    public bool Reads(string text) => Texts.Replace("\u200B", "").Contains(text);

    /// <summary>Errors that match the regular expression are what this test provokes.</summary>
    public void Expect(string errorPattern) => _expected.Add(errorPattern);

    public void ToMenu() => Until(
        () => Robot.Sees("MainMenuView") && !Robot.Sees("EntryPointLogoView") && Get<IMainMenuController>() is MainMenuController { ProcessClicks: true },
        "the main menu");

    /// <summary>Clicks a card of the main menu, and waits until the player stands on its map.</summary>
    public void Enter(MenuCard card)
    {
        Choose(card);
        UntilOnMap();
    }

    /// <summary>Waits until the player stands on the map that he is joining.</summary>
    public void UntilOnMap()
    {
        Until(() => SharedMapContext.Instance is not null && !Robot.Sees("ProgressBarView"), "the map");
        Until(() => Get<IPlayerController>() is { Initialized: true, Enabled: true } && Get<Model.Entity.Player>().IsGrounded, "the player");
        Robot.Wait(0.5);
    }

    /// <summary>Clicks a card of the main menu.</summary>
    public void Choose(MenuCard card)
    {
        ToMenu();
        Robot.Click($"List/Container/{(int)card}");
    }

    /// <summary>Plays until the condition holds; fails with what stands on the screen when it doesn't.</summary>
    public void Until(Func<bool> condition, string what, int seconds = Patience)
    {
        try
        {
            Robot.Until(condition, what, seconds);
        }
        catch (RobotException e)
        {
            Assert.Fail($"{e.Message}\nOn the screen: {Texts.ReplaceLineEndings(" | ")}");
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

    /// <summary>Brings a second player onto the same map.</summary>
    public RawClient Join(string device)
    {
        var room = Get<IMap>().RoomId;
        return Meanwhile(async () =>
        {
            var client = await RawClient.LogInAsync(Server, device);
            await client.JoinAsync(room);
            return client;
        });
    }

    /// <summary>Lets another one do something while no frame runs.</summary>
    public static T WhileFrozen<T>(Func<Task<T>> work) => Task.Run(work).GetAwaiter().GetResult();

    /// <summary>Clicks the button or row that shows a text.</summary>
    public void ClickText(string text) => Robot.ClickText(text);

    /// <summary>Types into a field.</summary>
    public void Type(string field, string text)
    {
        // A tenth of a second after it opens, a dialog gives the keyboard to its first field. No person types before that.
        Until(() => Robot.Sees(field), field);
        var settled = FrameTime.Time + 0.2f;
        Until(() => FrameTime.Time > settled, "the dialog's own focus");
        Robot.Click(field);
        InputQueue.Enter(text);
        Robot.Frames(3);
    }

    public void StopServer() => _host.StopServer();

    [MemberNotNull(nameof(Server))]
    public void StartServer()
    {
        _host.StartServer();
        Server = _host.Server!;
    }

    public void Dispose()
    {
        Application.ReportQuit();
        // Here the program's process would end. This one goes on, so nothing of the game may.
        EngineConsole.MessageReceived -= Write;
        AppInstaller.Main?.Container.TryResolve<IProcessActionService>()?.CloseSession(false);
        PlayTimeReporter.ReportPlayTime(Prefs.LastGameType.Value);
        ForgetEarlierGames();
        SynchronizationContext.SetSynchronizationContext(null);
        _host.Dispose();
        Preferences.Store = _storeBefore;
        DeviceInfo.PersistentDataPath = _folderBefore;
        DeploymentSettings.GameServerOverride = null;
        DeploymentSettings.TrustedRootFile = null;
        DeploymentSettings.ConfigurationServer = DeploymentSettings.ProblemReportServer = DeploymentSettings.AddressEchoPage = "";
        EngineConsole.Output = _console;
        FrameBudget.Lift();
        if (_ownFolder is not null)
            Directory.Delete(_ownFolder, true);
    }

    /// <summary>Does something with the player where the server knows him, while the game stands still.</summary>
    internal T OnServer<T>(Func<Player, T> action) => Server.Realm.Loop.Ask(() => action(Server.Realm.Online.Values.First().Player!)).Result;

    internal void OnServer(Action<Player> action) => OnServer(player =>
    {
        action(player);
        return true;
    });

    private static void ForgetEarlierGames()
    {
        Tasks.Clear();
        EngineSystems.Reset();
        Application.Reset();
        Screen.Reset();
        CurrentFrame.OnEndFrame();
        SharedMapContext.Instance = null;
        Executor.IsTerminated = false;
        Zorv.Log.HadInitializationError = false;
    }

    private void Write(string text, string stackTrace, ConsoleMessageKind kind)
    {
        lock (Lines)
            Lines.Add((kind, text));
    }
}

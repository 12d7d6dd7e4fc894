using GameEngine.Injection;
using GameEngine.Platform;
using GameEngine.Timing;
using Voxmoor.Protocol;
using Voxmoor.Tools.Performance;
using Zorv.Tools;
using Tasks = Voxmoor.Core.Tasks.Tasks;

namespace Voxmoor.DI;

/// <summary>
/// Fills the main container step by step: each phase is a task of the main thread, so that the logo stays alive on slow
/// machines. The phases are listed in the files beside this one, in their order; later ones may rely on earlier ones.
/// </summary>
public sealed partial class InstallerInitializationPhase
{
    private static int _cnt;

    public InstallerInitializationPhase(Container container)
    {
        InProgress = true;
        Container = container;
        Log.Warn("InitializationPhase1 started");
        // The first use of a message builds the tables of the whole protocol.
        Tasks.NonCancellable.ExecLater(static () =>
        {
            _ = new pMessage().ToString();
            Log.Warn("pMessage reflection inited");
        });

        Prepare();
        BindModels();
        BindWindows();
        BindWorldViews();
        BindCreatures();
        BindControllers();
        BindMenus();
        BindGames();
        BindHud();
        BindNames();
        BindServices();
        BindClans();
        StartServices();
        BindDialogs();
        Phase(static () => InProgress = false);
        Phase(StartApplication, forced: true);
    }

    /// <summary>While it's true, what is bound as eager has to be made at once.</summary>
    public static bool InProgress { get; private set; }

    /// <summary>Heard of every phase with its name and its milliseconds, for measurements.</summary>
    public static Action<string, double>? Measured { get; set; }

    private Container Container { get; }

    /// <summary>What needs a game configuration.</summary>
    public void ResumeLoading()
    {
        Log.Warn($"Perf. ResumeLoading frame:{FrameTime.FrameCount}");
        ResumePhases();
    }

    /// <summary>A start that can't go on ends with a message, not with a dead logo.</summary>
    internal static void Fail(Exception e)
    {
        Log.Error("The application can't start", e);
        MessageBox.Show(PlatformDependentConstants.GameName, $"The game can't start: {e.GetBaseException().Message}");
        App.Quit();
    }

    private void StartApplication()
    {
        try
        {
            NonLazy(Container.Bind<MainApplication>().Single());
        }
        catch (Exception e)
        {
            Fail(e);
        }
    }

    private void Phase(Action<Container> bind, string name = "") => Phase(() => bind(Container), false, name, bind);

    private void Phase(Action action, bool forced = false, string name = "", Delegate? source = null)
    {
        var number = _cnt++;
        if (App.IsTestMode && !forced)
        {
            action();
            return;
        }

        var frame = CurrentFrame.FrameCount;
        string Name() => $"Perf. Phase ({name}:{number}) Frame:{frame}";
        Tasks.NonCancellable.ExecInMain(() =>
        {
            var start = CurrentFrame.NowTicks;
            FrameProfiler.Invoke(action, Name, null);
            Measured?.Invoke($"{number} {(name.Length > 0 ? name : Describe(source ?? action))}",
                (CurrentFrame.NowTicks - start) / (double)TimeSpan.TicksPerMillisecond);
        }, force: forced);
    }

    /// <summary>The types that a phase without a name binds, or the method that it stands in.</summary>
    private static string Describe(Delegate work) => string.Join(' ', work.Method.GetGenericArguments()
        .Concat(work.Method.DeclaringType!.GenericTypeArguments).Select(static type => type.Name).DefaultIfEmpty(work.Method.Name));

    /// <summary>Makes what was just bound.</summary>
    private void NonLazy(Binding binding) => Container.Resolve(binding.Contracts[0]);

    // The usual kinds of bindings, one phase each.

    private void Single<TContract, TClass>() where TClass : class, TContract =>
        Phase(container => container.Bind<TContract>().To<TClass>().Single());

    private void Single<TClass>() where TClass : class => Phase(container => container.Bind<TClass>().Single());

    private void SingleAndInterfaces<TClass>() where TClass : class =>
        Phase(container => container.BindSelfAndInterfaces<TClass>().Single());

    private void Transient<TContract, TClass>() where TClass : class, TContract =>
        Phase(container => container.Bind<TContract>().To<TClass>());

    private void Transient<TClass>() where TClass : class => Phase(container => container.Bind<TClass>());

    private void Open(Type contract, Type type) => Phase(container => container.Bind(contract).To(type));

    private void AtOnce<TContract, TClass>(string name = "") where TClass : class, TContract =>
        Phase(container => NonLazy(container.Bind<TContract>().To<TClass>().Single()), name);

    private void AtOnce<TClass>(string name = "") where TClass : class =>
        Phase(container => NonLazy(container.Bind<TClass>().Single()), name);

    private void Install<TInstaller>() where TInstaller : Installer => Phase(static container =>
        container.Install<TInstaller>(Argument.Of<Action<Zorv.Inject.ILazyDisposable>?>(null)));

    /// <summary>Resolves something early, so that it's loaded before it's needed.</summary>
    private void Load<TContract>() where TContract : class => Phase(container => { container.Resolve<TContract>(); }, typeof(TContract).Name);

    private void Template<TTemplate>(string path, string name, string? scenePath = null, bool single = false) where TTemplate : class =>
        Phase(container =>
        {
            var binding = container.Bind<TTemplate>().ToTemplate(path, name)
                .OnInstantiated((_, component) => ((GameEngine.Scene.Component)component).SceneObject.AssignScenePath(scenePath));
            if (single)
                binding.Single();
        });

    private void TemplateObject<TInto>(string path, string name, string scenePath, bool cached = false) => Phase(container =>
    {
        var binding = container.BindTemplate(path, name, scenePath).Into<TInto>();
        if (cached)
            binding.Cached();
    });

    /// <summary>Chosen only for what is built below the game of one of these modes.</summary>
    private void Under<TContract, TClass>(params GameType[] modes) where TClass : class, TContract
    {
        foreach (var mode in modes)
            Phase(container => container.Bind<TContract>().To<TClass>().Under(mode).Cached());
    }

    private void Named<TContract, TClass>(params object[] ids) where TClass : class, TContract
    {
        foreach (var id in ids)
            Phase(container => container.Bind<TContract>().To<TClass>().Id(id).Cached());
    }
}

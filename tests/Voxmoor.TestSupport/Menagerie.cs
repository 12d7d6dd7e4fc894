/*
 * Builds a container around a SampleWorld, with substitutes for some services and real factories
 * for items and tool meshes, so that entity views can be made without a server. A test calls Make
 * for a view, Begin to bring it to life with a record, and Frames to let time pass. Now is the
 * shared clock: the substituted time controller reads it, and Frames advances it together with the
 * game loop. Engine messages gather in Complaints until Dispose.
 */
using GameEngine;
using GameEngine.Diagnostics;
using GameEngine.Injection;
using GameEngine.Loop;
using GameEngine.Maths;
using GameEngine.Resources;
using GameEngine.Scene;
using Testables.Impl;
using Voxmoor.Controller.Entity;
using Voxmoor.Model.Map;
using Voxmoor.Model.Map.Item;
using Voxmoor.Protocol;
using Voxmoor.Service.Audio;
using Voxmoor.Service.Configuration;
using Voxmoor.Service.Tools;
using Voxmoor.Templates;
using Voxmoor.View.Entity;
using Voxmoor.View.Entity.Interpolation;
using Voxmoor.View.Entity.Mobs;
using Zorv.Signal;

namespace Voxmoor.TestSupport;

/// <summary>Makes views of all that the server moves, with their templates and materials, and a clock that the test turns.</summary>
public sealed class Menagerie : IDisposable
{
    /// <summary>
    /// Handed to each view in Begin as its interval. At the default 16 ms a frame, six frames make
    /// 96 ms and the seventh passes it with 112.
    /// </summary>
    public const int IntervalMs = 100;

    private readonly SampleWorld _world;

    /// <param name="isOnStage">The loop runs already, and others have things in it.</param>
    public Menagerie(string? season = null, bool isOnStage = false)
    {
        if (!isOnStage)
            EngineSystems.Reset();

        TemplateLibrary.RegisterAll(typeof(Theme).Assembly);
        _world = new SampleWorld();
        var container = _world.Container;
        var tools = container.BindSubstitute<IToolsService>();
        // The lambda is evaluated at each call, so views see Now as it moves; a plain value would
        // freeze it at 1000.
        tools.TimeController.ServerTimeMilliseconds.Returns(_ => Now);
        tools.SetupProtocolSettings.Returns(new Model.Options.SetupProtocolSettings());
        var valid = Substitute.For<IItemBlockValidator>();
        valid.ReturnsForAll(true);
        container.Bind<IEntityMovementInterpolator>().To<EntityMovementInterpolator>();
        container.Bind<IToolMeshFactory>().To<ToolMeshFactory>().Single();
        container.Bind<IItemStackFactory>().To<ItemStackFactory>().Single();
        container.Bind<IItemSet>().ToMethod(context => new ItemSet(
            new ItemFactory(), _world.Blocks, context.Container.Resolve<Model.Map.Block.Builder.IItemMeshBuilder>(), context.Container.Resolve<MySignals>(),
            valid))
            .Single();
        container.BindSubstitute<IGameConfigurationService>().Configuration
            .Returns(new Model.View.GameConfiguration.GameConfiguration { SeasonalResourcesName = season });
        container.Bind<ZombieAdultMobTemplate>().ToTemplate("Entity/Zombie", "Zombie");
        container.Bind<ZombieMobTemplate>().ToTemplate("Entity/ZombieBaby", "ZombieBaby");
        container.Bind<SkeletonMobTemplate>().ToTemplate("Entity/Skeleton", "Skeleton");
        // Resolved for its effect alone, which builds the item set now; the result isn't needed
        // here.
        container.Resolve<IItemSet>();
        container.Resolve<IEngineEventService>().Initialize(new SceneObject("Scripts"));
        // Subscribed last, so messages from the setup above don't count as complaints.
        EngineConsole.MessageReceived += Hear;
    }

    public static IEnumerable<Type> Kinds => typeof(MapEntityView).Assembly.GetTypes()
        .Where(type => type is { IsClass: true, IsAbstract: false } && typeof(MapEntityView).IsAssignableFrom(type)
            && !typeof(IEnemyView).IsAssignableFrom(type));

    /// <summary>Server time.</summary>
    public long Now { get; set; } = 1000;

    /// <summary>What the engine complained about.</summary>
    public List<string> Complaints { get; } = [];

    public ISoundPlayer Sounds { get; } = Substitute.For<ISoundPlayer>();

    public Container Container => _world.Container;

    public IMap Map => _world.Map;

    public static pMapEntity Record(long id = -5, int color = 0) => new()
    {
        EntityId = id,
        Color = color,
        Position = new pMapPosition { ChunkPosition = new pChunkPosition(), X = 3.5f, Y = 64, Z = 4.5f },
    };

    public T Make<T>() where T : MapEntityView => (T)Make(typeof(T));

    public MapEntityView Make(Type type)
    {
        // The match is on the exact type: a subclass of a registered view isn't found and throws.
        var kind = MapEntityKind.All.FirstOrDefault(kind => kind.View == type) ?? throw new InvalidOperationException($"No MapEntityKind has a {type.Name}");
        var view = (MapEntityView)kind.MakeView(Container);
        // Runs the initializer to its end at once, with no frames in between. What it yields is
        // ignored, and a null initializer is skipped.
        for (var steps = view.GetInitializer(); steps?.MoveNext() == true;)
        {
        }

        return view;
    }

    /// <summary>
    /// Expects a view from Make. It is enabled last, when it already has its record, interval,
    /// sounds and light.
    /// </summary>
    public void Begin(IMapEntityView view, pMapEntity record)
    {
        view.OnGetFromPool();
        view.Initialize(record, IntervalMs, Sounds);
        view.SetLight(Color.White);
        view.Enabled = true;
    }

    public void Frames(int count, int milliseconds = 16)
    {
        for (var i = 0; i < count; i++)
        {
            // Time moves before the step, so code in the frame reads the new time. The loop takes
            // seconds: 16 becomes 0.016.
            Now += milliseconds;
            GameLoop.Step(milliseconds / 1000f);
        }
    }

    public void Dispose()
    {
        // The event would otherwise keep this object reachable and go on filling Complaints.
        EngineConsole.MessageReceived -= Hear;
        EngineSystems.Reset();
    }

    private void Hear(string text, string stackTrace, ConsoleMessageKind kind)
    {
        if (kind != ConsoleMessageKind.Log)
            Complaints.Add(text);
    }
}

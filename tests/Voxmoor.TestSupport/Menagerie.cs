using GameEngine;
using GameEngine.Diagnostics;
using GameEngine.Injection;
using GameEngine.Loop;
using GameEngine.Maths;
using GameEngine.Resources;
using GameEngine.Scene;
using Testables.Impl;
using Voxmoor.Controller;
using Voxmoor.Model.Entity;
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
    public const int IntervalMs = 100;

    private readonly SampleWorld _world;
    private readonly List<string> _sounds = [];

    /// <param name="isOnStage">The loop runs already, and others have things in it.</param>
    public Menagerie(string? season = null, bool isOnStage = false)
    {
        if (!isOnStage)
        {
            EngineSystems.Reset();
        }

        TemplateLibrary.RegisterAll(typeof(Theme).Assembly);
        _world = new SampleWorld();
        var container = _world.Container;
        var clock = Fake.Of<ITimeController>((method, _) => method.Name == "get_ServerTimeMilliseconds" ? Now : null);
        container.Bind<IToolsService>().ToInstance(Fake.Of<IToolsService>((method, _) => method.Name switch
        {
            "get_TimeController" => clock,
            "get_SetupProtocolSettings" => new Model.Options.SetupProtocolSettings(),
            _ => null,
        }));
        container.Bind<IEntityMovementInterpolator>().To<EntityMovementInterpolator>();
        container.Bind<IToolMeshFactory>().To<ToolMeshFactory>().Single();
        container.Bind<IItemStackFactory>().To<ItemStackFactory>().Single();
        container.Bind<IItemSet>().ToMethod(context => new ItemSet(
            new ItemFactory(), _world.Blocks, context.Container.Resolve<Model.Map.Block.Builder.IItemMeshBuilder>(), context.Container.Resolve<MySignals>(),
            Fake.Of<IItemBlockValidator>((method, _) => method.Name switch { "get_ValidItemTypes" => Array.Empty<int>(), "IsItemValid" => true, _ => null })))
            .Single();
        container.Bind<IGameConfigurationService>().ToInstance(Fake.Of<IGameConfigurationService>((method, _) => method.Name == "get_Configuration"
            ? new Model.View.GameConfiguration.GameConfiguration { SeasonalResourcesName = season } : null));
        container.Bind<ZombieAdultMobTemplate>().ToTemplate("Entity/Zombie", "Zombie");
        container.Bind<ZombieMobTemplate>().ToTemplate("Entity/ZombieBaby", "ZombieBaby");
        container.Bind<SkeletonMobTemplate>().ToTemplate("Entity/Skeleton", "Skeleton");
        foreach (var contract in typeof(IMapEntity).Assembly.GetTypes()
            .Where(type => type.IsInterface && type != typeof(IMapEntity) && typeof(IMapEntity).IsAssignableFrom(type)))
            if (contract.Assembly.GetType($"{contract.Namespace}.{contract.Name[1..]}") is { IsAbstract: false } type)
                container.Bind(contract).To(type);
        container.Bind<EnderPearlEntity>().To<EnderPearlEntity>();
        container.Resolve<IItemSet>();
        container.Resolve<IEngineEventService>().Initialize(new SceneObject("Scripts"));
        EngineConsole.MessageReceived += Hear;
    }

    public static IEnumerable<Type> Kinds => typeof(MapEntityView).Assembly.GetTypes()
        .Where(type => type is { IsClass: true, IsAbstract: false } && typeof(MapEntityView).IsAssignableFrom(type)
            && !typeof(IEnemyView).IsAssignableFrom(type));

    /// <summary>Server time.</summary>
    public long Now { get; set; } = 1000;

    /// <summary>What the engine complained about.</summary>
    public List<string> Complaints { get; } = [];

    public IReadOnlyList<string> Sounds => _sounds;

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
        var view = (MapEntityView)Container.Instantiate(type);
        for (var steps = view.GetInitializer(); steps?.MoveNext() == true;)
        {
        }

        return view;
    }

    public void Begin(IMapEntityView view, pMapEntity record)
    {
        view.OnGetFromPool();
        view.Initialize(record, IntervalMs, Fake.Of<ISoundPlayer>((method, arguments) =>
        {
            _sounds.Add($"{method.Name} {arguments[0]}");
            return null;
        }));
        view.SetLight(Color.White);
        view.Enabled = true;
    }

    public void Frames(int count, int milliseconds = 16)
    {
        for (var i = 0; i < count; i++)
        {
            Now += milliseconds;
            GameLoop.Step(milliseconds / 1000f);
        }
    }

    public void Dispose()
    {
        EngineConsole.MessageReceived -= Hear;
        EngineSystems.Reset();
    }

    private void Hear(string text, string stackTrace, ConsoleMessageKind kind)
    {
        if (kind != ConsoleMessageKind.Log)
            Complaints.Add(text);
    }
}

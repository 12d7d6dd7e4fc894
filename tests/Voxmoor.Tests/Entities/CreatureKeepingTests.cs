/*
 * Checks how MapEntityViewManager keeps creature views while the pool answers late. Requests to
 * the pool are only stored in _asked; a test speaks for the server with Tell, answers the first
 * request with Serve, and then looks at the manager's lists, the nickname signals or _returned.
 * Tell must come before Serve, since without a request there is no callback to answer. Walks
 * advance as the menagerie runs frames. One test builds an EnemyViewManager of its own on
 * substitutes.
 */
using GameEngine.Maths;
using Testables.Impl;
using Voxmoor.Controller.Entity;
using Voxmoor.Controller.Environment;
using Voxmoor.Controller.SFX.TeleportSFX;
using Voxmoor.Enums;
using Voxmoor.Model.Entity;
using Voxmoor.Model.Map;
using Voxmoor.Model.Map.Item;
using Voxmoor.Model.Network.Protobuf.Event;
using Voxmoor.Protocol;
using Voxmoor.Service.Clans;
using Voxmoor.Service.EntityViewManager;
using Voxmoor.Service.Tools;
using Voxmoor.Signals.Map.Navigation;
using Voxmoor.Tools;
using Voxmoor.Tools.Map;
using Voxmoor.Tools.Pool;
using Voxmoor.View.Entity;
using Voxmoor.View.Entity.Mobs;
using Xunit;
using Zorv.Signal;

namespace Voxmoor.Tests.Entities;

/// <summary>Views come late, and the server doesn't wait for them.</summary>
public sealed class CreatureKeepingTests : IDisposable
{
    private const long Id = -5;

    private readonly Menagerie _menagerie = new();
    private readonly MapEntityViewManager _manager;
    private readonly IPlayerController _player;
    /// <summary>
    /// Callbacks in the order of the requests. Serve doesn't take them out, so the count is the
    /// number of requests made.
    /// </summary>
    private readonly List<Action<IMapEntityView>> _asked = [];
    /// <summary>
    /// Counts how often a served view asked to go back to the pool.
    /// </summary>
    private int _returned;

    public CreatureKeepingTests()
    {
        // Bindings come first, since Instantiate takes the manager's dependencies from the
        // container.
        var container = _menagerie.Container;
        var environment = Substitute.For<IEnvironmentController>();
        environment.ReturnsForAll((Color32)Color.White);
        container.Bind<IEnvironmentController>().ToInstance(environment);
        _player = container.BindSubstitute<IPlayerController>();
        container.BindSubstitute<IClansService>();
        var pool = Substitute.For<IMapEntityViewPool>();
        // Arg.Do stores the callback and calls nothing, so a request stays open until the test
        // answers it.
        pool.AsyncGet(Arg.Any<pMapEntity>(), Arg.Do<Action<IMapEntityView>>(_asked.Add));
        container.Bind<IMapEntityViewPool>().ToInstance(pool);
        _manager = container.Instantiate<MapEntityViewManager>();
    }

    [Fact]
    public void WhatIsSaidBeforeTheViewIsThereCounts()
    {
        Tell(4.5f);
        Tell(5.5f, entity => (entity.MaxHealth, entity.Health) = (10, 7));
        // The second update finds a request open for the same id and must not ask again; its
        // health of 7 has to reach the view once that comes.
        Assert.Single(_asked);
        Assert.True(_manager.IsCreatingMapEntity(Id));
        var view = Serve<CowMobView>();
        Assert.False(_manager.IsCreatingMapEntity(Id));
        Assert.Equal(7, ((IMobEntityView)view).Mob.Health);
        _menagerie.Frames(40);
        Assert.Equal(5.5f, view.MapEntity.Position.Z);
        Assert.Equal([view], Assert.Single(_manager.EntitiesInChunklets).Value);

        // Over the border, and away at the end of the walk.
        Tell(16.5f);
        // 16 >> 4 is chunklet 1. The key changes with the message, before any frame has moved the
        // view, and the old chunklet's entry is gone.
        Assert.Equal(new(0, 4, 1), Assert.Single(_manager.EntitiesInChunklets).Key);
        _menagerie.Frames(2);
        // The walk is still going on, so the creature stays listed until it ends and is given back
        // only then.
        _manager.RemoveEntity(Id);
        Assert.Single(_manager.AllEntities);
        _menagerie.Frames(40);
        Assert.Empty(_manager.AllEntities);
        Assert.Empty(_manager.EntitiesInChunklets);
        Assert.Equal(1, _returned);
    }

    [Fact]
    public void WhoIsGoneBeforeTheViewIsThereNeverAppears()
    {
        Tell(4.5f);
        // The request is still open here; the view that answers it must go straight back to the
        // pool.
        _manager.RemoveEntity(Id);
        Serve<CowMobView>();
        Assert.Empty(_manager.AllEntities);
        Assert.Equal(1, _returned);
    }

    /// <summary>In a round the server tells everybody a new score, even those who don't know the player.</summary>
    [Fact]
    public void APlayerAppearsOnlyWithAPlace()
    {
        var players = new EnemyViewManager(
            Substitute.For<IEnvironmentController>(), Substitute.For<IMapEntityViewPool>(), Substitute.For<IMap>(),
            Substitute.For<ISceneObjectPoolFactory>(), Substitute.For<IToolsService>(), Substitute.For<IClansService>(),
            Substitute.For<IItemStackFactory>(), Substitute.For<ITeleportSFXController>(), Substitute.For<IEngineEventService>());
        var record = new pPlayer { User = new pUser { Id = 5 }, Stats = new pPlayerStats { Wins = 1 } };
        players.AddOrUpdate(record);
        // No position, no request. An empty pMapPosition is enough below: its presence counts, not
        // its values.
        Assert.False(players.IsCreatingMapEntity(5));
        record.Position = new pMapPosition();
        players.AddOrUpdate(record);
        Assert.True(players.IsCreatingMapEntity(5));
    }

    /// <summary>Their places mean nothing there.</summary>
    [Fact]
    public void TheDeadDontFollowAPlayerWhoTeleportsFarAway()
    {
        Tell(4.5f);
        ((IMobEntityView)Serve<CowMobView>()).Die(default);
        _manager.RemoveEntity(Id);
        _menagerie.Frames(2);
        // The dead creature has left AllEntities, but its view is still held; ClearEntities has to
        // give back such views too.
        Assert.Equal((0, 0), (_manager.AllEntities.Count, _returned));
        _manager.ClearEntities();
        Assert.Equal(1, _returned);
    }

    /// <summary>The middle of its box less half its height is 63.999996.</summary>
    [Fact]
    public void APigOnTheFloorOfAChunkletBelongsToThatChunklet()
    {
        Tell(4.5f);
        Serve<PigMobView>();
        // Rounded down, 63.999996 falls into chunklet 3 on the y axis and 64 into 4, so the key
        // must allow for the float error.
        Tell(16.5f);
        Assert.Equal(new(0, 4, 1), Assert.Single(_manager.EntitiesInChunklets).Key);
    }

    /// <summary>The player's eyes hang on it.</summary>
    [Fact]
    public void AMountThatCameBeforeItsLandIsShownWithIt()
    {
        Tell(4.5f);
        var view = Serve<PigMobView>();
        view.Enabled = false;
        _player.TransportId.Returns(Id);
        _manager.UpdateEntitiesLight(new Vector3i(0, 4, 0));
        Assert.True(view.MapEntity.Enabled);
    }

    [Fact]
    public void WhoWalksUpToThePlayerGetsANameAndLosesItWhenHeLeaves()
    {
        var names = HearOfNames();
        _menagerie.Map.NearChunklets = new Bounds3i(new Vector3i(0, 4, 2), 1);
        Tell(4.5f);
        Serve<CowMobView>();
        names.Clear();
        // The chunklets along z are 0, 1, 1, 0, 0: one step in and one step out. Moves within a
        // chunklet must add no signal.
        foreach (var z in new[] { 15.5f, 17.5f, 18.5f, 15.5f, 14.5f })
        {
            Tell(z);
            _menagerie.Frames(40);
        }

        Assert.Equal(["shown", "hidden"], names);
    }

    /// <summary>The box around the player moves at once, the news of it comes later.</summary>
    [Fact]
    public void NamesAreRightThoughTheNewsOfTheBoxComesLate()
    {
        var names = HearOfNames();
        var (old, now) = (new Bounds3i(new Vector3i(0, 4, 3), 1), new Bounds3i(new Vector3i(0, 4, 2), 1));
        _menagerie.Map.NearChunklets = old;
        Tell(20.5f);
        Serve<CowMobView>();
        names.Clear();
        _menagerie.Map.NearChunklets = now;
        // From chunklet 1 (20 >> 4) to 2 (36 >> 4), after the box has changed and before the
        // manager is told. Over both calls the name must be shown once, neither missed nor
        // repeated.
        Tell(36.5f);
        _manager.UpdateEntitiesOnNearChunklets(old, now);
        Assert.Equal(["shown"], names);

        // Whoever leaves the map has no box any more when its creatures go.
        _menagerie.Map.NearChunklets = Bounds3i.Empty;
        _manager.ClearChunkletEntities(new Vector3i(0, 4, 2));
        Assert.Equal(["shown", "hidden"], names);
    }

    [Theory]
    [InlineData(typeof(IronGolemMobView))]
    [InlineData(typeof(FoalMobView))]
    public void WhatIsTamedKeepsItsOwnerWhenFriendsOrClanChange(Type kind)
    {
        _player.Id.Returns(7);
        _player.EntitiesWithinAttackingRange.Returns([]);
        Tell(4.5f, entity => entity.OwnerId = 7);
        var mob = (ITamableMobEntity)Serve(kind).MapEntity;
        // The owner's id equals the player's, so working the state out anew must give the same
        // answer.
        _manager.UpdateEntitiesTamingState();
        Assert.Equal(TamingState.TamedByMe, mob.TamingState);
    }

    public void Dispose() => _menagerie.Dispose();

    /// <summary>
    /// Connects the manager to a signal bus and returns a live list that later signals append to.
    /// Callers clear it after Serve, so that only the changes under test count.
    /// </summary>
    private List<string> HearOfNames()
    {
        List<string> names = [];
        var bus = new SignalBus();
        bus.Initialize(new AtOnce());
        var signals = new MySignals(bus);
        _manager.Initialize(signals);
        signals.Subscribe<ShowNicknameSignal>(_ => names.Add("shown"));
        signals.Subscribe<HideNicknameSignal>(_ => names.Add("hidden"));
        return names;
    }

    private IMapEntityView Serve<T>() where T : MapEntityView => Serve(typeof(T));

    /// <summary>
    /// Plays the pool's part for the first request only. The counter is attached before the
    /// callback runs, because the manager may give the view back within it.
    /// </summary>
    private IMapEntityView Serve(Type kind)
    {
        var view = _menagerie.Make(kind);
        view.OnGetFromPool();
        view.PutToPoolRequest += _ => _returned++;
        _asked[0](view);
        return view;
    }

    /// <summary>
    /// Splits the world's z into chunk and rest: 36.5 gives chunk 2 and 4.5. It suits z from 0 up,
    /// as a negative z leaves a negative rest. The change runs last and may overwrite what is set
    /// here.
    /// </summary>
    private void Tell(float z, Action<pMapEntity>? change = null)
    {
        var entity = Menagerie.Record(Id);
        entity.Position.ChunkPosition.Z = (int)z >> 4;
        entity.Position.Z = z % 16;
        change?.Invoke(entity);
        _manager.ProcessMapEntityUpdatedEvent(new MapEntityUpdatedEvent(new pMapEntityUpdatedEvent { Entity = entity }));
    }
}

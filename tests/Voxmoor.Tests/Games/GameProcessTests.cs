using System.Numerics;
using Voxmoor.Controller;
using Voxmoor.Controller.Game;
using Voxmoor.Controller.Game.HUD;
using Voxmoor.Core.Tasks;
using Voxmoor.Data;
using Voxmoor.Enums;
using Voxmoor.Model.Common;
using Voxmoor.Model.Map;
using Voxmoor.Model.Persistence;
using Voxmoor.Model.View.HomePoints;
using Voxmoor.Model.View.WayPoints;
using Voxmoor.Protocol;
using Voxmoor.Service.Map;
using Voxmoor.Signals.Death.Navigation;
using Voxmoor.Signals.Dialogs.Navigation;
using Voxmoor.Signals.Map.BlockEntity.Navigation;
using Voxmoor.Signals.Map.HomePoints.Navigation;
using Voxmoor.Signals.Map.Sign;
using Voxmoor.Signals.Popup.Navigation;
using Voxmoor.Tests.Network;
using Voxmoor.Tools;
using Voxmoor.Tools.Map;
using Voxmoor.View.Entity;
using Voxmoor.View.Game;
using Xunit;
using Zorv.Signal;
using Map = Voxmoor.Model.Map.Map;

namespace Voxmoor.Tests.Games;

/// <summary>What a game does with the news of the server, and what it tells it.</summary>
public sealed class GameProcessTests : IDisposable
{
    private readonly LogCapture _log = new();
    private readonly MainThread _mainThread = new();
    private readonly SignalBus _signals = new();
    private readonly Surroundings _world = new();
    private readonly CoordinatesOffsetService _offset = new();

    public GameProcessTests()
    {
        Map.InitHeight(128);
        _signals.Initialize(new MainThreadExecutor());
        _world.Answers["get_CoordinatesOffsetService"] = _offset;
        _world.Answers["IsInBounds"] = true;
        _world.Answers["get_HomePoints"] = new Dictionary<long, IPoint>();
        _world.Answers["get_WayPoints"] = new Dictionary<long, WayPoint>();
        _world.Answers["get_IsViewInitialized"] = false;
        _world.Answers["get_IsAlive"] = true;
        _world.Answers["GetChunksPositions"] = new List<Vector2i>();
        _world.Answers["VisibleViews"] = Array.Empty<Zorv.View.IView>();
        _world.Answers["GetChunk"] = _world.Of<IChunk>();
        _offset.Initialize(new pChunkPosition { X = 100, Z = -50 }, true);
    }

    public void Dispose()
    {
        _mainThread.Quit();
        _log.Dispose();
    }

    [Theory]
    [InlineData(ActionError.PermissionDenied, true)]
    [InlineData(ActionError.InvalidPlacement, true)]
    [InlineData(ActionError.GameModeRestriction, false)]
    [InlineData(ActionError.NewbieRestriction, false)]
    public void RefusedBlocksAreExplainedUnlessThePlayerKnows(ActionError error, bool isTold)
    {
        Start<CreativeGameProcessController>();
        _world.Raise("PutBlockFailedEvent", error);
        Assert.Equal(isTold, _world.CallsOf("AddSystemMessage").Any());
    }

    [Theory]
    [InlineData(InteractionResult.EditMapForbidden, true)]
    [InlineData(InteractionResult.EditChunkForbidden, true)]
    [InlineData(InteractionResult.Failed, false)]
    [InlineData(InteractionResult.PlaceInYourPosition, false)]
    public void ClicksInVainAreSilentUnlessTheLandForbidsThem(InteractionResult result, bool isTold)
    {
        Start<CreativeGameProcessController>();
        _world.Answers["CanInteractAtFingerPosition"] = true;
        _world.Answers["Build"] = result;
        _world.Raise("Build", Vector2.Zero);
        Assert.Equal(isTold, _world.CallsOf("AddSystemMessage").Any());
    }

    [Fact]
    public void AmidAFightOnlyANewSignOpensItsWindow()
    {
        Start<SurvivalGameProcessController>(GameType.Survival);
        _world.Answers["get_CanInteractWithTileEntity"] = false;
        var (signs, chests) = (0, 0);
        _signals.Subscribe<ShowSignViewSignal>(_ => signs++);
        _signals.Subscribe<ShowPaletteBlockEntityViewSignal>(_ => chests++);
        _world.Raise("OpenEntity", Ids.SignId, Vector3i.Zero);
        _world.Raise("OpenEntity", Ids.ChestId, Vector3i.Zero);
        _mainThread.Run(20);
        Assert.Equal((1, 0), (signs, chests));
    }

    [Fact]
    public void AMapThatIsBuiltJustAfterTheConnectionBrokeIsComplete()
    {
        _world.Answers["Create"] = _world.Of<IGameView>();
        _world.Answers["get_IsOnline"] = false;
        var game = Start<CreativeGameProcessController>();
        game.Initialize(_world.Of<IViewFactory<IGameView>>());
        game.Init(_world.Of<Zorv.View.IViewStack>());
        _world.Raise("InitialBuildChunksCompleted");
        _mainThread.WaitFor(() => _world.CallsOf("SwitchToGameListener").Any(), "ears");
        Assert.True(_world.HasListener("SkyLightLevelChanged"));
    }

    [Fact]
    public void FollowingAFriendLeavesTheChosenLookRadiusAlone()
    {
        Prefs.ChunkletLookRadius.Value = 4;
        var game = Start<CreativeGameProcessController>(friendId: 7);
        game.ProcessJoinMapSucceeded(new pPlayer { Position = At(100, -50) }, false);
        Assert.Equal(GameConstants.MinChunkletRadius, _world.CallsOf("SetLookRadius").Last()[0]);
        Assert.Equal(4, Prefs.ChunkletLookRadius.Value);

        _world.Raise("TeleportFailed", ActionError.NeighbourNotOnMap);
        Assert.Equal(4, _world.CallsOf("SetLookRadius").Last()[0]);
    }

    [Fact]
    public void TheViewComesBackWhenTheFollowedFriendIsGone()
    {
        Prefs.ChunkletLookRadius.Value = 4;
        _signals.Subscribe<ShowDialogSignal>(question => question.ButtonConfigs[0]!.OnClick!());
        var game = Start<SurvivalGameProcessController>(GameType.Survival, friendId: 7);
        game.ProcessJoinMapSucceeded(new pPlayer { Position = At(100, -50), Health = 20 }, false);
        Assert.Equal(GameConstants.MinChunkletRadius, _world.CallsOf("SetLookRadius").Last()[0]);

        game.TeleportToPlayer(new Model.Core.User(new pUser { Id = 7 }));
        _mainThread.Run(20);

        Assert.Equal(4, _world.CallsOf("SetLookRadius").Last()[0]);
    }

    [Theory]
    [InlineData(110, false)]
    [InlineData(111, true)]
    public void TheOriginFollowsFarMovesOnly(int chunkX, bool moves)
    {
        Start<CreativeGameProcessController>();
        _world.Calls.Clear();
        _world.Raise("PositionChangedEventReceived", At(chunkX, -50));
        Assert.Equal(moves, _offset.ApplyOffset(new Vector2i(chunkX, -50)) == Vector2i.Zero);
        Assert.Equal(moves, _world.CallsOf("ClearEntities").Any());
        Assert.Equal(moves, _world.CallsOf("SyncChunkPositions").Any());
        var place = (Vector3)_world.CallsOf("SetPosition").Single()[0]!;
        Assert.Equal(moves ? 8 : 168, place.X, 1f);
    }

    [Theory]
    [InlineData(100, 89)]
    [InlineData(270, -89)]
    [InlineData(-30, -30)]
    public void NobodyLooksBehindHisOwnHead(int pitch, int expected)
    {
        Start<CreativeGameProcessController>();
        var position = At(100, -50);
        position.Pitch = pitch;
        _world.Raise("PlayerMoveFailedReceived", position);
        Assert.Equal(expected, _world.CallsOf("SetRotation").Last()[0]);
    }

    [Fact]
    public void MovesWaitForTheirLand()
    {
        Start<CreativeGameProcessController>();
        _world.Answers["get_IsStub"] = true;
        _world.Raise("TransformChanged", new PlayerMove());
        Assert.Empty(_world.CallsOf("PlayerMoveAction"));
        _world.Answers["get_IsStub"] = false;
        _world.Raise("TransformChanged", new PlayerMove());
        Assert.Single(_world.CallsOf("PlayerMoveAction"));
    }

    [Fact]
    public void WhoMayNotRespawnCanChooseAgain()
    {
        Start<SurvivalGameProcessController>(GameType.Survival);
        _world.Answers["get_IsAlive"] = false;
        var windows = 0;
        _signals.Subscribe<ShowDeathViewSignal>(_ => windows++);
        _signals.Publish(new RespawnAtPositionSignal(null));
        _mainThread.WaitFor(() => _world.CallsOf("RespawnAction").Any(), "the request");
        Assert.Equal(RespawnState.Respawning, _world.Answers["get_RespawnState"]);

        _world.Raise("ActionFailed", ActionError.InvalidVitalStatus, pMessage.Types.Type.RespawnAction);
        _mainThread.WaitFor(() => windows == 1, "the death window");
        Assert.Equal(RespawnState.None, _world.Answers["get_RespawnState"]);
    }

    [Fact]
    public void OfManyNewHomePointsOneIsAnnounced()
    {
        Start<CreativeGameProcessController>();
        var popups = 0;
        _signals.Subscribe<ShowPopupSignal>(_ => popups++);
        var points = new pHomePoints();
        foreach (var name in new[] { "a", "b", "c", "c" })
            points.HomePoints.Add(new pHomePoint
            {
                Name = name,
                Position = new pBlockPosition { ChunkPosition = new pChunkPosition(), BlockIndex = name[0] },
            });
        for (var i = 0; i < 2; i++)
            _world.Raise("MyPlayerUpdated", new pPlayer { HomePoints = points });
        _mainThread.Run(20);
        Assert.Equal(1, popups);
        Assert.Equal(3, ((Dictionary<long, IPoint>)_world.Answers["get_HomePoints"]!).Count);
    }

    [Fact]
    public void NothingListensAfterTheEnd()
    {
        var game = Start<SurvivalGameProcessController>(GameType.Survival);
        var hasQuit = false;
        game.GameQuit += () => hasQuit = true;
        game.QuitGame(false);
        Assert.True(hasQuit);
        game.Release();
        _world.Calls.Clear();
        foreach (var name in new[] { "PlayerHit", "Tick", "Build", "ModifiedBlock", "Disconnected", "TeleportSucceeded", "GameOverEvent" })
            Assert.False(_world.HasListener(name), name);
    }

    private static pMapPosition At(int chunkX, int chunkZ) =>
        new() { ChunkPosition = new pChunkPosition { X = chunkX, Z = chunkZ }, X = 8, Y = 70, Z = 8 };

    private GameProcessController Start<T>(GameType mode = GameType.Creative, long friendId = long.MinValue)
        where T : GameProcessController
    {
        var services = _world.Bundle<GameProcessServices>();
        GameProcessController game = typeof(T) == typeof(CreativeGameProcessController)
            ? new CreativeGameProcessController(services, _world.Of<ICreativeHUDController>())
            : new SurvivalGameProcessController(services, _world.Of<ISurvivalHUDController>(), _world.Bundle<SurvivalServices>());
        game.Initialize(new MySignals(_signals));
        game.Initialize(
            new MultiplayerGameInitializer(mode, 1, false), new StartGameParams(mode, friendId),
            new Bounds2i(new Vector2i(-1000, -1000), new Vector2i(1000, 1000)));
        return game;
    }
}

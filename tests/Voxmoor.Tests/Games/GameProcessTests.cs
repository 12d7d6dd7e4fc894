/*
 * Drives the creative and survival game controllers with substituted services, and checks their
 * reaction to events from the server and the player. A test calls Start, raises events on the
 * service substitutes or calls the game directly, and then looks at the calls the substitutes
 * received or at signals it subscribed to. Signals travel over a real bus, so tests that count
 * them run _mainThread first. The constructor prepares a living player, land that is in bounds
 * everywhere, and a real coordinate offset whose origin is chunk (100, -50).
 */
using System.Numerics;
using Voxmoor.Controller;
using Voxmoor.Controller.Entity;
using Voxmoor.Controller.Game;
using Voxmoor.Controller.Game.HUD;
using Voxmoor.Core.Tasks;
using Voxmoor.Data;
using Voxmoor.Enums;
using Voxmoor.Enums.Audio;
using Voxmoor.Model.Common;
using Voxmoor.Model.Core;
using Voxmoor.Model.Map;
using Voxmoor.Model.Map.Item;
using Voxmoor.Model.Network.Multiplayer;
using Voxmoor.Model.Persistence;
using Voxmoor.Protocol;
using Voxmoor.Service.Map;
using Voxmoor.Signals.Death.Navigation;
using Voxmoor.Signals.Dialogs.Navigation;
using Voxmoor.Signals.Map.BlockEntity.Navigation;
using Voxmoor.Signals.Map.HomePoints.Navigation;
using Voxmoor.Signals.Map.Sign;
using Voxmoor.Signals.Popup.Navigation;
using Voxmoor.Signals.Sound;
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
    /// <summary>
    /// The substitutes made by Bundle, kept so that the last test can go through the calls they
    /// received.
    /// </summary>
    private readonly List<object> _parts = [];
    private readonly GameProcessServices _services;
    private readonly IPlayerController _player;
    private readonly ICreativeHUDController _hud = Substitute.For<ICreativeHUDController>();
    private readonly IChunk _chunk = Substitute.For<IChunk>();
    /// <summary>
    /// A real service, so tests can tell from converted coordinates whether the origin has moved.
    /// </summary>
    private readonly CoordinatesOffsetService _offset = new();
    /// <summary>
    /// The radius most recently passed to SetLookRadius, captured by the setup in the constructor.
    /// </summary>
    private int _lookRadius;

    public GameProcessTests()
    {
        Map.InitHeight(128);
        _signals.Initialize(new MainThreadExecutor());
        _services = Bundle<GameProcessServices>();
        _player = _services.PlayerController;
        _player.IsAlive.Returns(true);
        _player.HomePoints.Returns([]);
        _player.WayPoints.Returns([]);
        _services.ToolsService.CoordinatesOffsetService.Returns(_offset);
        _services.Map.IsInBounds(default).ReturnsForAnyArgs(true);
        _services.Map.GetChunksPositions().Returns([]);
        // Map members that return a chunk give this one, so a single setting on _chunk changes the
        // land everywhere.
        _services.Map.ReturnsForAll(_chunk);
        _services.MapController.SetLookRadius(Arg.Do<int>(radius => _lookRadius = radius));
        // Makes chunk (100, -50) the origin. The player then stands in small coordinates: block 8
        // of chunk 110 has X = (110 - 100) * 16 + 8 = 168.
        _offset.Initialize(new pChunkPosition { X = 100, Z = -50 }, true);
    }

    public void Dispose()
    {
        // The main thread is stopped first, while the log is still being captured.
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
        _services.ProcessEventService.PutBlockFailedEvent += Raise.Event<Action<ActionError>>(error);
        // A required count of zero is a real check: it fails if any message was added, whatever
        // its arguments.
        _hud.ReceivedWithAnyArgs(isTold ? 1 : 0).AddSystemMessage("", default, default);
    }

    [Theory]
    [InlineData(InteractionResult.EditMapForbidden, true)]
    [InlineData(InteractionResult.EditChunkForbidden, true)]
    [InlineData(InteractionResult.Failed, false)]
    [InlineData(InteractionResult.PlaceInYourPosition, false)]
    public void ClicksInVainAreSilentUnlessTheLandForbidsThem(InteractionResult result, bool isTold)
    {
        Start<CreativeGameProcessController>();
        // The click has to be possible, or the controller might never reach Build, whose result is
        // what this test varies.
        _services.BlockInteractionController.CanInteractAtFingerPosition(default, 0, out _).ReturnsForAnyArgs(true);
        _services.BlockInteractionController.Build(default, default, default, out _).ReturnsForAnyArgs(result);
        _services.PlayerInputService.Build += Raise.Event<Action<Vector2>>(Vector2.Zero);
        _hud.ReceivedWithAnyArgs(isTold ? 1 : 0).AddSystemMessage("", default, default);
    }

    [Fact]
    public void AmidAFightOnlyANewSignOpensItsWindow()
    {
        Start<SurvivalGameProcessController>(GameType.Survival);
        var (signs, chests) = (0, 0);
        _signals.Subscribe<ShowSignViewSignal>(_ => signs++);
        _signals.Subscribe<ShowPaletteBlockEntityViewSignal>(_ => chests++);
        _services.BlockInteractionController.OpenEntity += Raise.Event<Action<short, Vector3i>>(Ids.SignId, Vector3i.Zero);
        _services.BlockInteractionController.OpenEntity += Raise.Event<Action<short, Vector3i>>(Ids.ChestId, Vector3i.Zero);
        // Both signals get the same time to arrive before the count, so the zero for the chest
        // means that it was held back and is not merely late.
        _mainThread.Run(20);
        Assert.Equal((1, 0), (signs, chests));
    }

    [Fact]
    public void OnlyAShieldSoundsLikeOne()
    {
        // A real inventory is needed because the controller must compare the new stack with what
        // the slot held before. Its 41 empty stacks give the slots 0 to 40.
        var inventory = new PlayerInventory(_services.ProcessActionService);
        inventory.Initialize(new MySignals(_signals));
        inventory.Initialize(new pInventory { ItemStacks = { Enumerable.Range(0, 41).Select(static _ => new pItemStack()) } });
        _player.Inventory.Returns(inventory);
        Start<SurvivalGameProcessController>(GameType.Survival);
        var sounds = 0;
        _signals.Subscribe<PlayPlayerSoundSignal>(signal => sounds += signal.AudioType == PlayerAudioType.EquipShield ? 1 : 0);
        const int item = 5902;
        // The new item is discarded, so only the effect of its constructor matters. Looking it up
        // first avoids making a second one with the same number.
        _ = Item.GetById(item) ?? new Item(item);
        // Boots, a shield, and the same shield again.
        foreach (var (slot, heard) in new[] { (40, 0), (36, 1), (36, 1) })
        {
            // The same item goes into both slots, so the slot alone decides whether a shield is
            // heard. The count is cumulative: it stays 0 for slot 40, becomes 1 for slot 36, and
            // must still be 1 when the same stack arrives again.
            _services.ProcessEventService.InventoryUpdated += Raise.Event<Action<IReadOnlyList<int>, IReadOnlyList<pItemStack>, bool>>(
                new[] { slot }, new[] { new pItemStack { Size = 1, Item = new pItem { Type = item } } }, false);
            _mainThread.Run(20);
            Assert.Equal(heard, sounds);
        }
    }

    [Fact]
    public void AMapThatIsBuiltJustAfterTheConnectionBrokeIsComplete()
    {
        var hears = false;
        // The switch of the listener serves as the sign that the work after the initial build has
        // got that far.
        _services.AudioListenerService.When(it => it.SwitchToGameListener()).Do(_ => hears = true);
        var game = Start<CreativeGameProcessController>();
        game.Initialize(Substitute.For<IViewFactory<IGameView>>());
        game.Init(_services.ViewStack);
        _services.MapController.InitialBuildChunksCompleted += Raise.Event<Action>();
        // The completion may need several frames, so the test waits for the sign before it checks
        // the subscription to the sky light.
        _mainThread.WaitFor(() => hears, "ears");
        _services.EnvironmentController.Received().SkyLightLevelChanged += Arg.Any<Action>();
    }

    [Fact]
    public void FollowingAFriendLeavesTheChosenLookRadiusAlone()
    {
        // The preference is static, so it is set here to a known value; the test then checks that
        // it is never overwritten by the temporary radius.
        Prefs.ChunkletLookRadius.Value = 4;
        var game = Start<CreativeGameProcessController>(friendId: 7);
        game.ProcessJoinMapSucceeded(new pPlayer { Position = At(100, -50) }, false);
        Assert.Equal(GameConstants.MinChunkletRadius, _lookRadius);
        Assert.Equal(4, Prefs.ChunkletLookRadius.Value);

        // A failed teleport ends the following, and the radius returns to the preferred 4.
        _services.TeleportService.TeleportFailed += Raise.Event<Action<ActionError>>(ActionError.NeighbourNotOnMap);
        Assert.Equal(4, _lookRadius);
    }

    [Fact]
    public void TheViewComesBackWhenTheFollowedFriendIsGone()
    {
        Prefs.ChunkletLookRadius.Value = 4;
        // Answers each dialog at once by pressing its first button, as no window exists to do so.
        _signals.Subscribe<ShowDialogSignal>(question => question.ButtonConfigs[0]!.OnClick!());
        var game = Start<SurvivalGameProcessController>(GameType.Survival, friendId: 7);
        game.ProcessJoinMapSucceeded(new pPlayer { Position = At(100, -50), Health = 20 }, false);
        Assert.Equal(GameConstants.MinChunkletRadius, _lookRadius);

        // The id is that of the friend being followed. The dialog is answered while the main
        // thread runs, and only then is the radius expected back at 4.
        game.TeleportToPlayer(new Model.Core.User(new pUser { Id = 7 }));
        _mainThread.Run(20);

        Assert.Equal(4, _lookRadius);
    }

    /// <summary>
    /// The origin is at chunk 100: a distance of 10 leaves it in place, and 11 moves it.
    /// </summary>
    [Theory]
    [InlineData(110, false)]
    [InlineData(111, true)]
    public void TheOriginFollowsFarMovesOnly(int chunkX, bool moves)
    {
        Start<CreativeGameProcessController>();
        _services.ProcessEventService.PositionChangedEventReceived += Raise.Event<Action<pMapPosition>>(At(chunkX, -50));
        Assert.Equal(moves, _offset.ApplyOffset(new Vector2i(chunkX, -50)) == Vector2i.Zero);
        _services.EntityViewService.Received(moves ? 1 : 0).ClearEntities();
        _services.MapController.ReceivedWithAnyArgs(moves ? 1 : 0).SyncChunkPositions(null, false, false);
        // After a move the player's chunk is the origin, so X is 8. Without one it is 10 * 16 + 8
        // = 168. One block of tolerance is allowed.
        _player.Received(1).SetPosition(Arg.Is<Vector3>(place => Math.Abs(place.X - (moves ? 8 : 168)) <= 1));
    }

    [Fact]
    public void WhoeverIsPutSomewhereFallsFromThere()
    {
        Start<CreativeGameProcessController>();
        _services.ProcessEventService.PlayerMoveFailedReceived += Raise.Event<Action<pMapPosition>>(At(100, -50));
        // The received counts add up over the test, so 1, 2 and 3 mean one call for each of the
        // three events.
        _player.Received(1).ForgetFall();
        _services.ProcessEventService.PositionChangedEventReceived += Raise.Event<Action<pMapPosition>>(At(100, -50));
        _player.Received(2).ForgetFall();
        _services.TeleportService.TeleportSucceeded += Raise.Event<Action<pMapPosition>>(At(100, -50));
        _player.Received(3).ForgetFall();
    }

    /// <summary>
    /// A pitch is kept within 89 degrees up and down. 100 is cut to 89, 270 is the same angle as
    /// -90 and becomes -89, and -30 passes unchanged.
    /// </summary>
    [Theory]
    [InlineData(100, 89)]
    [InlineData(270, -89)]
    [InlineData(-30, -30)]
    public void NobodyLooksBehindHisOwnHead(int pitch, int expected)
    {
        Start<CreativeGameProcessController>();
        var position = At(100, -50);
        (position.Yaw, position.Pitch) = (90, pitch);
        _services.ProcessEventService.PositionChangedEventReceived += Raise.Event<Action<pMapPosition>>(position);
        _player.Received().SetRotation(expected, Arg.Any<int>());
    }

    [Theory]
    [InlineData(100, false)]
    [InlineData(5000, true)]
    public void WhoeverIsPutSomewhereWhileHeTurnsTurnsOn(long millisecondsLater, bool isTurnedBack)
    {
        Start<CreativeGameProcessController>();
        // Three turns are reported while the substituted server time is still its default, zero.
        // The server will later answer with the middle one, which the player has already left
        // behind.
        foreach (var yaw in new[] { 90, 120, 150 })
        {
            _player.TransformChanged += Raise.Event<Action<PlayerMove>>(
                new PlayerMove { MoveData = new EntityMove(Vector3.Zero, new Vector3(0, yaw, 0)) });
        }

        // The age of the turn decides: after 100 milliseconds the answer is taken as an echo of
        // the player's own turn and ignored, after 5000 it is applied.
        _services.ToolsService.TimeController.ServerTimeMilliseconds.Returns(millisecondsLater);
        var position = At(100, -50);
        // Packing and unpacking gives the angle the rounding it would have after a transfer, so
        // the comparison must work with that and not with exactly 120.
        position.Yaw = MapPosition.DecompressAngle(MapPosition.CompressAngle(120));
        _services.ProcessEventService.PositionChangedEventReceived += Raise.Event<Action<pMapPosition>>(position);
        _player.ReceivedWithAnyArgs(isTurnedBack ? 1 : 0).SetRotation(0, 0);
    }

    [Fact]
    public void MovesWaitForTheirLand()
    {
        Start<CreativeGameProcessController>();
        _chunk.IsStub.Returns(true);
        _player.TransformChanged += Raise.Event<Action<PlayerMove>>(new PlayerMove());
        _services.ProcessActionService.DidNotReceiveWithAnyArgs().PlayerMoveAction(default);
        // Once the land is there the next move is sent. The total of one shows that the move
        // withheld earlier is not sent as well.
        _chunk.IsStub.Returns(false);
        _player.TransformChanged += Raise.Event<Action<PlayerMove>>(new PlayerMove());
        _services.ProcessActionService.ReceivedWithAnyArgs(1).PlayerMoveAction(default);
    }

    [Fact]
    public void WhoMayNotRespawnCanChooseAgain()
    {
        Start<SurvivalGameProcessController>(GameType.Survival);
        _player.IsAlive.Returns(false);
        _services.ToolsService.AppStateManager.IsOnMap.Returns(true);
        var (requests, windows) = (0, 0);
        _services.ProcessActionService.WhenForAnyArgs(it => it.RespawnAction(null, false)).Do(_ => requests++);
        _signals.Subscribe<ShowDeathViewSignal>(_ => windows++);
        // Asks for a respawn without a chosen position. The state must be Respawning once the
        // request has gone out.
        _signals.Publish(new RespawnAtPositionSignal(null));
        _mainThread.WaitFor(() => requests == 1, "the request");
        Assert.Equal(RespawnState.Respawning, _player.RespawnState);

        // The failure names the respawn action as its cause. It must open the death window and
        // clear the state, or the player could not ask again.
        _services.ProcessEventService.ActionFailed +=
            Raise.Event<Action<ActionError, pMessage.Types.Type>>(ActionError.InvalidVitalStatus, pMessage.Types.Type.RespawnAction);
        _mainThread.WaitFor(() => windows == 1, "the death window");
        Assert.Equal(RespawnState.None, _player.RespawnState);
    }

    [Fact]
    public void ARespawnCountsEvenIfItsAnswerIsLost()
    {
        var game = Start<SurvivalGameProcessController>(GameType.Survival);
        // The request is still open and no answer to it is raised. A rejoin with health above zero
        // must complete it instead.
        _player.RespawnState = RespawnState.Respawning;
        game.ProcessMapRejoined(new pPlayer { Position = At(100, -50), Health = 20 }, []);
        Assert.Equal(RespawnState.Respawned, _player.RespawnState);
        _player.Received().Resurrect();
    }

    [Fact]
    public void OfManyNewHomePointsOneIsAnnounced()
    {
        Start<CreativeGameProcessController>();
        var popups = 0;
        _signals.Subscribe<ShowPopupSignal>(_ => popups++);
        var points = new pHomePoints();
        // The index comes from the first letter, so the two points named "c" are equal in name and
        // place, and three distinct ones remain.
        foreach (var name in new[] { "a", "b", "c", "c" })
        {
            points.HomePoints.Add(new pHomePoint
            {
                Name = name,
                Position = new pBlockPosition { ChunkPosition = new pChunkPosition(), BlockIndex = name[0] },
            });
        }

        // The second update repeats the first and brings nothing new, so one popup must cover
        // both.
        for (var i = 0; i < 2; i++)
            _services.ProcessEventService.MyPlayerUpdated += Raise.Event<Action<pPlayer>>(new pPlayer { HomePoints = points });
        _mainThread.Run(20);
        Assert.Equal(1, popups);
        Assert.Equal(3, _player.HomePoints.Count);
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
        // Accessor names are split at the first underscore: "add_ActionFailed" is filed as
        // ActionFailed under "add". The time controller is appended because NSubstitute made it on
        // access, outside Bundle, so it is not in _parts.
        var calls = _parts.Append(_services.ToolsService.TimeController).SelectMany(part => part.ReceivedCalls())
            .Select(call => call.GetMethodInfo().Name.Split('_', 2)).ToLookup(name => name[0], name => name[^1]);
        // Without a recorded subscription the comparison below would pass without having checked
        // anything.
        Assert.NotEmpty(calls["add"]);
        Assert.Empty(calls["add"].Except(calls["remove"]));
    }

    /// <summary>
    /// Block 8 is the middle of a chunk 16 blocks wide, so small differences in rounding don't lead
    /// into a neighbouring chunk.
    /// </summary>
    private static pMapPosition At(int chunkX, int chunkZ) =>
        new() { ChunkPosition = new pChunkPosition { X = chunkX, Z = chunkZ }, X = 8, Y = 70, Z = 8 };

    /// <summary>
    /// Builds and initializes a game, with the signals before the game parameters. The type
    /// argument only picks the class: whatever is not the creative controller gives the survival
    /// one, and the mode has to be passed to match. A friendId makes the game start by following
    /// that player.
    /// </summary>
    private GameProcessController Start<T>(GameType mode = GameType.Creative, long friendId = long.MinValue)
        where T : GameProcessController
    {
        GameProcessController game = typeof(T) == typeof(CreativeGameProcessController)
            ? new CreativeGameProcessController(_services, _hud)
            : new SurvivalGameProcessController(_services, Substitute.For<ISurvivalHUDController>(), Bundle<SurvivalServices>());
        game.Initialize(new MySignals(_signals));
        game.Initialize(
            new MultiplayerGameInitializer(mode, 1, false), new StartGameParams(mode, friendId),
            new Bounds2i(new Vector2i(-1000, -1000), new Vector2i(1000, 1000)));
        return game;
    }

    /// <summary>Makes a record of substitutes.</summary>
    private T Bundle<T>()
    {
        // Requires exactly one public constructor; Single throws otherwise. Its parameters are
        // filled in order.
        var constructor = typeof(T).GetConstructors().Single();
        return (T)constructor.Invoke([.. constructor.GetParameters().Select(parameter => Make(parameter.ParameterType))]);

        object Make(Type type)
        {
            // A generic parameter is really constructed around a substitute of its first type
            // argument. Only that inner substitute is added to _parts.
            if (type.IsGenericType)
                return Activator.CreateInstance(type, Make(type.GenericTypeArguments[0]))!;
            _parts.Add(Substitute.For([type], []));
            return _parts[^1];
        }
    }
}

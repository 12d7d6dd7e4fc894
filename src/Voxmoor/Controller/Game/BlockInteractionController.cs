/*
 * Sets up the controller between the player, the map, the view and the server, and holds the
 * helpers that building, digging and targeting share. The constructor stores the services and
 * subscribes to events of the player and the view; Release undoes those subscriptions and hands on
 * what has to be released. Public events tell listeners what was dug, built, opened or selected.
 * Small helpers turn block positions into chunks, test the reach, and send use actions and sounds.
 */
using GameEngine.Injection;
using GameEngine.Timing;
using Testables.Interface;
using Voxmoor.Controller.Entity;
using Voxmoor.Controller.Environment;
using Voxmoor.Controller.Game.Survival;
using Voxmoor.Controller.SFX;
using Voxmoor.Enums.Audio;
using Voxmoor.Model.Core;
using Voxmoor.Model.Map;
using Voxmoor.Model.Map.Block;
using Voxmoor.Service;
using Voxmoor.Service.Map;
using Voxmoor.Service.Network;
using Voxmoor.Service.Tools;
using Voxmoor.Signals.Map.Model;
using Voxmoor.Signals.Sound;
using Voxmoor.View.Game;
using Zorv.Controller;

namespace Voxmoor.Controller.Game;

/// <remarks>
/// The server owns the world: what the player changes is shown at once and sent, and the server may take it back.
/// </remarks>
public partial class BlockInteractionController : BaseController, IBlockInteractionController
{
    private readonly IBlockInteractionView _view;
    private readonly IMap _map;
    private readonly IPlayerController _playerController;
    private readonly IRayBoxCollisionService _rayBoxCollisionService;
    private readonly IBlocksProcessService _blocksProcessService;
    private readonly IBlockDataFactory _blockDataFactory;
    private readonly IProcessActionService _processActionService;
    private readonly IBlockSfxController _blockSfxController;
    private readonly IEnvironmentController _environmentController;
    private readonly IToolsService _toolsService;
    /// <summary>
    /// Created on first need: reading Value may build it, so code that only hides or releases it
    /// asks HasValue first.
    /// </summary>
    private readonly LazyInject<IBlockBackgroundController> _blockBackgroundController;

    public BlockInteractionController(
        IBlockInteractionView view, IMap map, IPlayerController playerController, IRayBoxCollisionService rayBoxCollisionService,
        IBlocksProcessService blocksProcessService, IBlockDataFactory blockDataFactory, IProcessActionService processActionService,
        IBlockSfxController blockSfxController, IEnvironmentController environmentController, IToolsService toolsService,
        LazyInject<IBlockBackgroundController> blockBackgroundController)
    {
        _view = view;
        _map = map;
        _playerController = playerController;
        _rayBoxCollisionService = rayBoxCollisionService;
        _blocksProcessService = blocksProcessService;
        _blockDataFactory = blockDataFactory;
        _processActionService = processActionService;
        _blockSfxController = blockSfxController;
        _environmentController = environmentController;
        _toolsService = toolsService;
        _blockBackgroundController = blockBackgroundController;
        // Each subscription here needs its counterpart in Release, or the player and the view
        // would go on calling a released controller.
        playerController.HitTargetBlock += PlayerControllerOnHitTargetBlock;
        playerController.HealthChanged += PlayerControllerOnHealthChanged;
        playerController.RangeWeaponCharged += PlayerControllerOnRangeWeaponCharged;
        playerController.CollidedWithInteractiveBlock += PlayerControllerOnCollidedWithInteractiveBlock;
        playerController.TransformChanged += PlayerControllerOnTransformChanged;
        playerController.HandGestureChanged += PlayerControllerOnHandGestureChanged;
        view.BreakCursorChanged += ViewOnBreakCursorChanged;
    }

    public override Enum LoggerGroup => LogGroup.Block;

    /// <summary>
    /// Carries the block's id and is raised after the block has been broken.
    /// </summary>
    public event Action<short>? BlockDestroyed;
    /// <summary>
    /// Not raised for a chunk the player rents, nor for a home point.
    /// </summary>
    public event Action<IChunk>? BuiltOnChunk;
    /// <summary>
    /// Raised with the current time when digging or eating has lasted long enough, even if no block
    /// is removed in the end.
    /// </summary>
    public event Action<float>? DigFinished;
    public event Action<IChunk, short>? DigStarted;
    /// <summary>
    /// Raised for a block that opens when used, and for a sign just placed, with the id of the sign
    /// block and not of the item.
    /// </summary>
    public event Action<short, Vector3i>? OpenEntity;
    /// <summary>
    /// The value is the view's answer when a block is marked, and false when none is.
    /// </summary>
    public event Action<bool>? Selected;

    private static float Now => FrameTime.Time;

    private static IFriends Friends => SharedLoggedInContext.Instance.Friends;

    /// <summary>
    /// Worked out anew at each reading from the player's id and the friendship with the room's
    /// owner, so a change of either is seen at once. Build reads it once and keeps the answer.
    /// </summary>
    private InteractionResult MapEditPermission =>
        _map.GetMapEditPermission(_playerController.Id, Friends.GetStatus(_map.RoomOwnerId));

    public override IList<IReleasable> Release()
    {
        DigFinished = null;
        DigStarted = null;
        OpenEntity = null;
        Selected = null;
        _playerController.HitTargetBlock -= PlayerControllerOnHitTargetBlock;
        _playerController.HealthChanged -= PlayerControllerOnHealthChanged;
        _playerController.RangeWeaponCharged -= PlayerControllerOnRangeWeaponCharged;
        _playerController.CollidedWithInteractiveBlock -= PlayerControllerOnCollidedWithInteractiveBlock;
        _playerController.TransformChanged -= PlayerControllerOnTransformChanged;
        _playerController.HandGestureChanged -= PlayerControllerOnHandGestureChanged;
        _view.BreakCursorChanged -= ViewOnBreakCursorChanged;
        // Otherwise the waiting call could still reach the view after its release.
        _tempHighlight?.Kill();
        var released = base.Release();
        released.Add(_view);
        released.Add(_blockSfxController);
        // Only a background that was really created is released; asking for Value without this
        // check could create one just to throw it away.
        if (_blockBackgroundController.HasValue)
            released.Add(_blockBackgroundController.Value);
        return released;
    }

    protected override void InitSignals()
    {
        base.InitSignals();
        // A chunk can become dangerous while the player stands still, when no movement would start
        // the check. Updates of other chunks don't matter here.
        Subscribe<ChunkMetadataUpdatedSignal>(signal =>
        {
            if (signal.Chunk.Position == _playerController.ChunkPosition)
                CheckSoundOnPlayersChunk();
        });
    }

    /// <summary>
    /// Block (3,10,3) has its centre at (3.5,10.5,3.5).
    /// </summary>
    private static Vector3 CenterOf(Vector3i position) => (Vector3)position + new Vector3(0.5f);

    /// <summary>
    /// The chunk may be a mere stub, which GenerateBlockSounds tests for.
    /// </summary>
    private IChunk ChunkOf(Vector3i position)
    {
        var chunk = Chunk.ToChunkPosition(position);
        return _map.GetChunk(chunk.X, chunk.Z);
    }

    private bool IsBlockInsideInteractionRadius(Vector3i position)
    {
        // The server may send new rules with every connection.
        var distance = _toolsService.SetupProtocolSettings.InteractionDistance;
        // Both sides are squared, which saves the root. With a distance of 5 the limit is 25, so a
        // centre 3 and 4 away on two axes is just inside. It is measured to the block's centre,
        // not to its nearest face.
        return Vector3.DistanceSquared(_playerController.ServerPosition, CenterOf(position)) <= distance * distance;
    }

    private bool AreNeighborsReady(Vector3i position) => _map.CheckIsNeighborChunksReady(Chunk.ToChunkPosition(position));

    /// <summary>
    /// The position is sent in two pieces, the place within the chunk and the chunk itself.
    /// </summary>
    private void ReportUse(Vector3i position) =>
        _processActionService.UseBlockAction(Chunk.ToLocalPosition(position), Chunk.ToChunkPosition(position));

    /// <summary>
    /// Without a position the signal carries null, as for sounds of the player's own actions.
    /// </summary>
    private void Sound(PlayerAudioType type, Vector3? position = null) => Publish(new PlayPlayerSoundSignal(type, position));
}

/*
 * Carries a teleport from the request to its end. Each request first runs Start, which stops the
 * player, mutes the sound, shows the spinner and holds back chunk subscriptions, and then sends an
 * action. The answer comes back as an event of the process event service. After a success the
 * teleport still counts as running, and loaded chunks are reported, until FinishTeleport is
 * called; a failure, an interrupted spinner or a remote logout ends it from within.
 */
using Testables.Interface;
using Voxmoor.Ads;
using Voxmoor.Controller.Entity;
using Voxmoor.Controller.Map;
using Voxmoor.Controller.Shared.Spinner;
using Voxmoor.Model.Network.Protobuf.Elements;
using Voxmoor.Model.Persistence;
using Voxmoor.Protocol;
using Voxmoor.Scripts.Enums.View;
using Voxmoor.Service.Network;
using Voxmoor.Signals.Sound;
using Tasks = Voxmoor.Core.Tasks.Tasks;

namespace Voxmoor.Service.Map;

public class TeleportService : BaseService, ITeleportService
{
    private const int SpinnerCancelSeconds = 3;

    private readonly IProcessEventService _processEventService;
    private readonly IProcessActionService _processActionService;
    private readonly IMapController _mapController;
    private readonly ISpinnerController _spinnerController;
    private readonly IAdsManager _adsManager;
    private readonly IPlayerController _playerController;

    public TeleportService(
        IProcessEventService processEventService, IProcessActionService processActionService, IMapController mapController,
        ISpinnerController spinnerController, IAdsManager adsManager, IPlayerController playerController)
    {
        _processEventService = processEventService;
        _processActionService = processActionService;
        _mapController = mapController;
        _spinnerController = spinnerController;
        _adsManager = adsManager;
        _playerController = playerController;
        spinnerController.Interrupted += SpinnerControllerOnInterrupted;
        processEventService.TeleportSucceeded += ProcessEventServiceOnTeleportSucceeded;
        processEventService.TeleportFailed += ProcessEventServiceOnTeleportFailed;
        processEventService.RemoteLogout += ProcessEventServiceOnRemoteLogout;
    }

    public event Action<pMapPosition>? TeleportSucceeded;
    public event Action<ActionError>? TeleportFailed;
    /// <summary>
    /// Passed on from the map controller only between a success and FinishTeleport.
    /// </summary>
    public event Action<TeleportChunkLoadState>? AllRequestedChunksLoaded;

    /// <summary>
    /// True from Start to FinishTeleport, so also while the chunks at the target are still loading.
    /// </summary>
    public bool IsTeleporting { get; private set; }

    public override Enum LoggerGroup => LogGroup.Teleport;

    public void TeleportToChunk(Vector2i chunkPos)
    {
        Start();
        _processActionService.TeleportAction(chunkPos);
    }

    /// <summary>
    /// The target cell is packed into one index, the form in which a home point already carries it.
    /// </summary>
    public void TeleportToMapPosition(pMapPosition pMapPosition)
    {
        Start();
        var cell = new Vector3i((int)pMapPosition.X, (int)pMapPosition.Y, (int)pMapPosition.Z);
        _processActionService.TeleportAction((Vector2i)pMapPosition.ChunkPosition, TDLBlockParser.PackPos(cell));
    }

    public void TeleportToHomePoint(pBlockPosition blockPosition)
    {
        Start();
        _processActionService.TeleportAction((Vector2i)blockPosition.ChunkPosition, blockPosition.BlockIndex);
    }

    public void TeleportToPlayer(long playerId)
    {
        Start();
        _processActionService.TeleportAction(playerId);
    }

    public void TeleportToNearestRentableChunk()
    {
        _adsManager.SkipDisplayingFullscreenAdOnce = true;
        Start();
        // Nothing is sent in survival. Start has already run by now, so the failure handler has to
        // give back the player, the sound and the spinner.
        if (Prefs.LastGameType.Value == GameType.Survival)
        {
            Log.Error("Try to teleport to nearest rentable chunk");
            Tasks.Map.ExecInMain(() => ProcessEventServiceOnTeleportFailed(ActionError.UnknownError));
            return;
        }

        _processActionService.TeleportAction(needsWritableChunks: true);
    }

    /// <summary>
    /// Only prepares the state and sends no action. A debug command leaves everything as it is, so
    /// IsTeleporting stays unchanged.
    /// </summary>
    public void StartChatCommandTeleport(bool isDebug)
    {
        if (!isDebug)
            Start();
    }

    /// <summary>
    /// May be called at any time, since removing a handler that isn't there does nothing. It leaves
    /// the player, the sound and the spinner alone, so after a success the caller has to see to
    /// them.
    /// </summary>
    public void FinishTeleport()
    {
        _mapController.AllRequestedChunksLoaded -= MapControllerOnAllRequestedChunksLoaded;
        IsTeleporting = false;
        _mapController.SkipSubscriptionChunks = false;
    }

    public override IList<IReleasable> Release()
    {
        // The services' events hold references to this object, and would go on calling it if it
        // stayed subscribed.
        _mapController.AllRequestedChunksLoaded -= MapControllerOnAllRequestedChunksLoaded;
        _spinnerController.Interrupted -= SpinnerControllerOnInterrupted;
        _processEventService.TeleportSucceeded -= ProcessEventServiceOnTeleportSucceeded;
        _processEventService.TeleportFailed -= ProcessEventServiceOnTeleportFailed;
        _processEventService.RemoteLogout -= ProcessEventServiceOnRemoteLogout;
        TeleportSucceeded = null;
        TeleportFailed = null;
        AllRequestedChunksLoaded = null;
        return base.Release();
    }

    /// <summary>
    /// Runs before the action is sent, so that even a quick answer finds the state it has to undo.
    /// </summary>
    private void Start()
    {
        _playerController.Stop();
        _playerController.Enabled = false;
        Publish(new SetEnableAudioSignal(false));
        _spinnerController.Show(WaitingType.Teleporting, SpinnerCancelSeconds, SpinnerPriority.None);
        IsTeleporting = true;
        _mapController.SkipSubscriptionChunks = true;
    }

    private void ProcessEventServiceOnTeleportSucceeded(pMapPosition position)
    {
        // Removing first keeps a single subscription when a second success arrives before
        // FinishTeleport; otherwise each state would be announced twice.
        _mapController.AllRequestedChunksLoaded -= MapControllerOnAllRequestedChunksLoaded;
        _mapController.AllRequestedChunksLoaded += MapControllerOnAllRequestedChunksLoaded;
        _mapController.SkipSubscriptionChunks = false;
        TeleportSucceeded?.Invoke(position);
    }

    private void MapControllerOnAllRequestedChunksLoaded(TeleportChunkLoadState state) => AllRequestedChunksLoaded?.Invoke(state);

    /// <summary>
    /// Undoes all of Start before it tells the listeners. They find IsTeleporting false and can
    /// begin another teleport at once, whose spinner isn't closed by this one.
    /// </summary>
    private void ProcessEventServiceOnTeleportFailed(ActionError error)
    {
        Publish(new SetEnableAudioSignal(true));
        _playerController.Enabled = true;
        FinishTeleport();
        _spinnerController.Close(WaitingType.Teleporting);
        TeleportFailed?.Invoke(error);
    }

    private void SpinnerControllerOnInterrupted(WaitingType type)
    {
        // An interrupted trading spinner leaves the teleport running; any other type ends it.
        if (type != WaitingType.Trading)
            Interrupt();
    }

    private void ProcessEventServiceOnRemoteLogout(pRemoteLogoutReason reason) => Interrupt();

    /// <summary>Ends only the teleport. What interrupted it looks after the player and the spinner.</summary>
    private void Interrupt()
    {
        Publish(new SetEnableAudioSignal(true));
        FinishTeleport();
    }
}

/*
 * Adds chunk renting, the block pipette and saved flight to the general game controller. The
 * constructor attaches handlers to the services, the HUD and the map controller, and Release takes
 * the same ones off before the base is released, so a new subscription needs its counterpart
 * there. While the pipette is on, a build tap reads a block instead of placing one, and a signal
 * that the block was applied turns it off again. Rent events refresh the highlights and the HUD,
 * mostly on condition that the map can be rented.
 */
using Testables.Interface;
using Voxmoor.Controller.Game.HUD;
using Voxmoor.Enums.View;
using Voxmoor.Model.Common;
using Voxmoor.Model.Persistence;
using Voxmoor.Signals.Map.Navigation;
using Voxmoor.Signals.Map.Player.Model;
using Voxmoor.Signals.Map.Player.Navigation;
using Voxmoor.Signals.RentChunk.Model;
using Voxmoor.Signals.RentChunk.Navigation;
using Tasks = Voxmoor.Core.Tasks.Tasks;

namespace Voxmoor.Controller.Game;

/// <summary>Building without end: rented chunks, the pipette, and flying.</summary>
public partial class CreativeGameProcessController : GameProcessController
{
    /// <summary>
    /// The same object that the base receives, kept under its creative interface for the pipette,
    /// rent and highlight members.
    /// </summary>
    private readonly ICreativeHUDController _hudController;

    public CreativeGameProcessController(GameProcessServices services, ICreativeHUDController hudController)
        : base(services, hudController)
    {
        _hudController = hudController;
        // The key is attached before it is known whether the map allows renting, so ShowRentChunk
        // checks that on each press.
        if (DeviceInfo.IsStandalone)
            services.PlayerInputService.RButtonPressed += ShowRentChunk;
        services.ProcessEventService.SetChunkTitleFailed += ProcessEventServiceOnSetChunkTitleFailed;
        services.ProcessEventService.SetChunkTitleSucceeded += ProcessEventServiceOnSetChunkTitleSucceeded;
        services.ProcessEventService.RentChunksSucceeded += ProcessEventServiceOnRentChunksSucceeded;
        hudController.PipetteButtonClicked += HudControllerOnPipetteButtonClicked;
        hudController.HighlightChunkClicked += HudControllerOnHighlightChunkClicked;
        MapController.RentedChunksInLookRadiusChanged += MapControllerOnRentedChunksInLookRadiusChanged;
        MapController.HighlightPlayerRentedChunksChanged += MapControllerOnHighlightPlayerRentedChunksChanged;
    }

    public override void Initialize(IGameInitializer gameInitializer, StartGameParams startGameParams, Bounds2i mapBounds)
    {
        _hudController.SetChunkRentEnabled(Map.IsMapRentable);
        base.Initialize(gameInitializer, startGameParams, mapBounds);
        _hudController.SetMapSupported(!Map.IsOwnedRoom);
    }

    public override IList<IReleasable> Release()
    {
        // Runs on devices where the key was never attached, too; removing an absent handler from a
        // C# event does nothing.
        Services.PlayerInputService.RButtonPressed -= ShowRentChunk;
        Services.ProcessEventService.SetChunkTitleFailed -= ProcessEventServiceOnSetChunkTitleFailed;
        Services.ProcessEventService.SetChunkTitleSucceeded -= ProcessEventServiceOnSetChunkTitleSucceeded;
        Services.ProcessEventService.RentChunksSucceeded -= ProcessEventServiceOnRentChunksSucceeded;
        _hudController.PipetteButtonClicked -= HudControllerOnPipetteButtonClicked;
        _hudController.HighlightChunkClicked -= HudControllerOnHighlightChunkClicked;
        MapController.RentedChunksInLookRadiusChanged -= MapControllerOnRentedChunksInLookRadiusChanged;
        MapController.HighlightPlayerRentedChunksChanged -= MapControllerOnHighlightPlayerRentedChunksChanged;
        return base.Release();
    }

    protected override void InitSignals()
    {
        base.InitSignals();
        Subscribe<TeleportToChunkSignal>(signal => TeleportToChunk(signal.ChunkPosition));
        // A signal without a chunk counts as concerning the player's own; one for another chunk is
        // ignored, since the HUD shows only where the player stands.
        Subscribe<RentChunkUpdatedSignal>(signal =>
        {
            // The time left and the colours would be wrong until the next step.
            if (IsLoadingFinished && (signal.Chunk == null || signal.Chunk.Position == Player.ChunkPosition))
                ShowWhereThePlayerIs();
        });
        Subscribe<PipetteSuccessfullyAppliedSignal>(_ => SetPipette(false));
    }

    protected override void MapControllerOnInitialBuildChunksCompleted()
    {
        Player.Initialize(GameInitializer.HasIncreasedPlayerSpeed);
        // Brings back the flight mode saved earlier. The override below writes the same value to
        // the preferences again, which changes nothing.
        SetFlyMode(Prefs.IsFlying.Value);
        base.MapControllerOnInitialBuildChunksCompleted();
    }

    protected override void SetFlyMode(bool isFlying)
    {
        // Stored before the base runs, so that code reading the preference during the switch, as
        // SetRidingEntity does, sees the new mode.
        Prefs.IsFlying.Value = isFlying;
        base.SetFlyMode(isFlying);
    }

    /// <summary>Armour is built with, not worn.</summary>
    protected override bool TryToEquipSelectedItem() => false;

    protected override void PlayerInputServiceOnBuild(Vector2 fingerPosition)
    {
        if (!_hudController.IsPipetteButtonActive)
        {
            base.PlayerInputServiceOnBuild(fingerPosition);
            return;
        }

        // The reach is unlimited here. A tap that finds nothing leaves the pipette on for another
        // try.
        if (!Services.BlockInteractionController.CanInteractAtFingerPosition(fingerPosition, float.MaxValue, out var info))
            return;
        var cell = Map.GetBlockData(info.BlockPosition);
        // Only asks for the block to be put into the current slot; the pipette stays on until
        // PipetteSuccessfullyAppliedSignal arrives.
        Publish(new ApplyPipetteToBlockSignal(Map.GetBlock(cell.Id), cell.Metadata, Player.CurrentSlot));
    }

    protected override void UpdatePositionInfo(Vector2i chunkPosition, float yaw, Vector3 localPosition, bool changedBlock)
    {
        if (changedBlock)
        {
            var chunk = Map.GetChunk(chunkPosition.X, chunkPosition.Z);
            // Running rent wins over the chunk's own lifetime: with a RentLeftTime of 3 the rent
            // text is shown, with 0 in a spawn zone "0", and with 0 elsewhere the TTL text.
            var ttl = chunk.RentLeftTime >= 1 ? chunk.StringRentLeftTime
                : chunk.RentStatus == ChunkRentStatus.SpawnZone ? "0"
                : chunk.StringTTL;
            _hudController.UpdateTTLInfo(ttl, chunk.RentStatus);
        }

        base.UpdatePositionInfo(chunkPosition, yaw, localPosition, changedBlock);
    }

    private void HudControllerOnPipetteButtonClicked() => SetPipette(!_hudController.IsPipetteButtonActive);

    /// <summary>
    /// The HUD flag decides what a tap does and the player has a flag of its own, so both must
    /// change together. The current slot is selected again after that, with the new state in place.
    /// </summary>
    private void SetPipette(bool isActive)
    {
        _hudController.IsPipetteButtonActive = isActive;
        Player.IsPipetteActivated = isActive;
        Player.SelectInventoryItem(Player.CurrentSlot, true);
    }

    /// <param name="chunkPosition">In the server's coordinates; none for the nearest that can be rented.</param>
    private void TeleportToChunk(Vector2i? chunkPosition)
    {
        CloseTillGameViewIsVisible();
        // Three cases: no position goes to the nearest free chunk, the player's own chunk needs no
        // teleport, and another one is travelled to. The comparison uses PlayerServerChunk because
        // the signal carries server coordinates.
        if (chunkPosition is not { } target)
            Teleport(Services.TeleportService.TeleportToNearestRentableChunk);
        else if (target == PlayerServerChunk)
            Services.AdsManager.SkipDisplayingFullscreenAdOnce = false;
        else
            Teleport(() => Services.TeleportService.TeleportToChunk(target));
    }

    private void HudControllerOnHighlightChunkClicked(bool isOn) => MapController.HighlightPlayersRentedChunks(isOn, true);

    /// <summary>
    /// A new rent changes which chunks belong to the player, so the highlight and the ownership of
    /// nearby chunks are worked out again.
    /// </summary>
    private void ProcessEventServiceOnRentChunksSucceeded()
    {
        MapController.RehighlightPlayersRentedChunks();
        MapController.CheckWhetherNearbyChunksAreMine();
        Prefs.HadEverRentedChunk.Value = true;
    }

    private void MapControllerOnRentedChunksInLookRadiusChanged(bool hasSome)
    {
        // The map is checked when the event comes in; the HUD change itself is handed to
        // ExecInMain.
        if (Map.IsMapRentable)
            Tasks.Map.ExecInMain(() => _hudController.EnableManualHighlighting(hasSome));
    }

    private void MapControllerOnHighlightPlayerRentedChunksChanged(bool isOn)
    {
        if (Map.IsMapRentable)
        {
            _hudController.UpdateMyChunksDropDown(
                isOn ? RentedChunksHighlightStatus.HighlightShow : RentedChunksHighlightStatus.HighlightHide);
        }
    }

    private void ShowRentChunk()
    {
        if (Map.IsMapRentable)
            Publish(new ShowRentChunkSignal());
    }
}

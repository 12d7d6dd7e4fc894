/*
 * Takes a dead player from a chosen way of respawning back to active play. The ad, paid and signal
 * routes meet in StartRespawn, which disables the player, marks him Respawning and sends the
 * request. A health record above zero then leads through OnHealthInRecord to ReturnToLife and the
 * state Respawned. Next the loaded chunks, and after them the built chunklets, must be reported
 * before the spinner closes and he is enabled, with the state back at None. A refusal resets the
 * state instead, so that he can choose again.
 */
using Voxmoor.Model.Map;
using Voxmoor.Model.Network.Protobuf.Elements;
using Voxmoor.Protocol;
using Voxmoor.Service;
using Voxmoor.Signals.Death.Navigation;
using Voxmoor.Signals.Dialogs.Navigation;
using Voxmoor.Signals.Sales.Navigation;
using Tasks = Voxmoor.Core.Tasks.Tasks;

namespace Voxmoor.Controller.Game;

// The ways back into play.
public partial class SurvivalGameProcessController
{
    private const int PaidRespawnSeconds = 30;
    private const int RespawnDelayMilliseconds = 1000;

    /// <summary>
    /// The chunklet the player lay in when the request went out. OnHealthInRecord compares it with
    /// his new place to learn whether he has moved to another one.
    /// </summary>
    private Vector3i _respawnChunkletPosition;

    protected virtual void MapControllerOnChunkletsAroundPlayerBuilt()
    {
        // One report is enough for one respawn, so the handler detaches before the delayed work is
        // scheduled. A second report would otherwise schedule it again.
        MapController.ChunkletsAroundPlayerBuilt -= MapControllerOnChunkletsAroundPlayerBuilt;
        Tasks.Map.Schedule(() =>
        {
            Services.SpinnerController.Close(WaitingType.Respawning);
            _hudController.CheckAndShowHaveNotInventoryProtectionPotionDialog();
            Player.RespawnState = RespawnState.None;
            Player.Enabled = true;
            Player.SelectInventoryItem(Player.CurrentSlot, false);
            ShowWhereThePlayerIs();
            Player.PlayTeleportSFX(HandGesture.TeleportIn);
        }, RespawnDelayMilliseconds);
    }

    /// <summary>
    /// Stays attached as long as the controller, so the player's state and not the argument decides
    /// whether a load belongs to a respawn.
    /// </summary>
    private void MapControllerOnAllRequestedChunksLoadedAfterRespawn(TeleportChunkLoadState state)
    {
        if (Player.RespawnState != RespawnState.Respawned)
            return;
        // It may come several times before the land is built.
        MapController.ChunkletsAroundPlayerBuilt -= MapControllerOnChunkletsAroundPlayerBuilt;
        MapController.ChunkletsAroundPlayerBuilt += MapControllerOnChunkletsAroundPlayerBuilt;
        // Comes after the subscription, so that a report raised by this very check finds its
        // handler.
        MapController.CheckChunkletsBuiltAroundPlayer();
    }

    private void OnRespawnPlayerClicked()
    {
        if (Player.InBattle)
        {
            ShowWarning(LangResources.ActionErrors.CantRespawnInBattle);
            return;
        }

        Publish(new ShowDialogSignal(string.Format(LangResources.Messages.Respawn, Coordinates(PlayerServerChunk, ",")))
            .Warning().OnYes(Suicide).OnCancel());
    }

    private void Suicide()
    {
        Actions.SuicideAction();
        Log.Info(() => $"Player suicided on chunk: {PlayerServerChunk}");
        ShowSpinner(WaitingType.Respawning, MessageType.SuicideAction);
    }

    private void RespawnForAdvertisement()
    {
        // Drops handlers left from an earlier request, since two of them would send two respawns
        // for one video.
        UnsubscribeToRewardedAdEvents();
        Services.AdsManager.RewardedAdClosed += AdsManagerOnRewardedAdClosed;
        Services.AdsManager.RewardedAdFailedToLoad += AdsManagerOnRewardedAdFailedToLoad;
        Log.Info(() => "AdsManager.ShowRewardedAd");
        Services.AdsManager.ShowRewardedAd();
    }

    private void AdsManagerOnRewardedAdClosed(bool wasWatched)
    {
        // Detaches whether or not the video was watched. Closed early, it sends nothing and the
        // player stays dead.
        UnsubscribeToRewardedAdEvents();
        if (wasWatched)
            RespawnAtDeathPoint(false);
    }

    private void AdsManagerOnRewardedAdFailedToLoad()
    {
        ShowPopup(LangResources.Messages.UnableToLoadRewardedVideo);
        UnsubscribeToRewardedAdEvents();
    }

    private void UnsubscribeToRewardedAdEvents()
    {
        Services.AdsManager.RewardedAdClosed -= AdsManagerOnRewardedAdClosed;
        Services.AdsManager.RewardedAdFailedToLoad -= AdsManagerOnRewardedAdFailedToLoad;
    }

    /// <summary>
    /// Costs money, and takes effect after a countdown. Another spinner, say that of a lost connection, interrupts it: the player
    /// stays dead, and that spinner stays, too.
    /// </summary>
    private async void PremiumRespawnAtDeathPoint()
    {
        try
        {
            // Without a shop, or without this item in it, nothing is shown or sent.
            if (SharedLoggedInContext.Instance.ServicesShop?.GetRespawnAtDeathPoint() is not { } item)
                return;
            if (!Services.Account.HasEnoughMoneyToBuy(item))
            {
                Publish(new ShowInsufficientFundsSignal(item.RequirePrice));
                return;
            }

            // Turns the interruption event into a task, so that it can race the countdown.
            // Interrupted after 12 of the 30 seconds, this task finishes first, differs from the
            // delay and ends the method before any request. Undisturbed, the delay wins.
            var interrupted = new TaskCompletionSource();
            // It interrupts the countdown before it, and not itself.
            Services.SpinnerController.ShowCountdown(PaidRespawnSeconds);
            Services.SpinnerController.CountdownInterrupted += Interrupt;
            var end = Task.Delay(TimeSpan.FromSeconds(PaidRespawnSeconds));
            var first = await Task.WhenAny(interrupted.Task, end);
            Services.SpinnerController.CountdownInterrupted -= Interrupt;
            // Don't buy a respawn for a player who has left the map meanwhile, or lives again.
            if (first != end || IsReleased || Player.IsAlive)
                return;
            Services.SpinnerController.Close(WaitingType.RespawningWithCountdown);
            RespawnAtDeathPoint(true);

            // A second interruption may arrive before the handler is removed. TrySetResult ignores
            // it, where SetResult would throw.
            void Interrupt() => interrupted.TrySetResult();
        }
        catch (Exception e)
        {
            // No caller can await an async void method, so a failure has to be caught and logged
            // here.
            Log.Error("The paid respawn failed", e);
        }
    }

    private void RespawnAtDeathPoint(bool isPaid)
    {
        Publish(new CloseDeathViewSignal());
        // Sent as a chunk plus a packed index of the block within it. The map offset is taken off
        // the chunk part first.
        var position = Player.Position3I;
        StartRespawn(new pBlockPosition
        {
            ChunkPosition = (pChunkPosition)Offset.RemoveOffset(Chunk.ToChunkPosition(position)),
            BlockIndex = TDLBlockParser.PackPos(Chunk.ToLocalPosition(position)),
        }, isPaid);
    }

    private void StartRespawn(pBlockPosition? position, bool isPaid)
    {
        // The connection was lost during the video. When it is back, the player chooses anew.
        if (!Services.ToolsService.AppStateManager.IsOnMap)
            return;
        // Has to be read before the request, because the answer may move the player.
        _respawnChunkletPosition = Chunklet.ToChunkletPosition(Player.Position3I);
        ShowSpinner(WaitingType.Respawning);
        Player.Enabled = false;
        Player.RespawnState = RespawnState.Respawning;
        Loggers.Player.Info(() => $"RespawnAction. PlayerPos: {Player.Position}; chunk: {Player.ChunkPosition}");
        Actions.RespawnAction(position, isPaid);
    }

    /// <summary>The player still lies there and may choose anew.</summary>
    private void OnRespawnRefused()
    {
        // A refusal that comes when no request is pending must not disturb a player who already
        // lives again.
        if (Player.RespawnState != RespawnState.Respawning)
            return;
        Services.SpinnerController.Close(WaitingType.Respawning);
        Player.RespawnState = RespawnState.None;
        if (!Player.IsAlive && !GameInitializer.ShouldShowGameOverWindow)
            ShowDeathMenu();
    }

    private void OnPositionInRecord(pPlayer playerInfo)
    {
        // Recognises the record that revives him by the old health still being zero. It must
        // therefore be handled before OnHealthInRecord overwrites that value.
        if (Player.Health <= 0 && playerInfo is { HasHealth: true, Health: > 0 })
        {
            playerInfo.Position.ChunkPosition = Offset.RemoveOffset(playerInfo.Position.ChunkPosition);
            UpdatePlayerPositionFromServer(playerInfo.Position);
        }
        else
        {
            PlacePlayer(playerInfo.Position);
        }
    }

    private void OnHealthInRecord(int health)
    {
        var before = Player.Health;
        Player.Health = health;
        // Goes on only when health rises from below 1 to above 0: 0 to 20 revives, while 20 to 15
        // or 0 to 0 stops here.
        if (before >= 1 || health <= 0)
            return;
        ReturnToLife();
        // Without new chunks to load, no event would report that all are there.
        if (Chunklet.ToChunkletPosition(Player.Position3I) != _respawnChunkletPosition)
            return;
        // ReturnToLife must have set Respawned by now, or the handler for loaded chunks would
        // ignore the report.
        MapController.CheckWhetherAllRequestedChunksLoaded();
        MapController.CheckChunkletsBuiltAroundPlayer();
    }

    private void ReturnToLife()
    {
        _deathMessage = null;
        Player.RespawnState = RespawnState.Respawned;
        Player.Resurrect();
    }
}

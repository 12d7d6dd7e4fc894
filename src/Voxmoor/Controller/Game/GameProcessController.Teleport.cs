/*
 * Carries a teleport from the wish to the moment the player can move again. Teleport sends the
 * request, and the teleport service answers with success or failure. Success moves the player,
 * holds him still and asks for the chunks around the new place. Once all are loaded and no
 * fullscreen ad is on display, FinishTeleport gives him back sound, cameras and control. A friend
 * in another room is reached by leaving the map instead. SubscribeOnTeleportEvents must have been
 * called, or the answers go unheard.
 */
using Voxmoor.Ads;
using Voxmoor.Enums.Audio;
using Voxmoor.Enums.View;
using Voxmoor.Model.Core;
using Voxmoor.Protocol;
using Voxmoor.Signals.Dialogs.Navigation;
using Voxmoor.Signals.Sound;
using Tasks = Voxmoor.Core.Tasks.Tasks;

namespace Voxmoor.Controller.Game;

// To other places of the map, and watching those who still play.
public abstract partial class GameProcessController
{
    /// <summary>False while the land around a new place comes in.</summary>
    private bool _allChunksLoaded;

    /// <summary>Whom the player follows onto this map; 0 for nobody.</summary>
    protected long TeleportToFriendId { get; set; }

    /// <summary>
    /// The request still waiting for an answer. Teleport sets it, and success and failure both
    /// clear it.
    /// </summary>
    protected Action? LastTeleportAction { get; set; }

    protected virtual bool IsPossibleToTeleportToFriend => true;

    public void TeleportToPlayer(User user)
    {
        // Battle is checked first and forbids both ways. A user without a known room is treated as
        // being on this map: with Map.RoomId 5, a room 7 brings the question, while room 5 or none
        // leads straight to the request.
        if (Player.InBattle)
        {
            ShowPopup(LangResources.Friendship.TeleportInBattle);
        }
        else if (user.Room is { } room && room.Id != Map.RoomId)
        {
            Publish(new ShowDialogSignal(LangResources.Friendship.TeleportToFriendAnotherServer, LangResources.Common.Teleport)
                .OnYes(() => TeleportToFriendInDifferentRoom(user)).OnNo());
        }
        else
        {
            TeleportToPlayerInCurrentRoom(user.Id, true);
        }
    }

    protected virtual void TeleportToPlayerInCurrentRoom(long playerId, bool showDialog)
    {
        // Windows over the game are closed before the request, so the player sees where he
        // arrives.
        CloseTillGameViewIsVisible();
        Teleport(() => Services.TeleportService.TeleportToPlayer(playerId));
    }

    protected virtual void TeleportToFriendInDifferentRoom(User user)
    {
        // The friend is noted before leaving starts, so he is already in the parameters when the
        // game quits.
        QuitGameParameters.User = user;
        LeaveMap();
    }

    protected void Teleport(Action action)
    {
        // Stored before the call. If the answer came during the call, storing afterwards would
        // bring back an action already cleared.
        LastTeleportAction = action;
        action();
    }

    /// <summary>
    /// Leaves out AllRequestedChunksLoaded, which SubscribeToTeleportedChunks attaches for each
    /// teleport that has to load chunks.
    /// </summary>
    protected void SubscribeOnTeleportEvents()
    {
        Services.TeleportService.TeleportSucceeded += TeleportServiceOnTeleportSucceeded;
        Services.TeleportService.TeleportFailed += TeleportServiceOnTeleportFailed;
    }

    protected void UnsubscribeFromTeleportEvents()
    {
        Services.TeleportService.TeleportSucceeded -= TeleportServiceOnTeleportSucceeded;
        Services.TeleportService.TeleportFailed -= TeleportServiceOnTeleportFailed;
        Services.TeleportService.AllRequestedChunksLoaded -= TeleportServiceOnAllRequestedChunksLoaded;
    }

    /// <param name="position">In the server's coordinates.</param>
    protected virtual void TeleportServiceOnTeleportSucceeded(pMapPosition position)
    {
        Log.Info(() => $"TeleportServiceOnTeleportSucceeded {position}");
        LastTeleportAction = null;
        _allChunksLoaded = false;
        var target = Offset.ApplyOffset((Vector2i)position.ChunkPosition);
        // Compared before the player is moved, while Player.ChunkPosition is still the old place.
        var isSameChunk = target == Player.ChunkPosition;
        var isNear = Map.IsInDoubleLookRadius(target);
        // A far target gets a new offset. This needs the server's coordinates, so it comes before
        // the next line overwrites them. The offset is then applied afresh, because target was
        // worked out with the old one.
        if (!isNear)
            UpdateOffset(position.ChunkPosition);
        position.ChunkPosition = Offset.ApplyOffset(position.ChunkPosition);
        InitializePlayerMapPosition(position);
        // He stays disabled until FinishTeleport, so he cannot walk or fall where no land is
        // loaded.
        Player.Enabled = false;
        // Within the same chunk nothing has to be loaded, so the final state is reported by hand
        // and the usual ending runs.
        if (isSameChunk)
            TeleportServiceOnAllRequestedChunksLoaded(TeleportChunkLoadState.AllChunkLoaded);
        else
            MapController.SubscribeChunk(Player.ChunkPosition, SubscribeToTeleportedChunks, isNear);
        MapController.UpdateChunkletsLOD();
        // An ad is shown only if the chunk has changed, one is ready and the mode allows it.
        // FinishTeleport then waits for its end.
        if (isSameChunk || !Services.AdsManager.IsFullscreenAdsReady || !GameInitializer.AllowsAdsDuringTeleport)
            return;
        DeactivatePlayer(false);
        Services.AdsManager.ShowFullscreenAd(FullscreenAdLocation.Teleport, true);
    }

    protected virtual void TeleportServiceOnAllRequestedChunksLoaded(TeleportChunkLoadState state)
    {
        // Chunks can still arrive after the player has left the map, and then there is nothing to
        // finish.
        if (!Services.ToolsService.AppStateManager.IsOnMap)
            return;
        Log.Info(() => $"TeleportServiceOnAllRequestedChunksLoaded - {state}");
        switch (state)
        {
            case TeleportChunkLoadState.FirstChunkLoaded:
                // The first chunk is the one he stands in. The rest are asked for only now.
                MapController.SubscribeChunksAfterTeleport();
                break;
            case TeleportChunkLoadState.AllChunkLoaded:
                // The short view was only for following a friend. RestoreLookRadius checks the id
                // again when it runs on the main thread.
                if (TeleportToFriendId != 0)
                    Tasks.Map.ExecInMain(RestoreLookRadius);
                _allChunksLoaded = true;
                FinishTeleport();
                break;
            default:
                throw new ArgumentOutOfRangeException("teleportChunkLoadState", state, "Nothing is loaded yet");
        }
    }

    protected virtual void TeleportServiceOnTeleportFailed(ActionError actionError)
    {
        LastTeleportAction = null;
        switch (actionError)
        {
            case ActionError.InvalidRequest:
                ShowWarning(LangResources.ActionErrors.InvalidRequest);
                break;
            case ActionError.NeighbourNotOnMap:
                ShowPopup(LangResources.ActionErrors.InvalidPlayerPosition);
                break;
            case ActionError.InvalidTeleportPosition:
                ShowWarning(LangResources.ActionErrors.InvalidTeleportPosition);
                break;
            case ActionError.TeleportIsForbidden:
                // With Room null the pattern does not match, so the message is that the room takes
                // no teleports.
                ShowPopup(Room is { AcceptsTeleport: true }
                    ? LangResources.Friendship.UnableToTeleport
                    : LangResources.Friendship.RoomNotAcceptingTeleports);
                break;
            default:
                // An unlisted error is only logged. The look radius below is still restored.
                Log.Warn($"Uncaught error code: {actionError}");
                break;
        }

        RestoreLookRadius();
    }

    /// <summary>Ends the short view of a player who has followed a friend.</summary>
    protected void RestoreLookRadius()
    {
        if (TeleportToFriendId == 0)
            return;
        // Cleared before the view changes, so a second call returns at the check above.
        TeleportToFriendId = 0;
        ChangeViewDistance();
    }

    protected void DisableSpectatorMode()
    {
        Log.Info(() => "DisableSpectatorMode");
        HUDController.DisableSpectatorMode();
    }

    private void EnableSpectatorMode()
    {
        Log.Info(() => "EnableSpectatorMode");
        HUDController.Show();
        Publish(new SetEnableAudioSignal(true));
        Player.Enabled = true;
        Player.SpectatorModeEnabled = true;
        Player.SetCameraMode(CameraMode.FirstPerson);
        HUDController.EnableSpectatorMode();
        Services.PlayerInputService.SetEnabled(true);
        // Flying is allowed first and switched on after, both in this controller and in the input
        // service, so the two agree.
        Services.PlayerInputService.AllowFlyMode = true;
        SetFlyMode(true);
        Services.PlayerInputService.SetFlyMode(true);
        SetCamerasEnabled(true);
    }

    private void OnTeleportToHomePoint(pBlockPosition blockPosition) =>
        Teleport(() => Services.TeleportService.TeleportToHomePoint(blockPosition));

    private void SubscribeToTeleportedChunks()
    {
        // Removed before it is added, so two teleports in a row leave one handler and the ending
        // does not run twice.
        Services.TeleportService.AllRequestedChunksLoaded -= TeleportServiceOnAllRequestedChunksLoaded;
        Services.TeleportService.AllRequestedChunksLoaded += TeleportServiceOnAllRequestedChunksLoaded;
    }

    private void FinishTeleport()
    {
        // Chunks and ad can end in either order. If the chunks are in while the ad still plays,
        // this call does nothing, and a later one has to finish.
        if (!_allChunksLoaded || Services.AdsManager.IsDisplayingFullscreenAds)
            return;
        Log.Info(() => "FinishTeleport");
        Tasks.Map.ExecInMain(() =>
        {
            Publish(new SetEnableAudioSignal(true));
            Services.SpinnerController.Close(WaitingType.Teleporting);
            MapController.RebuildChunklets();
            Player.Enabled = true;
            // Detached before the service finishes, so late chunk news does not start the ending
            // again.
            Services.TeleportService.AllRequestedChunksLoaded -= TeleportServiceOnAllRequestedChunksLoaded;
            Services.TeleportService.FinishTeleport();
            SetCamerasEnabled(true);
            Player.PlayTeleportSFX(HandGesture.TeleportIn);
            Publish(new PlayPlayerSoundSignal(PlayerAudioType.TeleportFinish, Player.Position));
            ActivatePlayer();
            ShowWhereThePlayerIs();
            // While some chunklets are unbuilt, the fog is drawn in to its smallest distance.
            if (GameInitializer.IsFogEnabled && !MapController.CheckWhetherAllChunkletsBuilt())
                Services.EnvironmentController.ResetFogDistanceTo(Services.OptionsService.MinFogDistanceInMeters);
        });
    }
}

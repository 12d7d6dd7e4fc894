/*
 * Answers the player when a creative map refuses a teleport or an edit, and in most cases offers a
 * way to land that can be rented. The overrides publish a dialog or popup whose buttons carry the
 * follow-up action, so nothing happens until the player presses one. The handlers for chunk titles
 * are attached in the constructor and detached in Release.
 */
using Voxmoor.Enums.View;
using Voxmoor.Protocol;
using Voxmoor.Signals.Dialogs.Navigation;
using Voxmoor.Signals.Friendship.Navigation;
using Voxmoor.Signals.Popup.Navigation;
using Voxmoor.Signals.RentChunk.Navigation;

namespace Voxmoor.Controller.Game;

// Land that belongs to others, and the ways out.
public partial class CreativeGameProcessController
{
    protected override void TeleportServiceOnTeleportFailed(ActionError actionError)
    {
        if (actionError != ActionError.PrivateChunkRestriction)
        {
            base.TeleportServiceOnTeleportFailed(actionError);
            return;
        }

        // The base handler does not run for this error, so the radius is restored here. It comes
        // before the battle check because it is due even when no dialog is shown.
        RestoreLookRadius();
        if (!Player.InBattle)
        {
            Publish(new ShowDialogSignal(LangResources.Messages.PrivateChunksRestrictionOnTeleport, LangResources.Common.Teleport)
                .On(LangResources.ChunkRent.ShowDirection, () => HUDController.ShowDirectionArrow(DirectionArrowType.FreeChunk, null))
                .OnCancel());
        }
    }

    protected override void ShowSpawnZoneRestrictionMessage()
    {
        if (Player.InBattle)
            return;
        var dialog = new ShowDialogSignal("", LangResources.ChunkRent.SpawnZoneBuild);
        // The cheap map flag is tested first, so the chunk scan is skipped where renting is off.
        // Without a free chunk the rent button is left out and the teleport moves to first place.
        if (Map.IsMapRentable && IsRentableChunkAvailable())
        {
            dialog.On(LangResources.ChunkRent.RentChunk, () => Publish(new ShowRentChunkSignal()))
                .On(LangResources.Windows.Later, isEscapeButton: true)
                .On(LangResources.Common.TeleportToFreeChunk, Services.TeleportService.TeleportToNearestRentableChunk);
        }
        else
        {
            dialog.On(LangResources.Common.TeleportToFreeChunk, Services.TeleportService.TeleportToNearestRentableChunk)
                .On(LangResources.Windows.Later, isEscapeButton: true);
        }

        Publish(dialog);
    }

    protected override void ProcessAttemptToEditRentedChunk(long renterId)
    {
        // A renter found among the friends leads to that friend's settings, where permissions can
        // be changed; a stranger's chunk leaves only the teleport.
        if (Friends.ById(renterId) is { } friend)
        {
            Publish(new ShowPopupSignal(
                string.Format(LangResources.Friendship.RentedChunkChangeFriendPermissionsMessage, friend.Nickname),
                LangResources.Common.Yes, LangResources.Windows.Cancel,
                positiveAction: () => Publish(new ShowFriendsViewSignal(friend.Id, ShowSettings: true))));
        }
        else
        {
            Publish(new ShowPopupSignal(
                LangResources.Friendship.RentedChunkTeleportToFreeChunkMessage, LangResources.Common.TeleportToFreeChunk,
                positiveAction: Services.TeleportService.TeleportToNearestRentableChunk));
        }
    }

    protected override void ShowModifyRentedChunkRestrictionDialog()
    {
        Publish(new ShowPopupSignal(
            LangResources.Messages.RentedChunkMessage, LangResources.Common.TeleportToFreeChunk, LangResources.Windows.ViewMap,
            positiveAction: () => After(Services.TeleportService.TeleportToNearestRentableChunk),
            negativeAction: () => After(() => Publish(new ShowRentChunkSignal()))));

        // Both buttons pass through here so that the block highlight is off before the teleport or
        // the rent window starts.
        void After(Action action)
        {
            Services.BlockInteractionController.HighlightBlock(false, Vector2.Zero, float.MaxValue);
            action();
        }
    }

    /// <summary>
    /// Walks the map with both corners included and stops at the first hit: corners (0, 0) and (2,
    /// 1) mean at most 3 x 2 = 6 lookups.
    /// </summary>
    private bool IsRentableChunkAvailable()
    {
        var (min, max) = (Map.MinChunk, Map.MaxChunk);
        for (var x = min.X; x <= max.X; x++)
        {
            for (var z = min.Z; z <= max.Z; z++)
            {
                // A stub does not count, whatever its rent status says.
                if (Map.GetChunk(x, z) is { IsStub: false, RentStatus: ChunkRentStatus.AvailableForRent })
                    return true;
            }
        }

        return false;
    }

    private void ProcessEventServiceOnSetChunkTitleSucceeded() => Log.Info(() => "SetChunkTitleSucceeded");

    private void ProcessEventServiceOnSetChunkTitleFailed(ActionError error)
    {
        Log.Info(() => $"SetChunkTitleFailed: {error}");
        // Only BadChunkTitle has its own text; other errors share the general one, so the exact
        // code is found in the log alone.
        Publish(new ShowDialogSignal(error == ActionError.BadChunkTitle
            ? LangResources.ActionErrors.ChunkTitleTooLong : LangResources.ActionErrors.BadRequest).Error());
    }
}

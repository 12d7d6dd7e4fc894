/*
 * Handles a survival player's moves through water, lava and portals, and his teleports to friends.
 * A move onto a portal block leads to EnterPortalNotify, which asks for the map regions, holds the
 * player still and starts _portalTimeout. The regions then open a window, whose answer either
 * teleports him or calls LeavePortal, as does the timeout. LeavePortal is what gives him back his
 * movement and pushes him clear. Body contacts arrive packed in one number and set sounds, bubbles
 * and the oxygen display.
 */
using Voxmoor.Enums.Audio;
using Voxmoor.Enums.View;
using Voxmoor.Model.Core;
using Voxmoor.Model.Map.Block;
using Voxmoor.Protocol;
using Voxmoor.Signals.Dialogs.Navigation;
using Voxmoor.Signals.Map.Navigation;
using Voxmoor.Signals.Sound;
using Voxmoor.View.Entity;
using Tasks = Voxmoor.Core.Tasks.Tasks;

namespace Voxmoor.Controller.Game;

// Through water and lava, through portals, and to friends.
public partial class SurvivalGameProcessController
{
    /// <summary>
    /// Length of the push out of the portal, in world units; it moves him off the blocks that would
    /// hold him again.
    /// </summary>
    private const float DistanceToPushPlayerFromPortal = 2;
    private const int PortalTimeoutMilliseconds = 10_000;

    // Each contact has a bit that tells that it has changed, and the next one that tells how it is now.
    private const int LavaBit = 0;
    /// <summary>
    /// A value of 12 sets bits 2 and 3: water has changed and he is now in it. A value of 4 sets
    /// bit 2 alone: he has just left it.
    /// </summary>
    private const int WaterBit = 2;
    private const int HeadInWaterBit = 6;

    /// <summary>Frees a player whose portal gets no answer.</summary>
    private ChildTask? _portalTimeout;

    /// <summary>
    /// A dead player's moves are dropped unless he is a spectator. The portal is tested on a change
    /// of block, so standing still inside one doesn't send the request again.
    /// </summary>
    protected override void PlayerControllerOnTransformChanged(PlayerMove move)
    {
        if (Player is { IsAlive: false, SpectatorModeEnabled: false })
            return;
        base.PlayerControllerOnTransformChanged(move);
        if (move.ChangedBlock && Player.IsInPortal)
            EnterPortalNotify();
    }

    /// <summary>
    /// A contact whose change bit is clear is skipped, which keeps sounds from starting anew with
    /// each call. For the head, 192 means it went under and 64 that it came up, which also stops
    /// the bubbles.
    /// </summary>
    protected override void ProcessEncodedBodyContacts(int encodedBodyContacts)
    {
        base.ProcessEncodedBodyContacts(encodedBodyContacts);
        bool Has(int bit) => (encodedBodyContacts >> bit & 1) != 0;

        if (Has(LavaBit))
            Player.PlayLavaFlowSound(Has(LavaBit + 1));
        if (Has(WaterBit))
            PlayWaterSound(Has(WaterBit + 1));
        if (!Has(HeadInWaterBit))
            return;
        var isUnderWater = Has(HeadInWaterBit + 1);
        _hudController.ShowOxygenStats(isUnderWater);
        if (!isUnderWater)
            Player.StopBubblesParticle();
    }

    /// <summary>
    /// Owned rooms ignore portals, and battle or riding gives a warning. Otherwise the player is
    /// stopped and disabled until an answer, so an earlier timeout is cancelled before the new one
    /// of ten seconds starts.
    /// </summary>
    protected virtual void EnterPortalNotify()
    {
        if (Map.IsOwnedRoom)
            return;
        if (Player.InBattle)
        {
            ShowWarning(LangResources.ActionErrors.CantTeleportInBattle);
        }
        else if (Player.RidingState != RidingState.None)
        {
            ShowWarning(LangResources.ActionErrors.CantTeleportWhileRiding);
        }
        else
        {
            _survival.PortalActivationService.ActivatePortal();
            Player.Stop();
            Player.Enabled = false;
            _portalTimeout?.Cancel();
            _portalTimeout = Tasks.Map.Schedule(LeavePortal, PortalTimeoutMilliseconds);
        }
    }

    protected override void TeleportToFriendInDifferentRoom(User user)
    {
        if (Player.InBattle)
            ShowWarning(LangResources.ActionErrors.CantTeleportInBattle);
        else
            base.TeleportToFriendInDifferentRoom(user);
    }

    /// <summary>
    /// Check runs after the answer to the dialog, so the friend's whereabouts are read at that
    /// moment and not when the question was put. The base class gets false because the question has
    /// been dealt with.
    /// </summary>
    protected override void TeleportToPlayerInCurrentRoom(long playerId, bool showDialog)
    {
        if (showDialog)
        {
            Publish(new ShowDialogSignal(LangResources.Friendship.TeleportToFriend, LangResources.Common.Teleport)
                .OnYes(Check).OnNo());
        }
        else
        {
            Check();
        }

        void Check()
        {
            var friend = Friends.ById(playerId);
            if (friend == null)
                Refuse(LangResources.Friendship.SomethingWentWrong);
            else if (friend.User.Room is not { } room)
                Refuse(LangResources.Friendship.UserLeftRoom);
            else if (friend.User.ServerId != Map.ServerId || room.Id != Map.RoomId)
                Refuse(LangResources.Friendship.UserOnAnotherServer);
            else
                base.TeleportToPlayerInCurrentRoom(playerId, false);
        }

        // Besides giving the reason, a refusal puts the look radius back.
        void Refuse(string reason)
        {
            ShowPopup(reason, enqueue: false);
            RestoreLookRadius();
        }
    }

    /// <summary>
    /// An open trade is rejected before the move is handled. The arrow that led out of the spawn
    /// zone is released afterwards; arrows of other types stay.
    /// </summary>
    protected override void TeleportServiceOnTeleportSucceeded(pMapPosition position)
    {
        Publish(new RejectTradeSignal());
        base.TeleportServiceOnTeleportSucceeded(position);
        if (HUDController is { DirectionArrowIsShown: true, DirectionArrowController.DirectionArrowType: DirectionArrowType.SpawnZoneInSurvival })
            HUDController.ReleaseDirectionArrow();
    }

    /// <summary>
    /// Leaving stops the lasting water sound; entering gives a gurgle and, if the block's metadata
    /// isn't 0, the sound of flowing water at the player's place.
    /// </summary>
    private void PlayWaterSound(bool isInWater)
    {
        if (!isInWater)
        {
            Publish(new StopPlayerSoundSignal(PlayerAudioType.Water));
            return;
        }

        Publish(new PlayPlayerSoundSignal(PlayerAudioType.Gurgle));
        // Still water makes no sound of its own.
        if (Map.GetBlockMaterial(Player.Position3I) == BlockMaterial.Water && Map.GetBlockData(Player.Position3I).Metadata != 0)
            Publish(new PlayPlayerSoundSignal(PlayerAudioType.Water, Player.Position));
    }

    /// <summary>
    /// The timeout has to end here, or it would push the player out while he is still choosing a
    /// region. He stays disabled until the window closes.
    /// </summary>
    private void PortalActivationServiceOnMapRegionsEvent(IReadOnlyList<pMapRegion> regions)
    {
        _portalTimeout?.Cancel();
        _hudController.ShowMapRegionsWindow(regions);
    }

    /// <summary>
    /// A positive answer without a region counts as a refusal, so the player is freed rather than
    /// left disabled.
    /// </summary>
    private void HUDControllerOnMapRegionsWindowClosed(WindowButtonType button, pMapRegion? region)
    {
        if (button == WindowButtonType.Positive && region != null)
            Services.TeleportService.TeleportToChunk((Vector2i)region.Center);
        else
            LeavePortal();
    }

    /// <summary>
    /// Also serves as the timeout's own callback, and clears the field so that no finished task is
    /// kept.
    /// </summary>
    private void LeavePortal()
    {
        _portalTimeout?.Cancel();
        _portalTimeout = null;
        Player.Enabled = true;
        // The portal stands across one of the axes.
        var runsAlongX = IsPortal(Vector3i.Left) || IsPortal(Vector3i.Right);
        // At (10, 64, 10) with portal blocks to the left or right he lands at (10, 64, 8); with
        // none there, at (12, 64, 10). Pushing along the portal instead could leave him inside it.
        Player.MoveTo(Player.Position + DistanceToPushPlayerFromPortal * (runsAlongX ? -Vector3.UnitZ : Vector3.UnitX));

        bool IsPortal(Vector3i direction) => Map.GetBlockData(Player.Position3I + direction).Id == BlockFactory.NetherPortalId;
    }
}

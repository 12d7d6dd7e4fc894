/*
 * Passes the clock, the player's moves and the map controller's reports on to the services that
 * depend on them. A move first updates the HUD, then goes to the server, and leaves in _knownYaw
 * and _earlier the looks that PlacePlayer compares with a position from the server. Reports on
 * visibility, on too many chunks and on the finished map go through Tasks.Map.ExecInMain; a ready
 * chunk or a built chunklet is handled at once.
 */
using Voxmoor.Model.Common;
using Voxmoor.Model.Map;
using Voxmoor.Model.Persistence;
using Voxmoor.View.Entity;
using Tasks = Voxmoor.Core.Tasks.Tasks;

namespace Voxmoor.Controller.Game;

// The clock, the player's own moves, and what the land says.
public abstract partial class GameProcessController
{
    protected virtual void TimeControllerOnTick()
    {
        var ticks = Services.ToolsService.TimeController.Ticks;
        Services.AnimateTexturesService.AnimateTile(ticks);
        Services.BlockInteractionController.GenerateBlockSounds(ticks);
        // The camera follows a look over several frames, and a look up or down reports no move.
        Services.EntityInteractionService.UpdateEntityActionButton();
    }

    protected virtual void PlayerControllerOnTransformChanged(PlayerMove move)
    {
        var data = (PlayerMoveActionData)move;
        // In a boat, the move tells its heading.
        UpdatePositionInfo(data.ChunkPosition, Player.CurrentRotationY, data.BlockPosition, move.ChangedBlock);
        Services.EntityInteractionService.UpdateEntityActionButton();
        // On a stub the HUD is up to date, but the move is not sent and its yaw is not remembered
        // as told.
        if (Map.GetChunk(data.ChunkPosition.X, data.ChunkPosition.Z).IsStub)
            return;
        if (Player is { IsSneaking: true, IsInWater: true })
        {
            // The player and the input service each keep this mode, so both are changed, or they
            // would disagree.
            Player.SetSneakMode(false);
            Services.PlayerInputService.IsSneakMode = false;
        }

        // The former yaw has to be saved before the next line overwrites it. With 90 known and a
        // move to 100 sent at 5000, 90 stays acceptable until 5000 + NewsMilliseconds.
        _earlier = (_knownYaw, data.MoveTimestampMs + NewsMilliseconds);
        // Compressing and decompressing leaves the angle as it is after rounding, so PlacePlayer
        // can compare it with ==.
        _knownYaw = MapPosition.DecompressAngle(MapPosition.CompressAngle(data.Yaw));
        data.BodyContactsData = Player.EncodeCurrentBodyContactsData();
        Actions.PlayerMoveAction(data);
        ProcessEncodedBodyContacts(data.BodyContactsData);
    }

    protected virtual void ProcessEncodedBodyContacts(int encodedBodyContacts) =>
        Services.BlockInteractionController.ShowBlockBackgroundTexture();

    private void MapControllerOnChunkReady(Vector2i chunkPosition)
    {
        // At once: later changes may wait in the queue already.
        Services.BlocksProcessService.ProcessDelayedUpdateBlockOnChunk(chunkPosition);
        var players = 0;
        foreach (var position in Map.GetChunksPositions())
        {
            if (Map.GetChunkInstance(position) is { } chunk)
                players += Math.Max(0, chunk.PlayersCount);
        }

        EntityViewService.IncreaseEnemiesPoolIfNeeded(players);
    }

    private void MapControllerOnChunkletBuilt(Vector3i position)
    {
        EntityViewService.UpdateEntitiesLight(position);
        EntityViewService.AnimateEntitiesOnChunklet(position);
        // The item in the hand takes its light from the chunklet the player is in; others do not
        // matter to it.
        if (position == Chunklet.ToChunkletPosition(Player.Position3I))
            Player.UpdateHandItemLightLevel();
    }

    private void MapControllerOnChunkletVisibilityChanged(Vector3i position, bool isShown) =>
        Tasks.Map.ExecInMain(() => EntityViewService.CheckVisibilityEntity(position, isShown));

    private void MapControllerOnMaxChunksCountExceeded() => Tasks.Map.ExecInMain(GiveUp, true);

    private void MapControllerOnAllChunkletsBuilt() => Tasks.Map.ExecInMain(() =>
        Services.EnvironmentController.SetFogDistancesAccordingToLookRadius(Prefs.ChunkletLookRadius.Value, false));

    private void EntityViewServiceOnUpdateChunkletCollider(Vector3i chunkletPosition, bool activateCollider)
    {
        if (activateCollider)
            MapController.CreateCollider(chunkletPosition);
        else
            MapController.DeleteCollider(chunkletPosition);
    }
}

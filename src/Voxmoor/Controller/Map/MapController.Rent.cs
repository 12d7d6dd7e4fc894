using Voxmoor.Enums.View;
using Voxmoor.Model.Map;
using Voxmoor.Model.Persistence;
using Tasks = Voxmoor.Core.Tasks.Tasks;

namespace Voxmoor.Controller.Map;

// Near his rented chunks the player sees the others in gray: on when he enters one, off some seconds after he stepped out,
// and at once when he is further away. His own switch has the last word.
public partial class MapController
{
    private ChildTask? _autohideRentedChunksTimer;
    private bool _highlightRentedChunksManualMode;
    private bool _isGrayscaleChunks;
    private bool _isPlayerNearbyRentedChunks;
    private bool _isPlayerOnOwnChunk;
    private bool _rentedChunksInLookRadius;

    public event Action<bool>? HighlightPlayerRentedChunksChanged;
    public event Action<bool>? RentedChunksInLookRadiusChanged;

    private bool RentedChunksInLookRadius
    {
        set
        {
            if (_rentedChunksInLookRadius == value)
                return;
            _rentedChunksInLookRadius = value;
            RentedChunksInLookRadiusChanged?.Invoke(value);
        }
    }

    public void HighlightPlayersRentedChunks(bool enable, bool manualMode)
    {
        if (_highlightRentedChunksManualMode && !manualMode)
            return;
        _highlightRentedChunksManualMode = manualMode && enable;
        if (enable == _isGrayscaleChunks)
            return;
        HighlightPlayerRentedChunksChanged?.Invoke(enable);
        _isGrayscaleChunks = _isPlayerNearbyRentedChunks = enable;
        _chunkletsController.HighlightPlayersRentedChunks(enable);
        StopAutohideTimer();
    }

    public void RehighlightPlayersRentedChunks()
    {
        if (_isGrayscaleChunks)
            _chunkletsController.HighlightPlayersRentedChunks(true);
    }

    public void CheckWhetherNearbyChunksAreMine()
    {
        var position = PlayerChunk;
        _portalBuilder.CheckVisibility();
        _isPlayerOnOwnChunk = IsMine(position);
        if (_isPlayerOnOwnChunk)
        {
            StopAutohideTimer();
            if (Prefs.EnableAutoHighlightMyChunks.Value)
                HighlightPlayersRentedChunks(true, false);
            RentedChunksInLookRadius = true;
        }
        else if (!_isPlayerNearbyRentedChunks)
        {
            CheckWhetherRentedChunksIntoLookRadius();
        }
        else if (Vector2i.AllDirections.Any(direction => IsMine(position + direction)))
        {
            StartAutohideTimer();
        }
        else if (_highlightRentedChunksManualMode)
        {
            _isPlayerNearbyRentedChunks = false;
        }
        else
        {
            HighlightPlayersRentedChunks(false, false);
        }
    }

    public void CheckWhetherRentedChunksIntoLookRadius()
    {
        var center = PlayerChunk;
        for (var x = -_loadDistance; x <= _loadDistance; x++)
        {
            for (var z = -_loadDistance; z <= _loadDistance; z++)
            {
                if (IsMine(center + new Vector2i(x, z)))
                {
                    RentedChunksInLookRadius = true;
                    return;
                }
            }
        }

        _highlightRentedChunksManualMode = false;
        HighlightPlayersRentedChunks(false, false);
        RentedChunksInLookRadius = false;
    }

    /// <summary>Whose land it is turns out only after the land has come, or after the news that renting it has succeeded.</summary>
    /// <param name="chunk">None when all have changed.</param>
    private void OnRentStatusKnown(IChunk? chunk)
    {
        if (_playerController == null || !_map.Ready || chunk is { IsDisposed: true })
            return;
        if (chunk == null)
            RehighlightPlayersRentedChunks();
        else
            _chunkletsController.SetChunkMaterial(chunk);
        // After a lost connection other rented chunks may still be missing, so news can switch the gray on, but not off.
        if (IsAllChunksBuilt && !_isPlayerOnOwnChunk && IsMine(PlayerChunk))
            CheckWhetherNearbyChunksAreMine();
    }

    private bool IsMine(Vector2i chunkPosition) =>
        _map.GetChunk(chunkPosition) is { IsDisposed: false, RentStatus: ChunkRentStatus.RentedByCurrentPlayer };

    /// <summary>It runs on while a lost connection is restored.</summary>
    private void StartAutohideTimer() => _autohideRentedChunksTimer ??= Tasks.Root.Schedule(
        () =>
        {
            _autohideRentedChunksTimer = null;
            HighlightPlayersRentedChunks(false, false);
        },
        Prefs.HighlightRentedChunks.Value * 1000L);

    private void StopAutohideTimer()
    {
        _autohideRentedChunksTimer?.Cancel();
        _autohideRentedChunksTimer = null;
    }
}

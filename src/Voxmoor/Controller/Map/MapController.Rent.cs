using Voxmoor.Model.Map;
using Voxmoor.Model.Persistence;

namespace Voxmoor.Controller.Map;

// Near his rented chunks the player sees the others in gray: on when he enters one, off some seconds after he stepped out,
// and at once when he is further away. His own switch has the last word.
// Land, and the news of who rents it, may come at any time. So every tick looks anew, and what isn't there yet changes nothing.
public partial class MapController
{
    private bool _highlightRentedChunksManualMode;
    private bool _isGrayscaleChunks;
    private bool _rentedChunksInLookRadius;

    // The one on which he stands, and when he last stood on one.
    private IChunk? _rentedChunk;
    private long _rentedChunkMilliseconds;

    public event Action<bool>? HighlightPlayerRentedChunksChanged;
    public event Action<bool>? RentedChunksInLookRadiusChanged;

    public void HighlightPlayersRentedChunks(bool enable, bool manualMode)
    {
        if (_highlightRentedChunksManualMode && !manualMode)
            return;
        _highlightRentedChunksManualMode = manualMode && enable;
        if (enable == _isGrayscaleChunks)
            return;
        HighlightPlayerRentedChunksChanged?.Invoke(enable);
        _isGrayscaleChunks = enable;
        _chunkletsController.HighlightPlayersRentedChunks(enable);
    }

    public void RehighlightPlayersRentedChunks()
    {
        if (_isGrayscaleChunks)
            _chunkletsController.HighlightPlayersRentedChunks(true);
    }

    /// <summary>As if he had just come.</summary>
    public void CheckWhetherNearbyChunksAreMine()
    {
        _portalBuilder.CheckVisibility();
        _rentedChunk = null;
        LookForRentedChunks();
    }

    public void CheckWhetherRentedChunksIntoLookRadius()
    {
        if (HasRentedChunk(_loadDistance) is not { } isInSight)
            return;
        if (!isInSight)
            HighlightPlayersRentedChunks(false, true);
        if (isInSight != _rentedChunksInLookRadius)
            RentedChunksInLookRadiusChanged?.Invoke(_rentedChunksInLookRadius = isInSight);
    }

    private void LookForRentedChunks()
    {
        var chunk = _map.GetChunk(PlayerChunk);
        if (chunk.IsStub)
            return;
        var now = TimeController.GetCurrentMilliseconds();
        var isMine = chunk.IsRentedBy(Player.Id);
        // After a teleport or a lost connection the same land is another chunk: he enters it again.
        var hasEntered = isMine && chunk != _rentedChunk;
        _rentedChunk = isMine ? chunk : null;
        if (isMine)
            _rentedChunkMilliseconds = now;
        if (hasEntered && Prefs.EnableAutoHighlightMyChunks.Value)
            HighlightPlayersRentedChunks(true, false);
        else if (now - _rentedChunkMilliseconds > Prefs.HighlightRentedChunks.Value * 1000L || HasRentedChunk(1) == false)
            HighlightPlayersRentedChunks(false, false);
        CheckWhetherRentedChunksIntoLookRadius();
    }

    /// <summary>Whether he rents a chunk no further away than that. Nobody knows while some of that land is missing.</summary>
    private bool? HasRentedChunk(int distance)
    {
        var isWhole = true;
        foreach (var position in Rings(PlayerChunk, distance))
        {
            var chunk = _map.GetChunk(position);
            if (chunk.IsRentedBy(Player.Id))
                return true;
            isWhole &= !chunk.IsStub || !_map.IsCorrectChunkPosition(position, true);
        }

        return isWhole ? false : null;
    }

    private void OnRentStatusKnown(IChunk? chunk)
    {
        if (chunk == null)
            RehighlightPlayersRentedChunks();
        else if (!chunk.IsDisposed)
            _chunkletsController.SetChunkMaterial(chunk);
    }
}

using Tasks = Voxmoor.Core.Tasks.Tasks;

namespace Voxmoor.Controller.Map;

// Chunks that don't come: the server refused them, forgot them, or sent what can't be read. They are asked for again. After
// some times a chunk counts as empty, so that loading ends; the land may still come later.
public partial class MapController
{
    private const int MaxRetries = 3;

    /// <summary>After how many rounds a chunk counts as missing, while others arrive and while none does.</summary>
    private const int RoundsWhileBusy = 3, RoundsWhileQuiet = 1;

    /// <summary>After how many rounds a hole is asked for again.</summary>
    private const int RoundsBetweenHoles = 6;

    // All in the server's coordinates.
    private readonly Dictionary<Vector2i, int> _roundsAwaited = [];
    private readonly Dictionary<Vector2i, int> _retries = [];
    private readonly HashSet<Vector2i> _holes = [];
    private ChildTask? _round;
    private bool _hasArrived;
    private bool _isConnectionLost;
    private int _roundsSinceHoles;

    /// <summary>Between two looks at what is still awaited.</summary>
    public int RoundMilliseconds { get; set; } = 4000;

    public void ProcessSubscriptionRefused(IReadOnlyCollection<Vector2i> subscribed)
    {
        foreach (var serverPosition in _chunkContentProvider.GetPendingChunks())
        {
            if (!subscribed.Contains(_offset.ApplyOffset(serverPosition)))
                _roundsAwaited[serverPosition] = RoundsWhileBusy;
        }
    }

    private void WatchForMissing()
    {
        // The end of a connection calls it off together with all else.
        if (_round is not { IsCancelled: false })
            _round = Tasks.Map.Schedule(EndRound, RoundMilliseconds);
    }

    private void EndRound()
    {
        _round = null;
        if (_isConnectionLost || !_map.Ready)
            return;
        AskForMissing();
        if (_chunkContentProvider.PendingChunksCount > 0 || _holes.Count > 0)
            WatchForMissing();
    }

    private void StopWatchingForMissing()
    {
        _round?.Cancel();
        _round = null;
        _roundsAwaited.Clear();
        _retries.Clear();
        _holes.Clear();
    }

    private void AskForMissing()
    {
        var isBusy = _hasArrived;
        _hasArrived = false;
        foreach (var serverPosition in _chunkContentProvider.GetPendingChunks())
        {
            var rounds = _roundsAwaited[serverPosition] = _roundsAwaited.GetValueOrDefault(serverPosition) + 1;
            if (!isBusy && rounds > RoundsWhileQuiet)
                AskAgain(serverPosition);
            else if (rounds > RoundsWhileBusy)
                Remind(serverPosition);
        }

        if (_holes.Count == 0 || ++_roundsSinceHoles < RoundsBetweenHoles)
            return;
        _roundsSinceHoles = 0;
        foreach (var serverPosition in _holes)
            Ask(serverPosition);
    }

    private void OnChunkBroken(Vector2i serverPosition)
    {
        if (_subscribedChunks.Contains(serverPosition) && !_holes.Contains(serverPosition))
            AskAgain(serverPosition);
    }

    private void AskAgain(Vector2i serverPosition)
    {
        _roundsAwaited[serverPosition] = 0;
        var tries = _retries[serverPosition] = _retries.GetValueOrDefault(serverPosition) + 1;
        if (tries <= MaxRetries)
        {
            Ask(serverPosition);
            return;
        }

        Log.Error($"Chunk {serverPosition} can't be loaded");
        var position = _offset.ApplyOffset(serverPosition);
        if (position == PlayerChunk)
        {
            // Without the player's own chunk the game can't go on.
            Tasks.Map.ExecInMain(() => MaxChunksCountExceeded?.Invoke(), immediate: true);
            return;
        }

        _chunkContentProvider.SetEmpty(position);
        _holes.Add(serverPosition);
        WatchForMissing();
    }

    /// <summary>Over a slow line it may still be on its way, and keeps its place there.</summary>
    private void Remind(Vector2i serverPosition)
    {
        _roundsAwaited[serverPosition] = 0;
        SubscribeChunks?.Invoke([_offset.ApplyOffset(serverPosition)]);
    }

    private void Ask(Vector2i serverPosition)
    {
        var position = _offset.ApplyOffset(serverPosition);
        // The player's own chunk is never given up.
        if (position != PlayerChunk)
            UnsubscribeChunks?.Invoke([serverPosition], false);
        SubscribeChunks?.Invoke([position]);
    }

    private void ForgetMissing(Vector2i serverPosition)
    {
        _roundsAwaited.Remove(serverPosition);
        _retries.Remove(serverPosition);
        // What was built around a hole doesn't fit the land that fills it.
        if (!_holes.Remove(serverPosition))
            return;
        var position = _offset.ApplyOffset(serverPosition);
        _builtChunks.Remove(position);
        foreach (var direction in Vector2i.AllDirections)
            _builtChunks.Remove(position + direction);
    }
}

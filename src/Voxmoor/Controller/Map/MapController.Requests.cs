/*
 * Asks the server for the chunks the map's window lacks. RequestChunks walks Rings around the
 * map's centre, PrepareChunk sees that each place has a chunk object and says whether to ask for
 * it, and Request cuts the resulting list into groups for SubscribeForChunks. That one notes them
 * in server coordinates and raises SubscribeChunks. The cutting goes by count alone, so it relies
 * on the list being in the order of Rings.
 */
using Tasks = Voxmoor.Core.Tasks.Tasks;

namespace Voxmoor.Controller.Map;

// What is asked for, and in which order: the player's chunk, then rings around it, then the rest; and in each of these
// what the player looks at comes first.
public partial class MapController
{
    private const int DefaultSubscriptionRound = 3;

    private int _subscriptionRound = DefaultSubscriptionRound;

    private void RequestChunks(bool allChunks)
    {
        var load = new List<Vector2i>();
        foreach (var position in Rings(_map.CentralChunk, _loadDistance))
        {
            if (PrepareChunk(position, allChunks))
                load.Add(position);
        }

        // The count holds the subscriptions made before this call; those in load are not in it
        // yet. Above the limit nothing of load is asked for.
        if (_map.Size < _subscribedChunks.Count)
        {
            DumpMapStateToReport();
            Log.Error($"max chunks count exceeded: {_subscribedChunks.Count} > {_map.Size}, loadChunks count: {load.Count} "
                + $"Chunks bounds:{_map.Chunks.Bounds} Subscribe chunks list: {string.Join(",", load)}");
            Tasks.Map.ExecInMain(() => MaxChunksCountExceeded?.Invoke(), immediate: true);
            return;
        }

        if (load.Count == 0)
            CheckWhetherAllRequestedChunksLoaded();
        else
            Request(load);
    }

    private void Request(List<Vector2i> load)
    {
        _builtChunks.Clear();
        var player = PlayerChunk;
        var next = 0;
        // The list starts from the map's centre, which need not be the player's chunk, and his
        // chunk may be there already. Then no group of one goes ahead.
        if (load[0] == player)
        {
            SubscribeForChunks([player]);
            next++;
        }

        var look = new Vector2(Player.LookDirection.X, Player.LookDirection.Z);
        for (var ring = 1; ring < _subscriptionRound && next < load.Count; ring++)
        {
            // Ring n has 8 * n places. An empty window of radius 5 with a round of 3 goes out as
            // 1, 8, 16 and then 96 chunks. Where some chunks are present, a group reaches into the
            // next ring.
            var size = MathU.Min(8 * ring, load.Count - next);
            SubscribeForChunks(ByAngle(load.GetRange(next, size)));
            next += size;
        }

        if (next < load.Count)
            SubscribeForChunks(ByAngle(load.GetRange(next, load.Count - next)));

        // OrderBy is stable: when he looks straight up or down, every angle is 0 and the order of
        // the rings stays.
        List<Vector2i> ByAngle(List<Vector2i> positions) =>
            [.. positions.OrderBy(position => Angle((Vector2)(position - player), look))];
    }

    /// <summary>From the middle outwards.</summary>
    private static IEnumerable<Vector2i> Rings(Vector2i center, int radius)
    {
        yield return center;
        for (var ring = 1; ring <= radius; ring++)
        {
            // Each step gives one place on each of the four sides and ends one short of the next
            // corner, so no place comes twice.
            for (var step = 0; step < 2 * ring; step++)
            {
                yield return center + new Vector2i(-ring, -ring + step);
                yield return center + new Vector2i(ring, ring - step);
                yield return center + new Vector2i(ring - step, -ring);
                yield return center + new Vector2i(-ring + step, ring);
            }
        }
    }

    /// <returns>Whether the chunk has to be asked for.</returns>
    private bool PrepareChunk(Vector2i position, bool allChunks)
    {
        if (!_map.IsCorrectChunkPosition(position, true))
            return false;
        var chunk = _map.Chunks.Get(position);
        if (chunk == null)
            _map.SetChunk(chunk = _chunkContentProvider.Create(position));
        else if (!allChunks)
            return false;
        // Reached by new chunks, and by present ones when all are asked for again.
        chunk.IsReady = false;
        // A lost connection may have swallowed the end of many changes.
        chunk.LockedForRebuild = false;
        return true;
    }

    private void SubscribeForChunks(List<Vector2i> positions)
    {
        var serverPositions = positions.ConvertAll(_offset.RemoveOffset);
        // Noted before the event, so that an answer given at once finds them pending.
        _chunkContentProvider.AddChunksToPending(serverPositions);
        _subscribedChunks.UnionWith(serverPositions);
        SubscribeChunks?.Invoke(positions);
        WatchForMissing();
    }

    /// <summary>In degrees; 0 when one of them has no length.</summary>
    private static float Angle(Vector2 a, Vector2 b)
    {
        var length = MathF.Sqrt(a.LengthSquared() * b.LengthSquared());
        // Rounding can push the quotient just past 1, where Acos gives NaN.
        return length < 1e-15f ? 0 : MathF.Acos(MathU.Clamp(Vector2.Dot(a, b) / length, -1, 1)) * 57.29578f;
    }
}

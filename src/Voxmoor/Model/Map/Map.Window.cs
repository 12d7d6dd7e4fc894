/*
 * Works out which columns lie in the look radius, in the grid and inside the map, and searches
 * them for spawn zones, readiness and visible chunklets. Positions passed in are local while
 * _mapBounds holds the server's, so each check either applies the offset to the bounds or removes
 * it from the position before comparing. Centre and radius come from the grid's current bounds, so
 * a Resize changes the answers. HasSpawnChunks, Size and GetSpawnZoneCenterAndSize can be asked
 * before Init; methods that go straight to Chunks can't.
 */
namespace Voxmoor.Model.Map;

// Which columns belong to the window and to the map. The map's own borders are kept in the server's positions.
public partial class Map
{
    private int LookRadius => Chunks.MinSize / 2;

    public bool HasSpawnChunks => _chunks?.GridArray.Any(row => row.Any(chunk => chunk is { IsSpawnChunk: true })) == true;

    /// <summary>
    /// Counts the positions the window should hold, whether or not their columns have arrived.
    /// </summary>
    public int Size => Ready ? GetChunksPositions().Count : 0;

    /// <summary>A rounded disc; only the smallest radius is a square.</summary>
    public static bool IsInLookRadius(Vector2i chunkPosition, Vector2i centralChunk, int lookRadius) => lookRadius == 2
        ? Vector2i.RoughDistance(chunkPosition, centralChunk) <= 2
        : Vector2i.Distance(chunkPosition, centralChunk) <= lookRadius;

    public bool IsInBounds(Vector2i chunkPosition) =>
        _coordinatesOffsetService.ApplyOffset(_mapBounds).Contains(chunkPosition);

    public bool IsChunkPresent(int posX, int posZ) => IsChunkPresent(new Vector2i(posX, posZ));

    public bool IsChunkPresent(Vector2i position) =>
        Chunks.Bounds.Contains(position) && Chunks.Get(position) is { IsReady: true };

    /// <summary>
    /// The bounds come before the map test, and callers rely on the whole answer before they call
    /// Chunks.Get with the position.
    /// </summary>
    public bool IsCorrectChunkPosition(Vector2i position, bool checkLookRadius) =>
        (!checkLookRadius || IsInLookRadius(position, CentralChunk, LookRadius))
        && Chunks.Bounds.Contains(position)
        && _mapBounds.Contains(_coordinatesOffsetService.RemoveOffset(position));

    public bool IsInDoubleLookRadius(Vector2i position)
    {
        var radius = Chunks.MaxSize;
        // The longer side of the map, laid around its middle, so that positions somewhat beyond
        // the borders pass as well.
        var mapReach = MathU.Max(_mapBounds.Max.X - _mapBounds.Min.X, _mapBounds.Max.Z - _mapBounds.Min.Z);
        return IsInLookRadius(position, CentralChunk, radius)
            && new Bounds2i(CentralChunk, radius).Contains(position)
            && new Bounds2i(_mapBounds.Min + _mapBounds.Size / 2, mapReach)
                .Contains(_coordinatesOffsetService.RemoveOffset(position));
    }

    public bool CheckIsNeighborChunksReady(Vector2i position)
    {
        foreach (var direction in Vector2i.Directions)
        {
            // A neighbour outside the disc or the map is not waited for; otherwise columns at the
            // edge could not pass.
            if (IsCorrectChunkPosition(position + direction, true) && Chunks.Get(position + direction) is not { IsReady: true })
                return false;
        }

        return true;
    }

    public List<Vector2i> GetChunksPositions()
    {
        var (centre, radius) = (CentralChunk, LookRadius);
        return Positions(Chunks.Bounds.Intersect(_coordinatesOffsetService.ApplyOffset(_mapBounds)))
            .Where(position => IsInLookRadius(position, centre, radius))
            .ToList();
    }

    /// <summary>
    /// Compares the current window with the coming one, so it has to be called before Resize. With
    /// radius 4 and the centre moving from X 0 to 1, column (-4, 0) is 4 from the old centre but 5
    /// from the new one, and is listed.
    /// </summary>
    public List<Vector2i> GetOldChunks(Bounds2i newBounds)
    {
        var (centre, radius) = (CentralChunk, LookRadius);
        var newCentre = newBounds.Min + newBounds.Size / 2;
        var newRadius = (newBounds.Max.X - newBounds.Min.X) / 2;
        var stays = newBounds.Intersect(_coordinatesOffsetService.ApplyOffset(_mapBounds));
        return Positions(Chunks.Bounds)
            .Where(position => IsInLookRadius(position, centre, radius)
                && !(stays.Contains(position) && IsInLookRadius(position, newCentre, newRadius)))
            .ToList();
    }

    public Vector2i? FindNearestNonSpawnChunkPosition(Vector3i worldPosition, Vector2i chunkPosition)
    {
        var bestDistance = float.MaxValue;
        Vector2i? nearest = null;
        foreach (var direction in Vector2i.Directions)
        {
            // Looks along straight lines only, starting one step away, so the given column itself
            // is not an answer.
            for (var i = 1; i <= 2 * Chunks.MaxSize; i++)
            {
                var position = chunkPosition + direction * i;
                var chunk = GetChunk(position);
                // Goes on instead of ending the line, because a usable column may lie behind a gap
                // or the spawn zone.
                if (chunk.IsStub || chunk.IsSpawnChunk)
                    continue;
                // The middle of the 16 blocks, at the asker's own height, so that height adds
                // nothing to the distance. From X 8 in column 0, column 1 has its middle at X 24,
                // 16 away.
                var middle = Chunk.ToWorldPosition(position, 8, worldPosition.Y, 8);
                var distance = Vector3i.ManhattanDistance(worldPosition, middle);
                if (distance >= bestDistance)
                    continue;
                bestDistance = distance;
                nearest = position;
            }
        }

        return nearest;
    }

    public Couple<Vector2, Vector2i> GetSpawnZoneCenterAndSize()
    {
        if (!Ready)
            return new Couple<Vector2, Vector2i>(Vector2.Zero, Vector2i.Zero);
        // Swapped on purpose of the search: the first spawn column found replaces both ends.
        var (min, max) = (MaxChunk, MinChunk);
        foreach (var row in Chunks.GridArray)
        {
            foreach (var chunk in row)
            {
                if (chunk is not { IsSpawnChunk: true })
                    continue;
                var position = chunk.Position;
                max = new Vector2i(Math.Max(max.X, position.X), Math.Max(max.Z, position.Z));
                min = new Vector2i(Math.Min(min.X, position.X), Math.Min(min.Z, position.Z));
            }
        }

        Log.Info(() => $"minSpawnChunk: {min}; maxSpawnChunk: {max}");
        // In columns, not blocks. A column reaches from its position to the next, hence the added
        // 1: spawn columns 2 to 4 have their centre at 3.5 and a size of 3.
        var centre = new Vector2((max.X + min.X + 1) * 0.5f, (max.Z + min.Z + 1) * 0.5f);
        return new Couple<Vector2, Vector2i>(centre, max - min + Vector2i.One);
    }

    public bool IsVisibleChunklet(IChunklet chunklet) =>
        !chunklet.IsAllBlocksEmpty && !IsSurroundedBySolidsChunklet(chunklet);

    /// <summary>
    /// Init gives this to the grid as its rule for which positions belong to the window.
    /// </summary>
    protected virtual bool IsInLookRadiusAndInMapBounds(Vector2i chunkPosition, Vector2i centralChunk, int lookRadius) =>
        IsInLookRadius(chunkPosition, centralChunk, lookRadius) && IsInBounds(chunkPosition);

    private bool IsSurroundedBySolidsChunklet(IChunklet chunklet)
    {
        if (chunklet.IsStub)
            return true;
        foreach (var direction in Vector3i.Directions)
        {
            var neighbour = chunklet.Position + direction;
            // Below the world there is nobody to look, so a missing lower neighbour doesn't make
            // the chunklet visible.
            if (neighbour.Y >= 0 && !GetChunkletData(neighbour).IsSolid)
                return false;
        }

        return true;
    }

    private static List<Vector2i> Positions(Bounds2i bounds)
    {
        var positions = new List<Vector2i>();
        bounds.GetVectorsIntoList(positions);
        return positions;
    }
}

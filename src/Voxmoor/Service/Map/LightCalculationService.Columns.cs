/*
 * Computes skylight for a whole column and starts the spread of its block light.
 * ComputeRawLightForChunk sets a rough level from the view of the sky alone. ComputeLightForChunk
 * darkens dim shaded cells, lets Smooth carry daylight in from the open ones, and then starts from
 * each glowing cell. Smooth also collects the chunklets that are reported at the end if the caller
 * wants it.
 */
using Voxmoor.Model.Map;

namespace Voxmoor.Service.Map;

// The light of a whole column, for one that comes without any.
public partial class LightCalculationService
{
    private const int MinLight = 0;
    private const int MaxSmoothLight = 14;
    private const int RawSkyLight = 7;

    public event Action<HashSet<Vector3i>>? RecalculateLightForChunklets;

    public void ComputeRawLightForChunk(IChunk chunk)
    {
        foreach (var cell in CellsOf(chunk))
            SetSkyLight(cell, CanBlockSeeTheSky(cell) ? MaxLight : RawSkyLight);
    }

    public void ComputeLightForChunk(IChunk chunk, bool setDirtyFlag)
    {
        // Comes before smoothing, which only raises open cells that are darker than its level. A
        // shaded cell at 5 drops to 0, while one at the raw 7 keeps it.
        foreach (var cell in CellsOf(chunk).Where(cell => !CanBlockSeeTheSky(cell) && map.GetBlockData(cell).SkyLight < RawSkyLight))
            SetSkyLight(cell, MinLight);
        var touched = new HashSet<Vector3i>();
        var top = chunk.HeightMap.Max(static row => row.Max());
        // Open cells above the highest entry of the height map are left out as starting points,
        // which spares most of the free air.
        foreach (var cell in CellsOf(chunk).Where(cell => cell.Y <= top && CanBlockSeeTheSky(cell)))
            Smooth(cell, MaxSmoothLight, touched);
        foreach (var cell in CellsOf(chunk).Where(cell => OwnLight(LightType.Block, cell) > MinLight))
            UpdateLight(LightType.Block, cell, 1, null);
        if (setDirtyFlag)
            RecalculateLightForChunklets?.Invoke(touched);
        chunk.AroundDependDataCalculated = true;
    }

    /// <summary>
    /// Lazy: a filter looks at a cell only when the loop gets there, and so sees light set earlier
    /// in the same loop.
    /// </summary>
    private static IEnumerable<Vector3i> CellsOf(IChunk chunk) =>
        from x in Enumerable.Range(0, Chunk.SIZE_X)
        from z in Enumerable.Range(0, Chunk.SIZE_Z)
        from y in Enumerable.Range(0, Chunk.SIZE_Y)
        select Chunk.ToWorldPosition(chunk.Position, x, y, z);

    /// <summary>Passes a level of daylight on to the shaded neighbours of a cell, and from each of them one level less.</summary>
    private void Smooth(Vector3i cell, int level, HashSet<Vector3i> touched)
    {
        // Ends the recursion: from 14, the light reaches at most 14 cells, the last with level 1.
        if (level == MinLight)
            return;
        foreach (var direction in Vector3i.Directions)
        {
            var neighbour = cell + direction;
            var data = map.GetBlockData(neighbour);
            if (data.IsStub)
                continue;
            if (data.IsPartlyTransparent)
            {
                // Takes its light from its own neighbours and doesn't pass it on.
                SetSkyLight(neighbour, PartialSkyLight(neighbour));
            }
            else if (!map.GetBlock(data.Id).IsFullyOpaque && !CanBlockSeeTheSky(neighbour) && data.SkyLight < level)
            {
                // Set before going on, so that the way back finds this cell bright enough and
                // stops.
                SetSkyLight(neighbour, level);
                Smooth(neighbour, level - StepLight, touched);
            }

            // Counts cells that aren't empty even when their light stayed the same.
            if (!data.IsEmpty)
                touched.Add(Chunklet.ToChunkletPosition(neighbour));
        }
    }

    /// <summary>A slab is as bright as the brightest open cell beside or above it.</summary>
    private int PartialSkyLight(Vector3i cell) => Vector3i.Directions
        .Where(static direction => direction != Vector3i.Down).Select(direction => map.GetBlockData(cell + direction))
        .Max(data => data.IsStub || map.GetBlock(data.Id).IsFullyOpaque ? MinLight : data.SkyLight);

    private void SetSkyLight(Vector3i cell, int level) => map.SetLightValue(LightType.Sky, cell.X, cell.Y, cell.Z, level);
}

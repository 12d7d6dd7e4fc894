using System.Collections.Concurrent;
using Voxmoor.Model.Map;
using Voxmoor.Service.ChunkContent;

namespace Voxmoor.Service.Map;

/// <summary>
/// Brings heights and light up to date after a cell has changed. Looks only at the cells as they are now, so that it doesn't
/// matter in which order changes are worked off.
/// </summary>
internal sealed class ColumnLight(IMap map, ILightCalculationService lightCalculationService)
{
    /// <summary>Two floods over the same cells at the same time would leave wrong light behind.</summary>
    private readonly Lock _gate = new();

    public event Action<Vector2i>? PrecipitationHeightChanged;

    public void Update(IChunk column, Vector3i position, ConcurrentDictionary<Vector3i, DirtyStatus> changedChunklets)
    {
        lock (_gate)
        {
            if (column.IsDisposed || map.DisableLightRecalculate)
                return;
            UpdatePrecipitation(column, position);
            var (before, after) = UpdateHeight(column, position);
            // All cells that came under the sky or lost it, and the changed one.
            var lowest = MathU.Min(position.Y, before == after ? position.Y : MathU.Min(before, after));
            var highest = MathU.Max(position.Y, before == after ? position.Y : MathU.Max(before, after) - 1);
            for (var y = highest; y >= lowest; y--)
                lightCalculationService.UpdateLight(LightType.Sky, position.X, y, position.Z, changedChunklets);
            lightCalculationService.UpdateLight(LightType.Block, position.X, position.Y, position.Z, changedChunklets);
            // The face that now lies in the sun, or no longer, may belong to the chunklet below.
            if (before != after && MathU.Min(before, after) is var low and > 0 && low % Chunklet.SizeY == 0)
            {
                changedChunklets.TryAdd(
                    Chunklet.ToChunkletPosition(position.X, low - 1, position.Z), DirtyStatus.LightDirty);
            }
        }
    }

    private (int Before, int After) UpdateHeight(IChunk column, Vector3i position)
    {
        ref var height = ref column.HeightMap[position.X & 15][position.Z & 15];
        var before = height;
        if (Find(position, before, StopsLight) is not { } after)
            return (before, before);
        height = (short)after;
        column.UpdateHasBlockOnHeightMapOnChunklets();
        return (before, after);
    }

    private void UpdatePrecipitation(IChunk column, Vector3i position)
    {
        ref var height = ref column.PrecipitationHeightMap[position.X & 15][position.Z & 15];
        if (Find(position, height, StopsRain) is not { } after)
            return;
        height = (short)after;
        PrecipitationHeightChanged?.Invoke(new Vector2i(position.X, position.Z));
    }

    /// <returns>One above the highest cell that counts, 0 without any; none when that hasn't changed.</returns>
    private int? Find(Vector3i changed, int height, Func<Vector3i, bool> counts)
    {
        if (changed.Y > 0 && counts(changed))
            return changed.Y >= height ? changed.Y + 1 : null;
        if (height != changed.Y + 1)
            return null;
        for (var y = changed.Y - 1; y > 0; y--)
        {
            if (counts(new Vector3i(changed.X, y, changed.Z)))
                return y + 1;
        }

        return 0;
    }

    private bool StopsLight(Vector3i position) =>
        ColumnHeights.StopsLight(map.GetBlockData(position), map.GetBlock(position));

    private bool StopsRain(Vector3i position) => ColumnHeights.StopsRain(map.GetBlock(position));
}

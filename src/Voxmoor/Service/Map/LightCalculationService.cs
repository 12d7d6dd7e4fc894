using System.Collections.Concurrent;
using Voxmoor.Model.Map;
using Voxmoor.Model.Map.Block;
using Voxmoor.Model.Persistence;
using Voxmoor.Tools.Light;

namespace Voxmoor.Service.Map;

/// <remarks>
/// First all cells are found whose light may have come from the changed one, and what the others leave them; then that shines in
/// again. The map gets only the outcome, so that nobody sees the darkness in between.
/// </remarks>
public sealed class LightCalculationService(IMap map) : ILightCalculationService
{
    private const int MaxLight = 15;
    private const int StepLight = 1;

    private readonly ThreadLocal<LightCalculationData> _data = new(static () => new LightCalculationData());
    private volatile bool _fancyGraphics = Prefs.FancyGraphics.Value;

    /// <summary>Each thread's own, used over and over.</summary>
    private sealed class LightCalculationData
    {
        public LightCalculationData()
        {
            // One array serves both: whatever enters the second queue has been read from the first.
            var entries = new int[LightQueueUtils.QueueSize];
            (PreQueue, PostQueue) = (new LightCalculationQueue(entries), new LightCalculationQueue(entries));
        }

        public LightCalculationQueue PreQueue { get; }
        public LightCalculationQueue PostQueue { get; }
    }

    public void SetFancyGraphics(bool fancyGraphics) => _fancyGraphics = fancyGraphics;

    public void UpdateLight(LightType lightType, int x, int y, int z, ConcurrentDictionary<Vector3i, DirtyStatus> changedChunklets)
    {
        var (dimmed, shining) = (_data.Value!.PreQueue, _data.Value.PostQueue);
        dimmed.Init(x, y, z);
        shining.Init(x, y, z);
        dimmed.Add(x, y, z, map.GetSavedLight(lightType, x, y, z));
        while (dimmed.Next())
        {
            var cell = CellOf(dimmed);
            shining.Add(cell.X, cell.Y, cell.Z, Dim(lightType, cell, dimmed));
        }

        while (shining.Next())
            Shine(lightType, CellOf(shining), shining.GetLight(), shining, changedChunklets);
    }

    /// <summary>Darker neighbours may have their light from this cell.</summary>
    /// <returns>The light that is left without them.</returns>
    private int Dim(LightType lightType, Vector3i cell, LightCalculationQueue dimmed)
    {
        var (before, left, opacity) = (dimmed.GetLight(), OwnLight(lightType, cell), Opacity(map.GetBlockData(cell)));
        foreach (var direction in Vector3i.Directions)
        {
            var neighbour = cell + direction;
            var data = map.GetBlockData(neighbour);
            var light = LightOf(lightType, data);
            // Nobody knows what shines beyond the loaded land.
            if (light == 0 || data.IsStub || dimmed.Contains(neighbour.X, neighbour.Y, neighbour.Z))
                continue;
            if (light < before)
                dimmed.Add(neighbour.X, neighbour.Y, neighbour.Z, light);
            else if (!map.GetBlock(data.Id).IsGreedyForLight)
                left = MathU.Max(left, light - opacity);
        }

        return left;
    }

    /// <summary>Gives a cell its new light, and what is left of it to the neighbours that have less.</summary>
    private void Shine(
        LightType lightType, Vector3i cell, int light, LightCalculationQueue shining, ConcurrentDictionary<Vector3i, DirtyStatus> changedChunklets)
    {
        var data = map.GetBlockData(cell);
        if (LightOf(lightType, data) != light)
        {
            map.SetLightValue(lightType, cell.X, cell.Y, cell.Z, light);
            Mark(changedChunklets, cell, Vector3i.Directions);
            if (_fancyGraphics)
                Mark(changedChunklets, cell, Vector3i.DiagonalDirections);
        }

        if (light <= StepLight || map.GetBlock(data.Id).IsGreedyForLight)
            return;
        foreach (var direction in Vector3i.Directions)
        {
            var neighbour = cell + direction;
            data = map.GetBlockData(neighbour);
            // The map still has the old light of cells that the queue has dimmed.
            var before = shining.Contains(neighbour.X, neighbour.Y, neighbour.Z) ? 0 : LightOf(lightType, data);
            if (before < light - StepLight && light - Opacity(data) is var passed && passed > before)
                shining.Add(neighbour.X, neighbour.Y, neighbour.Z, passed);
        }
    }

    private static Vector3i CellOf(LightCalculationQueue queue) => new(queue.GetX(), queue.GetY(), queue.GetZ());

    private static int LightOf(LightType lightType, BlockData data) => lightType == LightType.Block ? data.BlockLight : data.SkyLight;

    /// <summary>What a cell has without its neighbours.</summary>
    private int OwnLight(LightType lightType, Vector3i cell) => lightType == LightType.Block
        ? map.GetBlockGlowValue(cell.X, cell.Y, cell.Z)
        : map.CanBlockSeeTheSky(cell) ? MaxLight : 0;

    /// <summary>Where nothing is loaded, light ends.</summary>
    private int Opacity(BlockData data)
    {
        if (data.IsStub)
            return MaxLight;
        var block = map.GetBlock(data.Id);
        return block.IsGreedyForLight ? StepLight : MathU.Max(StepLight, block.LightOpacity);
    }

    private static void Mark(ConcurrentDictionary<Vector3i, DirtyStatus> changedChunklets, Vector3i cell, Vector3i[] directions)
    {
        var own = Chunklet.ToChunkletPosition(cell);
        changedChunklets.TryAdd(own, DirtyStatus.LightDirty);
        foreach (var direction in directions)
        {
            if (Chunklet.ToChunkletPosition(cell + direction) is var other && other != own)
                changedChunklets.TryAdd(other, DirtyStatus.LightDirty);
        }
    }
}

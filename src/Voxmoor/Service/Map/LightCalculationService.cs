using System.Collections.Concurrent;
using Voxmoor.Model.Map;
using Voxmoor.Model.Persistence;

namespace Voxmoor.Service.Map;

/// <remarks>
/// All light that may have come from the changed cells is taken away first; then what is left around shines in again. Both
/// happen on a sheet beside the map, so that nobody sees the darkness in between. Light loses at least one level with each
/// step, so nothing beyond 15 steps is touched.
/// </remarks>
public class LightCalculationService(IMap map) : ILightCalculationService
{
    private const int MaxLight = 15;
    private const int StepLight = 1;

    private readonly ThreadLocal<Sheet> _sheet = new(() => new Sheet());
    private volatile bool _fancyGraphics = Prefs.FancyGraphics.Value;

    /// <summary>Each thread's own, used over and over.</summary>
    private sealed class Sheet
    {
        public readonly Dictionary<Vector3i, int> Light = [];
        public readonly Queue<(Vector3i Cell, int Light)> Dimmed = new();
        public readonly Queue<Vector3i> Shining = new();
    }

    public void SetFancyGraphics(bool fancyGraphics) => _fancyGraphics = fancyGraphics;

    public void UpdateLight(
        LightType lightType, Vector3i lowest, int height, ConcurrentDictionary<Vector3i, DirtyStatus>? changedChunklets)
    {
        var sheet = _sheet.Value!;
        for (var y = 0; y < height; y++)
            Dim(lightType, sheet, lowest + new Vector3i(0, y, 0));
        while (sheet.Dimmed.TryDequeue(out var dimmed))
            foreach (var direction in Vector3i.Directions)
            {
                var neighbour = dimmed.Cell + direction;
                var light = Read(lightType, sheet, neighbour);
                // Nobody knows what shines beyond the loaded land.
                if (light == 0 || map.GetBlockData(neighbour).IsStub)
                    continue;
                // Brighter than what was passed on: it has another source.
                if (light < dimmed.Light)
                    Dim(lightType, sheet, neighbour);
                else
                    sheet.Shining.Enqueue(neighbour);
            }

        Shine(lightType, sheet);
        Store(lightType, sheet, changedChunklets);
    }

    private void Dim(LightType lightType, Sheet sheet, Vector3i cell)
    {
        var before = Read(lightType, sheet, cell);
        var own = OwnLight(lightType, cell);
        sheet.Light[cell] = own;
        sheet.Dimmed.Enqueue((cell, before));
        if (own > 0)
            sheet.Shining.Enqueue(cell);
    }

    private void Shine(LightType lightType, Sheet sheet)
    {
        while (sheet.Shining.TryDequeue(out var cell))
        {
            if (map.GetBlock(cell).IsGreedyForLight)
                continue;
            var light = Read(lightType, sheet, cell);
            foreach (var direction in Vector3i.Directions)
            {
                var neighbour = cell + direction;
                var passed = light - Opacity(neighbour);
                if (passed <= Read(lightType, sheet, neighbour))
                    continue;
                sheet.Light[neighbour] = passed;
                sheet.Shining.Enqueue(neighbour);
            }
        }
    }

    private void Store(LightType lightType, Sheet sheet, ConcurrentDictionary<Vector3i, DirtyStatus>? changedChunklets)
    {
        foreach (var (cell, light) in sheet.Light)
        {
            if (map.GetSavedLight(lightType, cell.X, cell.Y, cell.Z) == light)
                continue;
            map.SetLightValue(lightType, cell.X, cell.Y, cell.Z, light);
            if (changedChunklets == null)
                continue;
            Mark(changedChunklets, cell, Vector3i.Directions);
            if (_fancyGraphics)
                Mark(changedChunklets, cell, Vector3i.DiagonalDirections);
        }

        sheet.Light.Clear();
    }

    private int Read(LightType lightType, Sheet sheet, Vector3i cell) =>
        sheet.Light.TryGetValue(cell, out var light) ? light : map.GetSavedLight(lightType, cell.X, cell.Y, cell.Z);

    /// <summary>What a cell has without its neighbours.</summary>
    private int OwnLight(LightType lightType, Vector3i cell) => lightType == LightType.Block
        ? map.GetBlockGlowValue(cell.X, cell.Y, cell.Z)
        : map.CanBlockSeeTheSky(cell) ? MaxLight : 0;

    /// <summary>Where nothing is loaded, light ends.</summary>
    private int Opacity(Vector3i cell)
    {
        var block = map.GetBlock(cell);
        return block.IsStub ? MaxLight : block.IsGreedyForLight ? StepLight : MathU.Max(StepLight, block.LightOpacity);
    }

    private static void Mark(
        ConcurrentDictionary<Vector3i, DirtyStatus> changedChunklets, Vector3i cell, Vector3i[] directions)
    {
        foreach (var direction in directions)
            changedChunklets.TryAdd(Chunklet.ToChunkletPosition(cell + direction), DirtyStatus.LightDirty);
    }
}

using System.Collections.Concurrent;

namespace Voxmoor.Service.Map;

/// <summary>Brings the light up to date around changed cells. Several threads may ask, one at a time.</summary>
public interface ILightCalculationService
{
    /// <param name="lowest">Of the changed cells.</param>
    /// <param name="height">How many lie above each other.</param>
    /// <param name="changedChunklets">Gets the chunklets that look different now.</param>
    void UpdateLight(
        LightType lightType, Vector3i lowest, int height, ConcurrentDictionary<Vector3i, DirtyStatus>? changedChunklets);

    /// <summary>Soft light also looks at cells around corners.</summary>
    void SetFancyGraphics(bool fancyGraphics);
}

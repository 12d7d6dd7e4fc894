using System.Collections.Concurrent;

namespace Voxmoor.Service.Map;

/// <summary>Brings the light up to date around a changed cell. Several threads may ask, one at a time.</summary>
public interface ILightCalculationService
{
    /// <param name="changedChunklets">Gets the chunklets that look different now.</param>
    void UpdateLight(LightType lightType, int x, int y, int z, ConcurrentDictionary<Vector3i, DirtyStatus> changedChunklets);

    /// <summary>Soft light also looks at cells around corners.</summary>
    void SetFancyGraphics(bool fancyGraphics);
}

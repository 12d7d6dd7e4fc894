using System.Collections.Concurrent;
using Voxmoor.Model.Map;

namespace Voxmoor.Service.Map;

/// <summary>Brings the light up to date around changed cells. Several threads may ask, one at a time.</summary>
public interface ILightCalculationService
{
    /// <summary>With the chunklets that <see cref="ComputeLightForChunk"/> has touched.</summary>
    event Action<HashSet<Vector3i>>? RecalculateLightForChunklets;

    /// <param name="lowest">Of the changed cells.</param>
    /// <param name="height">How many lie above each other.</param>
    /// <param name="changedChunklets">Gets the chunklets that look different now.</param>
    void UpdateLight(
        LightType lightType, Vector3i lowest, int height, ConcurrentDictionary<Vector3i, DirtyStatus>? changedChunklets);

    /// <summary>A first guess for a whole column: full daylight under the sky, and dusk everywhere else.</summary>
    void ComputeRawLightForChunk(IChunk chunk);

    /// <summary>Lets the daylight of a whole column into its shade, and lights its lamps.</summary>
    void ComputeLightForChunk(IChunk chunk, bool setDirtyFlag);

    bool CanBlockSeeTheSky(Vector3i pos);

    /// <summary>Soft light also looks at cells around corners.</summary>
    void SetFancyGraphics(bool fancyGraphics);
}

using Voxmoor.View.Map;

namespace Voxmoor.Service.NativeAds;

/// <summary>The boards with advertisements in the world.</summary>
public partial interface INativeAdsService
{
    /// <summary>Puts up a board, unless there is one at that cell.</summary>
    void Create(Vector3i worldPosition, int yaw, NativeAdsPlacement placement);

    void Put(Vector3i worldPosition);
}

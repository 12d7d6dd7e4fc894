using Voxmoor.View.Map;

namespace Voxmoor.Service.NativeAds;

/// <summary>The boards with advertisements in the world.</summary>
public interface INativeAdsService
{
    /// <summary>Where boards stand.</summary>
    ICollection<Vector3i> Positions { get; }

    /// <summary>Begins a map.</summary>
    void Init();

    /// <summary>Puts up a board, unless there is one at that cell.</summary>
    void Create(Vector3i worldPosition, int yaw, NativeAdsPlacement placement);

    void Put(Vector3i worldPosition);

    void PutAllAndStopService();
}

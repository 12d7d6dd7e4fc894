using Voxmoor.View.Map;

namespace Voxmoor.Service.NativeAds;

/// <summary>Nobody supplies this program with advertisements, so no posters hang in the world.</summary>
public sealed class NoNativeAds : INativeAdsService
{
    public ICollection<Vector3i> Positions => [];

    public void Init()
    {
    }

    public void PutAllAndStopService()
    {
    }

    public void Create(Vector3i worldPosition, int yaw, NativeAdsPlacement placement)
    {
    }

    public void Put(Vector3i worldPosition)
    {
    }
}

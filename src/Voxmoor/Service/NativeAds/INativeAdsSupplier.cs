using GameEngine.Graphics;
using Voxmoor.View.Map;

namespace Voxmoor.Service.NativeAds;

/// <summary>The software that fills the boards in the world with advertisements.</summary>
public interface INativeAdsSupplier
{
    /// <summary>The camera by which the supplier judges what the player sees.</summary>
    Camera? Camera { set; }

    /// <summary>Declares that the player has agreed to the processing of his data. It comes before <see cref="Initialize"/>.</summary>
    void GrantConsent();

    void Initialize(NativeAdsSettings settings);

    /// <summary>Shows advertisements on the plane for as long as it is active, or reports its channel empty.</summary>
    void Serve(AdPlane plane);

    void Shutdown();
}

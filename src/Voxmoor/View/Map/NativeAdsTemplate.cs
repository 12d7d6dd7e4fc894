/*
 * Holds the scene references NativeAdsSceneObject works on: one root per placement, of which it
 * activates one, and the faces it has filled.
 */
using GameEngine.Scene;

namespace Voxmoor.View.Map;

public sealed class NativeAdsTemplate : Component
{
    public SceneObject AdsAboveTrader { get; set; } = null!;
    public SceneObject AdsAbovePrivateChest { get; set; } = null!;
    public SceneObject AdsAbovePortal { get; set; } = null!;

    /// <summary>The faces of all three boards.</summary>
    public List<AdPlane> Planes { get; } = [];
}

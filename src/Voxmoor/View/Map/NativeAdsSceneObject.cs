/*
 * Shows an advertising board at a place in the world. Init enables the object, switches on the one
 * board of the template that fits the placement, and hands that board's active faces to the
 * supplier. Going back to the pool only disables the object.
 */
using Testables.Impl;
using Voxmoor.Service.NativeAds;
using Voxmoor.View.Game.Shared;

namespace Voxmoor.View.Map;

public sealed class NativeAdsSceneObject : RuntimeInstantiatedItem, INativeAdsSceneObject
{
    private readonly NativeAdsTemplate _template;
    private readonly INativeAdsSupplier _supplier;

    public NativeAdsSceneObject(NativeAdsTemplate template, INativeAdsSupplier supplier) : base(EngineSceneObject.Of(template.SceneObject))
    {
        _template = template;
        _supplier = supplier;
        // Subscribed once per object and not in Init, so that reuse from the pool adds no second
        // handler.
        foreach (var plane in _template.Planes)
            plane.ChannelEmpty += () => plane.Renderer.Enabled = plane.Caption.Enabled = false;
    }

    public void Init(Vector3 position, float yaw, NativeAdsPlacement placement)
    {
        Enabled = true;
        _template.Transform.LocalRotation = Rotations.FromEuler(0, yaw, 0);
        _template.AdsAboveTrader.SetActive(placement == NativeAdsPlacement.Trader);
        _template.AdsAbovePrivateChest.SetActive(placement == NativeAdsPlacement.PrivateChest);
        _template.AdsAbovePortal.SetActive(placement == NativeAdsPlacement.Portal);
        _template.Transform.Position = position;
        // The filter sees the right faces only after the object is enabled and the boards are
        // switched above.
        foreach (var plane in _template.Planes.Where(static plane => plane.IsActiveAndEnabled))
            _supplier.Serve(plane);
    }

    // Enabled by its initialization.
    public override void OnGetFromPool()
    {
    }

    public override void OnPutToPool() => Enabled = false;
}

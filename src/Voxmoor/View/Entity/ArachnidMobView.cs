using Testables;
using Testables.Impl;
using Voxmoor.Model.Entity;
using Voxmoor.View.Entity.Interpolation;
using Voxmoor.View.Materials;

namespace Voxmoor.View.Entity;

/// <remarks>Its eyes glow, even when the rest of it is invisible.</remarks>
public abstract class ArachnidMobView : NonArmedMobEntityView
{
    private bool _isEnabledRenderer = true;

    protected ArachnidMobView(
        TestableSceneObject obj, IMobEntity mob, IEngineEventService eventService, IMaterialResources materialResources,
        IEntityMovementInterpolator movementInterpolator) : base(obj, mob, eventService, materialResources, movementInterpolator) =>
        MaterialFeature |= MaterialFeature.AlphaTint | MaterialFeature.IgnoreTextureAlpha;

    protected override EntityMaterialType DefaultEntityMaterial =>
        _isEnabledRenderer ? base.DefaultEntityMaterial : EntityMaterialType.Transparent;

    public override void SetLight(Color color) => base.SetLight(_isEnabledRenderer ? color : Color.White);

    protected override void EnableRenderer(bool state)
    {
        _isEnabledRenderer = state;
        var feature = MaterialFeature;
        feature.SetMask(MaterialFeature.IgnoreTextureAlpha, state);
        MaterialFeature = feature;
        SetBodyMaterial(GetEntityMaterial(DefaultEntityMaterial));
        Renderer.CastsShadows = state;
    }
}

/*
 * Gives this family of mobs the AlphaTint material feature and a transparent material for
 * invisibility.
 */
using Testables;
using Testables.Impl;
using Voxmoor.Model.Entity;
using Voxmoor.View.Entity.Interpolation;
using Voxmoor.View.Materials;

namespace Voxmoor.View.Entity;

/// <remarks>Its eyes glow, even when the rest of it is invisible.</remarks>
public abstract class ArachnidMobView : NonArmedMobEntityView
{
    /// <summary>
    /// The base constructor runs first, and the flag is then added with OR so that features set
    /// there are kept.
    /// </summary>
    protected ArachnidMobView(
        TestableSceneObject obj, IMobEntity mob, IEngineEventService eventService, IMaterialResources materialResources,
        IEntityMovementInterpolator movementInterpolator) : base(obj, mob, eventService, materialResources, movementInterpolator) =>
        MaterialFeature |= MaterialFeature.AlphaTint;

    protected override EntityMaterialType? InvisibilityMaterial => EntityMaterialType.Transparent;
}

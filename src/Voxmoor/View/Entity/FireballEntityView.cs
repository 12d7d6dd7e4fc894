/*
 * Shows a thrown fireball with the look that its scene object brings along. Movement and lifetime
 * come from the base class, while the steps that would set light, material and texture are
 * overridden with empty bodies.
 */
using Testables;
using Testables.Impl;
using Testables.Module;
using Voxmoor.Model.Entity;
using Voxmoor.Service.EntityViewManager;
using Voxmoor.View.Entity.Interpolation;
using Voxmoor.View.Materials;

namespace Voxmoor.View.Entity;

/// <remarks>Shines by itself.</remarks>
public sealed class FireballEntityView(
    [Resource("Entity/Fireball", ScenePath = MapEntityViewManager.ThrowableItemsHolderName)] TestableSceneObject obj, IFireballEntity model,
    IEngineEventService eventService, IEntityMovementInterpolator movementInterpolator, IMaterialResources materialResources)
    : ThrowableEntityView(obj, model, eventService, movementInterpolator, materialResources), IFireballEntityView
{
    protected override string TextureName => "Fireball";

    /// <summary>
    /// Ignores the colour, so the surroundings can't darken the ball.
    /// </summary>
    public override void SetLight(Color color)
    {
    }

    protected override void SetMaterial()
    {
    }

    protected override void SetTexture()
    {
    }
}

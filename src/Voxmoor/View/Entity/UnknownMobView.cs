/*
 * Shows a mob under a white label that holds the update message in place of a name of its own.
 * Behavior comes from the base class; only label, texture and one material feature are set here.
 */
using Testables;
using Testables.Impl;
using Testables.Module;
using Voxmoor.Model.Entity;
using Voxmoor.Service.EntityViewManager;
using Voxmoor.View.Entity.Interpolation;
using Voxmoor.View.Materials;

namespace Voxmoor.View.Entity;

/// <remarks>Its name asks the player to update the game.</remarks>
public sealed class UnknownMobView : NonArmedMobEntityView, IUnknownMobView
{
    /// <summary>
    /// Adds AlphaTint to the features the base constructor has left, without replacing them.
    /// </summary>
    public UnknownMobView(
        [Resource("Entity/UnknownMob", ScenePath = MapEntityViewManager.MobsHolderName)] TestableSceneObject obj, IUnknownMob mob,
        IEngineEventService eventService,
        IMaterialResources materialResources, IEntityMovementInterpolator movementInterpolator)
        : base(obj, mob, eventService, materialResources, movementInterpolator) =>
        MaterialFeature |= MaterialFeature.AlphaTint;

    public override bool NickCanBeShown => true;
    /// <summary>
    /// Looked up at each read, so it follows the text LangResources holds at that time.
    /// </summary>
    public override string Name => LangResources.Messages.UpdateGame;
    protected override string TextureName => "UnknownMob";

    public override Color GetNameColor(long ticksNow) => Color.White;
}

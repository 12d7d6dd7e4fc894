/*
 * Shows a bat that is either asleep or awake, as the animation in the server's updates tells.
 * UpdateEntityInfo turns that animation into a flag, and SleepAnimation compares it with the
 * animator's present state to find the moment of waking.
 */
using Testables;
using Testables.Impl;
using Testables.Module;
using Voxmoor.Enums.Audio;
using Voxmoor.Model.Entity;
using Voxmoor.Protocol;
using Voxmoor.Service.EntityViewManager;
using Voxmoor.View.Entity.Interpolation;
using Voxmoor.View.Materials;
using AnimatorParams = Voxmoor.Model.Common.AnimatorParams;

namespace Voxmoor.View.Entity;

/// <remarks>Sleeps hanging.</remarks>
public sealed class BatMobView(
    [Resource("Entity/Bat", ScenePath = MapEntityViewManager.MobsHolderName)] TestableSceneObject obj, IBatMob mob,
    IEngineEventService eventService, IMaterialResources materialResources, IEntityMovementInterpolator movementInterpolator)
    : NonArmedMobEntityView(obj, mob, eventService, materialResources, movementInterpolator), IBatMobView
{
    protected override string TextureName => "Bat";

    public override void UpdateEntityInfo(pMapEntity mapEntity)
    {
        base.UpdateEntityInfo(mapEntity);
        // An update that carries no animation leaves the bat as it is.
        if (mapEntity.HasMobAnimation)
            SleepAnimation(mapEntity.MobAnimation == pMobAnimation.Sleeping);
    }

    private void SleepAnimation(bool state)
    {
        // The old state has to be read before it is overwritten below. Asleep and then not
        // sleeping plays the sound once; a further update that is not sleeping finds the flag
        // already off and stays silent.
        if (IsAnimationEnabled(AnimatorParams.IsSleeping) && !state)
            PlaySound(MobSpecificAudioType.BatTakesOff);
        SetAnimationEnabled(AnimatorParams.IsSleeping, state);
    }
}

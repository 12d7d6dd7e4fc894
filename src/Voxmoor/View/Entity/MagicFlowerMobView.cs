/*
 * Shows the magic flower and turns its healing on and off as the server's record says.
 * UpdateEntityInfo switches the animator flag and the effect object together, so that they agree.
 * Death and the return to the pool hide the effect as well.
 */
using GameEngine.Scene;
using Testables;
using Testables.Impl;
using Testables.Module;
using Voxmoor.Model.Entity;
using Voxmoor.Protocol;
using Voxmoor.Service.EntityViewManager;
using Voxmoor.View.Entity.Interpolation;
using Voxmoor.View.Materials;
using AnimatorParams = Voxmoor.Model.Common.AnimatorParams;

namespace Voxmoor.View.Entity;

/// <remarks>Heals the queen of the bees.</remarks>
public sealed class MagicFlowerMobView(
    [Resource("Entity/MagicFlower", ScenePath = MapEntityViewManager.MobsHolderName)] TestableSceneObject obj, IMagicFlowerMob mob,
    IEngineEventService eventService, IMaterialResources materialResources, IEntityMovementInterpolator movementInterpolator)
    : NonArmedMobEntityView(obj, mob, eventService, materialResources, movementInterpolator)
{
    [Specify("Model/root/Stem1/Stem2/Stem3/Stem4/MagicFlowerHeal")] private readonly SceneObject _healFX = null!;

    protected override string TextureName => "MagicFlower";

    public override void UpdateEntityInfo(pMapEntity mapEntity)
    {
        base.UpdateEntityInfo(mapEntity);
        // Only these two values speak about healing; with another animation the flower goes on as
        // it was.
        if (mapEntity.MobAnimation is not (pMobAnimation.NoAnimation or pMobAnimation.CastSpell1))
            return;
        var heals = mapEntity.MobAnimation == pMobAnimation.CastSpell1;
        SetAnimationEnabled(AnimatorParams.IsHealing, heals);
        _healFX.SetActive(heals);
    }

    public override void VisualizeDamage(Color light)
    {
        PlayState(AnimatorParams.TookDamage);
        base.VisualizeDamage(light);
    }

    public override void OnPutToPool()
    {
        // The view is used again, and the next flower must not appear healing.
        _healFX.SetActive(false);
        base.OnPutToPool();
    }

    protected override void PlayDieAnimation()
    {
        // The effect is an object of its own and is hidden before the death animation starts.
        _healFX.SetActive(false);
        base.PlayDieAnimation();
    }
}

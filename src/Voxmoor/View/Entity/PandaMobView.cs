/*
 * Translates the animation value in server messages into the panda's animator flags and sounds, on
 * top of a mob that can hold an item. UpdateEntityInfo does the work; the attack and eat hooks of
 * the base are overridden to play nothing.
 */
using GameEngine.Scene;
using Testables;
using Testables.Impl;
using Testables.Module;
using Voxmoor.Enums.Audio;
using Voxmoor.Model.Entity;
using Voxmoor.Model.Map.Item;
using Voxmoor.Protocol;
using Voxmoor.Service.EntityViewManager;
using Voxmoor.View.Entity.Interpolation;
using Voxmoor.View.Materials;
using AnimatorParams = Voxmoor.Model.Common.AnimatorParams;

namespace Voxmoor.View.Entity;

/// <remarks>Sits, sleeps, rolls about and eats.</remarks>
public class PandaMobView(
    [Resource("Entity/Panda", ScenePath = MapEntityViewManager.MobsHolderName)] TestableSceneObject obj, IPandaMob mob,
    IEngineEventService eventService, IMaterialResources materialResources, IEntityMovementInterpolator movementInterpolator,
    IToolMeshFactory toolMeshFactory, IItemSet itemSet)
    : ItemHolderMobEntityView(obj, mob, eventService, materialResources, movementInterpolator, toolMeshFactory, itemSet), IPandaMobView
{
    protected override string TextureName => "Panda";
    protected override int MaxSkinIndex => 6;

    [Specify("Model/PandaRoot/bodyCtrl/body/pawFRT/pawFRC/pawFRB/footFRE/footFRS/foodPoint/ItemContainer")]
    protected override SceneObject ToolSceneObject { get; set; } = null!;

    public override void UpdateEntityInfo(pMapEntity mapEntity)
    {
        base.UpdateEntityInfo(mapEntity);
        // A message without an animation must not reset the current pose.
        if (!mapEntity.HasMobAnimation)
            return;
        var animation = mapEntity.MobAnimation;
        // All four flags are written each time, so at most one is on afterwards and the previous
        // pose ends by itself. Whimper uses the sitting pose and differs by its sound; Sneeze
        // clears all four flags and only makes a sound.
        SetAnimationEnabled(AnimatorParams.IsEating, animation is pMobAnimation.Eating or pMobAnimation.Eating2);
        SetAnimationEnabled(AnimatorParams.IsSitting, animation is pMobAnimation.Sitting or pMobAnimation.Whimper);
        SetAnimationEnabled(AnimatorParams.IsSleeping, animation == pMobAnimation.Sleeping);
        SetAnimationEnabled(AnimatorParams.IsRolling, animation == pMobAnimation.Rolling);
        if (animation is pMobAnimation.Eating or pMobAnimation.Eating2)
            PlaySound(MobSpecificAudioType.PandaEat);
        else if (animation == pMobAnimation.Whimper)
            PlaySound(MobSpecificAudioType.PandaWhimper);
        else if (animation == pMobAnimation.Sneeze)
            PlaySound(MobSpecificAudioType.PandaSneeze);
    }

    public override void AttackAnimation()
    {
    }

    /// <summary>
    /// Plays nothing and returns false; eating shows through the IsEating flag instead.
    /// </summary>
    protected override bool EatAnimation() => false;
}

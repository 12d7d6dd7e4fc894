/*
 * Gives an item-holding mob the fox's sounds and its sitting and sleeping poses. Initialize
 * subscribes to the FoxSleep animation event, UpdateEntityInfo turns server messages into animator
 * flags, and the event handler reads the sleeping flag back before it plays a sound. OnPutToPool
 * ends the subscription, so a pooled view does not react to the event.
 */
using GameEngine.Scene;
using Testables;
using Testables.Impl;
using Testables.Module;
using Voxmoor.Enums.Audio;
using Voxmoor.Model.Entity;
using Voxmoor.Model.Map.Item;
using Voxmoor.Protocol;
using Voxmoor.Service.Audio;
using Voxmoor.Service.EntityViewManager;
using Voxmoor.View.Entity.Interpolation;
using Voxmoor.View.Materials;
using AnimatorParams = Voxmoor.Model.Common.AnimatorParams;

namespace Voxmoor.View.Entity.Mobs;

public class FoxMobView(
    [Resource("Entity/Fox", ScenePath = MapEntityViewManager.MobsHolderName)] TestableSceneObject obj, IFoxMob mob,
    IEngineEventService eventService, IMaterialResources materialResources, IEntityMovementInterpolator movementInterpolator,
    IToolMeshFactory toolMeshFactory, IItemSet itemSet)
    : ItemHolderMobEntityView(obj, mob, eventService, materialResources, movementInterpolator, toolMeshFactory, itemSet), IFoxMobView
{
    private const float ChanceToPlayAudio = 0.25f;

    protected override string TextureName => "Fox";
    protected override int MaxSkinIndex => 1;

    [Specify("Model/foxRoot/bodyCtrl/body/head/foodPivot/ItemContainer/Item")]
    protected override SceneObject ToolSceneObject { get; set; } = null!;

    public override void Initialize(pMapEntity mapEntity, int movesIntervalMs, ISoundPlayer soundPlayer)
    {
        base.Initialize(mapEntity, movesIntervalMs, soundPlayer);
        // Removing a handler that is not there does nothing, so this keeps a single subscription
        // even if Initialize runs twice without a return to the pool.
        AnimationEventHandler.FoxSleep -= AnimationEventHandlerOnFoxSleep;
        AnimationEventHandler.FoxSleep += AnimationEventHandlerOnFoxSleep;
    }

    public override void UpdateEntityInfo(pMapEntity mapEntity)
    {
        base.UpdateEntityInfo(mapEntity);
        if (mapEntity is { HasIsInLove: true, IsInLove: true })
            PlaySound(MobSpecificAudioType.FoxEats);
        // Other animations leave both flags as they are. NoAnimation passes and clears both;
        // Sitting sets the first and clears the second.
        if (mapEntity.MobAnimation is not (pMobAnimation.NoAnimation or pMobAnimation.Sitting or pMobAnimation.Sleeping))
            return;
        SetAnimationEnabled(AnimatorParams.IsSitting, mapEntity.MobAnimation == pMobAnimation.Sitting);
        SetAnimationEnabled(AnimatorParams.IsSleeping, mapEntity.MobAnimation == pMobAnimation.Sleeping);
    }

    public override void OnPutToPool()
    {
        AnimationEventHandler.FoxSleep -= AnimationEventHandlerOnFoxSleep;
        base.OnPutToPool();
    }

    protected override void PlayDropItemSound() => PlaySound(MobSpecificAudioType.FoxSpits);

    private void AnimationEventHandlerOnFoxSleep()
    {
        // NextSingle gives values from 0 up to but not including 1, so about one event in four is
        // heard while the fox sleeps.
        if (IsAnimationEnabled(AnimatorParams.IsSleeping) && Random.Shared.NextSingle() < ChanceToPlayAudio)
            PlaySound(MobSpecificAudioType.FoxSleep);
    }
}

/*
 * Gives a tamable mob its coat, name and sitting pose from the packets it receives. Initialize
 * works out which coat the mob will wear once tamed, and UpdateEntityInfo puts it on when an owner
 * is named while the model counts as tamed. OnPutToPool makes the model wild and nameless again,
 * so a reused view does not start with the last mob's state.
 */
using Testables;
using Testables.Impl;
using Voxmoor.Model.Entity;
using Voxmoor.Protocol;
using Voxmoor.Service.Audio;
using Voxmoor.View.Entity.Interpolation;
using Voxmoor.View.Materials;
using AnimatorParams = Voxmoor.Model.Common.AnimatorParams;

namespace Voxmoor.View.Entity;

/// <remarks>Belongs to somebody once it is tamed, and shows another coat then.</remarks>
public abstract class TamableMobEntityView(
    TestableSceneObject obj, ITamableMobEntity modelEntity, IEngineEventService eventService, IMaterialResources materialResources,
    IEntityMovementInterpolator movementInterpolator)
    : BreedableMobEntityView(obj, modelEntity, eventService, materialResources, movementInterpolator), ITamableMobEntityView
{
    private int _tamedSkinIndex;

    public override bool NickCanBeShown => base.NickCanBeShown || !string.IsNullOrEmpty(modelEntity.NameTag);

    /// <summary>How many coats the tamed have; the wild have the first.</summary>
    protected abstract int TamedSkinAmount { get; }

    protected override int MaxSkinIndex => TamedSkinAmount + 1;

    protected bool IsTamed => modelEntity.TamingState != TamingState.Wild;

    public override Color GetNameColor(long ticksNow) => IsTamed ? Color.White : base.GetNameColor(ticksNow);

    public override void Initialize(pMapEntity mapEntity, int movesIntervalMs, ISoundPlayer soundPlayer)
    {
        // A negative color becomes 0, and the mask keeps the low four bits, so 18 gives 2 and the
        // result is 0 to 15.
        var color = Math.Max(0, mapEntity.Color) & 15;
        // Adding 1 steps over the wild coat at index 0. With 4 tamed coats, color 6 gives 6 % 4 +
        // 1 = 3. An amount of 0 skips the remainder, which would divide by zero.
        _tamedSkinIndex = (TamedSkinAmount == 0 ? color : color % TamedSkinAmount) + 1;
        base.Initialize(mapEntity, movesIntervalMs, soundPlayer);
    }

    public override void UpdateEntityInfo(pMapEntity mapEntity)
    {
        base.UpdateEntityInfo(mapEntity);
        if (mapEntity.HasName)
            modelEntity.NameTag = mapEntity.Name;
        if (mapEntity.HasShouldFollow)
            modelEntity.FollowOwner = mapEntity.ShouldFollow;
        // Other animations leave the sitting flag as it was.
        if (mapEntity.MobAnimation is pMobAnimation.NoAnimation or pMobAnimation.Sitting)
            SetAnimationEnabled(AnimatorParams.IsSitting, mapEntity.MobAnimation == pMobAnimation.Sitting);
        if (mapEntity.HasOwnerId && IsTamed && SkinIndex != _tamedSkinIndex)
            SetSkin(_tamedSkinIndex);
    }

    public override void OnPutToPool()
    {
        base.OnPutToPool();
        (modelEntity.FollowOwner, modelEntity.TamingState, modelEntity.NameTag) = (false, TamingState.Wild, null);
    }

    protected override int GetInitialSkinIndex() => 0;
}

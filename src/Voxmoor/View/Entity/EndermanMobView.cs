/*
 * Adds to the armed mob view what is particular to the enderman: constant magic particles, a
 * portal sound on instant moves, a stare sound when it has a target, and separate animations while
 * it holds something. The overrides lean on the base class for the actual work and differ in
 * whether their own step comes before or after it. HoldsSomething links the inventory to both the
 * carrying pose and the choice of attack.
 */
using GameEngine.Animation;
using GameEngine.Graphics;
using Testables;
using Testables.Impl;
using Testables.Module;
using Voxmoor.Enums.Audio;
using Voxmoor.Model.Entity;
using Voxmoor.Model.Map.Item;
using Voxmoor.Model.Network.Multiplayer;
using Voxmoor.Protocol;
using Voxmoor.Service.Audio;
using Voxmoor.Service.EntityViewManager;
using Voxmoor.View.Entity.Interpolation;
using Voxmoor.View.Materials;
using AnimatorParams = Voxmoor.Model.Common.AnimatorParams;

namespace Voxmoor.View.Entity;

/// <remarks>Carries blocks about, and teleports.</remarks>
public sealed class EndermanMobView : ArmedMobEntityView, IEndermanMobView
{
    private const string Item =
        "Model/root/hipsControl/hips/bodyBottom/bodyTop/neck/armTopR/armMidR/armBottomR/ItemContainer/Item";

    /// <summary>
    /// Hash of a state, played directly by AttackAnimation, whereas MovingBlock names a switch that
    /// stays set until the inventory changes.
    /// </summary>
    private static readonly int AttackWithBlock = Animator.HashOf("AttackWithBlock");
    private static readonly int MovingBlock = Animator.HashOf("MovingBlock");

    public EndermanMobView(
        [Resource("Entity/Enderman", ScenePath = MapEntityViewManager.MobsHolderName)] TestableSceneObject obj, IEndermanMob mob,
        IEngineEventService eventService, IMaterialResources materialResources, IEntityMovementInterpolator movementInterpolator,
        IItemSet itemSet, IToolMeshFactory toolMeshFactory)
        : base(obj, mob, eventService, materialResources, movementInterpolator, itemSet, toolMeshFactory) =>
        MaterialFeature |= MaterialFeature.AlphaTint;

    [Specify(Item)] private readonly MeshRenderer _toolRenderer = null!;

    protected override MeshRenderer ToolRenderer => _toolRenderer;
    protected override string TextureName => "Enderman";
    protected override EntityMaterialType? InvisibilityMaterial => EntityMaterialType.Translucent2Side;

    public override void Initialize(pMapEntity mapEntity, int movesIntervalMs, ISoundPlayer soundPlayer)
    {
        base.Initialize(mapEntity, movesIntervalMs, soundPlayer);
        SetParticles(EntityParticleType.EndermanMagic, true);
    }

    public override bool MoveTo(EntityMove move)
    {
        // An instant move is a teleport; ordinary steps are silent here.
        if (move.IsInstant)
            PlaySound(MobSpecificAudioType.EndermanPortal);
        return base.MoveTo(move);
    }

    public override void UpdateEntityInfo(pMapEntity mapEntity)
    {
        base.UpdateEntityInfo(mapEntity);
        // There is no check for a change of target, so the sound is requested on each update that
        // carries one.
        if (mapEntity.HasAttackTarget)
            PlaySound(MobSpecificAudioType.EndermanStare);
    }

    public override void AttackAnimation() => PlayState(HoldsSomething ? AttackWithBlock : AnimatorParams.Attack);

    protected override void UpdateInventory(IList<pItemStack> itemStacks)
    {
        // HoldsSomething is read after the base class has handled the new stacks, so that the pose
        // matches them.
        base.UpdateInventory(itemStacks);
        SetAnimationEnabled(MovingBlock, HoldsSomething);
    }

    protected override void PlayDieAnimation()
    {
        // Equipment goes before the death animation starts.
        DisableEquipment(true, false);
        base.PlayDieAnimation();
    }
}

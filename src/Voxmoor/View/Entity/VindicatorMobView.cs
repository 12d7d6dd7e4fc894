/*
 * Shows a vindicator whose iron axe is in the inventory from the start but visible just while it
 * aims. The IsAiming animation flag decides this: StartAimingAnimation sets it and enables the
 * equipment, StopAimingAnimation clears it and disables the equipment. EnableEquipment checks the
 * same flag, so a call from elsewhere cannot bring the axe out early.
 */
using GameEngine.Graphics;
using Testables;
using Testables.Impl;
using Testables.Module;
using Voxmoor.Data;
using Voxmoor.Model.Entity;
using Voxmoor.Model.Map.Item;
using Voxmoor.Protocol;
using Voxmoor.Service.Audio;
using Voxmoor.Service.EntityViewManager;
using Voxmoor.View.Entity.Interpolation;
using Voxmoor.View.Materials;
using AnimatorParams = Voxmoor.Model.Common.AnimatorParams;

namespace Voxmoor.View.Entity;

/// <remarks>Draws the axe only to attack.</remarks>
public sealed class VindicatorMobView(
    [Resource("Entity/Vindicator", ScenePath = MapEntityViewManager.MobsHolderName)] TestableSceneObject obj, IVindicatorMob mob,
    IEngineEventService eventService, IMaterialResources materialResources, IEntityMovementInterpolator movementInterpolator,
    IItemSet itemSet, IToolMeshFactory toolMeshFactory)
    : ArmedMobEntityView(obj, mob, eventService, materialResources, movementInterpolator, itemSet, toolMeshFactory), IVindicatorMobView
{
    private const string Tool = "Model/root/bodyB/bodyT/armTR/armCR/armBR/handR/Tool";

    private static readonly pItemStack Axe = new() { Size = 1, Item = new pItem { Type = Ids.IronAxeId } };

    [Specify(Tool)] private readonly MeshRenderer _toolRenderer = null!;

    protected override MeshRenderer ToolRenderer => _toolRenderer;
    protected override string TextureName => "Vindicator";
    protected override Vector3 GetWeaponScaleCorrection => new(0.7f);

    public override void Initialize(pMapEntity mapEntity, int movesIntervalMs, ISoundPlayer soundPlayer)
    {
        // Gives it the axe first and then hides it, so the base starts with an armed mob whose
        // hand looks empty.
        UpdateInventory([Axe]);
        DisableEquipment(true, false);
        base.Initialize(mapEntity, movesIntervalMs, soundPlayer);
    }

    /// <summary>Whatever it holds.</summary>
    public override void AttackAnimation() => PlayState(AnimatorParams.Attack);

    public override void StopAimingAnimation()
    {
        SetAnimationEnabled(IsAiming, false);
        DisableEquipment(true, false);
    }

    protected override void StartAimingAnimation()
    {
        // The flag must be set before EnableEquipment, which does nothing while it is false; in
        // the other order the axe would stay hidden.
        SetAnimationEnabled(IsAiming, true);
        EnableEquipment();
    }

    protected override void EnableEquipment()
    {
        if (IsAnimationEnabled(IsAiming))
            base.EnableEquipment();
    }

    protected override void PlayDieAnimation()
    {
        // Clears the flag as well as the axe, so that a later EnableEquipment call does not show
        // the axe on the dying mob.
        StopAimingAnimation();
        base.PlayDieAnimation();
    }
}

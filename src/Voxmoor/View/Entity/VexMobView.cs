/*
 * Shows a vex with a fixed iron sword and two skins, calm (0) and charging (1). Aiming calls from
 * the base end in Charge, which moves the IsAiming animation flag and the skin together. That flag
 * is the sole record of the charge, so nothing else here should set it or the skin.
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

namespace Voxmoor.View.Entity;

/// <remarks>Always has its sword, and glows when it charges.</remarks>
public sealed class VexMobView(
    [Resource("Entity/Vex", ScenePath = MapEntityViewManager.MobsHolderName)] TestableSceneObject obj, IVexMob mob,
    IEngineEventService eventService, IMaterialResources materialResources, IEntityMovementInterpolator movementInterpolator,
    IItemSet itemSet, IToolMeshFactory toolMeshFactory)
    : ArmedMobEntityView(obj, mob, eventService, materialResources, movementInterpolator, itemSet, toolMeshFactory), IVexMobView
{
    private const string Tool = "Model/Root/body/armTR/armMR/handR/Tool";

    private static readonly pItemStack Sword = new() { Size = 1, Item = new pItem { Type = Ids.IronSwordId } };

    [Specify(Tool)] private readonly MeshRenderer _toolRenderer = null!;

    protected override MeshRenderer ToolRenderer => _toolRenderer;
    protected override string TextureName => "Vex";
    protected override int MaxSkinIndex => 1;

    public override void Initialize(pMapEntity mapEntity, int movesIntervalMs, ISoundPlayer soundPlayer)
    {
        // The sword comes from this constant stack, not from mapEntity, and is in the inventory
        // before the base sets itself up.
        UpdateInventory([Sword]);
        base.Initialize(mapEntity, movesIntervalMs, soundPlayer);
    }

    /// <summary>
    /// An attack ends the charge: the flag drops and the skin returns to 0.
    /// </summary>
    public override void AttackAnimation() => StopAimingAnimation();

    public override void StopAimingAnimation() => Charge(false);

    protected override int GetInitialSkinIndex() => 0;

    protected override void StartAimingAnimation() => Charge(true);

    protected override void PlayDieAnimation()
    {
        // Puts the sword away before the base plays the death.
        DisableEquipment(true, false);
        base.PlayDieAnimation();
    }

    private void Charge(bool state)
    {
        // Repeated calls stop here, so the skin is set just on a change: Charge(true) twice sets
        // skin 1 once.
        if (IsAnimationEnabled(IsAiming) == state)
            return;
        SetAnimationEnabled(IsAiming, state);
        SetSkin(state ? 1 : 0);
    }
}

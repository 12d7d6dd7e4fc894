/*
 * Shows what a mob holds and animates its attacks, above all drawing and loosing a bow.
 * UpdateInventory picks the item in hand, and ShowWeapon builds its look whenever equipment is
 * enabled on a living mob. Entity updates start and stop aiming through the animator's IsAiming
 * flag, and while that is set each engine update matches the bow's mesh to the progress of the
 * Shoot state. The item in hand, the last bow mesh and that flag are the state these paths share.
 */
using GameEngine.Animation;
using GameEngine.Graphics;
using GameEngine.Scene;
using Testables;
using Testables.Impl;
using Voxmoor.Data;
using Voxmoor.Enums.Audio;
using Voxmoor.Model.Entity;
using Voxmoor.Model.Map.Item;
using Voxmoor.Model.Network.Protobuf;
using Voxmoor.Protocol;
using Voxmoor.View.Entity.Interpolation;
using Voxmoor.View.Materials;
using AnimatorParams = Voxmoor.Model.Common.AnimatorParams;

namespace Voxmoor.View.Entity;

/// <remarks>Holds the first thing of its inventory in hand, and draws bows.</remarks>
public abstract class ArmedMobEntityView(
    TestableSceneObject obj, IMobEntity modelEntity, IEngineEventService eventService, IMaterialResources materialResources,
    IEntityMovementInterpolator movementInterpolator, IItemSet itemSet, IToolMeshFactory toolMeshFactory)
    : MobEntityView(obj, modelEntity, eventService, materialResources, movementInterpolator), IArmedMobEntityView
{
    private const string SecondAnimLayerName = "Attack";
    private const float FlatItemScale = 0.4f;
    private const float BlockScale = 0.2f;

    /// <summary>The part of a shot after which the arrow flies.</summary>
    private const float BowIsDrawn = 0.9f;

    protected static readonly int IsAiming = Animator.HashOf("IsAiming");
    private static readonly int Shoot = Animator.HashOf("Shoot");

    /// <summary>
    /// The mesh last chosen by ShowBow, to which BendBow falls back in the early part of a draw.
    /// </summary>
    private ToolType _currentBowType = ToolType.Bow;
    /// <summary>
    /// Not null: an item whose Type is 0 stands for an empty hand.
    /// </summary>
    private pItem _currentItem = new();
    /// <summary>
    /// Created on the first use of ToolParticles. ShowWeapon tests this field and not the property,
    /// so that clearing it does not create it.
    /// </summary>
    private MeshRenderer? _toolParticleRenderer;

    public override bool Enabled
    {
        set
        {
            // Setting the same value again is ignored, so the equipment is not rebuilt for
            // nothing.
            if (Enabled == value)
                return;
            base.Enabled = value;
            if (value)
                EnableEquipment();
            else
                DisableEquipment(true, true);
        }
    }

    protected IItemSet ItemSet { get; } = itemSet;
    protected IToolMeshFactory ToolMeshFactory { get; } = toolMeshFactory;
    protected abstract MeshRenderer ToolRenderer { get; }
    protected virtual SceneObject ToolSceneObject => ToolRenderer.SceneObject;

    protected bool HoldsSomething => _currentItem.Type > 0;

    /// <summary>The size of what it holds.</summary>
    protected virtual Vector3 GetWeaponScaleCorrection => Vector3.One;

    protected override EntityMaterialType? InvisibilityMaterial => EntityMaterialType.Empty;

    /// <summary>Its bow bends while it aims.</summary>
    protected virtual bool IsAbleToShoot => _currentItem.Type == Ids.BowId;

    public override void SetLight(Color color)
    {
        base.SetLight(color);
        // An empty hand is skipped here; ShowWeapon applies the current light when something is
        // taken up later.
        if (HoldsSomething)
            ToolRenderer.SetColor(color);
    }

    public override void UpdateEntityInfo(pMapEntity mapEntity)
    {
        base.UpdateEntityInfo(mapEntity);
        // Any other animation value leaves the aim as it is.
        if (mapEntity.MobAnimation == pMobAnimation.NoAnimation)
            StopAimingAnimation();
        else if (mapEntity.MobAnimation == pMobAnimation.Aiming)
            StartAimingAnimation();
    }

    public override void AttackAnimation()
    {
        // A sword blow is played with any item but a bow, a bare attack with an empty hand. A bow
        // plays the end of Shoot if the mob was not aiming; if it was, nothing is played here.
        if (_currentItem.Type != Ids.BowId)
            PlayState(HoldsSomething ? AnimatorParams.SwordAttack : AnimatorParams.Attack);
        else if (!IsAnimationEnabled(IsAiming))
            PlayState(Shoot, BowIsDrawn);
    }

    public virtual void StopAimingAnimation()
    {
        // Lets repeated updates without animation pass silently, so the shot is heard once for
        // each aim.
        if (_currentItem.Type != Ids.BowId || !IsAnimationEnabled(IsAiming))
            return;
        ShowBow(ToolType.Bow);
        SetAnimationEnabled(IsAiming, false);
        PlaySound(MobSpecificAudioType.BowShot);
    }

    protected virtual void StartAimingAnimation()
    {
        // The flag keeps the pulling sound from starting again with every update that still says
        // Aiming.
        if (IsAnimationEnabled(IsAiming))
            return;
        PlaySound(MobSpecificAudioType.PullingBow);
        SetAnimationEnabled(IsAiming, true);
        if (_currentItem.Type == Ids.BowId)
            ShowBow(ToolType.BowStepOne);
    }

    protected virtual void EnableEquipment()
    {
        if (!Mob.Dead)
            ShowWeapon();
    }

    protected virtual void DisableEquipment(bool weapon, bool armor)
    {
        // The armor argument has no effect at this level; it is there for overrides that have
        // armour to remove.
        if (weapon)
            ToolSceneObject.SetActive(false);
    }

    protected override void UpdateInventory(IList<pItemStack> itemStacks)
    {
        // An empty list, a missing item or Type 0 in the first place all give an empty hand; later
        // stacks are not searched.
        _currentItem = itemStacks is [{ Item: { Type: not 0 } item }, ..] ? item : new pItem();
        if (!HoldsSomething)
            ToolSceneObject.SetActive(false);
        // While disabled the item is just remembered, and setting Enabled to true shows it.
        if (Enabled)
            EnableEquipment();
    }

    protected override void EngineEventServiceOnUpdate()
    {
        // The bow is tested apart from IsAbleToShoot because an override may let other items
        // shoot, while the meshes set by BendBow are those of a bow.
        if (_currentItem.Type == Ids.BowId && IsAbleToShoot && Enabled && !Mob.Dead && IsAnimationEnabled(IsAiming))
            BendBow();
        base.EngineEventServiceOnUpdate();
    }

    private void BendBow()
    {
        // A negative index means that the animator has no such layer, and then the bow keeps its
        // mesh.
        if (!Animator.IsActiveAndEnabled || Animator.GetLayerIndex(SecondAnimLayerName) is not (>= 0 and var layer))
            return;
        var state = Animator.GetCurrentState(layer);
        if (state.Id != Shoot)
            return;
        // At 0.1 of the shot the current mesh stays, at 0.2 it is step two, and from 0.3 on step
        // three. The later stage must be tested first, since 0.3 also passes the test for 0.15.
        ShowBow(state.NormalizedTime >= 0.3f ? ToolType.BowStepThree : state.NormalizedTime >= 0.15f ? ToolType.BowStepTwo : _currentBowType);
    }

    private void ShowBow(ToolType step)
    {
        _currentBowType = step;
        ToolRenderer.Mesh = ToolMeshFactory[step];
    }

    private void ShowWeapon()
    {
        // Hidden first, so that both early returns below leave nothing in the hand.
        ToolSceneObject.SetActive(false);
        if (!HoldsSomething)
            return;
        var item = ItemSet[_currentItem.Type];
        if (item.IsUnknown)
        {
            Log.Error($"[ArmedMobEntityView.ShowWeapon]Item with id: {_currentItem.Type} not found in ItemSet!!!");
            return;
        }

        ToolSceneObject.SetActive(true);
        var rgb = ProtoFactory.GetRgb(_currentItem);
        var metadata = (short)_currentItem.Metadata;
        var enchanted = _currentItem.IsEnchanted();
        var place = ToolSceneObject.Transform;
        // Both branches set position, rotation and scale in full, because the same object serves
        // one item after another and would otherwise keep the pose of the last.
        if (ToolCollection.Types.TryGetValue(item.Id, out var type))
        {
            (place.LocalPosition, place.LocalRotation, place.LocalScale) = (Vector3.Zero, Quaternion.Identity, GetWeaponScaleCorrection);
            ToolLook.Of(item, type, rgb, MaterialResources, ToolMeshFactory).ApplyTo(ToolRenderer, ToolParticles, MaterialResources, enchanted);
        }
        else
        {
            ToolRenderer.Mesh = item.BuildMesh(metadata, rgb, ToolRenderer, enchanted);
            if (_toolParticleRenderer != null)
                _toolParticleRenderer.Mesh = null;
            (place.LocalPosition, place.LocalRotation, place.LocalScale) = item.InventoryBlockType == InventoryBlockType.Flat
                ? (new Vector3(0, 0, 0.1f), Rotations.FromEuler(0, -90, -45), new Vector3(FlatItemScale))
                : (Vector3.Zero, Rotations.FromEuler(0, -15, 0), new Vector3(BlockScale));
        }

        // The look has just been replaced, so the light is applied again.
        ToolRenderer.SetColor(Light);
    }

    private MeshRenderer ToolParticles =>
        _toolParticleRenderer ??= new SceneObject("ToolParticles", ToolSceneObject) { Layer = ToolSceneObject.Layer }.AddComponent<MeshRenderer>();
}

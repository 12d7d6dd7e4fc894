/*
 * Base for mobs that can be saddled and ridden: it keeps the harness renderers in step with the
 * body and the riding state in RidingMob. Server messages update the inventory, the owner flag and
 * the name tag. RidingMob.ControlledByPlayer switches the movement path: when it is false, the
 * base view handles moves and frame updates; when it is true, positions go to FollowDriver.
 * Returning the view to the pool resets both the harness and the riding state, because view and
 * model are used again.
 */
using GameEngine.Graphics;
using GameEngine.Scene;
using Testables;
using Testables.Impl;
using Voxmoor.Data;
using Voxmoor.Enums.Audio;
using Voxmoor.Model.Common;
using Voxmoor.Model.Entity;
using Voxmoor.Model.Map.Item;
using Voxmoor.Protocol;
using Voxmoor.Service.Audio;
using Voxmoor.View.Entity.Interpolation;
using Voxmoor.View.Materials;
using AnimatorParams = Voxmoor.Model.Common.AnimatorParams;

namespace Voxmoor.View.Entity.Mobs;

/// <remarks>Carries a saddle and a rider. While the local player steers it, the server's moves only say where it is.</remarks>
public abstract class RidingMobView(
    TestableSceneObject obj, IRidingMob mob, IEngineEventService eventService, IMaterialResources materialResources,
    IEntityMovementInterpolator movementInterpolator, IItemStackFactory itemStackFactory)
    : BreedableMobEntityView(obj, mob, eventService, materialResources, movementInterpolator), IRidingMobView
{
    public IRidingMob RidingMob { get; } = mob;
    public IRidingEntity RidingEntity => RidingMob;
    public Vector3 ModelScale => ModelContainerGO.Transform.LocalScale;
    public SceneObject MountedPointGO => MountedPoint;
    /// <summary>
    /// A name tag makes the name showable even where the base view would hide it.
    /// </summary>
    public override bool NickCanBeShown => base.NickCanBeShown || !string.IsNullOrEmpty(RidingMob.NameTag);

    [Specify("Model/root/player_point")] protected virtual SceneObject MountedPoint { get; set; } = null!;

    protected virtual EntityMaterialType DefaultHarnessMaterial => EntityMaterialType.Transparent;
    protected virtual EntityMaterialType OutlineHarnessMaterial => EntityMaterialType.OutlineTransparent;
    protected abstract string HarnessName { get; }
    /// <summary>
    /// The visibility, light, texture and outline code below works on this list, so a part left out
    /// of it stays unchanged.
    /// </summary>
    protected abstract IReadOnlyList<Renderer> HarnessRenderers { get; }

    public override bool Enabled
    {
        get => base.Enabled;
        set
        {
            base.Enabled = value;
            // The saddle shows only on a living, saddled mob, whatever value the view is enabled
            // with.
            Show(HarnessRenderers, value && !Mob.Dead && RidingMob.Saddled);
        }
    }

    public override Color GetNameColor(long ticksNow) => RidingMob.TamingState != TamingState.Wild ? Color.White : base.GetNameColor(ticksNow);

    public override void Initialize(pMapEntity mapEntity, int movesIntervalMs, ISoundPlayer soundPlayer)
    {
        base.Initialize(mapEntity, movesIntervalMs, soundPlayer);
        SetHarnessTexture();
    }

    /// <summary>
    /// Explicit, so the protected SetSkin is reachable through the interface but not on the class
    /// itself.
    /// </summary>
    void IRidingMobView.SetSkin(int skinIndex) => SetSkin(skinIndex);

    public void SetWalkAnimationSpeed(float speed)
    {
        // With an inactive animator the speed is dropped, not stored for later.
        if (Animator.IsActiveAndEnabled)
            Animator.SetFloat(AnimatorParams.MovementSpeedMultiplier, speed);
    }

    /// <summary>
    /// The first stack decides. An empty list clears the whole inventory, a first stack that is no
    /// saddle empties just the saddle slot, and both hide the harness. For a saddle, the harness is
    /// shown and the sound played only if the model's UpdateInventory returns true.
    /// </summary>
    public virtual void UpdateInventory(IReadOnlyList<ItemStack> itemStacks)
    {
        if (itemStacks.Count == 0)
        {
            Show(HarnessRenderers, false);
            RidingMob.ClearInventory();
        }
        else if (itemStacks[0].Item.Id != Ids.SaddleId)
        {
            RidingMob.UpdateInventory(Model.Entity.RidingMob.SaddleSlotIndex, ItemStack.Empty);
            Show(HarnessRenderers, false);
        }
        else if (RidingMob.UpdateInventory(Model.Entity.RidingMob.SaddleSlotIndex, itemStacks[0]))
        {
            Show(HarnessRenderers, true);
            PlaySound(MobSpecificAudioType.EquineSaddleEquips);
        }
    }

    public override void UpdateEntityInfo(pMapEntity mapEntity)
    {
        base.UpdateEntityInfo(mapEntity);
        // Fields missing from the message keep the values the model already has.
        if (mapEntity.HasShouldFollow)
            RidingMob.FollowOwner = mapEntity.ShouldFollow;
        if (mapEntity.HasName)
            RidingMob.NameTag = mapEntity.Name;
    }

    public override void UpdatePositionAndRotation(MapPosition mapPosition)
    {
        if (!RidingMob.ControlledByPlayer)
        {
            base.UpdatePositionAndRotation(mapPosition);
            return;
        }

        // Only the position is passed on; the rotation in the message is not used while the player
        // steers.
        FollowDriver(mapPosition.WorldPosition);
    }

    /// <summary>A driven mob plays no server moves, so no end of a movement can be waited for.</summary>
    public override void TryToRemoveEntity()
    {
        if (RidingMob.ControlledByPlayer)
            OnReadyToRemove();
        else
            base.TryToRemoveEntity();
    }

    public virtual void PlayJumpAnimation(bool state)
    {
    }

    public void ResetMovement()
    {
        // Restarts movement from the position and rotation held in the model. The type is set to
        // Stop before UpdateMovementState, so that call works on a standing mob.
        InitializeMovement(RidingMob.Position, RidingMob.Rotation);
        CurrentMovementType = MobMovementType.Stop;
        UpdateMovementState();
    }

    public override void SetLight(Color color)
    {
        base.SetLight(color);
        foreach (var part in HarnessRenderers)
            part.SetColor(color);
    }

    public override void SetHighlight(bool state)
    {
        // Nothing to do if the state is unchanged, and a disabled renderer refuses the change
        // altogether; EnableRenderer depends on this.
        if (Highlighted == state || !Renderer.Enabled)
            return;
        var material = GetEntityMaterial(state ? OutlineHarnessMaterial : DefaultHarnessMaterial);
        foreach (var part in HarnessRenderers)
            part.SharedMaterial = material;
        base.SetHighlight(state);
    }

    public override void UpdateOutlineWidth(float width)
    {
        base.UpdateOutlineWidth(width);
        foreach (var part in HarnessRenderers)
            part.SetOutlineWidth(width);
    }

    public override void OnPutToPool()
    {
        base.OnPutToPool();
        // The next mob must not inherit scale, saddle, owner or driver. A ControlledByPlayer left
        // true would send that mob's server moves to FollowDriver.
        SetLocalScale(1);
        Show(HarnessRenderers, false);
        RidingMob.ClearInventory();
        (RidingMob.FollowOwner, RidingMob.TamingState, RidingMob.NameTag) = (false, TamingState.Wild, null);
        (RidingMob.DriverId, RidingMob.HasPassenger, RidingMob.ControlledByPlayer) = (0, false, false);
    }

    protected static void Show(IEnumerable<Renderer> parts, bool state)
    {
        foreach (var part in parts)
            part.Enabled = state;
    }

    /// <summary>
    /// Converts the protocol stacks and passes them to the public overload, which the cast selects.
    /// This one is sealed, so subclasses extend the public overload, as HorseMobView does.
    /// </summary>
    protected sealed override void UpdateInventory(IList<pItemStack> itemStacks) =>
        UpdateInventory((IReadOnlyList<ItemStack>)itemStacks.ToItemStacks(itemStackFactory));

    protected override void UpdateOutlineColor()
    {
        base.UpdateOutlineColor();
        foreach (var part in HarnessRenderers)
            part.SetOutlineColor(GameConstants.OutlineColor);
    }

    protected override void EnableRenderer(bool state)
    {
        // The highlight has to go while the renderer is still enabled: SetHighlight returns early
        // on a disabled one, and the outline materials would stay on.
        if (!state && Highlighted)
            SetHighlight(false);
        Renderer.Enabled = state;
        Renderer.CastsShadows = state;
    }

    protected override void PlayDieAnimation()
    {
        // The saddle leaves the model as well as the screen.
        RidingMob.ClearInventory();
        Show(HarnessRenderers, false);
        base.PlayDieAnimation();
    }

    protected override void EngineEventServiceOnUpdate()
    {
        // A driven mob skips the base update and refreshes only its walk animation speed, and that
        // only while it walks.
        if (!RidingMob.ControlledByPlayer)
            base.EngineEventServiceOnUpdate();
        else if (CurrentMovementType == MobMovementType.Walk)
            UpdateWalkAnimationSpeed();
    }

    protected void SetHarnessTexture()
    {
        // One lookup by HarnessName serves all the parts.
        var texture = MaterialResources.GetMapEntitySkinTexture(HarnessName);
        foreach (var part in HarnessRenderers)
            part.SetTexture(texture);
    }
}

/*
 * Adds chests to an equine that can be ridden. A subclass names the chest texture and its
 * renderers; light, outline, highlight and skin changes go to the base class and are repeated on
 * those renderers. UpdateInventory shows or hides the chests by the item in the chest slot, while
 * disabling, dying and going to the pool hide them.
 */
using GameEngine.Graphics;
using Testables;
using Testables.Impl;
using Voxmoor.Data;
using Voxmoor.Enums.Audio;
using Voxmoor.Model.Entity;
using Voxmoor.Model.Map.Item;
using Voxmoor.View.Entity.Interpolation;
using Voxmoor.View.Materials;

namespace Voxmoor.View.Entity.Mobs;

/// <remarks>Carries chests.</remarks>
public abstract class ChestedMobView(
    TestableSceneObject obj, IRidingMob mob, IEngineEventService eventService, IMaterialResources materialResources,
    IEntityMovementInterpolator movementInterpolator, IItemStackFactory itemStackFactory)
    : EquineRidingMobView(obj, mob, eventService, materialResources, movementInterpolator, itemStackFactory)
{
    protected abstract string ChestName { get; }
    protected abstract IReadOnlyList<Renderer> ChestRenderers { get; }

    public override bool Enabled
    {
        get => base.Enabled;
        set
        {
            base.Enabled = value;
            // Enabling alone doesn't show the chests: the mob must be alive and the model must say
            // it has one.
            Show(ChestRenderers, value && !Mob.Dead && RidingMob.HasChest);
        }
    }

    public override void UpdateInventory(IReadOnlyList<ItemStack> itemStacks)
    {
        base.UpdateInventory(itemStacks);
        // A list too short to reach the chest slot counts as an empty slot; the check also
        // prevents an index out of range.
        var stack = itemStacks.Count > RidingMobWithChest.ChestSlotIndex ? itemStacks[RidingMobWithChest.ChestSlotIndex] : ItemStack.Empty;
        if (stack.Item.Id != Ids.ChestId)
        {
            Show(ChestRenderers, false);
        }
        else if (RidingMob.UpdateInventory(RidingMobWithChest.ChestSlotIndex, stack))
        {
            // Reached only if the model returned true for this stack, so the sound isn't tied to
            // each record that contains a chest.
            Show(ChestRenderers, true);
            PlaySound(MobSpecificAudioType.EquineSaddleEquips);
        }

        // Writes all slots and ignores the results. It has to follow the check above, which relies
        // on being the first to give the model the chest stack.
        for (var i = 0; i < itemStacks.Count; i++)
            RidingMob.UpdateInventory(i, itemStacks[i]);
    }

    public override void SetLight(Color color)
    {
        base.SetLight(color);
        foreach (var part in ChestRenderers)
            part.SetColor(color);
    }

    public override void SetHighlight(bool state)
    {
        if (Highlighted == state || !Renderer.Enabled)
            return;
        // For an invisible mob with an InvisibilityMaterial both properties give that material, so
        // the chests wear it too.
        var material = GetEntityMaterial(state ? OutlineEntityMaterial : DefaultEntityMaterial);
        foreach (var part in ChestRenderers)
            part.SharedMaterial = material;
        base.SetHighlight(state);
    }

    public override void UpdateOutlineWidth(float width)
    {
        base.UpdateOutlineWidth(width);
        foreach (var part in ChestRenderers)
            part.SetOutlineWidth(width);
    }

    public override void OnPutToPool()
    {
        base.OnPutToPool();
        // Comes after the base call, which resets the inventory and renderer, so the chests end up
        // hidden whatever that did.
        Show(ChestRenderers, false);
    }

    protected override void UpdateOutlineColor()
    {
        base.UpdateOutlineColor();
        foreach (var part in ChestRenderers)
            part.SetOutlineColor(GameConstants.OutlineColor);
    }

    protected override void SetSkin(int index)
    {
        base.SetSkin(index);
        // Chests have a texture of their own, found by name; the skin index plays no part in it.
        var texture = MaterialResources.GetMapEntitySkinTexture(ChestName);
        foreach (var part in ChestRenderers)
            part.SetTexture(texture);
    }

    protected override void PlayDieAnimation()
    {
        // Hidden before the base class starts the physics animation, so no chests hang in the air
        // while the body falls apart.
        Show(ChestRenderers, false);
        base.PlayDieAnimation();
    }
}

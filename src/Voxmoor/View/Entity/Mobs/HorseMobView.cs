/*
 * Adds twelve armour models to a rideable horse and keeps them in step with its body.
 * GetInitializer constructs them and must be run to its end before they react to anything. After
 * that, light, outline and highlight changes go both to the base view and to the armour.
 * UpdateInventory decides from the armour slot whether the models are shown and with which
 * texture, while the horse model keeps the stack and the colour.
 */
using System.Collections;
using GameEngine.Graphics;
using Testables;
using Testables.Impl;
using Testables.Module;
using Voxmoor.Enums.Audio;
using Voxmoor.Model.Entity;
using Voxmoor.Model.Map.Item;
using Voxmoor.Model.Map.Item.Data;
using Voxmoor.Service.EntityViewManager;
using Voxmoor.View.Entity.Interpolation;
using Voxmoor.View.Game.Toolbox.ArmorWindow.Components;
using Voxmoor.View.Materials;

namespace Voxmoor.View.Entity.Mobs;

/// <remarks>Has spots on its coat, and armour.</remarks>
public sealed class HorseMobView(
    [Resource("Entity/Horse", ScenePath = MapEntityViewManager.MobsHolderName)] TestableSceneObject obj, IHorseMob horse,
    IEngineEventService eventService, IMaterialResources materialResources, IEntityMovementInterpolator movementInterpolator,
    IItemStackFactory itemStackFactory)
    : EquineRidingMobView(obj, horse, eventService, materialResources, movementInterpolator, itemStackFactory), IHorseMobView
{
    private const EntityMaterialType ArmorDefaultMaterialType = EntityMaterialType.Opaque;
    private const EntityMaterialType ArmorOutlineMaterialType = EntityMaterialType.Outline;
    /// <summary>
    /// Taken from the model, so that view and model read the same inventory slot.
    /// </summary>
    private const int ArmorSlotIndex = HorseMob.ArmorSlotIndex;
    private const string Body = "Model/root/body/";

    [Specify(Body + "ArmorBody")] private readonly ArmorModelTemplate _bodyArmor = null!;
    [Specify(Body + "neck/head/ArmorHead")] private readonly ArmorModelTemplate _headArmor = null!;
    [Specify(Body + "neck/head/mouthT/ArmorMouthTop")] private readonly ArmorModelTemplate _mouthTopArmor = null!;
    [Specify(Body + "neck/ArmorNeck")] private readonly ArmorModelTemplate _neckArmor = null!;
    [Specify(Body + "pawBLT/pawBLC/ArmorPawBackBottomL")] private readonly ArmorModelTemplate _pawBackBottomLeftArmor = null!;
    [Specify(Body + "pawBRT/pawBRC/ArmorPawBackBottomR")] private readonly ArmorModelTemplate _pawBackBottomRightArmor = null!;
    [Specify(Body + "pawBLT/ArmorPawBackTopL")] private readonly ArmorModelTemplate _pawBackTopLeftArmor = null!;
    [Specify(Body + "pawBRT/ArmorPawBackTopR")] private readonly ArmorModelTemplate _pawBackTopRightArmor = null!;
    [Specify(Body + "pawFLT/pawFLC/ArmorPawFrontBottomL")] private readonly ArmorModelTemplate _pawFrontBottomLeftArmor = null!;
    [Specify(Body + "pawFRT/pawFRC/ArmorPawFrontBottomR")] private readonly ArmorModelTemplate _pawFrontBottomRightArmor = null!;
    [Specify(Body + "pawFLT/ArmorPawFrontTopL")] private readonly ArmorModelTemplate _pawFrontTopLeftArmor = null!;
    [Specify(Body + "pawFRT/ArmorPawFrontTopR")] private readonly ArmorModelTemplate _pawFrontTopRightArmor = null!;

    /// <summary>
    /// Empty until GetInitializer has finished, which makes the loops over it do nothing before
    /// then.
    /// </summary>
    private ArmorModelTemplate[] _armorModels = [];

    public override bool Enabled
    {
        get => base.Enabled;
        set
        {
            base.Enabled = value;
            // Enabling the view must not bring armour back on a dead horse or on one that wears
            // none, so all three conditions are checked again here.
            ShowArmor(value && !Mob.Dead && horse.Armored);
        }
    }

    protected override string TextureName => "Horse";
    protected override int MaxSkinIndex => 6;

    public override IEnumerator GetInitializer()
    {
        ArmorModelTemplate[] models =
        [
            _bodyArmor, _headArmor, _mouthTopArmor, _neckArmor, _pawBackBottomLeftArmor, _pawBackBottomRightArmor, _pawBackTopLeftArmor,
            _pawBackTopRightArmor, _pawFrontBottomLeftArmor, _pawFrontBottomRightArmor, _pawFrontTopLeftArmor, _pawFrontTopRightArmor,
        ];
        for (var i = 0; i < models.Length; i++)
        {
            models[i].Construct(MaterialResources);
            // Pauses after indexes 2, 5, 8 and 11, so the twelve models are constructed three per
            // step instead of all at once.
            if (i % 3 == 2)
                yield return null;
        }

        // Assigned last, so other methods never meet a model that has not been constructed.
        _armorModels = models;
    }

    public override void UpdateInventory(IReadOnlyList<ItemStack> itemStacks)
    {
        base.UpdateInventory(itemStacks);
        // A list too short to reach the armour slot counts as an empty slot.
        var stack = itemStacks.Count > ArmorSlotIndex ? itemStacks[ArmorSlotIndex] : ItemStack.Empty;
        if (stack.Item is ItemHorseArmor armor)
        {
            // When the model returns false, the sound, the visibility and the texture are left
            // alone.
            if (!horse.UpdateInventory(ArmorSlotIndex, stack))
                return;
            PlaySound(MobSpecificAudioType.HorseArmorEquips);
            ShowArmor(true);
            // The name joins the horse's texture name and the armour's material type. The colour
            // used below is read from the horse only after the model has been given the new stack.
            var rect = MaterialResources.GetToolArmorTextureRect($"{TextureName}{armor.Material.Type}");
            foreach (var model in _armorModels)
            {
                model.SetColor(horse.ArmorColor);
                model.SetTextureRect(rect);
            }

            return;
        }

        // Id 0 is an empty slot and is handled silently. Another item that is not horse armour is
        // logged and then treated as no armour.
        if (stack.Item.Id != 0)
            Log.Error($"Horse armor with id: {stack.Item.Id} is not supported");
        horse.UpdateInventory(ArmorSlotIndex, ItemStack.Empty);
        ShowArmor(false);
    }

    public override void SetLight(Color color)
    {
        base.SetLight(color);
        // The spots are drawn with a material slot of their own on the body's renderer, so they
        // need the light colour separately.
        Renderer.SetColor(color, EquineSpots.MaterialIndex);
        foreach (var model in _armorModels)
            model.SetLight(color);
    }

    public override void SetHighlight(bool state)
    {
        // Repeats the guard of RidingMobView.SetHighlight, so the armour does not change material
        // when the base call would return early.
        if (Highlighted == state || !Renderer.Enabled)
            return;
        foreach (var model in _armorModels)
            model.MaterialType = state ? ArmorOutlineMaterialType : ArmorDefaultMaterialType;
        base.SetHighlight(state);
    }

    public override void UpdateOutlineWidth(float width)
    {
        base.UpdateOutlineWidth(width);
        foreach (var model in _armorModels)
            model.SetOutlineWidth(width);
    }

    public override void OnPutToPool()
    {
        base.OnPutToPool();
        // Keeps the armour of this horse from showing on the next one that uses the view.
        ShowArmor(false);
    }

    protected override void SetSkin(int index)
    {
        // The spots depend on the same index as the skin, so both are changed together.
        EquineSpots.SetTexture(Renderer, MaterialResources, TextureName, index);
        base.SetSkin(index);
    }

    /// <summary>
    /// The body material is set through EquineSpots, so a switch between normal and outline
    /// materials takes the spots into account as well.
    /// </summary>
    protected override void SetBodyMaterial(EntityMaterialType type) => EquineSpots.SetMaterials(Renderer, GetEntityMaterial(type), MaterialResources);

    protected override void UpdateOutlineColor()
    {
        base.UpdateOutlineColor();
        foreach (var model in _armorModels)
            model.SetOutlineColor(GameConstants.OutlineColor);
    }

    protected override void PlayDieAnimation()
    {
        // Armour is hidden before the animation starts; the Mob.Dead check in Enabled keeps it
        // hidden if the view is enabled again.
        ShowArmor(false);
        base.PlayDieAnimation();
    }

    private void ShowArmor(bool state)
    {
        foreach (var model in _armorModels)
            model.Renderer.Enabled = state;
    }
}

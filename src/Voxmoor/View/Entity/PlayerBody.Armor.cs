/*
 * Dresses the figure by means of a map from each armor slot to the models that make it up.
 * ChangeArmor gives shields, head items and elytra a branch of their own; for the rest it takes
 * off the slot's extras, then puts on armor or clears the models. The map is built by an
 * enumerator, which a caller can step through bit by bit, or which the first read of ArmorModels
 * runs to its end.
 */
using System.Collections;
using GameEngine.Graphics;
using Voxmoor.Data;
using Voxmoor.Model.Map.Block;
using Voxmoor.Model.Map.Item;
using Voxmoor.Model.Map.Item.Data;
using Voxmoor.View.Game.Toolbox.ArmorWindow.Components;
using Voxmoor.View.Materials;

namespace Voxmoor.View.Entity;

// What the body wears.
public partial class PlayerBody
{
    private Dictionary<ArmorType, ArmorModelTemplate[]>? _armorModels;

    public IReadOnlyDictionary<ArmorType, ArmorModelTemplate[]> ArmorModels
    {
        get
        {
            // The map is returned even when it is half built. Once a stepped build has begun, it
            // has to be finished before the later slots are read.
            if (_armorModels != null)
                return _armorModels;
            for (var steps = GetArmorModelsInitializer(); steps.MoveNext();)
            {
            }

            return _armorModels!;
        }
    }

    public IEnumerator GetArmorModelsInitializer()
    {
        // The field is set in the first step, with only the boots in it; each later step adds one
        // slot to the same dictionary.
        var models = _armorModels = new()
        {
            [ArmorType.Boots] = [_template.RightTopBoot, _template.RightBottomBoot, _template.LeftTopBoot, _template.LeftBottomBoot],
        };
        yield return null;
        models[ArmorType.Helmet] = [Helmet];
        yield return null;
        models[ArmorType.ChestPlate] = [_template.ChestPlate, _template.LeftArm, _template.RightArm];
        yield return null;
        models[ArmorType.Leggins] = [_template.LeftLeggings, _template.RightLeggings];
        yield return null;
        models[ArmorType.Shield] = [_template.LeftShield];
    }

    public void ChangeArmor(IMaterialResources materialResources, ArmorType armorSlot, ItemStack armorItemStack)
    {
        var item = armorItemStack.Item;
        // No colour and 0 both mean white. Only the elytra use this value.
        var color = item.GetColorOrDefaultValue(armorItemStack.RGB, armorItemStack.Metadata) is { } packed and not 0
            ? BlockColors.ExtractColor(packed)
            : Color32.White;
        switch (item.Id)
        {
            case Ids.ShieldId:
                EquipLeftShield(materialResources, armorItemStack.RGB, armorItemStack.HasEnchantments);
                return;
            // The item takes the place of the helmet, so the armor meshes of the slot are cleared.
            case Ids.PumpkinId or Ids.HeadItemId:
                EquipHeadItem(armorItemStack);
                WearNothing(armorSlot);
                return;
            // The wings take the place of the chest plate in the same way.
            case Ids.ElytraId:
                EnableElytra(true);
                ElytraRenderer.SetAddColor(color);
                WearNothing(armorSlot);
                return;
        }

        // Has to happen here, because Wear and WearNothing touch only the slot's armor models:
        // wings or a pumpkin from the last stack would otherwise stay.
        TakeOff(armorSlot, isEmpty: item.Id == 0);
        if (item is ItemArmor armor)
            Wear(materialResources, armorSlot, armor, armorItemStack);
        else
            WearNothing(armorSlot);
    }

    private void Wear(IMaterialResources materialResources, ArmorType slot, ItemArmor armor, ItemStack stack)
    {
        var skin = armor.GetSkinTypeFromRGB(stack.RGB);
        var effect = materialResources.GetArmorFXMaterial(skin);
        var rect = materialResources.GetToolArmorTextureRect($"{skin}{armor.Material.Type}");
        var meshes = _toolMeshFactory[skin];
        foreach (var model in ArmorModels[slot])
        {
            // Meshes are found by the name of the renderer's scene object, so renaming that object
            // loses its mesh. A missing name gives null, which is then set as the mesh.
            var pair = meshes.GetValueOrDefault(model.Renderer.SceneObject.Name);
            // The second mesh is used only when the skin has an effect material.
            model.SetMesh(pair?.First, effect == null ? null : pair?.Second);
            model.SetParticleMaterial(effect);
            model.SetLayer(Layer);
            model.SetTextureRect(rect);
            model.SetColor(armor.GetColor(stack.RGB));
            model.SetMaterialFeatureMask(MaterialFeature.Enchantment, stack.HasEnchantments);
        }
    }

    private void WearNothing(ArmorType slot)
    {
        foreach (var model in ArmorModels[slot])
        {
            // Colour, texture and layer keep their old values until Wear sets them again.
            model.SetMesh(null, null);
            model.SetParticleMaterial(null);
        }
    }

    /// <summary>What only some items of a slot show.</summary>
    private void TakeOff(ArmorType slot, bool isEmpty)
    {
        // A shield slot that holds some other item keeps its object active and only loses the
        // mesh; an empty stack switches the object off.
        if (slot == ArmorType.ChestPlate)
            EnableElytra(false);
        else if (slot == ArmorType.Helmet)
            SetHeadItemMesh(null);
        else if (slot == ArmorType.Shield && isEmpty)
            _template.LeftShield.SceneObject.SetActive(false);
    }

    private void EquipLeftShield(IMaterialResources materialResources, int? rgb, bool enchanted)
    {
        var shield = _template.LeftShield;
        shield.SetMaterialFeatureMask(MaterialFeature.Enchantment, enchanted);
        shield.SetTextureRect(materialResources.GetToolArmorTextureRect(ItemShield.GetTextureName(rgb)));
        shield.SetColor(ItemShield.GetColor(rgb));
        shield.SetMesh(_toolMeshFactory[ItemShield.GetSkinTypeFromRGB(rgb)], null);
        Show(shield.SceneObject, true);
    }

    private void EquipHeadItem(ItemStack itemStack)
    {
        var mesh = itemStack.Item.BuildMesh(itemStack.Metadata, itemStack.RGB, HeadItem.Renderer, itemStack.HasEnchantments);
        NormalSolver.CalculateAdditionalNormals(mesh);
        SetHeadItemMesh(mesh);
    }

    private void SetHeadItemMesh(Mesh? mesh)
    {
        // Null hides the object but leaves the old mesh on the renderer until the next one
        // replaces it.
        Show(HeadItem.SceneObject, mesh != null);
        if (mesh != null)
            HeadItem.Renderer.Mesh = mesh;
    }
}

/*
 * Adds armour and head items to an armed mob. GetInitializer assigns the models to armour slots,
 * and UpdateInventory keeps the armour stacks before the base class takes the one in hand. The
 * base then calls EnableEquipment if the mob is enabled, which dresses every slot through
 * WearArmor and ChangeArmor before the weapon is shown. The kept items outlast DisableEquipment,
 * so enabling the mob again dresses it without a new inventory.
 */
using System.Collections;
using Testables;
using Testables.Impl;
using Voxmoor.Data;
using Voxmoor.Model.Entity;
using Voxmoor.Model.Map.Block;
using Voxmoor.Model.Map.Item;
using Voxmoor.Model.Map.Item.Data;
using Voxmoor.Model.Network.Protobuf;
using Voxmoor.Protocol;
using Voxmoor.View.Entity.Interpolation;
using Voxmoor.View.Game.Toolbox.ArmorWindow.Components;
using Voxmoor.View.Materials;

namespace Voxmoor.View.Entity;

/// <remarks>Wears armour like a player.</remarks>
public abstract class ArmoredMobEntityView(
    TestableSceneObject obj, IMobEntity modelEntity, IEngineEventService eventService, IMaterialResources materialResources,
    IEntityMovementInterpolator movementInterpolator, IItemSet itemSet, IToolMeshFactory toolMeshFactory)
    : ArmedMobEntityView(obj, modelEntity, eventService, materialResources, movementInterpolator, itemSet, toolMeshFactory), IArmoredMobEntityView
{
    /// <summary>What it holds, and four pieces of armour.</summary>
    private const int MaxInventoryItemCount = 5;

    /// <summary>
    /// The position is the slot: stack 1 lands at index 0 and is worn as (ArmorType)0, stack 4 at
    /// index 3. The order of the enum and of the incoming stacks must therefore agree.
    /// </summary>
    private readonly List<pItem> _armorInventory = [];
    /// <summary>
    /// Filled step by step by GetInitializer. A slot not yet filled has no models, and ChangeArmor
    /// then has nothing to dress.
    /// </summary>
    private readonly Dictionary<ArmorType, ArmorModelTemplate[]> _armorModels = [];

    /// <summary>It wears something.</summary>
    protected bool Armored { get; private set; }

    protected abstract ArmorModelTemplate[] Boots { get; }
    protected abstract ArmorModelTemplate ChestPlate { get; }
    protected abstract ArmorModelTemplate HeadItem { get; }
    protected abstract ArmorModelTemplate Helmet { get; }
    protected abstract ArmorModelTemplate LArm { get; }
    protected abstract ArmorModelTemplate LLeggings { get; }
    protected abstract ArmorModelTemplate RArm { get; }
    protected abstract ArmorModelTemplate RLeggings { get; }

    /// <summary>
    /// An iterator: nothing runs until it is stepped, and each step prepares one slot, which
    /// spreads the work. It must be run to its end, or the last slots stay without models.
    /// </summary>
    public override IEnumerator GetInitializer()
    {
        _armorModels[ArmorType.Boots] = Boots;
        yield return null;
        _armorModels[ArmorType.Helmet] = [Helmet];
        yield return null;
        _armorModels[ArmorType.ChestPlate] = [ChestPlate, LArm, RArm];
        yield return null;
        _armorModels[ArmorType.Leggins] = [LLeggings, RLeggings];
    }

    public override void SetLight(Color color)
    {
        base.SetLight(color);
        if (Armored)
            SetArmorLight();
    }

    protected override void UpdateInventory(IList<pItemStack> itemStacks)
    {
        _armorInventory.Clear();
        // Missing stacks become empty items, so there are four entries after every update and
        // armour no longer sent is taken off.
        for (var i = 1; i < MaxInventoryItemCount; i++)
            _armorInventory.Add(i < itemStacks.Count && itemStacks[i].Item is { } item ? item : new pItem());
        // PutOnHeadItem keeps a mesh that is already there, so the old one must go for a changed
        // head item to be built.
        HeadItem.Renderer.Mesh = null;
        // Comes last because the base may dress the mob at once from the list filled above.
        base.UpdateInventory(itemStacks);
    }

    protected override void EnableEquipment()
    {
        if (!Mob.Dead)
            WearArmor();
        base.EnableEquipment();
    }

    protected override void DisableEquipment(bool weapon, bool armor)
    {
        base.DisableEquipment(weapon, armor);
        if (!armor)
            return;
        PutOffHeadItem(false);
        foreach (var model in _armorModels.Values.SelectMany(models => models))
            model.SetMesh(null, null);
    }

    /// <param name="helmetEquipped">Something else is on the head now.</param>
    protected virtual void PutOffHeadItem(bool helmetEquipped)
    {
        HeadItem.SceneObject.SetActive(false);
        // Dropping the mesh as well makes the next PutOnHeadItem build a new one.
        HeadItem.Renderer.Mesh = null;
    }

    /// <summary>A pumpkin or a head.</summary>
    protected virtual void PutOnHeadItem(int id, short metadata)
    {
        HeadItem.SceneObject.SetActive(true);
        HeadItem.SetLight(Light);
        // Dressing can be repeated with the same inventory; the mesh already built is then used
        // again.
        if (HeadItem.Renderer.Mesh != null)
            return;
        var mesh = ItemSet[id].BuildMesh(metadata, null, HeadItem.Renderer, false);
        NormalSolver.CalculateAdditionalNormals(mesh);
        HeadItem.Renderer.Mesh = mesh;
    }

    protected override void PlayDieAnimation()
    {
        // Takes everything off before the animation; EnableEquipment puts nothing back on while
        // the mob is dead.
        DisableEquipment(true, true);
        base.PlayDieAnimation();
    }

    private void WearArmor()
    {
        // Empty only before the first inventory has arrived.
        if (_armorInventory.Count == 0)
            return;
        Armored = _armorInventory.Exists(item => item.Type != 0);
        // Empty slots are visited too, since ChangeArmor is what clears their models.
        for (var slot = 0; slot < _armorInventory.Count; slot++)
            ChangeArmor((ArmorType)slot, _armorInventory[slot]);
        SetArmorLight();
    }

    private void ChangeArmor(ArmorType slot, pItem worn)
    {
        var models = _armorModels.GetValueOrDefault(slot, []);
        var isHelmet = slot == ArmorType.Helmet;
        var item = worn.Type == 0 ? null : ItemSet[worn.Type];
        // The helmet slot can also carry a pumpkin or a head, shown by a model of its own.
        // Anything else there, even nothing, removes that model.
        if (isHelmet && worn.Type is Ids.PumpkinId or Ids.HeadItemId)
            PutOnHeadItem(worn.Type, (short)worn.Metadata);
        else if (isHelmet)
            PutOffHeadItem(item is ItemArmor);
        // An empty slot or an item that is not armour ends here with its models cleared.
        if (item is not ItemArmor armor)
        {
            foreach (var model in models)
                model.SetMesh(null, null);
            return;
        }

        var rgb = ProtoFactory.GetRgb(worn);
        var skin = armor.GetSkinTypeFromRGB(rgb);
        var effect = MaterialResources.GetArmorFXMaterial(skin);
        var rect = MaterialResources.GetToolArmorTextureRect($"{skin}{armor.Material.Type}");
        // A missing colour and a colour of 0 both give white; any other value is unpacked.
        var color = armor.GetColorOrDefaultValue(rgb, null) is { } packed and not 0 ? BlockColors.ExtractColor(packed) : Color32.White;
        var meshes = ToolMeshFactory[skin];
        foreach (var model in models)
        {
            // Meshes are matched by the name of the scene object, so renaming one in the scene
            // breaks the match. Without a match the model gets no mesh.
            var pair = meshes.GetValueOrDefault(model.Renderer.SceneObject.Name);
            // The second mesh is for the effect and is left out when this skin has no effect
            // material.
            model.SetMesh(pair?.First, effect == null ? null : pair?.Second);
            model.SetParticleMaterial(effect);
            model.SetLayer(Obj.layer);
            model.SetTextureRect(rect);
            model.SetColor(color);
            model.SetMaterialFeatureMask(MaterialFeature.Enchantment, worn.IsEnchanted());
        }
    }

    private void SetArmorLight()
    {
        // The head item is not among the armour models, so it is lit separately.
        HeadItem.SetLight(Light);
        foreach (var model in _armorModels.Values.SelectMany(models => models))
            model.SetLight(Light);
    }
}

/*
 * Dresses the current body and spreads light, highlight and outline over everything attached to
 * it. A new armour list is stored and then put on by the overridable WearArmor, which ends by
 * lighting the pieces. Body, armour models, head item, elytra and held tool are separate
 * renderers, so each visual change has to be passed on to them one by one.
 */
using Voxmoor.Model.Map.Item;
using Voxmoor.View.Game.Toolbox.ArmorWindow.Components;

namespace Voxmoor.View.Entity;

// Armour, and the light on everything.
public abstract partial class EnemyView
{
    /// <summary>
    /// True when at least one worn slot is filled; lets InitArmorLight skip its work for players
    /// without armour.
    /// </summary>
    private bool _armored;

    protected List<ItemStack>? Armor { get; private set; }

    /// <summary>
    /// Read anew from the current body on each use, so after a swap of bodies it yields the other
    /// body's models.
    /// </summary>
    private IEnumerable<ArmorModelTemplate> Models => CurrentPlayerBody.ArmorModels.Values.SelectMany(models => models);

    public void WearArmor(List<ItemStack>? armor)
    {
        // The view and the enemy's info share the same list. A null is stored too, but leaves the
        // pieces on the body as they are.
        Armor = Enemy.Info.Armor = armor;
        WearArmor();
    }

    public override void SetLight(Color color)
    {
        // The dead keep the light they died in.
        if (Dead)
            return;
        base.SetLight(color);
        SetArmorLight();
        CurrentPlayerBody.SetLight(color);
    }

    /// <summary>Back to the light on the body, whatever the caller says.</summary>
    public override void VisualizeDamage(Color light) => CurrentPlayerBody.VisualizeDamage(Light);

    public override void SetHighlight(bool state)
    {
        if (Highlighted == state)
            return;
        var type = state ? OutlineEntityMaterial : DefaultEntityMaterial;
        foreach (var model in Models)
            model.MaterialType = type;
        // The elytra is not handled by the loop; it takes the helmet renderer's material as the
        // loop has left it.
        CurrentPlayerBody.ElytraRenderer.SharedMaterial = CurrentPlayerBody.Helmet.Renderer.SharedMaterial;
        // The body keeps its own material, which carries the skin.
        HumanoidPlayerBody.SetBodyRendererMaterial(GetEntityMaterial(type));
        HumanoidPlayerBody.SetPlayerModelSkin(Model.Core.PlayerSkins.Get(Enemy.SkinId).Texture);
        if (state)
            ShowOutline();
        Highlighted = state;
    }

    public override void UpdateOutlineWidth(float width)
    {
        base.UpdateOutlineWidth(width);
        CurrentPlayerBody.HeadItem.SetOutlineWidth(width);
        CurrentPlayerBody.ElytraRenderer.SetOutlineWidth(width);
        foreach (var model in Models)
            model.SetOutlineWidth(width);
    }

    protected virtual void WearArmor()
    {
        if (Armor is not { } armor)
            return;
        // Must be known before InitArmorLight runs at the end of this method.
        _armored = armor.Exists(stack => stack.Item.Id != 0);
        // The position in the list decides the armour type through ToArmorType.
        for (var slot = 0; slot < armor.Count; slot++)
            CurrentPlayerBody.ChangeArmor(MaterialResources, slot.ToArmorType(), armor[slot]);
        UpdateShieldAnimation();
        InitArmorLight();
    }

    protected override void UpdateOutlineColor()
    {
        base.UpdateOutlineColor();
        CurrentPlayerBody.HeadItem.SetOutlineColor(GameConstants.OutlineColor);
        CurrentPlayerBody.ElytraRenderer.SetOutlineColor(GameConstants.OutlineColor);
        foreach (var model in Models)
            model.SetOutlineColor(GameConstants.OutlineColor);
    }

    protected virtual void InitArmorLight()
    {
        if (!_armored)
            return;
        CurrentPlayerBody.HeadItem.SetLight(Light);
        CurrentPlayerBody.ElytraRenderer.SetColor(Light);
        foreach (var model in Models)
            model.SetLight(Light);
    }

    protected virtual void InitItemLight()
    {
        // Id 0 is an empty hand, with no tool to light.
        if (CurrentItemId != 0)
            CurrentPlayerBody.ToolRenderer.SetColor(Light);
    }

    private void SetArmorLight()
    {
        InitItemLight();
        InitArmorLight();
    }

    private void PutDownArmors()
    {
        // Goes through the armour types rather than the Armor list, so it also works when that
        // list is null.
        foreach (var type in Enum.GetValues<ArmorType>())
            CurrentPlayerBody.ChangeArmor(MaterialResources, type, ItemStack.Empty);
        UpdateShieldAnimation();
    }
}

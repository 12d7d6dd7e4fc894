/*
 * Decides which mesh, glow, texture and tint a held item has, and puts them on renderers. Of makes
 * the choice from the tool type, the item and its RGB value, with Weapon building the result for
 * swords and axes. ApplyTo then writes a finished look to the tool's renderer and, if there is
 * one, to the glow's.
 */
using GameEngine.Graphics;
using Voxmoor.Model.Map.Item;
using Voxmoor.Model.Map.Item.Data;
using Voxmoor.View.Materials;

namespace Voxmoor.View.Entity;

/// <summary>How a tool is shown, in anybody's hand.</summary>
/// <param name="Type">A loaded crossbow counts as another tool.</param>
/// <param name="Effect">What glows around special weapons.</param>
public readonly record struct ToolLook(ToolType Type, Mesh? Mesh, Mesh? EffectMesh, Material? Effect, string Texture, Color AddColor)
{
    /// <summary>
    /// The RGB value picks the skin of swords, axes and shields. A sword or axe type whose item is
    /// of another class falls through to the plain look at the end.
    /// </summary>
    public static ToolLook Of(Item item, ToolType type, int? rgb, IMaterialResources materialResources, IToolMeshFactory meshes)
    {
        switch (type)
        {
            case ToolType.Sword when item is ItemSword sword:
                var swordSkin = sword.GetSkinTypeFromRGB(rgb);
                return Weapon(type, meshes[swordSkin], materialResources.GetSwordFXMaterial(swordSkin), sword.GetModelTextureName(swordSkin));
            case ToolType.Axe when item is ItemAxe axe:
                var axeSkin = axe.GetSkinTypeFromRGB(rgb);
                return Weapon(type, meshes[axeSkin], materialResources.GetAxeFXMaterial(axeSkin), axe.GetModelTextureName(axeSkin));
            case ToolType.Shield:
                return new ToolLook(
                    type, meshes[ItemShield.GetSkinTypeFromRGB(rgb)], null, null, ItemShield.GetTextureName(rgb), ItemShield.GetColor(rgb));
            // Having a value at all marks the crossbow as loaded, even 0. The type changes before
            // the mesh is looked up below.
            case ToolType.Crossbow when rgb.HasValue:
                type = ToolType.ChargedCrossbow;
                break;
        }

        return new ToolLook(type, meshes[type], null, null, item.TextureName, Color.White);
    }

    public void ApplyTo(MeshRenderer renderer, MeshRenderer? effect, IMaterialResources materialResources, bool enchanted)
    {
        renderer.Mesh = Mesh;
        // Nulls are written too, which takes away the glow of the tool held before.
        if (effect != null)
            (effect.Mesh, effect.SharedMaterial) = (EffectMesh, Effect);
        renderer.SharedMaterials = [materialResources.GetToolArmorMaterial(enchanted ? MaterialFeature.Enchantment : MaterialFeature.None)];
        renderer.SetAddColor(AddColor);
        var rect = materialResources.GetToolArmorTextureRect(Texture);
        renderer.SetTextureScaleOffset(new Vector4(rect.Width, rect.Height, rect.X, rect.Y));
    }

    /// <summary>
    /// Without a glow material the glow mesh is dropped as well. A skin with no pair gives null
    /// meshes.
    /// </summary>
    private static ToolLook Weapon(ToolType type, Couple<Mesh?, Mesh?>? pair, Material? effect, string texture) =>
        new(type, pair?.First, effect == null ? null : pair?.Second, effect, texture, Color.White);
}

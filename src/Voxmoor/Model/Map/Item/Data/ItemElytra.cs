/*
 * Gives wings a place in the chest slot, a colour and a second picture for when they are worn out.
 * Metadata is the wear, which GetFace compares with the durability taken from ItemKinds. Use tries
 * to wash them in a cauldron and names EquipItem as the result otherwise.
 */
using Voxmoor.Controller.Game;
using Voxmoor.Data.Items;
using Voxmoor.Model.Map.Block;
using Voxmoor.View.Materials;

namespace Voxmoor.Model.Map.Item.Data;

/// <summary>Wings. They don't break, but no longer carry when they are worn out.</summary>
public class ItemElytra : Item, IItemArmor
{
    public const string SkinName = "Elytra";

    public static readonly Color32 DefaultColor = new(0, 200, 255);

    private Rect _brokenTexture;

    public ItemElytra(short id) : base(id) => MaxDurability = ItemKinds.Find(id)!.Durability;

    public virtual ArmorType ArmorSlotType => ArmorType.ChestPlate;

    /// <summary>
    /// 0 counts as no colour, just like null.
    /// </summary>
    public override int? GetColorOrDefaultValue(int? rgb, short? metadata) =>
        rgb is null or 0 ? BlockColors.PackColor(DefaultColor) : rgb;

    /// <summary>
    /// Changes one point before the limit: with a durability of 100, metadata 98 shows whole wings
    /// and 99 broken ones.
    /// </summary>
    public override Rect GetFace(short metadata, int? rgb) => metadata < MaxDurability - 1 ? _texture : _brokenTexture;

    public override bool IsRepairable(ItemStack toRepair, ItemStack repair) => repair.Item.Id == BlockFactory.PhantomMembraneId;

    public override void RegisterTexture(IMaterialResources materialResources)
    {
        base.RegisterTexture(materialResources);
        _brokenTexture = materialResources.GetBlockTextureRect(TextureName + "_broken");
    }

    protected override bool Use(in ItemUsage usage, out InteractionResult result) =>
        Cauldrons.Wash(usage, canBeDyed: true, otherwise: InteractionResult.EquipItem, out result);
}

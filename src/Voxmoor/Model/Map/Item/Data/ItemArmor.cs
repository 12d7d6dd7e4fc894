/*
 * Describes a wearable piece through its type and material, and finds its look, colour, texture
 * and name from the item's packed colour. GetSkinTypeFromRGB is the step that the other lookups
 * share. RegisterTexture and UpdateLocalization fill the two dictionaries by look, and GetFace and
 * GetName read them. Using the item goes to Cauldrons.Wash.
 */
using Voxmoor.Controller.Game;
using Voxmoor.Model.Map.Block;
using Voxmoor.View.Materials;

namespace Voxmoor.Model.Map.Item.Data;

/// <summary>
/// An item's colour holds a dye, and in its top byte the look of the armour. Only the plain look is dyed.
/// </summary>
public partial class ItemArmor : Item, IItemArmor
{
    private readonly Dictionary<ArmorSkinType, string> _skinNames = [];
    private readonly Dictionary<ArmorSkinType, Rect> _skinTextures = [];

    public ItemArmor(short id, ArmorType armorType, ArmorMaterial armorMaterial) : base(id)
    {
        Type = armorType;
        Material = armorMaterial;
        MaxStackSize = 1;
        // The array is in the order helmet, chest plate, leggings, boots, so the numbers of
        // ArmorType have to match it.
        DamageReduceAmount = armorMaterial.DamageReductionAmountArray[(int)armorType];
        MaxDurability = armorMaterial[armorType];
        InventoryItemGroup = InventoryItemGroup.Equipment;
        IsArmor = true;
    }

    public byte DamageReduceAmount { get; }

    public ArmorMaterial Material { get; }

    public ArmorType Type { get; }

    public virtual ArmorType ArmorSlotType => Type;

    private ArmorSkinType[] Skins => SkinTypes[Material.Type];

    public ArmorSkinType GetSkinTypeFromRGB(int? rgb)
    {
        // The cast to uint keeps the shift from spreading the sign: a top byte of 0x80 gives 128,
        // not -128. No colour counts as look 0.
        var index = rgb is { } value ? (int)((uint)value >> 24) : 0;
        // A number beyond the material's row falls back to its first look.
        return index < Skins.Length ? Skins[index] : Skins[0];
    }

    /// <summary>
    /// Compares with the first look of the row, not with ArmorSkinType.Default: for BeeQueen the
    /// plain look is BeeQueen.
    /// </summary>
    public bool IsDefaultSkin(int? rgb) => GetSkinTypeFromRGB(rgb) == Skins[0];

    public Color32 GetColor(int? rgb) => !IsDefaultSkin(rgb) ? new Color32(255, 255, 255)
        : rgb is { } value ? BlockColors.ExtractColor(value)
        : DefaultArmorColors[(int)Material.Type];

    /// <summary>
    /// Null means that the look takes no dye. On the plain look, both null and 0 give the
    /// material's own colour.
    /// </summary>
    public override int? GetColorOrDefaultValue(int? rgb, short? metadata) => !IsDefaultSkin(rgb) ? null
        : rgb is null or 0 ? BlockColors.PackColor(DefaultArmorColors[(int)Material.Type])
        : rgb;

    /// <summary>
    /// Gives an empty rectangle for a look that RegisterTexture hasn't entered.
    /// </summary>
    public override Rect GetFace(short metadata, int? rgb) => _skinTextures.GetValueOrDefault(GetSkinTypeFromRGB(rgb));

    public override string GetName(short? metadata, int? rgb) =>
        _skinNames.GetValueOrDefault(GetSkinTypeFromRGB(rgb)) ?? Name;

    public override bool IsRepairable(ItemStack toRepair, ItemStack repair) =>
        repair.Item.Id == Material.RepairItemId || base.IsRepairable(toRepair, repair);

    public override void RegisterTexture(IMaterialResources materialResources)
    {
        foreach (var skin in Skins)
            _skinTextures[skin] = materialResources.GetBlockTextureRect($"{skin}{TextureName}");
    }

    public override void UpdateLocalization()
    {
        // Goes first because the names below are built around Name.
        base.UpdateLocalization();
        _skinNames.Clear();
        // The first look is what the item is called by itself.
        foreach (var skin in Skins.Skip(1))
            _skinNames[skin] = string.Format(LangResources.Get(skin.ToString(), "Items"), Name);
    }

    /// <summary>
    /// Where there is no cauldron, or the look can't be dyed, the answer is EquipItem and the
    /// method returns false.
    /// </summary>
    protected override bool Use(in ItemUsage usage, out InteractionResult result) => Cauldrons.Wash(
        usage, IsDefaultSkin(usage.Item.RGB), otherwise: InteractionResult.EquipItem, out result);
}

/*
 * Derives a shield's name, picture and tint from one nullable colour value. The top byte picks the
 * look and the lower three bytes hold the dye, which counts only for look 0. No colour at all
 * means the undyed shield, which is a different case from look 0 with a dye. The picture and name
 * arrays are filled by RegisterTexture and UpdateLocalization, and the getters only read them.
 */
using Voxmoor.Controller.Game;
using Voxmoor.Data.Items;
using Voxmoor.Model.Map.Block;
using Voxmoor.View.Materials;
using Keys = Voxmoor.Enums.LangResources.Items;

namespace Voxmoor.Model.Map.Item.Data;

/// <summary>An item's colour holds a dye, and in its top byte the look of the shield. Only the plain look is dyed.</summary>
public class ItemShield : ItemTool, IItemArmor
{
    public const string ColoredTexture = "ColoredShield";

    public static readonly Quaternion TPCameraItemRotation = Rotations.FromEuler(0, 90, 90);
    public static readonly Vector3 TPCameraItemScale = new(0.915f, 0.915f, 0.915f);

    /// <summary>By the dyes from white to black.</summary>
    private static readonly string[] ColoredItemKeys =
    [
        Keys.ShieldWhite, Keys.ShieldOrange, Keys.ShieldMagenta, Keys.ShieldLightBlue, Keys.ShieldYellow, Keys.ShieldLime,
        Keys.ShieldPink, Keys.ShieldGrey, Keys.ShieldLightGrey, Keys.ShieldCyan, Keys.ShieldPurple, Keys.ShieldBlue,
        Keys.ShieldBrown, Keys.ShieldGreen, Keys.ShieldRed, Keys.ShieldBlack,
    ];

    // By ShieldType.
    private static readonly string[] SkinItemKeys =
    [
        Keys.Shield, Keys.ObsidianShield, Keys.MarsShield, Keys.DeepSeaShield, Keys.ImhotepShield, Keys.MedievalShield,
        Keys.FrostShield, Keys.EgyptianShield, Keys.CaptainShield,
    ];

    /// <summary>
    /// Has to keep the order of SkinItemKeys and ShieldType, because one index serves all three.
    /// Its length is also the limit for known looks: a top byte of 8 gives "CaptainShield", while 9
    /// falls back to 0.
    /// </summary>
    private static readonly string[] SkinTextureKeys =
    [
        "Shield", "ObsidianShield", "MarsShield", "DeepSeaShield", "ImhotepShield", "MedievalShield", "FrostShield",
        "EgyptianShield", "CaptainShield",
    ];

    /// <summary>
    /// Indexed by the dye number from BlockColors.GetColorIndex. The entries are null until
    /// UpdateLocalization has run.
    /// </summary>
    private readonly string[] _coloredItemNames = new string[ColoredItemKeys.Length];
    private readonly string[] _skinItemNames = new string[SkinItemKeys.Length];
    private readonly Rect[] _skinTextures = new Rect[SkinTextureKeys.Length];
    private Rect _coloredTexture;

    /// <summary>
    /// Replaces the durability of wood that the ItemTool constructor has just set.
    /// </summary>
    public ItemShield(short id) : base(id, ToolMaterial.Wood) => MaxDurability = ItemKinds.Find(id)!.Durability;

    public virtual ArmorType ArmorSlotType => ArmorType.Shield;

    public override Vector3 DroppableItemCorrectionRotate => new(-50, 170, 0);

    public override Vector3 HandViewItemCorrectionPosition => new(0, -0.4f, 0);

    public override Vector3 HandViewItemCorrectionRotate => Vector3.Zero;

    public override Vector3 HandViewItemCorrectionScale => new(2.5f, 2.5f, 2.5f);

    /// <summary>Looks that this client doesn't know are shown as the plain one.</summary>
    public static int GetSkinIndexFromRGB(int? rgb) =>
        rgb is { } value && (uint)value >> 24 < SkinTextureKeys.Length ? (int)((uint)value >> 24) : 0;

    public static ShieldType GetSkinTypeFromRGB(int? rgb) => (ShieldType)GetSkinIndexFromRGB(rgb);

    /// <summary>
    /// Also true for null and for unknown looks, so callers that care about the dye test for null
    /// themselves.
    /// </summary>
    public static bool IsDefaultSkin(int? rgb) => GetSkinIndexFromRGB(rgb) == 0;

    /// <summary>
    /// White leaves the picture untinted, for shields without a colour and for those with a special
    /// look.
    /// </summary>
    public static Color32 GetColor(int? rgb) =>
        rgb is { } value && IsDefaultSkin(rgb) ? BlockColors.ExtractColor(value) : new Color32(255, 255, 255);

    /// <summary>
    /// Null gives "Shield", 0x00FF0000 gives "ColoredShield" and 0x02FF0000 gives "MarsShield".
    /// </summary>
    public static string GetTextureName(int? rgb) =>
        rgb != null && IsDefaultSkin(rgb) ? ColoredTexture : SkinTextureKeys[GetSkinIndexFromRGB(rgb)];

    /// <summary>
    /// The mask matters for unknown looks: 0x20FF0000 counts as plain, and its top byte has to go
    /// to leave the dye 0xFF0000.
    /// </summary>
    public override int? GetColorOrDefaultValue(int? rgb, short? metadata) => IsDefaultSkin(rgb) ? (rgb ?? 0) & 0xFFFFFF : 0;

    /// <summary>
    /// The null test must come first, as IsDefaultSkin is true for null too and would pick the
    /// dyeable picture.
    /// </summary>
    public override Rect GetFace(short metadata, int? rgb) => rgb == null ? _texture
        : IsDefaultSkin(rgb) ? _coloredTexture
        : _skinTextures[GetSkinIndexFromRGB(rgb)];

    public override string GetName(short? metadata, int? rgb)
    {
        if (rgb is not { } value)
            return Name;
        if (!IsDefaultSkin(rgb))
            return _skinItemNames[GetSkinIndexFromRGB(rgb)];
        var dye = BlockColors.GetColorIndex(BlockColors.ExtractColor(value));
        // A colour that matches no dye has a negative index, which would be out of range for the
        // array.
        return dye < 0 ? Name : _coloredItemNames[dye];
    }

    public override void RegisterTexture(IMaterialResources materialResources)
    {
        base.RegisterTexture(materialResources);
        _coloredTexture = materialResources.GetBlockTextureRect(ColoredTexture);
        for (var i = 0; i < _skinTextures.Length; i++)
            _skinTextures[i] = materialResources.GetBlockTextureRect(SkinTextureKeys[i]);
    }

    public override void UpdateLocalization()
    {
        base.UpdateLocalization();
        for (var i = 0; i < ColoredItemKeys.Length; i++)
            _coloredItemNames[i] = LangResources.Get(ColoredItemKeys[i], "Items");
        for (var i = 0; i < SkinItemKeys.Length; i++)
            _skinItemNames[i] = LangResources.Get(SkinItemKeys[i], "Items");
    }

    /// <summary>Nothing is built, so that the tap puts the shield on, as it does with armour.</summary>
    protected override bool Use(in ItemUsage usage, out InteractionResult result) => Refuse(InteractionResult.EquipItem, out result);
}

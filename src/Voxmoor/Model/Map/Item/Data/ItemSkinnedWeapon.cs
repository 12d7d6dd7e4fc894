using Voxmoor.View.Materials;

namespace Voxmoor.Model.Map.Item.Data;

/// <summary>
/// Comes in several looks, some for each material. The top byte of an item's colour tells which; no colour and unknown
/// looks give the first.
/// </summary>
public abstract class ItemSkinnedWeapon<TSkinType>(short id, ToolMaterial toolMaterial) : ItemWeapon(id, toolMaterial)
    where TSkinType : struct, Enum
{
    private readonly Dictionary<TSkinType, string> _skinNames = [];
    private readonly Dictionary<TSkinType, Rect> _skinTextures = [];

    /// <summary>The looks of each material, in the order that colours count them.</summary>
    protected abstract IReadOnlyDictionary<ToolMaterial, TSkinType[]> SkinTypes { get; }

    private TSkinType[] Skins => SkinTypes.GetValueOrDefault(ToolMaterial) ?? [default];

    public TSkinType GetSkinTypeFromRGB(int? rgb)
    {
        var skins = Skins;
        var index = rgb is { } value ? (int)((uint)value >> 24) : 0;
        return index < skins.Length ? skins[index] : skins[0];
    }

    /// <summary>The picture of the weapon on bodies.</summary>
    public string GetModelTextureName(TSkinType skinType) => $"{skinType}{KeyName.ToCamelCase()}";

    /// <summary>Never tinted: the colour only holds the look.</summary>
    public override int? GetColorOrDefaultValue(int? rgb, short? metadata) => null;

    public override Rect GetFace(short metadata, int? rgb) => _skinTextures.GetValueOrDefault(GetSkinTypeFromRGB(rgb));

    public override string GetName(short? metadata, int? rgb) =>
        _skinNames.GetValueOrDefault(GetSkinTypeFromRGB(rgb)) ?? Name;

    public override void RegisterTexture(IMaterialResources materialResources)
    {
        foreach (var skin in Skins)
            _skinTextures[skin] = materialResources.GetBlockTextureRect($"{skin}{TextureName}");
    }

    public override void UpdateLocalization()
    {
        base.UpdateLocalization();
        _skinNames.Clear();
        foreach (var skin in Skins.Where(skin => !EqualityComparer<TSkinType>.Default.Equals(skin, default)))
            _skinNames[skin] = LangResources.Get(GetModelTextureName(skin), "Items");
    }
}

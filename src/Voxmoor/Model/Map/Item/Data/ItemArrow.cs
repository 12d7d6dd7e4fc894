/*
 * Gives arrows their texture and name by metadata, and tips them in a cauldron. Info is the table
 * behind it all: its keys are the valid metadata, and its entries supply the parts of texture
 * names and localization keys. RegisterTexture has to run before GetFace can give real textures. A
 * subclass can replace Info, the prefix and the sheet, and the same methods then work with those.
 */
using Voxmoor.Controller.Game;
using Voxmoor.Model.Map.Block;
using Voxmoor.View.Materials;

namespace Voxmoor.Model.Map.Item.Data;

/// <summary>Plain, or tipped with the potion that its metadata names.</summary>
public class ItemArrow(short id, ToolMaterial toolMaterial) : ItemTool(id, toolMaterial)
{
    /// <summary>
    /// Serves as texture name and also as the name shown for metadata that Info doesn't have.
    /// </summary>
    private const string UnknownTexture = "unknown_item";

    /// <summary>Potions without effect leave an arrow as it looks.</summary>
    private static readonly string[] DontHaveEffect = ["water"];

    /// <summary>
    /// By metadata; filled by RegisterTexture.
    /// </summary>
    private readonly Dictionary<short, Rect> _arrowTextures = [];
    private Rect _missingTexture;

    public virtual IReadOnlyDictionary<short, PotionInfo> Info => PotionHelper.ItemPotionInfos;

    public virtual string LocalizationSheetName => "Items";

    public virtual string TextureAndNamePrefix => "arrow_";

    public override int SubItemsCount => Info.Count;

    public override Vector3 DroppableItemCorrectionRotate => new(-60, -30, -90);

    public override Vector3 HandViewItemCorrectionPosition => new(0, 0.5f, 0);

    public override Vector3 HandViewItemCorrectionRotate => new(0, 20, 30);

    public override bool IsValidInventoryMetadata(short metadata) => Info.ContainsKey(metadata);

    /// <summary>
    /// Joins the prefix and the potion's texture name. For "water" this still gives "arrow_water",
    /// though RegisterTexture draws that arrow with the plain texture.
    /// </summary>
    public string GetTextureName(short metadata) =>
        Info.TryGetValue(metadata, out var potion) ? TextureAndNamePrefix + potion.PotionTexture : UnknownTexture;

    public override Rect GetFace(short metadata, int? rgb) =>
        _arrowTextures.TryGetValue(metadata, out var texture) ? texture : _missingTexture;

    public override string GetName(short metadata)
    {
        // Metadata 0 is the plain arrow and is answered before the table is asked, so an entry for
        // 0 wouldn't change its name.
        if (metadata == 0)
            return LangResources.Get(LangResources.Items.Arrow, LocalizationSheetName);
        // The key is the prefix in capitals and the potion type, such as "ARROW_" and the type.
        // The suffix is added after translation.
        return Info.TryGetValue(metadata, out var potion)
            ? LangResources.Get(TextureAndNamePrefix.ToUpperInvariant() + potion.PotionType, LocalizationSheetName) + potion.Suffix
            : UnknownTexture;
    }

    public override void RegisterTexture(IMaterialResources materialResources)
    {
        // With the prefix of this class the name is "arrow_arrow".
        var plain = materialResources.GetBlockTextureRect(TextureAndNamePrefix + "arrow");
        foreach (var (metadata, potion) in Info)
        {
            _arrowTextures[metadata] = DontHaveEffect.Contains(potion.PotionTexture)
                ? plain
                : materialResources.GetBlockTextureRect(TextureAndNamePrefix + potion.PotionTexture);
        }

        // Comes after the loop so that 0 stays plain even when Info has an entry for it.
        _arrowTextures[0] = plain;
        _missingTexture = materialResources.GetBlockTextureRect(UnknownTexture);
    }

    /// <summary>Dips it into a cauldron with a potion.</summary>
    protected override bool Use(in ItemUsage usage, out InteractionResult result)
    {
        if (!usage.IsAllowed(out result))
            return false;
        var cell = usage.HitCell;
        // Refuses anything but a cauldron, a cauldron without the potion bit, and one where that
        // bit is the only one set.
        if (cell.Id != BlockFactory.CauldronId || (cell.Metadata & BlocksDataValue.CauldronContainsPotion) == 0
            || cell.Metadata == BlocksDataValue.CauldronContainsPotion)
        {
            return Refuse(InteractionResult.ApplyItemError, out result);
        }

        // Writes back the cell that WithoutPotion makes of the one just checked, at the same
        // position.
        usage.Apply(usage.HitPosition, usage.WithoutPotion(cell));
        return Succeed(out result);
    }
}

/*
 * Looks up a potion's texture, name and validity by metadata in Info, which is the shared table in
 * PotionHelper unless a subclass overrides it. RegisterTexture has to run before GetFace can
 * return a registered picture, because it fills the cache that GetFace reads. Names are composed
 * on each call and need no such step. Using the potion changes only a cauldron.
 */
using Voxmoor.Controller.Game;
using Voxmoor.Model.Map.Block;
using Voxmoor.View.Materials;

namespace Voxmoor.Model.Map.Item.Data;

/// <summary>To drink. Its metadata says which potion it is.</summary>
public class ItemPotion : Item
{
    private const string UnknownTexture = "unknown_item";

    private readonly Dictionary<short, Rect> _potionTextures = [];
    private Rect _missingTexture;

    public ItemPotion(short id) : base(id) => MaxStackSize = 1;

    public virtual IReadOnlyDictionary<short, PotionInfo> Info => PotionHelper.ItemPotionInfos;

    public virtual string LocalizationSheetName => "Potions";

    public virtual string TextureAndNamePrefix => "potion_";

    public override int SubItemsCount => Info.Count;

    public override bool IsValidInventoryMetadata(short metadata) => Info.ContainsKey(metadata);

    /// <summary>
    /// The prefix comes from the subclass and the rest from the table, so the texture "healing"
    /// gives "potion_healing" here.
    /// </summary>
    public string GetTextureName(short metadata) =>
        Info.TryGetValue(metadata, out var potion) ? TextureAndNamePrefix + potion.PotionTexture : UnknownTexture;

    public override Rect GetFace(short metadata, int? rgb) =>
        _potionTextures.TryGetValue(metadata, out var texture) ? texture : _missingTexture;

    /// <summary>
    /// The suffix is joined after translation, so the levels of a potion share one localization
    /// key. Metadata missing from Info shows the texture key itself as the name.
    /// </summary>
    public override string GetName(short metadata) => Info.TryGetValue(metadata, out var potion)
        ? LangResources.Get(potion.PotionType, LocalizationSheetName) + potion.Suffix
        : UnknownTexture;

    public override void RegisterTexture(IMaterialResources materialResources)
    {
        foreach (var metadata in Info.Keys)
            _potionTextures[metadata] = materialResources.GetBlockTextureRect(GetTextureName(metadata));
        _missingTexture = materialResources.GetBlockTextureRect(UnknownTexture);
    }

    /// <summary>Names are looked up whenever they are asked for.</summary>
    public override void UpdateLocalization()
    {
    }

    /// <summary>Pours it into a cauldron.</summary>
    protected override bool Use(in ItemUsage usage, out InteractionResult result)
    {
        if (!usage.IsAllowed(out result))
            return false;
        if (usage.HitCell.Id != BlockFactory.CauldronId)
            return Refuse(InteractionResult.ApplyItemError, out result);
        // The new cell goes to HitPosition, since the cauldron itself changes and not the cell
        // before it.
        usage.Apply(usage.HitPosition, usage.WithoutPotion(usage.HitCell));
        return Succeed(out result);
    }
}

/*
 * Shows spawn eggs by the creature number in their metadata. EggTypes, built once from the enum
 * and the known pictures, decides which numbers are valid, and the name and texture lookups both
 * depend on it. RegisterTexture fills the pictures that GetFace returns.
 */
using Voxmoor.Data.Pictures;
using Voxmoor.Protocol;
using Voxmoor.View.Materials;

namespace Voxmoor.Model.Map.Item.Data;

/// <summary>Its metadata is the kind of creature in it.</summary>
public class ItemSpawnEgg(short id) : Item(id)
{
    private const string MissingTexture = "egg";
    private const string TextureSuffix = "_spawn_egg";

    /// <summary>All whose egg has a picture.</summary>
    private static readonly HashSet<pMapEntityType> EggTypes =
        [.. Enum.GetValues<pMapEntityType>().Where(type => ItemPictures.SpawnEggs.Contains(CreatureKey((short)type) + TextureSuffix))];

    private readonly Dictionary<short, Rect> _eggTextures = [];
    private Rect _missingTexture;

    public override int SubItemsCount => EggTypes.Count;

    public override bool IsValidInventoryMetadata(short metadata) => EggTypes.Contains((pMapEntityType)metadata);

    /// <summary>
    /// A type written as CaveSpider would give "cave_spider_spawn_egg", the same form by which
    /// EggTypes was filtered.
    /// </summary>
    public string GetTextureName(short metadata) =>
        IsValidInventoryMetadata(metadata) ? CreatureKey(metadata) + TextureSuffix : MissingTexture;

    public override Rect GetFace(short metadata, int? rgb) =>
        _eggTextures.TryGetValue(metadata, out var texture) ? texture : _missingTexture;

    /// <summary>
    /// The translated pattern has a "{0}" where the creature's name goes. The "Mobs" sheet is keyed
    /// in upper case, hence the conversion.
    /// </summary>
    public override string GetName(short metadata) => IsValidInventoryMetadata(metadata)
        ? LangResources.Get(LangResources.Items.SpawnEgg, "Items").Replace("{0}", LangResources.Get(CreatureKey(metadata).ToUpperInvariant(), "Mobs"))
        : LangResources.Get("UNKNOWN", "Mobs");

    public override void RegisterTexture(IMaterialResources materialResources)
    {
        foreach (short metadata in EggTypes.Select(type => (short)type))
            _eggTextures[metadata] = materialResources.GetBlockTextureRect(GetTextureName(metadata));
        _missingTexture = materialResources.GetBlockTextureRect(MissingTexture);
    }

    /// <summary>Names are looked up whenever they are asked for.</summary>
    public override void UpdateLocalization()
    {
    }

    /// <summary>
    /// A number outside the enum turns into its digits here, so the callers that take metadata from
    /// items check IsValidInventoryMetadata first.
    /// </summary>
    private static string CreatureKey(short metadata) => ((pMapEntityType)metadata).ToString().FromCamelCaseToLowerSnakeCase();
}

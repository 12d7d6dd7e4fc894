/*
 * Keeps the names, tiles and item rule of head blocks in one table keyed by metadata.
 * UpdateLocalization and RegisterTexture fill its entries, so they have to run before GetName and
 * GetFace: until then a name is empty and there is no tile to index. Lookups for a placed block
 * fall back to the skeleton, while the item check takes nothing but the numbers in the table.
 */
using Voxmoor.Controller.Game;
using Voxmoor.View.Materials;

namespace Voxmoor.Model.Map.Block.Data;

/// <summary>The head of a monster. Players carry it, but only the server puts it down.</summary>
public class HeadBlock(short id, BlockMaterial material) : Block(id, material)
{
    /// <summary>
    /// The keys are 0, 2 and 4. Metadata 3 is therefore refused as an item, yet a block that
    /// carries it is still drawn and named as a skeleton head.
    /// </summary>
    private readonly Dictionary<short, HeadInfos> _itemHeadInfos = new()
    {
        [(short)HeadMetadata.ZombieHead] = new("ZOMBIE_HEAD", "zombie_head"),
        [(short)HeadMetadata.SkeletonHead] = new("SKELETON_HEAD", "skeleton_head"),
        [(short)HeadMetadata.Creeper] = new("CREEPER_HEAD", "creeper_head"),
    };

    public enum HeadMetadata : short
    {
        SkeletonHead = 0,
        ZombieHead = 2,
        Creeper = 4,
    }

    public override bool MetadataIsAvailable => true;

    public override bool IsValidInventoryMetadata(short metadata) => _itemHeadInfos.ContainsKey(metadata);

    public override bool CanBePlaced(CardinalDirections side, Vector3i hitPosition, out InteractionResult interactionResult) =>
        Decide(false, out interactionResult);

    public override Rect GetFace(CubeFace face, CardinalDirections dir, byte metadata) => InfosOf(metadata).Textures[(int)face];

    public override string GetName(byte metadata) => InfosOf(metadata).Name;

    public override void RegisterTexture(IMaterialResources materialResources)
    {
        // Select keeps the order of TextureNames, which lets GetFace use the face's number as the
        // index.
        foreach (var head in _itemHeadInfos.Values)
            head.Textures = [.. head.TextureNames.Select(name => materialResources.GetBlockTextureRect(name))];
    }

    public override void UpdateLocalization()
    {
        // The text is stored, so this has to run again when the language changes.
        foreach (var head in _itemHeadInfos.Values)
            head.Name = LangResources.Get(head.LocalizationKey, "Items");
    }

    /// <summary>Any other number shows the skeleton.</summary>
    private HeadInfos InfosOf(byte metadata) => _itemHeadInfos.GetValueOrDefault(metadata) ?? _itemHeadInfos[(short)HeadMetadata.SkeletonHead];

    /// <summary>One head. Its tiles stand in the order of <see cref="CubeFace"/>.</summary>
    private sealed class HeadInfos(string localizationKey, string tile)
    {
        public string LocalizationKey => localizationKey;
        public string Name { get; set; } = "";
        public string[] TextureNames { get; } = [$"{tile}_face", $"{tile}_back", $"{tile}_right", $"{tile}_left", $"{tile}_top", $"{tile}_bottom"];
        public Rect[] Textures { get; set; } = [];
    }
}

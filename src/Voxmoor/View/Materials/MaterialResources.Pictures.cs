/*
 * Loads and caches the skins of players and creatures, and puts the atlas of a texture pack onto
 * the materials. Skins are loaded at the first request and stay cached until they are unloaded. A
 * change of pack runs through SetTexturePack, which gets the atlas at once or asynchronously, and
 * ends in UpdateTexturePack, which hands it to the materials that show blocks.
 */
using GameEngine.Diagnostics;
using GameEngine.Graphics;
using GameEngine.Resources;
using Voxmoor.Config;
using Voxmoor.Data.Pictures;
using Voxmoor.Model.Core;
using Voxmoor.Model.Options;
using Voxmoor.Model.Persistence;

namespace Voxmoor.View.Materials;

// Texture packs and skins. Main thread only.
public partial class MaterialResources
{
    private const string MapEntitySkinsPath = "Images/MapEntitySkins";
    private const string SinglePack = "Single";

    /// <summary>The sets that show the atlas of the texture pack; fluids and fire have pictures of their own.</summary>
    private static readonly ChunkletMaterialType[] AtlasTypes =
    [
        ChunkletMaterialType.Opaque, ChunkletMaterialType.Transparent, ChunkletMaterialType.Transparent1Side,
        ChunkletMaterialType.Transparent2Side, ChunkletMaterialType.Translucent,
    ];

    private readonly Dictionary<string, Texture2D> _playerSkinTextures = [];
    /// <summary>
    /// First by pack, then by file name, so that each pack has its own cache.
    /// </summary>
    private readonly Dictionary<string, Dictionary<string, Texture2D>> _mapEntitySkinTextures = [];

    public Texture2D? GetPlayerSkinTexture(ResourceLocation location) =>
        LoadAndCacheTexture(_playerSkinTextures, location.Filename, location.ResourcePath);

    public Texture2D GetMapEntitySkinTexture(string name, int? skinIndex = null)
    {
        // With an index the name is also the folder: ("Pig", 2) loads Pig/Pig_2. Without one,
        // "Pig" is looked up as Single/Pig.
        var (pack, file) = skinIndex is { } index ? (name, $"{name}_{index}") : (SinglePack, name);
        if (LoadAndCacheTexture(CacheOf(pack), file, $"{MapEntitySkinsPath}/{pack}/{file}") is { } texture)
            return texture;
        Log.Error($"Texture with index: {skinIndex} not found in skin pack {name}!");
        // Callers always get a texture; the white one is not cached, so a missing skin is searched
        // for and logged again each time.
        return Texture2D.White;
    }

    public Texture2D GetEquineSpotTexture(string mobName, int skinIndex) =>
        GetMapEntityPartTexture(mobName, skinIndex, "Spot");

    public void UnloadSkinTextures()
    {
        // The inner caches are emptied but stay in the table, where CacheOf finds them again.
        foreach (var pack in _mapEntitySkinTextures.Values)
            Unload(pack);
        Unload(_playerSkinTextures);
    }

    public void UpdatePlayerSkinsStyle()
    {
        // Emptied before PlayerSkins.Init, so that skins asked for from there on are loaded anew
        // and not taken from the old style.
        Unload(_playerSkinTextures);
        PlayerSkins.Init(this);
        UpdatePlayerSkinIconsStyle();
    }

    private static Texture2D? LoadAndCacheTexture(Dictionary<string, Texture2D> cache, string name, string path)
    {
        // A cached texture may have been destroyed elsewhere; then it is loaded again and replaces
        // the dead entry.
        if (cache.TryGetValue(name, out var known) && known.IsAlive)
            return known;
        if (ResourceLibrary.Load<Texture2D>(path) is not { } texture)
            return null;
        return cache[name] = texture;
    }

    private static void Unload(Dictionary<string, Texture2D> cache)
    {
        foreach (var texture in cache.Values)
            ResourceLibrary.Unload(texture);
        // Without this the cache would go on holding textures that were just unloaded.
        cache.Clear();
    }

    private static void UpdatePlayerSkinIconsStyle()
    {
        // If either the atlas or the picture of the chosen style is missing, the icons stay as
        // they are.
        if (AtlasResources.SkinIcons is { } icons
            && ResourceLibrary.Load<Texture2D>($"Atlases/SkinIcons/{Prefs.SkinsStyle.Value}SkinIcons") is { } texture)
        {
            icons.ReplaceTexture(texture);
        }
    }

    private Texture2D GetMapEntityPartTexture(string name, int skinIndex, string part)
    {
        // Part pictures lie one folder deeper than whole skins: ("Pig", 2, "Spot") loads
        // Pig/PigSpot/PigSpot_2. The cache is keyed by PigSpot, apart from the skins of Pig.
        var pack = name + part;
        var file = $"{pack}_{skinIndex}";
        if (LoadAndCacheTexture(CacheOf(pack), file, $"{MapEntitySkinsPath}/{name}/{pack}/{file}") is { } texture)
            return texture;
        Log.Error($"Texture with name: {file} not found in skin pack {pack}!");
        return new Texture2D(0, 0);
    }

    private Dictionary<string, Texture2D> CacheOf(string pack)
    {
        if (!_mapEntitySkinTextures.TryGetValue(pack, out var cache))
            _mapEntitySkinTextures[pack] = cache = [];
        return cache;
    }

    private void SetTexturePack(TexturePack pack)
    {
        Loggers.Important.Info(() => $"SetTexturePack {pack}");
        // At once: its pictures may still be on their way when the land gets its new tints.
        _biomeColorService.CheckAndSetIsColoredSkinPack(pack);
        var atlases = GlobalConfig.Instance.TexturePack;
        if (pack.IsAssetCatalog())
        {
            // Returns before the atlas is there; until the callback runs, the materials keep the
            // pictures they have.
            atlases.LoadAssetAsync(pack, atlas => UpdateTexturePack(pack, atlas)).Forget();
            return;
        }

        atlases.Release();
        UpdateTexturePack(pack, ResourceLibrary.Load<Texture2D>($"Atlases/Items/{pack}"));
    }

    /// <summary>
    /// A null atlas is passed on as well and takes the picture off the materials.
    /// </summary>
    private void UpdateTexturePack(TexturePack pack, Texture2D? atlas)
    {
        Loggers.Important.Info(() => $"UpdateTexturePack {pack} hasTexture:{atlas != null}");
        // Set on every atlas from the one shared layout, because the packs bring only pictures.
        if (atlas != null)
            (atlas.MaxMipLevel, atlas.Tiles) = (_textures.MaxMipLevel, AtlasLayout.Columns);
        // The Texture setter also reaches the farther levels and the tinted copies, so one call
        // per set is enough.
        foreach (var type in AtlasTypes)
            GetChunkletMaterial(type).Texture = atlas;
        BlockParticlesChunkletMaterial.Texture = atlas;
        EatingParticlesMaterial.MainTexture = atlas;
        ChestHighlightMaterial.MainTexture = atlas;
        _breakCursorMaterial.MainTexture = atlas;
        // These variants are materials of their own, outside the chunklet sets, and need the atlas
        // separately.
        foreach (var variants in _uiMaterials.Concat(_blockItemsMaterials.Values))
            variants.ForEach(material => material.MainTexture = atlas);
        _enchantedBookMaterial.MainTexture = ResourceLibrary.Load<Texture2D>($"Images/AnimatedBlocks/{pack}/Book");
        // Last, when the materials already carry the new atlas, so that items built from here on
        // meet the new state.
        _itemMeshBuilder.ClearItemCache();
    }
}

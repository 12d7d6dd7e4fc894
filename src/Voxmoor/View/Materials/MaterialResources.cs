/*
 * Builds the game's materials once and answers requests for them by type and feature. The
 * constructor loads the atlas layouts, fills the tables for chunklets, entities, equipment, block
 * items and interface, and then sets the texture pack. Afterwards the tables are only read; a
 * signal about a new pack changes the pictures on the materials, so users can keep the references
 * they got. Names of tiles are turned into rectangles through the two layouts.
 */
using GameEngine.Graphics;
using GameEngine.Resources;
using Testables.Module;
using Voxmoor.Config;
using Voxmoor.Model.Map;
using Voxmoor.Model.Map.Block;
using Voxmoor.Model.Map.Block.Builder;
using Voxmoor.Model.Persistence;
using Voxmoor.Signals.Options.Model;
using Zorv.Signal;

namespace Voxmoor.View.Materials;

using Material = GameEngine.Graphics.Material;

/// <remarks>
/// Makes every material at the start; later only pictures change. One material may serve in several sets, so that a new
/// picture reaches all its users at once.
/// </remarks>
public partial class MaterialResources : IMaterialResources
{
    /// <summary>
    /// Compared by name in ChunkletMaterial, which gives materials with this shader no picture.
    /// </summary>
    internal const string EmptyShader = "Empty";

    private const string MipLevelShaderProperty = "_MaxMipMapLevel";
    private const string CutoffProperty = "_Cutoff";
    private const int EnchantmentAndMask = (int)(MaterialFeature.Enchantment | MaterialFeature.AlphaMask);

    private static readonly Color EnchantmentColor = new(0.32f, 0.054f, 0.88f);

    /// <summary>By type: the shader, and the features of which entities need all combinations.</summary>
    private static readonly (EntityMaterialType Type, string Shader, int Features)[] EntityShaders =
    [
        (EntityMaterialType.Empty, EmptyShader, 0),
        (EntityMaterialType.Opaque, "Entity/Opaque", 3),
        (EntityMaterialType.Transparent, "Entity/Transparent", 109),
        (EntityMaterialType.Transparent2Side, "Entity/Transparent2side", 101),
        (EntityMaterialType.Translucent, "Entity/Semi-transparent", 3),
        (EntityMaterialType.Translucent2Side, "Entity/Semi-transparent2Side", 3),
        (EntityMaterialType.TranslucentZPrePass, "Entity/Semi-transparentZPrePass", 2),
        (EntityMaterialType.Outline, "Entity/Outline", 3),
        (EntityMaterialType.OutlineTransparent, "Entity/OutlineTransparent", 109),
    ];

    /// <summary>
    /// Indexed by the number of the type, which needs enum values that run from zero without gaps.
    /// A slot stays null until Register fills it.
    /// </summary>
    private readonly ChunkletMaterial?[] _chunkletMaterials =
        new ChunkletMaterial?[Enum.GetValues<ChunkletMaterialType>().Length];

    private readonly Dictionary<EntityMaterialType, MaterialVariants> _entityMaterials = [];
    /// <summary>
    /// Holds fewer types than the entity table; GetVariant falls back to Opaque for the others.
    /// </summary>
    private readonly Dictionary<EntityMaterialType, MaterialVariants> _toolArmorMaterials;
    private readonly Dictionary<EntityMaterialType, MaterialVariants> _blockItemsMaterials;
    /// <summary>
    /// Indexed by the number of the UiMaterialType, so the order in the constructor must follow
    /// that enum.
    /// </summary>
    private readonly MaterialVariants[] _uiMaterials;
    private readonly TextureData _textures;
    private readonly TextureData _toolArmorTextures;
    private readonly Material _breakCursorMaterial;
    private readonly Material _enchantedBookMaterial;
    private readonly IItemMeshBuilder _itemMeshBuilder;
    private readonly IBiomeColorService _biomeColorService;

    public MaterialResources(
        IItemMeshBuilder itemMeshBuilder, IBiomeColorService biomeColorService, MySignals signals,
        [Resource("Materials/Opaque")] Material opaque,
        [Resource("Materials/BlockItems")] Material blockItems,
        [Resource("Materials/Transparent2SideBlocks")] Material transparent2Side,
        [Resource("Materials/Semi-transparent")] Material translucent,
        [Resource("Materials/HandMaterial")] Material hand,
        [Resource("Materials/UI")] Material ui,
        [Resource("Materials/UIOpaque")] Material uiOpaque,
        [Resource("Materials/Water")] Material water,
        [Resource("Materials/ToolArmor")] Material toolArmor,
        [Resource("Materials/WaterFlow")] Material waterFlow,
        [Resource("Materials/Lava")] Material lava,
        [Resource("Materials/LavaFlow")] Material lavaFlow,
        [Resource("Materials/Cursor/BreakCursor")] Material breakCursor,
        [Resource("Materials/BlockParticles")] Material blockParticles,
        [Resource("Materials/Particles/Eat")] Material eatingParticles,
        [Resource("Materials/FireBlock")] Material fireBlock,
        [Resource("Materials/TransparentBlocks")] Material transparentBlocks,
        [Resource("Materials/Particles/ChestUVScroll")] Material chestHighlight,
        [Resource("Materials/Book")] Material enchantedBook)
    {
        _itemMeshBuilder = itemMeshBuilder;
        _biomeColorService = biomeColorService;
        _breakCursorMaterial = breakCursor;
        _enchantedBookMaterial = enchantedBook;
        EatingParticlesMaterial = eatingParticles;
        ChestHighlightMaterial = chestHighlight;
        HandChunkletMaterial = CreateChunkletMaterial(ChunkletMaterialType.None, hand);
        BlockParticlesChunkletMaterial = CreateChunkletMaterial(ChunkletMaterialType.None, blockParticles);

        // All texture packs share one layout.
        _textures = LoadTextureData("Atlases/Items/Renovation");
        _toolArmorTextures = LoadTextureData("Atlases/Equipment/Equipment");
        // Has to come before Register, which copies the nearest material for the tinted variants;
        // set later, the level would be missing on the copies.
        foreach (var material in new[] { opaque, transparentBlocks, transparent2Side, translucent })
            material.SetInt(MipLevelShaderProperty, _textures.MaxMipLevel);

        var empty = new Material(EmptyShader);
        Register(ChunkletMaterialType.Opaque, opaque);
        // With fancy graphics the nearest level has holes and all farther ones are opaque; with
        // plain graphics every level is opaque. The setting is read only here, so a change does
        // not rebuild the set.
        Register(ChunkletMaterialType.Transparent, Prefs.FancyGraphics.Value ? transparentBlocks : opaque, opaque);
        Register(ChunkletMaterialType.Transparent1Side, transparentBlocks);
        // Levels 0 and 1 draw as usual; from level 2 on the empty material stands in, so these
        // blocks vanish in the distance.
        Register(ChunkletMaterialType.Transparent2Side, transparent2Side, transparent2Side, empty);
        Register(ChunkletMaterialType.Translucent, translucent);
        Register(ChunkletMaterialType.Water, water);
        Register(ChunkletMaterialType.WaterFlow, waterFlow);
        Register(ChunkletMaterialType.Lava, lava);
        Register(ChunkletMaterialType.LavaFlow, lavaFlow);
        Register(ChunkletMaterialType.Fire, fireBlock);

        foreach (var (type, shader, features) in EntityShaders)
            _entityMaterials[type] = new MaterialVariants(new Material(shader), features);
        // Opaque uses the loaded material itself, while the other kinds made from it are copies,
        // because each needs another shader.
        _toolArmorMaterials = new()
        {
            [EntityMaterialType.Empty] = new(new Material(EmptyShader), 0),
            [EntityMaterialType.Opaque] = new(toolArmor, (int)MaterialFeature.Enchantment),
            [EntityMaterialType.Transparent] = VariantsOf(toolArmor, EntityMaterialType.Transparent, EnchantmentAndMask),
            // Pieces have holes in which the body shows, with a border, too.
            [EntityMaterialType.Outline] =
                VariantsOf(toolArmor, EntityMaterialType.OutlineTransparent, (int)MaterialFeature.Enchantment),
            [EntityMaterialType.OutlineTransparent] =
                VariantsOf(toolArmor, EntityMaterialType.OutlineTransparent, EnchantmentAndMask),
        };
        // Only these three types exist for block items; a request for another one is logged and
        // answered with Opaque.
        _blockItemsMaterials = new()
        {
            [EntityMaterialType.Opaque] = new(blockItems, (int)MaterialFeature.Enchantment),
            [EntityMaterialType.Transparent2Side] = VariantsOf(blockItems, EntityMaterialType.Transparent2Side, 0),
            [EntityMaterialType.Translucent] = VariantsOf(blockItems, EntityMaterialType.Translucent, 0),
        };
        _uiMaterials = [new(ui, EnchantmentAndMask), new(uiOpaque, (int)MaterialFeature.Enchantment)];

        // The builder receives this object, so the tables above must be complete; it also has to
        // come before SetTexturePack, which ends by clearing the builder's item cache.
        itemMeshBuilder.InitMaterials(this);
        ShaderGlobals.SetTexture("_NoiseTex", LoadNoise());
        ShaderGlobals.SetColor("_EnchantmentColor", EnchantmentColor);
        SetTexturePack(GlobalConfig.GetDefaultTexturePack());
        // The chosen pack may arrive later; until then the materials show what the call for the
        // default pack has given them.
        SetTexturePack(Prefs.TexturePack.Value);
        UpdatePlayerSkinIconsStyle();
        // Subscribed last, so that no signal meets tables that are only half filled.
        signals.Subscribe<TexturePackUpdatedSignal>(signal => SetTexturePack(signal.NewTexturePack));
    }

    public IChunkletMaterial BlockParticlesChunkletMaterial { get; }

    public Material ChestHighlightMaterial { get; }

    public Material EatingParticlesMaterial { get; }

    public IChunkletMaterial HandChunkletMaterial { get; }

    public Material GetBlockItemsMaterial(MaterialFeature mask) =>
        _blockItemsMaterials[EntityMaterialType.Opaque].GetVariant(mask);

    public Material GetBlockItemsMaterial(EntityMaterialType type, MaterialFeature mask) =>
        GetVariant(_blockItemsMaterials, nameof(_blockItemsMaterials), type, mask);

    /// <summary>
    /// An unknown name gives the default value, a rectangle of zeros, and no error or log entry.
    /// </summary>
    public Rect GetBlockTextureRect(string name) => _textures.Rects.GetValueOrDefault(name);

    public IChunkletMaterial GetChunkletMaterial(Block block) => GetChunkletMaterial(ChooseType(block));

    /// <summary>
    /// The null mark relies on the type having been registered in the constructor; for one that was
    /// not, such as None, the result is null.
    /// </summary>
    public IChunkletMaterial GetChunkletMaterial(ChunkletMaterialType type) => _chunkletMaterials[(int)type]!;

    /// <summary>
    /// Unlike the lookups for equipment and block items this has no fallback: a type missing from
    /// EntityShaders throws.
    /// </summary>
    public Material GetEntityMaterial(EntityMaterialType type, MaterialFeature mask) =>
        _entityMaterials[type].GetVariant(mask);

    public Material GetUiMaterial(UiMaterialType type, MaterialFeature mask) => _uiMaterials[(int)type].GetVariant(mask);

    public Material GetToolArmorMaterial(MaterialFeature mask) =>
        _toolArmorMaterials[EntityMaterialType.Opaque].GetVariant(mask);

    public Material GetToolArmorMaterial(EntityMaterialType type, MaterialFeature mask) =>
        GetVariant(_toolArmorMaterials, nameof(_toolArmorMaterials), type, mask);

    public Rect GetToolArmorTextureRect(string name) => _toolArmorTextures.Rects.GetValueOrDefault(name);

    /// <summary>
    /// The first match wins, so the order matters: leaves stay Transparent, with their change at a
    /// distance, even if the block also counts as translucent. Ladders and bamboo are picked by id,
    /// whatever their material. The types for water and lava are never chosen here; who draws
    /// fluids must ask for them by type.
    /// </summary>
    private static ChunkletMaterialType ChooseType(Block block)
    {
        var material = block.Material;
        if (material == BlockMaterial.Fire)
            return ChunkletMaterialType.Fire;
        if (material == BlockMaterial.Leaves)
            return ChunkletMaterialType.Transparent;
        if (block.IsTranslucent)
            return ChunkletMaterialType.Translucent;
        if (material == BlockMaterial.Vines || material == BlockMaterial.Plants
            || block.Id is BlockFactory.LadderId or BlockFactory.BambooId)
        {
            return ChunkletMaterialType.Transparent2Side;
        }

        // What is neither fully opaque nor caught above, such as a block with gaps, is drawn with
        // the one-sided material.
        return block.IsFullyOpaque ? ChunkletMaterialType.Opaque : ChunkletMaterialType.Transparent1Side;
    }

    private static ChunkletMaterial CreateChunkletMaterial(ChunkletMaterialType type, params Material[] levels) =>
        new ChunkletMaterial(type, levels).CreateColoredMaterials();

    private static TextureData LoadTextureData(string path)
    {
        if (ResourceLibrary.Load<TextureData>(path) is { } data)
            return data;
        Log.Error($"Missing texture data {path}");
        // An atlas without entries keeps the start going; each name looked up in it then gives the
        // zero rectangle.
        return new TextureData("<TextureAtlas/>");
    }

    private static Texture? LoadNoise()
    {
        if (ResourceLibrary.Load<Texture2D>("Images/PerlinNoise") is not { } noise)
            return null;
        // Repeating lets shaders read beyond the edge of the picture without a border. This
        // changes the loaded texture itself, not a copy.
        noise.Wrap = TextureWrap.Repeat;
        noise.Filter = TextureFilter.Bilinear;
        return noise;
    }

    /// <summary>
    /// Works on a copy, so the source keeps its own shader. The shader is the one entities use for
    /// the same type, which keeps equipment and block items in step with EntityShaders; a type not
    /// listed there makes First throw.
    /// </summary>
    private static MaterialVariants VariantsOf(Material source, EntityMaterialType type, int features)
    {
        var copy = source.Copy();
        copy.Name = type.ToString();
        copy.Shader = Shader.Find(EntityShaders.First(entry => entry.Type == type).Shader)!;
        // Not every shader has a cutoff, so it is set only where the property exists.
        if (copy.HasProperty(CutoffProperty))
            copy.SetFloat(CutoffProperty, 1);
        return new MaterialVariants(copy, features);
    }

    /// <summary>
    /// The name serves the log only. Each table passed in must have an Opaque entry, since the
    /// fallback reads it without a check and would throw.
    /// </summary>
    private static Material GetVariant(
        Dictionary<EntityMaterialType, MaterialVariants> table, string name, EntityMaterialType type, MaterialFeature mask)
    {
        if (table.TryGetValue(type, out var variants))
            return variants.GetVariant(mask);
        Log.Error($"{name} doesn't have EntityMaterialType: {type}");
        return table[EntityMaterialType.Opaque].GetVariant(mask);
    }

    /// <summary>
    /// The first level given is the nearest and the one the tinted copies are made from.
    /// Registering a type again would replace its set, and users of the old one would get no new
    /// pictures.
    /// </summary>
    private void Register(ChunkletMaterialType type, params Material[] levels) =>
        _chunkletMaterials[(int)type] = CreateChunkletMaterial(type, levels);
}

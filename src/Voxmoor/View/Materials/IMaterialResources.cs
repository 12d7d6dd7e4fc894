using GameEngine.Graphics;
using Voxmoor.Config;
using Voxmoor.Model.Map.Block;

namespace Voxmoor.View.Materials;

/// <summary>
/// The materials and texture atlases of the game. Rectangles and materials may be asked for on any thread, skins on the
/// main thread only.
/// </summary>
public interface IMaterialResources
{
    /// <summary>For the crumbs of blocks.</summary>
    IChunkletMaterial BlockParticlesChunkletMaterial { get; }

    Material ChestHighlightMaterial { get; }

    Material EatingParticlesMaterial { get; }

    /// <summary>Wears the player's skin.</summary>
    IChunkletMaterial HandChunkletMaterial { get; }

    Material GetBlockItemsMaterial(MaterialFeature mask);

    Material GetBlockItemsMaterial(EntityMaterialType type, MaterialFeature mask);

    /// <summary>The place of a tile or picture; the zero rectangle for an unknown name.</summary>
    Rect GetBlockTextureRect(string name);

    IChunkletMaterial GetChunkletMaterial(Block block);

    IChunkletMaterial GetChunkletMaterial(ChunkletMaterialType type);

    Material GetEntityMaterial(EntityMaterialType type, MaterialFeature mask);

    Texture2D GetEquineSpotTexture(string mobName, int skinIndex);

    Texture2D GetMapEntitySkinTexture(string name, int? skinIndex = null);

    /// <param name="mask">Enchantment for enchanted items.</param>
    Material GetUiMaterial(UiMaterialType type, MaterialFeature mask);

    Texture2D? GetPlayerSkinTexture(ResourceLocation location);

    // Effects of special skins; none while graphics are plain.
    Material? GetArmorFXMaterial(ArmorSkinType skin);

    Material? GetSwordFXMaterial(SwordSkinType skin);

    Material? GetAxeFXMaterial(AxeSkinType skin);

    Material GetToolArmorMaterial(MaterialFeature mask);

    Material GetToolArmorMaterial(EntityMaterialType type, MaterialFeature mask);

    /// <summary>The zero rectangle for an unknown name.</summary>
    Rect GetToolArmorTextureRect(string name);

    void UnloadSkinTextures();

    /// <summary>Takes over the player's choice of drawing style.</summary>
    void UpdatePlayerSkinsStyle();
}

using GameEngine.Graphics;
using Voxmoor.Service.Clans.Icon.Data;

namespace Voxmoor.Service.Clans.Icon;

/// <summary>Composes a clan's logo out of what the player picks.</summary>
public interface IClanIconCreationService
{
    Texture2D? FinalIconTexture { get; }
    IReadOnlyList<ClanIconTextureData> TextureData { get; }
    IEnumerable<ClanIconTextureData> SelectedTextures { get; }

    void SetTexture(ClanIconTextureData textureData);

    byte[] EncodeTextureToPng();

    void RandomizeClanIcon();

    /// <summary>As the server gets it. Belongs to the caller.</summary>
    Texture2D GetTextureResizedViaMipMap();

    void Load();

    void Release();
}

using GameEngine.Graphics;
using Voxmoor.Tools.Utils.Textures.Data;

namespace Voxmoor.Tools.Utils.Textures;

/// <summary>
/// Packs many small pictures into one that a shared material shows. It does so once for several changes; until then a
/// new picture must be shown by itself.
/// </summary>
public class TextureAtlasPacker(int rebuildAtlasAfterNewRegistrations, Material sharedMaterial) : IDisposable
{
    private readonly TextureAtlas _textureAtlas = new();
    private readonly int _rebuildAtlasAfterNewRegistrations = rebuildAtlasAfterNewRegistrations;
    private readonly Dictionary<long, TextureInfo> _registeredTextures = [];
    private readonly List<long> _alreadyPackedTextures = [];
    private readonly Material _sharedMaterial = sharedMaterial;

    // Registrations minus releases since the last packing.
    private int _textureChangesQuantity;

    public void RegisterTexture(TextureInfo textureInfo)
    {
        if (!_registeredTextures.TryAdd(textureInfo.Id, textureInfo))
            return;
        _textureChangesQuantity++;
        RebuildAtlasIfNeed();
    }

    public void ReleaseTexture(long textureId)
    {
        if (!_registeredTextures.Remove(textureId))
            return;
        _textureChangesQuantity--;
        _alreadyPackedTextures.Remove(textureId);
        RebuildAtlasIfNeed();
    }

    public void RebuildAtlasIfNeed()
    {
        if (Math.Abs(_textureChangesQuantity) == _rebuildAtlasAfterNewRegistrations)
            RebuildAtlas();
    }

    public bool IsTexturePacked(long textureId) => _alreadyPackedTextures.Contains(textureId);

    /// <summary>The shared material, and the coordinates turned into those of the atlas in place.</summary>
    public (Material Material, Vector2[] UV) GetPackedData(long textureId, Vector2[] originalUV) =>
        (_sharedMaterial, _textureAtlas.ConvertUVForTexture(textureId, originalUV));

    public Texture2D? GetSingleTextureData(long textureId) => _registeredTextures.GetValueOrDefault(textureId)?.Texture;

    public virtual void Dispose()
    {
        _textureAtlas.Dispose();
        _registeredTextures.Clear();
        _alreadyPackedTextures.Clear();
        GC.SuppressFinalize(this);
    }

    private void RebuildAtlas()
    {
        _textureChangesQuantity = 0;
        var present = _registeredTextures.Values.Where(info => info.HasTexture).ToArray();
        _textureAtlas.GenerateWithIds([.. present.Select(info => (info.Texture!, info.Id))]);
        _alreadyPackedTextures.Clear();
        _alreadyPackedTextures.AddRange(present.Select(info => info.Id));
        _sharedMaterial.MainTexture = _textureAtlas.GeneratedTextureAtlas;
    }
}

/*
 * Owns one atlas texture and has TexturePacker fill it. GenerateWithIds packs the pictures and
 * keeps each rectangle under its id, and ConvertUVForTexture looks them up there, so it has to
 * come later. GenerateAtlas by itself only returns the rectangles.
 */
using GameEngine.Graphics;
using GameEngine.Scene;

namespace Voxmoor.Tools.Utils.Textures;

/// <summary>Several pictures in one, and where each of them lies.</summary>
public class TextureAtlas(int? maxAtlasAtlasSize = null) : IDisposable
{
    private readonly Dictionary<long, Rect> _textureRects = [];
    private readonly int? _maxAtlasSize = maxAtlasAtlasSize;
    private Texture2D? _textureAtlas;

    /// <summary>
    /// Made at the first read, and again at the next read after Dispose.
    /// </summary>
    public Texture2D GeneratedTextureAtlas => _textureAtlas = _textureAtlas.OrNull() ?? CreateTextureForAtlas();

    public Rect[] GenerateAtlas(IReadOnlyList<Texture2D> textures) =>
        TexturePacker.Pack(GeneratedTextureAtlas, textures, _maxAtlasSize ?? TexturePacker.DefaultMaxSize);

    public void GenerateWithIds((Texture2D Texture, long Id)[] textureAndIds)
    {
        var rects = GenerateAtlas([.. textureAndIds.Select(pair => pair.Texture)]);
        // Packing has overwritten the old places, so ids from an earlier call must not survive.
        // The rectangles come in the order of the pictures, which lets the index join them to the
        // ids.
        _textureRects.Clear();
        for (var i = 0; i < rects.Length; i++)
            _textureRects[textureAndIds[i].Id] = rects[i];
    }

    /// <summary>Turns coordinates within one picture into those of the atlas, in place.</summary>
    public Vector2[] ConvertUVForTexture(long textureId, Vector2[] originalUV)
    {
        if (!_textureRects.TryGetValue(textureId, out var rect))
        {
            Log.Error($"Cannot convert UV of the texture at 'TextureAtlas' as the id '{textureId}' is missing");
            return originalUV;
        }

        // With Min (0.5, 0) and Size (0.25, 0.25), the point (1, 0.5) becomes (0.75, 0.125). The
        // array itself changes, so passing it twice would convert it twice.
        foreach (ref var uv in originalUV.AsSpan())
            uv = rect.Min + rect.Size * uv;
        return originalUV;
    }

    public void Dispose()
    {
        _textureAtlas?.Destroy();
        _textureAtlas = null;
        GC.SuppressFinalize(this);
    }

    private Texture2D CreateTextureForAtlas() => new(_maxAtlasSize ?? 0, _maxAtlasSize ?? 0);
}

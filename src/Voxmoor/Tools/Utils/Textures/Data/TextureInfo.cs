/*
 * Pairs an id with a texture that may be absent, which HasTexture checks at each read.
 */
using GameEngine.Graphics;
using GameEngine.Scene;

namespace Voxmoor.Tools.Utils.Textures.Data;

public class TextureInfo(long id, Texture2D? texture)
{
    public long Id { get; } = id;

    public Texture2D? Texture { get; } = texture;

    public bool HasTexture => Texture.Exists();
}

/*
 * Draws one named picture out of an atlas by supplying the base widget with its texture, uv
 * rectangle, border and size. These all go through the AtlasSprite getter, which caches the lookup
 * by atlas version. Setters only invalidate that cache, so the search runs at the next read.
 */
using System.Numerics;
using GameEngine.Graphics;
using GameEngine.Maths;
using GameEngine.Scene;

namespace GameEngine.Ui.Widgets;

/// <summary>Shows a picture of an atlas. A name that the atlas doesn't know draws nothing.</summary>
public class Sprite : PictureWidget
{
    private Atlas? _atlas;
    private string _spriteName = "";
    private AtlasSprite? _sprite;
    private int _atlasVersion = -1;

    public Atlas? Atlas
    {
        get => _atlas.OrNull();
        set
        {
            if (ReferenceEquals(_atlas, value))
                return;
            _atlas = value;
            _atlasVersion = -1;
            MarkAsChanged();
            // The texture comes from the atlas, so the panel is told too; a new SpriteName leaves
            // the texture as it is and skips this.
            Panel?.MarkOrderChanged();
        }
    }

    public string SpriteName
    {
        get => _spriteName;
        set
        {
            value ??= "";
            if (_spriteName == value)
                return;
            _spriteName = value;
            _atlasVersion = -1;
            MarkAsChanged();
        }
    }

    /// <summary>Whether the atlas has a picture of that name.</summary>
    public bool IsValid => AtlasSprite is not null;

    public AtlasSprite? AtlasSprite
    {
        get
        {
            if (Atlas is not { } atlas)
                return null;
            // A miss is cached as well: an unknown name gives null without another search until
            // the version differs.
            if (_atlasVersion == atlas.Version)
                return _sprite;
            _atlasVersion = atlas.Version;
            return _sprite = atlas.Find(_spriteName);
        }
    }

    public override Texture? MainTexture => Atlas?.Texture;

    /// <summary>Takes the picture's own size.</summary>
    public void MakePixelPerfect()
    {
        if (AtlasSprite is not { } sprite)
            return;
        // The casts cut off fractions: a width of 33 at a TexelSize of 0.5 gives 16.
        SetDimensions((int)(sprite.Width * TexelSize), (int)(sprite.Height * TexelSize));
    }

    protected override Rect OuterUv
    {
        get
        {
            if (AtlasSprite is not { } sprite || MainTexture is not { } texture)
                return default;
            var p = sprite.Pixels;
            // Pixels become shares of the texture: X 64 in a texture 256 wide gives 0.25.
            return new Rect(p.X / texture.Width, p.Y / texture.Height, p.Width / texture.Width, p.Height / texture.Height);
        }
    }

    protected override SpriteBorder PictureBorder => AtlasSprite?.Border ?? default;

    protected override Vector2 PictureSize => AtlasSprite is { } sprite ? sprite.Pixels.Size : Vector2.One;

    protected override void Fill(UiGeometry geometry)
    {
        if (IsValid)
            base.Fill(geometry);
    }
}

using System.Numerics;
using GameEngine.Graphics;
using GameEngine.Maths;
using GameEngine.Scene;

namespace GameEngine.Ui.Widgets;

/// <summary>Shows any texture, a rectangle of one, or what a camera draws. Without a texture it draws nothing.</summary>
public class TextureWidget : PictureWidget
{
    private Texture? _texture;
    private Rect _uvRect = Rect.Unit;

    public override Texture? MainTexture
    {
        get => _texture.OrNull() ?? Material?.MainTexture;
        set
        {
            if (ReferenceEquals(_texture, value))
                return;
            _texture = value;
            MarkAsChanged();
            Panel?.MarkOrderChanged();
        }
    }

    /// <summary>The shown part of the texture, 0 to 1 from its lower left corner.</summary>
    public Rect UvRect { get => _uvRect; set => Set(ref _uvRect, value); }

    protected override Rect OuterUv => _uvRect;

    protected override SpriteBorder PictureBorder => default;

    protected override Vector2 PictureSize =>
        MainTexture is { } texture ? new Vector2(MathF.Abs(texture.Width * _uvRect.Width), MathF.Abs(texture.Height * _uvRect.Height)) : Vector2.One;
}

using GameEngine.Graphics;
using GameEngine.Scene;
using GameEngine.Text;

namespace Voxmoor.View.Map;

/// <summary>One face of a board: a picture with a caption below it.</summary>
public sealed class AdPlane : Component
{
    /// <summary>The supplier has nothing to show here.</summary>
    public event Action? ChannelEmpty;

    public MeshRenderer Renderer { get; set; } = null!;
    public TextMesh Caption { get; set; } = null!;

    /// <summary>The room for the caption.</summary>
    public Vector2 CaptionSize { get; set; }

    public void Show(Texture picture, string caption)
    {
        Renderer.Properties.SetTexture(ShaderProperty.MainTex, picture);
        (Caption.Text, Caption.Size) = (caption, CaptionSize.Y);
        Caption.Size *= MathF.Min(1, CaptionSize.X / Caption.TextSize.X);
    }

    public void ReportChannelEmpty() => ChannelEmpty?.Invoke();
}

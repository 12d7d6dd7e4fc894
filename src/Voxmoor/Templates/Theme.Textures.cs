using GameEngine.Graphics;
using GameEngine.Resources;
using GameEngine.Scene;
using GameEngine.Ui.Widgets;

namespace Voxmoor.Templates;

public static partial class Theme
{
    /// <summary>Shows a picture of its own instead of one of the theme's.</summary>
    public static TextureWidget Texture(Component parent, string name, string path = "")
    {
        var widget = Add<TextureWidget>(parent, name);
        if (path.Length > 0 && ResourceLibrary.Load<Texture2D>(path) is { } texture)
            widget.MainTexture = texture;
        return widget;
    }
}

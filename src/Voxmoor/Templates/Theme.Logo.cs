using GameEngine.Scene;
using GameEngine.Ui.Widgets;

namespace Voxmoor.Templates;

public static partial class Theme
{
    /// <summary>The game's name, as a picture that covers the widget's height.</summary>
    public static TextureWidget Logo(Component parent, string name)
    {
        var logo = Add<TextureWidget>(parent, name);
        logo.MainTexture = LogoArt.Texture;
        return logo;
    }
}

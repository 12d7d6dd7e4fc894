using GameEngine.Resources;
using GameEngine.Scene;
using GameEngine.Ui;
using Voxmoor.View.UIRootInheritor;

namespace Voxmoor.Templates;

/// <summary>The root of the interface: its camera and the areas that windows keep to.</summary>
internal static class RootTemplates
{
    [Template("UIRoot")]
    public static SceneObject Root()
    {
        var obj = new SceneObject("UIRoot") { Layer = Layers.Ui };
        var root = obj.AddComponent<UIRootInheritor>();
        root.LeastWidth = (int)Theme.ScreenWidth;
        var template = obj.AddComponent<UIRootTemplate>();
        new SceneObject("Camera", obj).AddComponent<UiCamera>();

        // Strips that hold nothing here and so have no height; dialogs stretch between them.
        var banners = Theme.Area(root, "Banners").Fill();
        template.BannersContainerWidget = banners.SceneObject;
        template.BannerTopWidget = Theme.Area(banners, "Top").Top(0);
        template.BannerBottomWidget = Theme.Area(banners, "Bottom").Bottom(0);
        template.ViewMainAnchor = Theme.Area(root, "ViewMainAnchor").Fill();
        template.SafeArea = Theme.Area(root, "SafeArea").Fill();
        return obj;
    }
}

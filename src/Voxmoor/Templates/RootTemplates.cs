using GameEngine.Resources;
using GameEngine.Scene;
using GameEngine.Ui;
using GameEngine.Ui.Widgets;
using Voxmoor.View.UIRootInheritor;

namespace Voxmoor.Templates;

/// <summary>The root of the interface: its camera and the areas that windows keep to.</summary>
internal static class RootTemplates
{
    /// <summary>Above all windows, and above the notice that slides out from under the upper strip.</summary>
    private const int BannerDepth = 9200;

    [Template("UIRoot")]
    public static SceneObject Root()
    {
        var obj = new SceneObject("UIRoot") { Layer = Layers.Ui };
        var root = obj.AddComponent<UIRootInheritor>();
        root.LeastWidth = (int)Theme.ScreenWidth;
        var template = obj.AddComponent<UIRootTemplate>();
        new SceneObject("Camera", obj).AddComponent<UiCamera>();

        // The strips have a height only while a banner is shown; all windows lie between them.
        var banners = Theme.Area(root, "Banners").Fill();
        banners.SceneObject.AddComponent<Panel>().Depth = BannerDepth;
        template.BannersContainerWidget = banners.SceneObject;
        template.BannerTopWidget = Strip(banners, "Top").Top(0);
        template.BannerBottomWidget = Strip(banners, "Bottom").Bottom(0);
        template.ViewMainAnchor = BetweenStrips(Theme.Area(root, "ViewMainAnchor").Fill(), template);
        template.SafeArea = BetweenStrips(Theme.Area(root, "SafeArea").Fill(), template);
        return obj;
    }

    private static Sprite Strip(Widget banners, string name)
    {
        var strip = Theme.Backdrop(banners, name);
        strip.Type = PictureType.Simple;
        return strip;
    }

    private static Widget BetweenStrips(Widget area, UIRootTemplate template)
    {
        area.TopAnchor.Set(template.BannerTopWidget.Transform, 0, 0);
        area.BottomAnchor.Set(template.BannerBottomWidget.Transform, 1, 0);
        return area;
    }
}

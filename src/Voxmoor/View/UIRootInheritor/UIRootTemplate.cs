using GameEngine.Scene;
using GameEngine.Ui.Widgets;
using Zorv.View;

namespace Voxmoor.View.UIRootInheritor;

/// <summary>The areas of the screen that windows keep to.</summary>
public class UIRootTemplate : BaseTemplate
{
    public SceneObject BannersContainerWidget { get; set; } = null!;
    public Widget BannerTopWidget { get; set; } = null!;
    public Widget BannerBottomWidget { get; set; } = null!;

    /// <summary>The content of full-screen windows.</summary>
    public Widget ViewMainAnchor { get; set; } = null!;

    /// <summary>What no notch or rounded corner of the screen covers.</summary>
    public Widget SafeArea { get; set; } = null!;
}

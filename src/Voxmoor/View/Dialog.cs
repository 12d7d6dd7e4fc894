using GameEngine.Injection;
using Voxmoor.Service.Localization;
using Voxmoor.View.UIRootInheritor;

namespace Voxmoor.View;

/// <summary>A window between the two banners, over whatever is open.</summary>
public abstract class Dialog<T>(BaseVxmrTemplate template, ILocalizationService? localizationService)
    : View<T>(template, localizationService), IDialog where T : BaseVxmrTemplate
{
    // The background reaches a little under the banners and over the screen's edges.
    private const int Overlap = 2;

    protected override bool IsFullScreen => false;

    [Inject]
    public override void Init(IUIRootInheritor uiRoot)
    {
        base.Init(uiRoot);
        if (Template.GetFullscreenBackground() is not { } background)
            return;
        background.LeftAnchor.Set(uiRoot.Transform, 0, -Overlap);
        background.RightAnchor.Set(uiRoot.Transform, 1, Overlap);
        background.BottomAnchor.Set(uiRoot.Template.BannerBottomWidget.Transform, 1, -Overlap);
        background.TopAnchor.Set(uiRoot.Template.BannerTopWidget.Transform, 0, Overlap);
        background.ResetAndUpdateAnchors();
    }
}

/*
 * Colours and sizes two strips, top and bottom, that the UI root's template supplies. At most one
 * of them is opened by a call, and each call sets both, so the previous side is closed again.
 */
using GameEngine.Ui.Widgets;
using Testables.Impl;
using Voxmoor.Ads;
using Voxmoor.Service.Localization;
using Voxmoor.View.UIRootInheritor;

namespace Voxmoor.View.Shared.AdsTools;

public interface IBannerBackgroundsWidget : IBaseWidget
{
    void SetBackgroundColor(Color32 color);

    void SetBackgroundSize(int offset, OffsetDirection offsetDirection);
}

/// <summary>The strips behind an advertising banner. Windows keep clear of them.</summary>
public sealed class BannerBackgroundsWidget(IUIRootInheritor uiRoot, ILocalizationService localizationService)
    : BaseWidget(EngineSceneObject.Of(uiRoot.Template.BannersContainerWidget), localizationService), IBannerBackgroundsWidget
{
    private readonly Widget _topBg = uiRoot.Template.BannerTopWidget;
    private readonly Widget _bottomBg = uiRoot.Template.BannerBottomWidget;

    protected override bool SpecifyInitialization => false;

    /// <summary>
    /// An alpha of 0 becomes fully opaque; other values are scaled, so 128 becomes about 0.5.
    /// </summary>
    public void SetBackgroundColor(Color32 color) =>
        _bottomBg.Color = _topBg.Color = (Color)color with { A = color.A == 0 ? 1 : color.A / 255f };

    public void SetBackgroundSize(int offset, OffsetDirection offsetDirection)
    {
        // With offset 100 and Bottom, this edge goes to 100 and the top strip's to its MinHeight;
        // zero or less closes both.
        _bottomBg.TopAnchor.Absolute = offset > 0 && offsetDirection == OffsetDirection.Bottom ? offset : -_bottomBg.MinHeight;
        _topBg.BottomAnchor.Absolute = offset > 0 && offsetDirection == OffsetDirection.Top ? -offset : _topBg.MinHeight;
    }
}

/*
 * Ties the ad banner and the strip behind it to the window on top. The constructor listens to the
 * view stack and the ads manager: a window that supports banners brings up both, another one hides
 * the banner and collapses the strip. All size changes go through SetBackgroundSize, which
 * remembers the last offset and skips repeats.
 */
using Voxmoor.Ads;
using Voxmoor.Service.Configuration;
using Voxmoor.Signals.Ads.Navigation;
using Voxmoor.View.Shared.AdsTools;
using Zorv.View;

namespace Voxmoor.Controller.Shared.AdsTools;

public interface IAdsToolsController;

/// <summary>Shows the banner over windows that allow one, with a strip behind it that windows keep clear of.</summary>
public sealed class AdsToolsController : BaseWidgetController<IBannerBackgroundsWidget>, IAdsToolsController
{
    private readonly IAdsManager _adsManager;
    private readonly IGameConfigurationService _gameConfigurationService;
    /// <summary>
    /// The last offset after rounding; it starts at 0, so collapsing a strip that was never sized
    /// doesn't touch the view.
    /// </summary>
    private int _backgroundOffset;

    public AdsToolsController(IAdsManager adsManager, IGameConfigurationService gameConfigurationService, IViewStack viewStack)
    {
        _adsManager = adsManager;
        _gameConfigurationService = gameConfigurationService;
        viewStack.TopViewUpdated += OnViewOnTop;
        gameConfigurationService.ConfigurationObtained += _ => View.SetBackgroundColor(_gameConfigurationService.Configuration.AdBackgroundColor);
        adsManager.BannerAdDisplayed += SetBackgroundSizeFromConfiguration;
        // Windows that came up before the session got no banner, because IsEnabled was false then;
        // this makes up for it.
        adsManager.SessionStarted += ShowBannerWithBackgroundIfPossible;
    }

    public bool SkipDisplayingFullscreenAdOnce
    {
        get => _adsManager.SkipDisplayingFullscreenAdOnce;
        set => _adsManager.SkipDisplayingFullscreenAdOnce = value;
    }

    public bool IsEnabled(AdsType type) => _adsManager.IsEnabledAndSessionStarted(type);

    public void SetOffset(int offset, OffsetDirection direction) => SetBackgroundSize(offset, direction);

    public void ShowBannerWithBackgroundIfPossible()
    {
        if (!IsEnabled(AdsType.Banner))
            return;
        // The strip gets its size before the banner appears. If there is no banner configuration
        // yet, it keeps its size until BannerAdDisplayed sets it.
        SetBackgroundSizeFromConfiguration();
        ShowBanner();
    }

    /// <summary>
    /// Unlike ShowBannerWithBackgroundIfPossible, this doesn't ask whether banners are enabled;
    /// callers must know.
    /// </summary>
    public void ShowBanner()
    {
        if (!IsShown)
            ShowView();
        _adsManager.ShowBannerAd(FullscreenAdLocation.None);
    }

    public void HideBanner() => _adsManager.HideBannerAds();

    public void SetBackgroundSize(int offset, OffsetDirection direction)
    {
        // Rounds odd offsets up to even ones: 51 becomes 52, while 50 stays. The comparison comes
        // afterwards, so 51 following 52 changes nothing.
        offset += offset % 2;
        if (offset == _backgroundOffset)
            return;
        _backgroundOffset = offset;
        View.SetBackgroundSize(offset, direction);
    }

    /// <summary>The strips collapse, their widget stays.</summary>
    public override void CloseView() => SetBackgroundSize(0, OffsetDirection.None);

    protected override void InitSignals()
    {
        base.InitSignals();
        Subscribe<SkipNextFullscreenAdSignal>(_ => SkipDisplayingFullscreenAdOnce = true);
    }

    private void OnViewOnTop(Zorv.View.IView? view)
    {
        // Null, or a view that isn't one of the game's own, leaves banner and strip as they are.
        if (view is not View.IView top)
            return;
        if (top.SupportsBanner)
        {
            ShowBannerWithBackgroundIfPossible();
            return;
        }

        HideBanner();
        CloseView();
    }

    private void SetBackgroundSizeFromConfiguration()
    {
        if (_adsManager.BannerConfiguration is { } banner)
            SetBackgroundSize(banner.First, banner.Second);
    }
}

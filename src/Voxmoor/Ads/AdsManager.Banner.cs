/*
 * Shows and hides banners and keeps the height to reserve for them. ShowBannerAd counts its calls
 * in the preferences, skips the first ones and then asks the first ready network. If none is
 * ready, a waiting flag lets the next ready event try again. When a network reports its banner as
 * displayed, the height is stored and listeners are told, unless the banner has been hidden
 * meanwhile.
 */
using GameEngine.Graphics;
using Voxmoor.Model.Persistence;
using Voxmoor.Tools.UiExtensions;

namespace Voxmoor.Ads;

public partial class AdsManager
{
    private const int LeastBannerHeight = 50;

    /// <summary>A banner that gets a little lower keeps its place.</summary>
    private const float NoticeableShrinking = 0.8f;

    private int _bannerHeightInPx = GetDefaultBannerHeight();
    private int _bannerStartFrom;
    private bool _showBannerAds;
    private bool _waitingForBannerAdsReady;

    public event Action? BannerAdDisplayed;
    public event Action? BannerAdFailedToLoad;
    public event Action? BannerAdHid;

    /// <summary>
    /// With _bannerStartFrom at 3, counts 0, 1 and 2 are skipped and the fourth call is the first
    /// to show.
    /// </summary>
    public bool BannerAdWillBeShown => _isSessionStarted && Prefs.BannerAdsCallsCount.Value >= _bannerStartFrom;

    /// <remarks>Worked out anew: the window's size may have changed.</remarks>
    public Couple<int, OffsetDirection>? BannerConfiguration => _isParsed
        ? new Couple<int, OffsetDirection>(
            (int)MathF.Ceiling(UiExtensions.UiScreenRatio * _bannerHeightInPx * DeviceInfo.DisplayScale), _offsetDirection)
        : null;

    public void ShowBannerAd(FullscreenAdLocation location)
    {
        if (!IsEnabledAndSessionStarted(AdsType.Banner))
            return;
        // Set before the count is checked, so even a skipped call marks the banner as wanted.
        _showBannerAds = true;
        var count = Prefs.BannerAdsCallsCount.Value;
        OnMain(static () => Prefs.BannerAdsCallsCount.Value++, immediate: false);
        if (count < _bannerStartFrom)
        {
            Log.Info(() => "Skipping displaying Banner OptionsService.Options.BannerAdsCallsCount: " +
                           $"{count}; _bannerStartFrom: {_bannerStartFrom}");
            return;
        }

        Log.Info(() => "AdsManager - Showing Banner Ad");
        _waitingForBannerAdsReady = false;
        foreach (var (config, provider) in Candidates(AdsType.Banner, location))
        {
            if (provider.IsBannerAdsReady)
            {
                provider.DisplayBannerAds();
                Log.Info(() => "Shown adsConfig: " + config);
                return;
            }

            _waitingForBannerAdsReady = true;
        }
    }

    public void HideBannerAds()
    {
        // Cleared even without a session, so that a late ready or displayed event does not bring
        // the banner back.
        _showBannerAds = _waitingForBannerAdsReady = false;
        if (!_isSessionStarted)
            return;
        Log.Info(() => "AdsManager - Hide All Banner Ads");
        foreach (var provider in _adsProviders.Values)
            provider.HideBannerAds();
    }

    private static int GetDefaultBannerHeight()
    {
        // A screen of 640 dp gets a banner of 50 dp, one of 800 dp gets 90. A field initializer
        // calls this, so it must be static and cannot use the instance's Log.
        var screenHeight = DisplayMetricsUtil.PixelToDp(Screen.Height);
        LogGroup.Ads.GetLogger().Info(() => $"Height in Dp: {screenHeight}");
        return DisplayMetricsUtil.DpToPixelRound(screenHeight < 720 ? 50 : 90);
    }

    private void AdsProviderOnBannerAdDisplayed(int height)
    {
        if (height < LeastBannerHeight)
            height = GetDefaultBannerHeight();
        if (!_showBannerAds)
        {
            HideBannerAds();
            Log.Warn("AdsProviderOnBannerAdDisplayed - Hide banner after displayed, because we are waiting that it to close");
            return;
        }

        // From 100, a report of 110 or 75 is taken over, while 85 leaves 100 in place. Stored
        // before the event, so that listeners find the new height in BannerConfiguration.
        if (height > _bannerHeightInPx || height <= _bannerHeightInPx * NoticeableShrinking)
            _bannerHeightInPx = height;
        OnMain(() => BannerAdDisplayed?.Invoke(), immediate: true);
    }

    private void AdsProviderOnBannerAdsReady()
    {
        if (!_waitingForBannerAdsReady)
            return;
        // Cleared first, because ShowBannerAd sets it again if no network is ready. The retry
        // counts as a call like any other.
        _waitingForBannerAdsReady = false;
        OnMain(() => ShowBannerAd(FullscreenAdLocation.None), immediate: true);
    }
}

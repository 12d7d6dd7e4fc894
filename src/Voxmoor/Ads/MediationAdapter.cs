/*
 * Translates between the provider interface that the ads manager uses and a mediation software
 * with a single key for all kinds of ads. The ids and the banner edge have to be set before
 * StartSession, which hands them over and registers this object as listener. Requests to show go
 * straight to the software; its answers come back through the listener methods, where Report logs
 * them and raises the event that fits the kind.
 */
using System.Globalization;

namespace Voxmoor.Ads;

/// <summary>The provider over software that mediates between many networks.</summary>
public sealed class MediationAdapter : AbstractAdsProvider, IAdMediationListener
{
    private readonly IAdMediation _mediation;
    private OffsetDirection _bannerPosition = OffsetDirection.Top;
    private bool _isInterstitialEnabled;

    public MediationAdapter(IAdMediation mediation)
    {
        _mediation = mediation;
        // The default key stands until the configuration sets an id through Initialize or
        // FullscreenAdId.
        BannerId = FullscreenId = PlatformDependentConstants.DefaultAdsAppKey;
    }

    /// <summary>The software has one key for all kinds.</summary>
    public override string? FullscreenAdId { set => BannerId = FullscreenId = value; }

    public override bool IsBannerAdsReady => _mediation.IsLoaded(AdsType.Banner, _bannerPosition);

    public override bool IsFullscreenAdsReady => _mediation.IsLoaded(AdsType.Fullscreen);

    public override bool IsRewardedAdsReady => _mediation.IsLoaded(AdsType.Rewarded);

    public override void Initialize(string? bannerId, OffsetDirection direction)
    {
        FullscreenId = bannerId;
        BannerAdId = bannerId;
        // None names no edge to show a banner at, so the former position stays, Top at first.
        if (direction == OffsetDirection.None)
            Log.Error($"Incompatible OffsetDirection: {direction}");
        else
            _bannerPosition = direction;
    }

    public override void StartSession(bool isTestMode, long userId, bool disableSmartBanners, bool disabledVideoAds)
    {
        Log.Info(() => $"StartSession. isTestMode: {isTestMode}; userId: {userId}");
        // The mask leaves at most the banner: Banner and Rewarded together become Banner, while
        // Rewarded alone becomes 0 and the software is not initialized.
        var types = disabledVideoAds ? EnabledAdsTypes & AdsType.Banner : EnabledAdsTypes;
        _isInterstitialEnabled = types.HasFlag(AdsType.Fullscreen);
        if (types == 0)
        {
            Log.Error("Mediation enabled ads types is None. This shouldn't happen.");
            return;
        }

        Log.Info(() => $"Initialize mediation. EnabledAdsTypes: {EnabledAdsTypes}; disabledVideoAds: {disabledVideoAds}");
        // The invariant culture keeps the id independent of the device's language settings.
        var user = userId.ToString(CultureInfo.InvariantCulture);
        // The software may call the listener before this returns, so all fields have to be set by
        // now. The last flag is turned round: the setting disables smart banners, the argument
        // enables them.
        _mediation.Initialize(new AdMediationSettings(FullscreenId ?? "", types, user, isTestMode, !disableSmartBanners), this);
    }

    public override void DisplayBannerAds() => _mediation.Show(AdsType.Banner, _bannerPosition);

    public override void HideBannerAds()
    {
        _mediation.HideBanner(_bannerPosition);
        // The listener interface has no callback for a hidden banner, so the event is raised here,
        // right after the request.
        OnBannerAdHid();
    }

    public override void DisplayFullscreenAds()
    {
        // Without the flag, an interstitial ruled out by StartSession could still appear if the
        // software reported one as loaded.
        if (_isInterstitialEnabled && IsFullscreenAdsReady)
            _mediation.Show(AdsType.Fullscreen);
    }

    public override void DisplayRewardedAds() => _mediation.Show(AdsType.Rewarded);

    public override void PreloadFullscreenAds() => Log.Info(static () => "PreloadFullscreenAds: the mediation caches by itself");

    void IAdMediationListener.OnInitialized(IReadOnlyList<string> errors)
    {
        if (errors.Count > 0)
            Log.Error(string.Concat(errors.Select(error => error + "\n")));
    }

    void IAdMediationListener.OnLoaded(AdsType type, int height)
    {
        Log.Info(() => $"{type} loaded");
        if (type != AdsType.Banner)
            return;
        // The height has to be stored in pixels before the event, so that whoever reacts to it can
        // read the new value.
        BannerHeight = DisplayMetricsUtil.DpToPixelRound(height);
        OnBannerAdsReady();
    }

    void IAdMediationListener.OnFailedToLoad(AdsType type) => Report(type, "failed to load",
        OnBannerAdFailedToLoad, OnFullscreenAdFailedToLoad, OnRewardedAdFailedToLoad);

    void IAdMediationListener.OnShown(AdsType type) => Report(type, "shown",
        OnBannerAdDisplayed, OnFullscreenAdDisplayed, OnRewardedAdDisplayed);

    void IAdMediationListener.OnShowFailed(AdsType type) => Log.Info(() => $"{type} show failed");

    void IAdMediationListener.OnClicked(AdsType type) => Log.Info(() => $"{type} clicked");

    void IAdMediationListener.OnExpired(AdsType type) => Log.Info(() => $"{type} expired");

    void IAdMediationListener.OnVideoFinished(double amount, string rewardName) => Log.Info(() => $"Video finished. Reward: {amount} {rewardName}");

    /// <summary>
    /// Only a rewarded ad passes on whether it was finished; a closed banner is logged and raises
    /// nothing.
    /// </summary>
    void IAdMediationListener.OnClosed(AdsType type, bool finished) => Report(type, $"closed. finished: {finished}",
        static () => { }, OnFullscreenAdDismissed, () => OnRewardedAdClosed(finished));

    /// <summary>
    /// Whatever is neither banner nor fullscreen counts as rewarded, so a new kind of ad needs its
    /// own arm here.
    /// </summary>
    private void Report(AdsType type, string news, Action banner, Action fullscreen, Action rewarded)
    {
        Log.Info(() => $"{type} {news}");
        (type switch { AdsType.Banner => banner, AdsType.Fullscreen => fullscreen, _ => rewarded })();
    }
}

/*
 * Passes banner and full-screen requests on to the store's advertising software and turns its
 * events back into the provider's own state. The network name picks one network for banners and
 * one for full-screen ads, and the later calls and event filters use these two. Initialize and the
 * FullscreenAdId setter store the units that StartSession reads, so they have to come first. From
 * then on IsFullscreenAdsReady rises with the store's ready event and falls when a ready ad is
 * shown.
 */
namespace Voxmoor.Ads;

/// <summary>The provider over a store's advertising software, for builds that have one. It shows no rewarded videos.</summary>
public sealed class WindowsStoreAdsAdapter(string networkName, IStoreAds storeAds) : AbstractAdsProvider
{
    private const int BannerWidthInPx = 728, BannerHeightInPx = 90;

    private static readonly StoreAdUnit TestBanner = new("00000000-0000-0000-0000-000000000001", "test");
    private static readonly StoreAdUnit TestFullscreen = new("00000000-0000-0000-0000-000000000002", "test");

    /// <summary>
    /// Only AdDuplex serves both kinds. With "wsa_vungle" the banners come from Microsoft while the
    /// full-screen ads come from Vungle.
    /// </summary>
    private readonly StoreAdNetwork _bannerAdType = networkName == "wsa_adduplex" ? StoreAdNetwork.AdDuplex : StoreAdNetwork.Microsoft;

    private readonly StoreAdNetwork _fullscreenAdType = networkName switch
    {
        "wsa_adduplex" => StoreAdNetwork.AdDuplex,
        "wsa_vungle" => StoreAdNetwork.Vungle,
        _ => StoreAdNetwork.Microsoft,
    };

    private OffsetDirection _bannerPosition = OffsetDirection.Top;
    private StoreAdUnit _banner = TestBanner;
    private StoreAdUnit _fullscreen = TestFullscreen;

    public override string? FullscreenAdId
    {
        set
        {
            // Parsing comes first, so null or a malformed id throws before anything changes.
            // "app_7" gives the application id "app", which becomes FullscreenId, and the unit
            // "7".
            _fullscreen = StoreAdUnit.Parse(value);
            FullscreenId = _fullscreen.AppId;
        }
    }

    public override void Initialize(string? bannerId, OffsetDirection direction)
    {
        _banner = StoreAdUnit.Parse(bannerId);
        BannerId = _banner.AppId;
        // Any direction other than Bottom counts as Top.
        _bannerPosition = direction == OffsetDirection.Bottom ? OffsetDirection.Bottom : OffsetDirection.Top;
    }

    public override void StartSession(bool isTestMode, long userId, bool disableSmartBanners, bool disabledVideoAds)
    {
        (IsBannerAdsReady, IsFullscreenAdsReady) = (true, false);
        if (EnabledAdsTypes.HasFlag(AdsType.Banner))
        {
            storeAds.CreateBanner(_bannerAdType, isTestMode ? TestBanner : _banner, BannerWidthInPx, BannerHeightInPx, _bannerPosition);
            // The new banner is hidden at once, so that it stays out of sight until
            // DisplayBannerAds is called.
            HideBannerAds();
        }

        if (EnabledAdsTypes.HasFlag(AdsType.Fullscreen))
            storeAds.InitializeInterstitial(_fullscreenAdType, isTestMode ? TestFullscreen : _fullscreen);
        // Each call adds these handlers anew, so start the session once per adapter. Completed and
        // cancelled ads both end as dismissed; the two failure events are only logged.
        storeAds.InterstitialReady += Of(_fullscreenAdType, "Interstitial ready", () => IsFullscreenAdsReady = true);
        storeAds.InterstitialCompleted += Of(_fullscreenAdType, "Interstitial completed", OnFullscreenAdDismissed);
        storeAds.InterstitialCancelled += Of(_fullscreenAdType, "Interstitial cancelled", OnFullscreenAdDismissed);
        storeAds.InterstitialFailed += Of(_fullscreenAdType, "Interstitial error");
        storeAds.BannerFailed += Of(_bannerAdType, "Banner error");
    }

    public override void DisplayBannerAds()
    {
        storeAds.SetBannerVisible(_bannerAdType, true);
        Log.Info(() => "Banner shown");
        OnBannerAdDisplayed();
    }

    public override void HideBannerAds()
    {
        storeAds.SetBannerVisible(_bannerAdType, false);
        OnBannerAdHid();
        Log.Info(() => "Banner hidden");
    }

    public override void PreloadFullscreenAds() => storeAds.RequestVideoInterstitial(_fullscreenAdType);

    public override void DisplayFullscreenAds()
    {
        // The store is asked even if no ready event has come, but only an ad known to be ready is
        // reported as displayed. Clearing the flag makes the next report wait for another ready
        // event.
        storeAds.ShowInterstitial(_fullscreenAdType);
        if (!IsFullscreenAdsReady)
            return;
        IsFullscreenAdsReady = false;
        OnFullscreenAdDisplayed();
    }

    public override void DisplayRewardedAds()
    {
    }

    /// <summary>The store tells every adapter about all networks.</summary>
    private Action<StoreAdNetwork> Of(StoreAdNetwork own, string news, Action? handle = null) => network =>
    {
        // With "wsa_vungle", a ready event from AdDuplex stops here and leaves
        // IsFullscreenAdsReady as it was.
        if (network != own)
            return;
        Log.Info(() => $"{news}: {network}");
        handle?.Invoke();
    };
}

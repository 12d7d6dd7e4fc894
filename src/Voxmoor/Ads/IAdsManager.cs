namespace Voxmoor.Ads;

/// <summary>The one gate to advertisements. Events come on the main thread unless they say otherwise.</summary>
public interface IAdsManager
{
    /// <summary><see cref="BannerConfiguration"/> is up to date by then.</summary>
    event Action? BannerAdDisplayed;

    event Action? BannerAdFailedToLoad;
    event Action? BannerAdHid;
    event Action? FullscreenAdDismissed;

    /// <summary>True when it was watched to its end.</summary>
    event Action<bool>? RewardedAdClosed;

    /// <summary>Comes on the thread of the network's software.</summary>
    event Action? RewardedAdDisplayed;

    /// <summary>May come before <see cref="ShowRewardedAd"/> returns.</summary>
    event Action? RewardedAdFailedToLoad;

    event Action? SessionStarted;

    bool BannerAdWillBeShown { get; }

    /// <summary>The height in interface units that a banner takes, and its edge. None before the configuration is read.</summary>
    Couple<int, OffsetDirection>? BannerConfiguration { get; }

    bool IsDisplayingRewardedAds { get; }

    bool IsRewardedAdReady { get; }

    bool IsFullscreenAdsReady { get; }

    bool IsDisplayingFullscreenAds { get; }

    /// <summary>The next full-screen request shows nothing.</summary>
    bool SkipDisplayingFullscreenAdOnce { get; set; }

    void HideBannerAds();

    bool IsEnabledAndSessionStarted(AdsType type);

    bool IsFullscreenAdCachedForLocation(FullscreenAdLocation location);

    void ShowBannerAd(FullscreenAdLocation location);

    /// <returns>Whether an ad will appear.</returns>
    bool ShowFullscreenAd(FullscreenAdLocation location, bool ignoreTimeLimit);

    void ShowRewardedAd();
}

/*
 * Shows rewarded ads and turns the callbacks of providers into the manager's events.
 * ShowRewardedAd asks the enabled networks, heaviest first, hands over to the first that is ready
 * and does not wait for the ad. The outcome comes back through the handlers that Listen attached
 * when the provider was first added. The rewarded ones set IsDisplayingRewardedAds before they
 * tell anyone.
 */
namespace Voxmoor.Ads;

public partial class AdsManager
{
    public event Action<bool>? RewardedAdClosed;
    public event Action? RewardedAdDisplayed;
    public event Action? RewardedAdFailedToLoad;

    public bool IsDisplayingRewardedAds { get; private set; }

    public bool IsRewardedAdReady => _adsProviders.Values.Any(provider => provider.IsRewardedAdsReady);

    public void ShowRewardedAd()
    {
        // Candidates looks the kind up in _adConfigs by key and would throw for a kind without
        // entries, so this check has to come first.
        if (!IsEnabledAndSessionStarted(AdsType.Rewarded))
        {
            Log.Info(() => "Rewarded ads isn't ready");
            RewardedAdFailedToLoad?.Invoke();
            return;
        }

        Log.Info(() => "AdsManager - Showing Rewarded Ad");
        // A video wants much memory, and the player waits anyway.
        GC.Collect();
        foreach (var (config, provider) in Candidates(AdsType.Rewarded, FullscreenAdLocation.None))
        {
            // Read once, so that the logged answer is the one acted on, even if a network thread
            // changes it meanwhile.
            var ready = provider.IsRewardedAdsReady;
            Log.Info(() => $"Rewarded Ad provider {config.AdNetworkName}.IsRewardedAdsReady == {ready}");
            if (!ready)
                continue;
            provider.DisplayRewardedAds();
            Log.Info(() => "Shown provider : " + config.AdNetworkName);
            return;
        }

        Log.Info(() => "Rewarded ads providers aren't ready");
        RewardedAdFailedToLoad?.Invoke();
    }

    /// <summary>Networks call back on threads of their own: flags change there, listeners hear it on the main thread.</summary>
    private void Listen(AbstractAdsProvider provider)
    {
        provider.BannerAdsReady += AdsProviderOnBannerAdsReady;
        provider.BannerAdDisplayed += AdsProviderOnBannerAdDisplayed;
        provider.BannerAdFailedToLoad += () => Announce("BannerAdFailedToLoad", () => BannerAdFailedToLoad?.Invoke(), immediate: true);
        provider.BannerAdHid += () => OnMain(() => BannerAdHid?.Invoke(), immediate: true);
        provider.FullscreenAdDisplayed += AdsProviderOnFullscreenAdDisplayed;
        provider.FullscreenAdDismissed += AdsProviderOnFullscreenAdDismissed;
        provider.FullscreenAdFailedToLoad += () => IsGoingToDisplayFullscreenAds = false;
        // Raised directly on the thread of the callback, unlike the other two rewarded events, so
        // a listener that needs the main thread has to switch by itself.
        provider.RewardedAdDisplayed += () =>
        {
            Log.Info(() => "AdsManager - AdsProvidersOnRewardedAdDisplayed");
            IsDisplayingRewardedAds = true;
            RewardedAdDisplayed?.Invoke();
        };
        provider.RewardedAdClosed += finished =>
        {
            // Cleared before the event is handed to the main thread, so its listeners already read
            // false.
            IsDisplayingRewardedAds = false;
            Announce($"RewardedAdClosed: {finished}", () => RewardedAdClosed?.Invoke(finished), immediate: false);
        };
        provider.RewardedAdFailedToLoad += () => Announce("RewardedAdFailedToLoad", () => RewardedAdFailedToLoad?.Invoke(), immediate: false);
    }

    private void Announce(string news, Action raise, bool immediate)
    {
        Log.Info(() => "AdsManager - AdsProviderOn" + news);
        OnMain(raise, immediate);
    }
}

/*
 * Decides whether a fullscreen ad may be shown and which network shows it. ShowFullscreenAd checks
 * session, cooldown, the count of earlier requests and whether one is still open; then it tries
 * one weighted draw, and after that the candidates in order. The displayed event starts the
 * cooldown, and the dismissed event closes the request and tells listeners.
 */
using Voxmoor.Model.Persistence;
using Zorv.Tools;

namespace Voxmoor.Ads;

public partial class AdsManager
{
    /// <summary>A network that never answers holds further requests up for this long.</summary>
    private static readonly TimeSpan Patience = TimeSpan.FromSeconds(30);

    private int _fullscreenCooldown;
    private int _fullscreenStartFrom;
    private double _prevFullscreenShowTime;
    /// <summary>
    /// When the open request was made; null when there is none.
    /// </summary>
    private DateTime? _fullscreenRequested;

    public event Action? FullscreenAdDismissed;

    public bool IsDisplayingFullscreenAds { get; private set; }

    public bool SkipDisplayingFullscreenAdOnce { get; set; }

    /// <summary>
    /// Looks at every network, whatever its configured locations.
    /// </summary>
    public bool IsFullscreenAdsReady => _adsProviders.Values.Any(provider => provider.IsFullscreenAdsReady);

    private bool IsGoingToDisplayFullscreenAds
    {
        // Without a request the difference is null, and the comparison gives false. After 10
        // seconds it is true, after 31 false.
        get => DateTime.UtcNow - _fullscreenRequested < Patience;
        set => _fullscreenRequested = value ? DateTime.UtcNow : null;
    }

    public bool ShowFullscreenAd(FullscreenAdLocation location, bool ignoreTimeLimit)
    {
        if (SkipDisplayingFullscreenAdOnce)
        {
            SkipDisplayingFullscreenAdOnce = false;
            return false;
        }

        // The order matters, because HasWaitedLongEnough raises the counter: a request stopped by
        // the session or the cooldown is not counted, one stopped by an open request is.
        if (!IsEnabledAndSessionStarted(AdsType.Fullscreen) || (!ignoreTimeLimit && IsTooSoon()) || !HasWaitedLongEnough() ||
            IsGoingToDisplayFullscreenAds)
        {
            return false;
        }

        if (DisplayWeightedRandomFullscreenAd(location))
            return true;

        Log.Info(() => "AdsManager - Showing Fullscreen Ad");
        foreach (var (_, provider) in Candidates(AdsType.Fullscreen, location))
        {
            if (provider.IsFullscreenAdsReady)
            {
                IsGoingToDisplayFullscreenAds = true;
                provider.DisplayFullscreenAds();
                break;
            }

            // Not ready now, so it is asked to load for a later request.
            provider.PreloadFullscreenAds();
        }

        // True means that a network was asked, not that its ad has appeared.
        return IsGoingToDisplayFullscreenAds;
    }

    public bool IsFullscreenAdCachedForLocation(FullscreenAdLocation location)
    {
        if (!IsEnabledAndSessionStarted(AdsType.Fullscreen))
            return false;
        try
        {
            // The location must be listed by name: an empty list, which Serves accepts, does not
            // count here.
            return Candidates(AdsType.Fullscreen, location)
                .Any(candidate => candidate.Config.Locations.Contains(location) && candidate.Provider.IsFullscreenAdsReady);
        }
        catch (Exception e)
        {
            Log.Warn(e.Message);
            return false;
        }
    }

    public static AdConfig? GetActiveNetwork(IReadOnlyList<AdConfig> configs, int draw) =>
        configs.FirstOrDefault(config => config.Start < draw && draw <= config.End);

    /// <summary>
    /// A time of 0 means that no ad has been shown yet, so the first is not held up. With a
    /// cooldown of 60 and an ad shown at 1000, 1059 is too soon and 1060 is not.
    /// </summary>
    private bool IsTooSoon() =>
        _prevFullscreenShowTime > 0 && Tools.Tools.CurrentTimeInSeconds - _prevFullscreenShowTime < _fullscreenCooldown;

    /// <summary>New players are spared the first ads. Every request counts.</summary>
    private bool HasWaitedLongEnough()
    {
        var count = Prefs.FullscreenAdsCallsCount.Value;
        OnMain(static () => Prefs.FullscreenAdsCallsCount.Value++, immediate: false);
        if (count >= _fullscreenStartFrom)
            return true;
        Log.Info(() => $"Skip displaying ad. FullscreenAdsCallsCount: {count}/{_fullscreenStartFrom}");
        return false;
    }

    private bool DisplayWeightedRandomFullscreenAd(FullscreenAdLocation location)
    {
        var configs = _adConfigs[AdsType.Fullscreen];
        var total = TotalWeight(configs);
        // With a total below 2 the upper bound would lie under the lower, so there is no draw and
        // the caller goes on to the candidates.
        var config = total < 2 ? null : GetActiveNetwork(configs, RandomUtils.Random(1, total - 1));
        if (config == null)
            return false;
        Log.Info(() => "DisplayWeightedRandomFullscreenAd networkName: " + config.AdNetworkName);
        // There is no second draw: if the chosen network cannot serve, the caller falls back to
        // the candidates.
        if (!config.Serves(location) || !_adsProviders.TryGetValue(config.AdNetworkName, out var provider) ||
            !provider.IsFullscreenAdsReady)
        {
            return false;
        }

        // Set before the call, since the network's events may come on another thread. Set
        // afterwards, it could reopen a request that was already dismissed.
        IsGoingToDisplayFullscreenAds = true;
        provider.DisplayFullscreenAds();
        provider.PreloadFullscreenAds();
        return true;
    }

    private void PreloadFullscreenAd()
    {
        foreach (var provider in _adsProviders.Values)
            provider.PreloadFullscreenAds();
    }

    private void AdsProviderOnFullscreenAdDisplayed()
    {
        IsDisplayingFullscreenAds = true;
        // The cooldown runs from the moment the ad appears, not from the request.
        _prevFullscreenShowTime = Tools.Tools.CurrentTimeInSeconds;
        Log.Info(() => "AdsManager - IsDisplayingFullscreenAds = true;");
    }

    private void AdsProviderOnFullscreenAdDismissed()
    {
        IsDisplayingFullscreenAds = false;
        Tasks.Root.Schedule(() =>
        {
            Log.Info(() => "AdsManager - IsDisplayingFullscreenAds = false;");
            // Closed before the event, so that a listener asking for the next ad is not refused
            // because of this one.
            IsGoingToDisplayFullscreenAds = false;
            FullscreenAdDismissed?.Invoke();
        }, 1);
    }
}

/*
 * Reads the ad configuration, creates a provider for each network it knows and starts their
 * sessions. An account signal or a call of Initialize leads to StartSession, which parses the
 * settings, starts the providers and then raises SessionStarted; after a failed parse the next
 * signal tries again. Parse fills _adsProviders, keyed by network name, and _adConfigs, keyed by
 * kind of ad. ShowRewardedAd picks its network through Candidates, which joins the two.
 */
using Voxmoor.Model.Options;
using Voxmoor.Service.Configuration;
using Voxmoor.Signals.Account.Model;
using Zorv.Controller;

namespace Voxmoor.Ads;

/// <summary>
/// Decides whether, when and by which network ads are shown. The session starts with the first news of the account after
/// which the configuration can be read.
/// </summary>
public partial class AdsManager(IAccount account, IGameConfigurationService configurationService, IAdMediation mediation)
    : BaseController, IAdsManager
{
    /// <summary>
    /// Keyed by lower-case network name. Entries survive a failed parse, so the next try reuses the
    /// provider and its handlers.
    /// </summary>
    private readonly Dictionary<string, AbstractAdsProvider> _adsProviders = [];
    private Dictionary<AdsType, List<AdConfig>> _adConfigs = [];
    private OffsetDirection _offsetDirection;
    private bool _isParsed;
    private bool _isSessionStarted;

    public event Action? SessionStarted;

    public override Enum LoggerGroup => LogGroup.Ads;

    public bool IsEnabledAndSessionStarted(AdsType type) => _isSessionStarted && IsEnabled(type);

    public void Initialize() => StartSession();

    protected override void InitSignals() => Subscribe<AccountUpdatedSignal>(_ => Initialize());

    /// <summary>The provider of a network, or none for an unknown name.</summary>
    protected virtual AbstractAdsProvider? GetAdsProvider(string name)
    {
        // Parse passes names in lower case, so an override has to compare with lower-case names. A
        // null result makes Parse skip the entry and go on with the others.
        if (name == "mediation")
            return new MediationAdapter(mediation);
        Log.Error("There is no provider for such adName: " + name);
        return null;
    }

    private bool IsEnabled(AdsType type) => _adConfigs.ContainsKey(type);

    private void StartSession()
    {
        // The account signal can come many times; the providers must be started just once.
        if (_isSessionStarted)
            return;
        if (!TryParse())
        {
            Log.Error("Ads configuration can't be parsed.");
            return;
        }

        var settings = configurationService.AdsConfiguration;
        var disableVideoAds = DeviceInfo.SystemMemorySize < settings.MinRamForVideoAds;
        foreach (var provider in _adsProviders.Values)
        {
            Log.Info(() => $"AdsManager - initializing with userId: {account.Id}");
            Log.Info(() => $"AdsManager - disableVideoAds: {disableVideoAds}; DisableSmartBanners: {settings.DisableSmartBanners}");
            // Caught for each provider, so one that throws neither keeps the others from starting
            // nor stops the session.
            try
            {
                provider.StartSession(Constants.IsDevelopmentBuild, account.Id, settings.DisableSmartBanners, disableVideoAds);
            }
            catch (Exception e)
            {
                Log.Warn("AdsManager - failed to initialize provider: " + provider.GetType().Name, e);
            }
        }

        Log.Info(() => "Session Started");
        // Set before the preload and the event, because IsEnabledAndSessionStarted answers false
        // until then, also to listeners of SessionStarted.
        _isSessionStarted = true;
        PreloadFullscreenAd();
        SessionStarted?.Invoke();
    }

    private bool TryParse()
    {
        try
        {
            Parse();
            return true;
        }
        catch (Exception e)
        {
            Log.Error(e.ToString());
            return false;
        }
    }

    private void Parse()
    {
        var settings = configurationService.AdsConfiguration;
        _offsetDirection = settings.BannerPosition;
        (_fullscreenCooldown, _bannerStartFrom, _fullscreenStartFrom) =
            (settings.FullscreenCooldown, settings.BannerStartFrom, settings.FullscreenStartFrom);
        _isParsed = true;
        // Disabled ads count as a successful parse: the session still starts, but with _adConfigs
        // empty no kind is enabled and no provider is started.
        if (!settings.Enabled)
        {
            Log.Warn("There are no providers. Ads are disabled.");
            return;
        }

        // Filled aside: a try that fails half-way must not leave entries for the next one to double.
        var configs = new Dictionary<AdsType, List<AdConfig>>();
        foreach (var entry in settings.Ads.Where(entry => entry.Enabled))
        {
            var name = (entry.Name ?? "").ToLowerInvariant();
            if (!AddProvider(name, entry.Type))
            {
                Log.Error("AdsManager - failed to create provider: " + name);
                continue;
            }

            // Reached only after the provider exists, so a kind whose networks are all unknown
            // gets no list and stays disabled.
            if (!configs.TryGetValue(entry.Type, out var others))
                configs[entry.Type] = others = [];
            IReadOnlyList<FullscreenAdLocation> locations = entry.Type == AdsType.Fullscreen
                ? [.. entry.Locations.Where(location => location.Enabled).Select(location => location.Value)]
                : [];
            // TotalWeight runs before the entry is added, so it gives the start of the new range:
            // 0 for the first entry, and 30 when the last one has an End of 29.
            others.Add(new AdConfig(entry.Type, name, entry.Weight, TotalWeight(others), _offsetDirection, locations, entry.Id));
            // The provider needs its id now, since StartSession passes it on to the network's
            // software.
            if (entry.Type == AdsType.Banner)
                _adsProviders[name].Initialize(entry.Id, _offsetDirection);
            else
                _adsProviders[name].FullscreenAdId = entry.Id;
        }

        _adConfigs = configs;
    }

    private bool AddProvider(string name, AdsType type)
    {
        if (!_adsProviders.TryGetValue(name, out var provider))
        {
            provider = GetAdsProvider(name);
            if (provider == null)
                return false;
            _adsProviders[name] = provider;
            // Done only when the provider is new; a second call would attach the handlers twice
            // and raise each event double.
            Listen(provider);
        }

        provider.EnableAdsType(type);
        Log.Info(() => "Created ad provider for: " + name);
        return true;
    }

    /// <summary>Each range ends one short of the next.</summary>
    private static int TotalWeight(List<AdConfig> configs) => configs.Count == 0 ? 0 : configs[^1].End + 1;

    /// <summary>The entries of a kind that serve a place, the heaviest first, with their networks.</summary>
    private IEnumerable<(AdConfig Config, AbstractAdsProvider Provider)> Candidates(AdsType type, FullscreenAdLocation location)
    {
        // The sort is stable: weights 10, 40, 40 give the two 40s in configured order, then the
        // 10. The caller draws entries one by one and may stop at the first that suits.
        foreach (var config in _adConfigs[type].Where(config => config.Serves(location)).OrderByDescending(config => config.Weight))
        {
            if (_adsProviders.TryGetValue(config.AdNetworkName, out var provider))
                yield return (config, provider);
        }
    }

    private static void OnMain(Action action, bool immediate) => Tasks.Root.ExecInMain(action, immediate);
}

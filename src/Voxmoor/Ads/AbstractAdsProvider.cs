/*
 * Holds what the networks have in common: ad ids, ready flags, the enabled types and the events. A
 * derived class implements the display methods, keeps the flags up to date and reports what
 * happens by calling the On methods, which raise the matching events on the caller's thread.
 * AdsManager reads a ready flag before it asks for a banner or a fullscreen ad, so a flag that is
 * never set keeps the network from being used.
 */
namespace Voxmoor.Ads;

/// <summary>One advertising network. Its events may come on any thread.</summary>
public abstract class AbstractAdsProvider
{
    protected readonly Log Log;

    protected AbstractAdsProvider() => Log = Log.Get(this, LogGroup.Ads);

    /// <summary>With the banner's height in pixels.</summary>
    public event Action<int>? BannerAdDisplayed;

    public event Action? BannerAdFailedToLoad;
    public event Action? BannerAdHid;
    public event Action? BannerAdsReady;
    public event Action? FullscreenAdDismissed;
    public event Action? FullscreenAdDisplayed;
    public event Action? FullscreenAdFailedToLoad;

    /// <summary>True when it was watched to its end.</summary>
    public event Action<bool>? RewardedAdClosed;

    public event Action? RewardedAdDisplayed;
    public event Action? RewardedAdFailedToLoad;

    /// <summary>
    /// Can only be set from outside; derived classes read the value through BannerId.
    /// </summary>
    public virtual string? BannerAdId { set => BannerId = value; }

    public virtual string? FullscreenAdId { set => FullscreenId = value; }

    public virtual string? RewardedAdId { set => RewardedId = value; }

    public virtual bool IsBannerAdsReady { get; set; }

    public virtual bool IsFullscreenAdsReady { get; set; }

    public virtual bool IsRewardedAdsReady { get; set; }

    public AdsType EnabledAdsTypes { get; private set; }

    protected string? BannerId { get; set; }

    protected string? FullscreenId { get; set; }

    protected string? RewardedId { get; set; }

    /// <summary>
    /// Must be set before OnBannerAdDisplayed, which sends it along. AdsManager replaces a height
    /// below 50, such as an unset 0, by its default.
    /// </summary>
    protected int BannerHeight { get; set; }

    public abstract void DisplayBannerAds();

    public abstract void DisplayFullscreenAds();

    public abstract void DisplayRewardedAds();

    public abstract void StartSession(bool isTestMode, long userId, bool disableSmartBanners, bool disabledVideoAds);

    /// <summary>
    /// Only reports the banner as hidden. A network with a banner on the screen must override this
    /// to take it down.
    /// </summary>
    public virtual void HideBannerAds() => OnBannerAdHid();

    /// <summary>
    /// Ignores the direction; a network that can place its banner must override this to use it.
    /// </summary>
    public virtual void Initialize(string? bannerId, OffsetDirection direction) => BannerAdId = bannerId;

    /// <summary>
    /// Does nothing unless overridden. AdsManager calls it freely, also on networks that have an ad
    /// ready, so an override must bear repeated calls.
    /// </summary>
    public virtual void PreloadFullscreenAds()
    {
    }

    /// <summary>
    /// Adds to the types enabled before; nothing here takes one away.
    /// </summary>
    public void EnableAdsType(AdsType type) => EnabledAdsTypes |= type;

    protected virtual void OnBannerAdDisplayed() => BannerAdDisplayed?.Invoke(BannerHeight);

    protected virtual void OnBannerAdsReady() => BannerAdsReady?.Invoke();

    protected void OnBannerAdFailedToLoad() => BannerAdFailedToLoad?.Invoke();

    protected void OnBannerAdHid() => BannerAdHid?.Invoke();

    protected void OnFullscreenAdDismissed() => FullscreenAdDismissed?.Invoke();

    protected void OnFullscreenAdDisplayed() => FullscreenAdDisplayed?.Invoke();

    protected void OnFullscreenAdFailedToLoad() => FullscreenAdFailedToLoad?.Invoke();

    protected void OnRewardedAdClosed(bool finished) => RewardedAdClosed?.Invoke(finished);

    protected void OnRewardedAdDisplayed() => RewardedAdDisplayed?.Invoke();

    protected void OnRewardedAdFailedToLoad() => RewardedAdFailedToLoad?.Invoke();
}

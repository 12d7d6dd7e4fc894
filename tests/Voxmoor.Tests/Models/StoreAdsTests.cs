/*
 * Checks that the adapter sends banners and fullscreen ads to different networks and filters the
 * events that come back. The adapter is told the kinds of ads, the banner id and the fullscreen
 * id, and then the session starts. After that the test raises events from several networks and
 * counts what the adapter passes on.
 */
using Voxmoor.Ads;
using Voxmoor.Enums;
using Xunit;

namespace Voxmoor.Tests.Models;

public class StoreAdsTests
{
    private readonly IStoreAds _ads = Substitute.For<IStoreAds>();

    /// <summary>
    /// An id consists of exactly two parts joined by an underscore. One part, three parts and null
    /// are refused, both for the banner and for the fullscreen id.
    /// </summary>
    [Theory]
    [InlineData("app")]
    [InlineData("app_unit_more")]
    [InlineData(null)]
    public void AnIdMustNameAnApplicationAndAUnit(string? id)
    {
        Assert.Throws<ArgumentException>(() => Adapter().Initialize(id, OffsetDirection.Top));
        Assert.Throws<ArgumentException>(() => Adapter().FullscreenAdId = id);
    }

    [Fact]
    public void EachKindOfAdGoesToItsOwnNetworkAndOnlyThatNetworkIsHeard()
    {
        var adapter = Adapter();
        var (shown, dismissed) = (0, 0);
        adapter.FullscreenAdDisplayed += () => shown++;
        adapter.FullscreenAdDismissed += () => dismissed++;
        adapter.EnableAdsType(AdsType.Banner | AdsType.Fullscreen);
        adapter.Initialize("strip_one", OffsetDirection.Bottom);
        adapter.FullscreenAdId = "card_two";
        adapter.StartSession(isTestMode: false, 5, false, false);
        // The ids arrive split at the underscore, and the banner is created hidden.
        Received.InOrder(() =>
        {
            _ads.CreateBanner(StoreAdNetwork.Microsoft, new StoreAdUnit("strip", "one"), 728, 90, OffsetDirection.Bottom);
            _ads.SetBannerVisible(StoreAdNetwork.Microsoft, false);
            _ads.InitializeInterstitial(StoreAdNetwork.Vungle, new StoreAdUnit("card", "two"));
        });

        // Fullscreen ads come from Vungle here, so readiness reported by Microsoft does not count
        // and there is nothing to display.
        _ads.InterstitialReady += Raise.Event<Action<StoreAdNetwork>>(StoreAdNetwork.Microsoft);
        adapter.DisplayFullscreenAds();
        Assert.Equal(0, shown);
        _ads.InterstitialReady += Raise.Event<Action<StoreAdNetwork>>(StoreAdNetwork.Vungle);
        adapter.DisplayFullscreenAds();
        // The event from a network that is not in use is ignored. The cancellation from Vungle
        // counts as the one dismissal, and the ad is used up, so a new one would have to become
        // ready.
        _ads.InterstitialCompleted += Raise.Event<Action<StoreAdNetwork>>(StoreAdNetwork.AdDuplex);
        _ads.InterstitialCancelled += Raise.Event<Action<StoreAdNetwork>>(StoreAdNetwork.Vungle);
        Assert.Equal((1, 1, false), (shown, dismissed, adapter.IsFullscreenAdsReady));
    }

    /// <summary>
    /// The name picks the networks: with this one, banners go to Microsoft and fullscreen ads to
    /// Vungle.
    /// </summary>
    private WindowsStoreAdsAdapter Adapter() => new("wsa_vungle", _ads);
}

using Voxmoor.Ads;
using Voxmoor.Enums;
using Xunit;

namespace Voxmoor.Tests.Models;

public class StoreAdsTests
{
    private readonly List<string> _calls = [];
    private readonly Dictionary<string, Action<StoreAdNetwork>> _handlers = [];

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
        Assert.Equal(
        [
            $"CreateBanner Microsoft {new StoreAdUnit("strip", "one")} 728 90 Bottom", "SetBannerVisible Microsoft False",
            $"InitializeInterstitial Vungle {new StoreAdUnit("card", "two")}",
        ], _calls);

        _handlers["InterstitialReady"](StoreAdNetwork.Microsoft);
        adapter.DisplayFullscreenAds();
        Assert.Equal(0, shown);
        _handlers["InterstitialReady"](StoreAdNetwork.Vungle);
        adapter.DisplayFullscreenAds();
        _handlers["InterstitialCompleted"](StoreAdNetwork.AdDuplex);
        _handlers["InterstitialCancelled"](StoreAdNetwork.Vungle);
        Assert.Equal((1, 1, false), (shown, dismissed, adapter.IsFullscreenAdsReady));
    }

    private WindowsStoreAdsAdapter Adapter() => new("wsa_vungle", Fake.Of<IStoreAds>((method, arguments) =>
    {
        if (arguments is [Action<StoreAdNetwork> handler])
            _handlers[method.Name["add_".Length..]] = handler;
        else
            _calls.Add($"{method.Name} {string.Join(' ', arguments!)}");
        return null;
    }));
}

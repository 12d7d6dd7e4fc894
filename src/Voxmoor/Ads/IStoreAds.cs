namespace Voxmoor.Ads;

/// <summary>The advertising software of a store: banners and interstitials of several networks. A desktop has none.</summary>
public interface IStoreAds
{
    event Action<StoreAdNetwork>? InterstitialReady;
    event Action<StoreAdNetwork>? InterstitialCompleted;
    event Action<StoreAdNetwork>? InterstitialCancelled;
    event Action<StoreAdNetwork>? InterstitialFailed;
    event Action<StoreAdNetwork>? BannerFailed;

    /// <summary>The banner lies in the middle of the edge.</summary>
    void CreateBanner(StoreAdNetwork network, StoreAdUnit unit, int width, int height, OffsetDirection edge);

    void SetBannerVisible(StoreAdNetwork network, bool isVisible);

    void InitializeInterstitial(StoreAdNetwork network, StoreAdUnit unit);

    void RequestVideoInterstitial(StoreAdNetwork network);

    void ShowInterstitial(StoreAdNetwork network);
}

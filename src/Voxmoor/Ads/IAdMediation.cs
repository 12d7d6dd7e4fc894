namespace Voxmoor.Ads;

/// <summary>The software of an advertising network. It calls back on threads of its own.</summary>
public interface IAdMediation
{
    void Initialize(AdMediationSettings settings, IAdMediationListener listener);

    /// <summary>An ad that is kept in reserve counts too.</summary>
    bool IsLoaded(AdsType type, OffsetDirection banner = OffsetDirection.None);

    void Show(AdsType type, OffsetDirection banner = OffsetDirection.None);

    void HideBanner(OffsetDirection banner);
}

public sealed record AdMediationSettings(
    string AppKey, AdsType Types, string UserId, bool TestMode, bool SmartBanners)
{
    public bool MuteVideosWithCalls => true;

    public IReadOnlyList<string> DisabledNetworks => ["dt_exchange"];
}

public interface IAdMediationListener
{
    void OnInitialized(IReadOnlyList<string> errors);

    /// <param name="height">Of a banner, in units of 1/160 inch.</param>
    void OnLoaded(AdsType type, int height);

    void OnFailedToLoad(AdsType type);

    void OnShown(AdsType type);

    /// <param name="finished">Watched to its end.</param>
    void OnClosed(AdsType type, bool finished);
}

/// <summary>There is no such software for desktops: no ad is ever loaded.</summary>
public sealed class NoAdMediation : IAdMediation
{
    public void Initialize(AdMediationSettings settings, IAdMediationListener listener) => listener.OnInitialized([]);

    public bool IsLoaded(AdsType type, OffsetDirection banner = OffsetDirection.None) => false;

    public void Show(AdsType type, OffsetDirection banner = OffsetDirection.None)
    {
    }

    public void HideBanner(OffsetDirection banner)
    {
    }
}

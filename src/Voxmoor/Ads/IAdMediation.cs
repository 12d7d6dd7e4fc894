namespace Voxmoor.Ads;

/// <summary>The software of an advertising network. It may call back on any thread.</summary>
public interface IAdMediation
{
    void Initialize(AdMediationSettings settings, IAdMediationListener listener);

    /// <summary>An ad that is kept in reserve counts too.</summary>
    bool IsLoaded(AdsType type, OffsetDirection banner = OffsetDirection.None);

    void Show(AdsType type, OffsetDirection banner = OffsetDirection.None);

    void HideBanner(OffsetDirection banner);
}

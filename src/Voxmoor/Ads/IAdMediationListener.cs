namespace Voxmoor.Ads;

public interface IAdMediationListener
{
    void OnInitialized(IReadOnlyList<string> errors);

    /// <param name="height">Of a banner, in units of 1/160 inch.</param>
    void OnLoaded(AdsType type, int height);

    void OnFailedToLoad(AdsType type);

    void OnShown(AdsType type);

    void OnShowFailed(AdsType type);

    void OnClicked(AdsType type);

    /// <summary>What was loaded has become too old to be shown.</summary>
    void OnExpired(AdsType type);

    /// <summary>A rewarded video has reached its end; <see cref="OnClosed"/> follows.</summary>
    void OnVideoFinished(double amount, string rewardName);

    /// <param name="finished">Watched to its end.</param>
    void OnClosed(AdsType type, bool finished);
}

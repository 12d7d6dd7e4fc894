namespace Voxmoor.Ads;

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

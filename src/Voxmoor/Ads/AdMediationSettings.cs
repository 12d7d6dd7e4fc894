namespace Voxmoor.Ads;

public sealed record AdMediationSettings(
    string AppKey, AdsType Types, string UserId, bool TestMode, bool SmartBanners)
{
    public bool MuteVideosWithCalls => true;

    public IReadOnlyList<string> DisabledNetworks => ["dt_exchange"];
}

/*
 * Carries the start values for the ad mediation software; logging follows test mode, while muting
 * and disabled networks are fixed.
 */
namespace Voxmoor.Ads;

public sealed record AdMediationSettings(
    string AppKey, AdsType Types, string UserId, bool TestMode, bool SmartBanners)
{
    /// <summary>Otherwise the software logs nothing.</summary>
    public bool VerboseLog => TestMode;

    public bool MuteVideosWithCalls => true;

    public IReadOnlyList<string> DisabledNetworks => ["dt_exchange"];
}

namespace Voxmoor.Service.NativeAds;

/// <param name="VerboseLog">Otherwise the supplier logs nothing.</param>
/// <param name="UseEngineVideoLoader">Videos are played through the game's engine, not by the supplier's own player.</param>
public sealed record NativeAdsSettings(string AppKey, string AppId, bool VerboseLog, bool UseEngineVideoLoader);

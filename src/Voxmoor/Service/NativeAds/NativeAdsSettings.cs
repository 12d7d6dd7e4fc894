namespace Voxmoor.Service.NativeAds;

public sealed record NativeAdsSettings(string AppKey, string AppId);

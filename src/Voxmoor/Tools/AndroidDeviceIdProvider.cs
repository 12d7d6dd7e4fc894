namespace Voxmoor.Tools;

/// <summary>Where applications can share content, the maker's games share one id: the player is the same guest in all of them.</summary>
public sealed class AndroidDeviceIdProvider : DeviceIdProvider
{
    protected override string Create() =>
        Siblings().Append(Constants.SharedContentProviderName).Select(ContentProviderHelper.GetDeviceIdentifier)
            .FirstOrDefault(static id => !string.IsNullOrEmpty(id)) ?? base.Create();

    private IEnumerable<string> Siblings()
    {
        if (GameConfigurationService?.Configuration?.BundleSettings.ContentProviders is { } providers)
            return providers.Select(static provider => $"{provider.Value}.SharedContentProvider");
        Log.Warn("Try to CreateUniqueIdentifier before initialize GameConfiguration");
        return [];
    }
}

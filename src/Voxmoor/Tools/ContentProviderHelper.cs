using GameEngine.Platform;

namespace Voxmoor.Tools;

/// <summary>Reads what other applications publish.</summary>
public static class ContentProviderHelper
{
    /// <returns>None when the provider is missing or fails.</returns>
    public static string? GetDeviceIdentifier(string contentProviderName)
    {
        try
        {
            return PlatformServices.SharedContent?.Invoke($"content://{contentProviderName}/data");
        }
        catch (Exception e)
        {
            Loggers.Tools.Info(() => $"{contentProviderName} can't be read: {e.Message}");
            return null;
        }
    }

    /// <summary>Under which this game publishes.</summary>
    public static string GetContentProviderName() => PlatformServices.SharedContent == null ? "Unknown" : Constants.SharedContentProviderName;
}

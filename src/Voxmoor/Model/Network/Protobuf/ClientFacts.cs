/*
 * Describes the client and its machine as an immutable record, whose defaults stand in for
 * whatever a caller leaves unset. OfThisDevice gathers the values from static platform classes; a
 * caller can also build a record by hand.
 */
using GameEngine.Platform;

namespace Voxmoor.Model.Network.Protobuf;

/// <summary>What the client tells the server about itself and its machine.</summary>
public sealed record ClientFacts
{
    /// <summary>
    /// Market isn't set here, so it keeps the value of its own initializer, which every new record
    /// takes from the platform constants.
    /// </summary>
    public static ClientFacts OfThisDevice() => new()
    {
        AppVersion = Constants.ClientVersion.ToString(),
        AppPlatform = $"{SystemInfo.OperatingSystem} {DeviceInfo.DeviceModel}",
        BundleId = PlatformDependentConstants.BundleId,
        HardwareLevel = (int)DeviceInfo.HardwareLevel,
        Locale = LanguageTools.LocalePrefix,
        MemorySizeMb = DeviceInfo.SystemMemorySize,
        CpuInfo = $"{DeviceInfo.ProcessorInfo.Count}/{DeviceInfo.ProcessorInfo.Frequency}/{DeviceInfo.ProcessorInfo.Type}",
    };

    public string AppVersion { get; init; } = "";

    /// <summary>Operating system and device model.</summary>
    public string AppPlatform { get; init; } = "";

    public string Market { get; init; } = PlatformDependentConstants.MarketName;
    public string BundleId { get; init; } = "";
    public int HardwareLevel { get; init; }

    /// <summary>Two letters.</summary>
    public string Locale { get; init; } = "en";

    public int MemorySizeMb { get; init; }
    public string CpuInfo { get; init; } = "";
}

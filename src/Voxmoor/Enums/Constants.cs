using Voxmoor.Config;
using Voxmoor.Data;
using Voxmoor.Model.Core;
using Zorv.Tools;

namespace Voxmoor.Enums;

/// <summary>Values of the whole build: addresses, versions, limits of accounts, colours of the alternative design.</summary>
public static class Constants
{
    public const int BadConnectionPingTime = 800;
    public const long SlowTaskQueueNotificationIntervalTicks = 300_000_000;
    public const int ANRCheckIntervalMillis = 100;
    public const string DefaultGameConfigurationFileName = "DefaultGameConfiguration";
    public const int ParentalControlConfirmationCodeLength = 4;
    public const string ProblemReportShortNameProject = "vxmr";
    public const float ResizeIndexForStandalone = 0.75f;
    public const int RoundTripRequestsCountForTimeSync = 10;
    public const string ScriptsGOName = "Scripts";
    public const int AkkaServerPort = 443;
    public const string DefaultSkinName = "Red";
    public const string DefaultSkinPackKey = "Default";
    public const string SurvivalSkinPackKey = "Achiever";
    public const int MinPasswordLength = Limits.MinPasswordLength;
    public const int MaxPasswordLength = 10;
    public const int MaxEmailLength = 254;

    /// <summary>Also the protocol version, and what selects overrides and translations in the configuration.</summary>
    public const int ClientBuildNumber = 164;

    public static readonly Color32 BackgroundGradientTop = new(94, 214, 245);
    public static readonly Color32 BackgroundGradientBottom = new(78, 140, 190);
    public static readonly Color32 TopStripGradientTop = new(61, 124, 178);
    public static readonly Color32 TopStripGradientBottom = new(48, 57, 84);
    public static readonly Color32 SearchInputBackground = new(153, 202, 255);
    public static readonly Color32 CloseButton = new(150, 180, 255);
    public static readonly Color32 ButtonUnselectedColor = new(120, 176, 200);
    public static readonly Color32 ButtonSelectedColor = new(61, 88, 100);
    public static readonly Color32 ButtonDefaultColor = new(97, 208, 255);
    public static readonly Color32 LabelColor = new(0, 0, 0, 180);
    public static readonly Color32 WhiteLabelColor = new(255, 255, 255, 150);
    public static readonly Color32 BrownLabel = new(81, 63, 49);
    public static readonly Color32 GrayBackground = new(102, 102, 102);
    public static readonly Color32 LightGrayIcon = new(200, 200, 200);
    public static readonly Color32 ProgressBarForeground = new(33, 255, 45);

    private static string? _marketUrl;
    private static bool _isMarketUrlSetFromConfiguration;

    public static string ConfigServerURL => DeploymentSettings.ConfigurationServer;
    public static string ProblemReportServerUrl => WhenSet(DeploymentSettings.ProblemReportServer, "/send/");
    public static string AkkaServerAddress => DeploymentSettings.GameServer;
    public static string SharedContentProviderName => PlatformDependentConstants.BundleId + ".SharedContentProvider";

    /// <summary>Each language reaches a server name of its own.</summary>
    public static Couple<string, int> DefaultServer => new($"{LanguageTools.LocalePrefix}.{AkkaServerAddress}", AkkaServerPort);

    public static bool IsVoxmoorForge => PlatformDependentConstants.AppType.IsVoxmoorForge();
    public static bool IsFarreachBuild => PlatformDependentConstants.AppType.IsFarreach();
    public static bool IsTinkerdellBuild => PlatformDependentConstants.AppType.IsTinkerdell();
    public static bool IsAlternativeDesign => IsTinkerdellBuild || Edition.Current.Has(EditionFlags.AlternativeDesign);
    public static bool IsQuillGamesBuild => false;
    public static bool IsPremiumBuild => PlatformDependentConstants.BundleId.Contains(".premium");

    public static Version ClientVersion => new(IsQuillGamesBuild ? 3 : IsTinkerdellBuild ? 4 : 6, 0, 2);

    public static bool IsCiDevBuild =>
        System.Environment.GetEnvironmentVariable("BuildOptions")?.Contains("Development") == true;

    public static bool IsDevelopmentBuild => PlatformDependentConstants.IsDevBuild || IsCiDevBuild || App.IsTestMode;

    public static string ConfigurationURL => ConfigurationPage(IsDevelopmentBuild
        ? "id=develop&market=develop&v=default"
        : $"id={PlatformDependentConstants.BundleId}&market={PlatformDependentConstants.Platform}&v={ClientVersion}");

    public static string ProdTestConfigurationURL => ConfigurationPage("id=develop&market=develop&v=prodtest");

    /// <summary>The last good download.</summary>
    public static FileInfo CachedGameConfig =>
        new(Path.Combine(DeviceInfo.PersistentDataPath, DefaultGameConfigurationFileName + ".xml"));

    /// <summary>The content folder of the remote assets.</summary>
    public static string AssetCatalogsFolder => IsDevelopmentBuild ? "dev" : "prod";

    /// <summary>The game's page in the store. The configuration's link wins over the server's, whichever comes first.</summary>
    public static string MarketURL => _marketUrl ??= PlatformDependentConstants.UpdateLinkAtStore;

    public static string ContactSupportLink =>
        DeploymentSettings.SupportPage.Length > 0 ? DeploymentSettings.SupportPage : MarketURL;

    public static void SetMarketURLFromConfiguration(string? url)
    {
        if (string.IsNullOrEmpty(url))
            return;
        _marketUrl = url;
        _isMarketUrlSetFromConfiguration = true;
    }

    public static void SetMarketURLFromProtocolSettings(string? url)
    {
        if (_isMarketUrlSetFromConfiguration)
            return;
        _marketUrl = url;
        Loggers.GameConfiguration.Info(() => $"MarketURL is set from ProtocolSettings to: {url}");
    }

    private static string ConfigurationPage(string query) => WhenSet(ConfigServerURL, $"/config/php/Configuration.php?{query}");

    private static string WhenSet(string server, string path) => server.Length == 0 ? "" : server + path;
}

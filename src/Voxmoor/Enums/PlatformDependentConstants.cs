using Voxmoor.Config;
using Voxmoor.Model.Core;

namespace Voxmoor.Enums;

/// <summary>What differs between the builds for different stores.</summary>
public static class PlatformDependentConstants
{
    public const bool IsDevBuild = false;
    public const bool SupportsAnalytics = true;
    public const string GameName = "Voxmoor Forge";
    public const string IconGameName = GameName;

    /// <summary>The store as the server knows it.</summary>
    public const string MarketName = "GooglePlay";

    /// <summary>The store as the configuration server knows it.</summary>
    public const string Platform = "googleplay";

    /// <summary>Names the game to the advertising network until the configuration gives another id. It grants no access.</summary>
    public const string DefaultAdsAppKey = "766f786d6f6f722d666f7267652d6f776e2d706f73746572";

    public static AppType AppType => Edition.Current.Type;

    public static string BundleId =>
        $"org.voxmoor.{(AppType.IsVoxmoorForge() ? "forge" : $"{AppType}".ToLowerInvariant())}{(Edition.Current.Has(EditionFlags.Premium) ? ".premium" : "")}";

    public static string UpdateLinkAtStore => AtStore($"/details?id={BundleId}");
    public static string RateLink => AtStore($"/details?id={BundleId}&reviews=true");
    public static string MoreGamesLink => AtStore("/search?q=pub:Voxmoor");

    private static string AtStore(string path) =>
        DeploymentSettings.StorePage.Length == 0 ? "" : DeploymentSettings.StorePage + path;
}

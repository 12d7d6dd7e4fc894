using Voxmoor.Config;
using Voxmoor.Model.Core;

namespace Voxmoor.Enums;

/// <summary>What differs between the builds for different stores.</summary>
public static class PlatformDependentConstants
{
    public const AppType AppType = Model.Core.AppType.VoxmoorForge;
    public const bool IsDevBuild = false;
    public const bool SupportsAnalytics = true;
    public const string BundleId = "org.voxmoor.forge";
    public const string GameName = "Voxmoor Forge";
    public const string IconGameName = GameName;

    /// <summary>The store as the server knows it.</summary>
    public const string MarketName = "GooglePlay";

    /// <summary>The store as the configuration server knows it.</summary>
    public const string Platform = "googleplay";

    public static string UpdateLinkAtStore => AtStore($"/details?id={BundleId}");
    public static string RateLink => AtStore($"/details?id={BundleId}&reviews=true");
    public static string MoreGamesLink => AtStore("/search?q=pub:Voxmoor");

    private static string AtStore(string path) =>
        DeploymentSettings.StorePage.Length == 0 ? "" : DeploymentSettings.StorePage + path;
}

namespace Voxmoor.Config;

/// <summary>
/// Where this build finds its services. An empty value means that there is no such service, and nothing is sent.
/// The program fills it from a <see cref="SettingsFile"/> before the first frame: what opens the first scene can't rely on it yet.
/// </summary>
public static class DeploymentSettings
{
    /// <summary>Scheme and host of the server that hands out game configurations.</summary>
    public static string ConfigurationServer { get; set; } = "";

    /// <summary>Host of the game server, for when no configuration names one.</summary>
    public static string GameServer { get; set; } = "localhost";

    /// <summary>Hosts of game servers that are meant for developers only.</summary>
    public static string[] DevelopmentServers { get; set; } = [];

    /// <summary>Host and port that take the place of every server in the configuration.</summary>
    public static Couple<string, int>? GameServerOverride { get; set; }

    /// <summary>A certificate file whose authority is trusted besides those of the system, for a server with its own.</summary>
    public static string? TrustedRootFile { get; set; }

    /// <summary>Scheme and host of the server that takes problem reports.</summary>
    public static string ProblemReportServer { get; set; } = "";

    /// <summary>Answers with the address that a request came from. Problem reports name it.</summary>
    public static string AddressEchoPage { get; set; } = "";

    /// <summary>A reliable public page. After a lost connection the log tells whether it can be reached.</summary>
    public static string ProbePage { get; set; } = "";

    /// <summary>The folder with the pictures for the minimap, each named by its kind of room: "Creative.png".</summary>
    public static string MapPictures { get; set; } = "";

    public static string SupportPage { get; set; } = "";
    public static string StorePage { get; set; } = "";
    public static string PrivacyPolicyPage { get; set; } = "";
    public static string TermsOfServicePage { get; set; } = "";

    /// <summary>The digest that unlocks the debug mode: 32 upper-case hexadecimal digits. Anything else keeps it locked.</summary>
    public static string DebugModeDigest { get; set; } = "";
}

namespace Voxmoor.Enums;

/// <summary>Where players meet outside of the game. An empty link hides its button.</summary>
public static class CommunityLinks
{
    public static string Forum { get; set; } = "";
    public static string Discord { get; set; } = "";
    public static string Videos { get; set; } = "";
    public static string WebSite { get; set; } = "";
    public static string Facebook { get; set; } = "";
    public static string Twitter { get; set; } = "";

    /// <summary>Where a player writes the post that a server rewards.</summary>
    public static string TwitterPost { get; set; } = "https://twitter.com/intent/tweet";

    /// <inheritdoc cref="TwitterPost"/>
    public static string FacebookShare { get; set; } = "https://www.facebook.com/sharer/sharer.php";
}

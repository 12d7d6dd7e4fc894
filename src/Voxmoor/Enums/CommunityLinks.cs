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
}

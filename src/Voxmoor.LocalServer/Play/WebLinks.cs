namespace Voxmoor.LocalServer.Play;

/// <summary>The addresses of those pages of the server's web side that the game's messages name.</summary>
internal sealed record WebLinks(string Home, string Community, string News, string Videos, string Store, string Help)
{
    public static readonly WebLinks None = new("", "", "", "", "", "");
}

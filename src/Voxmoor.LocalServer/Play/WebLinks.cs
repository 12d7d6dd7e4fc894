namespace Voxmoor.LocalServer.Play;

/// <summary>The addresses of those pages of the server's web side that the game's messages name.</summary>
internal sealed record WebLinks(string Community, string Store, string Help);

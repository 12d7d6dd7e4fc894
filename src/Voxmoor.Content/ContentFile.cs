namespace Voxmoor.Content;

/// <summary>One file of the game: the path by which the game asks for it, with its extension, and what makes it.</summary>
public sealed record ContentFile(string Path, Func<byte[]> Make);

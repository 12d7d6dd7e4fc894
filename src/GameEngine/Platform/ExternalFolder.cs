namespace GameEngine.Platform;

/// <summary>The application's folder on one of a phone's shared storages.</summary>
/// <param name="IsRemovable">The storage can be taken out, like a memory card.</param>
/// <param name="IsEmulated">The storage is only a part of the built-in one.</param>
public sealed record ExternalFolder(string Path, bool IsRemovable, bool IsEmulated);

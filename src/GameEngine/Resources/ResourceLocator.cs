namespace GameEngine.Resources;

/// <summary>Tells where the assets of the catalogue come from, without loading them.</summary>
public sealed class ResourceLocator
{
    internal ResourceLocator(ContentIndex index) => Index = index;

    private ContentIndex Index { get; }

    /// <summary>Whether there is such an asset.</summary>
    /// <param name="file">Within the content folder; null for an asset that the program makes or fetches.</param>
    public bool Locate(string key, Type type, out string? file)
    {
        file = Index.Find(key, ResourceLibrary.ExtensionsOf(type)).FirstOrDefault() is { } found ? Path.GetRelativePath(Index.Folder, found) : null;
        return file is not null || ResourceLibrary.IsOffered(key, type);
    }
}

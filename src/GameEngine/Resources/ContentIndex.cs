namespace GameEngine.Resources;

/// <summary>
/// The shipped files by path without extension, "/" separated, exact in case. Only what is in the index can be loaded,
/// so no path that comes from outside ever leaves the content folder.
/// </summary>
public sealed class ContentIndex
{
    /// <summary>Files that a player or an artist drops here win over the generated ones.</summary>
    public const string CustomFolder = "custom";

    private readonly Dictionary<string, List<string>> _files = new(StringComparer.Ordinal);

    public ContentIndex(string folder)
    {
        Folder = folder;
        if (!Directory.Exists(folder))
            return;
        Add(Path.Combine(folder, CustomFolder));
        Add(folder);
    }

    public string Folder { get; }

    /// <summary>The files for a path with one of the extensions (".png"), those that win first.</summary>
    public IEnumerable<string> Find(string path, string[] extensions) =>
        _files.GetValueOrDefault(path, []).Where(file => extensions.Contains(Path.GetExtension(file), StringComparer.OrdinalIgnoreCase));

    /// <summary>All paths directly in a folder, in ordinal order.</summary>
    public IEnumerable<string> PathsIn(string folder) =>
        _files.Keys
            .Where(path => path.Length > folder.Length && path.StartsWith(folder, StringComparison.Ordinal)
                && path[folder.Length] == '/' && path.IndexOf('/', folder.Length + 1) < 0)
            .Order(StringComparer.Ordinal);

    private void Add(string root)
    {
        if (!Directory.Exists(root))
            return;
        foreach (var file in Directory.EnumerateFiles(root, "*", SearchOption.AllDirectories))
        {
            var relative = Path.GetRelativePath(root, file).Replace('\\', '/');
            var key = relative[..^Path.GetExtension(relative).Length];
            if (!_files.TryGetValue(key, out var files))
                _files[key] = files = [];
            files.Add(file);
        }
    }
}

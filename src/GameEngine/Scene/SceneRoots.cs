namespace GameEngine.Scene;

/// <summary>The objects at the top of the scene tree, and the search from there.</summary>
public static class SceneRoots
{
    private static readonly List<SceneObject> Objects = [];

    public static IReadOnlyList<SceneObject> All => Objects;

    /// <summary>Finds an existing object by its absolute path, inactive ones included.</summary>
    public static SceneObject? Find(string path)
    {
        var slash = path.IndexOf('/');
        var first = slash < 0 ? path : path[..slash];
        foreach (var root in Objects)
        {
            if (!root.IsAlive || root.Name != first)
                continue;
            if (slash < 0)
                return root;
            if (root.Find(path[(slash + 1)..]) is { } found)
                return found;
        }

        return null;
    }

    /// <summary>Finds an object by its absolute path and makes the missing parts, with scale 1.</summary>
    public static SceneObject FindOrCreate(string path)
    {
        SceneObject? current = null;
        foreach (var part in path.Split('/', StringSplitOptions.RemoveEmptyEntries))
            current = (current == null ? Find(part) : current.Find(part)) ?? new SceneObject(part, current);
        return current ?? throw new ArgumentException("The path names no object.", nameof(path));
    }

    /// <summary>The first active object of that name anywhere in the scene.</summary>
    public static SceneObject? FindActive(string name)
    {
        foreach (var root in Objects)
        {
            if (FindActive(root, name) is { } found)
                return found;
        }

        return null;
    }

    private static SceneObject? FindActive(SceneObject at, string name)
    {
        if (!at.IsAlive || !at.ActiveInHierarchy)
            return null;
        if (at.Name == name)
            return at;
        foreach (var child in at.Transform.Children)
        {
            if (FindActive(child.SceneObject, name) is { } found)
                return found;
        }

        return null;
    }

    internal static void Add(SceneObject obj) => Objects.Add(obj);

    internal static void Remove(SceneObject obj) => Objects.Remove(obj);

    /// <summary>Destroys every object: the end of the program, or of one test.</summary>
    public static void Clear()
    {
        while (Objects.Count > 0)
            Objects[^1].DestroyNow();
    }
}

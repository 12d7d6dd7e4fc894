namespace GameEngine.Scene;

/// <summary>
/// Builds a tree of scene objects in one go. While it is open, components are only collected, so that a template can set
/// their fields and references first; then all are created (parents first), injected, and enabled.
/// </summary>
public static class SceneBuilder
{
    private static int _depth;

    internal static bool IsOpen => _depth > 0;

    /// <param name="build">Makes the tree and returns its root.</param>
    /// <param name="inject">Called between "created" and "enabled", with the root; for the container.</param>
    public static SceneObject Build(Func<SceneObject> build, Action<SceneObject>? inject = null)
    {
        SceneObject root;
        _depth++;
        try
        {
            root = build();
        }
        finally
        {
            _depth--;
        }

        // A template that is used inside another one is completed together with it.
        if (IsOpen)
            return root;
        root.CreateAll();
        inject?.Invoke(root);
        root.EnableAll();
        return root;
    }
}

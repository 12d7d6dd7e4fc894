namespace GameEngine.Injection;

/// <summary>Makes copies of templates for the container. The scene implements it; a container binds it.</summary>
public interface ITemplateInstantiator
{
    /// <summary>
    /// Builds a new copy and names its root. <paramref name="inject"/> must be called once for every component of the
    /// finished tree, parents first, before any of them is enabled.
    /// </summary>
    object Instantiate(string path, string name, Action<object> inject);

    /// <summary>The component of this type on the root, or null.</summary>
    object? FindComponent(object root, Type type);

    /// <summary>Calls back as soon as the copy counts as missing: whoever asks in the same frame needs a new one.</summary>
    void WhenDestroyed(object root, Action action);
}

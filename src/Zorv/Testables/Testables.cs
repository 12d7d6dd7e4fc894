using GameEngine.Injection;

namespace Testables;

/// <summary>
/// Access to the main container for objects that no container builds. Sub-containers never replace it.
/// </summary>
public class Testables
{
    private static Container? _container;

    public Testables(Container container) => _container = container;

    private static Container Container => _container ?? throw new InvalidOperationException("There is no container yet");

    /// <summary>The class that the container would build.</summary>
    public static Type? ResolveType(Type type) => Container.ResolveType(type);

    public static object Resolve(Type type) => Container.Resolve(type);

    public static T Resolve<T>() where T : class => Container.Resolve<T>();

    public static T? TryResolveId<T>(object identifier) where T : class => Container.TryResolve<T>(identifier);

    /// <summary>What is bound under the name, else what is bound without one.</summary>
    public static T CreateOrDefault<T>(object name) where T : class => Container.TryResolve<T>(name) ?? Container.Resolve<T>();
}

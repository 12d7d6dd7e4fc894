/*
 * Reads the path from the Resource attribute at the injection point and loads an asset of type T
 * from ResourceLibrary. A missing attribute and a missing asset both end in an InjectionException,
 * so CreateInstance here doesn't return null.
 */
using GameEngine.Injection;
using GameEngine.Resources;
using GameEngine.Scene;
using Testables.Interface;

namespace Testables.Module;

/// <summary>Loads the asset that a member names with <see cref="Resource"/>.</summary>
public class ResourceProvider<T> : IProvider where T : EngineObject
{
    public virtual object CreateInstance(InjectContext context)
    {
        var path = GetContextAttribute(context)?.Path ??
                   throw new InjectionException($"No resource is named for {typeof(T).Name}");
        return ResourceLibrary.Load<T>(path) ?? throw new InjectionException($"There is no resource \"{path}\"");
    }

    public Resource? GetContextAttribute(InjectContext context) => context.Point?.Find<Resource>();
}

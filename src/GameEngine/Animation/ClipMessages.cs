/*
 * Send calls a named method on each living component of an object that has it. Find looks the
 * method up by reflection once per type and name and then answers from a cache shared by all
 * callers.
 */
using System.Reflection;
using GameEngine.Diagnostics;
using GameEngine.Scene;

namespace GameEngine.Animation;

/// <summary>Calls methods of components by name. Clips and particle systems know their listeners only so.</summary>
internal static class ClipMessages
{
    private static readonly Dictionary<(Type, string), Action<Component>?> Calls = [];

    public static void Send(SceneObject target, string method)
    {
        var components = target.Components;
        for (var i = 0; i < components.Count; i++)
        {
            var component = components[i];
            if (!component.IsAlive || Find(component.GetType(), method) is not { } call)
                continue;
            try
            {
                call(component);
            }
            catch (Exception e)
            {
                // Caught for each component, so that a listener that throws doesn't keep the
                // message from the rest.
                EngineConsole.Exception(e, $"{component}.{method}");
            }
        }
    }

    private static Action<Component>? Find(Type type, string name)
    {
        if (Calls.TryGetValue((type, name), out var known))
            return known;
        const BindingFlags any = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic;
        Action<Component>? call = null;
        // The form without parameters wins; one that takes an int gets 0.
        if (type.GetMethod(name, any, []) is { } plain)
            call = component => plain.Invoke(component, null);
        else if (type.GetMethod(name, any, [typeof(int)]) is { } ofLayer)
            call = component => ofLayer.Invoke(component, [0]);
        // Null is stored too, so a type without the method is searched only once.
        return Calls[(type, name)] = call;
    }
}

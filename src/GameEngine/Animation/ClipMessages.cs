using System.Reflection;
using GameEngine.Diagnostics;
using GameEngine.Scene;

namespace GameEngine.Animation;

/// <summary>Calls methods of components by name. Clips and particle systems know their listeners only so.</summary>
internal static class ClipMessages
{
    private static readonly Dictionary<(Type, string), Action<Component, int>?> Calls = [];

    /// <param name="number">Handed over when the method takes a number.</param>
    public static void Send(SceneObject target, string method, int number = 0)
    {
        var components = target.Components;
        for (var i = 0; i < components.Count; i++)
        {
            var component = components[i];
            if (!component.IsAlive || Find(component.GetType(), method) is not { } call)
                continue;
            try
            {
                call(component, number);
            }
            catch (Exception e)
            {
                EngineConsole.Exception(e, $"{component}.{method}");
            }
        }
    }

    private static Action<Component, int>? Find(Type type, string name)
    {
        if (Calls.TryGetValue((type, name), out var known))
            return known;
        const BindingFlags any = BindingFlags.Instance | BindingFlags.Public | BindingFlags.NonPublic;
        Action<Component, int>? call = null;
        if (type.GetMethod(name, any, []) is { } plain)
            call = (component, _) => plain.Invoke(component, null);
        else if (type.GetMethod(name, any, [typeof(int)]) is { } numbered)
            call = (component, number) => numbered.Invoke(component, [number]);
        return Calls[(type, name)] = call;
    }
}

/*
 * Lets the container build templates while seeing roots only as plain objects, which are cast back
 * to SceneObject here.
 */
using GameEngine.Injection;
using GameEngine.Scene;

namespace GameEngine.Resources;

/// <summary>Makes template copies for the injection container.</summary>
public sealed class TemplateInstantiator : ITemplateInstantiator
{
    public object Instantiate(string path, string name, Action<object> inject) =>
        TemplateLibrary.Instantiate(path, name, inject: root =>
        {
            // Inactive components are included because they too were created, and injection must
            // precede their first OnEnabled.
            foreach (var component in root.GetComponentsInChildren<Component>(includeInactive: true))
                inject(component);
        });

    public object? FindComponent(object root, Type type) => ((SceneObject)root).GetComponent(type);

    public void WhenDestroyed(object root, Action action) => ((SceneObject)root).Doomed += action;
}

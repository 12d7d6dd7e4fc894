using GameEngine.Injection;
using GameEngine.Scene;
using Testables;
using Testables.Impl;

namespace Voxmoor.DI;

/// <summary>Bindings to templates, whose copies are placed under a path of named scene objects.</summary>
public static class ContainerExtension
{
    private const string UiRoot = "UIRoot";

    /// <summary>Serves scene objects that are made from a template. The caller adds the lifetime and whom it serves.</summary>
    public static Binding BindTemplate(this Container container, string templatePath, string name, string scenePath = UiRoot) =>
        container.Bind<TestableSceneObject>().ToMethod(context =>
            container.CreateEngineSceneObject(templatePath, name, scenePath, context));

    /// <summary>Serves the component of the bound class on a new copy of a template.</summary>
    public static Binding ToPlacedTemplate(this Binding binding, string templatePath, string templateName, string scenePath) =>
        binding.ToTemplate($"{templatePath}/{templateName}", templateName)
            .OnInstantiated((_, component) => ((Component)component).SceneObject.AssignScenePath(scenePath));

    public static EngineSceneObject CreateEngineSceneObject(
        this Container container, string templatePath, string name, string scenePath, InjectContext context) =>
        container.CreateEngineSceneObject(
            (SceneObject)context.Container.InstantiateTemplate(templatePath, name, context), name, scenePath, context);

    /// <summary>Names, places and wraps a copy. When it's destroyed, no binding hands it out any more.</summary>
    public static EngineSceneObject CreateEngineSceneObject(
        this Container container, SceneObject instance, string name, string scenePath, InjectContext context)
    {
        instance.Name = name;
        instance.AssignScenePath(scenePath);
        var wrapper = new EngineSceneObject(instance);
        wrapper.onDestroy += Release;
        return wrapper;

        void Release()
        {
            context.Container.Release(wrapper);
            wrapper.onDestroy -= Release;
        }
    }

    /// <summary>
    /// Puts an object under a path of names; missing levels are made. The first level may lie anywhere in the scene, as long as
    /// it's active.
    /// </summary>
    public static void AssignScenePath(this SceneObject sceneObject, string? scenePath = UiRoot)
    {
        SceneObject? current = null;
        foreach (var part in (scenePath ?? "").Split('/', StringSplitOptions.RemoveEmptyEntries))
        {
            current = current == null
                ? SceneRoots.FindActive(part) ?? new SceneObject(part)
                : ChildOf(current, part) ?? new SceneObject(part, current);
        }

        if (current != null)
            sceneObject.Transform.SetParent(current.Transform);
    }

    private static SceneObject? ChildOf(SceneObject parent, string name)
    {
        foreach (var child in parent.Transform.Children)
        {
            if (child.SceneObject.IsAlive && child.SceneObject.Name == name)
                return child.SceneObject;
        }

        return null;
    }
}

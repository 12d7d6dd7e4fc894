/*
 * Fills a container with bindings for scene objects, transforms, assets, factories and services.
 * The event service and the template instantiator are bound only when HasBinding finds none; the
 * rest are bound on each run. Scene objects come from MakeSceneObject, which picks a source by the
 * attributes at the injection point, and assets from a ResourceProvider.
 */
using GameEngine.Audio;
using GameEngine.Graphics;
using GameEngine.Injection;
using GameEngine.Resources;
using GameEngine.Scene;
using Testables.Impl;
using Testables.Interface;

namespace Testables.Module;

/// <summary>Binds the engine for a container. What exists once for the program stays with the first container.</summary>
public class EngineInstaller : Installer
{
    public override void InstallBindings()
    {
        if (!Container.HasBinding(typeof(IEngineEventService)))
        {
            Container.BindSelfAndInterfaces<EngineEventService>().Single();
            // The constructor stores the container in a static field, so the instance can be
            // dropped. Being inside the guard keeps a later container from replacing it.
            _ = new Testables(Container);
        }

        if (!Container.HasBinding(typeof(ITemplateInstantiator)))
            Container.Bind<ITemplateInstantiator>().To<TemplateInstantiator>().Single();
        Container.Bind<IResourceLoader>().To<EngineResourceLoader>();
        Container.Bind<TestableSceneObject>().ToMethod(MakeSceneObject);
        Container.Bind<ITransform>().ToMethod(static _ => new EngineTransform(new SceneObject()));
        Container.Bind(typeof(IGenericFactory<>)).To(typeof(GenericFactory<>));
        Container.Bind<IFactory>().To<Factory>();
        Container.Bind(typeof(ILazySpecify<>)).To(typeof(LazySpecify<>));
        Container.Bind<ITestableSceneObjectEventService>().To<TestableSceneObjectEventService>();
        BindAsset<AudioClip>();
        BindAsset<Material>();
        BindAsset<TextAsset>();
    }

    private void BindAsset<T>() where T : EngineObject
    {
        // One provider serves all requests for T, since it holds no state and reads the path from
        // each context.
        var provider = new ResourceProvider<T>();
        Container.Bind<T>().ToMethod(provider.CreateInstance).ForMembersWith<Resource>();
    }

    private static TestableSceneObject MakeSceneObject(InjectContext context)
    {
        // Resource wins over Specify when a point carries both.
        if (context.Point?.Find<Resource>() is { } resource)
        {
            return context.Container.Resolve<IResourceLoader>()
                .instantiate(resource.Path, resource.Name, resource.ScenePath, resource.DontCreateDuplicates);
        }

        // A Specify with a null or empty path falls through to the new object below.
        if (context.Point?.Find<Specify>()?.Path is { Length: > 0 } path)
            return EngineSceneObject.Of(SceneRoots.Find(path) ?? throw new InjectionException($"There is no scene object \"{path}\""));
        return new EngineSceneObject(new SceneObject(context.TargetType?.Name ?? ""));
    }
}

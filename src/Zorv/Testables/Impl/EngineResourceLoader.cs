using GameEngine.Audio;
using GameEngine.Diagnostics;
using GameEngine.Graphics;
using GameEngine.Injection;
using GameEngine.Resources;
using GameEngine.Scene;
using Testables.Interface;

namespace Testables.Impl;

/// <param name="container">Fills the components of the templates.</param>
public class EngineResourceLoader(Container container) : IResourceLoader
{
    public TestableSceneObject instantiate(string path, string? name = null, string? scenePath = null, bool dontCreateDuplicates = false)
    {
        if (string.IsNullOrEmpty(name))
            name = ResourceLibrary.LastPart(path);
        if (dontCreateDuplicates && FindExisting(name, scenePath) is { } existing)
            return EngineSceneObject.Of(existing);
        try
        {
            var parent = string.IsNullOrEmpty(scenePath) ? null : SceneRoots.FindOrCreate(scenePath);
            return new EngineSceneObject(TemplateLibrary.Instantiate(path, name, parent, Inject));
        }
        catch (Exception e)
        {
            EngineConsole.Exception(e, $"Can't instantiate {path}");
            throw;
        }
    }

    public AudioClip loadClip(string path) =>
        loadResource<AudioClip>(path) ?? throw new NullReferenceException($"There is no sound \"{path}\"");

    public Material? loadMaterial(string path) => loadResource<Material>(path);

    public T? loadResource<T>(string path) where T : EngineObject => ResourceLibrary.Load<T>(path);

    public string LoadTextAsset(string path) =>
        loadResource<TextAsset>(path)?.Text ?? throw new FileNotFoundException($"There is no text \"{path}\"");

    public TextReader openTextFile(string path) => new StringReader(LoadTextAsset(path));

    private static SceneObject? FindExisting(string name, string? scenePath) => string.IsNullOrEmpty(scenePath)
        ? SceneRoots.FindActive(name)
        : SceneRoots.Find(scenePath)?.Transform.Children.FirstOrDefault(c => c.SceneObject.IsAlive && c.SceneObject.Name == name)?.SceneObject;

    private void Inject(SceneObject root)
    {
        foreach (var component in root.GetComponentsInChildren<Component>(true))
            container.Inject(component);
    }
}

using GameEngine.Audio;
using GameEngine.Graphics;
using GameEngine.Scene;

namespace Testables.Interface;

/// <summary>Loads resources by path, without extension.</summary>
public interface IResourceLoader
{
    /// <summary>Makes a copy of a template.</summary>
    /// <param name="name">The last part of the path when empty.</param>
    /// <param name="scenePath">Where to place it; missing objects on the way are made.</param>
    /// <param name="dontCreateDuplicates">Gives an object of that name that is there already.</param>
    TestableSceneObject instantiate(string path, string? name = null, string? scenePath = null, bool dontCreateDuplicates = false);

    /// <summary>Fails when there is no such sound.</summary>
    AudioClip loadClip(string path);

    Material? loadMaterial(string path);

    T? loadResource<T>(string path) where T : EngineObject;

    string LoadTextAsset(string path);

    TextReader openTextFile(string path);
}

using GameEngine.Scene;

namespace GameEngine.Resources;

/// <summary>Names an asset of the catalogue: a resource path and the type to load it as.</summary>
public readonly record struct AssetReference<T>(string Path) where T : EngineObject
{
    public bool IsValid => !string.IsNullOrEmpty(Path);

    public override string ToString() => $"[{Path}]({typeof(T).Name})";
}

using System.Reflection;
using GameEngine.Scene;

namespace GameEngine.Resources;

/// <summary>All templates by path. A template is a method that builds a new tree of scene objects at every call.</summary>
public static class TemplateLibrary
{
    private static readonly Dictionary<string, Func<SceneObject>> Templates = new(StringComparer.Ordinal);

    public static IReadOnlyCollection<string> Paths => Templates.Keys;

    public static void Register(string path, Func<SceneObject> build) => Templates[path] = build;

    /// <summary>Finds the methods marked with <see cref="TemplateAttribute"/> in an assembly.</summary>
    public static void RegisterAll(Assembly assembly)
    {
        foreach (var type in assembly.GetTypes())
        {
            foreach (var method in type.GetMethods(BindingFlags.Static | BindingFlags.Public | BindingFlags.NonPublic | BindingFlags.DeclaredOnly))
            {
                foreach (var template in method.GetCustomAttributes<TemplateAttribute>())
                    Register(template.Path, method.CreateDelegate<Func<SceneObject>>());
            }
        }
    }

    public static bool Contains(string path) => Templates.ContainsKey(path);

    /// <summary>Builds a copy. Its name is the given one, else the last part of the path.</summary>
    /// <param name="inject">Called with the finished tree before any of its components is enabled.</param>
    public static SceneObject Instantiate(string path, string? name = null, SceneObject? parent = null, Action<SceneObject>? inject = null)
    {
        if (!Templates.TryGetValue(path, out var build))
            throw new KeyNotFoundException($"There is no template \"{path}\".");
        return SceneBuilder.Build(() =>
        {
            var root = build();
            root.Name = string.IsNullOrEmpty(name) ? ResourceLibrary.LastPart(path) : name;
            if (parent is not null)
                root.Transform.SetParent(parent.Transform);
            return root;
        }, inject);
    }
}

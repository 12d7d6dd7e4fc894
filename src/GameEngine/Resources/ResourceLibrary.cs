using System.Collections.Concurrent;
using System.Runtime.CompilerServices;
using GameEngine.Diagnostics;
using GameEngine.Scene;

namespace GameEngine.Resources;

/// <summary>
/// Loads resources by path without extension. A missing resource gives null; callers that can't do without it log its
/// name. Loaded resources are kept until they are unloaded, by name or as unused. Types learn to load through <see cref="Register{T}"/>.
/// </summary>
public static class ResourceLibrary
{
    private static readonly TimeSpan CollectionDelay = TimeSpan.FromSeconds(3);
    private static readonly ConcurrentDictionary<Type, Loader> Loaders = new();
    private static readonly ConcurrentDictionary<(Type, string), LoadedResource> Loaded = new();
    private static readonly ConcurrentDictionary<(Type, string), Func<EngineObject?>> Offers = new();
    private static Task _collection = Task.CompletedTask;

    private sealed record Loader(string[] Extensions, Func<string, string, EngineObject?> Load, bool IsFreedWhenUnused = false);

    static ResourceLibrary() =>
        Register([".txt", ".xml", ".json", ".tsv", ".csv"], static (path, file) => new TextAsset(LastPart(path), File.ReadAllText(file)));

    public static ContentIndex Index { get; private set; } = new(Path.Combine(AppContext.BaseDirectory, "content"));

    /// <summary>Sees every load, unload and search. Usually there is none.</summary>
    public static IResourceWatcher? Watcher { get; set; }

    /// <summary>Reads from another folder from now on and forgets what is loaded.</summary>
    public static void UseFolder(string folder)
    {
        Index = new ContentIndex(folder);
        Loaded.Clear();
    }

    /// <summary>Teaches the library a type that is made from files: (resource path, file) → resource.</summary>
    /// <param name="isFreedWhenUnused">For big resources that nobody changes: see <see cref="UnloadUnused"/>.</param>
    public static void Register<T>(string[] extensions, Func<string, string, T?> load, bool isFreedWhenUnused = false) where T : EngineObject =>
        Loaders[typeof(T)] = new Loader(extensions, load, isFreedWhenUnused);

    /// <summary>Teaches the library a type that is made in code by its path; the answer null means "no such resource".</summary>
    public static void RegisterCode<T>(Func<string, T?> make) where T : EngineObject =>
        Loaders[typeof(T)] = new Loader([], (path, _) => make(path));

    /// <summary>
    /// Says how to make a resource for which there is no file, such as a picture of what only exists since the start. It is
    /// made when it is first loaded, on the thread that loads it.
    /// </summary>
    public static void Offer<T>(string path, Func<T?> make) where T : EngineObject => Offers[(typeof(T), path)] = make;

    public static T? Load<T>(string path) where T : EngineObject => Watcher is { } watcher ? Watched<T>(watcher, path) : Find<T>(path);

    /// <summary>All resources of a type directly in a folder, in the order of their names.</summary>
    public static IReadOnlyList<T> LoadAll<T>(string folder) where T : EngineObject
    {
        return Watcher?.Run($"LoadAll({folder}, {typeof(T)})", All) ?? All();

        IReadOnlyList<T> All() => [.. Index.PathsIn(folder.TrimEnd('/')).Select(Find<T>).OfType<T>()];
    }

    /// <summary>All resources of a type that are in memory now. Loads nothing, and keeps nothing from being freed.</summary>
    public static IReadOnlyList<T> FindObjectsOfTypeAll<T>() where T : EngineObject
    {
        return Watcher?.Run($"FindObjectsOfTypeAll({typeof(T)})", All) ?? All();

        static IReadOnlyList<T> All() => [.. Loaded.Values.Select(static loaded => loaded.Peek()).OfType<T>()];
    }

    public static void Unload(EngineObject resource)
    {
        if (Watcher is { } watcher)
            watcher.Run($"UnloadAsset({resource})", () => Remove(resource));
        else
            Remove(resource);
    }

    /// <summary>
    /// Frees the pictures and sounds that nothing refers to any more; they are read anew when they are asked for. The library lets
    /// go of all of them, and a collection in the background finds out which are still in use.
    /// </summary>
    public static void UnloadUnused()
    {
        foreach (var (_, resource) in Loaded)
            resource.Release();
        // Late enough for what is being torn down to be gone, and one collection for all who ask meanwhile.
        if (_collection.IsCompleted)
            _collection = Task.Delay(CollectionDelay).ContinueWith(static _ => GC.Collect(GC.MaxGeneration, GCCollectionMode.Forced, blocking: false));
    }

    public static string LastPart(string path) => path[(path.LastIndexOf('/') + 1)..];

    /// <summary>
    /// For a resource that another one is made of: the first file of its path that can be read and passes the check, which throws.
    /// The library doesn't keep it.
    /// </summary>
    internal static T? Read<T>(string path, Action<T> check) where T : EngineObject
    {
        return LoaderOf(typeof(T)) is { } loader ? (T?)ReadFirst(loader with { Load = Checked }, path) : null;

        EngineObject? Checked(string name, string file)
        {
            var made = loader.Load(name, file);
            if (made is T resource)
                check(resource);
            return made;
        }
    }

    internal static string[] ExtensionsOf(Type type) => LoaderOf(type)?.Extensions ?? [];

    internal static bool IsOffered(string path, Type type) => Offers.ContainsKey((type, path));

    private static Loader? LoaderOf(Type type)
    {
        // Types register themselves when they are first used, and this may be the first use.
        if (!Loaders.ContainsKey(type))
            RuntimeHelpers.RunClassConstructor(type.TypeHandle);
        return Loaders.GetValueOrDefault(type);
    }

    // Apart, so that a load without a watcher allocates no closure.
    private static T? Watched<T>(IResourceWatcher watcher, string path) where T : EngineObject =>
        watcher.Run($"Load({path}, {typeof(T)})", () => Find<T>(path));

    private static T? Find<T>(string path) where T : EngineObject
    {
        if (Loaded.TryGetValue((typeof(T), path), out var known))
        {
            if (known.Hold() is { } resource)
                return (T)resource;
            Loaded.TryRemove(new((typeof(T), path), known));
        }

        if (LoaderOf(typeof(T)) is not { } loader)
            return null;
        var made = ReadFirst(loader, path) ?? (Offers.TryGetValue((typeof(T), path), out var make) ? make() : null);
        if (made == null)
            return null;
        if (made.Name.Length == 0)
            made.Name = LastPart(path);
        return (T)(Loaded.GetOrAdd((typeof(T), path), new LoadedResource(made, loader.IsFreedWhenUnused)).Hold() ?? made);
    }

    private static EngineObject Remove(EngineObject resource)
    {
        foreach (var (key, value) in Loaded)
        {
            if (value.Is(resource))
                Loaded.TryRemove(key, out _);
        }

        resource.Destroy();
        return resource;
    }

    private static EngineObject? ReadFirst(Loader loader, string path)
    {
        var files = loader.Extensions.Length == 0 ? [""] : Index.Find(path, loader.Extensions);
        return files.Select(file => Read(loader, path, file)).FirstOrDefault(static made => made is not null);
    }

    // Null also for a damaged file, so that the next one for the path is taken.
    private static EngineObject? Read(Loader loader, string path, string file)
    {
        try
        {
            return loader.Load(path, file);
        }
        catch (Exception e)
        {
            EngineConsole.Exception(e, $"Resource {path} {file}");
            return null;
        }
    }
}

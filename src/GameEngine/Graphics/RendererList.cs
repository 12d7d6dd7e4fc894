using System.Runtime.InteropServices;
using GameEngine.Maths;

namespace GameEngine.Graphics;

/// <summary>All renderers that take part, in no order.</summary>
internal static class RendererList
{
    private static readonly List<Renderer> Renderers = [];
    private static readonly List<Candidate> Surveyed = [];

    /// <summary>Enough to tell whether a camera or a light sees a renderer.</summary>
    internal readonly record struct Candidate(Renderer Renderer, int LayerBit, Bounds Bounds);

    public static List<Renderer> All => Renderers;

    /// <summary>Those that had something to show when <see cref="Survey"/> was called.</summary>
    public static ReadOnlySpan<Candidate> Candidates => CollectionsMarshal.AsSpan(Surveyed);

    /// <summary>
    /// Asks each renderer once, on behalf of all cameras and the light. Thousands lie scattered over the memory, and going to each of
    /// them takes longer than what is done with the answers.
    /// </summary>
    public static void Survey()
    {
        Surveyed.Clear();
        foreach (var renderer in Renderers)
        {
            if (renderer.DrawnMesh is not null)
                Surveyed.Add(new Candidate(renderer, 1 << renderer.SceneObject.Layer, renderer.Bounds));
        }
    }

    public static void Add(Renderer renderer)
    {
        renderer.ListIndex = Renderers.Count;
        Renderers.Add(renderer);
    }

    public static void Remove(Renderer renderer)
    {
        var index = renderer.ListIndex;
        if (index < 0)
            return;
        var last = Renderers[^1];
        Renderers[index] = last;
        last.ListIndex = index;
        Renderers.RemoveAt(Renderers.Count - 1);
        renderer.ListIndex = -1;
    }
}

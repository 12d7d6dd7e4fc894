namespace GameEngine.Graphics;

/// <summary>All renderers that take part, in no order.</summary>
internal static class RendererList
{
    private static readonly List<Renderer> Renderers = [];

    public static List<Renderer> All => Renderers;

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

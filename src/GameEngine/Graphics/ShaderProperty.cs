using System.Collections.Concurrent;

namespace GameEngine.Graphics;

/// <summary>Numbers for the names of shader values, so that values are found without comparing text. Any thread.</summary>
public static class ShaderProperty
{
    private static readonly ConcurrentDictionary<string, int> Ids = new(StringComparer.Ordinal);
    private static int _next;

    public static readonly int MainTex = ToId("_MainTex");

    /// <summary>Scale (x, y) and offset (z, w) of the main texture.</summary>
    public static readonly int MainTexScaleOffset = ToId("_MainTex_ST");

    /// <summary>The light that falls on an object; white when nobody sets it.</summary>
    public static readonly int Color = ToId("_Color");

    /// <summary>A dye. In spite of its name it multiplies, so white changes nothing.</summary>
    public static readonly int AddColor = ToId("_AddColor");

    public static readonly int OutlineColor = ToId("_OutlineColor");
    public static readonly int OutlineWidth = ToId("_Outline");

    /// <summary>Texels whose alpha lies below this are left out.</summary>
    public static readonly int Cutoff = ToId("_Cutoff");

    public static int ToId(string name) => Ids.GetOrAdd(name, static _ => Interlocked.Increment(ref _next));
}

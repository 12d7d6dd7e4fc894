namespace GameEngine.Graphics;

/// <summary>Switches inside shaders, by name; all of a material fit into one number, which the shader reads.</summary>
public static class Keywords
{
    // The shaders' common part defines the same names and bits.
    private static readonly string[] Names =
    [
        "ALPHA_TINT", "IGNORE_TEXTURE_ALPHA", "GRAYSCALE", "ALPHA_MASK", "ENCHANTMENT", "DANGEROUS", "WARNING",
        "USING_FOG", "DYNAMIC_SKY", "SHADOWS",
    ];

    /// <summary>The bit of a keyword; 0 for a name that no shader knows.</summary>
    public static int BitOf(string name)
    {
        var index = Array.IndexOf(Names, name);
        return index < 0 ? 0 : 1 << index;
    }

    internal static string Definitions { get; } =
        string.Concat(Names.Select((name, bit) => $"#define {name} {1 << bit}\n"));
}

using System.Collections.Concurrent;

namespace GameEngine.Graphics;

/// <summary>Texts of the shader programs. They are files of this assembly; `common.glsl` stands before each of them.</summary>
internal static class ShaderSource
{
    private static readonly ConcurrentDictionary<string, string> Files = new();

    /// <summary>A pass's text without its version line and its stage.</summary>
    public static string Read(ShaderPass pass)
    {
        var defines = string.Concat(pass.Defines.Select(define => $"#define {define}\n"));
        return $"{Keywords.Definitions}{defines}{ReadFile("common")}{ReadFile(pass.Source)}";
    }

    private static string ReadFile(string name) => Files.GetOrAdd(name, static name =>
    {
        using var stream = typeof(ShaderSource).Assembly.GetManifestResourceStream($"Shaders/{name}.glsl")
            ?? throw new InvalidOperationException($"There is no shader source \"{name}\".");
        using var reader = new StreamReader(stream);
        return reader.ReadToEnd();
    });
}

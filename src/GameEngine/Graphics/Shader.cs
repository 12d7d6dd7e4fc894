/*
 * Ties a name to a queue number and the passes to draw, and looks shaders up in the library,
 * through the resource watcher when there is one. The names of a shader's uniforms are read from
 * the source of its passes when HasProperty first asks, and then kept.
 */
using System.Collections.Frozen;
using System.Text.RegularExpressions;
using GameEngine.Resources;
using GameEngine.Scene;

namespace GameEngine.Graphics;

/// <summary>How a surface is drawn. Found by name; <see cref="ShaderLibrary"/> lists them all.</summary>
public sealed partial class Shader : EngineObject
{
    private readonly Lazy<FrozenSet<string>> _properties;

    internal Shader(string name, int queue, params ShaderPass[] passes)
    {
        Name = name;
        Queue = queue;
        Passes = passes;
        _properties = new Lazy<FrozenSet<string>>(ReadProperties);
    }

    public int Queue { get; }

    internal ShaderPass[] Passes { get; }

    /// <summary>None when there is no shader of that name.</summary>
    public static Shader? Find(string name) => ResourceLibrary.Watcher is { } watcher
        ? watcher.Run($"FindShaderByName({name})", () => ShaderLibrary.Shaders.GetValueOrDefault(name))
        : ShaderLibrary.Shaders.GetValueOrDefault(name);

    public bool HasProperty(string name) => _properties.Value.Contains(name);

    /// <summary>
    /// A uniform that several passes declare ends up in the set once; a shader without passes has
    /// none.
    /// </summary>
    private FrozenSet<string> ReadProperties() => Passes
        .SelectMany(pass => Uniform().Matches(ShaderSource.Read(pass)))
        .Select(match => match.Groups[1].Value)
        .ToFrozenSet(StringComparer.Ordinal);

    /// <summary>
    /// The declaration has to begin its line: "uniform vec4 _Color" gives "_Color".
    /// </summary>
    [GeneratedRegex(@"^uniform \w+ (\w+)", RegexOptions.Multiline)]
    private static partial Regex Uniform();
}

/*
 * Couples a shader with a PropertyBlock of values and a set of keyword bits. The named properties
 * and setters write into Values, where ShaderProgram.SetValues looks after a renderer's blocks and
 * before the globals. That method notices changed values by their version, but compares the
 * keyword bits themselves, as they are kept outside Values.
 */
using System.Numerics;
using GameEngine.Diagnostics;
using GameEngine.Maths;
using GameEngine.Scene;

namespace GameEngine.Graphics;

/// <summary>A shader with its values. Renderers share materials; what differs from object to object goes into their <see cref="PropertyBlock"/>.</summary>
public sealed class Material : EngineObject
{
    /// <summary>
    /// Shared by all materials and raised atomically, so that two threads can't get the same
    /// Number.
    /// </summary>
    private static int _lastNumber;
    private Shader _shader;

    public Material(Shader shader)
    {
        _shader = shader;
        Name = shader.Name;
    }

    /// <summary>An unknown name is logged, and the material draws nothing.</summary>
    public Material(string shaderName) : this(FindOrEmpty(shaderName))
    {
    }

    /// <summary>A copy with values of its own.</summary>
    public Material(Material source) : this(source._shader)
    {
        // Number isn't copied, so the copy sorts as a material of its own.
        Name = source.Name;
        Keywords = source.Keywords;
        Values.CopyFrom(source.Values);
    }

    public Shader Shader
    {
        get => _shader;
        set
        {
            _shader = value;
            // Swapping the shader writes no value, so Values has to be told separately.
            Values.Touch();
        }
    }

    public Texture? MainTexture
    {
        get => Values.GetTexture(ShaderProperty.MainTex);
        set => Values.SetTexture(ShaderProperty.MainTex, value);
    }

    public Vector2 MainTextureScale
    {
        get => new(ScaleOffset.X, ScaleOffset.Y);
        set => ScaleOffset = ScaleOffset with { X = value.X, Y = value.Y };
    }

    public Vector2 MainTextureOffset
    {
        get => new(ScaleOffset.Z, ScaleOffset.W);
        set => ScaleOffset = ScaleOffset with { Z = value.X, W = value.Y };
    }

    /// <summary>"_Color".</summary>
    public Color Color
    {
        get => Values.GetColor(ShaderProperty.Color, Color.White);
        set => Values.SetColor(ShaderProperty.Color, value);
    }

    /// <summary>See <see cref="RenderQueues"/>.</summary>
    public int RenderQueue => _shader.Queue;

    /// <summary>Bits of the enabled keywords.</summary>
    public int Keywords { get; private set; }

    internal PropertyBlock Values { get; } = new();

    /// <summary>Sorts materials, so that equal ones are drawn one after another.</summary>
    internal int Number { get; } = Interlocked.Increment(ref _lastNumber);

    /// <summary>
    /// Scale is in X and Y, offset in Z and W. Setting one half keeps the other: a scale of (2, 2)
    /// on a new material stores (2, 2, 0, 0). The fallback must match the one in ShaderDefaults.
    /// </summary>
    private Vector4 ScaleOffset
    {
        get => Values.GetVector(ShaderProperty.MainTexScaleOffset, new Vector4(1, 1, 0, 0));
        set => Values.SetVector(ShaderProperty.MainTexScaleOffset, value);
    }

    public Material Copy() => new(this);

    /// <summary>Whether the shader uses a value of that name.</summary>
    public bool HasProperty(string name) => _shader.HasProperty(name);

    public void SetFloat(string name, float value) => Values.SetFloat(name, value);

    public void SetFloat(int id, float value) => Values.SetFloat(id, value);

    public void SetInt(string name, int value) => Values.SetInt(name, value);

    public void SetColor(string name, Color value) => Values.SetColor(name, value);

    public void SetVector(string name, Vector4 value) => Values.SetVector(name, value);

    public void SetTexture(string name, Texture? value) => Values.SetTexture(name, value);

    /// <summary>
    /// An unknown name has the bit 0 and changes nothing. ALPHA_TINT (1) and GRAYSCALE (4) together
    /// make 5.
    /// </summary>
    public void EnableKeyword(string name) => Keywords |= Graphics.Keywords.BitOf(name);

    public bool IsKeywordEnabled(string name) => (Keywords & Graphics.Keywords.BitOf(name)) != 0;

    /// <summary>
    /// Replaces the whole set, so keywords enabled only here are lost.
    /// </summary>
    public void CopyKeywordsFrom(Material other) => Keywords = other.Keywords;

    /// <summary>
    /// Static, because it runs before the constructor it feeds. A shader named "Empty" must exist.
    /// </summary>
    private static Shader FindOrEmpty(string name)
    {
        if (Shader.Find(name) is { } shader)
            return shader;
        EngineConsole.Error($"There is no shader \"{name}\".");
        return Shader.Find("Empty")!;
    }
}

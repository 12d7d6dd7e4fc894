/*
 * Holds the fallback that ShaderProgram copies into each Entry when it lists a program's uniforms,
 * and sends when no block, material or global has a value. The table is filled once and only read
 * afterwards.
 */
using System.Numerics;

namespace GameEngine.Graphics.Gl;

/// <summary>What a shader value is when nobody sets it; everything else is 0.</summary>
internal static class ShaderDefaults
{
    private static readonly Dictionary<int, Vector4> Values = new()
    {
        [ShaderProperty.Color] = Vector4.One,
        [ShaderProperty.AddColor] = Vector4.One,
        [ShaderProperty.MainTexScaleOffset] = new Vector4(1, 1, 0, 0),
        [ShaderProperty.Cutoff] = new Vector4(0.5f, 0, 0, 0),
        [ShaderProperty.OutlineColor] = new Vector4(0, 1, 0, 1),
        [ShaderProperty.ToId("_EnchantmentColor")] = new Vector4(0.32f, 0.054f, 0.88f, 1),
        [ShaderProperty.ToId("_SkyColor")] = new Vector4(0.494f, 0.67f, 1, 1),
        [ShaderProperty.ToId("_FogGradient")] = new Vector4(4, 0, 0, 0),
        [ShaderProperty.ToId("_FogScale")] = new Vector4(0.5f, 0, 0, 0),
        [ShaderProperty.ToId("_ScrollSpeed")] = new Vector4(0, 0.5f, 0, 0),
        [ShaderProperty.ToId("_Scale")] = Vector4.One,
    };

    /// <summary>
    /// An id without an entry gives the default Vector4, which is all zeros.
    /// </summary>
    public static Vector4 Of(int id) => Values.GetValueOrDefault(id);
}

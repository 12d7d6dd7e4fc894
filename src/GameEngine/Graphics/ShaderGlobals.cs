/*
 * Holds one property block and one set of keyword bits for the whole program; the setters hand
 * values on to the block, whose Version tells of changes, while keywords are kept as bits.
 */
using System.Numerics;
using GameEngine.Maths;

namespace GameEngine.Graphics;

/// <summary>Values and keywords that all shaders see: light map, daylight, noise, chat size. A material's own value wins.</summary>
public static class ShaderGlobals
{
    internal static readonly PropertyBlock Values = new();

    internal static int KeywordBits { get; private set; }

    public static void SetFloat(string name, float value) => Values.SetFloat(name, value);

    public static void SetColor(string name, Color value) => Values.SetColor(name, value);

    public static void SetVector(string name, Vector4 value) => Values.SetVector(name, value);

    public static void SetTexture(string name, Texture? value) => Values.SetTexture(name, value);

    public static void SetKeyword(string name, bool on)
    {
        var bit = Keywords.BitOf(name);
        // Only the one bit changes: switching off 0001 in 0101 leaves 0100.
        KeywordBits = on ? KeywordBits | bit : KeywordBits & ~bit;
    }

    public static bool IsKeywordEnabled(string name) => (KeywordBits & Keywords.BitOf(name)) != 0;

    public static void Reset()
    {
        // Version goes on rising here, so the emptied block counts as changed.
        Values.Clear();
        KeywordBits = 0;
    }
}

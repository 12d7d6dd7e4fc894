/*
 * Reads and writes shader properties through the renderer's Properties, or through SlotProperties
 * where a material index is given. The methods hold no state and only choose the property and the
 * set it goes to. The getters ask Properties, never a single slot.
 */
using GameEngine.Graphics;

namespace Voxmoor;

/// <summary>Changes how one renderer looks while it shares its material with others.</summary>
public static class RendererExtensions
{
    public static Color GetColor(this Renderer renderer) => renderer.Properties.GetColor(ShaderProperty.Color);

    /// <summary>
    /// Null is a possible result, so callers must check.
    /// </summary>
    public static Texture? GetTexture(this Renderer renderer) => renderer.Properties.GetTexture(ShaderProperty.MainTex);

    /// <summary>Scale (x, y) and offset (z, w).</summary>
    public static Vector4 GetTextureScaleOffset(this Renderer renderer) => renderer.Properties.GetVector(ShaderProperty.MainTexScaleOffset);

    /// <summary>
    /// A property of its own beside Color: setting one doesn't write the other.
    /// </summary>
    public static void SetAddColor(this Renderer renderer, Color color) => renderer.Properties.SetColor(ShaderProperty.AddColor, color);

    public static void SetColor(this Renderer renderer, Color color) => renderer.Properties.SetColor(ShaderProperty.Color, color);

    /// <summary>For one material only.</summary>
    public static void SetColor(this Renderer renderer, Color color, int index) =>
        renderer.SlotProperties(index).SetColor(ShaderProperty.Color, color);

    public static void SetOutlineColor(this Renderer renderer, Color color) => renderer.Properties.SetColor(ShaderProperty.OutlineColor, color);

    public static void SetOutlineWidth(this Renderer renderer, float width) => renderer.Properties.SetFloat(ShaderProperty.OutlineWidth, width);

    /// <summary>
    /// Null is handed on as it is.
    /// </summary>
    public static void SetTexture(this Renderer renderer, Texture? texture) => renderer.Properties.SetTexture(ShaderProperty.MainTex, texture);

    /// <summary>For one material only.</summary>
    public static void SetTexture(this Renderer renderer, Texture? texture, int index) =>
        renderer.SlotProperties(index).SetTexture(ShaderProperty.MainTex, texture);

    /// <summary>
    /// Takes the layout that GetTextureScaleOffset returns. With (0.5, 1, 0.5, 0), a horizontal
    /// coordinate from 0 to 1 becomes 0.5 to 1, the second half of the texture.
    /// </summary>
    public static void SetTextureScaleOffset(this Renderer renderer, Vector4 scaleOffset) =>
        renderer.Properties.SetVector(ShaderProperty.MainTexScaleOffset, scaleOffset);
}

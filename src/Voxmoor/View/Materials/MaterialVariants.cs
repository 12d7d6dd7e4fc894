/*
 * Builds each combination of the allowed features once, up front, so a lookup by mask costs no
 * copying. The constructor fills a sorted map, CopyWith switches keywords on, and GetVariant and
 * ForEach only read it.
 */
using GameEngine.Graphics;

namespace Voxmoor.View.Materials;

/// <summary>A material, and a copy of it for every combination of some features.</summary>
public class MaterialVariants
{
    private const int DefaultMask = 0;

    /// <summary>By feature bit.</summary>
    private static readonly string[] Keywords =
        ["ALPHA_TINT", "IGNORE_TEXTURE_ALPHA", "GRAYSCALE", "ALPHA_MASK", "ENCHANTMENT", "DANGEROUS", "WARNING"];

    private readonly SortedDictionary<int, Material> _variants = [];

    public MaterialVariants(Material material, int features)
    {
        _variants[DefaultMask] = material;
        for (var mask = 1; mask <= features; mask++)
        {
            // Skips masks with a bit outside the allowed set: features 5 (bits 0 and 2) gives
            // copies for 1, 4 and 5, but not 2 or 3.
            if ((mask & ~features) == 0)
                _variants[mask] = CopyWith(material, mask);
        }
    }

    public Material GetVariant(MaterialFeature mask)
    {
        if (_variants.TryGetValue((int)mask, out var material))
            return material;
        // An unprepared mask is logged and answered with the material passed in, so callers still
        // have something to draw.
        Log.Error($"EntityMaterial doesn't have MaterialFeature: {(int)mask}");
        return _variants[DefaultMask];
    }

    public void ForEach(Action<Material> action)
    {
        foreach (var material in _variants.Values)
            action(material);
    }

    private static Material CopyWith(Material material, int mask)
    {
        var copy = material.Copy();
        for (var bit = 0; bit < Keywords.Length; bit++)
        {
            if ((mask >> bit & 1) != 0)
                copy.EnableKeyword(Keywords[bit]);
        }

        return copy;
    }
}

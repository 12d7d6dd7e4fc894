/*
 * Each switch is one bit of a byte, so several combine by OR; 128 is still free.
 */
namespace Voxmoor.Enums;

/// <summary>Switches of an entity's material.</summary>
[Flags]
public enum MaterialFeature : byte
{
    None = 0,
    AlphaTint = 1,
    IgnoreTextureAlpha = 2,
    Grayscale = 4,
    AlphaMask = 8,
    Enchantment = 16,
    Danger = 32,
    Warn = 64,
}

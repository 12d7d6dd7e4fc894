/*
 * Holds the shared colour ramps from which the item painters take their shades, either handing a
 * whole Ramp to Form or picking one step by index, where a higher index is lighter. Changing a
 * ramp here recolours every picture that uses it, including those that take only a single step for
 * a gem, glint or shadow.
 */
using Voxmoor.Content.Drawing;

namespace Voxmoor.Content.Items;

/// <summary>What items are made of. The same metal looks the same in every family.</summary>
internal static class Stuff
{
    public static readonly Ramp Wood = Ramp.Of(0xA87C42, 1.15f);
    public static readonly Ramp DarkWood = Ramp.Of(0x6B4A2B, 1f);
    public static readonly Ramp Stone = Ramp.Of(0x8C8C90, 1.1f);
    public static readonly Ramp Iron = Ramp.Of(0xC6CAD0, 1.25f);
    /// <summary>
    /// Clearly darker than Iron, so that a steel guard stands out against an iron blade.
    /// </summary>
    public static readonly Ramp Steel = Ramp.Of(0x7C828C, 1.2f);
    public static readonly Ramp Gold = Ramp.Of(0xF0B830, 1.35f);
    public static readonly Ramp Diamond = Ramp.Of(0x3CCFD2, 1.35f);
    public static readonly Ramp Leather = Ramp.Of(0x9A5E34, 1.15f);
    public static readonly Ramp Dark = Ramp.Of(0x3A3844, 1.1f);
    public static readonly Ramp Red = Ramp.Of(0xC8342C, 1.25f);
    public static readonly Ramp Blue = Ramp.Of(0x3A68D0, 1.25f);
    public static readonly Ramp Sky = Ramp.Of(0x6CB4F0, 1.1f);
    public static readonly Ramp Violet = Ramp.Of(0x8A48C8, 1.25f);
    public static readonly Ramp Green = Ramp.Of(0x4E9A34, 1.2f);
    public static readonly Ramp Orange = Ramp.Of(0xF0802A, 1.25f);
    public static readonly Ramp Yellow = Ramp.Of(0xF8D048, 1.1f);
    public static readonly Ramp Cream = Ramp.Of(0xE8DEC4, 0.9f);
    public static readonly Ramp White = Ramp.Of(0xDCDCE2, 0.9f);
    public static readonly Ramp Bone = Ramp.Of(0xD8D2BC, 1f);
    public static readonly Ramp Black = Ramp.Of(0x2C2A34, 1f);
    public static readonly Ramp Teal = Ramp.Of(0x2E9C94, 1.2f);
    public static readonly Ramp Pink = Ramp.Of(0xEE86A8, 1.1f);
    /// <summary>
    /// Made from a grey level and so without hue. ColoredShield, the horse armour and the elytra
    /// are filled from this and DarkGrey alone.
    /// </summary>
    public static readonly Ramp Grey = Ramp.Grey(200, 18);
    public static readonly Ramp Bright = Ramp.Grey(236, 20);
    public static readonly Ramp DarkGrey = Ramp.Grey(140, 18);
}

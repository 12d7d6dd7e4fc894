/*
 * Holds the table of armour looks and the function that gives each its surface pattern. A look
 * joins two colour ramps and a glow with one choice from each of the four enums. ArmourPictures
 * walks All, builds picture names from Skin and Material, and branches on the enums to pick
 * shapes. Grain travels along as a callback, which the painter gets together with the shape it
 * fills. One entry feeds the helmet, chest, leg and boot pictures alike, so editing it changes the
 * whole set.
 */
using Voxmoor.Content.Drawing;

namespace Voxmoor.Content.Items;

/// <summary>
/// Besides choosing the pattern in Grain, the weave alters the cut: Rings leaves the hem off the
/// chest plate, and Rings and Folds swap knee guards for cuffs.
/// </summary>
internal enum Weave { Plain, Stitched, Rings, Plates, Facets, Scales, Circuit, Folds }

/// <summary>
/// A new crest needs a home in ArmourPictures: Behind for mirrored pairs, InFront for pieces over
/// the dome, or Helmet itself, as for Feathers. Without one it silently paints nothing on the
/// helmet. Crests also choose the shapes of shoulders, knees and boot tops.
/// </summary>
internal enum Crest { None, Comb, Horns, Ears, Plume, Wings, Brim, Crown, Antennae, Spikes, Hood, Feathers, Halo }

/// <summary>
/// Mask has no case of its own in Helmet; it takes the default branch, and so would a newly added
/// value.
/// </summary>
internal enum FaceGuard { Open, Cross, Slit, Visor, Eye, Mask }

/// <summary>
/// Emblem paints the sign on the chest, while leggings and boots only test it to decide on small
/// glowing marks or a strap.
/// </summary>
internal enum Sign { None, Belt, Core, Star, Sun, Cross, Chevron, Paw, Buckles, Shield, Skull }

/// <summary>How one set of armour looks, in the hotbar and on a body alike.</summary>
internal sealed record ArmourLook(string Skin, string Material, Ramp Main, Ramp Trim, Rgba Glow, Weave Weave, Crest Crest, FaceGuard Face, Sign Sign)
{
    /// <summary>The plain sets are grey: the game dyes them.</summary>
    public static readonly ArmourLook[] All =
    [
        new("Default", "Leather", Stuff.Grey, Stuff.DarkGrey, Stuff.DarkGrey[1], Weave.Stitched, Crest.None, FaceGuard.Open, Sign.Belt),
        new("Traveler", "Leather", Ramp.Of(0x8C6A3E, 1.1f), Ramp.Of(0x4E8A5A, 1.1f), Stuff.Cream[5], Weave.Stitched, Crest.Hood, FaceGuard.Open, Sign.Buckles),
        new("Lord", "Leather", Ramp.Of(0x7A2F6E, 1.1f), Stuff.Gold, Stuff.Red[4], Weave.Folds, Crest.Crown, FaceGuard.Open, Sign.Star),
        new("Hunter", "Leather", Ramp.Of(0x55703A, 1.1f), Stuff.Leather, Stuff.Orange[4], Weave.Stitched, Crest.Plume, FaceGuard.Mask, Sign.Belt),
        new("Fisherman", "Leather", Ramp.Of(0xE8BC3C, 1.1f), Ramp.Of(0x3C6EA0, 1.1f), Stuff.White[6], Weave.Folds, Crest.Brim, FaceGuard.Open, Sign.Buckles),

        new("Default", "Chain", Stuff.Grey, Stuff.DarkGrey, Stuff.DarkGrey[1], Weave.Rings, Crest.None, FaceGuard.Open, Sign.None),
        new("Mistweave", "Chain", Ramp.Of(0x9CB8D0, 1.1f), Ramp.Of(0xE4F0F8, 1f), Stuff.Diamond[5], Weave.Rings, Crest.Hood, FaceGuard.Mask, Sign.Core),
        new("Archon", "Chain", Ramp.Of(0x5A6480, 1.1f), Stuff.Gold, Stuff.Yellow[6], Weave.Rings, Crest.Wings, FaceGuard.Cross, Sign.Cross),

        new("Default", "Iron", Stuff.Grey, Stuff.DarkGrey, Stuff.DarkGrey[1], Weave.Plates, Crest.None, FaceGuard.Slit, Sign.None),
        new("Cyborg", "Iron", Stuff.Steel, Stuff.Dark, Rgba.Hex(0xFF3A2E), Weave.Circuit, Crest.None, FaceGuard.Eye, Sign.Core),
        new("Quant", "Iron", Stuff.White, Ramp.Of(0x3858B8, 1.2f), Rgba.Hex(0x5CE8FF), Weave.Circuit, Crest.Comb, FaceGuard.Visor, Sign.Core),
        new("Nano", "Iron", Ramp.Of(0x34383E, 1.1f), Ramp.Of(0x5A626C, 1.1f), Rgba.Hex(0x8CF03C), Weave.Scales, Crest.None, FaceGuard.Visor, Sign.Chevron),
        new("Gothic", "Iron", Ramp.Of(0x565262, 1.2f), Ramp.Of(0x8C8698, 1.2f), Stuff.Red[4], Weave.Plates, Crest.Spikes, FaceGuard.Slit, Sign.Skull),
        new("Invader", "Iron", Ramp.Of(0x6A9C48, 1.2f), Ramp.Of(0x6C3C8C, 1.2f), Rgba.Hex(0xFF7CE0), Weave.Scales, Crest.Antennae, FaceGuard.Visor, Sign.Core),

        new("Default", "Diamond", Stuff.Bright, Stuff.DarkGrey, Stuff.Grey[6], Weave.Facets, Crest.Comb, FaceGuard.Cross, Sign.None),
        new("Sentinel", "Diamond", Ramp.Of(0x3C78C8, 1.2f), Stuff.Iron, Stuff.Yellow[5], Weave.Plates, Crest.Comb, FaceGuard.Cross, Sign.Shield),
        new("Guardian", "Diamond", Ramp.Of(0x4E9C8C, 1.2f), Stuff.Orange, Rgba.Hex(0xFFD24C), Weave.Scales, Crest.Spikes, FaceGuard.Eye, Sign.Sun),
        new("Feline", "Diamond", Ramp.Of(0x58406E, 1.2f), Stuff.Pink, Rgba.Hex(0xB8F84C), Weave.Plain, Crest.Ears, FaceGuard.Mask, Sign.Paw),
        new("Warden", "Diamond", Ramp.Of(0x1E4458, 1.2f), Ramp.Of(0xC8BE98, 1.1f), Rgba.Hex(0x3CF0E0), Weave.Scales, Crest.Horns, FaceGuard.Slit, Sign.Core),
        new("Imperium", "Diamond", Ramp.Of(0xB42C30, 1.2f), Stuff.Gold, Stuff.White[6], Weave.Plates, Crest.Plume, FaceGuard.Cross, Sign.Star),

        new("Default", "Gold", Stuff.Bright, Stuff.DarkGrey, Stuff.Grey[6], Weave.Plain, Crest.Crown, FaceGuard.Open, Sign.Sun),
        new("Aegis", "Gold", Stuff.Gold, Ramp.Of(0x3460B0, 1.2f), Stuff.Sky[5], Weave.Plates, Crest.Plume, FaceGuard.Cross, Sign.Shield),
        new("Celestial", "Gold", Ramp.Of(0xECE4F4, 1f), Stuff.Gold, Rgba.Hex(0xB07CFF), Weave.Folds, Crest.Halo, FaceGuard.Open, Sign.Star),
        new("Maya", "Gold", Ramp.Of(0x3E9E6A, 1.2f), Stuff.Gold, Stuff.Red[4], Weave.Scales, Crest.Feathers, FaceGuard.Mask, Sign.Sun),
        new("Aztek", "Gold", Stuff.Gold, Ramp.Of(0x22A0A8, 1.2f), Stuff.Red[4], Weave.Plates, Crest.Feathers, FaceGuard.Slit, Sign.Skull),
        new("BeeQueen", "", Ramp.Of(0xF6B028, 1.2f), Stuff.Black, Stuff.White[6], Weave.Plain, Crest.Antennae, FaceGuard.Mask, Sign.None),
    ];

    /// <summary>
    /// Returns a shade offset from whole-number cells of the position, so it expects coordinates
    /// that are not negative. Rings shifts each pair of rows by two columns: at y 0 the raised
    /// columns are x 0 and 1, at y 2 they are 2 and 3. Facets adds 64 because x - y may fall below
    /// zero, where integer division and remainder would break the checker. Circuit joins a run six
    /// wide at row 4 to an upright at column 6. Plain, like any weave without an arm, gets 0.
    /// </summary>
    public float Grain(float x, float y) => Weave switch
    {
        Weave.Stitched => (int)x % 8 == 4 && (int)y % 3 != 0 ? -1.4f : 0,
        Weave.Rings => ((int)x + (int)y / 2 * 2) % 4 < 2 ? (int)y % 2 == 0 ? 0.9f : -0.3f : -1.6f,
        Weave.Plates => (int)y % 7 == 6 ? -1.6f : (int)y % 7 == 0 ? 0.9f : 0,
        Weave.Facets => ((int)(x + y) / 4 + (int)(x - y + 64) / 4) % 2 == 0 ? 0.8f : -0.5f,
        Weave.Scales => ((int)x + (int)y / 3 * 2) % 4 == 0 || (int)y % 3 == 2 && ((int)x + (int)y / 3 * 2) % 4 != 2 ? -0.9f : 0.4f,
        Weave.Circuit => (int)y % 8 == 4 && (int)x % 10 < 6 || (int)x % 10 == 6 && (int)y % 8 is > 0 and < 5 ? -1.3f : 0,
        Weave.Folds => MathF.Sin(x * 1.1f + y * 0.12f) * 0.9f,
        _ => 0,
    };
}

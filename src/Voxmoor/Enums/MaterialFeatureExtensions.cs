/*
 * Switches the bits of a mask on or off in the caller's own variable, through the ref receiver,
 * and leaves the other bits alone.
 */
namespace Voxmoor.Enums;

public static class MaterialFeatureExtensions
{
    /// <summary>
    /// With AlphaTint and Danger set (33), a mask of Danger and a state of false gives 33 &amp; ~32
    /// = 1, AlphaTint alone.
    /// </summary>
    public static void SetMask(this ref MaterialFeature feature, MaterialFeature mask, bool state) =>
        feature = state ? feature | mask : feature & ~mask;
}

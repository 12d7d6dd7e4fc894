namespace Voxmoor.Tools.Engine;

public static class ColorExtensions
{
    /// <summary>Lays a colour over another; the alphas add up.</summary>
    public static Color MergeSrcAlphaOneMinusSourceAlpha(this Color srcColor, Color dstColor) =>
        (srcColor * srcColor.A + dstColor * (1 - srcColor.A)).WithAlpha(srcColor.A + dstColor.A);

    /// <summary>The mask's colour with the source's alpha.</summary>
    public static Color ApplyColorMask(this Color srcColor, Color colorMask) => colorMask.WithAlpha(srcColor.A);
}

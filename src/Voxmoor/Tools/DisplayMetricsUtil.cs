using GameEngine.Graphics;

namespace Voxmoor.Tools;

/// <summary>Advertisements are measured in units of 1/160 inch, the layout in pixels.</summary>
public static class DisplayMetricsUtil
{
    private const float BaseDpi = 160;

    // A desktop reports the density of a display as a factor.
    private static float DPI => BaseDpi * Screen.PixelDensity;

    public static float GetScale() => DPI / BaseDpi;

    /// <summary>Goes by the nearest of the standard densities.</summary>
    public static int DpToPixelRound(int dp) => (int)(Snap(GetScale()) * dp + 0.5f);

    public static int PixelToDp(int px) => (int)(px / GetScale() - 0.5f);

    private static float Snap(float scale) => scale switch
    {
        >= 1.25f and <= 1.5f => MathF.Abs(scale * BaseDpi - 213) < 0.001f ? 1.32f : 1.5f,
        >= 3.25f and <= 3.5f => 3.5f,
        > 2.2499f and < 2.2501f => 2.5f,
        > 1 => MathF.Floor(scale + 0.5f),
        _ => scale,
    };
}

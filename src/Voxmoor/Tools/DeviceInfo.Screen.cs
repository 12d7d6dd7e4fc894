using GameEngine.Graphics;

namespace Voxmoor.Tools;

// The window can change at any time, so nothing of this is remembered.
public static partial class DeviceInfo
{
    private const float StandardDotsPerInch = 96;
    private const float LargeScreenInches = 6;

    /// <summary>Width by height.</summary>
    public static float ScreenRatio => (float)Screen.Width / Screen.Height;

    /// <summary>Also true for all narrower ones, standing ones too.</summary>
    public static bool Is4To3Screen => ScreenRatio - 4f / 3 < 0.1f;

    public static bool IsWideScreen => ScreenRatio >= 1.6f;
    public static bool IsUltraWideScreen => ScreenRatio >= 2;

    /// <summary>In inches.</summary>
    public static float Diagonal => Screen.Size.Length() / (StandardDotsPerInch * Screen.PixelDensity);

    public static bool IsLargeScreen => Diagonal >= LargeScreenInches;

    public static void LogScreen() => Log.Info(() =>
        $"ScreenRation: {ScreenRatio}; Is4To3Screen: {Is4To3Screen}; IsUltraWideScreen: {IsUltraWideScreen}; IsWideScreen: {IsWideScreen}; " +
        $"Screen.width: {Screen.Width}; Screen.height: {Screen.Height}");
}

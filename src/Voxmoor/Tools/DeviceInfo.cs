using GameEngine.Input;
using GameEngine.Platform;
using Voxmoor.Config;
using Voxmoor.Tools.UiExtensions;

namespace Voxmoor.Tools;

/// <summary>What the game needs to know about the device, and the hidden debug mode.</summary>
public static partial class DeviceInfo
{
    public enum PlatformType
    {
        None = 0,
        IOS = 1,
        Android = 2,
        OSX = 3,
        Windows = 4,
    }

    private const string DebugModeKey = "ISDBO";

    private static int? _keyboardHeight;

    public static event Action? OnDebugBuildUpdated;

    public static bool IsEditor => false;
    public static bool IsWindowsEditor => IsEditor && OperatingSystem.IsWindows();
    public static bool IsOSXEditor => IsEditor && OperatingSystem.IsMacOS();
    public static bool IsMobile => false;
    public static bool IsWSA => false;

    /// <summary>A desktop player with keyboard and mouse, on Linux too.</summary>
    public static bool IsStandalone => true;

    public static bool WSAHasKeyboardCapability => Keyboard.IsPresent;
    public static bool WSAHasTouchCapability => Touches.IsScreenPresent;
    public static float DisplayScale => 1;

    /// <summary>The on-screen keyboard's height in interface units, measured once. A desktop has none.</summary>
    public static int KeyboardHeight => _keyboardHeight ??= MeasureKeyboard();

    public static PlatformType Platform { get; } =
        OperatingSystem.IsWindows() ? PlatformType.Windows : OperatingSystem.IsMacOS() ? PlatformType.OSX : PlatformType.None;

    /// <summary>The device is an emulator, which is known by the folder that it shares with its host.</summary>
    public static bool IsRunningBlueStacks { get; } = Directory.Exists("/sdcard/windows/BstSharedFolder") || Directory.Exists("/mnt/windows/BstSharedFolder");

    /// <summary>The largest number where the system has no such levels.</summary>
    public static int AndroidApiLevel => PlatformServices.ApiLevel ?? int.MaxValue;

    public static int SystemMemorySize { get; } = SystemInfo.MemoryMegabytes;
    public static bool IsLowMemory { get; } = SystemMemorySize < 2048;
    public static string DeviceModel => SystemInfo.DeviceModel;

    public static (int Count, int Frequency, string Type) ProcessorInfo { get; } =
        (SystemInfo.ProcessorCount, SystemInfo.ProcessorFrequency, SystemInfo.ProcessorType);

    public static HardwareLevel HardwareLevel { get; } = LevelOf(SystemInfo.ProcessorCount, SystemInfo.MemoryMegabytes);

    /// <summary>Where the game keeps its files. Two clients on one machine need two folders: set it before anything else.</summary>
    public static string PersistentDataPath { get; set; } = Path.Combine(
        Environment.GetFolderPath(Environment.SpecialFolder.LocalApplicationData, Environment.SpecialFolderOption.DoNotVerify), "VoxmoorForge");

    public static bool IsDebugBuild => Constants.IsDevelopmentBuild ||
        IsDigest(DeploymentSettings.DebugModeDigest) &&
        Preferences.Store.GetString(DebugModeKey) == DeploymentSettings.DebugModeDigest;

    /// <summary>Unlocks the debug mode, or locks it with any other text.</summary>
    public static void UpdatePassword(string password)
    {
        var before = IsDebugBuild;
        Preferences.Store.SetString(DebugModeKey, Tools.GenerateMD5($"K7p39Qa-{password}-RtKwn4"));
        if (IsDebugBuild && !before)
            Log.Error("Enter to debug mode on production build");
        Log.EngineLogEnabled = IsDebugBuild;
        if (IsDebugBuild != before)
            OnDebugBuildUpdated?.Invoke();
    }

    internal static HardwareLevel LevelOf(int cores, int memoryMegabytes) => cores switch
    {
        <= 2 => HardwareLevel.Weak,
        <= 4 => HardwareLevel.Powerful,
        >= 8 when memoryMegabytes >= 6144 => HardwareLevel.Powerful3Tier,
        _ => HardwareLevel.Powerful2Tier
    };

    private static int MeasureKeyboard()
    {
        var measured = (PlatformServices.ScreenKeyboardHeight?.Invoke() ?? 0).ToUiPixels();
        if (float.IsFinite(measured) && measured >= 1)
            return (int)measured;
        if (!Constants.IsDevelopmentBuild)
            return 0;
        Log.Warn("The keyboard's height is unknown, and is taken as half of the screen");
        return UiExtensions.UiExtensions.UiScreenResolution.Z / 2;
    }

    // Without a digest in the build, an empty preference must not unlock anything.
    private static bool IsDigest(string text) => text.Length == 32 && text.All(char.IsAsciiHexDigitUpper);
}

using System.Globalization;
using System.Runtime.InteropServices;
using static SDL.SDL3;

namespace GameEngine.Platform;

/// <summary>What the program may know about the machine.</summary>
public static unsafe class SystemInfo
{
    public static int ProcessorCount => Environment.ProcessorCount;

    public static int MemoryMegabytes => (int)(GC.GetGCMemoryInfo().TotalAvailableMemoryBytes >> 20);

    public static string OperatingSystem => RuntimeInformation.OSDescription;

    public static string PlatformName =>
        System.OperatingSystem.IsWindows() ? "Windows" : System.OperatingSystem.IsMacOS() ? "macOS" : "Linux";

    /// <summary>The model as far as the system tells it, else its name and architecture.</summary>
    public static string DeviceModel { get; } = ReadModel();

    public static string ProcessorType { get; } = ReadCpuInfo("model name") ?? RuntimeInformation.ProcessArchitecture.ToString();

    /// <summary>In MHz; 0 when unknown.</summary>
    public static int ProcessorFrequency { get; } =
        double.TryParse(ReadCpuInfo("cpu MHz"), CultureInfo.InvariantCulture, out var mhz) ? (int)mhz : 0;

    /// <summary>The player's preferred locale, such as "en-US"; "en" when the system names none.</summary>
    public static string Locale { get; } = ReadLocale();

    /// <summary>Free megabytes on the volume that holds the folder; the largest number when that can't be told.</summary>
    public static long FreeMegabytes(string folder)
    {
        try
        {
            return new DriveInfo(Path.GetFullPath(folder)).AvailableFreeSpace >> 20;
        }
        catch (Exception e) when (e is IOException or ArgumentException or UnauthorizedAccessException)
        {
            return long.MaxValue;
        }
    }

    private static string ReadLocale()
    {
        // The process runs under the invariant culture, so the variables are asked, then the system.
        foreach (var name in (ReadOnlySpan<string>)["LC_ALL", "LC_MESSAGES", "LANG"])
        {
            if (Environment.GetEnvironmentVariable(name) is { Length: >= 2 } value && char.IsAsciiLetterLower(value[0]) && value[..2] != "C.")
                return value.Split('.', '@')[0].Replace('_', '-');
        }

        var count = 0;
        var locales = SDL_GetPreferredLocales(&count);
        if (locales == null)
            return "en";
        var language = count > 0 ? Marshal.PtrToStringUTF8((nint)locales[0]->language) : null;
        var country = count > 0 ? Marshal.PtrToStringUTF8((nint)locales[0]->country) : null;
        SDL_free((nint)locales);
        return language == null ? "en" : country == null ? language : $"{language}-{country}";
    }

    private static string ReadModel()
    {
        const string file = "/sys/devices/virtual/dmi/id/product_name";
        try
        {
            if (File.Exists(file) && File.ReadAllText(file).Trim() is { Length: > 0 } model)
                return model;
        }
        catch (Exception e) when (e is IOException or UnauthorizedAccessException)
        {
            // The name below serves as well.
        }

        return $"{PlatformName} {RuntimeInformation.OSArchitecture}";
    }

    private static string? ReadCpuInfo(string key)
    {
        const string file = "/proc/cpuinfo";
        if (!File.Exists(file))
            return null;
        foreach (var line in File.ReadLines(file))
        {
            if (line.StartsWith(key, StringComparison.Ordinal) && line.IndexOf(':') is > 0 and var colon)
                return line[(colon + 1)..].Trim();
        }

        return null;
    }
}

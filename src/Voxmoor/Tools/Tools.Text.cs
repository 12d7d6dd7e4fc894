using System.Security.Cryptography;
using System.Text;
using GameEngine.Resources;

namespace Voxmoor.Tools;

public static partial class Tools
{
    public const string BuildInfoResource = "BuildInfo";

    private static readonly char[] DeniedChars = ['<', '>', ':', '"', '/', '\\', '|', '?', '*'];

    /// <summary>Unix time.</summary>
    public static double CurrentTimeInSeconds => (DateTime.UtcNow - DateTime.UnixEpoch).TotalSeconds;

    /// <summary>Which build this is; empty when that is unknown.</summary>
    public static string GetBuildInfo() => ResourceLibrary.Load<TextAsset>(BuildInfoResource)?.Text ?? "";

    /// <summary>Whether a file could be called so.</summary>
    public static bool IsAllowedName(string text) => text.IndexOfAny(DeniedChars) < 0;

    public static bool IsASCIIString(string text) => Ascii.IsValid(text);

    public static bool ValidateIPv4(string? text) => text?.Split('.') is { Length: 4 } parts && parts.All(static part => byte.TryParse(part, out _));

    /// <summary>Capital Latin letters. Not for secrets.</summary>
    public static string RandomString(int size) => Random.Shared.GetString("ABCDEFGHIJKLMNOPQRSTUVWXYZ", Math.Max(0, size));

    /// <summary>Reads a member's name, in any case, or its number. Another text is logged and gives the default.</summary>
    public static T EnumTryParse<T>(string value, T defaultValue) where T : struct, Enum
    {
        if (Enum.TryParse<T>(value, true, out var member))
            return member;
        Log.Warn($"{value.Trim()} is not found in {typeof(T).Name}");
        return defaultValue;
    }

    /// <summary>A line break that the player wants in the text, not a shortcut.</summary>
    public static bool IsLineFeedSymbol(char symbol) => symbol == '\n' && !GameEngine.Input.Keyboard.Control;

    /// <summary>32 upper-case hexadecimal digits. Only for digests that are stored in this form already.</summary>
    public static string GenerateMD5(string text) => Convert.ToHexString(MD5.HashData(Encoding.UTF8.GetBytes(text)));
}

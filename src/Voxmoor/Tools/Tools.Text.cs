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

    /// <summary>A line break that the player wants in the text, not a shortcut.</summary>
    public static bool IsLineFeedSymbol(char symbol) => symbol == '\n' && !GameEngine.Input.Keyboard.Control;

    /// <summary>32 upper-case hexadecimal digits. Only for digests that are stored in this form already.</summary>
    public static string GenerateMD5(string text) => Convert.ToHexString(MD5.HashData(Encoding.UTF8.GetBytes(text)));
}

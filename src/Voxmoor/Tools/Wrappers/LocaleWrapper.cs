using GameEngine.Platform;

namespace Voxmoor.Tools.Wrappers;

/// <summary>
/// The player's locale as the system tells it. The process itself runs under the invariant culture, so that numbers and
/// dates in files and messages never change their form.
/// </summary>
public static class LocaleWrapper
{
    /// <summary>Two letters, such as "en".</summary>
    public static string GetLanguage() => SystemInfo.Locale.Split('-')[0];

    /// <summary>Two letters, such as "US".</summary>
    public static string GetRegion() => SystemInfo.Locale.Split('-') is [_, .., { Length: 2 } region] ? region : "US";

    public static SystemLanguage GetSystemLanguage()
    {
        var code = GetLanguage();
        return Enum.GetValues<SystemLanguage>().FirstOrDefault(l => l.ToCountryCode().First == code, SystemLanguage.Unknown);
    }
}

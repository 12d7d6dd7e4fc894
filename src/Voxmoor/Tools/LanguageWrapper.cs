using GameEngine.Localization;
using GameEngine.Platform;
using GameEngine.Resources;
using GameEngine.Text;
using Voxmoor.Tools.Wrappers;

namespace Voxmoor.Tools;

/// <summary>The only code that asks the text table.</summary>
public static class LanguageWrapper
{
    /// <summary>The languages of the game, English first: it stands in for texts that the others lack.</summary>
    private static readonly string[] LanguageCodes =
        ["en", "uk", "de", "es", "fr", "zh", "sv", "ja", "ko", "it", "pt", "ru"];

    private static readonly Lazy<LocalizationTable> LoadedTable = new(() =>
        new LocalizationTable(LanguageCodes, code => ResourceLibrary.Load<LanguageTexts>($"Texts/{code}")?.Texts ?? []));

    public static LocalizationTable Table => LoadedTable.Value;

    public static string CurrentLanguage => Table.CurrentLanguage;

    /// <summary>An unknown code changes nothing.</summary>
    public static void SwitchLanguage(string languageCode)
    {
        Table.SelectLanguage(languageCode);
        Font.Language = CurrentLanguage switch { "zh" => "zh-CN", "ja" or "ko" => CurrentLanguage, _ => null };
    }

    public static bool Exist(string key, string sheetTitle) => Table.TryTranslate($"{sheetTitle}/{key}", out _);

    public static string Get(string key, string sheetTitle)
    {
        TryGet(out var value, key, sheetTitle, true);
        return value;
    }

    /// <summary>A missing text is logged, and the key in words takes its place.</summary>
    public static bool TryGet(out string value, string key, string sheetTitle, bool logErrorWhenMissing)
    {
        if (Table.TryTranslate($"{sheetTitle}/{key}", out value))
            return true;
        value = key.SplitByCapitalLetter();
        Log.ErrOrWarn(logErrorWhenMissing, $"<!-Missing Translation [{sheetTitle}/{key}]-!>");
        return false;
    }

    /// <summary>The offered language that comes nearest to the device's.</summary>
    public static SystemLanguage GetApplicationSystemLanguage() => NearestOffered(LocaleWrapper.GetSystemLanguage());

    internal static SystemLanguage NearestOffered(SystemLanguage language) => language switch
    {
        SystemLanguage.Chinese or SystemLanguage.ChineseSimplified or SystemLanguage.ChineseTraditional =>
            SystemLanguage.Chinese,
        SystemLanguage.Dutch => SystemLanguage.German,
        SystemLanguage.French or SystemLanguage.German or SystemLanguage.Italian or SystemLanguage.Japanese or
            SystemLanguage.Korean or SystemLanguage.Portuguese or SystemLanguage.Russian or SystemLanguage.Spanish or
            SystemLanguage.Swedish or SystemLanguage.Ukrainian => language,
        _ => SystemLanguage.English
    };
}

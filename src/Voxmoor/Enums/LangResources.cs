using System.Globalization;
using System.Runtime.CompilerServices;

namespace Voxmoor.Enums;

/// <summary>
/// Every text that players read. The nested classes stand for the sheets of the text table; each property looks its text
/// up anew in the current language.
/// </summary>
public static partial class LangResources
{
    public static string CurrentLanguage => LanguageWrapper.CurrentLanguage;

    /// <summary>Sorts names as readers of the current language do.</summary>
    public static StringComparer NameOrder => StringComparer.Create(CultureInfo.GetCultureInfo(CurrentLanguage), false);

    /// <summary>Never fails: a missing text gives the key in words.</summary>
    public static string Get(string key, string sheetTitles)
    {
        try
        {
            return LanguageWrapper.Get(key, sheetTitles);
        }
        catch (Exception e)
        {
            Log.Error($"Can't get localization for [key: {key}; sheet: {sheetTitles}; language: {CurrentLanguage}]", e);
            return "unspecified";
        }
    }

    public static bool TryGet(out string value, string key, string sheetTitle, bool logErrorWhenMissing) =>
        LanguageWrapper.TryGet(out value, key, sheetTitle, logErrorWhenMissing);

    public static void SwitchLanguage(string language) => LanguageWrapper.SwitchLanguage(language);

    private static string Text(string sheetTitle, [CallerMemberName] string key = "") => LanguageWrapper.Get(key, sheetTitle);
}

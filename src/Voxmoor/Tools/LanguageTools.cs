/*
 * Finds the device's language, a country to go with a language, and the name a language has for
 * itself. LocalePrefix and the table of countries are worked out on first use and then kept, so a
 * later change of the device's settings isn't noticed. GetCountryPrefixByLanguage builds the table
 * through CountriesByLanguage, which needs LocalePrefix first.
 */
using System.Globalization;
using GameEngine.Platform;
using Voxmoor.Tools.Wrappers;

namespace Voxmoor.Tools;

/// <summary>Codes and own names of languages.</summary>
public static class LanguageTools
{
    private static readonly Dictionary<SystemLanguage, string> OwnNames = new()
    {
        [SystemLanguage.Arabic] = "عربي",
        [SystemLanguage.Chinese] = "汉语",
        [SystemLanguage.English] = "English",
        [SystemLanguage.French] = "Français",
        [SystemLanguage.German] = "Deutsch",
        [SystemLanguage.Hebrew] = "עִברִית",
        [SystemLanguage.Indonesian] = "bahasa Indonesia",
        [SystemLanguage.Italian] = "Italiano",
        [SystemLanguage.Japanese] = "日本語",
        [SystemLanguage.Korean] = "한국어",
        [SystemLanguage.Polish] = "Polski",
        [SystemLanguage.Portuguese] = "Português",
        [SystemLanguage.Russian] = "Русский",
        [SystemLanguage.Spanish] = "Español",
        [SystemLanguage.Swedish] = "Svenska",
        [SystemLanguage.Thai] = "แบบไทย",
        [SystemLanguage.Turkish] = "Türkçe",
        [SystemLanguage.Ukrainian] = "Українська",
        [SystemLanguage.Vietnamese] = "Tiếng Việt",
    };

    private static string? _localePrefix;
    private static Dictionary<string, List<string>>? _langToCountriesCodes;

    /// <summary>The device's language in two or three letters; read once.</summary>
    public static string LocalePrefix => _localePrefix ??= ToPrefix(LocaleWrapper.GetLanguage());

    /// <summary>A typical country for a language; the device's own where it fits.</summary>
    public static string GetCountryPrefixByLanguage(string langPrefix)
    {
        _langToCountriesCodes ??= CountriesByLanguage(LocalePrefix, LocaleWrapper.GetRegion());
        // The first country is the preferred one, and each list is created with one entry, so
        // index 0 exists.
        if (_langToCountriesCodes.TryGetValue(langPrefix, out var countries))
            return countries[0];
        Log.Error($"Missing lang prefix {langPrefix}");
        return _langToCountriesCodes["en"][0];
    }

    /// <summary>Language and region of a culture such as "pt-BR" or "sr-Latn-RS"; nothing for one without a region.</summary>
    public static Couple<string, string>? GetLangAndCountryByInfo(CultureInfo culture) => GetLangAndCountry(culture.Name);

    public static string ToLocalizedString(this SystemLanguage lang)
    {
        if (OwnNames.TryGetValue(lang, out var name))
            return name;
        Log.Error($"Missing translation for {lang}");
        return lang.ToString();
    }

    /// <summary>
    /// Takes the first and the last part, so a script between them is passed over. A name of one
    /// part, such as "en", or of more than three gives null.
    /// </summary>
    public static Couple<string, string>? GetLangAndCountry(string cultureName) =>
        cultureName.Split('-', StringSplitOptions.RemoveEmptyEntries) is { Length: 2 or 3 } parts ? new Couple<string, string>(parts[0], parts[^1]) : null;

    /// <summary>
    /// Keeps what stands before the first underscore, at most three letters of it. "en_US" gives
    /// "en" and "english" gives "eng"; both are logged as errors because they had to be cut, but
    /// the result is still used.
    /// </summary>
    internal static string ToPrefix(string language)
    {
        var prefix = language.Split('_')[0];
        if (prefix.Length > 3)
            prefix = prefix[..3];
        if (prefix != language)
            Log.Error($"LocaleWrapper.GetLanguage() returned value in incorrect format: {language}");
        return prefix;
    }

    internal static Dictionary<string, List<string>> CountriesByLanguage(string deviceLanguage, string deviceRegion)
    {
        // Languages coded "zz" are left out here. DistinctBy keeps the first of those that share a
        // code, since ToDictionary throws on a repeated key.
        var countries = Enum.GetValues<SystemLanguage>().Select(l => l.ToCountryCode()).Where(c => c.First != "zz")
            .DistinctBy(c => c.First).ToDictionary(c => c.First, c => new List<string> { c.Second });
        countries["en"].AddRange(["GB", "AU", "CA", "IE", "IN", "NZ"]);
        countries["de"].AddRange(["AT", "CH"]);
        countries["es"].AddRange(["MX", "AR", "CO", "CL", "PE"]);
        countries["fr"].AddRange(["BE", "CA", "CH"]);
        countries["pt"].Add("BR");
        countries["zh"].AddRange(["TW", "HK", "SG"]);
        // Shares the English list and doesn't copy it, so a change of order below shows under both
        // codes.
        countries["zz"] = countries["en"];
        if (!countries.TryGetValue(deviceLanguage, out var own))
        {
            // An unlisted device language also shares the English list, so that a lookup for it
            // succeeds.
            countries[deviceLanguage] = own = countries["en"];
            Log.Warn($"Tools.GetCountryPrefixByLanguage added missing language {deviceLanguage}");
        }
        // Moves the device's region to the front only if the list already has it. For "de" and
        // "AT", AT becomes the first and is what GetCountryPrefixByLanguage returns; for "de" and
        // "US" the order stays.
        if (own.Remove(deviceRegion))
            own.Insert(0, deviceRegion);
        return countries;
    }
}

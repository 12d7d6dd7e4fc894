using GameEngine.Platform;

namespace Voxmoor.Tools.Extensions;

public static partial class Extensions
{
    private static readonly Dictionary<SystemLanguage, Couple<string, string>> CountryCodes = new()
    {
        [SystemLanguage.Afrikaans] = new("af", "ZA"),
        [SystemLanguage.Arabic] = new("ar", "SA"),
        [SystemLanguage.Basque] = new("eu", "ES"),
        [SystemLanguage.Belarusian] = new("be", "BY"),
        [SystemLanguage.Bulgarian] = new("bg", "BG"),
        [SystemLanguage.Catalan] = new("ca", "ES"),
        [SystemLanguage.Chinese] = new("zh", "CN"),
        [SystemLanguage.Czech] = new("cs", "CZ"),
        [SystemLanguage.Danish] = new("da", "DK"),
        [SystemLanguage.Dutch] = new("nl", "NL"),
        [SystemLanguage.English] = new("en", "US"),
        [SystemLanguage.Estonian] = new("et", "EE"),
        [SystemLanguage.Faroese] = new("fo", "FO"),
        [SystemLanguage.Finnish] = new("fi", "FI"),
        [SystemLanguage.French] = new("fr", "FR"),
        [SystemLanguage.German] = new("de", "DE"),
        [SystemLanguage.Greek] = new("el", "GR"),
        [SystemLanguage.Hebrew] = new("he", "IL"),
        [SystemLanguage.Hungarian] = new("hu", "HU"),
        [SystemLanguage.Icelandic] = new("is", "IS"),
        [SystemLanguage.Indonesian] = new("id", "ID"),
        [SystemLanguage.Italian] = new("it", "IT"),
        [SystemLanguage.Japanese] = new("ja", "JP"),
        [SystemLanguage.Korean] = new("ko", "KR"),
        [SystemLanguage.Latvian] = new("lv", "LV"),
        [SystemLanguage.Lithuanian] = new("lt", "LT"),
        [SystemLanguage.Norwegian] = new("no", "NO"),
        [SystemLanguage.Polish] = new("pl", "PL"),
        [SystemLanguage.Portuguese] = new("pt", "PT"),
        [SystemLanguage.Romanian] = new("ro", "RO"),
        [SystemLanguage.Russian] = new("ru", "RU"),
        [SystemLanguage.SerboCroatian] = new("sr", "RS"),
        [SystemLanguage.Slovak] = new("sk", "SK"),
        [SystemLanguage.Slovenian] = new("sl", "SI"),
        [SystemLanguage.Spanish] = new("es", "ES"),
        [SystemLanguage.Swedish] = new("sv", "SE"),
        [SystemLanguage.Thai] = new("th", "TH"),
        [SystemLanguage.Turkish] = new("tr", "TR"),
        [SystemLanguage.Ukrainian] = new("uk", "UA"),
        [SystemLanguage.Vietnamese] = new("vi", "VN"),
        [SystemLanguage.Unknown] = new("zz", "ALL"),
    };

    /// <summary>The language code and country code of a device's language.</summary>
    public static Couple<string, string> ToCountryCode(this SystemLanguage language) =>
        CountryCodes.GetValueOrDefault(language) ?? CountryCodes[SystemLanguage.Unknown];
}

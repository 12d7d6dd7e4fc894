/*
 * Sets the language of the text table, picks the font for it and merges terms from the game
 * configuration into the table. The constructor applies the saved language, and ChangeLocalization
 * switches later and tells listeners by a signal. The font properties don't look at the table:
 * they derive from the saved preference through CurrentLocalizationSupportsUiFont.
 * MergeDynamicLocalization picks the sets meant for this client and hands each to
 * MergeLocalizationSetIntoTermData, which checks it before writing.
 */
using GameEngine.Localization;
using GameEngine.Platform;
using GameEngine.Text;
using Voxmoor.Enums.View;
using Voxmoor.Model.Persistence;
using Voxmoor.Service.Localization.Data;
using Zorv.Model;
using Zorv.Signal;

namespace Voxmoor.Service.Localization;

public class LocalizationService : BaseModel, ILocalizationService
{
    /// <summary>
    /// Keys are matched with their case, so "EN" isn't found. The table knows more than the menu
    /// offers: Polish and Thai have codes here but aren't in SupportedLocalizations.
    /// </summary>
    private static readonly Dictionary<string, SystemLanguage> LanguagesByCode = new()
    {
        ["en"] = SystemLanguage.English,
        ["ru"] = SystemLanguage.Russian,
        ["uk"] = SystemLanguage.Ukrainian,
        ["de"] = SystemLanguage.German,
        ["es"] = SystemLanguage.Spanish,
        ["fr"] = SystemLanguage.French,
        ["zh"] = SystemLanguage.Chinese,
        ["id"] = SystemLanguage.Indonesian,
        ["th"] = SystemLanguage.Thai,
        ["ar"] = SystemLanguage.Arabic,
        ["sv"] = SystemLanguage.Swedish,
        ["ja"] = SystemLanguage.Japanese,
        ["ko"] = SystemLanguage.Korean,
        ["it"] = SystemLanguage.Italian,
        ["pl"] = SystemLanguage.Polish,
        ["pt"] = SystemLanguage.Portuguese,
        ["tr"] = SystemLanguage.Turkish,
        ["vi"] = SystemLanguage.Vietnamese,
        ["he"] = SystemLanguage.Hebrew,
    };

    /// <summary>
    /// No signal is published here, so whoever needs the language at the start must read it.
    /// </summary>
    public LocalizationService() => LangResources.SwitchLanguage(Prefs.Account.CurrentLanguage.Value);

    public IReadOnlyList<SystemLanguage> SupportedLocalizations { get; } =
    [
        SystemLanguage.English, SystemLanguage.Ukrainian, SystemLanguage.German, SystemLanguage.Spanish,
        SystemLanguage.French, SystemLanguage.Chinese, SystemLanguage.Swedish, SystemLanguage.Japanese,
        SystemLanguage.Korean, SystemLanguage.Italian, SystemLanguage.Portuguese, SystemLanguage.Russian
    ];

    /// <summary>
    /// Codes must be in lower case, because the preference is lowered before it is looked up: "ZH"
    /// becomes "zh" and gets the engine font.
    /// </summary>
    public string[] EngineFontLanguages { get; } = ["zh", "ja", "ko", "th", "vi", "he", "ar"];

    /// <summary>Follows the player's choice, which the table may not know.</summary>
    public bool CurrentLocalizationSupportsUiFont =>
        !EngineFontLanguages.Contains(Prefs.Account.CurrentLanguage.Value.ToLowerInvariant());

    public Font LabelFont => GetFontByType(LabelFontType);
    public FontType LabelFontType => CurrentLocalizationSupportsUiFont ? FontType.Ui : FontType.Engine;

    /// <summary>The language of a code; English for one that the game doesn't know.</summary>
    public static SystemLanguage GetSystemLanguage(string? prefix)
    {
        if (prefix is not null && LanguagesByCode.TryGetValue(prefix, out var language))
            return language;
        Zorv.Log.Error($"Add new languages here for: {prefix}");
        return SystemLanguage.English;
    }

    public Font GetFontByType(FontType type) => type switch
    {
        FontType.Ui => Font.Ui,
        FontType.Engine => Font.Engine,
        _ => throw new ArgumentOutOfRangeException(nameof(type), type, null)
    };

    /// <summary>
    /// The saved preference isn't written here. LabelFont follows that preference, so it changes
    /// only when the caller stores the new language too.
    /// </summary>
    public void ChangeLocalization(string language)
    {
        LangResources.SwitchLanguage(language);
        // Published after the switch, so that listeners who read their texts again get the new
        // language.
        Publish<LanguageChangedSignal>();
    }

    public void MergeDynamicLocalization(DynamicLocalization dynamicLocalization)
    {
        var table = LanguageWrapper.Table;
        foreach (var set in dynamicLocalization.Localizations)
        {
            // The build must match exactly, not at least: a set for build 120 is skipped by 119
            // and by 121. A set without a number is merged in any build.
            if (!set.IsBuildNumberDefined || set.BuildNumber == Constants.ClientBuildNumber)
                MergeLocalizationSetIntoTermData(set, table.AddTerm(set.Term), table.Languages);
        }
    }

    private void MergeLocalizationSetIntoTermData(LocalizationSet set, TermData termData, IReadOnlyList<string> supported)
    {
        // A set has to bring as many translations as the table has languages; one too few or too
        // many rejects it before anything is written.
        if (set.Translations.Count != supported.Count)
        {
            Log.Error($"Cannot merge localization term '{termData.Term}' as the quantity of mergeable languages " +
                      $"({set.Translations.Count}) doesn't match the quantity of supported languages ({supported.Count})");
            return;
        }
        // All texts are checked before the first is written, so one text with unfit places for
        // values leaves the whole term as it was.
        if (set.Translations.Find(t => !LanguageTexts.CanStandFor(termData.OwnText, t.Text)) is { } wrong)
        {
            Log.Error($"Cannot merge localization term '{termData.Term}' as its text for language '{wrong.LanguageCode}' " +
                      "has places for values that it won't get");
            return;
        }
        // termData.Languages runs parallel to the table's list: text i belongs to supported[i].
        // The order of translations in the set doesn't matter, since each is found by its code, in
        // any case.
        for (var i = 0; i < termData.Languages.Length; i++)
        {
            var name = supported[i];
            // The count alone doesn't prove that each language is there: with en, ru and uk
            // supported, a set of en, en and uk passes it and is stopped here at ru.
            if (set.Translations.Find(t => string.Equals(t.LanguageCode, name, StringComparison.OrdinalIgnoreCase)) is not { } found)
            {
                Log.Error($"Cannot merge localization term '{termData.Term}' for language '{name}' " +
                          "as dynamic localization for this language is missing ");
                return;
            }
            termData.Languages[i] = found.Text;
        }
    }
}

using GameEngine.Platform;
using GameEngine.Text;
using Voxmoor.Enums.View;
using Voxmoor.Service.Localization.Data;

namespace Voxmoor.Service.Localization;

/// <summary>Chooses the language of the interface and the font that can write it.</summary>
public interface ILocalizationService
{
    /// <summary>Whether the interface's own font has the letters of the current language.</summary>
    bool CurrentLocalizationSupportsUiFont { get; }

    /// <summary>The font that labels must use in the current language.</summary>
    Font LabelFont { get; }

    FontType LabelFontType { get; }

    /// <summary>The offered languages in the order of the menu.</summary>
    IReadOnlyList<SystemLanguage> SupportedLocalizations { get; }

    /// <summary>Codes of the languages that need the full font.</summary>
    string[] EngineFontLanguages { get; }

    void ChangeLocalization(string language);
    Font GetFontByType(FontType type);
    void MergeDynamicLocalization(DynamicLocalization dynamicLocalization);
}

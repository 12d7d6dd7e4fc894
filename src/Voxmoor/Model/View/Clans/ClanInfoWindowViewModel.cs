/*
 * Copies what the card shows out of a clan when it is constructed, so later changes to the clan
 * don't appear in it.
 */
using Voxmoor.Protocol;
using Voxmoor.Service.Localization;

namespace Voxmoor.Model.View.Clans;

/// <summary>The card of one clan.</summary>
public readonly record struct ClanInfoWindowViewModel
{
    public ClanInfoWindowViewModel(pClan clan, string positiveButtonName, bool enableRejectButton)
    {
        ClanName = clan.Name;
        ClanTag = clan.Tag;
        Description = clan.Description;
        // Both the language's name and the flag come from this one value. ToCountryCode returns a
        // pair: the second part serves the flag, while AccountPrefs stores the first as language
        // code.
        var language = LocalizationService.GetSystemLanguage(clan.Language);
        Language = language.ToLocalizedString();
        LanguageCode = language.ToCountryCode().Second;
        PositiveButtonName = positiveButtonName;
        EnableRejectButton = enableRejectButton;
    }

    public string ClanName { get; }
    public string ClanTag { get; }
    public string Description { get; }

    /// <summary>In that language itself.</summary>
    public string Language { get; }

    /// <summary>Of the flag.</summary>
    public string LanguageCode { get; }

    public string PositiveButtonName { get; }
    public bool EnableRejectButton { get; }
}

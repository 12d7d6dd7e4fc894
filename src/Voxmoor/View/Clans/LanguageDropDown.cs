using Testables;
using Voxmoor.Service.Localization;
using Voxmoor.View.Factory;
using Voxmoor.View.Shared.DropDown;
using Voxmoor.View.Shared.DropDown.DropDownItem;

namespace Voxmoor.View.Clans;

/// <summary>A flag that opens the list of all offered languages, each in its own words.</summary>
public sealed class LanguageDropDown(TestableSceneObject obj) : IconDropDown<string>(obj)
{
    /// <param name="first">A choice before all languages.</param>
    public void Fill(IPoolableFactory<IStringDropDownItem> factory, ILocalizationService localizationService, params (string Code, string Name)[] first)
    {
        factory.PutAll();
        var languages = localizationService.SupportedLocalizations.Select(static language => (language.ToCountryCode().First, language.ToLocalizedString()));
        Initialize([.. first.Concat(languages).Select(IDropDownItem<string> (choice) =>
        {
            var item = factory.Create();
            item.Initialize(ItemsTransform, choice.Item1, choice.Item2);
            return item;
        })], DropDownPosition.Below);
    }

    /// <summary>Shows the choice with its flag.</summary>
    /// <returns>The code as the list has it.</returns>
    public string Choose(string code)
    {
        var language = LocalizationService.GetSystemLanguage(code);
        var (first, flag) = (language.ToCountryCode().First, language.ToCountryCode().Second);
        Update(first, flag, language.ToLocalizedString());
        return first;
    }
}

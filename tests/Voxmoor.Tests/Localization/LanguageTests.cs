/*
 * Checks that texts follow the chosen language, that a server's own terms join the table, and that
 * a container's window takes a translated name. Every test goes through LocalizationService or the
 * static LangResources, which share one table and one current language. That state outlives a
 * test, so Dispose has to put English back.
 */
using Voxmoor.Enums;
using Voxmoor.Module.Map.Inventory.Model;
using Voxmoor.Service.Localization;
using Voxmoor.Service.Localization.Data;
using Voxmoor.Tests.Core;
using Voxmoor.Tools;
using Xunit;

namespace Voxmoor.Tests.Localization;

public sealed class LanguageTests : InterfaceTest
{
    private readonly LocalizationService _service;

    public LanguageTests()
    {
        _service = new LocalizationService();
        Container.Inject(_service);
    }

    public override void Dispose()
    {
        LangResources.SwitchLanguage("en");
        base.Dispose();
    }

    [Fact]
    public void TextsFollowTheLanguageAndFallBackToEnglish()
    {
        _service.ChangeLocalization("uk");
        Assert.Equal("Вийти", LangResources.MainMenu.Quit);
        Assert.Equal("Камінь", LangResources.Get("STONE", "Blocks"));
        // An unknown code leaves the language as it was, so the text stays Ukrainian and does not
        // turn English.
        _service.ChangeLocalization("xx");
        Assert.Equal("Вийти", LangResources.MainMenu.Quit);
        // Slot 0 is English. With Ukrainian still in force and no text for it, Get has to fall
        // back to this slot.
        LanguageWrapper.Table.AddTerm("Event/Greeting").Languages[0] = "Hello";
        Assert.Equal("Hello", LangResources.Get("Greeting", "Event"));
    }

    [Fact]
    public void AServerBringsItsOwnTexts()
    {
        // Title comes in every language of the table and Half in "en" alone; the whole merge may
        // log just one error.
        _service.MergeDynamicLocalization(new DynamicLocalization
        {
            Localizations = [Set("Event/Title", [.. LanguageWrapper.Table.Languages]), Set("Event/Half", "en")]
        });
        Assert.Equal("Event/Title in en", LangResources.Get("Title", "Event"));
        Assert.Single(Lines.Errors);
    }

    [Theory]
    [InlineData(23, "Роздавач")]
    [InlineData(154, "Лійка")]
    [InlineData(158, "Викидач")]
    public void AContainersWindowBearsItsNameInThePlayersLanguage(short blockId, string name)
    {
        _service.ChangeLocalization("uk");
        var container = new PaletteBlockEntity(null!, null!);
        Container.Inject(container);
        container.Reinitialize(blockId);
        Assert.Equal(name, container.BlockName);
    }

    private static LocalizationSet Set(string term, params string[] languages) => new()
    {
        Term = term,
        Translations = [.. languages.Select(code => new TranslationSet { LanguageCode = code, Text = $"{term} in {code}" })]
    };
}

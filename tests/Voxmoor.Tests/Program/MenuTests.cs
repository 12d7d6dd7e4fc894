using GameEngine.Scene;
using GameEngine.Ui;
using Voxmoor.Enums;
using Voxmoor.Model.Persistence;
using Xunit;

namespace Voxmoor.Tests.Program;

public sealed class MenuTests
{
    [Fact]
    public void A_language_of_the_list_is_that_of_the_whole_menu_at_once()
    {
        using var game = new WholeGame();
        game.ToMenu();
        try
        {
            // Twice, since the second list is made of the items of the first.
            foreach (var (name, code, options) in new[] { ("Deutsch", "de", "Einstellungen"), ("English", "en", "Options") })
            {
                game.Robot.Click("LanguageDropDown");
                game.Robot.Click($"List/{name}");
                game.Until(() => TextOf("OptionsButton") == options, $"the menu in {name}");

                Assert.Equal(name, TextOf("LanguageDropDown"));
                Assert.Equal(code, Prefs.Account.CurrentLanguage.Value);
                Assert.False(game.Robot.Sees($"List/{name}"));
            }
        }
        finally
        {
            LangResources.SwitchLanguage("en");
        }

        Assert.Empty(game.Problems);
    }

    private static string TextOf(string button) => SceneRoots.All
        .SelectMany(static root => root.GetComponentsInChildren<Button>())
        .First(found => found.Name == button).SceneObject.Find("Label")!.GetComponent<Label>()!.Text;
}

/*
 * Checks the main menu of a running game (its language list, the dots below its cards and its
 * count of players) and how a language passes from one account's preferences to the next. The menu
 * changes over several frames, so the tests mostly wait for a text or a widget before they go on.
 * The current language and Prefs.Account are static and outlive a test, which is why the tests
 * that change them put them back in a finally block.
 */
using GameEngine.Input;
using GameEngine.Scene;
using GameEngine.Ui.Controls;
using GameEngine.Ui.Widgets;
using Voxmoor.Enums;
using Voxmoor.Model.Persistence;
using Voxmoor.Service.Configuration;
using Voxmoor.Signals.Map.Navigation;
using Xunit;
using Zorv.Signal;

namespace Voxmoor.Tests.Program;

public sealed class MenuTests
{
    [Fact]
    public void ALanguageOfTheListIsThatOfTheWholeMenuAtOnce()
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
                // The awaited label lies outside the list, so the switch must have reached the
                // rest of the menu without its being opened again.
                game.Until(() => TextOf("OptionsButton") == options, $"the menu in {name}");

                Assert.Equal(name, TextOf("LanguageDropDown"));
                Assert.Equal(code, Prefs.Account.CurrentLanguage.Value);
                Assert.False(game.Robot.Sees($"List/{name}"));
            }
        }
        finally
        {
            // The language isn't bound to the game of this test, so it is set back even when a
            // check above fails.
            LangResources.SwitchLanguage("en");
        }
    }

    [Fact]
    public void TheDotsFollowTheCardsHoweverTheyAreTurned()
    {
        using var game = new WholeGame();
        game.ToMenu();
        game.Robot.Press(Key.Right);
        game.Until(() => IsShining("1"), "the second dot");
        game.Robot.Click("List/Container/2");
        game.Until(() => game.Reads("Most liked"), "the players' maps");
        game.Robot.Press(Key.Escape);
        game.ToMenu();
        // Asserted without a wait: the menu must come back with the dot of the card that was
        // opened, not with the first one.
        Assert.True(IsShining("2"));
        game.Robot.Press(Key.Left);
        game.Until(() => IsShining("1"), "the second dot again");

        // A dot counts as lit at an alpha of exactly 1, so one that is still fading does not.
        static bool IsShining(string dot) => Sight.Find($"PageIndicator/{dot}").First().GetComponent<Widget>()!.Alpha == 1;
    }

    [Fact]
    public void ANewAccountKeepsTheLanguageThatThePlayerReads()
    {
        var before = Prefs.Account;
        try
        {
            Prefs.Initialize(9001);
            Prefs.Account.CurrentLanguage.Value = "de";
            // 9002 is opened while 9001 reads German, and takes "de" over from it.
            Prefs.Initialize(9002);
            Assert.Equal("de", Prefs.Account.CurrentLanguage.Value);

            Prefs.Account.CurrentLanguage.Value = "fr";
            // An account with a language of its own keeps it: 9001 stays at "de" although 9002 was
            // left at "fr".
            Prefs.Initialize(9001);
            Assert.Equal("de", Prefs.Account.CurrentLanguage.Value);
        }
        finally
        {
            Prefs.Account = before;
        }
    }

    [Fact]
    public async Task TheMenuCountsThePlayersWheneverItOpens()
    {
        using var game = new WholeGame();
        game.ToMenu();
        var mode = game.Get<IGameConfigurationService>().GetModeByGameType(GameType.Survival)!;
        game.Until(() => mode.PlayersCount == 0, "the first count");
        // The player goes to the other kind of map, so he isn't counted himself, and the newcomer
        // joins while the menu is closed.
        game.Enter(MenuCard.Creative);
        // The client is held until the end of the test, since the count must still include it when
        // the menu is back.
        await using var other = game.Meanwhile(async () =>
        {
            var client = await RawClient.LogInAsync(game.Server, "other");
            await client.JoinAsync(mode.RoomId);
            return client;
        });
        game.Get<MySignals>().Publish(new LeaveMapSignal());
        game.ToMenu();
        game.Until(() => mode.PlayersCount == 1 && game.Reads("1"), "the newcomer");
    }

    /// <summary>
    /// Takes the first button of that name under the scene roots and throws if there is none, so
    /// the button must exist before it is asked for.
    /// </summary>
    private static string TextOf(string button) => SceneRoots.All
        .SelectMany(static root => root.GetComponentsInChildren<Button>())
        .First(found => found.Name == button).SceneObject.Find("Label")!.GetComponent<Label>()!.Text;
}

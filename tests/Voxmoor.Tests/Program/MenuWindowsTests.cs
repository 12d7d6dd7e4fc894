/*
 * Works the menu, the clan window and the tips with simulated mouse input and checks what is then
 * on the screen. Each test starts its own game, acts through the robot and waits until a widget
 * shows the result, since turns, animations and answers of the server take several frames. Widgets
 * are found by their path in the scene; where the state of one matters, Shown reads its component.
 */
using GameEngine.Graphics;
using GameEngine.Input;
using GameEngine.Ui.Widgets;
using Voxmoor.Enums;
using Voxmoor.Protocol;
using Voxmoor.Tools;
using Xunit;

namespace Voxmoor.Tests.Program;

/// <summary>The menu and the windows around it, worked with the mouse.</summary>
public sealed class MenuWindowsTests
{
    [Fact]
    public void WheelArrowsAndDotsTurnTheCardsAlsoAfterAGroupWasOpened()
    {
        using var game = new WholeGame();
        var robot = game.Robot;
        game.ToMenu();
        game.Until(() => robot.Sees("Logo/Logo"), "the logo");

        UntilCentred(0);
        Wheel(robot, "List/Container/0", -1);
        UntilCentred(1);
        robot.Click("PageIndicator/NextButton");
        UntilCentred(2);
        robot.Click("PageIndicator/PreviousButton");
        UntilCentred(1);
        robot.Click("PageIndicator/3");
        UntilCentred(3);

        // Opening the group of card 3 and going back must lead to card 3 again, and the dots must
        // still work afterwards.
        robot.Click("List/Container/3");
        robot.Click("SafeArea/BackButton");
        UntilCentred(3);
        robot.Click("PageIndicator/0");
        UntilCentred(0);

        // A card is in the middle when it is less than 2 pixels from half the screen's width, so
        // one that is still gliding past is not taken for the chosen one unless it is that near.
        void UntilCentred(int card) => game.Until(
            () => Math.Abs(robot.PlaceOf($"List/Container/{card}").X - Screen.Width / 2f) < 2, $"card {card} in the middle");
    }

    [Fact]
    public void QuickTapsSpinTheLogoAndItComesBackToItsPlace()
    {
        using var game = new WholeGame();
        game.ToMenu();
        game.Until(() => game.Robot.Sees("Logo/Logo"), "the logo");
        var logo = Shown<TextureWidget>("Logo/Logo");
        // Both are taken before the first click, because the taps change them.
        var (size, rest) = (logo.LocalSize, logo.Transform.LocalRotation);
        // The click is part of the condition, so each look of the wait is another tap, until the
        // rotation has left its rest.
        game.Until(() =>
        {
            game.Robot.Click("Logo/Logo");
            return logo.Transform.LocalRotation != rest;
        }, "the spin");
        // The comparison is exact: a logo that came back slightly turned or enlarged would keep
        // the wait from ending.
        game.Until(() => logo.Transform.LocalRotation == rest && logo.LocalSize == size, "the logo at rest");
    }

    [Fact]
    public void TheClanSearchFindsANameUntilItsCrossIsClickedAndTheFormOffersAllLanguages()
    {
        using var game = new WholeGame();
        var robot = game.Robot;
        game.ToMenu();
        robot.Click("ClansButton");
        game.Until(() => game.Reads(LangResources.Common.EmptyHere), "a word on the empty list");
        // The clans are founded by other clients after the list was seen empty, so the search has
        // one name to find and one to leave out.
        Found("Moor Hens", "HENS");
        Found("Night Owls", "OWLS");

        // The filters are locked for a moment after each request.
        UntilUnlocked();
        game.Type("Filters/SearchInput", "Hens");
        robot.Click("SearchInput/ActionButton");
        // One button serves for searching and for clearing, and its icon tells which; the next
        // click on it must not come before the cross.
        game.Until(() => Shown<Sprite>("SearchInput/ActionButton").SpriteName == "Icon/Close", "the cross");
        // The missing second clan proves the filter, and the first one proves that the list isn't
        // merely empty.
        game.Until(() => game.Reads("Moor Hens") && !game.Reads("Night Owls"), "the clan of that name alone");
        UntilUnlocked();
        robot.Click("SearchInput/ActionButton");
        game.Until(() => game.Reads(LangResources.Clans.EnterClanName) && game.Reads("Night Owls"), "the empty field, and all clans");

        // The last language lies far below the list's frame.
        robot.Click("CreateClanButton");
        robot.Click("Content/LanguageButton");
        // An item outside the frame can't be clicked, so twenty turns of the wheel bring the end
        // of the list into it first.
        for (var i = 0; i < 20; i++)
            Wheel(robot, "LanguageButton/Items/Background", -1);
        robot.ClickText("Русский");
        game.Until(() => Shown<Label>("Content/LanguageButton/Label").Text == "Русский", "the chosen language");

        void UntilUnlocked() => game.Until(() => Shown<GameEngine.Ui.Controls.InputField>("Filters/SearchInput").Enabled, "the search field");

        // The founder logs in under the tag as his name and waits for the server's answer about
        // his clan, so the work isn't done before the clan exists.
        void Found(string name, string tag) => game.Meanwhile(async () =>
        {
            var founder = await RawClient.LogInAsync(game.Server, tag);
            await founder.Send(new pCreateClanAction { Clan = new pClan { Name = name, Tag = tag } });
            await founder.Expect<pMyClanEvent>();
        });
    }

    [Fact]
    public void EveryTipHasItsOwnPictureWhichComesBackAfterTheShop()
    {
        using var game = new WholeGame();
        var robot = game.Robot;
        game.ToMenu();
        robot.Click("KnowledgeBaseButton");
        robot.Click("TipsButton");
        game.Until(() => Picture() != null, "the first picture");
        var first = Picture();

        // As a server may write it.
        var tip = LanguageWrapper.Table.AddTerm("Tips/Survival_1").Languages;
        (var own, tip[0]) = (tip[0], "Write /home {name}");
        // The text has a word in braces, which string.Format would reject with an exception. It
        // must reach the label unchanged.
        robot.Click("RightArrow");
        // The table is shared and outlives this game, so the tip's own text goes back right after
        // the click; the label must have taken the other text by then.
        tip[0] = own;
        game.Until(() => Picture() is { } next && next != first, "another picture");
        Assert.Equal("Write /home {name}", Shown<Label>("Container/Description").Text);

        robot.Click("Grid/2/SelectButton");
        game.Until(() => Shown<Label>("Page/GroupName").Text == "Creative", "another topic");

        robot.Click("AddCoins");
        game.Until(() => robot.Sees("ShopView"), "the shop");
        robot.Click("Shop/SafeArea/Plank/BackButton");
        game.Until(() => Picture() != null, "the picture again");

        // A texture counts as the tip's picture when it is wider than 100 pixels. A missing
        // widget, a missing texture and a smaller one give null, which the callers wait out.
        static Texture? Picture() => Sight.Find("Page/Frame/Image").FirstOrDefault()?.GetComponent<TextureWidget>()!.MainTexture is { Width: > 100 } shown
            ? shown
            : null;
    }

    /// <summary>
    /// Throws when nothing lies at the path, so the widget has to be there when it is asked for.
    /// </summary>
    private static T Shown<T>(string path) where T : class => Sight.Find(path).First().GetComponent<T>()!;

    /// <summary>
    /// The pointer is moved first and given two frames, so that the turn meets the widget under it;
    /// two more frames let the turn take effect.
    /// </summary>
    private static void Wheel(Robot robot, string over, float by)
    {
        InputQueue.MoveMouse(robot.PlaceOf(over));
        robot.Frames(2);
        InputQueue.TurnWheel(new(0, by));
        robot.Frames(2);
    }
}

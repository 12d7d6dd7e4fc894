/*
 * Opens windows in a running game, in each language, and has LayoutCheck look at them on every
 * screen. A list of rows names the windows and how to open each; Measure starts the game, enters
 * the mode if there is one, and then visits the rows in turn. A visit opens a window, measures it,
 * visits a dialog that belongs to it, and goes back. It has to leave the view stack as it found
 * it, because the next visit recognises its window only by a change of the topmost view. One
 * LayoutCheck gathers the findings of the whole run, and they are asserted at the very end.
 */
using GameEngine.Loop;
using GameEngine.Maths;
using GameEngine.Scene;
using GameEngine.Ui.Widgets;
using Voxmoor.Controller.Game.Windows.UserInfoWindow;
using Voxmoor.Enums;
using Voxmoor.Enums.View;
using Voxmoor.Model.Core.Sales;
using Voxmoor.Model.Network.Multiplayer;
using Voxmoor.Module.Achievements.Model;
using Voxmoor.Module.KnowledgeBase;
using Voxmoor.Service.Localization;
using Voxmoor.Signals.Account.Navigation;
using Voxmoor.Signals.Achievements.Navigation;
using Voxmoor.Signals.DailyQuests.Navigation;
using Voxmoor.Signals.Dialogs.Navigation;
using Voxmoor.Signals.KnowledgeBase.Navigation;
using Voxmoor.Signals.Map.Armor.Navigation;
using Voxmoor.Signals.Map.Inventory.Navigation;
using Voxmoor.Signals.Map.Navigation;
using Voxmoor.Signals.Map.PlayerList;
using Voxmoor.Signals.Map.WayPoints.Navigation;
using Voxmoor.Signals.Options.Navigation;
using Voxmoor.Signals.RentChunk.Navigation;
using Voxmoor.Signals.Sales.Navigation;
using Voxmoor.Signals.UserInfo.Navigation;
using Voxmoor.Tests.Layout;
using Xunit;
using Zorv.Signal;
using Zorv.View;

namespace Voxmoor.Tests.Program;

/// <summary>The windows that only a running game fills are whole on every screen.</summary>
public sealed class WindowLayoutTests
{
    /// <summary>
    /// A string is the path of a button for the robot to click; any other object is published as a
    /// signal. A view may stand here more than once, as OptionsView does for each group, since each
    /// signal fills it differently.
    /// </summary>
    private static readonly (string? View, object Opener)[] OfTheMenu =
    [
        ("ShopView", new ShowShopSignal()),
        ("BuyShopItemDialog", new ShowBuyItemSignal(5)),
        ("DailyBonusDialog", "SafeArea/Container/BonusButton"),
        ("FreeCoinsView", new ShowFreeCoinsSignal()),
        ("DailyQuestsView", new ShowDailyQuestsSignal(false)),
        ("KnowledgeBaseView", new ShowKnowledgeBaseSignal()),
        ("TutorialView", new ShowTutorialSignal()),
        ("TutorialView", new ShowTipsSignal()),
        ("PlayerProfileView", new ShowPlayerProfileSignal(false)),
        ("ConfigurableDialog", new ShowDialogSignal("Really?").Warning().OnYes(null, Money.Coins(1500)).OnNo().OnCancel()),
        .. Enum.GetValues<OptionsGroupType>().Select(static group => ("OptionsView", new ShowOptionsViewSignal(group))),
    ];

    /// <summary>Those that the menu has too are measured there. The way points are left out: their price moves after the first picture.</summary>
    private static readonly (string? View, object Opener)[] OfSurvival =
    [
        .. WindowSignals.OfSurvival.Except(OfTheMenu.Select(static window => window.Opener))
            .Except([new ShowPlayersListViewSignal(), new ShowWayPointsView()]).Select(static signal => ((string?)null, signal)),
        ("RewardAchievementDialog", new ShowClaimRewardDialogSignal("wheat")),
        ("AchievementsView", new ShowAchievementViewSignal("bee_queen", null, AchievementsType.Bosses)),
        ("ArmorView", new ShowArmorViewSignal(SurvivalInventoryArmorButtonType.Default)),
        ("PlayersListView", new ShowPlayersListViewSignal(true)),
        ("UserInfoView", new ShowUserInfoViewSignal(
            UserInfoWindowModel.CreateFrom(new EnemyInfo(7, "Somebody", 0)), UserInfoShowSource.Chat, UserInfoTeleportButtonStatus.Enabled)),
    ];

    /// <summary>
    /// The minimap has its row here because WindowSignals leaves it out of the survival windows.
    /// </summary>
    private static readonly (string? View, object Opener)[] OfCreative =
    [
        ("CreativeInventoryView", new ShowPlayerInventoryViewSignal()),
        ("MinimapView", new ShowMinimapSignal()),
        ("RentChunkView", new ShowRentChunkSignal()),
        ("RentPeriodSelectionDialog", new ShowRentPeriodSelectionSignal([new(3, 3)], 20)),
        ("RentedChunksListDialog", new ShowChunkListSignal()),
    ];

    /// <summary>By the signal that opens the window below.</summary>
    private static readonly Dictionary<object, (string View, string Button)> DialogsOfWindows = new()
    {
        [new ShowShopSignal()] = ("BuyShopItemDialog", "ShowContentButton"),
        [new ShowAchievementViewSignal()] = ("AchievementDetailsDialog", "Ground"),
    };

    /// <summary>
    /// Without a card no map is entered, so MainMenuView is the view below the windows.
    /// </summary>
    [Fact]
    public void TheMenuAndItsWindowsAreWhole() => Measure(null, OfTheMenu);

    /// <summary>
    /// The list takes out the menu's openers with Except, which compares by Equals, so a signal
    /// made anew is dropped only if it equals the menu's by value.
    /// </summary>
    [Fact]
    public void TheWindowsOfSurvivalAreWhole() => Measure(MenuCard.Survival, OfSurvival);

    [Fact]
    public void TheWindowsOfCreativeAreWhole() => Measure(MenuCard.Creative, OfCreative);

    /// <param name="card">The mode to play; none: stay in the menu.</param>
    /// <param name="windows">Each is opened by a signal, or by a click on the button at a path. Without a name, any new window will do.</param>
    private static void Measure(MenuCard? card, (string? View, object Opener)[] windows)
    {
        using var game = new WholeGame();
        game.ToMenu();
        if (card is { } mode)
            game.Enter(mode);

        // Both live for all languages, so that a fault in one window doesn't keep the later ones
        // from being measured.
        var (check, stack) = (new LayoutCheck(), game.Get<IViewStack>());
        // A view stays in known for good, while its places leave first once they are compared. So
        // each view object is compared with its first picture just once, in the language that
        // first showed it.
        var (known, first) = (new HashSet<IView>(), new Dictionary<IView, Dictionary<Widget, Rect>>());
        // This has to be in place before a window opens: it notes where the parts are in the first
        // rendered frame that has the view on top, before any waiting lets them move.
        GameLoop.AddTo<Stages.Render>(() =>
        {
            // Add returns false for a view already seen, so later frames don't overwrite the first
            // picture.
            if (Top() is { } top && known.Add(top))
                first[top] = LayoutCheck.PlacesIn(PartsOf(top));
        });
        foreach (var language in LayoutCheck.Languages)
        {
            // The language changes while only the menu or the HUD is open, so each window after it
            // is opened in the new language.
            game.Get<ILocalizationService>().ChangeLocalization(language);
            MeasureTop(card == null ? "MainMenuView" : "GameView");
            foreach (var (view, opener) in windows)
                Visit(view, opener);

            void Visit(string? view, object opener)
            {
                // Remembered before the opener acts, because afterwards nothing else would tell
                // the new window from the old one.
                var below = Top();
                if (opener is string button)
                    game.Robot.Click(button);
                else
                    game.Get<MySignals>().Publish(opener);
                // Only a change is awaited here; whether it is the right view is checked by name
                // in MeasureTop.
                game.Until(() => Top() != below, $"the window of {opener}");
                // A row without a name takes the type name of whatever has come to the top, so the
                // wait for the name ends at once.
                var window = MeasureTop(view ?? Top()!.GetType().Name);
                // A survival row made from default arguments equals the key new
                // ShowAchievementViewSignal(), so "Ground" is clicked and AchievementDetailsDialog
                // is measured; the row with "bee_queen" isn't equal to it and has no dialog. The
                // inner visit has a string as its opener, which is no key here, so it goes no
                // deeper.
                if (DialogsOfWindows.TryGetValue(opener, out var dialog))
                    Visit(dialog.View, dialog.Button);
                // The inner dialog has closed itself by now, so this window is on top again and
                // can be sent back.
                stack.OnBackButtonClicked(window);
                // Without this wait the next visit could take the closing window for the one
                // below, and its disappearance for the opening of a new one.
                game.Until(() => Top() != window, $"the end of {window}");
            }

            IView MeasureTop(string view)
            {
                game.Until(() => Top()?.GetType().Name == view, view);
                var window = Top()!;
                // A few frames let the layout settle before it is measured; the first picture was
                // already taken by the render step.
                game.Robot.Frames(5);
                var title = $"{view} ({language})";
                // Later its parts come from a pool, in any order.
                if (first.Remove(window, out var places))
                    check.CompareWithFirst(title, places);
                // The check gets a way to let frames run, since the layout follows a change only
                // when the game goes on.
                check.OnAllScreens(title, PartsOf(window), () => game.Robot.Frames(3));
                return window;
            }
        }

        check.AssertWhole();

        // The last visible view is the topmost; null when none is visible, which the callers allow
        // for.
        IView? Top() => stack.VisibleViews().LastOrDefault();

        static SceneObject PartsOf(IView view) => ((Voxmoor.View.View)view).RootSceneObject;
    }
}

/*
 * Builds the window shown after a death and the one shown at the end of a match. Both start from a
 * DialogFrame, place their widgets on its card and keep them in a typed template. Several widgets
 * share one place on purpose, such as the win and lose banners or the two respawn buttons, and the
 * template holds each of them so that they can be switched. RespawnOptions adds a second page that
 * covers the death window's card.
 */
using GameEngine.Resources;
using GameEngine.Scene;
using GameEngine.Ui.Widgets;
using Voxmoor.Module.GameOver.View;
using Voxmoor.Module.Map.Death.View;
using Voxmoor.Tools.UiExtensions;

namespace Voxmoor.Templates.View.Game.Windows;

/// <summary>What is shown when the player died or a match is over.</summary>
internal static class EndWindows
{
    /// <summary>
    /// A dark red at 45 percent opacity, so the scene behind the death window is tinted but still
    /// seen.
    /// </summary>
    private static readonly Color Dusk = new(0.28f, 0.04f, 0.03f, 0.45f);

    /// <summary>
    /// From top to bottom: message and coordinates, a middle part, a respawn button, then menu and
    /// skin side by side. The sheet with the ways to respawn comes last.
    /// </summary>
    [Template("View/Shared/Windows/DeathWindow")]
    public static SceneObject DeathWindow()
    {
        var dialog = DialogFrame.Typed("DeathWindow", 400, 330, out DeathTemplate template);
        var panel = dialog.Card;
        dialog.Shade.Color = Dusk;
        template.WindowLabel = dialog.Title;
        // Heights follow one another: the message takes 54 to 96, the coordinates 96 to 114, and
        // the middle starts at 118. A taller line pushes the rest down by hand.
        template.MessageLabel = Text(panel, "MessageLabel", 16).Top(42, Gaps.Wide, 54);
        template.CoordinateLabel = Text(panel, "CoordinateLabel", 13, ThemeColors.FaintText).Top(18, Gaps.Wide, 96);

        var middle = Theme.Inset(panel, "Middle").Inside(Gaps.Margin, bottom: 106, top: 118);
        var image = Theme.Area(middle, "RespawnImage").Fill();
        // The skull and the item protection both fill the middle. Each has its own object in the
        // template, so one can give way to the other.
        template.RespawnImage = image.SceneObject;
        Theme.Icon(image, "Skull", "Skull").Pin(WidgetPivot.Center, 70, 70);

        var protection = Theme.Area(middle, "Protection").Fill();
        // Only this small area is kept in the template. The label and button below are its
        // children so that they appear and vanish with it, but they are laid out against the whole
        // middle, as 90 is too narrow for them.
        template.InventoryProtection = Theme.Area(protection, "InventoryProtection").Pin(WidgetPivot.Left, 90, 90, 8).SceneObject;
        template.SaveYourItemsLabel = Text(template.InventoryProtection.Transform, "SaveYourItemsLabel", 15).Depth(protection.Depth + 2);
        template.SaveYourItemsLabel.FillOf(middle, left: 100, right: Gaps.Margin, bottom: 50, top: Gaps.Medium);
        template.ProtectInventoryButton =
            Theme.Button(template.InventoryProtection.Transform, "ProtectInventoryButton", "ProtectInventory", size: 14);
        // Takes 10 to 46 from the bottom of the middle; the label above it ends at 50.
        Over(template.ProtectInventoryButton.Widget(), middle, 104, 12, 10, 36);

        template.RespawnButton = Theme.Button(panel, "RespawnButton", "Respawn", ThemeColors.Positive, "Refresh", 18);
        template.RespawnOptionsButton = Theme.Button(panel, "RespawnOptionsButton", "RespawnOptions", ThemeColors.Positive, "Refresh", 18);
        // Both buttons get the very same place, one for a direct respawn and one that leads to a
        // choice, so showing one means hiding the other.
        foreach (var button in new[] { template.RespawnButton, template.RespawnOptionsButton })
            button.Bottom(42, Gaps.Margin, 56);
        template.MenuButton = Theme.Button(panel, "MenuButton", "Menu", icon: "Home").Bottom(36, Gaps.Margin, 14).Between(0, 0.5f);
        template.ChangeSkinButton = Theme.Button(panel, "ChangeSkinButton", "ChangeSkin", icon: "Person").Bottom(36, Gaps.Margin, 14).Between(0.5f, 1);
        RespawnOptions(panel, template);
        return dialog.SceneObject;
    }

    /// <summary>Lies over the window until one way back is chosen.</summary>
    private static void RespawnOptions(Widget panel, DeathTemplate template)
    {
        // Raised to a fixed depth of 40 to lie over the rest of the card. The buttons on it count
        // from this depth, so they rise with it.
        var options = Theme.Frame(panel, "RespawnContainer").Fill().RaisedTo(40);
        // Makes the sheet take the taps itself, so they don't reach the buttons it covers.
        Theme.MakeTappable(options);
        template.RespawnContainer = options.SceneObject;
        var plank = Theme.Plank(options).Top(Heights.Plank, Gaps.Margin, Gaps.Margin);
        template.RespawnModeTitle = Theme.Title(plank).Inside(3, left: Theme.PlankEnd, right: Theme.PlankEnd);
        template.CloseButton = Theme.Button(plank, "CloseButton", "", ThemeColors.Negative, "Close").OnPlank(WidgetPivot.Right);
        template.ChooseRespawnTypeLabel = Text(options, "ChooseRespawnTypeLabel", 15, ThemeColors.FaintText).Top(24, Gaps.Margin, 54);
        // The ways that there are stand in the middle of what is left, however many.
        var room = Theme.Area(options, "Ways").Inside(Gaps.Margin, top: 80);
        var ways = template.RespawnWays = Theme.Grid(room, "Grid", 372, 54, 1);
        ways.Pivot = WidgetPivot.Center;
        template.RespawnOnSpawnZoneButton = Line(ways, "RespawnOnSpawnZoneButton", "Globe");
        template.RespawnAtHomePointButton = Line(ways, "RespawnAtHomePointButton", "Home");

        // One cell for respawning at the place of death. The locked notice lies at the bottom, and
        // the buttons for an ad and for money are its children, of equal size and higher up, so a
        // visible button covers the notice. Hiding this object hides all three.
        var unavailable = Theme.Inset(ways, "UnavailableRespawnAtDeathPoint").Depth(options.Depth + 2).Sized(372, 46);
        template.UnavailableRespawnAtDeathPoint = unavailable.SceneObject;
        template.UnavailableRespawnAtDeathPointLabel = Theme.Text(unavailable, "Label", "", 16, ThemeColors.FaintText).Inside(Gaps.Medium, bottom: 4, top: 4);
        Theme.Icon(unavailable, "Lock", "Lock", ThemeColors.FaintText).Pin(WidgetPivot.Left, Theme.IconSize, Theme.IconSize, Gaps.Margin);
        template.RespawnForAdsButton = Line(unavailable, "RespawnForAdsButton", "Play");
        template.RespawnForMoneyButton = Line(unavailable, "RespawnForMoneyButton", "Skull");
        (template.PriceLabel, template.CurrencyIcon) = Theme.AddPrice(template.RespawnForMoneyButton, longestCaption: 250);
        template.PlaySurvivalButton = Line(ways, "PlaySurvivalButton", "Sword");

        // The name is also the caption that is passed on. The size matches the locked notice,
        // which the buttons inside it have to cover.
        UIButtonAdv Line(Component parent, string name, string icon) =>
            Theme.Button(parent, name, name, icon: icon).RaisedTo(options.Depth + 6).Sized(372, 46);
    }

    /// <summary>
    /// From top to bottom: the banner, the place, two facts and the reward, then three rows of
    /// buttons counted from the bottom edge.
    /// </summary>
    [Template("View/Shared/Windows/GameOverWindow")]
    public static SceneObject GameOverWindow()
    {
        var dialog = DialogFrame.Typed("GameOverWindow", 460, 370, out GameOverTemplate template);
        var panel = dialog.Card;
        // A banner for the result takes the title's place.
        dialog.Plank.Hidden();
        dialog.Title.Hidden();
        // Both banners are made in the same place. They go into separate lists, so the result can
        // be shown by switching one list on and the other off.
        var (won, lost) = (Dress("Win", ThemeColors.Positive, "Trophy"), Dress("Lose", ThemeColors.Negative, "Skull"));
        (template.WinObjects, template.LoseObjects) = ([won.SceneObject], [lost.SceneObject]);
        template.WinnerLabel = Result(won, "WinnerLabel");
        template.LoseLabel = Result(lost, "LoseLabel");

        // The place takes 76 to 134 with its heading, the facts 140 to 176 and the reward 182 to
        // 218, each by fixed numbers that have to be moved together.
        template.YourPlace = Bright(Theme.Text(panel, "YourPlace", "Your place", 15, ThemeColors.FaintText).Top(20, Gaps.Margin, 76));
        template.PlaceLabel = Bright(Theme.Text(panel, "PlaceLabel", "1", 34).Top(40, Gaps.Margin, 94));
        template.KillsLabel = Fact("Kills", "Sword", 0);
        template.DurationLabel = Fact("Duration", "Clock", 0.5f);

        // A practice has no reward, and so no buttons to claim it.
        var rewards = Theme.Area(panel, "Rewards").Fill();
        // This area fills the whole card, so its children are placed as if they were on the card,
        // yet hiding this one object removes the reward and both its buttons.
        template.RewardSceneObject = rewards.SceneObject;
        var reward = Theme.Area(rewards, "Reward").Top(36, Gaps.Margin, 182);
        template.CurrencyIcon = Theme.Icon(reward, "CurrencyIcon", "Coin").Pin(WidgetPivot.Center, 26, 26, -34);
        // Centred at 30 and 90 wide, the number starts at -15, 6 after the icon, which ends at
        // -21.
        template.RewardLabel = Bright(Theme.Text(reward, "RewardLabel", "0", 24, ThemeColors.Accent, WidgetPivot.Left).Pin(WidgetPivot.Center, 90, 30, 30));

        // The rows of buttons start at 14, 59 and 104 from the bottom; each is 40 high, which
        // leaves 5 between them.
        template.RewardButton = Half(rewards, "RewardButton", 104, 0, ThemeColors.Positive, "Gift");
        template.DoubleRewardButton = Half(rewards, "DoubleRewardButton", 104, 0.5f, ThemeColors.Selection, "Play");
        // Not made by Half, because this button needs a UILabelAdvanced as its label. Asking for
        // that type here is what lets the cast below succeed.
        template.SpectateButton = Theme.Button<UIButtonAdv, UILabelAdvanced>(panel, "SpectateButton", "SpectateButton", ThemeColors.Button, "Eye")
            .Bottom(40, Gaps.Margin, 59).Between(0, 0.5f);
        template.SpectateButtonLabel = (UILabelAdvanced)template.SpectateButton.Label!;
        template.LeaderboardButton = Half(panel, "LeaderboardButton", 59, 0.5f, ThemeColors.Button, "Trophy");
        template.ExitButton = Veiled(Half(panel, "ExitButton", 14, 0, Color.White, "Home"));
        template.NewGameButton = Veiled(Half(panel, "NewGameButton", 14, 0.5f, Color.White, "Refresh"));
        // Has exactly the place of the spectate button, to be shown instead of it with a text of
        // its own.
        template.SpectateButtonOff = Theme.Picture(panel, "SpectateButtonOff", "Button", ThemeColors.Disabled).Bottom(40, Gaps.Margin, 59).Between(0, 0.5f);
        template.SpectateButtonOffLabel = Theme.Text(template.SpectateButtonOff, "Label", "", 16, ThemeColors.FaintText).Inside(Gaps.Small, bottom: 3, top: 3);
        return dialog.SceneObject;

        Sprite Dress(string name, Color color, string icon)
        {
            var plank = Theme.Picture(panel, name, "Bar", color).Top(58, Gaps.Margin, Gaps.Margin);
            Theme.Icon(plank, "Left", icon).Pin(WidgetPivot.Left, 40, 40, 10);
            Theme.Icon(plank, "Right", icon).Pin(WidgetPivot.Right, 40, 40, 10);
            return plank;
        }

        // The icons take 10 to 50 at either end of the banner, so the text keeps 56 away from
        // both.
        Label Result(Widget plank, string name) => Bright(Theme.Text(plank, name, name, 20).Inside(56, bottom: 3, top: 3));

        // A small box with an icon and a number, half the card wide, starting at the share "from".
        // The icon ends at 32 and the number's room starts at 36.
        Label Fact(string name, string icon, float from)
        {
            var chip = Theme.Inset(panel, name).Top(36, Gaps.Margin, 140).Between(from, from + 0.5f);
            Theme.Icon(chip, "Icon", icon).Pin(WidgetPivot.Left, 22, 22, 10);
            return Bright(Theme.Text(chip, $"{name}Label", "0", 18).Inside(3, left: 36, right: 10));
        }

        static UIButtonAdv Half(Widget parent, string name, int above, float from, Color color, string icon) =>
            Theme.Button(parent, name, name, color, icon).Bottom(40, Gaps.Margin, above).Between(from, from + 0.5f);

        // The view dyes these buttons in a loud colour for the result. Through a veil in the theme's colour a hint of it remains.
        static UIButtonAdv Veiled(UIButtonAdv button)
        {
            // The order is button, veil, icon, label. Icon and label must be lifted above the
            // veil, which at 92 percent opacity would all but hide them. They are found by name,
            // so the button needs an icon.
            var depth = button.Widget().Depth;
            Theme.Picture(button, "Veil", "Button", ThemeColors.Button with { A = 0.92f }).Fill().Depth(depth + 1);
            button.Part("Icon").Depth(depth + 2);
            button.Part("Label").Depth(depth + 3);
            return button;
        }
    }

    /// <summary>
    /// Outlines a label and returns it, so that it can wrap the expression that creates one.
    /// </summary>
    private static Label Bright(Label label)
    {
        label.Effect = LabelEffect.Outline;
        return label;
    }

    /// <summary>
    /// The name is used twice, for the object and as the text passed to the label.
    /// </summary>
    private static UILabelAdvanced Text(Component parent, string name, float size, Color? color = null) =>
        Theme.Text(parent, name, name, size, color);

    /// <summary>Along the lower edge of a widget that isn't the one above it.</summary>
    private static void Over(Widget widget, Widget target, float left, float right, float bottom, float height)
    {
        // FillOf ties the edges to the target, and TopAt then ties the top to the target's lower
        // edge instead, so it has to come second. With bottom 10 and height 36 the widget takes 10
        // to 46.
        widget.FillOf(target, left: left, right: right, bottom: bottom).TopAt(target, 0, bottom + height);
    }
}

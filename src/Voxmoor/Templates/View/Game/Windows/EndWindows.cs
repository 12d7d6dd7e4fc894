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
    private static readonly Color Dusk = new(0.28f, 0.04f, 0.03f, 0.45f);

    [Template("View/Shared/Windows/DeathWindow")]
    public static SceneObject DeathWindow()
    {
        var panel = Panels.Make<DeathTemplate>("DeathWindow", 400, 330, out var template, Dusk);
        int S(float units) => Theme.Scaled(panel, units);
        template.WindowLabel = Panels.Title<UILabelAdvanced>(panel, "WindowLabel");
        template.MessageLabel = Text(panel, "MessageLabel", 16).Top(S(42), S(16), S(54));
        template.CoordinateLabel = Text(panel, "CoordinateLabel", 13, ThemeColors.FaintText).Top(S(18), S(16), S(96));

        var middle = Theme.Inset(panel, "Middle").Fill(S(14), S(14), S(106), S(118));
        var image = Theme.Area(middle, "RespawnImage").Fill();
        template.RespawnImage = image.SceneObject;
        Theme.Icon(image, "Skull", "Skull").Pin(WidgetPivot.Center, S(70), S(70));

        var protection = Theme.Area(middle, "Protection").Fill();
        template.InventoryProtection = Theme.Area(protection, "InventoryProtection").Pin(WidgetPivot.Left, S(90), S(90), S(8), 0).SceneObject;
        template.SaveYourItemsLabel = Text(template.InventoryProtection.GetComponent<Widget>()!, "SaveYourItemsLabel", 15).Depth(protection.Depth + 2);
        template.SaveYourItemsLabel.FillOf(middle.Transform, S(100), S(10), S(50), S(8));
        template.ProtectInventoryButton = Panels.Button(template.InventoryProtection.Transform, "ProtectInventoryButton", ThemeColors.Selection, size: 14);
        Over(template.ProtectInventoryButton.Widget(), middle, S(104), S(12), S(10), S(36));

        template.RespawnButton = Panels.Button(panel, "RespawnButton", ThemeColors.Positive, "Refresh", 18);
        template.RespawnOptionsButton = Panels.Button(panel, "RespawnOptionsButton", ThemeColors.Positive, "Refresh", 18);
        foreach (var button in new[] { template.RespawnButton, template.RespawnOptionsButton })
            button.Widget().Bottom(S(42), S(14), S(56));
        template.MenuButton = Panels.Button(panel, "MenuButton", icon: "Home");
        template.MenuButton.Widget().Bottom(S(36), S(14), S(14)).Between(0, 0.5f, S(4));
        template.ChangeSkinButton = Panels.Button(panel, "ChangeSkinButton", icon: "Person");
        template.ChangeSkinButton.Widget().Bottom(S(36), S(14), S(14)).Between(0.5f, 1, S(4));
        RespawnOptions(panel, template);
        return Panels.Root(panel);
    }

    /// <summary>Lies over the window until one way back is chosen.</summary>
    private static void RespawnOptions(Widget panel, DeathTemplate template)
    {
        int S(float units) => Theme.Scaled(panel, units);
        var options = Theme.Frame(panel, "RespawnContainer").Fill().RaisedTo(40);
        Theme.MakeTappable(options);
        template.RespawnContainer = options.SceneObject;
        template.RespawnModeTitle = Panels.Title<UILabelAdvanced>(options, "RespawnModeTitle");
        template.CloseButton = Theme.Button<UIButtonAdv>(options, "CloseButton", "", ThemeColors.Negative, "Close");
        template.CloseButton.Widget().RaisedTo(options.Depth + 4).Pin(WidgetPivot.TopRight, S(34), S(32), S(12), S(13));
        template.ChooseRespawnTypeLabel = Text(options, "ChooseRespawnTypeLabel", 15, ThemeColors.FaintText).Top(S(24), S(14), S(54));
        // The ways that there are stand in the middle of what is left, however many.
        var room = Theme.Area(options, "Ways").Fill(S(14), S(14), S(14), S(80));
        var ways = template.RespawnWays = Theme.Grid(room, "Grid", S(372), S(54), 1);
        ways.Pivot = WidgetPivot.Center;
        template.RespawnOnSpawnZoneButton = Line(ways, "RespawnOnSpawnZoneButton", "Globe");
        template.RespawnAtHomePointButton = Line(ways, "RespawnAtHomePointButton", "Home");

        var unavailable = Theme.Inset(ways, "UnavailableRespawnAtDeathPoint").Depth(options.Depth + 2);
        unavailable.SetDimensions(S(372), S(46));
        template.UnavailableRespawnAtDeathPoint = unavailable.SceneObject;
        template.UnavailableRespawnAtDeathPointLabel = Theme.Text(unavailable, "Label", "", 16, ThemeColors.FaintText).Fill(S(8), S(8), S(4), S(4));
        template.RespawnForAdsButton = Line(unavailable, "RespawnForAdsButton", "Play");
        template.RespawnForMoneyButton = Line(unavailable, "RespawnForMoneyButton", "Skull");
        var paid = template.RespawnForMoneyButton.Widget();
        template.CurrencyIcon = Theme.Icon(paid, "CurrencyIcon", "Coin").Pin(WidgetPivot.Right, S(18), S(18), S(10), S(1));
        template.PriceLabel = Theme.Text(paid, "PriceLabel", "0", 16, ThemeColors.Accent, WidgetPivot.Right).Pin(WidgetPivot.Right, S(60), S(22), S(32), S(1));
        template.RespawnForMoneyButton.Label!.RightAnchor.Absolute = -S(90);
        template.PlaySurvivalButton = Line(ways, "PlaySurvivalButton", "Sword");

        UIButtonAdv Line(Component parent, string name, string icon)
        {
            var button = Panels.Button(parent, name, icon: icon);
            button.Widget().RaisedTo(options.Depth + 6).SetDimensions(S(372), S(46));
            return button;
        }
    }

    [Template("View/Shared/Windows/GameOverWindow")]
    public static SceneObject GameOverWindow()
    {
        var panel = Panels.Make<GameOverTemplate>("GameOverWindow", 460, 370, out var template, ThemeColors.Shade);
        int S(float units) => Theme.Scaled(panel, units);
        var (won, lost) = (Dress("Win", ThemeColors.Positive, "Trophy"), Dress("Lose", ThemeColors.Negative, "Skull"));
        (template.WinObjects, template.LoseObjects) = ([won.SceneObject], [lost.SceneObject]);
        template.WinnerLabel = Result(won, "WinnerLabel");
        template.LoseLabel = Result(lost, "LoseLabel");

        template.YourPlace = Bright(Theme.Text(panel, "YourPlace", "Your place", 15, ThemeColors.FaintText).Top(S(20), S(14), S(76)));
        template.PlaceLabel = Bright(Theme.Text(panel, "PlaceLabel", "1", 34).Top(S(40), S(14), S(94)));
        template.KillsLabel = Fact("Kills", "Sword", 0);
        template.DurationLabel = Fact("Duration", "Clock", 0.5f);

        var reward = Theme.Area(panel, "Reward").Top(S(36), S(14), S(182));
        template.RewardSceneObject = reward.SceneObject;
        template.CurrencyIcon = Theme.Icon(reward, "CurrencyIcon", "Coin").Pin(WidgetPivot.Center, S(26), S(26), -S(34), 0);
        template.RewardLabel = Bright(
            Theme.Text(reward, "RewardLabel", "0", 24, ThemeColors.Accent, WidgetPivot.Left).Pin(WidgetPivot.Center, S(90), S(30), S(30), 0));

        template.RewardButton = Half("RewardButton", 104, 0, ThemeColors.Positive, "Gift");
        template.DoubleRewardButton = Half("DoubleRewardButton", 104, 0.5f, ThemeColors.Selection, "Play");
        template.SpectateButton = Half("SpectateButton", 59, 0, ThemeColors.Button, "Eye");
        template.LeaderboardButton = Half("LeaderboardButton", 59, 0.5f, ThemeColors.Button, "Trophy");
        template.ExitButton = Half("ExitButton", 14, 0, Color.White, "Home");
        template.NewGameButton = Half("NewGameButton", 14, 0.5f, Color.White, "Refresh");
        // Its text is dark.
        template.SpectateButtonOff = Theme.Picture(panel, "SpectateButtonOff", "Button", new Color(0.74f, 0.84f, 0.9f)).Bottom(S(40), S(14), S(59))
            .Between(0, 0.5f, S(4));
        template.SpectateButtonLabel = Theme.Text<UILabelAdvanced>(template.SpectateButtonOff, "SpectateButtonLabel", "", 16).Fill(S(6), S(6), S(3), S(3));
        return Panels.Root(panel);

        Sprite Dress(string name, Color color, string icon)
        {
            var plank = Theme.Picture(panel, name, "Bar", color).Top(S(58), S(10), S(10));
            Theme.Icon(plank, "Left", icon).Pin(WidgetPivot.Left, S(40), S(40), S(10), 0);
            Theme.Icon(plank, "Right", icon).Pin(WidgetPivot.Right, S(40), S(40), S(10), 0);
            return plank;
        }

        Label Result(Widget plank, string name) => Bright(Theme.Text(plank, name, name, 20).Fill(S(56), S(56), S(3), S(3)));

        Label Fact(string name, string icon, float from)
        {
            var chip = Theme.Inset(panel, name).Top(S(36), S(14), S(140)).Between(from, from + 0.5f, S(4));
            Theme.Icon(chip, "Icon", icon).Pin(WidgetPivot.Left, S(22), S(22), S(10), 0);
            return Bright(Theme.Text(chip, $"{name}Label", "0", 18).Fill(S(36), S(10), S(3), S(3)));
        }

        UIButtonAdv Half(string name, int above, float from, Color color, string icon)
        {
            var button = Panels.Button(panel, name, color, icon);
            button.Widget().Bottom(S(40), S(14), S(above)).Between(from, from + 0.5f, S(4));
            return button;
        }
    }

    private static Label Bright(Label label)
    {
        label.Effect = LabelEffect.Outline;
        return label;
    }

    private static UILabelAdvanced Text(Component parent, string name, float size, Color? color = null) =>
        Theme.Text<UILabelAdvanced>(parent, name, name, size, color);

    /// <summary>Along the lower edge of a widget that isn't the one above it.</summary>
    private static void Over(Widget widget, Widget target, int left, int right, int bottom, int height)
    {
        widget.FillOf(target.Transform, left, right, bottom);
        widget.TopAnchor.Set(target.Transform, 0, bottom + height);
    }
}

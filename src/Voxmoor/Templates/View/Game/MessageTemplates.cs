/*
 * Builds the texts and small panels that lie over the world: messages, notifications, the item
 * caption, debug text, an action button and the mini game panel. Each method makes a root, hangs
 * its parts below it and returns the root's scene object. Only the mini game panel carries a
 * template component with references; the parts of the others have to be found by object name or
 * component, so their names matter.
 */
using GameEngine.Resources;
using GameEngine.Scene;
using GameEngine.Ui;
using GameEngine.Ui.Widgets;
using Voxmoor.Tools.UiExtensions;
using Voxmoor.View.Game.HUD.MiniGameStatsWidget;

namespace Voxmoor.Templates.View.Game;

/// <summary>Texts on the HUD.</summary>
internal static class MessageTemplates
{
    /// <summary>Behind a line over the world: white letters are read on snow, too.</summary>
    private static readonly Color Plate = ThemeColors.Shade with { A = 0.82f };

    [Template("View/Game/HUD/SystemMessages")]
    public static SceneObject SystemMessages()
    {
        var root = Theme.Root("SystemMessages").Sized(400, 20);
        var message = Theme.Group(root, "Message");
        // The units are set on the message and not on the root, whose 400 by 20 are given without
        // them.
        message.AddComponent<TemplateUnits>().Value = TemplateUnits.Fine;
        var plate = Theme.Picture(message.Transform, "Plate", "White", Plate);
        // A second line grows upwards: below are the bars, of which the air bubbles are the highest.
        var label = Theme.Text(message.Transform, "Label", "", 15, align: WidgetPivot.Bottom).Depth(plate.Depth + 1).MovedTo(0, -4);
        (label.Overflow, label.OverflowWidth) = (LabelOverflow.ResizeFreely, Theme.Scaled(label, 594));
        // The plate is anchored to the label and not the other way round, so it follows the text
        // as it grows. Negative insets make it stand out: a text at the full 594 gets a plate 606
        // wide.
        plate.FillOf(label, left: -6, right: -6, bottom: -3, top: -2);
        return root.SceneObject;
    }

    [Template("View/Game/HUD/Notifications")]
    public static SceneObject Notifications()
    {
        var root = Theme.Root("Notifications").Sized(640, 200);
        var top = Theme.Text(root, "TopLabel", "", 18).Top(30, 20, Gaps.Medium);
        top.Effect = LabelEffect.Outline;
        // Just below the bar of a boss.
        var center = Theme.Text(root, "CenterLabel", "", 24, ThemeColors.TitleText).Sized(600, 64).MovedTo(0, -6);
        center.Effect = LabelEffect.Outline;
        return root.SceneObject;
    }

    [Template("View/Game/HUD/ItemInfo")]
    public static SceneObject ItemInfo()
    {
        var root = Theme.Root("ItemInfo");
        // Above all windows, below the popups.
        root.SceneObject.AddComponent<Panel>().Depth = 8900;
        var container = Theme.Area(root, "TopCenteredContainer").Sized(640, 40);
        var plate = Theme.Picture(container, "Plate", "White");
        var label = Theme.Text(container, "Label", "", 17).Fill();
        label.Effect = LabelEffect.Shadow;
        label.Depth = plate.Depth + 1;
        // Plate and letters get the same delay and duration, so they vanish together.
        FadeFrom(plate, Plate);
        FadeFrom(label, Color.White);
        return root.SceneObject;

        // Prepares a fade that is switched off and leaves the part invisible until it runs. Once
        // enabled, it holds the full colour for 1.6 seconds and then takes 0.6 to fade. Only alpha
        // differs between the two ends, so the hue stays: the plate goes from 0.82 to 0.
        static void FadeFrom(Widget part, Color color)
        {
            var fading = part.SceneObject.AddComponent<TweenColor>();
            (fading.From, fading.To, fading.Duration, fading.Delay, fading.Enabled) = (color, color with { A = 0 }, 0.6f, 1.6f, false);
            part.Color = fading.To;
        }
    }

    [Template("View/Game/HUD/DebugPanel")]
    public static SceneObject DebugPanel()
    {
        var root = Theme.Root("DebugPanel");
        var ground = Theme.Picture(root, "Background", "White", HudParts.Glass);
        // Collider and label are laid out within the ground, so both follow when the ground
        // changes its size.
        Theme.Area(ground, "Collider", tappable: true).Fill();
        Theme.Text(ground, "Label", "", 11).Inside(Gaps.Tight, bottom: 2, top: 2);
        return root.SceneObject;
    }

    /// <summary>Hangs above the place where captions of items come and go.</summary>
    [Template("View/Game/HUD/EntityActionButton")]
    public static SceneObject EntityActionButton()
    {
        // 170 wide around the middle of the parent, and 32 high, from 38 to 70 above its upper
        // edge.
        var ground = Theme.RootPicture("EntityActionButton", "Button", ThemeColors.Button, TemplateUnits.Fine)
            .Hang(0.5f, -85, 0.5f, 85, 1, 38, 1, 70);
        Theme.MakeTappable(ground);
        // The root picture itself is the button, so the colours of its states are set here by
        // hand.
        var button = ground.SceneObject.AddComponent<UIButtonAdv>();
        (button.HoverColor, button.PressedColor, button.PressedSprite) = (ThemeColors.Button.Lighter(), ThemeColors.Button.Darker(), "ButtonPressed");
        Theme.Text(ground, "Label", "Feed", 15).Inside(Gaps.Small, bottom: 5, top: 3).MaxLineCount = 1;
        Theme.Picture(ground, "Frame", "Outline").Fill();
        return ground.SceneObject;
    }

    [Template("View/Game/HUD/MiscStats")]
    public static SceneObject MiscStats()
    {
        // Stands outside the parent, 6 to the left of its left edge and 2 above its lower one.
        var root = Theme.Root("MiscStats", TemplateUnits.Fine).Sized(30, 30).Hang(0, -36, 0, -6, 0, 2, 0, 32);
        Theme.Group(root, "Items");
        return root.SceneObject;
    }

    /// <summary>A panel at the right edge that folds into a button.</summary>
    [Template("View/Game/HUD/MiniGame/MiniGameStatsWidget")]
    public static SceneObject MiniGameStats()
    {
        // Used for the panel and for the button that opens it, so that both keep the same upper
        // right corner.
        const int belowAlerts = 34;
        var root = Theme.Root("MiniGameStatsWidget", TemplateUnits.Fine).Sized(640, 375);
        var template = root.SceneObject.AddComponent<MiniGameStatsTemplate>();
        template.Widget = root;
        var ground = Theme.Picture(root, "Background", "White", HudParts.Chip with { A = 0.8f }).Pin(WidgetPivot.TopRight, 210, 130, 4, belowAlerts);
        template.Background = ground;
        template.BackgroundTweener = ground.SceneObject.AddComponent<TweenScale>();
        (template.BackgroundTweener.From, template.BackgroundTweener.To, template.BackgroundTweener.Duration) = (Vector3.Zero, Vector3.One, 0.25f);
        // Switched off, so the unfolding does not play as soon as the panel is made.
        template.BackgroundTweener.Enabled = false;
        // The right inset of 26 clears the close button, which takes 20 plus 3 from the edge. Top
        // ties the lower edge as well; that anchor is released afterwards, because a label that
        // sets its own height by its text cannot also be held at the bottom.
        template.Text = Theme.Text(ground, "Text", "", 12, align: WidgetPivot.TopLeft).Top(120, 8, Gaps.Small).FromRight(26);
        (template.Text.Overflow, template.Text.BottomAnchor.Target) = (LabelOverflow.ResizeHeight, null);
        template.CloseButton = Theme.Button(ground, "CloseButton", "", ThemeColors.Sheer, "Minus").Square(20).Pin(WidgetPivot.TopRight, 20, 20, 3, 3);
        // A child of the root and not of the ground, whose scale goes down to zero when folded and
        // would take the button with it.
        template.ShowButton = Theme.Button(root, "ShowButton", "", ThemeColors.Sheer, "Info").Square(30).Pin(WidgetPivot.TopRight, 30, 30, 4, belowAlerts);
        return root.SceneObject;
    }
}

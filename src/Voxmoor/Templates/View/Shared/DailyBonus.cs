/*
 * Builds the daily bonus dialog and the card for one day. The dialog provides a horizontal scroll
 * view for the cards, and the card is a template of its own. No template component is filled here,
 * so the parts are found through the hierarchy by name.
 */
using GameEngine.Resources;
using GameEngine.Scene;
using GameEngine.Ui.Controls;
using GameEngine.Ui.Widgets;
using Voxmoor.Tools.UiExtensions;

namespace Voxmoor.Templates.View.Shared;

internal static class DailyBonus
{
    private const int CardWidth = 76;
    private const int CardHeight = 102;

    [Template("View/Shared/Windows/DailyBonusWindow")]
    public static SceneObject Dialog()
    {
        var dialog = DialogFrame.Named("DailyBonusWindow", 610, 320, TemplateUnits.Plain);
        var root = dialog.Card;
        dialog.AddMessage(228).MaxLineCount = 2;
        // Takes 88 to 88 + 136 = 224 from the lower edge, just below the message, which ends at
        // 228.
        var ground = Theme.Inset(root, "ListBackground").Bottom(136, Gaps.Margin, 88);
        var view = Theme.Scroll(ground, "Items", ScrollMovement.Horizontal);
        view.Panel.Inside(Gaps.Tight);
        Theme.Spinner(ground);
        // The first caption is aligned right in the left half, the second left in the right half,
        // so they meet in the middle and read as one line with an accented end.
        Caption("TimeLeftLabel", WidgetPivot.Right, 0, 0.5f);
        Caption("TimeLeftLabel2", WidgetPivot.Left, 0.5f, 1).Color = ThemeColors.Accent;
        Theme.Button(root, "Claim", "Claim", ThemeColors.Positive).InFooter(0, 0.5f);
        Theme.Button(root, "DoubleClaim", "Double", ThemeColors.Selection, "Play").InFooter(0.5f, 1);
        // On the title's plank: the claim stands alone in the middle where no video doubles it.
        dialog.AddCloseButton("NegativeButton");
        return root.SceneObject;

        Label Caption(string name, WidgetPivot align, float from, float to) =>
            Theme.Text(root, name, "", 14, align: align).Bottom(20, Gaps.Margin, Heights.Footer + Gaps.Tight).Between(from, to);
    }

    [Template("View/Shared/Windows/DailyBonusItem")]
    public static SceneObject Card()
    {
        var card = new SceneObject("DailyBonusItem") { Layer = Layers.Ui }.AddComponent<TextureWidget>().Sized(CardWidth, CardHeight).Depth(1);
        Theme.MakeTappable(card);
        card.SceneObject.AddComponent<UIButtonAdv>();
        card.SceneObject.AddComponent<DragScroll>();
        var content = Theme.Area(card, "Container").Inside(Gaps.Tight);
        Outline(Theme.Text(content, "Label", "Day 1", 13).Top(18, from: 3));
        // Coins and gems have the same place, so a card can show just one of them.
        Theme.Icon(content, "CoinsIcon", "Coin").Pin(WidgetPivot.Center, 36, 36, 0, 2);
        Theme.Icon(content, "GemsIcon", "Gem").Pin(WidgetPivot.Center, 36, 36, 0, 2);
        Outline(Theme.Text(content, "Revenue", "100", 17).Bottom(22, from: Gaps.Tight));
        // Larger than the icon it covers, 44 against 36, and raised to 1 + 6 = 7 to lie above the
        // card's other parts.
        Theme.Icon(content, "Claimed", "Check", ThemeColors.Positive.Lighter(1.4f)).Pin(WidgetPivot.Center, 44, 44, 0, 2).RaisedTo(card.Depth + 6);
        return card.SceneObject;

        // Today's card is nearly as bright as its letters.
        static void Outline(Label label) => (label.Effect, label.MaxLineCount) = (LabelEffect.Outline, 1);
    }
}

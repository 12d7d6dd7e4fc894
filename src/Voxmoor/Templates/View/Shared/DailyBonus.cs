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
        var root = DialogParts.Dialog("DailyBonusWindow", 470, 320);
        int S(float units) => Theme.Scaled(root, units);
        var title = DialogParts.Title(root);
        var message = DialogParts.Message(root, title, 228);
        message.MaxLineCount = 2;
        var ground = Theme.Inset(root, "ListBackground").Bottom(S(136), S(DialogParts.Margin), S(88));
        var view = Theme.Scroll(ground, "Items", ScrollMovement.Horizontal);
        view.Panel.Fill(S(4), S(4), S(4), S(4));
        Theme.Spinner(ground);
        Caption("TimeLeftLabel", WidgetPivot.Right, 0, 0.5f);
        Caption("TimeLeftLabel2", WidgetPivot.Left, 0.5f, 1).Color = ThemeColors.Accent;
        Button("Claim", ThemeColors.Positive, 0, 0.5f);
        Button("DoubleClaim", ThemeColors.Selection, 0.5f, 1, "Play");
        // On the title's plank: the claim stands alone in the middle where no video doubles it.
        var close = Theme.Button<UIButtonAdv>(root, "NegativeButton", "", ThemeColors.Negative, "Close");
        close.GetComponent<Widget>()!.RaisedTo(root.Depth + 4).Pin(WidgetPivot.TopRight, S(34), S(30), S(12), S(13));
        return root.SceneObject;

        Label Caption(string name, WidgetPivot align, float from, float to)
        {
            var label = Theme.Text(root, name, "", 14, align: align).Bottom(S(20), S(DialogParts.Margin), S(62));
            label.LeftAnchor.Relative = from;
            label.RightAnchor.Relative = to;
            label.LeftAnchor.Absolute = S(5);
            label.RightAnchor.Absolute = -S(5);
            return label;
        }

        void Button(string name, GameEngine.Maths.Color color, float from, float to, string icon = "")
        {
            var button = Theme.Button<UIButtonAdv>(root, name, name, color, icon).GetComponent<Widget>()!.Bottom(S(DialogParts.ButtonHeight), 0,
                S(DialogParts.Margin));
            button.LeftAnchor.Set(from, S(from == 0 ? DialogParts.Margin : 4));
            button.RightAnchor.Set(to, -S(to == 1 ? DialogParts.Margin : 4));
        }
    }

    [Template("View/Shared/Windows/DailyBonusItem")]
    public static SceneObject Card()
    {
        var root = Theme.Root("Holder", TemplateUnits.Dialog);
        int S(float units) => Theme.Scaled(root, units);
        var card = Theme.Texture(root, "DailyBonusItem");
        card.SceneObject.AddComponent<TemplateUnits>().Value = TemplateUnits.Dialog;
        card.Transform.SetParent(null, false);
        root.SceneObject.Destroy();
        card.SetDimensions(S(CardWidth), S(CardHeight));
        Theme.MakeTappable(card);
        card.SceneObject.AddComponent<UIButtonAdv>();
        card.SceneObject.AddComponent<DragScroll>();
        var content = Theme.Area(card, "Container").Fill(S(4), S(4), S(4), S(4));
        Theme.Text(content, "Label", "Day 1", 13).Top(S(18), 0, S(3)).MaxLineCount = 1;
        Theme.Icon(content, "CoinsIcon", "Coin").Pin(WidgetPivot.Center, S(36), S(36), 0, S(2));
        Theme.Icon(content, "GemsIcon", "Gem").Pin(WidgetPivot.Center, S(36), S(36), 0, S(2));
        Theme.Text(content, "Revenue", "100", 17).Bottom(S(22), 0, S(4)).MaxLineCount = 1;
        Theme.Icon(content, "Claimed", "Check", ThemeColors.Positive.Lighter(1.4f)).Pin(WidgetPivot.Center, S(44), S(44), 0, S(2)).RaisedTo(card.Depth + 6);
        return card.SceneObject;
    }
}

using GameEngine.Ui.Widgets;
using Voxmoor.Tools.UiExtensions;
using Voxmoor.View;

namespace Voxmoor.Templates.View;

/// <summary>Parts of a typed dialog: a card in the middle of a shaded screen, with its buttons along the lower edge.</summary>
internal static class FineDialog
{
    private const float ButtonHeight = 40;
    private const float Margin = 12;

    /// <param name="width">In interface units, of which a screen is 480 high.</param>
    public static (Widget Root, Sprite Card) Make(string name, float width, float height)
    {
        var root = Theme.Root(name, TemplateUnits.Fine, 2048, 1536);
        Theme.Backdrop(root, "Shade", ThemeColors.Shade);
        var card = Theme.Frame(root, "Card").RaisedTo(3).Pin(WidgetPivot.Center, Theme.Scaled(root, width), Theme.Scaled(root, height));
        // Clicks on the dialog aren't clicks beside it.
        Theme.MakeTappable(card);
        return (root, card);
    }

    public static void Bind(BaseDialogTemplate template, Widget root)
    {
        template.SafeAreaWidget = root;
        template.FullScreenWidget = root.SceneObject.Find("Shade")!.GetComponent<Widget>()!;
    }

    public static Label Title(Widget card, string name)
    {
        var label = Theme.Title(card, name);
        label.Transform.Parent!.GetComponent<Widget>()!.Top(Theme.Scaled(card, 36), Theme.Scaled(card, 10), Theme.Scaled(card, 10));
        return label;
    }

    /// <summary>A button between two parts of the card's width.</summary>
    public static UIButtonAdv Button(Widget card, string name, float from, float to, Color? color = null, float above = 0)
    {
        int S(float units) => Theme.Scaled(card, units);
        var button = Theme.Button<UIButtonAdv>(card, name, name, color);
        var ground = button.GetComponent<Widget>()!.Bottom(S(ButtonHeight), 0, S(Margin + above));
        ground.LeftAnchor.Set(from, S(from == 0 ? Margin : 4));
        ground.RightAnchor.Set(to, -S(to == 1 ? Margin : 4));
        return button;
    }
}

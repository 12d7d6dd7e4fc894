using GameEngine.Scene;
using GameEngine.Ui.Controls;
using GameEngine.Ui.Widgets;
using Voxmoor.Tools.UiExtensions;

namespace Voxmoor.Templates.View.Shared;

/// <summary>
/// What the older dialogs are made of. Their views find all parts by name right below the root. Measures are interface units.
/// </summary>
internal static class DialogParts
{
    public const float Margin = 14;
    public const float ButtonHeight = 38;

    /// <summary>Where the content ends above the buttons.</summary>
    public const float Footer = ButtonHeight + Margin + 10;

    /// <summary>Depths of what lies on the slab begin here.</summary>
    private const int ContentDepth = 10;

    /// <summary>A slab in the middle of the screen, which a shade parts from what is behind.</summary>
    public static Widget Dialog(string name, float width, float height, float units = TemplateUnits.Dialog)
    {
        var root = Theme.Root(name, units);
        root.SetDimensions(Theme.Scaled(root, width), Theme.Scaled(root, height));
        Theme.Backdrop(root, "BlockingCollider", ThemeColors.Shade).Depth(1).Pin(WidgetPivot.Center, root.Width * 4, root.Height * 4);
        var ground = Theme.Frame(root).Depth(2).Fill();
        // Clicks on the dialog aren't clicks beside it.
        Theme.MakeTappable(ground);
        root.Depth = ContentDepth;
        return root;
    }

    /// <summary>The title on its plank. Without a text the plank goes, and what hangs below moves up.</summary>
    public static Label Title(Widget root)
    {
        int S(float units) => Theme.Scaled(root, units);
        Theme.Picture(root, "DelimiterSprite", "Wood").Top(S(36), S(10), S(10));
        var title = Theme.Text(root, "WindowLabel", "Title", Theme.TitleSize, ThemeColors.TitleText).Depth(root.Depth + 2);
        title.MaxLineCount = 1;
        title.Height = S(26);
        title.LeftAnchor.Set(root.Transform, 0, S(22));
        title.RightAnchor.Set(root.Transform, 1, -S(22));
        title.TopAnchor.Set(root.Transform, 1, -S(15));
        return title;
    }

    /// <summary>Fills the room between the title and what begins at a distance from the lower edge.</summary>
    public static Label Message(Widget root, Label title, float above = Footer)
    {
        int S(float units) => Theme.Scaled(root, units);
        var message = Theme.Text(root, "MessageLabel", "Message");
        message.LeftAnchor.Set(root.Transform, 0, S(Margin + 4));
        message.RightAnchor.Set(root.Transform, 1, -S(Margin + 4));
        message.TopAnchor.Set(title.Transform, 0, -S(12));
        message.BottomAnchor.Set(root.Transform, 0, S(above));
        return message;
    }

    /// <summary>The positive button on the left, the negative one on the right.</summary>
    public static void Buttons(Widget root, bool positive = true)
    {
        int S(float units) => Theme.Scaled(root, units);
        if (!positive)
        {
            Place(Button(root, "NegativeButton", ThemeColors.Button), 0.25f, S(2), 0.75f, -S(2));
            return;
        }

        Place(Button(root, "PositiveButton", ThemeColors.Positive), 0, S(Margin), 0.5f, -S(5));
        Place(Button(root, "NegativeButton", ThemeColors.Button), 0.5f, S(5), 1, -S(Margin));

        void Place(Widget button, float from, int left, float to, int right)
        {
            button.Bottom(S(ButtonHeight), 0, S(Margin));
            button.LeftAnchor.Set(from, left);
            button.RightAnchor.Set(to, right);
        }
    }

    public static Widget Button(Component parent, string name, Color color, string text = "", string icon = "") =>
        Theme.Button<UIButtonAdv>(parent, name, text.Length > 0 || icon.Length > 0 ? text : name, color, icon).GetComponent<Widget>()!;

    /// <summary>An input with the frame that marks a wrong text.</summary>
    public static UIInputAdvanced Input(Widget root, string name, bool multiLine = false)
    {
        var input = Theme.Input<UIInputAdvanced>(root, name, "", multiLine);
        var frame = Theme.Picture(input, "ValidationFrame", "Outline", ThemeColors.Negative.Lighter(1.3f)).Fill();
        frame.Enabled = false;
        input.ValidationFrameSprite = frame;
        return input;
    }

    public static Toggle Checkbox(Widget root, string name, float fromBottom)
    {
        var toggle = Theme.Toggle(root, name, name);
        var margin = Theme.Scaled(root, Margin + 4);
        toggle.GetComponent<Widget>()!.Bottom(Theme.Scaled(root, 26), margin, Theme.Scaled(root, fromBottom));
        return toggle;
    }
}

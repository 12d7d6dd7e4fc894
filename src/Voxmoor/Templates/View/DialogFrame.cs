using GameEngine.Scene;
using GameEngine.Ui.Widgets;
using Voxmoor.Tools.UiExtensions;
using Voxmoor.View;

namespace Voxmoor.Templates.View;

/// <summary>The frame of every dialog: a card with a title on its plank, in the middle of a shaded screen.</summary>
internal sealed class DialogFrame
{
    private const float TitleHeight = 28;

    /// <summary>Where the title begins, below the card's upper edge.</summary>
    public const float TitleTop = Gaps.Margin + (Heights.Plank - TitleHeight) / 2;

    private DialogFrame(Widget root, Sprite shade, Widget card, Sprite slab)
    {
        (Root, Shade, Card, Slab) = (root, shade, card, slab);
        // Clicks on the dialog aren't clicks beside it.
        Theme.MakeTappable(slab);
        Plank = Theme.Plank(card, "DelimiterSprite").Top(Heights.Plank, Gaps.Margin, Gaps.Margin);
        // Beside the plank and tied at its top only: without a text the plank goes, and what hangs below the title moves up.
        Title = Theme.Title(card, "WindowLabel").Depth(Plank.Depth + 1).High(TitleHeight)
            .LeftAt(Plank, 0, Gaps.Medium).RightAt(Plank, 1, -Gaps.Medium).TopAt(slab, 1, -TitleTop);
    }

    public Widget Root { get; }
    public Sprite Shade { get; }

    /// <summary>Everything of the dialog's own goes here.</summary>
    public Widget Card { get; }

    public Sprite Slab { get; }
    public Sprite Plank { get; }
    public UILabelAdvanced Title { get; }

    public SceneObject SceneObject => Root.SceneObject;

    /// <summary>A dialog with a typed template. Its parts lie below "Card".</summary>
    public static DialogFrame Typed<T>(string name, float width, float height, out T template, float units = TemplateUnits.Fine)
        where T : BaseVxmrTemplate, new()
    {
        var root = Theme.ScreenRoot(name, units);
        var shade = Theme.Shade(root, "Shade");
        var card = Theme.Frame(root, "Card").RaisedTo(4).Pin(WidgetPivot.Center, width, height);
        template = root.SceneObject.AddComponent<T>();
        if (template is BaseDialogTemplate dialog)
            (dialog.FullScreenWidget, dialog.SafeAreaWidget) = (shade, root);
        if (template is CustomViewTemplate view)
            (view.FullScreenWidget, view.SafeAreaWidget) = (shade, root);
        return new DialogFrame(root, shade, card, card);
    }

    /// <summary>A dialog whose view finds its parts by name. The root is the card, so all parts lie right below it.</summary>
    public static DialogFrame Named(string name, float width, float height, float units = TemplateUnits.Dialog)
    {
        var root = Theme.Root(name, units).Sized(width, height).Depth(10);
        var shade = Theme.Shade(root, "BlockingCollider").Depth(1).Pin(WidgetPivot.Center, width * 4, height * 4);
        return new DialogFrame(root, shade, root, Theme.Frame(root).Depth(2).Fill());
    }

    /// <summary>A cross at the right end of the plank.</summary>
    public UIButtonAdv AddCloseButton(string name = "CloseButton")
    {
        Title.LeftAt(0, Theme.PlankEnd).RightAt(1, -Theme.PlankEnd);
        return Theme.Button(Card, name, "", ThemeColors.Negative, "Close").RaisedTo(Title.Depth + 1)
            .Pin(WidgetPivot.TopRight, Theme.PlankButtonWidth, Theme.PlankButtonHeight, Gaps.Margin + Gaps.Tight, Gaps.Margin + Gaps.Tight);
    }

    /// <summary>A text between the title and what takes the lower part of the card.</summary>
    public UILabelAdvanced AddMessage(float above = Heights.Footer) =>
        Theme.Text(Card, "MessageLabel", "Message").Inside(Gaps.Wide, bottom: above).TopAt(Title, 0, -12);

    /// <summary>The positive button on the left, the negative one on the right.</summary>
    public (UIButtonAdv Positive, UIButtonAdv Negative) AddButtons() =>
        (Theme.Button(Card, "PositiveButton", "OK", ThemeColors.Positive).InFooter(0, 0.5f), Theme.Button(Card, "NegativeButton", "Cancel").InFooter(0.5f, 1));
}

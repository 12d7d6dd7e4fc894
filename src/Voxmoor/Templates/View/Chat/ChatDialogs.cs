/*
 * Builds the chat settings dialog, the language filter dialog and the item made to the size of
 * that dialog's grid cells. Each template method creates its widgets from the outside in, stores
 * those that other code needs in the fields of a template component, and returns the root's scene
 * object. The cell constants tie the filter dialog's width, its grid and the item together, so
 * change them rather than a single number.
 */
using GameEngine.Resources;
using GameEngine.Scene;
using GameEngine.Ui.Controls;
using GameEngine.Ui.Layout;
using GameEngine.Ui.Widgets;
using Voxmoor.Module.Chat.View;
using Voxmoor.Templates.View.Shared;
using Voxmoor.Tools.UiExtensions;
using Voxmoor.View.Ui;

namespace Voxmoor.Templates.View.Chat;

/// <summary>How the player likes the chat.</summary>
internal static class ChatDialogs
{
    private const float RowHeight = 36;
    private const float CellWidth = 96;
    private const float CellHeight = 40;
    private const int CellsInARow = 5;

    [Template("View/Chat/ChatSettingsDialog")]
    public static SceneObject ChatSettingsDialog()
    {
        var dialog = DialogFrame.Typed("ChatSettingsDialog", 440, 360, out ChatSettingsTemplate template);
        var card = dialog.Card;
        (template.MainLabel, template.CloseButton) = (dialog.Title, dialog.AddCloseButton());
        // Places count from 0 at the top: each row is 36 high with a gap of 4, so they start at
        // 54, 94 and 134.
        template.ShowChatBubbles = Switch("ShowChatBubbles", 0);
        template.ShowClanChatNotifications = Switch("ShowClanChatNotifications", 1);
        template.ShowChatFilter = Switch("ShowChatFilter", 2);

        // Starts at 174, where a fourth switch would be, and ends at 300. The reset button begins
        // at 312 in a dialog 360 high, so another switch needs a taller dialog.
        var colour = Theme.Inset(card, "Colour").Top(126, Gaps.Margin, 54 + 3 * (RowHeight + 4));
        template.ColorPickerLabel = Theme.Text(colour, "ColorPickerLabel", "Colour", align: WidgetPivot.Left).Top(22, Gaps.Margin, Gaps.Small);
        var frame = Theme.Picture(colour, "ColorPickerFrame", "Slot").Pin(WidgetPivot.BottomLeft, 84, 84, 10, 10);
        template.ColorPickerSprite = Theme.Picture(frame, "ColorPickerSprite", "White").Inside(5);
        Theme.MakeTappable(template.ColorPickerSprite);
        // The channels are children of the colour inset, so it has to exist before these calls.
        template.Red = Channel("Red", new Color(0.85f, 0.3f, 0.25f), 0);
        template.Green = Channel("Green", new Color(0.35f, 0.75f, 0.3f), 1);
        template.Blue = Channel("Blue", new Color(0.3f, 0.5f, 0.9f), 2);

        template.ResetToDefault = Theme.Button(card, "ResetToDefault", "Reset", icon: "Refresh").Pin(WidgetPivot.Bottom, 240, 36, 0, 12);
        template.ResetButtonLabel = template.ResetToDefault.Label!;
        return dialog.SceneObject;

        // The button sits on the same object as the row's widget, so it can be fetched after
        // placing.
        UIStateButton Switch(string name, int place) => SwitchRow(card, name)
            .Top(RowHeight, Gaps.Margin, 54 + place * (RowHeight + 4)).GetComponent<UIStateButton>()!;

        Slider Channel(string name, Color color, int place)
        {
            var slider = Theme.Slider(colour, name);
            slider.ForegroundWidget!.Color = color;
            // Counted from below, so place 0 is the highest: the offsets are 68, 39 and 10. The
            // topmost ends at 94, level with the colour frame. That frame also ends 94 from the
            // left, so starting at 106 keeps a gap of 12.
            slider.Bottom(26, Gaps.Margin, 10 + (2 - place) * 29).FromLeft(106);
            return slider;
        }
    }

    [Template("View/Chat/FilterLanguageDialog")]
    public static SceneObject FilterLanguageDialog()
    {
        // Five cells of 96 and 46 more make 526. The inset takes 12 on each side, which leaves 22
        // beside the cells.
        var dialog = DialogFrame.Typed("FilterLanguageDialog", CellsInARow * CellWidth + 46, 420, out FilterLanguageTemplate template);
        var card = dialog.Card;
        (template.Widget, template.Label, template.CloseButton) = (dialog.Root, dialog.Title, dialog.AddCloseButton());
        var inset = Theme.Inset(card).Inside(12, bottom: 56, top: 54);
        var scroll = Theme.Scroll(inset);
        // Looked up by name beneath the inset, so it must follow Theme.Scroll, and the name must
        // match.
        template.Scroll = inset.SceneObject.Find("ScrollViewArea")!.GetComponent<DragScroll>()!;
        // The template and the local variable hold the same grid, so the settings below reach
        // both. Children are sorted alphabetically, not by when they were added.
        var grid = template.ItemsGrid = scroll.MiddleContent().AddComponent<Grid>().Cells(CellWidth, CellHeight);
        (grid.MaxPerLine, grid.Order, grid.Pivot) = (CellsInARow, ChildOrder.Alphabetic, WidgetPivot.Top);
        template.AllLanguagesButton = Theme.Button(card, "AllLanguagesButton", "All", icon: "Globe");
        template.AllLanguagesButton.SelectedColor = ThemeColors.Positive;
        template.AllLanguagesButton.Pin(WidgetPivot.Bottom, 240, 36, 0, 12);
        template.AllButtonLabel = template.AllLanguagesButton.Label!;
        return dialog.SceneObject;
    }

    [Template("View/Chat/FilterLanguageItem")]
    public static SceneObject FilterLanguageItem()
    {
        // Five less than the cell in both directions, 91 by 35, which makes the gaps between
        // neighbours in the grid.
        var root = Theme.RootPicture("FilterLanguageItem", "Button", ThemeColors.Disabled, TemplateUnits.Fine).Sized(CellWidth - 5, CellHeight - 5);
        Theme.MakeTappable(root);
        // Lets a drag that begins on an item move the list, since the item's own collider takes
        // the touch.
        root.SceneObject.AddComponent<DragScroll>();
        var template = root.SceneObject.AddComponent<FilterLanguageItemTemplate>();
        (template.Widget, template.StretchType) = (root, StretchType.Simple);
        template.Flag = Theme.Picture(root, "Flag", "UniversalFlag", type: PictureType.Simple).Pin(WidgetPivot.Left, 32, 24, 8, 1);
        // The flag ends at 40, 8 from the left and 32 wide, so the text starts just after it.
        template.CountryCode = Theme.Text(root, "CountryCode", "en").Fill(left: 42, right: Gaps.Small, bottom: 5, top: 3);
        template.FilterButton = root.SceneObject.AddComponent<UIButtonAdv>();
        template.FilterButton.SelectedColor = ThemeColors.Positive;
        return root.SceneObject;
    }

    /// <summary>A row with a caption and a sign for on and off.</summary>
    private static Widget SwitchRow(Component parent, string name)
    {
        var row = Theme.Button<UIStateButton>(parent, name, name, ThemeColors.Row);
        var ground = row.Widget();
        // The box takes 34 at the right, 26 and its distance of 8. Keeping 46 free leaves a gap of
        // 12, as at the left.
        var caption = row.Label!.Fill(left: 12, right: 46, bottom: Gaps.Tight, top: 3);
        caption.Pivot = WidgetPivot.Left;
        caption.Alignment = TextAlignment.Left;
        var box = Theme.Inset(ground, "Box").Pin(WidgetPivot.Right, 26, 26, 8, 1);
        // Both signs lie on the same spot in the box, one for each state of the button. Pin
        // replaces the size that Theme.Icon gave them.
        row.Icon = Theme.Icon(box, "Icon", "Close", ThemeColors.FaintText with { A = 0.4f }).Pin(WidgetPivot.Center, 16, 16);
        row.IconActive = Theme.Icon(box, "IconActive", "Check", ThemeColors.Positive.Lighter(1.4f)).Pin(WidgetPivot.Center, 18, 18);
        return ground;
    }
}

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
        var dialog = DialogCard<ChatSettingsTemplate>.Make("ChatSettingsDialog", 440, 360);
        var (template, card) = (dialog.Template, dialog.Card);
        int S(float units) => Theme.Scaled(card, units);
        (template.MainLabel, template.CloseButton) = (dialog.Title, dialog.CloseButton);
        template.ShowChatBubbles = Switch("ShowChatBubbles", 0);
        template.ShowClanChatNotifications = Switch("ShowClanChatNotifications", 1);
        template.ShowChatFilter = Switch("ShowChatFilter", 2);

        var colour = Theme.Inset(card, "Colour").Top(S(126), S(12), S(54 + 3 * (RowHeight + 4)));
        template.ColorPickerLabel = Theme.Text(colour, "ColorPickerLabel", "Colour", align: WidgetPivot.Left).Top(S(22), S(10), S(6));
        var frame = Theme.Picture(colour, "ColorPickerFrame", "Slot").Pin(WidgetPivot.BottomLeft, S(84), S(84), S(10), S(10));
        template.ColorPickerSprite = Theme.Picture(frame, "ColorPickerSprite", "White").Fill(S(5), S(5), S(5), S(5));
        Theme.MakeTappable(template.ColorPickerSprite);
        template.Red = Channel("Red", new Color(0.85f, 0.3f, 0.25f), 0);
        template.Green = Channel("Green", new Color(0.35f, 0.75f, 0.3f), 1);
        template.Blue = Channel("Blue", new Color(0.3f, 0.5f, 0.9f), 2);

        template.ResetToDefault = Theme.Button<UIButtonAdv>(card, "ResetToDefault", "Reset", icon: "Refresh");
        template.ResetToDefault.GetComponent<Widget>()!.Pin(WidgetPivot.Bottom, S(240), S(36), 0, S(12));
        template.ResetButtonLabel = template.ResetToDefault.Label!;
        return dialog.Root.SceneObject;

        UIStateButton Switch(string name, int place) =>
            SwitchRow(card, name).Top(S(RowHeight), S(12), S(54 + place * (RowHeight + 4))).GetComponent<UIStateButton>()!;

        Slider Channel(string name, Color color, int place)
        {
            var slider = Theme.Slider(colour, name);
            slider.ForegroundWidget!.Color = color;
            slider.GetComponent<Widget>()!.Bottom(S(26), S(10), S(10 + (2 - place) * 29)).LeftAnchor.Absolute = S(106);
            return slider;
        }
    }

    [Template("View/Chat/FilterLanguageDialog")]
    public static SceneObject FilterLanguageDialog()
    {
        var dialog = DialogCard<FilterLanguageTemplate>.Make("FilterLanguageDialog", CellsInARow * CellWidth + 46, 420);
        var (template, card) = (dialog.Template, dialog.Card);
        int S(float units) => Theme.Scaled(card, units);
        (template.Widget, template.Label, template.CloseButton) = (dialog.Root, dialog.Title, dialog.CloseButton);
        var inset = Theme.Inset(card).Fill(S(12), S(12), S(56), S(54));
        var scroll = Theme.Scroll(inset);
        template.Scroll = inset.SceneObject.Find("ScrollViewArea")!.GetComponent<DragScroll>()!;
        var grid = template.ItemsGrid = scroll.MiddleContent().AddComponent<Grid>();
        (grid.CellWidth, grid.CellHeight, grid.MaxPerLine, grid.Order, grid.Pivot) = (S(CellWidth), S(CellHeight), CellsInARow,
            ChildOrder.Alphabetic, WidgetPivot.Top);
        template.AllLanguagesButton = Theme.Button<UIButtonAdv>(card, "AllLanguagesButton", "All", icon: "Globe");
        template.AllLanguagesButton.SelectedColor = ThemeColors.Positive;
        template.AllLanguagesButton.GetComponent<Widget>()!.Pin(WidgetPivot.Bottom, S(240), S(36), 0, S(12));
        template.AllButtonLabel = template.AllLanguagesButton.Label!;
        return dialog.Root.SceneObject;
    }

    [Template("View/Chat/FilterLanguageItem")]
    public static SceneObject FilterLanguageItem()
    {
        var root = Theme.RootPicture("FilterLanguageItem", "Button", ThemeColors.Disabled, TemplateUnits.Fine);
        int S(float units) => Theme.Scaled(root, units);
        root.SetDimensions(S(CellWidth - 5), S(CellHeight - 5));
        Theme.MakeTappable(root);
        root.SceneObject.AddComponent<DragScroll>();
        var template = root.SceneObject.AddComponent<FilterLanguageItemTemplate>();
        (template.Widget, template.StretchType) = (root, StretchType.Simple);
        template.Flag = Theme.Picture(root, "Flag", "UniversalFlag", type: PictureType.Simple).Pin(WidgetPivot.Left, S(32), S(24), S(8), S(1));
        template.CountryCode = Theme.Text(root, "CountryCode", "en").Fill(S(42), S(6), S(5), S(3));
        template.FilterButton = root.SceneObject.AddComponent<UIButtonAdv>();
        template.FilterButton.SelectedColor = ThemeColors.Positive;
        return root.SceneObject;
    }

    /// <summary>A row with a caption and a sign for on and off.</summary>
    private static Widget SwitchRow(Component parent, string name)
    {
        int S(float units) => Theme.Scaled(parent, units);
        var row = Theme.Button<UIStateButton>(parent, name, name, ThemeColors.Row);
        var ground = row.GetComponent<Widget>()!;
        var caption = row.Label!.Fill(S(12), S(46), S(4), S(3));
        caption.Pivot = WidgetPivot.Left;
        caption.Alignment = TextAlignment.Left;
        var box = Theme.Inset(ground, "Box").Pin(WidgetPivot.Right, S(26), S(26), S(8), S(1));
        row.Icon = Theme.Icon(box, "Icon", "Close", ThemeColors.FaintText with { A = 0.4f }).Pin(WidgetPivot.Center, S(16), S(16));
        row.IconActive = Theme.Icon(box, "IconActive", "Check", ThemeColors.Positive.Lighter(1.4f)).Pin(WidgetPivot.Center, S(18), S(18));
        return ground;
    }
}

using GameEngine.Resources;
using GameEngine.Scene;
using GameEngine.Ui.Controls;
using GameEngine.Ui.Widgets;
using Voxmoor.Module.Map.Craft.View;
using Voxmoor.Module.Map.Inventory.View;
using Voxmoor.Tools.UiExtensions;

namespace Voxmoor.Templates.View.Game.Windows;

/// <summary>Recipes by category on the left, on the right what the chosen one takes and gives.</summary>
internal static class CraftWindow
{
    private const float ListWidth = 286;
    private const float RowHeight = 42;
    private const int IngredientRows = 9;

    /// <summary>In the order of their numbers.</summary>
    private static readonly string[] CategoryIcons = ["Block", "Pickaxe", "Bag", "Shield", "Food"];

    [Template("View/Game/Windows/CraftWindow")]
    public static SceneObject Window()
    {
        var window = WindowLayout.Make("CraftWindow");
        var content = window.Content;
        int S(float units) => Theme.Scaled(content, units);
        var template = window.Root.SceneObject.AddComponent<CraftWindowTemplate>();
        template.Template = window.Layout;
        Recipes(content, template);

        var side = Theme.Area(content, "Recipe").Fill(S(ListWidth + 18), S(10), S(10), S(10));
        var result = Theme.Inset(side, "Result").Top(S(84));
        var slot = Theme.Picture(result, "Slot", "Slot", ThemeColors.Row).Pin(WidgetPivot.Left, S(68), S(68), S(8), 0);
        var picture = Theme.Area(slot, "ResultItem").At(0, 0, S(60), S(60));
        template.ResultItem = Slots.Picture(picture, S(56));
        template.AmountResult = Theme.Text(slot, "AmountResult", "1", 15, align: WidgetPivot.BottomRight).Depth(slot.Depth + 8).Fill(S(3), S(5), S(4), S(3));
        template.AmountResult.Effect = LabelEffect.Outline;
        template.ResultTitle = Theme.Text(result, "ResultTitle", "", 16, ThemeColors.TitleText, WidgetPivot.Left).Top(S(22), 0, S(6));
        (template.ResultTitle.LeftAnchor.Absolute, template.ResultTitle.RightAnchor.Absolute, template.ResultTitle.MaxLineCount) = (S(84), -S(6), 1);
        template.ResultDescription = Theme.Text(result, "ResultDescription", "", 12, ThemeColors.FaintText, WidgetPivot.TopLeft).Fill(S(84), S(6), S(5), S(29));
        Ingredients(side, template);

        (template.CraftButton, template.CraftDisabled) = Make("Craft", 0);
        (template.CraftAllButton, template.CraftAllDisabled) = Make("CraftAll", 0.5f);
        return window.Root.SceneObject;

        (UIButtonAdv, Label) Make(string name, float from)
        {
            var place = Theme.Inset(side, name).Bottom(S(42)).Between(from, from + 0.5f, S(3));
            var label = Theme.Text(place, $"{name}Disabled", name, 16, ThemeColors.Disabled).Fill(S(6), S(6), S(4), S(4));
            label.MaxLineCount = 1;
            var button = Panels.Button(place, $"{name}Button", ThemeColors.Positive);
            button.Widget().RaisedTo(place.Depth + 3).Fill();
            return (button, label);
        }
    }

    private static void Recipes(Widget content, CraftWindowTemplate template)
    {
        int S(float units) => Theme.Scaled(content, units);
        var list = Theme.Area(content, "Recipes").Left(S(ListWidth), S(10), S(10));
        var tabs = Theme.Area(list, "Categories").Top(S(44));
        template.CategoriesGrid = Theme.Grid(tabs, "Grid", S(57), S(44), 5);
        template.CategoriesGrid.Transform.LocalPosition = new Vector3(-S(2 * 57), 0, 0);
        template.Categories = [.. CategoryIcons.Select((icon, number) =>
        {
            var button = HudParts.Button<UIButtonAdv>(template.CategoriesGrid, $"{number}", icon, 54, Color.White).GetComponent<UIButtonAdv>()!;
            button.Widget().SetDimensions(S(54), S(40));
            BlockWindows.ResizeIcon(button, S(27));
            (button.Selectable, button.SelectedColor) = (true, Color.White);
            return button;
        })];

        var area = Theme.Area(list, "CraftRecipes", tappable: true).Fill(0, 0, 0, S(48));
        var scroll = Theme.Scroll(Theme.Inset(area, "Ground").Fill());
        var palette = template.CraftRecipes = area.SceneObject.AddComponent<PaletteTemplate>();
        (palette.Container, palette.ScrollView, palette.MaxCellsPerLine, palette.RecalculatePanelWidth) = (area, scroll, 1, false);
        palette.Grid = Theme.Grid(scroll.SceneObject.Find("Container")!.Transform, "Grid", S(ListWidth - 22), S(RowHeight), 1);
        palette.Grid.Pivot = WidgetPivot.Top;
    }

    private static void Ingredients(Widget side, CraftWindowTemplate template)
    {
        int S(float units) => Theme.Scaled(side, units);
        template.AvailableIngredients = new Label[IngredientRows];
        template.Ingredients = new Label[IngredientRows];
        template.NeededIngredients = new Label[IngredientRows];
        template.IngredientsBackground = new Sprite[IngredientRows];
        var heads = Theme.Area(side, "Titles").Top(S(18), 0, S(90));
        (template.AvailableIngredientsTitle, template.IngredientsTitle, template.NeededIngredientsTitle) = Columns(heads, 12, ThemeColors.FaintText);
        for (var i = 0; i < IngredientRows; i++)
        {
            var row = template.IngredientsBackground[i] = Theme.Picture(side, $"Ingredient{i}", "White").Top(S(22), 0, S(110 + i * 24));
            (template.AvailableIngredients[i], template.Ingredients[i], template.NeededIngredients[i]) = Columns(row, 14, Color.White);
        }

        (Label, Label, Label) Columns(Widget row, float size, Color color) =>
            (Column(row, "Available", 0, 0.26f, size, color), Column(row, "Name", 0.26f, 0.76f, size, color), Column(row, "Needed", 0.76f, 1, size, color));

        Label Column(Widget row, string name, float from, float to, float size, Color color)
        {
            var label = Theme.Text(row, name, "", size, color).Fill(S(2), S(2), S(1), S(1)).Between(from, to, S(2));
            label.MaxLineCount = 1;
            return label;
        }
    }

    [Template("View/Game/Widget/CraftListItem")]
    public static SceneObject CraftListItem()
    {
        var root = Theme.RootPicture("CraftListItem", "Row", Color.White, TemplateUnits.Fine);
        int S(float units) => Theme.Scaled(root, units);
        root.SetDimensions(S(ListWidth - 24), S(RowHeight - 3));
        Theme.MakeTappable(root);
        root.SceneObject.AddComponent<DragScroll>();
        var template = root.SceneObject.AddComponent<CraftListItemTemplate>();
        (template.Widget, template.StretchType) = (root, Voxmoor.View.Ui.StretchType.Simple);
        template.Button = root.SceneObject.AddComponent<UIButtonAdv>();
        template.Button.Selectable = true;
        template.Frame = Theme.Picture(root, "Frame", "SlotFrame", ThemeColors.Accent).Depth(root.Depth + 9).Fill();
        // What a row shows moves to the right with its frame.
        var item = Theme.Area(root, "ItemIcon");
        item.SetDimensions(S(34), S(34));
        item.LeftAnchor.Set(template.Frame.Transform, 0, S(4));
        item.RightAnchor.Set(template.Frame.Transform, 0, S(38));
        item.BottomAnchor.Set(root.Transform, 0.5f, -S(17));
        item.TopAnchor.Set(root.Transform, 0.5f, S(17));
        template.ItemIcon = Slots.Picture(item, S(32));
        template.Name = Theme.Text(root, "Name", "", 14, align: WidgetPivot.Left).Fill(0, S(26), S(3), S(3));
        template.Name.LeftAnchor.Set(template.Frame.Transform, 0, S(44));
        template.Name.MaxLineCount = 2;
        template.Arrow = Theme.Icon(root, "Arrow", "Down").Pin(WidgetPivot.Right, S(15), S(15), S(6), 0);
        return root.SceneObject;
    }
}

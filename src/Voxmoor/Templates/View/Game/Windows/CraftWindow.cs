/*
 * Builds the crafting window and, as a template of its own, one row of its recipe list. Window
 * places the list through Recipes, then the result, the table from Ingredients and two craft
 * buttons beside it; they write their widgets into one CraftWindowTemplate. The rows aren't
 * created here: CraftListItem only takes its size from the same constants as the list's grid,
 * which is what makes them fit.
 */
using GameEngine.Resources;
using GameEngine.Scene;
using GameEngine.Ui.Controls;
using GameEngine.Ui.Widgets;
using Voxmoor.Module.Map.Craft.View;
using Voxmoor.Module.Map.Inventory.View;
using Voxmoor.Templates.View.Shared;
using Voxmoor.Tools.UiExtensions;

namespace Voxmoor.Templates.View.Game.Windows;

/// <summary>Recipes by category on the left, on the right what the chosen one takes and gives.</summary>
internal static class CraftWindow
{
    /// <summary>
    /// The window's right side, the grid's cells and the rows are derived from it: 286 gives cells
    /// of 264 and rows of 262.
    /// </summary>
    private const float ListWidth = 286;
    /// <summary>
    /// Distance from one recipe to the next. The row itself is 3 lower, which leaves the gap
    /// between them.
    /// </summary>
    private const float RowHeight = 42;
    /// <summary>
    /// Length of the four ingredient arrays. The rows are made once, so this is also how many
    /// ingredients the table can show.
    /// </summary>
    private const int IngredientRows = 9;

    /// <summary>In the order of their numbers.</summary>
    private static readonly string[] CategoryIcons = ["Block", "Pickaxe", "Lamp", "Shield", "Food"];

    /// <summary>
    /// The list is built first and the right side then starts beyond ListWidth, so the two halves
    /// don't overlap.
    /// </summary>
    [Template("View/Game/Windows/CraftWindow")]
    public static SceneObject Window()
    {
        var window = WindowFrame.Typed("CraftWindow", out CraftWindowTemplate template);
        var content = window.Content;
        Recipes(content, template);

        var side = Theme.Area(content, "Recipe").Inside(Gaps.Margin, left: ListWidth + 18);
        var result = Theme.Inset(side, "Result").Top(84);
        // The slot takes 8 to 76 from the left. Title and description start at 84, the same 8
        // further on.
        var slot = Theme.Picture(result, "Slot", "Slot", ThemeColors.Row).Pin(WidgetPivot.Left, 68, 68, 8);
        var picture = Theme.Area(slot, "ResultItem").Sized(60, 60);
        template.ResultItem = Slots.Picture(picture, 56);
        // The number overlaps the item's picture in the corner, so it is raised above the slot and
        // outlined to stay readable.
        template.AmountResult = Theme.Text(slot, "AmountResult", "1", 15, align: WidgetPivot.BottomRight).Depth(slot.Depth + 8).Inside(3, right: 5, bottom: 4);
        template.AmountResult.Effect = LabelEffect.Outline;
        template.ResultTitle = Theme.Text(result, "ResultTitle", "", 16, ThemeColors.TitleText, WidgetPivot.Left)
            .Top(22, from: Gaps.Small).FromLeft(84).FromRight(6);
        // A second line would run into the description, which starts at 29.
        template.ResultTitle.MaxLineCount = 1;
        template.ResultDescription = Theme.Text(result, "ResultDescription", "", 12, ThemeColors.FaintText, WidgetPivot.TopLeft)
            .Fill(left: 84, right: Gaps.Small, bottom: 5, top: 29);
        Ingredients(side, template);

        (template.CraftButton, template.CraftDisabled) = Make("Craft", 0);
        (template.CraftAllButton, template.CraftAllDisabled) = Make("CraftAll", 0.5f);
        return window.SceneObject;

        (UIButtonAdv, Label) Make(string name, float from)
        {
            // Each button gets half the width, from 0 or from 0.5. The greyed label and the button
            // share the place, with the button above, so the label is seen once the button is
            // hidden.
            var place = Theme.Inset(side, name).Bottom(42).Between(from, from + 0.5f, Gaps.Small);
            var label = Theme.Text(place, $"{name}Disabled", name, 16, ThemeColors.Disabled).Inside(Gaps.Small, bottom: 4, top: 4);
            label.MaxLineCount = 1;
            var button = Theme.Button(place, $"{name}Button", $"{name}Button", ThemeColors.Positive).RaisedTo(place.Depth + 3).Fill();
            return (button, label);
        }
    }

    /// <summary>
    /// Fills the left side: the category tabs in the top 44, and from 48 down a scrolling list with
    /// one recipe per line.
    /// </summary>
    private static void Recipes(Widget content, CraftWindowTemplate template)
    {
        var list = Theme.Area(content, "Recipes").Left(ListWidth, Gaps.Margin, Gaps.Margin);
        var tabs = Theme.Area(list, "Categories").Top(44);
        template.CategoriesGrid = Theme.Grid(tabs, "Grid", 57, 44, 5);
        // Shifts the row by two cells so that it is centred: five cells of 57 have their middles
        // at -114, -57, 0, 57 and 114. Another category changes this shift and the 5 above.
        template.CategoriesGrid.MovedTo(-(2 * 57), 0);
        // A tab's object name is its index in CategoryIcons, so reordering the icons changes which
        // number each one has.
        template.Categories = [.. CategoryIcons.Select((icon, number) => SlotPanels.Tab(template.CategoriesGrid, $"{number}", icon).Sized(54, 44))];

        var area = Theme.Area(list, "CraftRecipes", tappable: true).Fill(top: 48);
        var scroll = Theme.Scroll(Theme.Inset(area, "Ground").Fill());
        scroll.MiddleContent();
        // The palette is put together by hand here: one cell per line, and a width that isn't
        // recalculated, since the cells already have a fixed one.
        var palette = template.CraftRecipes = area.SceneObject.AddComponent<PaletteTemplate>();
        (palette.Container, palette.ScrollView, palette.MaxCellsPerLine, palette.RecalculatePanelWidth) = (area, scroll, 1, false);
        // Relies on the scroll having a child called "Container"; without it this line fails while
        // the window is being built.
        palette.Grid = Theme.Grid(scroll.SceneObject.Find("Container")!.Transform, "Grid", ListWidth - 22, RowHeight, 1);
        (palette.Grid.Pivot, palette.Grid.KeepWithinPanel) = (WidgetPivot.Top, true);
    }

    /// <summary>
    /// Makes the table of what there is, the name and what is needed. The four arrays run in
    /// parallel: index i is the same row in each.
    /// </summary>
    private static void Ingredients(Widget side, CraftWindowTemplate template)
    {
        template.AvailableIngredients = new Label[IngredientRows];
        template.Ingredients = new Label[IngredientRows];
        template.NeededIngredients = new Label[IngredientRows];
        template.IngredientsBackground = new Sprite[IngredientRows];
        var heads = Theme.Area(side, "Titles").Top(18, from: 90);
        (template.AvailableIngredientsTitle, template.IngredientsTitle, template.NeededIngredientsTitle) = Columns(heads, 12, ThemeColors.FaintText);
        for (var i = 0; i < IngredientRows; i++)
        {
            // Rows are 22 high and 24 apart: the first takes 110 to 132, the last 302 to 324. The
            // heads end at 108, just above them.
            var row = template.IngredientsBackground[i] = Theme.Picture(side, $"Ingredient{i}", "White").Top(22, from: 110 + i * 24);
            (template.AvailableIngredients[i], template.Ingredients[i], template.NeededIngredients[i]) = Columns(row, 14, Color.White);
        }

        (Label, Label, Label) Columns(Widget row, float size, Color color) =>
            (Column(row, "Available", 0, 0.26f, size, color), Column(row, "Name", 0.26f, 0.76f, size, color), Column(row, "Needed", 0.76f, 1, size, color));

        // Edges are shares of the row's width. Heads and rows have the same parent and use the
        // same shares, so their columns line up.
        Label Column(Widget row, string name, float from, float to, float size, Color color)
        {
            var label = Theme.Text(row, name, "", size, color).Inside(2, bottom: 1, top: 1).Between(from, to, Gaps.Tight);
            label.MaxLineCount = 1;
            return label;
        }
    }

    /// <summary>
    /// One row of the recipe list, 262 by 39 in a cell of 264 by 42.
    /// </summary>
    [Template("View/Game/Widget/CraftListItem")]
    public static SceneObject CraftListItem()
    {
        var root = Theme.RootPicture("CraftListItem", "Row", Color.White, TemplateUnits.Fine).Sized(ListWidth - 24, RowHeight - 3);
        Theme.MakeTappable(root);
        // The rows cover the list, so a drag that begins on one has to be passed on for the list
        // to scroll.
        root.SceneObject.AddComponent<DragScroll>();
        var template = root.SceneObject.AddComponent<CraftListItemTemplate>();
        (template.Widget, template.StretchType) = (root, Voxmoor.View.Ui.StretchType.Simple);
        template.Button = root.SceneObject.AddComponent<UIButtonAdv>();
        template.Button.Selectable = true;
        template.Frame = Theme.Picture(root, "Frame", "SlotFrame", ThemeColors.Accent).Depth(root.Depth + 9).Fill();
        // What a row shows moves to the right with its frame.
        var item = Theme.Area(root, "ItemIcon")
            .Sized(34, 34).LeftAt(template.Frame, 0, 4).RightAt(template.Frame, 0, 38).BottomAt(root, 0.5f, -17).TopAt(root, 0.5f, 17);
        // The area runs from 4 to 38 beyond the frame's left edge, and the name starts at 44, so
        // icon and name keep their distance when the frame moves.
        template.ItemIcon = Slots.Picture(item, 32);
        // The 26 on the right keeps the name clear of the arrow, which takes 6 to 21 from that
        // edge.
        template.Name = Theme.Text(root, "Name", "", 14, align: WidgetPivot.Left).Fill(right: 26, bottom: 3, top: 3).LeftAt(template.Frame, 0, 44);
        template.Name.MaxLineCount = 2;
        template.Arrow = Theme.Icon(root, "Arrow", "Down").Pin(WidgetPivot.Right, 15, 15, 6);
        return root.SceneObject;
    }
}

/*
 * Holds the widgets of the crafting window and sets the captions that are the same for each
 * recipe. CraftView fills in the rest from the model. The widget properties start as null and are
 * set from outside, so that has to happen before the captions or the view use them.
 */
using GameEngine.Ui.Layout;
using GameEngine.Ui.Widgets;
using Voxmoor.Module.Map.Inventory.View;
using Voxmoor.Tools.UiExtensions;
using Voxmoor.View;

namespace Voxmoor.Module.Map.Craft.View;

public sealed class CraftWindowTemplate : BaseViewTemplate
{
    private static readonly Color32 SelectedColor = new(255, 255, 255);
    private static readonly Color32 UnselectedColor = new(96, 107, 115);

    public PaletteTemplate CraftRecipes { get; set; } = null!;

    /// <summary>Each is named after the number of its category.</summary>
    public UIButtonAdv[] Categories { get; set; } = null!;
    /// <summary>
    /// CraftView lays it out again each time the window becomes visible, because buttons of empty
    /// categories are switched off.
    /// </summary>
    public Grid CategoriesGrid { get; set; } = null!;

    public Label ResultTitle { get; set; } = null!;
    public Label ResultDescription { get; set; } = null!;
    public ItemIconTemplate ResultItem { get; set; } = null!;
    public Label AvailableIngredientsTitle { get; set; } = null!;
    public Label IngredientsTitle { get; set; } = null!;
    public Label NeededIngredientsTitle { get; set; } = null!;

    // One entry for each line of ingredients.
    public Label[] AvailableIngredients { get; set; } = null!;
    /// <summary>
    /// CraftView checks a recipe only against the length of this array and then uses the same index
    /// in the other three, so they must be at least as long.
    /// </summary>
    public Label[] Ingredients { get; set; } = null!;
    public Label[] NeededIngredients { get; set; } = null!;
    public Sprite[] IngredientsBackground { get; set; } = null!;

    public Label AmountResult { get; set; } = null!;
    public UIButtonAdv CraftButton { get; set; } = null!;
    public UIButtonAdv CraftAllButton { get; set; } = null!;

    /// <summary>Lies under the button, and is seen while there is none.</summary>
    public Label CraftDisabled { get; set; } = null!;
    public Label CraftAllDisabled { get; set; } = null!;

    public static void SetCategorySelectedState(UIButtonAdv button, bool selected)
    {
        (button.SelectedColor, button.UnselectedColor) = (SelectedColor, UnselectedColor);
        // The colours are written before the state is set, so the button already has them when it
        // changes over.
        button.SetColorsSelectedState(selected);
    }

    protected override void UpdateLocalization()
    {
        base.UpdateLocalization();
        // The label under a button carries the same text as the button, so the wording stays when
        // one takes the other's place.
        Template.Title.Text = CraftDisabled.Text = CraftButton.Text = LangResources.Survival.Craft;
        AvailableIngredientsTitle.Text = LangResources.Survival.AvailableIngredients;
        IngredientsTitle.Text = LangResources.Common.ItemType;
        NeededIngredientsTitle.Text = LangResources.Common.Cost;
        CraftAllDisabled.Text = CraftAllButton.Text = LangResources.Survival.CraftAll;
    }
}

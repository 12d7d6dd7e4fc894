/*
 * Shows the model's categories, rows, chosen recipe and craft buttons, and sends clicks to the
 * controller. It keeps no crafting state of its own: each refresh reads the model again, set off
 * by one of the model's two signals or by the window becoming visible. UpdateView redraws all
 * sections, and its soft flag only decides whether the list redraws the rows it has or goes
 * through the widget's full update.
 */
using System.Globalization;
using Testables.Interface;
using Voxmoor.Module.Map.Craft.Controller;
using Voxmoor.Module.Map.Craft.Model;
using Voxmoor.Service.Localization;
using Voxmoor.Tools.UiExtensions;
using Voxmoor.View;

namespace Voxmoor.Module.Map.Craft.View;

/// <summary>Recipes on the left, what the chosen one needs on the right.</summary>
public sealed class CraftView : View<CraftWindowTemplate>
{
    private static readonly Color NotEnoughColor = Color.FromBytes(247, 99, 105);
    private static readonly Color IngredientColor = Color.FromBytes(51, 59, 65);
    private static readonly Color NoIngredientColor = Color.FromBytes(77, 86, 93);

    private readonly ICraft _model;
    private readonly RecipesWidget _recipesWidget;

    public CraftView(CraftWindowTemplate template, ICraft model, CraftController controller, ILocalizationService localizationService,
        IGenericFactory<CraftListItemView> itemFactory) : base(template, localizationService)
    {
        _model = model;
        foreach (var button in template.Categories)
        {
            button.Clicked += () =>
            {
                // The object's name is the category's number, so a button named 2 selects the
                // category with the value 2. The whole name has to be a number here, as Parse
                // throws otherwise.
                controller.OnCategoryButtonClicked((CraftCategory)int.Parse(button.SceneObject.Name, CultureInfo.InvariantCulture));
                // Asked for after the controller has switched the category, so that the reset
                // applies to the new list.
                template.CraftRecipes.ScrollView.ResetUpdateDelayed(1, true);
            };
        }

        template.CraftButton.Clicked += controller.OnCraftButtonClicked;
        template.CraftAllButton.Clicked += controller.OnCraftAllButtonClicked;
        template.Template.BackButton.Clicked += OnEscapePressed;
        // The widget gets a function and not the list, so it can ask the model for the current
        // rows at each update.
        _recipesWidget = new RecipesWidget(template.CraftRecipes.Grid, itemFactory, () => model.RecipesListItems, Invalidate);
    }

    protected override void InitSignals()
    {
        base.InitSignals();
        Subscribe<CraftViewUpdatedSignal>(signal => UpdateView(signal.SoftUpdate), true);
        Subscribe<CraftButtonsUpdatedSignal>(_ => UpdateCraftButtons(), true);
    }

    protected override void OnVisible()
    {
        base.OnVisible();
        UpdateView(false);
        // Comes after UpdateView, which switches category buttons on or off, so the grid is laid
        // out for those that are on now.
        Template.CategoriesGrid.Reposition();
    }

    private void UpdateView(bool soft)
    {
        UpdateCategories();
        var recipe = _model.SelectedRecipe;
        Template.ResultTitle.Text = recipe.CraftingResult.ItemName;
        Template.ResultDescription.Text = recipe.Description;
        Template.ResultItem.Initialize(recipe.CraftingResult);
        UpdateIngredients(recipe);
        UpdateCraftButtons();
        if (soft)
            _recipesWidget.SoftUpdate();
        else
            _recipesWidget.Update();
    }

    private void UpdateCategories()
    {
        foreach (var button in Template.Categories)
        {
            // Only the first character counts, so the name must not be empty and the category must
            // be a single digit. A name starting with 3 gives category 3; one starting with a
            // letter fails to parse, and its button is switched off without asking the model.
            var isCategory = int.TryParse(button.SceneObject.Name.AsSpan(0, 1), out var category);
            button.Enabled = isCategory && !_model.IsCategoryEmpty((CraftCategory)category);
            CraftWindowTemplate.SetCategorySelectedState(button, (CraftCategory)category == _model.SelectedCategory);
        }
    }

    private void UpdateIngredients(SelectedRecipe recipe)
    {
        // All lines are cleared first, since a recipe with fewer ingredients than the last one
        // would otherwise leave old entries below its own.
        foreach (var background in Template.IngredientsBackground)
            background.Color = NoIngredientColor;
        foreach (var label in Template.AvailableIngredients.Concat(Template.Ingredients).Concat(Template.NeededIngredients))
            label.Text = "";
        // The window has a fixed number of lines. A recipe with more ingredients is logged and not
        // listed, because the loop below would run past the end of the labels.
        if (recipe.Ingredients.Length > Template.Ingredients.Length)
        {
            Log.Error($"The quantity of recipe ingredients ({recipe.Ingredients.Length}) exceeds the maximum allowed value ({Template.Ingredients.Length})");
            return;
        }

        for (var i = 0; i < recipe.Ingredients.Length; i++)
        {
            var (ingredient, available) = (recipe.Ingredients[i], recipe.AvailableIngredients[i]);
            Template.AvailableIngredients[i].Text = $"{available}";
            // Having exactly enough counts as enough: 3 of 3 is white, 2 of 3 is marked.
            Template.AvailableIngredients[i].Color = available < ingredient.StackSize ? NotEnoughColor : Color.White;
            Template.Ingredients[i].Text = ingredient.ItemName;
            Template.NeededIngredients[i].Text = $"{ingredient.StackSize}";
            Template.IngredientsBackground[i].Color = IngredientColor;
        }

        Template.AmountResult.Text = $"{recipe.CraftingResult.StackSize}";
        Template.AmountResult.Color = recipe.CanBeCrafted ? Color.White : NotEnoughColor;
    }

    /// <summary>
    /// Both buttons follow one flag, so they go off together while a request is under way or when
    /// the chosen recipe can't be made.
    /// </summary>
    private void UpdateCraftButtons() => Template.CraftButton.Enabled = Template.CraftAllButton.Enabled = _model.CraftEnabled;
}

using GameEngine.Ui.Layout;
using GameEngine.Ui.Widgets;
using Testables.Interface;
using Voxmoor.Model.Core;
using Voxmoor.Model.Core.Sales;
using Voxmoor.Model.Options;
using Voxmoor.Module.Sales.Controller;
using Voxmoor.Tools.UiExtensions;
using Voxmoor.View;
using Voxmoor.View.Ui;

namespace Voxmoor.Module.Sales.View;

public sealed class ShopCategoryButtonTemplate : UIListItemTemplate
{
    // Unselected it stays in the layout, but can't be seen.
    private const float Unseen = 1 / 255f;

    public UIButtonAdv Button { get; set; } = null!;
    public Sprite Icon { get; set; } = null!;
    public Sprite SelectedBackground { get; set; } = null!;
    public new UILabelAdvanced Name { get; set; } = null!;
    public ShopItem? ShopItem { get; set; }

    public bool Selected
    {
        get => Math.Abs(SelectedBackground.Alpha - 1) < 1e-6f;
        set => SelectedBackground.Alpha = value ? 1 : Unseen;
    }
}

/// <param name="Index">The place in the catalogue.</param>
/// <param name="RightAnchorAbsolute">How wide the column is.</param>
public sealed record ShopCategoryButtonModel(int Index, ShopItem ShopItem, Func<ShopItem, bool> IsSelected, Func<int> RightAnchorAbsolute);

/// <summary>A category of the shop: its picture, and its name while the column is open.</summary>
public sealed class ShopCategoryButton : UIListItemView<ShopCategoryButtonTemplate, ShopCategoryButtonModel>
{
    public const string CategorySpritePrefix = "Categories/";
    public const string DefaultSpriteName = "Categories/DEFAULT";

    private const string FestCategory = "EVENTSYSTEM";

    private readonly IAccount _account;
    private readonly IFest _fest;

    public ShopCategoryButton(ShopCategoryButtonTemplate template, IShopController controller, IAccount account, IFest fest) : base(template)
    {
        (_account, _fest) = (account, fest);
        template.Button.Clicked += () =>
        {
            if (Model is { } model)
                controller.OnShopItemClicked(model.ShopItem, null);
        };
    }

    public override void Show(string name, ShopCategoryButtonModel model)
    {
        base.Show(name, model);
        var category = Template.ShopItem = model.ShopItem;
        // The event's pictures lie among the categories under their own names.
        var picture = category.Name == FestCategory ? _fest.GetSpriteName().Split('/')[^1] : category.Name;
        var background = (Sprite)Template.Button.Background!;
        background.SetSpriteOrDefault(CategorySpritePrefix + picture, DefaultSpriteName);
        Template.Button.NormalSprite = background.SpriteName;
        Template.Icon.SetSpriteOrDefault(CategorySpritePrefix + picture, DefaultSpriteName);

        var isAvailable = category.IsSearchCategory || (_account.Room?.PermitsInventoryShopping ?? false) || !IsOnlyInventoryItemsInCategory(category);
        var x = isAvailable ? 1 : 0.5f;
        var color = new Color(x, x, x);
        Template.Button.DefaultColor = Template.Name.Color = Template.Icon.Color = color;
        Template.Name.Text = LangResources.TryGet(out var text, category.Name, "StoreProducts", false) ? text : category.Name;
        Template.Selected = model.IsSelected(category);
        Template.SelectedBackground.RightAnchor.Absolute = model.RightAnchorAbsolute();
        Template.SelectedBackground.ResetAndUpdateAnchors();
    }

    public override void Hide()
    {
        Template.ShopItem = null;
        base.Hide();
    }

    private bool IsOnlyInventoryItemsInCategory(ShopItem category) => category.Children().All(child =>
        child.IsPack ? IsOnlyInventoryItemsInCategory(child) : child.IsInventory || _account.OwnsMaxAmount(child));
}

/// <summary>The categories, in the catalogue's order.</summary>
public sealed class CategoryButtonsWidget(Grid grid, IGenericFactory<ShopCategoryButton> itemFactory, Func<IEnumerable<ShopCategoryButtonModel>> model)
    : StandardWidget<ShopCategoryButtonModel, ShopCategoryButton>(grid, itemFactory, model,
        static category => category.ShopItem.Id, static category => $"{category.Index:00000000}&{category.ShopItem.Name}")
{
    public event Action? Repositioned;

    protected override void ContainerOnRepositioned() => Repositioned?.Invoke();
}

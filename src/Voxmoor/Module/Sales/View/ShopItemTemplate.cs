using GameEngine.Graphics;
using GameEngine.Scene;
using GameEngine.Ui.Layout;
using GameEngine.Ui.Widgets;
using Testables.Interface;
using Voxmoor.Model.Core.Sales;
using Voxmoor.Module.Sales.Model;
using Voxmoor.Tools.UiExtensions;
using Voxmoor.View.Ui;

namespace Voxmoor.Module.Sales.View;

public sealed class ShopItemTemplate : UIListItemTemplate
{
    /// <summary>Once in every frame.</summary>
    public event Action? Updated;

    public UIButtonAdv ShowContentButton { get; set; } = null!;
    public new UILabelAdvanced Name { get; set; } = null!;
    public Sprite Coin { get; set; } = null!;
    public Sprite Gem { get; set; } = null!;
    public Sprite Coupon { get; set; } = null!;
    public UILabelAdvanced Price { get; set; } = null!;
    public SceneObject PriceContainer { get; set; } = null!;
    public SceneObject Simple { get; set; } = null!;
    public SceneObject Pack { get; set; } = null!;
    public SceneObject Skin { get; set; } = null!;
    public SceneObject BuyContainer { get; set; } = null!;
    public Sprite SimpleIcon { get; set; } = null!;
    public Sprite PackIcon { get; set; } = null!;
    public SceneObject PackItem { get; set; } = null!;
    public UILabelAdvanced PackPrice { get; set; } = null!;
    public Sprite PackCurrency { get; set; } = null!;
    public Sprite Lock { get; set; } = null!;
    public UIButtonAdv BuyPackButton { get; set; } = null!;
    public Sprite ItemFade { get; set; } = null!;
    public Sprite PackItemFade { get; set; } = null!;
    public Sprite BackgroundFill { get; set; } = null!;
    public UIButtonAdv ItemFadeButton { get; set; } = null!;
    public UILabelAdvanced PackDiscountLabel { get; set; } = null!;
    public Camera SkinCamera { get; set; } = null!;
    public TextureWidget SkinTexture { get; set; } = null!;
    public ShopItem? ShopItem { get; set; }

    public bool IsVisible() => ShopItem is not (null or FakeShopItem);

    protected override void UpdateLocalization()
    {
        base.UpdateLocalization();
        BuyPackButton.Text = LangResources.Shop.BuyFullPack.CapitalizeEachFirstLetter() ?? "";
    }

    protected override void OnUpdate() => Updated?.Invoke();
}

public sealed record ShopItemViewModel(int Index, ShopItem ShopItem);

/// <summary>The content of a category or pack as tiles.</summary>
public sealed class ShopItemsWidget(Grid grid, IGenericFactory<ShopItemListView> itemFactory, Func<IEnumerable<ShopItemViewModel>> model)
    : StandardWidget<ShopItemViewModel, ShopItemListView>(grid, itemFactory, model,
        static item => item.ShopItem.Id, static item => $"{item.Index:00000000}&{item.ShopItem.LocalizedName()}");

using GameEngine.Scene;
using GameEngine.Ui.Widgets;
using Voxmoor.Tools.UiExtensions;
using Voxmoor.View;

namespace Voxmoor.Module.Sales.View;

public sealed class BuyShopItemDialogTemplate : BaseDialogTemplate
{
    /// <summary>Once in every frame.</summary>
    public event Action? Updated;

    public new UILabelAdvanced Name { get; set; } = null!;
    public UILabelAdvanced Price { get; set; } = null!;
    public UIButtonAdv CloseButton { get; set; } = null!;
    public UIButtonAdv BuyButton { get; set; } = null!;
    public UIButtonAdv EquipButton { get; set; } = null!;
    public UIButtonAdv AddToFavoritesButton { get; set; } = null!;
    public UIButtonAdv RemoveFromFavoritesButton { get; set; } = null!;
    public SceneObject QuantityWidget { get; set; } = null!;
    public UIButtonAdv AddQuantityButton { get; set; } = null!;
    public UIButtonAdv ReduceQuantityButton { get; set; } = null!;
    public UIInputAdvanced Quantity { get; set; } = null!;
    public UILabelAdvanced Description { get; set; } = null!;
    public Sprite SimpleIcon { get; set; } = null!;
    public Sprite PackIcon { get; set; } = null!;
    public Sprite CoinIcon { get; set; } = null!;
    public Sprite GemIcon { get; set; } = null!;
    public Sprite CouponIcon { get; set; } = null!;
    public SceneObject Item { get; set; } = null!;
    public SceneObject Pack { get; set; } = null!;
    public SceneObject Skin { get; set; } = null!;
    public SceneObject Simple { get; set; } = null!;
    public UIButtonAdv PrevSkin { get; set; } = null!;
    public UIButtonAdv NextSkin { get; set; } = null!;

    protected override void UpdateLocalization()
    {
        base.UpdateLocalization();
        BuyButton.Text = LangResources.Shop.Buy;
        CloseButton.Text = LangResources.Windows.Close;
        EquipButton.Text = LangResources.Shop.Equip;
    }

    protected override void OnUpdate() => Updated?.Invoke();
}

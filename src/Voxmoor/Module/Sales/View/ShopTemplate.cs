using GameEngine.Scene;
using GameEngine.Ui.Controls;
using GameEngine.Ui.Events;
using GameEngine.Ui.Layout;
using GameEngine.Ui.Widgets;
using Voxmoor.Tools.UiExtensions;
using Voxmoor.View;

namespace Voxmoor.Module.Sales.View;

public sealed class ShopTemplate : BaseViewTemplate
{
    public UIButtonAdv MenuButton { get; set; } = null!;
    public Grid CategoryButtons { get; set; } = null!;
    public Grid ShopItemsContainer { get; set; } = null!;

    /// <summary>The column of categories. How far its right side is out tells whether it's open.</summary>
    public Widget CategoryWidget { get; set; } = null!;

    public Widget ExpandedCategoriesRightAnchor { get; set; } = null!;
    public Widget ExpandedCategoriesWithScrollRightAnchor { get; set; } = null!;

    /// <summary>Lies over the offers while the column is open; a tap closes it.</summary>
    public BoxCollider FadeCollider { get; set; } = null!;

    /// <summary>Holds the offers, and makes room for the search field.</summary>
    public Widget ItemsArea { get; set; } = null!;

    public ScrollView ShopItemsScroll { get; set; } = null!;
    public Panel ItemsPanel { get; set; } = null!;
    public UIInputAdvanced SearchInput { get; set; } = null!;
    public UILabelAdvanced EmptySearchLabel { get; set; } = null!;
    public UIButtonAdv ClearSearch { get; set; } = null!;
    public SceneObject SearchContainer { get; set; } = null!;
    public ScrollBar CategoryScroll { get; set; } = null!;
    public UIScrollViewAdv CategoryScrollView { get; set; } = null!;
    public UIButtonAdv ExitButton { get; set; } = null!;
    public Widget ExitButtonBackground { get; set; } = null!;
    public FestWidgetTemplate FestWidget { get; set; } = null!;

    public UIButtonAdv BackButton => Template.BackButton;
    public Label Label => Template.Title;

    protected override void UpdateLocalization()
    {
        base.UpdateLocalization();
        EmptySearchLabel.Text = LangResources.Shop.EmptySearchResult;
        SearchInput.SetDefaultText(LangResources.Shop.EnterItemName);
        ExitButton.Text = LangResources.Shop.Return;
    }
}

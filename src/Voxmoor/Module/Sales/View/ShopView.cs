/*
 * Shows one shop's catalogue and remembers which pack is open. SetShop stores the shop, clears the
 * old state and reaches ShowPackContent through OnShopsUpdated, as does a ShopsUpdatedSignal
 * later. ShowPackContent stores the pack's id before it updates the widgets, because the tile
 * widget takes its models from ItemModels, which reads VisiblePack. Typed text waits in a
 * countdown that OnEngineUpdate runs down, and SubmitSearch then hands it to the controller.
 */
using GameEngine.Timing;
using GameEngine.Ui.Events;
using GameEngine.Ui.Widgets;
using Testables.Interface;
using Voxmoor.Model.Core.Sales;
using Voxmoor.Model.Options;
using Voxmoor.Module.Sales.Controller;
using Voxmoor.Protocol;
using Voxmoor.Service.Localization;
using Voxmoor.Signals.Sales.Model;
using Voxmoor.Tools.UiExtensions;
using Voxmoor.View;
using Voxmoor.View.Ui;
using Zorv.Logger;

namespace Voxmoor.Module.Sales.View;

public interface IShopView : IView
{
    IShop? ShownShop { get; }

    /// <summary>The category or pack whose content is shown.</summary>
    ShopItem? VisiblePack { get; }

    void SetShop(IShop shop);

    void ShowPackContent(ShopItem? pack, ShopItem? scrollTo, bool clearSearch);

    void Reset();
}

/// <summary>A shop's catalogue: categories on the left, their offers as tiles.</summary>
public sealed partial class ShopView : View<ShopTemplate>, IShopView
{
    /// <summary>
    /// Counted anew from each change: text typed at 0 s and again at 0.5 s is submitted at about
    /// 1.3 s.
    /// </summary>
    private const float SubmitOnInputChangeDelay = 0.8f;

    private readonly IShopController _controller;
    private readonly ShopItemsWidget _shopItemsWidget;
    private IShop? _shop;
    /// <summary>
    /// An id, not the item, so VisiblePack looks the pack up in the current shop at each read.
    /// </summary>
    private long? _visiblePackId;
    /// <summary>
    /// Time left until the typed text is submitted; null while nothing waits.
    /// </summary>
    private float? _changeInputDelay;
    /// <summary>
    /// The query submitted last. It decides only whether the tiles scroll back, not whether the
    /// controller is told.
    /// </summary>
    private string _query = "";

    public ShopView(ShopTemplate template, IShopController controller, IGenericFactory<ShopCategoryButton> categoryFactory,
        IGenericFactory<ShopItemListView> itemFactory, ILocalizationService localizationService, IAccount account)
        : base(template, localizationService)
    {
        _controller = controller;
        template.BackButton.Clicked += controller.OnExitButtonClicked;
        template.MenuButton.Clicked += ToggleCategories;
        template.ExitButton.Clicked += OnEscapePressed;
        template.FestWidget.FestButton.Clicked += controller.OnFestButtonClicked;
        _collapsedCategoriesRightAnchor = RightOf(template.CategoryWidget);
        _categoryButtonsWidget = new CategoryButtonsWidget(template.CategoryButtons, categoryFactory, CategoryModels);
        _categoryButtonsWidget.OnUpdate += Invalidate;
        _categoryButtonsWidget.Repositioned += ShowSelectedCategory;
        _shopItemsWidget = new ShopItemsWidget(template.ShopItemsContainer, itemFactory, ItemModels);
        _shopItemsWidget.OnUpdate += Invalidate;
        EventListener.Of(template.FadeCollider.SceneObject).Clicked += _ => Collapse();
        template.SearchInput.SubmitHandlers.Add(SubmitSearch);
        template.SearchInput.ChangeHandlers.Add(() =>
        {
            // Empty text starts no countdown, since ClearSearch submits the empty query itself.
            if (template.SearchInput.Value.Length > 0)
                _changeInputDelay = SubmitOnInputChangeDelay;
        });
        template.ClearSearch.Clicked += () =>
        {
            ClearSearch();
            if (VisiblePack is { IsSearchCategory: true })
                template.SearchInput.Select();
        };
        AlternativeDesign.UpdateSpritesAndLabelColors(template.Transform, template.Label);
        template.ItemsPanel.DimensionsChanged += FitTiles;
        template.CategoryScrollView.Panel.DimensionsChanged += () => AlignLeft(template.CategoryScrollView, template.CategoryButtons);
    }

    public IShop? ShownShop => _shop;

    public ShopItem? VisiblePack => _visiblePackId is { } id ? _shop?.GetByShopItemId(id) : null;

    public override Enum LoggerGroup => ZorvLogGroup.Shop;

    public override bool SupportsBanner => false;

    public void SetShop(IShop shop)
    {
        // Comes before ClearSearch, whose SubmitSearch needs the new shop's type and does nothing
        // without a shop. Reset must also come before OnShopsUpdated, or the former shop's pack id
        // would be looked up in the new shop.
        _shop = shop;
        Reset();
        Template.Label.Text = shop.Type is pShopType.GlobalShop or pShopType.ProShop ? LangResources.Shop.Name : LangResources.Shop.Trader;
        ClearSearch();
        OnShopsUpdated();
    }

    public void Reset()
    {
        _visiblePackId = null;
        _changeInputDelay = null;
    }

    /// <summary>
    /// A null pack refreshes only the category buttons and leaves the tiles as they are.
    /// </summary>
    public void ShowPackContent(ShopItem? pack, ShopItem? scrollTo, bool clearSearch)
    {
        Log.Debug(() => $"ShowPackContent {pack}; scrollTo: {scrollTo}; clearSearch:{clearSearch}");
        // Read before the id changes, to tell another pack from a refresh of the same one.
        var oldId = VisiblePack?.Id;
        if (clearSearch)
            ClearSearch();
        _visiblePackId = pack?.Id;
        FadeIn(Template.CategoryScrollView.Panel);
        _categoryButtonsWidget.Update();
        if (VisiblePack is not { } visible)
            return;

        ShowSearch(visible);
        FadeIn(Template.ItemsPanel);
        _shopItemsWidget.Update();
        // A refresh keeps the player's place: if pack 12 is open and shown again, the ids match
        // and the scroll position stays.
        if (visible.Id != oldId && Template.ShopItemsScroll.IsActiveAndEnabled)
        {
            Template.ShopItemsScroll.ResetPosition();
            Template.ShopItemsScroll.ResetUpdateDelayed(2);
        }

        // The tile is looked up only after the update above, which works from the new pack's
        // children.
        if (scrollTo != null && _shopItemsWidget.GetView(scrollTo.Id) is { } tile)
            Template.ShopItemsScroll.CenterDelayed(tile.Transform);
        // A top-level category has no parent to go back to.
        Template.ExitButton.SetClickable(visible.Parent != null);
    }

    protected override void InitSignals()
    {
        base.InitSignals();
        Subscribe<ShopsUpdatedSignal>(_ => OnShopsUpdated(), true);
    }

    protected override void OnVisible()
    {
        base.OnVisible();
        FitTiles();
    }

    /// <summary>
    /// The first press closes the expanded categories; only the next one reaches the base view. The
    /// exit button takes the same way.
    /// </summary>
    protected override void OnEscapePressed()
    {
        if (IsExpanded)
            Collapse();
        else
            base.OnEscapePressed();
    }

    protected override void OnEngineUpdate()
    {
        base.OnEngineUpdate();
        if (_changeInputDelay is not { } left)
            return;
        _changeInputDelay = left - FrameTime.DeltaTime;
        // SubmitSearch sets the countdown to null, so it fires once. At 60 frames a second, 0.8 s
        // take about 48 frames.
        if (_changeInputDelay <= 0)
            SubmitSearch();
    }

    private void OnShopsUpdated()
    {
        // Keeps the open pack if it can still be found, otherwise takes the first category, or
        // null in a shop without any. The search text stays.
        if (_shop != null)
            ShowPackContent(VisiblePack ?? _shop.Categories().FirstOrDefault(), null, false);
    }

    private IEnumerable<ShopItemViewModel> ItemModels() => VisiblePack?.Children().Select(static (item, index) => new ShopItemViewModel(index, item)) ?? [];

    private void ShowSearch(ShopItem pack)
    {
        // Read before the container is switched, so the input takes the focus when the search
        // opens and not at each refresh.
        var wasSearching = Template.SearchContainer.ActiveSelf;
        Template.SearchContainer.SetActive(pack.IsSearchCategory);
        Template.EmptySearchLabel.SceneObject.SetActive(pack is { IsSearchCategory: true, ChildrenCount: 0 });
        // Moves the tiles below the search bar: a bar 60 high and a gap of 8 would give -68. Other
        // packs use the full height.
        Template.ItemsArea.TopAnchor.Absolute = pack.IsSearchCategory ? -Template.SearchContainer.GetComponent<Widget>()!.Height - TileGap : 0;
        Template.ItemsArea.ResetAndUpdateAnchors();
        if (pack.IsSearchCategory && !wasSearching && Template.SearchContainer.ActiveInHierarchy)
            Template.SearchInput.Select();
    }

    private void SubmitSearch()
    {
        // Cleared before the check for a shop, so that a countdown at zero doesn't submit again in
        // each frame.
        _changeInputDelay = null;
        if (_shop == null)
            return;
        var query = Template.SearchInput.Value;
        _controller.OnSearchSubmitted(_shop.Type, query);
        // The controller has the query already; an unchanged one only spares the tiles the jump.
        if (query == _query)
            return;
        _query = query;
        Template.ShopItemsScroll.ResetUpdateDelayed(2, true);
    }

    private void ClearSearch()
    {
        Template.SearchInput.ClearInput();
        SubmitSearch();
    }

    private static void FadeIn(Panel panel)
    {
        if (panel.SceneObject.ActiveInHierarchy)
            panel.FadeIn(0.7f, 0.3f, 0, 3);
    }
}

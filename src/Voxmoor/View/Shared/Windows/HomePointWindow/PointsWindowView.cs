/*
 * Shows a list of points with a button to add another, which may carry a price, and a back button.
 * Clicks in the rows and on the add button are passed on as the view's own events, so the owner
 * needs no access to the list. The owner calls SetModel first, then Refresh, which reads the model
 * without a null check; SetPrice may come before or after. Refresh and SetPrice both end in
 * UpdatePositiveButton, because the state of the add button depends on the model as well as on
 * _hasPrice.
 */
using GameEngine.Ui.Widgets;
using Testables;
using Testables.Impl;
using Testables.Interface;
using Voxmoor.Enums.View;
using Voxmoor.Model.Core.Sales;
using Voxmoor.Model.View.HomePoints;
using Voxmoor.Service.Localization;
using Voxmoor.Tools.UiExtensions;
using Voxmoor.View.Game.Shared.Button;
using Voxmoor.View.Ui;

namespace Voxmoor.View.Shared.Windows.HomePointWindow;

using View = Voxmoor.View.View;

public interface IPointsWindowView<TPoint> : IView where TPoint : class, IPoint
{
    /// <summary>With the point's id.</summary>
    event Action<long>? EditButtonClicked;

    event Action<TPoint>? PointClicked;
    event Action? PositiveButtonClicked;
    event Action<long>? RemoveButtonClicked;

    /// <summary>Shows that the points are being fetched.</summary>
    void ClearPointsList();

    /// <param name="initializeHomePointsList">Builds the rows anew; otherwise only the selection and the mode are shown.</param>
    void Refresh(bool initializeHomePointsList);

    void SetModel(IPointsWindowItemsListViewModel<TPoint> itemsListViewModel);

    /// <summary>What the next point costs.</summary>
    void SetPrice(Money? value);
}

/// <summary>Lists the player's home points or way points.</summary>
public abstract class PointsWindowView<TItemsList, TItem, TPoint> : View, IPointsWindowView<TPoint>
    where TItemsList : class, IPointItemsList<TItem, TPoint> where TItem : class, IPointListItem where TPoint : class, IPoint
{
    [Specify("SafeArea/Content/BackButton")] private readonly UIButtonAdv _backButton = null!;
    [Specify("Backdrop")] private readonly Sprite _background = null!;
    [Specify("SafeArea/Content/PositiveButton")] private readonly UIButtonAdv _positiveButton = null!;
    [Specify("SafeArea/Content/PositiveButton/PriceButton")] private readonly PriceButton _priceButton = null!;
    [Specify("SafeArea/Content/PositiveButton/PriceButton/PriceLabel")] private readonly Label _priceLabel = null!;
    [Specify("SafeArea/Content/PositiveButton/PriceButton/Icon")] private readonly Sprite _priceIcon = null!;
    [Specify("SafeArea")] private readonly Widget _backgroundInner = null!;
    /// <summary>
    /// Set by SetPrice. A price of zero counts as a price; null means that none is known.
    /// </summary>
    private bool _hasPrice;

    protected PointsWindowView(TestableSceneObject obj, ILocalizationService localizationService) : base(obj, localizationService)
    {
        _backButton.Clicked += () => OnEscapePressed();
        _positiveButton.Clicked += () => PositiveButtonClicked?.Invoke();
        // The row hands back the value it was initialized with, which is the point itself; the two
        // row buttons below pass on just an id.
        PointsList.Clicked += item => PointClicked?.Invoke(item.GetValue<TPoint>()!);
        PointsList.EditButtonClicked += id => EditButtonClicked?.Invoke(id);
        PointsList.RemoveButtonClicked += id => RemoveButtonClicked?.Invoke(id);
        AlternativeDesign.UpdateSpritesAndLabelColors(_transform!);
    }

    public virtual event Action<long>? EditButtonClicked;
    public virtual event Action<TPoint>? PointClicked;
    public virtual event Action? PositiveButtonClicked;
    public virtual event Action<long>? RemoveButtonClicked;

    [Specify("SafeArea/Content/List", CreateIfMissing = true)]
    protected TItemsList PointsList { get; set; } = null!;

    /// <summary>The title, which the concrete window writes.</summary>
    [Specify("SafeArea/Plank/Title")]
    protected Label Label { get; set; } = null!;

    /// <summary>
    /// Null until SetModel is called, despite its type.
    /// </summary>
    protected IPointsWindowItemsListViewModel<TPoint> ItemsListViewModel { get; private set; } = null!;

    /// <summary>Whether new points cost something.</summary>
    protected abstract bool PriceAvailable { get; }

    public virtual void ClearPointsList() => PointsList.Clear();

    /// <summary>
    /// Stores the model and draws nothing; Refresh has to follow.
    /// </summary>
    public virtual void SetModel(IPointsWindowItemsListViewModel<TPoint> itemsListViewModel) => ItemsListViewModel = itemsListViewModel;

    /// <summary>
    /// Null hides the price and leaves _hasPrice false. An amount of 0 hides it too but sets
    /// _hasPrice, so a free point can still be added. An amount of 50 shows the icon and "50".
    /// </summary>
    public virtual void SetPrice(Money? value)
    {
        _hasPrice = value != null;
        if (value is { } money)
        {
            // Skipped for null: the old icon and text stay in place but are hidden below.
            _priceIcon.SpriteName = money.GetSpriteName();
            _priceLabel.Text = $"{money.Amount}";
        }

        var isShown = value is { Amount: > 0 };
        _priceLabel.SceneObject.SetActive(isShown);
        _priceIcon.SceneObject.SetActive(isShown);
        // Comes after the text and the visibility have changed, so that the layout is made from
        // their new state.
        _priceButton.Reposition();
        UpdatePositiveButton();
    }

    public virtual void Refresh(bool initializeHomePointsList)
    {
        // The rows have to exist before one of them can be selected by its id below.
        if (initializeHomePointsList)
            PointsList.SetModel(ItemsListViewModel, true);
        // Without a selected point the list keeps the selection it has.
        if (ItemsListViewModel.SelectedPoint is { } selected)
            PointsList.SelectItemById(selected.Id);
        // Without the button for new points, the back button takes the middle.
        var isDefault = ItemsListViewModel.Mode == PointsWindowViewMode.Default;
        _positiveButton.Enabled = isDefault;
        var back = _backButton.Background!;
        // Relative to the anchor's target: 0.1 to 0.45 leaves the right half to the add button,
        // 0.3 to 0.7 is centred on 0.5.
        back.LeftAnchor.Relative = isDefault ? 0.1f : 0.3f;
        back.RightAnchor.Relative = isDefault ? 0.45f : 0.7f;
        UpdatePositiveButton();
    }

    /// <summary>
    /// Drops the subscribers, then adds the list to the objects that the base class returns, so
    /// that whoever releases those releases the list with them.
    /// </summary>
    public override IList<IReleasable> Release()
    {
        EditButtonClicked = RemoveButtonClicked = null;
        PointClicked = null;
        PositiveButtonClicked = null;
        var next = base.Release();
        next.Add(PointsList);
        return next;
    }

    protected override void UpdateLocalization()
    {
        _positiveButton.Text = LangResources.Common.Add;
        // The new text of the add button may have another width, so the price beside it is placed
        // again.
        _priceButton.Reposition();
    }

    protected override Widget GetLegacyContentWidget() => _background;

    protected override Widget GetLegacySafeArea() => _backgroundInner;

    /// <summary>
    /// Where points cost something, the button needs a model, a limit not yet reached and a known
    /// price, so it stays inactive until SetModel and SetPrice have both been called. The pattern
    /// also copes with a model that is still null.
    /// </summary>
    private void UpdatePositiveButton() =>
        _positiveButton.IsActive = ItemsListViewModel is { LimitReached: false } && _hasPrice || !PriceAvailable;
}

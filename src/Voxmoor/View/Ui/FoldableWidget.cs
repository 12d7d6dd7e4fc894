using GameEngine.Scene;
using GameEngine.Ui.Layout;
using GameEngine.Ui.Widgets;
using Testables.Interface;
using Voxmoor.Tools.UiExtensions;

namespace Voxmoor.View.Ui;

/// <summary>A group of rows with a header that folds them away, and a footer. An empty group shows nothing at all.</summary>
public class FoldableWidget<TItemModel, TItemView> : UIListWidget<TItemModel, TItemView> where TItemView : class, IUIListItemView<TItemModel>
{
    private readonly UIButtonAdv _toggleButton;
    private readonly Sprite? _toggleSprite;
    private readonly SceneObject _header;
    private readonly SceneObject _footer;
    private readonly Func<IEnumerable<TItemModel>> _model;
    private readonly Func<TItemModel, long> _id;
    private readonly Func<TItemModel, string> _name;

    public FoldableWidget(Table table, IGenericFactory<TItemView> itemFactory, UIButtonAdv toggleButton, SceneObject header,
        SceneObject footer, Func<IEnumerable<TItemModel>> model, Func<TItemModel, long> id, Func<TItemModel, string> name,
        Action? onUpdated = null) : base(table, itemFactory)
    {
        (_toggleButton, _header, _footer, _model, _id, _name, OnUpdated) = (toggleButton, header, footer, model, id, name, onUpdated);
        // The arrow is the last picture of the header.
        _toggleSprite = header.GetComponentsInChildren<Sprite>(true).LastOrDefault();
        _toggleButton.Clicked += Toggle;
    }

    public event Action? OnUpdated;

    /// <summary>Raised by clicks only.</summary>
    public event Action? OnVisibilityChanged;

    /// <summary>Whether the rows are unfolded. Shows with the next update.</summary>
    public bool IsVisible { get; set; } = true;

    public void Update()
    {
        var models = ReadModel().ToList();
        Clear();
        var any = models.Count > 0;
        _header.SetActive(any);
        // A header that comes back has missed the sizes of its panel, and the table needs its width.
        if (any)
            _header.GetComponent<Widget>()?.ResetAndUpdateAnchors();
        _footer.SetActive(any);
        if (_toggleButton.Background is { } background)
            background.Enabled = any;
        if (any && IsVisible)
            AddAll(models);
        else
            Invalidate();
        if (_toggleSprite != null)
            _toggleSprite.Flip = IsVisible ? PictureFlip.Nothing : PictureFlip.Vertically;
        OnUpdated?.Invoke();
        OnModelUpdated(models);
    }

    protected IEnumerable<TItemModel> ReadModel() => _model();

    protected virtual void OnModelUpdated(List<TItemModel> models)
    {
    }

    protected override long Id(TItemModel model) => _id(model);

    protected override string GetListItemName(TItemModel model) => _name(model);

    private void Toggle()
    {
        IsVisible = !IsVisible;
        Update();
        OnVisibilityChanged?.Invoke();
    }
}

/*
 * Lets the player put a clan logo together from four strips, with one choice selected for each
 * layer. Initialize creates an item for each choice and marks the given selection; after that a
 * click moves the mark and raises TextureSelected. The picture itself is not composed here: a
 * subscriber does that and hands the result back through UpdateIcon. The dictionaries tie it
 * together, leading from a choice to its item and from a layer to its selected choice.
 */
using GameEngine.Graphics;
using GameEngine.Ui.Widgets;
using Testables;
using Testables.Impl;
using Testables.Interface;
using Testables.Module;
using Voxmoor.Enums.View;
using Voxmoor.Service.Clans.Icon.Data;
using Voxmoor.Service.Localization;
using Voxmoor.Tools.UiExtensions;
using Voxmoor.View.Factory.TextureListItemFactory;
using Voxmoor.View.Shared.ListItems;
using Voxmoor.View.Shared.Scroll;

namespace Voxmoor.View.Clans.IconEditor;

public interface IClanIconEditorView : IView
{
    event Action? CreateButtonClicked;
    event Action<ClanIconTextureData>? TextureSelected;

    /// <summary>
    /// The selected textures must be the same objects as in the first list, because items are
    /// looked up by reference. An equal copy isn't found, and the lookup throws.
    /// </summary>
    void Initialize(IReadOnlyList<ClanIconTextureData> textureData, IEnumerable<ClanIconTextureData> selectedTextures);

    void UpdateIcon(Texture2D? texture);
}

/// <summary>Four strips of choices, one for each layer of a logo, and what comes out.</summary>
public sealed class ClanIconEditorView : ClanWindow, IClanIconEditorView
{
    private const float MainTextureScaleFactor = 0.8f;
    private const float TextureBorderScaleFactor = 0.9f;
    private const float MainTextureVerticalOffset = -2.5f;
    private const float ItemDistance = 1.1f;

    [Specify("SafeArea/Content/ClanIconResult")] private readonly TextureWidget _clanIconResult = null!;
    [Specify("SafeArea/Content/BackgroundColorSelector", CreateIfMissing = true)] private readonly TextureSelectorScroll _backgroundColorSelector = null!;
    [Specify("SafeArea/Content/BackgroundShapeSelector", CreateIfMissing = true)] private readonly TextureSelectorScroll _backgroundShapeSelector = null!;
    [Specify("SafeArea/Content/BackgroundShapeColorSelector", CreateIfMissing = true)]
    private readonly TextureSelectorScroll _backgroundShapeColorSelector = null!;
    [Specify("SafeArea/Content/BadgeSelector", CreateIfMissing = true)] private readonly TextureSelectorScroll _badgeSelector = null!;
    [Specify("SafeArea/Content/SaveButton")] private readonly UIButtonAdv _saveButton = null!;
    private readonly ITextureListItemFactory _itemFactory;
    /// <summary>
    /// Compares by reference, so two choices with equal contents still have an item each.
    /// </summary>
    private readonly Dictionary<ClanIconTextureData, ITextureListItem> _allItems = new(ReferenceEqualityComparer.Instance);
    private readonly Dictionary<ClanIconLayer, ClanIconTextureData> _selectedItems = [];
    /// <summary>
    /// The place of the newest item in each layer's strip, counted from 0; a layer without items
    /// has no entry.
    /// </summary>
    private readonly Dictionary<ClanIconLayer, int> _counts = [];
    private readonly Color _deselectedItemColor = new(0.8f, 0.8f, 0.8f, 0.8f);
    private readonly Color _selectedItemBackColor = new(0.45f, 0.45f, 0.45f, 0.45f);
    private readonly Color _selectorItemBackColor = new(0.3f, 0.3f, 0.3f, 0.3f);
    private readonly Color _solidWhiteColor = Color.White;

    public ClanIconEditorView([Resource("View/Clans/ClanIconEditor", ScenePath = "UIRoot")] TestableSceneObject obj, ILocalizationService localizationService,
        ITextureListItemFactory itemFactory) : base(obj, localizationService)
    {
        _itemFactory = itemFactory;
        _saveButton.Clicked += () => CreateButtonClicked?.Invoke();
    }

    public event Action? CreateButtonClicked;
    public event Action<ClanIconTextureData>? TextureSelected;

    public void Initialize(IReadOnlyList<ClanIconTextureData> textureData, IEnumerable<ClanIconTextureData> selectedTextures)
    {
        // All items come before any selection, since SelectItem needs the item of its choice.
        // Selecting here doesn't raise TextureSelected, so the first picture has to be supplied
        // through UpdateIcon by the caller.
        foreach (var choice in textureData)
            CreateScrollItem(choice, GetScrollForTextureLayer(choice.Layer));
        foreach (var choice in selectedTextures)
            SelectItem(choice, true);
        Invalidate();
    }

    public void UpdateIcon(Texture2D? texture)
    {
        _clanIconResult.MainTexture = texture;
        _clanIconResult.MarkAsChanged();
    }

    public override IList<IReleasable> Release()
    {
        // The items go back to their factory before the base class carries on with its own
        // release; Dispose keeps the same order.
        _itemFactory.PutAll();
        return base.Release();
    }

    public override void Dispose()
    {
        _itemFactory.PutAll();
        base.Dispose();
    }

    protected override void UpdateLocalization()
    {
        base.UpdateLocalization();
        Label.Text = LangResources.Clans.IconEditorWindowName;
        _saveButton.Text = LangResources.Clans.SaveButton;
    }

    protected override void OnVisible()
    {
        base.OnVisible();
        // Makes up for the centering that SelectItem skips while the strips are inactive, as when
        // Initialize runs before the window is shown.
        foreach (var choice in _selectedItems.Values)
            GetScrollForTextureLayer(choice.Layer).ScrollView.CenterDelayed(_allItems[choice].Widget, true, true, 2);
    }

    private TextureSelectorScroll GetScrollForTextureLayer(ClanIconLayer layer)
    {
        switch (layer)
        {
            case ClanIconLayer.BackgroundColor: return _backgroundColorSelector;
            case ClanIconLayer.BackgroundShape: return _backgroundShapeSelector;
            case ClanIconLayer.BackgroundShapeColor: return _backgroundShapeColorSelector;
            case ClanIconLayer.Badge: return _badgeSelector;
            default:
                // An unknown layer is logged and gets the background color strip, so callers
                // always have a strip to work with.
                Log.Error($"Trying to initialize unsupported layer type: {layer}");
                return _backgroundColorSelector;
        }
    }

    private void CreateScrollItem(ClanIconTextureData choice, TextureSelectorScroll row)
    {
        var side = row.RootWidget.Height;
        // The default of -1 makes a layer's first item 0 and the next 1. With a side of 100 they
        // stand at 0 and 110, which leaves a gap of a tenth of the side, and are named with three
        // digits, such as Badge000 and Badge001.
        var place = _counts[choice.Layer] = _counts.GetValueOrDefault(choice.Layer, -1) + 1;
        var item = _itemFactory.CreateListItem(
            new EngineTransform(row.ScrollView.SceneObject), $"{choice.Layer}{place:D3}", choice, row.ScrollView, row.RootWidget.Width);
        item.SetWidgetSize(new Vector2(side));
        item.SetLocalPosition(new Vector3(place * side * ItemDistance, 0, 0));
        item.MainTexture.MainTexture = choice.Texture;
        item.MainTexture.SetVector2Scale(new Vector2(side * MainTextureScaleFactor));
        if (choice.IsImageTexture)
            item.MainTexture.Transform.LocalPosition = new Vector3(0, MainTextureVerticalOffset, 0);
        _allItems[choice] = item;
        // Needs the entry made just above, because ShowState finds the item through the
        // dictionary.
        ShowState(choice, false);
        item.Clicked += _ => OnScrollItemClicked(choice);
    }

    private void OnScrollItemClicked(ClanIconTextureData choice)
    {
        // A second click on the selected choice does nothing, so subscribers don't build the same
        // logo again. In a layer without a selection the lookup gives null, and the click goes on.
        if (ReferenceEquals(_selectedItems.GetValueOrDefault(choice.Layer), choice))
            return;
        // Doesn't scroll, as the player has just clicked the item and can see it. The mark moves
        // before the event, so subscribers find the strip up to date.
        SelectItem(choice, false);
        TextureSelected?.Invoke(choice);
    }

    private void SelectItem(ClanIconTextureData choice, bool scroll)
    {
        // The old choice has to lose its mark before its entry is overwritten; afterwards nothing
        // would lead to it.
        if (_selectedItems.TryGetValue(choice.Layer, out var before))
            ShowState(before, false);
        _selectedItems[choice.Layer] = choice;
        ShowState(choice, true);
        var view = GetScrollForTextureLayer(choice.Layer).ScrollView;
        if (scroll && view.SceneObject.ActiveInHierarchy)
            view.CenterDelayed(_allItems[choice].Widget, true, true, 1);
    }

    private void ShowState(ClanIconTextureData choice, bool isSelected)
    {
        var item = _allItems[choice];
        // Images and plain choices show selection differently. An image gets full color instead of
        // a dimmed one, and a lighter background. A plain choice keeps its color but gets a larger
        // white background: at a height of 100 it grows from 80 to 90 behind a texture of 80,
        // which shows as a border.
        var (color, factor, back) = (choice.IsImageTexture, isSelected) switch
        {
            (false, false) => (_solidWhiteColor, MainTextureScaleFactor, _selectorItemBackColor),
            (true, false) => (_deselectedItemColor, MainTextureScaleFactor, _selectorItemBackColor),
            (false, true) => (_solidWhiteColor, TextureBorderScaleFactor, _solidWhiteColor),
            (true, true) => (_solidWhiteColor, MainTextureScaleFactor, _selectedItemBackColor),
        };
        item.MainTexture.Color = color;
        item.UpdateBackground((int)(item.Height * factor), back);
    }
}

/*
 * Draws one region of the map as a pooled, clickable cell with its player count, coordinates and
 * picture. Initialize fills the cell and attaches the button's handler, and OnPutToPool takes both
 * away again, so the two calls must alternate. FindSprite chooses the picture by the region's
 * template id. A click hands the region held at that moment to the subscribers of Clicked.
 */
using GameEngine.Ui.Controls;
using GameEngine.Ui.Widgets;
using Testables;
using Testables.Impl;
using Testables.Interface;
using Testables.Module;
using Voxmoor.Protocol;
using Voxmoor.Tools.Pool;
using Voxmoor.Tools.UiExtensions;
using Voxmoor.View.Game.Shared;

namespace Voxmoor.View.Game.Windows.RegionsMapWindowView;

public interface IMapRegionItem : IPoolable, ITestableComponent, IReleasable
{
    event Action<pMapRegion>? Clicked;

    void Initialize(ITransform parent, string name, pMapRegion region, ScrollView scrollView, bool isCurrentTemplate, string seasonalSpriteName,
        Atlas? templatesAtlas);
}

/// <summary>A region: its picture, how many players are in it, and where it lies.</summary>
public sealed class MapRegionItem([Resource("View/Game/Windows/MapRegionItem")] TestableSceneObject obj) : RuntimeInstantiatedItem(obj), IMapRegionItem
{
    private const string CurrentTemplateSpriteName = "CurrentTemplate";
    private const string NotAvailableSpriteName = "NotAvailable";
    private const string UnknownSpriteName = "Unknown";
    /// <summary>
    /// Counts from 0 to 9 are shown as "&lt;10", and 10 is the first shown as a number. The text is
    /// written out in Initialize, so it must be changed along with this limit.
    /// </summary>
    private const int FewPlayers = 9;
    private const int RareTemplates = 100;

    [Specify("Button")] private readonly UIButtonAdv _button = null!;
    [Specify("Button/CoordinatesLabel")] private readonly Label _coordinatesLabel = null!;
    [Specify("Button/PlayersLabel")] private readonly Label _label = null!;
    [Specify("Button/Template")] private readonly Sprite _templateSprite = null!;
    [Specify("Button")] private readonly DragScroll _uiDragScrollView = null!;
    private pMapRegion? _region;

    public event Action<pMapRegion>? Clicked;

    public void Initialize(ITransform parent, string name, pMapRegion region, ScrollView scrollView, bool isCurrentTemplate,
        string seasonalSpriteName, Atlas? templatesAtlas)
    {
        base.Initialize(parent,
            $"{name}; template_id:{region.TemplateId}; coordinates:{region.Center} " +
            $"isCurrentTemplate: {isCurrentTemplate}; unknownSpriteName: {seasonalSpriteName}");
        _region = region;
        _uiDragScrollView.ScrollView = scrollView;
        _label.Text = region.PlayersCount > FewPlayers ? $"{region.PlayersCount}" : "<10";
        _coordinatesLabel.Text = $"{region.Center.X} : {region.Center.Z}";
        // Detached again in OnPutToPool; otherwise a reused cell would report each click more than
        // once.
        _button.Clicked += OnClicked;
        // Without an atlas only the picture is left alone; texts, scrolling and clicks are already
        // set up.
        if (templatesAtlas == null)
            return;
        _templateSprite.Atlas = templatesAtlas;
        _templateSprite.SpriteName = FindSprite(templatesAtlas, region.TemplateId, isCurrentTemplate, seasonalSpriteName);
    }

    public override void OnPutToPool()
    {
        base.OnPutToPool();
        _button.Clicked -= OnClicked;
        // Whoever takes the cell from the pool next must subscribe anew, as RegionsMapView does
        // after each Create.
        Clicked = null;
        _uiDragScrollView.ScrollView = null;
        _region = null;
    }

    /// <summary>
    /// The first match wins, so the current region keeps its marker even when its template id is
    /// below 1. Only the numbered and seasonal names are looked up in the atlas before they are
    /// returned.
    /// </summary>
    private static string FindSprite(Atlas atlas, int templateId, bool isCurrent, string seasonal)
    {
        if (isCurrent)
            return CurrentTemplateSpriteName;
        if (templateId < 1)
            return NotAvailableSpriteName;
        if (atlas.Has($"{templateId}"))
            return $"{templateId}";
        // Ids 100 to 199 without a picture of their own borrow that of the id less 100: 137 tries
        // "137", then "37". An id of 200 goes straight on to the seasonal picture.
        if (templateId is >= RareTemplates and < 2 * RareTemplates && atlas.Has($"{templateId - RareTemplates}"))
            return $"{templateId - RareTemplates}";
        if (atlas.Has(seasonal))
            return seasonal;
        Log.Warn($"Unknown Map Region: {templateId} in {seasonal}");
        return UnknownSpriteName;
    }

    private void OnClicked()
    {
        if (_region is { } region)
            Clicked?.Invoke(region);
    }
}

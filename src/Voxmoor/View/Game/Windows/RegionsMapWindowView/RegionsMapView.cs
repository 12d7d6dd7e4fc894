/*
 * Shows a set of regions as a scrollable grid and reports which one the player picks. Initialize
 * returns the old cells to the pool, sorts the regions by position and fills one cell for each. A
 * click on a cell comes back through MapRegionItemOnClicked, which raises one of two events
 * depending on the region's template id. Release drops the subscribers, empties the grid into the
 * pool and passes the factory on to be released.
 */
using GameEngine.Resources;
using GameEngine.Ui.Controls;
using GameEngine.Ui.Layout;
using GameEngine.Ui.Widgets;
using Testables;
using Testables.Impl;
using Testables.Interface;
using Testables.Module;
using Voxmoor.Protocol;
using Voxmoor.Service.Localization;
using Voxmoor.Tools.UiExtensions;
using Voxmoor.View.Factory;

namespace Voxmoor.View.Game.Windows.RegionsMapWindowView;

using View = Voxmoor.View.View;

public interface IRegionsMapView : IView
{
    event Action<pMapRegion>? TeleportToRegionClicked;
    event Action<pMapRegion>? UnopenedRegionClicked;

    void Initialize(IReadOnlyList<pMapRegion> regions, string seasonalSpriteName);

    void OnTeleportToRegionClicked(pMapRegion region);
}

/// <summary>The regions around the player, as they lie.</summary>
public sealed class RegionsMapView : View, IRegionsMapView
{
    /// <summary>
    /// Given to the factory once, in the constructor. It is enough for a grid of 11 by 11.
    /// </summary>
    private const uint MapRegionsPoolSize = 121;

    [Specify("SafeArea/Plank/BackButton")] private readonly UIButtonAdv _backButton = null!;
    [Specify] private readonly Widget _background = null!;
    [Specify("SafeArea/Plank/CloseButton")] private readonly UIButtonAdv _closeButton = null!;
    [Specify("SafeArea/Content/List/ScrollView/Container/Grid")] private readonly Grid _grid = null!;
    [Specify("SafeArea/Content/List/ScrollView")] private readonly ScrollView _uiScrollView = null!;
    [Specify("SafeArea/Plank/Title")] private readonly Label _windowLabel = null!;
    [Specify("SafeArea")] private readonly Widget _backgroundInner = null!;
    private readonly IPoolableFactory<IMapRegionItem> _mapRegionsItemsFactory;
    private readonly Atlas? _templatesAtlas;

    public RegionsMapView([Resource("View/Game/Windows/RegionsMap", ScenePath = "UIRoot")] TestableSceneObject obj, ILocalizationService localizationService,
        IPoolableFactory<IMapRegionItem> mapRegionsItemsFactory) : base(obj, localizationService)
    {
        _mapRegionsItemsFactory = mapRegionsItemsFactory;
        mapRegionsItemsFactory.Resize(MapRegionsPoolSize);
        _backButton.Clicked += OnEscapePressed;
        _closeButton.Clicked += OnEscapePressed;
        // Loaded once and shared by the cells. If it is null, they leave their pictures unset.
        _templatesAtlas = ResourceLibrary.Load<Atlas>("Atlases/Templates/Templates");
    }

    public event Action<pMapRegion>? TeleportToRegionClicked;
    public event Action<pMapRegion>? UnopenedRegionClicked;

    public void Initialize(IReadOnlyList<pMapRegion> regions, string seasonalSpriteName)
    {
        // Takes back the cells of an earlier call, which also clears their Clicked handlers, so
        // Initialize can be called again for a new set.
        _mapRegionsItemsFactory.PutAll();
        // Puts the highest Z first and, within the same Z, the lowest X first. Centres (0, 0), (1,
        // 0), (0, 1), (1, 1) come out as (0, 1), (1, 1), (0, 0), (1, 0).
        var sorted = regions.OrderByDescending(static region => region.Center.Z).ThenBy(static region => region.Center.X).ToArray();
        for (var i = 0; i < sorted.Length; i++)
        {
            var item = _mapRegionsItemsFactory.Create();
            // The middle of the sorted list is taken as the current region: of 9 regions it is
            // index 4, the centre of a 3 by 3 grid. This holds only if the caller passes a full
            // square with an odd side, centred on that region.
            item.Initialize(EngineSceneObject.Of(_grid.SceneObject).Transform, $"Region {i:D3}", sorted[i], _uiScrollView, i == sorted.Length / 2,
                seasonalSpriteName, _templatesAtlas);
            item.Clicked += MapRegionItemOnClicked;
        }

        // The side of the square: 9 regions give 3 per line. The root is cut down to a whole
        // number, so 10 also give 3 and the last one starts a fourth line. It must be set before
        // Reposition, which lays out the cells.
        _grid.MaxPerLine = (int)MathF.Sqrt(sorted.Length);
        _grid.Reposition();
        _uiScrollView.ResetPosition();
        Invalidate();
    }

    public void OnTeleportToRegionClicked(pMapRegion region) => TeleportToRegionClicked?.Invoke(region);

    public void OnUnopenedRegionClicked(pMapRegion region) => UnopenedRegionClicked?.Invoke(region);

    public override IList<IReleasable> Release()
    {
        (TeleportToRegionClicked, UnopenedRegionClicked) = (null, null);
        var next = base.Release();
        // The cells go back before the factory itself is handed on for release.
        _mapRegionsItemsFactory.PutAll();
        // The factory is added to the base class's list, so that list must be able to grow.
        if (_mapRegionsItemsFactory is IReleasable factory)
            next.Add(factory);
        return next;
    }

    protected override Widget GetLegacyContentWidget() => _background;

    protected override Widget GetLegacySafeArea() => _backgroundInner;

    protected override void UpdateLocalization()
    {
        base.UpdateLocalization();
        _windowLabel.Text = LangResources.Common.Realms;
    }

    private void MapRegionItemOnClicked(pMapRegion region)
    {
        // Mirrors MapRegionItem.FindSprite, where ids below 1 get the "not available" picture:
        // those regions raise UnopenedRegionClicked, and ids from 1 up raise
        // TeleportToRegionClicked.
        if (region.TemplateId > 0)
        {
            Loggers.GUI.Info(() => $"Teleport to map region: {region.Center}");
            OnTeleportToRegionClicked(region);
        }
        else
        {
            OnUnopenedRegionClicked(region);
        }
    }
}

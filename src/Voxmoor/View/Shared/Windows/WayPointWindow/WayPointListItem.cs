/*
 * Shows one way point's coordinates, colour and visibility, and reports clicks on the visibility
 * button to whoever owns the list. Rows are pooled: Initialize binds a way point, OnPutToPool
 * unbinds it together with the subscribers, and Release ends the row's use for good.
 */
using GameEngine.Ui.Controls;
using GameEngine.Ui.Widgets;
using Testables;
using Testables.Impl;
using Testables.Interface;
using Testables.Module;
using Voxmoor.Enums.View;
using Voxmoor.Model.View.WayPoints;
using Voxmoor.Service.Localization;
using Voxmoor.Tools.UiExtensions;
using Voxmoor.View.Shared.Windows.HomePointWindow;

namespace Voxmoor.View.Shared.Windows.WayPointWindow;

/// <summary>A row with a way point, whose mark in the world can be switched.</summary>
public sealed class WayPointListItem : PointListItem<WayPoint>
{
    [Specify("VisibilityButton")] private readonly UIStateButton _visibilityButton = null!;
    [Specify("Color")] private readonly Sprite _color = null!;
    private WayPoint? _wayPoint;

    public WayPointListItem([Resource("View/Shared/ListItems/WayPointListItem")] TestableSceneObject obj, ILocalizationService localizationService)
        : base(obj, localizationService) => _visibilityButton.Clicked += VisibilityButtonOnClicked;

    /// <summary>With the point's id and whether its mark shall be shown. The row itself changes nothing.</summary>
    public event Action<long, bool>? VisibilityStateChanged;

    public override void Initialize(ITransform parent, string name, string text, object? value, FontType fontType, ScrollView? scrollView, int itemsWidth)
    {
        _wayPoint = (WayPoint?)value;
        base.Initialize(parent, name, text, value, fontType, scrollView, itemsWidth);
        // A row without a way point still gets the base's set-up, but its coordinates, button and
        // colour stay as they were.
        if (_wayPoint == null)
            return;
        var position = _wayPoint.Position.ToVector3I();
        CoordinatesLabel.Text = $"{position.X}:{position.Y}:{position.Z}";
        _visibilityButton.Active = _wayPoint.Enabled;
        _color.Color = _wayPoint.Color;
    }

    public override void OnPutToPool()
    {
        _wayPoint = null;
        // Drops the previous user's handlers, so whoever takes the row from the pool has to
        // subscribe again. The button's own handler stays, since only the constructor attaches it.
        VisibilityStateChanged = null;
        base.OnPutToPool();
    }

    public override IList<IReleasable> Release()
    {
        _wayPoint = null;
        _visibilityButton.Clicked -= VisibilityButtonOnClicked;
        return base.Release();
    }

    private void VisibilityButtonOnClicked()
    {
        // Flipped before the event, which thus carries the new state: a click on a shown mark
        // sends false. The way point's Enabled is left to the subscriber.
        _visibilityButton.Active = !_visibilityButton.Active;
        VisibilityStateChanged?.Invoke(_wayPoint!.Id, _visibilityButton.Active);
    }
}

/*
 * Puts the way points' list into the shared points window and adds what that window lacks here: an
 * event for switching a point on or off, a price and its own title. The list reports a switch, and
 * this view passes it on to its own subscribers, so they needn't know the list.
 */
using Testables;
using Testables.Module;
using Voxmoor.Model.View.WayPoints;
using Voxmoor.Service.Localization;
using Voxmoor.View.Shared.Windows.HomePointWindow;
using Voxmoor.View.Shared.Windows.WayPointWindow;

namespace Voxmoor.Module.Map.WayPoints;

public sealed class WayPointsView : PointsWindowView<WayPointItemsList, WayPointListItem, WayPoint>
{
    /// <summary>
    /// The base constructor runs before this subscription, which needs its PointsList.
    /// </summary>
    public WayPointsView([Resource("View/Shared/Windows/WayPointsWindow", ScenePath = "UIRoot")] TestableSceneObject obj,
        ILocalizationService localizationService)
        : base(obj, localizationService) => PointsList.VisibilityStateChanged += OnVisibilityStateChanged;

    /// <summary>With the point's id.</summary>
    public event Action<long, bool>? VisibilityStateChanged;

    protected override bool PriceAvailable => true;

    public override void Dispose()
    {
        base.Dispose();
        PointsList.VisibilityStateChanged -= OnVisibilityStateChanged;
        // Drops the subscribers too, so the disposed view no longer holds on to them.
        VisibilityStateChanged = null;
    }

    protected override void UpdateLocalization()
    {
        base.UpdateLocalization();
        Label.Text = LangResources.Messages.WayPoints;
    }

    private void OnVisibilityStateChanged(long id, bool visible) => VisibilityStateChanged?.Invoke(id, visible);
}

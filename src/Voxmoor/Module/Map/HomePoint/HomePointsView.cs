/*
 * Fits the shared points window to home points by giving it their list types, window resource and
 * title.
 */
using Testables;
using Testables.Module;
using Voxmoor.Model.View.HomePoints;
using Voxmoor.Service.Localization;
using Voxmoor.View.Shared.Windows.HomePointWindow;

namespace Voxmoor.Module.Map.HomePoint;

public sealed class HomePointsView([Resource("View/Shared/Windows/HomePointsWindow", ScenePath = "UIRoot")] TestableSceneObject obj,
    ILocalizationService localizationService)
    : PointsWindowView<HomePointItemsList, HomePointListItem, IPoint>(obj, localizationService)
{
    /// <summary>
    /// The teleport price appears in the question that HomePointsController asks.
    /// </summary>
    protected override bool PriceAvailable => false;

    protected override void UpdateLocalization()
    {
        base.UpdateLocalization();
        Label.Text = LangResources.Messages.HomePoints;
    }
}

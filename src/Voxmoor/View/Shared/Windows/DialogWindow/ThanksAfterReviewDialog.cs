/*
 * Asks for a deliberate answer: outside clicks are switched off at every showing, since each
 * answer switches them on again and setting it once would not last.
 */
using Testables;
using Testables.Module;
using Voxmoor.Service.Localization;

namespace Voxmoor.View.Shared.Windows.DialogWindow;

public sealed class ThanksAfterReviewDialog([Resource("View/Shared/Windows/ThanksAfterReviewWindow", ScenePath = "UIRoot")] TestableSceneObject obj,
    ILocalizationService localizationService) : TwoButtonsDialog(obj, localizationService)
{
    public override bool SupportsBanner => false;

    /// <summary>
    /// Keeps the base constructor from rescaling the dialog on standalone devices.
    /// </summary>
    protected override bool HasLegacyAlignment => false;

    protected override void OnVisible()
    {
        CloseByOutsideClick = false;
        base.OnVisible();
    }
}

/*
 * Thanks the player for a rating with a text and no title; RateUsController opens it, and the
 * inherited click handling closes it.
 */
using Voxmoor.Controller.Shared.Windows.DialogWindow;
using Voxmoor.View.Shared.Windows.DialogWindow;

namespace Voxmoor.Controller.Shared.Windows.RateUsWindow;

public interface IThanksAfterReviewDialogController
{
    void ShowDialog();
}

public sealed class ThanksAfterReviewDialogController : LegacyDialogController<ThanksAfterReviewDialog>, IThanksAfterReviewDialogController
{
    public void ShowDialog()
    {
        View.SetParameters("", LangResources.MainMenu.RateThanks);
        ShowView();
    }
}

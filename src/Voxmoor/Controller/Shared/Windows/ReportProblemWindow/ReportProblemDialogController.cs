/*
 * Takes a problem report with an email address, tries to send it and tells the player how that
 * went. ShowProblemReport fills the view, whose Closed event brings button, message and address to
 * ViewOnClosed. The positive button sends and answers with a dialog; the others only close.
 * Afterwards Closed is raised, and a new session is started if the game is offline.
 */
using Shared.ProblemReport;
using Voxmoor.Controller.Shared.Spinner;
using Voxmoor.Controller.Shared.Windows.InputWindow;
using Voxmoor.Enums.View;
using Voxmoor.Scripts.Enums.View;
using Voxmoor.Service.Network;
using Voxmoor.Signals.Dialogs.Navigation;
using Voxmoor.View.Shared.Windows.ReportProblemView;
using Zorv.Tools;

namespace Voxmoor.Controller.Shared.Windows.ReportProblemWindow;

public interface IReportProblemDialogController
{
    /// <summary>The dialog was left, in whatever way.</summary>
    event Action? Closed;

    /// <param name="skipReportSend">There is no connection, so that only the way to the support page can be offered.</param>
    void ShowProblemReport(string? initialEmail, bool skipReportSend);
}

public sealed class ReportProblemDialogController(
    IProcessActionService processActionService, ISpinnerController spinnerController, IProblemReportSender problemReportSender)
    : InputDialogController<IReportProblemDialog>, IReportProblemDialogController
{
    private const int CancelDelay = 3;

    private readonly IProblemReportSender _problemReportSender = problemReportSender;
    private readonly IProcessActionService _processActionService = processActionService;
    private readonly ISpinnerController _spinnerController = spinnerController;
    /// <summary>
    /// Remembered from the showing until the answer, when DoSendReport needs it.
    /// </summary>
    private bool _skipReportSend;

    public event Action? Closed;

    public void ShowProblemReport(string? initialEmail, bool skipReportSend)
    {
        _skipReportSend = skipReportSend;
        View.SetParameters(LangResources.Messages.ProblemReportTitle, LangResources.Messages.EnterMessage, LangResources.Messages.EmailForFeedback,
            initialEmail ?? "", LangResources.Messages.ReportTheProblem, LangResources.Windows.Cancel);
        ShowView();
    }

    protected override void Init(IReportProblemDialog view)
    {
        base.Init(view);
        view.Closed += ViewOnClosed;
    }

    private void ViewOnClosed(WindowButtonType button, string message, string email)
    {
        switch (button)
        {
            case WindowButtonType.Positive:
                // Spaces around both texts are cut off here, before sending. DoSendReport closes
                // the dialog itself, so this case doesn't call OnButtonClicked.
                DoSendReport(email.Trim(), message.Trim());
                break;
            case WindowButtonType.Negative or WindowButtonType.Neutral:
                OnButtonClicked(button);
                break;
            default:
                // Leaves before Closed is raised and before any reconnecting.
                throw new ArgumentOutOfRangeException("windowButtonType", button, null);
        }

        Closed?.Invoke();
        // Listeners of Closed have run by now, so a session that they started may already count
        // here.
        if (_processActionService.IsOnline)
            return;
        // Shown before the session starts, since closing a spinner that isn't shown yet does
        // nothing. With the priority None it doesn't hold out against any later close for its
        // type.
        _spinnerController.Show(WaitingType.Connecting, CancelDelay, SpinnerPriority.None);
        _processActionService.StartSession(out _);
    }

    private void DoSendReport(string email, string message)
    {
        // Closes the input first, so the answer published below doesn't compete with it.
        OnButtonClicked(WindowButtonType.Positive);
        // Without a server for reports, nothing is on its way.
        var isSent = !_skipReportSend && _problemReportSender.Send(email, message, ProblemReportType.General, "") &&
                     Constants.ProblemReportServerUrl.Length > 0;
        var answer = isSent
            ? new ShowDialogSignal("", LangResources.Messages.ConfirmProblemReport)
            : new ShowDialogSignal(LangResources.Errors.ReportNotSent).Error();
        // The way to support is offered after success and failure alike, as long as a link is set.
        if (Constants.ContactSupportLink.Length > 0)
            answer.On(LangResources.Windows.ContactSupport, () => App.OpenUrl(Constants.ContactSupportLink));
        Publish(answer.OnOk());
    }
}

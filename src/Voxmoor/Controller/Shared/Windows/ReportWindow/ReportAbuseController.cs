/*
 * Opens one dialog for two kinds of report, on a player or on a chunk, each started by its own
 * signal. The nickname tells them apart until the answer: OnButtonClicked builds the text from it,
 * sends it and shows a popup with the outcome.
 */
using Shared.ProblemReport;
using Voxmoor.Controller.Shared.Windows.DialogWindow;
using Voxmoor.Enums.View;
using Voxmoor.Signals.Popup.Navigation;
using Voxmoor.Signals.Report.Navigation;
using Voxmoor.View.Shared.Windows.ReportWindow;

namespace Voxmoor.Controller.Shared.Windows.ReportWindow;

/// <summary>Reports a player or a place to the people behind the game.</summary>
public sealed class ReportAbuseController(IProblemReportSender problemReportSender) : LegacyDialogController<ReportAbuseDialog>
{
    private readonly IProblemReportSender _problemReportSender = problemReportSender;

    /// <summary>Empty for a place.</summary>
    private string _nickname = "";

    private Vector2i _position;

    public void ShowReportUser(string playerName)
    {
        // Must not be empty, or the answer would be treated as a report on a chunk.
        _nickname = playerName;
        View.SetParameters(true, LangResources.Messages.UserReportMessage);
        ShowView();
    }

    public void ShowReportChunk(Vector2i position)
    {
        (_nickname, _position) = ("", position);
        // The position 3, -2 puts "[3 : -2]" on a line above the message.
        View.SetParameters(false, $"[{position.X} : {position.Z}]\n{LangResources.Messages.ChunkReportMessage}");
        ShowView();
    }

    protected override void InitSignals()
    {
        Subscribe<ReportUserSignal>(signal => ShowReportUser(signal.Nickname));
        Subscribe<ReportChunkSignal>(signal => ShowReportChunk(signal.Position));
        base.InitSignals();
    }

    protected override void OnButtonClicked(WindowButtonType button)
    {
        // Closes for each button; only the positive one goes on to send.
        base.OnButtonClicked(button);
        if (button != WindowButtonType.Positive)
            return;
        // A chunk report carries just the position, such as "Chunk: 3, -2", as the reason is read
        // only for players.
        var report = _nickname.Length > 0 ? $"Player: {_nickname}. Reason: {View.SelectedReportType}" : $"Chunk: {_position.X}, {_position.Z}";
        // Thanks only for what is on its way; without a server for reports, nothing is.
        var isSent = _problemReportSender.Send("", report, ProblemReportType.General, " Abuse") && Constants.ProblemReportServerUrl.Length > 0;
        Publish(new ShowPopupSignal(isSent ? GetPopupText() : LangResources.Errors.ReportNotSent, priority: true));
    }

    /// <summary>
    /// Used only after a successful sending; it tests the nickname as the report text does, so both
    /// speak of the same kind.
    /// </summary>
    private string GetPopupText() => _nickname.Length == 0
        ? LangResources.Messages.ChunkReportPopup
        : string.Format(LangResources.Messages.UserReportPopup, _nickname, View.SelectedReportType.ToLocalizedString());
}

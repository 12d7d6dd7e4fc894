/*
 * Collects a message and an e-mail address, where the inherited input holds the address and
 * _messageInput the message. Return in the address moves on to the message, and return in the
 * message tidies it and confirms. The button clicks leave through Closed together with both texts.
 * The long SetParameters prepares the whole dialog; the short one replaces the message and the
 * label, and has to come second because the long one empties the message.
 */
using GameEngine.Ui.Widgets;
using Testables;
using Testables.Impl;
using Testables.Module;
using Voxmoor.Enums.View;
using Voxmoor.Service.Localization;
using Voxmoor.Tools.UiExtensions;
using Voxmoor.View.Shared.Windows.InputWindow;

namespace Voxmoor.View.Shared.Windows.ReportProblemView;

public interface IReportProblemDialog : IInputDialog
{
    /// <summary>With the message and the e-mail address.</summary>
    event Action<WindowButtonType, string, string>? Closed;

    void SetParameters(string? windowName, string? message, string emailLabel, string? initialEmail, string? positiveButton, string? negativeButton);

    void SetParameters(string emailLabelString, string? initialEmail, string initialMessage);
}

/// <summary>Asks what went wrong, and for an address to answer to.</summary>
public sealed class ReportProblemDialog : InputDialog, IReportProblemDialog
{
    [Specify("EmailFeedbackLabel")] private readonly Label _emailFeedbackLabel = null!;
    [Specify("MessageInput")] private readonly UIInputAdvanced _messageInput = null!;

    public ReportProblemDialog([Resource("View/Shared/Windows/ReportProblemWindow", ScenePath = "UIRoot")] TestableSceneObject obj,
        ILocalizationService localizationService) : base(obj, localizationService)
    {
        Input.SubmitHandlers.Add(() => _messageInput.IsSelected = true);
        _messageInput.ReturnSubmits = true;
        _messageInput.SubmitHandlers.Add(() =>
        {
            FinishMessage();
            InputOnReturnKeyPressed();
        });
        // FinishMessage changes the value again, but by then it has no line break left, so the
        // handler does not go round in circles.
        _messageInput.ChangeHandlers.Add(() =>
        {
            // Pasted.
            if (_messageInput.Value.Contains('\n'))
                FinishMessage();
        });
    }

    public event Action<WindowButtonType, string, string>? Closed;

    public void SetParameters(string? windowName, string? message, string emailLabel, string? initialEmail, string? positiveButton, string? negativeButton)
    {
        _messageInput.Value = "";
        _emailFeedbackLabel.Text = emailLabel;
        // The limit and the focus apply to the address. The last argument does not ask for all
        // letters, so the address may be held to those of the interface's font.
        SetParameters(windowName, message, initialEmail ?? "", positiveButton, negativeButton, Constants.MaxEmailLength, true, false);
    }

    public void SetParameters(string emailLabelString, string? initialEmail, string initialMessage)
    {
        _messageInput.Value = initialMessage;
        _emailFeedbackLabel.Text = emailLabelString;
    }

    /// <summary>
    /// Takes the place of the inherited handling without calling it, so what follows a click is up
    /// to the listeners. The message comes before the address.
    /// </summary>
    protected override void OnButtonClicked(WindowButtonType button) => Closed?.Invoke(button, _messageInput.Value, InputText);

    /// <summary>
    /// The inherited constructor adds this to the address input; doing nothing here keeps return
    /// from confirming the dialog too early.
    /// </summary>
    protected override void OnSubmit()
    {
        // Return in the address leads to the message.
    }

    private void FinishMessage()
    {
        // Trim takes the white space off both ends, Replace the line breaks left inside: " Lag\n"
        // becomes "Lag".
        _messageInput.Value = _messageInput.Value.Trim().Replace("\n", "");
        _messageInput.IsSelected = false;
    }
}
